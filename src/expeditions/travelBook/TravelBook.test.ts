import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { useServices } from '../../../test/services.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import { ExpeditionPage } from './ExpeditionPage.ts';
import { PAGES } from './pages.ts';

let clock: TestClock;

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
  useServices();
  DataLoader.init();
});

afterEach(() => {
  vi.unstubAllGlobals();
});

it('calls the player back to a board whose building is done, until he is there', () => {
  const { travelBook } = mirvane;
  const [main] = travelBook.pages;
  const elsewhere = new ExpeditionPage(PAGES[1]!);
  travelBook.updateBuilt(5000);
  travelBook.setCurrentPage(elsewhere);
  const isCalled = () => {
    main!.updateState();
    return main!.attention?.type === 'built';
  };
  expect(isCalled()).toBe(false);
  clock.advance(5001);
  expect(isCalled()).toBe(true);
  travelBook.setCurrentPage(main!);
  expect(isCalled()).toBe(false);
  travelBook.updateBuilt(undefined);
  travelBook.setCurrentPage(elsewhere);
  expect(isCalled()).toBe(false);
});
