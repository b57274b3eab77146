import { updateLateSizes } from './boot/base/scaling.ts';
import { readAnchors } from './boot/resources/briefAnchors.ts';
import { readBundles } from './boot/resources/briefBundles.ts';
import { addBundles } from './boot/resources/bundles.ts';
import { addStaticUrl } from './boot/resources/ResourceProcessor.ts';
import { addUnitAnchors } from './expeditions/product/units.ts';
import { Spine } from './framework/ui/views/Spine.ts';

let adding: Promise<void> | undefined;

async function add(): Promise<void> {
  const { bundles, unitAnchors } = await import('virtual:journeys');
  const entries = readBundles(bundles);
  addStaticUrl(undefined, entries);
  addBundles(entries);
  const anchors = readAnchors(unitAnchors);
  updateLateSizes(anchors);
  addUnitAnchors(anchors);
  Spine.prepare();
}

/** From then on the game knows the pictures of units that do not live on the island. */
export function fetchJourneyFiles(): Promise<void> {
  adding ??= add().catch((error) => {
    adding = undefined;
    throw error;
  });
  return adding;
}

/** Whoever has a board beside the island may be told of it as soon as the game begins. */
export function hasTravelled(): boolean {
  try {
    return Object.keys(localStorage).some((key) => /_fogs[12]$/.test(key));
  } catch {
    return false;
  }
}
