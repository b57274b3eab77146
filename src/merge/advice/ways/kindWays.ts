import type { Point } from '../../../engine/geometry.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { getMergeUnit } from '../../../map2d/unit/merging.ts';
import { GetKey } from '../../../map2d/unitKeys.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { listYield } from '../../../units/prizes/listYield.ts';
import { type MakerType, Recipes } from '../../../units/prizes/Recipes.ts';
import type { Wish } from '../../customers/RecipeTemplate.ts';
import type { Merge } from '../../game/Merge.ts';
import { calcMining, MINUTES, toMinutes } from './costs.ts';
import { need, WANDS, type Way } from './Way.ts';

/** So many equal units merge into one. */
export const MIN_UNITS = 3;

const dataOf = ({ code, stage }: UnitReference) => mirvane.families.getStage(code, stage) ?? {};
export const isLast = ({ code, stage }: UnitReference) =>
  stage === mirvane.families.get(code)!.units.length - 1;
const nextOf = ({ code, stage }: UnitReference) => GetKey({ code, stage: stage + 1 });

/** What becomes of units of a kind of which there are so many that merge. */
export function listGrowing(kind: UnitReference, amount: number): Way[] {
  const { producer, unmergeable, value } = dataOf(kind);
  const merged = unmergeable ? undefined : getMergeUnit(kind);
  const once = { amount: 1, minutes: MINUTES.tap };
  return [
    ...(merged ? listMerges(kind, amount).map((each) => ({ ...once, ...each, brings: GetKey(merged) })) : []),
    ...(producer && unmergeable && !isLast(kind)
      ? [{ brings: nextOf(kind), amount: 1, minutes: MINUTES.improving, needs: [need(kind), need(producer)] }]
      : []),
    // Those that lie there are counted where they are needed.
    ...(kind.code === WANDS ? [{ ...once, brings: WANDS, amount: value!, needs: [need(kind)] }] : []),
  ];
}

/** First those of which all are there, then the one for which some are missing. */
function listMerges(kind: UnitReference, amount: number): Pick<Way, 'limit' | 'merged' | 'needs'>[] {
  const merged = GetKey(kind);
  const limit = Math.floor(amount / MIN_UNITS);
  const rest = amount % MIN_UNITS;
  return [
    ...(limit > 0 ? [{ merged, limit, needs: [] }] : []),
    ...(rest > 0 ? [{ merged, limit: 1, needs: [need(kind, MIN_UNITS - rest)] }] : []),
    { merged, needs: [need(kind, MIN_UNITS)] },
  ];
}

/** What a unit gives that the player has to get first. */
export function listOfKind(game: Merge, kind: UnitReference): Way[] {
  const { feedable, fruit, mineable, prize, tank } = dataOf(kind);
  // A new plant bears fruit at once, and a source is worked off.
  const uses = fruit ? 1 : Math.max(1, mineable?.length ?? 0);
  const minutes = uses * (MINUTES.tap + calcMining(game, fruit ? [] : mineable));
  const needs = [need(kind)];
  return [
    ...listYield({ ...kind, isGrounded: () => 'grounded' in kind }).map(({ amount, unit }) => ({
      ...{ brings: GetKey(unit), amount: uses * amount, minutes, needs },
    })),
    ...(tank ? [{ brings: WANDS, amount: tank.prize.amount, minutes: toMinutes(tank.growTime), needs }] : []),
    ...(feedable ? [{ brings: WANDS, amount: prize!.amount, minutes, needs }] : []),
    ...listOrders(kind),
    ...listOfGuest(game, kind),
    ...listGifts(game, kind),
  ];
}

/** What a hero pays for an order, on average. */
export function listOrders(hero: UnitReference): Way[] {
  if (!dataOf(hero).makesorder) return [];
  const orders = Recipes[mirvane.families.get(hero.code)!.type as MakerType];
  const paid = new Map<string, number>();
  for (const key of orders.flatMap(({ prize }) => prize).map(GetKey)) paid.set(key, (paid.get(key) ?? 0) + 1);
  return [...paid].map(([brings, amount]) => ({
    ...{ brings, amount: amount / orders.length, minutes: MINUTES.cooking, needs: [need(hero)] },
  }));
}

/** He gives for his wishes, and with some of them goes on to his next stage. */
export function listOfGuest({ page }: Merge, kind: UnitReference, unit?: Unit & Point): Way[] {
  const { climbable, customer } = dataOf(kind);
  if (!customer && !climbable) return [];
  const { board } = page;
  const recipe = unit?.findComponent('Customer')?.recipe;
  const wishes = recipe?.ingredients.filter((wish) => !wish.isReady()) ?? [];
  const awaited = (board.climbers[GetKey(kind)] ?? []).filter((each) => !mirvane.unitsLibrary.isOpened(each));
  const start = {
    amount: 1,
    minutes: recipe?.isReady() ? MINUTES.tap : MINUTES.guest,
    needs: [
      ...wishes.map((wish) => need(wish.unit, wish.amount - wish.getCurrentAmount())),
      ...awaited.map((each) => need(each)),
      ...(unit ? [] : [need(kind)]),
    ],
    ...(unit && { place: unit }),
  };
  const templates = board.guests?.recipes[GetKey(kind)] ?? [];
  const later = templates.flatMap(({ order }) => order).flatMap(listWished);
  const ways = [
    ...(recipe?.getOrder() ?? []).map((each) => ({
      ...{ ...start, brings: GetKey(each.unit), amount: each.amount },
    })),
    ...later.map((each) => ({ ...start, brings: GetKey(each), minutes: MINUTES.guest * templates.length })),
    ...(climbable && !isLast(kind) ? [{ ...start, brings: nextOf(kind) }] : []),
  ];
  // Where nothing brings what he wants, he still says what that is.
  return unit ? [...ways, ...ways.map((way) => ({ ...way, needs: [], minutes: MINUTES.unknown }))] : ways;
}

function listWished({ code, stage, stages, type = '' }: Wish): UnitReference[] {
  const { unitsLibrary } = mirvane;
  const known = unitsLibrary.listOpenedOfType(type);
  const codes = code ? [code] : known.length > 0 ? known : unitsLibrary.listCodesByType(type).slice(0, 1);
  return codes.map((each) => ({
    code: each,
    stage: stage ?? stages?.[0] ?? mirvane.families.get(each)!.units.length - 1,
  }));
}

/** A factory makes one after another by itself. */
export function listGifts({ page }: Merge, factory: UnitReference): Way[] {
  if (!dataOf(factory).toyfactory) return [];
  return (page.board.gifts?.codes ?? []).map((code, _, { length }) => ({
    ...{ brings: GetKey({ code, stage: 0 }), amount: 1 / length, minutes: 1, needs: [need(factory)] },
  }));
}
