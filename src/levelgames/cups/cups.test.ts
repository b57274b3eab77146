/*
 * Plays the client's cups against a small cup server that lives in memory, with a clock that the
 * tests move by hand. Each test gets a fresh server state and fine weather; `enter` then routes
 * the client's posts to that server, and `weather` decides whether question and answer arrive.
 * Some tests let the server run the cup through its time, others hand a finished standing straight
 * to `updateCup`, to fix the place, the prize and the state that follow from it.
 */
import { beforeEach, expect, it } from 'vitest';
import { answerCups, type CupState } from '../../../scripts/server/clans/answerCups.ts';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { playLevels, startLevels } from '../../../test/levels.ts';
import { makeStage } from '../../../test/stage.ts';
import { passTime, showWindows, turnDevice } from '../../../test/windows.ts';
import { host } from '../../engine/host.ts';
import { ONE_MINUTE } from '../../engine/util/intervals.ts';
import { StandingIcon } from '../../features/hud/sideBar/StandingIcon.ts';
import { CupTableView } from '../../features/hud/tables/CupTableView.ts';
import { createTableView } from '../../features/hud/tables/createTableView.ts';
import { Row } from '../../features/hud/tables/Row.ts';
import type { TableView } from '../../features/hud/tables/TableView.ts';
import { CustomSyncers } from '../../features/sync/CustomSyncers.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { RewardsConfig } from '../../framework/rewards/RewardsConfig.ts';
import { mirvane } from '../../mirvane.ts';
import { listLevelIcons } from '../bars/levelIcons.ts';
import { LeadersLoading } from '../leagues/LeadersLoading.ts';
import { LeadersWindow } from '../leagues/LeadersWindow.ts';
import { listLeaders } from '../leagues/leaders.ts';
import { Cup } from './Cup.ts';
import { createCups } from './createCups.ts';

let clock: TestClock;
let server: CupState;
/** What becomes of the questions: one that is lost was heard by the server, and its answer never came. */
let weather: 'fine' | 'down' | 'lost' | 'silent';

/** The cup of a player who has come far enough. */
function enter(): Cup {
  Object.assign(mirvane.user, { episode: 6, registered: 0 });
  mirvane.environment.setScene('main');
  // In 'down' the failure is reported and the server hears nothing. In 'lost' the server works out
  // its answer, which changes its state, but neither callback is called. In 'silent' nothing
  // happens at all. The answer is cloned so that the cup cannot share objects with the server's
  // state.
  mirvane.restClient.post = (_path, data, onSuccess, onFailure) => {
    if (weather === 'down') onFailure!({ status: 0, statusText: '', responseText: '' });
    const answer =
      weather === 'fine' || weather === 'lost' ? answerCups(server, data!, host.now()) : undefined;
    if (weather === 'fine') onSuccess!(structuredClone(answer));
  };
  createCups();
  return mirvane.dailyCup!;
}

/**
 * What is still unsaved is written first, since the new client knows only what was stored.
 * `server` and `weather` stay as they are.
 */
function restart(): Cup {
  DataLoader.flushAll();
  startLevels({ name: 'brastow' });
  return enter();
}

beforeEach(() => {
  playLevels({ name: 'brastow' });
  clock = useTestClock();
  weather = 'fine';
  const rivals = ['a', 'b', 'c'].map((id, index) => ({ id, name: id, pace: 3 - index }));
  // Ten minutes of cup and one of pause: hence the tests that want the next cup advance the clock
  // by eleven minutes and a little more.
  server = {
    ...{ begin: host.now(), duration: 10 * ONE_MINUTE, pause: ONE_MINUTE },
    ...{ rivals, playerId: 'you', stars: {} },
  };
});

it.each([
  ['fine', false],
  ['down', false],
  ['lost', false],
  ['silent', false],
  ['lost', true],
  ['silent', true],
] as const)(
  'every star is counted once when the first question is %s, with a restart: %s',
  (first, restarts) => {
    let cup = enter();
    cup.addAmount(2);
    weather = first;
    cup.reload(true);
    if (restarts) cup = restart();
    // Two stars were added before the question and one comes after it, so the cup must show 3 at
    // once, whatever became of the question.
    cup.addAmount(1);
    expect(cup.stars).toBe(3);
    clock.advance(ONE_MINUTE / 2);
    weather = 'fine';
    clock.advance(2 * ONE_MINUTE);
    // When the answer was lost, the server had already been asked with the first stars. Sending
    // them again as if they were new would bring it above 3. A `delta` of 0 means that nothing is
    // left to send.
    expect([server.stars[1], cup.stars, cup.delta, cup.hasConnection()]).toEqual([3, 3, 0, true]);
  },
);

it('ends, waits for the player, and begins anew', () => {
  const cup = enter();
  clock.advance(11 * ONE_MINUTE + 5000);
  expect([cup.state, cup.start]).toEqual([Cup.STATE_RECEIVED, 1]);
  cup.addAmount(5);
  // Stars that come after the end count neither for the old cup nor for the next one, which starts
  // when `next` is called.
  expect(cup.stars).toBe(0);
  cup.next();
  expect([cup.state, cup.start, cup.wantsToShow]).toEqual([Cup.STATE_RUNNING, 2, true]);
});

it('points out its icon', () => {
  enter();
  const icon = listLevelIcons().find(({ name }) => name === 'DailyCupIcon')!;
  expect(new StandingIcon(icon).getForce()?.text).toBe('Cups.daily.force');
});

it('a project without cups asks nobody and stores nothing', () => {
  const storage = playLevels();
  let asked = 0;
  // `void` makes the callback return nothing while it still counts the call.
  mirvane.restClient.post = () => void asked++;
  createCups();
  clock = useTestClock();
  // `createCups` makes the cup even where it is not enabled, so it can be called here, and it has
  // to stay quiet by itself.
  mirvane.dailyCup!.addAmount(1);
  mirvane.dailyCup!.reload(true);
  DataLoader.flushAll();
  expect([asked, Object.keys(storage).filter((key) => key.includes('_cup'))]).toEqual([0, []]);
});

// Places count from 0. With 6 stars against a list that still says 'you2', the order is a7, you6,
// b5, c1, so the place is 1. With equal stars the server's order decides.
it.each([
  ['behind an equal whom the server names first', 5, 'a7 b5 you5 c1', 2],
  ['before an equal whom it names later', 5, 'a7 you5 b5 c1', 1],
  ['with stars that it does not know', 6, 'a7 b5 you2 c1', 1],
  ['as the last', 1, 'a7 b5', 2],
  ['without stars', 0, 'a7 b5 you0', undefined],
])('gives the prize of the place: %s', (_case, stars, list, place) => {
  const cup = enter();
  RewardsConfig.DailyCup.splice(3);
  const participants = list.split(' ').map((text) => {
    // Splits 'you5' into the id 'you' and the amount 5.
    const [, id, amount] = /(\D+)(\d+)/.exec(text)!;
    return { id: id!, amount: Number(amount) };
  });
  cup.updateCup({ start: 9, participantId: 'you', time: 0, stars, participants });
  const own = cup.listParticipants().findIndex(({ player }) => player);
  // The place for the prize and the row in the shown list must be the same. Without stars there is
  // no place, so the row is left out of the comparison.
  expect([cup.calcPlace(), place === undefined ? undefined : own]).toEqual([place, place]);
  expect(cup.state).toBe(place === undefined ? Cup.STATE_RECEIVED : Cup.STATE_FINISHED);
});

it('the prize is the player’s in the turn in which the cup forgets it', () => {
  const cup = enter();
  Object.assign(mirvane, { families: { codes: [], listExpeditionCodes: () => [] } });
  showWindows();
  // Replaces the first prize. With 3 stars and no others in the list the player is first, so this
  // is the one he gets.
  RewardsConfig.DailyCup.splice(0, 1, { gold: 30 });
  cup.updateCup({ start: 9, participantId: 'you', time: 0, stars: 3, participants: [] });
  const before = mirvane.user.gold;
  const claim = (done: () => void) => cup.receiveReward(done);
  // No time passes between the claim and the check: gold, state and the forgotten prize must have
  // changed together, or a page closed in between could lose the prize or pay it twice.
  mirvane.meta.displayIfFree({ focus: 'claim', action: claim });
  expect([mirvane.user.gold - before, cup.state, cup.getReward()]).toEqual([
    30,
    Cup.STATE_RECEIVED,
    undefined,
  ]);
});

it('keeps the prize of the place until the server has named the others again', () => {
  const end = { start: 9, participantId: 'you', time: 0, stars: 3, participants: [{ id: 'a', amount: 7 }] };
  enter().updateCup(end);
  weather = 'down';
  const cup = restart();
  // The place depends on the others' stars, and after a restart without an answer these are not
  // known. Once `end` arrives again, a7 stands before the player's 3, which gives the second
  // prize.
  expect(cup.getReward()).toBeUndefined();
  cup.next();
  cup.updateCup(end);
  expect(cup.getReward()).toEqual(cup.listRewards()[1]);
});

it.each([
  ['has not heard of its end', Cup.STATE_RUNNING],
  ['waits for the player', Cup.STATE_FINISHED],
])('pays no second time on a device that %s', (_, state) => {
  const cup = enter();
  RewardsConfig.DailyCup.splice(0, 1, { gold: 30 });
  const end = { start: 9, participantId: 'you', time: 0, stars: 3, participants: [] };
  cup.updateCup(end);
  expect(cup.getReward()).toEqual({ gold: 30 });
  cup.state = state;
  // The 9 is the `start` of the cup in `end`: word from another device that this cup is settled.
  // Hearing of the same end again must then bring no prize, whichever state this device was in.
  CustomSyncers.importerData.cups!({ daily: 9 } as never);
  cup.updateCup(end);
  expect([cup.state, cup.getReward()]).toEqual([Cup.STATE_RECEIVED, undefined]);
});

it('moves the rows of a cup, and has another table for the next one', () => {
  const cup = enter();
  const stage = makeStage();
  Object.assign(mirvane, { tooltipManager: { create() {} } });
  const tables: TableView[] = [];
  stage.scene.addChild(
    CupTableView.create(cup, () => {
      const table = createTableView(mirvane.cupsTopTable!, cup.type, cup.listParticipants(), {
        height: 600,
        createRow: (record) => Row.create(record),
      });
      // Every table that is built is kept, so their number tells whether rows were moved in the
      // old table or a new one was made.
      tables.push(table);
      return table;
    }),
  );
  const read = () =>
    [...tables.at(-1)!.listRows()]
      .sort((a, b) => a.place - b.place)
      .map(({ id }) => id)
      .join(' ');
  stage.frame(0.1, 20);
  cup.addAmount(50);
  stage.frame(0.1, 60);
  // 50 stars bring the player to the top while there is still just one table.
  expect([tables.length, read()]).toEqual([1, 'you a b c']);
  // The next cup has other participants, so a table that still showed the old cup would be noticed
  // by its 'a'.
  server.rivals = server.rivals.slice(1);
  clock.advance(11 * ONE_MINUTE + 5000);
  cup.next();
  clock.advance(5 * ONE_MINUTE);
  stage.frame(0.1, 80);
  expect([cup.start, read()]).toEqual([2, 'b c you']);
});

it('a window of leaders waits for them however often it is turned, and no longer', () => {
  const stage = showWindows({ main: ['wait_json'] });
  Object.assign(mirvane, { tooltipManager: { create() {} } });
  // The request is held open: nothing arrives until the test calls `answer` itself.
  let answer: (reply: unknown) => void = () => {};
  mirvane.restClient.get = (_path, _data, onSuccess) => {
    answer = onSuccess!;
  };
  mirvane.meta.openAnytime('leaders', () => new LeadersWindow().open());
  const count = () => {
    passTime(clock, stage, 1);
    let found = 0;
    mirvane.windows.currentWindow()!.performRecursive((node) => {
      if (node instanceof LeadersLoading) found++;
    });
    return found;
  };
  // The signs of loading are counted after each turn: exactly one must be there, neither lost nor
  // doubled. An empty list is an answer too and ends the waiting.
  const seen = [750, 2000].map((width) => {
    turnDevice(width);
    return count();
  });
  answer([]);
  turnDevice(750);
  expect([...seen, count()]).toEqual([1, 1, 0]);
});

// The others have the ratings 120 down to 1. With 81 the player has 39 better ones before him and
// goes ahead of his equal, so he is 40th. With 0 he is 121st, and the list grows beyond its 100
// rows to reach him.
it.each([
  ['in the middle', 81, 40, 100],
  ['below all others', 0, 121, 121],
  ['before his equals', 120, 1, 100],
])('lists the best of a league, and the player %s', (_case, rating, place, length) => {
  const others = Array.from({ length: 120 }, (_, index) => ({
    ...{ id: `${index}`, name: 'somebody', rating: 120 - index, league: 0 },
  }));
  const rows = listLeaders(others, { id: 'me', rating, you: true, league: 0 }, 100);
  expect([rows.find(({ player }) => player)!.place, rows.length]).toEqual([place, length]);
});
