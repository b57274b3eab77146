/*
 * Checks that `toggleBlur` calls back at once when it gets no effect, and that a new toggle first
 * finishes the one still running.
 */
import { expect, it, vi } from 'vitest';
import { makeStage } from '../../../test/stage.ts';
import { putEffect } from '../../engine/render/pictureEffects.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { toggleBlur } from './pictureEffects.ts';

// Until a return value is set, the mock gives undefined, which `toggleBlur` takes as no effect.
vi.mock('../../engine/render/pictureEffects.ts', () => ({ putEffect: vi.fn() }));

it('blurs a picture, and lets whoever ends that in between go on at once', () => {
  const stage = makeStage();
  const sprite = stage.scene.addChild(new Sprite());
  const told: string[] = [];
  const toggle = (name: string) => toggleBlur(sprite, { animate: { callback: () => told.push(name) } });
  toggle('nothing is drawn');
  const effect = { set: vi.fn(), remove: vi.fn() };
  vi.mocked(putEffect).mockReturnValue(effect);
  toggle('comes');
  expect(told).toEqual(['nothing is drawn']);
  toggle('goes');
  // The interrupted blur has called back, but `remove` waits until the picture is sharp again.
  expect([told.at(-1), effect.remove.mock.calls.length]).toEqual(['comes', 0]);
  stage.frame(1 / 60, 60);
  expect([told.at(-1), effect.remove.mock.calls.length]).toEqual(['goes', 1]);
  // The last of 20 steps back gives 1 - 20 / 20 = 0.
  expect(effect.set).toHaveBeenLastCalledWith(expect.objectContaining({ u_blurStrength: 0 }));
});
