import { IOSCh } from '../../../boot/platform/channels/IOSCh.ts';
import { Ravave } from '../../../boot/platform/channels/Ravave.ts';
import { Rustore } from '../../../boot/platform/channels/Rustore.ts';
import { Zezeze } from '../../../boot/platform/channels/Zezeze.ts';
import { mirvane } from '../../../mirvane.ts';
import { Payments } from './Payments.ts';

/** Where nothing can be bought, whatever else there is. */
export class NoPayments extends Payments {
  static isAppropriate(): boolean {
    return mirvane.platform.oneOf(Zezeze, Ravave, Rustore, IOSCh);
  }

  isAvailable(): boolean {
    return false;
  }
}
