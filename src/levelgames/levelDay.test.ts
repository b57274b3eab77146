import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../test/clock.ts';
import { playLevels, provideEpisodes } from '../../test/levels.ts';
import type { Stage } from '../../test/stage.ts';
import { passTime, pressButton, showWindows } from '../../test/windows.ts';
import { getRunningScene } from '../boot/base/runningScene.ts';
import { ONE_DAY } from '../engine/util/intervals.ts';
import { Aims } from '../features/hud/Aims.ts';
import { FORCES, type ForceConfig } from '../features/hud/forces/forcesTable.ts';
import type { Step } from '../framework/core/ActionPlayer.ts';
import { missionTypes } from '../framework/core/missionTypes.ts';
import { gotoMainScene } from '../framework/core/Scenes.ts';
import { ImageFont } from '../framework/ui/text/ImageFont.ts';
import { Spine } from '../framework/ui/views/Spine.ts';
import { TooltipManager } from '../framework/ui/views/TooltipManager.ts';
import type { Level } from '../levels/Level.ts';
import { Placements } from '../levels/placements/Placements.ts';
import { mirvane } from '../mirvane.ts';
import { LevelGame, type LevelGameOptions } from './game/LevelGame.ts';
import type { Match3Game } from './game/LevelGameParts.ts';
import { LevelScene } from './game/LevelScene.ts';
import { LEVEL_FORCES } from './levelForces.ts';
import { listLevelPlacements } from './levelPlacements.ts';
import { AllDoneWindow } from './way/AllDoneWindow.ts';
import { DailyLevel } from './way/DailyLevel.ts';
import { offerDailyLevel } from './way/dailyLevelFeature.ts';
import { levelPlot } from './way/levelPlot.ts';
import { MainScene } from './way/MainScene.ts';

/** The scene around the levels. */
class Home extends MainScene {
  override getBackgroundStyles(): undefined {}
}

/** Has no rules: the test plays it. */
class Field extends LevelGame {
  readonly parts = {
    match3: {
      addRandomCombo: () => 1,
      addRandomMulticolor: () => 1,
      getStars: () => 2,
      getScore: () => 500,
    } as Partial<Match3Game> as Match3Game,
  };
  override moves = 20;
  override beginMoves = 20;
}

class Play extends LevelScene<Field> {
  protected override openGame(level: Level, options: LevelGameOptions): Field {
    return new Field(level, options).begin();
  }

  override getBackgroundStyles(): undefined {}
}

const SKELETONS = {
  ads_bubble: ['ads_bubble_json'],
  lose_window: ['lose_json', 'heart_broken_json'],
  lantern: ['lantern_json', 'lantern_icon_json'],
  extra_prizes: ['shovel_json', 'star_json'],
  fireworks: ['fireworks_json'],
  exclamations: ['exclamations_json'],
  flying_ad: ['flying_ad_json'],
  guides: ['arrows'],
  magic_tournament: ['tournament_icon_json'],
  magictournamentguidewindow: ['guide_stages'],
  treasuresearch: ['holder', 'clouds', 'prize'],
};

let clock: TestClock;
let stage: Stage;

beforeEach(() => {
  vi.stubGlobal('location', { search: '', host: 'game.test' });
  // Pictures of letters and movements are not what is looked at.
  vi.spyOn(ImageFont.prototype, 'setString').mockImplementation(() => {});
  const skeletons = Spine.prototype as unknown as { reportMissing(): void };
  vi.spyOn(skeletons, 'reportMissing').mockImplementation(() => {});
  playLevels({ name: 'brastow' }, 12);
  clock = useTestClock();
  const fonts = mirvane.config.fonts.map(({ bundle }) => [bundle, []]);
  stage = showWindows({ ...Object.fromEntries(fonts), ...SKELETONS });
  provideEpisodes();
  mirvane.flags.noTransitionAnimation = true;
  mirvane.timeouts.start();
  Object.assign(mirvane, { aims: new Aims(), tooltipManager: new TooltipManager().start() });
  mirvane.offerManager.findOffer = () => undefined;
  for (const force of Object.values<ForceConfig>({ ...FORCES, ...LEVEL_FORCES }))
    mirvane.forces.saveForce(force.id);
  mirvane.mainScenes = { HoseScene: Home, SimpleMainScene: Home, GameScene: Play };
  mirvane.placements = new Placements(listLevelPlacements()).start();
});

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

/** What the player sees then: the window on top, or the scene. */
function wait(seconds = 8): string {
  passTime(clock, stage, seconds);
  return mirvane.windows.currentWindow()?.name ?? getRunningScene()!.constructor.name;
}

function go(action: Step): string {
  mirvane.meta.displayIfFree({ focus: 'test', action });
  return wait();
}

function press(text: string): string {
  pressButton(stage, text);
  return wait();
}

function close(): string {
  mirvane.windows.currentWindow()!.close();
  return wait();
}

const findGame = () => (getRunningScene() as Play).game;

function play(end: 'win' | 'lose'): string {
  findGame()[end]();
  return wait();
}

const wantToPlay: Step = (done) => mirvane.meta.wantsToPlay(done);

it('leads through a day', () => {
  offerDailyLevel(new DailyLevel({}));
  const { levelFeatures, lives, missionManager, user } = mirvane;
  const { dailyLevel } = levelFeatures!;
  const rivals = Array.from({ length: 30 }, (_, id) => ({ id: `rival${id}`, name: 'Somebody' }));
  mirvane.competitionPlayers.replacePlayers(rivals);
  user.episode = 2;
  expect([go(gotoMainScene), close(), close()]).toEqual([
    ...['MagicTournamentGuideWindow', 'treasuresearchwindow', 'Home'],
  ]);
  expect(missionManager.missions.map(({ name }) => name)).toEqual([
    'Lantern',
    'MagicTournament',
    'TreasureSearch',
  ]);

  expect([go(wantToPlay), press('Play')]).toEqual(['levelstartwindow', 'Play']);
  findGame().addClover(missionTypes.TYPE_COMBO, 7);
  expect([play('win'), close(), user.level]).toEqual(['victorywindow', 'levelstartwindow', 13]);

  // Lost, and the shop is closed again: a life that comes back is not spent before the player says so.
  press('Play');
  lives.setAmount(0);
  mirvane.levelDoors!.openLivesShop = () => void new AllDoneWindow().open();
  expect([play('lose'), press('TryAgain'), close()]).toEqual(['losewindow', 'alldonewindow', 'losewindow']);
  lives.give(1);
  expect([wait(), lives.amount, press('TryAgain'), close()]).toEqual([
    ...['losewindow', 1, 'levelstartwindow', 'Home'],
  ]);

  dailyLevel!.open();
  expect([wait(), press('Play'), play('win'), close()]).toEqual([
    ...['levelstartwindow', 'Play', 'victorywindow', 'Home'],
  ]);
  expect([dailyLevel!.isActive(), user.level, user.gold, lives.amount]).toEqual([false, 13, 420, 1]);
  expect(missionManager.missions.map(({ result, currency }) => currency ?? result)).toEqual([0, 7, 2]);
  clock.advance(ONE_DAY);
  expect(dailyLevel!.isActive()).toBe(true);
});

it('leads from duel to duel, each in a level of its own, until one is lost', () => {
  Object.assign(mirvane.config, { regime: 'knockout', meta: 'simple' });
  go(gotoMainScene);
  const duels = (['win', 'win', 'lose'] as const).map((end, index) => {
    if (!index) go(wantToPlay);
    press('Play');
    const { isLastRound, level } = findGame();
    return [level.levelNo, isLastRound, play(end), close()];
  });
  expect(duels).toEqual([
    [12, false, 'victorywindow', 'levelstartwindow'],
    [13, false, 'victorywindow', 'levelstartwindow'],
    [14, true, 'losewindow', 'Home'],
  ]);
  expect(mirvane.knockout).toBeUndefined();

  const said: unknown[] = [];
  const say = (what: string) => said.push(`${what}: ${mirvane.knockout?.outcome}`);
  levelPlot.windows = { knockoutVictory: () => say('victory') };
  const openPrizes = (done: () => void) => {
    say('prizes');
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
  expect([said, mirvane.knockout, getRunningScene()!.constructor]).toEqual([
    ...[['prizes: win', 'victory: win'], undefined, Home],
  ]);
  levelPlot.windows = {};
});

it('fits the window that it has when it has come near', () => {
  go(gotoMainScene);
  go(wantToPlay);
  press('Play');
  const level = getRunningScene() as Play;
  level.zoom(() => {});
  passTime(clock, stage, 0.3);
  level.scene.resizeScale = 0.5;
  wait(2);
  expect(level.scene.getScale()).toBe(0.5);
});

it('goes on beyond the last level, and every win counts', () => {
  const { user } = mirvane;
  Object.assign(user, { episode: 3, level: 0 });
  go(gotoMainScene);
  expect([close(), go(wantToPlay)]).toEqual(['Home', 'levelstartwindow']);
  const wins = [1, 2, 3].map(() => [press('Play'), play('win'), close(), user.progress]);
  expect(wins).toEqual([1, 2, 3].map((count) => ['Play', 'victorywindow', 'levelstartwindow', count]));
});
