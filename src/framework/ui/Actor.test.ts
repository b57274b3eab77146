/*
 * Plays a chain of animations on an actor and checks which of them get through. The skeleton is
 * the least that will load, with every animation one second long. `clock` moves the time by which
 * blows are spaced, while `stage.frame` lets animations run to their end, so the two are advanced
 * separately.
 */
import { beforeEach, expect, it } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { useServices } from '../../../test/services.ts';
import { makeStage } from '../../../test/stage.ts';
import { useManifest } from '../../boot/resources/bundles.ts';
import { json } from '../../boot/resources/links.ts';
import { loader } from '../../engine/Loader.ts';
import { textures } from '../../engine/textures.ts';
import { Actor } from './Actor.ts';
import { Spine } from './views/Spine.ts';

let clock: TestClock;

beforeEach(() => {
  clock = useTestClock();
  useServices('ravave', { bundleLoader: { isLoaded: () => true } as never });
  const jsons = { atlas: 'actor/a.atlas', knight: 'actor/knight.json' };
  useManifest({ actor: { urls: {}, jsons } } as never, { resolutions: {} } as never);
  textures.add('actor/a.png', null, { width: 8, height: 8 });
  loader.put(jsons.atlas, '\na.png\nsize: 8,8\n');
  loader.put(jsons.knight, {
    skeleton: { width: 100, height: 100 },
    bones: [{ name: 'body' }],
    slots: [],
    skins: { default: {} },
    animations: Object.fromEntries(Object.values(Actor.ANIMATIONS).map((name) => [name, { duration: 1 }])),
  });
  Spine.prepare();
});

it('lets an animation interrupt another only where it may, and rests afterwards', () => {
  const stage = makeStage();
  const actor = Actor.create({ size: { width: 100, height: 200 }, spine: json('actor', 'knight') });
  stage.scene.addChild(actor);
  const shown = () => actor.spine.getCurrentAnimationName();
  // The start time is returned as well, because a refused animation leaves it unchanged.
  const after = (milliseconds: number, name: string) => {
    clock.advance(milliseconds);
    actor.animate(name);
    return [shown(), actor.animationStarted];
  };
  const first = after(0, 'hurt')[1];
  // 100 ms after the first blow lies within the pause of 300, so the second is refused.
  expect(after(100, 'hurt2')).toEqual(['hurt', first]);
  // Now 400 ms have passed since the blow that was shown, and the next one is let through.
  expect(after(300, 'hurt2')[0]).toBe('hurt2');
  // An attack does not interrupt a blow, however long that has been playing.
  expect(after(0, 'attack1')[0]).toBe('hurt2');
  expect(after(0, 'die')[0]).toBe('die');
  stage.frame(0.5, 4);
  expect([shown(), actor.alive]).toEqual(['die_idle', false]);
  // The dead refuse everything but 'revive'.
  expect(after(0, 'attack1')[0]).toBe('die_idle');
  expect(after(0, 'revive')[0]).toBe('revive');
  stage.frame(0.5, 4);
  expect([shown(), actor.alive]).toEqual(['idle', true]);
});
