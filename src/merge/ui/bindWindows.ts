import { WheelLotteryWindow } from '../energy/lottery/WheelLotteryWindow.ts';
import { SpecialEnergyOfferWindow } from '../energy/SpecialEnergyOfferWindow.ts';
import { BuyFogWindow } from '../fogs/BuyFogWindow.ts';
import type { Merge } from '../game/Merge.ts';
import { UnitsLibraryWindow } from '../library/UnitsLibraryWindow.ts';
import { BuyIngredientsWindow } from '../orders/BuyIngredientsWindow.ts';
import { OrdersWindow } from '../orders/OrdersWindow.ts';
import { FinishQuestWindow } from '../quests/FinishQuestWindow.ts';
import { StartQuestWindow } from '../quests/StartQuestWindow.ts';
import { SeasonWindow } from '../season/SeasonWindow.ts';
import { ConfirmMergeWindow } from './ConfirmMergeWindow.ts';
import { LevelUpWindow } from './LevelUpWindow.ts';
import { OpenChestWindow } from './OpenChestWindow.ts';
import { SpeedUpWindow } from './speedUp/SpeedUpWindow.ts';
import { WatchTellyWindow } from './WatchTellyWindow.ts';

/** From now on the game asks and tells the player in windows. */
export function bindWindows(game: Merge): void {
  const { gameLevel, level, specialEnergyOffer } = game;
  game.windows = {
    openBuyFog: (block) => void new BuyFogWindow(block).open(),
    openBuyIngredients: (missing) => void new BuyIngredientsWindow(game, missing).open(),
    openChest: (chest) => void new OpenChestWindow(chest).open(),
    openConfirmMerge: (...question) => void new ConfirmMergeWindow(...question).open(),
    openEnergyLottery: () => void new WheelLotteryWindow(game.energyLottery!).open(),
    openFinishQuest: (...quest) => void new FinishQuestWindow(...quest).open(),
    openLevelUp: () => void new LevelUpWindow(gameLevel, level.hash).open(),
    openOrders: (maker) => void new OrdersWindow(game, maker).open(),
    openSeason: () => void new SeasonWindow(game.season!).open(),
    openSpecialEnergyOffer: () => void new SpecialEnergyOfferWindow(specialEnergyOffer).open(),
    openSpeedUp: (worker) => void new SpeedUpWindow(worker).open(),
    openStartQuest: (quests) => void new StartQuestWindow(game, quests).open(),
    openUnitsLibrary: (unit) => void new UnitsLibraryWindow(unit).open(),
    openWatchTelly: (telly) => void new WatchTellyWindow(telly).open(),
  };
}
