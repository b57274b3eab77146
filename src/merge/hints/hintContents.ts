import type { Point } from '../../engine/geometry.ts';
import type { HintItem, MergeHint, TextHint } from '../../map2d/BoardGame.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Merge } from '../game/Merge.ts';

export type HintRequest = MergeHint | TextHint;

/** What a hint says. */
export interface HintContent {
  messages: readonly HintItem[];
  /** Requests with the same key are one hint. */
  key: string;
  /** The cell that the bubble must leave free. */
  doNotBlock?: Point;
  /** Afterwards the player is led to what makes this one better. */
  produced?: Unit;
}

/** From this level on the player is told how many more would pay. */
const BONUS_LEVEL = 4;
/** So many merge, which everybody knows from that level on. */
const ENOUGH = { units: 3, level: 7 };
/** Larger merges are so rare that the numbers would say nothing. */
const LARGEST_BONUS = 17;

export function makeHintContent(game: Merge, request: HintRequest): HintContent | undefined {
  if ('text' in request) {
    const { text, items, ...parameters } = request;
    return {
      messages: items ?? [{ text, parameters: parameters as Record<string, string | number> }],
      key: JSON.stringify([text, parameters]),
    };
  }
  if (game.tutorial.isActive()) return undefined;
  const messages = request.wrongMerged
    ? explainRefusal(request.unit)
    : request.amount < ENOUGH.units
      ? askForMore(game, request)
      : promiseBonus(game, request);
  if (!messages) return undefined;
  const { unit } = request;
  const doNotBlock = { x: unit.dragX ?? unit.x ?? 0, y: unit.dragY ?? unit.y ?? 0 };
  const isProduced = request.wrongMerged && unit.getMergeUnit() && unit.getData().producer;
  return {
    messages,
    key: `${unit.getKey()} ${request.wrongMerged ? '' : request.amount}`,
    doNotBlock,
    ...(isProduced && { produced: unit }),
  };
}

/** Equal units that do not merge. */
function explainRefusal(unit: Unit): HintItem[] {
  const next = unit.getMergeUnit();
  const { producer } = unit.getData();
  if (next && producer)
    return [
      { text: 'CenterHint.merge.beginsProduced' },
      { unit: producer },
      { text: 'CenterHint.merge.endsProduced' },
      { unit: next },
    ];
  return [{ text: findObstacle(unit) }];
}

/** What keeps it, or those that it was put upon, from merging. */
function findObstacle(unit: Unit): string {
  const { withered, unmergeable } = unit.getData();
  if (withered) return 'CenterHint.merge.withered';
  if (unit.isLast()) return 'Merge.MaxStage';
  if (!unmergeable) {
    const group = [unit, ...unit.clusters!.flat().map(({ x, y }) => unit.game.map.getUnit(x, y)!)];
    if (group.some((other) => other.isLockedUnit())) return 'CenterHint.merge.unlockFirst';
    if (!group.every((other) => other.isBuilt())) return 'CenterHint.merge.buildFirst';
  }
  return 'CenterHint.merge.unmergeableUnit';
}

/** He has put one upon another, and wonders why they stay as they are. */
function askForMore(game: Merge, { unit }: MergeHint): HintItem[] | undefined {
  const merged = unit.getMergeUnit();
  if (!merged || game.gameLevel.getLevel() >= ENOUGH.level) return undefined;
  return describeMerge({ code: unit.code, stage: unit.stage }, merged);
}

export const describeMerge = (unit: UnitReference, merged: UnitReference): HintItem[] => [
  { text: 'CenterHint.merge.begins', parameters: { amount: ` x${ENOUGH.units}` } },
  { unit },
  { text: 'CenterHint.merge.ends', parameters: { amount: ' ' } },
  { unit: merged },
];

/** With a few more of them there would be more to gain. */
function promiseBonus(game: Merge, { unit, amount }: MergeHint): HintItem[] | undefined {
  const merged = unit.getMergeUnit();
  const { units } = unit.getFamily();
  const isHeroPiece = unit.getData().heroitem && unit.stage === units.length - 2;
  if (!merged || isHeroPiece || unit.isMagicCrystal() || game.gameLevel.getLevel() < BONUS_LEVEL)
    return undefined;
  const { next } = game.mergeBonus(unit, amount);
  if (game.map.listAvailableUnits({ code: unit.code, stage: unit.stage }).length < next) return undefined;
  const { bonus } = game.mergeBonus(unit, next);
  const isCounted = next <= LARGEST_BONUS;
  const count = (number: number) => (isCounted ? { parameters: { amount: ` x${number}` } } : {});
  return [
    { text: isCounted ? 'CenterHint.merge.begins' : 'CenterHint.merge.beginsExtra', ...count(next) },
    { unit: { code: unit.code, stage: unit.stage } },
    { text: isCounted ? 'CenterHint.merge.ends' : 'CenterHint.merge.endsExtra', ...count(bonus) },
    { unit: merged },
  ];
}
