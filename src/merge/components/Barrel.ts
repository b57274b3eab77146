/*
 * Lets the player watch an advert for one of several gifts and keeps what he earned until he takes
 * it. A tap asks for a window; the gift chosen from listItems goes through showItemAds to
 * awardItem, which hands it to both the barrel and its unit. From then on the unit shows the gift
 * itself, and harvesting it ends in remove. getSaveData and restorePrizes carry a gift not yet
 * taken over a reload, as unit keys.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { frame } from '../../boot/resources/links.ts';
import { host } from '../../engine/host.ts';
import { ONE_HOUR } from '../../engine/util/intervals.ts';
import { Random } from '../../framework/core/Random.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { GetKey, ParseKey } from '../../map2d/unitKeys.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { PrizeItem } from '../../units/prizes/PrizeSpec.ts';
import { Prizes } from '../../units/prizes/Prizes.ts';
import type { Component } from './Component.ts';
import { GuestAdvert } from './GuestAdvert.ts';
import { openAtUnit } from './openAtUnit.ts';

/** One of each pair is on offer. */
const ITEMS: readonly (readonly PrizeItem[])[] = [
  [
    { units: [{ code: 'sacks', stage: 0 }], amount: 1 },
    { units: [{ currentType: 'fruit', stage: 4 }], amount: 3 },
  ],
  [
    { units: [{ currentType: 'hero', stage: 1 }], amount: 2 },
    { units: [{ currentType: 'resource', stage: 1 }], amount: 3 },
  ],
  [
    { units: [{ code: 'wands', stage: 0 }], amount: 1 },
    { units: [{ code: 'worker', stage: 0 }], amount: 2 },
  ],
];

/** Drifts ashore with three gifts, of which an advert pays for one. */
export class Barrel implements Component {
  readonly kind = 'Barrel';
  /** What the player has earned and not taken yet. */
  prizes: readonly UnitReference[] | undefined;
  readonly advert = new GuestAdvert();

  constructor(readonly unit: Unit) {
    // The advert icon goes to the unit only: prizes stays undefined here, so handlePrizes still
    // offers the window.
    unit.setPrizes({ sprite: frame('buttons', 'ad_icon_png') });
    unit.onPrizeHarvested = () => this.remove();
    unit.onPrizeNotHarvested = () => this.updatePrizes();
  }

  onSpawn(): void {}
  onDestruction(): void {
    this.unit.onDestruction();
  }
  openWindow(): unknown {
    return undefined;
  }
  // The planner of barrels puts functions of its own in place of these.
  onRemove(): void {}
  onReward(): void {}
  onPrizeChanged(): void {}

  handlePrizes(): boolean {
    // A gift already earned turns the tap down, so the window can't lead to an advert that
    // replaces it.
    if (this.prizes) return false;
    const controls = ['MenuBarGoldItem', 'MenuBarCoinsItem'];
    openAtUnit(this.unit, { focus: 'BarrelAdsOpen', controls }, () => this.openWindow());
    return true;
  }

  /** The same for an hour, whoever looks. */
  listItems(): UnitReference[][] {
    // Rounding puts the change on the half hour: 10.4 hours give 10, 10.5 give 11. Stage and hour
    // together are the seed, so two barrels of one stage offer the same.
    const hour = Math.round(host.now() / ONE_HOUR);
    return Random.drawnFrom(`${this.unit.stage}${hour}`, () =>
      ITEMS.map((choices) => Random.choose(choices)!).map((item) =>
        Prizes.Generate([item]).filter((prize) => 'code' in prize),
      ),
    );
  }

  showItemAds(units: readonly UnitReference[], done: () => void): void {
    this.advert.play(EVENTS.ADS.BARREL, () => {
      this.awardItem(units);
      done();
    });
  }

  private awardItem(units: readonly UnitReference[]): void {
    mirvane.adsLimits.watch('BARREL');
    this.setPrizes(units);
    this.onReward();
  }

  private setPrizes(units: readonly UnitReference[]): void {
    this.prizes = units;
    this.unit.setPrizes(units);
  }

  private updatePrizes(): void {
    const { prizes } = this.unit;
    // The unit may hold the icon instead of a list; only a list is copied back, so that what is
    // left over gets saved.
    if (Array.isArray(prizes)) this.prizes = [...prizes];
    this.onPrizeChanged();
  }

  restorePrizes(keys: readonly string[]): void {
    const units = keys.flatMap((key) => {
      // A key that can't be parsed, or whose stage the families don't know, is dropped. If none
      // remains, the advert icon stays.
      const { code = '', stage } = ParseKey(key) ?? {};
      return typeof stage === 'number' && mirvane.families.getStage(code, stage) ? [{ code, stage }] : [];
    });
    if (units.length > 0) this.setPrizes(units);
  }

  getSaveData(): { stage: number; prizes: string[] | undefined } {
    return { stage: this.unit.stage, prizes: this.prizes?.map(GetKey) };
  }

  remove(): void {
    // Cleared first, so that getSaveData has no gift to store from here on.
    this.prizes = undefined;
    this.unit.remove(true);
    this.onDestruction();
    this.onRemove();
  }
}
