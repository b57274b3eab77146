/*
 * Shows one centred column: the player's lives and lantern streak, a button to play, the doors,
 * and a button to another type of game. Play and the doors go through meta, which gets a focus
 * name and an action for them, whereas the last button only changes the hash of the address. Texts
 * are read once, when the scene has loaded.
 */
import { styles } from '../../boot/base/styles.ts';
import { Color } from '../../engine/Color.ts';
import type { Step } from '../../framework/core/ActionPlayer.ts';
import { Button } from '../../framework/ui/Button.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Lantern } from '../../levelgames/lantern/Lantern.ts';
import { MainScene } from '../../levelgames/way/MainScene.ts';
import { mirvane } from '../../mirvane.ts';
import { findPracticeType, nextPractice } from './practiceTypes.ts';

/** Leads to what is beside the levels. */
export interface PracticeDoor {
  text: string;
  /** A step of a flow. */
  open: Step;
}

/** Stands in for what is around the levels: from here the player goes to the next one. */
export class PracticeHome extends MainScene {
  /**
   * Shared by all homes and read while one is loading, so doors have to be set before that.
   * Leaving practice empties the list again.
   */
  static doors: readonly PracticeDoor[] = [];

  override getBackgroundStyles(): undefined {}

  override onSceneLoaded(): void {
    super.onSceneLoaded();
    this.clearColor = new Color(96, 148, 150);
    const { lives, meta, user } = mirvane;
    const say = (text: string) => generateOnlyText(text, styles.FONTS.WHITE_TEXT);
    const play = Button.create({
      text: `Play level ${user.getVirtualLevel()}`,
      width: 420,
      height: 120,
      // The done of the action is handed on to wantsToPlay, which thereby decides when this step
      // is over.
      onClicked: () =>
        meta.displayIfFree({ focus: 'PlayButton_scene', action: (done) => meta.wantsToPlay(done) }),
    });
    const other = Button.create({
      text: `Other games than "${findPracticeType().title}"`,
      type: styles.UI.Button.Images.button_blue,
      ...{ width: 620, height: 90 },
      // A change of the hash doesn't reload the page; whoever listens to the hash has to do the
      // switching.
      onClicked: () => {
        location.hash = nextPractice();
      },
    });
    // The text is both the label and the name of the focus, so two doors with the same text would
    // share one focus.
    const doors = PracticeHome.doors.map(({ text, open }) =>
      Button.create({
        ...{ text, type: styles.UI.Button.Images.button_purple, width: 460, height: 90 },
        onClicked: () => meta.displayIfFree({ focus: text, action: open }),
      }),
    );
    const column = Layout.create(
      [
        say('In place of a home'),
        say(`Lives: ${lives.amount}   Lantern: ${Lantern.Get()?.getCurrentStreak() ?? 0}`),
        play,
        ...doors,
        other,
      ],
      { direction: VERTICAL, margin: 50, x: 0 },
    );
    this.scene.addChild(column).setPosition(this.scene.width / 2, this.scene.height / 2);
  }
}
