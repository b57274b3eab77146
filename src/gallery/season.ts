/*
 * Shows the season window, two season guides and an energy offer as gallery sections. The season
 * and guide sections wait for a board before they hand a window factory to windowSection. The
 * energy offer skips the board, as its price and its purchase are answered by stubs.
 */
import { host } from '../engine/host.ts';
import { ExtendUnlimitedLivesWindow } from '../merge/energy/ExtendUnlimitedLivesWindow.ts';
import { Season } from '../merge/season/Season.ts';
import { SeasonWindow } from '../merge/season/SeasonWindow.ts';
import { createGuide } from '../merge/ui/guides/unitGuides.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { content, openBoard } from './island.ts';
import { windowSection } from './windows.ts';

const energy = windowSection(
  'energy-offer',
  () => new ExtendUnlimitedLivesWindow({ getCurrentPrice: () => '$4.99', buy: (onResult) => onResult(true) }),
);

/** The collection of this month with so many things, of which some are new. */
const collection = (name: string, opened: number, fresh: number): GallerySection => ({
  name,
  async build(stage) {
    mirvane.user.level = 7;
    const season = new Season(await openBoard(stage, content));
    // One number carries three values: new things from 10,000 up, the month counted from zero in
    // the hundreds, and opened things, which must stay below 100. Six opened and two new in March
    // give 20000 + 200 + 6 = 20206.
    season.load(10_000 * fresh + 100 * new Date(host.now()).getMonth() + opened);
    return windowSection(name, () => new SeasonWindow(season)).build(stage);
  },
});

const guides = (
  [
    ['guide-season', 'SeasonGuideWindow'],
    ['guide-wands', 'WandsGuideWindow'],
  ] as const
).map(
  ([name, guide]): GallerySection => ({
    name,
    async build(stage) {
      await openBoard(stage, content);
      return windowSection(name, () => createGuide(guide)).build(stage);
    },
  }),
);

export const seasonSections = [...guides, collection('season', 4, 0), collection('season-new', 6, 2), energy];
