/*
 * Draws the plate of the task that is finished by doing all the others, with its icon, a call to
 * action, the time left, a bar and the prize. The constructor makes the bar and the prize, build
 * lays everything out and listens to the task, and every update passes through onUpdate, which
 * sets the bar and shows either the prize or the mark. Once the task waits for the player,
 * onUpdate starts the prize's animation and hands it collect, which pays.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { ScaledProgressBar } from '../../../framework/ui/ScaledProgressBar.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { makeUnitImage } from '../../../map2d/view/unitPictures.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { hasRoom } from '../hasRoom.ts';
import { BoxPrizeView } from './BoxPrizeView.ts';
import type { DailyTask } from './DailyTask.ts';
import { getTaskTable } from './DailyTasksConfig.ts';
import { DailyTaskTimer } from './DailyTaskTimer.ts';

function createChest(task: DailyTask): Node {
  const { own } = getTaskTable();
  if (own) return new Sprite(own.chest);
  // Without a chest picture in the table the reward must hold a unit: the cast is not checked at
  // run time, so another kind of reward would fail only in makeUnitImage.
  const { unit } = task.getReward() as { unit: UnitReference };
  return makeUnitImage(unit, { preferStatic: true });
}

/** What the player gets for doing all tasks, how far he is, and until when he can. */
export class DailyTasksCompleteAllView extends Node {
  /**
   * Taken once, when the view is created, so the set of the day must be settled before that; a set
   * drawn later does not reach this view.
   */
  private readonly task = mirvane.dailyTasks.getCompleteAllTask()!;
  private readonly bar: ScaledProgressBar;
  private readonly check = new Sprite(frame('dailytasks', 'daily_task_mark_png'));
  private readonly prize: BoxPrizeView;
  /**
   * Turns true once and is not set back, so one view starts the animation at most once.
   */
  private isPrizeMoving = false;

  constructor(private readonly onDayOver: () => void) {
    super();
    this.prize = BoxPrizeView.create(createChest(this.task), 'DailyTasksWindow.tooltip');
    this.bar = ScaledProgressBar.create({
      progress: frame('progress_bar', 'bar_dailytask'),
      background: frame('progress_bar', 'bg_dailytask'),
      barText: { font: styles.FONTS.DAILY_TASKS_BAR },
    });
  }

  override build(): void {
    const { margin, padding, icon: iconBox } = styles.DailyTasksCompleteAllView;
    const icon = this.task.getIcon();
    fitToBox(icon, iconBox);
    // On a phone that is held across it stands beside the tasks.
    const line = mirvane.wideMode.isPhoneAcross()
      ? { direction: VERTICAL, x: 0 }
      : { direction: HORIZONTAL, y: 0 };
    const row = Layout.create([icon, this.createTextLayout(), this.createPrize()], {
      ...line,
      margin,
      padding,
    });
    const plate = createScale9Sprite(frame('dailytasks', 'complete_all_bg_png'), Scale9Rect.TwoPixelXY);
    plate.setContentSize(row.width, row.height);
    this.setContentSize(row.width, row.height);
    this.setAnchorPoint(0.5, 0.5);
    this.zOrder = 1;
    for (const node of [plate, row]) this.addChild(node).setPosition(row.width / 2, row.height / 2);
    this.task.onUpdateListener = this.createListener(() => this.onUpdate());
    // Called by hand once, because a task that was finished before the window opened may bring no
    // further update.
    this.onUpdate();
  }

  private createTextLayout(): Node {
    const { text: box, barHeight } = styles.DailyTasksCompleteAllView;
    const { wideMode } = mirvane;
    const isNarrow = wideMode.mode === WideMode.VERTICAL || wideMode.isPhoneAcross();
    const width = isNarrow ? box.width : box.wideWidth;
    const text = generateOnlyText('DailyTasksWindow.CTA', styles.FONTS.DAILY_TASK_CTA);
    text.setHorizontalAlignment('center');
    text.setWrapWidth(width);
    text.fitTo(width, box.height);
    const timer = DailyTaskTimer.create(this.onDayOver);
    fitToBox(timer, { width });
    this.bar.setContentSize(width, barHeight);
    this.bar.setLength(width);
    return Layout.create([text, timer, this.bar], { direction: VERTICAL, margin: box.margin, x: 0 });
  }

  private createPrize(): Node {
    const { width, height } = styles.BoxPrizeView;
    // A box of fixed size holds both pictures at its centre, so the row keeps its layout when the
    // mark takes the place of the prize.
    const spot = new Node();
    spot.setContentSize(width, height);
    spot.setAnchorPoint(0.5, 0.5);
    fitToBox(this.check, styles.DailyTasksCompleteAllView.mark);
    for (const node of [this.check, this.prize]) spot.addChild(node).setPosition(width / 2, height / 2);
    return spot;
  }

  private onUpdate(): void {
    const { task, bar, check, prize } = this;
    // With 3 of 5 tasks done the bar stands at 60 and its text is "3/5".
    bar.setPercentage((100 * task.progress) / task.goal);
    bar.updateBarText(`${task.progress}/${task.goal}`);
    check.visible = task.collected;
    prize.visible = !task.collected;
    // Updates may come while the animation runs and the task still waits; without the flag each
    // would start another one with its own call of collect.
    if (!task.isWaitingForPlayer() || this.isPrizeMoving) return;
    this.isPrizeMoving = true;
    prize.animate(this, () => this.collect());
  }

  /**
   * The room is checked before anything is paid. On false the task stays uncollected; true tells
   * the animation that the prize was given.
   */
  private collect(): boolean {
    if (!hasRoom(this.task.getReward())) return false;
    mirvane.dailyTasks.givePrize(this.task);
    return true;
  }
}
