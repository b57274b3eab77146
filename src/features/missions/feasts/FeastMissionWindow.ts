/*
 * Shows the table of players in a feast on an animated board, with the time left or, after the
 * end, a button to close. Subclasses supply the person and the counters, and may change the names,
 * the spacing or the decoration; FeastWindow supplies the timer, the button, the offer and the
 * closing. Loading first updates the results, then builds the content from them, and only then
 * puts the offer around it. The content is chosen once, by whether the mission is running, so the
 * passage from one state to the other takes a new window.
 */
import { styles } from '../../../boot/base/styles.ts';
import { bundles } from '../../../boot/resources/bundles.ts';
import { json } from '../../../boot/resources/links.ts';
import { composed } from '../../../boot/resources/names.ts';
import type { PaddingSpec } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { listPersonBundles, type PersonsSpec } from '../../../framework/ui/windows/WindowPersons.ts';
import { createMissionTable, getTableRowIcon } from '../tables/createMissionTable.ts';
import { FeastMissionRow } from '../tables/FeastMissionRow.ts';
import { FeastWindow } from './FeastWindow.ts';
import { addFeastHelp } from './feastGuides.ts';

/**
 * The window names for which titles and tooltips are composed. A feast whose windowName is not
 * among them needs an entry here.
 */
const WINDOWS = [
  'LivesFeastMissionWindow',
  'SoftFeastMissionWindow',
  'KrakenFeastMissionWindow',
  'ExpeditionFeastWindow',
];
const title = composed(WINDOWS, (name) => `${name}.title`);
const amountTooltip = composed(WINDOWS, (name) => `${name}.tooltip.amount`);
/**
 * Takes in bundles such as livesfeast_window and those that begin with expedition_feast_. A feast
 * that keeps its board under another kind of name is not covered.
 */
const listOwn = () => Object.keys(bundles).filter((name) => /feast_window$|^expedition_feast_/.test(name));
const board = composed(listOwn, (bundle) => json(bundle, 'feast_mission_board'));

/** Who is ahead in a feast. The rows follow every change; at the end the window stays until the player closes it. */
export abstract class FeastMissionWindow extends FeastWindow {
  protected abstract readonly person: PersonsSpec;

  /**
   * A mission named LivesFeast gives LivesFeastMissionWindow, which has to be in WINDOWS, as title
   * and tooltip are looked up by it.
   */
  protected get windowName(): string {
    return `${this.mission.name}MissionWindow`;
  }

  /**
   * LivesFeast becomes livesfeast_window. The bundle is loaded for the window, holds the board and
   * is handed on to the offer, so an override changes all three.
   */
  protected get bundle(): string {
    return `${this.mission.name.toLowerCase()}_window`;
  }

  /** Between the board and the button at its end, and around both. */
  protected get room(): { margin: number; padding: PaddingSpec } {
    return styles.FeastMissionWindow;
  }

  override listBundles(): readonly string[] {
    return [this.bundle, ...listPersonBundles(this.person)];
  }

  protected override onWindowLoaded(): void {
    // Comes before createContent(), whose table is built from the results.
    this.mission.updateCompetitionResults();
    super.onWindowLoaded({
      name: this.windowName,
      content: this.createContent(),
      contentPadding: this.room.padding,
      noBackground: true,
      person: this.person,
    });
    this.showAround(this.bundle);
  }

  private createContent(): Node {
    const { mission } = this;
    const places = styles.FeastMissionWindow;
    const { FEAST_MISSION_MAIN_TITLE_TEXT, FEAST_MISSION_TIMER_TEXT } = styles.FONTS;
    const plate = this.createBoard();
    const heading = generateOnlyText(title(this.windowName), FEAST_MISSION_MAIN_TITLE_TEXT);
    heading.fitTo(places.title.width, places.title.height);
    plate.addChild(heading, 1).setPositionRound(places.title);
    addFeastHelp(mission.name, plate, places.help);
    // While the feast runs, the plate alone is the content. After the end, the word that it is
    // finished takes the timer's place, and plate and button are stacked in a layout.
    if (mission.isRunning()) {
      plate.addChild(this.createTimer(), 1).setPositionRound(places.timer);
      return plate;
    }
    const finished = generateOnlyText('FeastMissionWindow.finished', FEAST_MISSION_TIMER_TEXT);
    finished.fitTo(places.finished.width, places.finished.height);
    plate.addChild(finished, 1).setPositionRound(places.timer);
    return Layout.create([plate, this.createFinishButton()], {
      direction: VERTICAL,
      margin: this.room.margin,
      x: 0,
    });
  }

  private createBoard(): Node {
    const { mission } = this;
    const { type } = mission;
    const { table: place, board: size } = styles.FeastMissionWindow;
    const plate = new Node();
    plate.setContentSize(size.width, size.height);
    plate.setAnchorPoint(0.5, 0.5);
    const picture = new Spine(board(this.bundle));
    picture.setAnimation(0, 'animation', true);
    plate.addChild(picture).setPosition(size.width / 2, size.height / 2);
    const view = createMissionTable(mission, this, {
      height: place.height,
      bg: false,
      // Called with a record for each row. The rows share the mission's icon and the tooltip text
      // of this window, so only the record and its clickable area differ.
      createRow: (record, clickableArea) =>
        FeastMissionRow.create(record, {
          mission,
          clickableArea,
          dataIcon: getTableRowIcon(type),
          amountTooltip: amountTooltip(this.windowName),
        }),
    });
    view.setAnchorPoint(0.5, 0.5);
    plate.addChild(view, 1).setPositionRound(place);
    // Comes last, so an override finds the picture and the table on the plate already.
    this.decorate(plate);
    return plate;
  }

  /** Puts more onto the board. */
  protected decorate(_plate: Node): void {}
}
