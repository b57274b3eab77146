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
  const { energyLottery, gameLevel, level, season } = game;
  if (season) season.openWindow = () => void new SeasonWindow(season).open();
  game.openBuyFogWindow = (block) => void new BuyFogWindow(block).open();
  game.openLevelUpWindow = () => void new LevelUpWindow(gameLevel, level.hash).open();
  game.openConfirmMergeWindow = (...question) => void new ConfirmMergeWindow(...question).open();
  game.openSpeedUpWindow = (worker) => void new SpeedUpWindow(worker).open();
  game.openOrdersWindow = (maker) => void new OrdersWindow(game, maker).open();
  game.openBuyIngredientsWindow = (missing) => void new BuyIngredientsWindow(game, missing).open();
  game.openUnitsLibraryWindow = (unit) => void new UnitsLibraryWindow(unit).open();
  game.openStartQuestWindow = (quests) => void new StartQuestWindow(game, quests).open();
  game.openFinishQuestWindow = (...quest) => void new FinishQuestWindow(...quest).open();
  game.openSpecialEnergyOfferWindow = () => void new SpecialEnergyOfferWindow(game.specialEnergyOffer).open();
  if (energyLottery) energyLottery.openWindow = () => void new WheelLotteryWindow(energyLottery).open();
  game.openChestWindow = (chest) => void new OpenChestWindow(chest).open();
  game.openWatchTellyWindow = (telly) => void new WatchTellyWindow(telly).open();
}
