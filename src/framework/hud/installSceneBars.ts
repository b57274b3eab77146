/*
 * Fills the shared `sceneBars` object in place, so that whoever has already imported it gets the
 * menu bar too; a scene without items gets no bar.
 */
import { mirvane } from '../../mirvane.ts';
import { type SceneBars, sceneBars } from '../ui/windows/sceneBars.ts';
import { MenuBarView } from './menuBar/MenuBarView.ts';

/** From now on scenes are built with their bars. */
export function installSceneBars(): void {
  Object.assign(sceneBars, {
    addMenuBar(scene, right) {
      const items = mirvane.menuBar.getSceneItems();
      return items.length > 0 ? MenuBarView.create(items, right).show(scene) : undefined;
    },
  } satisfies SceneBars);
}
