/*
 * Builds, for each of the two undersea boards, a table from a general text key to the key of its
 * own wording. The second board takes over the table of the first and replaces the few entries
 * that it words differently.
 */
import { composed } from '../boot/resources/names.ts';

/** What is said differently on both boards under the sea. */
const EVERYWHERE = [
  'Fog.clear.notEnoughWands',
  'Battle.notEnoughWands',
  'RudolfGuideWindow.title',
  'RudolfGuideWindow.description',
  'RudolfGuideWindow.firstStage',
  'RudolfGuideWindow.secondStage',
  'RudolfGuideWindow.thirdStage',
  'ImproverGuideWindow.firstStage',
  'ImproverGuideWindow.secondStage',
  'ImproverGuideWindow.thirdStage',
  'ExpeditionWandsGuideWindow.title',
  'ExpeditionWandsGuideWindow.firstStage',
  'ExpeditionWandsGuideWindow.secondStage',
  'ExpeditionWandsGuideWindow.thirdStage',
  'FeastMissionRulesWindow.ExpeditionFeast.title',
  'FeastMissionRulesWindow.ExpeditionFeast.description',
  'FeastMissionRulesWindow.ExpeditionFeast.firstStage',
  'FeastMissionRulesWindow.ExpeditionFeast.secondStage',
  'FeastMissionRulesWindow.ExpeditionFeast.thirdStage',
  'ExpeditionFeastWindow.title',
  'ExpeditionFeastWindow.tooltip.amount',
  'ExpeditionPassRulesWindow.title',
  'ExpeditionPassRulesWindow.firstStage',
  'ExpeditionPassRulesWindow.secondStage',
  'ExpeditionPassRulesWindow.thirdStage',
  'PassWindow.moreItemsToolTip.star',
] as const;

/** In the deep heroes ask for strawberries before they part with a wand. */
const IN_THE_DEEP = [
  'ExpeditionWandsGuideWindow.title',
  'ExpeditionWandsGuideWindow.firstStage',
  'ExpeditionWandsGuideWindow.secondStage',
  'ExpeditionWandsGuideWindow.thirdStage',
] as const;

/**
 * The board's prefix goes before the whole key: `Battle.notEnoughWands` becomes
 * `Undersea.Battle.notEnoughWands`.
 */
const shallowText = composed(EVERYWHERE, (key) => `Undersea.${key}`);
const deepText = composed(IN_THE_DEEP, (key) => `Undersea2.${key}`);

const shallow: Record<string, string> = Object.fromEntries(EVERYWHERE.map((key) => [key, shallowText(key)]));

/**
 * The later spread wins, so the order matters: of the 26 entries `undersea2` keeps 22 from the
 * shallow table, and the four of the wands guide point to `Undersea2.` keys. The other way round
 * those four would be lost.
 */
export const underseaTexts = {
  undersea: shallow,
  undersea2: { ...shallow, ...Object.fromEntries(IN_THE_DEEP.map((key) => [key, deepText(key)])) },
};
