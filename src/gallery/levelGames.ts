/*
 * Plays a loop in which coins fly to a gold counter and the counter then reacts, beside a pulsing
 * badge of a hard level and the label of an episode. A FakeGame holds the gold that the counter is
 * created for. The stage drives the loop with one repeated action, and the game is stopped by the
 * stage's cleaner.
 */
import { styles } from '../boot/base/styles.ts';
import { frame } from '../boot/resources/links.ts';
import { call, delay, repeatForever, sequence } from '../engine/actions/index.ts';
import { director } from '../engine/Director.ts';
import { Node } from '../engine/Node.ts';
import { CoinsRewardView } from '../framework/rewards/CoinsRewardView.ts';
import { middle } from '../framework/ui/kit/places.ts';
import { FakeGame } from '../levelgames/game/FakeGame.ts';
import { Episode } from '../levels/Episode.ts';
import { CurrentEpisodeLabel } from '../levels/views/CurrentEpisodeLabel.ts';
import { HardLevelWindowIcon } from '../levels/views/HardLevelWindowIcon.ts';
import { RewardElementView } from '../levels/views/RewardElementView.ts';
import { RewardGoldView } from '../levels/views/RewardGoldView.ts';
import type { GallerySection } from './GallerySection.ts';
import { loadLevelPlay } from './practice/enterPractice.ts';

/** What other games of the family show around their levels. */
export const section: GallerySection = {
  name: 'level-games',
  async build(stage) {
    await loadLevelPlay();
    const layer = stage.addChild(new Node(), 1);
    // The layer is set as movingNode of the running scene before any coins are made; a scene must
    // be running here.
    Object.assign(director.runningScene!, { movingNode: layer });
    const game = new FakeGame({ hard: true });
    game.rewards.gold = 0;
    stage.addCleaner(() => game.stop());
    const counter = RewardGoldView.create(game).addTo(stage);
    counter.setPosition(stage.width / 2 - 50, 1000);
    const badge = stage.addChild(new HardLevelWindowIcon());
    badge.setPosition(stage.width / 2, 780);
    badge.pulseAnimation();
    // The style is set before the label below is created, since create is handed nothing but the
    // episode.
    styles.CurrentEpisodeLabel = {
      background: { image: frame('tooltip', 'tooltip_bg_png'), width: 420, height: 110 },
      label: {
        alignment: middle(0, 0),
        islandText: { alignment: middle(0, 0), font: styles.FONTS.WINDOW_TEXT, padding: -40 },
      },
    };
    stage.addChild(CurrentEpisodeLabel.create(new Episode(0))).setPosition(stage.width / 2, 560);
    const earn = () => {
      const burst = stage.addChild(new CoinsRewardView({ target: counter }));
      burst.setPosition(stage.width / 2, 300);
      burst.collectCoins(10);
    };
    // Adds ten and takes the two reactions by turns: 10 leaves a remainder and goes through the
    // game's onGoldRewardAdded, 20 does not and rotates the counter directly, 30 goes through the
    // game again.
    const count = () => {
      const gold = (game.rewards.gold ?? 0) + 10;
      game.rewards.gold = gold;
      if (gold % 20) game.onGoldRewardAdded();
      else RewardElementView.rotateAnimation(counter, gold);
    };
    // Coins start first and the sum changes after a delay of 1, so that the burst is seen before
    // the counter reacts; a further 2 pass before the next round.
    stage.runAction(repeatForever(sequence(call(earn), delay(1), call(count), delay(2))));
  },
};
