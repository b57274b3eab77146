import { EventEmitter } from '../../engine/EventEmitter.ts';
import { Random } from '../../framework/core/Random.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { GetKey, ParseKey } from '../../map2d/unitKeys.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Merge } from '../game/Merge.ts';
import { getUnitReplacer, needToReplaceWithCoins } from '../game/spawning.ts';
import { isWithinReach } from './isWithinReach.ts';
import type { RecipeTemplate, Wish } from './RecipeTemplate.ts';

type Choose = <T>(list: readonly T[]) => T | undefined;

export interface Amount {
  unit: UnitReference;
  amount: number;
}

/** What is still missing, and what lies on the board already. */
export class CustomerIngredient implements Amount {
  /** In the order in which they have come. */
  private readonly units = new Set<Unit>();
  readonly changes = new EventEmitter<{ amountChanged: [] }>();

  constructor(
    readonly unit: UnitReference,
    readonly amount: number,
  ) {}

  needs(unit: Unit): boolean {
    return unit.equals(this.unit) && unit.isBuilt();
  }

  /** Answers whether the unit is news. */
  add(unit: Unit): boolean {
    if (this.units.has(unit) || !this.needs(unit)) return false;
    this.units.add(unit);
    this.changes.trigger('amountChanged');
    return true;
  }

  remove(unit: Unit): boolean {
    if (!this.units.delete(unit)) return false;
    this.changes.trigger('amountChanged');
    return true;
  }

  getCurrentAmount(): number {
    return this.units.size;
  }

  isReady(): boolean {
    return this.units.size >= this.amount;
  }

  /** Those that the guest will take. */
  listTaken(): Unit[] {
    return [...this.units].slice(0, this.amount);
  }
}

interface Draw {
  /** The guest has exchanged before; until then his wishes are the first of each list. */
  seed?: number;
  /** When he began to think of it. */
  time: number;
}

/** The wishes of a guest, as long as he stays with them. They are the same after every start. */
export class CustomerRecipe {
  readonly ingredients: readonly CustomerIngredient[];
  private readonly order: readonly Amount[];

  private constructor(
    private readonly game: Merge,
    { ingredients, order }: RecipeTemplate,
    choose: Choose,
  ) {
    this.ingredients = chooseUnits(ingredients, choose).map(
      ({ unit, amount }) => new CustomerIngredient(unit, amount),
    );
    this.order = chooseUnits(order, choose);
  }

  /** Chooses what the guest asks for. Nothing for guests without a list of wishes. */
  static draw(game: Merge, customer: Unit, { seed, time }: Draw): CustomerRecipe | undefined {
    const templates = game.page.board.guests?.recipes[customer.getKey()];
    if (!templates?.length) return undefined;
    const choose: Choose = (list) => (seed === undefined ? list[0] : Random.choose(list));
    return Random.drawnFrom(seed ?? time, () => new CustomerRecipe(game, choose(templates)!, choose));
  }

  /** A second hero is worth coins only. */
  getOrder(): Amount[] {
    return this.order.map(({ unit, amount }) => ({
      unit: needToReplaceWithCoins(this.game, unit) ? getUnitReplacer(unit) : unit,
      amount,
    }));
  }

  needs(unit: Unit): boolean {
    return this.ingredients.some((ingredient) => ingredient.needs(unit));
  }

  isReady(): boolean {
    return this.ingredients.every((ingredient) => ingredient.isReady());
  }

  isWithinReach(): boolean {
    return this.ingredients.every((ingredient) => isWithinReach(this.game, ingredient));
  }

  listTaken(): Unit[] {
    return this.ingredients.flatMap((ingredient) => ingredient.listTaken());
  }

  listGoods(): UnitReference[] {
    return this.getOrder().flatMap(({ unit, amount }) => Array.from({ length: amount }, () => ({ ...unit })));
  }
}

/** Wishes for one type and stage get different families, as long as there are any. */
function chooseUnits(wishes: readonly Wish[], choose: Choose): Amount[] {
  const pools = new Map<string, string[]>();
  const amounts = new Map<string, number>();
  for (const wish of wishes) {
    const code = wish.code ?? chooseFamily(wish, pools, choose);
    if (code === undefined) continue;
    const last = mirvane.families.get(code)!.units.length - 1;
    const stage = wish.stage ?? Math.min(last, (wish.stages && Random.choose(wish.stages)) ?? last);
    const key = GetKey({ code, stage });
    amounts.set(key, (amounts.get(key) ?? 0) + wish.amount);
  }
  return [...amounts].map(([key, amount]) => ({ unit: ParseKey(key) as UnitReference, amount }));
}

function chooseFamily(
  { type = '', stage }: Wish,
  pools: Map<string, string[]>,
  choose: Choose,
): string | undefined {
  const { unitsLibrary } = mirvane;
  const key = `${type}_${stage}`;
  let pool = pools.get(key) ?? [];
  if (pool.length === 0) {
    const opened = unitsLibrary.listOpenedOfType(type);
    pool = opened.length > 0 ? [...opened] : unitsLibrary.listCodesByType(type).slice(0, 1);
    pools.set(key, pool);
  }
  const code = choose(pool);
  if (code !== undefined) pool.splice(pool.indexOf(code), 1);
  return code;
}
