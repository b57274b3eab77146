/*
 * Shows the player's own clan on three pages: chat, members and the best clans. What the chat and
 * the top page need is named in loads, while the members are read from mirvane.userClan, so that
 * clan must exist before the window loads. BaseClanWindow turns the declared loads and tabs into
 * the window.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { frame } from '../../../boot/resources/links.ts';
import type { TabRecord } from '../../../framework/ui/Tabs.ts';
import { mirvane } from '../../../mirvane.ts';
import { BaseClanWindow } from './BaseClanWindow.ts';
import { ClansChatTab } from './ClansChatTab.ts';
import { ClansInfoTab } from './ClansInfoTab.ts';
import { ClansTopTab } from './ClansTopTab.ts';

/** The player's clan: what its members say, who they are, and how it stands. */
export class MyClanWindow extends BaseClanWindow {
  protected override readonly loads = [
    (onSuccess: () => void, onFailure: () => void) => mirvane.clans?.updateTop(onSuccess, onFailure),
    (onSuccess: () => void) => mirvane.clanMessages!.loadMessages(onSuccess),
  ];

  protected override onWindowLoaded(): void {
    const clan = mirvane.userClan!;
    this.openPages({ name: 'MyClanWindow', title: 'ClansWindow.chat.title', clan, isNamed: true });
    // Marks the session once the pages have been asked for, so the mark stands for the window
    // having loaded.
    mirvane.playSession.set(EVENTS.CLANS_DAU, true);
  }

  protected override createTabs(): Record<string, TabRecord> {
    // The keys are the numbers by which activateTab finds a page: 1 is the team and 2 the best
    // clans. Moving a page changes what such calls open.
    return {
      0: this.page(frame('clan', 'tab_icon_chat_team'), 'ClansWindow.chat.title', (size) =>
        ClansChatTab.create(size),
      ),
      1: this.page(frame('clan', 'tab_icon_my_team'), 'ClansWindow.team.title', (size) =>
        ClansInfoTab.create(size, mirvane.userClan!),
      ),
      2: this.page(frame('clan', 'tab_icon_top_team'), 'ClansWindow.top.title', (size) =>
        ClansTopTab.create(size),
      ),
    };
  }
}
