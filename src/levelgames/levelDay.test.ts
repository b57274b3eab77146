/*
 * Plays stretches of a player's day through windows and scenes, and checks where each step leads
 * and what he owns afterwards. The steps go through the shared `day`, which is made anew before
 * each test, and come back with the name of what the player then sees, so an expected list reads
 * as his route. The tests also change global state: what they put into the comics styles and the
 * plot's windows they take out again at their end, since the common clean-up covers just mocks and
 * stubbed globals.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Home, type LevelDay, Play, startLevelDay, wantToPlay } from '../../test/levelDay.ts';
import { playLevels } from '../../test/levels.ts';
import { turnDevice } from '../../test/windows.ts';
import { getRunningScene } from '../boot/base/runningScene.ts';
import { styles } from '../boot/base/styles.ts';
import { json } from '../boot/resources/links.ts';
import { director } from '../engine/Director.ts';
import { Node } from '../engine/Node.ts';
import { ONE_DAY } from '../engine/util/intervals.ts';
import type { Mission } from '../features/missions/Mission.ts';
import { Missions } from '../features/missions/Missions.ts';
import type { Step } from '../framework/core/ActionPlayer.ts';
import { missionTypes } from '../framework/core/missionTypes.ts';
import { gotoMainScene } from '../framework/core/Scenes.ts';
import { TextWithIcon } from '../framework/ui/TextWithIcon.ts';
import { FixedWidthScene } from '../framework/ui/windows/FixedWidthScene.ts';
import { mirvane } from '../mirvane.ts';
import { boosterTypes } from './boosters/boosterTypes.ts';
import type { Heroes } from './game/LevelGameParts.ts';
import { levelMissions } from './levelMissions.ts';
import { TreasureSearch } from './minigames/TreasureSearch.ts';
import { flyOverLevel } from './offers/flyOverLevel.ts';
import type { VictoryWindow } from './result/VictoryWindow.ts';
import { AllDoneWindow } from './way/AllDoneWindow.ts';
import { ComicsScene } from './way/ComicsScene.ts';
import { DailyLevel } from './way/DailyLevel.ts';
import { offerDailyLevel } from './way/dailyLevelFeature.ts';
import { createFilmEffect, removeFilmEffect } from './way/filmEffect.ts';
import { levelPlot } from './way/levelPlot.ts';

let day: LevelDay;

/**
 * Goes over the whole field, so it does not matter where the finds lie.
 */
function dig(mission: Mission): void {
  const game = new TreasureSearch(mission);
  for (let row = 0; row < game.height; row++) for (let col = 0; col < game.width; col++) game.open(col, row);
}

beforeEach(() => {
  // The player stands at level 12 of this project when the day starts, which the level numbers
  // below build on.
  playLevels({ name: 'brastow' }, 12);
  day = startLevelDay();
});

afterEach(() => {
  // Several tests mock methods on prototypes and shared objects, which would otherwise reach into
  // the next test.
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

/**
 * These look `day` up when they are called: it has no value yet while the file loads, and another
 * one in each test.
 */
const go = (action: Step) => day.go(action);
const press = (text: string) => day.press(text);
const close = () => day.close();
const play = (end: 'win' | 'lose') => day.play(end);
const wait = (seconds?: number) => day.wait(seconds);
const findGame = () => day.findGame();

it('leads through a day', () => {
  offerDailyLevel(new DailyLevel({}));
  const { levelFeatures, lives, missionManager, user } = mirvane;
  const { dailyLevel } = levelFeatures!;
  const rivals = Array.from({ length: 30 }, (_, id) => ({ id: `rival${id}`, name: 'Somebody' }));
  mirvane.competitionPlayers.replacePlayers(rivals);
  user.episode = 2;
  // Two windows greet the player before he is really at home, hence the two closes.
  expect([go(gotoMainScene), close(), close()]).toEqual([
    ...['MagicTournamentGuideWindow', 'treasuresearchwindow', 'Home'],
  ]);
  expect(missionManager.missions.map(({ name }) => name)).toEqual([
    'Lantern',
    'MagicTournament',
    'TreasureSearch',
  ]);

  expect([go(wantToPlay), press('Play')]).toEqual(['levelstartwindow', 'Play']);
  // What is gathered here shows up at the end of the day as the 7 in the results of the missions.
  findGame().addClover(missionTypes.TYPE_COMBO, 7);
  expect([play('win'), close(), user.level]).toEqual(['victorywindow', 'levelstartwindow', 13]);

  // Lost, and the shop is closed again: a life that comes back is not spent before the player says so.
  press('Play');
  lives.setAmount(0);
  // Another window takes the place of the shop, so that its name in the route proves that the shop
  // was asked for.
  mirvane.levelDoors!.openLivesShop = () => void new AllDoneWindow().open();
  expect([play('lose'), press('TryAgain'), close()]).toEqual(['losewindow', 'alldonewindow', 'losewindow']);
  lives.give(1);
  // Waiting alone changes nothing: the lost level's window is still there and the life unspent.
  // Opening the start window and closing it costs no life either.
  expect([wait(), lives.amount, press('TryAgain'), close()]).toEqual([
    ...['losewindow', 1, 'levelstartwindow', 'Home'],
  ]);

  dailyLevel!.open();
  expect([wait(), press('Play'), play('win'), close()]).toEqual([
    ...['levelstartwindow', 'Play', 'victorywindow', 'Home'],
  ]);
  // The level of the day is over once it is won, but it does not move the player on: he stays at
  // 13, where the earlier win brought him.
  expect([dailyLevel!.isActive(), user.level, user.gold, lives.amount]).toEqual([false, 13, 420, 1]);
  expect(missionManager.missions.map(({ result, currency }) => currency ?? result)).toEqual([0, 7, 2]);
  day.clock.advance(ONE_DAY);
  expect(dailyLevel!.isActive()).toBe(true);
});

it('begins again with what a player was shown whose device is turned', () => {
  let orientation = 0;
  vi.spyOn(FixedWidthScene.prototype, 'calcOrientation').mockImplementation(() => orientation);
  const turn = () => {
    // The value flips before the scene hears of the change, so whatever it asks then already gets
    // the other orientation.
    orientation = 1 - orientation;
    getRunningScene()!.onChangeSize!();
    return wait();
  };
  const { missionManager } = mirvane;
  const tournament = missionManager.add(missionTypes.TYPE_COMBO);
  tournament.getPrize = () => ({ gold: 50 });
  // Otherwise the mission's start window could come into the route, which is about the window at
  // its end.
  tournament.needShowStartWindow = false;
  tournament.update(9);
  go(gotoMainScene);
  // Taken just before the mission is completed, so that the difference below is the prize alone.
  const { gold } = mirvane.user;
  tournament.complete();
  expect([go(gotoMainScene), turn(), close()]).toEqual([' missionwindow', ' missionwindow', 'Home']);
  // The window was shown twice, before and after the turn, yet the 50 are paid once.
  expect(mirvane.user.gold - gold).toBe(50);
});

it('still says what would be lost when the device is turned at the question', () => {
  go(gotoMainScene);
  go(wantToPlay);
  press('Play');
  const game = findGame();
  game.setMoves(16);
  game.addGoldReward(5);
  // Moves that came flying do not undo those that were made.
  const { flyingAd } = mirvane;
  // The flying offer is used at once, as though the player had caught it, and gives moves.
  vi.spyOn(flyingAd!, 'reset').mockImplementation(({ use }) => use!(boosterTypes.MOVES));
  flyOverLevel(flyingAd!, game, new Node());
  // The 16 moves have become 19, and leaving still has its price: more moves do not make the level
  // look untouched.
  expect([game.moves, game.stillNoPenalty()]).toEqual([19, false]);
  (getRunningScene() as Play).closeAction();
  const read = () => {
    const texts: string[] = [];
    mirvane.windows.currentWindow()!.performRecursive((node) => {
      if (node instanceof TextWithIcon) texts.push(node.getString());
    });
    return [wait(), texts];
  };
  const before = read();
  expect(before).toEqual(['confirmexitwindow', ['!!x15', '!!x1']]);
  turnDevice(750);
  // The window must come back with the same texts in the same order, not merely open again.
  expect(read()).toEqual(before);
});

// The last column holds the gold the player has in the end, and whether unlimited lives are
// running.
it.each([
  ['treasure', 'brastow', missionTypes.TYPE_TREASURE_SEARCH, [400, true]],
  ['sticker', 'plenwick', missionTypes.TYPE_STICKERS_COLLECTION, [450, false]],
])(
  'gives the prize for the last %s though the home is built anew just then',
  (_piece, project, type, prize) => {
    let orientation = 0;
    vi.spyOn(FixedWidthScene.prototype, 'calcOrientation').mockImplementation(() => orientation);
    const { missionManager } = mirvane;
    // The project's name is set before the missions are made anew, so that they are built for this
    // project.
    Object.assign(mirvane.config, { name: project });
    mirvane.missions = new Missions(levelMissions);
    const mission = missionManager.add(type);
    mission.needShowStartWindow = false;
    mission.updateCurrency(25);
    go(gotoMainScene);
    go((done) => mirvane.meta.openWindow(done, () => mission.record.view!(mission)));
    // The stickers need no such step: opening the mission's view is enough to bring them to their
    // end.
    if (type === missionTypes.TYPE_TREASURE_SEARCH) dig(mission);
    orientation = 1;
    // No time passes between the last piece and the rebuilding of the scene, so the prize is still
    // on its way when its window goes.
    getRunningScene()!.onChangeSize!();
    wait();
    expect([mirvane.user.gold, mirvane.unlimitedLives.checkBuyed()]).toEqual(prize);
    // A mission that stayed in the list could give its prize again.
    expect(missionManager.findByType(type)).toBeUndefined();
  },
);

it('leads from duel to duel, each in a level of its own, until one is lost', () => {
  Object.assign(mirvane.config, { regime: 'knockout', meta: 'simple' });
  go(gotoMainScene);
  // Whoever only looks stays where he is.
  expect([go(wantToPlay), close(), mirvane.user.level]).toEqual(['levelstartwindow', 'Home', 12]);
  const duels = (['win', 'win', 'lose'] as const).map((end, index) => {
    // The first duel alone is asked for; after a win, closing the victory window already leads to
    // the next start window.
    if (!index) go(wantToPlay);
    press('Play');
    // Read before the duel is played, as playing it ends the game that is found here.
    const { isLastRound, level } = findGame();
    return [level.levelNo, isLastRound, play(end), close()];
  });
  expect(duels).toEqual([
    [12, false, 'victorywindow', 'levelstartwindow'],
    [13, false, 'victorywindow', 'levelstartwindow'],
    [14, true, 'losewindow', 'Home'],
  ]);
  // One loss ends the whole series, and the next wish to play starts a new one.
  expect(mirvane.knockout).toBeUndefined();

  const said: unknown[] = [];
  // Notes the outcome at the very moment of the call, which shows that the series still exists
  // while prizes and victory are presented.
  const say = (what: string) => said.push(`${what}: ${mirvane.knockout?.outcome}`);
  levelPlot.windows = { knockoutVictory: () => say('victory') };
  const openPrizes = (done: () => void) => {
    say('prizes');
    // The way goes on only through this call; without it the victory window would not follow.
    done();
  };
  const simple = {
    ...{ stars: 0, getRequiredStars: () => 9, amountLevelStars: () => 1, canMoveNext: () => false },
    ...{ gamePlayed() {}, knockoutGame: { openWindow: openPrizes } },
  };
  mirvane.mainObjects = { simple };
  go(wantToPlay);
  for (let duel = 0; duel < 3; duel++) {
    press('Play');
    play('win');
    close();
  }
  // Three wins bring the prizes once and the victory after them. By then the series is gone and
  // the player is at home.
  expect([said, mirvane.knockout, getRunningScene()!.constructor]).toEqual([
    ...[['prizes: win', 'victory: win'], undefined, Home],
  ]);
  levelPlot.windows = {};
});

it('plays the level of the day between two duels as any other', () => {
  Object.assign(mirvane.config, { regime: 'knockout', meta: 'simple' });
  offerDailyLevel(new DailyLevel({}));
  go(gotoMainScene);
  go(wantToPlay);
  press('Play');
  play('win');
  // The first close leads to the next duel, the second leaves it for home, with the series still
  // open.
  expect([close(), close()]).toEqual(['levelstartwindow', 'Home']);
  mirvane.levelFeatures!.dailyLevel!.open();
  expect([wait(), press('Play'), play('win')]).toEqual(['levelstartwindow', 'Play', 'victorywindow']);
  const { title } = (mirvane.windows.currentWindow() as VictoryWindow).onWindowLoadedOptions;
  expect(title).toMatchObject({ text: 'VictoryWindow.clear' });
  // The extra win counts neither as a duel nor as progress: 13 comes from the duel won before.
  expect([close(), mirvane.knockout!.isLastRound(), mirvane.user.level]).toEqual(['Home', false, 13]);
});

it('tells how the last episode ends, also where another level can follow at once', () => {
  mirvane.config.meta = 'simple';
  styles.comicses.finishEpisode = { json: '', stages: [], dialogue: [] };
  // The story ends as soon as it begins, so what counts is how often it was asked for.
  const tell = vi.spyOn(ComicsScene, 'showComics').mockImplementation((done) => done());
  Object.assign(mirvane.user, { episode: 2, level: 14 });
  // Closes whatever greets the player here, however many windows there are.
  for (let seen = go(gotoMainScene); seen !== 'Home'; ) seen = close();
  go(wantToPlay);
  const told = [1, 2].map(() => {
    press('Play');
    return [play('win'), close(), close(), tell.mock.calls.length, go(wantToPlay)];
  });
  // Both rounds expect the count 1: the second win goes the same way home, but the story is not
  // told again.
  const end = ['victorywindow', 'levelstartwindow', 'Home', 1, 'levelstartwindow'];
  expect(told).toEqual([end, end]);
  delete styles.comicses.finishEpisode;
});

it('lets the first heroes of a colour join after a level, once', () => {
  const said: string[] = [];
  levelPlot.windows = { hero: ({ color }) => new AllDoneWindow().open() && said.push(color) };
  const levels: Partial<Record<string, number>> = {};
  const heroes: Heroes = {
    // Red is ready until it has a level, so setting the level is what keeps the heroes from
    // joining twice.
    readyToOpen: () => (levels.red ? undefined : 'red'),
    setLevel: (color, level) => void Object.assign(levels, { [color]: level }),
  };
  // Their story follows, and whoever does not play at once goes home from there.
  const dialogue = [{ text: 'Here we are' }];
  styles.comicses.red = { json: json('lantern', 'lantern_json'), stages: [], dialogue };
  go(gotoMainScene);
  const seen = [1, 2].map(() => {
    go(wantToPlay);
    press('Play');
    // Each level has parts of its own, so the heroes are put in again after every start.
    findGame().parts.match3.heroes = heroes;
    const shown = [play('win'), close()];
    // In the second round no heroes join, and one close already leads to the start window.
    if (shown[1] === 'alldonewindow') shown.push(close());
    // The scene beneath the start window tells the rounds apart: the story after the heroes
    // joined, the played level otherwise. Closing leads home from both.
    return [...shown, getRunningScene()!.constructor, close()];
  });
  expect(seen).toEqual([
    ['victorywindow', 'alldonewindow', 'levelstartwindow', ComicsScene, 'Home'],
    ['victorywindow', 'levelstartwindow', Play, 'Home'],
  ]);
  expect([said, levels]).toEqual([['red'], { red: 1 }]);
  levelPlot.windows = {};
  delete styles.comicses.red;
});

it('leads whoever has no life left for the very first level home from the story that begins the game', () => {
  const dialogue = [{ text: 'Once upon a time' }];
  styles.comicses.begin = { json: json('lantern', 'lantern_json'), stages: [], dialogue };
  Object.assign(mirvane.user, { episode: 0, level: 0 });
  mirvane.lives.setAmount(0);
  mirvane.levelDoors!.openLivesShop = () => void new AllDoneWindow().open();
  // With no life the shop comes up where the first level would start, and closing it must not
  // leave the player in the story.
  expect([go(levelPlot.onStartup), close()]).toEqual(['alldonewindow', 'Home']);
  delete styles.comicses.begin;
});

it('fits the window that it has when it has come near', () => {
  go(gotoMainScene);
  go(wantToPlay);
  press('Play');
  const level = getRunningScene() as Play;
  level.zoom(() => {});
  day.wait(0.3);
  // The size changes while the scene is still coming near. It has to end at the new 0.5, not at
  // the scale that held when the movement began.
  level.scene.resizeScale = 0.5;
  wait(2);
  expect(level.scene.getScale()).toBe(0.5);
});

it('has the scene in the middle again after a talk, though the window has another size', () => {
  go(gotoMainScene);
  const home = getRunningScene() as Home;
  const resize = (width: number) => {
    director.setDesignSize(width, 1334);
    home.onChangeSize();
    // The scale is given relative to the one that fits the window, so the film's 1.2 shows
    // whatever the width.
    return [home.scene.x, home.scene.getScale() / home.scene.resizeScale];
  };
  createFilmEffect(home, { scale: 1.2, moveBy: { y: 100 } });
  day.wait(2);
  // Half of 1200 is 600: the scene stays in the middle while the effect holds.
  expect(resize(1200)).toEqual([600, 1.2]);
  removeFilmEffect(home);
  day.wait(0.5);
  // Half a second after the effect is taken off the scene may still be moving back, and the new
  // width must replace its old goal.
  resize(1600);
  day.wait(2);
  const { scene } = home;
  // The middle of 1600 by 1334 is 800 and 667, with nothing left of the shift or the enlargement.
  expect([scene.x, scene.y, scene.getScale()]).toEqual([800, 667, scene.resizeScale]);
});

it('goes on beyond the last level, and every win counts', () => {
  const { user } = mirvane;
  // There is no ordinary level left at this position, yet the start window still opens.
  Object.assign(user, { episode: 3, level: 0 });
  go(gotoMainScene);
  expect([close(), go(wantToPlay)]).toEqual(['Home', 'levelstartwindow']);
  const wins = [1, 2, 3].map(() => [press('Play'), play('win'), close(), user.progress]);
  // The progress grows by one with each win, from 1 to 3.
  expect(wins).toEqual([1, 2, 3].map((count) => ['Play', 'victorywindow', 'levelstartwindow', count]));
});
