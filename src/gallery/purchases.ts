/*
 * Sections for trying out purchases and adverts without real money: three buttons over fake
 * payments, two advert bubbles and a window. The purchase section changes shared state in mirvane
 * (payments, a flag and the main scene check) and hands the stage a cleaner that puts it back. The
 * payments object in mirvane is the link between the buttons: the first two replace it, the third
 * asks the current one to restore.
 */
import { EVENTS } from '../boot/base/events.ts';
import { host } from '../engine/host.ts';
import type { Node } from '../engine/Node.ts';
import { AdBubble } from '../features/monetisation/ads/AdBubble.ts';
import { AdBubbleView } from '../features/monetisation/ads/AdBubbleView.ts';
import { VIPRewardedWindow } from '../features/monetisation/ads/VIPRewardedWindow.ts';
import { FakePayments } from '../features/monetisation/payments/FakePayments.ts';
import type { PurchaseCallback } from '../features/monetisation/payments/purchaseCodes.ts';
import { Product } from '../features/shop/Product.ts';
import { Button } from '../framework/ui/Button.ts';
import { VERTICAL } from '../framework/ui/kit/constants.ts';
import { Layout } from '../framework/ui/Layout.ts';
import { mirvane } from '../mirvane.ts';
import { useSampleAdverts } from './adverts.ts';
import type { GallerySection } from './GallerySection.ts';
import { loadBundles } from './loadBundles.ts';
import { windowSection } from './windows.ts';

/** Takes play money and keeps silent; the goods come only when somebody asks for them later. */
class ForgetfulPayments extends FakePayments {
  /**
   * Holds one product, the last that was bought and not yet asked for.
   */
  private forgotten: Product | undefined;

  /**
   * The callback is left uncalled, so the buyer hears neither success nor failure.
   */
  protected override _purchase(product: Product, _onResult: PurchaseCallback): void {
    this.forgotten = product;
  }

  protected override _restore(): void {
    const { forgotten: product } = this;
    if (!product) return;
    // Cleared before the product is handed over, so a second restore finds nothing and the same
    // purchase is not delivered twice.
    this.forgotten = undefined;
    this.keepFound({ itemId: product.itemId, paymentId: `late${host.now()}` });
  }
}

const key = 'gold500';

function showPurchases(stage: Node): void {
  const { environment, flags, payments } = mirvane;
  // The old values are read before they are overwritten below; the cleaner needs them.
  const { videoAdsMainMonetization } = flags;
  const isMainScene = environment.isMainScene;
  flags.videoAdsMainMonetization = false;
  environment.isMainScene = () => true;
  stage.addCleaner(() => {
    mirvane.payments = payments;
    flags.videoAdsMainMonetization = videoAdsMainMonetization;
    environment.isMainScene = isMainScene;
  });
  // Every click makes new payments, and a forgotten product belongs to the object that took it. To
  // find it, press the restore button right after the silent purchase; a purchase in between puts
  // another object in its place. Before any purchase, restore goes to the payments that mirvane
  // had already.
  const buyFrom = (Payments: typeof FakePayments) => {
    mirvane.payments = new Payments().load();
    mirvane.payments.initialize();
    Product.Create(key)!.buy();
  };
  const buttons = [
    ['Buy', () => buyFrom(FakePayments)],
    ['Buy, and hear nothing', () => buyFrom(ForgetfulPayments)],
    ['Look for what was lost', () => mirvane.payments.restore()],
  ] as const;
  const column = Layout.create(
    buttons.map(([text, onClicked]) => Button.create({ width: 760, height: 120, text, onClicked })),
    { direction: VERTICAL, margin: 40, x: 0 },
  );
  // The buttons are laid out at full size and shrunk together: 760 by 120 becomes 456 by 72.
  column.setScale(0.6);
  // Windows have no shadow here, and open above it.
  stage.addChild(column).setPositionRound({ x: { align: 'center' }, y: { align: 'bottom', dy: 20 } });
}

async function showBubbles(stage: Node): Promise<void> {
  await loadBundles(['tile_shop']);
  // What useSampleAdverts returns is given to the stage as the cleaner, so the sample adverts end
  // with the section.
  stage.addCleaner(useSampleAdverts('ready'));
  for (const [index, skin] of ['regular', 'x2'].entries()) {
    const bubble = new AdBubble({ event: EVENTS.ADS.FREEX2, skin, onSuccess() {} }).start();
    const view = AdBubbleView.create(bubble);
    view.setScale(2);
    // Index 0 goes 250 to the left of the middle, index 1 goes 250 to the right.
    stage.addChild(view).setPosition(stage.width / 2 + (index ? 250 : -250), stage.height / 2);
  }
}

export const purchaseSections: GallerySection[] = [
  { name: 'purchases', build: showPurchases },
  { name: 'advert-bubbles', build: showBubbles },
  windowSection(
    'vip-no-advert',
    () =>
      new VIPRewardedWindow(
        () => {},
        () => {},
      ),
  ),
];
