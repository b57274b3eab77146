/*
 * Sets up a game with levels but without their content, so that progress, missions and windows can
 * be tried without playing. `startLevels` builds the services on the records in the page's
 * storage, and `playLevels` does the same on a fresh storage with a still clock. `TestLevel` is a
 * game that can then be opened on the level where the player stands, which `findLevel` looks up
 * from `mirvane.user`.
 */
import './styles.ts';
import { bundles } from '../src/boot/resources/bundles.ts';
import { loader } from '../src/engine/Loader.ts';
import { CompetitionStatistics } from '../src/features/missions/competition/CompetitionStatistics.ts';
import { Metha } from '../src/framework/core/Metha.ts';
import { missionTypes } from '../src/framework/core/missionTypes.ts';
import { DataLoader } from '../src/framework/core/storage/DataLoader.ts';
import { Timeouts } from '../src/framework/ui/time/Timeouts.ts';
import { LevelGame, type LevelGameOptions } from '../src/levelgames/game/LevelGame.ts';
import type { LevelGameParts } from '../src/levelgames/game/LevelGameParts.ts';
import { installLevelGames } from '../src/levelgames/installLevelGames.ts';
import { levelMissions } from '../src/levelgames/levelMissions.ts';
import { Episode } from '../src/levels/Episode.ts';
import { Episodes } from '../src/levels/Episodes.ts';
import type { Level } from '../src/levels/Level.ts';
import { Placements } from '../src/levels/placements/Placements.ts';
import { User } from '../src/levels/User.ts';
import { Lives } from '../src/merge/energy/Lives.ts';
import { type Mirvane, mirvane } from '../src/mirvane.ts';
import { useTestClock } from './clock.ts';
import { startMissions } from './missions.ts';
import { type PageStorage, usePageStorage } from './pageStorage.ts';
import { useServices } from './services.ts';

const EPISODES = 3;
const LEVELS = 15;

/** Levels without content. */
export function provideEpisodes(): void {
  // All 15 entries are one and the same empty object, so a test that writes into one level changes
  // all of them.
  loader.put('levels', Array(LEVELS).fill({}));
  // Makes `episode_0` to `episode_2` and `episode_daily_levels`, all of which share the one list
  // stored as 'levels'.
  for (const name of [...Array(EPISODES).keys(), 'daily_levels'])
    bundles[`episode_${name}`] = {
      ...{ urls: {}, frames: {}, jsons: { levels: 'levels' }, levelsAmount: LEVELS },
    };
}

/** The player of a game with levels, as his records say. Whoever begins stands on a level of the second episode. */
export function startLevels(config: Partial<Mirvane['config']> = {}, level = 8): void {
  useServices('ravave', { meta: new Metha(), timeouts: new Timeouts(), placements: new Placements({}) });
  DataLoader.init();
  // Asked after `init` and before the player is made and saved, for from then on there would be
  // records. User, lives and starting values depend on this answer.
  const isNew = !DataLoader.haveSavedData();
  // What the caller gives comes last and wins, so `{ lives: false }` switches lives off.
  Object.assign(mirvane.config, { type: 'match3', meta: 'hose', lives: true }, config);
  Object.assign(mirvane, {
    audio: { playSound() {}, stopSound() {}, fadeOut() {}, fadeIn() {}, insertDisk() {} },
    notification: { create() {} },
    settings: { language: 'en' },
    gameModes: {},
    competitionStatistics: new CompetitionStatistics(),
    bundleLoader: { clearUnusedResources() {}, isLoaded: () => true },
    families: { listExpeditionCodes: () => [], codes: [] },
    rewardedAdsManager: { isAvailable: () => false, on() {}, showInterstitial() {} },
  });
  provideEpisodes();
  mirvane.episodes = new Episodes();
  mirvane.user = new User(isNew).start();
  // Episodes count from 0, so 1 is the second. A player with records keeps his place and gold, and
  // `level` has no effect on him.
  if (isNew) Object.assign(mirvane.user, { episode: 1, level, gold: 400 }).save();
  mirvane.lives = Lives.create(isNew, '');
  const missions = startMissions(levelMissions);
  // Added only if the records brought none, so a second start does not add another lantern.
  if (!missions.findByType(missionTypes.TYPE_LANTERN)) missions.add(missionTypes.TYPE_LANTERN);
  installLevelGames();
  mirvane.meta.focus = false;
}

/** A new player, whose records lie in the storage that is answered. */
export function playLevels(config?: Partial<Mirvane['config']>, level?: number): PageStorage {
  // The order matters: `flushAll` still works on the storage of before, and `startLevels` must
  // find the new, empty one to see a new player. To start again on the same records, call
  // `startLevels` alone.
  useTestClock();
  DataLoader.flushAll();
  const storage = usePageStorage();
  startLevels(config, level);
  return storage;
}

/**
 * Reads the player at each call, so the answer moves on with his progress.
 */
export const findLevel = (): Level => new Episode(mirvane.user.episode).getLevel(mirvane.user.level)!;

/** Has no rules: the test plays it. */
export class TestLevel extends LevelGame {
  override moves = 20;
  override beginMoves = 20;

  /**
   * `parts` is set only after `super` returns, so the constructor of `LevelGame` cannot see it
   * yet. The default `level` is looked up at each construction and needs a player.
   */
  constructor(
    readonly parts: LevelGameParts = {},
    options: LevelGameOptions = {},
    level = findLevel(),
  ) {
    super(level, options);
  }
}
