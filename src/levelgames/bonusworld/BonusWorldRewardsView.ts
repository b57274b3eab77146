/*
 * Puts the chests on the bonus map and opens them. A chest is drawn open or closed by what the
 * mission has stored, and a closed one gets a tooltip with its content. When the world triggers
 * giveReward, the matching chest plays its opening and then calls done, upon which the world opens
 * the rewards and marks the step as received.
 */
import { styles } from '../../boot/base/styles.ts';
import { composed } from '../../boot/resources/names.ts';
import { applyHover, removeHover } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { RewardsConfig } from '../../framework/rewards/RewardsConfig.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';
import type { BonusWorld, RewardStep } from './BonusWorld.ts';
import { BonusWorldConfig } from './BonusWorldConfig.ts';
import { worldJson, worldSound } from './worldLinks.ts';

const prefixes = Object.values(BonusWorldConfig).map(({ localizationPrefix }) => localizationPrefix);
const tooltipText = composed(prefixes, (prefix) => `${prefix}.BonusWorld.RewardTooltip`);
// BonusWorld.finish puts the same two keys together from the prefix, so a change to their form has
// to be made in both places.
composed(prefixes, (prefix) => `${prefix}.BonusWorldFinishWindow.Title`);
composed(prefixes, (prefix) => `${prefix}.BonusWorldFinishWindow.Text`);

/**
 * Keeps the spine at hand beside the node that carries size, tooltip and hover.
 */
interface Chest extends Node {
  animation: Spine;
}

/** The three chests along the way. */
export class BonusWorldRewardsView extends Node {
  private rewards: readonly Chest[] = [];

  constructor(private readonly bonusWorld: BonusWorld) {
    super();
  }

  override build(): void {
    const { bonusWorld } = this;
    const steps: readonly RewardStep[] = RewardsConfig.BonusWorld;
    // In the order of RewardsConfig.BonusWorld, on which giveReward relies to find a chest by the
    // index of its step.
    this.rewards = steps.map((step, index) => this.createChest(step, index));
    // The last chest is where the marker jumps after the last level. BonusWorldLevelView looks it
    // up under this same name.
    mirvane.aims.registerTarget(`finalPrizeTarget${bonusWorld.type}`, this.rewards.at(-1)!);
    bonusWorld.on('giveReward', (step, done) => this.giveReward(step, done), this);
  }

  private createChest(step: RewardStep, index: number): Chest {
    const { config } = this.bonusWorld;
    const { prize, prizes } = styles.BonusWorldRewardsView[this.bonusWorld.type];
    const isOpen = this.bonusWorld.isRewardReceived(step);
    const animation = new Spine(worldJson({ bundle: config.bundle, id: 'chest_json' }));
    animation.setSkin(`skin_${index}`);
    animation.setAnimation(0, isOpen ? 'idle_open' : 'idle', true);
    const chest = Object.assign(this.addChild(new Node()), { animation });
    chest.setContentSize(prize.width, prize.height);
    chest.setAnchorPoint(0.5, 0.5);
    chest.setPosition(prizes[index]!);
    chest.addChild(animation).setPosition(prize.width / 2, prize.height / 2);
    // An open chest has nothing more to tell, so it gets neither tooltip nor hover.
    if (isOpen) return chest;
    const { above, below } = styles.UI.Tooltip.LOCATION;
    mirvane.tooltipManager.create(chest, {
      text: tooltipText(config.localizationPrefix),
      rewards: step.reward,
      position: index === 0 ? above : below,
    });
    applyHover(chest);
    return chest;
  }

  giveReward(step: RewardStep, done: () => void): void {
    const steps: readonly RewardStep[] = RewardsConfig.BonusWorld;
    // indexOf compares by identity, so the step must be the very object from the config, as
    // getAvailableReward returns it. A copy would give -1 and no chest.
    const chest = this.rewards[steps.indexOf(step)]!;
    removeHover(chest);
    mirvane.tooltipManager.remove(chest);
    mirvane.audio.playSound(worldSound({ bundle: this.bonusWorld.config.bundle, id: 'prize_sfx' }));
    // Once, because the looping 'idle_open' that follows completes again and again, and done must
    // be called a single time.
    chest.animation.setCompleteListenerOnce(() => {
      chest.animation.setAnimation(0, 'idle_open', true);
      done();
    });
    chest.animation.setAnimation(0, 'open');
  }
}
