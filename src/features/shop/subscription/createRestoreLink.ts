import { host } from '../../../engine/host.ts';
import type { Node } from '../../../engine/Node.ts';
import { once } from '../../../engine/util/callbacks.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { WaitWindow } from '../../../framework/ui/windows/WaitWindow.ts';
import { mirvane } from '../../../mirvane.ts';
import { CODE_SUCCEED } from '../../monetisation/payments/purchaseCodes.ts';
import { createTextLink } from './createTextLink.ts';

const LONGEST_WAIT = parseInterval('5 seconds');

/** Asks Apple's store for a subscription that was bought on another device. */
export function createRestoreLink(onRestored: () => void): Node {
  const { payments, subscription } = mirvane;
  let isAsked = false;
  let stopWaiting = () => {};
  const link = createTextLink('RestorePurchases', () => {
    isAsked = true;
    stopWaiting();
    WaitWindow.show();
    stopWaiting = once(() => WaitWindow.hide());
    host.setTimeout(stopWaiting, LONGEST_WAIT);
    payments.restoreIOS?.((code) => {
      isAsked = code === CODE_SUCCEED;
    });
  });
  const onUpdate = () => {
    stopWaiting();
    // One that is bought beside it has a window of its own.
    if (isAsked && subscription.isActive()) onRestored();
  };
  subscription.on('update', onUpdate, link);
  link.addCleaner(() => stopWaiting());
  return link;
}
