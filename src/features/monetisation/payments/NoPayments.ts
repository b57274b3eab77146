import { mirvane } from '../../../mirvane.ts';
import { Payments } from './Payments.ts';

/** Where nothing can be bought, whatever else there is. */
export class NoPayments extends Payments {
  static isAppropriate(): boolean {
    return mirvane.platform.traits.sells === 'nothing';
  }

  isAvailable(): boolean {
    return false;
  }
}
