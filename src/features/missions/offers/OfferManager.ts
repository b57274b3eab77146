/*
 * Decides for each offer record whether the player can have it now, and keeps an `Offer` and a
 * side bar icon for those he can. Others report what has changed, such as a mission, a hero, the
 * fog or a purchase, and the records concerned are checked again by `refresh`. Nothing is
 * available before `initialize` is called.
 */
import { host } from '../../../engine/host.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { getChildType, type MissionType, readMissionType } from '../../../framework/core/missionTypes.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { loadPastTime } from '../../../framework/core/storage/loadPastTime.ts';
import { Game } from '../../../levels/Game.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { OfferIcon } from '../icons/OfferIcon.ts';
import { Offer } from './Offer.ts';
import { listOffers, type OfferRecord } from './offerRecords.ts';

/** Keeps the offers that the player can have now, each with its icon. */
export class OfferManager {
  /**
   * In a game of another type the list is empty, and so every refresh and search below finds
   * nothing.
   */
  private readonly records = mirvane.config.type === 'merge' ? listOffers() : [];
  /**
   * Held by the type of the record. An offer is in here exactly as long as `refresh` has found it
   * available.
   */
  private readonly offers = new Map<number, Offer>();
  private inited = false;

  /** Until everything has started there are none. */
  initialize(): void {
    // Must be set before the refresh, which would otherwise find no offer available.
    this.inited = true;
    this.refreshAll();
  }

  getRecord(type: number): OfferRecord | undefined {
    return this.records.find((record) => record.type === type);
  }

  // ---- something has changed

  refreshAll(): void {
    for (const record of this.records) this.refresh(record);
  }

  refreshOffer(type: number): void {
    const record = this.getRecord(type);
    if (record) this.refresh(record);
  }

  refreshByMission(type: MissionType): void {
    const record = this.findByMission(type);
    if (record) this.refresh(record);
  }

  refreshByHero({ code, stage }: UnitReference): void {
    // The very stage counts: another stage of the same unit changes nothing.
    for (const record of this.records)
      if (record.hero?.code === code && record.hero.stage === stage) this.refresh(record);
  }

  refreshByFog(fog: string): void {
    for (const record of this.records) if (record.fog === fog) this.refresh(record);
  }

  /** Its icon is pointed out once more. */
  clearForceByMission(type: MissionType): void {
    const force = this.findByMission(type)?.force;
    // Compared with `undefined`, so that a force numbered 0 is cleared too.
    if (force !== undefined) mirvane.forces.clearForce(force);
  }

  private findByMission(type: MissionType): OfferRecord | undefined {
    const wanted = readMissionType(type) ?? '';
    const find = (mission: MissionType) => this.records.find((record) => record.mission === mission);
    // A record for the mission inside its parent comes first, then one for the mission alone: for
    // '44_32' that is '44_32', then 44.
    return find(wanted) ?? find(getChildType(wanted));
  }

  private refresh(record: OfferRecord): void {
    const offer = this.offers.get(record.type);
    const isAvailable = this.isOfferAvailable(record);
    // Nothing has changed, so the offer and its icon stay the same objects. This makes it harmless
    // to refresh too often.
    if (isAvailable === (offer !== undefined)) return;
    if (offer) {
      this.offers.delete(record.type);
      OfferIcon.remove(offer);
    } else {
      const added = new Offer(record);
      this.offers.set(record.type, added);
      mirvane.sideBar.addTemporaryIcon(new OfferIcon(added));
    }
  }

  // ---- what there is

  findOffer({ product, mission }: { product?: string; mission?: MissionType }): Offer | undefined {
    // Goes by the order of the records, not by the order in which the offers appeared, so the same
    // one is found each time.
    const held = this.records.flatMap(({ type }) => this.offers.get(type) ?? []);
    const wanted = mission === undefined ? [] : [readMissionType(mission), getChildType(mission)];
    return held.find(
      ({ record }) =>
        (product === undefined || record.product === product) &&
        (mission === undefined || wanted.includes(record.mission)),
    );
  }

  private isOfferAvailable(record: OfferRecord): boolean {
    const { mission: type, hero, product, fog, cooldown, debugMode, sellsCoins } = record;
    const { config, flags, missionManager, missions, payments, travelBook, unitsLibrary } = mirvane;
    const mission = this.inited ? missionManager.findByType(type) : undefined;
    if (!mission || mission.isCompleted()) return false;
    // A mission with an id sells only while its own page is open; without an id the page does not
    // matter.
    const page = missions.get(type)?.id;
    return (
      !(debugMode && !config.debugMode) &&
      !(sellsCoins && flags.softCurrencyRealProduct) &&
      !(hero && unitsLibrary.isOpened(hero)) &&
      !(product && (!payments.isProductExists(product) || flags.videoAdsMainMonetization)) &&
      (page === undefined || travelBook.getCurrentPage().id === page) &&
      (!fog || !!Game.currentGame?.fogs.isOpened(fog)) &&
      !(cooldown && isRecent(record.type, parseInterval(cooldown)))
    );
  }
}

/** Whether it was bought less than this time ago. */
function isRecent(type: number, time: number): boolean {
  // The last moment still counts: with a cooldown of two hours, an offer bought at 10:00 is held
  // back up to and including 12:00.
  return loadPastTime(DataLoaderTypes.OFFER_PURCHASE_TIME + type) + time >= host.now();
}
