import type { Unit } from '../Unit.ts';

/** Fruit that is fed to heroes stays movable when it is ripe. */
const FOOD_TYPES = ['drfruit', 'seafruit'];

export function isMovable(unit: Unit): boolean {
  if (unit.head) return isMovable(unit.head);
  const data = unit.getData();
  if (unit.movable === false || data.movable === false || unit.isPlaceholder()) return false;
  if (unit.findComponent('InstantWorker')?.isWorking()) return false;
  if (unit.isGrounded() || unit.findComponent('Dish') || unit.findComponent('SpecialOffer')) return false;
  if (!data.unmergeable || !unit.findComponent('Collectible') || !unit.isBuilt()) return true;
  const type = unit.getType();
  if (type === 'resource') return !isCollectedByBuilding(unit);
  return FOOD_TYPES.includes(type ?? '');
}

/** While a castle is being upgraded, a tap brings it the finished resources. */
function isCollectedByBuilding({ code, game }: Unit): boolean {
  return game.map.listAvailableUnits((other) => other.code === code && other.isUpgradable()).length > 0;
}
