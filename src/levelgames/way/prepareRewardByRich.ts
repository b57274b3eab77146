/*
 * Fits a general reward to the player's wealth and payments. Random boosters are drawn first;
 * then, unless he paid within the last day, gold is scaled by his balance and a rich player gets
 * one bonus merged in. The work happens on a clone, while a map with neither gold nor boosters is
 * handed back as it came.
 */
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { Random } from '../../framework/core/Random.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { mirvane } from '../../mirvane.ts';

/** Gold is worth less to whoever has much of it. Those who are called rich get something else besides. */
const FACTORS = [
  { gold: 1000, factor: 0.1, isRich: true, unlessPaidFor: '3 days' },
  { gold: 600, factor: 0.25, isRich: true },
  { gold: 300, factor: 0.5 },
];
/**
 * Gold is rounded up to a multiple of this: 33 at factor 0.1 is 3.3 and becomes 5.
 */
const STEP = 5;
const OF_MATCH3: readonly RewardMap[] = [
  { stars: 3, exp: 1 },
  { stars: 3 },
  { stars: 2, exp: 1 },
  { exp: 2 },
];
const OF_LIVES: readonly RewardMap[] = ['10 minutes', '15 minutes', '30 minutes'].map((unlimitedLives) => ({
  unlimitedLives,
}));

interface RandomBoosters {
  types: readonly number[];
  amount: number;
}

function chooseBoosters({ types, amount }: RandomBoosters): Record<number, number> {
  const boosters: Record<number, number> = {};
  for (let count = 0; count < amount; count++) {
    const type = Random.mathChoose(types)!;
    // Draws may repeat a type, so its count grows instead of being overwritten.
    boosters[type] = (boosters[type] ?? 0) + 1;
  }
  return boosters;
}

/** Those that the map leaves to chance become real ones. */
export function setRandomBoostersReward({ randomBoosters, ...reward }: RewardMap): RewardMap {
  return randomBoosters
    ? { ...reward, boosters: chooseBoosters(randomBoosters as unknown as RandomBoosters) }
    : reward;
}

/** What the player gets of a reward that was not made for him alone. */
export function prepareRewardByRich(map: RewardMap, least = 0): RewardMap {
  if (!map.gold && !map.boosters && !map.randomBoosters) return map;
  const reward: Record<string, unknown> = setRandomBoostersReward(structuredClone(map));
  const { config, lives, paymentsHistory, user } = mirvane;
  // Without a payment this is Infinity, which passes both waiting times.
  const sincePayment = host.now() - (paymentsHistory.getLastPaymentTime() ?? Number.NEGATIVE_INFINITY);
  if (sincePayment < parseInterval('1 day')) return reward;
  // The first match wins, so FACTORS must run from most gold to least. With 1200 gold and a
  // payment two days ago the first row is skipped and 0.25 applies.
  const rule = FACTORS.find(
    ({ gold, unlessPaidFor }) =>
      user.gold >= gold && (!unlessPaidFor || sincePayment >= parseInterval(unlessPaidFor)),
  );
  // The minimum comes after rounding, so it need not be a multiple of STEP.
  if (reward.gold)
    reward.gold = Math.max(least, Math.ceil((Number(reward.gold) * (rule?.factor ?? 1)) / STEP) * STEP);
  if (!rule?.isRich) return reward;
  const bonuses = [
    ...(config.type === 'match3' ? OF_MATCH3 : []),
    ...(lives && !reward.unlimitedLives ? OF_LIVES : []),
  ];
  const bonus = Random.mathChoose(bonuses) ?? {};
  // Numbers are added to what the reward already has; a duration such as '10 minutes' is set as it
  // is.
  for (const [name, value] of Object.entries(bonus))
    reward[name] = typeof value === 'number' ? value + Number(reward[name] ?? 0) : value;
  return reward;
}
