import { mirvane } from '../../../mirvane.ts';
import { Payments } from './Payments.ts';

/** The store of channels that sell nothing. */
export class NoPayments extends Payments {
  static isAppropriate(): boolean {
    return mirvane.platform.traits.sells === 'nothing';
  }

  isAvailable(): boolean {
    return false;
  }

  override validate(): void {}
}
