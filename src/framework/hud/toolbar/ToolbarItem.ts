/*
 * Holds the state behind one toolbar button, taken from its entry and the window that this links
 * to. The mark is only renewed by `resetState`, which calls `onChangeState` when it has flipped,
 * while visibility is worked out at each call.
 */
import { mirvane } from '../../../mirvane.ts';
import type { ForceConfig } from '../forces/forcesTable.ts';
import { canOpen, hasNews, openLinked } from '../windowLink.ts';
import type { ToolbarEntry } from './toolbarItems.ts';

export class ToolbarItem {
  /** There is news behind the button. */
  marked = false;
  onChangeState: () => void = () => {};
  /** Goes on when the player has seen the force. */
  onShowForce: (force: ForceConfig | undefined, done: () => void) => void = (_force, done) => done();

  constructor(readonly config: ToolbarEntry) {}

  isVisible(): boolean {
    // Editor mode hides the button whatever its entry says; otherwise the entry and the linked
    // window must both agree.
    return !mirvane.config.editorMode && this.config.isVisible() && canOpen(this.config);
  }

  resetState(): void {
    const marked = hasNews(this.config);
    if (marked === this.marked) return;
    this.marked = marked;
    this.onChangeState();
  }

  onClick(): void {
    openLinked(this.config);
  }
}
