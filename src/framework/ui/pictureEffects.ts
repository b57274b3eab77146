import { type Action, call, delay, sequence } from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { type PictureEffect, type ProgramName, putEffect } from '../../engine/render/pictureEffects.ts';
import type { Sprite } from '../../engine/Sprite.ts';

export interface FlickerOptions {
  flickSpeed?: number;
  /** Seconds until it begins. */
  flickPause?: number;
  /** How much of its own red, green and blue is added. */
  color?: readonly number[];
}

export interface BlurOptions {
  /** Between two samples, as a part of the texture. */
  blurLength?: number;
  /** From 0 to 1. */
  strength?: number;
  animate?: {
    /** The whole picture at once, or from its upper edge downwards. */
    type?: 'fade' | 'curtain';
    /** Upwards. */
    reverseCurtain?: boolean;
    seconds?: number;
    steps?: number;
    callback?(): void;
  };
}

const FLICK_COLOR = [0.35, 0.35, 0.35];

const flickers = new WeakMap<Sprite, () => void>();

/** Makes the picture pulse, or ends it. */
export function toggleFlickering(
  sprite: Sprite,
  { flickSpeed = 2, flickPause = 0.2, color = FLICK_COLOR }: FlickerOptions = {},
): void {
  const end = flickers.get(sprite);
  if (end) {
    flickers.delete(sprite);
    end();
    return;
  }
  const effect = putEffect(sprite, 'flicker');
  if (!effect) return;
  const flickColor = new Float32Array(color.length < 3 ? FLICK_COLOR : color.slice(0, 3));
  const clock = new Node();
  let time = 0;
  clock.update = (seconds) => {
    time += seconds;
    const sineTime = Math.abs(Math.sin(Math.max(time - flickPause, 0) * flickSpeed));
    effect.set({ sineTime, flickColor });
  };
  clock.scheduleUpdate();
  sprite.addChild(clock);
  flickers.set(sprite, () => {
    clock.removeFromParent();
    effect.remove();
  });
}

interface Blur {
  effect: PictureEffect;
  isCurtain: boolean;
  /** While it comes or goes. */
  running?: { action: Action; finish: () => void };
}

const blurs = new WeakMap<Sprite, Blur>();

/** Blurs the picture step by step, or makes it sharp again. Whoever asks anew does not wait for the last change. */
export function toggleBlur(
  sprite: Sprite,
  { blurLength = 0.005, strength = 1, animate = {} }: BlurOptions = {},
): void {
  const { type = 'fade', reverseCurtain, seconds = 0.2, steps = 20, callback = () => {} } = animate;
  const running = blurs.get(sprite)?.running;
  if (running) {
    sprite.stopAction(running.action);
    running.finish();
  }
  const old = blurs.get(sprite);
  const isCurtain = old?.isCurtain ?? type === 'curtain';
  const curtain: ProgramName = reverseCurtain ? 'blur_curtain_reverse' : 'blur_curtain';
  const effect = old?.effect ?? putEffect(sprite, isCurtain ? curtain : 'blur_fade');
  if (!effect) {
    callback();
    return;
  }
  const blur: Blur = { effect, isCurtain };
  blurs.set(sprite, blur);
  const step = (done: number) => {
    const part = old ? 1 - done / steps : done / steps;
    effect.set({
      u_blurOffset: blurLength,
      u_blurStrength: isCurtain ? strength : strength * part,
      u_extent: isCurtain ? part : 1,
    });
  };
  const finish = () => {
    blur.running = undefined;
    if (old) {
      effect.remove();
      blurs.delete(sprite);
    }
    callback();
  };
  step(1);
  const rest = Array.from({ length: steps - 1 }, (_, index) => [
    delay(seconds / steps),
    call(() => step(index + 2)),
  ]);
  const action = sequence(...rest.flat(), delay(seconds / steps), call(finish));
  blur.running = { action, finish };
  sprite.runAction(action);
}
