/*
 * Looks for quests on a board that might not be fulfilled and returns a sentence for each problem,
 * or an empty list. It counts the units in blocks that open without money and adds the goods that
 * guests give. Guests, lessons and quests then draw on this one count in turn, and whoever brings
 * it below zero is reported. Apart from that, it compares the blocks of units to be found with
 * those where their quests begin.
 */
import type { Board } from '../../src/expeditions/boards/Board.ts';
import type { Wish } from '../../src/merge/customers/RecipeTemplate.ts';
import { MINE, OPEN_UNIT, START_MINING } from '../../src/merge/game/events.ts';
import type { Families } from '../../src/units/families/Families.ts';
import type { PageId } from '../../src/units/families/Family.ts';
import type { UnitReference } from '../../src/units/families/StageRecord.ts';
import type { Level } from './boards.ts';
import { listByBlock } from './reach.ts';

/** Somebody who takes units that nobody can merge from others. */
interface Taker {
  who: string;
  unit: UnitReference;
  amount: number;
}

const keyOf = ({ code, stage }: UnitReference) => `${code}_${stage}`;

/**
 * Each quest of a journey can be fulfilled without gold. Sources and parts of machines are there often enough for all who
 * use them up, lessons first; and what a quest wants to be found lies in a block that opens after the quest has begun.
 */
export function checkGoals(
  { fog, quests = {}, lessons, guests }: Pick<Board, 'fog' | 'quests' | 'lessons' | 'guests'>,
  level: Level,
  families: Families,
  page: PageId,
): string[] {
  // Paid blocks are dropped for the counts and for the search of places alike.
  const byBlock = [...listByBlock(level)].filter(([block = '']) => !fog[block]?.money);
  const blocksOf = ({ code }: UnitReference) =>
    byBlock.flatMap(([block = '', units]) => (units.some((unit) => unit.code === code) ? [block] : []));
  // Climbs from parent to parent, so a block two steps further on is behind as well. The parents
  // must not form a ring, or the climb may not end.
  const isBehind = (block: string, other: string): boolean => {
    const parent = fog[block]?.parentFogId;
    return parent !== undefined && (parent === other || isBehind(parent, other));
  };
  const units = byBlock.flatMap(([, list]) => list);
  const left = new Map<string, number>();
  const add = (key: string, amount: number) => left.set(key, (left.get(key) ?? 0) + amount);
  for (const unit of units) add(keyOf(unit), 1);

  const living = families.codes.filter((code) => families.get(code)!.expeditions.includes(page));
  // A wish that names only a type goes to the first family of that type on this page; units of its
  // other families do not count for it.
  const unitOf = ({ code, type, stage = 0 }: Wish): UnitReference => ({
    code: code ?? living.find((each) => families.get(each)!.type === type) ?? '',
    stage,
  });
  // On the way to his last stage a guest trades once with each; others do so for ever.
  const wishes = units
    .filter(({ code }) => guests && families.get(code)!.type === guests.type)
    .flatMap(({ code, stage }) =>
      families.get(code)!.units.flatMap(({ climbable }, own): Taker[] => {
        const who = keyOf({ code, stage: own });
        // A guest who stands at stage 2 trades from stage 2 on; the stages below are over.
        const recipes = own < stage ? [] : (guests!.recipes[who] ?? []);
        // Goods are added while the wishes are gathered, before anybody takes. Infinity stays
        // Infinity after each taking, so goods of a stage that does not climb cannot run short.
        for (const { order } of recipes)
          for (const goods of order)
            add(keyOf(unitOf(goods)), climbable ? goods.amount : Number.POSITIVE_INFINITY);
        const taken = climbable ? recipes.flatMap(({ ingredients }) => ingredients) : [];
        return taken.map((wish) => ({ who, unit: unitOf(wish), amount: wish.amount }));
      }),
    );
  const entries = Object.entries(quests).filter(([, { trigger }]) => trigger);
  const taught = entries.flatMap(([id, { tutorial = '', finishTutorial = '' }]) =>
    [tutorial, finishTutorial]
      .flatMap((name) => lessons[name]?.steps ?? [])
      .filter(({ type }) => type === START_MINING)
      .map(
        ({ targets }): Taker => ({ who: `the lesson of ${id}`, unit: targets as UnitReference, amount: 1 }),
      ),
  );
  const mined = entries
    .filter(([, { quest }]) => quest.type === MINE)
    .map(
      ([id, { quest }]): Taker => ({ who: `the quest ${id}`, unit: quest.unit as UnitReference, amount: 1 }),
    );

  // One stage that can be merged is enough to leave the whole family out of the count. An unknown
  // code is counted.
  const isMade = ({ code }: UnitReference) =>
    families.get(code)?.units.some(({ unmergeable }) => !unmergeable);
  const missing = [...wishes, ...taught, ...mined]
    .filter(({ unit }) => !isMade(unit))
    .flatMap(({ who, unit, amount }) => {
      // The amount is taken even if it is not there. With 3 units and two takers of 2, the first
      // leaves 1 and the second -1, so only the second is reported.
      add(keyOf(unit), -amount);
      return left.get(keyOf(unit))! < 0 ? [`too few ${keyOf(unit)} are left for ${who}`] : [];
    });
  const open = entries.flatMap(([id, { trigger, quest }]) => {
    // A quest that no unit sets off has no block to start from, so there is nothing to compare.
    if (quest.type !== OPEN_UNIT || !('unit' in trigger!)) return [];
    const starts = blocksOf(trigger.unit);
    const goals = blocksOf(quest.unit as UnitReference);
    // Each block with the wanted unit must lie behind some block with the trigger. The length is
    // tested because `every` is true for an empty list, and a unit that stands nowhere is to be
    // reported too.
    const isHidden = goals.length > 0 && goals.every((goal) => starts.some((start) => isBehind(goal, start)));
    return isHidden
      ? []
      : [`${keyOf(quest.unit as UnitReference)} may be found before the quest ${id} begins`];
  });
  return [...missing, ...open];
}
