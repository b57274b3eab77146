/*
 * Checks which picture bundles listBundlesInSight names for a small made-up level, once for a new
 * player and once for a returning one. Before each test the services, the fog and the manifest are
 * set up afresh around a shared list of stored units, which a test may fill before it asks.
 */
import { beforeEach, expect, it } from 'vitest';
import { useServices } from '../../../test/services.ts';
import { useManifest } from '../../boot/resources/bundles.ts';
import type { ExpeditionPage } from '../../expeditions/travelBook/ExpeditionPage.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';
import { Families } from '../../units/families/Families.ts';
import { listBundlesInSight } from './sight.ts';

const screen = { width: 1000, height: 1000 };
const unit = (code: string, x: number, y: number, stage = 0) => ({ code, stage, x, y });

/** The player lands at (10, 10); the third column lies under fog. */
const level = {
  episode: { slot: '', isStorage: true },
  content: {
    regions: {
      fog0: { positions: [{ x: 10, y: 10 }], head: { x: 10, y: 10 } },
      fog1: {
        positions: [
          { x: 12, y: 10 },
          { x: 12, y: 11 },
        ],
      },
    },
    field: [
      unit('wood', 10, 10),
      unit('stone', 11, 10),
      unit('wheat', 40, 10),
      unit('apple', 12, 10),
      unit('woodgenerator', 12, 11),
    ],
  },
} as unknown as Level;

/**
 * Read by loadMap only when it is called, so a test can assign a new list after the setup.
 */
let stored: { x: number; y: number; data: { code: string; stage: number } }[];

beforeEach(() => {
  stored = [];
  const families = new Families();
  families.initialize();
  const unitSavers = { '': { loadMap: () => stored } } as never;
  useServices('ravave', {
    families,
    unitSavers,
    bundleLoader: { isLoaded: (name: string) => name === 'unit_stone' } as never,
  });
  const fog = { fog0: { id: 0, price: 0 }, fog1: { id: 1, price: 5 } };
  mirvane.travelBook.setCurrentPage({ slot: '', board: { fog } } as unknown as ExpeditionPage);
  // The king is in the manifest but not in the level, so it can only come from the stored units.
  const codes = ['wood', 'stone', 'wheat', 'apple', 'woodgenerator', 'king'];
  const bundle = (code: string) => ({ urls: {}, frames: { [`unit_${code}1`]: `#unit_${code}-a.png` } });
  useManifest(Object.fromEntries(codes.map((code) => [`unit_${code}`, bundle(code)])), {
    resolutions: {},
  } as never);
});

it('names what a new player sees when the board opens, and what rises above the fog', () => {
  // Wood lies in the first block, which doesn't count as fog. Stone is near but loaded already,
  // wheat is 30 columns away, and the apple is hidden by fog1. The generator lies under the same
  // fog and still counts as a point of interest.
  expect(listBundlesInSight(level, screen)).toEqual(['unit_wood', 'unit_woodgenerator']);
  expect(listBundlesInSight({ ...level, content: undefined } as Level, screen)).toEqual([]);
});

it('names the units that the player has left where he looked last', () => {
  stored = [{ x: 39, y: 11, data: { code: 'king', stage: 0 } }];
  mirvane.dataLoader = {
    load: (key: string) => (key.includes('map2d') ? { scrollCell: { x: 40, y: 10 } } : undefined),
  } as never;
  // Wheat lies at the very centre, but open units of the level don't count once anything is
  // stored. The generator would still count, but is 28 columns away.
  expect(listBundlesInSight(level, screen)).toEqual(['unit_king']);
});
