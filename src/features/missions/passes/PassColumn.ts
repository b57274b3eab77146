/*
 * Draws one level of a pass as a column with a numbered point in the middle and a reward icon on
 * either side of it. `build` places the parts and sets their state; `updateState` can be called
 * again whenever the shown progress changes. `complete` does the same and adds the animations.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { scaleTo, sequence } from '../../../engine/actions/index.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { generateTTFText } from '../../../framework/ui/kit/texts.ts';
import type { PassMissionLogic } from './PassMissionLogic.ts';
import { PassRewardIcon } from './PassRewardIcon.ts';

const REACHED = frame('passprogress', 'task_point_completed');
const AHEAD = frame('passprogress', 'task_point');

/** A level of a pass: its number, the reward for the ticket above it, and the one for everybody below. */
export class PassColumn extends Node {
  /** What the player looks at first comes first. */
  readonly icons: readonly PassRewardIcon[];
  /**
   * A node of its own, so that picture and number grow together when the level is completed.
   */
  readonly point = new Node();
  private readonly pointPicture = new Sprite(AHEAD);

  constructor(
    private readonly logic: PassMissionLogic,
    private readonly level: number,
  ) {
    super();
    // The ticket's reward comes first, and `build` relies on that: index 0 gets the premium
    // offset, the other one the free offset.
    this.icons = [true, false].map((isPremium) => PassRewardIcon.create(logic, level, isPremium));
  }

  override build(): void {
    const { width, premium, free, point: size } = styles.PassColumn;
    const { height } = styles.PassWindow.track;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    for (const [index, icon] of this.icons.entries())
      this.addChild(icon, 1).setPosition(width / 2, height / 2 + (index === 0 ? premium : free));
    fitToBox(this.pointPicture, size);
    this.point.addChild(this.pointPicture);
    this.point.addChild(generateTTFText(this.level + 1, styles.FONTS.PASS_PROGRESS_POINT), 1);
    this.addChild(this.point).setPosition(width / 2, height / 2);
    this.updateState();
  }

  updateState(): void {
    // Levels count from 0 while the point shows `level + 1`. The column with level 2 reads 3 and
    // is reached once the shown level is 3. It follows `shownProgress`, so it changes with what
    // the player has been shown.
    const isReached = this.logic.shownProgress.level > this.level;
    this.pointPicture.setSpriteFrame(isReached ? REACHED : AHEAD);
    for (const icon of this.icons) icon.updateState();
  }

  /** The player sees the level reached. */
  complete(): void {
    // The state is set first, so the point already has its reached picture when it swells to 1.15
    // and returns to 1.
    this.updateState();
    this.point.runAction(sequence(scaleTo(0.2, 1.15), scaleTo(0.15, 1)));
    for (const icon of this.icons) icon.openAnimation();
  }
}
