import { processVirtualJson } from '../../../boot/resources/resolve.ts';
import { spriteFrames, wholeFrame } from '../../../engine/frames.ts';
import { loader } from '../../../engine/Loader.ts';
import type { Node } from '../../../engine/Node.ts';
import { type ParticleFile, ParticleSystem } from '../../../engine/ParticleSystem.ts';
import { textures } from '../../../engine/textures.ts';

/** Seconds after which a stopped effect is over, whatever still flies. */
const END = 3;

/** A particle effect of the game's bundles, which may trail behind another node. */
export class Particles extends ParticleSystem {
  target?: Node;

  constructor(json: string, texture: string) {
    const file = loader.get<ParticleFile>(processVirtualJson(json) ?? '');
    if (!file) throw new Error(`No particle effect behind ${json}`);
    const picture = textures.get(texture);
    super(file, spriteFrames.get(texture) ?? (picture ? wholeFrame(picture) : null));
    this.addCleaner(() => {
      this.target = undefined;
    });
  }

  /** Lets the last particles fly to their end. */
  stop(callback?: () => void): void {
    this.target = undefined;
    // With a callback the node lives until that has run.
    this.autoRemove = !callback;
    this.stopEmitting();
    this.scheduleOnce(() => {
      callback?.();
      this.removeFromParent();
    }, END);
  }

  followTarget(node: Node): void {
    this.target = node;
    node.addCleaner(() => {
      if (this.target === node && !this.stopListeners) this.stop();
    });
  }

  override update(seconds: number): void {
    if (this.target?.parent && this.parent) {
      const { x, y } = this.getRelativeCoordinates(this.target);
      this.setPosition(Math.round(x), Math.round(y));
    }
    super.update(seconds);
  }
}
