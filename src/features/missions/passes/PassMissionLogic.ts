import { EVENTS } from '../../../boot/base/events.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import type { Subscription } from '../../../engine/EventEmitter.ts';
import { host } from '../../../engine/host.ts';
import { ONE_DAY, ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { localPushTypes } from '../../../framework/core/localPushTypes.ts';
import { getChildType, type MissionType, missionTypes } from '../../../framework/core/missionTypes.ts';
import { RecordFields } from '../../../framework/core/storage/RecordFields.ts';
import { type RewardMap, RewardsList } from '../../../framework/rewards/RewardsList.ts';
import type { LevelProgress, LocalPass } from '../../../map2d/BoardGame.ts';
import type { GameEvents } from '../../../map2d/gameEvents.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { SpecialOffer } from '../../../merge/components/SpecialOffer.ts';
import { BUILD, SPAWN } from '../../../merge/game/events.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { hasProperParent } from '../hasProperParent.ts';
import { hasRoom } from '../hasRoom.ts';
import type { Mission } from '../Mission.ts';
import type { MissionEvent, MissionLogic } from '../MissionLogic.ts';
import { findPassLevels, type PassLevel } from './passLevels.ts';

const { TYPE_BUILDPASS, TYPE_SALEPASS, TYPE_EXPEDITION_PASS } = missionTypes;

/** By the stage of a building; higher ones bring as much as the last. */
const BUILDING_POINTS = [0, 0, 5, 10, 20, 60, 300, 600, 2000, 2500, 3000, 4000];

const REMINDER = localPushTypes.PASS_UNCOMPLETED;
const REMINDED_DAYS = 3;
const EVENING = 21;
/** Whoever is reminded later than that has no time left. */
const LAST_CALL = 10 * ONE_MINUTE;
/** Milliseconds in which the icon of the pass is seen before its window opens. */
const LOOK = 1000;
/** Milliseconds from its end to the last offer. */
const OFFER_DELAY = 200;

const nothing = () => {};
const goOn = (...parameters: unknown[]) => (parameters.at(-1) as () => void)();

const bitsOf = (levels: unknown): number =>
  Array.isArray(levels) ? levels.reduce((bits: number, level) => bits | (1 << Number(level)), 0) : 0;

/** The unit that has come from outside, or was built. */
const findNew: { readonly [Type in keyof GameEvents]?: (event: GameEvents[Type]) => Unit | undefined } = {
  [SPAWN]: ({ unit, affected }) => (Array.isArray(affected) ? undefined : unit),
  [BUILD]: ({ affected }) => affected,
};

/**
 * A ladder of levels. Points lead upwards, and each level has a reward for everybody and one for whoever has bought the
 * ticket. The window plays what has changed since the player looked, step by step, through the hooks.
 */
export class PassMissionLogic implements MissionLogic, LocalPass {
  readonly localPass = this;
  readonly type: MissionType;
  readonly levels: readonly PassLevel[];
  private premium = false;
  /** A bit for each level whose reward waits. */
  private rewards = 0;
  private premiumRewards = 0;
  progress: LevelProgress = { level: 0, progress: 0 };
  /** As the player has seen it. */
  shownProgress: LevelProgress = { level: 0, progress: 0 };
  /** What could be taken when the window was last looked at. */
  private shownRewards: ReadonlySet<string> = new Set();
  private readonly subscription: Subscription | undefined;
  /** Counts how often it was begun to show the progress: only the last time goes on. */
  private showing = 0;

  // Views play what happens here. Without one it goes on at once.
  onAnimateAmountChange: (from: LevelProgress, to: LevelProgress, goal: number) => void = nothing;
  onNextAmountStep: (next: LevelProgress) => void = nothing;
  onAnimateProgressChange: (target: LevelProgress, done: () => void) => void = goOn;
  /** The energy that came with the level is the player's already, and has yet to be seen. */
  onNextProgressStep: (level: number, energy: RewardsList, done: () => void) => void = (_, energy, done) => {
    energy.onAnimationFinished();
    done();
  };
  onShowFinger: () => void = nothing;
  onUpdate: () => void = nothing;
  onChangeProgress: () => void = nothing;
  /** By the names of those who follow the window. */
  readonly onShowWindowListeners = new Map<string, () => void>();

  constructor(readonly mission: Mission) {
    const { record } = mission;
    this.type = mission.type;
    this.levels = findPassLevels(record);
    this.load(mission.details);
    if (this.checkComplete()) mission.complete();
    if (getChildType(mission.type) === TYPE_EXPEDITION_PASS)
      this.subscription = mirvane.eventBus.on(
        'gameCount',
        <Type extends keyof GameEvents>(type: Type, event: GameEvents[Type]) =>
          this.putPoints(findNew[type]?.(event)),
      );
  }

  // ---- the record

  private load(details: Record<string, unknown>): void {
    const fields = new RecordFields(details);
    const points = fields.number('progress') ?? this.readCurrentTask(details.currentTask);
    this.premium = Boolean(fields.number('premium') ?? details.boughtPremium);
    this.progress = this.extract(points);
    const shown = this.extract(fields.number('shownProgress') ?? points);
    this.shownProgress = this.compact(shown) > this.compact(this.progress) ? this.progress : shown;
    const reached = 2 ** this.progress.level - 1;
    this.rewards = reached & (fields.number('rewards') ?? bitsOf(details.levelsToReward));
    this.premiumRewards = reached & (fields.number('premiumRewards') ?? bitsOf(details.levelsToPremReward));
  }

  private readCurrentTask(task: unknown): number {
    if (typeof task !== 'object' || task === null) return 0;
    const fields = new RecordFields(task as Record<string, unknown>);
    const level = Math.min(fields.number('level') ?? 0, this.levels.length - 1);
    return this.compact({ level, progress: fields.number('progress') ?? 0 });
  }

  /** Also after the pass has ended: what was bought then counts. */
  save(details: Record<string, unknown>): void {
    Object.assign(details, this.getInfo());
  }

  getInfo(): Record<string, number | undefined> {
    const { premium, rewards, premiumRewards, progress, shownProgress } = this;
    return {
      premium: premium ? 1 : undefined,
      rewards,
      premiumRewards,
      progress: this.compact(progress),
      shownProgress: this.compact(shownProgress),
    };
  }

  private saveProgress(): void {
    this.mission.update(0);
  }

  onUpdateMission(): void {
    this.onUpdate();
  }

  /** All points earned so far. */
  private compact({ level, progress }: LevelProgress): number {
    return this.levels.slice(0, level).reduce((sum, { goal }) => sum + goal, progress);
  }

  private extract(points: number): LevelProgress {
    let left = Math.max(points, 0);
    for (const [level, { goal }] of this.levels.entries()) {
      if (left < goal) return { level, progress: left };
      left -= goal;
    }
    return { level: this.levels.length, progress: 0 };
  }

  // ---- points

  addProgress(amount: number): void {
    if (!(amount > 0)) return;
    const before = this.progress.level;
    this.progress = this.extract(this.compact(this.progress) + amount);
    for (let level = before; level < this.progress.level; level++) {
      this.rewards |= 1 << level;
      this.premiumRewards |= 1 << level;
      this.report(EVENTS.PASS_FINISH_TASK, level);
    }
    if (this.progress.level > before) {
      this.planReminder();
      // Shops stop showing what it has collected.
      if (this.isAllTasksCompleted()) currentMerge()?.bpPointsPlanner.refreshShops();
    }
    this.saveProgress();
    this.onChangeProgress();
  }

  /** In the evening, as long as there is something left to do. */
  private planReminder(): void {
    const left = this.mission.getTimeLeft();
    if (left > REMINDED_DAYS * ONE_DAY) return;
    const delay = new Date(host.now()).setHours(EVENING, 0, 0, 0) - host.now();
    const isUseful = !this.isAllTasksCompleted() && delay > 0 && delay < left - LAST_CALL;
    mirvane.localPushes.sendPush(REMINDER, isUseful ? delay : undefined);
  }

  completeCurrentTask(): void {
    const { level, progress } = this.progress;
    const current = this.levels[level];
    if (current) this.addProgress(current.goal - progress);
  }

  processEvent({ amount, sourceUnit }: MissionEvent): void {
    this.addProgress(amount);
    const goOn = () => {
      currentMerge()?.bpPointsPlanner.spawnOfferUnit();
      this.displayWindow();
    };
    if (sourceUnit) sourceUnit.onClaimPoints(amount, goOn);
    else this.displayWindow(LOOK);
  }

  claimPoints(amount: number, sourceUnit: Unit): void {
    this.processEvent({ amount, sourceUnit });
  }

  getBuildingPoints({ stage }: Unit): number | undefined {
    if (this.type !== TYPE_BUILDPASS || this.isAllTasksCompleted()) return undefined;
    return BUILDING_POINTS[stage] ?? BUILDING_POINTS.at(-1);
  }

  /** On an expedition, what comes from outside and what is built carries points. */
  private putPoints(unit: Unit | undefined): void {
    const { mission } = this;
    if (!unit || !mirvane.travelBook.isExpedition() || !hasProperParent(mission.record)) return;
    if (!mission.isRunning() || this.isAllTasksCompleted()) return;
    const { bpPoints } = unit.getData();
    if (bpPoints) unit.setPoints(bpPoints);
  }

  // ---- rewards

  private listAvailable(): Set<string> {
    const { premium, rewards, premiumRewards } = this;
    return new Set(
      this.levels.flatMap((_, level) => [
        ...(rewards & (1 << level) ? [`free${level}`] : []),
        ...(premium && premiumRewards & (1 << level) ? [`premium${level}`] : []),
      ]),
    );
  }

  countAvailableRewards(): number {
    return this.listAvailable().size;
  }

  hasReward(level: number, isPremium: boolean): boolean {
    return Boolean((isPremium ? this.premiumRewards : this.rewards) & (1 << level));
  }

  /** Takes a reward; whoever asks for it gives it in the same turn. */
  takeLevelReward(level: number, isPremium: boolean): RewardMap | undefined {
    if (!this.hasReward(level, isPremium) || (isPremium && !this.premium)) return undefined;
    const { premiumReward, reward: freeReward } = this.levels[level]!;
    const reward = isPremium ? premiumReward : freeReward;
    if (!this.mission.record.mainWorldReward && !hasRoom(reward)) return undefined;
    if (isPremium) this.premiumRewards &= ~(1 << level);
    else this.rewards &= ~(1 << level);
    if (this.checkComplete()) this.mission.complete();
    this.saveProgress();
    this.report(isPremium ? EVENTS.PASS_RECEIVED_PREMIUM : EVENTS.PASS_RECEIVED, level);
    return reward;
  }

  /** A pass without an end of its own hands out what was left lying. */
  receiveReward(): RewardMap | undefined {
    if (!this.mission.record.manualFinish) return undefined;
    const energy = this.takeUnseenEnergy();
    if (energy > 0) return { energy };
    for (const level of this.levels.keys()) {
      const reward = this.takeLevelReward(level, false) ?? this.takeLevelReward(level, true);
      if (reward) return reward;
    }
    return undefined;
  }

  /** What comes with levels that no window has played. */
  private takeUnseenEnergy(): number {
    const { levels, progress, shownProgress } = this;
    const unseen = levels.slice(shownProgress.level, progress.level);
    const sum = unseen.reduce((energy, level) => energy + (level.energy ?? 0), 0);
    if (sum > 0) {
      // Whatever still plays has nothing left to give.
      this.showing++;
      this.shownProgress = progress;
      this.saveProgress();
    }
    return sum;
  }

  private report(event: string, level: number): void {
    const kind = getChildType(this.type);
    const page = kind === TYPE_EXPEDITION_PASS ? `${mirvane.travelBook.getCurrentPage().id}_` : '';
    logEvent(`${kind === TYPE_SALEPASS ? 'purchase_' : page}${event}_${level}`);
  }

  // ---- the ticket

  hasPremium(): boolean {
    return this.premium;
  }

  /** After the end it still brings the rewards of the levels that were reached. */
  canBuyPremium(): boolean {
    return !this.premium && (this.mission.isRunning() || this.progress.level > 0);
  }

  /** Asked with the press. A pass that has ended below its first level has nothing to sell: its windows close. */
  sellsPremium(): boolean {
    return this.canBuyPremium() || (!this.premium && this.mission.keepsSelling());
  }

  /** It was paid for. */
  setPremium(): void {
    this.premium = true;
    this.saveProgress();
  }

  // ---- what the player sees

  needsAttention(): boolean {
    return this.countAvailableRewards() > 0;
  }

  needDisplayWindow(): boolean {
    return [...this.listAvailable()].some((reward) => !this.shownRewards.has(reward));
  }

  displayWindow(delay = 0): void {
    const { mission } = this;
    const { view, name } = mission.record;
    if (!view || !this.needDisplayWindow()) return;
    const { meta } = mirvane;
    const icon = `${name}MissionIcon`;
    meta.displayIfFree({
      focus: 'PassWindow',
      actions: [
        (next) => {
          meta.showControlsWhileFocused(icon);
          host.setTimeout(next, delay);
        },
        (next) => {
          meta.hideControlsWhileFocused(icon);
          meta.openWindow(next, () => view(mission));
        },
      ],
    });
  }

  handleShowWindow(): void {
    this.shownRewards = this.listAvailable();
    for (const listener of this.onShowWindowListeners.values()) listener();
  }

  isAllTasksCompleted(): boolean {
    return this.progress.level >= this.levels.length;
  }

  isAllProgressShown(): boolean {
    return this.compact(this.shownProgress) === this.compact(this.progress);
  }

  /**
   * Plays one level after another. Each is stored as seen, together with the energy that it brings. A window that was
   * covered meanwhile begins anew.
   */
  showProgress(): void {
    const showing = ++this.showing;
    if (this.isAllProgressShown()) {
      this.onShowFinger();
      return;
    }
    const { shownProgress: from, progress } = this;
    const { goal, energy = 0 } = this.levels[from.level]!;
    const isLast = from.level >= progress.level;
    const target = isLast ? progress : { level: from.level, progress: goal };
    this.onAnimateAmountChange(from, target, goal);
    this.onAnimateProgressChange(target, () => {
      if (showing !== this.showing) return;
      this.shownProgress = isLast ? target : { level: from.level + 1, progress: 0 };
      const gift = new RewardsList(isLast || !energy ? {} : { energy });
      gift.receiveRewards();
      this.saveProgress();
      if (isLast) {
        this.showProgress();
        return;
      }
      this.onNextAmountStep(this.shownProgress);
      this.onNextProgressStep(from.level, gift, () => {
        if (showing === this.showing) this.showProgress();
      });
    });
  }

  // ---- the end

  /** Nothing is left to do, to buy or to take. */
  checkComplete(): boolean {
    return this.isAllTasksCompleted() && this.premium && this.countAvailableRewards() === 0;
  }

  canRemove(): boolean {
    return this.countAvailableRewards() === 0;
  }

  canRemoveSilently(): boolean {
    return false;
  }

  hasLastChance(): boolean {
    return !this.isAllTasksCompleted();
  }

  /** Whoever has looked at everything is offered the best of the rewards once more. */
  beforeRemove(): void {
    const { unit } = this.levels.at(-1)!.premiumReward as { unit?: UnitReference };
    if (!unit || !mirvane.environment.isMainScene() || mirvane.travelBook.isExpedition()) return;
    const { TYPE_PASS_FINISH, TYPE_PASS_FINISH_PREMIUM } = SpecialOffer;
    const type = this.premium ? TYPE_PASS_FINISH_PREMIUM : TYPE_PASS_FINISH;
    const { code, stage } = unit;
    currentMerge()?.specialOfferPlanner.planNext({ type, delay: OFFER_DELAY, target: { code, stage } });
  }

  /** Stars of an earlier pass are worth nothing in this one. */
  onAdded(): void {
    const planner = currentMerge()?.bpPointsPlanner;
    planner?.removeWrongPoints();
    planner?.refreshShops();
  }

  unsubscribe(): void {
    this.subscription?.clear();
  }

  /** What carries points on its board loses them. */
  stop(): void {
    const game = currentMerge();
    if (!game || !hasProperParent(this.mission.record)) return;
    for (const unit of game.map.listAvailableUnits(({ points }) => !!points)) unit.setPoints(undefined);
    game.bpPointsPlanner.keepOnly();
    game.bpPointsPlanner.refreshShops();
  }
}
