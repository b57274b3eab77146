import { expect, it } from 'vitest';
import { useTestClock } from '../../test/clock.ts';
import { makeStage } from '../../test/stage.ts';
import { mirvane } from '../mirvane.ts';
import { Director, director } from './Director.ts';
import { EventEmitter } from './EventEmitter.ts';
import { Scene } from './Scene.ts';

it('announces only real changes of the pause, and stands still meanwhile', () => {
  const { scene, frame } = makeStage();
  mirvane.eventBus = new EventEmitter();
  const calls: string[] = [];
  for (const event of ['gamePause', 'gameResume']) mirvane.eventBus.on(event, () => calls.push(event));
  scene.update = () => calls.push('update');
  scene.scheduleUpdate();
  director.resume();
  director.pause();
  director.pause();
  frame();
  director.resume();
  director.resume();
  frame(1 / 60, 2);
  expect(calls.slice(0, 3)).toEqual(['gamePause', 'gameResume', 'update']);
});

it('resumes for the app host as soon as the game has started', () => {
  const clock = useTestClock();
  const early = new Director();
  early.pause();
  early.resumeNative();
  clock.advance(5000);
  expect(early.isPaused).toBe(true);
  early.isStarted = true;
  clock.advance(1000);
  expect(early.isPaused).toBe(false);
});

it('replaces the running scene with the next frame and ends the old one', () => {
  const { scene, frame } = makeStage();
  const ended: boolean[] = [];
  scene.addCleaner(() => ended.push(scene.isRunning));
  const next = new Scene();
  director.runScene(next);
  expect(director.runningScene).toBe(scene);
  frame();
  expect([director.runningScene, next.isRunning, ended]).toEqual([next, true, [false]]);
});
