import { EVENTS } from '../../../boot/base/events.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { host } from '../../../engine/host.ts';
import { getChildType, getParentType } from '../../../framework/core/missionTypes.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { openRewards } from '../../../framework/rewards/openRewards.ts';
import { RewardsConfig } from '../../../framework/rewards/RewardsConfig.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import { Game } from '../../../levels/Game.ts';
import { SLOT_MAIN } from '../../../levels/slots.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import type { PurchaseRecord } from '../../monetisation/payments/purchaseCodes.ts';
import { Product } from '../../shop/Product.ts';
import { hasRoom } from '../hasRoom.ts';
import type { Mission } from '../Mission.ts';
import type { OfferRecord } from './offerRecords.ts';

/** A hero whose journey ended while he was being paid for can go nowhere: the same money brings what it does at home. */
function findReward({ mission, product, reward }: OfferRecord): RewardMap {
  const isLate = product && 'units' in reward && !mirvane.missionManager.findRunningMission(mission);
  return isLate ? RewardsConfig.PeriodicPack : reward;
}

/** A pack that can be bought while its mission runs. */
export class Offer {
  /** The window that sells it closes. */
  onBought: () => void = () => {};

  constructor(readonly record: OfferRecord) {}

  private findMission(): Mission | undefined {
    return mirvane.missionManager.findByType(this.record.mission);
  }

  getPriceText(): string {
    const { product, price } = this.record;
    return product ? (Product.Create(product)?.getCurrentPrice() ?? '') : `$$${price}`;
  }

  getTimeLeft(): number {
    return this.findMission()?.getTimeLeft() ?? 0;
  }

  /** Whether it belongs to the world that is shown. */
  hasProperMission(): boolean {
    const { mission } = this.record;
    const { missions, travelBook } = mirvane;
    const owner = missions.get(getParentType(mission) ?? getChildType(mission));
    return owner !== undefined && owner.id === travelBook.getCurrentExpedition()?.id;
  }

  /** Nothing happens when there is no room for its units, or not enough gold. */
  buy(): void {
    const { record } = this;
    const { reward, product, price = 0, name } = record;
    const event = EVENTS.SPENT.MISSION_OFFER + name;
    if (!this.findMission()?.keepsSelling()) {
      this.onBought();
      return;
    }
    if (!hasRoom(reward)) return;
    if (product) {
      const pack = Product.Create(product);
      if (!pack) return;
      pack.findReward = () => findReward(record);
      // Several offers sell the same product.
      pack.content = record.type;
      pack.buy((isBought) => {
        if (!isBought) return;
        logEvent(event);
        this.complete();
      });
    } else if (mirvane.user.spendHard(event, price)) {
      openRewards(reward);
      this.complete();
    }
  }

  private complete(): void {
    const { type } = this.record;
    DataLoader.save(DataLoaderTypes.OFFER_PURCHASE_TIME + type, host.now());
    this.findMission()?.logic?.offerBought?.();
    mirvane.offerManager.refreshOffer(type);
    this.onBought();
  }

  // ---- what was paid for and comes late

  /** What was in the pack. Units of another board go there at once. */
  static GetRestoreReward(_product: unknown, { content }: PurchaseRecord = {}): RewardMap | undefined {
    const offer = mirvane.offerManager.getRecord(Number(content));
    if (!offer) return undefined;
    const { unit = [], units = unit, ...others } = findReward(offer);
    const families = Game.currentGame?.level?.episode.families;
    const all = [units].flat() as UnitReference[];
    const here = all.filter(({ code }) => families?.has(code));
    const elsewhere = all.filter((each) => !here.includes(each));
    const slot = mirvane.missions.get(offer.mission)?.slot ?? SLOT_MAIN;
    if (elsewhere.length > 0) mirvane.pockets[slot]!.addUnits(elsewhere);
    const reward = here.length > 0 ? { ...others, units: here } : others;
    return Object.keys(reward).length > 0 ? reward : undefined;
  }

  static OnRestoreSuccess(_product: unknown, { content }: PurchaseRecord = {}): void {
    mirvane.offerManager.refreshOffer(Number(content));
  }
}
