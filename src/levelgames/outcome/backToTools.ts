import { setUrlHash } from '../../engine/util/page.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';

/** A level that was begun in a developers' tool leads back there. Answers whether it does. */
export function backToTools(level: Level, done: () => void): boolean {
  const { config, mainScenes, scenes } = mirvane;
  const { EditorScene, AdministratorScene } = mainScenes;
  const Tool = config.editorMode ? EditorScene : config.adminMode ? AdministratorScene : undefined;
  if (!Tool) return false;
  setUrlHash({ playLevel: undefined });
  scenes.replaceScene(new Tool({ level }), done);
  return true;
}
