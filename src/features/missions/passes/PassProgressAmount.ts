/*
 * Shows the points of the level that the player has seen, as "points / goal" beside a caption and
 * an icon. It is built from the shown progress and afterwards driven by two hooks of the logic,
 * one that counts to a new amount and one that turns to the next level. Neither reports back, so
 * the pace is set by whoever answers the progress hooks.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { composed } from '../../../boot/resources/names.ts';
import { cubicOut, progress, scaleTo, sequence } from '../../../engine/actions/index.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import type { LabelTTF } from '../../../framework/ui/text/LabelTTF.ts';
import type { LevelProgress } from '../../../map2d/BoardGame.ts';
import type { PassMissionLogic } from './PassMissionLogic.ts';

/**
 * As long as the move of the bar in PassProgress, so that number and bar run side by side.
 */
const COUNT = 0.8;
const item = composed(['star', 'crystal'], (name) => frame('passprogress', `progress_${name}`));

/** The points of the level at which the player works. */
export class PassProgressAmount extends Layout {
  private amount: LabelTTF | undefined;
  /** As wide as the amount becomes, so that nothing moves while it is counted. */
  private readonly room = new Node();

  constructor(private readonly logic: PassMissionLogic) {
    const { margin, width } = styles.PassProgressAmount;
    super([], { direction: HORIZONTAL, margin, dimensions: { width }, y: 0 });
  }

  override build(): void {
    const { logic } = this;
    const { PASS_PROGRESS_IMAGE_TEXT } = styles.FONTS;
    const { level, progress: points } = logic.shownProgress;
    // Missing once all levels have been seen. Then only the closing text appears, and no hooks are
    // set, as there is no amount to animate.
    const current = logic.levels[level];
    if (!current) {
      this.setItems([generateOnlyText('PassWindow.completed', PASS_PROGRESS_IMAGE_TEXT)]);
      return;
    }
    const star = new Sprite(item((logic.mission.record.collectItemName ?? 'star') as 'star'));
    fitToBox(star, styles.PassProgressAmount.icon);
    this.amount = generateOnlyText(`${points} / ${current.goal}`, PASS_PROGRESS_IMAGE_TEXT);
    // Fixed at its left edge, so that further digits extend into the room on the right.
    this.amount.setAnchorPoint(0, 0.5);
    this.room.addChild(this.amount);
    this.room.setAnchorPoint(0.5, 0.5);
    this.makeRoom(current.goal);
    this.setItems([generateOnlyText('PassWindow.progress', PASS_PROGRESS_IMAGE_TEXT), star, this.room]);
    logic.onAnimateAmountChange = this.createListener((from, to, goal) => {
      // The values in between are fractions, hence the rounding.
      const count = (value: number) => this.amount!.setPlainString(`${Math.round(value)} / ${goal}`);
      this.amount!.runAction(progress(COUNT, from.progress, to.progress, count).easing(cubicOut));
    });
    logic.onNextAmountStep = this.createListener((next) => this.animateStep(next));
  }

  private makeRoom(goal: number): void {
    const { room } = this;
    // Measured with the goal on both sides: for a goal of 100 the room fits "100 / 100" even while
    // "7 / 100" is shown.
    const { width, height } = generateOnlyText(`${goal} / ${goal}`, styles.FONTS.PASS_PROGRESS_IMAGE_TEXT);
    room.setContentSize(width, height);
    this.amount!.setPosition(0, height / 2);
  }

  /** The next level begins; after the last one its goal stays. */
  private animateStep({ level }: LevelProgress): void {
    const { levels } = this.logic;
    const next = levels[level];
    const { goal } = next ?? levels.at(-1)!;
    // The next step comes before the count has run its full time. Left running, it would write the
    // old goal over the new text.
    this.amount!.stopAllActions();
    this.makeRoom(goal);
    // The new goal may be wider than the old one, so the row is arranged again once the room has
    // its size.
    this.reshape();
    // With a next level of 80 this reads "0 / 80"; after a last level of 80 it reads "80 / 80".
    this.amount!.setPlainString(`${next ? 0 : goal} / ${goal}`);
    this.amount!.runAction(sequence(scaleTo(0.2, 1.2), scaleTo(0.2, 1)));
  }
}
