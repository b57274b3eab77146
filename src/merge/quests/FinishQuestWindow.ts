/*
 * Shows a completed quest with its icon, a checkmark and the prize, and hands the prize over on
 * closing. The content is built once the window has loaded, the parts appear one after another in
 * `onShow`, and closing takes the quest off the list, grants the rewards and then animates them.
 * The rewards list made for display is the same object that pays them out, so the content must
 * exist before the window can close.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, json, url } from '../../boot/resources/links.ts';
import { backOut, call, delay, fadeIn, scaleTo, sequence, show } from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { RewardsListComponent } from '../../framework/rewards/RewardsListComponent.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import type { Quest } from './Quest.ts';
import { QuestIcon } from './QuestIcon.ts';

const SHARED_TYPES = ['hero', 'resource'];
const emotion = 'happy';

/** Celebrates a reached quest. Its prize is the player's as the window closes. */
export class FinishQuestWindow extends Window {
  private readonly box = new Node();
  private checkmark!: Spine;
  private caption!: Node;
  private icon!: Node;
  private rewards!: RewardsListComponent;
  private prize!: Node;

  constructor(
    private readonly quest: Quest,
    /** Takes the quest off the list. */
    private readonly takeOff: () => void = () => {},
  ) {
    super();
  }

  /** The best of a family is worth telling others. */
  static needsShare({ unit }: Quest): boolean {
    const { type = '', units = [] } = mirvane.families.get(unit?.code ?? '') ?? {};
    return SHARED_TYPES.includes(type) && unit?.stage === units.length - 1;
  }

  override listBundles(): readonly string[] {
    // The checkmark, the opening sound and the lines beside the reward title come from this
    // bundle.
    return ['startquest'];
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'FinishQuestWindow',
      content: this.createContent(),
      noBackground: true,
      tapToContinue: true,
      closeButtonDelay: true,
      shareId: FinishQuestWindow.needsShare(this.quest) ? 'achievement' : undefined,
      person: { left: { role: 'dwarf', emotion }, right: { role: 'worker', emotion } },
      openSound: url('startquest', 'quest_completed_effect'),
    });
  }

  private createContent(): Node {
    const { box } = this;
    const { width, height, title, icon, checkmark, rewards } = styles.FinishQuestWindow;
    box.setContentSize(width, height);
    box.setAnchorPoint(0.5, 0.5);
    const caption = generateOnlyText('FinishQuestWindow.title', styles.FONTS.FINISHQUESTWINDOW_TITLE_TEXT);
    // A long translation is shrunk to the width set for the title.
    caption.fitTo(title.width);
    this.caption = caption;
    this.icon = QuestIcon.create(this.quest, { images: 'sidebar' });
    this.icon.setScale(icon.scale);
    this.checkmark = new Spine(json('startquest', 'quest_checkmark'));
    this.prize = this.createPrize();
    box.addChild(this.caption).setPositionRound(title);
    box.addChild(this.icon).setPositionRound(icon);
    box.addChild(this.checkmark, 1).setPositionRound(checkmark);
    box.addChild(this.prize).setPositionRound(rewards);
    return box;
  }

  private createPrize(): Node {
    const { margin, iconHeight } = styles.FinishQuestWindow.rewards;
    // A quest without a prize gets an empty list, so closing works the same way.
    this.rewards = RewardsListComponent.create(this.quest.config.prize ?? {}, {
      ...{ columns: 6, noPrefix: true, textDirection: HORIZONTAL },
      font: styles.FONTS.FINISHQUESTWINDOW_REWARDS_TEXT,
      iconDimensions: { height: iconHeight },
    });
    return Layout.create([createRewardTitle(), this.rewards], { direction: VERTICAL, margin, x: 0 });
  }

  override onShow(): void {
    super.onShow();
    const { caption, icon, checkmark, prize } = this;
    const grow = (node: Node, wait: number) => {
      // The scale is read before it is set to 0, because the animation has to end at it. The icon
      // has its own from the styles, and the caption may have been shrunk to fit.
      const { scaleX } = node;
      node.setScale(0);
      node.runAction(sequence(delay(wait), scaleTo(0.5, scaleX).easing(backOut)));
    };
    grow(caption, 0);
    grow(icon, 0.25);
    // Hidden for 0.75 seconds, which is when the icon has finished growing: it waits 0.25 and
    // grows for 0.5.
    checkmark.visible = false;
    const play = () => checkmark.setAnimationAndIdleAfter('open', 'idle');
    checkmark.runAction(sequence(delay(0.75), show(), call(play)));
    // Lets the title and the rewards inside follow the opacity of their parent; otherwise they
    // would stand there in full before the fade.
    prize.setCascadeOpacityEnabledRecursively(true);
    prize.opacity = 0;
    prize.runAction(sequence(delay(0.45), fadeIn(0.2)));
  }

  override beforeCloseAnimation(done: () => void): void {
    // The quest goes and the rewards are received before the animation starts, so neither depends
    // on it playing to its end. `done` is passed on to the animation, and the closing continues
    // from there.
    this.takeOff();
    this.rewards.receiveRewards();
    this.rewards.receiveRewardsAnimation(done);
  }
}

function createRewardTitle(): Node {
  const text = generateOnlyText(
    'RewardsListComponent.rewardTitle',
    styles.FONTS.FINISHQUESTWINDOW_PRIZE_TEXT,
  );
  const lines = [0, 1].map(() => new Sprite(frame('startquest', 'quest_sideline')));
  // The same picture mirrored, so the two lines frame the text symmetrically.
  lines[1]!.scaleX = -1;
  return Layout.create([lines[0], text, lines[1]], { direction: HORIZONTAL, margin: 20, y: 0 });
}
