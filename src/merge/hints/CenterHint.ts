import { host, type TimerId } from '../../engine/host.ts';
import type { HintItem } from '../../map2d/BoardGame.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';
import { type HintContent, type HintRequest, makeHintContent } from './hintContents.ts';

const DURATION = 2500;
/** Nobody needs an explanation who is only passing over a group. */
const WRONG_MERGED_DELAY = 600;

export type HintPosition = 'top' | 'bottom';

/** A short word of the worker: it stays long enough to be read, and leaves when he has said it. */
export class CenterHint {
  onShowHint: (messages: readonly HintItem[], position: HintPosition) => void = () => {};
  onHideHint: () => void = () => {};
  /** The player may be led to what makes the unit. */
  onProducerHint: (unit: Unit) => void = () => {};
  private content: HintContent | undefined;
  private isShown = false;
  /** Its reason is gone: it leaves at the end of the sentence. */
  private mayHide = false;
  private timeout: TimerId | undefined;

  constructor(private readonly game: Merge) {}

  create(request: HintRequest): void {
    const content = makeHintContent(this.game, request);
    if (!content) return;
    if (content.key === this.content?.key) {
      this.mayHide = false;
      if (this.isShown) this.schedule(DURATION, () => this.finishCenterHint());
      return;
    }
    this.hideHint();
    this.content = content;
    const { messages } = content;
    const position = this.findPosition(content);
    const isLate = 'wrongMerged' in request && request.wrongMerged;
    if (isLate) this.schedule(WRONG_MERGED_DELAY, () => this.showHint(messages, position));
    else this.showHint(messages, position);
  }

  /** Where the bubble does not cover the unit. */
  private findPosition({ doNotBlock }: HintContent): HintPosition {
    const center = this.game.map.getScreenCenterCell();
    return doNotBlock && center && doNotBlock.x - doNotBlock.y > center.x - center.y ? 'bottom' : 'top';
  }

  private showHint(messages: readonly HintItem[], position: HintPosition): void {
    if (mirvane.gameModes.silentCenterHint) return;
    if (this.mayHide) {
      this.hideHint();
      return;
    }
    this.isShown = true;
    this.onShowHint(messages, position);
    this.schedule(DURATION, () => this.finishCenterHint());
  }

  finishCenterHint(): void {
    if (!this.content) return;
    this.mayHide = true;
    if (this.isShown) this.schedule(DURATION, () => this.hideHint());
  }

  /** The worker has come to the end of his sentence. */
  onCompleteAnimation(): void {
    if (this.content && this.mayHide) this.hideHint();
  }

  hideHint(): void {
    const { content } = this;
    this.content = undefined;
    this.isShown = false;
    this.mayHide = false;
    this.clearTimeout();
    if (!content) return;
    this.onHideHint();
    if (content.produced) this.onProducerHint(content.produced);
  }

  private schedule(milliseconds: number, callback: () => void): void {
    this.clearTimeout();
    this.timeout = this.game.setTimeout(callback, milliseconds);
  }

  private clearTimeout(): void {
    host.clearTimeout(this.timeout);
    this.timeout = undefined;
  }

  destructor(): void {
    this.clearTimeout();
  }
}
