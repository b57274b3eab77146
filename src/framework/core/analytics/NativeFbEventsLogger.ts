/*
 * Gathers events through Batch and hands them over in one call, as JSON text on Android and as a
 * message object on iOS. On other systems the gathered events are dropped, and the
 * nofacebookevents flag stops them before they are gathered.
 */
import { system } from '../../../boot/native/system.ts';
import { webkitMessage } from '../../../boot/native/webkitMessage.ts';
import { page } from '../../../boot/platform/kits.ts';
import { mirvane } from '../../../mirvane.ts';
import { Batch } from './Batch.ts';

/** Hands events to the kit of Facebook in the app around the game. */
export class NativeFbEventsLogger {
  private readonly batch = new Batch<{ name: string; params: object }>((events) => {
    if (system.os === 'Android') page.FacebookPlugin?.logEventsBatch?.(JSON.stringify(events));
    else if (system.os === 'iOS') webkitMessage('facebook', { action: 'logEventsBatch', events });
  });

  logEvent(name: string, params: object): void {
    if (!mirvane.flags.nofacebookevents) this.batch.add({ name, params });
  }
}
