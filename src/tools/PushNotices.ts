/*
 * Turns each planned reminder into a timer inside the running game. One timer at most waits per
 * type code: planning again cancels the earlier one, and a timer that fires drops its own entry.
 */
import { host, type TimerId } from '../engine/host.ts';
import { intervalToString } from '../engine/util/intervals.ts';
import { type LocalPushSender, withWords } from '../features/social/pushes/senders.ts';
import type { LocalPushType } from '../framework/core/localPushTypes.ts';
import { mirvane } from '../mirvane.ts';

/** Stands in for the device: what it would remind the player of comes as a notice in the open game. */
export class PushNotices implements LocalPushSender {
  private readonly waiting = new Map<number, { timer: TimerId; text: string }>();

  sendPush(type: LocalPushType, delay: number): void {
    withWords('fake', type, ({ text }) => {
      // Done inside the callback, so the earlier timer is replaced only when the new words arrive.
      this.cancelPush(type);
      const timer = host.setTimeout(() => {
        // Must go before the notice, or a later cancel would log the removal of something already
        // shown.
        this.waiting.delete(type.code);
        if (!mirvane.config.wysiwygMode) mirvane.notification.create(text);
      }, delay);
      this.waiting.set(type.code, { timer, text });
      console.log(`FakeSender: scheduled: ${text} ${intervalToString(delay)}`);
    });
  }

  cancelPush({ code }: LocalPushType): void {
    const planned = this.waiting.get(code);
    if (!planned) return;
    host.clearTimeout(planned.timer);
    this.waiting.delete(code);
    console.log(`FakeSender: removed: ${planned.text}`);
  }
}
