import { frame } from '../../boot/resources/links.ts';
import { processVirtualJson } from '../../boot/resources/resolve.ts';
import type { Point } from '../../engine/geometry.ts';
import { loader } from '../../engine/Loader.ts';
import type { Node } from '../../engine/Node.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { Particles } from '../../framework/ui/views/Particles.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';

/** What the particles of a trail look like. */
export const TRAIL_PICTURE = frame('game', 'particle_texture');

const reported = new Set<string>();

/** A board goes on without one of its pictures or effects: what is missing is reported, once. */
export function makeOrReport<T>(name: string, make: () => T): T | undefined {
  try {
    return make();
  } catch (error) {
    if (!reported.has(name)) throwAsync(error);
    reported.add(name);
    return undefined;
  }
}

function isLoaded(json: string): boolean {
  return loader.has(processVirtualJson(json) ?? '');
}

export function makeSpine(json: string): Spine | undefined {
  return makeOrReport(json, () => {
    if (!isLoaded(json)) throw new Error(`Not found effect ${json}`);
    return new Spine(json);
  });
}

export interface EffectOptions {
  animation?: string;
  zOrder?: number;
  done?(): void;
}

/** Plays a skeleton once at a place of the parent; then it is gone. */
export function playEffect(
  json: string,
  parent: Node,
  place: Point,
  { animation = 'animation', zOrder = 0, done }: EffectOptions = {},
): Spine | undefined {
  const spine = makeSpine(json);
  if (!spine) {
    if (done) parent.scheduleOnce(done);
    return undefined;
  }
  spine.setPosition(place);
  parent.addChild(spine, zOrder);
  spine.setCompleteListenerRemove(done);
  spine.setAnimation(0, animation);
  return spine;
}

export function makeTrail(json: string, texture: string): Particles | undefined {
  if (!mirvane.bundleLoader.isLoaded('particle')) return undefined;
  return makeOrReport(json, () => new Particles(json, texture));
}
