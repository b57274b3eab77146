import { afterEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../../test/clock.ts';
import { openMergeGame } from '../../../../test/mergeGame.ts';
import { usePageStorage } from '../../../../test/pageStorage.ts';
import { passTime, showWindows } from '../../../../test/windows.ts';
import { PAGES } from '../../../expeditions/travelBook/pages.ts';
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
  return [...families.listExpeditionCodes(page)].flatMap((code) =>
    families.get(code)!.units.flatMap(({ info, producer }, stage) => {
      const options = typeof info === 'object' ? info.guideOptions : undefined;
      const [own, maker] = [options, producer?.guideOptions].map(findGuideName);
      return [
        ...(own ? [[own, { code, stage }] as [GuideName, UnitReference]] : []),
        ...(maker ? [[maker, producer!] as [GuideName, UnitReference]] : []),
      ];
    }),
  );
}

afterEach(() => vi.restoreAllMocks());

it.each(PAGES.map(({ id }) => id))('explains everything on the board %s with units that exist', (page) => {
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
  const { addUnitIcon } = GuideWindow.prototype;
  vi.spyOn(GuideWindow.prototype, 'addUnitIcon').mockImplementation(function (this: GuideWindow, ...of) {
    shown.push(of[1]);
    return addUnitIcon.apply(this, of);
  });
  const guides: [GuideName, UnitReference?][] = [
    ...EVERYWHERE.map((name): [GuideName] => [name]),
    ...listQuestionMarks(page),
  ];
  for (const [name, unit] of guides) {
    createGuide(name, unit).open();
    passTime(clock, stage, 1);
    expect(mirvane.windows.currentWindow(), name).toBeInstanceOf(GuideWindow);
    mirvane.windows.currentWindow()!.close();
    passTime(clock, stage, 1);
  }
  const missing = shown.filter(({ code, stage }) => !mirvane.families.getStage(code, stage));
  expect(missing).toEqual([]);
  game.stop();
});
