/*
 * Builds, for each of the two villages, a table from a general text key to the key of its own
 * wording. Unlike the undersea boards, neither village borrows from the other: each has its full
 * list, and a key that both change stands in both.
 */
import { composed } from '../boot/resources/names.ts';

/** What is said differently in the haunted village. */
const BY_NIGHT = [
  'FeastMissionRulesWindow.ExpeditionFeast.title',
  'ExpeditionFeastWindow.title',
  'Offer.IconForce',
  'ExpeditionPassRulesWindow.title',
  'ExpeditionPassRulesWindow.secondStage',
  'OpenChestWindow.question',
  'Fog.clear.notEnoughWands',
  'FeastMissionRulesWindow.ExpeditionFeast.description',
  'ExpeditionWandsGuideWindow.title',
  'ExpeditionWandsGuideWindow.firstStage',
  'ExpeditionWandsGuideWindow.secondStage',
  'ExpeditionWandsGuideWindow.thirdStage',
  'LocalPushes.PUMPKIN_RIPE',
  'Battle.notEnoughWands',
] as const;

/** What is said differently in the village in the snow. */
const IN_THE_SNOW = [
  'Fog.clear.notEnoughWands',
  'Battle.notEnoughWands',
  'LocalPushes.PUMPKIN_RIPE',
  'CustomersWindow.Title',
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

/**
 * One general key leads to two texts: `LocalPushes.PUMPKIN_RIPE` becomes
 * `Halloween.LocalPushes.PUMPKIN_RIPE` here and `Xmas.LocalPushes.PUMPKIN_RIPE` below.
 */
const textByNight = composed(BY_NIGHT, (key) => `Halloween.${key}`);
const textInTheSnow = composed(IN_THE_SNOW, (key) => `Xmas.${key}`);

/**
 * A key missing from a list has no entry at all: `Offer.IconForce` is found only under
 * `halloween`, `CustomersWindow.Title` only under `xmas`. The outer names are fixed by the type,
 * so another village has to be added there too.
 */
export const villageTexts: Record<'halloween' | 'xmas', Record<string, string>> = {
  halloween: Object.fromEntries(BY_NIGHT.map((key) => [key, textByNight(key)])),
  xmas: Object.fromEntries(IN_THE_SNOW.map((key) => [key, textInTheSnow(key)])),
};
