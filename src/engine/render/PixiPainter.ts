import {
  Container,
  type Matrix,
  type Texture as PixiTexture,
  type RenderGroup,
  type WebGLRenderer,
} from 'pixi.js';
import { Color } from '../Color.ts';
import { loader } from '../Loader.ts';
import type { Node } from '../Node.ts';
import type { Scene } from '../Scene.ts';
import { stage } from '../stage.ts';
import type { Texture } from '../textures.ts';
import { drawWaitingParts } from './bakedDrawing.ts';
import { drawingOf } from './drawings.ts';
import { FileSource } from './FileSource.ts';
import { releaseTexture, sourceOf } from './gpuTextures.ts';
import { setGrey } from './grey.ts';
import { drawWaitingLabels } from './labelDrawing.ts';
import type { Painter, View } from './Painter.ts';
import { WeakSetOfNodes } from './WeakSetOfNodes.ts';

/** Milliseconds of a frame that go into what is hidden. */
const SPARE_TIME = 2;

/**
 * Keeps one Pixi container for each node. A node without children is its own picture; with children, or where
 * the picture needs its own look, the picture moves into a container beside the children's views.
 */
export class PixiPainter implements Painter {
  /** Everything on screen. World space: y points up from the lower left corner of the design window. */
  readonly root = new Container();
  private readonly redrawn = new WeakSetOfNodes();
  private colorChanges = Color.changes;
  private background = 0;
  private isStale = true;
  /** A view that still lists children it has lost. */
  private thinned: View | null = null;
  /** Branches that are not seen yet. */
  private readonly hidden = new Set<Node>();

  constructor(private readonly renderer: WebGLRenderer<HTMLCanvasElement>) {
    this.root.enableRenderGroup();
  }

  showScene(scene: Scene): void {
    this.closeGaps();
    this.root.removeChildren();
    this.root.addChild(scene.view ?? this.makeView(scene));
    this.isStale = true;
  }

  addChild(parent: Node, child: Node): void {
    this.closeGaps();
    const view = child.view ?? this.makeView(child);
    if (parent.view === parent.picture) this.separatePicture(parent);
    parent.view!.addChild(view);
  }

  /**
   * Layers hold thousands of children and lose hundreds at once, when a board closes or fog opens. Taking each
   * out of its parent's list moves all that follow, so the list is put right once, before anything else happens.
   */
  removeChild(child: Node): void {
    const view = child.view!;
    const { parent } = view;
    if (!parent) return;
    if (parent !== this.thinned) this.closeGaps();
    this.thinned = parent;
    (parent.renderGroup ?? parent.parentRenderGroup)?.removeChild(view);
    view.parent = null;
  }

  private closeGaps(): void {
    const parent = this.thinned;
    if (!parent) return;
    this.thinned = null;
    const { children } = parent;
    let count = 0;
    for (const child of children) if (child.parent === parent) children[count++] = child;
    children.length = count;
  }

  sortChildren(parent: Node): void {
    this.closeGaps();
    const view = parent.view!;
    if (parent.children.length === 0) return;
    const views = view.children;
    const { picture } = parent;
    let index = 0;
    let pictureStands = picture === null;
    for (const child of parent.children) {
      if (!pictureStands && child.zOrder >= 0) {
        views[index++] = picture!;
        pictureStands = true;
      }
      if (child.view) views[index++] = child.view;
    }
    if (!pictureStands) views[index] = picture!;
    const group = view.renderGroup ?? view.parentRenderGroup;
    if (group) group.structureDidChange = true;
  }

  updatePicture(node: Node): void {
    drawingOf(node).update(node, node.picture!);
    this.isStale = true;
  }

  updateShade(node: Node): void {
    const picture = node.picture!;
    const drawing = drawingOf(node);
    const alpha = node.getShownOpacity() / 255;
    const tint = node.getShownColor().toHex();
    if (drawing.shade) {
      drawing.shade(node, picture, alpha, tint);
      return;
    }
    picture.alpha = alpha;
    picture.tint = tint;
  }

  updateGray(node: Node): void {
    const drawing = drawingOf(node);
    if (drawing.gray) drawing.gray(node, node.picture!);
    else setGrey(node.picture!, node.gray);
  }

  updateRenderGroup(node: Node): void {
    this.closeGaps();
    if (node.view === node.picture) this.separatePicture(node);
    node.view!.isRenderGroup = node.renderGroup;
  }

  private makeView(node: Node): View {
    const drawing = node.pictureKind === undefined ? undefined : drawingOf(node);
    const picture = drawing ? drawing.create(node) : null;
    const standsApart = !picture || drawing!.standsApart || node.children.length > 0;
    const view = standsApart ? new Container() : picture;
    node.view = view;
    node.picture = picture;
    node.writeTransform(view);
    if (picture) {
      if (view !== picture) view.addChild(picture);
      drawing!.update(node, picture);
      this.updateShade(node);
      if (node.gray) this.updateGray(node);
      if (drawing!.redraw) this.redrawn.add(node);
    }
    if (node.renderGroup) this.updateRenderGroup(node);
    if (node.children.length > 0) {
      for (const child of node.children)
        if (child.visible || child.view) view.addChild(child.view ?? this.makeView(child));
        else this.hidden.add(child);
      if (picture && node.children.some((child) => child.zOrder < 0)) this.sortChildren(node);
    }
    return node.view;
  }

  /** Gives a picture that was the whole node a container that carries the node's numbers instead. */
  private separatePicture(node: Node): void {
    const { picture } = node;
    if (!picture || node.view !== picture) return;
    const view = new Container();
    const { parent } = picture;
    if (parent) {
      const index = parent.getChildIndex(picture);
      parent.removeChild(picture);
      parent.addChildAt(view, index);
    }
    picture.position.set(0, 0);
    picture.scale.set(1, 1);
    picture.pivot.set(0, 0);
    picture.skew.set(0, 0);
    picture.rotation = 0;
    picture.visible = true;
    view.addChild(picture);
    node.view = view;
    node.writeTransform(view);
  }

  release(node: Node): void {
    for (const child of node.children) this.release(child);
    // It may have been shown since it was put there.
    this.hidden.delete(node);
    if (node.view === null) return;
    if (node.picture !== null) {
      const drawing = drawingOf(node);
      if (drawing.redraw) this.redrawn.delete(node);
      if (drawing.release) drawing.release(node, node.picture);
    }
    if (node.view.renderGroup) releaseGroup(node.view);
    node.view = null;
    node.picture = null;
  }

  uploadTexture(texture: Texture): void {
    this.renderer.texture.initSource(sourceOf(texture));
  }

  releaseTexture(texture: Texture): void {
    releaseTexture(texture);
    this.isStale = true;
  }

  canDraw(): boolean {
    return !this.renderer.gl.isContextLost();
  }

  drawInto(texture: PixiTexture, content: Node, transform: Matrix): void {
    // It is drawn with everything else when the context comes back.
    if (!this.canDraw()) return;
    content.performRecursive((node) => node.sortChildren());
    this.closeGaps();
    const view = content.view ?? this.makeView(content);
    if (!view.parent) new Container().addChild(view);
    drawWaitingLabels({ all: true });
    this.renderer.render({ container: view.parent!, target: texture, transform, clear: false });
  }

  finishDrawing(content: Node): void {
    // With the container goes the group that it was drawn as; its children stay.
    content.view?.parent?.destroy();
  }

  readError(): number {
    return this.renderer.gl.getError();
  }

  /** Draws again what only the graphics card held. */
  redrawAll(): void {
    this.redrawSharp();
    this.redraw(isBaked);
  }

  /** Draws again what is made for the screen's pixel density. Baked pictures have one of their own. */
  redrawSharp(): void {
    this.redraw((node) => !isBaked(node));
  }

  /** New land opens at once when all that lies there has been made ready. */
  private prepareHidden(): void {
    const end = performance.now() + SPARE_TIME;
    for (const node of this.hidden) {
      if (performance.now() >= end) return;
      this.hidden.delete(node);
      if (node.view === null && node.parent?.view) node.parent.showLate(node);
    }
  }

  private redraw(isWanted: (node: Node) => boolean): void {
    for (const node of this.redrawn.list())
      if (node.picture && isWanted(node)) drawingOf(node).redraw!(node, node.picture);
    this.isStale = true;
  }

  /** Has the next frame drawn even if no node has changed. */
  refresh(): void {
    this.isStale = true;
  }

  render(): void {
    this.closeGaps();
    if (this.colorChanges !== Color.changes) {
      this.colorChanges = Color.changes;
      stage.scene?.performRecursive((node) => {
        if (node.picture) this.updateShade(node);
      });
    }
    const hasNewTexts = drawWaitingLabels();
    // One piece of work with each frame, and none while the player waits.
    if (drawWaitingParts(!hasNewTexts) || hasNewTexts) this.isStale = true;
    else if (!loader.isAwaited() && !FileSource.proceed()) this.prepareHidden();
    const background = stage.scene?.clearColor?.toHex() ?? 0;
    if (background !== this.background) {
      this.background = background;
      this.renderer.background.color = background;
      this.isStale = true;
    }
    if (!this.isStale && !hasChanged(this.root.renderGroup)) return;
    this.isStale = false;
    this.draw();
  }

  private draw(): void {
    try {
      this.renderer.render(this.root);
    } catch (error) {
      if (this.canDraw()) throw error;
      // The context went away in the middle. When it is back, everything is drawn.
      this.isStale = true;
    }
  }
}

function isBaked(node: Node): boolean {
  return node.pictureKind === 'baked';
}

/** A group holds buffers on the graphics card, and all that it has drawn. */
function releaseGroup(view: View): void {
  view.parentRenderGroup?.removeChild(view);
  view.renderGroup.destroy();
  view.renderGroup = null!;
}

/** Whether a picture of the group waits for its new place, look or order to be drawn. */
function hasChanged(group: RenderGroup): boolean {
  if (group.structureDidChange || group.childrenRenderablesToUpdate.index > 0) return true;
  for (const depth in group.childrenToUpdate) if (group.childrenToUpdate[depth]!.index > 0) return true;
  return group.renderGroupChildren.some(hasChanged);
}
