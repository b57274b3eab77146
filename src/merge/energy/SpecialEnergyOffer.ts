import { host } from '../../engine/host.ts';
import { ONE_DAY, ONE_MINUTE } from '../../engine/util/intervals.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { openRewards } from '../../framework/rewards/openRewards.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';

const FOCUS = 'SpecialEnergyOfferWindow';

/** Whoever runs short of energy is offered a large portion, once a day on each board. */
export class SpecialEnergyOffer {
  static readonly ENERGY_PRICE = 189;
  private static readonly ENERGY_AMOUNT = 330;
  private static readonly EXPEDITION_ENERGY_AMOUNT = 250;
  private static readonly AVAILABLE = { level: 7 };

  /** It waits until nothing else has the player's attention. */
  showPlacement = false;
  /** When it was last shown, by boards. */
  private readonly data: Record<string, unknown>;

  constructor(private readonly game: Merge) {
    const stored = DataLoader.load(DataLoaderTypes.SPECIAL_LIVES_OFFER_LAST_TIME);
    this.data = isRecord(stored) ? { ...stored } : {};
  }

  static getEnergyAmount(): number {
    return mirvane.travelBook.isExpedition()
      ? SpecialEnergyOffer.EXPEDITION_ENERGY_AMOUNT
      : SpecialEnergyOffer.ENERGY_AMOUNT;
  }

  private get timeout(): number {
    return mirvane.config.debugMode ? 2 * ONE_MINUTE : ONE_DAY;
  }

  /** How long its icon stays. */
  private get iconDuration(): number {
    return mirvane.config.debugMode ? ONE_MINUTE : 10 * ONE_MINUTE;
  }

  private save(time = host.now()): void {
    this.data[this.game.page.id] = time;
    DataLoader.save(DataLoaderTypes.SPECIAL_LIVES_OFFER_LAST_TIME, this.data);
  }

  private getData(): number {
    const entry = this.data[this.game.page.id];
    // Older games kept the time in a record of its own.
    const time = (isRecord(entry) ? new RecordFields(entry).number('show') : Number(entry)) || 0;
    const now = host.now();
    if (time <= now) return time;
    // After the clock was set back, the last time counts as now.
    this.save(now);
    return now;
  }

  getIconLeftTime(): number {
    return Math.max(0, this.getData() + this.iconDuration - host.now());
  }

  isReady(): boolean {
    return (
      mirvane.user.checkAvailable(SpecialEnergyOffer.AVAILABLE) && this.getData() + this.timeout <= host.now()
    );
  }

  private refreshIcon(): void {
    mirvane.sideBar.resetByClassName('SpecialEnergyOfferIcon');
  }

  /** The player has too little energy for what he wants to do. */
  wantsToShow(): void {
    if (mirvane.meta.isFocused()) this.showPlacement = true;
    else this.displayWindow();
  }

  displayWindow(): void {
    const { lives, meta } = mirvane;
    // The lesson about buying energy goes first, if the player has not had it.
    lives.teachWhereToBuy();
    meta.displayIfFree({
      focus: FOCUS,
      action: (done) => {
        this.save();
        this.refreshIcon();
        meta.openWindow(done, () => this.game.windows.openSpecialEnergyOffer());
      },
    });
  }

  /** It has been paid for: the icon goes at once. */
  onBuy(): void {
    this.save(host.now() - this.iconDuration);
    this.refreshIcon();
    openRewards({ energy: SpecialEnergyOffer.getEnergyAmount() }, { event: 'special_offer' });
  }
}
