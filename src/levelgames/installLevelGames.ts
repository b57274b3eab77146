/*
 * Assembles the level part of the game at start: it creates boosters, messages, cups, the daily
 * level and the periodic bonus, and hangs them on the shared mirvane object or on hooks of general
 * classes such as Plot and Actor. Much of it works by side effect, and later steps find services
 * through mirvane, so the order of the calls matters.
 */
import { SKINS } from '../expeditions/skins.ts';
import { Plot } from '../features/hud/Plot.ts';
import { Table } from '../features/hud/tables/Table.ts';
import { RewardsConfig } from '../framework/rewards/RewardsConfig.ts';
import { Actor } from '../framework/ui/Actor.ts';
import { placementWindows } from '../levels/placements/placementWindows.ts';
import { mirvane } from '../mirvane.ts';
import { getConfigByEpisode } from './bonusworld/BonusWorldConfig.ts';
import { Boosters } from './boosters/Boosters.ts';
import { createCups } from './cups/createCups.ts';
import { LevelStake } from './game/LevelStake.ts';
import { createMissionUploads } from './game/missionUploads.ts';
import { LeadersWindow } from './leagues/LeadersWindow.ts';
import { levelDoors } from './levelDoors.ts';
import { installLevelPrizes } from './levelPrizes.ts';
import { installLevelRewardTypes } from './levelRewardTypes.ts';
import { Exclamation } from './messages/Exclamation.ts';
import { GameMessage } from './messages/GameMessage.ts';
import { FlyingAd } from './offers/FlyingAd.ts';
import { seasonSkins } from './seasons/seasonSkins.ts';
import { installLevelGameStyles } from './styles.ts';
import { DailyLevel } from './way/DailyLevel.ts';
import { offerDailyLevel } from './way/dailyLevelFeature.ts';
import { levelPlot } from './way/levelPlot.ts';
import { MethaHelper } from './way/MethaHelper.ts';
import { MiniGame } from './way/MiniGame.ts';

/** What a game with levels has besides the services of every game. Its type and the player are known by then. */
export function installLevelGames(): void {
  installLevelGameStyles();
  Plot.ofLevels = levelPlot;
  MethaHelper.prepare();
  installLevelRewardTypes();
  installLevelPrizes();
  // This game keeps the look of its islands.
  if (mirvane.config.name !== 'zelvora') Object.assign(SKINS, seasonSkins);
  const boosters = new Boosters();
  Object.assign(mirvane, {
    ...{ boosters, levelDoors },
    exclamation: new Exclamation(),
    gameMessage: new GameMessage(),
    bonusWorlds: { getConfigByEpisode },
  });
  boosters.start(mirvane.user.isNewUser);
  // Needs mirvane.boosters in place, since returning a forgotten stake adds its boosters there;
  // gold goes back through mirvane.user.
  LevelStake.returnForgotten();
  mirvane.flyingAd = new FlyingAd({ kind: 'main' }).start();
  mirvane.leagueLeadersTable = new Table();
  placementWindows.LeadersWindow = { open: () => new LeadersWindow().open() };
  // The factory runs once, so all callers share one timer: the first change during a level starts
  // the minute, and later changes go out with it.
  mirvane.missionManager.addUpdateTask = createMissionUploads();
  createCups();
  offerDailyLevel(new DailyLevel());
  const bonus = new MiniGame(mirvane.user.isNewUser, RewardsConfig).start();
  // The toolbar is looked up only when the listener is called, not while the bonus is set up.
  bonus.changeLockedListener = () => mirvane.toolbar.resetByType('bonus');
  mirvane.periodicBonus = bonus;
  Actor.countBoosters = () => boosters.listBoosters().length;
}
