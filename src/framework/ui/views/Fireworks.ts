/*
 * Plays one burst, picked at random, in the middle of the scene once its bundle has loaded,
 * together with its sound. The skeleton is taken from the node pool and given back when its
 * animation completes, so later bursts can use it again.
 */
import { json, url } from '../../../boot/resources/links.ts';
import { call } from '../../../engine/actions/index.ts';
import { host } from '../../../engine/host.ts';
import { Node } from '../../../engine/Node.ts';
import { nodePool } from '../../../engine/nodePool.ts';
import { mirvane } from '../../../mirvane.ts';
import { getSceneSize } from '../kit/scene.ts';
import { Spine } from './Spine.ts';

class FireworksAnimation extends Spine {
  constructor() {
    super(json('fireworks', 'fireworks_json'));
  }

  static Create(): FireworksAnimation {
    return nodePool.take(FireworksAnimation) ?? new FireworksAnimation();
  }
}

/** One burst of fireworks over a scene. */
export class Fireworks extends Node {
  constructor() {
    super();
    this.zOrder = 100;
  }

  override build(): void {
    mirvane.bundleLoader.loadBundle('fireworks', {
      onSuccess: this.createListener(() => {
        this.createFirework();
        mirvane.audio?.playSound(url('fireworks', 'fireworks_effect'));
      }),
    });
  }

  createFirework(): void {
    const firework = FireworksAnimation.Create();
    const bursts = firework.listAnimations().filter((name) => name.startsWith('animation'));
    const { width, height } = getSceneSize();
    // Shrinks a skeleton wider than the scene but enlarges none: 1000 wide in a scene of 500 gives
    // 0.5.
    firework.setScale(Math.min(1, width / firework.width));
    firework.setAnimation(0, bursts[Math.floor(host.random() * bursts.length)]!);
    firework.setPosition(width / 2, height / 2);
    this.addChild(firework);
    firework.setCompleteListener(() => {
      // Runs on this node rather than on the skeleton, which has to leave its parent here before
      // the pool may hand it out again.
      this.runAction(
        call(() => {
          firework.removeFromParent();
          nodePool.put(firework);
        }),
      );
    });
  }
}
