/*
 * Checks how RecordStore keeps the game's records in the page's storage: changes wait in a queue
 * and are written together within a second, or at once when the page is left. Each startGame()
 * stands for another page over the same storage, so a second call plays either a reload or a
 * second open copy. The tests break the storage in several ways and then look at three things:
 * what is stored, what load() still gives from memory, and which hooks were called.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../../test/clock.ts';
import { PageStorage, usePageStorage } from '../../../../test/pageStorage.ts';
import { useServices } from '../../../../test/services.ts';
import { RecordStore } from './DataLoader.ts';
import { DataLoaderTypes as Types } from './DataLoaderTypes.ts';

/**
 * Keys depend on the platform: this is the start of them with the default services, while the test
 * with 'android' finds its own under plain "zelvora".
 */
const PREFIX = 'zelvora_nosocial';
let clock: TestClock;
let storage: PageStorage;

beforeEach(() => {
  clock = useTestClock();
  storage = usePageStorage();
  useServices();
});

afterEach(() => {
  vi.unstubAllGlobals();
});

function startGame(): RecordStore {
  const game = new RecordStore();
  // The hooks are in place before init(), so that nothing it may tell is missed.
  game.onDisabled = vi.fn();
  game.onExpired = vi.fn();
  game.init();
  return game;
}

it('keeps records under their exact keys', () => {
  startGame();
  // The separators differ between keys, as "_settings" and "vip_level" show. A key spelled
  // otherwise would no longer find what players have stored.
  expect([Types.ID, Types.SETTINGS, Types.VIP_LEVEL, `${Types.LIVES}1`]).toEqual([
    PREFIX,
    `${PREFIX}_settings`,
    `${PREFIX}vip_level`,
    `${PREFIX}_lives1`,
  ]);
});

it('writes the last of several changes, within a second', () => {
  const game = startGame();
  const record = { gold: 5 };
  game.save(Types.ID, { gold: 1 });
  game.remove(Types.ID);
  // A queued removal already hides the value from load(), while hasKey() still says yes because
  // the key has a change waiting.
  expect([game.load(Types.ID), game.hasKey(Types.ID)]).toEqual([undefined, true]);
  game.save(Types.ID, record);
  game.save(Types.RATED, 'true', { raw: true });
  game.save(Types.PACK, [1]);
  // Saving undefined works as a removal: nothing is stored under this key.
  game.save(Types.PACK, undefined);
  // Until it is written, load() hands out the very object that was saved, not a copy; with raw it
  // gives the text.
  expect(game.load(Types.ID)).toBe(record);
  expect(game.load(Types.ID, { raw: true })).toBe('{"gold":5}');
  clock.advance(999);
  expect(storage.getItem(PREFIX)).toBeNull();
  clock.advance(1);
  expect([storage.getItem(PREFIX), storage.getItem(Types.RATED), storage.getItem(Types.PACK)]).toEqual([
    '{"gold":5}',
    'true',
    null,
  ]);
  expect([game.load(Types.ID), game.load(Types.PACK), game.hasKey(Types.PACK)]).toEqual([
    record,
    undefined,
    false,
  ]);
});

it('writes all others when one value cannot be written', () => {
  const game = startGame();
  const endless: Record<string, unknown> = {};
  endless.self = endless;
  game.save(Types.PACK, endless);
  game.save(Types.ID, 1);
  // The value that holds itself has no JSON. Its error comes out of the clock, as the queue is
  // written from a timer, and the save after it shows that the queue still works.
  expect(() => clock.advance(1000)).toThrow(/circular/);
  game.save(Types.LIVES, 2);
  clock.advance(1000);
  expect([storage.getItem(PREFIX), storage.getItem(Types.LIVES)]).toEqual(['1', '2']);
});

it('writes at once when the page is hidden, with what others save then, and tells whoever sends it', () => {
  const document = { visibilityState: 'visible' };
  const window = new EventTarget();
  vi.stubGlobal('document', document);
  vi.stubGlobal('window', window);
  const game = startGame();
  const found: unknown[] = [];
  // What the hook finds in the storage proves that the records are written before onLeft is
  // called.
  game.onLeft = () => found.push(storage.getItem(PREFIX));
  game.save(Types.ID, 1);
  // The event alone is not enough: the page is still visible, so the change goes on waiting.
  window.dispatchEvent(new Event('visibilitychange'));
  expect(storage.getItem(PREFIX)).toBeNull();
  document.visibilityState = 'hidden';
  window.dispatchEvent(new Event('visibilitychange'));
  game.save(Types.ID, 2);
  window.dispatchEvent(new Event('pagehide'));
  expect(found).toEqual(['1', '2']);
});

// Once the second copy has started, nothing of the first reaches the storage, neither writes nor
// removals. The first goes on with its own values in memory and calls onExpired once, however many
// of its flushes are held back.
it('leaves the records to the copy of the game that started last', () => {
  const first = startGame();
  const second = startGame();
  first.save(Types.ID, 'first');
  clock.advance(1000);
  second.save(Types.ID, 'second');
  clock.advance(1000);
  // A unit that has moved is a removal and a write.
  first.remove(Types.ID);
  first.save(Types.PACK, 'moved');
  clock.advance(1000);
  first.remove(Types.ID);
  first.save(Types.ID, 'first again');
  clock.advance(1000);
  expect([storage.getItem(PREFIX), storage.getItem(Types.PACK)]).toEqual(['"second"', null]);
  expect(first.load(Types.ID)).toBe('first again');
  expect(first.onExpired).toHaveBeenCalledOnce();
  expect([second.onExpired, second.onDisabled].map((hook) => vi.mocked(hook).mock.calls.length)).toEqual([
    0, 0,
  ]);
});

it('goes on in memory when the storage refuses, and says so', () => {
  const full = startGame();
  storage.setItem = () => {
    throw new Error('full');
  };
  // Two flushes fail, yet the player is told once.
  full.save(Types.ID, 1);
  clock.advance(1000);
  full.save(Types.ID, 2);
  clock.advance(1000);
  expect([full.load(Types.ID), full.corrupted]).toEqual([2, true]);
  expect(full.onDisabled).toHaveBeenCalledOnce();

  // Here there is no storage at all, so the store is disabled rather than corrupted, but it keeps
  // values in memory just the same.
  vi.stubGlobal('localStorage', undefined);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const forbidden = startGame();
  forbidden.save(Types.ID, 3);
  clock.advance(1000);
  expect([forbidden.load(Types.ID), forbidden.enabled, forbidden.isEnabled()]).toEqual([3, false, false]);
  expect(forbidden.onDisabled).toHaveBeenCalledOnce();
});

it('writes what changes together as a whole, or not at all', () => {
  const game = startGame();
  const cells = ['a', 'b', 'c', 'd'].map((name) => PREFIX + name);
  const [from, to, merged, last] = cells as [string, string, string, string];
  game.save(from, 'unit');
  game.save(merged, 'old');
  clock.advance(1000);
  const stored = () => cells.map((key) => storage.getItem(key));
  const setItem = storage.setItem.bind(storage);
  storage.setItem = (key, text) => {
    // Only the last of four changes is refused. The removal and the writes queued before it must
    // be undone, or the unit could be lost or stand in two cells.
    if (key === last) throw new Error('full');
    setItem(key, text);
  };
  game.remove(from);
  game.save(to, 'unit');
  game.save(merged, 'new');
  game.save(last, 'too much');
  clock.advance(1000);
  expect([stored(), game.corrupted, game.load(to)]).toEqual([['"unit"', null, '"old"', null], true, 'unit']);
  storage.setItem = setItem;
  // Another start must not bring back the flush that was given up.
  startGame();
  expect(stored()).toEqual(['"unit"', null, '"old"', null]);
});

it('ends at its next start the flush that a page has left half done', () => {
  const { ID: purse, PACK: chest, LIVES: cell } = Types;
  const stored = () => [purse, chest, cell].map((key) => storage.getItem(key));
  const before = ['100', null, '"coin"'];
  const after = ['0', '"wooden"', null];
  const outcomes: unknown[] = [];
  // Each round lets one more change of the storage through before the page dies, beginning with
  // none, until the flush gets through whole.
  for (let writes = 0; ; writes++) {
    storage = usePageStorage();
    const game = startGame();
    game.save(purse, 100);
    game.save(cell, 'coin');
    clock.advance(1000);
    game.save(purse, 0);
    game.save(chest, 'wooden');
    game.remove(cell);
    let left = writes;
    const { setItem, removeItem } = PageStorage.prototype;
    // Changes past the limit are dropped without an error, since a page that is gone sees none.
    // The first dropped one takes left below 0, so left >= 0 later means that nothing was dropped.
    storage.setItem = (key, text) => left-- > 0 && setItem.call(storage, key, text);
    storage.removeItem = (key) => left-- > 0 && removeItem.call(storage, key);
    // Flushes directly, without waiting for the timer.
    game.processSaveQueue();
    Object.assign(storage, { setItem, removeItem });
    expect(startGame().checksumMatch).toBe(true);
    outcomes.push(stored());
    if (left >= 0) break;
  }
  expect(outcomes.length).toBeGreaterThan(4);
  // Only the round without any write keeps the old records. One write is enough for the next start
  // to finish the rest, so purse, chest and cell never show a mixture.
  expect(outcomes).toEqual([before, ...outcomes.slice(1).map(() => after)]);
  expect(storage.getItem(`${PREFIX}_flush`)).toBeNull();
});

it('stops writing when the storage was cleared under a running game', () => {
  const game = startGame();
  storage.clear();
  game.save(Types.ID, 1);
  clock.advance(1000);
  // Not even a checksum or a session is written into the emptied storage.
  expect([game.corrupted, Object.keys(storage)]).toEqual([true, []]);
});

it('compares the checksum with that of the last run', () => {
  const first = startGame();
  expect(first.checksumMatch).toBeUndefined();
  first.save(Types.ID, { version: '1.300.0' });
  // Two equal values under different keys, one of them removed later: the checksum has to follow
  // this as well.
  first.save(Types.PACK, 'same');
  first.save(Types.LIVES, 'same');
  clock.advance(1000);
  first.remove(Types.PACK);
  clock.advance(1000);
  expect(startGame().checksumMatch).toBe(true);
  // Changed past the game, so the stored checksum no longer fits. The start that notices it also
  // renews it, and the next one matches again.
  storage.setItem(Types.LIVES, '"changed"');
  expect(startGame().checksumMatch).toBe(false);
  expect(startGame().checksumMatch).toBe(true);
});

it('sets a damaged record aside and starts without it', () => {
  storage.setItem(PREFIX, '{"gold":5');
  const game = startGame();
  // The damaged record cannot be loaded, but it still counts as saved data.
  expect([game.load(Types.ID), game.haveSavedData()]).toEqual([undefined, true]);
  game.save(Types.ID, { gold: 0 });
  // The error is thrown from a timer without delay, so the start itself goes on. The damaged text
  // moves to a key of its own, and the new record takes its place.
  expect(() => clock.advance(0)).toThrow(/Damaged record zelvora_nosocial/);
  clock.advance(1000);
  expect([storage.getItem(PREFIX), storage.getItem(`${PREFIX}_damaged`)]).toEqual([
    '{"gold":0}',
    '{"gold":5',
  ]);
});

it('keeps of a large damaged record what there is room for, and goes on saving', () => {
  // Room is counted in characters of the values. The damaged record takes 2,000,001 and the other
  // one 900,000, so less than 100,000 are free and no full copy fits beside them.
  const room = 3_000_000;
  storage.setItem(PREFIX, `{${'x'.repeat(2_000_000)}`);
  const setItem = storage.setItem.bind(storage);
  storage.setItem = (key, text) => {
    // The key's own old text does not count, as the new one replaces it.
    const others = Object.entries(storage).filter(([each]) => each !== key);
    const length = others.reduce((sum, [, value]) => sum + String(value).length, 0);
    if (length + text.length > room) throw new Error('full');
    setItem(key, text);
  };
  storage.setItem(Types.PACK, '1'.repeat(900_000));
  const game = startGame();
  game.load(Types.ID);
  game.save(Types.ID, { gold: 0 });
  expect(() => clock.advance(1000)).toThrow(/Damaged/);
  clock.advance(1000);
  expect([game.corrupted, storage.getItem(PREFIX)]).toEqual([false, '{"gold":0}']);
  // The copy begins like the damaged record and keeps at least 900,000 of its characters.
  expect(storage.getItem(`${PREFIX}_damaged`)).toMatch(/^\{x{900000,}$/);
  // The copy must not use up the room either: a later large record still has to fit.
  game.save(Types.LIVES, '2'.repeat(400_000));
  clock.advance(1000);
  expect([game.corrupted, startGame().checksumMatch]).toEqual([false, true]);
});

it('unpacks records with shifted characters', () => {
  // Every character is moved up by one, so the text becomes "|#b#;2~"; load() moves them back and
  // then parses the JSON.
  const dataCodes = [...'{"a":1}'].map((c) => String.fromCharCode(c.charCodeAt(0) + 1)).join('');
  storage.setItem(`${PREFIX}_pack`, JSON.stringify({ dataCodes }));
  expect(startGame().load(Types.PACK)).toEqual({ a: 1 });
});

it('cleans its own channel only', () => {
  // Records of other channels. Several begin with "zelvora" as well, so the beginning of a key
  // alone does not tell whose it is.
  const foreign = {
    zelvora_nosocial: '1',
    zelvora_nosocial_lives1: '2',
    zelvora_OK_map3_4: '3',
    zelvora_VK_level_0x0: '4',
    drovane: '5',
  };
  // The editor's episodes survive the cleaning, too.
  const kept = { zelvora_editor_episode_1: '6' };
  storage = usePageStorage({
    ...foreign,
    ...kept,
    zelvora: '7',
    zelvora_xsolla_access_token: '8',
    zelvora_map3_4: '9',
  });
  useServices('android');
  const game = startGame();
  expect(game.load('zelvora_xsolla_access_token')).toBe(8);
  // Still queued when everything is cleaned; it must not be written afterwards.
  game.save(Types.PACK, 1);
  game.cleanAll();
  clock.advance(1000);
  // The session and the checksum are there after the cleaning, so the next start finds a checksum
  // that matches.
  const own = { zelvora_client_session: expect.any(String), zelvora_checksum: expect.any(String) };
  expect({ ...storage }).toEqual({ ...foreign, ...kept, ...own });
  expect([game.load(Types.ID), game.load(Types.PACK), startGame().checksumMatch]).toEqual([
    undefined,
    undefined,
    true,
  ]);
});

it('drops the oldest record of a full list', () => {
  const game = startGame();
  const options = { fifoKey: Types.GAME_SAVE_FIFO, limit: 2 };
  const save = (name: string) => {
    game.save(PREFIX + name, name, options);
    clock.advance(1000);
  };
  // Saving "a" again does not make it newer: the list stays a, b, and "c" then pushes out "a",
  // which leaves b, c.
  for (const name of ['a', 'b', 'a', 'c']) save(name);
  clock.advance(1000);
  const list = () => game.load(Types.GAME_SAVE_FIFO);
  expect([list(), game.hasKey(`${PREFIX}a`)]).toEqual([[`${PREFIX}b`, `${PREFIX}c`], false]);
  // With the list's key given, the removal takes the name out of the list as well.
  game.remove(`${PREFIX}b`, Types.GAME_SAVE_FIFO);
  clock.advance(1000);
  expect(list()).toEqual([`${PREFIX}c`]);
  clock.advance(1000);
  expect(storage.getItem(Types.GAME_SAVE_FIFO)).toBe(`["${PREFIX}c"]`);
});
