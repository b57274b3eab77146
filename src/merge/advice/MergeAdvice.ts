import { late } from '../../boot/resources/lateScripts.ts';
import { runCleaners } from '../../engine/cleaners.ts';
import { director } from '../../engine/Director.ts';
import { EventEmitter } from '../../engine/EventEmitter.ts';
import type { Point } from '../../engine/geometry.ts';
import { host, type TimerId } from '../../engine/host.ts';
import type { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import { mirvane } from '../../mirvane.ts';
import type { ShopTab } from '../../units/families/names.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Merge } from '../game/Merge.ts';
import type { AdviceMove, AdviceOptions } from './AdviceMove.ts';
import type { MergeAdviceBaseLogic } from './logics/MergeAdviceBaseLogic.ts';
import { makeLogic } from './makeLogic.ts';

/** Newcomers have lessons at first. */
const hints = late(() => import('./chooseHint.ts'));

export interface HintStart {
  /** Called after two rounds. */
  callback?(): void;
  /** Milliseconds until the first one. */
  delay?: number;
}

export interface InactiveHint {
  /** How long the player has done nothing. */
  type?: 'very_short' | 'long';
  /** The event to which the move leads, in place of the engine's own choice. */
  logic?: string;
  /** Whatever the player's level; it does not end when he acts. */
  forceHint?: boolean;
  /** With false it goes on. */
  once?: boolean;
  delay?: number;
}

/** What the player comes for to the shop to which he was led. */
export interface Errand {
  tab: ShopTab;
  goods: UnitReference;
  since: PastMoment;
}

/** Up to the first level a short pause is enough, up to the last one a long pause. */
const LEVELS = { short: 5, long: 15 };

interface AdviceEvents {
  showHint: [move: AdviceMove];
  hideHint: [atOnce?: boolean];
  stopArrowHint: [atOnce: boolean];
  scrollTo: [cell: Point];
  lookAt: [cell: Point];
  overlook: [cells: readonly Point[]];
}

/**
 * Looks for a move and shows it again and again, until somebody stops it: for lessons, for whoever looks for something,
 * and for a player who does nothing.
 */
export class MergeAdvice extends EventEmitter<AdviceEvents> {
  /** Milliseconds until the finger comes back after the board has changed under it. */
  static readonly SCARED_TIMEOUT = 1000;
  static readonly ONE_ITERATION_DURATION = 2000;

  /** The first one that finds a move wins. */
  logics: readonly MergeAdviceBaseLogic[] = [];
  hintActive = false;
  errand: Errand | undefined;
  /** Leads a player who pauses on to what he was shown last, and answers whether it did. */
  remind: (() => boolean) | undefined;
  /** It ends when the player acts. */
  inactiveHintRunning = false;
  private paused = false;
  private showHintTimeout: TimerId | undefined;
  private stopHintTimeout: TimerId | undefined;

  constructor(private readonly game: Merge) {
    super();
  }

  start(): this {
    const { map, userStatus } = this.game;
    map.on('changeDragging', (unit) => this.onChangeDragging(unit), this);
    userStatus.on('active', () => this.stopInactiveHint(), this);
    userStatus.on('inactive_very_short', () => this.startInactiveHint({ type: 'very_short' }), this);
    userStatus.on('inactive_long', () => this.startInactiveHint({ type: 'long' }), this);
    director.on('hide', () => this.onHide(), this);
    director.on('show', () => this.onShow(), this);
    return this;
  }

  destructor(): void {
    runCleaners(this);
    this.stopHint();
  }

  // ---- what is looked for

  /** Nothing is shown for an event to which no move leads. */
  setLogic(type: string, options?: AdviceOptions): void {
    const logic = makeLogic(this.game, type, options);
    this.logics = logic ? [logic] : [];
  }

  hasHints(): boolean {
    return this.logics.length > 0;
  }

  findMove(): AdviceMove | undefined {
    for (const logic of this.logics) {
      const move = logic.findMove();
      if (move) return move;
    }
    return undefined;
  }

  getShowHintTimeout(move: AdviceMove | undefined): number {
    return this.logics[0]?.getShowHintTimeout?.(move) ?? MergeAdvice.ONE_ITERATION_DURATION;
  }

  // ---- one look after another

  startHint({ callback, delay }: HintStart = {}): void {
    if (this.hintActive) return;
    this.hintActive = true;
    const begin = () => {
      const duration = this.showHint() ?? MergeAdvice.ONE_ITERATION_DURATION;
      host.clearTimeout(this.stopHintTimeout);
      if (callback) this.stopHintTimeout = host.setTimeout(callback, 2 * duration);
    };
    if (delay) this.stopHintTimeout = host.setTimeout(begin, delay);
    else begin();
  }

  startHintOnce(): void {
    this.startHint({ callback: () => this.stopHint() });
  }

  stopHint(): void {
    if (!this.hintActive) return;
    this.hintActive = false;
    this.inactiveHintRunning = false;
    host.clearTimeout(this.showHintTimeout);
    host.clearTimeout(this.stopHintTimeout);
    this.trigger('hideHint');
  }

  /** There may be a move that is not shown now. */
  isHeldBack(): boolean {
    return this.paused || Boolean(this.game.map.dragging);
  }

  /** Answers the milliseconds until the next look. */
  showHint(): number | undefined {
    if (!this.hintActive || this.paused) return undefined;
    let move: AdviceMove | undefined;
    if (this.game.map.dragging) this.trigger('hideHint', true);
    else {
      move = this.findMove();
      if (move) this.trigger('showHint', move);
      else this.trigger('hideHint');
    }
    const duration = this.getShowHintTimeout(move);
    this.waitForNext(duration);
    // Whoever hears of it may stop the hint.
    if (move) this.game.tutorial.onShowHint();
    return duration;
  }

  private waitForNext(milliseconds: number): void {
    host.clearTimeout(this.showHintTimeout);
    this.showHintTimeout = host.setTimeout(() => this.showHint(), milliseconds);
  }

  /** The board is changing: the finger goes away and comes back. */
  boo(): void {
    if (!this.hintActive) return;
    this.trigger('hideHint');
    this.waitForNext(MergeAdvice.SCARED_TIMEOUT);
  }

  onChangeDragging(unit: unknown): void {
    if (unit) this.boo();
  }

  onHide(): void {
    if (this.paused) return;
    this.paused = true;
    host.clearTimeout(this.showHintTimeout);
    this.trigger('hideHint');
  }

  onShow(): void {
    if (!this.paused) return;
    this.paused = false;
    this.showHint();
  }

  /** The player is led somewhere. No hint comes by itself now and takes the finger away. */
  makeWay(): void {
    this.game.userStatus.reportUserAction();
  }

  stopArrowHint(): void {
    this.trigger('stopArrowHint', true);
  }

  // ---- the player does nothing

  stopInactiveHint(): void {
    if (this.inactiveHintRunning) this.stopHint();
  }

  startInactiveHint(options: InactiveHint): void {
    const { game, hintActive, paused } = this;
    if (mirvane.meta.isFocused() || hintActive || paused) return;
    if (game.tutorial.isActive() || game.counter.isActive()) return;
    if (game.isScrolling() || game.map.dragging) {
      game.userStatus.reportUserAction();
      return;
    }
    if (!options.forceHint && (!this.isWelcome(options.type) || this.remind?.())) return;
    const home = options.forceHint ? undefined : this.findWayHome();
    if (home) {
      this.trigger('scrollTo', home);
      return;
    }
    let cell: Point | undefined;
    if (options.logic) this.setLogic(options.logic);
    else if (!hints.areThere()) return;
    else
      hints.whenThere(({ chooseHint }) => {
        cell = chooseHint(game);
      });
    this.inactiveHintRunning = !options.forceHint;
    const callback = options.once === false ? undefined : () => game.userStatus.reportUserAction();
    this.startHint({ callback, delay: options.delay });
    if (cell) this.trigger('scrollTo', cell);
  }

  /** Newcomers are shown a move early, others late, and who knows the game is left alone. */
  private isWelcome(type: InactiveHint['type']): boolean {
    const level = this.game.gameLevel.getLevel();
    if (level > LEVELS.long) return false;
    return type === undefined || (type === 'very_short') === level <= LEVELS.short;
  }

  /** Whoever sees nothing but fog is brought back to the nearest piece of his land. */
  private findWayHome(): Point | undefined {
    const { map } = this.game;
    const land = map.listAvailableGrounds();
    if (!map.getScreenCenterCell() || land.some(({ x, y }) => map.isScreenCell(x, y))) return undefined;
    return land.sort((a, b) => map.getCenterDistance(a) - map.getCenterDistance(b))[0];
  }
}
