import { mirvane } from '../../../mirvane.ts';
import { canOpen, hasNews, openLinked } from '../windowLink.ts';
import type { ToolbarEntry } from './toolbarItems.ts';

export class ToolbarItem {
  /** There is news behind the button. */
  marked = false;
  onChangeState: () => void = () => {};

  constructor(readonly config: ToolbarEntry) {}

  isVisible(): boolean {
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
