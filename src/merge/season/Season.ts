import { host } from '../../engine/host.ts';
import type { Availability } from '../../framework/core/Availables.ts';
import { openRewards } from '../../framework/rewards/openRewards.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Merge } from '../game/Merge.ts';
import type { LibraryUnit } from '../library/libraryTabs.ts';
import { UnitsLibrary } from '../library/UnitsLibrary.ts';

const AVAILABLE: Availability = { level: 5 };

const reward = (code: string, stage: number, amount = 1) => ({ unit: { code, stage, amount } });

/** For reaching each stage of the month's item. */
const REWARDS = [
  undefined,
  reward('worker', 1),
  reward('crystal', 0),
  reward('sacks', 1, 2),
  reward('worker', 2),
  reward('crystal', 1),
  reward('sacks', 2, 2),
  reward('treasure', 0),
  reward('crystal', 2),
  reward('crystal', 3),
];

/** Milliseconds in which the player sees what he has made. */
const PAUSE = 300;

/** Every month has its own thing to collect. This remembers how far the player has come with it. */
export class Season {
  /** The month that the record belongs to, from 0. */
  runningSeason = this.getCurrentSeason();
  /** The highest stage ever reached, plus one. */
  opened = 0;
  /** How many of these the player has not been shown and rewarded for yet; always the highest ones. */
  fresh = 0;

  // What the scene and its windows show.
  onApproach: (unit: Unit, next: () => void) => void = (_unit, next) => next();

  constructor(private readonly game: Merge) {}

  // ---- the month

  getCurrentSeason(): number {
    return new Date(host.now()).getMonth();
  }

  getCurrentItemCode(): string {
    return `season${this.getCurrentSeason()}`;
  }

  isRunning(): boolean {
    return (
      mirvane.user.checkAvailable(AVAILABLE) && mirvane.families.get(this.getCurrentItemCode()) !== undefined
    );
  }

  /** Milliseconds until the next month begins where the player is. */
  getTimeLeft(): number {
    if (!this.isRunning()) return 0;
    const now = new Date(host.now());
    return new Date(now.getFullYear(), now.getMonth() + 1, 1).getTime() - now.getTime();
  }

  // ---- the record

  start(): void {
    this.load(this.game.savedGame.season);
    if (this.isOver()) this.game.pocket?.addUnits(this.startSeason());
  }

  load(saved: unknown): void {
    const value = Math.max(0, Math.floor(Number(saved)) || 0);
    if (value === 0) return;
    this.runningSeason = Math.floor((value % 10_000) / 100);
    this.opened = Math.min(value % 100, REWARDS.length);
    this.fresh = Math.min(Math.floor(value / 10_000), this.opened);
  }

  save(): number | undefined {
    const { fresh, runningSeason, opened } = this;
    return opened > 0 ? 10_000 * fresh + 100 * runningSeason + opened : undefined;
  }

  /** It belongs to another month. */
  private isOver(): boolean {
    return this.runningSeason !== this.getCurrentSeason();
  }

  /** Begins anew. Answers what the player has reached in the month before and was not given yet. */
  private startSeason(): UnitReference[] {
    const owed = this.getFreshStages().flatMap((stage) => this.getReward(stage)?.unit ?? []);
    this.runningSeason = this.getCurrentSeason();
    this.opened = 0;
    this.fresh = 0;
    this.game.storeSave();
    return owed;
  }

  // ---- the collection

  getSeasonItems(): readonly LibraryUnit[] {
    return this.isRunning() ? UnitsLibrary.ListByCode(this.getCurrentItemCode()) : [];
  }

  getSeasonChests(): readonly LibraryUnit[] {
    return this.isRunning() ? UnitsLibrary.ListByCode('seasonchest') : [];
  }

  isOpened(stage: number): boolean {
    return stage < this.opened;
  }

  /** Also of what has not been reached yet. */
  isFresh(stage: number): boolean {
    return stage >= this.opened - this.fresh;
  }

  hasFresh(): boolean {
    return this.fresh > 0 && !this.isOver() && this.isRunning();
  }

  getFreshStages(): number[] {
    return Array.from({ length: this.fresh }, (_, index) => this.opened - this.fresh + index);
  }

  getReward(stage: number): { unit: UnitReference & { amount: number } } | undefined {
    return REWARDS[stage];
  }

  /** Whoever skips stages gets the rewards of all of them. */
  onUnitAvailable({ code, stage }: UnitReference): void {
    const { game } = this;
    const owed = this.isOver() ? this.startSeason() : [];
    if (owed.length > 0) openRewards({ unit: owed });
    if (code !== this.getCurrentItemCode() || this.isOpened(stage) || !this.isRunning()) return;
    // What stood on the board before is no news.
    if (game.initStageRunned) this.fresh += stage + 1 - this.opened;
    this.opened = stage + 1;
    game.storeSave();
    if (this.fresh > 0) game.counter.trigger();
  }

  // ---- news

  openWindow(): unknown {
    return this.game.windows.openSeason();
  }

  /** Leads the player to his newest piece, shows it in the collection and hands out what he gets for it. */
  processFresh(): void {
    const { meta } = mirvane;
    if (meta.isFocused() || !this.hasFresh()) return;
    meta.displayIfFree({
      focus: 'SeasonWindow',
      actions: [
        (next) => void this.game.counter.setTimeout(next, PAUSE),
        (next) => {
          const unit = this.findNewest();
          if (unit) this.onApproach(unit, next);
          else next();
        },
        (next) => meta.openWindow(next, () => this.openWindow()),
        (next) => this.giveRewards(next),
      ],
    });
  }

  private findNewest(): Unit | undefined {
    const code = this.getCurrentItemCode();
    const units = this.game.map.listAvailableUnits((unit) => unit.code === code && this.isFresh(unit.stage));
    return units.reduce<Unit | undefined>(
      (best, unit) => (best && best.stage >= unit.stage ? best : unit),
      undefined,
    );
  }

  /** A stage is no news from the moment in which its reward is given: whatever happens then, none is lost or given twice. */
  private giveRewards(done: () => void): void {
    const [stage] = this.getFreshStages();
    if (stage === undefined) {
      done();
      return;
    }
    this.fresh--;
    this.game.storeSave();
    const prize = this.getReward(stage);
    const next = () => this.giveRewards(done);
    if (prize) mirvane.meta.openWindow(next, () => openRewards(prize));
    else next();
  }
}
