/*
 * Builds a skeleton in code and measures one director step while 60 copies of it play. makeFile
 * describes a chain of bones in which each has its own slot, all showing the same region. The
 * entry wraps that description once in a SkeletonData, which all copies in the scene share. Each
 * measured frame then advances the running scene by a sixtieth of a second.
 */
import { director } from '../../src/engine/Director.ts';
import { SpriteFrame } from '../../src/engine/frames.ts';
import { Scene } from '../../src/engine/Scene.ts';
import type { SkeletonFile } from '../../src/engine/skeleton/format.ts';
import { Skeleton } from '../../src/engine/skeleton/Skeleton.ts';
import { SkeletonData } from '../../src/engine/skeleton/SkeletonData.ts';
import { textures } from '../../src/engine/textures.ts';
import type { BenchEntry } from './entries.ts';

const SKELETONS = 60;
const BONES = 10;
const FRAME = 1 / 60;

/** Each bone hangs on the one before it, shows a picture, turns, breathes and shifts all the time. */
export function makeFile(bones = BONES, animations = ['idle']): SkeletonFile {
  // For the first bone names[-1] is undefined, so it has no parent and becomes the root.
  const names = Array.from({ length: bones }, (_, index) => `bone${index}`);
  // Three groups led by 0, 0.5 and 1: swing(0.02, 1) goes from 1 to 1.02 and back to 1. Equal ends
  // let the loop start again without a jump.
  const swing = (value: number, rest = 0) => [0, rest, 2, 0.5, rest + value, 2, 1, rest, 2];
  return {
    skeleton: { width: 100, height: 100 },
    bones: names.map((name, index) => ({ name, parent: names[index - 1], y: 8 })),
    slots: names.map((name) => ({ name, bone: name, picture: 'plain' })),
    skins: { default: Object.fromEntries(names.map((name) => [name, { plain: { region: 'part' } }])) },
    animations: Object.fromEntries(
      animations.map((animation) => [
        animation,
        {
          duration: 1,
          bones: Object.fromEntries(
            names.map((name) => [
              name,
              { x: swing(3), rotation: swing(5), scaleX: swing(0.02, 1), scaleY: swing(-0.02, 1) },
            ]),
          ),
        },
      ]),
    ),
  };
}

export const skeletonEntries: BenchEntry[] = [
  {
    name: '60 playing skeletons of ten bones',
    budget: { milliseconds: 2 },
    prepare() {
      const canvas = document.createElement('canvas');
      canvas.width = canvas.height = 64;
      canvas.getContext('2d')!.fillRect(0, 0, 64, 64);
      const texture = textures.add('bench-skeleton', canvas);
      const part = new SpriteFrame('part', texture, { x: 0, y: 0, width: 30, height: 30 });
      // The key has to be the region that the skin in makeFile names.
      const data = new SkeletonData(makeFile(), new Map([['part', part]]));
      const scene = new Scene();
      for (let i = 0; i < SKELETONS; i++) {
        const skeleton = scene.addChild(new Skeleton(data));
        // Ten in a row, 100 apart: number 23 stands at 300, 200.
        skeleton.setPosition((i % 10) * 100, Math.floor(i / 10) * 100);
        skeleton.setAnimation(0, 'idle', true);
      }
      director.runSceneNow(scene);
      return { frame: () => director.step(FRAME) };
    },
  },
];
