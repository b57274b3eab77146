/*
 * Decides whether a unit may be sold and how many stars a merge result brings. A rule found by the
 * family's code goes before one found by its type, and gets the unit with the index of the
 * family's last stage. Without a rule the unit is not sellable.
 */
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Unit } from '../Unit.ts';

type Rule = (unit: Unit, last: number) => boolean;

const onlyFirst: Rule = ({ stage }) => stage === 0;
const notLast: Rule = ({ stage }, last) => stage < last;
/**
 * In a family of five units last is 4, so stages 0 to 2 pass.
 */
const belowCastle: Rule = ({ stage }, last) => stage < last - 1;
const builtNotLast: Rule = (unit, last) => unit.stage < last && unit.isBuilt();
const always: Rule = () => true;

const rulesByCode: Readonly<Record<string, Rule>> = {
  coins: onlyFirst,
  rubies: onlyFirst,
  drgrowing: onlyFirst,
  seagrowing: onlyFirst,
  xmgrowing: onlyFirst,
  xmorder: onlyFirst,
  worker: notLast,
  xmmagicplant: notLast,
  drmagicplant: notLast,
  seamagicplant: notLast,
  magicplant: belowCastle,
  crystal: always,
};

const rulesByType: Readonly<Record<string, Rule>> = {
  resource: (unit, last) => unit.stage < last - 1 && unit.isBuilt(),
  fruit: ({ stage }) => stage < 3,
  source: (unit) => !unit.getData().mineable,
  xmresource: builtNotLast,
  drresource: builtNotLast,
  searesource: builtNotLast,
  fmresource: builtNotLast,
  xmgift: always,
  drgift: always,
  seagift: always,
};

export function isSellable(unit: Unit): boolean {
  const { code, type = '', units } = unit.getFamily();
  const rule = rulesByCode[code] ?? rulesByType[type];
  return rule?.(unit, units.length - 1) ?? false;
}

/** Stars that a merge result adds to the clan's cup. */
export function CalcCupStars({ stage }: Readonly<UnitReference>): number {
  // Rounded down before the multiplication: stage 5 gives 2.1 ** 2 = 4.41, hence 40.
  return stage < 3 ? stage : 10 * Math.floor(2.1 ** (stage - 3));
}
