/*
 * Offers the game a social part and a payments part, each built anew on request.
 */
import type { Channel } from './Channel.ts';
import { DraugiemPayments } from './payments/DraugiemPayments.ts';
import { DraugiemSocial } from './portals/DraugiemSocial.ts';

export const channel: Channel = {
  social: () => new DraugiemSocial(),
  payments: () => new DraugiemPayments(),
};
