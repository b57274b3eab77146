import { FakePayments } from '../features/monetisation/payments/FakePayments.ts';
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

export const packSections: GallerySection[] = [
  ...PackManager.PACKS.map((_, used) =>
    sale(`pack-${used + 1}`, () => {
      mirvane.packManager.updateInfo({ used });
      return new PackWindow();
    }),
  ),
];
