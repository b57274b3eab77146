/*
 * Shows the offers of games with levels: the piggy bank in two states, the window of experience,
 * and an advert that flies over a level. Each section first installs the styles and swaps the
 * market through useMarket, and only then makes its window or view. The flying advert has no
 * window of its own and is driven by a timer, which its cleaner must stop.
 */
import { host } from '../engine/host.ts';
import type { Window } from '../framework/ui/windows/Window.ts';
import { installLevelRewardTypes } from '../levelgames/levelRewardTypes.ts';
import { ExpInfoWindow } from '../levelgames/offers/ExpInfoWindow.ts';
import { FlyingAd, type FlyingAdPlace } from '../levelgames/offers/FlyingAd.ts';
import { FlyingAdView } from '../levelgames/offers/FlyingAdView.ts';
import { PiggyBank } from '../levelgames/offers/PiggyBank.ts';
import { PiggyBankWindow } from '../levelgames/offers/PiggyBankWindow.ts';
import { installLevelOfferStyles } from '../levelgames/offers/styles.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { useMarket } from './levelShops.ts';
import { loadBundles } from './loadBundles.ts';
import { windowSection } from './windows.ts';

/**
 * An empty market means a match3 game without adverts as the price. The window comes from a
 * function, so that it is made after the styles and the market are in place.
 */
const offer = (name: string, create: () => Window): GallerySection => ({
  name,
  build(stage) {
    installLevelOfferStyles();
    useMarket(stage, {});
    return windowSection(name, create).build(stage);
  },
});

const bank = (name: string, wins: number) =>
  offer(name, () => {
    const piggyBank = new PiggyBank();
    piggyBank.updateInfo({ active: true, when: host.now(), level: 1, amount: 1800 });
    // The sum is asked anew before each win, so the bank itself decides how much every win adds;
    // four wins and ten wins give the two sections.
    for (let win = 0; win < wins; win++) piggyBank.addGold(piggyBank.getAddAmount());
    return new PiggyBankWindow(piggyBank);
  });

/** Over a level in which some moves were made. What it brings is used by this script in place of a game. */
const flyingAd: GallerySection = {
  name: 'flying-ad',
  async build(stage) {
    installLevelOfferStyles();
    installLevelRewardTypes();
    useMarket(stage, { adverts: 'ready' });
    await loadBundles(['flying_ad']);
    const level: FlyingAdPlace = {
      ...{ kind: 'level', moves: 3, canDiscover: true },
      // There is no level to receive the booster, so a notice names it instead.
      use: (booster) => mirvane.notification.create(`The level uses booster ${booster}`),
    };
    const ad = new FlyingAd(level).start();
    stage.addChild(FlyingAdView.create(ad, stage));
    // This timer belongs to the platform and not to the stage, so it would go on after the section
    // is left if the cleaner did not clear it.
    const timer = setInterval(() => ad.update(), 1000);
    stage.addCleaner(() => {
      clearInterval(timer);
      ad.disable();
      mirvane.meta.removeControl('flyingAd');
    });
    // The first update comes at once; otherwise the advert would wait a second for the timer.
    ad.update();
  },
};

/** What games with levels offer for money and for adverts. */
export const levelOfferSections: GallerySection[] = [
  bank('piggy-bank', 4),
  bank('piggy-bank-full', 10),
  offer('exp-shop', () => new ExpInfoWindow()),
  flyingAd,
];
