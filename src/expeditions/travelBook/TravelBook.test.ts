/*
 * Tests when a page calls the player back, and what becomes of a trip that cannot be made. Time
 * comes from a test clock and storage is set up anew for each test, so planned events and
 * attention do not leak from one test into the next.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { useServices } from '../../../test/services.ts';
import { BundleLoader } from '../../boot/resources/BundleLoader.ts';
import { loadingHooks } from '../../boot/resources/loadingHooks.ts';
import { Metha } from '../../framework/core/Metha.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { Windows } from '../../framework/ui/windows/Windows.ts';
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
  // Only serves as another current page; it is not added to the book.
  const elsewhere = new ExpeditionPage(PAGES[1]!);
  // The plan goes to the current page, which is still main, so this has to come before the player
  // leaves.
  travelBook.updateBuilt(5000);
  travelBook.setCurrentPage(elsewhere);
  const isCalled = () => {
    // attention is worked out only in updateState, so each question needs a fresh one.
    main!.updateState();
    return main!.attention?.type === 'built';
  };
  expect(isCalled()).toBe(false);
  // One more than 5000, as a plan is due only when its time lies before now.
  clock.advance(5001);
  expect(isCalled()).toBe(true);
  travelBook.setCurrentPage(main!);
  expect(isCalled()).toBe(false);
  // Cancels the plan while main is current; after the next line it would touch the other page.
  travelBook.updateBuilt(undefined);
  travelBook.setCurrentPage(elsewhere);
  expect(isCalled()).toBe(false);
});

it('leaves the player where he is when another journey has its board there, or the way is not there for want of a network', async () => {
  const scripts = vi.spyOn(loadingHooks, 'prepareLateScripts').mockRejectedValue(new Error('lost scripts'));
  const told = vi.fn();
  const meta = new Metha();
  meta.focus = false;
  // Being cut off makes the page tell the player and go on, with no restart window.
  const bundleLoader = Object.assign(new BundleLoader(), { isCutOff: true });
  Object.assign(mirvane, { bundleLoader, meta, notification: { tellCutOff: told }, windows: new Windows() });
  const { travelBook } = mirvane;
  const here = travelBook.getCurrentPage();
  const done = vi.fn();
  const page = new ExpeditionPage(PAGES.find(({ id }) => id === 'dragonia')!);
  const journey = vi.spyOn(mirvane.missionManager, 'isTaken').mockReturnValue(true);
  page.gotoExpedition(done);
  // With the journey taken, done comes at once and nothing is fetched.
  expect([done.mock.calls.length, scripts.mock.calls.length]).toEqual([1, 0]);
  done.mockClear();
  journey.mockRestore();
  page.gotoExpedition(done);
  await vi.waitFor(() => expect(done).toHaveBeenCalledTimes(1));
  // The failed trip told the player once, left no focus behind and kept the page.
  expect([told.mock.calls.length, meta.isFocused(), travelBook.getCurrentPage()]).toEqual([1, false, here]);
  // From the travel book he can try once more.
  meta.grabFocus('TravelBook');
  page.gotoExpedition(done);
  await vi.waitFor(() => expect(done).toHaveBeenCalledTimes(2));
  // With a focus and no step, the fetch runs outside any flow, so the book still holds its focus
  // after the failure.
  expect(meta.focus).toBe('TravelBook');
  scripts.mockRestore();
});
