import { url } from '../../boot/resources/links.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import { gameEvent, PRIZE_HARVESTED } from '../../map2d/gameEvents.ts';
import { RADIUS_BIG } from '../../map2d/search/findEmptySlot.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { type Goods, leaveBehind } from '../../map2d/unit/goods.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { listPrize } from '../../units/prizes/chests/chestPrizes.ts';
import { CLICK_UNIT, OPENCHEST, SPAWN } from '../game/events.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';
import { readUnits } from './knownUnits.ts';
import { openAtUnit } from './openAtUnit.ts';

/** More energy than this makes a larger star. */
const ENERGY_CLASSES = [5, 15];
const ENERGY_SCALE = 0.8;
/** Milliseconds in which the player sees it answer the tap. */
const WINDOW_DELAY = 300;

/** A tap opens it, and what was in it lies around. */
export class Chest implements Component {
  readonly kind = 'Chest';
  /** Earned with an advert, and added to what is in it. */
  private extraPrizes: readonly UnitReference[];

  constructor(
    readonly unit: Unit,
    { extraPrizes }: UnitRecord,
  ) {
    this.extraPrizes = readUnits(extraPrizes);
  }

  save(record: UnitRecord): void {
    if (this.hasExtraPrizes()) record.extraPrizes = this.extraPrizes;
  }

  static AlwaysWithEnergy({ code }: UnitReference): boolean {
    return code === 'dailytaskchest';
  }

  /** The energy that such a chest brings in these days. */
  static calcEnergy(unit: UnitReference): number {
    const isTime =
      Chest.AlwaysWithEnergy(unit) || mirvane.progress.isMissionRunning(missionTypes.TYPE_CHESTTIME);
    return isTime ? (mirvane.families.getStage(unit.code, unit.stage)?.energyPrize ?? 0) : 0;
  }

  static classifyEnergy(amount: number): number {
    return 1 + ENERGY_CLASSES.filter((limit) => amount > limit).length;
  }

  /** Its picture bursts. */
  openAnimation(): void {
    this.unit.onBurst();
  }
  onShowEnergyIcon(): void {}
  onHideEnergyIcon(): void {}

  /** On the same cell it always holds the same. */
  listPrize(): UnitReference[] {
    this.unit.seedRandom();
    return listPrize(this.unit);
  }

  setExtraPrizes(prizes: UnitReference | readonly UnitReference[]): void {
    this.extraPrizes = [prizes].flat();
    this.unit.save();
  }

  hasExtraPrizes(): boolean {
    return this.extraPrizes.length > 0;
  }

  getGoods(): Goods {
    return { prizes: this.extraPrizes };
  }

  getEnergyAmount(): number {
    return this.unit.getData().energyPrize ?? 0;
  }

  /** The energy that comes with it now. */
  isEnergyAvailable(): number {
    const { unit } = this;
    return unit.isLockedUnit() ? 0 : Chest.calcEnergy(unit);
  }

  lockStateUpdate(): void {
    if (this.isEnergyAvailable()) this.onShowEnergyIcon();
    else this.onHideEnergyIcon();
  }

  handleClick(): boolean {
    const { unit } = this;
    unit.squeeze();
    mirvane.audio.playSound(url('main', 'coins_fly_finish_effect'));
    if (mirvane.gameModes?.skipOpenChestWindow) {
      this.unpack();
      return true;
    }
    const options = {
      focus: 'openChestWindow',
      delay: WINDOW_DELAY,
      lessonSteps: [OPENCHEST, CLICK_UNIT, SPAWN],
    };
    openAtUnit(unit, options, () => gameOf(unit).windows.openChest(this));
    return true;
  }

  /** The player wants to have it open. */
  unpack(): void {
    if (this.open()) gameEvent(OPENCHEST, { affected: this.unit });
  }

  /** Answers whether there was room for everything. */
  open(): boolean {
    const { unit } = this;
    const game = gameOf(unit);
    const prizes = this.listPrize();
    const units = [...this.extraPrizes, ...prizes];
    const left = units.length - game.map.countEmptySlots() - 1;
    if (left > 0) {
      game.centerHint.create({ text: 'Spawn.nospace', left });
      return false;
    }
    const energy = this.isEnergyAvailable();
    unit.remove(true);
    leaveBehind(unit, units, { radius: RADIUS_BIG });
    if (energy)
      game.addReward('energy', energy, unit, {
        beginScale: ENERGY_SCALE,
        withoutDelta: true,
        event: 'chest_energy',
      });
    this.openAnimation();
    gameEvent(PRIZE_HARVESTED, { affected: unit, prizes });
    return true;
  }
}
