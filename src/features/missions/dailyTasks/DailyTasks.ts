import { EVENTS } from '../../../boot/base/events.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { host } from '../../../engine/host.ts';
import { ONE_DAY, parseInterval } from '../../../engine/util/intervals.ts';
import { localPushTypes } from '../../../framework/core/localPushTypes.ts';
import { Random } from '../../../framework/core/Random.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../../../framework/core/storage/RecordFields.ts';
import { occasions } from '../../../framework/rewards/occasions.ts';
import { openRewards } from '../../../framework/rewards/openRewards.ts';
import { LongTimeout } from '../../../framework/ui/time/LongTimeout.ts';
import { PastMoment } from '../../../framework/ui/time/PastMoment.ts';
import { mirvane } from '../../../mirvane.ts';
import { Activity } from '../../social/Social.ts';
import { countPlay } from './countPlay.ts';
import { DailyTask, type StoredTask } from './DailyTask.ts';
import {
  ACTIVE_TASKS,
  type DailyTaskData,
  type DailyTaskName,
  dailyTaskTypes,
  getTaskTable,
  type TaskSubject,
} from './DailyTasksConfig.ts';

const DEBUG_DURATION = parseInterval('600 seconds');
/** Who has begun is reminded so long before the end. */
const PUSH_UNTIL_RESET_TIME = parseInterval('5 hours');
const WORTH_REMINDING = 2;
const REMINDER = localPushTypes.DAILY_TASKS_UNCOMPLETED;
const NEVER = -1;

/** The kinds that may stand in a slot, with what was drawn for each. */
type Candidates = ReadonlyMap<number, DailyTaskData>;

/**
 * Six tasks for a day. The day begins when the player opens their window, and whatever is done in the game counts
 * through `addProgress`.
 */
export class DailyTasks {
  /** When the set was drawn. */
  private readonly whenStart = new PastMoment(NEVER);
  /** By their slots; none before the first set. */
  private tasks: readonly DailyTask[] = [];
  private finishTimeout: LongTimeout | undefined;
  onTaskSwappedOut: (slot: number) => void = () => {};

  start(isNewUser: boolean): this {
    if (isNewUser) this.save();
    else this.load();
    countPlay((name, options) => this.addProgress(name, 1, options));
    return this;
  }

  // ---- the record

  getInfo(): { whenStart: number; tasks: StoredTask[] } {
    return { whenStart: this.whenStart.time, tasks: this.tasks.map((task) => task.getSaveInfo()) };
  }

  /** From the device, or as the server has it. */
  load(stored: unknown = DataLoader.load(DataLoaderTypes.DAILY_TASKS)): this {
    const record = isRecord(stored) ? stored : {};
    const whenStart = new RecordFields(record).number('whenStart') ?? NEVER;
    this.whenStart.time = whenStart;
    const entries = Array.isArray(record.tasks) && record.tasks.length === ACTIVE_TASKS ? record.tasks : [];
    const known = entries.flatMap((entry) => DailyTask.Create(this, entry) ?? []);
    // A set that cannot be played is none: what was there before it belongs to another game.
    this.tasks = known.length === ACTIVE_TASKS ? known : [];
    if (this.tasks.length < entries.length) this.whenStart.time = NEVER;
    // After the clock was set back the day begins now, and not anew with every start.
    if (whenStart > host.now()) this.save(false);
    this.processFinishState();
    return this;
  }

  save(isForServer = true): void {
    DataLoader.save(DataLoaderTypes.DAILY_TASKS, this.getInfo());
    if (isForServer) mirvane.synchronizer?.addUpdateTask('dailytasks');
  }

  // ---- questions

  getTasks(): readonly DailyTask[] {
    return this.tasks;
  }

  getActiveTasks(): DailyTask[] {
    return this.tasks.filter((task) => !task.isFinished());
  }

  getFinishedTasks(): DailyTask[] {
    return this.tasks.filter((task) => task.isFinished());
  }

  /** As long as there is something to do for it. */
  getTaskByType(type: number | undefined): DailyTask | undefined {
    return this.getActiveTasks().find((task) => task.type === type);
  }

  getNotCollectedTasks(): DailyTask[] {
    return this.tasks.filter((task) => task.isWaitingForPlayer());
  }

  getTaskSlot(task: DailyTask): number {
    return this.tasks.indexOf(task);
  }

  getCompleteAllTask(): DailyTask | undefined {
    return this.tasks.find(({ type }) => type === dailyTaskTypes.COMPLETE_ALL);
  }

  getTimeLeft(): number {
    const duration = mirvane.config.debugMode ? DEBUG_DURATION : ONE_DAY;
    return this.whenStart.getLeft(duration);
  }

  isRunning(): boolean {
    return this.tasks.length > 0 && this.getTimeLeft() > 0;
  }

  // ---- a new set

  /** The player looks at his tasks: those of another day make room for new ones. */
  processResults(): void {
    if (this.isRunning()) return;
    // What was reached is still paid.
    for (const task of this.getNotCollectedTasks()) this.givePrize(task);
    this.tasks = this.generateTasks();
    this.whenStart.time = host.now();
    this.save();
    this.processFinishState();
    this.refreshButtons();
    logEvent(EVENTS.DAILY_TASKS_START);
  }

  private generateTasks(): DailyTask[] {
    const chosen = new Set<number>();
    return prepareTaskBySlots().map((candidates, slot) => {
      const task = this.draw(candidates, slot, chosen)!;
      chosen.add(task.type);
      return task;
    });
  }

  private draw(candidates: Candidates, slot: number, taken: ReadonlySet<number>): DailyTask | undefined {
    const type = Random.choose([...candidates.keys()].filter((candidate) => !taken.has(candidate)));
    if (type === undefined) return undefined;
    const data = candidates.get(type)!;
    return new DailyTask(this, type, data[slot]!, data);
  }

  /** The window has news, or none any more. */
  refreshButtons(): void {
    mirvane.sideBar.resetByClassName('DailyTasksIcon');
    mirvane.toolbar.resetByType('tasks');
  }

  private processFinishState(): void {
    this.finishTimeout?.remove();
    this.finishTimeout = undefined;
    const left = this.getTimeLeft();
    if (left <= 0) return;
    this.finishTimeout = new LongTimeout(() => {
      this.refreshButtons();
      this.processFinishState();
    }, left);
  }

  /** Another kind of task comes in its place. */
  swapOutTask(task: DailyTask): void {
    const slot = this.getTaskSlot(task);
    const types = this.tasks.map(({ type }) => type);
    const slots = prepareTaskBySlots();
    const candidates = slots[slot];
    if (!candidates) {
      const listed = JSON.stringify(slots.map((each) => [...each.keys()]));
      const present = JSON.stringify(types);
      throw new Error(
        `undefined data for task '${task.type}', slot '${slot}', tasks '${present}', slots '${listed}'`,
      );
    }
    const other = this.draw(candidates, slot, new Set(types));
    if (!other) return;
    this.tasks = this.tasks.map((each) => (each === task ? other : each));
    this.save();
    this.onTaskSwappedOut(slot);
  }

  // ---- progress and rewards

  addProgress(name: DailyTaskName, amount?: number, options?: TaskSubject): void {
    if (this.isRunning()) this.getTaskByType(dailyTaskTypes[name])?.addProgress(amount, options);
  }

  /** For what is known as a whole. */
  setProgress(name: DailyTaskName, value: number, options?: TaskSubject): void {
    if (this.isRunning()) this.getTaskByType(dailyTaskTypes[name])?.setProgress(value, options);
  }

  taskWasFinished(task: DailyTask): void {
    const { length: left } = this.getActiveTasks();
    logEvent(`${EVENTS.DAILY_TASK_FINISH_AMOUNT}${ACTIVE_TASKS - left}`);
    mirvane.playSession.inc(EVENTS.SESSION_DAILY_TASK_FINISH);
    if (task !== this.getCompleteAllTask()) this.addProgress('COMPLETE_ALL');
    this.preparePush();
  }

  private preparePush(): void {
    const { length: left } = this.getActiveTasks();
    if (ACTIVE_TASKS - left < WORTH_REMINDING) return;
    const delay = this.getTimeLeft() - PUSH_UNTIL_RESET_TIME;
    mirvane.localPushes.sendPush(REMINDER, left > 0 && delay > 0 ? delay : undefined);
  }

  /** The reward is given in the same turn. */
  collect(task: DailyTask): void {
    if (!task.isWaitingForPlayer()) return;
    logEvent(`${EVENTS.DAILY_TASK_REWARD}${this.getTaskSlot(task)}`);
    mirvane.playSession.inc(EVENTS.SESSION_DAILY_TASK_REWARD);
    task.collect();
    const { social, friends } = mirvane;
    if (friends) social.sendActivity?.(Activity.DAILY_TASK, { userName: friends.getPlayer().name });
  }

  /** Collects with a window of its own. */
  givePrize(task: DailyTask): void {
    if (!task.isWaitingForPlayer()) return;
    const reward = task.getReward();
    this.collect(task);
    openRewards(reward, occasions.dailyTask);
  }
}

/** Each kind draws once, whatever the number of slots in which it could stand. */
function prepareTaskBySlots(): Candidates[] {
  const drawn = Object.entries(getTaskTable().rows)
    .filter(([, { filter }]) => filter?.() ?? true)
    .map(([type, { dynamic }]) => [Number(type), dynamic()] as const);
  return Array.from({ length: ACTIVE_TASKS }, (_, slot) => new Map(drawn.filter(([, data]) => slot in data)));
}
