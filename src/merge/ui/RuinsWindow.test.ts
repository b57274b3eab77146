/*
 * Checks that ruins whose hour ends while their window is open stay until it closes, once with a
 * purchase and once without.
 */
import { expect, it } from 'vitest';
import { listUnits } from '../../../test/mergeGame.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { passTime, showWindows } from '../../../test/windows.ts';
import { ONE_HOUR } from '../../engine/util/intervals.ts';
import { mirvane } from '../../mirvane.ts';
import { RuinsWindow } from './RuinsWindow.ts';

it.each([
  ['a buyer keeps what was below them', true, ['dwarf_1', 'herochest_0', 'sacks_0', 'worker_0']],
  ['they go with the window', false, ['dwarf_1']],
])('ruins outlast their hour while the player looks at their window: %s', (_, isBought, left) => {
  // The r stands in column 3 of row 1, the cell that unitAt(3, 1) and the tap use.
  const player = new TestPlayer({
    rows: ['d.......', '...r....', '........'],
    legend: { d: 'dwarf_1', r: 'ruins_0' },
  });
  const stage = showWindows({ ruinswindow: [] });
  const wait = (seconds: number) => passTime(player.clock, stage, seconds);
  mirvane.user.setSoft(100);
  const ruins = player.unitAt(3, 1).findComponent('Ruins')!;
  // Put in place before the tap, so that the tap opens a real window over these ruins.
  ruins.openWindow = () => void new RuinsWindow(ruins).open();
  let falls = 0;
  player.unitAt(3, 1).onDestruction = () => falls++;
  player.tap(3, 1);
  wait(2);
  player.clock.advance(ONE_HOUR);
  wait(1);
  const window = mirvane.windows.currentWindow()!;
  expect([window.name, player.unitAt(3, 1).getKey()]).toEqual(['RuinsWindow', 'ruins_0']);
  // The cheap tier costs 59 coins, so 41 of the 100 are left.
  if (isBought) ruins.buy('cheap');
  window.close();
  wait(6);
  // The first five characters of each entry are cut off to compare unit keys alone, and sorting
  // makes their order irrelevant. In both cases the ruins must fall exactly once.
  const units = listUnits(player.game).map((unit) => unit.slice(5));
  expect([units.sort(), mirvane.user.soft, falls]).toEqual([left, isBought ? 41 : 100, 1]);
});
