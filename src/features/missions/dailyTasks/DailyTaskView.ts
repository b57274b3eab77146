/*
 * Draws one task as a row of icon, text and progress, and pays its reward on a click. The
 * constructor makes the parts that later updates and clicks need; `build()` arranges them, then
 * registers for the task's changes and brings the row up to date once. The task alone holds the
 * state, and `onUpdate()` derives from it what is visible. A click hands out the reward and marks
 * the task as collected through the set, which leads back to `onUpdate()`.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import type { NineSlice } from '../../../engine/NineSlice.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { inReadingOrder } from '../../../engine/text/direction.ts';
import { RewardsListComponent } from '../../../framework/rewards/RewardsListComponent.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { ALIGN_START, HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { ScaledProgressBar } from '../../../framework/ui/ScaledProgressBar.ts';
import { fitLines } from '../../../framework/ui/text/fitLines.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { mirvane } from '../../../mirvane.ts';
import type { DailyTask } from './DailyTask.ts';
import { DailytaskSwapButton } from './DailytaskSwapButton.ts';

const COLLECTED = 140;

/** A task with its reward, how far the player is, and the button that pays it. */
export class DailyTaskView extends Node {
  /**
   * Read once for each view: after a change of mode, the sizes fit only in a new view.
   */
  private readonly isWide = mirvane.wideMode.mode !== WideMode.VERTICAL;
  private readonly sizes = styles.DailyTaskView[this.isWide ? 'wide' : 'narrow'];
  private readonly bar: ScaledProgressBar;
  private readonly button: Button;
  private readonly check = new Sprite(frame('dailytasks', 'daily_task_mark_png'));
  private readonly rewards: RewardsListComponent;
  private background!: NineSlice;
  private icon!: Node;
  private text!: Node;
  private swapButton: Node | undefined;

  constructor(readonly task: DailyTask) {
    super();
    const { barFrames: progressFrames, buttonHeight: height, reward } = styles.DailyTaskView;
    const { width } = this.sizes.progress;
    this.bar = ScaledProgressBar.create({
      progress: frame('progress_bar', 'bar_dailytask'),
      background: frame('progress_bar', 'bg_dailytask'),
      progressFrames,
      barText: { font: styles.FONTS.DAILY_TASK_PROGRESS_FONT },
    });
    this.bar.setLength(width);
    this.button = Button.create({
      width,
      height,
      type: styles.UI.Button.Images.small_button_green,
      text: 'DailyTaskView.Get',
      onClicked: () => this.onRewardButtonClick(),
    });
    // Asking for the reward here fixes it for the task, so the set must already hold the task, as
    // the reward may depend on its slot.
    this.rewards = RewardsListComponent.create(task.getReward(), {
      small: true,
      iconDimensions: reward.icon,
      font: styles.FONTS.DAILY_TASK_REWARD_FONT,
      noPrefix: true,
      textDirection: HORIZONTAL,
      noFadeOut: true,
    });
  }

  override build(): void {
    const { margin } = styles.DailyTaskView;
    const { padding } = this.sizes;
    this.icon = this.createIcon();
    this.text = this.createText();
    const row = Layout.create([this.icon, this.text, this.createProgress()], {
      direction: HORIZONTAL,
      margin,
      padding,
      y: 0,
    });
    this.background = createScale9Sprite(frame('dailytasks', 'daily_task_bg_png'), Scale9Rect.TwoPixelXY);
    // The background takes its size from the finished row, so the row has to be laid out first.
    this.background.setContentSize(row.width, row.height);
    this.setContentSize(row.width, row.height);
    this.setAnchorPoint(0.5, 0.5);
    // The background is added first and so lies beneath the row.
    for (const node of [this.background, row]) this.addChild(node).setPosition(row.width / 2, row.height / 2);
    this.addSwapButton();
    // Assigned only now because `onUpdate()` touches the background, icon and text, which do not
    // exist before `build()`.
    this.task.onUpdateListener = this.createListener(() => this.onUpdate());
    this.onUpdate();
  }

  private createIcon(): Node {
    const { width, height } = this.sizes.icon;
    const plate = createScale9Sprite(frame('dailytasks', 'daily_task_icon_bg_png'), Scale9Rect.TwoPixelXY);
    plate.setContentSize(width, height);
    const icon = this.task.getIcon();
    fitToBox(icon, styles.DailyTaskView.icon);
    plate.addChild(icon).setPosition(width / 2, height / 2);
    return plate;
  }

  private createText(): Node {
    const { height, titleHeight, textMargin, reward } = styles.DailyTaskView;
    const { DAILY_TASK_FONT, DAILY_TASK_REWARD_FONT } = styles.FONTS;
    const { width } = this.sizes.text;
    const { text, replace } = this.task.getTitle();
    const title = generateOnlyText(text, DAILY_TASK_FONT, replace);
    fitLines(title, { width, height: titleHeight });
    title.setHorizontalAlignment('left');
    const label = generateOnlyText('RewardsListComponent.rewardTitle', DAILY_TASK_REWARD_FONT);
    const rewards = Layout.create(inReadingOrder([label, this.rewards], label.getString()), {
      direction: HORIZONTAL,
      margin: reward.margin,
      y: 0,
    });
    // Only the width is limited, so a long list of rewards shrinks instead of running into the
    // progress column.
    fitToBox(rewards, { width });
    const column = Layout.create([title, rewards], {
      direction: VERTICAL,
      margin: textMargin,
      align: ALIGN_START,
    });
    // A box of fixed size around the column keeps the progress part in the same place, however
    // long the title is.
    const box = new Node();
    box.setContentSize(width, height);
    box.setAnchorPoint(0.5, 0.5);
    column.setAnchorPoint(0, 0.5);
    box.addChild(column).setPosition(0, height / 2);
    return box;
  }

  private createProgress(): Node {
    const { width, height } = this.button;
    const spot = new Node();
    spot.setContentSize(width, height);
    spot.setAnchorPoint(0.5, 0.5);
    // All three share one centre, and `onUpdate()` picks which to show: the bar until the goal is
    // reached, the button while the reward waits, the check once it is taken.
    for (const node of [this.bar, this.check, this.button])
      spot.addChild(node).setPosition(width / 2, height / 2);
    return spot;
  }

  private addSwapButton(): void {
    const { task, isWide } = this;
    // Decided once, while building; a task that is finished later loses its button in
    // `onUpdate()`.
    if (!task.swappable || task.isFinished()) return;
    const { swap, narrowSwap } = styles.DailyTaskView;
    this.swapButton = this.addChild(DailytaskSwapButton.create(task), 1);
    this.swapButton.setPositionRound(isWide ? swap : narrowSwap);
  }

  private onUpdate(): void {
    const { task, bar } = this;
    const { progress, goal, collected } = task;
    const isFinished = task.isFinished();
    this.button.visible = task.isWaitingForPlayer();
    this.check.visible = collected;
    bar.visible = !isFinished;
    // A share of a hundred: 3 of 12 gives 25.
    bar.setPercentage((100 * progress) / goal);
    bar.updateBarText(`${progress}/${goal}`);
    if (isFinished) this.swapButton?.removeFromParent();
    if (!collected) return;
    // The progress part is left out, so the check keeps its full opacity. Nothing here brightens
    // the others again, as a collected task stays collected.
    for (const node of [this.background, this.icon, this.text]) {
      // Lets the children, such as the icon on its plate, fade along with their parent.
      node.setCascadeOpacityEnabledRecursively(true);
      node.opacity = COLLECTED;
    }
  }

  private onRewardButtonClick(): void {
    // A second click finds the task collected and stops here; otherwise the reward would be given
    // again.
    if (!this.task.isWaitingForPlayer()) return;
    this.rewards.receiveRewards();
    // This marks, saves and logs but hands out nothing itself, hence `receiveRewards()` before it.
    // It also calls the task's listener, so the row is already updated when the animation starts.
    mirvane.dailyTasks.collect(this.task);
    this.rewards.receiveRewardsAnimation();
  }
}
