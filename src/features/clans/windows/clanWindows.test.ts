/*
 * Runs the clan windows against a clan server in the same process: the methods of the rest client
 * are replaced by one that hands each request to answerAtOnce. The tests open windows, press
 * buttons by name and move a test clock by hand, then look at the texts, the open windows and the
 * state of the services. The connection, the held answers and the two logs are shared between
 * tests and set back before each, so one test can go offline or delay answers without disturbing
 * the next.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { answerAtOnce } from '../../../../scripts/server/clans/answerAtOnce.ts';
import { beginClans, type ClansState } from '../../../../scripts/server/clans/ClansState.ts';
import { type TestClock, useTestClock } from '../../../../test/clock.ts';
import { openMergeGame } from '../../../../test/mergeGame.ts';
import { usePageStorage } from '../../../../test/pageStorage.ts';
import type { Stage } from '../../../../test/stage.ts';
import { passTime, pressButton, showWindows } from '../../../../test/windows.ts';
import { fetchLateScripts } from '../../../boot/resources/lateScripts.ts';
import { TextInput } from '../../../engine/input/TextInput.ts';
import type { Node } from '../../../engine/Node.ts';
import { ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { ScrollView } from '../../../framework/ui/scroll/ScrollView.ts';
import { LabelTTF } from '../../../framework/ui/text/LabelTTF.ts';
import { TooltipManager } from '../../../framework/ui/views/TooltipManager.ts';
import type { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import { Clan } from '../Clan.ts';
import { PHRASE_TYPES } from '../ClansConfig.ts';
import { clanServices } from '../clanServices.ts';
import { AddClanWindow } from './AddClanWindow.ts';
import { ClanInformationWindow } from './ClanInformationWindow.ts';
import { ClanMessageRow } from './ClanMessageRow.ts';
import { MyClanWindow } from './MyClanWindow.ts';
import { installClanStyles } from './styles.ts';

// Awaited at the top level, so the late scripts are there before the first test starts.
await fetchLateScripts();

let clock: TestClock;
let stage: Stage;
let state: ClansState;
let isOnline = true;
/** What the server knows when it is asked comes later. */
let late: (() => void)[] | undefined;
/**
 * Paths in the order they were requested, including those that failed for want of a connection.
 */
const asked: string[] = [];
const notices: string[] = [];
const me = () => mirvane.user.id;

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
  openMergeGame({ rows: ['..'] });
  stage = showWindows({
    ...{ main: ['wait_json'], noconnection_window: ['no_connection_json'], clan: ['level_crown'] },
  });
  installClanStyles();
  state = beginClans();
  isOnline = true;
  late = undefined;
  // Emptied in place because the constants cannot be given new arrays.
  asked.length = 0;
  notices.length = 0;
  mirvane.flags.norest = false;
  mirvane.tooltipManager = new TooltipManager();
  mirvane.user.level = 9;
  Object.assign(mirvane.social, { initialized: true });
  Object.assign(mirvane.notification, { create: (text: string) => notices.push(text) });
  // Stands in for both get and post. Offline the path is still noted, but the server's state is
  // not touched and only onFailure is called.
  const answer = (path: string, data = {}, onSuccess = (_: unknown) => {}, onFailure = () => {}) => {
    asked.push(path);
    if (!isOnline) onFailure();
    else {
      const reply = ask(path, data);
      // The reply is worked out when the request is made and only its delivery is held back, so it
      // can be out of date by the time it arrives.
      if (late && path.includes('list')) late.push(() => onSuccess(reply));
      else onSuccess(reply);
    }
  };
  Object.assign(mirvane.restClient, { get: answer, post: answer });
  // The services are made last, when the client they talk to has been replaced and the server has
  // its fresh state.
  mirvane.userClan = clanServices.createUserClan();
  mirvane.clans = clanServices.createClans();
  mirvane.clanMessages = clanServices.createMessages();
});
afterEach(() => {
  stage.scene.removeAllChildren();
  vi.unstubAllGlobals();
});

/**
 * Goes straight to the server's state, past the rest client: it is not noted in asked and works
 * while isOnline is false. The time is that of the test clock, so the server and the game agree on
 * it.
 */
const ask = (path: string, body: object) =>
  answerAtOnce(state, path, body, { now: () => clock.now(), getProfile: () => ({}) });

/**
 * The server takes the player in first, and load then lets the game learn of it. Without the load
 * userClan would not know the clan.
 */
function join(clanId = '7'): void {
  ask('/clans/join', { userId: me(), clanId, userRating: 10 });
  mirvane.userClan!.load();
}

function open(window: Window): void {
  mirvane.meta.displayIfFree({
    focus: 'clans',
    action: (done) => mirvane.meta.openWindow(done, () => window.open()),
  });
  passTime(clock, stage, 1);
}

/**
 * Looks only in the current window and takes only nodes that are displayed, so hidden ones do not
 * count. The abstract constructor type lets abstract classes be asked for as well.
 */
function list<Kind extends Node>(kind: abstract new (...values: never[]) => Kind): Kind[] {
  const found: Kind[] = [];
  mirvane.windows.currentWindow()!.performRecursive((node) => {
    if (node instanceof kind && node.isDisplayed()) found.push(node);
  });
  return found;
}
const listTexts = () => list(LabelTTF).map((label) => label.getString());

it('founds a clan for gold that is taken once the clan is there', async () => {
  const { user } = mirvane;
  // Tries once to found a clan with this name and this much gold, and returns the gold left,
  // whether the server was asked, and the open windows.
  const found = (name: string, gold: number) => {
    // Closes from the last window opened to the first, going over a copy because closing may
    // change the list itself.
    for (const window of [...mirvane.windows.list].reverse()) window.close();
    passTime(clock, stage, 1);
    user.gold = gold;
    asked.length = 0;
    open(new AddClanWindow());
    list(TextInput)[0]!.type(name);
    pressButton(stage, '3490');
    passTime(clock, stage, 1);
    return [user.gold, asked.includes('/clans/create'), mirvane.windows.listNames];
  };
  // One coin short of the price on the button: nothing is sent and the gold stays.
  expect(found('Skip', 3489)).toEqual([3489, false, ['AddClanWindow']]);
  // This name and the next one are turned down before a request is made, although there is gold
  // enough.
  expect(found('', 3490)).toEqual([3490, false, ['AddClanWindow']]);
  expect(found('A – B', 3490)).toEqual([3490, false, ['AddClanWindow']]);
  // Here the server is asked and refuses the name as taken, so the request is noted but the 3490
  // stay with the player.
  expect(found('Treehouse', 3490)).toEqual([3490, true, ['AddClanWindow']]);
  // Two notices for four attempts: the first for the missing gold, the second for the taken name.
  // The two names that were not sent leave none.
  expect(notices).toEqual(['NotEnoughRubies', 'ClanErrors.duplicateNames']);
  isOnline = false;
  expect(found('Skip', 3490)).toEqual([3490, true, ['AddClanWindow', 'noconnectionwindow']]);
  isOnline = true;
  // With the connection back the same name succeeds, and 3490 - 3490 leaves 0.
  expect(found('Skip', 3490)).toEqual([0, true, ['AddClanWindow']]);
  // Its scripts come with the first who needs them. The game would give them up if its time went on meanwhile.
  await import('./index.ts');
  const passSecond = () => {
    passTime(clock, stage, 1);
    return mirvane.windows.listNames;
  };
  // Polls because the window waits for an import, which the test clock does not drive; each try
  // lets a second of game time pass.
  await expect.poll(passSecond).toEqual(['MyClanWindow']);
});

it('shows names as they were written, and the first emblem for one that it does not know', () => {
  // The first clan's name is also a key of the dictionary, so it would come out as 'Not this one'
  // if names were translated.
  Messages.dictionary = new Map([['Skip', 'Not this one']]);
  // The names are hard in different ways: a key of the dictionary, one with signs that text
  // replacement could take for its own, and one that is very wide.
  const names = ['Skip', '$$ 100', 'W'.repeat(25)];
  for (const [index, name] of names.entries())
    Object.assign(state.clans[index]!, { name, emblem: 40 + index });
  join('1');
  // The clan is given only its id, so the name that is expected must have come from the server. Id
  // '2' belongs to the second entry, which was named '$$ 100'.
  open(new ClanInformationWindow(new Clan().update({ id: '2' })));
  expect(listTexts()).toContain('$$ 100');
  mirvane.windows.currentWindow()!.close();
  passTime(clock, stage, 1);
  open(new MyClanWindow());
  (mirvane.windows.currentWindow() as Window).tabs!.activateTab(2);
  expect(listTexts()).toEqual(expect.arrayContaining(names));
});

it('keeps the place of the chat while others write, follows the player, and forgets what did not arrive', () => {
  join();
  // Another member writes, and directly on the server, so the game sees the message only after
  // loadMessages.
  const say = () =>
    ask('/clans/message/create', { userId: 'islander7-0', clanId: '7', type: PHRASE_TYPES[0] });
  for (let count = 0; count < 60; count++) say();
  open(new MyClanWindow());
  const scroll = list(ScrollView)[0]!;
  const rows = () => list(ClanMessageRow);
  // Out of 60 messages fewer than 20 rows may be displayed at a time.
  expect(rows().length).toBeLessThan(20);
  scroll.scrollToPercent(40);
  // Measures one displayed row in world coordinates, so a shift of the list shows even if the
  // scroll position was adjusted to make up for it.
  const place = () => rows()[5]!.convertToWorldSpace({ x: 0, y: 0 }).y;
  const before = place();
  say();
  mirvane.clanMessages!.loadMessages();
  passTime(clock, stage, 1);
  expect(Math.abs(place() - before)).toBeLessThan(1);

  const write = () => {
    pressButton(stage, 'phraseButton');
    passTime(clock, stage, 1);
    pressButton(stage, 'phrase_3');
    passTime(clock, stage, 1);
  };
  isOnline = false;
  write();
  // 61 is the 60 messages from the start and the one that came later. The message written offline
  // must be gone again, with a notice in its place.
  expect([notices, mirvane.clanMessages!.messages.length]).toEqual([['ClanErrors.connectionError'], 61]);
  isOnline = true;
  write();
  expect(mirvane.clanMessages!.messages.length).toBe(62);
  // The player's own message brings the chat to the end of its scroll range, although it had been
  // left at 40 percent.
  expect(scroll.getContainerPosition().y).toBe(scroll.min.y);
  expect(mirvane.clanMessages!.getUserMessageTimeout()).toBeGreaterThan(0);

  // Lets the rest after the last message run out, so that the next one can be posted.
  clock.advance(ONE_MINUTE);
  late = [];
  mirvane.clanMessages!.loadMessages();
  // Two posts at one moment, while the answer to the list is still held back. Only one may count.
  for (const _ of ['a tap', 'and another one']) mirvane.clanMessages!.postMessage(PHRASE_TYPES[0]!);
  for (const arrive of late) arrive();
  // 62 and the single new one make 63. The late answer was worked out before the posts, and it
  // must neither drop the new message nor end the rest that came with it.
  expect(mirvane.clanMessages!.messages.length).toBe(63);
  expect(mirvane.clanMessages!.getUserMessageTimeout()).toBe(ONE_MINUTE);
});

it("shows the best clans with the player's own as it is now, to those who have come far enough", () => {
  const { clans, user, userClan } = mirvane;
  const listTop = () => clans!.listTop().map(({ id }) => id);
  clans!.updateTop(
    () => {},
    () => {},
  );
  expect(listTop()).toEqual(['4', '6', '3', '2', '5', '7', '1']);
  join();
  // Only the game's own copy is changed and the list is not fetched again, yet clan 7 moves from
  // sixth place to second.
  userClan!.rating = 1000;
  expect(listTop()).toEqual(['4', '7', '6', '3', '2', '5', '1']);
  // An id that the fetched list does not hold is added to it with the same rating, while 7 returns
  // to the place the server gave it; so there are eight entries now.
  userClan!.id = 'far below';
  expect(listTop()).toEqual(['4', 'far below', '6', '3', '2', '5', '7', '1']);

  mirvane.platform = { oneOf: () => false, source: 'android' } as unknown as typeof mirvane.platform;
  // Of these four levels only 99 is let in: 8 is still too low, and 100 is refused again.
  const levels = [7, 8, 99, 100].map((level) => {
    user.level = level;
    return clans!.isAvailable();
  });
  expect(levels).toEqual([false, false, true, false]);
});

it('lets the player out of his clan only when the server does', () => {
  join();
  // Goes the whole way through the team page and the confirmation, and returns the clan's id and
  // the number of windows still open.
  const leave = () => {
    open(new MyClanWindow());
    (mirvane.windows.currentWindow() as Window).tabs!.activateTab(1);
    pressButton(stage, 'leave');
    passTime(clock, stage, 1);
    pressButton(stage, 'Yes');
    passTime(clock, stage, 1);
    return [mirvane.userClan!.id, mirvane.windows.listNames.length];
  };
  // The game now believes in clan 6 while the server has the player in 7, so the server refuses.
  // The id and both windows must stay as they were.
  mirvane.userClan!.id = '6';
  expect(leave()).toEqual(['6', 2]);
  expect(notices).toEqual(['ClanErrors.unusable']);
  for (const window of [...mirvane.windows.list].reverse()) window.close();
  passTime(clock, stage, 1);
  // Brings back the id that the server knows, and the same steps then succeed: no clan is left and
  // no window stays open.
  mirvane.userClan!.load();
  expect(leave()).toEqual([undefined, 0]);
});
