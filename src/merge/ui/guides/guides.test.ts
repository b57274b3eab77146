/*
 * Opens guides over test boards and records the units they draw. listShown starts a game on a
 * board, wraps GuideWindow's addUnitIcon to note its units, then opens and closes the chosen
 * guides in turn. One test demands that the noted units have a stage record; the other, that
 * chosen guides show particular units.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../../test/clock.ts';
import { openMergeGame } from '../../../../test/mergeGame.ts';
import { usePageStorage } from '../../../../test/pageStorage.ts';
import { passTime, showWindows } from '../../../../test/windows.ts';
import { PAGES } from '../../../expeditions/travelBook/pages.ts';
import { GetKey, ParseKey } from '../../../map2d/unitKeys.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { GuideWindow } from './GuideWindow.ts';
import { findGuideName, type GuideName } from './openGuide.ts';
import { createGuide } from './unitGuides.ts';

/** Those behind the bars and windows of every board. */
const EVERYWHERE: readonly GuideName[] = [
  ...(['WandsGuideWindow', 'ExpeditionWandsGuideWindow', 'LandmarkGuideWindow'] as const),
  ...(['PassRulesWindow', 'ExpeditionPassRulesWindow', 'SalePassRulesWindow'] as const),
  ...(['FeastMissionRulesWindow.ExpeditionFeast', 'KrakenFeastGuideWindow', 'SeasonGuideWindow'] as const),
];

/** The question marks of the units that live on a board. */
function listQuestionMarks(page: string): [GuideName, UnitReference][] {
  const { families } = mirvane;
  // A stage can yield two guides: its own, opened with that unit, and its producer's, opened with
  // the producer. Names that findGuideName does not know are dropped.
  return [...families.listExpeditionCodes(page)].flatMap((code) =>
    families.get(code)!.units.flatMap(({ info, producer }, stage) => {
      // Info may also be something other than an object, and then it names no guide.
      const options = typeof info === 'object' ? info.guideOptions : undefined;
      const [own, maker] = [options, producer?.guideOptions].map(findGuideName);
      return [
        ...(own ? [[own, { code, stage }] as [GuideName, UnitReference]] : []),
        ...(maker ? [[maker, producer!] as [GuideName, UnitReference]] : []),
      ];
    }),
  );
}

/** Opens guides over a board, one after another, and tells which units they show. */
function listShown(page: string, choose: () => readonly [GuideName, UnitReference?][]): UnitReference[] {
  // The choice of guides comes as a function because listQuestionMarks reads mirvane's families;
  // it is called only once the game is open.
  const clock = useTestClock();
  usePageStorage();
  const game = openMergeGame({ rows: ['...', '...'], page });
  const stage = showWindows({
    guides: ['arrows'],
    merge: ['timer_icon_json'],
    snailfeastguidewindow: ['guide_stages'],
  });
  mirvane.meta.focus = 'Guides';
  const shown: UnitReference[] = [];
  // Taken before the spy replaces it, so that the mock can still draw the icon after noting the
  // unit. Units put on a page by other means are not noted.
  const { addUnitIcon } = GuideWindow.prototype;
  vi.spyOn(GuideWindow.prototype, 'addUnitIcon').mockImplementation(function (this: GuideWindow, ...of) {
    shown.push(of[1]);
    return addUnitIcon.apply(this, of);
  });
  // Each guide is closed, and time passes, before the next one opens. The name goes into the
  // expectation so that a failure tells which guide did not appear.
  for (const [name, unit] of choose()) {
    createGuide(name, unit).open();
    passTime(clock, stage, 1);
    expect(mirvane.windows.currentWindow(), name).toBeInstanceOf(GuideWindow);
    mirvane.windows.currentWindow()!.close();
    passTime(clock, stage, 1);
  }
  game.stop();
  return shown;
}

// Without this the next case would wrap the spy of the last one instead of the real method.
afterEach(() => vi.restoreAllMocks());

it.each(PAGES.map(({ id }) => id))('explains everything on the board %s with units that exist', (page) => {
  const shown = listShown(page, () => [
    ...EVERYWHERE.map((name): [GuideName] => [name]),
    ...listQuestionMarks(page),
  ]);
  // Compared as a list, so that a failure prints the units that have no record, not just their
  // number.
  const missing = shown.filter(({ code, stage }) => !mirvane.families.getStage(code, stage));
  expect(missing).toEqual([]);
});

// Each row gives the board, the guide, the key of the unit asked about, and the keys that must be
// seen. On rapunzel2, asking about rpbat_0 must show the guest rprapuncust_1 and the wished
// rpbat_3.
it.each<[page: string, name: GuideName, asked: string | undefined, ...seen: string[]]>([
  ['xmas', 'RudolfGuideWindow', 'xmgiftdoll_1', 'xmrudolf_0', 'xmgiftdoll_5', 'coins_2'],
  ['dragonia', 'RudolfGuideWindow', 'drgiftaxe_1', 'drrudolf_0'],
  ['rapunzel', 'rpprince_guide_window', 'rpdress_1', 'rpprince_0', 'rpdress_3'],
  ['rapunzel2', 'rpprince_guide_window', 'rpbat_0', 'rprapuncust_1', 'rpbat_3'],
  ['rapunzel2', 'rpthrone_guide_window', 'rpcomb_0', 'rpthrone_0', 'rpcomb_3'],
  ['rapunzel', 'InstantWorkerGuideWindow', 'worker_4', 'worker_3'],
  ['dragonia', 'InstantWorkerGuideWindow', 'worker_4', 'wood_7'],
  ['main', 'KrakenFeastGuideWindow', undefined, 'energytree_2'],
])('shows on the board %s by %s for %s who takes it, and what comes of it', (page, name, asked, ...seen) => {
  const unit = asked ? (ParseKey(asked) as UnitReference) : undefined;
  // Further units and any order are accepted; only the absence of an expected key fails.
  expect(listShown(page, () => [[name, unit]]).map(GetKey)).toEqual(expect.arrayContaining(seen));
});
