import { styles } from '../../../boot/base/styles.ts';
import { delay, repeatForever, rotateTo, sequence } from '../../../engine/actions/index.ts';
import type { Node } from '../../../engine/Node.ts';
import { mirvane } from '../../../mirvane.ts';
import { generateTTFText } from '../kit/texts.ts';
import { isVkSaleDay, LotteryIcon, type LotteryPosition } from './LotteryIcon.ts';

const PAUSE = 3;
const TURN = 0.2;
const WOBBLE = [10, -10, 10, -10, 0];

/** While the calendar has a lottery, whoever buys something takes part: its ticket hangs on what is for sale. */
export const Lottery = {
  isActive(): boolean {
    const { eventManager, flags } = mirvane;
    return eventManager.isActive('lottery') && !flags.videoAdsMainMonetization;
  },

  /** What has to be loaded for its tickets. */
  listBundles(): readonly string[] {
    return Lottery.isActive() ? ['lottery'] : [];
  },

  addIcon(node: Node, position?: LotteryPosition, isLargePrize = false): Node | undefined {
    if (!Lottery.isActive()) return undefined;
    const icon = LotteryIcon.create(isLargePrize).addTo(node, position);
    icon.runAction(
      repeatForever(sequence(delay(PAUSE), ...WOBBLE.map((degrees) => rotateTo(TURN, degrees)))),
    );
    return icon;
  },

  /** Tells of it at the foot of a window. */
  addText(window: Node): void {
    if (!Lottery.isActive()) return;
    const info = isVkSaleDay() ? 'Lottery.infoSaleDay' : 'Lottery.info';
    const text = generateTTFText(info, styles.FONTS.SMALL_WHITE_TEXT);
    text.fitTo(window.width);
    window.addChild(text, 1).setPositionRound(styles.Lottery);
  },
};
