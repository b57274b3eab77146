import { host, type TimerId } from '../../engine/host.ts';
import { ONE_MINUTE } from '../../engine/util/intervals.ts';
import { mirvane } from '../../mirvane.ts';
import type { LevelGame } from './LevelGame.ts';
import { runningLevel } from './runningLevel.ts';

/** While a level is played its missions change all the time: they are sent once a minute, and when it ends. */
export function createMissionUploads(): () => void {
  let timer: TimerId | undefined;
  let followed: LevelGame | undefined;
  const send = () => {
    host.clearTimeout(timer);
    timer = undefined;
    mirvane.synchronizer?.addUpdateTask('missions');
  };
  return () => {
    const { game } = runningLevel;
    if (!game || game.outcome) {
      send();
      return;
    }
    if (timer === undefined && !mirvane.environment.isSceneWithPreview())
      timer = host.setTimeout(send, ONE_MINUTE);
    if (followed === game) return;
    followed = game;
    game.on('stop', () => {
      if (timer !== undefined) send();
    });
  };
}
