import { getRunningScene } from '../../boot/base/runningScene.ts';
import { MinimalDialogue } from '../../framework/ui/dialogues/MinimalDialogue.ts';
import { mirvane } from '../../mirvane.ts';
import type { TravelBookHint } from './TravelBookHint.ts';

/** Seconds. */
const POINTING = 4;
/** The bundle with the king's small figure. */
const FIGURE = 'windows';

/** The king says it above the toolbar, and a finger shows where the book is. */
export function bindTravelBookHint(hint: TravelBookHint): void {
  let dialogue: MinimalDialogue | undefined;
  hint.onShowHint = (text) => {
    const scene = getRunningScene();
    const toolbar = scene?.downToolBar;
    if (!scene?.scene || !toolbar) return false;
    if (!mirvane.bundleLoader.isLoaded(FIGURE)) {
      mirvane.lateBundles.want(FIGURE, { isDisplayed: () => true, onArrived: () => hint.check() });
      return false;
    }
    dialogue = MinimalDialogue.create({ text, person: 'king', rects: [toolbar.getGlobalBoundingBox()] });
    scene.scene.addChild(dialogue);
    dialogue.display();
    mirvane.toolbar.pointAt('travelbook', POINTING);
    return true;
  };
  hint.onHideHint = () => {
    dialogue?.remove();
    dialogue = undefined;
  };
}
