/*
 * Works out what a chest holds for the current player, either by drawing it or as odds. Both ways
 * start from the rules in ListPrizes, which adapts the table to the player, and both take the
 * stages and their chances from candidatesOf. The draw then picks one family at a time, while the
 * odds spread each chance over the families that could be picked. A change to how families or
 * stages are chosen therefore has to be made on both sides. Draws consume the shared generator in
 * rule order, so that order is part of the result.
 */
import { throwAsync } from '../../../engine/util/throwAsync.ts';
import { Random } from '../../../framework/core/Random.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../families/StageRecord.ts';
import { isCinemaWanted, Prizes } from '../Prizes.ts';
import { ChestListPrize } from './ChestListPrize.ts';
import type { ChestRule } from './ChestRule.ts';

/** The rules of a chest as they are for this player now. */
export function ListPrizes({ code, stage }: UnitReference): Record<string, ChestRule> {
  const { progress, unitsLibrary } = mirvane;
  // A shallow copy, because rules are removed and replaced below and the table serves all later
  // calls. An unknown chest or stage ends up with no rules, and so with no prizes.
  const rules: Record<string, ChestRule> = { ...ChestListPrize.get(code)?.[stage] };
  const { heroitem, seasonitem } = rules;
  if (heroitem && !unitsLibrary.listUnopenedHeroes(heroitem.hero!).length) {
    // A key that is already there keeps its place and gets the new rule; a new key goes to the end
    // and is drawn last.
    Object.assign(rules, heroitem.noHeroes);
    delete rules.heroitem;
  }
  if (rules.cinema && !isCinemaWanted()) delete rules.cinema;
  if (code === 'seasonchest' && seasonitem) {
    // Removed first, so that the replacement is compared with the other rules alone.
    delete rules.seasonitem;
    Object.assign(rules, replaceSeasonItem(seasonitem, rules));
  }
  if (rules.energy && !progress.boardHasEnergy()) delete rules.energy;
  return rules;
}

/** Outside a season its items give way to the player's resource, or to coins. */
function replaceSeasonItem(
  rule: ChestRule,
  others: Readonly<Record<string, ChestRule>>,
): Record<string, ChestRule> {
  const item = mirvane.unitsLibrary.getCurrentOfType('seasonitem');
  if (item) return { [item]: rule };
  const resource = mirvane.unitsLibrary.getCurrentOfType('resource');
  // A resource that already has a rule in this chest is not overwritten; the next choice is coins,
  // and if those have a rule too, nothing is added.
  if (resource && !others[resource]) return { [resource]: { ...rule, resource: true } };
  return others.coins ? {} : { coins: rule };
}

interface Candidate {
  stage: number;
  /** How many are given for sure. */
  basic: number;
  /** Chance of a bonus draw. */
  chance: number;
}

/** The families of which something may be in a chest. */
export function listChestCodes(chest: UnitReference): string[] {
  // Stage 0 is the widest filter for missing heroes: it admits those with more than one stage. A
  // code that two rules share appears twice.
  return Object.entries(ListPrizes(chest)).flatMap(([key, rule]) => listCodes(key, rule, 0));
}

/** The stages that take part in a rule. */
function candidatesOf({ basic, itemsProb }: ChestRule): Candidate[] {
  // The stage is noted before anything is filtered out, so it stays the position in the table. A
  // basic of [-1, 2, 0] leaves stages 1 and 2, each with a chance of 1/2 when no chances are
  // written; stage 2 can then come only as a bonus.
  const taking = basic.flatMap((amount, stage) => (amount >= 0 ? [{ stage, basic: amount }] : []));
  return taking.map((candidate) => ({
    ...candidate,
    chance: itemsProb ? (itemsProb[candidate.stage] ?? 0) : 1 / taking.length,
  }));
}

/** Draws what is in a chest. Whoever opens it seeds the generator first. */
export function listPrize(chest: UnitReference): UnitReference[] {
  const prizes: UnitReference[] = [];
  for (const [key, rule] of Object.entries(ListPrizes(chest))) {
    const give = (stage: number) => {
      const code = chooseCode(key, rule, stage);
      // A refused unit is skipped, not drawn again, so a chest can hold fewer units than its rules
      // count.
      if (code === undefined) return;
      const repaired = mirvane.families.RepairDeletedStages(code, stage);
      prizes.push(Prizes.decreasePrizeStageIfNeeded({ code, stage: repaired }));
    };
    const candidates = candidatesOf(rule);
    // Certain units come first, then the number of bonus draws, then the draws. Another order
    // would give other prizes for the same seed.
    for (const { stage, basic } of candidates) {
      for (let i = 0; i < basic; i++) give(stage);
    }
    const draws = rule.bonus ? Random.random(...rule.bonus) : 0;
    for (let i = 0; i < draws; i++) {
      const stage = drawBonus(rule, candidates);
      if (stage !== undefined) give(stage);
    }
  }
  return prizes;
}

function drawBonus({ prob }: ChestRule, candidates: readonly Candidate[]): number | undefined {
  // Takes a number from the generator only if the rule has a chance. A failed draw ends here,
  // before the second number is used.
  if (prob !== undefined && Random.nextDouble() > prob) return undefined;
  const drawn = Random.nextDouble();
  let sum = 0;
  // Walks along the running sum: with chances 0.5, 0.3 and 0.2 a draw of 0.6 passes 0.5 and stops
  // at 0.8, the second candidate. If the chances add up to less than 1, a draw above their sum
  // gives nothing.
  return candidates.find(({ chance }) => {
    sum += chance;
    return drawn <= sum;
  })?.stage;
}

function chooseCode(key: string, { family, hero }: ChestRule, stage: number): string | undefined {
  // Chosen anew for each unit, so one rule can give units of several families.
  if (family) return Random.choose(mirvane.unitsLibrary.listAvailableByType(key));
  if (!hero) return key;
  const heroes = mirvane.unitsLibrary.listUnopenedHeroes(hero).filter((code) => lastStageOf(code) > 0);
  if (!heroes.length) return undefined;
  const chosen = heroes[Random.pickOne(sharesOf(heroes)) ?? heroes.length - 1]!;
  // The hero is chosen by weight before the stage is checked. If the stage is not below the hero's
  // last one, or the game level is under 3, there is no unit.
  return stage < lastStageOf(chosen) && mirvane.progress.gameLevel() >= 3 ? chosen : undefined;
}

function lastStageOf(code: string): number {
  // An unknown family gives -1 and a family of one stage gives 0, so neither passes a check for
  // more than 0.
  return (mirvane.families.get(code)?.units.length ?? 0) - 1;
}

/** How likely each of these families is chosen, adding up to 1. */
function sharesOf(codes: readonly string[]): number[] {
  // A missing or zero probability counts as 1. Weights of 3 and 1 become shares of 0.75 and 0.25.
  const weights = codes.map((code) => mirvane.families.get(code)?.probability || 1);
  const sum = weights.reduce((total, weight) => total + weight, 0);
  return weights.map((weight) => weight / sum);
}

export interface PrizeOdds extends UnitReference {
  /** Percentage with up to two decimals. */
  prob: number;
}

export interface ChestOdds {
  /** Fewest and most units in the chest. */
  minAmount: number;
  maxAmount: number;
  /** The likeliest first. */
  types: PrizeOdds[];
}

/** The odds that a player is told before opening a chest. */
export function ListPrizeProb(chest: UnitReference): ChestOdds {
  // Rules that can give nothing are dropped. If none remain, the mean is 0, but no types are left
  // to be divided by it.
  const entries = Object.entries(ListPrizes(chest))
    .map(([key, rule]) => oddsOf(key, rule))
    .filter(({ types, maxAmount }) => types.length && maxAmount);
  const sum = (amounts: readonly number[]) => amounts.reduce((total, amount) => total + amount, 0);
  const minAmount = sum(entries.map((entry) => entry.minAmount));
  const maxAmount = sum(entries.map((entry) => entry.maxAmount));
  const sure = sum(entries.map((entry) => entry.sure));
  const mean = (minAmount + maxAmount) / 2;
  // The part of an average chest that comes from bonus draws. With 11 to 14 units, 11 of them
  // certain, the mean is 12.5 and the share 1 - 11 / 12.5 = 0.12.
  const bonusShare = 1 - sure / mean;
  const types = entries.flatMap((entry) => {
    const weight = ((entry.minAmount + entry.maxAmount) / 2 / mean) * bonusShare;
    // Adds the two ways to get a unit: as a bonus, weighted by the rule's part of the average
    // chest, and for certain, as a part of all certain units. The check on sure avoids 0 / 0 in a
    // chest of bonuses alone.
    return entry.types.map(({ code, stage, chance, basic }) => ({
      code,
      stage,
      prob: chance * weight + (sure ? (basic / sure) * (1 - bonusShare) : 0),
    }));
  });
  return { minAmount, maxAmount, types: toPercentages(types) };
}

interface EntryOdds {
  minAmount: number;
  maxAmount: number;
  /** Units that come for sure. */
  sure: number;
  types: (UnitReference & { chance: number; basic: number })[];
}

function oddsOf(key: string, rule: ChestRule): EntryOdds {
  const odds: EntryOdds = { minAmount: 0, maxAmount: 0, sure: 0, types: [] };
  for (const { stage, basic, chance } of candidatesOf(rule)) {
    odds.minAmount += basic;
    odds.maxAmount += basic;
    const codes = listCodes(key, rule, stage);
    for (const code of codes) {
      if (!mirvane.families.get(code)) throwAsync(`ListPrizeProb wrong code - ${code}`);
    }
    // Counted only if some family can supply the stage, because sure divides the amounts of the
    // types listed below.
    if (codes.length) odds.sure += basic;
    sharesOf(codes).forEach((share, index) => {
      const code = codes[index]!;
      odds.types.push({
        code,
        stage: mirvane.families.RepairDeletedStages(code, stage),
        chance: share * chance,
        basic: share * basic,
      });
    });
  }
  const [fewest, most] = rule.bonus ?? [0, 0];
  // Bonus draws that may fail do not raise the minimum. Two certain units with a bonus of [1, 3]
  // make 3 to 5, but 2 to 5 once the rule has a chance.
  if (rule.prob === undefined) odds.minAmount += fewest;
  odds.maxAmount += most;
  return odds;
}

/**
 * Names all the families that chooseCode would pick from, without touching the generator.
 */
function listCodes(key: string, { family, hero }: ChestRule, stage: number): readonly string[] {
  if (family) return mirvane.unitsLibrary.listAvailableByType(key);
  if (!hero) return [key];
  return mirvane.unitsLibrary.listUnopenedHeroes(hero).filter((code) => lastStageOf(code) > stage);
}

/** The shown odds add up to 100: the last type kept takes what the others leave. */
function toPercentages(types: readonly PrizeOdds[]): PrizeOdds[] {
  let sum = 0;
  const kept: PrizeOdds[] = [];
  for (const type of types) {
    kept.push(type);
    // Types after the point where the sum reaches 1 are left out. Of 0.5, 0.4 and 0.3 the third is
    // the last one kept, and it is shown as 0.1.
    if (sum + type.prob >= 1) break;
    sum += type.prob;
  }
  const others = kept.slice(0, -1).reduce((total, { prob }) => total + prob, 0);
  // Sorting has to wait until the end, because the last type is meant in rule order. Each value is
  // rounded by itself, so three equal thirds show as 33.33.
  return kept
    .map((type, index) => ({ ...type, prob: index === kept.length - 1 ? 1 - others : type.prob }))
    .map((type) => ({ ...type, prob: Math.round(10000 * type.prob) / 100 }))
    .sort((a, b) => b.prob - a.prob);
}
