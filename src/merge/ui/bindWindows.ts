/*
 * Gives the game its set of functions for opening windows, so that game code can ask for one
 * without importing its class. Each function goes through a loader around a dynamic import and, in
 * the callback, takes the class out of the module, builds the window and opens it. Since the
 * window may appear only after its script has arrived, callers must not expect it to be open on
 * return. Opening a chest can do without its window: if the script is absent and the network is
 * cut off, the chest is unpacked at once.
 */
import { late } from '../../boot/resources/lateScripts.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';

/**
 * The import stands inside an arrow function, so it runs when the loader calls it and not when
 * this module is evaluated. A static import of the same window elsewhere would pull it into the
 * early code again.
 */
const guests = late(() => import('../customers/CustomersWindow.ts'));
const fogs = late(() => import('../fogs/BuyFogWindow.ts'));
const ingredients = late(() => import('../orders/BuyIngredientsWindow.ts'));
const orders = late(() => import('../orders/OrdersWindow.ts'));
const reachedQuest = late(() => import('../quests/FinishQuestWindow.ts'));
const quests = late(() => import('../quests/StartQuestWindow.ts'));
const mergeQuestion = late(() => import('./ConfirmMergeWindow.ts'));
const levelUp = late(() => import('./LevelUpWindow.ts'));
const chests = late(() => import('./OpenChestWindow.ts'));
const lottery = late(() => import('../energy/lottery/WheelLotteryWindow.ts'));
const landmarkChoice = late(() => import('../landmarks/LandMarkWindow.ts'));
const collection = late(() => import('../season/SeasonWindow.ts'));
const energyOffer = late(() => import('../energy/SpecialEnergyOfferWindow.ts'));
const tanks = late(() => import('./RefillTankWindow.ts'));
const speedUp = late(() => import('./speedUp/SpeedUpWindow.ts'));
const library = late(() => import('../library/UnitsLibraryWindow.ts'));
const watching = late(() => import('./WatchTellyWindow.ts'));

/** From now on the game asks and tells the player in windows. */
export function bindWindows(game: Merge): void {
  // These three are taken once, at binding, so they must already be set on the game, and a later
  // reassignment there would not be noticed. Other parts, such as the season and the landmarks,
  // are read from the game at opening.
  const { gameLevel, level, specialEnergyOffer } = game;
  // Replaces the whole object, so whoever kept a reference to the former one goes on using that.
  game.windows = {
    openBuyFog: (block) => fogs(({ BuyFogWindow }) => new BuyFogWindow(block).open()),
    openBuyIngredients: (missing) =>
      ingredients(({ BuyIngredientsWindow }) => new BuyIngredientsWindow(game, missing).open()),
    // Without a network nobody can ask first.
    openChest: (chest) =>
      chests.areThere() || !mirvane.bundleLoader.isCutOff
        ? chests(({ OpenChestWindow }) => new OpenChestWindow(chest).open())
        : chest.unpack(),
    // The arguments pass through untouched, so their order is that of the window's constructor.
    openConfirmMerge: (...question) =>
      mergeQuestion(({ ConfirmMergeWindow }) => new ConfirmMergeWindow(...question).open()),
    openCustomers: (customer) => guests(({ CustomersWindow }) => new CustomersWindow(game, customer).open()),
    // The lottery is read only when the window is built. It may be unset at binding but must exist
    // by then.
    openEnergyLottery: () =>
      lottery(({ WheelLotteryWindow }) => new WheelLotteryWindow(game.energyLottery!).open()),
    openFinishQuest: (...quest) =>
      reachedQuest(({ FinishQuestWindow }) => new FinishQuestWindow(...quest).open()),
    openLandmark: (landmark) =>
      landmarkChoice(({ LandMarkWindow }) => new LandMarkWindow(game.landmarks, landmark).open()),
    // The hash is read in the callback, so it is the one that holds when the window is built, not
    // when it was asked for.
    openLevelUp: () => levelUp(({ LevelUpWindow }) => new LevelUpWindow(gameLevel, level.hash).open()),
    openOrders: (maker) => orders(({ OrdersWindow }) => new OrdersWindow(game, maker).open()),
    openRefillTank: (tank) => tanks(({ RefillTankWindow }) => new RefillTankWindow(tank).open()),
    // The same rule as for the lottery: no season is needed at binding, but one must be there when
    // this opens.
    openSeason: () => collection(({ SeasonWindow }) => new SeasonWindow(game.season!).open()),
    openSpecialEnergyOffer: () =>
      energyOffer(({ SpecialEnergyOfferWindow }) => new SpecialEnergyOfferWindow(specialEnergyOffer).open()),
    openSpeedUp: (worker) => speedUp(({ SpeedUpWindow }) => new SpeedUpWindow(worker).open()),
    openStartQuest: (started) => quests(({ StartQuestWindow }) => new StartQuestWindow(game, started).open()),
    openUnitsLibrary: (unit) => library(({ UnitsLibraryWindow }) => new UnitsLibraryWindow(unit).open()),
    openWatchTelly: (telly) => watching(({ WatchTellyWindow }) => new WatchTellyWindow(telly).open()),
  };
}
