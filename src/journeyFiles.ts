import { bundles as homeBundles } from 'virtual:manifest';
import { installLate } from './boot/base/scaling.ts';
import { readAnchors } from './boot/resources/briefAnchors.ts';
import { readBundles } from './boot/resources/briefBundles.ts';
import { addBundles } from './boot/resources/bundles.ts';
import { addStaticUrl } from './boot/resources/ResourceProcessor.ts';
import { addUnitAnchors } from './expeditions/product/units.ts';
import { DataLoader } from './framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from './framework/core/storage/DataLoaderTypes.ts';
import { Spine } from './framework/ui/views/Spine.ts';
import { listSlots } from './levels/slots.ts';
import { mirvane } from './mirvane.ts';

let adding: Promise<void> | undefined;

async function add(): Promise<void> {
  const { bundles, unitAnchors } = await import('virtual:journeys');
  const entries = readBundles(bundles, homeBundles);
  addStaticUrl(undefined, entries);
  addBundles(entries);
  installLate(() => addUnitAnchors(readAnchors(unitAnchors)));
  Spine.prepare();
}

/** From then on the game knows the pictures of other boards, and of units that do not live on the island. */
export function fetchJourneyFiles(): Promise<void> {
  adding ??= add().catch((error) => {
    adding = undefined;
    throw error;
  });
  return adding;
}

/** Whether the island itself may show something of other boards, or tell of them, as soon as it opens. */
export function areJourneysNear(): boolean {
  const { travelBook, synchronizer } = mirvane;
  const hasBoard = (slot: string) => DataLoader.load(DataLoaderTypes.FOGS + slot) !== undefined;
  // What was played on other devices comes with the first answer of the server.
  return synchronizer !== undefined || travelBook.isExpedition() || listSlots().slice(1).some(hasBoard);
}
