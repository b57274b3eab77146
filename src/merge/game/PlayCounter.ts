import type { Subscription } from '../../engine/EventEmitter.ts';
import { mirvane } from '../../mirvane.ts';
import { BUILD, CLICK_UNIT, COMPLETE_MINING, SPAWN } from './events.ts';

/** They bring nothing, or come by themselves, also where the game was merely opened. */
const NOT_PLAYED: ReadonlySet<string> = new Set([BUILD, CLICK_UNIT, COMPLETE_MINING, SPAWN]);

/** Of two devices, the one on which more was played is right. */
export class PlayCounter {
  private subscription: Subscription | undefined;

  start(): void {
    this.subscription = mirvane.eventBus.on('gameCount', (type) => {
      if (!NOT_PLAYED.has(type)) mirvane.user.incProgressCompare();
    });
  }

  destructor(): void {
    this.subscription?.clear();
  }
}
