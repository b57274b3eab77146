/*
 * Draws one lot of the sale as a row: overlapping pictures of its units on a plate, then a button
 * with the price and the old price struck through. The constructor makes the parts, and build lays
 * them out on a larger background. A click goes out through the callback; the node itself neither
 * charges nor checks anything. Its owner reports the sale back through setSold, which dims the
 * row.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { Node } from '../../../engine/Node.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { TextWithIcon } from '../../../framework/ui/TextWithIcon.ts';
import { makeUnitImage } from '../../../map2d/view/unitPictures.ts';
import { mirvane } from '../../../mirvane.ts';
import type { SaleLot } from './PeriodicSaleLogic.ts';

/**
 * Opacity of the units and the old price once the lot is sold.
 */
const SOLD = 160;
const LINE_TURN = -8;
/** Around the price, in parts of the button's height. */
const BELOW_OLD_PRICE = { left: 0.3, right: 0.3, top: 0.4, bottom: 0.05 };

/** Some units, what they cost, and what they cost at other times. */
export class PeriodicSaleLot extends Node {
  private readonly units: Node;
  private readonly oldPrice: Node;
  private readonly button: Button;

  constructor(
    private readonly lot: SaleLot,
    onClicked: () => void,
  ) {
    super();
    this.units = this.createUnits();
    // The button takes the old price in as a child, so this has to be made first.
    this.oldPrice = this.createOldPrice();
    this.button = this.createButton(onClicked);
  }

  override build(): void {
    const { buttonMargin: margin, lotBg } = styles.PeriodicSaleLot;
    const row = Layout.create([this.units, this.button], { direction: HORIZONTAL, margin, y: 0 });
    lay(row, this, frame('periodic_sale', 'lotBg'), lotBg);
  }

  private createUnits(): Node {
    const { units } = this.lot;
    const { item, itemsBg, amount } = styles.PeriodicSaleLot;
    // Each picture is scaled into a holder of one fixed size, so the row keeps even steps whatever
    // the pictures measure. With a width of 150 and a margin of -60, three units take 3 * 150 - 2
    // * 60 = 330.
    const pictures = Array.from({ length: units.amount }, (_, index) => {
      const picture = makeUnitImage(units, { preferStatic: true });
      fitToBox(picture, item);
      const place = new Node();
      place.setContentSize(item);
      place.setAnchorPoint(0.5, 0.5);
      place.addChild(picture).setPosition(item.width / 2, item.height / 2);
      // Where neighbours overlap, earlier units lie over later ones: the values run 0, -1, -2.
      place.zOrder = -index;
      return place;
    });
    const row = Layout.create(pictures, { direction: HORIZONTAL, margin: item.margin, y: 0 });
    const plate = lay(row, new Node(), frame('periodic_sale', 'itemsBg'), itemsBg);
    const text = generateTTFText(`x${units.amount}`, styles.FONTS.PERIODIC_LOT_AMOUNT);
    plate.addChild(text, 1).setPositionRound(amount);
    const position = styles.UI.Tooltip.LOCATION.above;
    mirvane.tooltipManager.create(plate, { text: mirvane.unitsLibrary.getUnitName(units), position });
    return plate;
  }

  private createOldPrice(): Node {
    const { line } = styles.PeriodicSaleLot.button;
    const { FONTS, COLORS } = styles;
    const price = TextWithIcon.create(`$$${this.lot.oldPrice}`, { font: FONTS.PERIODIC_LOT_WAS });
    const stroke = createScale9Sprite(frame('digits', 'underline_png'));
    // Measured from the finished text, so the line grows with the digits of the price.
    stroke.setContentSize(price.width + line.extra, line.height);
    stroke.color = COLORS.COLOR_RED;
    stroke.rotation = LINE_TURN;
    price.addChild(stroke, 1).setPosition(price.width / 2, price.height / 2);
    return price;
  }

  private createButton(onClicked: () => void): Button {
    const { width, height, oldPrice } = styles.PeriodicSaleLot.button;
    const button = Button.create({
      type: { ...styles.UI.Button.Images.small_button_green, SKIP_RESOLUTION: { padding: BELOW_OLD_PRICE } },
      width,
      height,
      text: `$$${this.lot.price}`,
      textOff: textKey('SoldOut'),
      onClicked,
    });
    button.addChild(this.oldPrice, 1).setPositionRound(oldPrice);
    return button;
  }

  /**
   * The window calls this again for lots sold earlier. It sets fixed values, and nothing here
   * takes them back.
   */
  setSold(): void {
    this.button.disable();
    for (const node of [this.units, this.oldPrice]) {
      // The pictures are nested several nodes deep; without the cascade the opacity would not
      // reach them.
      node.setCascadeOpacityEnabledRecursively(true);
      node.opacity = SOLD;
    }
  }
}

/** Puts a row into a box of its size, on a plate that is larger. */
function lay<T extends Node>(row: Node, box: T, image: string, more: { x: number; y: number }): T {
  // A row of 400 by 170 with 90 and 40 more gets a plate of 490 by 210, which sticks out 45 at the
  // sides and 20 above and below. The box keeps the size of the row, so a layout outside does not
  // count the overhang.
  const { width, height } = row;
  const plate = createScale9Sprite(image, Scale9Rect.TwoPixelXY);
  plate.setContentSize(width + more.x, height + more.y);
  box.setContentSize(width, height);
  box.setAnchorPoint(0.5, 0.5);
  // The plate goes in first, so that it is drawn beneath the row.
  for (const node of [plate, row]) box.addChild(node).setPosition(width / 2, height / 2);
  return box;
}
