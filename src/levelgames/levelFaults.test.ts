import { expect, it, vi } from 'vitest';
import { type LevelDay, Play, startLevelDay, wantToPlay } from '../../test/levelDay.ts';
import { playLevels, startLevels } from '../../test/levels.ts';
import { type PageStorage, usePageStorage } from '../../test/pageStorage.ts';
import { makeStage } from '../../test/stage.ts';
import { getRunningScene } from '../boot/base/runningScene.ts';
import { styles } from '../boot/base/styles.ts';
import { json } from '../boot/resources/links.ts';
import { scheduler } from '../engine/Scheduler.ts';
import { missionTypes } from '../framework/core/missionTypes.ts';
import { gotoMainScene } from '../framework/core/Scenes.ts';
import { DataLoader } from '../framework/core/storage/DataLoader.ts';
import { DialogueView } from '../framework/ui/dialogues/DialogueView.ts';
import { BaseWindow } from '../framework/ui/windows/BaseWindow.ts';
import { FixedWidthScene } from '../framework/ui/windows/FixedWidthScene.ts';
import { mirvane } from '../mirvane.ts';
import { LevelGame } from './game/LevelGame.ts';
import { ProlongationWindow } from './prolongation/ProlongationWindow.ts';
import { BoosterBeforeView } from './start/BoosterBeforeView.ts';
import { AllDoneWindow } from './way/AllDoneWindow.ts';
import { ComicsScene } from './way/ComicsScene.ts';
import { levelPlot } from './way/levelPlot.ts';

/** So many things the player does in his day, and as many levels he should have played by then. */
const ACTIONS = 60;
const LEVELS = 7;
/** More than come back by themselves: they stay as they are. */
const LIVES = 20;
const BOOSTERS = 50;
/** How he ends one level after another. */
const ENDS = ['win', 'leave', 'lose', 'win', 'runOut', 'quit', 'win'] as const;

const WAY = { name: 'brastow' };
const DUELS = { ...WAY, regime: 'knockout', meta: 'simple' } as const;
let game: typeof WAY | typeof DUELS;
let day: LevelDay;
let storage: PageStorage;
let openedEpisodes: number[];
/** How often somebody has talked to the end after the first win. */
let heard: number;
let expected: { lives: number; boosters: number };
/** How many levels. */
let ended: number;
let kept: Set<LevelGame>;

const own = () => ({
  lives: mirvane.lives.amount,
  boosters: mirvane.boosters!.listBoostersBefore().reduce((sum, booster) => sum + booster.getAmount(), 0),
});

/** The page is there, and the player at home. */
function openPage(): void {
  day = startLevelDay();
  Object.assign(mirvane.notification, { tellCutOff() {} });
  const { missionManager } = mirvane;
  missionManager.remove(missionManager.findByType(missionTypes.TYPE_LANTERN)!);
  const page = (pageNo: number) => ({
    pageNo,
    isComingSoon: () => false,
    animatePass: (done: () => void) => mirvane.timeouts.setTimeout(done, 500),
    animateOpen: (done: () => void) => {
      mirvane.timeouts.setTimeout(() => {
        openedEpisodes.push(pageNo);
        done();
      }, 500);
    },
  });
  mirvane.mainObjects = {
    hose: {
      episodes: [page(0), page(1), page(2)],
      gamePlayed() {},
      gotoNextEpisode: (done) => void mirvane.timeouts.setTimeout(done, 500),
    },
  };
  day.go(gotoMainScene);
}

/** Nothing of it goes on. */
function stopPage(): void {
  makeStage();
  scheduler.unscheduleAll(mirvane.timeouts);
}

function closePage(): void {
  const scene = getRunningScene();
  // What is kept of the board has what they did to it.
  if (scene instanceof Play && kept.has(scene.game)) expected.boosters -= scene.game.boostersBefore.length;
  mirvane.dataLoader.processSaveQueue();
  stopPage();
  const records = { ...storage } as unknown as Record<string, string>;
  DataLoader.flushAll();
  storage = usePageStorage(records);
  startLevels(game);
  openPage();
}

let orientation = 0;
function turn(): void {
  orientation = 1 - orientation;
  getRunningScene()!.onChangeSize!();
}

function chooseBoosters(): void {
  mirvane.windows.currentWindow()!.performRecursive((node) => {
    if (node instanceof BoosterBeforeView && node.choice.state === 'active') node.choice.onClick();
  });
}

function endLevel(scene: Play): void {
  const { game: level } = scene;
  const { meta } = mirvane;
  const end = ENDS[ended % ENDS.length]!;
  if (end === 'win' || end === 'lose') level[end]();
  else if (end === 'leave') scene.closeAction();
  else {
    level.setMoves(end === 'quit' ? 19 : 0);
    level.storeSave();
    // Nobody goes on with a duel.
    if (game === WAY) kept.add(level);
    if (end === 'quit') scene.closeAction();
    else {
      const open = () => new ProlongationWindow(level, { onGiveUp: () => level.lose() }).open();
      meta.displayWhenFreeFocus({ focus: 'OutOfMoves', action: (done) => meta.openWindow(done, open) });
    }
  }
}

/** Whatever he sees, the player does what leads on. */
function act(): string {
  const window = mirvane.windows.currentWindow();
  const scene = getRunningScene()!;
  const name = window?.name ?? scene.constructor.name;
  if (window && !window.hasAppeared()) return `${name} loads`;
  // The next duel does not wait for him.
  if (window?.closed) return `${name} closes`;
  // Whoever speaks comes to an end by himself.
  if (window instanceof DialogueView) return name;
  // After a story he wants to go home first.
  if (name === 'levelstartwindow' && !(scene instanceof ComicsScene)) {
    chooseBoosters();
    day.press('Play');
  } else if (name === 'confirmexitwindow') day.press('Exit');
  else if (name === 'losewindow' && ended % 2 && game === WAY) day.press('TryAgain');
  else if (window) window.close();
  else if (scene instanceof Play) {
    if (!scene.game.outcome) endLevel(scene);
  } else if (!(scene instanceof ComicsScene))
    mirvane.meta.displayIfFree({ focus: 'test', action: wantToPlay });
  return name;
}

/** A player whose days nobody has disturbed. */
function begin(kind: typeof game): void {
  game = kind;
  // The last levels of an episode, and between two duels its very end.
  storage = playLevels(game, game === DUELS ? 14 : 12);
  openedEpisodes = [];
  heard = 0;
  ended = 0;
  kept = new Set();
  orientation = 0;
  Object.assign(mirvane.user, { gold: 0 }).save();
  mirvane.lives.setAmount(LIVES);
  for (const booster of mirvane.boosters!.listBoostersBefore()) booster.setAmount(BOOSTERS);
  expected = own();
  vi.spyOn(FixedWidthScene.prototype, 'calcOrientation').mockImplementation(() => orientation);
  const setOutcome = LevelGame.prototype.setOutcome;
  vi.spyOn(LevelGame.prototype, 'setOutcome').mockImplementation(function (this: LevelGame, outcome) {
    if (!this.outcome) {
      ended++;
      kept.delete(this);
      if (outcome === 'lost') expected.lives--;
      if (outcome !== 'gaveUp') expected.boosters -= this.boostersBefore.length;
    }
    setOutcome.call(this, outcome);
  });
  styles.comicses.finishEpisode = {
    json: json('lantern', 'lantern_json'),
    stages: [],
    dialogue: [{ text: 'Once upon a time' }],
  };
  levelPlot.windows = { finishEpisode: () => new AllDoneWindow().open() };
  levelPlot.talks = { [`finishLevel${mirvane.user.getHumanReadableNumber()}`]: { dialogue: [] } };
  vi.spyOn(levelPlot, 'finishLevelDialogue').mockImplementation((done) => {
    mirvane.timeouts.setTimeout(() => {
      heard++;
      done();
    }, 1000);
  });
}

function end(): void {
  delete styles.comicses.finishEpisode;
  levelPlot.windows = {};
  levelPlot.talks = {};
  stopPage();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
}

/** What goes wrong, once: a window that is not there, or never comes, the device is turned, or the page closed. */
type Fault = 'missing' | 'silent' | 'turned' | 'closed';
/** Seconds after the player has done something. */
const MOMENTS = [0.1, 0.7, 1.5, 3, 6];
const LAST = 27;
/** With STEP=1 it goes wrong at each window, and after each thing that the player does. */
const STEP = Number(process.env.STEP) || 4;

function loseWindow(at: number, isTold: boolean): void {
  let count = 0;
  const load = BaseWindow.prototype.load;
  vi.spyOn(BaseWindow.prototype, 'load').mockImplementation(function (this: BaseWindow, done, fail) {
    if (++count !== at) load.call(this, done, fail);
    else if (isTold) fail();
  });
}

/** On his way he has also heard what there was to say, and seen the next episode open unless the page was closed by then. */
const isOver = (fault: Fault) =>
  ended >= LEVELS && (game === DUELS || (heard > 0 && (fault === 'closed' || openedEpisodes.includes(2))));

function playDay(fault: Fault, at: number, moment: number): string[] {
  openPage();
  if (fault === 'missing' || fault === 'silent') loseWindow(at, fault === 'missing');
  const log: string[] = [];
  for (let i = 1; i <= ACTIONS && !isOver(fault); i++) {
    log.push(act());
    if (i === at && (fault === 'turned' || fault === 'closed')) {
      day.wait(moment);
      if (fault === 'turned') turn();
      else closePage();
    }
    day.wait(8);
  }
  return log;
}

const FAULTS = ['missing', 'silent', 'turned', 'closed'] as const;
const CASES = FAULTS.flatMap((fault) => [
  ['from level to level', fault, WAY] as const,
  ['from duel to duel', fault, DUELS] as const,
]);

it.each<readonly [string, Fault, typeof game]>(CASES)(
  'gets on %s, and has what is his, whatever is %s',
  (_way, fault, kind) => {
    const found: unknown[] = [];
    for (let at = 1; at <= LAST; at += STEP)
      for (const moment of STEP === 1 ? MOMENTS : [MOMENTS[at % MOMENTS.length]!]) {
        begin(kind);
        const log = playDay(fault, at, moment);
        const { boosters, lives } = own();
        if (!isOver(fault) || boosters !== expected.boosters || lives !== expected.lives)
          found.push({ at, moment, heard, boosters, lives, expected, log: log.join(' ') });
        end();
      }
    expect(found).toEqual([]);
  },
  600_000,
);
