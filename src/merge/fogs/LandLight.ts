import { frame } from '../../boot/resources/links.ts';
import { type SpriteFrame, spriteFrames } from '../../engine/frames.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/Node.ts';
import { Piece, PiecesNode } from '../../engine/PiecesNode.ts';
import { CELL_WIDTH } from '../../map2d/iso.ts';
import type { Map2dView } from '../../map2d/view/Map2dView.ts';

/** Seconds from the near edge of the land to its far one. */
const CROSSING = 1.15;

interface Look {
  frame: string;
  seconds: number;
  opacity: number;
  scale: readonly [from: number, to: number];
  /** How far it is carried on in the direction of the light, and upwards. */
  drift: number;
  rise: number;
  /** One in so many cells has it. */
  apart: number;
}

const gleam = {
  frame: 'gleam',
  seconds: 0.75,
  opacity: 0.95,
  scale: [0.8, 1.05],
  drift: 0,
  rise: 0,
  apart: 1,
} as const;
/** Shreds of mist, driven away by the light, and what they leave behind. */
const above: readonly Look[] = [
  { frame: 'shred1', seconds: 0.9, opacity: 1, scale: [1.25, 0.7], drift: 230, rise: 64, apart: 2 },
  { frame: 'shred2', seconds: 0.85, opacity: 1, scale: [1.3, 0.6], drift: 290, rise: 100, apart: 3 },
  { frame: 'glint', seconds: 0.65, opacity: 1, scale: [0.5, 1.3], drift: 0, rise: 40, apart: 1 },
  { frame: 'glint_star', seconds: 0.8, opacity: 1, scale: [0.4, 1], drift: 60, rise: 110, apart: 3 },
];

interface Flash extends Point {
  look: Look;
  frame: SpriteFrame;
  start: number;
}

/** Light that runs once over new land, from the near edge to the far one. Nothing waits for it. */
export class LandLight extends PiecesNode {
  private readonly flashes: Flash[];
  private time = 0;

  constructor(
    places: readonly Point[],
    looks: readonly Look[],
    /** Of length 1. */
    private readonly way: Point,
  ) {
    super();
    const alongOf = ({ x, y }: Point) => x * way.x + y * way.y;
    const first = Math.min(...places.map(alongOf));
    const length = Math.max(...places.map(alongOf)) - first || 1;
    this.flashes = places.flatMap((place, index) =>
      looks.flatMap((look, kind) => {
        const picture = (index + kind) % look.apart === 0 && spriteFrames.get(frame('fog', look.frame));
        if (!picture) return [];
        return { ...place, look, frame: picture, start: (CROSSING * (alongOf(place) - first)) / length };
      }),
    );
  }

  override build(): void {
    this.renderGroup = true;
    this.pieces.push(...this.flashes.map(() => new Piece()));
    this.schedule((seconds) => this.flow(seconds));
  }

  private flow(seconds: number): void {
    this.time += seconds;
    let isOver = true;
    for (const [index, { x, y, look, frame, start }] of this.flashes.entries()) {
      const piece = this.pieces[index]!;
      const part = (this.time - start) / look.seconds;
      if (part < 1) isOver = false;
      piece.frame = part > 0 && part < 1 ? frame : null;
      if (!piece.frame) continue;
      const scale = look.scale[0] + (look.scale[1] - look.scale[0]) * part;
      const { width, height } = frame.originalSize;
      const far = look.drift * part * part;
      piece.a = piece.d = scale;
      piece.x = x + this.way.x * far - (width * scale) / 2;
      piece.y = y + this.way.y * far + look.rise * part - (height * scale) / 2;
      piece.alpha = look.opacity * Math.sin(Math.PI * part ** 0.6);
    }
    this.updatePicture();
    if (isOver) this.removeFromParent();
  }

  /** Over these cells, coming from the open land beside them. */
  static run(cells: readonly Point[], board: Map2dView): void {
    const places = cells.map(({ x, y }) => board.alignInIsometricGrid(x, y));
    const way = findWay(cells, places, board);
    const add = (layer: Node, looks: readonly Look[], zOrder: number) =>
      layer.addChild(LandLight.create(places, looks, way), zOrder);
    add(board.decorations, [gleam], 1);
    add(board.animations, above, 0);
  }
}

const average = (points: readonly Point[]): Point => ({
  x: points.reduce((sum, { x }) => sum + x, 0) / points.length,
  y: points.reduce((sum, { y }) => sum + y, 0) / points.length,
});

const SIDES = [
  [1, 0],
  [-1, 0],
  [0, 1],
  [0, -1],
] as const;

/** From the cells beside open land to the middle of all; an island is crossed from the viewer's side. */
function findWay(cells: readonly Point[], places: readonly Point[], { map2d }: Map2dView): Point {
  const isOpen = (x: number, y: number) => map2d.isGround(x, y) && !map2d.getFog(x, y);
  const near = places.filter((_, index) =>
    SIDES.some(([dx, dy]) => isOpen(cells[index]!.x + dx, cells[index]!.y + dy)),
  );
  const middle = average(places);
  const start = near.length > 0 ? average(near) : middle;
  const way = { x: middle.x - start.x, y: middle.y - start.y };
  const length = Math.hypot(way.x, way.y);
  return length < CELL_WIDTH / 4 ? { x: 0, y: 1 } : { x: way.x / length, y: way.y / length };
}
