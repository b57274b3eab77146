/*
 * Checks the fill, the threshold pictures and the movement of a progress bar. Each bar is 300
 * long, so one percent is 3 units. Movements need a bar on the stage and frames that are advanced
 * by hand, which makes the percentage in each frame predictable.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { useServices } from '../../../test/services.ts';
import { makeStage } from '../../../test/stage.ts';
import { SpriteFrame } from '../../engine/frames.ts';
import { Texture } from '../../engine/textures.ts';
import { ScaledProgressBar } from './ScaledProgressBar.ts';

const texture = new Texture('bars', null, 200, 200);
const pictureOf = (name: string, width = 24, height = 30) =>
  new SpriteFrame(name, texture, { x: 0, y: 0, width, height });
const [red, orange, blue] = ['red', 'orange', 'blue'].map((name) => pictureOf(name)) as [
  SpriteFrame,
  SpriteFrame,
  SpriteFrame,
];

function makeBar(): ScaledProgressBar {
  const bar = ScaledProgressBar.create({
    progress: red,
    background: pictureOf('background', 40, 30),
    progressFrames: { 0: red, 30: orange, 70: blue },
  });
  bar.setLength(300);
  return bar;
}

beforeEach(() => void useServices());

it('fills in proportion, never shorter than its picture, and not at all at 0', () => {
  const bar = makeBar();
  // One bar takes all the values in turn. -5 and 150 are clamped to 0 and 100, and 1 percent would
  // be 3 wide but is raised to the picture's 24.
  const fills = [-5, 1, 50, 150].map((value) => {
    bar.setPercentage(value);
    return [bar.getPercentage(), bar.progress.width];
  });
  expect(fills).toEqual([
    [0, 0],
    [1, 24],
    [50, 150],
    [100, 300],
  ]);
});

it('changes its picture by thresholds while it moves', () => {
  const stage = makeStage();
  const bar = makeBar();
  stage.scene.addChild(bar);
  bar.setPercentage(20);
  const callback = vi.fn();
  bar.animatedChange(80, { time: 1, easing: false, callback });
  stage.frame(0);
  const seen = new Map<string, number>();
  // Twelve frames of 0.1 outlast the movement of 1 second, so the callback is due within the loop.
  for (let i = 0; i < 12; i++) {
    const name = bar.progress.getSpriteFrame()!.name;
    if (!seen.has(name)) seen.set(name, Math.round(bar.getPercentage()));
    stage.frame(0.1);
  }
  // Without easing the bar gains 6 in each frame: 20, 26, 32 and so on to 68, 74. Orange and blue
  // appear at the first values past 30 and 70.
  expect([...seen]).toEqual([
    ['red', 20],
    ['orange', 32],
    ['blue', 74],
  ]);
  expect(callback).toHaveBeenCalledOnce();
});

it('forgets a movement that a new value interrupts, and does not move off stage', () => {
  const stage = makeStage();
  const bar = makeBar();
  const callback = vi.fn();
  // The bar has no parent yet, so the request is dropped together with its callback.
  bar.animatedChange(40, { callback });
  expect(bar.getPercentage()).toBe(0);
  stage.scene.addChild(bar);
  bar.animatedChange(40, { callback });
  // Only 0.3 of the default 0.8 seconds pass, so the next value interrupts a bar in motion.
  stage.frame(0.1, 3);
  bar.setPercentage(10);
  stage.frame(0.1, 20);
  expect(bar.getPercentage()).toBe(10);
  bar.animatedChange(90, { callback });
  // No frame has passed, so the bar is still at 10. There is nowhere to move, but the way to 90
  // must be given up.
  bar.animatedChange(10, { callback });
  stage.frame(0.1, 20);
  expect(bar.getPercentage()).toBe(10);
  expect(callback).not.toHaveBeenCalled();
});
