import { host } from '../../../engine/host.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { LongTimeout } from '../../../framework/ui/time/LongTimeout.ts';
import { PastMoment } from '../../../framework/ui/time/PastMoment.ts';
import { mirvane } from '../../../mirvane.ts';
import { Product } from '../Product.ts';

const WITHOUT_PACKS = ['ulmarin', 'orbelin'];
/** Whoever has less gold than this is asked more often. */
const POOR = 100;
const RARELY = parseInterval('3 days');

/** Three packs for beginners. Each can be bought once, one after the other. */
export class PackManager {
  static readonly PACKS = ['starterPack0', 'starterPack', 'starterPack2'];

  /** When its window was last open. */
  private readonly lastShown = new PastMoment();
  /** When the last one was bought. */
  private readonly whenBuy = new PastMoment(-1);
  /** How many of the packs were bought. */
  private used = 0;
  private wait: LongTimeout | undefined;

  static get NEXT_STAGE_INTERVAL(): number {
    return parseInterval(mirvane.config.debugMode ? '10 seconds' : '1 day');
  }

  /** A pack that comes late moves on to the next one, too. */
  static OnRestoreSuccess(product: Pick<Product, 'itemId'>): void {
    mirvane.packManager.onBought(product);
  }

  // ---- the record

  load(): this {
    const record = DataLoader.loadFields(DataLoaderTypes.PACK);
    const now = host.now();
    const lastShown = record?.number('lastShown') ?? 0;
    const whenBuy = record?.number('whenBuy') ?? -1;
    this.used = record?.number('used') ?? 0;
    // Times to come are from before the clock was set back.
    this.whenBuy.time = whenBuy < now ? whenBuy : -1;
    this.lastShown.time = lastShown;
    if (lastShown > now) this.save(false);
    this.refreshLater();
    // They are due in the middle of a level.
    mirvane.user.on('changeExp', () => this.refresh());
    return this;
  }

  private save(withSync = true): void {
    const { lastShown, whenBuy, used } = this;
    DataLoader.save(DataLoaderTypes.PACK, { lastShown: lastShown.time, whenBuy: whenBuy.time, used });
    if (withSync) mirvane.synchronizer?.addUpdateTask('packs');
  }

  /** As the server keeps it. */
  getInfo(): { used: number } {
    return { used: this.used };
  }

  updateInfo({ used }: { used?: number }): void {
    this.used = used ?? 0;
    this.save(false);
  }

  // ---- what there is now

  get(): Product | undefined {
    const key = PackManager.PACKS[this.used];
    return key === undefined ? undefined : Product.Create(key);
  }

  getTimeLeft(): number {
    return this.whenBuy.getLeft(PackManager.NEXT_STAGE_INTERVAL);
  }

  isAvailable(): boolean {
    const { config, environment, flags, travelBook, user } = mirvane;
    if (flags.videoAdsMainMonetization || WITHOUT_PACKS.includes(config.name)) return false;
    const isAtHome = config.type !== 'merge' || (environment.isMainScene() && !travelBook.isExpedition());
    const pack = isAtHome && this.getTimeLeft() === 0 ? this.get() : undefined;
    return pack !== undefined && user.checkAvailable(pack.available);
  }

  /** The player has not been asked for long enough. */
  needDisplayWindow(): boolean {
    const { config, user } = mirvane;
    const pause = host.now() - this.lastShown.time;
    const often = parseInterval(config.type === 'merge' ? '1 hour' : '5 minutes');
    return pause > RARELY || (user.gold < POOR && pause > often);
  }

  updateShowTime(): void {
    this.lastShown.time = host.now();
    this.save();
  }

  // ---- buying

  buy(onBought: () => void): void {
    const pack = this.get();
    pack?.buy((isBought) => {
      if (!isBought) return;
      this.onBought(pack);
      onBought();
    });
  }

  /** One that is paid for twice does not take the next one's place. */
  private onBought({ itemId }: Pick<Product, 'itemId'>): void {
    if (PackManager.PACKS[this.used] === itemId) this.nextPack();
  }

  private nextPack(): void {
    this.used++;
    this.whenBuy.time = host.now();
    this.save();
    this.refresh();
    this.refreshLater();
  }

  private refresh(): void {
    mirvane.sideBar.resetByClassName('PackIcon');
  }

  /** When the next one is due. */
  private refreshLater(): void {
    this.wait?.remove();
    const left = this.getTimeLeft();
    this.wait = left > 0 ? new LongTimeout(() => this.refresh(), left) : undefined;
  }
}
