/*
 * Shows coins growing in rings around the middle of a node and then flying to a counter, with a
 * rising text for the amount if there is one. collectCoins draws the coins as children of this
 * node, moves them over to the scene's moving node and gives each a wait, a flight and its own
 * removal. The node plays a Spine animation meanwhile and removes itself after two seconds. All
 * this is display: the player's amounts are not changed here.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, json } from '../../boot/resources/links.ts';
import {
  delay,
  fadeIn,
  fadeOut,
  moveBy,
  moveTo,
  parallel,
  removeSelf,
  rotateBy,
  scaleTo,
  sequence,
} from '../../engine/actions/index.ts';
import { host } from '../../engine/host.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { mirvane } from '../../mirvane.ts';
import { generateTTFText } from '../ui/kit/texts.ts';
import { Spine } from '../ui/views/Spine.ts';

export interface CoinsRing {
  radiusX: number;
  radiusY: number;
  count: number;
  scale: number;
  /** Degrees. */
  baseAngle?: number;
}

export interface CoinsRewardOptions {
  coins?: readonly CoinsRing[];
  /** Of the text. */
  scale?: number;
  /** The gold counter when not given. */
  target?: Node;
  /** Seconds. */
  showTextTime?: number;
}

const APPEAR_TIME = 0.4;
const SHOW_TEXT_TIME = 1.2;
const COLLECT_COIN_TIME = 0.5;
const STEP = 0.01;
const LIFETIME = 2;
/** Coins go on outwards by this share of their way. */
const DRIFT = 0.2;
const IN_FRONT = 1_000_000;

/** Coins burst out of a place and gather in the counter. */
export class CoinsRewardView extends Node {
  constructor(private readonly options: CoinsRewardOptions = {}) {
    super();
  }

  collectCoins(amount?: number): void {
    const scene = mirvane.scenes.getMovingNode();
    if (!scene) return;
    const { coins: rings = styles.CoinsRewardView.coins, target } = this.options;
    // Sorted from left to right, because the index sets the delay below: the leftmost coin leaves
    // first, whatever ring it belongs to.
    const coins = rings.flatMap((ring) => this.drawCoinsInCircle(ring)).sort((a, b) => a.x - b.x);
    if (amount) this.showText(amount, scene);
    const goal = target ?? mirvane.aims.getTarget(['hardIncome', 'hard']);
    // The goal's centre goes through world space into the space of the scene, where the coins are
    // by the time they fly. Without a goal this stays undefined, and the coins disappear where
    // they stand after their wait.
    const place = goal && scene.convertToNodeSpace(goal.parent!.convertToWorldSpace(goal.getCenterPos()));
    for (const [index, coin] of coins.entries()) {
      // The coin has to be under the scene before it flies, since moveTo is given a place in the
      // scene's space.
      coin.replaceParentSamePlace(scene);
      const flight = place
        ? [parallel(moveTo(COLLECT_COIN_TIME, place.x, place.y), rotateBy(COLLECT_COIN_TIME, 180))]
        : [];
      // The wait covers the growing, plus a hundredth of a second for each coin before it: the
      // coin with index 10 starts after 0.5 seconds and arrives after 1.0.
      coin.runAction(sequence(delay(APPEAR_TIME + STEP * index), ...flight, removeSelf()));
    }
    const burst = new Spine(json('game', 'coins_reward_json'));
    burst.setAnimation(0, 'animation');
    this.addChild(burst).setPosition(this.width / 2, this.height / 2);
    this.runAction(sequence(delay(LIFETIME), removeSelf()));
  }

  drawCoinsInCircle({ radiusX, radiusY, count, scale, baseAngle = 0 }: CoinsRing): Sprite[] {
    // Called separately for x and y, so a coin leaves the exact ellipse in both directions. A
    // random number from 0 to 1 gives a factor from 0.75 to 1.25.
    const uneven = () => 0.75 + 0.5 * host.random();
    return Array.from({ length: count }, (_, index) => {
      // Spreads the coins evenly over the full circle: a count of 4 with a baseAngle of 45 puts
      // them at 45, 135, 225 and 315 degrees.
      const angle = (2 * Math.PI * index) / count + (baseAngle * Math.PI) / 180;
      const x = radiusX * Math.cos(angle) * uneven();
      const y = radiusY * Math.sin(angle) * uneven();
      const coin = this.addChild(new Sprite(frame('menubar', 'coin_png')), IN_FRONT);
      coin.setPosition(this.width / 2 + x, this.height / 2 + y);
      coin.rotation = 120 * host.random() - 60;
      coin.setScale(0);
      coin.runAction(scaleTo(APPEAR_TIME, scale));
      // Runs alongside the growing: a coin placed 100 to the right of the middle ends up 120 away
      // from it.
      coin.runAction(moveBy(APPEAR_TIME, DRIFT * x, DRIFT * y));
      return coin;
    });
  }

  private showText(amount: number, scene: Node): void {
    const { scale = styles.CoinsRewardView.scale, showTextTime = SHOW_TEXT_TIME } = this.options;
    const text = generateTTFText(`+${amount}`, styles.FONTS.COINS_REWARD_TEXT);
    this.addChild(text, IN_FRONT + 1).setPosition(this.width / 2, this.height / 2);
    // Starts at half its size and grows to the full one after it has faded in.
    text.setScale(scale / 2);
    text.replaceParentSamePlace(scene);
    text.setCascadeOpacityEnabledRecursively(true);
    text.opacity = 0;
    text.runAction(sequence(fadeIn(0.2), scaleTo(showTextTime, scale), fadeOut(0.2), removeSelf()));
  }
}
