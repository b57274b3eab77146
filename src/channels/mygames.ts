/*
 * Gives the game factories for this portal's social object and its payments object.
 */
import type { Channel } from './Channel.ts';
import { MygamesPayments } from './payments/MygamesPayments.ts';
import { MygamesSocial } from './portals/MygamesSocial.ts';

export const channel: Channel = { social: () => new MygamesSocial(), payments: () => new MygamesPayments() };
