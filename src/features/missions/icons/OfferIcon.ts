import { json } from '../../../boot/resources/links.ts';
import { composed } from '../../../boot/resources/names.ts';
import { display } from '../../../levels/placements/Placement.ts';
import { mirvane } from '../../../mirvane.ts';
import { PRIORITY_REDUNDANT, SideBarIcon } from '../../hud/sideBar/SideBarIcon.ts';
import type { Offer } from '../offers/Offer.ts';
import { listOffers } from '../offers/offerRecords.ts';
import { openOffer } from '../offers/openOffer.ts';

const nameOf = ({ record }: Offer) => `OfferIcon${record.type}`;
const animationOf = composed(listOffers, ({ sideBarJson }) => json('sidebar', sideBarJson));

/** Leads to what can be bought beside a mission, for as long as that runs. */
export class OfferIcon extends SideBarIcon {
  constructor(private readonly offer: Offer) {
    const { record } = offer;
    super({
      name: nameOf(offer),
      animation: animationOf(record),
      force: record.force,
      priority: PRIORITY_REDUNDANT,
    });
  }

  static remove(offer: Offer): void {
    const icon = mirvane.sideBar.findIcon(nameOf(offer));
    if (icon) mirvane.sideBar.removeTemporaryIcon(icon);
  }

  override resetState(): void {
    this.available = !mirvane.config.editorMode && this.offer.hasProperMission();
    this.setLeftTime(this.offer.getTimeLeft());
  }

  override onPressed(): void {
    display('OfferIconClicked', [() => openOffer(this.offer)]);
  }
}
