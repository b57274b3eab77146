/*
 * Tests the player's record, money, experience, daily reports, feature rules and way through the
 * levels. Each test begins with fresh page storage and a test clock; calling begin again within a
 * test plays a restart that finds what the previous run has saved. Events are collected as plain
 * text in one list, which tests empty before the part they look at.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../test/clock.ts';
import { usePageStorage } from '../../test/pageStorage.ts';
import { useServices } from '../../test/services.ts';
import type { Synchronizer } from '../features/sync/Synchronizer.ts';
import type { Audio } from '../framework/core/Audio.ts';
import type { Availability } from '../framework/core/Availables.ts';
import { Metha } from '../framework/core/Metha.ts';
import { Settings } from '../framework/core/Settings.ts';
import { DataLoader } from '../framework/core/storage/DataLoader.ts';
import { Notification } from '../framework/ui/views/Notification.ts';
import { mirvane } from '../mirvane.ts';
import type { Episodes } from './Episodes.ts';
import { User } from './User.ts';

const DAY = 24 * 60 * 60 * 1000;
let clock: TestClock;
let events: string[];
const notify = vi.fn();

/** The game as it starts on this device. */
function begin(): User {
  // The order matters: the storage is started anew before it is asked for saved data, since the
  // answer decides whether the player counts as new.
  DataLoader.flushAll();
  DataLoader.init();
  mirvane.user = new User(!DataLoader.haveSavedData());
  return mirvane.user.start();
}

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
  events = [];
  notify.mockClear();
  // An event is noted as its name and value, such as ehard 5; trim removes the space that is left
  // when there is no value.
  useServices('ravave', {
    meta: new Metha(),
    settings: new Settings(),
    audio: { playSound: vi.fn() } as Partial<Audio> as Audio,
    notification: Object.assign(new Notification(), { create: notify }),
    eventLogger: { logEvent: (name, values) => void events.push([name, values?.value].join(' ').trim()) },
  });
});

afterEach(() => vi.unstubAllGlobals());

it('knows the player again, and a new one by the missing record', () => {
  const reset = vi.fn();
  mirvane.synchronizer = { reset, addUpdateTask() {} } as Partial<Synchronizer> as Synchronizer;
  const player = begin();
  expect([player.isNewUser, player.gold, player.soft, player.haveTmpId()]).toEqual([true, 15, 100, true]);
  player.setId('device');
  player.level = 4;
  player.save();
  const again = begin();
  // Level 4 of the first episode has the readable number 5, and progress is one less: the four
  // levels passed.
  expect([again.isNewUser, again.id, again.getProgress(), again.gold]).toEqual([false, 'device', 4, 15]);

  // This record has a number for the id and text for the gold. Both must come out in their proper
  // types, and the source must be that of the running platform, not the stored one.
  DataLoader.save(DataLoader.types.ID, { id: 5, gold: '15', level: 3, source: 'plinga' });
  const older = begin();
  expect([older.id, older.gold, older.getProgress(), older.source]).toEqual(['5', 15, 3, 'ravave']);

  // With his session an empty game would take the place of the one that the server has.
  expect(reset).toHaveBeenCalledTimes(1);
  // A list in place of a record is damaged. The player then gets a temporary id and the starting
  // gold, but is not new, because something was saved.
  DataLoader.save(DataLoader.types.ID, ['damaged']);
  const mended = begin();
  expect([mended.isNewUser, mended.haveTmpId(), mended.gold]).toEqual([false, true, 15]);
  expect(reset).toHaveBeenCalledTimes(2);
  // The error is thrown from a timer, so the start itself completes and the player can go on.
  expect(() => clock.advance(0)).toThrow(/Damaged record/);
});

it('keeps the old id when a network gives none', () => {
  const player = begin();
  // Runs the timers that the start has left, so that the error expected below can come from setId
  // alone.
  clock.advance(0);
  player.setId('device');
  player.setId('');
  expect(player.id).toBe('device');
  expect(() => clock.advance(0)).toThrow(/BADUID/);
});

it('takes money and gives it, whatever form the amount has', () => {
  const player = begin();
  clock.advance(0);
  events = [];
  // Text must be turned into a number before it is added: 15 and '5' would otherwise join to 155.
  // Here gold goes from 15 to 20 and back to 15.
  const text = '5' as unknown as number;
  player.earnHard('chest', text);
  expect(player.spendHard('worker', text)).toBe(true);
  // Spending nothing succeeds and leaves no event, which is why the list below has a single entry
  // for the worker.
  expect(player.spendHard('worker', 0)).toBe(true);
  expect(events).toEqual(['ehard 5', 'earn-chest 5', 'hard-worker 5']);
  player.setSoft(text);
  expect([player.gold, player.soft]).toEqual([15, 5]);

  // Each price is one more than the player has, so both are refused with a notice of their own.
  expect([player.spendHard('worker', 16), player.spendSoft('unit', 6)]).toEqual([false, false]);
  expect(notify.mock.calls).toEqual([['NotEnoughRubies'], ['NotEnoughCoins']]);
  // NaN would spoil every later sum, so neither earning, setting nor spending may let it in; the
  // restart below checks the saved amounts as well.
  const broken = Number.NaN;
  player.earnHard('chest', broken);
  player.setSoft(broken);
  player.setExp(broken);
  expect([player.spendHard('worker', broken), player.spendSoft('unit', broken)]).toEqual([false, false]);
  expect([player.gold, player.soft, player.exp]).toEqual([15, 5, 0]);
  const again = begin();
  expect([again.gold, again.soft]).toEqual([15, 5]);
});

it('tells how much experience has come since it was last shown', () => {
  const player = begin();
  const told = vi.fn();
  player.on('changeExp', told);
  player.setExp(7.9);
  player.setExp(9, true);
  player.onChangeExp();
  player.onChangeExp();
  // The listener gets what was shown less what there is now: 0 - 7, with the fraction cut off, and
  // then 7 - 9. The second onChangeExp finds nothing new and stays silent.
  expect(told.mock.calls).toEqual([[-7], [-2]]);
  // Ten is more than the 9 there are and takes nothing; four leaves 5.
  expect([player.takeExp(10), player.takeExp(4), player.exp]).toEqual([false, true, 5]);
});

it('reports each day since the registration once, however often the game starts', () => {
  // Taking the events out of the list makes each check see just those since the previous one.
  const days = () => events.splice(0).filter((name) => /^(dau|retention_\d|ret\d)$/.test(name));
  begin();
  clock.advance(1000);
  expect(days()).toEqual(['dau']);
  // Half a day after the registration a restart must report nothing again; the second half
  // completes the first day.
  clock.sleep(DAY / 2);
  begin();
  clock.advance(1000);
  expect(days()).toEqual([]);
  clock.sleep(DAY / 2);
  begin();
  clock.advance(1000);
  expect(days()).toEqual(['dau', 'retention_1', 'ret1']);
});

it('counts a player who was away for a week as new when another campaign brings him', () => {
  const { registered } = begin();
  // Six days are less than a week away, so the campaign leaves the registration as it is.
  clock.sleep(6 * DAY);
  const loyal = begin();
  loyal.setChannel('spring');
  expect(loyal.registered).toBe(registered);
  clock.sleep(8 * DAY);
  const returned = begin();
  // After eight days the time would suffice, but the campaign is the same as before. Summer is
  // another one and moves the registration to now, 6 + 8 days after the first.
  returned.setChannel('spring');
  expect(returned.registered).toBe(registered);
  returned.setChannel('summer');
  expect(returned.registered).toBe(registered + 14 * DAY);
});

// A rule under the name of the project, its variant or the platform replaces the outer one
// entirely: the empty tower rule opens what is disabled outside it.
it.each<[rule: Availability | undefined, isOpen: boolean, options?: { ignoreProgress: boolean }]>([
  [undefined, true],
  [{ level: 4.42 }, true],
  [{ level: 4.43 }, false],
  [{ level: 9 }, true, { ignoreProgress: true }],
  [{ source: 'ravave', types: ['match3', 'merge'], meta: Metha.NONE }, true],
  [{ source: ['ios'] }, false],
  [{ projectName: 'drovane' }, false],
  [{ disabled: true, tower: {} } as Availability, true],
  [{ disabled: true }, false],
  [{ debugMode: true }, false],
  [{ language: 'de' }, false],
  [{ registered: '6 days' }, true],
  [{ registered: '7 days' }, false],
  [{ registeredDate: '2026-01-15' }, true],
  [{ registeredDate: '2026-01-16' }, false],
  // Nothing is open on a board that is not there.
  [{ fogId: 'fog1' }, false],
  [{ level: 9, ravave: { level: 1 } } as Availability, true],
  [{ level: 1, zelvora: { disabled: true }, ravave: {} } as Availability, false],
])('opens %j to a player on the way from level 4 to 5: %s', (rule, isOpen, options) => {
  const player = begin();
  player.level = 4;
  // This much experience must make 42 full hundredths of the way to level 5, so that 4.42 is open
  // and 4.43 is not.
  player.exp = 234;
  mirvane.config.subtype = 'tower';
  // Half a day past the sixth puts the player between the two intervals asked for in the rows.
  clock.sleep(6.5 * DAY);
  expect(player.checkAvailable(rule, options)).toBe(isOpen);
});

it('leads from level to level, and goes on after the last one', () => {
  const player = begin();
  // One day after the registration the limit of one day is over, which leaves the reports for 3
  // and 5 days further down.
  clock.advance(DAY);
  mirvane.config.type = 'match3';
  mirvane.episodes = { getAmountEpisodes: () => 7 } as Episodes;
  const changed = vi.fn();
  player.onLevelStatusChanged = changed;
  // Level 14 is the last of its episode, so the next is level 0 of episode 3. The event
  // base_reach_6 comes from 3 + 3.
  Object.assign(player, { episode: 2, level: 14 });
  events = [];
  player.incLevel();
  expect(events).toEqual(['level_up', 'base_reach_6', 'base_play_watch']);
  expect(changed.mock.calls).toEqual([
    [2, 14],
    [3, 0],
  ]);
  // Passing this level makes 100 passed in all, one of the numbers that are reported.
  Object.assign(player, { episode: 6, level: 9 });
  events = [];
  player.incLevel();
  expect(events).toEqual(['level_passed_100_3', 'level_passed_100_5']);

  // There are 7 episodes, numbered from 0, so at 7 all are passed: progress grows and the level
  // stays at 10.
  player.episode = 7;
  player.incLevel();
  expect([player.progress, player.level]).toEqual([1, 10]);
  mirvane.config.meta = 'hose';
  const { episodeNo, levelNo } = player.getCurrentLevel();
  expect([player.isCurrentLevel(levelNo, episodeNo), player.isCurrentLevel(10, 7)]).toEqual([true, false]);
  // With 3 episodes the repeated levels start from episode 2 instead of 5, or the choice would
  // fall on one that does not exist.
  vi.spyOn(mirvane.episodes, 'getAmountEpisodes').mockReturnValue(3);
  expect(player.getCurrentLevel().episodeNo).toBeLessThan(3);
  // Only the last start is remembered, so level 3 counts again once level 4 has come between.
  const starts = [3, 3, 4, 3].map((level) => player.isUniqueStart(0, level, 1));
  expect(starts).toEqual([true, false, true, true]);
});
