import { getRunningScene } from '../../boot/base/runningScene.ts';
import type { Node } from '../../engine/Node.ts';
import { ToolbarView } from '../../features/hud/toolbar/ToolbarView.ts';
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
  const display = (text: string, scene: Node, toolbar: Node) => {
    // The bar may just be away, or on its way.
    const rects = toolbar instanceof ToolbarView ? [toolbar.getRestingBox()] : [];
    const own = scene.addChild(MinimalDialogue.create({ text, person: 'king', rects }));
    dialogue = own;
    own.display();
    const follow = () => {
      own.remove(undefined, true);
      // One that is just leaving does not come back.
      if (dialogue === own) display(text, scene, getRunningScene()?.downToolBar ?? toolbar);
    };
    mirvane.eventBus.on('changeSceneSize', follow, own);
  };
  hint.onShowHint = (text) => {
    const scene = getRunningScene();
    const toolbar = scene?.downToolBar;
    if (!scene?.scene || !toolbar) return false;
    if (!mirvane.bundleLoader.isLoaded(FIGURE)) {
      mirvane.lateBundles.want(FIGURE, { isDisplayed: () => true, onArrived: () => hint.check() });
      return false;
    }
    display(text, scene.scene, toolbar);
    mirvane.toolbar.pointAt('travelbook', POINTING);
    return true;
  };
  hint.onHideHint = () => {
    dialogue?.remove();
    dialogue = undefined;
  };
}
