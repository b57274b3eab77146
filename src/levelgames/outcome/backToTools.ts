import { setUrlHash } from '../../engine/util/page.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';

/** The developers' tool in which the level was begun. */
export function findTool() {
  const { config, mainScenes } = mirvane;
  if (config.editorMode) return mainScenes.EditorScene;
  return config.adminMode ? mainScenes.AdministratorScene : undefined;
}

/** Leads back there. Answers whether it does. */
export function backToTools(level: Level, done: () => void): boolean {
  const Tool = findTool();
  if (!Tool) return false;
  setUrlHash({ playLevel: undefined });
  mirvane.scenes.replaceScene(new Tool({ level }), done);
  return true;
}
