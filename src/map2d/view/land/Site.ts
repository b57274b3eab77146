import { type SpriteFrame, spriteFrames } from '../../../engine/frames.ts';
import type { Point, Rect } from '../../../engine/geometry.ts';
import { findLast } from '../../../engine/util/collections.ts';
import { CELL_HEIGHT, CELL_WIDTH } from '../../iso.ts';
import { LAYER_GROUND, LAYER_WATER, TILE_GREEN_LEVEL_2 } from '../../layers.ts';
import type { Map2d } from '../../Map2d.ts';
import { TERRAIN_EMPTY } from '../../terrains.ts';
import { measureVisiblePart } from '../../visibleBox.ts';
import { findSeaFrame } from '../SeaView.ts';
import { getTerrainPicture } from '../terrainFrames.ts';
import { Relief } from './Relief.ts';

/** Kinds of ground, each over those before it: grass hangs over a path. */
const ORDER = 'sbgpi';
/** How far the grounds go on under the sea, in cells, so that shores find theirs. */
const REACH = 2;

const AROUND = [-1, 0, 1].flatMap((y) => [-1, 0, 1].map((x) => ({ x, y })));
/** Those at the sides before those at the corners. */
const NEAREST = AROUND.sort((a, b) => Math.hypot(a.x, a.y) - Math.hypot(b.x, b.y)).slice(1);

export interface Ground {
  code: string;
  /** Where it lies, or one above it. The lowest lies everywhere. */
  relief?: Relief;
}

/** The board on which land is made: what lies where, and the pictures for it. Cells here begin at their left corner. */
export class Site {
  /** From the lowest kind. */
  readonly grounds: readonly Ground[];
  private readonly terrains: readonly (readonly string[])[];
  private readonly ranks: readonly (readonly number[])[];
  private readonly origin: Point;
  private readonly frames = new Map<string, SpriteFrame | undefined>();

  constructor(private readonly map: Map2d) {
    const shown = measureVisiblePart(map);
    this.origin = { x: -shown.x, y: (map.height * CELL_HEIGHT) / 2 - shown.y };
    this.terrains = spread(map.terrains);
    this.ranks = this.terrains.map((row) => row.map((code) => this.rankOf(code)));
    this.grounds = [...ORDER]
      .filter((code) => this.terrains.some((row) => row.includes(code)))
      .map((code) => ({ code }));
  }

  makeRelief(code: string): Relief {
    const rank = this.rankOf(code);
    return Relief.of(this.width, this.height, (x, y) => this.ranks[y]![x]! >= rank);
  }

  get width(): number {
    return this.map.width;
  }

  get height(): number {
    return this.map.height;
  }

  readonly isLand = (x: number, y: number) => this.map.getValue(LAYER_GROUND, x, y) !== undefined;
  readonly isRaised = (x: number, y: number) => this.map.getValue(LAYER_GROUND, x, y) === TILE_GREEN_LEVEL_2;

  /** Whether the sea covers a cell, also around the board. */
  isSea(x: number, y: number): boolean {
    return this.map.getValue(LAYER_WATER, x, y) !== undefined;
  }

  // ---- places

  xOf(x: number, y: number): number {
    return this.origin.x + ((x + y) * CELL_WIDTH) / 2;
  }

  yOf(x: number, y: number): number {
    return this.origin.y + ((x - y) * CELL_HEIGHT) / 2;
  }

  /** The place in cells of a point of the board's view. */
  placeOf(x: number, y: number): Point {
    const across = (x - this.origin.x) / CELL_WIDTH;
    const up = (y - this.origin.y) / CELL_HEIGHT;
    return { x: across + up, y: across - up };
  }

  /** The cells whose middles lie in a rectangle of the board's view, from the uppermost down. */
  listCells({ x, y, width, height }: Rect): Point[] {
    const [left, right] = [x, x + width].map((side) => (2 * (side - this.origin.x)) / CELL_WIDTH - 1);
    const [bottom, top] = [y, y + height].map((side) => (2 * (side - this.origin.y)) / CELL_HEIGHT);
    const cells: Point[] = [];
    for (let up = Math.ceil(top!) - 1; up >= bottom!; up--) {
      let across = Math.ceil(left!);
      // Every other row begins half a cell later.
      if ((across + up) % 2) across++;
      for (; across < right!; across += 2) cells.push({ x: (across + up) / 2, y: (across - up) / 2 });
    }
    return cells;
  }

  isAt(x: number, y: number, isWanted: (x: number, y: number) => boolean): boolean {
    const place = this.placeOf(x, y);
    return isWanted(Math.floor(place.x), Math.floor(place.y));
  }

  // ---- grounds

  private codeAt(x: number, y: number): string {
    return this.terrains[y]?.[x] ?? TERRAIN_EMPTY;
  }

  /** Whether a kind of ground lies in a cell or beside it. */
  isNear(code: string, { x, y }: Point): boolean {
    return AROUND.some((step) => this.codeAt(x + step.x, y + step.y) === code);
  }

  /** The letter of the ground that is seen at a point of the board's view, also a little out in the sea. */
  findCode({ x, y }: Point): string {
    const place = this.placeOf(x, y);
    const isThere = ({ relief }: Ground) => !relief || relief.heightAt(place.x, place.y) > 0;
    return findLast(this.grounds, isThere)?.code ?? TERRAIN_EMPTY;
  }

  /** Higher kinds lie over lower ones. */
  rankOf(code: string): number {
    return ORDER.indexOf(code);
  }

  // ---- pictures

  findFrame(code: string, name: string): SpriteFrame | undefined {
    return this.find(code + name, () =>
      code === TERRAIN_EMPTY ? undefined : getTerrainPicture(this.map, code, name),
    );
  }

  /** One that all grounds of the board share. */
  findCommon(name: string): SpriteFrame | undefined {
    return this.find(`#${name}`, () => findSeaFrame(name));
  }

  private find(key: string, findLink: () => string | undefined): SpriteFrame | undefined {
    if (!this.frames.has(key)) {
      const link = findLink();
      this.frames.set(key, link === undefined ? undefined : spriteFrames.get(link));
    }
    return this.frames.get(key);
  }
}

function spread(terrains: readonly (readonly string[])[]): readonly (readonly string[])[] {
  let wider = terrains;
  for (let round = 0; round < REACH; round++) {
    const last = wider;
    const at = (x: number, y: number) => last[y]?.[x] ?? TERRAIN_EMPTY;
    wider = last.map((row, y) =>
      row.map((code, x) => {
        if (code !== TERRAIN_EMPTY) return code;
        const near = NEAREST.find((step) => at(x + step.x, y + step.y) !== TERRAIN_EMPTY);
        return near ? at(x + near.x, y + near.y) : TERRAIN_EMPTY;
      }),
    );
  }
  return wider;
}
