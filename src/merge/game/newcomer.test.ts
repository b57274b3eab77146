/*
 * Lets simulated newcomers play and checks how soon the blocks of fog open for them. Each Newcomer
 * is made from a number; playToCrystals() moves him on until fog5 is open, and the tests judge the
 * minutes it noted or their order.
 */
import { expect, it } from 'vitest';
import { Newcomer } from '../../../test/Newcomer.ts';
import { ONE_HOUR, ONE_MINUTE } from '../../engine/util/intervals.ts';

const BLOCKS = ['fog2', 'fog3', 'fog4_0', 'fog4_1', 'fog5'];
const MOST_MOVES = 1000;
/** `NEWCOMERS=100 npx vitest run newcomer` tells how a hundred of them come along. */
const { NEWCOMERS } = process.env;

/** The minutes after which each block has opened. */
function playToCrystals(newcomer: Newcomer): Record<string, number> {
  const times: Record<string, number> = {};
  for (let move = 0; move < MOST_MOVES && !times.fog5; move++) {
    newcomer.play();
    // Only the first time counts, to a tenth of a minute. Blocks are added as they open, so the
    // order of the keys is the order of opening.
    for (const block of BLOCKS)
      if (newcomer.game.fogs.isOpened(block)) times[block] ??= Math.round(newcomer.minutes * 10) / 10;
  }
  newcomer.leave();
  return times;
}

it('lets a newcomer earn the first block of fog that costs wands, however often he closes the page', () => {
  const newcomer = new Newcomer(1);
  const isThere = () => newcomer.game.fogs.isOpened('fog2');
  for (let move = 1; move < 100 && !isThere(); move++) {
    newcomer.play();
    // Closes the page after each third move, in turn for no time and for an hour: 0 after move 3,
    // an hour after move 6.
    if (move % 3 === 0) newcomer.reopen(move % 2 ? 0 : ONE_HOUR);
  }
  expect(isThere()).toBe(true);
  newcomer.leave();
});

it('leads newcomers to the magic crystals within half an hour, with something to do at any time', () => {
  const all = Array.from({ length: Number(NEWCOMERS ?? 6) }, (_, index) => {
    const newcomer = new Newcomer(index + 1);
    return { ...playToCrystals(newcomer), wait: newcomer.longestWait / ONE_MINUTE };
  });
  const table = [Object.keys(all[0]!), ...all.map(Object.values)].map((row) => `${row.join('\t')}\n`);
  if (NEWCOMERS) process.stdout.write(table.join(''));
  // A block that never opened counts as 99 minutes and so fails the limits.
  const isFine = ({ fog2 = 99, fog5 = 99, wait }: (typeof all)[number] & Record<string, number>) =>
    fog2 <= 4 && fog5 >= 10 && fog5 <= 25 && wait < 2;
  expect(all.filter((times) => !isFine(times))).toEqual([]);
});

it('always has a quest that is reached before the next fog is lifted', () => {
  const newcomer = new Newcomer(7, { isPatient: true });
  // Equal keys mean that each block has opened, and in this order.
  expect(Object.keys(playToCrystals(newcomer))).toEqual(BLOCKS);
});
