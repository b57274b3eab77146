import { host } from '../engine/host.ts';
import { once } from '../engine/util/callbacks.ts';
import { CODE_FAILED } from '../features/social/Social.ts';

/** Milliseconds. */
const LIMIT = 30_000;

export type CallAnswer = (code: number, response?: unknown) => void;

/** Calls to a side that answers one at a time. One that it leaves unanswered has failed after a while. */
export class CallQueue {
  private readonly waiting: (() => void)[] = [];
  private isBusy = false;

  /** When its turn has come, the call gets what takes its answer. The first one counts. */
  add(call: (answer: CallAnswer) => void, onAnswer: CallAnswer = () => {}): void {
    this.waiting.push(() => {
      const answer = once((code: number, response?: unknown) => {
        host.clearTimeout(timer);
        this.isBusy = false;
        try {
          onAnswer(code, response);
        } finally {
          this.next();
        }
      });
      const timer = host.setTimeout(() => answer(CODE_FAILED), LIMIT);
      call(answer);
    });
    this.next();
  }

  private next(): void {
    if (this.isBusy) return;
    const call = this.waiting.shift();
    this.isBusy = call !== undefined;
    call?.();
  }
}
