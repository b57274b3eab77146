import type { Mission } from '../../features/missions/Mission.ts';
import type { MissionLogic } from '../../features/missions/MissionLogic.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';
import type { BaseBoosterBefore } from '../boosters/before/BaseBoosterBefore.ts';

const MAX_STREAK = 3;

/**
 * Burns brighter with each new level that is won in a row, and gives boosters before the next one. While a level is
 * played its mission holds 0: whoever leaves without an end has lost the streak.
 */
export class Lantern {
  /** What the mission holds. */
  private streak = 0;
  /** What the player sees. */
  private shownStreak = 0;

  constructor(private readonly mission: Mission) {
    this.load();
  }

  /** That of the running mission. */
  static Get(): Lantern | undefined {
    const mission = mirvane.missionManager.findRunningMission(missionTypes.TYPE_LANTERN);
    return (mission?.logic as LanternMissionLogic | undefined)?.lantern;
  }

  /** It burns for the player's next level only. */
  static GetStreak(level: Level): number {
    const lantern = Lantern.Get();
    return lantern?.isActive(level) ? lantern.streak : 0;
  }

  /** How many boosters of the kind it gives before the level: the first kinds of the list, as far as the streak goes. */
  static GetBoosterBonus(level: Level, booster: Pick<BaseBoosterBefore, 'id'>): number {
    const lantern = Lantern.Get();
    const place = mirvane.boosters!.listBoostersBefore().findIndex(({ id }) => id === booster.id);
    return lantern?.isActive(level) && place >= 0 && place < lantern.shownStreak ? 1 : 0;
  }

  static getMaxStreak(): number {
    return MAX_STREAK;
  }

  isActive(level: Level): boolean {
    return level.isCurrentLevel();
  }

  getCurrentStreak(): number {
    return this.shownStreak;
  }

  isFull(): boolean {
    return this.shownStreak >= MAX_STREAK;
  }

  private load(): void {
    this.streak = Math.max(0, Math.min(this.mission.result, MAX_STREAK));
    this.shownStreak = this.streak;
  }

  private set(streak: number, shownStreak = streak): void {
    this.streak = streak;
    this.shownStreak = shownStreak;
    this.mission.result = 0;
    this.mission.update(streak);
  }

  // ---- a level

  onStart(): void {
    this.set(0, this.shownStreak);
  }

  onWin(): void {
    this.set(Math.min(this.shownStreak + 1, MAX_STREAK));
  }

  onLose(): void {
    this.set(0);
  }

  /** The player has left before it counted. */
  restoreSavedStreak(): void {
    this.set(this.shownStreak);
  }
}

/** Of the mission in which the lantern burns. */
export class LanternMissionLogic implements MissionLogic {
  readonly lantern: Lantern;

  constructor(mission: Mission, isNew: boolean) {
    if (isNew) mission.result = 1;
    this.lantern = new Lantern(mission);
  }

  canRemoveSilently(): boolean {
    return true;
  }
}
