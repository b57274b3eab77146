/*
 * Shows the day's tasks: the plate for doing all of them and a scrolling list of the others.
 * Loading settles the day first, then builds the content from the tasks that result, and ends with
 * a scroll through the list. The methods share taskViews, whose indexes must equal the slots of
 * the tasks: createScroll fills it, showTasks searches it for a waiting reward, and animateSwapOut
 * replaces one entry when a task is swapped.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { styles } from '../../../boot/base/styles.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { frame } from '../../../boot/resources/links.ts';
import {
  backInOut,
  delay,
  fadeIn,
  fadeOut,
  moveBy,
  moveTo,
  parallel,
  removeSelf,
  scaleTo,
  sequence,
} from '../../../engine/actions/index.ts';
import type { Node } from '../../../engine/Node.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { ScrollAction } from '../../../framework/ui/scroll/ScrollAction.ts';
import { DIR_VERTICAL, SCROLLS, ScrollView } from '../../../framework/ui/scroll/ScrollView.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { findPerson } from '../findPerson.ts';
import { DailyTasksCompleteAllView } from './DailyTasksCompleteAllView.ts';
import { dailyTaskTypes, getTaskTable } from './DailyTasksConfig.ts';
import { DailyTaskView } from './DailyTaskView.ts';

/** Seconds. */
const LOOK = 0.55;
const SCROLL = 1;
const VISIBLE = { top: 0.6, bottom: 0.6 };

/** The tasks of the day. Opening it begins a new day when the last one is over. */
export class DailyTasksWindow extends Window {
  /**
   * Falls back to the dwarf when there is no active hero. It is kept in a field so that the bundle
   * named in listBundles belongs to the person whom the window shows.
   */
  private readonly person = findPerson(mirvane.unitsLibrary.getActiveHero() ?? 'dwarf');
  /**
   * Assigned in createScroll, so it is undefined until the content has been created.
   */
  private scroll!: ScrollView;
  /** By the slots of their tasks. */
  private taskViews: DailyTaskView[] = [];

  override listBundles(): readonly string[] {
    const { own } = getTaskTable();
    return ['dailytasks', `person_${this.person.role}`, ...(own ? [own.bundle] : [])];
  }

  /** The chest for whoever does all tasks. */
  override listLatePictures(): readonly (UnitReference | string)[] {
    const { own, rows } = getTaskTable();
    const { unit } = rows[dailyTaskTypes.COMPLETE_ALL]!.reward as { unit: UnitReference };
    // A table with its own chest picture has it in the bundle that listBundles adds, so no unit
    // picture is needed then.
    return own ? [] : [unit];
  }

  protected override onWindowLoaded(): void {
    // Must come before createContent: the views take their tasks when they are created and would
    // otherwise show those of a day that is over.
    mirvane.dailyTasks.processResults();
    super.onWindowLoaded({
      name: 'dailytaskswindow',
      title: 'DailyTasksWindow.title',
      content: this.createContent(),
      foreground: frame('windows', 'window_foreground_png'),
      noPadding: true,
      person: this.person,
    });
    this.showTasks();
  }

  protected override onOpened(): void {
    const { dailyTasks, playSession } = mirvane;
    logEvent(EVENTS.DAILY_TASKS_OPEN_WINDOW);
    playSession.set(EVENTS.SESSION_DAILY_TASK_OPEN_WINDOW, true);
    dailyTasks.onTaskSwappedOut = this.createListener((slot: number) => this.animateSwapOut(slot));
  }

  private createContent(): Node {
    const { margin, padding, across } = styles.DailyTasksWindow;
    // The callback goes on to the timer. The end of the day closes the window, and the next
    // opening draws new tasks.
    const all = DailyTasksCompleteAllView.create(() => this.close());
    const line = mirvane.wideMode.isPhoneAcross()
      ? { ...across, direction: HORIZONTAL, y: 0 }
      : { margin, padding, direction: VERTICAL, x: 0 };
    return Layout.create([all, this.createScroll()], line);
  }

  private createScroll(): Node {
    const { scroll, tasksMargin: margin } = styles.DailyTasksWindow;
    const { dailyTasks } = mirvane;
    // The task for doing all stands in the last slot, so leaving it out keeps the indexes 0 to 4
    // equal to the slots.
    const tasks = dailyTasks.getTasks().filter((task) => task !== dailyTasks.getCompleteAllTask());
    this.taskViews = tasks.map((task) => DailyTaskView.create(task));
    const list = Layout.create(this.taskViews, { direction: VERTICAL, margin, x: 0 });
    this.scroll = ScrollView.create(list, { direction: DIR_VERTICAL });
    const height = mirvane.wideMode.mode === WideMode.VERTICAL ? scroll.narrowHeight : scroll.height;
    this.scroll.setContentSize(list.width + 2 * scroll.paddingX, height);
    return this.scroll;
  }

  /** All tasks pass by, and the list stops where a reward waits. */
  private showTasks(): void {
    const { scroll, taskViews } = this;
    scroll.scrollTo(SCROLLS.LOWER_RIGHT);
    scroll.scheduleOnce(() => {
      const index = taskViews.findIndex(({ task }) => task.isWaitingForPlayer());
      // The index is -1 when no reward waits and 0 when the first task has one; both lead to the
      // top. Of five views, index 4 leads to the end, and 1 to 3 scroll to the view itself.
      if (index <= 0) scroll.scrollTo(SCROLLS.UPPER_LEFT, SCROLL);
      else if (index === taskViews.length - 1) scroll.scrollTo(SCROLLS.LOWER_RIGHT, SCROLL);
      else {
        const move = new ScrollAction(taskViews[index], { visibleBox: VISIBLE, duration: SCROLL });
        scroll.runAction(move.easing(backInOut));
      }
    }, LOOK);
  }

  /** The new task comes down upon the old one, which falls away. */
  private animateSwapOut(slot: number): void {
    const before = this.taskViews[slot]!;
    // The new task must already stand in its slot when the listener is called, since it is read
    // from there.
    const view = DailyTaskView.create(mirvane.dailyTasks.getTasks()[slot]!);
    const { x, y } = before;
    before.parent!.addChild(view, 1).setPosition(x, y + 0.8 * view.height);
    this.taskViews[slot] = view;
    // Without this the fades would change the opacity of the two views but not that of their
    // children.
    for (const node of [before, view]) node.setCascadeOpacityEnabledRecursively(true);
    view.opacity = 0;
    view.setScale(1.02);
    // The new view starts after 0.4 seconds, arrives at 0.8 and shrinks to its normal size between
    // 0.7 and 0.9.
    view.runAction(
      sequence(delay(0.4), parallel(moveTo(0.4, x, y), fadeIn(0.4), sequence(delay(0.3), scaleTo(0.2, 1)))),
    );
    // The old view swells for 0.2 seconds, rests for 0.05, falls for 0.5 and is removed at 0.75,
    // while the new one is still coming down.
    before.runAction(
      sequence(
        scaleTo(0.2, 1.035),
        delay(0.05),
        parallel(fadeOut(0.5), scaleTo(0.5, 0.85), moveBy(0.5, 0, -200)),
        removeSelf(),
      ),
    );
  }
}
