/*
 * Gathers the sections of the gallery's modules into one flat array, and does no drawing of its
 * own. Modules with a single section mostly export it under the same name, so each gets an alias
 * here to keep the names apart. Modules with several export a list, which is spread into the
 * array. Loading this module loads all the others, but a stage is touched only when somebody calls
 * the build method of a section.
 */
import { accountSections } from './account.ts';
import { section as aroundBoard } from './aroundBoard.ts';
import { section as aroundLevels } from './aroundLevels.ts';
import { section as atlas } from './atlas.ts';
import { section as avatars } from './avatars.ts';
import { section as bars } from './bars.ts';
import { besideSections } from './beside/sections.ts';
import { boardSections } from './board.ts';
import { buttonSections } from './buttons.ts';
import { clanSections } from './clans.ts';
import { commonWindowSections } from './commonWindows.ts';
import { cupSections } from './cups/sections.ts';
import { section as effects } from './effects.ts';
import { section as flights } from './flights.ts';
import { fogSections } from './fog.ts';
import { section as friends } from './friends.ts';
import type { GallerySection } from './GallerySection.ts';
import { section as gitButtons } from './git.ts';
import { guestSections } from './guests.ts';
import { helpDeskSections } from './helpDesk.ts';
import { section as input } from './input.ts';
import { abroadSections, coasts, section as island, moments, wholeIsland } from './island.ts';
import { landmarkSections } from './landmarks.ts';
import { section as lessons } from './lessons.ts';
import { section as levelGames } from './levelGames.ts';
import { levelOfferSections } from './levelOffers.ts';
import { levelShopSections } from './levelShops.ts';
import { livingUnitsSections } from './livingUnits.ts';
import { machineSections } from './machines.ts';
import { section as mine } from './mine.ts';
import { missionSections } from './missions.ts';
import { section as movements } from './movements.ts';
import { section as nodes } from './nodes.ts';
import { orderSections } from './orders.ts';
import { packSections } from './packs.ts';
import { section as pictures } from './pictures.ts';
import { section as portals } from './portals/section.ts';
import { practiceSections } from './practice/sections.ts';
import { purchaseSections } from './purchases.ts';
import { section as purse } from './purse.ts';
import { questSections } from './quests.ts';
import { rewardSections } from './rewards.ts';
import { scrollSections } from './scrolling.ts';
import { seasonSections } from './season.ts';
import { shopSections } from './shop.ts';
import { skeletonSections } from './skeletons.ts';
import { section as tables } from './tables.ts';
import { section as texts } from './texts.ts';
import { travelSections } from './travelBook.ts';
import { unitPanelSections } from './unitPanels.ts';
import { unitSignSections } from './unitSigns.ts';
import { section as units, newPlayerSection as unitsOfNewPlayer } from './units.ts';
import { viewSections } from './views.ts';
import { waySections } from './way/sections.ts';
import { windowSections } from './windows.ts';
import { wordingSections } from './wording.ts';
import { workerSections } from './workers.ts';

/**
 * The order here is the order in which a reader of the array meets the sections, and a spread list
 * keeps its own order inside it. The season list, for example, puts guide-season, guide-wands,
 * season, season-new and energy-offer between the orders and the travel book. A list has to be
 * spread, since an array inside the array would not be a GallerySection. The spread copies the
 * entries once, at loading, so a section pushed into one of those lists later does not appear
 * here. Nothing at this place compares names, so a new section needs a name of its own.
 */
export const sections: GallerySection[] = [
  atlas,
  nodes,
  pictures,
  input,
  texts,
  ...buttonSections,
  bars,
  effects,
  purse,
  ...scrollSections,
  flights,
  movements,
  ...viewSections,
  ...skeletonSections,
  ...livingUnitsSections,
  ...boardSections,
  island,
  ...abroadSections,
  coasts,
  wholeIsland,
  moments,
  ...fogSections,
  ...guestSections,
  ...machineSections,
  ...landmarkSections,
  aroundBoard,
  aroundLevels,
  lessons,
  units,
  unitsOfNewPlayer,
  ...windowSections,
  ...commonWindowSections,
  ...workerSections,
  ...unitPanelSections,
  ...unitSignSections,
  ...rewardSections,
  ...orderSections,
  ...seasonSections,
  ...travelSections,
  ...questSections,
  ...shopSections,
  ...levelShopSections,
  friends,
  portals,
  ...levelOfferSections,
  tables,
  ...clanSections,
  ...missionSections,
  ...accountSections,
  ...packSections,
  ...purchaseSections,
  ...helpDeskSections,
  avatars,
  gitButtons,
  mine,
  levelGames,
  ...practiceSections,
  ...waySections,
  ...cupSections,
  ...besideSections,
  ...wordingSections,
];
