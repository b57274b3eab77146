import type { Node } from '../../../engine/Node.ts';

/** What surrounds a scene. Its views lie above this room: whoever starts the game puts here what makes them. */
export interface SceneBars {
  addControlButtons?(scene: Node): Node | undefined;
  addSideBar?(scene: Node): Node | undefined;
  addToolbar?(scene: Node): Node | undefined;
  /** For new players who may have played before. */
  addRestoreProgress?(scene: Node): Node | undefined;
  addTreasureBag?(scene: Node): Node | undefined;
  /** The counters, from the left edge to the given place. */
  addMenuBar?(scene: Node, right: number): Node | undefined;
}

export const sceneBars: SceneBars = {};
