import type { Container, Matrix, Texture as PixiTexture } from 'pixi.js';
import type { Node } from '../Node.ts';
import type { Scene } from '../Scene.ts';
import type { Texture } from '../textures.ts';

/** What a node is drawn with. It carries the node's own numbers, so that nothing is computed twice. */
export type View = Container;

/** What nodes ask of whatever draws them. A node that has a view has one for each child that was ever shown. */
export interface Painter {
  showScene(scene: Scene): void;
  /** Gives the child and its descendants views where they have none, and puts it in front. */
  addChild(parent: Node, child: Node): void;
  removeChild(child: Node): void;
  sortChildren(parent: Node): void;
  /** The node's own picture changed: its frame, size or content. */
  updatePicture(node: Node): void;
  /** The shown colour or opacity changed. */
  updateShade(node: Node): void;
  updateGray(node: Node): void;
  updateRenderGroup(node: Node): void;
  /** The node will not be shown again soon: frees what its views hold. */
  release(node: Node): void;
  /** Brings the texture to the graphics card now, not when it is first seen. */
  uploadTexture(texture: Texture): void;
  releaseTexture(texture: Texture): void;
  /** Draws a branch that stands outside the scene once, over what the texture shows. */
  drawInto(texture: PixiTexture, content: Node, transform: Matrix): void;
  /** The branch is not drawn again soon: frees what only drawing it took. */
  finishDrawing(content: Node): void;
  render(): void;
  /** Not while the graphics card is away. */
  canDraw(): boolean;
  /** The code of the graphics card's last error; 0 when all went well. */
  readError(): number;
}
