/*
 * Sells a full refill for a fixed 100 gold instead of a price from the catalogue. The shop reads
 * the button text, the reward and the description from here, while everything else comes from
 * ProductTileModel. A purchase takes the gold first, then hands out the energy, then reports back.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { url } from '../../../boot/resources/links.ts';
import { openRewards } from '../../../framework/rewards/openRewards.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import { mirvane } from '../../../mirvane.ts';
import { ProductTileModel, type TileDescription } from './ProductTileModel.ts';

/** Gold. */
const PRICE = 100;

/** Fills up all energy, or all lives. */
export class RefillLivesTileModel extends ProductTileModel {
  override getReward(): RewardMap {
    return { lives: mirvane.lives.getMaxLives() };
  }

  override getCurrentPrice(): string {
    return `$$${PRICE}`;
  }

  override getProductDescription(): TileDescription {
    return { reward: true };
  }

  override buy(onDone: () => void): void {
    // With too little gold nothing is given and onDone is not called: 99 gold stays 99, while 101
    // leaves 1.
    if (!mirvane.user.spendHard(EVENTS.SPENT.LIVES, PRICE)) return;
    openRewards({ energy: mirvane.lives.getMaxLives() }, { event: 'buy_hard' });
    mirvane.audio.playSound(url('main', 'shop_buy_effect'));
    onDone();
  }
}
