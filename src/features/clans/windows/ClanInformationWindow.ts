/*
 * Opens a window with a single page about the clan it is given, and hands the base class the
 * request that loads that clan.
 */
import type { Clan } from '../Clan.ts';
import { BaseClanWindow } from './BaseClanWindow.ts';
import { ClansInfoTab } from './ClansInfoTab.ts';

/** Any clan, and the way into it. */
export class ClanInformationWindow extends BaseClanWindow {
  /**
   * The arrow reads this.clan when it is called, not when the field is set.
   */
  protected override readonly loads = [
    (onSuccess: () => void, onFailure: () => void) => this.clan.load(onSuccess, onFailure),
  ];

  constructor(private readonly clan: Clan) {
    super();
  }

  protected override onWindowLoaded(): void {
    const { clan } = this;
    this.openPages({ name: 'ClanInformationWindow', title: { text: clan.name, isPlain: true }, clan });
    this.addPage((size) => ClansInfoTab.create(size, clan));
  }
}
