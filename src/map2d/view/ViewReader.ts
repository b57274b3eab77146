/*
 * Turns a tile value and the cells around the board's pointer into nodes that draw ground, slopes,
 * water and shores. Nothing here sets map.pointer, so it must already stand on the wanted cell
 * before a call. parse switches on the tile; for a border, calcBorderType takes at most one
 * candidate each from the up, right, left and down rules and drops those whose upper sides are
 * already covered. Each picture that remains is wrapped in a TopYAnchorElement, which fixes it to
 * its cell.
 */
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { mirvane } from '../../mirvane.ts';
import { CELL_HEIGHT, CELL_WIDTH, type Direction, Iso } from '../iso.ts';
import {
  type Content,
  TILE_BORDER,
  TILE_GREEN_LEVEL_1,
  TILE_GREEN_LEVEL_2,
  TILE_GROW,
  TILE_WATER,
  TILE_WATER_UNIT,
} from '../layers.ts';
import type { Map2d } from '../Map2d.ts';
import type { TerrainFrame } from './frameNames.ts';
import { type FrameData, getTerrainConfig, getTerrainFrameData } from './terrainFrames.ts';

// Chooses the pictures of a cell, the one under the board's pointer, by the cells around it.

const { UP_LEFT, UP_RIGHT, UP_ABOVE, DOWN_LEFT, DOWN_RIGHT, DOWN_BELOW, HORIZONTAL_LEFT, HORIZONTAL_RIGHT } =
  Iso;

/** Shore and slope pictures begin a point above their cell, so that no seam shows. */
const OVERLAP = 1;

/** The names of one side's pictures and where its neighbours lie. */
const sides = {
  left: { up: UP_LEFT, down: DOWN_LEFT, across: HORIZONTAL_LEFT },
  right: { up: UP_RIGHT, down: DOWN_RIGHT, across: HORIZONTAL_RIGHT },
} as const;
type Side = keyof typeof sides;

/**
 * Compares the exact tile, so a slope counts as neither level.
 */
const isLevel = (map: Map2d, level: number, at: Direction) => map.getGround(at) === level;

/** The slope below raised ground. */
export function calcGrowFrame(map: Map2d): FrameData | undefined {
  const left = isLevel(map, TILE_GREEN_LEVEL_2, UP_LEFT);
  const right = isLevel(map, TILE_GREEN_LEVEL_2, UP_RIGHT);
  // UP_ABOVE is not asked, so 'corner' is also the answer when no raised ground touches the cell.
  // With level 2 at the upper right alone the name is grow12_right.
  const part = left && right ? 'both' : left ? 'left' : right ? 'right' : 'corner';
  return getTerrainFrameData(map, `grow12_${part}`);
}

export function calcBorderFrameUp(map: Map2d): FrameData | undefined {
  const both = (level: number) => isLevel(map, level, UP_LEFT) && isLevel(map, level, UP_RIGHT);
  const isRaisedBeside =
    isLevel(map, TILE_GREEN_LEVEL_2, UP_LEFT) || isLevel(map, TILE_GREEN_LEVEL_2, UP_RIGHT);
  // Tested first, so raised ground straight above wins even over two neighbours of level 1, and
  // level1_up_both is then not reached.
  if (isLevel(map, TILE_GREEN_LEVEL_2, UP_ABOVE) && !isRaisedBeside)
    return getTerrainFrameData(map, 'level2_up_corner', UP_ABOVE);
  if (both(TILE_GREEN_LEVEL_2)) return getTerrainFrameData(map, 'level2_up_both', UP_RIGHT);
  if (map.isWater(UP_LEFT) && map.isWater(UP_RIGHT) && isLevel(map, TILE_GREEN_LEVEL_1, UP_ABOVE))
    return getTerrainFrameData(map, 'level1_up_corner', UP_ABOVE);
  // The direction picks the cell whose terrain is drawn: with green at the upper left and sand at
  // the upper right, the sand picture is taken. Levels 1 and 2 side by side match no rule here and
  // are left to the side pictures.
  return both(TILE_GREEN_LEVEL_1) ? getTerrainFrameData(map, 'level1_up_both', UP_RIGHT) : undefined;
}

export function calcBorderFrameDown(map: Map2d): FrameData | undefined {
  const left = map.isGround(DOWN_LEFT);
  const right = map.isGround(DOWN_RIGHT);
  if (left && right && (map.isGround(HORIZONTAL_RIGHT) || map.isGround(HORIZONTAL_LEFT)))
    return getTerrainFrameData(map, 'level1_down_both', DOWN_RIGHT);
  if (map.isWater(DOWN_LEFT) && map.isWater(DOWN_RIGHT) && map.isGround(DOWN_BELOW))
    return getTerrainFrameData(map, 'level1_down_corner', DOWN_BELOW);
  // Asked only once the joint and corner pictures are ruled out, so it can suppress single walls
  // alone.
  if (shouldSkipWall(map)) return undefined;
  // With land on both lower sides but none straight left or right, the right wall is taken and the
  // left one is not drawn.
  if (right) return getTerrainFrameData(map, 'level1_down_right_only', DOWN_RIGHT);
  return left ? getTerrainFrameData(map, 'level1_down_left_only', DOWN_LEFT) : undefined;
}

/** The wall behind the land below is hidden where the land goes on. */
export function shouldSkipWall(map: Map2d): boolean {
  return (Object.keys(sides) as Side[]).some((side) => {
    const { up, down, across } = sides[side];
    // Land at the lower left, with water at the upper left and straight left, gives no wall. Once
    // there is land straight left too, this test no longer hides it.
    if (map.isGround(down) && map.isWater(up) && map.isWater(across)) return true;
    const { height } = getTerrainConfig(map, down);
    if (height <= 1) return false;
    const { x, y } = map.pointer;
    // Terrain taller than one cell can hide more, so this walks up the side from the pointer, one
    // cell for each unit of height. These coordinates are absolute, unlike the directions above.
    // Step 1 looks at the upper neighbour and the cell straight across.
    for (let step = 1; step <= height; step++) {
      const at = { x: x + up.x * step, y: y + up.y * step };
      if (map.isGround(at.x + down.x, at.y + down.y) && map.isGround(at.x, at.y)) return true;
    }
    return false;
  });
}

function calcBorderFrameAside(map: Map2d, side: Side): FrameData | undefined {
  const { up, down, across } = sides[side];
  // The cast skips the compiler's check of the name. As the level is written into it, the tile
  // constants must equal the digits in the frame names.
  const named = (name: string, isLast: boolean, at: Direction) =>
    getTerrainFrameData(map, `${name}${isLast ? '_last' : ''}` as TerrainFrame, at);

  // Both neighbours must have the same level; a mixed pair falls through to the rules for the
  // upper one.
  for (const level of [TILE_GREEN_LEVEL_2, TILE_GREEN_LEVEL_1])
    if (isLevel(map, level, down) && isLevel(map, level, up))
      return named(`level${level}_${side}_inner`, !isLevel(map, level, UP_ABOVE), down);
  if (isLevel(map, TILE_GREEN_LEVEL_2, up)) return named(`level2_up_${side}_only`, map.isWater(UP_ABOVE), up);
  if (isLevel(map, TILE_GREEN_LEVEL_1, up)) {
    // Before a slope the left shore ends and the right one goes on.
    const isLast = side === 'left' ? !isLevel(map, TILE_GREEN_LEVEL_1, UP_ABOVE) : map.isWater(UP_ABOVE);
    return named(`level1_up_${side}_only`, isLast, up);
  }
  if (map.isWater(down) && map.isWater(up) && map.isGround(across))
    return named(`level1_${side}_corner`, false, across);
  return undefined;
}

export function calcBorderFrameLeft(map: Map2d): FrameData | undefined {
  return calcBorderFrameAside(map, 'left');
}

export function calcBorderFrameRight(map: Map2d): FrameData | undefined {
  return calcBorderFrameAside(map, 'right');
}

/** Which of the cell's two upper sides a picture covers. */
export function getFrameBorderLocks(name: TerrainFrame): readonly Side[] {
  // Names must come without their terrain suffix, since both patterns are tied to the end. The
  // _last pictures take one side, as do the inner ones; lower walls and side corners take none and
  // are never dropped.
  if (/_up_(corner|both|left_only|right_only)$/.test(name)) return ['left', 'right'];
  const side = /_(?:up_(left|right)_only_last|(left|right)_inner(?:_last)?)$/.exec(name);
  return side ? [(side[1] ?? side[2]) as Side] : [];
}

/** The pictures of the land around a cell of water. Each of its upper sides is covered once. */
export function calcBorderType(map: Map2d): FrameData[] {
  const covered = new Set<Side>();
  // The order is a ranking. With level 1 at the upper left, level 2 at the upper right and level 1
  // above, level2_up_right_only takes both sides and the left picture is dropped. With water
  // above, both become _last pictures and stay.
  return [
    calcBorderFrameUp(map),
    calcBorderFrameRight(map),
    calcBorderFrameLeft(map),
    calcBorderFrameDown(map),
  ].filter((frame): frame is FrameData => {
    if (!frame) return false;
    const locks = getFrameBorderLocks(frame.name);
    if (locks.some((side) => covered.has(side))) return false;
    for (const side of locks) covered.add(side);
    return true;
  });
}

/** Holds one picture of a shore or slope; it is as large as a cell. */
export class TopYAnchorElement extends Node {
  readonly image: Sprite;

  constructor({ res, options }: FrameData) {
    super();
    this.initContentSize(CELL_WIDTH, CELL_HEIGHT);
    this.setAnchorPoint(0.5, 0.5);
    const { anchorX = 0.5, anchorY = 1 } = options;
    // Anchors of 0 and 1 go to the cell's edges, any other value to its middle. Coordinates in the
    // options replace these.
    const x = anchorX === 0 ? 0 : anchorX === 1 ? CELL_WIDTH : CELL_WIDTH / 2;
    const y = anchorY === 0 ? 0 : anchorY === 1 ? CELL_HEIGHT + OVERLAP : CELL_HEIGHT / 2;
    this.image = this.addChild(new Sprite(res));
    this.image.setAnchorPoint(anchorX, anchorY);
    this.image.setPosition(Math.round(options.x ?? x), Math.round(options.y ?? y));
  }
}

function parseGround(map: Map2d): Node[] {
  const { x, y } = map.pointer;
  // Odd sums take picture 1 and even ones picture 2, so cells that share an edge alternate.
  const frame = getTerrainFrameData(map, `green_ground_${(x + y) % 2 ? 1 : 2}`);
  return frame ? [new Sprite(frame.res)] : [];
}

/** The pictures of a tile, from back to front. */
export function parse(value: Content | undefined, map: Map2d): Node[] {
  switch (value) {
    case TILE_GROW: {
      const frame = calcGrowFrame(map);
      // A slope without a picture is drawn as plain ground.
      return frame ? [new TopYAnchorElement(frame)] : parseGround(map);
    }
    case TILE_WATER:
    case TILE_WATER_UNIT: {
      const water = mirvane.skins.getSlot('water');
      return water ? [new Sprite(water)] : [];
    }
    case TILE_BORDER:
      return calcBorderType(map).map((frame) => new TopYAnchorElement(frame));
    case TILE_GREEN_LEVEL_1:
    case TILE_GREEN_LEVEL_2:
      return parseGround(map);
    default:
      return [];
  }
}

/** Water counts also where the skin shows none. */
export function hasView(value: Content | undefined, map: Map2d): boolean {
  switch (value) {
    case TILE_GROW:
    case TILE_WATER:
    case TILE_WATER_UNIT:
    case TILE_GREEN_LEVEL_1:
    case TILE_GREEN_LEVEL_2:
      return true;
    case TILE_BORDER:
      // Only a border depends on its neighbours: with no land around it there is nothing to show.
      return calcBorderType(map).length > 0;
    default:
      return false;
  }
}
