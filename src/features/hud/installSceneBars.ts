/*
 * Fills the shared `sceneBars` object with functions that build each bar of the interface when a
 * scene asks for it. What a scene gets is decided at the moment of the call, from the environment
 * and the menu bar's items, and a bar that has no place there comes back as undefined.
 */
import { type SceneBars, sceneBars } from '../../framework/ui/windows/sceneBars.ts';
import { mirvane } from '../../mirvane.ts';
import { SceneControlButtonsView } from './controlButtons/SceneControlButtonsView.ts';
import { MenuBarView } from './menuBar/MenuBarView.ts';
import { SideBarView } from './sideBar/SideBarView.ts';
import { ToolbarView } from './toolbar/ToolbarView.ts';
import { keepTouches } from './touchedParts.ts';
import { TreasureBagIcon } from './treasureBag/TreasureBagIcon.ts';

/** From now on scenes are built with their bars. */
export function installSceneBars(): void {
  Object.assign(sceneBars, {
    addControlButtons: (scene) => keepTouches(SceneControlButtonsView.create().show(scene)),
    addSideBar(scene) {
      const { environment } = mirvane;
      const isThere = environment.isMainScene() || environment.isEditorScene();
      return isThere ? keepTouches(SideBarView.create().show(scene)) : undefined;
    },
    addToolbar: (scene) =>
      mirvane.environment.isMainScene() ? keepTouches(ToolbarView.create().show(scene)) : undefined,
    addTreasureBag(scene) {
      mirvane.treasureBag.hide();
      return TreasureBagIcon.create().placeIn(scene);
    },
    addMenuBar(scene, right) {
      // This call also starts the items of the scene and stops the rest, so it does more than list
      // them. An empty list, as in the editor scene, means no bar.
      const items = mirvane.menuBar.getSceneItems();
      return items.length > 0 ? keepTouches(MenuBarView.create(items, right).show(scene)) : undefined;
    },
  } satisfies SceneBars);
}
