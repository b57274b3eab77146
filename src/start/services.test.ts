/*
 * Checks that the services can be made in the order of their list. mirvane is emptied first, so
 * that a service which reaches for a later one while it is made finds nothing there.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../test/clock.ts';
import { usePageStorage } from '../../test/pageStorage.ts';
import { useServices } from '../../test/services.ts';
import { useManifest } from '../boot/resources/bundles.ts';
import type { BuildConfig } from '../boot/resources/formats.ts';
import { PAGES } from '../expeditions/travelBook/pages.ts';
import { installPlacementWindows } from '../installPlacementWindows.ts';
import { mirvane } from '../mirvane.ts';
import { services } from '../services.ts';
import { createGlobalObjects } from './createGlobalObjects.ts';

afterEach(() => vi.unstubAllGlobals());

it('makes each service with the help of those above it alone', () => {
  useTestClock();
  usePageStorage();
  vi.stubGlobal('navigator', { userAgent: 'Firefox' });
  useServices();
  const { channel, config } = mirvane;
  // useServices has filled mirvane already; left in place, its services would hide a wrong order.
  for (const name of Object.keys(mirvane)) Reflect.deleteProperty(mirvane, name);
  Object.assign(mirvane, { channel, config, whenAllInitialized() {} });
  // Each page of the travel book gets an empty board bundle under its episode's name.
  const boards = PAGES.map(({ episode }) => [`episode_${episode}`, { urls: {}, levelsAmount: 0 }]);
  useManifest(Object.fromEntries(boards), { resolutions: {} } as BuildConfig);
  installPlacementWindows();
  createGlobalObjects(services);
  expect(mirvane.travelBook.getCurrentPage().isMain()).toBe(true);
});
