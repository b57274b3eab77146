/*
 * Tests the settings and the small windows around them on a stage and a clock that move only when
 * a test says so. Before each test the services, the storage and the stage are made anew, and a
 * test for another platform calls `start` again with its source. Windows are opened through the
 * focus of `mirvane.meta`, then their buttons are found by text and their actions called. Since
 * services and system flags are shared by the whole module, what a test changes there must be put
 * back or replaced by the next `start`.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../../test/clock.ts';
import { usePageStorage } from '../../../../test/pageStorage.ts';
import { useServices } from '../../../../test/services.ts';
import { makeStage, type Stage } from '../../../../test/stage.ts';
import { middleOf, touches } from '../../../../test/touches.ts';
import type { Project } from '../../../boot/config/projects.ts';
import { copyText } from '../../../boot/copyText.ts';
import { Environment } from '../../../boot/Environment.ts';
import { system } from '../../../boot/native/system.ts';
import { GameModes } from '../../../boot/platform/GameModes.ts';
import { BundleLoader, type BundleRequest } from '../../../boot/resources/BundleLoader.ts';
import { type BundleEntry, useManifest } from '../../../boot/resources/bundles.ts';
import type { BuildConfig } from '../../../boot/resources/formats.ts';
import { fetchLateScripts } from '../../../boot/resources/lateScripts.ts';
import { director } from '../../../engine/Director.ts';
import { engineHooks } from '../../../engine/hooks.ts';
import { realHost, setHost } from '../../../engine/host.ts';
import type { Node } from '../../../engine/Node.ts';
import { TravelBook } from '../../../expeditions/travelBook/TravelBook.ts';
import type { Audio } from '../../../framework/core/Audio.ts';
import { Metha } from '../../../framework/core/Metha.ts';
import { Settings } from '../../../framework/core/Settings.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { WaitWindow } from '../../../framework/ui/windows/WaitWindow.ts';
import type { Window } from '../../../framework/ui/windows/Window.ts';
import { Windows } from '../../../framework/ui/windows/Windows.ts';
import { listPlacements } from '../../../levels/placements/table.ts';
import { mirvane } from '../../../mirvane.ts';
import { FbButton } from '../../social/FbButton.ts';
import { Promotion } from '../Promotion.ts';
import { askToLeaveApp } from './askToLeaveApp.ts';
import { ConfirmExitWindow } from './ConfirmExitWindow.ts';
import { canRate } from './canRate.ts';
import { installSessionWindows } from './installSessionWindows.ts';
import { LanguagesWindow } from './LanguagesWindow.ts';
import { PromotionWindow } from './PromotionWindow.ts';
import { RateWindow } from './RateWindow.ts';
import { SettingsWindow } from './SettingsWindow.ts';

// Their pictures are not here.
vi.mock('../../../framework/ui/windows/WindowPersons.ts');

let clock: TestClock;
let stage: Stage;
/**
 * Collects what the player would be told. It is emptied rather than replaced, since it is a
 * constant that the notification functions push to.
 */
const notices: string[] = [];

/**
 * Makes the services anew for one platform. Whatever a test changes on them has to come after this
 * call, or it is lost.
 */
function start(source = 'ravave'): void {
  useServices(source, {
    bundleLoader: new BundleLoader(),
    gameModes: new GameModes(),
    environment: new Environment(),
    meta: new Metha().start(),
    wideMode: new WideMode(),
    windows: new Windows(),
    travelBook: new TravelBook(),
    audio: { playSound() {}, onChangeMusic() {}, updateLoops() {} } as unknown as Audio,
  });
  // Only the parts the windows use: notices go to the list, and every availability check of the
  // user succeeds.
  Object.assign(mirvane, {
    notification: { create: (text: string) => notices.push(text), tellCutOff: () => notices.push('cut off') },
    user: { id: 'player-1', checkAvailable: () => true },
  });
  // Two languages, the least with which the settings offer the choice.
  mirvane.config.languages = ['en', 'fr'];
  mirvane.settings = new Settings();
  mirvane.environment.scene = Environment.SCENE_MAIN;
  // `open` goes through `displayIfFree`, so the focus has to be free before a test begins.
  mirvane.meta.freeFocus('initialize');
}

beforeEach(async () => {
  clock = useTestClock();
  usePageStorage();
  useManifest({}, { resolutions: {} } as BuildConfig);
  notices.length = 0;
  start();
  DataLoader.init();
  stage = makeStage({ width: 1000, height: 1334 });
  // With the late scripts fetched beforehand, a window behind `late` is there right after the
  // press, and a test can look at it without waiting.
  await fetchLateScripts();
});

// Puts back what outlives a test. Clearing `closeApplication` is enough to undo `enterApp` for the
// exit button, since `IsExitButtonAvailable` needs all its conditions.
afterEach(() => {
  DataLoader.processSaveQueue();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  system.closeApplication = undefined;
  engineHooks.mayTakeInput = () => true;
  setHost(realHost);
  makeStage();
});

/**
 * Moves both kinds of time, the stage in seconds and the timers in milliseconds: `pass(500)` is
 * one frame of 0.5 and then 500 on the clock.
 */
function pass(milliseconds: number): void {
  stage.frame(milliseconds / 1000);
  clock.advance(milliseconds);
}

/**
 * Takes the way of the game, through the focus. A window opened after another therefore needs a
 * `pass` in between, in which the first one closes and frees it.
 */
function open<T extends Window>(window: T): T {
  mirvane.meta.displayIfFree({
    focus: 'test',
    action: (done) => mirvane.meta.openWindow(done, () => window.open()),
  });
  return window;
}

/**
 * Buttons without a text are left out, except the social ones, which are recognised by their
 * class. The order is that of the tree, which the test of the vibration switch relies on.
 */
function listButtons(root: Node): Button[] {
  const found: Button[] = [];
  root.performRecursive((node) => {
    if (node instanceof FbButton || (node instanceof Button && node.settings.text !== undefined))
      found.push(node);
  });
  return found;
}

/** Without the icon before it. */
const textOf = ({ settings }: Button) => String(settings.text).replace(/^%% /, '');

/**
 * Calls the action directly, without a touch, and takes the first match: '%%' is the sound switch,
 * as it is created before the music. An unknown text makes the test fail here.
 */
function press(window: Node, text: string): void {
  listButtons(window)
    .find((button) => textOf(button) === text)!
    .action();
}

const COPY = 'SettingsWindow.UserID.copy';
/**
 * The two '%%' are the switches for sound and music, whose text is the icon alone. `textOf` strips
 * the mark only where a space follows.
 */
const HERE = ['%%', '%%', 'Language', COPY];

it.each<[string, string, () => void, string[]]>([
  ['here', 'ravave', () => {}, HERE],
  ['with one language', 'ravave', () => mirvane.config.languages.pop(), ['%%', '%%', COPY]],
  ['in the app', 'ravave', enterApp, [...HERE, 'Exit']],
  [
    'in the app on an expedition',
    'ravave',
    () => {
      enterApp();
      mirvane.travelBook.isExpedition = () => true;
    },
    HERE,
  ],
  ['on Facebook', 'facebook', () => {}, [...HERE, 'Help', 'facebook']],
  [
    'on Facebook, signed in',
    'facebook',
    () => {
      mirvane.social.isLoggedIn = () => true;
    },
    [...HERE, 'Help', 'invite'],
  ],
])('the settings have their buttons %s', (_name, source, prepare, expected) => {
  // The order matters: `start` sets the languages and makes a new travel book, and `prepare` then
  // changes them.
  start(source);
  prepare();
  const names = listButtons(open(new SettingsWindow())).map((button) => {
    if (button instanceof FbButton) return button.social.login ? button.social.source : 'invite';
    return textOf(button);
  });
  // Sorted on both sides, so this checks which buttons there are, not where they stand.
  expect(names.sort()).toEqual([...expected].sort());
});

function enterApp(): void {
  // All that `IsExitButtonAvailable` asks for. The mock also lets a test count how often the app
  // was closed.
  Object.assign(system, { os: 'Android', isNative: true, closeApplication: vi.fn() });
}

it('leads from the settings to the help desk', () => {
  start('android');
  const openScene = vi.fn();
  mirvane.chat = { isAvailable: () => true, hasUnread: false, openScene } as unknown as typeof mirvane.chat;
  press(open(new SettingsWindow()), 'SupportButton');
  // The chat opens only after the settings have closed and the focus has passed on, which takes
  // time.
  pass(1000);
  expect(openScene).toHaveBeenCalledOnce();
  delete mirvane.chat;
});

it('the switches show what is on', () => {
  const window = open(new SettingsWindow());
  press(window, '%%');
  const { sound, music } = mirvane.settings;
  // The press reaches the sound switch only, so one button is dim and one of the two settings is
  // off. That ties the picture to the setting through the listener.
  expect(listButtons(window).filter(({ bright }) => !bright)).toHaveLength(1);
  expect([sound, music].filter(Boolean)).toHaveLength(1);
});

it('a phone’s player can switch off that it shakes, where games let it', () => {
  // Both conditions for the third switch; without them the row ends after sound and music, which
  // the pattern below skips.
  mirvane.config.jsModules = ['match3'];
  system.isMobile = true;
  const [, , shaking] = listButtons(open(new SettingsWindow()));
  shaking!.action();
  expect([mirvane.settings.vibro, shaking!.bright]).toEqual([false, false]);
  system.isMobile = false;
});

describe('another language', () => {
  /** Lets the texts arrive, or not. */
  function choose(language: string): { arrive(): void; fail(): void; onReload: ReturnType<typeof vi.fn> } {
    const window = open(new LanguagesWindow());
    let request: BundleRequest = {};
    // Holds the request back instead of answering it, so a test decides when the texts arrive or
    // fail.
    vi.spyOn(mirvane.bundleLoader, 'loadBundle').mockImplementation((_name, given = {}) => {
      request = given;
    });
    const onReload = vi.fn();
    mirvane.travelBook.gotoMainScene = onReload;
    press(window, language);
    return {
      onReload,
      arrive: () => request.onSuccess?.({ jsons: {} } as BundleEntry),
      fail: () => request.onFailure?.([]),
    };
  }
  // Reads what was saved, not what the settings hold in memory; undefined as long as no language
  // was stored.
  const stored = () => DataLoader.loadFields(DataLoaderTypes.SETTINGS)?.text('language');

  it('is one, however many fingers choose at once', () => {
    mirvane.config.languages = ['en', 'fr', 'de'];
    const window = open(new LanguagesWindow());
    const loadBundle = vi.spyOn(mirvane.bundleLoader, 'loadBundle').mockImplementation(() => {});
    pass(1000);
    const finger = touches(stage);
    const places = listButtons(window)
      .filter((button) => !button.disabled)
      .map(middleOf);
    // All fingers go down before the first is lifted. Of three languages two can be chosen, so two
    // buttons are pressed, yet one bundle may be loaded.
    for (const [id, { x, y }] of places.entries()) finger.down(x, y, id);
    for (const [id, { x, y }] of places.entries()) finger.up(x, y, id);
    expect([places.length, loadBundle.mock.calls.length]).toEqual([2, 1]);
    // The mocked load gives no answer that would end the waiting, so the wait window is taken away
    // by hand.
    WaitWindow.hide();
  });

  it('is stored when its texts are there, and the scene is built anew', () => {
    const { arrive, onReload } = choose('Français (fr)');
    // The choice alone changes nothing, neither in memory nor in the storage, until the texts are
    // there.
    expect([mirvane.settings.language, stored()]).toEqual(['en', undefined]);
    arrive();
    pass(500);
    expect([mirvane.settings.language, stored(), mirvane.meta.focus]).toEqual([
      'fr',
      'fr',
      'LanguageChanged',
    ]);
    expect([onReload.mock.calls.length, mirvane.windows.isActive()]).toEqual([1, false]);
  });

  it('is not taken when its texts do not come, and can be chosen again', () => {
    const { fail, onReload } = choose('Français (fr)');
    fail();
    // The old language stays, nothing is stored, and the player gets one notice.
    expect([mirvane.settings.language, stored(), notices.length]).toEqual(['en', undefined, 1]);
    expect(onReload).not.toHaveBeenCalled();
    const button = listButtons(mirvane.windows.currentWindow()!).find(
      ({ settings }) => settings.text === 'Français (fr)',
    )!;
    // An enabled button is not enough: the focus must also let touches through to it again.
    expect([button.disabled, mirvane.meta.checkEventNode(button)]).toEqual([false, true]);
  });
});

describe('leaving', () => {
  it.each([
    ['Exit', 1],
    ['PlayOn', 0],
  ])('by "%s" closes the app %d times, after the window', (choice, times) => {
    enterApp();
    const { closeApplication } = system;
    const settings = open(new SettingsWindow());
    press(settings, 'Exit');
    const window = mirvane.windows.currentWindow()!;
    // One window in the list means the settings have already made way for the question.
    expect([window instanceof ConfirmExitWindow, mirvane.windows.list.length]).toEqual([true, 1]);
    press(window, choice);
    pass(500);
    expect(closeApplication).toHaveBeenCalledTimes(times);
    // Whatever the answer, no window is left over and the focus is free again.
    expect([mirvane.windows.isActive(), mirvane.meta.isFocused()]).toEqual([false, false]);
  });

  it('is not offered where nothing can close itself', () => {
    // `closeApplication` is undefined here, so `askToLeaveApp` returns before it asks for the
    // focus.
    askToLeaveApp();
    expect(mirvane.windows.isActive()).toBe(false);
  });
});

it.each<[string, object, boolean, boolean]>([
  ['allowed', { clipboard: { writeText: async () => {} } }, false, true],
  [
    'refused, but the old way works',
    { clipboard: { writeText: () => Promise.reject(new Error()) } },
    true,
    true,
  ],
  ['refused both ways', { clipboard: { writeText: () => Promise.reject(new Error()) } }, false, false],
  ['missing', {}, false, false],
])('only what was copied counts as copied: %s', async (_name, navigator, oldWay, expected) => {
  // A text field for the older way of copying. Its selection runs from 0 to 8, the full length of
  // 'player-1'.
  const area = { value: '', selectionStart: 0, selectionEnd: 8, style: {}, select() {}, remove() {} };
  vi.stubGlobal('navigator', navigator);
  vi.stubGlobal('document', {
    createElement: () => area,
    body: { append() {} },
    // The answer of the older way, used when the clipboard refuses or is missing. Only if this is
    // false too does `copyText` answer false.
    execCommand: () => oldWay,
  });
  expect(await copyText('player-1')).toBe(expected);
});

it('shows the other games that have a page here one after another, and then again', () => {
  const project = (section: object) => ({ basic: {}, networks: section }) as unknown as Project;
  const here = { facebook: { appId: '1', shortname: 'game' } };
  start('facebook');
  // `zelvora` is the running game, as the channel in the link below shows, and `mine` has no page
  // on this platform. That leaves `orchard` and `harbour`.
  const family = {
    zelvora: project(here),
    orchard: project(here),
    mine: project({}),
    harbour: project(here),
  };
  const shown: string[] = [];
  // A new object for every showing, so the turn can only carry on through what `setProcessed`
  // keeps outside it.
  const create = () => {
    const promotion = new Promotion(family).load();
    promotion.openWindow = (game) => {
      shown.push(game.id);
      promotion.setProcessed(game);
    };
    return promotion;
  };
  const promotion = create();
  expect(promotion.isReady()).toBe(false);
  // Not ready right after loading; eleven seconds later it is.
  clock.advance(11_000);
  expect(promotion.isReady()).toBe(true);
  // Three showings for two games, so the third has to begin again with the first.
  for (let i = 0; i < 3; i++) create().showFirstAvailable();
  expect(shown).toEqual(['orchard', 'harbour', 'orchard']);
  expect(promotion.getFirstAvailable()?.sources.facebook).toMatch(/game\?channel=zelvora$/);
  expect(new Promotion().load().getFirstAvailable()).toBeUndefined();
});

it('pays for a look at another game, once', () => {
  vi.stubGlobal('window', { open: vi.fn() });
  const earnHard = vi.fn();
  Object.assign(mirvane.user, { earnHard });
  const texts = { title: 'The orchard', description: 'Fruit' };
  const game = { id: 'orchard', ...texts, bundleName: 'promotion_orchard_en', sources: {} };
  // Closing the window without following the offer earns nothing.
  open(new PromotionWindow(game)).close();
  pass(500);
  expect(earnHard).not.toHaveBeenCalled();
  press(open(new PromotionWindow(game)), 'Play');
  // Comparing the whole list of calls also proves that the reward was given a single time.
  expect(earnHard.mock.calls).toEqual([['promo', 10, true]]);
});

it('asks for a rating once, however the window was closed', () => {
  vi.stubGlobal('window', { open: vi.fn() });
  start('facebook');
  // Gives `findRatePage` an address for this platform, so that `canRate` does not depend on the
  // platform's own review.
  mirvane.config.rate.urls = { facebook: 'https://example.com' };
  expect(canRate()).toBe(true);
  // Closed without a rating, which still counts as having been asked.
  open(new RateWindow()).close();
  pass(500);
  expect(canRate()).toBe(false);
});

it('says that another copy has taken over as soon as the player is free, and again if that was lost', () => {
  installSessionWindows();
  const { meta, windows } = mirvane;
  const { syncClientSessionExpiredWindow: placement } = listPlacements();
  // With both checks true and the late scripts fetched, `openRestartWindow` opens the real window
  // instead of the plain notice.
  vi.spyOn(mirvane.bundleLoader, 'isLoaded').mockReturnValue(true);
  vi.spyOn(mirvane.bundleLoader, 'isAllLoaded').mockReturnValue(true);
  // Does by hand what the placements do when the focus is lost: run the action if the filter
  // allows it.
  meta.onFocusLostListenerPlacements = () => {
    if (placement!.filter!()) placement!.action();
  };
  meta.grabFocus('travel');
  DataLoader.expired = true;
  DataLoader.onExpired();
  // The focus belongs to 'travel' and no lesson is on, so `showExpired` has only set its timer.
  expect(windows.list).toEqual([]);
  // A lesson begins.
  meta.setEventNodes([director.runningScene!]);
  // Just past the 1000 of `LOOK`, so one more look takes place. It finds the running scene open to
  // touches and no window, takes that for a lesson and opens the window without taking the focus,
  // which stays with 'travel'.
  pass(1100);
  expect([meta.focus, windows.listNames]).toEqual(['travel', ['RestartWindow']]);
  // Each round drops the window and frees the focus, first that of the journey, then the notice's
  // own. Both times the placement brings the window back.
  for (const flow of ['travel', 'clientSessionExpired']) {
    windows.reset();
    meta.freeFocus(flow);
    pass(100);
    expect([meta.focus, windows.listNames]).toEqual(['clientSessionExpired', ['RestartWindow']]);
  }
  // The flag belongs to the class and would otherwise stay set for whatever runs next.
  DataLoader.expired = false;
});
