/*
 * Checks that a game survives a part that throws, and that the stored data of this part survives
 * as well. Methods are broken on the prototypes, so the games that `player.reopen` makes meet the
 * fault too. Errors passed to `throwAsync` are collected in `reported`.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { GameBase } from '../../levels/game/GameBase.ts';
import { mirvane } from '../../mirvane.ts';
import { EnergyLottery } from '../energy/lottery/EnergyLottery.ts';
import { Quests } from '../quests/Quests.ts';
import { Season } from '../season/Season.ts';

/**
 * The factory of `vi.mock` runs before the module's own constants exist, so the list it fills has
 * to be hoisted with it.
 */
const { reported } = vi.hoisted(() => ({ reported: [] as string[] }));
vi.mock(import('../../engine/util/throwAsync.ts'), () => ({
  throwAsync: (error) => void reported.push((error as Error).message),
}));

let player: TestPlayer;
beforeEach(() => {
  // Emptied in place, because the mock holds on to this very array.
  reported.length = 0;
  player = new TestPlayer({ rows: ['d.w...', '......'], legend: { d: 'dwarf_1', w: 'wood_1' } });
});
afterEach(() => void vi.restoreAllMocks());

const broken = () => {
  throw new Error('broken');
};

it.each([
  ['start', Season],
  ['processFresh', Season],
  ['save', Season],
  ['destructor', EnergyLottery],
])('goes on without a part that fails in "%s", and keeps what was stored of it', (step, { prototype }) => {
  mirvane.user.level = 6;
  player.game.spawn([{ code: 'season0', stage: 2 }], { x: 2, y: 1 });
  player.clock.advance(5000);
  const load = () => DataLoader.load(GameBase.getStoreKey(player.game.level));
  // Read while every part still works; this is the state that the broken part must not spoil.
  const stored = load();
  expect(stored).toHaveProperty('season');
  vi.spyOn(prototype as unknown as Record<string, () => void>, step).mockImplementation(broken);
  player.reopen();
  player.game.setWands(7);
  player.game.counter.trigger();
  expect(load()).toEqual({ ...(stored as object), wands: 7 });
  const { quests } = player.game;
  expect(quests.count()).toBeGreaterThan(0);
  player.reopen();
  expect(reported).toContain('broken');
  // The others have ended, too.
  const { length } = quests.quests;
  // `quests` belongs to the game closed by the last `reopen`. If its listeners were still there,
  // this event could change the list.
  mirvane.eventBus.trigger('unitAvailable', { code: 'stone', stage: 1 });
  expect(quests.quests).toHaveLength(length);
});

it('leaves the records of a part alone that could not start, until it can again', () => {
  const ids = () => player.game.quests.quests.map(({ id }) => id);
  const begun = ids();
  // With an empty list the comparisons below would prove nothing.
  expect(begun).not.toEqual([]);
  const start = vi.spyOn(Quests.prototype, 'start').mockImplementation(broken);
  player.reopen();
  const { quests } = player.game;
  quests.startQuests([quests.config!.king_3!]);
  // The part left out works on in memory only. Its records are held, so king_3 is gone after the
  // next opening and the quests begun earlier are back.
  expect(ids()).toEqual(['king_3']);
  start.mockRestore();
  player.reopen();
  expect(ids()).toEqual(begun);
  player.game.quests.startQuests([quests.config!.king_3!]);
  player.reopen();
  expect(ids()).toEqual([...begun, 'king_3']);
});
