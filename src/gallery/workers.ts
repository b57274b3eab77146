/*
 * Shows the window for more workers in four states: plain, with adverts ready, with adverts used
 * up, and with a worker already bought.
 */
import { ONE_DAY } from '../engine/util/intervals.ts';
import { type BonusWorkerOffer, BonusWorkerWindow } from '../merge/workers/BonusWorkerWindow.ts';
import { useSampleAdverts } from './adverts.ts';
import { countFrom } from './clock.ts';
import type { GallerySection } from './GallerySection.ts';
import { windowSection } from './windows.ts';

const offer = (left = 0): BonusWorkerOffer => ({
  findFree: () => undefined,
  isAdsWorkerAvailable: () => left === 0,
  bonusWorkerLeftTime: countFrom(left),
});

/** Adverts pay, or have paid for today. */
function withAdverts(state: 'ready' | 'limited', { name, build }: GallerySection): GallerySection {
  return {
    name: `${name}-${state}`,
    build(stage) {
      // The samples are set before the window is built, and what `useSampleAdverts` returns is
      // left to the stage as a cleaner.
      stage.addCleaner(useSampleAdverts(state));
      return build(stage);
    },
  };
}

const window = windowSection('more-workers', () => new BonusWorkerWindow(offer()));

export const workerSections: GallerySection[] = [
  window,
  withAdverts('ready', window),
  withAdverts('limited', window),
  windowSection('more-workers-bought', () => new BonusWorkerWindow(offer(3.4 * ONE_DAY))),
];
