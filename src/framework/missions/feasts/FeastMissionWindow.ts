/*
 * Builds the window of a feast: a board with an animated picture, a heading, help and the table of
 * results. Loading first brings the results up to date and then creates the content, which takes
 * the plate from createBoard and completes it according to whether the mission still runs. All
 * these steps read the same mission, while subclasses supply the persons.
 */
import { styles } from '../../../boot/base/styles.ts';
import { json } from '../../../boot/resources/links.ts';
import { composed } from '../../../boot/resources/names.ts';
import { Node } from '../../../engine/Node.ts';
import { VERTICAL } from '../../ui/kit/constants.ts';
import { generateOnlyText } from '../../ui/kit/texts.ts';
import { Layout } from '../../ui/Layout.ts';
import { Spine } from '../../ui/views/Spine.ts';
import { listPersonBundles, type PersonsSpec } from '../../ui/windows/WindowPersons.ts';
import { createMissionTable, getTableRowIcon } from '../tables/createMissionTable.ts';
import { FeastMissionRow } from '../tables/FeastMissionRow.ts';
import { FeastWindow } from './FeastWindow.ts';
import { addFeastHelp } from './feastGuides.ts';

const FEASTS = ['LivesFeast', 'SoftFeast', 'KrakenFeast'];
/**
 * Bundle names are in lower case: 'LivesFeast' gives 'livesfeast_window'.
 */
const bundleOf = (name: string) => `${name.toLowerCase()}_window`;
const title = composed(FEASTS, (name) => `${name}MissionWindow.title`);
const amountTooltip = composed(FEASTS, (name) => `${name}MissionWindow.tooltip.amount`);
const board = composed(FEASTS, (name) => json(bundleOf(name), 'feast_mission_board'));

/** Who is ahead in a feast. The rows follow every change; at the end the window stays until the player closes it. */
export abstract class FeastMissionWindow extends FeastWindow {
  /**
   * Subclasses set this as a field, so it is still undefined while the constructors of the base
   * classes run. Nothing there may read it or call listBundles.
   */
  protected abstract readonly person: PersonsSpec;

  override listBundles(): readonly string[] {
    return [bundleOf(this.mission.name), ...listPersonBundles(this.person)];
  }

  protected override onWindowLoaded(): void {
    const { mission, person } = this;
    // Has to come before createContent, because the table is built from the mission and would
    // otherwise start from older results.
    mission.updateCompetitionResults();
    super.onWindowLoaded({
      name: `${mission.name}MissionWindow`,
      content: this.createContent(),
      noBackground: true,
      person,
    });
    this.showAround(bundleOf(mission.name));
  }

  private createContent(): Node {
    const { mission } = this;
    const places = styles.FeastMissionWindow;
    const { FEAST_MISSION_MAIN_TITLE_TEXT, FEAST_MISSION_TIMER_TEXT } = styles.FONTS;
    const plate = this.createBoard();
    const heading = generateOnlyText(title(mission.name), FEAST_MISSION_MAIN_TITLE_TEXT);
    heading.fitTo(places.title.width, places.title.height);
    plate.addChild(heading, 1).setPositionRound(places.title);
    addFeastHelp(mission.name, plate, places.help);
    // The choice is made once for each call. A running feast returns the plate alone with its
    // timer; a finished one goes on to the closing line and the finish button.
    if (mission.isRunning()) {
      plate.addChild(this.createTimer(), 1).setPositionRound(places.timer);
      return plate;
    }
    const finished = generateOnlyText('FeastMissionWindow.finished', FEAST_MISSION_TIMER_TEXT);
    finished.fitTo(places.finished.width, places.finished.height);
    // The line stands where the timer would have been; places.finished only limits its size.
    plate.addChild(finished, 1).setPositionRound(places.timer);
    return Layout.create([plate, this.createFinishButton()], {
      direction: VERTICAL,
      margin: places.margin,
      x: 0,
    });
  }

  private createBoard(): Node {
    const { mission } = this;
    const { type, name } = mission;
    const { table: place, board: size } = styles.FeastMissionWindow;
    const plate = new Node();
    plate.setContentSize(size.width, size.height);
    plate.setAnchorPoint(0.5, 0.5);
    const picture = new Spine(board(name));
    picture.setAnimation(0, 'animation', true);
    plate.addChild(picture).setPosition(size.width / 2, size.height / 2);
    const view = createMissionTable(mission, this, {
      height: place.height,
      bg: false,
      // The record and the clickable area come from the table, while the mission, the icon and the
      // tooltip are the same for all rows.
      createRow: (record, clickableArea) =>
        FeastMissionRow.create(record, {
          mission,
          clickableArea,
          dataIcon: getTableRowIcon(type),
          amountTooltip: amountTooltip(name),
        }),
    });
    view.setAnchorPoint(0.5, 0.5);
    plate.addChild(view, 1).setPositionRound(place);
    return plate;
  }
}
