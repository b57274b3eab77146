/*
 * Drives the swarm planner through a simulated player and clock, on an empty board of 3 by 4
 * cells. A hook on the planner gathers every pixel that is not common in a shared list, and pauses
 * are measured by how far the clock moves before that list grows. The hook belongs to one planner,
 * so a test that reopens the page must set it again to hear the new game.
 */
import { beforeEach, expect, it } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { fetchLateScripts } from '../../boot/resources/lateScripts.ts';
import { ONE_HOUR, ONE_MINUTE } from '../../engine/util/intervals.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../../mirvane.ts';
import type { Pixel } from './Pixel.ts';

await fetchLateScripts();

let player: TestPlayer;
let pixels: Pixel[];

beforeEach(() => {
  player = new TestPlayer({ rows: ['....', '....', '....'], legend: {} });
  watch();
});

/** Only those with seeds stay; the guest of the month flies off at once. */
function watch(): void {
  pixels = [];
  player.game.pixelsPlanner.onCreatePixel = (pixel) => {
    if (pixel.type !== 'common') {
      pixel.die(true);
      return;
    }
    pixels.push(pixel);
    pixel.setFlying(true);
  };
}

/** The player has come far enough, and opens the page with this record. */
function begin(record?: object): void {
  mirvane.user.level = 5;
  mirvane.user.save();
  // The old game stops before its record is replaced, and the new record lies ready before the
  // page reopens.
  player.game.stop();
  DataLoader.remove(DataLoaderTypes.PIXELS_PLANNER);
  if (record) DataLoader.save(DataLoaderTypes.PIXELS_PLANNER, record);
  player.reopen();
  watch();
}

/** Seconds until the next swarm, to the half minute. */
function countSeconds(): number {
  const known = pixels.length;
  let seconds = 0;
  // The limit ends the loop after 120 steps, so a swarm that fails to come gives 3600 instead of
  // an endless test.
  while (pixels.length === known && seconds < 3600) {
    player.clock.advance(30_000);
    seconds += 30;
  }
  return seconds;
}

it.each([
  ['a player from before there were swarms', undefined, 0, 120, [2, 3, 4]],
  ['the second level', { level: 1 }, 0, 180, [3, 4]],
  ['a pause that has nearly passed', { level: 3 }, -4.6 * ONE_MINUTE, 30, [2, 3]],
  ['a long absence', { level: 4 }, -2 * ONE_HOUR, 30, [4, 5, 6]],
  ['a clock that was set back', { level: 0 }, 9 * ONE_HOUR, 30, [4, 5, 6]],
])('sends the first swarm in time after %s', (_name, record, age, seconds, sizes) => {
  // A negative age lies in the past: -4.6 minutes means 276 seconds are over, and the first step
  // of 30 reaches 306.
  begin(record && { ...record, time: player.clock.now() + age });
  expect(countSeconds()).toBe(seconds);
  expect(sizes).toContain(pixels.length);
});

it('lets the next swarm wait longer once some of this one were caught', () => {
  begin({ level: 0, time: player.clock.now() });
  countSeconds();
  const [first, second, ...others] = [...pixels];
  first!.collect();
  // The second tap on the same pixel must yield nothing: three taps, but two pieces of fruit.
  first!.collect();
  second!.collect();
  player.clock.advance(1000);
  expect(player.game.map.listAvailableUnits().map((unit) => unit.getType())).toEqual(['fruit', 'fruit']);
  player.clock.advance(ONE_HOUR);
  // Caught pixels stay in the list, hence the 2. A whole hour adds none while the others still
  // fly.
  expect(pixels).toHaveLength(others.length + 2);
  for (const pixel of others) pixel.die(true);
  expect(countSeconds()).toBe(180);
  expect(player.game.pixelsPlanner.level).toBe(1);
  for (const pixel of pixels) pixel.die(true);
  player.clock.setBack(ONE_HOUR);
  // The pause must still be 180 seconds though the clock now shows an hour less.
  player.clock.advance(1000);
  expect(countSeconds()).toBe(180);
});

it('keeps its prize while it is held, and while there is no room', () => {
  begin({ level: 0, time: player.clock.now() });
  countSeconds();
  const { game } = player;
  const pixel = pixels[0]!;
  pixel.setFlying(false);
  pixel.collect();
  expect(game.map.countEmptySlots()).toBe(12);
  pixel.setFlying(true);
  // Twelve pieces of wood fill all 12 cells, so the tap that follows has to leave the pixel alive
  // and the level at 0.
  game.spawn(Array(12).fill({ code: 'wood', stage: 0 }), { x: 0, y: 0 });
  player.clock.advance(1000);
  pixel.collect();
  expect([pixel.dead, game.pixelsPlanner.level]).toEqual([false, 0]);
  game.map.getUnit(1, 1)!.remove();
  pixel.collect();
  expect([pixel.dead, game.pixelsPlanner.level]).toEqual([true, 1]);
});

it('begins anew with an event that brings more of them, and ends with its game', () => {
  begin({ level: 4, time: player.clock.now() });
  const { pixelsPlanner } = player.game;
  pixelsPlanner.restart();
  expect(countSeconds()).toBe(30);
  pixelsPlanner.restart();
  player.reopen();
  const before = pixels.length;
  // The hook was not set again, so a longer list could only come from the planner of the closed
  // game.
  player.clock.advance(ONE_HOUR);
  expect(pixels).toHaveLength(before);
});
