/*
 * Puts a lottery ticket on a node, with a picture that depends on the platform's lottery trait,
 * the options of the current lottery event and the language. The constructor hands its base class
 * a callback, so the picture is chosen when that callback runs and not when the ticket is made.
 * Placing is a separate step: addTo reads the styles, scales the ticket and hangs it on the given
 * node.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { hasFrame } from '../../../boot/resources/resolve.ts';
import type { Node } from '../../../engine/Node.ts';
import type { Place } from '../../../engine/position.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { mirvane } from '../../../mirvane.ts';
import { LateImage } from './LateImage.ts';

/** Where a ticket hangs. */
export type TicketPlace = Place & { scale?: number };

/** What the running lottery wants of its tickets. */
interface LotteryOptions {
  okLottery?: boolean;
  lottery10k?: boolean;
  vkSaleDay?: boolean;
}

const getLotteryOptions = (): LotteryOptions =>
  mirvane.eventManager.getFeatureEvent('lottery')?.options ?? {};

export const isVkSaleDay = (): boolean =>
  mirvane.platform.traits.lottery === 'vk' && Boolean(getLotteryOptions().vkSaleDay);

export type LotteryPosition = keyof typeof styles.LotteryIcon;

/** Of every ticket. */
const SIZE = { width: 150, height: 84 };

/** A ticket, as the channel prints it. It comes when it is seen: lotteries are rare. */
export class LotteryIcon extends LateImage {
  constructor(isLargePrize: boolean) {
    super(SIZE, 'lottery', () => new Sprite(choosePicture(isLargePrize)));
  }

  addTo(node: Node, position: LotteryPosition = 'bottom'): this {
    // On a sale day a position without a style of its own falls back to the common one.
    const own = isVkSaleDay() ? styles.VkLotteryIcon[position] : undefined;
    const place: TicketPlace = own ?? styles.LotteryIcon[position];
    this.setScale(place.scale ?? 1);
    node.addChild(this, 1).setPositionRound(place);
    return this;
  }
}

function choosePicture(isLargePrize: boolean): string {
  if (isVkSaleDay()) return frame('lottery', 'vk_lottery');
  const { okLottery, lottery10k } = getLotteryOptions();
  // An absent okLottery counts as on; an explicit false leads to the language tickets below.
  if (mirvane.platform.traits.lottery === 'ok' && okLottery !== false)
    return isLargePrize && lottery10k ? frame('lottery', 'ok_lottery_10k') : frame('lottery', 'ok_lottery');
  // Language "de" asks for lottery_de, and lottery_en stands in where that frame does not exist.
  const own = `lottery_${mirvane.settings.language}`;
  return hasFrame('lottery', own) ? frame('lottery', own) : frame('lottery', 'lottery_en');
}
