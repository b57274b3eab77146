/*
 * Opens the window of an offer, whose code comes through a dynamic import.
 */
import { late } from '../../../boot/resources/lateScripts.ts';
import type { Offer } from './Offer.ts';

const scripts = late(() => import('./MissionOfferWindow.ts'));

export function openOffer(offer: Offer): unknown {
  return scripts(({ MissionOfferWindow }) => new MissionOfferWindow(offer).open());
}
