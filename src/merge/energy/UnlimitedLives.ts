import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { placementWindows } from '../../levels/placements/placementWindows.ts';
import { mirvane } from '../../mirvane.ts';

interface Grant {
  /** When it began, and for how long it runs. */
  buyTime: number;
  actionTime: number;
  /** The player has been offered more of it. */
  fpShowed: 0 | 1;
}

/** Its name in the record, beside which there may be others. */
const FIELD = '1';

/** For a while energy costs nothing, on every board. */
export class UnlimitedLives {
  private value: Grant | undefined;

  load(): this {
    this.value = readGrant(DataLoader.load(DataLoaderTypes.UNLIMITED_LIVES));
    this.adjustStart();
    return this;
  }

  /** A text, or milliseconds. */
  buy(period: string | number): void {
    const length = typeof period === 'number' ? period : parseInterval(period);
    const { value } = this;
    if (value && this.checkBuyed()) value.actionTime += length;
    else this.value = { buyTime: host.now(), actionTime: length, fpShowed: 0 };
    this.save();
  }

  reset(): void {
    this.value = undefined;
    this.save();
  }

  getLeftTime(): number {
    const { value } = this;
    if (!value) return 0;
    this.adjustStart();
    return Math.max(0, value.buyTime + value.actionTime - host.now());
  }

  /** After the clock was set back, it begins now. */
  private adjustStart(): void {
    const { value } = this;
    if (!value || value.buyTime <= host.now()) return;
    value.buyTime = host.now();
    this.save();
  }

  checkBuyed(): boolean {
    return this.getLeftTime() > 0;
  }

  /** Offers more of it, once. */
  displayPromotionOnFinish(): void {
    const { value } = this;
    const offer = placementWindows.ExtendUnlimitedLivesWindow;
    if (!value || value.fpShowed || !offer?.isWanted?.() || this.checkBuyed()) return;
    const { meta } = mirvane;
    meta.displayIfFree({
      focus: 'ExtendUnlimitedLivesWindow',
      action: (done) => {
        value.fpShowed = 1;
        this.save();
        meta.openWindow(done, () => offer.open());
      },
    });
  }

  // ---- the record

  getInfo(): object {
    return { [FIELD]: this.value };
  }

  updateInfo(record: unknown, fromSync?: boolean): void {
    this.value = readGrant(record);
    this.save(fromSync);
  }

  private save(noUpload?: boolean): void {
    DataLoader.save(DataLoaderTypes.UNLIMITED_LIVES, this.getInfo());
    if (!noUpload) mirvane.synchronizer?.addUpdateTask('tempgoods');
  }
}

function readGrant(record: unknown): Grant | undefined {
  const grant = (record as Record<string, unknown> | null | undefined)?.[FIELD];
  if (typeof grant !== 'object' || grant === null) return undefined;
  const { buyTime, actionTime, fpShowed } = grant as Record<string, unknown>;
  if (typeof buyTime !== 'number' || typeof actionTime !== 'number') return undefined;
  return { buyTime, actionTime, fpShowed: fpShowed ? 1 : 0 };
}
