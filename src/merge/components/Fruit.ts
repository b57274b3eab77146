/*
 * Makes a unit bear crops in a cycle that hangs on one stored moment, sinceLastHarvest. ripen
 * waits until harvestDuration has passed since then, makeReady puts the crop on the unit, and
 * picking it calls restartGrowth, which sets the moment anew and waits again. The same moment
 * seeds the random draw, so it has to be right before a crop is listed. Speeding up, paying with
 * energy and finishing a building go straight to makeReady.
 */
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { Random } from '../../framework/core/Random.ts';
import { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import type { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { PrizeUnit, Prizes as ShownPrizes, UnitRecord } from '../../map2d/UnitRecord.ts';
import { type Goods, shownGoods } from '../../map2d/unit/goods.ts';
import { mirvane } from '../../mirvane.ts';
import type { FruitData } from '../../units/families/StageRecord.ts';
import type { PrizeSpec } from '../../units/prizes/PrizeSpec.ts';
import { Prizes } from '../../units/prizes/Prizes.ts';
import type { Merge } from '../game/Merge.ts';
import { Breakable } from './Breakable.ts';
import type { Component } from './Component.ts';
import { keepDrawn, readDrawn } from './drawnPrizes.ts';
import { gameOf } from './gameOf.ts';
import { BEGINNER_TIMEOUT } from './MakesOrder.ts';
import { pastTime } from './pastTime.ts';
import { shownPrizes } from './shownPrizes.ts';
import type { UnitInfo } from './UnitInfo.ts';

const HARVESTED_EXP = 3;
/** A new building is admired before it gives anything. */
const FINISH_BUILD = 2000;
/** Fruit of these types ripens during lessons as ever. */
const HERO_FOOD = ['drfruit', 'seafruit'];
/** Bushes name their ripe fruit, and coins can buy it. */
const BUSHES = ['fruit', 'seafruit'];
const RIPE_STAGE = 4;

/** Bears a crop again and again: bushes, magic plants, castles. */
export class Fruit implements Component {
  readonly kind = 'Fruit';
  /** A new plant was never picked, so it is ripe. */
  readonly sinceLastHarvest: PastMoment;
  readonly harvestDuration: number;
  private readonly data: FruitData;
  private timeout: LongTimeout | undefined;
  private finishBuildAnimation = false;
  /** The crop that was seen before the game was left, until it is seen again. */
  private drawn: readonly PrizeUnit[] | undefined;

  constructor(
    private readonly unit: Unit,
    record: UnitRecord,
  ) {
    const { fruit, magicplant } = unit.getData();
    this.data = fruit!;
    this.harvestDuration = parseInterval(this.data.duration);
    // Magic plants may have their moment under another key, which is read only when the usual one
    // is absent.
    const stored = record.sinceLastHarvest ?? (magicplant && record.lastHarvested);
    // With this game mode a plant without a stored moment counts as picked just now and has to
    // grow first.
    const isUnripe = stored === undefined && mirvane.gameModes?.initFruitWithoutPrizes;
    this.sinceLastHarvest = pastTime(unit, isUnripe ? host.now() : stored);
    this.drawn = readDrawn(record);
    // Set before the return below, so that a building which is finished later also starts to grow
    // again after its first crop is picked.
    unit.onPrizeHarvested = () => this.restartGrowth();
    if (!unit.isBuilt() || !Breakable.IsIntact(unit)) return;
    const isLesson = unit.game.tutorial.isActive() && !HERO_FOOD.includes(unit.getType() ?? '');
    // During a lesson the crop comes after a fixed delay, whatever the stored moment says.
    if (isLesson) this.timeout = new LongTimeout(() => this.makeReady(), BEGINNER_TIMEOUT);
    else this.ripen();
  }

  onStartGrowth(): void {}
  onCompleteGrowth(): void {}

  save(record: UnitRecord): void {
    record.sinceLastHarvest = this.sinceLastHarvest.time;
    // drawn is still set if the game is saved before makeReady has shown the stored crop, so it is
    // handed on here.
    keepDrawn(this.unit, record, this.drawn);
  }

  destructor(): void {
    this.timeout?.remove();
  }

  timeToReady(): number {
    return this.sinceLastHarvest.getLeft(this.harvestDuration);
  }

  isGrowing(): boolean {
    return this.timeToReady() > 0;
  }

  private ripen(): void {
    this.timeout?.remove();
    this.timeout = this.sinceLastHarvest.wait(this.harvestDuration, () => this.makeReady());
  }

  makeReady(): void {
    // A crop that comes early gets a moment that fits it. If it takes three hours and is hurried
    // after one, the picking is moved back to three hours ago. Otherwise isGrowing would stay true
    // beside a ripe crop, and the record would say the same.
    if (this.isGrowing()) this.sinceLastHarvest.time = host.now() - this.harvestDuration;
    this.timeout?.remove();
    // A crop kept from the last session goes before a new draw and is used once; the next one is
    // drawn afresh.
    const crop = this.drawn ?? this.listPrize();
    this.drawn = undefined;
    this.unit.setPrizes(crop, this.data.exp ?? HARVESTED_EXP);
    this.onCompleteGrowth();
    this.planPush();
  }

  private planPush(): void {
    const { localPush } = this.data;
    // A plant that is ripe from the start asks while it is being made: the game may have no reminders yet.
    const { pushes } = this.unit.game as Partial<Merge>;
    if (localPush) pushes?.updateFruits(localPush);
  }

  private restartGrowth(): void {
    const { unit } = this;
    // The moment comes first: ripen counts from it and save writes it.
    this.sinceLastHarvest.time = host.now();
    this.ripen();
    unit.save();
    this.onStartGrowth();
    this.planPush();
    unit.prizeHarvested();
  }

  buildingComplete(): void {
    this.finishBuildAnimation = true;
    this.unit.game.counter.setTimeout(() => {
      // The flag goes down before makeReady, as getInfo returns nothing while it is up.
      this.finishBuildAnimation = false;
      this.makeReady();
    }, FINISH_BUILD);
  }

  /** A crop stays the same until it is picked, also over a restart. */
  listPrize(): ShownPrizes {
    // Seeding has to come before getPrizeSpec, which may itself draw the amount for a castle.
    this.unit.seedRandom(this.sinceLastHarvest.time);
    return shownPrizes(Prizes.Generate(this.getPrizeSpec()));
  }

  getGoods(): Goods | undefined {
    return shownGoods(this.unit);
  }

  /** Castles give more with each level. */
  private getPrizeSpec(): PrizeSpec {
    // What a Breakable names for its present state goes before the prize in the data of the unit.
    const spec = this.unit.findComponent('Breakable')?.getPrizeData() ?? this.data.prize;
    const upgradable = this.unit.findComponent('Upgradable');
    if (!upgradable) return spec;
    // An upgradable unit uses only the first entry of its spec; an amount that is missing counts
    // as 1.
    const { units, amount = 1 } = spec[0]!;
    const drawn = typeof amount === 'number' ? amount : Random.random(...amount);
    // The amount grows with the root of the level: a draw of 5 stays 5 at level 1, becomes 7 at
    // level 2 (7.07 rounded) and 10 at level 4.
    return [{ units, amount: Math.round(drawn * Math.sqrt(upgradable.level)) }];
  }

  getInfo(): UnitInfo | undefined {
    if (this.finishBuildAnimation) return undefined;
    const { unit } = this;
    const { code } = unit;
    // A plant with an energy price is hurried with energy alone; the speedup button is for the
    // others.
    const { energy } = this.data;
    const isBush = BUSHES.includes(unit.getType() ?? '');
    const breakable = unit.findComponent('Breakable');
    const duration = this.timeToReady();
    const ripen = () => this.makeReady();
    return {
      title: isBush ? { code, stage: RIPE_STAGE, icon: true } : unit,
      countdown: duration,
      buttons: energy
        ? { energy: { energy, action: () => this.buyWithEnergy(energy) } }
        : { speedup: { unit, action: ripen, duration, canCoins: isBush } },
      ...(breakable && { progress: { value: breakable.value, total: breakable.getLimit() } }),
    };
  }

  private buyWithEnergy(energy: number): void {
    // The crop ripens only if useEnergy reports success.
    if (gameOf(this.unit).useEnergy(energy, this.unit)) this.makeReady();
  }
}
