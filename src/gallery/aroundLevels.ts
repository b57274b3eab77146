/*
 * Shows the toolbar and the side bar of a game with levels on the gallery's stage. The build first
 * changes what is shared through mirvane, such as the player, the game type, the windows and the
 * features, then creates new bars and shows their views. A cleaner on the stage puts the saved
 * values back, so that other pages find their own bars again.
 */
import { host } from '../engine/host.ts';
import { ONE_DAY } from '../engine/util/intervals.ts';
import { SideBar } from '../features/hud/sideBar/SideBar.ts';
import { SideBarView } from '../features/hud/sideBar/SideBarView.ts';
import { Toolbar } from '../features/hud/toolbar/Toolbar.ts';
import { ToolbarView } from '../features/hud/toolbar/ToolbarView.ts';
import { installLevelBars } from '../levelgames/bars/installLevelBars.ts';
import type { LevelFeature } from '../levelgames/bars/levelIcons.ts';
import { installLevelGameStyles } from '../levelgames/styles.ts';
import { DailyLevel } from '../levelgames/way/DailyLevel.ts';
import { DailyLevelWindow } from '../levelgames/way/DailyLevelWindow.ts';
import { MiniGame } from '../levelgames/way/MiniGame.ts';
import { type PlacementWindow, placementWindows } from '../levels/placements/placementWindows.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';

const WINDOWS: readonly PlacementWindow[] = ['FriendRequestsWindow', 'LeadersWindow'];
const open = () => {};
const isActive = () => true;

const features: Record<string, LevelFeature> = {
  starChest: { isActive, getTitle: () => '12/20', open },
  heroes: { isActive, available: { level: 20 }, open },
  piggyBank: { isActive, getTimeLeft: () => 754_000, open },
  dailyCup: { isActive, getTimeLeft: () => 0, open },
};

/** The bars of games with levels. Their pictures come with such a game. */
export const section: GallerySection = {
  name: 'around-levels',
  build(stage) {
    const { config, toolbar, sideBar, user } = mirvane;
    // Must be read before the next line overwrites them; the cleaner closes over these old values.
    const { episode, registered } = user;
    Object.assign(user, { episode: 3, registered: host.now() - ONE_DAY });
    const { type } = config;
    config.type = 'match3';
    for (const name of WINDOWS) placementWindows[name] = { open };
    installLevelGameStyles();
    installLevelBars();
    const bonus = new MiniGame(true, { MiniGame: [{ gold: 20 }, { gold: 10, coins: 30 }] }).start();
    // Looks the toolbar up when the listener fires. A reference taken now would reset the old
    // toolbar, as mirvane gets a new one further down.
    bonus.changeLockedListener = () => mirvane.toolbar.resetByType('bonus');
    mirvane.periodicBonus = bonus;
    const dailyLevel = new DailyLevel({});
    mirvane.levelFeatures = {
      ...features,
      dailyLevel: { isActive, hasNews: () => true, open: () => void new DailyLevelWindow(dailyLevel).open() },
    };
    // Comes after the type, styles, bonus and features are set, so the new bars can find them, and
    // before the views that are to show these bars.
    mirvane.toolbar = new Toolbar();
    mirvane.sideBar = new SideBar();
    ToolbarView.create().show(stage);
    SideBarView.create().show(stage);
    // What existed before gets its old value back, while the window entries are deleted and the
    // features and the bonus become undefined.
    stage.addCleaner(() => {
      for (const name of WINDOWS) delete placementWindows[name];
      config.type = type;
      Object.assign(user, { episode, registered });
      Object.assign(mirvane, { toolbar, sideBar, levelFeatures: undefined, periodicBonus: undefined });
    });
  },
};
