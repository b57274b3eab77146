import { host } from '../../../engine/host.ts';
import { ONE_HOUR, ONE_MINUTE, parseInterval } from '../../../engine/util/intervals.ts';
import { Random } from '../../../framework/core/Random.ts';
import { Interval } from '../../../framework/ui/time/Interval.ts';
import { mirvane } from '../../../mirvane.ts';
import type { CompetitionSettings } from '../MissionRecord.ts';
import type { Competition, Score } from './Competition.ts';
import type { Competitor, CompetitorId } from './Competitor.ts';

/** How rivals play. What only single levels have is not in the settings of missions. */
export interface AlgorithmOptions extends Omit<CompetitionSettings, 'amount'> {
  /** From now on, when not given. */
  start?: number;
  finish?: number;
  /** Of a competition that begins now. */
  duration?: number;
  /** Nobody has more than this, and whoever has it plays no more. */
  maxResult?: number;
  /** Slows down whoever is about to finish; with 0 nobody does. */
  botFinishCoef?: number;
  /** Milliseconds between two scores of a rival whose chances nothing changes. */
  averageProcessTimeout?: number;
  /** With false, rivals play as fast while the game is closed. */
  offlineProcess?: false;
  playerAheadBotCoef?: number;
  playerAheadBotBigDifferenceCoef?: number;
  /** A rival's strength is the factor itself. */
  useRealForce?: boolean;
  minBotForce?: number;
}

const MAX_FORCE = 10;
/** What each strength makes of a rival's chances. */
const FORCES = [0, 0.03, 0.08, 0.15, 0.25, 0.35, 0.5, 0.7, 1, 1.5, 2];
/** While the game is open, and for the time that it was closed. */
const ONLINE_STEP = parseInterval('5 seconds');
const OFFLINE_STEP = 10 * ONE_MINUTE;

const DEFAULTS = {
  averageProcessTimeout: 3 * ONE_MINUTE,
  minBotForce: 0,
  forceCoef: 1,
  offlineCoef: 0.3,
  botAheadPlayerCoef: 0.3,
  botAheadPlayerBigDifferenceCoef: 0.1,
  playerAheadBotCoef: 1,
  playerAheadBotBigDifferenceCoef: 2,
  bigDistanceLength: 5,
};

/** Rivals score as if they played the same event: step after step, also for the time in which the game was closed. */
export class CompetitionAlgorithm {
  /** Up to there the rivals have played. */
  lastProcessed: number;
  private readonly options: AlgorithmOptions & typeof DEFAULTS & { start: number; finish: number };
  private readonly mediumAmount: number;
  private frozenUntil = 0;
  private interval: Interval | undefined;

  constructor(
    private readonly competition: Competition,
    options: AlgorithmOptions,
    lastProcessed?: number,
  ) {
    const { start = host.now(), duration = 0, finish = start + duration } = options;
    this.options = { ...DEFAULTS, ...options, start, finish };
    this.lastProcessed = lastProcessed ?? start;
    const { step } = options;
    this.mediumAmount = step.reduce((sum, amount) => sum + amount, 0) / step.length;
  }

  start(): void {
    const { competition } = this;
    if (this.listRivals()[0]?.force === undefined) this.prepare();
    if (!competition.running) return;
    this.catchUp();
    this.interval = new Interval(() => this.catchUp(), ONLINE_STEP, { permanent: true });
  }

  stop(): void {
    this.interval?.remove();
    this.interval = undefined;
  }

  private listRivals(): Competitor[] {
    return this.competition.results.filter(({ player }) => !player);
  }

  private prepare(): void {
    for (const rival of this.listRivals()) {
      rival.amount = 0;
      rival.force = Math.max(Math.floor(host.random() * (MAX_FORCE + 1)), this.options.minBotForce);
      rival.sleep = this.generateSleep();
    }
    this.competition.save();
  }

  /** Between a quarter and half of the event. */
  private generateSleep(): Competitor['sleep'] {
    const { start, finish } = this.options;
    const duration = finish - start;
    if (duration < ONE_HOUR) return undefined;
    const length = Math.floor((duration / 4) * (1 + host.random()));
    const s = start + Math.floor(host.random() * (duration - length));
    return { s, f: s + length };
  }

  /** Plays the time that has passed: the most of a long absence in long steps. Then all is told and stored at once. */
  catchUp(): void {
    const end = Math.min(host.now(), this.options.finish);
    // The clock may have been set back.
    this.lastProcessed = Math.min(this.lastProcessed, Math.max(host.now(), this.frozenUntil));
    if (this.lastProcessed >= end) return;
    const changed = new Set<CompetitorId>();
    const rivals = this.listRivals();
    const play = (isOffline: boolean) => {
      this.lastProcessed += isOffline ? OFFLINE_STEP : ONLINE_STEP;
      for (const id of this.competition.applyScores(this.process(rivals, isOffline))) changed.add(id);
    };
    if (this.options.offlineProcess !== false) while (this.lastProcessed < end - 2 * OFFLINE_STEP) play(true);
    while (this.lastProcessed < end - ONLINE_STEP / 2) play(false);
    this.lastProcessed = end;
    this.competition.announce(changed);
    this.competition.save();
  }

  /** The rivals stand still for so many milliseconds. */
  freeze(time: number): void {
    this.frozenUntil = Math.max(this.lastProcessed, host.now()) + time;
    this.lastProcessed = this.frozenUntil;
  }

  /** What the rivals score in one step; nobody's chances depend on what others do in the same one. */
  private process(rivals: readonly Competitor[], isOffline: boolean): Score[] {
    return rivals
      .filter((rival) => host.random() < this.calcChance(rival, isOffline))
      .map((competitor) => ({
        competitor,
        amount: competitor.amount + this.drawAmount(),
        time: this.lastProcessed,
      }));
  }

  private drawAmount(): number {
    const { step } = this.options;
    const [low = 1, high = low] = step;
    return step.length === 2 ? Random.random(low, high, false) : (Random.mathChoose(step) ?? 1);
  }

  /** Above 1 the rival scores in every step. */
  private calcChance({ amount, force = 0, sleep }: Competitor, isOffline: boolean): number {
    const { options, lastProcessed } = this;
    if (sleep && sleep.s <= lastProcessed && lastProcessed <= sleep.f) return 0;
    const { maxResult, botFinishCoef = 1 } = options;
    if (amount === maxResult) return 0;
    const step = isOffline ? options.offlineCoef * OFFLINE_STEP : ONLINE_STEP;
    const lead = amount - this.competition.player.amount;
    const isFar = Math.abs(lead) > options.bigDistanceLength * this.mediumAmount;
    const place =
      lead >= 0
        ? options.botAheadPlayerCoef * (isFar ? options.botAheadPlayerBigDifferenceCoef : 1)
        : options.playerAheadBotCoef * (isFar ? options.playerAheadBotBigDifferenceCoef : 1);
    const strength = options.useRealForce ? force : (FORCES[force] ?? FORCES[MAX_FORCE]!) * options.forceCoef;
    const isLast = maxResult !== undefined && amount + this.mediumAmount >= maxResult;
    const finish = this.getFinishCoef(amount) * (isLast ? botFinishCoef : 1);
    return (step / options.averageProcessTimeout) * place * finish * strength * this.getEpisodeCoef();
  }

  /** Everybody begins fast, and takes his time before the finish. */
  private getFinishCoef(amount: number): number {
    const { maxResult = 0 } = this.options;
    if (maxResult < 2) return 1;
    const half = (maxResult - 1) / 2;
    return 1.25 - (0.75 * (amount - half)) / half;
  }

  /** Whoever has come far has faster rivals. */
  private getEpisodeCoef(): number {
    const { episode } = mirvane.user;
    if (this.options.noPlayerEpisodeCoef) return 1;
    return episode >= 10 ? 0.15 : episode >= 5 ? 0.13 : 0.1;
  }
}
