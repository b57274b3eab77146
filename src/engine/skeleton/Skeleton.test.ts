/*
 * Plays a small two-bone skeleton on a test stage and reads the results from its pieces and from
 * the names of completed animations. Every test gets a fresh stage and skeleton; time passes only
 * through `stage.frame`, so poses and completions can be worked out exactly from the keys in the
 * file.
 */
import { beforeEach, expect, it } from 'vitest';
import { makeStage, type Stage } from '../../../test/stage.ts';
import { SpriteFrame } from '../frames.ts';
import { Texture } from '../textures.ts';
import type { SkeletonFile } from './format.ts';
import { Skeleton } from './Skeleton.ts';
import { SkeletonData } from './SkeletonData.ts';

/**
 * Keys add to the rest pose. The body rests at x 10, so `run` takes it from 10 to 110 in one
 * second and `soft` holds it at 60. The arm hangs on the body and rests at (10, 20).
 */
const file: SkeletonFile = {
  skeleton: { width: 100, height: 100 },
  bones: [
    { name: 'body', x: 10 },
    { name: 'arm', parent: 'body', y: 20 },
  ],
  slots: [
    { name: 'body', bone: 'body', picture: 'plain' },
    { name: 'arm', bone: 'arm', picture: 'plain' },
  ],
  skins: {
    default: { body: { plain: { region: 'small' } }, arm: { plain: { region: 'small' } } },
    festive: { body: { plain: { region: 'large' } } },
  },
  animations: {
    run: { duration: 1, bones: { body: { x: [0, 0, 0, 1, 100, 0] } } },
    soft: { duration: 1, mix: 0.5, bones: { body: { x: [0, 50, 0] } } },
    turn: { duration: 1, bones: { body: { rotation: [0, 90, 0] } } },
    fade: { duration: 0.5, slots: { body: { alpha: [0, 1, 0, 0.5, 0, 0] } } },
    bare: {
      duration: 1,
      slots: {
        arm: {
          pictures: [
            [0, 'plain'],
            [0.5, null],
          ],
        },
      },
    },
  },
};

const texture = new Texture('atlas', null, 100, 100);
const frameOf = (name: string, side: number) =>
  new SpriteFrame(name, texture, { x: 0, y: 0, width: side, height: side });
const regions = new Map([frameOf('small', 10), frameOf('large', 20)].map((frame) => [frame.name, frame]));

let stage: Stage;
let skeleton: Skeleton;
const ends: string[] = [];

beforeEach(() => {
  stage = makeStage();
  skeleton = stage.scene.addChild(new Skeleton(new SkeletonData(file, regions)));
  // Emptied in place, because the array is shared by all tests.
  ends.length = 0;
  skeleton.onComplete = ({ animation }) => ends.push(animation.name);
});

/** Where the middle of a part's picture lies. */
function middleOf(slot: number): [x: number, y: number] {
  // The piece's matrix starts at a corner of the picture, so the middle is half a side along both
  // axes. This works for square frames only, and the slot must show a picture. Rounding hides the
  // small errors of rotation.
  const { a, b, c, d, x, y, frame } = skeleton.pieces[slot]!;
  const half = frame!.rect.width / 2;
  return [Math.round(x + (a + c) * half), Math.round(y + (b + d) * half)];
}

it('carries bones along, clockwise and upwards', () => {
  stage.frame();
  expect([middleOf(0), middleOf(1)]).toEqual([
    [10, 0],
    [10, 20],
  ]);
  skeleton.setAnimation(0, 'turn');
  stage.frame();
  // The arm stood 20 above the body at (10, 0); a quarter turn clockwise puts it 20 to the right.
  expect(middleOf(1)).toEqual([30, 0]);
});

it('plays once, then what is queued, and loops complete once a round', () => {
  skeleton.setAnimation(0, 'run');
  skeleton.addAnimation(0, 'turn', true, 0.5);
  stage.frame(0.75);
  expect([middleOf(0)[0], ends]).toEqual([85, []]);
  stage.frame(0.5);
  // At 1.25 seconds `run` is over, but its last pose holds until the delay of the queued animation
  // has passed.
  expect([middleOf(0)[0], ends]).toEqual([110, ['run']]);
  stage.frame(0.75);
  // Two seconds in all: `run` took 1 and the delay 0.5, which leaves 0.5 for `turn`.
  expect([skeleton.getCurrent()?.animation.name, skeleton.getCurrent()?.trackTime]).toEqual(['turn', 0.5]);
  stage.frame(0.5, 4);
  // Four more frames bring `turn` from 0.5 to 2.5, past the ends of two rounds.
  expect(ends).toEqual(['run', 'turn', 'turn']);
});

it('completes an unknown animation once, with the next frame, and goes on to the queued one', () => {
  skeleton.setAnimation(0, 'run');
  stage.frame(0.5);
  skeleton.setAnimation(0, 'dance', true);
  skeleton.addAnimation(0, 'turn', true);
  // `run` was replaced halfway, so it does not complete, and the unknown one waits for a frame
  // before it does.
  expect(ends).toEqual([]);
  stage.frame();
  expect([ends, skeleton.getCurrent()?.animation.name]).toEqual([['dance'], 'turn']);
  skeleton.setAnimation(0, 'dance', true);
  stage.frame(0.1, 5);
  // Five frames add a single completion, although the animation was set to loop.
  expect(ends).toEqual(['dance', 'dance']);
});

it('keeps its pose when a track is cleared, and starts the next animation from rest', () => {
  skeleton.setAnimation(0, 'run');
  stage.frame(0.5);
  skeleton.clearTrack(0);
  stage.frame(0.3);
  expect(middleOf(0)).toEqual([60, 0]);
  skeleton.setAnimation(0, 'bare');
  stage.frame(0.25);
  // `bare` has no keys for the body, so x 10 shows that the pose left by `run` is gone.
  expect(middleOf(0)).toEqual([10, 0]);
});

it('plays tracks over each other, passes softly into an animation, and slows down', () => {
  skeleton.setAnimation(0, 'run', true);
  skeleton.setAnimation(1, 'fade');
  stage.frame(0.25);
  expect([middleOf(0)[0], skeleton.pieces[0]!.alpha]).toEqual([35, 0.5]);
  skeleton.clearTrack(1);
  stage.frame(0.25);
  // `run` does not touch alpha, so the value from the cleared track stays.
  expect([middleOf(0)[0], skeleton.pieces[0]!.alpha]).toEqual([60, 0.5]);
  skeleton.timeScale = 0.5;
  skeleton.setAnimation(0, 'soft');
  stage.frame(0.5);
  // `run` stopped at 60, and `soft` holds 60 as well, so x must not move during the passage. Had
  // `run` played on beneath it, x would be drawn towards 85.
  expect(middleOf(0)[0]).toBe(60);
  stage.frame(0.5);
  expect(middleOf(0)[0]).toBe(60);
});

it('shows pictures by time and skin', () => {
  skeleton.setAnimation(0, 'bare');
  skeleton.skin = 'festive';
  stage.frame(0.25);
  // `festive` has a picture for the body only; the arm falls back to the default skin.
  expect(skeleton.pieces.map(({ frame }) => frame?.name)).toEqual(['large', 'small']);
  stage.frame(0.5);
  expect(skeleton.pieces.map(({ frame }) => frame?.name)).toEqual(['large', undefined]);
});

it('lets a listener put another animation in place of the one that has ended', () => {
  skeleton.onComplete = ({ animation }) => {
    ends.push(animation.name);
    skeleton.setAnimation(0, animation.name === 'run' ? 'turn' : 'run');
  };
  skeleton.setAnimation(0, 'run', true);
  stage.frame(1, 3);
  // Each frame lasts exactly one animation. The one set by the listener must start from zero and
  // play in full, even where the one it replaces was looping.
  expect(ends).toEqual(['run', 'turn', 'run']);
});
