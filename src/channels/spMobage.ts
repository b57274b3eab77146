/*
 * Pairs the portal's social side with its payments; each call makes a new object.
 */
import type { Channel } from './Channel.ts';
import { SPMobagePayments } from './payments/MobagePayments.ts';
import { SPMobageSocial } from './portals/spMobage/SPMobageSocial.ts';

export const channel: Channel = {
  social: () => new SPMobageSocial(),
  payments: () => new SPMobagePayments(),
};
