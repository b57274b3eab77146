/*
 * Fills one table over the whole tab from mirvane.clans.listTop(), read once when the tab is
 * built. Each row opens the window of its clan, and the player's own clan is marked.
 */
import { mirvane } from '../../../mirvane.ts';
import { ClansTopRow } from '../rows/ClansTopRow.ts';
import { ClanInformationWindow } from './ClanInformationWindow.ts';
import { ClanTab } from './ClanTab.ts';

/** The best clans, with the player's own among them. */
export class ClansTopTab extends ClanTab {
  override build(): void {
    super.build();
    this.fillTable(this.createTableBg(0, 0), mirvane.clans!.listTop(), (clan, record, clickableArea) => {
      const { emblem, name: text } = clan;
      const player = clan.isUserClan() || undefined;
      const open = () => new ClanInformationWindow(clan).open();
      return ClansTopRow.create({ ...record, emblem, text, player }, clan, { clickableArea, onClick: open });
    });
  }
}
