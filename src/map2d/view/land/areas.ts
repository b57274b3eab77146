import type { SpriteFrame } from '../../../engine/frames.ts';
import type { Point } from '../../../engine/geometry.ts';
import { CELL_HEIGHT } from '../../iso.ts';
import type { Cells } from './cells.ts';
import { Edge } from './Edge.ts';
import type { Field } from './Field.ts';
import type { MeshPile } from './MeshPile.ts';
import { INSIDE, type Relief, ROW, STEPS } from './Relief.ts';
import type { Site } from './Site.ts';
import { listPieces, traceEdges } from './tracing.ts';

// What covers cells, as far as the land reaches.

/** Neighbouring pieces overlap by so many points, or the sea would shine through between them. */
const OVERLAP = 1.2;

const rectangle = (x: number, y: number, width: number, height: number): Point[] => [
  { x, y },
  { x: x + width, y },
  { x: x + width, y: y + height },
  { x, y: y + height },
];

/** A cell as far as it lies inside, in pieces without dents: as a whole where it can be. */
function cut(relief: Relief, cell: Point): readonly (readonly Point[])[] {
  const { x, y } = cell;
  const net = relief.netAt(x, y);
  if (net < 0) return net === INSIDE ? [rectangle(x, y, 1, 1)] : [];
  const { heights } = relief;
  const pieces: (readonly Point[])[] = [];
  for (let row = 0; row < STEPS; row++) {
    const at = row * ROW;
    const isFull = (step: number) =>
      heights[net + at + step]! > 0 &&
      heights[net + at + step + 1]! > 0 &&
      heights[net + at + ROW + step]! > 0 &&
      heights[net + at + ROW + step + 1]! > 0;
    for (let step = 0; step < STEPS; step++) {
      let end = step;
      while (end < STEPS && isFull(end)) end++;
      if (end > step)
        pieces.push(rectangle(x + step / STEPS, y + row / STEPS, (end - step) / STEPS, 1 / STEPS));
      if (end < STEPS) pieces.push(...listPieces(cell, relief, net, at + end));
      step = end;
    }
  }
  return pieces;
}

export const traceLand = (site: Site, relief: Relief): Edge[] =>
  traceEdges(relief).map((outline) =>
    Edge.along(outline.map(({ x, y }) => ({ x: site.xOf(x, y), y: site.yOf(x, y) }))),
  );

/** A kind of ground, also where others will cover it. */
export function addGround(pile: MeshPile, field: Field, site: Site, code: string, relief: Relief): void {
  const frames = [1, 2].map((number) => site.findFrame(code, `green_ground_${number}`));
  for (const cell of field.cells) {
    const frame = frames[chance(cell)];
    // Elsewhere nothing of it is seen.
    if (frame && site.isNear(code, cell)) addPieces(pile, site, cell, frame, cut(relief, cell));
  }
}

/** 0 or 1, always the same for a cell: what lies on the ground does not stand in rows. */
const chance = ({ x, y }: Point) => (Math.imul(x + 11, 73_856_093) ^ Math.imul(y + 7, 19_349_663)) & 64 && 1;

/** The picture of the ground lies in the middle of its cell. */
function addPieces(
  pile: MeshPile,
  site: Site,
  { x, y }: Point,
  frame: SpriteFrame,
  pieces: readonly (readonly Point[])[],
): void {
  const { width, height } = frame.originalSize;
  const [middleX, middleY] = [site.xOf(x + 0.5, y + 0.5), site.yOf(x + 0.5, y + 0.5)];
  for (const piece of pieces) {
    const shape = pile.begin(frame);
    let [sumX, sumY] = [0, 0];
    for (const corner of piece) {
      sumX += corner.x;
      sumY += corner.y;
    }
    const [ownX, ownY] = [sumX / piece.length, sumY / piece.length];
    for (const corner of piece) {
      // Away from the middle of the piece.
      const [dx, dy] = [corner.x - ownX, corner.y - ownY];
      const far = 1 + OVERLAP / CELL_HEIGHT / (Math.max(Math.abs(dx), Math.abs(dy)) || 1);
      const [toX, toY] = [ownX + dx * far, ownY + dy * far];
      const [cornerX, cornerY] = [site.xOf(toX, toY), site.yOf(toX, toY)];
      shape.corner(cornerX, cornerY, cornerX - middleX + width / 2, cornerY - middleY + height / 2);
    }
  }
}

/** The sun lies on what is raised. */
export function addLight(pile: MeshPile, field: Field, site: Site, raised: Relief): void {
  const light = site.findCommon('sunlight');
  if (!light) return;
  const { width, height } = light.originalSize;
  for (const cell of field.cells)
    for (const piece of cut(raised, cell)) {
      const shape = pile.begin(light);
      for (const { x, y } of piece) shape.corner(site.xOf(x, y), site.yOf(x, y), width / 2, height / 2);
    }
}

/** The open sea, which reaches into cells of land. */
export function addWater(pile: MeshPile, field: Field, site: Site, land: Relief, water: SpriteFrame): void {
  const { width, height } = water.originalSize;
  for (const { x, y } of field.cells) {
    if (land.netAt(x, y) === INSIDE || !(site.isLand(x, y) || site.isSea(x, y))) continue;
    const [left, bottom] = [site.xOf(x + 0.5, y + 0.5) - width / 2, site.yOf(x + 0.5, y + 0.5) - height / 2];
    const shape = pile.begin(water);
    for (const corner of rectangle(0, 0, width, height))
      shape.corner(left + corner.x, bottom + corner.y, corner.x, corner.y);
  }
}

/** Where water counts as shallow, and where the shore is so close that its colour changes quickly. */
const SHALLOW = 0.02;
const CLOSE = 0.6;

/** The sea is paler around the land, whose neighbourhood `ground` tells. */
export function addShallows(pile: MeshPile, field: Field, site: Site, land: Relief, ground: Cells): void {
  const shallows = site.findCommon('shallows');
  if (!shallows) return;
  const { width, height } = shallows.originalSize;
  const depthAt = ({ x, y }: Point) => Math.min(1, 2 * ground.valueAt(x, y));
  for (const { x, y } of field.cells) {
    if (!ground.reaches(x, y)) continue;
    const highest = Math.max(...rectangle(x, y, 1, 1).map(depthAt));
    if (highest < SHALLOW || land.netAt(x, y) === INSIDE) continue;
    const parts = highest > CLOSE ? 2 : 1;
    for (const from of parts === 1 ? [{ x, y }] : rectangle(x, y, 0.5, 0.5)) {
      const shape = pile.begin(shallows);
      for (const corner of rectangle(from.x, from.y, 1 / parts, 1 / parts))
        shape.corner(
          site.xOf(corner.x, corner.y),
          site.yOf(corner.x, corner.y),
          0.5 + depthAt(corner) * (width - 1),
          height / 2,
        );
    }
  }
}
