/*
 * Counts gold with a looping Spine coin as its icon, and answers the game's reports of new gold.
 * addTo replaces the game's onGoldRewardAdded with a listener, which plays the collect animation
 * at once or when the toggler gives this counter its turn.
 */
import { styles } from '../../boot/base/styles.ts';
import { json, url } from '../../boot/resources/links.ts';
import { textKey } from '../../boot/resources/names.ts';
import type { Node } from '../../engine/Node.ts';
import { GroupToggler } from '../../framework/ui/views/GroupToggler.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';
import { type CollectingGame, RewardElementView } from './RewardElementView.ts';

/** The gold of a level. */
export class RewardGoldView extends RewardElementView {
  constructor(
    game: CollectingGame,
    private readonly toggler = new GroupToggler(),
  ) {
    const icon = new Spine(json('card', 'marks_json'));
    icon.setAnimation(0, 'coin_idle_counter', true);
    super(game, {
      name: 'gold',
      targetName: 'hardIncome',
      icon,
      reward: 'gold',
      control: 'rewardElementGold',
    });
  }

  /**
   * The base method comes first, since it sets the hideable that joinGroup, showInTurn and the
   * tooltip use.
   */
  override addTo(parent: Node): this {
    super.addTo(parent);
    this.joinGroup(this.toggler);
    this.game.onGoldRewardAdded = this.createListener(() =>
      styles.UI.RewardElementView.chest
        ? this.runCollectAnimation()
        : this.showInTurn(this.toggler, () => this.runCollectAnimation()),
    );
    mirvane.tooltipManager.create(this.bg ?? this.icon, {
      text: textKey('RewardGoldTooltip'),
      position: styles.UI.Tooltip.LOCATION.below,
      hideHandler: this.hideable?.hideHandler,
    });
    return this;
  }

  /**
   * Reads the amount when it runs, not when the gold was added, so a delayed turn shows the latest
   * sum.
   */
  runCollectAnimation(): void {
    RewardElementView.growAnimation(this, this.game.rewards.gold ?? 0);
    mirvane.audio.playSound(url('main', 'shop_buy_effect'));
  }
}
