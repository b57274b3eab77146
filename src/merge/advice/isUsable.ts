import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { gameOf } from '../components/gameOf.ts';

/** Whether a tap brings the player on now: he need not wait for it, and has whatever it takes. */
export function isUsable(unit: Unit): boolean {
  const { map, workers } = gameOf(unit);
  if (workers.findAssigned(unit)) return false;
  const lock = unit.findComponent('LockedComponent');
  if (lock?.isLockActive()) return !lock.isUnlockInProcess();
  const shop = unit.findComponent('UnitsShopComponent');
  if (shop) return shop.hasGift();
  const guest = unit.findComponent('Customer');
  if (guest) return guest.recipe?.isReady() ?? false;
  const { prizes } = unit;
  const { chest, collectible, resourceCollectible } = unit.getData();
  if (Array.isArray(prizes) || chest) return map.countEmptySlots() > 0;
  if (prizes && 'resource' in prizes) return true;
  if (unit.findComponent('MakesOrder')?.canCook()) return true;
  if (!unit.isBuilt()) return canWork(unit);
  return resourceCollectible ? isAwaited(unit) : collectible === true || canWork(unit);
}

/** A building takes in such pieces. */
function isAwaited({ code, game, stage }: Unit): boolean {
  const takes = (other: Unit) =>
    other.code === code && other.isBuilt() && other.findComponent('Upgradable')?.canCollect(stage) === true;
  return game.map.listAvailableUnits(takes).length > 0;
}

/** Somebody is free to work there, and it can be paid for. */
function canWork(unit: Unit): boolean {
  const { wands, workers } = gameOf(unit);
  const { buttons = {} } = unit.getInfo() ?? {};
  const { build, create, energy = create, feed, wands: attack } = buttons;
  if (feed) return true;
  if (attack) return attack.wands <= wands;
  if (build) return workers.findFree() !== undefined || workers.hasInstant();
  const needsWorker = unit.findComponent('Mineable') !== undefined;
  return (
    !!energy && mirvane.lives.canTake(energy.energy) && (!needsWorker || workers.findFree() !== undefined)
  );
}
