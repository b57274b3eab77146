/*
 * Times the collection tab with the most unit stages, first building it and then scrolling it.
 * prepareCollection sets up services, pictures and a travel book, fills the units library with
 * partly opened families and returns the codes of that largest tab. Both entries pass those codes
 * to UnitsTab.create, so the library must be in mirvane and loaded by then.
 */
import { useManifest } from '../../src/boot/resources/bundles.ts';
import { director } from '../../src/engine/Director.ts';
import { EventEmitter } from '../../src/engine/EventEmitter.ts';
import { Scene } from '../../src/engine/Scene.ts';
import type { ExpeditionPage } from '../../src/expeditions/travelBook/ExpeditionPage.ts';
import { TravelBook } from '../../src/expeditions/travelBook/TravelBook.ts';
import { WideMode } from '../../src/framework/ui/WideMode.ts';
import { UnitsLibrary } from '../../src/merge/library/UnitsLibrary.ts';
import { UnitsTab } from '../../src/merge/library/UnitsTab.ts';
import { type Mirvane, mirvane } from '../../src/mirvane.ts';
import type { BenchEntry } from './entries.ts';
import { prepareServices } from './island.ts';
import { loadFont } from './labels.ts';
import { openAgain } from './openAgain.ts';
import { listUnitPictures, makeBundles } from './pictures.ts';
import { swipe } from './swipe.ts';

const SIZE = { width: 1880, height: 1050 };
const PICTURES: Record<string, readonly string[]> = {
  merge: ['icon_background_light', 'next_arrow', 'unit_unknown'],
  prize: ['prize_png'],
  windows: ['windows_details_bg_png'],
  unitslibrarywindow: ['family_header'],
  buttons: ['button_png', 'button_on_png', 'button_disabled_png'],
};

/** The player has seen half of everything, and collects the newest. */
async function prepareCollection(): Promise<readonly string[]> {
  await loadFont();
  prepareServices();
  useManifest(makeBundles('collection', { ...PICTURES, ...listUnitPictures() }), {
    resolutions: {},
  } as never);
  const nothing = () => undefined;
  Object.assign(mirvane, {
    eventBus: new EventEmitter(),
    travelBook: new TravelBook(),
    wideMode: new WideMode(),
    toolbar: { resetByType: nothing },
    rewardedAdsManager: { isEnabled: () => false },
    missionManager: { findLocalPass: nothing, getRemovalTime: nothing },
  } as unknown as Partial<Mirvane>);
  const library = UnitsLibrary.create();
  mirvane.unitsLibrary = library;
  const countStages = (codes: readonly string[]) =>
    codes.reduce((sum, code) => sum + UnitsLibrary.ListByCode(code).length, 0);
  // Reads the real TravelBook set just above; the codes of all six tabs are taken from its first
  // page.
  const [island] = mirvane.travelBook.pages as [ExpeditionPage];
  const tabs = [1, 2, 3, 4, 5, 6].map((tab) => library.listTabCodes(island, tab));
  // Sorts by total stages, greatest first: tabs with 40, 75 and 60 stages come out as 75, 60, 40,
  // and the first is taken. Counting codes alone would not do, as families differ in length.
  const codes = tabs.sort((a, b) => countStages(b) - countStages(a))[0]!;
  // Marks stages 0 to 3 of every code, which is half of a family of eight. The same object serves
  // as opened and as fresh, so each opened stage also counts as new.
  const half = Object.fromEntries(codes.map((code) => [code, { 0: true, 1: true, 2: true, 3: true }]));
  library.load({ opened: half, fresh: half });
  return codes;
}

export const collectionEntries: BenchEntry[] = [
  {
    name: 'opening the largest tab of the collection',
    budget: { milliseconds: 50 },
    async prepare() {
      const codes = await prepareCollection();
      return openAgain((scene) => scene.addChild(UnitsTab.create(codes, SIZE)));
    },
  },
  {
    name: 'scrolling the collection',
    budget: { milliseconds: 1 },
    async prepare() {
      const scene = new Scene();
      // The await ends before UnitsTab.create runs, so the tab is built with the library already
      // in place.
      const tab = scene.addChild(UnitsTab.create(await prepareCollection(), SIZE));
      director.runSceneNow(scene);
      const { scroll } = tab;
      return swipe(scroll, 'y');
    },
  },
];
