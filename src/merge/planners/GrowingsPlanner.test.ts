/*
 * Checks the growing pauses of wild plants by counting them after simulated time, both while the
 * page is open and across reopening. The planner moves its start time on by each finished pause,
 * so time spent away can bring several plants at once.
 */
import { afterEach, expect, it } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { ONE_DAY, ONE_HOUR, ONE_MINUTE } from '../../engine/util/intervals.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';

afterEach(() => DataLoader.flushAll());

it('lets plants sprout, each later than the one before, until the ground has enough', () => {
  const rows = Array(5).fill('......');
  const player = new TestPlayer({ page: 'dragonia', rows });
  const list = () => player.game.map.listAvailableUnits({ code: 'drgrowing' });
  player.pass(5 * 60);
  expect(list()).toHaveLength(1);
  player.clock.setBack(7 * ONE_DAY);
  player.pass(9 * 60);
  expect(list()).toHaveLength(1);
  // 540 and 65 seconds make 605, just past the second pause of 600.
  player.pass(65);
  expect(list()).toHaveLength(2);
  // The third and fourth pauses, 15 and 30 minutes, fit into these 45, so two plants follow.
  player.reopen(45 * ONE_MINUTE);
  expect(list()).toHaveLength(4);
  player.reopen(-ONE_DAY);
  player.reopen(ONE_HOUR + ONE_MINUTE);
  expect(list()).toHaveLength(5);
  player.reopen(10 * ONE_DAY);
  expect(list()).toHaveLength(7);
  const [plant] = list();
  plant!.remove();
  plant!.findComponent('Growing')!.remove();
  // A full ground leaves no timer running. Removal starts again with the first pause, so five
  // minutes bring the count from 6 back to 7.
  player.pass(5 * 60);
  expect(list()).toHaveLength(7);
});

it('waits the first pause from when the ground is open, also when the page is opened anew', () => {
  const rows = Array(5).fill('......');
  const positions = rows.flatMap((row, y) => [...row].map((_, x) => ({ x, y })));
  const regions = { fog0: { positions: positions.slice(6) }, fog1: { positions: positions.slice(0, 6) } };
  const player = new TestPlayer({ page: 'farm', rows, content: { regions } });
  const count = () => player.game.map.listAvailableUnits({ code: 'fmwoodsource' }).length;
  // An older game wrote down the first visit.
  DataLoader.save(`${DataLoaderTypes.GROWINGS_PLANNER}${player.game.page.slot}`, {
    time: player.clock.now(),
    order: 0,
  });
  // If the old record still counted, this day would bring plants as soon as the fog opens.
  player.reopen(ONE_DAY);
  player.game.wands = 100;
  expect(player.game.fogs.getBlockById('fog1')!.open()).toBe(true);
  player.pass(60);
  player.reopen(ONE_MINUTE);
  player.pass(60);
  expect(count()).toBe(0);
  // Six minutes have now passed since the opening. The fog is looked at every 30 seconds, so the
  // five-minute pause ends by 5:30; had reopening restarted it, it would last until 7:00.
  player.pass(3 * 60);
  expect(count()).toBe(1);
});
