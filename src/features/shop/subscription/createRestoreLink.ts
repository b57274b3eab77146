import { host } from '../../../engine/host.ts';
import type { Node } from '../../../engine/Node.ts';
import { once } from '../../../engine/util/callbacks.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { WaitWindow } from '../../../framework/ui/windows/WaitWindow.ts';
import { mirvane } from '../../../mirvane.ts';
import { CODE_SUCCEED } from '../../monetisation/payments/purchaseCodes.ts';
import { createTextLink } from './createTextLink.ts';

const LONGEST_WAIT = parseInterval('5 seconds');

/** Whether the player has asked the store. The answer also counts when the link was made anew meanwhile. */
export interface Restoring {
  isAsked: boolean;
}

/** Asks Apple's store for a subscription that was bought on another device. */
export function createRestoreLink(restoring: Restoring, onRestored: () => void): Node {
  const { payments, subscription } = mirvane;
  let stopWaiting = () => {};
  const link = createTextLink('RestorePurchases', () => {
    restoring.isAsked = true;
    stopWaiting();
    WaitWindow.show();
    stopWaiting = once(() => WaitWindow.hide());
    host.setTimeout(stopWaiting, LONGEST_WAIT);
    payments.restoreIOS?.((code) => {
      restoring.isAsked = code === CODE_SUCCEED;
    });
  });
  const onUpdate = () => {
    stopWaiting();
    // One that is bought beside it has a window of its own.
    if (restoring.isAsked && subscription.isActive()) onRestored();
  };
  subscription.on('update', onUpdate, link);
  link.addCleaner(() => stopWaiting());
  return link;
}
