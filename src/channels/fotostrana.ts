/*
 * Offers the game a social part and a payments part, each built anew on request.
 */
import type { Channel } from './Channel.ts';
import { FotoStranaPayments } from './payments/gamePortals.ts';
import { FotoStranaSocial } from './portals/FotoStranaSocial.ts';

export const channel: Channel = {
  social: () => new FotoStranaSocial(),
  payments: () => new FotoStranaPayments(),
};
