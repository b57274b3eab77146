/*
 * Holds one task's state: how far it is, its goal, what was drawn for it and whether it was paid.
 * Progress comes in through `addProgress()` or `setProgress()`, which drop whatever does not fit
 * the task, save the set, and then tell the set, the view's listener and the player. Title, icon
 * and reward come from the task table's row for the type. A task moves from unfinished to waiting
 * for the player to collected, and never back from the last two.
 */
import { frame } from '../../../boot/resources/links.ts';
import { host } from '../../../engine/host.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import type { TextParameters } from '../../../engine/text/PlainText.ts';
import { isRecord, RecordFields } from '../../../framework/core/storage/RecordFields.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';

import { showCount } from '../../../map2d/gameEvents.ts';
import { mirvane } from '../../../mirvane.ts';
import type { DailyTasks } from './DailyTasks.ts';
import { type DailyTaskData, dailyTaskTypes, getTaskTable, type TaskSubject } from './DailyTasksConfig.ts';

const { WATCH_ADS, COMPLETE_ALL } = dailyTaskTypes;
const SUBJECTS = ['color', 'letter', 'cardValue', 'cardSuit'] as const;
/** Not everybody wants to do these. */
const SWAPPABLE_TASKS: readonly number[] = [WATCH_ADS];

export interface StoredTask {
  type: number;
  progress: number;
  collected?: boolean;
  goal: number;
  data: DailyTaskData;
}

/** A small goal for today. */
export class DailyTask {
  progress = 0;
  /** Its reward was taken. */
  collected = false;
  readonly swappable: boolean;
  /**
   * One listener at a time: whoever assigns it later replaces the earlier one.
   */
  onUpdateListener: () => void = () => {};
  /** As the player was told last. */
  private lastProgress = 0;
  private reward: RewardMap | undefined;

  constructor(
    private readonly set: DailyTasks,
    readonly type: number,
    readonly goal: number,
    readonly data: DailyTaskData,
  ) {
    this.swappable = SWAPPABLE_TASKS.includes(type);
  }

  /** Nothing for a task that nobody could finish. */
  static Create(set: DailyTasks, stored: unknown): DailyTask | undefined {
    if (!isRecord(stored)) return undefined;
    const fields = new RecordFields(stored);
    const type = fields.number('type') ?? -1;
    const goal = fields.number('goal') ?? 0;
    const row = getTaskTable().rows[type];
    const drawn = isRecord(stored.data) ? (stored.data as DailyTaskData) : {};
    // A row with `read` may answer nothing for stored data, and then the task is refused. Without
    // `read` the data is taken as it stands.
    const data = row?.read ? row.read(drawn) : drawn;
    if (!row || goal <= 0 || !data) return undefined;
    const task = new DailyTask(set, type, goal, data);
    // Kept within 0 and the goal: a stored 12 for a goal of 10 loads as 10, which counts as
    // finished.
    task.progress = Math.min(Math.max(fields.number('progress') ?? 0, 0), goal);
    task.collected = fields.flag('collected') ?? false;
    return task;
  }

  getSaveInfo(): StoredTask {
    const { type, progress, collected, goal, data } = this;
    // `collected` is written only when true; `Create()` reads its absence as false.
    return { type, progress, ...(collected && { collected }), goal, data };
  }

  isFinished(): boolean {
    return this.progress >= this.goal;
  }

  isWaitingForPlayer(): boolean {
    return this.isFinished() && !this.collected;
  }

  /** Of many at once there may be more; anything else has to be the very thing. */
  private isApplicable(done: TaskSubject): boolean {
    const { data } = this;
    return (
      (done.mergeAmount ?? 0) >= (data.mergeAmount ?? 0) &&
      SUBJECTS.every((what) => done[what] === data[what])
    );
  }

  addProgress(amount = 1, options: TaskSubject = {}): void {
    // Zero, negative and NaN amounts change nothing, so progress can fall only through
    // `setProgress()`.
    if (amount > 0) this.setProgress(this.progress + amount, options);
  }

  setProgress(value: number, options: TaskSubject = {}): void {
    // What goes beyond the goal is cut off: 4 + 3 for a goal of 5 becomes 5.
    const progress = Math.min(value, this.goal);
    // Written as a negation so that NaN is turned away too; `progress < 0` would let it pass.
    if (!(progress >= 0) || progress === this.progress) return;
    // Asked before the new value is stored, so a finished task stays as it is and reports its
    // finish once.
    if (this.isFinished() || !this.isApplicable(options)) return;
    this.progress = progress;
    this.set.save();
    // The set counts its unfinished tasks in this call, so the new progress must already be
    // stored.
    if (this.isFinished()) this.set.taskWasFinished(this);
    showCount(() => {
      this.onUpdateListener();
      if (this.isFinished()) this.set.refreshButtons();
      // What comes in the same moment is told at once.
      if (this.type !== COMPLETE_ALL) host.setTimeout(() => this.notifyProgress(), 0);
    });
  }

  private notifyProgress(): void {
    const { progress, lastProgress, goal } = this;
    // Of several steps in one moment, the first timeout tells the whole way, say from 2 to 4, and
    // the later ones find nothing new.
    if (progress === lastProgress) return;
    const { text, replace } = this.getTitle();
    mirvane.notification.create(text, {
      toReplace: replace,
      image: frame('notification', 'icon'),
      progress: { amount: lastProgress, newAmount: progress, total: goal },
    });
    this.lastProgress = progress;
  }

  collect(): void {
    if (!this.isWaitingForPlayer()) return;
    this.collected = true;
    this.set.save();
    this.onUpdateListener();
    this.set.refreshButtons();
  }

  // ---- what the player sees

  getTitle(): { text: string; replace: TextParameters } {
    const { type, goal, data } = this;
    const { rows, title } = getTaskTable();
    // The row exists: `Create()` refuses a type without one, and new sets draw their types from
    // the table itself.
    return { text: title(type), replace: rows[type]!.describe?.(data, goal) ?? {} };
  }

  getIcon(): Node {
    const { rows, icon } = getTaskTable();
    return rows[this.type]!.createIcon?.(this.data) ?? new Sprite(icon(this.type));
  }

  /** It stays what it was when the player saw it first. */
  getReward(): RewardMap {
    const { reward } = getTaskTable().rows[this.type]!;
    // A reward function gets the task's slot, which is -1 until the set holds the task. The first
    // answer is kept, so ask only after that.
    this.reward ??= typeof reward === 'function' ? reward(this.set.getTaskSlot(this)) : reward;
    return this.reward;
  }
}
