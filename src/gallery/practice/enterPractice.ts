import { bundles } from '../../boot/resources/bundles.ts';
import { host } from '../../engine/host.ts';
import { loader } from '../../engine/Loader.ts';
import { ONE_DAY } from '../../engine/util/intervals.ts';
import { installSceneBars } from '../../features/hud/installSceneBars.ts';
import { Plot } from '../../features/hud/Plot.ts';
import { Missions } from '../../features/missions/Missions.ts';
import { type Dictionary, Messages } from '../../framework/core/Messages.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { RewardsConfig } from '../../framework/rewards/RewardsConfig.ts';
import { installPlacementWindows } from '../../installPlacementWindows.ts';
import { installLevelBars } from '../../levelgames/bars/installLevelBars.ts';
import { stopCups } from '../../levelgames/cups/createCups.ts';
import { DailyCupScene } from '../../levelgames/cups/DailyCupScene.ts';
import { installLevelGames } from '../../levelgames/installLevelGames.ts';
import { levelMissions } from '../../levelgames/levelMissions.ts';
import { listLevelPlacements } from '../../levelgames/levelPlacements.ts';
import { installLevelTasks } from '../../levelgames/tasks/levelTasks.ts';
import { Placements } from '../../levels/placements/Placements.ts';
import { mirvane } from '../../mirvane.ts';
import { services } from '../../services.ts';
import { createGlobalObjects } from '../../start/createGlobalObjects.ts';
import { useSampleAdverts } from '../adverts.ts';
import { useMarket } from '../levelShops.ts';
import { loadBundles } from '../loadBundles.ts';
import { PracticeHome } from './PracticeHome.ts';
import { PracticeScene } from './PracticeScene.ts';
import type { PracticeType } from './practiceTypes.ts';

const LEVELS = 15;

/** What is beside the levels, and who plays them. */
export interface PracticeExtras {
  /** Where the player's records lie. */
  records?: string;
  /** The numbered ones. */
  episodes?: number;
  /** By their names. */
  ownEpisodes?: readonly string[];
  /** Of a new player. */
  start?: object;
  /** What is around the levels. */
  meta?: string;
  /** Adverts are used up, and something is sold in their place. */
  isMarket?: boolean;
}

const USUAL = {
  ...{ records: 'practice', episodes: 3, ownEpisodes: [] },
  /** Every booster is open from there on, and the first episodes lie behind. */
  start: { episode: 1, level: 8 },
  meta: 'hose',
};

/** What knows the player. Here he is another one than in the rest of the gallery. */
const OF_PLAYER: readonly string[] = [
  ...['user', 'unlimitedLives', 'livesBySlots', 'lives', 'dailyTasks', 'forces', 'adsLimits'],
  ...['toolbar', 'sideBar', 'menuBar', 'offerManager', 'missionManager', 'virtualProducts'],
];

const COUNTERS = ['GoldItem', 'LivesItem'];

/** What leads from level to level, and missions. Offers and prompts would only come between. */
const PLACEMENTS: readonly string[] = [
  ...['displaySceneIntro', 'playChangeOutcome', 'animatePassLevel', 'dailyCupReward', 'sideBarForce'],
  ...['missionFinished', 'missionManagerProcess', 'missionStartWindow', 'flyingAd'],
  ...['displayPassWindow', 'unlimitedLivesStart', 'levelPlotDue'],
  ...['wardrobeItemReceived', 'bonusWorldReward', 'bonusWorldProgress', 'bonusWorldFinished'],
];

function useRecords(prefix: string): void {
  DataLoader.flushAll();
  DataLoader.getLocalStoragePrefix = () => prefix;
  DataLoader.init();
}

function renewPlayer(): void {
  createGlobalObjects(services.filter((row) => 'name' in row && OF_PLAYER.includes(row.name)));
  mirvane.offerManager.initialize();
}

/** Levels without any content, some of them hard. Answers how the island's board comes back. */
function provideLevels(episodes: number, own: readonly string[]): () => void {
  const numbers = Array.from({ length: episodes }, (_, number) => String(number));
  const names = [...numbers, ...own, 'coming_soon'].map((name) => `episode_${name}`);
  const before = names.map((name) => [name, bundles[name]] as const);
  const levels = 'practice/levels';
  loader.put(
    levels,
    Array.from({ length: LEVELS }, () => ({})),
  );
  for (const name of names)
    bundles[name] = {
      ...{ urls: {}, frames: {}, jsons: { levels }, levelsAmount: LEVELS },
      ...{ hard: [4, 9, 14], tricky: [6, 11] },
    };
  bundles.episode_coming_soon!.jsons = {};
  mirvane.episodes.reset();
  return () => {
    // A level that was left just now is released later.
    for (const [name, bundle] of before) bundles[name] = bundle ?? { urls: {}, frames: {}, jsons: {} };
    mirvane.episodes.reset();
  };
}

/** What every level shows, and its texts. */
export async function loadLevelPlay(): Promise<void> {
  await loadBundles(['game', 'level_game']);
  const texts = loader.get<Dictionary>(bundles.level_game!.jsons.texts_json!)!;
  for (const [key, text] of Object.entries(texts)) Messages.dictionary!.set(key, text);
}

/** What another game of the family has otherwise. */
const pick = ({ type, meta, name, prefix, subtype, products }: typeof mirvane.config) => ({
  ...{ type, meta, name, prefix, subtype, products },
});

/** From now on the gallery is a game with levels of this type. Answers how it becomes the merge game again. */
export async function enterPractice(
  { type, name = 'zelvora', subtype }: PracticeType,
  extras: PracticeExtras = {},
): Promise<() => void> {
  const { records, episodes, ownEpisodes, start, meta, isMarket } = { ...USUAL, ...extras };
  const { config, flags, missions, placements, skins } = mirvane;
  const { active } = skins;
  const before = pick(config);
  const rewards = { ...RewardsConfig };
  const { noTransitionAnimation } = flags;
  await loadLevelPlay();
  // Levels that were begun lie among the player's other records.
  Object.assign(config, { type, name, subtype, meta, prefix: records });
  flags.noTransitionAnimation = true;
  const returnBoard = provideLevels(episodes, ownEpisodes);
  useRecords(records);
  mirvane.missions = new Missions(levelMissions);
  installLevelBars();
  installLevelTasks();
  renewPlayer();
  const { user, menuBar, missionManager } = mirvane;
  Object.assign(menuBar, { items: menuBar.items.filter(({ config }) => COUNTERS.includes(config.name)) });
  if (user.isNewUser) {
    // He began yesterday.
    Object.assign(user, { gold: 1000, registered: host.now() - ONE_DAY, ...start });
    user.league = user.calcLeague();
    user.save();
  }
  if (!missionManager.findByType(missionTypes.TYPE_LANTERN)) missionManager.add(missionTypes.TYPE_LANTERN);
  const { adsLimits } = mirvane;
  const ends = [useSampleAdverts('ready')];
  // What can be had for them is up to the game.
  mirvane.adsLimits = adsLimits;
  if (isMarket) {
    const { gold } = user;
    useMarket({ addCleaner: (end) => void ends.push(end) }, {});
    ends.push(useSampleAdverts('limited'));
    user.gold = gold;
  }
  installSceneBars();
  installPlacementWindows();
  installLevelGames();
  mirvane.mainScenes = {
    HoseScene: PracticeHome,
    SimpleMainScene: PracticeHome,
    GameScene: PracticeScene,
    DailyCupScene,
  };
  const wanted = Object.entries(listLevelPlacements()).filter(([name]) => PLACEMENTS.includes(name));
  mirvane.placements = new Placements(Object.fromEntries(wanted)).start();
  return () => {
    mirvane.scenes.stopGame();
    stopCups();
    for (const end of ends.reverse()) end();
    PracticeHome.doors = [];
    Object.assign(config, before);
    Object.assign(RewardsConfig, rewards);
    skins.active = active;
    flags.noTransitionAnimation = noTransitionAnimation;
    returnBoard();
    useRecords('gallery');
    Object.assign(mirvane, { missions, placements, levelDoors: undefined, boosters: undefined });
    Object.assign(mirvane, { exclamation: undefined, gameMessage: undefined, flyingAd: undefined });
    mirvane.meta.removeControl('flyingAd');
    Plot.ofLevels = undefined;
    renewPlayer();
  };
}
