import { Mesh, MeshGeometry, Sprite as PixiSprite, Texture } from 'pixi.js';
import type { CanvasNode } from '../CanvasNode.ts';
import type { ClippingNode } from '../ClippingNode.ts';
import type { MeshNode, MeshPart } from '../MeshNode.ts';
import type { NineSlice } from '../NineSlice.ts';
import type { Node } from '../Node.ts';
import type { Sprite } from '../Sprite.ts';
import type { TiledSprite } from '../TiledSprite.ts';
import { bakedDrawing } from './bakedDrawing.ts';
import { canvasDrawing } from './canvasDrawing.ts';
import { frameTexture, wholeTexture } from './gpuTextures.ts';
import { labelDrawing } from './labelDrawing.ts';
import type { View } from './Painter.ts';
import { piecesDrawing } from './piecesDrawing.ts';
import { nineSliceQuads, type Quads, rectQuads, tiledQuads } from './quads.ts';

/**
 * How one kind of picture is drawn, in the node's own space: (0, 0) is the lower left of its content rectangle,
 * y points up. `frameTexture` gives textures that stand upright there.
 */
export interface Drawing<N extends Node = Node, P extends View = View> {
  create(node: N): P;
  /** Called after `create` and whenever the node's picture or size has changed. */
  update(node: N, picture: P): void;
  /** Shows an opacity from 0 to 1 and a colour; the picture's own alpha and tint when not given. */
  shade?(node: N, picture: P, alpha: number, tint: number): void;
  /** Shows the node's `gray`; sprites and meshes need nothing of their own. */
  gray?(node: N, picture: P): void;
  /** Draws again what the graphics card has lost, or what now needs another pixel density. */
  redraw?(node: N, picture: P): void;
  release?(node: N, picture: P): void;
  /** The picture always stands beside the children's views, never for the whole node. */
  standsApart?: boolean;
}

const empty = rectQuads({ width: 0, height: 0 });

function makeGeometry(quads: Quads): MeshGeometry {
  const geometry = new MeshGeometry({ ...quads });
  // However many pieces: they are drawn together with the sprites around them.
  geometry.batchMode = 'batch';
  return geometry;
}

/** A mesh whose pieces are computed from the node. */
function meshDrawing<N extends Node>(
  quads: (node: N) => Quads,
  texture: (node: N) => Texture,
): Drawing<N, Mesh<MeshGeometry>> {
  return {
    create: () => new Mesh({ geometry: makeGeometry(empty) }),
    update(node, picture) {
      const { positions, uvs, indices } = quads(node);
      const { geometry } = picture;
      picture.texture = texture(node);
      if (geometry.indices.length === indices.length) {
        geometry.positions = positions;
        geometry.uvs = uvs;
      } else {
        picture.geometry = makeGeometry({ positions, uvs, indices });
        geometry.destroy(true);
      }
    },
    release(_node, picture) {
      const { geometry } = picture;
      picture.destroy();
      geometry.destroy(true);
    },
  };
}

/** The shapes of all parts, in the texture that they share. */
function joinParts(parts: readonly MeshPart[]): Quads {
  const count = parts.reduce((sum, { positions }) => sum + positions.length, 0);
  const positions = new Float32Array(count);
  const uvs = new Float32Array(count);
  const indices = new Uint32Array(parts.reduce((sum, part) => sum + part.indices.length, 0));
  let [corner, index] = [0, 0];
  for (const part of parts) {
    positions.set(part.positions, corner);
    const { width, height } = part.frame.originalSize;
    const { a, b, c, d, tx, ty } = frameTexture(part.frame).textureMatrix.mapCoord;
    for (let at = 0; at < part.places.length; at += 2) {
      const [x, y] = [part.places[at]! / width, part.places[at + 1]! / height];
      uvs[corner + at] = a * x + c * y + tx;
      uvs[corner + at + 1] = b * x + d * y + ty;
    }
    for (const own of part.indices) indices[index++] = corner / 2 + own;
    corner += part.positions.length;
  }
  return { positions, uvs, indices };
}

const rect = (node: Node) => rectQuads(node.getContentSize());

const sprite: Drawing<Sprite, PixiSprite> = {
  create: (node) => new PixiSprite(frameTexture(node.getSpriteFrame(), node.flippedX, node.flippedY)),
  update(node, picture) {
    picture.texture = frameTexture(node.getSpriteFrame(), node.flippedX, node.flippedY);
  },
};

const nineSlice = meshDrawing<NineSlice>(
  (node) => {
    const frame = node.getSpriteFrame();
    return frame ? nineSliceQuads(frame, node.capRect, node.getContentSize()) : empty;
  },
  (node) => frameTexture(node.getSpriteFrame()),
);

const tiled = meshDrawing<TiledSprite>(
  (node) => {
    const frame = node.getSpriteFrame();
    return frame ? tiledQuads(frame, node.getContentSize()) : empty;
  },
  (node) => frameTexture(node.getSpriteFrame()),
);

const mesh = meshDrawing<MeshNode>(
  ({ parts }) => joinParts(parts),
  ({ parts }) => (parts[0] ? wholeTexture(parts[0].frame) : Texture.EMPTY),
);

const color = meshDrawing(rect, () => Texture.WHITE);

const mask = meshDrawing(rect, () => Texture.WHITE);
const clipping: Drawing<ClippingNode, Mesh<MeshGeometry>> = {
  ...mask,
  standsApart: true,
  update(node, picture) {
    mask.update(node, picture);
    const { clippingEnabled } = node;
    picture.visible = clippingEnabled;
    if (!!node.view!.mask !== clippingEnabled) node.view!.mask = clippingEnabled ? picture : null;
  },
  shade() {},
};

// biome-ignore lint/suspicious/noExplicitAny: each drawing knows the nodes of its own kind
const drawings = new Map<string, Drawing<any, any>>([
  ['sprite', sprite],
  ['nineSlice', nineSlice],
  ['tiled', tiled],
  ['mesh', mesh],
  ['color', color],
  ['clipping', clipping],
  ['canvas', canvasDrawing as Drawing<CanvasNode>],
  ['baked', bakedDrawing],
  ['label', labelDrawing],
  ['pieces', piecesDrawing],
]);

export function drawingOf(node: Node): Drawing {
  const drawing = drawings.get(node.pictureKind!);
  if (!drawing) throw new Error(`no drawing for pictures of the kind ${node.pictureKind}`);
  return drawing;
}
