import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/Node.ts';
import { Random } from '../../framework/core/Random.ts';
import type { Map2d } from '../../map2d/Map2d.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { Prizes } from '../../units/prizes/Prizes.ts';
import type { Merge } from '../game/Merge.ts';
import type { PixelsSwarm } from './PixelsSwarm.ts';
import { type PixelsRow, PixelsSwarmConfig, type PixelType } from './PixelsSwarmConfig.ts';

/** How the prize is seen coming out of the creature. */
export interface PixelCollecting {
  source: Point | Node;
  fromNode?: boolean;
  delay?: number;
  sound?: string;
}

/** Swarms begin so many rows above what the player sees, and so many more at most. */
const ROWS_ABOVE = 6;
const UNEVEN_ROWS = 3;

/** A small creature that flies over the board with a prize for whoever catches it. */
export class Pixel {
  readonly type: PixelType;
  /** Where its flight begins, in cells. */
  readonly x: number;
  readonly y: number;
  /** A creature that the player holds does not fly. */
  flying = false;
  dead = false;

  onFlyingChanged: (isFlying: boolean) => void = () => {};
  onAnimateCollect: () => PixelCollecting = () => ({ source: { x: this.x, y: this.y } });
  onDie: (hasFlownAway: boolean) => void = () => {};

  constructor(
    private readonly swarm: PixelsSwarm,
    private readonly game: Merge,
    { type, order }: { type: PixelType; order: number },
  ) {
    this.type = type;
    const { x, y } = findRowAboveScreen(game.map);
    this.x = x + Math.ceil(order - swarm.amountPixels / 2);
    this.y = y - ROWS_ABOVE + Random.mathChoose(Array.from({ length: UNEVEN_ROWS + 1 }, (_, row) => row))!;
  }

  setFlying(isFlying: boolean): void {
    if (isFlying === this.flying) return;
    this.flying = isFlying;
    this.onFlyingChanged(isFlying);
  }

  /** Without a free cell for its prize it flies on. */
  collect(): void {
    if (!this.flying || this.dead || !this.givePrize()) return;
    this.swarm.pixelCollectPrize();
    this.die();
  }

  private givePrize(): boolean {
    const { game } = this;
    const { reward = game.page.board.creatures.prize }: PixelsRow = PixelsSwarmConfig[this.type];
    const { source, ...flight } = this.onAnimateCollect();
    if ('resource' in reward) {
      if (flight.sound) mirvane.audio.playSound(flight.sound);
      game.addReward(reward.resource, Random.random(reward.from, reward.to), source, { delay: flight.delay });
      return true;
    }
    const unit = Prizes.Generate(reward).find((prize) => 'code' in prize) ?? chooseFruit();
    return game.spawn([unit], source, flight).length === 0;
  }

  die(hasFlownAway = false): void {
    if (this.dead) return;
    this.dead = true;
    this.setFlying(false);
    this.swarm.onDiePixel();
    this.onDie(hasFlownAway);
  }
}

function chooseFruit(): UnitReference {
  return { code: Random.choose(mirvane.unitsLibrary.listAvailableByType('fruit')) ?? 'coins', stage: 0 };
}

/** The last row that the player does not see, above the middle of the screen. */
function findRowAboveScreen(map: Map2d): Point {
  const { x, y: middle } = map.getScreenCenterCell() ?? map.scrollCell ?? map.getMapCenterCell();
  let row = 0;
  while (row < middle && !map.isScreenCell(x, row)) row++;
  return { x, y: Math.max(0, row - 1) };
}
