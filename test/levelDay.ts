/*
 * Lets a test live through a player's day around the levels, from window to scene and back.
 * `startLevelDay` adds a clock, a stage and test scenes to services that `startLevels` has set up
 * before, and returns a `LevelDay`. Its `go`, `press`, `close` and `play` each do one thing, let
 * time pass through `wait` and answer with the name of what is on top then, so a test reads as a
 * chain of actions and names.
 */
import { vi } from 'vitest';
import { getRunningScene } from '../src/boot/base/runningScene.ts';
import { Aims } from '../src/features/hud/Aims.ts';
import { FORCES, type ForceConfig } from '../src/features/hud/forces/forcesTable.ts';
import type { Step } from '../src/framework/core/ActionPlayer.ts';
import { ImageFont } from '../src/framework/ui/text/ImageFont.ts';
import { Spine } from '../src/framework/ui/views/Spine.ts';
import { TooltipManager } from '../src/framework/ui/views/TooltipManager.ts';
import { LevelGame, type LevelGameOptions } from '../src/levelgames/game/LevelGame.ts';
import type { Match3Game } from '../src/levelgames/game/LevelGameParts.ts';
import { LevelScene } from '../src/levelgames/game/LevelScene.ts';
import { LEVEL_FORCES } from '../src/levelgames/levelForces.ts';
import { listLevelPlacements } from '../src/levelgames/levelPlacements.ts';
import { MainScene } from '../src/levelgames/way/MainScene.ts';
import type { Level } from '../src/levels/Level.ts';
import { Placements } from '../src/levels/placements/Placements.ts';
import { mirvane } from '../src/mirvane.ts';
import { type TestClock, useTestClock } from './clock.ts';
import { provideEpisodes } from './levels.ts';
import type { Stage } from './stage.ts';
import { passTime, pressButton, showWindows } from './windows.ts';

/** The scene around the levels. */
export class Home extends MainScene {
  override getBackgroundStyles(): undefined {}
}

/** Has no rules: the test plays it. */
export class Field extends LevelGame {
  /**
   * Stands in for the match-3 part with fixed answers: a game ends with 2 stars and a score of
   * 500, whatever was done in it.
   */
  readonly parts = {
    match3: {
      addRandomCombo: () => 1,
      addRandomMulticolor: () => 1,
      getStars: () => 2,
      getScore: () => 500,
    } as Partial<Match3Game> as Match3Game,
  };
  /**
   * Field values are set after the constructor of `LevelGame` has run, so these 20 moves replace
   * whatever it took from the level, and they are in place before `begin`.
   */
  override moves = 20;
  override beginMoves = 20;
}

export class Play extends LevelScene<Field> {
  protected override openGame(level: Level, options: LevelGameOptions): Field {
    return new Field(level, options).begin();
  }

  override getBackgroundStyles(): undefined {}
}

/**
 * By bundle, the names that `showWindows` is given besides the fonts. A window that shows another
 * skeleton needs its entry here.
 */
const SKELETONS = {
  ads_bubble: ['ads_bubble_json'],
  lose_window: ['lose_json', 'heart_broken_json'],
  lantern: ['lantern_json', 'lantern_icon_json'],
  extra_prizes: ['shovel_json', 'star_json'],
  fireworks: ['fireworks_json'],
  exclamations: ['exclamations_json'],
  flying_ad: ['flying_ad_json'],
  guides: ['arrows'],
  magic_tournament: ['tournament_icon_json', 'json'],
  magictournamentguidewindow: ['guide_stages'],
  main: ['wait_json', 'reward_shine_json'],
  stickers_collection: ['light', 'book'],
  treasuresearch: ['holder', 'clouds', 'prize'],
};

/** What a player does, and what he sees then: the window on top, or the scene. */
export class LevelDay {
  constructor(
    readonly clock: TestClock,
    readonly stage: Stage,
  ) {}

  /**
   * A window hides the scene: as long as one is open, its name is the answer. Otherwise it is the
   * class name of the running scene, such as `Home` or `Play`, so renaming these classes changes
   * what tests see.
   */
  wait(seconds = 8): string {
    passTime(this.clock, this.stage, seconds);
    return mirvane.windows.currentWindow()?.name ?? getRunningScene()!.constructor.name;
  }

  /**
   * The action goes through `displayIfFree`, as a step that competes with whatever else wants to
   * be shown.
   */
  go(action: Step): string {
    mirvane.meta.displayIfFree({ focus: 'test', action });
    return this.wait();
  }

  press(text: string): string {
    pressButton(this.stage, text);
    return this.wait();
  }

  close(): string {
    // Fails if no window is open.
    mirvane.windows.currentWindow()!.close();
    return this.wait();
  }

  findGame(): Field {
    // The cast checks nothing: call this only while `Play` is the running scene.
    return (getRunningScene() as Play).game;
  }

  play(end: 'win' | 'lose'): string {
    // Ends the level at once by the game's own `win` or `lose`, without a single move.
    this.findGame()[end]();
    return this.wait();
  }
}

/**
 * To be handed to `go`, as the player's wish for the next level.
 */
export const wantToPlay: Step = (done) => mirvane.meta.wantsToPlay(done);

/** A game of levels from these parts alone, whose player and records are there. */
export function startLevelDay(): LevelDay {
  vi.stubGlobal('location', { search: '', host: 'game.test' });
  // Pictures of letters and movements are not what is looked at.
  vi.spyOn(ImageFont.prototype, 'setString').mockImplementation(() => {});
  // Spied on at the prototype, so it holds for all skeletons, also those made later, until the
  // mocks are restored.
  const skeletons = Spine.prototype as unknown as { reportMissing(): void };
  vi.spyOn(skeletons, 'reportMissing').mockImplementation(() => {});
  const clock = useTestClock();
  // Every font bundle gets an empty list; an entry of `SKELETONS` with the same name would win.
  const fonts = mirvane.config.fonts.map(({ bundle }) => [bundle, []]);
  const stage = showWindows({ ...Object.fromEntries(fonts), ...SKELETONS });
  provideEpisodes();
  mirvane.flags.noTransitionAnimation = true;
  // `startLevels` makes the timeouts but does not start them.
  mirvane.timeouts.start();
  Object.assign(mirvane, { aims: new Aims(), tooltipManager: new TooltipManager().start() });
  mirvane.offerManager.findOffer = () => undefined;
  for (const force of Object.values<ForceConfig>({ ...FORCES, ...LEVEL_FORCES }))
    mirvane.forces.saveForce(force.id);
  // Both kinds of main scene lead to `Home`, so a test need not care which one the game's `meta`
  // asks for.
  mirvane.mainScenes = { HoseScene: Home, SimpleMainScene: Home, GameScene: Play };
  // Takes the place of the empty table from `startLevels`, so that the windows around levels have
  // their placements.
  mirvane.placements = new Placements(listLevelPlacements()).start();
  return new LevelDay(clock, stage);
}
