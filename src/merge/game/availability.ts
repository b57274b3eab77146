import { throwAsync } from '../../engine/util/throwAsync.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { isFood, listFood } from '../components/food.ts';
import { HeroItem } from '../components/HeroItem.ts';
import { type LevelUnit, listLevelUnits } from '../fogs/levelUnits.ts';
import { BUILD, SPAWN } from './events.ts';
import type { Merge } from './Merge.ts';
import { getUnitReplacer, needToReplaceWithCoins, replaceUnit } from './spawning.ts';

/** Tells the whole game about every unit on its board, the best first. */
export function updateAvailableUnits(game: Merge): void {
  game.counter.inc();
  const units = game.map.listAvailableUnits().sort((a, b) => b.stage - a.stage);
  try {
    mirvane.unitsLibrary.openTogether(() => {
      for (const unit of units) attempt(() => game.onUnitAvailable(unit));
      for (const unit of listOpenCrops(game)) attempt(() => mirvane.unitsLibrary.openUnit(unit));
    });
  } finally {
    game.counter.dec();
  }
}

/** Those of the level that the player has come across, also when he has harvested them since. */
function listOpenCrops({ fogs, map }: Merge): LevelUnit[] {
  return listLevelUnits(fogs.fakeUnits).filter(
    ({ code, x, y }) => mirvane.families.get(code)?.type === 'fruit' && !map.getFog(x, y),
  );
}

function attempt(callback: () => void): void {
  try {
    callback();
  } catch (error) {
    throwAsync(error);
  }
}

/** Pieces of these types pulse from when there is a building that they are for. */
const DELIVERED_TYPES = [
  'resource',
  'drresource',
  'searesource',
  'rpresource',
  'rporder',
  'unitsshop',
  'xmcustomer',
  'rpcustomer',
];

/** The unit has just become usable. Who was merged, sold or sent home meanwhile only counts for the collections. */
export function onUnitAvailable(game: Merge, unit: Unit): void {
  const isOnBoard = unit.isOnBoard();
  if (!unit.isBuilt()) {
    if (isOnBoard) game.tutorial.triggerBuildTutorial(unit);
    return;
  }
  unit.findComponent('LandmarkDonor')?.onAvailable();
  mirvane.unitsLibrary.openUnit(unit);
  game.season?.onUnitAvailable(unit);
  if (!isOnBoard) return;
  game.customers.onUnitAvailable(unit);
  const instantWorker = unit.findComponent('InstantWorker');
  if (instantWorker) game.workers.addInstant(instantWorker);
  if (needToReplaceWithCoins(game, unit)) replaceUnit(game, unit, () => getUnitReplacer(unit));
  if (unit.isFeedable() || isFood(unit)) processFeedable(game);
  const isDelivered = DELIVERED_TYPES.includes(unit.getType() ?? '');
  if (isDelivered && unit.isUpgradable())
    for (const piece of game.map.listAvailableUnits(({ code }) => code === unit.code))
      piece.findComponent('Pulsing')?.init();
  // Heroes and castles lift fog, and nobody needs their pieces any more.
  const isHero = HeroItem.IsHero(unit);
  if (!isHero && !(isDelivered && unit.isLast())) return;
  for (const type of isHero ? [SPAWN, BUILD] : [BUILD]) game.quests.finishQuestsByUnit(unit, type);
  game.fogs.wantsCalcFogStates = true;
  game.counter.trigger();
}

/** As many heroes ask for food as there is food, the hungriest first. */
export function processFeedable(game: Merge): void {
  const food = listFood(game);
  const heroes = mirvane.unitsLibrary
    .listAvailableHeroes()
    .flatMap((hero) => hero.findComponent('Feedable') ?? [])
    .sort((a, b) => a.fed.time - b.fed.time);
  let left = food.length;
  for (const hero of heroes) {
    const isFed = left > 0 && hero.canCollect(food[0]!.stage) && !hero.eating;
    if (isFed) left--;
    hero.encourage(isFed);
  }
}
