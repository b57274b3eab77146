import { Random } from '../../framework/core/Random.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { getAllStagesTargets, getPreviousStagesTargets } from '../../map2d/unitKeys.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { DRAG, HARVEST, MERGE, SPAWN, START_BUILDING, START_MINING } from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';
import type { AdviceOptions } from './AdviceMove.ts';
import { cellOf } from './logics/MergeAdviceBaseLogic.ts';
import { MAGIC_CRYSTAL } from './logics/MergeAdviceMergeLogic.ts';
import { groupKinds } from './mergeable.ts';

/** What nobody waits for is merged five at once. */
const MANY = 5;
/** Of lower stages there are soon others. */
const WORTH_MAGIC = 5;

/** To which event of the game a move leads, and with what. */
type Hint = readonly [type: string, options?: AdviceOptions];

/** What brings a player on, the best first. He takes all that there is before he merges: more at once give more. */
export function* listJourneyHints(game: Merge): Iterable<Hint> {
  const { fogs, page } = game;
  const { gifts } = page.board;
  if (gifts)
    yield [
      DRAG,
      { targets: gifts.codes.flatMap((code) => getPreviousStagesTargets(code, gifts.lastStages)) },
    ];
  if (!fogs.isOpened('fog3')) yield [START_MINING];
  const cells = listHelpful(game).map(cellOf);
  for (const type of [SPAWN, HARVEST]) yield [type, { cells }];
  for (const family of listAwaited(game)) {
    const targets = listRelated(game, family);
    for (const type of [MERGE, START_BUILDING, START_MINING]) yield [type, { targets }];
  }
  yield [MERGE, { minUnits: MANY }];
  for (const type of [START_MINING, START_BUILDING]) yield [type];
  const pair = findBestPair(game);
  if (pair) yield [MERGE, { targets: [MAGIC_CRYSTAL, pair] }];
}

/** Those from which all can be taken that is in them. Food is found by whoever is hungry. */
function listHelpful({ map }: Merge): Unit[] {
  const room = map.countEmptySlots();
  return map.listAvailableUnits(
    (unit) => countGoods(unit) <= room && !unit.findComponent('Collectible')?.isHeroFood(),
  );
}

/** So many cells it takes at once. */
function countGoods(unit: Unit): number {
  const chest = unit.isLockedUnit() ? undefined : unit.findComponent('Chest');
  if (!chest) return unit.findComponent('Customer')?.calcRequiredSpace() ?? 0;
  // Whoever only looks into it leaves the sequence of draws as it was. Its own cell becomes free.
  const { length } = Random.drawnFrom(0, () => chest.listPrize());
  return length + (chest.getGoods().prizes?.length ?? 0) - 1;
}

/** With a magic crystal two are enough. */
function findBestPair({ map }: Merge): UnitReference | undefined {
  const [best] = groupKinds(map.listAvailableUnits())
    .filter(({ length, 0: unit }) => length > 1 && unit!.stage >= WORTH_MAGIC)
    .sort(([a], [b]) => b!.stage - a!.stage);
  return best && { code: best[0]!.code, stage: best[0]!.stage };
}

/** Families for whose best piece the next fog waits, or a guest for some piece. */
function listAwaited({ customers, fogs }: Merge): Set<string> {
  const next = [...fogs.blocks.values()].filter((block) => block.isAvailable() && !block.isMoney());
  const conditions = next.flatMap((block) => block.listNotFinishedConditions());
  const wishes = customers.listActive().flatMap(({ recipe }) => recipe!.ingredients);
  return new Set([
    ...conditions.flatMap(({ familyLastUnit }) => familyLastUnit?.code ?? []),
    ...wishes.filter((wish) => !wish.isReady()).map(({ unit }) => unit.code),
  ]);
}

/** The pieces of the family, and those out of which they come, the best of each first. */
function listRelated({ page }: Merge, family: string): UnitReference[] {
  const codes = [...mirvane.families.listExpeditionCodes(page.id)];
  const sources = codes.filter((code) => mirvane.families.get(code)!.resource === family);
  return [family, ...sources].flatMap((code) => getAllStagesTargets(code).reverse());
}
