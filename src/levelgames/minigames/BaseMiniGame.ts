/*
 * Keeps the running and paused state of a small game and tells listeners when it resumes or
 * finishes.
 */
import { logEvent } from '../../boot/logEvent.ts';
import { EventEmitter } from '../../engine/EventEmitter.ts';
import { mirvane } from '../../mirvane.ts';

/** A small game beside the large one. */
export class BaseMiniGame<Own = never> extends EventEmitter<{ resumed: []; finish: [result: object] } | Own> {
  running = true;
  paused = false;

  pause(): void {
    this.paused = true;
  }

  resume(): void {
    this.paused = false;
    this.trigger('resumed');
  }

  /** By it reports tell the games apart. */
  getName(): string {
    return '';
  }

  finish(result: object = {}): void {
    // A second call does nothing, so listeners, log and session get one finish per game. The flag
    // falls before the event, so a listener may call finish again without harm.
    if (!this.running) return;
    this.running = false;
    this.trigger('finish', result);
    const event = `minigame_finish_${this.getName()}`;
    logEvent(event);
    mirvane.playSession.set(event, true);
  }
}
