import type { Point } from '../../../engine/geometry.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { GetKey, getAllStagesTargets } from '../../../map2d/unitKeys.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { ListPrizeProb } from '../../../units/prizes/chests/chestPrizes.ts';
import type { Merge } from '../../game/Merge.ts';
import { groupKinds } from '../mergeable.ts';
import { MINUTES } from './costs.ts';
import { listHidden, listLifting } from './fogWays.ts';
import { listGrowing, listOfKind, MIN_UNITS } from './kindWays.ts';
import { isUsedUp, listOfUnit, type Yields } from './unitWays.ts';
import { isOnCell, ROOM, type Way } from './Way.ts';

/** Cells that are taken by what a unit gives. Chests take more. */
const ROOM_TO_GIVE = 4;
const MOST_ROOM = 40;

/** What can stand on the board. */
export const listKinds = ({ page }: Merge): UnitReference[] =>
  [...mirvane.families.listExpeditionCodes(page.id)].flatMap(getAllStagesTargets);

/** All ways on the board as it is. */
export function listWays(game: Merge): Way[] {
  const { fogs, map } = game;
  const units = map.listAvailableUnits().filter(isOnCell);
  // Of what is used up another one may be needed, and a new plant bears fruit at once.
  const isEnough = (unit: Unit) => !isUsedUp(unit.getData()) && !unit.getData().fruit;
  const lasting = new Set(units.filter(isEnough).map((unit) => unit.getKey()));
  const amounts = new Map(groupKinds(units).map((kind) => [kind[0]!.getKey(), kind.length]));
  const clearing = listClearing(units, amounts);
  const room = clearing.length > 0 ? map.countEmptySlots() : MOST_ROOM;
  const yields: Yields = new Map();
  return [
    ...clearing,
    ...units.flatMap((unit) => {
      const ways = listOfUnit(game, unit, yields);
      return room < MOST_ROOM && ways.length > 0 && calcRoom(unit) > room ? ways.map(makeRoom) : ways;
    }),
    ...listKinds(game).flatMap((kind) => [
      ...listGrowing(kind, amounts.get(GetKey(kind)) ?? 0),
      ...(lasting.has(GetKey(kind)) ? [] : listOfKind(game, kind)),
    ]),
    ...listHidden(game),
    ...[...fogs.blocks.values()].flatMap((block) => listLifting(game, block)),
  ];
}

const calcRoom = (unit: Unit) => (unit.getData().chest ? ListPrizeProb(unit).maxAmount : 0) + ROOM_TO_GIVE;

/** What is only built stays where it is. */
const makeRoom = (way: Way): Way =>
  way.isSite ? way : { ...way, needs: [{ key: ROOM, amount: 1 }, ...way.needs] };

/** Units that merge make room, and those that go at a touch. */
function listClearing(units: readonly (Unit & Point)[], amounts: ReadonlyMap<string, number>): Way[] {
  const start = { brings: ROOM, amount: 1, minutes: MINUTES.tap, needs: [] };
  return [
    ...[...amounts].flatMap(([merged, amount]) => (amount >= MIN_UNITS ? [{ ...start, merged }] : [])),
    ...units.filter((unit) => unit.getData().collectible).map((place) => ({ ...start, place })),
  ];
}
