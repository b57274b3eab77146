/*
 * Sets up the cups and takes them down as one set, kept on `mirvane`. Creation first stops the set
 * before it, then publishes the new cups, adds the daily one to the level features, hooks star
 * rewards up, and at last lets each cup run.
 */
import { Table } from '../../features/hud/tables/Table.ts';
import type { Reward } from '../../framework/rewards/Reward.ts';
import { type RewardType, RewardTypes } from '../../framework/rewards/RewardTypes.ts';
import { mirvane } from '../../mirvane.ts';
import { Cup } from './Cup.ts';
import { createDailyCupFeature } from './dailyCupFeature.ts';

/** Stars that were earned belong to the cup of their kind, and to the one within. */
function addStars(reward: Reward): undefined {
  const { dailyCup, weeklyCup, clanCup } = mirvane;
  const cup = [dailyCup, weeklyCup, clanCup].find((each) => each?.type === reward.value.type);
  cup?.addAmount(reward.getAmount());
  cup?.innerCup?.addAmount(reward.getAmount());
}

/** All cups, in the order in which they ask the server. */
export function createCups(): void {
  stopCups();
  Object.assign(mirvane, { cupsLeadersTable: new Table(), cupsTopTable: new Table() });
  const clanCupInner = new Cup('claninner');
  // `Object.values` keeps this order, so the inner clan cup runs before the one that holds it.
  const cups = {
    dailyCup: new Cup('daily'),
    weeklyCup: new Cup('weekly'),
    ...{ clanCupInner, clanCup: new Cup('clan', clanCupInner) },
  };
  Object.assign(mirvane, cups);
  const dailyCup = createDailyCupFeature(cups.dailyCup);
  // A new object is made, which also works while `levelFeatures` is still undefined.
  if (dailyCup) mirvane.levelFeatures = { ...mirvane.levelFeatures, dailyCup };
  Object.assign(RewardTypes.cup, { handler: addStars } satisfies Partial<RewardType>);
  for (const cup of Object.values(cups)) cup.run();
}

/** Nobody asks for them any more. */
export function stopCups(): void {
  const { dailyCup, weeklyCup, clanCupInner, clanCup } = mirvane;
  // Before the first creation there is nothing here yet, so each cup may be missing.
  for (const cup of [dailyCup, weeklyCup, clanCupInner, clanCup]) cup?.stop();
  if (mirvane.levelFeatures) delete mirvane.levelFeatures.dailyCup;
  Object.assign(mirvane, { dailyCup: undefined, weeklyCup: undefined });
  Object.assign(mirvane, { clanCupInner: undefined, clanCup: undefined });
}
