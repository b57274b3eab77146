/*
 * Builds a window from an animation with a reward list over it, both centred in one content node
 * that goes to the base window. The reward map comes in through the constructor and is read only
 * when the list is built. On closing, the way back to the main scene is handed to `mirvane.meta`
 * as an action.
 */
import { styles } from '../boot/base/styles.ts';
import { json } from '../boot/resources/links.ts';
import { delay, scaleTo, sequence } from '../engine/actions/index.ts';
import { Node } from '../engine/Node.ts';
import type { RewardMap } from '../framework/rewards/RewardsList.ts';
import { RewardsListComponent } from '../framework/rewards/RewardsListComponent.ts';
import { Spine } from '../framework/ui/views/Spine.ts';
import { Window } from '../framework/ui/windows/Window.ts';
import { mirvane } from '../mirvane.ts';
import { gotoBoard } from './gotoBoard.ts';

/** Seconds. */
const GROWING = { delay: 0.5, duration: 0.2 };
/** Milliseconds. */
const CLOSE_BUTTON_DELAY = 1000;

/** The mine is open, and nothing was lost. */
export class MineVictoryWindow extends Window {
  constructor(private readonly reward: RewardMap) {
    super();
  }

  override listBundles(): readonly string[] {
    return ['person_miner'];
  }

  protected override onWindowLoaded(): void {
    const { treasure } = styles.MineVictoryWindow;
    const content = new Node();
    content.setContentSize(treasure.width, treasure.height);
    const spine = content.addChild(new Spine(json('minesweeper', 'victory_animation')));
    spine.setAnimationAndIdleAfter('emergence', 'idle');
    spine.setPosition(treasure.width / 2, treasure.height / 2);
    const rewards = RewardsListComponent.create(this.reward, {
      font: styles.FONTS.REWARD_WINDOW_AMOUNT_TEXT,
      noShowControls: true,
    });
    content.addChild(rewards).setPosition(treasure.width / 2, treasure.height / 2);
    // Scale zero hides the list at first. It waits 0.5 s, then grows to full size in 0.2 s: 0.7 s
    // in all, against the 1 s of `closeButtonDelay`.
    rewards.setScale(0);
    rewards.runAction(sequence(delay(GROWING.delay), scaleTo(GROWING.duration, 1)));
    super.onWindowLoaded({
      name: 'minevictorywindow',
      title: 'MineVictoryWindow.title',
      content,
      noBackground: true,
      tapToContinue: true,
      closeButtonDelay: CLOSE_BUTTON_DELAY,
      person: { role: 'miner', emotion: 'happy' },
    });
  }

  /** It leads back to the board, where the prize comes out of the mine. */
  override onClose(): void {
    super.onClose();
    // `gotoBoard` is passed uncalled; whoever runs it supplies the `done` callback, which goes on
    // to the travel book.
    mirvane.meta.distract({ focus: 'backToMain', action: gotoBoard });
  }
}
