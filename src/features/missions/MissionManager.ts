import { EVENTS } from '../../boot/base/events.ts';
import { host } from '../../engine/host.ts';
import { ONE_MINUTE } from '../../engine/util/intervals.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import {
  getChildType,
  type MissionType,
  missionTypes,
  OBSOLETE_TYPES,
  readMissionType,
} from '../../framework/core/missionTypes.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { SCROLL_TO_DURATION } from '../../framework/ui/scroll/ScrollAction.ts';
import { currentMerge } from '../../merge/game/Merge.ts';
import { isOtherJourney, type Journey } from '../../merge/game/storedBoard.ts';
import { mirvane } from '../../mirvane.ts';
import { Table } from '../hud/tables/Table.ts';
import { hasProperParent } from './hasProperParent.ts';
import { MissionIcon } from './icons/MissionIcon.ts';
import { TeaserIcon } from './icons/TeaserIcon.ts';
import { Mission, type SavedMission } from './Mission.ts';
import type { MissionEvent } from './MissionLogic.ts';
import type { ManualStartOptions, MissionRecord } from './MissionRecord.ts';
import { openOffer } from './offers/openOffer.ts';
import { type AvailableOptions, canCreateTypes, isOpenToPlayer } from './planMissions.ts';
import { migrateOldData, readMission, type StoredEntry } from './storedMissions.ts';

/** Milliseconds in which the unit that a mission brings arrives, before its story is told. */
const STORY_DELAY = 2000;

/** Begins missions when their time has come, keeps them, and lets them go. */
export class MissionManager {
  /** Those that run, and those that have ended while the player has not seen how. */
  missions: readonly Mission[] = [];
  /** What the player last saw of the competitions, by their types. */
  readonly table = new Table();
  /** The kind of mission that is announced. */
  teaser: MissionType | undefined;
  /** For a minute, those of missions that have just gone. */
  semaphoresOnHold = 0;
  private unknownMissionsData: StoredEntry[] = [];
  private lastRemoved = new Map<MissionType, number>();
  private existingTypes: readonly MissionRecord[] | undefined;
  /** The kind that begins next, whatever the rules say. */
  private next: MissionType | undefined;
  /** The list is not complete: saving waits. */
  private isChanging = false;
  private wantsSave = false;

  // ---- the record

  init(): void {
    const stored = DataLoader.load(DataLoaderTypes.MISSIONS);
    if (stored !== undefined) this.load(stored);
  }

  /** The progress of another device takes the place of this one's: no mission ends, and none pays what it owes. */
  updateInfo(data: unknown, fromServer = false): void {
    this.changeList(() => {
      for (const mission of this.missions) {
        mission.unsubscribe();
        this.takeOff(mission);
      }
      this.lastRemoved.clear();
      this.semaphoresOnHold = 0;
      this.teaser = undefined;
      this.load(data, fromServer);
      this.save();
    }, fromServer);
    this.refreshTeaser();
  }

  /** All go as if they had never been. */
  reset(): void {
    this.updateInfo([]);
  }

  private load(data: unknown, fromServer = false): void {
    const entries = migrateOldData(data);
    if (!entries) {
      DataLoader.keepAside(DataLoaderTypes.MISSIONS);
      return;
    }
    this.unknownMissionsData = [];
    this.changeList(() => {
      for (const entry of entries) this.loadEntry(entry, fromServer);
    });
  }

  private loadEntry(entry: StoredEntry, fromServer: boolean): void {
    const type = readMissionType(entry.type);
    const isKnown = type !== undefined && this.canCreateType(type);
    // Another game of the family may still have them.
    if (type !== undefined && !isKnown && OBSOLETE_TYPES.includes(getChildType(type))) return;
    if (!isKnown) this.handleUnknownType(entry);
    else if (this.findByType(type)) return;
    else if (entry.lastRemoved !== undefined) this.lastRemoved.set(type, Number(entry.lastRemoved) || 0);
    else if (entry.started === -1) this.teaser = type;
    else
      try {
        const { began, earlier } = this.add(type, readMission(entry), fromServer);
        if (began !== entry.started || earlier !== entry.earlier) this.save();
      } catch (error) {
        throwAsync(error);
        this.handleUnknownType(entry);
      }
  }

  /** Missions of other versions stay in the record. */
  private handleUnknownType(entry: StoredEntry): void {
    this.unknownMissionsData.push(entry);
    mirvane.playSession.set(EVENTS.DEBUG.UNKNOWN_MISSION_DAU, true);
  }

  getInfo(): object[] {
    const isStored = (type: MissionType) => this.findByType(type) !== undefined;
    const removed = [...this.lastRemoved].filter(([type]) => !isStored(type));
    return [
      ...this.missions.map((mission) => mission.save()),
      ...this.unknownMissionsData,
      ...removed.map(([type, lastRemoved]) => ({ type, lastRemoved })),
    ];
  }

  /** Games with levels wait for a better moment. */
  addUpdateTask = (): void => mirvane.synchronizer?.addUpdateTask('missions');

  save(withoutUpload = false): void {
    if (this.isChanging) {
      this.wantsSave = true;
      return;
    }
    DataLoader.save(DataLoaderTypes.MISSIONS, this.getInfo());
    if (!withoutUpload) this.addUpdateTask();
  }

  /** Missions may want to be saved while others are not in the list yet. */
  private changeList(change: () => void, withoutUpload?: boolean): void {
    if (this.isChanging) {
      change();
      return;
    }
    this.isChanging = true;
    try {
      change();
    } finally {
      this.isChanging = false;
      if (this.wantsSave) this.save(withoutUpload);
      this.wantsSave = false;
    }
  }

  // ---- the list

  add(type: MissionType, saved?: SavedMission, fromServer = false): Mission {
    const mission = new Mission(mirvane.missions.get(type)!, saved);
    this.missions = [...this.missions, mission];
    try {
      mission.start(!saved, !saved || fromServer);
    } catch (error) {
      this.missions = this.missions.filter((other) => other !== mission);
      throw error;
    }
    mission.logic?.onAdded?.();
    if (mission.record.sideBarJson !== false) mirvane.sideBar.addTemporaryIcon(new MissionIcon(mission));
    mirvane.offerManager.refreshByMission(mission.type);
    this.forgetChildren(mission);
    this.lastRemoved.delete(mission.type);
    mirvane.playSession.set(`${EVENTS.MISSION_DAU}_${mission.name}`, true);
    return mission;
  }

  remove(mission: Mission): void {
    this.changeList(() => {
      mission.beforeRemove();
      if (!this.missions.includes(mission)) return;
      this.hold(mission.record.semaphore ?? 0);
      const { oncePerEvent } = mission.record;
      this.lastRemoved.set(mission.type, oncePerEvent ? mission.finishTime() : host.now());
      this.forgetChildren(mission);
      this.takeOff(mission);
      this.save();
    });
  }

  private takeOff(mission: Mission): void {
    this.missions = this.missions.filter((other) => other !== mission);
    MissionIcon.remove(mission);
    this.table.resetResults(mission.type);
    mirvane.offerManager.refreshByMission(mission.type);
  }

  private hold(semaphore: number): void {
    if (!semaphore) return;
    this.semaphoresOnHold |= semaphore;
    host.setTimeout(() => {
      this.semaphoresOnHold &= ~semaphore;
    }, ONE_MINUTE);
  }

  /** What runs inside a mission begins anew with it. */
  private forgetChildren(mission: Mission): void {
    for (const type of mission.getChildMissionTypes()) this.lastRemoved.delete(type);
  }

  findByType(type: MissionType): Mission | undefined {
    const wanted = readMissionType(type);
    return this.missions.find((mission) => mission.type === wanted);
  }

  /** Whether the board of another journey lies in the slot. Only developers come upon one, and are told. */
  isTaken({ id, slot }: { id?: string; slot?: string }): boolean {
    const other = this.missions.find(
      ({ record }) => slot && record.slot === slot && record.id !== id && !isOtherJourney(record as Journey),
    );
    if (other) console.warn(`${other.name} goes on`);
    return other !== undefined;
  }

  findRunningMission(types: MissionType | readonly MissionType[]): Mission | undefined {
    const wanted = [types].flat().map(readMissionType);
    return this.missions.find((mission) => mission.isRunning() && wanted.includes(mission.type));
  }

  findBySemaphore(bits: number): Mission | undefined {
    return this.missions.find((mission) => mission.isRunning() && (mission.record.semaphore ?? 0) & bits);
  }

  /** The expedition whose board is shown. */
  findLocalExpedition(): Mission | undefined {
    const page = mirvane.travelBook.getCurrentExpedition();
    return this.missions.find(
      (mission) =>
        mission.isRunning() && mission.record.kind === 'expedition' && mission.record.id === page?.id,
    );
  }

  findLocalPass(): Mission | undefined {
    return this.missions.find(
      (mission) => mission.isRunning() && mission.record.kind === 'pass' && hasProperParent(mission.record),
    );
  }

  /** While such a mission of this world runs, time can be paid for in coins. */
  hasBoostTime(): boolean {
    return hasProperParent(this.findRunningMission(missionTypes.TYPE_BOOSTTIME)?.record);
  }

  getPlayableMissions(): readonly Mission[] {
    return this.missions.filter((mission) => mission.isRunning() && mission.canPlayMinigame());
  }

  /** A mission has something to show before the next level. */
  skipNext(): boolean {
    return this.missions.some(({ logic }) => logic?.skipNext?.());
  }

  getMissionWithIntent(): Mission | undefined {
    return this.missions.find(({ logic }) => logic?.hasIntent?.());
  }

  /** Answers whether a mission runs that it counts for. */
  dispatchEvent(target: Mission | MissionType, event: MissionEvent): boolean {
    const mission = target instanceof Mission ? target : this.findByType(target);
    if (!mission?.isRunning()) return false;
    mission.logic?.processEvent?.(event);
    return true;
  }

  // ---- their beginning

  /** The kinds of missions that this build can run. */
  getExistingTypes(): readonly MissionRecord[] {
    this.existingTypes ??= mirvane.missions.listExisting();
    return this.existingTypes;
  }

  canCreateType(type: MissionType): boolean {
    const record = mirvane.missions.get(type);
    if (!record || !this.getExistingTypes().includes(record)) return false;
    const { debugMode, disabled, projectName } = record.available ?? {};
    return mirvane.user.checkAvailable({ debugMode, disabled, projectName }, { ignoreProgress: true });
  }

  isAvailableByType(type: MissionType, options: AvailableOptions): boolean {
    const record = mirvane.missions.get(type);
    return record !== undefined && isOpenToPlayer(record, options);
  }

  listRemoved(): MissionType[] {
    return [...this.lastRemoved.keys()];
  }

  /**
   * When the last mission of the kind has gone. Only the end of a running event lies ahead: any other time in the future
   * comes from a clock that was set back, and counts as now.
   */
  getRemovalTime(type: MissionType): number | undefined {
    const key = readMissionType(type) ?? '';
    const time = this.lastRemoved.get(key);
    if (time === undefined || time <= host.now()) return time;
    const { oncePerEvent, feature = '' } = mirvane.missions.get(key) ?? {};
    const event = oncePerEvent && mirvane.eventManager.getFeatureEvent(feature);
    const latest = Math.max(host.now(), event ? event.finish : 0);
    if (time <= latest) return time;
    this.lastRemoved.set(key, latest);
    this.save();
    return latest;
  }

  /** Developers need not wait for a free moment, but for the end of a journey whose board would be lost. */
  planMission(type: MissionType): void {
    const slot = mirvane.missions.get(type)?.slot;
    if (this.isTaken({ slot }) || this.findByType(type)) return;
    this.next = type;
    this.run();
  }

  /** Begins the mission whose turn it is. */
  run(): void {
    const { missions, teasers } = canCreateTypes(this);
    const type = this.next ?? missions[0];
    this.next = undefined;
    if (type !== undefined) {
      this.add(type);
      if (this.teaser === type) this.teaser = undefined;
      this.save();
    }
    this.teaser = teasers[0] ?? this.teaser;
    this.refreshTeaser();
    for (const record of this.getExistingTypes()) this.manualStart(record.type);
  }

  private refreshTeaser(): void {
    TeaserIcon.refresh(this.teaser === undefined ? undefined : mirvane.missions.get(this.teaser));
  }

  /** Begins a mission that is not planned, if its kind agrees. */
  manualStart(type: MissionType, options: ManualStartOptions = {}): void {
    const record = mirvane.missions.get(type);
    if (!record?.manualStart || !this.canBeginHere(record) || this.findByType(type)) return;
    if (!mirvane.user.checkAvailable(record.available) || !record.manualStart(record, options)) return;
    this.add(type);
    this.save();
  }

  /** The world that the player sees has it, and no journey there is over. */
  private canBeginHere(record: MissionRecord): boolean {
    const { parentType } = record;
    const isOver = parentType !== undefined && this.findByType(parentType)?.isRunning() === false;
    return !isOver && hasProperParent(record);
  }

  /** The mission that is to be announced next. */
  pendingStartWindow(): Mission | undefined {
    return this.missions.find(
      (mission) =>
        mission.needShowStartWindow &&
        mission.record.startWindow &&
        mission.isRunning() &&
        this.canBeginHere(mission.record) &&
        mirvane.user.checkAvailable(mission.record.available),
    );
  }

  showStartWindow(): void {
    const mission = this.pendingStartWindow();
    if (!mission) return;
    const { meta } = mirvane;
    meta.displayIfFree({
      focus: `missionStartWindow_${mission.type}`,
      actions: [
        (next) => tellStory(mission, next),
        (next) => {
          mission.needShowStartWindow = false;
          meta.openWindow(next, () => mission.record.startWindow!(mission));
        },
        (next) => {
          const offer = mission.offerWindowShown
            ? undefined
            : mirvane.offerManager.findOffer({ mission: mission.type });
          if (offer) meta.openWindow(next, () => openOffer(offer));
          else next();
        },
        (next) => {
          const game = currentMerge();
          const lesson = game?.page.board.lessons[mission.record.tutorial ?? ''];
          if (lesson) game!.tutorial.showTutorial(lesson, next);
          else next();
        },
      ],
    });
  }

  // ---- their end

  /** Completed missions that may go without a word. */
  removeSilents(): void {
    for (const mission of this.missions)
      if (this.missions.includes(mission) && mission.isCompleted() && mission.canRemoveSilently())
        this.remove(mission);
  }

  wantsToShowCompleted(): Mission | undefined {
    return this.missions.find(
      (mission) =>
        mission.isCompleted() &&
        !mission.wasDisplayedCompleted &&
        (mission.logic?.canShowCompleted?.() ?? hasProperParent(mission.record)),
    );
  }
}

/** Somebody has come with the mission, and the player sees him first. */
function tellStory({ logic }: Mission, done: () => void): void {
  const game = currentMerge();
  const told = logic?.unitStory;
  if (!game || !told) {
    done();
    return;
  }
  logic.unitStory = undefined;
  // The board comes to its place first.
  told.unit.onCustomSpawn(SCROLL_TO_DURATION);
  game.unitStories.showUnitStory(done, told.story.dialogue, { unit: told.unit, delay: STORY_DELAY });
}
