import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { textKey } from '../../boot/resources/names.ts';
import { host } from '../../engine/host.ts';
import { ONE_DAY, parseInterval } from '../../engine/util/intervals.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { compoundMissionType, type MissionType } from '../../framework/core/missionTypes.ts';
import { openRewards } from '../../framework/rewards/openRewards.ts';
import { type RewardMap, RewardsList } from '../../framework/rewards/RewardsList.ts';
import { CountDown } from '../../framework/ui/time/CountDown.ts';
import { SLOT_MAIN } from '../../levels/slots.ts';
import { mirvane } from '../../mirvane.ts';
import type { RowRecord } from '../hud/tables/Row.ts';
import { Competition } from './competition/Competition.ts';
import { hasRoom } from './hasRoom.ts';
import { MissionIcon } from './icons/MissionIcon.ts';
import type { MissionLogic } from './MissionLogic.ts';
import type { MissionOpener, MissionRecord } from './MissionRecord.ts';

/** What is stored of a mission. */
export interface SavedMission {
  started?: number;
  /** Its beginning for as long as the clock shows a time before the real one. */
  earlier?: number;
  result?: number;
  currency?: number;
  /** Whatever its logic keeps. */
  details: Record<string, unknown>;
}

const nothing = () => {};
/** The best places are worth sharing. */
const SHARED_PLACES = 3;
const UNITS_PER_WINDOW = 6;

/**
 * An event of the game with its beginning and end. That it is over is never stored, nor what was shown of its end: after a
 * restart the end runs again, until the prize is out and the mission is gone.
 */
export class Mission {
  readonly type: MissionType;
  readonly name: string;
  readonly began: number;
  /** The earliest time that a clock has shown which was set back. */
  private earliest: number | undefined;
  /** The player's points, or whatever its logic counts. */
  result: number;
  /** Pays for the plays of a small game. */
  currency: number | undefined;
  details: Record<string, unknown>;
  logic: MissionLogic | undefined;
  runningCompetition: Competition | undefined;
  /** The mission is new, and the player has not been told; false once he has. */
  needShowStartWindow: boolean | undefined;
  wasDisplayedCompleted = false;
  /** The player is being shown its end, or has been. */
  isEndShown = false;
  /** The window that was open at the end has shown it: the prize comes next. */
  wasEndSeen = false;
  offerWindowShown = false;
  /** The place that the prize was given for, from 0. */
  place: number | undefined;
  /** A window follows the results. */
  onChangeResults: () => void = nothing;
  private completed = false;
  private lastChanceUsed = false;
  private readonly prizes: RewardMap[] = [];
  private rewardsReceived = false;
  private countdown: CountDown | undefined;
  /** The end of the event that the mission came with. */
  private readonly eventFinishTime: number;

  constructor(
    readonly record: MissionRecord,
    saved?: SavedMission,
  ) {
    const now = host.now();
    this.type = record.type;
    this.name = record.name;
    this.needShowStartWindow = saved ? undefined : true;
    this.began = saved?.started ?? now;
    this.earliest = saved?.earlier;
    this.result = saved?.result ?? 0;
    this.currency = record.minigame && (saved?.currency ?? record.startCurrency ?? record.minigame.price);
    this.details = saved?.details ?? {};
    this.eventFinishTime = this.findEventFinish();
  }

  /** Its logic and its competition begin. The manager has it in its list by then, since it may end at once. */
  start(isNew: boolean, startsAnew = isNew): this {
    const { logic: Logic } = this.record;
    const competition = Competition.create(this, startsAnew);
    if (competition) {
      this.runningCompetition = competition;
      competition.onChangeResultsListeners.set('mission', () => this.resultsChanged());
      competition.onChangePlaceListener = () => this.updateMissionIcon();
      mirvane.friends?.playerInfoChangedListeners.set(`mission_${this.type}`, () => this.resultsChanged());
      competition.start();
    }
    if (Logic) this.logic = new Logic(this, isNew);
    this.onUpdateState();
    return this;
  }

  // ---- its time

  /** When the clock was set back, it begins where that was first seen, until the clock is right again. */
  get started(): number {
    return this.earlier ?? this.began;
  }

  get earlier(): number | undefined {
    const now = host.now();
    this.earliest = now < this.began ? Math.min(this.earliest ?? now, now) : undefined;
    return this.earliest;
  }

  private findEventFinish(): number {
    const { feature, oncePerEvent, duration = '0' } = this.record;
    const now = host.now();
    if (!feature) return now;
    const { eventManager } = mirvane;
    // Developers begin it on any day.
    if (!oncePerEvent)
      return (
        eventManager.getFeatureEventAt(feature, this.started)?.finish ??
        this.started + parseInterval(duration)
      );
    const event = eventManager.getFeatureEvent(feature);
    if (!event) return now;
    // It came with an earlier event. Days follow the device's time zone, so the same event may begin a day later.
    return this.started < event.start - ONE_DAY ? event.start - 1 : event.finish;
  }

  finishTime(): number {
    const { feature, manualFinish, duration = '0' } = this.record;
    if (feature) return this.eventFinishTime;
    return manualFinish ? 0 : this.started + parseInterval(duration);
  }

  getTimeLeft(): number {
    return Math.max(this.finishTime() - host.now(), 0);
  }

  isRunning(): boolean {
    return !this.completed && (!!this.record.manualFinish || this.getTimeLeft() > 0);
  }

  /**
   * Asked by whoever sells something for it, before anything is paid or opened. What has ended sells no more: the windows
   * close, and its end is shown.
   */
  keepsSelling(): boolean {
    if (this.isRunning()) return true;
    // The press may come before the countdown's last tick.
    this.onUpdateState();
    mirvane.windows.closeAll();
    return false;
  }

  isCompleted(): boolean {
    return this.completed;
  }

  /** Its time is up, or its goal is reached. */
  complete(): void {
    if (this.completed) return;
    this.completed = true;
    mirvane.offerManager.refreshByMission(this.type);
  }

  onUpdateState(): void {
    this.countdown?.remove();
    this.countdown = undefined;
    if (this.isRunning()) {
      const left = this.getTimeLeft();
      if (left > 0)
        this.countdown = new CountDown(left, { permanent: true, onFinish: () => this.onUpdateState() });
    } else {
      this.complete();
      this.runningCompetition?.finish();
      this.logic?.unsubscribe?.();
      this.logic?.stop?.(false);
    }
    this.updateMissionIcon();
  }

  updateMissionIcon(): void {
    MissionIcon.update(this);
  }

  /** It stands still. What it leaves behind belongs to the game that it was part of. */
  unsubscribe(): void {
    this.countdown?.remove();
    this.runningCompetition?.stop();
    mirvane.friends?.playerInfoChangedListeners.delete(`mission_${this.type}`);
    this.logic?.unsubscribe?.();
  }

  beforeRemove(): void {
    this.sendPrizesHome();
    this.unsubscribe();
    this.logic?.stop?.(true);
    for (const child of this.getChildMissions()) mirvane.missionManager.remove(child);
  }

  /** What was won elsewhere is the player's, though he has never come back to see it. */
  private sendPrizesHome(): void {
    const { mainWorldReward, manualFinish } = this.record;
    if (!mainWorldReward || !(manualFinish || this.completed)) return;
    for (let prize = this.receiveReward(); prize; prize = this.receiveReward()) {
      const { energy, ...others } = prize;
      new RewardsList(others, { toMainWorld: true }).receiveUnseen();
      // He may be on another journey by now, which has energy of its own.
      mirvane.livesBySlots[SLOT_MAIN]!.give(Number(energy ?? 0));
    }
  }

  // ---- its results

  /** Counts for the mission while it runs. */
  update(delta: number, details?: Record<string, unknown>, silent = false): void {
    if (this.isRunning()) {
      this.result += delta;
      if (details) this.details = details;
    }
    if (delta) this.updateCompetitionResults();
    mirvane.missionManager.save();
    if (!silent) this.onUpdateMission(delta);
  }

  /** What was paid for counts, even if the mission has ended by then. */
  setResult(result: number): void {
    const delta = result - this.result;
    this.result = result;
    mirvane.missionManager.save();
    this.onUpdateMission(delta);
  }

  onUpdateMission(delta: number): void {
    this.onUpdateState();
    this.onChangeResults();
    this.logic?.onUpdateMission?.(delta);
  }

  resultsChanged(): void {
    this.onChangeResults();
    this.logic?.onChangeResults?.();
  }

  updateCompetitionResults(): void {
    const { runningCompetition } = this;
    runningCompetition?.updatePlayerResult(runningCompetition.player.id, this.result);
  }

  /** All who compete, as a table shows them. */
  getResults(): RowRecord[] {
    const { runningCompetition } = this;
    runningCompetition?.calcPlace();
    return (runningCompetition?.results ?? []).map((competitor, index) => {
      const { id, player, amount } = competitor;
      const { name, avatar } = (player && mirvane.friends?.getPlayer()) || competitor;
      return {
        id,
        player,
        text: player ? (name ?? Messages.get(textKey('Friends.You'))) : name,
        avatar: { id, avatar },
        amount,
        place: index + 1,
      };
    });
  }

  /** Without a competition there is no place. */
  getSummary(): { place: number | undefined; points: number } {
    const { runningCompetition } = this;
    return {
      place: runningCompetition?.calcPlace(),
      points: runningCompetition?.player.amount ?? this.result,
    };
  }

  save(): SavedMission & { type: MissionType } {
    const { began: started, earlier, type, result, currency, details } = this;
    this.logic?.save?.(details);
    return { started, ...(earlier !== undefined && { earlier }), type, result, currency, details };
  }

  // ---- its end

  /** Shows how it has ended, hands out its prize and lets it go. */
  displayCompleted(done: () => void): void {
    const { lastChanceView } = this.record;
    const { meta } = mirvane;
    const finishWindow = this.wasEndSeen ? undefined : this.record.finishWindow;
    this.wasEndSeen = false;
    this.isEndShown = true;
    const open = (window: MissionOpener | undefined, next: () => void) =>
      window ? meta.openWindow(next, () => window(this)) : next();
    meta.compound(done, [
      (next) => open(finishWindow, next),
      (next) => (this.logic?.blowUp ? this.logic.blowUp(next) : next()),
      (next) => {
        if (this.lastChanceUsed || !this.hasLastChance()) return next();
        this.lastChanceUsed = true;
        open(lastChanceView, next);
      },
      // Until then a scene that is built anew begins with it again.
      (next) => {
        this.wasDisplayedCompleted = true;
        meta.openWindow(next, () => this.handOutPrizes());
      },
    ]);
  }

  hasLastChance(): boolean {
    const { lastChanceView, manualFinish } = this.record;
    const isOver = manualFinish || this.canRemove();
    return !!lastChanceView && isOver && !!this.logic?.hasLastChance?.();
  }

  /** The prize is the player's in the same turn in which the mission goes: nothing is lost, or given twice. */
  handOutPrizes(): void {
    const { record, runningCompetition, place } = this;
    const isShared = runningCompetition && place !== undefined && place < SHARED_PLACES;
    const { mainWorldReward: toMainWorld } = record;
    const prizes: RewardMap[] = [];
    const openAll = () => {
      for (const prize of joinUnits(prizes.splice(0)))
        openRewards(prize, {
          title: record.rewardTitle,
          text: record.rewardText,
          shareId: isShared ? 'tournament' : record.rewardShareId,
          toMainWorld,
        });
    };
    for (let prize = this.receiveReward(); prize; prize = this.receiveReward()) {
      prizes.push(prize);
      // Whether there is room for the next one shows when this one stands.
      if (!toMainWorld) openAll();
    }
    openAll();
    if (!this.canRemove() && !record.manualFinish) return;
    this.logic?.beforeRemove?.();
    mirvane.missionManager.remove(this);
  }

  /** The next prize that is due. One that finds no room stays until the player asks for it. */
  receiveReward(): RewardMap | undefined {
    if (this.logic?.receiveReward) return this.logic.receiveReward();
    if (this.rewardsReceived) return undefined;
    const prize = this.getPrize();
    if (prize && !this.record.mainWorldReward && !hasRoom(prize)) return undefined;
    this.rewardsReceived = true;
    this.reportFinish(prize !== undefined);
    return prize;
  }

  private reportFinish(isWon: boolean): void {
    const page = mirvane.travelBook.getCurrentExpedition();
    const event = EVENTS.MISSION_FINISH + (page ? `_${page.id}` : '');
    const isFirst = this.runningCompetition && this.place === 0;
    const suffix = (isWon ? '_prize' : '_lost') + (isFirst ? '_first' : '');
    logEvent(event + suffix);
    logEvent(`${event}_${this.type}${suffix}`);
  }

  getPrize(): RewardMap | undefined {
    const { logic, record } = this;
    if (logic?.getPrize) return logic.getPrize();
    if (!record.prize) return undefined;
    if (record.minigame) return logic?.isFinished?.() ? this.getPrizeByPlace(0) : undefined;
    this.place = this.getSummary().place;
    return this.place === undefined ? undefined : this.getPrizeByPlace(this.place);
  }

  /** From 0. In games with levels it suits the player, and stays what it was when he saw it first. */
  getPrizeByPlace(place: number): RewardMap | undefined {
    const prize = this.record.prize?.[place];
    const { levelDoors } = mirvane;
    if (!prize || !levelDoors) return prize;
    this.prizes[place] ??= levelDoors.suitPrize(prize);
    return this.prizes[place];
  }

  canRemoveSilently(): boolean {
    if (this.logic) return this.logic.canRemoveSilently?.() ?? false;
    return this.result === 0 || this.getSummary().place === undefined;
  }

  canRemove(): boolean {
    if (this.record.manualFinish) return false;
    return this.logic?.canRemove?.() ?? this.rewardsReceived;
  }

  /** After a level of its own, its scene comes in place of the main one. */
  useMissionIntent(done: () => void): void {
    mirvane.scenes.replaceScene(this.record.scene!(this), done);
  }

  // ---- missions inside this one

  getChildMissionTypes(): MissionType[] {
    return (this.record.childMissions ?? []).map((child) => compoundMissionType(child, this.type));
  }

  getChildMissions(): Mission[] {
    return this.getChildMissionTypes().flatMap((type) => mirvane.missionManager.findByType(type) ?? []);
  }

  // ---- its small game

  updateCurrency(delta: number, details?: Record<string, unknown>): void {
    if (!delta || this.currency === undefined) return;
    this.currency += delta;
    if (details) this.details = details;
    this.onUpdateState();
    mirvane.missionManager.save();
  }

  canPlayMinigame(): boolean {
    const { currency, record } = this;
    return !!record.minigame && !!currency && currency >= record.minigame.price;
  }
}

/** A ladder may leave dozens of single units: some of them share a window. */
function joinUnits(prizes: readonly RewardMap[]): RewardMap[] {
  const isUnit = (prize: RewardMap) => Object.keys(prize).join() === 'unit';
  const units = prizes.filter(isUnit).flatMap(({ unit }) => unit);
  const others = prizes.filter((prize) => !isUnit(prize));
  const windows = Array.from({ length: Math.ceil(units.length / UNITS_PER_WINDOW) }, (_, index) => ({
    unit: units.slice(index * UNITS_PER_WINDOW, (index + 1) * UNITS_PER_WINDOW),
  }));
  return [...windows, ...others];
}
