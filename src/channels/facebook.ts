import type { Channel } from './Channel.ts';
import { FacebookCanvasSocial } from './facebook/FacebookCanvasSocial.ts';
import { FacebookPayments } from './payments/FacebookPayments.ts';

/** Facebook's own page, and every page that belongs to no other network. */
export const channel: Channel = {
  social: () => new FacebookCanvasSocial(),
  payments: () => new FacebookPayments(),
};
