import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../../test/clock.ts';
import { usePageStorage } from '../../../../test/pageStorage.ts';
import { useServices } from '../../../../test/services.ts';
import { EVENTS } from '../../../boot/base/events.ts';
import { fetchLateScripts } from '../../../boot/resources/lateScripts.ts';
import type { ExpeditionPage } from '../../../expeditions/travelBook/ExpeditionPage.ts';
import type { User } from '../../../levels/User.ts';
import { mirvane } from '../../../mirvane.ts';
import type { RestClient } from '../RestClient.ts';
import { DataLoader } from '../storage/DataLoader.ts';
import { DataLoaderTypes } from '../storage/DataLoaderTypes.ts';
import { ABTest } from './ABTest.ts';
import { Information } from './Information.ts';
import { PlaySession } from './PlaySession.ts';

let clock: TestClock;
/**
 * Each entry is an event's name, followed by a space and its value where it has one.
 */
let events: string[];
const post = vi.fn();

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
  vi.stubGlobal('location', { host: 'game.test' });
  events = [];
  post.mockClear();
  const user = {
    id: 'me/1',
    haveDeviceId: () => false,
    checkAvailable: () => true,
    // Two days lie within the three that count as new, hence the ending 'new' of the active time
    // below.
    getDaysSinceRegistration: () => 2,
  };
  useServices('ravave', {
    user: user as Partial<User> as User,
    restClient: { post } as Partial<RestClient> as RestClient,
    eventLogger: { logEvent: (name, values) => void events.push([name, values?.value].join(' ').trim()) },
  });
  // The callback is never run, so the reporter of pictures adds nothing to the expected events.
  mirvane.whenAllInitialized = () => {};
  DataLoader.init();
});

afterEach(() => vi.unstubAllGlobals());

it('reports a day of play once, over restarts and however late its scripts come', async () => {
  let session = new PlaySession().load();
  mirvane.travelBook.getCurrentExpedition = () => ({ episode: 'dragonia' }) as ExpeditionPage;
  // The 290 calls, one a second, fall into five different minutes, which gives the 5 in
  // active_time_new.
  for (let second = 0; second < 290; second++) {
    session.notifyActive();
    clock.advance(1000);
  }
  session = new PlaySession().load();
  // Eight is more than a day's six tasks, so the event ends in 6. The four adverts below stay
  // under the threshold of five and are not told at all.
  session.inc(EVENTS.SESSION_DAILY_TASK_FINISH, 8);
  session.inc('day_1_ads_count', 4);
  session.inc('earned_coinsplant_2', 30, '7');
  session.inc('earned_coinsplant_2', 5, '7');
  session.set('cup_dau_clan', true);
  session.endSession();
  // Taken before the scripts arrive, while the ended day still stands in the stored record; it is
  // put back further down.
  const left = DataLoader.load(DataLoaderTypes.PLAY_SESSION);
  expect(events).toEqual([]);
  await fetchLateScripts();
  const told = events.splice(0);
  expect(told.filter((name) => !name.startsWith('help_by'))).toEqual([
    'session_daily_task_available',
    'session_daily_task_finish_6',
    'cup_dau_clan',
    'earned_coinsplant_2_7 35',
    'active_time_new 5',
    'active_time_dau_new',
  ]);
  // Reporting has removed the day from storage, so another start tells nothing.
  new PlaySession().load();
  expect(events).toEqual([]);
  // The page was closed before they came.
  DataLoader.save(DataLoaderTypes.PLAY_SESSION, left);
  new PlaySession().load();
  expect(events.splice(0)).toEqual(told);
  // Even an empty day tells these two events, as their reporters do not ask the record first.
  new PlaySession().load().endSession();
  expect(events).toEqual([EVENTS.SESSION_DAILY_TASK_AVAILABLE, EVENTS.HELP_BY_ATTEMPTS_DAU]);
});

it('tells the server what has changed about the player, some seconds later and together', () => {
  mirvane.social.getAccessToken = () => 'proof';
  const told = () => post.mock.calls.splice(0).map(([path, data, , , how]) => [path, data, how]);
  const tell = (data: object) => [['/info/me%2F1', data, { authorization: 'proof' }]];
  const info = new Information().load();
  info.setKeyValue('resolution', { width: 10, height: 20 });
  clock.advance(3000);
  info.setKeyValue('name', 'Marisol');
  info.setKeyValue('resolution', { width: 20, height: 10 });
  clock.advance(5000);
  // Must be read before told() below, which empties the list of calls.
  const [[, , , fail]] = post.mock.calls as [[string, object, undefined, () => void]];
  const all = { resolution: { width: 10, height: 20 }, name: 'Marisol' };
  expect(told()).toEqual(tell(all));
  // Failing puts the unsent values back but starts no timer. The next change does, and its newer
  // name wins over the one put back.
  fail();
  info.setKeyValue('name', 'Mara');
  clock.advance(9000);
  expect(told()).toEqual(tell({ ...all, name: 'Mara' }));
  // An unchanged value sends nothing; the single post expected below comes from the new player id
  // alone, which sends everything again.
  info.setKeyValue('name', 'Mara');
  new Information().load().onChangeUserId();
  clock.advance(5000);
  expect(told()).toEqual(tell({ ...all, name: 'Mara' }));
});

it('keeps a player in his group, or where a developer has put him', () => {
  const tests = new ABTest().updateGroups();
  const group = tests.getGroup('singleoffer')!;
  expect(new ABTest().updateGroups().getGroup('singleoffer')).toBe(group);
  tests.forceGroup('singleoffer', 1 - group);
  const forced = new ABTest().updateGroups();
  expect(forced.getGroup('singleoffer')).toBe(1 - group);
  forced.allLogEvent('ssoft-unit', { testType: 'productEvent' });
  forced.logEvent('singleoffer', 'show');
  // The letter is the opposite of the drawn group. The call with testType adds no event, since no
  // test asks for purchases of single goods.
  expect(events).toEqual([`ab_singleoffer_${group ? 'a' : 'b'}_show`]);
});
