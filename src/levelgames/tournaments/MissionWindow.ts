/*
 * Shows a tournament's table and, depending on whether it was running when the window was made, a
 * way to the next level or the closing words. The constructor fixes that state; onWindowLoaded()
 * builds the content and the button from it, with a countdown that closes the window when time
 * runs out. In match3 games a panel with an animation and changing texts stands above a shorter
 * table. Showing the window restarts those texts, and closing it marks the place as shown.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, json, url } from '../../boot/resources/links.ts';
import { composed, textKey } from '../../boot/resources/names.ts';
import type { Node } from '../../engine/Node.ts';
import { addSceneDecors } from '../../features/hud/SceneDecors.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import { createMissionTable, getTableRowIcon } from '../../features/missions/tables/createMissionTable.ts';
import { MissionRow } from '../../features/missions/tables/MissionRow.ts';
import { Messages } from '../../framework/core/Messages.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { AutoScrollText } from '../../framework/ui/AutoScrollText.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { CountDown } from '../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../framework/ui/views/CountDownView.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import { openMissionRules } from './openMissionRules.ts';

/**
 * Names that have texts for the panel. LetterTournament is left out, as it is not offered in
 * match3, the one type of game with that panel.
 */
const TALKING = ['MagicTournament', 'RoseTournament', 'TulpanTournament'];
const titleOf = composed([...TALKING, 'LetterTournament'], (name) => `Missions.${name}.Title`);
const said = (ending: string) => composed(TALKING, (name) => `Missions.${name}.AnimationMainText${ending}`);
const informed = [said('Info0'), said('Info1')];
const won = said('Win');
const lost = said('Lose');

/** Missions whose closing sound was played in this run. */
const heard = new WeakSet<Mission>();

/** How a tournament of the games with levels stands, and the way to its next level or to its prize. */
export class MissionWindow extends Window {
  /**
   * Taken once, so that text, button and prize stay in agreement even if the mission ends while
   * the window is open.
   */
  private readonly wasFinished: boolean;
  private readonly prize: RewardMap | undefined;
  /** Games in which three of a kind are put together have more to tell. */
  private readonly isTalking = mirvane.config.type === 'match3';
  private words: AutoScrollText | undefined;

  constructor(private readonly mission: Mission) {
    super();
    this.wasFinished = !mission.isRunning();
    this.prize = this.wasFinished ? mission.getPrize() : undefined;
  }

  override listBundles(): readonly string[] {
    // The record may name no bundle, one or several: none gives [], and 'rose_tournament' gives
    // ['rose_tournament'].
    return [this.mission.record.bundle ?? []].flat();
  }

  protected override onWindowLoaded(): void {
    const { mission } = this;
    const font = mirvane.skins.getSlot('missionWindowTitleFont');
    super.onWindowLoaded({
      name: ' missionwindow',
      title: { text: titleOf(mission.name), font },
      content: this.createContent(),
      help: this.wasFinished ? undefined : () => void openMissionRules(mission),
      button: {
        ...styles.MissionWindow.button,
        type: styles.UI.Button.Images.button_red,
        text: this.getButtonText(),
        onPressed: () => this.onButtonPressed(),
      },
    });
  }

  private createContent(): Node {
    const { margin } = styles.MissionWindow;
    const text = this.wasFinished ? 'Missions.windowFinished' : 'Missions.windowRunning';
    const left = this.mission.getTimeLeft();
    // playEnd() goes before close(), as it plays only while this window is current.
    const onFinish = this.createListener(() => {
      this.playEnd();
      if (!this.closed) this.close();
    });
    const font = styles.FONTS.WINDOW_TEXT;
    // False if the mission was over or has no time left, so a countdown is not started from zero.
    const timer =
      !this.wasFinished && left > 0 && CountDownView.create(new CountDown(left, { onFinish }), { font });
    const table = this.createTable();
    const panel = this.isTalking && this.createPanel(table.width);
    const content = Layout.create([generateOnlyText(text, font), timer, panel, table], {
      direction: VERTICAL,
      margin,
      x: 0,
    });
    addSceneDecors(content, mirvane.skins.getSlot('missionWindowDecors'));
    return content;
  }

  /** A picture of the cup, and one word after another. */
  private createPanel(width: number): Node {
    const { height, animation, text } = styles.MissionWindow.panel;
    const { bundle, name } = this.mission.record;
    const plate = createScale9Sprite(frame('table', 'table_bg_png'), Scale9Rect.TwoPixelXY);
    plate.setContentSize(width, height);
    const cup = new Spine(json(bundle!, 'json'));
    cup.setAnimation(0, 'finish', true);
    plate.addChild(cup).setPositionRound(animation);
    // A mission that ended without a prize counts as lost. While it still runs prize is undefined
    // too, so end is used only when wasFinished is set.
    const end = this.prize ? won(name) : lost(name);
    // Up to three texts: the two that inform, then the outcome or the common one; keys without a
    // message are dropped below.
    const texts = [...informed.map((about) => about(name)), this.wasFinished ? end : 'Missions.CommonText'];
    this.words = plate.addChild(
      AutoScrollText.create(
        texts.filter((key) => Messages.has(key)),
        { width: text.width, height: text.height, font: styles.FONTS.WHITE_TEXT },
      ),
    );
    this.words.setPositionRound(text);
    return plate;
  }

  private createTable(): Node {
    const { mission } = this;
    const { height, small } = styles.MissionWindow.table;
    const dataIcon = getTableRowIcon(mission.type);
    const view = createMissionTable(mission, this, {
      height: this.isTalking ? small : height,
      createRow: (record, clickableArea) => MissionRow.create(record, { mission, dataIcon, clickableArea }),
    });
    view.setAnchorPoint(0.5, 0.5);
    return view;
  }

  private getButtonText(): string {
    // Translated here, because upper case has to be applied to the text and not to its key.
    if (!this.wasFinished) return Messages.get(textKey('Play')).toUpperCase();
    return this.prize ? 'ClaimPrize.Button.text' : textKey('OK');
  }

  private onButtonPressed(): void {
    const { meta } = mirvane;
    this.close();
    // A finished mission has no next level to play, so the press just closes the window.
    if (this.wasFinished) return;
    const { mission } = this;
    meta.distract({
      focus: 'MissionPlayButtonPressed',
      action: (done) => meta.wantsToPlay(done, { mission }),
    });
  }

  private playEnd(): void {
    // Both the countdown and onShow() come here, and heard lets the sound play once per mission. A
    // window that is not current leaves no mark, so the sound can still come at a later showing.
    if (heard.has(this.mission) || !this.isCurrent()) return;
    heard.add(this.mission);
    mirvane.audio.playSound(url('main', 'mission_finish_effect'));
  }

  override onShow(): void {
    super.onShow();
    if (this.wasFinished) this.playEnd();
    this.words?.setTextByIndex(0);
    this.words?.reinitTimer();
  }

  /** The player has seen his place. */
  override onClose(): void {
    // There may be no running competition; the icon is refreshed all the same.
    this.mission.runningCompetition?.updateShownPlace();
    this.mission.updateMissionIcon();
  }
}
