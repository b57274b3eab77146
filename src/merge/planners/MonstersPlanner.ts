import type { Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { Step } from '../../framework/core/ActionPlayer.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import { Random } from '../../framework/core/Random.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import type { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { MergeAdvice } from '../advice/MergeAdvice.ts';
import { CLICK_UNIT } from '../game/events.ts';
import { isBoardEdited } from '../game/isBoardEdited.ts';
import type { Merge } from '../game/Merge.ts';

const SMALL_TIMEOUT = parseInterval('1 second');
/** Whoever was away for longer finds all their places taken. */
const RESET_TIMEOUT = parseInterval('1 hour');
/** The pauses between one monster and the next; the last one stays. */
const BETWEEN_TIMEOUTS = [
  ...Array<string>(3).fill('20 minutes'),
  ...Array<string>(4).fill('30 minutes'),
  '1 hour',
].map((pause) => parseInterval(pause));
/** The player looks at each that rises. */
const LOOK = 2000;
const TRIGGER_DELAY = 100;
/** So many come for those who pay. */
const CALLED = 3;

/** What rises during which feast; the first one comes with a story. */
const MONSTERS: Readonly<Record<string, { mission: number; units: readonly UnitReference[] }>> = {
  kraken: {
    mission: missionTypes.TYPE_KRAKENFEAST,
    units: [0, 1, 2].map((stage) => ({ code: 'kraken', stage })),
  },
};

/** During their feast monsters rise at their places, and others follow those that were beaten. */
export class MonstersPlanner {
  /** So many are to rise as soon as there is room and the player has a moment. */
  fresh = 0;
  /** From when the pause counts, and which one it is. */
  private readonly spawnTime = new PastMoment();
  private spawnOrder = 0;
  /** The last of them comes with a story. */
  private needStory = false;
  private planTimeout: LongTimeout | undefined;

  constructor(private readonly game: Merge) {}

  start(): void {
    if (isBoardEdited() || !this.getCurrentMonster() || !this.game.map.regions.monsters) return;
    this.load();
    if (this.spawnTime.getLeft(RESET_TIMEOUT) === 0) this.spawnToAllSlots();
    else this.planNext();
  }

  destructor(): void {
    this.clearPlanTimeout();
  }

  private clearPlanTimeout(): void {
    this.planTimeout?.remove();
    this.planTimeout = undefined;
  }

  getCurrentMonster(): string | undefined {
    return Object.keys(MONSTERS).find((monster) =>
      mirvane.missionManager.findRunningMission(MONSTERS[monster]!.mission),
    );
  }

  private isSlot({ x, y }: Partial<Point>): boolean {
    return (this.game.map.regions.monsters?.positions ?? []).some((slot) => slot.x === x && slot.y === y);
  }

  /** Nobody would see one under fog. */
  getFreeSlots(): Point[] {
    const { map } = this.game;
    const slots = map.regions.monsters?.positions ?? [];
    return slots.filter(({ x, y }) => !map.getUnitWithHead(x, y) && !map.getFog(x, y));
  }

  /** The places that are left when all who wait have risen. */
  private countRoom(): number {
    return this.getFreeSlots().length - this.fresh;
  }

  // ---- the record

  private load(): void {
    const stored = DataLoader.load(DataLoaderTypes.MONSTER_PLANNER);
    const { fresh, time, order, story } = (stored ?? {}) as Record<string, unknown>;
    this.fresh = Math.max(0, Math.floor(Number(fresh)) || 0);
    this.spawnOrder = Math.max(0, Math.floor(Number(order)) || 0);
    this.spawnTime.time = Number(time) || host.now();
    this.needStory = Boolean(story);
    this.save();
  }

  private save(): void {
    const { fresh, needStory, spawnOrder: order } = this;
    const { time } = this.spawnTime;
    const story = needStory ? 1 : undefined;
    DataLoader.save(DataLoaderTypes.MONSTER_PLANNER, { fresh, time, order, story });
  }

  // ---- planning

  private planNext(): void {
    this.clearPlanTimeout();
    if (this.countRoom() <= 0) return;
    const pause = BETWEEN_TIMEOUTS[this.spawnOrder] ?? BETWEEN_TIMEOUTS.at(-1)!;
    const soon = host.now() + SMALL_TIMEOUT - this.spawnTime.time;
    this.planTimeout = this.spawnTime.wait(Math.max(pause, soon), () => {
      this.planTimeout = undefined;
      if (this.countRoom() > 0) this.spawnMonsters(1);
    });
  }

  private spawnMonsters(amount: number): void {
    this.fresh += amount;
    this.save();
    this.game.counter.trigger(TRIGGER_DELAY);
  }

  spawnToAllSlots(needStory = false): void {
    this.clearPlanTimeout();
    if (this.getFreeSlots().length === 0) return;
    this.needStory ||= needStory;
    this.beginAnew(Math.max(0, this.countRoom()));
  }

  /** Those that were paid for come even when all places are taken: they wait for the next free ones. */
  callMonsters(): void {
    // On a journey nobody has read yet how many wait at home.
    if (!this.game.map.regions.monsters) this.load();
    this.clearPlanTimeout();
    this.beginAnew(CALLED);
  }

  private beginAnew(amount: number): void {
    this.spawnOrder = 0;
    this.spawnTime.time = host.now();
    this.spawnMonsters(amount);
  }

  onDieMonster(): void {
    if (this.fresh > 0) this.game.counter.trigger(TRIGGER_DELAY);
    if (this.planTimeout) return;
    this.spawnTime.time = host.now();
    this.spawnOrder = 0;
    this.save();
    this.planNext();
  }

  /** The feast is over. */
  stop(): void {
    this.clearPlanTimeout();
    this.removeWrongMonsters();
  }

  removeWrongMonsters(): void {
    const current = this.getCurrentMonster();
    for (const unit of this.game.map.listAvailableUnits((each) => each.getData().monster !== undefined))
      if (unit.getData().monster !== current || !this.isSlot(unit)) unit.findComponent('Monster')?.leave();
  }

  // ---- rising

  processFresh(): void {
    const { game, fresh } = this;
    const { meta } = mirvane;
    if (fresh === 0 || meta.isFocused() || game.map.dragging) return;
    const monster = this.getCurrentMonster();
    if (!monster) {
      this.fresh = 0;
      this.needStory = false;
      this.save();
      return;
    }
    const slots = Random.shuffle(this.getFreeSlots()).slice(0, fresh);
    if (slots.length === 0) return;
    const { units } = MONSTERS[monster]!;
    const hasStory = this.needStory;
    const steps = slots.map((slot, index) => {
      const isLast = index === slots.length - 1;
      if (isLast && hasStory) return this.tellStory(slot, units[0]!);
      return this.showRising(slot, Random.choose(units)!, isLast);
    });
    this.spawnTime.time = host.now();
    this.spawnOrder++;
    this.save();
    // The feast may end while they rise.
    const whileItLasts = (step: Step) => (next: () => void) =>
      this.getCurrentMonster() === monster ? step(next) : next();
    meta.displayIfFree({ focus: 'SpawnMonsters', actions: steps.flat().map(whileItLasts) });
    this.planNext();
  }

  /** Each is written down as it rises: if the page closes, the others still come. */
  private place(slot: Point, unit: UnitReference, delay?: number): Unit {
    const monster = new Unit({ ...unit }, this.game);
    monster.findComponent('Monster')!.spawn(slot, delay);
    this.fresh--;
    this.save();
    return monster;
  }

  private showRising(slot: Point, unit: UnitReference, isLast: boolean): Step[] {
    const { game } = this;
    const { advice } = game;
    return [
      (next) => {
        game.scrollToUnit(slot);
        game.counter.setTimeout(next, game.getScrollTotalTime());
      },
      (next) => {
        this.place(slot, unit);
        game.counter.setTimeout(next, LOOK);
      },
      (next) => {
        if (!isLast) return next();
        advice.setLogic(CLICK_UNIT, { cells: [slot] });
        advice.startHintOnce();
        game.counter.setTimeout(next, MergeAdvice.ONE_ITERATION_DURATION);
      },
    ];
  }

  private tellStory(slot: Point, unit: UnitReference): Step[] {
    const { unitStories, wands } = this.game;
    return [
      (next) => {
        const monster = this.place(slot, unit, LOOK / 1000);
        const story = unitStories.findStory(monster.getKey());
        const price = monster.findComponent('Mineable')?.getTask()?.wands ?? 0;
        const tutorial = price <= wands ? unitStories.getTutorial(story?.id) : undefined;
        // Whoever has not heard it to the end hears it with the next one.
        const onTold = () => {
          this.needStory = false;
          this.save();
        };
        unitStories.showUnitStory(next, story?.dialogue, { unit: monster, tutorial, delay: LOOK, onTold });
      },
    ];
  }
}
