/*
 * Checks skeletal animations and trailing particles against a small made-up manifest, with a test
 * clock and a stage whose frames are advanced by hand. Before each test the manifest, texture,
 * atlas and skeleton files are put in place, and then the bundle map is built from them. The
 * caches of Spine are static and outlive a test, so they are emptied as well. Errors that the code
 * throws asynchronously are caught by advancing the clock by 0.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../../test/clock.ts';
import { useServices } from '../../../../test/services.ts';
import { makeStage, type Stage } from '../../../../test/stage.ts';
import { useManifest } from '../../../boot/resources/bundles.ts';
import type { PackedManifest } from '../../../boot/resources/formats.ts';
import { json } from '../../../boot/resources/links.ts';
import { loadingHooks } from '../../../boot/resources/loadingHooks.ts';
import { loader } from '../../../engine/Loader.ts';
import { Node } from '../../../engine/Node.ts';
import type { SkeletonFile } from '../../../engine/skeleton/format.ts';
import { textures } from '../../../engine/textures.ts';
import { Particles } from './Particles.ts';
import { Spine } from './Spine.ts';
import { installViewStyles } from './styles.ts';

const animation = (duration: number) => ({ duration });
/**
 * A function, so that every test gets a new object: removeSlot edits the loaded file in place.
 */
const hero = (): SkeletonFile => ({
  skeleton: { width: 101, height: 60 },
  bones: [{ name: 'body' }],
  slots: [{ name: 'body', bone: 'body', picture: 'plain' }],
  skins: { default: { body: { plain: { region: 'hero/body' } } }, red: {} },
  animations: {
    idle: animation(1),
    blink: { duration: 1, slots: { body: { alpha: [0, 1, 0] } } },
    long: animation(2),
  },
});
const atlas =
  '\nmain.png\nsize: 64,64\nhero/body\n  rotate: false\n  xy: 2, 2\n  size: 8, 8\n  orig: 10, 10\n  offset: 1, 1\n';

/**
 * The persons bundle is virtual and lists a json that main owns, episode_1 holds nothing but
 * levels, and episode_2 has an island. Each takes another branch in Spine.prepare.
 */
const manifest = (): PackedManifest => ({
  main: {
    urls: {},
    jsons: { atlas: 'main/main.atlas', hero_json: 'main/hero.json', trail_json: 'main/trail.json' },
  },
  persons: { urls: {}, virtual: true, injectTo: ['main'], jsonIds: ['hero_json'] },
  episode_1: { urls: {}, jsons: { levels: 'e1/levels.json' } },
  episode_2: { urls: {}, jsons: { levels: 'e2/levels.json', island_a: 'e2/a.json', tree: 'e2/tree.json' } },
});

let clock: TestClock;
let stage: Stage;

beforeEach(() => {
  clock = useTestClock();
  useServices('ravave', { bundleLoader: { isLoaded: () => true } as never });
  installViewStyles();
  useManifest(manifest(), { resolutions: {} } as never);
  textures.add('main/main.png', null, { width: 64, height: 64 });
  loader.put('main/main.atlas', atlas);
  loader.put('main/hero.json', hero());
  loader.put('main/trail.json', { amount: 20, life: [0.5, 0.5], startScale: [1, 1], endScale: [1, 1] });
  Spine.prepare();
  // Has to follow prepare, which installs this hook. Without it a skeleton cached by an earlier
  // test would be used again.
  loadingHooks.forgetJsons(['main/hero.json', 'main/main.atlas']);
  stage = makeStage();
});

const makeHero = (scale?: number) => stage.scene.addChild(new Spine(json('persons', 'hero_json'), scale));

it('knows which bundle loads which json', () => {
  // The levels of episode_1 are absent because an episode with that json alone is passed over,
  // while those of episode_2 are listed beside its other jsons.
  expect(Spine.jsonToBundle).toEqual({
    'main/main.atlas': 'main',
    'main/hero.json': 'main',
    'main/trail.json': 'main',
    'e2/levels.json': 'episode_2',
    'e2/a.json': 'episodes_resources',
    'e2/tree.json': 'episode_2',
  });
  // Both ids lead to main/hero.json, so the bundle is named once.
  expect(Spine.listBundles([json('persons', 'hero_json'), json('main', 'hero_json')])).toEqual(['main']);
  const double = { ...manifest(), other: { urls: {}, jsons: { hero_json: 'main/hero.json' } } };
  useManifest(double, { resolutions: {} } as never);
  expect(() => Spine.prepare()).toThrow('Already exist json: main/hero.json oldBundle - main bundle - other');
});

it('is hidden until an animation is set, and tells whenever that shows it', () => {
  const spine = makeHero();
  const shown = vi.fn();
  spine.setStartVisibleListener(shown);
  // The declared width of 101 is rounded to an even number: 2 * round(50.5) = 102.
  expect([spine.visible, spine.width, spine.height]).toEqual([false, 102, 60]);
  spine.setIdle('idle');
  spine.setIdle('blink');
  // The second idle finds the node visible already and does not call the listener again.
  expect([spine.visible, shown.mock.calls.length]).toEqual([true, 1]);
  spine.visible = false;
  spine.setAnimation(0, 'idle');
  expect([spine.visible, shown.mock.calls.length]).toEqual([true, 2]);
});

it('reads a json once for each scale, until its bundle is freed', () => {
  const [first, second, large] = [makeHero(), makeHero(), makeHero(1.7)];
  // The scale is part of the cache key, so 1.7 gets data of its own.
  expect(second.spine.data).toBe(first.spine.data);
  expect(large.spine.data).not.toBe(first.spine.data);
  Spine.removeSlot(json('persons', 'hero_json'), 'body');
  // The slot is gone from the file, but data cached for scale 1 still has it until the json is
  // forgotten.
  expect(makeHero().spine.data.slots).toHaveLength(1);
  loadingHooks.forgetJsons(['main/hero.json']);
  expect(makeHero().spine.data.slots).toHaveLength(0);
});

it('picks idles by their weight and leaves out those that are missing', () => {
  const spine = makeHero();
  const played = { idle: 0, blink: 0 };
  // The weight of the unknown dance is left out of the sum, so idle and blink share 3 to 1.
  spine.setIdleSet({ idle: 3, blink: 1, dance: 5 });
  expect(() => clock.advance(0)).toThrow('Not found animation dance in json main/hero.json');
  for (let i = 0; i < 400; i++) {
    played[spine.getCurrentAnimationName() as 'idle']++;
    // Both known animations last one second, so each frame ends one and has the next picked.
    stage.frame(1);
  }
  // About 300 to 100 is expected of 400 picks; the bounds leave room for chance around 3.
  expect(played.idle / played.blink).toBeGreaterThan(2.2);
  expect(played.idle / played.blink).toBeLessThan(4);
});

it('tells the time that is left, and what it shows', () => {
  const spine = makeHero();
  expect(spine.getTimeLeft()).toBe(0);
  spine.setAnimation(0, 'long');
  spine.setTimeScale(1);
  stage.frame(0.5);
  spine.setTimeScale(2);
  // Half a second of two has been played, and the remaining 1.5 seconds pass at double speed: 1.5
  // / 2 = 0.75.
  expect(spine.getTimeLeft()).toBe(0.75);
  Spine.updateSkin('feast', json('persons', 'hero_json'), 'red');
  // The chosen skin is read in the constructor, so the hero made earlier keeps its default.
  expect([spine.getCurSkin(), makeHero().getCurSkin()]).toEqual(['default', 'red']);
  expect(Spine.getSkins(json('persons', 'hero_json'))).toEqual(['red']);
});

it('ends once for whoever waits, even for an animation that is missing, and can leave then', () => {
  const spine = makeHero();
  const done = vi.fn();
  spine.setCompleteListenerOnce(done);
  spine.setAnimation(0, 'dance', true);
  expect(() => clock.advance(0)).toThrow('Not found animation dance');
  stage.frame(0.5, 4);
  // Four frames have passed, but the listener takes itself off after its first call.
  expect(done).toHaveBeenCalledTimes(1);
  // The callback runs before the removal, so the node must still have its parent here.
  spine.setCompleteListenerRemove(() => expect(spine.parent).not.toBeNull());
  spine.setAnimationAndIdleAfter('idle', 'blink');
  // The one-second animation ends within the second frame, at 1.2 seconds.
  stage.frame(0.6, 3);
  expect(spine.parent).toBeNull();
});

it('has particles trail behind a node until that is gone', () => {
  const layer = stage.scene.addChild(new Node());
  layer.setPosition(100, 0);
  const target = stage.scene.addChild(new Node());
  target.setPosition(300.4, 50);
  const trail = layer.addChild(new Particles(json('main', 'trail_json'), 'main/main.png'));
  trail.followTarget(target);
  stage.frame(0.1, 3);
  // The target is at 300.4 in the scene and the layer at 100, so the trail is at 200.4, rounded to
  // 200.
  expect([trail.x, trail.y, trail.count > 0]).toEqual([200, 50, true]);
  const [particle] = trail.pieces;
  const { x } = particle!;
  target.x += 40;
  stage.frame(0.001);
  // The trail moved 40 to the right, so a particle already in flight must lie 40 further left
  // within it to stay where it was in the scene.
  expect(particle!.x).toBeCloseTo(x - 40);

  const stopped = vi.fn();
  trail.target = undefined;
  // The target now carries two cleaners for this trail. The first one stops it and clears its
  // target, so the second finds nothing to do.
  trail.followTarget(target);
  target.removeFromParent();
  expect(trail.isActive).toBe(false);
  stage.frame(0.1, 31);
  expect(trail.parent).toBeNull();

  const other = layer.addChild(new Particles(json('main', 'trail_json'), 'main/main.png'));
  other.stop(stopped);
  stage.frame(0.1, 28);
  // After 2.8 seconds the three seconds of a stopped effect are not over, and with a callback the
  // node has to stay until then.
  expect([stopped.mock.calls.length, other.parent]).toEqual([0, layer]);
  stage.frame(0.1, 4);
  expect([stopped.mock.calls.length, other.parent]).toEqual([1, null]);

  // Both go at once, with all that is around them.
  const last = layer.addChild(new Particles(json('main', 'trail_json'), 'main/main.png'));
  last.followTarget(layer);
  const schedule = vi.spyOn(last, 'scheduleOnce');
  layer.removeFromParent();
  // The layer is both parent and target of this trail, so its removal must not start the timer of
  // a normal stop.
  expect(schedule).not.toHaveBeenCalled();
});
