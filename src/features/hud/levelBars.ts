import type { StandingIconEntry } from './sideBar/StandingIcon.ts';
import type { ToolbarEntry } from './toolbar/toolbarItems.ts';

/** The buttons around games with levels, which put their own in place of these. */
export const levelBars = {
  /** Along the bottom. */
  listItems: (): ToolbarEntry[] => [],
  /** At the sides. */
  listIcons: (): StandingIconEntry[] => [],
};
