import { parseInterval } from '../../engine/util/intervals.ts';
import { mirvane } from '../../mirvane.ts';
import { BUILD, gameEvent } from '../gameEvents.ts';
import type { Unit } from '../Unit.ts';
import { REWARDS_DELAY } from './merging.ts';

const BUILDING_COMPONENTS = ['Buildable', 'Fruit', 'Upgradable', 'Pulsing'] as const;
/** While a new unit flies to the library, the game's next steps wait. */
const FRESH_DURATION = 1700;

export function suspendBuilding(unit: Unit, spent: number): void {
  unit.findComponent('Buildable')?.buildingSuspend(spent);
  unit.save();
}

export function completeBuilding(unit: Unit): void {
  const { game } = unit;
  for (const kind of BUILDING_COMPONENTS) unit.findComponent(kind)?.buildingComplete?.();
  const prize = unit.getCreatePrize();
  if (Object.keys(prize).length > 0) game.addRewards({ ...prize }, unit, REWARDS_DELAY);
  gameEvent(BUILD, { affected: unit, time: parseInterval(unit.getData().buildable ?? '0 seconds') });
  unit.showFresh();
  game.onUnitAvailable(unit);
  const points = game.findLocalPass()?.getBuildingPoints(unit);
  if (points !== undefined) unit.setPoints(points);
  game.updateBuilt();
  unit.save();
}

/** Shows that the units library has a new picture, when there is a place to which it can fly. */
export function showFresh(unit: Unit): void {
  const { unitsLibrary, aims } = mirvane;
  const { tutorial, counter } = unit.game;
  if (!aims.getTarget('unitsLibrary', { noDefault: true }) || !unit.isBuilt() || tutorial.isActive()) return;
  if (unitsLibrary.isOpened(unit) || unitsLibrary.isHidden(unit)) return;
  unit.onShowFresh();
  counter.setTimeout(() => {}, FRESH_DURATION);
}
