/*
 * Keeps one timeout for each length of idleness, all counted from the player's last action. One
 * that ends sets itself again and then tells its listeners, while an action sets all of them back
 * to their full length.
 */
import { EventEmitter } from '../../engine/EventEmitter.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import { mirvane } from '../../mirvane.ts';

const INACTIVE = [
  ['inactive_very_short', parseInterval('10 seconds')],
  ['inactive_short', parseInterval('20 seconds')],
  ['inactive_long', parseInterval('60 seconds')],
] as const;
type Inactivity = (typeof INACTIVE)[number][0];

/** Tells when the player has done nothing for a while, again and again until he acts. */
export class UserStatus extends EventEmitter<Record<'active' | Inactivity, []>> {
  private timeouts = new Map<Inactivity, LongTimeout>();

  start(): this {
    const { config, environment } = mirvane;
    // Where this does not hold the map stays empty, and later actions only trigger 'active'.
    if (!environment.isSceneWithPreview() && !config.wysiwygMode) this.restart();
    return this;
  }

  reportUserAction(): void {
    this.trigger('active');
    // An empty map means not started or already destroyed, and an action must not set the waits
    // going then.
    if (this.timeouts.size > 0) this.restart();
  }

  private restart(): void {
    for (const [event, time] of INACTIVE) this.wait(event, time);
  }

  private wait(event: Inactivity, time: number): void {
    this.timeouts.get(event)?.remove();
    const onFinish = () => {
      // The next wait is in the map before listeners hear of this one, so a listener that calls
      // the destructor removes it too. In the other order it would be set after the clean-up and
      // go on.
      this.wait(event, time);
      this.trigger(event);
    };
    this.timeouts.set(event, new LongTimeout(onFinish, time));
  }

  destructor(): void {
    for (const timeout of this.timeouts.values()) timeout.remove();
    this.timeouts.clear();
  }
}
