/*
 * Checks who answers a question about looks, and in which order, against a few made-up skins put
 * into the shared `SKINS` table. The calendar, the travel book and the game type are set on
 * `mirvane`, and `update` then turns them into the list of active skins. A second test covers the
 * names of dressed units when the language changes.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { useServices } from '../../test/services.ts';
import { type BundleEntry, bundles } from '../boot/resources/bundles.ts';
import { EventManager } from '../framework/core/calendar/EventManager.ts';
import { Messages } from '../framework/core/Messages.ts';
import { mirvane } from '../mirvane.ts';
import { unitsDressedAs } from './dressedUnits.ts';
import { SKINS } from './skins.ts';

const added = ['island_expedition', 'xmas', 'valentines'];

beforeEach(() => {
  useServices();
  // `false` is an answer and must stop the search, while `undefined` must pass the question on to
  // the season.
  SKINS.island_expedition = { slots: { water: () => false, fog: () => undefined } };
  SKINS.xmas = {
    bundle: 'xmas',
    slots: { water: () => 'ice', fog: () => ({ bundle: 'snowfog' }), basicZoom: () => 2 },
  };
  SKINS.valentines = { slots: {} };
});

afterEach(() => {
  for (const name of added) delete SKINS[name];
});

it('asks the board first, then the season, then the standard look', () => {
  const { skins } = mirvane;
  // Before the first `update` no skin is active, so the default slots answer alone.
  expect([skins.getSlot('fog'), skins.getSlot('basicZoom', 1), skins.getBundles()]).toEqual([
    {},
    undefined,
    undefined,
  ]);
  // On a merge board only `xmas_skin` leads to a skin here: `valentines` is no merge feature, and
  // `dragonia` has no entry in `SKINS`.
  const running = ['xmas_skin', 'valentines', 'dragonia', 'unknown'];
  mirvane.travelBook.getCurrentExpedition = () => ({ id: 'island' }) as never;
  const event = { features: running, start: '2000-01-01', finish: '2100-01-01' };
  mirvane.eventManager = new EventManager([event]).setCurrentFeatures();
  expect(skins.active).toEqual([]);
  skins.update();
  expect(skins.active).toEqual([SKINS.island_expedition, SKINS.xmas]);
  expect([skins.getSlot('water'), skins.getSlot('fog'), skins.getSlot('basicZoom', 1)]).toEqual([
    false,
    { bundle: 'snowfog' },
    2,
  ]);
  expect([skins.getSlot('windowBg', { image: 'bg' }), skins.getBundles()]).toEqual(['bg', ['xmas']]);
  mirvane.config.type = 'match3';
  skins.update();
  // Off the merge boards the feature's own name is the key, so `valentines` is found and
  // `xmas_skin` is not; the expedition no longer counts.
  expect(skins.active).toEqual([SKINS.valentines]);
});

it('calls units of other boards by their names in the language of the moment', () => {
  bundles.unit_xmsacks = { frames: { unit_xmsacks1: 'sack' }, jsons: {} } as unknown as BundleEntry;
  // Made once, before any dictionary is set, so the name has to be looked up at each call.
  const dress = unitsDressedAs('xm');
  const names = ['Santa’s Sack', 'Sack des Weihnachtsmanns'].map((name) => {
    Messages.setDictionaries([{ 'Units.xmsacks.stage1.name': name }]);
    return dress({ code: 'sacks', stage: 0 })?.name;
  });
  // Removed before the expectation, so that a failing one does not leave the bundle behind.
  delete bundles.unit_xmsacks;
  expect(names).toEqual(['Santa’s Sack', 'Sack des Weihnachtsmanns']);
});
