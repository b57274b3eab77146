/*
 * Hands the game a new social object and a new payments object per call.
 */
import type { Channel } from './Channel.ts';
import { KongregatePayments } from './payments/gamePortals.ts';
import { KongregateSocial } from './portals/KongregateSocial.ts';

export const channel: Channel = {
  social: () => new KongregateSocial(),
  payments: () => new KongregatePayments(),
};
