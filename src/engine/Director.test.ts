import { expect, it } from 'vitest';
import { useTestClock } from '../../test/clock.ts';
import { makeStage } from '../../test/stage.ts';
import { mirvane } from '../mirvane.ts';
import { call, sequence } from './actions/index.ts';
import { Director, director } from './Director.ts';
import { EventEmitter } from './EventEmitter.ts';
import { Scene } from './Scene.ts';

it('announces only real changes of the pause, and stands still meanwhile', () => {
  const { scene, frame } = makeStage();
  mirvane.eventBus = new EventEmitter();
  const calls: string[] = [];
  for (const event of ['gamePause', 'gameResume'] as const)
    mirvane.eventBus.on(event, () => calls.push(event));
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

it('gives everybody else a turn when one callback fails, and a broken one no second chance', () => {
  const clock = useTestClock();
  const { scene, frame } = makeStage();
  const log: string[] = [];
  const fail = (name: string) => () => {
    log.push(name);
    throw new Error(name);
  };
  scene.scheduleOnce(fail('timer'));
  scene.schedule(fail('repeated timer'), 0, 1);
  scene.runAction(sequence(call(fail('action')), call(fail('never'))));
  scene.runAction(call(() => log.push('other action')));
  scene.update = fail('update');
  scene.scheduleUpdate();
  expect(() => frame()).toThrow('timer');
  expect(log.splice(0)).toEqual(['timer', 'repeated timer', 'action', 'other action', 'update']);
  expect(() => clock.advance(0)).toThrow('repeated timer');
  expect(() => frame()).toThrow('repeated timer');
  expect(() => frame()).toThrow('update');
  expect(log).toEqual(['repeated timer', 'update', 'update']);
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
