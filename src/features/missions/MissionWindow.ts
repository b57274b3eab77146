/*
 * Shows the table of a competing mission together with a line of text, a countdown while it runs,
 * and one button that either starts play or closes the window. Whether the mission had ended is
 * settled once in the constructor, and the text, timer, button and prize wording all follow from
 * that value. If the time runs out while the window is open, the countdown plays the closing sound
 * and closes the window, so a window built for a running mission never turns into the finished
 * one. A module-wide set of missions is shared by all windows, which keeps the sound to one play
 * for each mission object.
 */
import { styles } from '../../boot/base/styles.ts';
import { url } from '../../boot/resources/links.ts';
import { composed, textKey } from '../../boot/resources/names.ts';
import type { Node } from '../../engine/Node.ts';
import { Messages } from '../../framework/core/Messages.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { CountDown } from '../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../framework/ui/views/CountDownView.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import type { Mission } from './Mission.ts';
import { createMissionTable, getTableRowIcon } from './tables/createMissionTable.ts';
import { MissionRow } from './tables/MissionRow.ts';

const TOURNAMENTS = ['MagicTournament', 'RoseTournament', 'TulpanTournament', 'LetterTournament'];
const titleOf = composed(TOURNAMENTS, (name) => `Missions.${name}.Title`);

/** Missions whose closing sound was played in this run. */
const heard = new WeakSet<Mission>();

/** How a tournament of the games with levels stands, and the way to its next level or to its prize. */
export class MissionWindow extends Window {
  /**
   * Fixed at construction, so the text, timer and button agree with each other even if the mission
   * ends while the window stands open.
   */
  private readonly wasFinished: boolean;
  private readonly prize: RewardMap | undefined;

  constructor(private readonly mission: Mission) {
    super();
    this.wasFinished = !mission.isRunning();
    // Stays undefined for a running mission, and may also be undefined for a finished one; the
    // button then says OK.
    this.prize = this.wasFinished ? mission.getPrize() : undefined;
  }

  override listBundles(): readonly string[] {
    // Wrapping and flattening gives a list either way: a mission with a bundle yields one entry,
    // one without yields an empty list.
    return [this.mission.record.bundle ?? []].flat();
  }

  protected override onWindowLoaded(): void {
    const { mission } = this;
    const font = mirvane.skins.getSlot('missionWindowTitleFont');
    super.onWindowLoaded({
      name: ' missionwindow',
      title: { text: titleOf(mission.name), font },
      content: this.createContent(),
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
    // The sound comes before the close because `playEnd` does nothing unless this window is the
    // current one.
    const onFinish = this.createListener(() => {
      this.playEnd();
      if (!this.closed) this.close();
    });
    const font = styles.FONTS.WINDOW_TEXT;
    // With no time left or a finished mission this is `false` in place of a node, so no countdown
    // is started.
    const timer =
      !this.wasFinished && left > 0 && CountDownView.create(new CountDown(left, { onFinish }), { font });
    return Layout.create([generateOnlyText(text, font), timer, this.createTable()], {
      direction: VERTICAL,
      margin,
      x: 0,
    });
  }

  private createTable(): Node {
    const { mission } = this;
    const dataIcon = getTableRowIcon(mission.type);
    const view = createMissionTable(mission, this, {
      height: styles.MissionWindow.table.height,
      createRow: (record, clickableArea) => MissionRow.create(record, { mission, dataIcon, clickableArea }),
    });
    view.setAnchorPoint(0.5, 0.5);
    return view;
  }

  private getButtonText(): string {
    if (!this.wasFinished) return Messages.get(textKey('Play')).toUpperCase();
    return this.prize ? 'ClaimPrize.Button.text' : textKey('OK');
  }

  private onButtonPressed(): void {
    const { meta } = mirvane;
    // Closes first in every case. For a finished mission that is all the button does, whichever
    // text it bears.
    this.close();
    if (this.wasFinished) return;
    const { mission } = this;
    meta.distract({
      focus: 'MissionPlayButtonPressed',
      action: (done) => meta.wantsToPlay(done, { mission }),
    });
  }

  private playEnd(): void {
    // A window that is not current leaves the mission unmarked, so the sound can still be played
    // by a later one.
    if (heard.has(this.mission) || !this.isCurrent()) return;
    heard.add(this.mission);
    mirvane.audio.playSound(url('main', 'mission_finish_effect'));
  }

  override onShow(): void {
    super.onShow();
    // A mission that was over before the window opened has no countdown to trigger the sound, so
    // it is played on showing.
    if (this.wasFinished) this.playEnd();
  }

  /** The player has seen his place. */
  override onClose(): void {
    this.mission.runningCompetition?.updateShownPlace();
    this.mission.updateMissionIcon();
  }
}
