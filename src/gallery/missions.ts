import type { ProductsDoor } from '../boot/doors.ts';
import { missionTypes } from '../framework/core/missionTypes.ts';
import { MissionOfferWindow } from '../framework/missions/offers/MissionOfferWindow.ts';
import { Offer } from '../framework/missions/offers/Offer.ts';
import { offerLayouts } from '../framework/missions/offers/offerLayouts.ts';
import { PeriodicSaleWindow } from '../framework/missions/sale/PeriodicSaleWindow.ts';
import { RewardWindow } from '../framework/rewards/RewardWindow.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { windowSection } from './windows.ts';

function beginMission(type: number) {
  const { missionManager } = mirvane;
  return missionManager.findByType(type) ?? missionManager.add(type);
}

/** Until something can be bought for money. */
const sampleProducts: ProductsDoor = {
  isProductExists: () => true,
  getCurrentPrice: () => '4.99 €',
  buy: (_product, reward, onSuccess) => {
    new RewardWindow(reward).open();
    onSuccess();
  },
};

const offerSection = (type: string): GallerySection =>
  windowSection(`offer-${type}`, () => {
    mirvane.products = sampleProducts;
    return new MissionOfferWindow(new Offer(mirvane.offerManager.getRecord(Number(type))!));
  });

export const missionSections: GallerySection[] = [
  windowSection('sale', () => new PeriodicSaleWindow(beginMission(missionTypes.TYPE_PERIODIC_SALE))),
  ...Object.keys(offerLayouts()).map(offerSection),
];
