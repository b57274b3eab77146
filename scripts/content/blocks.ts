import type { Point } from '../../src/engine/geometry.ts';
import type { Region } from '../../src/map2d/Map2d.ts';
import { findBalloonCell } from '../../src/map2d/search/findBalloonCell.ts';
import type { StageRecord } from '../../src/units/families/StageRecord.ts';

/** A board, as far as its blocks of fog have to do with it. */
export interface BlockBoard {
  width: number;
  regions: Readonly<Record<string, Region>>;
  /** What stands on a cell, also when it stands on others, too. */
  stageAt(x: number, y: number): Readonly<StageRecord> | undefined;
  /** Whether anything can stand there. */
  isLevel(x: number, y: number): boolean;
  isWater(x: number, y: number): boolean;
}

type Complain = (x: number, y: number, what: string) => void;

const isForSale = (key: string) => /^(moneyFog|factory2Fog)/.test(key);

/** What would spoil the opening of a block, or an island that the player pays for. */
export function checkBlocks(board: BlockBoard, complain: Complain): void {
  for (const [key, region] of Object.entries(board.regions)) {
    if (!region.head) continue;
    const { x, y } = region.head;
    if (board.stageAt(x, y)?.source)
      complain(x, y, `the head of ${key} is a source, which fences the block in`);
    if (isForSale(key)) checkIsland(key, region, region.head, board, complain);
  }
}

function checkIsland(
  key: string,
  region: Region,
  head: Point,
  { width, stageAt, isLevel, isWater }: BlockBoard,
  complain: Complain,
): void {
  for (const { x, y } of region.positions)
    if (isLevel(x, y) && !stageAt(x, y)?.price) complain(x, y, `${key} has nothing of value here`);
  if (!region.balloons && !findBalloonCell(region, width, isWater))
    complain(head.x, head.y, `${key} has no open water for its balloons; name a cell for them`);
}
