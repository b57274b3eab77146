/*
 * Places the columns of the levels next to each other in a horizontal scroll view, with the bar
 * behind them, and plays earned points as movement of that bar. Building ends by putting listeners
 * on the hooks of the logic. When the window is shown, the columns are refreshed and the view
 * scrolls to the level that matters, and only then is the logic asked to play. From there the
 * logic leads: it hands over a target, the animation runs and calls done, and the logic stores the
 * step and asks for the next one.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, url } from '../../../boot/resources/links.ts';
import { call, delay, sequence } from '../../../engine/actions/index.ts';
import { onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import type { RewardsList } from '../../../framework/rewards/RewardsList.ts';
import type { FingerView } from '../../../framework/ui/dialogues/FingerView.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { ScaledProgressBar } from '../../../framework/ui/ScaledProgressBar.ts';
import { DIR_HORIZONTAL, SCROLLS, ScrollView } from '../../../framework/ui/scroll/ScrollView.ts';
import type { LevelProgress } from '../../../map2d/BoardGame.ts';
import { mirvane } from '../../../mirvane.ts';
import { PassColumn } from './PassColumn.ts';
import type { PassMissionLogic } from './PassMissionLogic.ts';

/** Seconds. */
const LOOK = 0.4;
const MOVE = 0.8;
/**
 * Less than MOVE, so the logic goes on 0.2 seconds before the bar has finished its move.
 */
const NEXT = 0.6;
const STEP = 0.35;

/** All levels of a pass side by side, and the bar that grows from one to the next. */
export class PassProgress extends Node {
  private readonly columns: readonly PassColumn[];
  private readonly bar: ScaledProgressBar;
  scroll!: ScrollView;
  private finger: FingerView | undefined;

  constructor(
    private readonly logic: PassMissionLogic,
    private readonly length: number,
  ) {
    super();
    // The index of a column is its level; scrolling and animateStep look columns up that way.
    this.columns = logic.levels.map((_, level) => PassColumn.create(logic, level));
    this.bar = ScaledProgressBar.create({
      progress: frame('progress_bar', 'bar_passprogress'),
      background: frame('progress_bar', 'bg_passprogress'),
    });
  }

  override build(): void {
    const { columns, length } = this;
    const { height } = styles.PassWindow.track;
    const { width } = styles.PassColumn;
    this.setContentSize(length, height);
    this.setAnchorPoint(0.5, 0.5);
    this.addStrips();
    const track = new Node();
    track.setContentSize(width * columns.length, height);
    track.setAnchorPoint(0.5, 0.5);
    this.addBar(track);
    for (const [index, column] of columns.entries())
      track.addChild(column, 1).setPosition((index + 0.5) * width, height / 2);
    const content = Object.assign(track, { visibilityCheckList: columns });
    this.scroll = ScrollView.create(content, { direction: DIR_HORIZONTAL, scrollBarEnabled: false });
    this.scroll.setContentSize(length, height);
    this.addChild(this.scroll, 1).setPosition(length / 2, height / 2);
    this.scroll.scrollTo(SCROLLS.LOWER_RIGHT);
    // Comes last, because the listeners work with the scroll view created above.
    this.follow();
  }

  private addStrips(): void {
    const { length } = this;
    const { height } = styles.PassWindow.track;
    const { strip } = styles.PassProgress;
    const pictures = [frame('passprogress', 'prize_bg_blue'), frame('passprogress', 'prize_bg_orange')];
    for (const [index, picture] of pictures.entries()) {
      const sprite = createScale9Sprite(picture, Scale9Rect.TwoPixelXY);
      sprite.setContentSize(length, strip.height);
      // The centres lie at a quarter and three quarters of the height: 100 and 300 if it is 400.
      this.addChild(sprite).setPosition(length / 2, (height * (1 + 2 * index)) / 4);
    }
  }

  private addBar(track: Node): void {
    const { bar, logic } = this;
    const { padding } = styles.PassProgress.bar;
    bar.setLength(track.width - 2 * padding);
    // Starts from what the player has seen, not from what he has earned; the difference is left
    // for showProgress to play.
    bar.setPercentage(this.calcPercentage(logic.shownProgress));
    track.addChild(bar).setPosition(track.width / 2, track.height / 2);
    // In debug mode a press on the bar fills the current level and plays it at once.
    if (mirvane.config.debugMode)
      onClick(bar, () => {
        logic.completeCurrentTask();
        logic.showProgress();
      });
  }

  private follow(): void {
    const { logic } = this;
    // Replaces a default that goes on immediately. From now on the logic waits for done, and
    // without that call the remaining levels would not be played.
    logic.onAnimateProgressChange = this.createListener((target, done) => this.animateChange(target, done));
    logic.onNextProgressStep = this.createListener((level, energy, done) =>
      this.animateStep(level, energy, done),
    );
    logic.onShowFinger = this.createListener(() => this.showFinger());
    // The fixed key means that a progress built later takes the place of an earlier one instead of
    // being called beside it.
    logic.onShowWindowListeners.set(
      'passProgress',
      this.createListener(() => this.onShow()),
    );
  }

  /** The bar leads from point to point, the first half as far away as the others, and after the last one to its end. */
  private calcPercentage({ level, progress }: LevelProgress): number {
    // With 10 levels, half of level 0 gives 2.5 and all of it 5, which is also where level 1
    // starts. Half of level 3 gives 30.
    const { levels } = this.logic;
    const share = level < levels.length ? progress / levels[level]!.goal : 0;
    // A last level played to its goal has a share of 1 and ends here, so the bar runs to 100
    // instead of stopping at 95.
    if (level + share >= levels.length) return 100;
    return (100 * (level === 0 ? share / 2 : level - 0.5 + share)) / levels.length;
  }

  // ---- what the player has earned is played

  private onShow(): void {
    const { logic, columns, scroll } = this;
    this.finger?.removeFromParent();
    this.finger = undefined;
    // Has to precede findClaimable, which reads the states that the icons set here.
    for (const column of columns) column.updateState();
    // After the last level the shown level equals the number of columns, so it is held at the last
    // one.
    const shown = Math.min(logic.shownProgress.level, columns.length - 1);
    // A waiting reward is looked for only if nothing is left to play; otherwise the view goes to
    // where the bar stands.
    const waiting = logic.isAllProgressShown() ? this.findClaimable()?.level : undefined;
    const target = columns[waiting ?? shown];
    scroll.scheduleOnce(() => scroll.scrollTo(target, MOVE, { callback: () => logic.showProgress() }), LOOK);
  }

  private findClaimable() {
    // Columns are in order of level, so the lowest level with something to claim wins.
    return this.columns.flatMap(({ icons }) => icons).find((icon) => icon.isClaimable());
  }

  private showFinger(): void {
    this.finger = this.findClaimable()?.addFinger();
  }

  private animateChange(target: LevelProgress, done: () => void): void {
    const { bar, columns, scroll } = this;
    scroll.scrollTo(columns[Math.min(target.level, columns.length - 1)], MOVE);
    bar.animatedChange(this.calcPercentage(target), { time: MOVE });
    scroll.runAction(sequence(delay(NEXT), call(done)));
  }

  private animateStep(level: number, energy: RewardsList, done: () => void): void {
    // By now the logic has stored the level as seen and received its energy, so this only shows
    // it. The next level follows after STEP, without waiting for the energy to arrive.
    const column = this.columns[level]!;
    column.complete();
    mirvane.audio.playSound(url('passprogress', 'task_done_sfx'));
    energy.collectRewardsAnimation(column.point, { beginScale: 0.8 });
    this.scroll.runAction(sequence(delay(STEP), call(done)));
  }
}
