/*
 * Shows the shop, subscription, growth fund and pack windows with pretended payments and
 * purchases. The helpers wrap one another: sale swaps the payments, fund and openGoldShop set the
 * player's state on top, and goldShop also overrides two checks. Each puts its replacements in
 * place before the window is created and hands the stage a cleaner that restores them.
 */
import { host } from '../engine/host.ts';
import { FakePayments } from '../features/monetisation/payments/FakePayments.ts';
import { CurrencyShopWindow } from '../features/shop/CurrencyShopWindow.ts';
import { GrowthFundBuyWindow } from '../features/shop/fund/GrowthFundBuyWindow.ts';
import { GrowthFundWindow } from '../features/shop/fund/GrowthFundWindow.ts';
import { PackManager } from '../features/shop/packs/PackManager.ts';
import { PackWindow } from '../features/shop/packs/PackWindow.ts';
import { TABS } from '../features/shop/shopTabs.ts';
import { Subscription } from '../features/shop/subscription/Subscription.ts';
import { SubscriptionWindow } from '../features/shop/subscription/SubscriptionWindow.ts';
import type { Window } from '../framework/ui/windows/Window.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { windowSection } from './windows.ts';

/** For a player who can pay, with play money. */
const sale = (name: string, open: () => Window): GallerySection => ({
  name,
  build(stage) {
    const { flags, payments } = mirvane;
    // The flag is kept by value because the flags object is changed in place, while payments are
    // replaced as a whole and need only the old reference.
    const { videoAdsMainMonetization } = flags;
    flags.videoAdsMainMonetization = false;
    mirvane.payments = new FakePayments().load();
    // The fake is already installed when it initializes.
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
    // A value of -1 stands for a fund not bought; the sections for a bought one pass 3.
    mirvane.growthFund!.updateInfo(received);
    return create();
  });

/** On the main board, where what pays again and again is for sale. */
const goldShop = (name: string, isSubscribed: boolean): GallerySection => ({
  name,
  build(stage) {
    const { environment, subscription } = mirvane;
    const { isMainScene } = environment;
    const { isAvailable } = subscription;
    // The checks are replaced on the shared objects, so all callers see the new answers until the
    // cleaner runs.
    environment.isMainScene = () => true;
    subscription.isAvailable = () => true;
    stage.addCleaner(() => {
      environment.isMainScene = isMainScene;
      subscription.isAvailable = isAvailable;
    });
    // openGoldShop is declared further down, which works because build runs only after the whole
    // module has been evaluated.
    return openGoldShop(name, isSubscribed).build(stage);
  },
});

const openGoldShop = (name: string, isSubscribed: boolean) =>
  sale(name, () => {
    mirvane.user.level = 10;
    const rewardTime = host.now();
    mirvane.subscription.updateInfo({ [Subscription.calcSource()]: { active: isSubscribed, rewardTime } });
    mirvane.growthFund!.updateInfo(isSubscribed ? 3 : -1);
    return new CurrencyShopWindow({
      tab: TABS.HARD_CURRENCY,
      priorityType: 'SubscriptionTile',
      finger: true,
    });
  });

export const packSections: GallerySection[] = [
  goldShop('shop-premium', false),
  goldShop('shop-premium-bought', true),
  sale('subscription', () => new SubscriptionWindow()),
  fund('growth-fund', -1, () => new GrowthFundWindow()),
  fund('growth-fund-bought', 3, () => new GrowthFundWindow()),
  fund('growth-fund-offer', -1, () => new GrowthFundBuyWindow(mirvane.growthFund!)),
  ...PackManager.PACKS.map((_, used) =>
    sale(`pack-${used + 1}`, () => {
      // The index is the number of packs already used: index 0 gives the section pack-1 with none
      // used.
      mirvane.packManager.updateInfo({ used });
      return new PackWindow();
    }),
  ),
];
