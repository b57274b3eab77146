/*
 * Runs a field through sowing, growing and reaping. Its state is not stored but derived from two
 * fields: without a recipe it is empty, with a recipe and a time it grows, and with a recipe alone
 * it is ripe. plant sets both, update drops the time once nothing is left, and harvest drops the
 * recipe. The panel gets its actions from getInfo, and canAcceptAction and acceptAction answer for
 * them.
 */
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import { gameEvent } from '../../map2d/gameEvents.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { boardViews } from '../../map2d/view/boardViews.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { FIELD_HARVEST, FIELD_PLANT } from '../game/events.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';
import { pastTime } from './pastTime.ts';
import { ACTION_HARVEST, ACTION_PLANT, type UnitAction, type UnitInfo } from './UnitInfo.ts';

/** Milliseconds. */
const HINT_DELAY = 1500;

interface Crop {
  prize: UnitReference;
  /** Milliseconds. */
  duration: number;
  /** The block of fog behind which the player finds it. */
  fog: string;
}

const crop = (code: string, duration: string, fog: string): Crop => ({
  prize: { code, stage: 0 },
  duration: parseInterval(duration),
  fog,
});

/** The player sows one of the crops that he has found, and reaps it. */
export class FieldComponent implements Component {
  readonly kind = 'FieldComponent';
  static readonly STATE_EMPTY = 0;
  static readonly STATE_EARLY_GROWING = 1;
  static readonly STATE_LATE_GROWING = 2;
  static readonly STATE_READY = 3;
  /** Stored boards name a crop by its position. */
  static readonly RECIPES: readonly Crop[] = [
    crop('fmwheat', '1 minute', 'fog0'),
    crop('fmcorn', '3 minute', 'fog1'),
    crop('fmcarrot', '7 minute', 'fog2'),
  ];

  recipe: Crop | undefined;
  /** When it was sown; nothing once it is ripe. */
  private time: PastMoment | undefined;
  private timeout: LongTimeout | undefined;
  private changeCropsTimeout: LongTimeout | undefined;

  constructor(
    private readonly unit: Unit,
    { fresh, recipe, time }: UnitRecord,
  ) {
    // A fresh field starts with the first crop and no time, so it is ripe at once. A record
    // without a recipe gives position -1, which finds nothing and leaves the field empty.
    this.recipe = FieldComponent.RECIPES[fresh ? 0 : Number(recipe ?? -1)];
    if (this.recipe && !fresh && time) this.time = pastTime(unit, time);
    unit.onInfoOpened = () => this.showHint();
    this.update();
  }

  /**
   * These hooks do nothing here. One that is assigned to the finished object misses the update
   * that the constructor runs.
   */
  onGrowthStart(): void {}
  onHarvested(_recipe: Crop): void {}
  onUpdate(): void {}

  save(record: UnitRecord): void {
    if (!this.recipe) return;
    // indexOf compares objects, so recipe has to be an entry of RECIPES itself. A copy would be
    // stored as -1 and come back as an empty field.
    record.recipe = FieldComponent.RECIPES.indexOf(this.recipe);
    record.time = this.time?.time;
  }

  destructor(): void {
    this.timeout?.remove();
    this.changeCropsTimeout?.remove();
  }

  getTimeLeft(): number {
    const { recipe, time } = this;
    return (recipe && time?.getLeft(recipe.duration)) ?? 0;
  }

  getState(): number {
    const { recipe, time } = this;
    if (!recipe) return FieldComponent.STATE_EMPTY;
    if (time === undefined) return FieldComponent.STATE_READY;
    // Wheat takes 60 seconds: with 31 left it is early, with exactly 30 it already counts as late.
    return this.getTimeLeft() > recipe.duration / 2
      ? FieldComponent.STATE_EARLY_GROWING
      : FieldComponent.STATE_LATE_GROWING;
  }

  isReady(): boolean {
    return this.getState() === FieldComponent.STATE_READY;
  }

  isEmpty(): boolean {
    return this.getState() === FieldComponent.STATE_EMPTY;
  }

  private update(): void {
    // Both timers go first, since update runs again after sowing, speeding up and ripening, and an
    // old timer would report a change at the wrong moment.
    this.destructor();
    if (!this.recipe) return;
    const left = this.getTimeLeft();
    if (left === 0) {
      this.time = undefined;
      this.unit.save();
      this.onUpdate();
      return;
    }
    this.timeout = this.time?.wait(this.recipe.duration, () => this.update());
    // The second timer redraws the crop at half time. Corn takes 180 seconds: with 150 left it
    // fires after 60, and with 60 left the result is negative, as the half has passed, and no
    // timer is needed.
    const half = left - this.recipe.duration / 2;
    if (half > 0) this.changeCropsTimeout = new LongTimeout(() => this.onUpdate(), half);
  }

  /** Whoever looks at the panel and does nothing is shown how it is used. */
  private showHint(): void {
    if (!this.isEmpty() && !this.isReady()) return;
    gameOf(this.unit).advice.startInactiveHint({ logic: FIELD_HARVEST, once: false, delay: HINT_DELAY });
  }

  private isAvailable({ fog }: Crop): boolean {
    return this.unit.game.fogs.isOpened(fog);
  }

  getInfo(): UnitInfo {
    const { unit, recipe } = this;
    const duration = this.getTimeLeft();
    if (!recipe) return { actions: this.listPlantActions() };
    if (duration === 0) return { actions: [{ type: ACTION_HARVEST }] };
    return {
      title: { ...recipe.prize, icon: true },
      countdown: duration,
      buttons: { speedup: { unit, duration, action: () => this.speedup() } },
    };
  }

  /** What can be sown, and the next crop to find. */
  private listPlantActions(): UnitAction[] {
    const { RECIPES } = FieldComponent;
    // If only the first fog is open, next is 1 and the list holds wheat and a locked corn. If they
    // are all open, next is -1: the whole list is returned and no index matches, so nothing is
    // locked.
    const next = RECIPES.findIndex((recipe) => !this.isAvailable(recipe));
    return RECIPES.slice(0, next < 0 ? undefined : next + 1).map((recipe, index) => ({
      type: ACTION_PLANT,
      unit: recipe.prize,
      ...(index === next && { locked: true }),
    }));
  }

  canAcceptAction({ type }: UnitAction): boolean {
    const state = this.getState();
    return type === ACTION_PLANT
      ? state === FieldComponent.STATE_EMPTY
      : type === ACTION_HARVEST && state === FieldComponent.STATE_READY;
  }

  acceptAction({ type, unit }: UnitAction): void {
    const recipe = FieldComponent.RECIPES.find(({ prize }) => prize.code === unit?.code);
    // The fog is checked again here, but not the state of the field; that is what canAcceptAction
    // answers.
    if (type === ACTION_HARVEST) this.harvest();
    else if (recipe && this.isAvailable(recipe)) this.plant(recipe);
  }

  plant(recipe: Crop): void {
    const { unit } = this;
    this.recipe = recipe;
    // The time has to be set before save, which writes it, and before update, which counts from
    // it.
    this.time = new PastMoment(host.now());
    unit.save();
    this.update();
    boardViews.info.close();
    this.onGrowthStart();
    gameEvent(FIELD_PLANT, { unit });
  }

  speedup(): void {
    // Without a time nothing is left to wait for, so update takes the ripe branch, which also
    // saves and redraws.
    this.time = undefined;
    this.update();
  }

  harvest(): void {
    const { unit, recipe } = this;
    if (!recipe) return;
    // The recipe is cleared before saving so that the field is stored as empty. The local copy
    // still serves the count of the harvest and onHarvested.
    this.recipe = undefined;
    unit.save();
    gameOf(unit).harvested.add(recipe.prize.code, 1);
    boardViews.info.close();
    this.onHarvested(recipe);
    gameEvent(FIELD_HARVEST, { unit });
  }
}
