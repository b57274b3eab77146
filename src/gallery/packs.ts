import { FakePayments } from '../features/monetisation/payments/FakePayments.ts';
import { GrowthFundBuyWindow } from '../features/shop/fund/GrowthFundBuyWindow.ts';
import { GrowthFundWindow } from '../features/shop/fund/GrowthFundWindow.ts';
import { PackManager } from '../features/shop/packs/PackManager.ts';
import { PackWindow } from '../features/shop/packs/PackWindow.ts';
import type { Window } from '../framework/ui/windows/Window.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { windowSection } from './windows.ts';

/** For a player who can pay, with play money. */
const sale = (name: string, open: () => Window): GallerySection => ({
  name,
  build(stage) {
    const { flags, payments } = mirvane;
    const { videoAdsMainMonetization } = flags;
    flags.videoAdsMainMonetization = false;
    mirvane.payments = new FakePayments().load();
    mirvane.payments.initialize();
    stage.addCleaner(() => {
      mirvane.payments = payments;
      flags.videoAdsMainMonetization = videoAdsMainMonetization;
    });
    return windowSection(name, open).build(stage);
  },
});

/** For a player on level 11, who has bought it or not. */
const fund = (name: string, received: number, create: () => Window) =>
  sale(name, () => {
    mirvane.user.level = 10;
    mirvane.growthFund!.updateInfo(received);
    return create();
  });

export const packSections: GallerySection[] = [
  fund('growth-fund', -1, () => new GrowthFundWindow()),
  fund('growth-fund-bought', 3, () => new GrowthFundWindow()),
  fund('growth-fund-offer', -1, () => new GrowthFundBuyWindow(mirvane.growthFund!)),
  ...PackManager.PACKS.map((_, used) =>
    sale(`pack-${used + 1}`, () => {
      mirvane.packManager.updateInfo({ used });
      return new PackWindow();
    }),
  ),
];
