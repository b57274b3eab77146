/*
 * Checks how saves and handed-over values pass through the real DataLoader. Each test begins with
 * page storage, services and loader set up anew. The savers share no objects with their callers,
 * so what one of them wrote is looked up again by its key.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { useServices } from '../../../test/services.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { GameBase } from './GameBase.ts';
import { GameDataSaver } from './GameDataSaver.ts';
import { GameSaver } from './GameSaver.ts';
import { GameSyncer } from './GameSyncer.ts';

beforeEach(() => {
  usePageStorage();
  useServices();
  DataLoader.init();
});

afterEach(() => vi.unstubAllGlobals());

it('gives each caller a save of his own, and keeps the newest ten', () => {
  const slot = GameBase.storeKeyOf('1', 7);
  // In this configuration the level does not count: 7 and 0 lead to the same key.
  expect(slot).toBe(GameBase.storeKeyOf('1', 0));
  GameSaver.saveInfo(slot, { rewards: { gold: 1 } });
  const first = GameSaver.load(slot) as { rewards: { gold: number } };
  // Changes the loaded copy at depth, which a shallow copy would let through to the store.
  first.rewards.gold = 99;
  expect(GameSaver.load(slot)).toEqual({ rewards: { gold: 1 } });

  for (let episode = 10; episode < 20; episode++) {
    GameSaver.saveInfo(GameBase.storeKeyOf(episode, 0), { episode });
    // Saving again does not renew a key's place in the queue. With episode 19 there are eleven
    // keys, and the slot, saved before the others, is dropped although its content is newer than
    // that of episode 10.
    if (episode === 18) GameSaver.saveInfo(slot, { again: true });
    DataLoader.flushAll();
  }
  expect(GameSaver.load(slot)).toBeUndefined();
  expect(GameSaver.loadProperty(GameBase.storeKeyOf(10, 0), 'episode')).toBe(10);
});

it('names the slot of a save on its way to the server, and finds it again by that', () => {
  GameSaver.saveInfo(GameBase.storeKeyOf('1', 0), { wands: 3 });
  GameSaver.saveInfo(GameBase.storeKeyOf(0, 0), { wands: 5 });
  const sent = [GameSyncer.loadInfo('1'), GameSyncer.loadInfo(0), GameSyncer.loadInfo('2')];
  // Episode 0 is falsy and is left out of what is sent; saveInfo takes a missing episode for 0, so
  // that save still finds its way back.
  expect(sent).toEqual([{ wands: 3, episode: '1' }, { wands: 5 }, undefined]);
  for (const episode of ['1', 0]) GameSaver.removeSave(GameBase.storeKeyOf(episode, 0));
  // The undefined of slot '2', null and the string are no records, and saveInfo passes over them.
  for (const info of [...sent, null, 'damaged']) GameSyncer.saveInfo(info);
  expect(GameSaver.load(GameBase.storeKeyOf('1', 0))).toEqual({ wands: 3 });
  expect(GameSaver.load(GameBase.storeKeyOf(0, 0))).toEqual({ wands: 5 });
});

it('hands a value from one scene to the next, once', () => {
  const sender = GameDataSaver.Create('minigame');
  sender.add({ x: 3, y: 4 });
  sender.add({ reward: 'gold' });
  // Another object with the same name reads the same entry, as the next scene would.
  const receiver = GameDataSaver.Create('minigame');
  expect(receiver.loadAndClear()).toEqual({ x: 3, y: 4, reward: 'gold' });
  expect(receiver.loadAndClear()).toBeUndefined();
  sender.save(1);
  GameDataSaver.Reset();
  expect(receiver.load()).toBeUndefined();
});
