/*
 * Checks guide names and opens guides without importing their pages up front. A name from a
 * family's table goes through findGuideName first; openGuide then loads the pages' script and
 * opens the window, and displayGuide does the same inside a meta flow.
 */
import { late } from '../../../boot/resources/lateScripts.ts';
import { mirvane } from '../../../mirvane.ts';
import type { GuideOptions } from '../../../units/families/names.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';

/**
 * The import sits inside a function, so calling that function is what requests the module.
 */
const scripts = late(() => import('./unitGuides.ts'));

/** The guides that somebody has drawn. */
const NAMES = [
  'CastleGuideWindow',
  'CrystalGuideWindow',
  'FeastMissionRulesWindow.ExpeditionFeast',
  'ExpeditionPassRulesWindow',
  'ExpeditionWandsGuideWindow',
  'GeneratorGuideWindow',
  'ImproverGuideWindow',
  'InstantWorkerGuideWindow',
  'KrakenFeastGuideWindow',
  'LandmarkGuideWindow',
  'PassRulesWindow',
  'PortalGuideWindow',
  'RudolfGuideWindow',
  'SalePassRulesWindow',
  'SeasonGuideWindow',
  'SnailFeastGuideWindow',
  'WandsGuideWindow',
  'rpprince_guide_window',
  'rpthrone_guide_window',
] as const;
/**
 * Derived from the list, so a name added there is accepted here too.
 */
export type GuideName = (typeof NAMES)[number];

/** The guide that a family's table names; nothing while nobody has drawn it. */
export function findGuideName(options: GuideOptions | undefined): GuideName | undefined {
  // Missing options compare as undefined, match no name and give undefined.
  return NAMES.find((name) => name === options?.name);
}

export function openGuide(name: GuideName, unit?: UnitReference): unknown {
  return scripts(({ createGuide }) => createGuide(name, unit).open());
}

/** In a flow of its own. */
export function displayGuide(focus: string, name: GuideName, unit: UnitReference): void {
  const { meta } = mirvane;
  // The guide is opened only from within the action, and done goes to openWindow, not to the
  // guide.
  meta.displayIfFree({ focus, action: (done) => meta.openWindow(done, () => openGuide(name, unit)) });
}
