/*
 * Draws each piece of a node as a quad in Pixi's shared batches. `addRenderable` pairs pieces with
 * elements by index and hands the elements to the batch pipe. On later frames `validateRenderable`
 * takes over changed frames and asks for a rebuild when the count differs or a texture is not in
 * the batch; otherwise `updateRenderable` rewrites the quads where they lie. The elements outlive
 * a rebuild and carry the batch's bookkeeping from one frame to the next.
 */
import {
  type Batch,
  type Batcher,
  type BLEND_MODES,
  Bounds,
  type DefaultBatchableQuadElement,
  ExtensionType,
  type InstructionSet,
  Matrix,
  type Renderer,
  type RenderPipe,
  Texture,
  ViewContainer,
} from 'pixi.js';
import type { SpriteFrame } from '../frames.ts';
import type { Piece, PiecesNode } from '../PiecesNode.ts';
import type { Drawing } from './drawings.ts';
import { frameTexture } from './gpuTextures.ts';
import { GREY_BATCHER } from './grey.ts';

const NOWHERE = { minX: 0, minY: 0, maxX: 0, maxY: 0 };

/** A piece as the renderer's batches take it. */
class PieceElement implements DefaultBatchableQuadElement {
  batcherName = 'default';
  topology = 'triangle-list' as const;
  attributeSize = 4 as const;
  indexSize = 6 as const;
  packAsQuad = true as const;
  roundPixels = 0 as const;
  texture = Texture.EMPTY;
  blendMode: BLEND_MODES = 'normal';
  color = 0;
  transform = new Matrix();
  /**
   * A copy for each element, since `takeFrame` writes into it.
   */
  bounds = { ...NOWHERE };
  frame: SpriteFrame | null = null;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher = null as unknown as Batcher;
  _batch = null as unknown as Batch;

  /** Takes the piece's frame; false when it lies in a texture that the running batch does not have. */
  takeFrame(frame: SpriteFrame | null): boolean {
    if (frame === this.frame) return true;
    this.frame = frame;
    if (!frame) {
      // Empty bounds shrink the quad to a point, so a piece that vanishes keeps its place in the
      // batch and needs no rebuild.
      Object.assign(this.bounds, NOWHERE);
      return true;
    }
    const texture = frameTexture(frame);
    const { x, y, width, height } = texture.trim ?? texture.orig;
    this.bounds.minX = x;
    this.bounds.minY = y;
    this.bounds.maxX = x + width;
    this.bounds.maxY = y + height;
    // Within one source the batch's texture slot still holds. An element without a batch has
    // nothing to be checked against yet.
    const isKnown = this.texture.source === texture.source;
    if (isKnown || !this._batch) this.texture = texture;
    else if (!this._batcher.checkAndUpdateTexture(this, texture)) {
      // Set even on failure: the rebuild that follows meets the same frame again and returns at
      // the first check.
      this.texture = texture;
      return false;
    }
    return true;
  }

  place(piece: Piece, view: PiecesView): void {
    const group = view.groupTransform;
    const { a, b, c, d } = group;
    // The piece's matrix applies first, then the group's: under a group with scale 2 and tx 5, a
    // piece at x 10 lands at 25.
    this.transform.set(
      a * piece.a + c * piece.b,
      b * piece.a + d * piece.b,
      a * piece.c + c * piece.d,
      b * piece.c + d * piece.d,
      a * piece.x + c * piece.y + group.tx,
      b * piece.x + d * piece.y + group.ty,
    );
    const tint = view.groupColor;
    const red = (tint & 255) * piece.red;
    const green = ((tint >> 8) & 255) * piece.green;
    const blue = ((tint >> 16) & 255) * piece.blue;
    const alpha = view.groupAlpha * piece.alpha * 255;
    // Red takes the lowest byte and alpha the highest. The bit operators drop fractions: 255 * 0.5
    // becomes 127. Factors must lie within 0 to 1, or a channel spills into the next.
    this.color = (alpha << 24) | (blue << 16) | (green << 8) | red;
  }
}

class PiecesView extends ViewContainer {
  /**
   * Must equal the name in the extension of `PiecesPipe`, by which Pixi finds the pipe.
   */
  override readonly renderPipeId = 'pieces';
  readonly elements: PieceElement[] = [];
  batcherName = 'default';

  constructor(readonly pieces: readonly Piece[]) {
    super({});
  }

  /** The pieces have moved. */
  refresh(): void {
    this.onViewUpdate();
  }

  override get batched() {
    return true;
  }

  protected override updateBounds(): void {
    const all = new Bounds();
    for (const { frame, a, b, c, d, x, y } of this.pieces)
      if (frame)
        all.addFrame(0, 0, frame.originalSize.width, frame.originalSize.height, new Matrix(a, b, c, d, x, y));
    this._bounds.minX = all.minX;
    this._bounds.minY = all.minY;
    this._bounds.maxX = all.maxX;
    this._bounds.maxY = all.maxY;
  }
}

/** Puts the pieces of a view into the renderer's batches, among the sprites around them. */
export class PiecesPipe implements RenderPipe<PiecesView> {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'pieces' } as const;

  constructor(private readonly renderer: Renderer) {}

  addRenderable(view: PiecesView, instructions: InstructionSet): void {
    const { pieces, elements } = view;
    elements.length = Math.min(elements.length, pieces.length);
    // A piece that shows nothing yet stands in the texture of the others, where its picture will lie too.
    const texture = frameTexture(pieces.find(({ frame }) => frame)?.frame ?? null);
    pieces.forEach((piece, i) => {
      elements[i] ??= new PieceElement();
      const element = elements[i];
      element.batcherName = view.batcherName;
      element.takeFrame(piece.frame);
      // When its first frame comes from that same source, `takeFrame` can swap it in without a
      // rebuild.
      if (!piece.frame) element.texture = texture;
      element.blendMode = piece.additive ? 'add' : view.groupBlendMode;
      element.place(piece, view);
      this.renderer.renderPipes.batch.addToBatch(element, instructions);
    });
  }

  updateRenderable(view: PiecesView): void {
    const { pieces, elements } = view;
    // Relies on `validateRenderable` having just passed: the lengths are equal and the elements
    // hold their current frames.
    for (let i = 0; i < elements.length; i++) {
      const element = elements[i]!;
      element.place(pieces[i]!, view);
      element._batcher.updateElement(element);
    }
  }

  /** True when the batches must be put together anew. */
  validateRenderable({ pieces, elements }: PiecesView): boolean {
    let isOther = pieces.length !== elements.length;
    // Stops at the first frame that does not fit; the rebuild takes the rest. Unequal lengths skip
    // the loop, so `elements[i]` exists here.
    for (let i = 0; i < pieces.length && !isOther; i++) isOther = !elements[i]!.takeFrame(pieces[i]!.frame);
    return isOther;
  }
}

export const piecesDrawing: Drawing<PiecesNode, PiecesView> = {
  create: (node) => new PiecesView(node.pieces),
  update(_node, picture) {
    picture.refresh();
  },
  gray(node, picture) {
    picture.batcherName = node.gray ? GREY_BATCHER : 'default';
    // The batcher's name is read only while batches are built, so a change has to force a rebuild.
    // A view outside any render group gets its name at its first build.
    if (picture.parentRenderGroup) picture.parentRenderGroup.structureDidChange = true;
  },
  release(_node, picture) {
    picture.destroy();
  },
};
