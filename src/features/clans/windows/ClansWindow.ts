/*
 * Gives a player without a clan two pages, one to search and join and one with the best clans, on
 * top of what BaseClanWindow does for loading and paging. The top list is asked for through loads,
 * because ClansTopTab reads it just once, when it is built.
 */
import { frame } from '../../../boot/resources/links.ts';
import type { TabRecord } from '../../../framework/ui/Tabs.ts';
import { mirvane } from '../../../mirvane.ts';
import { BaseClanWindow } from './BaseClanWindow.ts';
import { ClansJoinTab } from './ClansJoinTab.ts';
import { ClansTopTab } from './ClansTopTab.ts';

/** For a player without a clan: here he finds one. */
export class ClansWindow extends BaseClanWindow {
  protected override readonly loads = [
    (onSuccess: () => void, onFailure: () => void) => mirvane.clans?.updateTop(onSuccess, onFailure),
  ];

  protected override onWindowLoaded(): void {
    this.openPages({ name: 'ClansWindow', title: 'ClansWindow.joiningTeam.title' });
  }

  protected override createTabs(): Record<string, TabRecord> {
    return {
      0: this.page(frame('clan', 'tab_icon_join_team'), 'ClansWindow.joiningTeam.title', (size) =>
        ClansJoinTab.create(size),
      ),
      1: this.page(frame('clan', 'tab_icon_top_team'), 'ClansWindow.top.title', (size) =>
        ClansTopTab.create(size),
      ),
    };
  }
}
