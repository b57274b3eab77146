import { EVENTS } from '../../boot/base/events.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/Node.ts';
import type { RewardFlight } from '../../map2d/BoardGame.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from './Merge.ts';

/** Given at once, then seen flying from the source. */
export function grantRewards(
  game: Merge,
  rewards: Readonly<Record<string, unknown>>,
  _source: Unit | Node | Point,
  _options?: RewardFlight,
): void {
  const { user, lives } = mirvane;
  const amountOf = (name: string) => Number(rewards[name]) || 0;
  user.earnHard(EVENTS.EARN.BOARD_COIN, amountOf('gold') + amountOf('rubies'));
  user.setSoft(user.soft + amountOf('coins'));
  if (amountOf('energy')) lives.give(amountOf('energy'));
  if (amountOf('wands')) game.setWands(game.wands + amountOf('wands'));
  // The last one, since it may begin a new level.
  user.setExp(user.exp + amountOf('exp'));
}
