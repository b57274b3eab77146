/*
 * Shows an offer in the side bar and opens it on a press. The icon reads availability and
 * remaining time from the offer at each reset, and availability hangs on the mission that the
 * offer accompanies. A name built from the offer's type is what lets the icon be found and removed
 * later.
 */
import { json } from '../../../boot/resources/links.ts';
import { composed } from '../../../boot/resources/names.ts';
import type { Opener } from '../../../framework/core/Metha.ts';
import { display } from '../../../levels/placements/Placement.ts';
import { mirvane } from '../../../mirvane.ts';
import { PRIORITY_REDUNDANT, SideBarIcon } from '../../hud/sideBar/SideBarIcon.ts';
import type { Offer } from '../offers/Offer.ts';
import { listOffers } from '../offers/offerRecords.ts';
import { openOffer } from '../offers/openOffer.ts';

/** Comes with the first icon: many players never see one. */
export const OFFER_ICONS = 'offer_icons';
/**
 * Two offers of one type would share this name, and with it the icon that is found.
 */
const nameOf = ({ record }: Offer) => `OfferIcon${record.type}`;
export const offerAnimation = composed(listOffers, ({ sideBarJson }) => json(OFFER_ICONS, sideBarJson));

/** Leads to what can be bought beside a mission, for as long as that runs. */
export class OfferIcon extends SideBarIcon {
  constructor(private readonly offer: Offer) {
    const { record } = offer;
    super({
      name: nameOf(offer),
      animation: offerAnimation(record),
      bundle: OFFER_ICONS,
      force: record.force,
      priority: PRIORITY_REDUNDANT,
    });
  }

  static remove(offer: Offer): void {
    const icon = mirvane.sideBar.findIcon(nameOf(offer));
    // Removing an offer that has no icon in the bar does nothing.
    if (icon) mirvane.sideBar.removeTemporaryIcon(icon);
  }

  override resetState(): void {
    // The editor shows no offers, whatever their mission says.
    this.available = !mirvane.config.editorMode && this.offer.hasProperMission();
    this.setLeftTime(this.offer.getTimeLeft());
  }

  override listOpeners(): readonly Opener[] {
    return [() => openOffer(this.offer)];
  }

  override onPressed(): void {
    display('OfferIconClicked', [() => openOffer(this.offer)]);
  }
}
