/*
 * Sends bursts of coins to two counters, over and over and at a touch. makeCounter registers its
 * picture as the target for a type, and burst hands the same type to animateCollect, so the
 * entries in counters tie the two ends of a flight together. The coins are children of the stage
 * and are removed one by one when their flight is over.
 */
import { FONTS } from '../boot/base/fonts.ts';
import { frame } from '../boot/resources/links.ts';
import { call, delay, moveBy, quadraticInOut, repeatForever, sequence } from '../engine/actions/index.ts';
import { director } from '../engine/Director.ts';
import type { Point } from '../engine/geometry.ts';
import { host } from '../engine/host.ts';
import { listenTouch } from '../engine/input/dispatcher.ts';
import { Node } from '../engine/Node.ts';
import { Sprite } from '../engine/Sprite.ts';
import { animateCollect } from '../framework/ui/animations/animateCollect.ts';
import { createSprite, Scale9Rect } from '../framework/ui/kit/sprites.ts';
import { generateTTFText } from '../framework/ui/kit/texts.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { loadBundles } from './loadBundles.ts';

const counters = [
  { type: 'soft', icon: frame('big_buttons', 'big_coin_icon_png') },
  { type: 'hard', icon: frame('big_buttons', 'big_gold_icon_png') },
];
const COINS = 5;

function makeCounter(type: string, icon: string): Node {
  const counter = createSprite({
    image: frame('windows', 'windows_group_bg_png'),
    scale9: Scale9Rect.TwoPixelXY,
    width: 250,
    height: 100,
  });
  const picture = counter.addChild(new Sprite(icon));
  picture.setPosition(50, 50);
  const text = counter.addChild(generateTTFText(100, FONTS.WHITE_TEXT));
  text.setPosition(150, 50);
  mirvane.aims.registerTarget(type, picture);
  return counter;
}

/** Coins fly from wherever the stage is touched to two counters, one of which does not stand still. */
export const section: GallerySection = {
  name: 'flights',
  async build(stage) {
    await loadBundles(['game', 'particle']);
    const layer = new Node();
    Object.assign(director.runningScene!, { movingNode: layer });

    counters.forEach(({ type, icon }, index) => {
      const counter = makeCounter(type, icon);
      // The counters stand 300 apart around the middle: index 0 is 150 to the left, index 1 is 150
      // to the right.
      counter.setPosition(stage.width / 2 + (index - 0.5) * 300, stage.height - 260);
      stage.addChild(counter);
      // The two moves cancel out, so the counter is back at its start after each round and does
      // not drift.
      const way = [moveBy(1.6, 0, -160), moveBy(1.6, 0, 160)].map((move) => move.easing(quadraticInOut));
      if (index === 1) counter.runAction(repeatForever(sequence(...way)));
    });
    stage.addChild(layer, 1);

    const burst = ({ x, y }: Point) => {
      for (let i = 0; i < 2 * COINS; i++) {
        // Even numbers are soft and odd ones hard, so ten coins make five of each type.
        const { type, icon } = counters[i % 2]!;
        const coin = stage.addChild(new Sprite(icon));
        coin.setPosition(x + (host.random() - 0.5) * 160, y + (host.random() - 0.5) * 160);
        // With COINS at 5, coins 8 and 9 are the last of their types. Each carries the whole delta
        // of 5 and the earlier ones carry 0, so a type is credited once for each burst.
        const isLast = i >= 2 * COINS - 2;
        const options = { path: true, adjustToTarget: true, collectEffect: true };
        const flight = animateCollect(coin, type, { ...options, collectDelta: isLast ? COINS : 0 });
        // Coins leave 0.08 seconds apart, the tenth 0.72 seconds after the first. The removal
        // comes last because the flight runs on this same sprite.
        coin.runAction(
          sequence(
            delay(i * 0.08),
            flight,
            call(() => coin.removeFromParent()),
          ),
        );
      }
    };
    listenTouch(stage, {
      onBegan({ location }) {
        burst(location);
        return false;
      },
    });
    // The call stands before the delay, so the first burst does not wait 2.5 seconds.
    stage.runAction(
      repeatForever(
        sequence(
          call(() => burst({ x: stage.width / 2, y: 300 })),
          delay(2.5),
        ),
      ),
    );
  },
};
