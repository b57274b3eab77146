/*
 * Shows the same call in four looks at once and changes it every 2.5 seconds. The section loads
 * what the looks need, creates one view for each, and then a timer walks through the list of
 * messages until the stage is cleaned.
 */
import { Exclamation, type ExclamationType } from '../../levelgames/messages/Exclamation.ts';
import { ExclamationViewActor } from '../../levelgames/messages/ExclamationViewActor.ts';
import { ExclamationViewBase } from '../../levelgames/messages/ExclamationViewBase.ts';
import { ExclamationViewQuendal } from '../../levelgames/messages/ExclamationViewQuendal.ts';
import { ExclamationViewWords } from '../../levelgames/messages/ExclamationViewWords.ts';
import { installLevelGameStyles } from '../../levelgames/styles.ts';
import { mirvane } from '../../mirvane.ts';
import type { GallerySection } from '../GallerySection.ts';
import { loadBundles } from '../loadBundles.ts';
import { loadLevelPlay } from './enterPractice.ts';

const PERIOD = 2500;
const LOOKS = [ExclamationViewBase, ExclamationViewQuendal, ExclamationViewWords, ExclamationViewActor];
const SHOUTS: readonly (readonly [string, ExclamationType])[] = [
  ['Splendid!', 'congrats'],
  ['message.KeepGoing', 'normal'],
  ['Keep it up!', 'congrats'],
  ['message.MovesLeft', 'warning'],
];

/** What levels call out, in the looks of the games. */
export const shouts: GallerySection = {
  name: 'levels-shouts',
  async build(stage) {
    installLevelGameStyles();
    await Promise.all([loadLevelPlay(), loadBundles(['exclamations'])]);
    mirvane.exclamation = new Exclamation();
    // Each view gets an Exclamation of its own, apart from the one in mirvane. On an upright stage
    // the views stand in one column at 0.86, 0.62, 0.38 and 0.14 of the height; otherwise they
    // form two rows of two, with odd indexes at 0.75 of the width.
    const views = LOOKS.map((View, index) => {
      const view = stage.addChild(View.create(new Exclamation()));
      if (stage.width < stage.height) view.setPosition(stage.width / 2, stage.height * (0.86 - 0.24 * index));
      else
        view.setPosition(stage.width * (index % 2 ? 0.75 : 0.25), stage.height * (index < 2 ? 0.72 : 0.28));
      return view;
    });
    let turn = 0;
    const shout = () => {
      // The count never goes back, the remainder does: the fifth shout is the first message again.
      const [message, type] = SHOUTS[turn++ % SHOUTS.length]!;
      for (const view of views) view.showMessage(message, type);
    };
    // setInterval waits a whole period before its first call, so the first shout is made by hand.
    shout();
    const timer = setInterval(shout, PERIOD);
    // Without this the timer would go on calling views of a section that has been left.
    stage.addCleaner(() => {
      clearInterval(timer);
      mirvane.exclamation = undefined;
    });
  },
};
