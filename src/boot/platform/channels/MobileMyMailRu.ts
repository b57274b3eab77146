/*
 * Takes the desktop traits and changes two, so the phone page asks players to turn the device.
 */
import type { Traits } from '../Traits.ts';
import { MyMailRu } from './MyMailRu.ts';

/** My.Mail.Ru on phones. */
export class MobileMyMailRu extends MyMailRu {
  static override readonly source = 'mobile_mm';

  static override readonly traits: Traits = {
    ...MyMailRu.traits,
    asksToTurn: true,
    rebuildsUnturned: false,
  };
}
