import { expect, it } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { ONE_DAY, ONE_HOUR, ONE_MINUTE } from '../../engine/util/intervals.ts';

it('lets plants sprout, each later than the one before, until the ground has enough', () => {
  const rows = Array(5).fill('......');
  const player = new TestPlayer({ page: 'dragonia', rows });
  const list = () => player.game.map.listAvailableUnits({ code: 'drgrowing' });
  player.pass(5 * 60);
  expect(list()).toHaveLength(1);
  player.pass(9 * 60);
  expect(list()).toHaveLength(1);
  player.pass(60);
  expect(list()).toHaveLength(2);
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
  player.pass(5 * 60);
  expect(list()).toHaveLength(7);
});
