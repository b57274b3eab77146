/*
 * Builds the network's social and payments objects anew whenever the game asks.
 */
import type { Channel } from './Channel.ts';
import { MobagePayments } from './payments/MobagePayments.ts';
import { MobageSocial } from './portals/MobageSocial.ts';

export const channel: Channel = { social: () => new MobageSocial(), payments: () => new MobagePayments() };
