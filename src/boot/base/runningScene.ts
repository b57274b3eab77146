import { director } from '../../engine/Director.ts';
import type { Node } from '../../engine/Node.ts';
import type { Scene } from '../../engine/Scene.ts';
import type { FixedWidthScene } from '../../framework/ui/windows/FixedWidthScene.ts';

/** What only some scenes have. */
interface SceneParts {
  /** The inner node is no place for windows. */
  windowsContainer?: boolean;
  /** The part of the editor's scene that looks like the game. */
  emulatorScene?: Node;
  /** Tools that take touches at all times. */
  toolMenu?: Node;
  snapshotBar?: Node;
}

/** A scene of the game, or a plain one that shows something by itself. */
export type AnyScene = Scene & Partial<Omit<FixedWidthScene, keyof Scene>> & SceneParts;

export function getRunningScene(): AnyScene | null {
  return director.runningScene;
}
