import type { Point } from '../../engine/geometry.ts';
import { host, type TimerId } from '../../engine/host.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { LAYER_UNITS } from '../../map2d/layers.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { SpecialOffer } from '../components/SpecialOffer.ts';
import type { Merge } from '../game/Merge.ts';

export interface PlannedOffer {
  /** One of the types of `SpecialOffer`. */
  type: number;
  /** Milliseconds. */
  delay?: number;
  /** The prize, and where it comes down; in the middle of the screen when nothing is said. */
  target: UnitReference & Partial<Point>;
}

const AFTER_MERGE = 2200;
const BETWEEN_TWO = 600;
const ADVERT_CHANCE = 0.3;

/** Keeps the offers for the board until it is at rest, and lets them drop there one by one. */
export class SpecialOfferPlanner {
  /** The last one comes first. */
  private specialOffers: PlannedOffer[] = [];
  private timeout: TimerId | undefined;
  /** Whether the plane's pictures are there. */
  canBeSeen: () => boolean = () => true;

  constructor(private readonly game: Merge) {}

  private get saveId(): string {
    return DataLoaderTypes.SPECIALOFFERS_PLANNER + this.game.level.episode.slot;
  }

  start(isNewGame: boolean): void {
    if (isNewGame) DataLoader.remove(this.saveId);
    else this.load();
  }

  destructor(): void {
    this.clearTimeout();
  }

  private clearTimeout(): void {
    host.clearTimeout(this.timeout);
    this.timeout = undefined;
  }

  private spawnAfter(milliseconds: number): void {
    this.clearTimeout();
    this.timeout = host.setTimeout(() => this.spawnLastOffer(), milliseconds);
  }

  private load(): void {
    const stored = DataLoader.load(this.saveId);
    this.specialOffers = Array.isArray(stored) ? stored.flatMap(readOffer) : [];
  }

  private save(): void {
    DataLoader.save(this.saveId, this.specialOffers);
  }

  planNext(offer: PlannedOffer): void {
    this.specialOffers.push(offer);
    this.save();
    this.spawnAfter(offer.delay ?? 0);
  }

  /** Answers whether the player will be offered a second one of the merged unit. */
  planMerged(unit: Unit): boolean {
    const { TYPE_ADS, TYPE_RUBY } = SpecialOffer;
    const isForAdvert = SpecialOffer.IsAvailable(TYPE_ADS, unit) && host.random() <= ADVERT_CHANCE;
    if (!isForAdvert && !SpecialOffer.IsAvailable(TYPE_RUBY, unit)) return false;
    const { code, stage, x, y } = unit;
    const type = isForAdvert ? TYPE_ADS : TYPE_RUBY;
    this.planNext({ type, delay: AFTER_MERGE, target: { code, stage, x, y } });
    return true;
  }

  /** The board is at rest. An offer that was planned just now still has its time. */
  spawnPending(): void {
    if (this.specialOffers.length > 0 && this.timeout === undefined) this.spawnLastOffer();
  }

  private spawnLastOffer(): void {
    this.clearTimeout();
    const { game } = this;
    if (mirvane.meta.isFocused() || game.counter.isActive() || !this.canBeSeen()) return;
    const offer = this.takeLast();
    if (!offer) return;
    this.spawn(offer);
    if (this.specialOffers.length > 0) this.spawnAfter(BETWEEN_TWO);
  }

  /** Offers for an advert wait until there is one. */
  private takeLast(): PlannedOffer | undefined {
    const hasAdvert = mirvane.rewardedAdsManager.isAvailable('rewarded');
    const offer = this.specialOffers
      .filter(({ type }) => hasAdvert || !SpecialOffer.IsForAdvert(type))
      .at(-1);
    if (!offer) return undefined;
    this.specialOffers = this.specialOffers.filter((other) => other !== offer);
    this.save();
    return offer;
  }

  private spawn({ type, target }: PlannedOffer): void {
    const { game } = this;
    const { map } = game;
    const { code, stage } = target;
    const prize = { code, stage };
    // Its hero may have come meanwhile, or its pass may be over.
    const isForPass = type === SpecialOffer.TYPE_PASS_POINTS;
    if (isForPass ? code !== game.bpPointsPlanner.getCurrentPoints() : game.needToReplaceWithCoins(prize))
      return;
    const parcel = { code: 'specialoffer', stage: SpecialOffer.IsForAdvert(type) ? 0 : 1 };
    const center = map.getScreenCenterCell() ?? map.getMapCenterCell();
    const slot = map.findEmptySlot(target.x ?? center.x, target.y ?? center.y, parcel);
    if (!slot) return;
    const unit = game.put({ ...parcel, type, prize }, slot);
    map.onAdd(LAYER_UNITS, slot.x, slot.y, unit);
    const offer = unit.findComponent('SpecialOffer')!;
    offer.start();
    offer.onAppearance();
  }
}

function readOffer(value: unknown): PlannedOffer[] {
  if (!isRecord(value) || !isRecord(value.target)) return [];
  const { type } = value;
  const target = new RecordFields(value.target);
  const code = target.text('code') ?? '';
  const stage = target.number('stage') ?? -1;
  if (!SpecialOffer.IsType(type) || !mirvane.families.getStage(code, stage)) return [];
  return [{ type, target: { code, stage, x: target.number('x'), y: target.number('y') } }];
}
