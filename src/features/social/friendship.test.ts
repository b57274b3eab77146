/*
 * Tests friends, sign-in, restored progress, requests and sharing through real windows on a test
 * stage. Before each test a new `Network` stands in for the social network, and what
 * `createFriendship` makes is put into `mirvane`, where the windows look for it. Time moves only
 * through `pass`, so a test opens a window, lets some seconds go by and then looks at the window
 * list, the focus and the recorded calls. The numbers of seconds matter: they lie on either side
 * of the delays under test.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { jsons } from '../../../content/data/share.ts';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import type { Stage } from '../../../test/stage.ts';
import { touches } from '../../../test/touches.ts';
import { passTime, pressButton, showWindows, turnDevice } from '../../../test/windows.ts';
import { system } from '../../boot/native/system.ts';
import { fetchLateScripts } from '../../boot/resources/lateScripts.ts';
import { loader } from '../../engine/Loader.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { RewardWindow } from '../../framework/rewards/RewardWindow.ts';
import { mirvane } from '../../mirvane.ts';
import type { FbConnectWindow } from './FbConnectWindow.ts';
import { createFriendship } from './friendship.ts';
import { FriendRequest } from './requests/FriendRequest.ts';
import { FriendRequestsWindow } from './requests/FriendRequestsWindow.ts';
import { FriendRequestView } from './requests/FriendRequestView.ts';
import {
  CODE_FAILED,
  CODE_SUCCEED,
  type ResultCallback,
  type ShareData,
  Social,
  type SocialUser,
} from './Social.ts';
import { FriendCell } from './selection/FriendCell.ts';
import { SelectFriendWindow } from './selection/SelectFriendWindow.ts';
import type { ShareCheckBox } from './sharing/ShareCheckBox.ts';

/**
 * A network that answers at once and as the test wishes: `code` and `friends` set the outcome of
 * `listFriends`. Only `shareDialog` leaves its caller waiting; it keeps the callback, and the test
 * decides when to answer or whether to at all.
 */
class Network extends Social {
  id: string | undefined;
  friends: SocialUser[] = [];
  code = CODE_SUCCEED;
  posts: [ShareData, ResultCallback | undefined][] = [];
  /**
   * Having an id is all there is to being signed in, so tests that need no window just set
   * `network.id`.
   */
  override isLoggedIn = () => this.id !== undefined;
  override getUserID = () => this.id;
  override login(onSuccess?: () => void): void {
    this.id = 'ann';
    onSuccess?.();
  }
  override listFriends(callback: (code: number, friends: SocialUser[]) => void): void {
    callback(this.code, this.friends);
  }
  override shareDialog(data: ShareData, callback?: ResultCallback): void {
    this.posts.push([data, callback]);
  }
}

let clock: TestClock;
let stage: Stage;
let network: Network;
const pass = (seconds: number) => passTime(clock, stage, seconds);
/**
 * All have the same first name, so only the ids 'f0', 'f1' and so on tell them apart.
 */
const named = (count: number): SocialUser[] =>
  Array.from({ length: count }, (_, index) => ({ id: `f${index}`, first_name: 'Skip' }));

beforeEach(async () => {
  clock = useTestClock();
  usePageStorage();
  vi.restoreAllMocks();
  openMergeGame({ rows: ['..'] });
  stage = showWindows({ main: ['wait_json', 'reward_shine_json'], share: ['share_json'] });
  mirvane.environment.scene = 'main';
  network = new Network();
  network.setInitialized(true);
  const friendship = createFriendship();
  Object.assign(mirvane, friendship, {
    social: network,
    friends: friendship.createFriends(false),
    invitalbleFriends: friendship.createFriends(true),
    friendSorter: friendship.createFriendSorter(),
    restoreProgress: friendship.createRestoreProgress(),
    allInitialized: true,
  });
  Object.assign(mirvane.flags, { nologin: false, noshares: false, noviral: false, norest: true });
  // This factory also calls `start()`, so it comes after the network, the friends and the flags
  // are in place.
  mirvane.friendRequests = friendship.createFriendRequests();
  // Windows behind `late` come by a dynamic import, which the test clock does not drive. With the
  // scripts fetched here, the tests can open them and go on without awaiting anything.
  await fetchLateScripts();
});

it('keeps the friends that it knows when the network fails, and takes no picture from just anywhere', () => {
  const { friends } = mirvane;
  network.id = 'ann';
  const picture = (url: string) => ({ picture: { data: { url } } });
  network.friends = [
    { id: 'a', first_name: 'Skip', ...picture('https://a.test/a.png') },
    { id: 'b', ...picture('javascript:alert()') },
    { id: 'c', ...picture('#avatars/face_2.png') },
  ];
  friends!.reload();
  // The failed answer also brings an empty list, which would wipe out the three known friends if
  // it were taken over.
  Object.assign(network, { code: CODE_FAILED, friends: [] });
  friends!.reload();
  // Writes out what is still waiting to be stored, so that the new cache below can load it.
  DataLoader.flushAll();
  // A second cache knows only what was stored. Friend 'b' has lost the 'javascript:' address and
  // has no name, as none was given, while the https address and the '#avatars' one remain.
  expect(createFriendship().createFriends(false).listFriends()).toEqual([
    { id: 'a', name: 'Skip', avatar: 'https://a.test/a.png' },
    { id: 'b' },
    { id: 'c', avatar: '#avatars/face_2.png' },
  ]);
  const onChange = vi.fn();
  friends!.playerInfoChangedListeners.set('test', onChange);
  const { name } = friends!.getPlayer();
  // The same data comes twice but the listener is called once: it hears of changes, not of
  // updates.
  for (const _ of [1, 2]) friends!.updatePlayerInfo({ id: 'ann', first_name: 'Ann' });
  expect([name, friends!.getPlayer().name, onChange.mock.calls.length]).toEqual(['Friends.You', 'Ann', 1]);
});

it('signs in within a window, which goes when the progress had time to come', () => {
  const log: string[] = [];
  const open = () => {
    mirvane.openSignInWindow!(
      () => log.push('in'),
      () => log.push('out'),
      {},
    );
    pass(1);
    return mirvane.windows.currentWindow() as FbConnectWindow;
  };
  // Closed without signing in, which counts as a failure: 'out' is logged and the focus is free
  // again.
  open().close();
  pass(1);
  expect([log.splice(0), mirvane.meta.isFocused()]).toEqual([['out'], false]);
  const window = open();
  pressButton(stage, 'SignIn');
  // The network has signed him in already, yet closing has no effect at first: two seconds later
  // the window is still there and nobody has been told. After two more, 'in' is logged and the
  // window is gone.
  window.close();
  pass(2);
  expect([log, window.closed]).toEqual([[], false]);
  pass(2);
  expect([log, mirvane.windows.list.length, mirvane.meta.isFocused()]).toEqual([['in'], 0, false]);
});

it('offers older progress to beginners while something goes on, and lets that wait', () => {
  const { meta, restoreProgress } = mirvane;
  const shown: boolean[] = [];
  restoreProgress!.onShow = () => shown.push(true);
  restoreProgress!.onHide = () => shown.push(false);
  let goOn = () => {};
  const next = vi.fn();
  meta.displayIfFree({
    focus: 'Lesson',
    actions: [
      (done) => {
        // Keeps the lesson's first step unfinished until the test calls `goOn`, so the focus stays
        // taken meanwhile.
        goOn = done;
      },
      next,
    ],
  });
  expect(shown.at(-1)).toBe(true);
  restoreProgress!.restore();
  // A second call while the first is under way must not open a second window.
  restoreProgress!.restore();
  pass(1);
  expect([mirvane.windows.listNames, shown.at(-1)]).toEqual([['fbconnectwindow'], false]);
  // The step is done, but `next` has to wait until the sign-in window has closed too.
  goOn();
  expect(next).not.toHaveBeenCalled();
  mirvane.windows.currentWindow()!.close();
  pass(1);
  expect(next).toHaveBeenCalledOnce();
  // Level 2 is past the beginner's stage and withdraws the offer. Back at level 0 `isAvailable` is
  // true again, yet the last call is still `onHide`.
  mirvane.user.level = 2;
  restoreProgress!.update();
  mirvane.user.level = 0;
  restoreProgress!.update();
  expect([shown.at(-1), restoreProgress!.isAvailable()]).toEqual([false, true]);
});

it('shows a few requests at a time, until all are done', () => {
  const types = [14, 14, 14, 14, 14, 14];
  mirvane.friendRequests!.add(
    types.map((type, index) => new FriendRequest({ id: `__${index}`, from: 'bob', type, fake: true })),
  );
  mirvane.meta.openAnytime('requests', () => new FriendRequestsWindow().open());
  pass(1);
  // Lists the visible requests with their heights, sorted by `y`, so the order tells their places
  // and not the order in which they were added.
  const list = () => {
    const found: [string, number][] = [];
    mirvane.windows.currentWindow()?.performRecursive((node) => {
      if (node instanceof FriendRequestView && node.visible) found.push([node.model.record.id, node.y]);
    });
    return found.sort(([, a], [, b]) => a - b);
  };
  const before = list();
  expect(before.map(([id]) => id)).toEqual(['__0', '__1', '__2', '__3']);
  const { gold } = mirvane.user;
  // Handles '__1', the second from the smallest `y`. '__0' moves into its place, '__4' comes in at
  // the place of '__0', and the other two stay. The four values of `y` are the same as before.
  mirvane.friendRequests!.notProcessed[1]!.process();
  pass(2);
  expect(list().map(([id]) => id)).toEqual(['__4', '__0', '__2', '__3']);
  expect(list().map(([, y]) => y)).toEqual(before.map(([, y]) => y));
  for (const request of mirvane.friendRequests!.notProcessed) request.process();
  pass(0.1);
  // The device is turned while the last requests are still leaving, which must neither stop the
  // window from closing nor pay anything twice. Six alike bring 300 gold, thus 50 each.
  turnDevice(750);
  pass(3);
  expect([mirvane.user.gold - gold, mirvane.windows.list.length]).toEqual([300, 0]);
});

it('lets the player choose among those who may be asked', () => {
  system.isNative = false;
  network.id = 'ann';
  network.friends = named(40);
  mirvane.friends!.reload();
  // Somebody asked before is left out: of 40 friends 39 remain, and the window shows 30 of them.
  mirvane.friendSorter!.markUsed(['f0']);
  const asked: string[][] = [];
  const open = () => {
    mirvane.meta.openAnytime('friends', () =>
      new SelectFriendWindow('askLives', (ids, onAsked) => {
        asked.push(ids);
        onAsked();
      }).open(),
    );
    pass(1);
    const cells: FriendCell[] = [];
    mirvane.windows.currentWindow()!.performRecursive((node) => {
      if (node instanceof FriendCell) cells.push(node);
    });
    return cells;
  };
  const cells = open();
  expect([cells.length, cells.some(({ friend }) => friend.id === 'f0')]).toEqual([30, false]);
  // Ten are chosen from the start.
  touches(stage).tap(cells.find(({ friend }) => friend.id === 'f1')!);
  // Both turns lay the window out anew, and the choice has to survive them: ten less the tapped
  // 'f1' makes the nine below.
  for (const width of [750, 2000]) turnDevice(width);
  pressButton(stage, 'Ask');
  pass(1);
  expect(asked[0]).toHaveLength(9);
  const later = open();
  // Whoever was asked a moment ago is not offered again. Without 'f0' and those nine, 30 friends
  // are left.
  expect(later.some(({ friend }) => asked[0]!.includes(friend.id))).toBe(false);
  mirvane.windows.currentWindow()!.close();
  pass(1);
});

it('shares what a window tells as it closes, and waits a minute for the network at most', () => {
  loader.put('share/share_json', jsons.share_json);
  const logEvent = vi.fn();
  Object.assign(mirvane, { eventLogger: { logEvent } });
  mirvane.meta.start();
  const open = () => {
    // The reward window gets its check box from `shareId`, but only for a player who is signed in,
    // so the first one opened here has none.
    mirvane.meta.openAnytime('reward', () => new RewardWindow({ gold: 1 }, { shareId: 'reward' }).open());
    pass(4);
    return mirvane.windows.currentWindow()!;
  };
  // Returns how many windows are left three seconds after closing: 1 means that the window still
  // waits for the network, 0 that it has gone.
  const close = () => {
    mirvane.windows.currentWindow()!.close();
    pass(3);
    return mirvane.windows.list.length;
  };
  expect(open().shareCheckBox).toBeUndefined();
  close();
  network.id = 'ann';
  mirvane.user.level = 4;
  open();
  for (const width of [750, 2000]) turnDevice(width);
  // Laying the window out again for another width must not log the proposal a second time.
  expect(logEvent.mock.calls.filter(([name]) => name === 'share_proposed_reward')).toHaveLength(1);
  expect(close()).toBe(1);
  const [data, answer] = network.posts[0]!;
  expect(data).toMatchObject({ name: 'Share.reward.name', picture: '/res/share/treasure.png' });
  // Some write long texts.
  pass(50);
  // Almost a minute has passed without an answer, and the window still waits. The answer then
  // closes it within a second.
  expect(mirvane.windows.list.length).toBe(1);
  answer!(CODE_SUCCEED);
  pass(1);
  expect(mirvane.windows.list.length).toBe(0);
  open();
  expect(close()).toBe(1);
  // This time no answer comes: the three seconds in `close` and these 60 exceed the minute, so the
  // window gives up and frees the focus.
  pass(60);
  expect([mirvane.windows.list.length, mirvane.meta.isFocused()]).toEqual([0, false]);
  // One click takes the tick away, so the window closes at once and the posts stay at the two made
  // before.
  (open().shareCheckBox as ShareCheckBox).onClick();
  expect([close(), network.posts.length]).toEqual([0, 2]);
  // It stays so until he ticks it again.
  (open().shareCheckBox as ShareCheckBox).onClick();
  close();
  expect(network.posts).toHaveLength(3);
  pass(60);
});

// Seconds until the file arrives, and the posts expected then. After 5 seconds the player is still
// asked to share, after 20 no longer, so the limit lies somewhere between.
it.each([
  [5, 1],
  [20, 0],
])(
  'no window waits for a file of %s seconds, and whoever thinks of other things is not asked',
  (seconds, posts) => {
    loader.put('share/share_json', jsons.share_json);
    Object.assign(network, { id: 'ann' });
    mirvane.user.level = 4;
    let arrive = () => {};
    // Only the 'share' bundle counts as not loaded. Its `onSuccess` is kept, so that the test can
    // let the file arrive whenever it likes.
    Object.assign(mirvane.bundleLoader, {
      isLoaded: (name: string) => name !== 'share',
      loadBundle(_name: string, { onSuccess }: { onSuccess(): void }) {
        arrive = onSuccess;
      },
    });
    mirvane.meta.openAnytime('reward', () => new RewardWindow({ gold: 1 }, { shareId: 'reward' }).open());
    pass(4);
    mirvane.windows.currentWindow()!.close();
    pass(3);
    expect([mirvane.windows.list.length, mirvane.meta.isFocused()]).toEqual([0, false]);
    // Three seconds have gone by since the window was closed, so the file arrives exactly
    // `seconds` after that.
    pass(seconds - 3);
    arrive();
    expect(network.posts).toHaveLength(posts);
    pass(60);
  },
);
