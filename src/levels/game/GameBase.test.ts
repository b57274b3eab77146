/*
 * Plays one game on a test clock and gathers idle events, a late callback and the stop in one
 * list, emptied between the steps.
 */
import { expect, it } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { useServices } from '../../../test/services.ts';
import { Environment } from '../../boot/Environment.ts';
import type { Level } from '../Level.ts';
import { GameBase } from './GameBase.ts';

it('tells that the player does nothing, until he acts or the game ends', () => {
  const clock = useTestClock();
  useServices('ravave', { environment: new Environment() });
  const game = new GameBase({ episode: { episodeNo: 0, slot: '' }, levelNo: 0 } as Level);
  const told: string[] = [];
  for (const event of ['inactive_very_short', 'inactive_short', 'inactive_long'] as const)
    game.userStatus.on(event, () => void told.push(event.replace('inactive_', '')));
  game.on('stop', () => void told.push('stop'));
  game.setTimeout(() => void told.push('late'), 60_000);
  game.userStatus.start();
  clock.advance(9000);
  game.userStatus.reportUserAction();
  clock.advance(9000);
  expect(told.splice(0)).toEqual([]);
  // The action at 9 s began all waits anew. By 31 s the 10-second wait has ended at 19 and 29 s
  // and the 20-second one at 29 s; sorting makes the order of those two at 29 s irrelevant.
  clock.advance(13_000);
  expect(told.splice(0).sort()).toEqual(['short', 'very_short', 'very_short']);
  game.stop();
  // The callback set for 60 s falls due in this span and is dropped, since the game has stopped.
  clock.advance(100_000);
  expect(told).toEqual(['stop']);
});
