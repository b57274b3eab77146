import { getAllStagesTargets, getPreviousStagesTargets } from '../../map2d/unitKeys.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { DRAG, HARVEST, MERGE, SPAWN, START_BUILDING, START_MINING } from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';
import type { AdviceOptions } from './AdviceMove.ts';
import { MAGIC_CRYSTAL } from './logics/MergeAdviceMergeLogic.ts';
import { groupKinds } from './mergeable.ts';

/** More at once give more. */
const MANY = 5;
/** Of lower stages there are soon others. */
const WORTH_MAGIC = 5;

/** To which event of the game a move leads, and with what. */
type JourneyHint = readonly [type: string, options?: AdviceOptions];

/** What brings a player on, the best first. He takes all that there is before he merges what nobody waits for. */
export function* listJourneyHints(game: Merge): Iterable<JourneyHint> {
  const { fogs, page } = game;
  if (page.isMain()) return;
  const { gifts } = page.board;
  if (gifts)
    yield [
      DRAG,
      { targets: gifts.codes.flatMap((code) => getPreviousStagesTargets(code, gifts.lastStages)) },
    ];
  if (!fogs.isOpened('fog3')) yield [START_MINING];
  for (const family of listAwaited(game)) {
    const targets = [...getAllStagesTargets(family).reverse(), ...listSources(game, family)];
    for (const type of [MERGE, START_BUILDING, SPAWN, START_MINING]) yield [type, { targets }];
  }
  yield [MERGE, { minUnits: MANY }];
  for (const type of [SPAWN, HARVEST, START_MINING, START_BUILDING]) yield [type];
  const pair = findBestPair(game);
  if (pair) yield [MERGE, { targets: [MAGIC_CRYSTAL, pair] }];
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

/** Out of which the pieces of the family come. */
function listSources({ page }: Merge, family: string): UnitReference[] {
  const codes = [...mirvane.families.listExpeditionCodes(page.id)];
  return codes.filter((code) => mirvane.families.get(code)!.resource === family).flatMap(getAllStagesTargets);
}
