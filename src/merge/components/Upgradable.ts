/*
 * Counts what is brought to a building and, once the count reaches the stages needed, raises its
 * level or replaces it with the next stage. Progress is raised and saved at once, while the
 * visible change and the level follow through timeouts, which are cleared when the component is
 * destroyed. The empty on... and open... methods do nothing by themselves and mark the moments at
 * which something can be shown.
 */
import { host, type TimerId } from '../../engine/host.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';
import type { UpgradableData } from '../../units/families/StageRecord.ts';
import { succeed } from '../game/spawning.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';
import { openAtUnit } from './openAtUnit.ts';

const BUILD_DELAY = 1500;
const LEVEL_DELAY = 500;
/** Between paying for an upgrade and seeing it. */
const UPGRADE_DELAY = 300;

/** A building that grows with what is brought to it: a site turns into its castle, a castle gains levels. */
export class Upgradable implements Component {
  readonly kind = 'Upgradable';
  level: number;
  progress: number;
  private readonly data: UpgradableData;
  private readonly timeouts = new Set<TimerId>();

  constructor(
    private readonly unit: Unit,
    record: UnitRecord,
  ) {
    this.data = unit.getData().upgradable!;
    // A missing, zero or unreadable number falls back to the default. The level must be set before
    // the progress, because firstProgress depends on it through stages.
    this.level = Number(record.level) || this.data.level;
    this.progress = Number(record.progress) || this.firstProgress;
    // The game may have been closed after the last step was saved but before the level changed;
    // the change is made up for here, once the constructor is done.
    if (this.progress >= this.stages) this.after(0, () => this.moveToNextLevel());
  }

  onBuild(): void {}
  onStartUpdateLevel(): void {}
  onUpdateLevel(): void {}
  onChangeProgress(_atOnce?: boolean): void {}
  onBeforeChangeUnit(): void {}
  openGuide(): unknown {
    return undefined;
  }
  openUpgrade(): unknown {
    return undefined;
  }

  /** The progress that leads on. */
  get stages(): number {
    // With 5 stages, 2 more by level and level 3, the goal is 5 + 2 * 3 = 11.
    const { stages, stagesByLevel = 0 } = this.data;
    return stages + stagesByLevel * this.level;
  }

  private get firstProgress(): number {
    // With a goal of 11 the count starts at 9, so two steps remain; a goal below 2 starts at 0.
    return mirvane.gameModes?.upgradeInTwoTurns ? Math.max(0, this.stages - 2) : 0;
  }

  save(record: UnitRecord): void {
    record.progress = this.progress;
    record.level = this.level;
  }

  destructor(): void {
    for (const timeout of this.timeouts) host.clearTimeout(timeout);
  }

  private after(milliseconds: number, callback: () => void): void {
    const timeout = host.setTimeout(() => {
      this.timeouts.delete(timeout);
      callback();
    }, milliseconds);
    this.timeouts.add(timeout);
  }

  /** Its owner brings harvested goods instead of units. */
  isBuilding(): boolean {
    return this.data.resources !== undefined;
  }

  isFactory(): boolean {
    return this.unit.findComponent('Factory') !== undefined;
  }

  /** Who wants to know how a castle grows sees it in pictures; a building of the farm has a price. */
  handleClick(): boolean {
    if (this.isBuilding() ? this.isFactory() : !this.data.moveToNextStage) return false;
    const { unit } = this;
    unit.squeeze();
    if (!this.isBuilding()) unit.playZoomSound(`${unit.code}_castle`);
    this.openWindow();
    return true;
  }

  openWindow(): void {
    const focus = this.isBuilding() ? 'UpgradeBuildingWindow' : 'CastleWindow';
    openAtUnit(this.unit, { focus }, () => (this.isBuilding() ? this.openUpgrade() : this.openGuide()));
  }

  canCollect(stage: number): boolean {
    const { unit } = this;
    // A full count takes nothing more, which also covers the delay before the level changes.
    if (stage !== this.data.collectedStage || this.progress >= this.stages) return false;
    if (unit.isBuilt()) return true;
    unit.game.centerHint.create({
      text: 'cantCollectBuilding',
      target: mirvane.unitsLibrary.getUnitName(unit),
    });
    return false;
  }

  /** It counts at once, and is seen after the delay. */
  incProgress(delay: number): void {
    const progress = ++this.progress;
    this.unit.save();
    this.after(delay, () => {
      this.onChangeProgress();
      // Each callback compares the count of its own step. If steps 4 and 5 of 5 come quickly, only
      // the fifth starts the level change, so it happens once.
      if (progress !== this.stages) return;
      this.onStartUpdateLevel();
      this.after(LEVEL_DELAY, () => this.moveToNextLevel());
    });
  }

  upgrade(): void {
    const { resources } = this.data;
    if (resources && gameOf(this.unit).harvested.takeList(resources)) this.incProgress(UPGRADE_DELAY);
  }

  moveToNextLevel(): void {
    const { unit } = this;
    const { code, stage } = unit;
    if (this.data.moveToNextStage) {
      this.onBeforeChangeUnit();
      succeed(gameOf(unit), unit, { code, stage: stage + 1, unbuilt: true });
      return;
    }
    this.level++;
    // Read after the level has gone up, since the new level can have a higher goal.
    this.progress = this.firstProgress;
    this.onUpdateLevel();
    this.onChangeProgress(true);
    unit.save();
  }

  buildingComplete(): void {
    this.after(BUILD_DELAY, () => this.onBuild());
  }
}
