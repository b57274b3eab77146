/*
 * Turns one lottery prize into a node to show: a number becomes text in the lottery's value font,
 * anything else the static picture of its unit, fitted into a box of 90 by 90.
 */
import { styles } from '../../../boot/base/styles.ts';
import type { Node } from '../../../engine/Node.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { makeUnitImage } from '../../../map2d/view/unitPictures.ts';
import type { LotteryValue } from './EnergyLottery.ts';

const UNIT = { width: 90, height: 90 };

/** What there is to win: so much energy, or a unit. */
export function createPrizeImage(value: LotteryValue): Node {
  if (typeof value === 'number') return generateTTFText(value, styles.FONTS.ENERGY_LOTTERY_VALUE_TEXT);
  const image = makeUnitImage(value.unit, { preferStatic: true });
  fitToBox(image, UNIT);
  return image;
}
