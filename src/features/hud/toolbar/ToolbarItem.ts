import { host } from '../../../engine/host.ts';
import { mirvane } from '../../../mirvane.ts';
import type { ForceConfig } from '../forces/forcesTable.ts';
import { canOpen, hasNews, openLinked } from '../windowLink.ts';
import type { ToolbarEntry } from './toolbarItems.ts';

export class ToolbarItem {
  /** There is news behind the button. */
  marked = false;
  onChangeState: () => void = () => {};
  /** A finger points at the button, or does no more. */
  onPointAt: () => void = () => {};
  private pointedUntil = 0;
  /** Goes on when the player has seen the force. */
  onShowForce: (force: ForceConfig | undefined, done: () => void) => void = (_force, done) => done();

  constructor(readonly config: ToolbarEntry) {}

  /** For so many seconds, also when the bar is built anew meanwhile. */
  pointAt(seconds: number): void {
    this.pointedUntil = host.now() + 1000 * seconds;
    this.onPointAt();
  }

  /** For so many seconds the finger is still there. */
  getPointingTime(): number {
    return Math.max(0, (this.pointedUntil - host.now()) / 1000);
  }

  isVisible(): boolean {
    const { link, isVisible } = this.config;
    return !mirvane.config.editorMode && isVisible() && (!link || canOpen(link));
  }

  resetState(): void {
    const { link, isLocked, getTimer } = this.config;
    const marked = link ? hasNews(link) : !isLocked?.();
    if (marked === this.marked && !getTimer) return;
    this.marked = marked;
    this.onChangeState();
  }

  onClick(): void {
    const { link, press } = this.config;
    if (press) press();
    else if (link) openLinked(link);
  }
}
