/*
 * Extends the plain app channel, which brings adverts, with a side icon that leads to the ruby
 * shop and draws attention while a rewarded advert is available.
 */
import { json } from '../boot/resources/links.ts';
import type { StandingIconEntry } from '../features/hud/sideBar/StandingIcon.ts';
import { canOpen, openLinked, type WindowLink } from '../features/hud/windowLink.ts';
import { mirvane } from '../mirvane.ts';
import { channel as plainApp } from './appAdverts.ts';
import type { Channel } from './Channel.ts';

const link: WindowLink = {
  window: 'HardCurrencyShopWindow',
  focus: 'RubiesShopFromIcon',
  controls: 'MenuBarGoldItem',
};

/** Leads to the rubies that an advert brings. */
const freeRubies: StandingIconEntry = {
  name: 'FreeRubiesIcon',
  animation: json('free_rubies_icon', 'free_rubies_json'),
  bundle: 'free_rubies_icon',
  press: () => openLinked(link),
  // Tests the same link that a press opens, so the icon shows only where pressing it can lead
  // somewhere.
  update(icon) {
    icon.setAttention(mirvane.rewardedAdsManager.isAvailable('rewarded'));
    return canOpen(link) && mirvane.environment.isMainScene() && !mirvane.travelBook.isExpedition();
  },
};

/** The iOS app of the Chinese store. */
export const channel: Channel = {
  ...plainApp,
  // Each call adds another listener, so this relies on being asked once, as `Channel` promises.
  icons() {
    mirvane.rewardedAdsManager.on('changeLoaderState:rewarded', () =>
      mirvane.sideBar.resetByClassName(freeRubies.name),
    );
    return [freeRubies];
  },
};
