/*
 * Serves the phone and the web version of one network, picking the matching classes for each.
 */
import { MobileMyMailRu } from '../boot/platform/channels/MobileMyMailRu.ts';
import { mirvane } from '../mirvane.ts';
import type { Channel } from './Channel.ts';
import { MobileMyMailRuPayments, MyMailRuPayments } from './payments/MyMailRuPayments.ts';
import { MobileMyMailRuSocial } from './portals/MobileMyMailRuSocial.ts';
import { MyMailRuSocial } from './portals/MyMailRuSocial.ts';

/**
 * Asked whenever a factory runs, not while the module loads, so the platform must be set by then.
 */
const isOnPhone = () => mirvane.platform.oneOf(MobileMyMailRu);

export const channel: Channel = {
  social: () => (isOnPhone() ? new MobileMyMailRuSocial() : new MyMailRuSocial()),
  payments: () => (isOnPhone() ? new MobileMyMailRuPayments() : new MyMailRuPayments()),
};
