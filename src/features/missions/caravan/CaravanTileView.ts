/*
 * Draws one box for sale as a tile with two sides. The front has the person, the rewards that come
 * along and the value seal; the back has a grid of the possible units with their chances and the
 * number of items. Title, help button and buy button belong to neither side and stay in view.
 * `build` sorts the nodes into the `front` and `back` lists, and the help button later fades one
 * list in and the other out, so a node that should turn with the tile must be in one of them.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { fadeIn, fadeOut, hide, moveTo, sequence, show } from '../../../engine/actions/index.ts';
import { NineSlice } from '../../../engine/NineSlice.ts';
import type { Node } from '../../../engine/Node.ts';
import type { Place } from '../../../engine/position.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import { RewardsListComponent } from '../../../framework/rewards/RewardsListComponent.ts';
import { HelpButton } from '../../../framework/ui/buttons/HelpButton.ts';
import { UseGoldButton } from '../../../framework/ui/buttons/UseGoldButton.ts';
import { GridLayout } from '../../../framework/ui/GridLayout.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, getScale9Rect, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import {
  __generateNotLocalizedText,
  generateOnlyText,
  generateTTFText,
} from '../../../framework/ui/kit/texts.ts';
import { formatPercent } from '../../../framework/ui/text/formatPercent.ts';
import { TileBadge } from '../../../framework/ui/views/TileBadge.ts';
import { makeUnitImage } from '../../../map2d/view/unitPictures.ts';
import { mirvane } from '../../../mirvane.ts';
import type { CupData, UnitReference } from '../../../units/families/StageRecord.ts';
import { Prizes } from '../../../units/prizes/Prizes.ts';
import type { Product } from '../../shop/Product.ts';

/**
 * Shared by the title's move and both fades, so that they end together.
 */
const TURN = 0.3;
const PLATE = frame('caravan', 'inner_bg_png');
/**
 * The look of the help button while the back is seen.
 */
const BACK = {
  button_png: frame('caravan', 'return_button_png'),
  button_on_png: frame('caravan', 'return_button_on_png'),
};

/** Everything that may come out of a box. */
export const listBoxUnits = ({ units }: CupData): readonly UnitReference[] =>
  Prizes.Generate([{ units }], { listOnly: true }).flatMap((prize) => ('code' in prize ? [prize] : []));

/** A box that the caravan sells. Its other side shows what may be in it. */
export class CaravanTileView extends NineSlice {
  readonly keeps = 'entry';
  /**
   * Changed only by `onHelpButtonClicked`, which moves the nodes along with it.
   */
  private isHelpShown = false;
  private readonly title: Node;
  private readonly helpButton: HelpButton;
  /** What is seen on one side only. */
  private readonly front: Node[] = [];
  private readonly back: Node[] = [];

  constructor(
    private readonly product: Product,
    private readonly cup: CupData,
    private readonly callback: () => void,
  ) {
    const picture = frame('caravan', 'tile_bg_png');
    super(picture, getScale9Rect(picture, Scale9Rect.TwoPixelXY));
    // Made here and not in `build`, because the turning code needs both nodes as fields. It may
    // read `product` already, as parameter properties are set right after `super`.
    this.title = this.createTitle();
    this.helpButton = HelpButton.create(() => this.onHelpButtonClicked());
  }

  override build(): void {
    const { product } = this;
    const { width, height, title, grid, amount, person, rewards, help, badge, button } =
      mirvane.wideMode.read(styles.CaravanTileView);
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    // Adds a node at its place and, when a side is given, enters it in that side's list. Without a
    // side the node is seen on both.
    const put = (node: Node, place: Place, side?: Node[]) => {
      this.addChild(node).setPositionRound(place);
      side?.push(node);
    };
    put(this.createGrid(), grid, this.back);
    const text = generateOnlyText('Caravan.ItemsAmount', styles.FONTS.CARAVAN_PROBABILITY, {
      amount: this.cup.amount,
    });
    put(text, amount, this.back);
    // The person and the seal are optional; a product without them leaves those places empty.
    if (product.person) put(new Sprite(product.person), person, this.front);
    put(this.createRewardsBlock(), rewards, this.front);
    if (product.value) {
      const seal = TileBadge.create({ type: 'value', value: product.value });
      seal.setScale(badge.scale);
      put(seal, badge, this.front);
    }
    put(this.title, title);
    this.helpButton.setScale(help.scale);
    put(this.helpButton, help);
    const buy = UseGoldButton.create({
      width: button.width,
      height: button.height,
      price: product.price,
      eventName: `${EVENTS.SPENT.CARAVAN}${product.order}`,
      onClicked: this.callback,
    });
    put(buy, button);
    // Lets the fades reach the children too. It runs after everything has been put, since it goes
    // through the finished lists.
    for (const node of [...this.front, ...this.back]) node.setCascadeOpacityEnabledRecursively(true);
    // The tile starts with its front. Opacity is set to 0 as well as visibility, so that the first
    // fade in begins from nothing.
    for (const node of this.back) {
      node.visible = false;
      node.opacity = 0;
    }
  }

  private createTitle(): Node {
    const { width, height, textWidth, scale } = mirvane.wideMode.read(styles.CaravanTileView).title;
    const ribbon = createScale9Sprite(frame('caravan', 'title_bg_png'), Scale9Rect.TwoPixelXY);
    ribbon.setContentSize(width, height);
    const font = styles.FONTS.WHITE_TEXT;
    // The font is copied with a new size, which leaves the shared style as it is for other texts.
    const text = __generateNotLocalizedText(this.product.title ?? '', { ...font, size: scale * font.size });
    // Keeps a long title within the ribbon.
    text.fitTo(textWidth);
    ribbon.addChild(text).setPositionRound({ x: { align: 'center' }, y: { align: 'center' } });
    return ribbon;
  }

  /** What may be in it, each as likely as the others. */
  private createGrid(): Node {
    const { columns, margin, slot, picture, chance } = mirvane.wideMode.read(styles.CaravanTileView).grid;
    // One rounded figure serves all slots: 3 units give 33 each and 6 give 17, so the figures need
    // not add up to 100.
    const likelihood = formatPercent(Math.round(100 / this.cup.units.length));
    const slots = listBoxUnits(this.cup).map((unit) => {
      const plate = createScale9Sprite(PLATE, Scale9Rect.TwoPixelXY);
      plate.setContentSize(slot);
      const image = makeUnitImage(unit, { preferStatic: true });
      fitToBox(image, picture);
      plate.addChild(image).setPosition(slot.width / 2, slot.height / 2);
      const text = generateTTFText(likelihood, styles.FONTS.CARAVAN_PROBABILITY);
      // The higher order keeps the chance above the picture.
      plate.addChild(text, 1).setPositionRound(chance);
      return plate;
    });
    return GridLayout.create(slots, { columns, margin });
  }

  private createRewardsBlock(): Node {
    const { width, height, icon, plus, list } = mirvane.wideMode.read(styles.CaravanTileView).rewards;
    // Takes the unit out of the rewards, so that the column lists only what comes besides it. The
    // product's own reward is not changed.
    const { unit: _box, ...rewards } = this.product.reward as RewardMap;
    const block = createScale9Sprite(PLATE, Scale9Rect.TwoPixelXY);
    block.setContentSize(width, height);
    if (this.product.icon) block.addChild(new Sprite(this.product.icon)).setPositionRound(icon);
    block.addChild(new Sprite(frame('caravan', 'plus_png'))).setPositionRound(plus);
    const column = RewardsListComponent.create(rewards, {
      columns: 1,
      margin: { y: 0 },
      small: true,
      textDirection: HORIZONTAL,
      iconDimensions: list.icon,
      iconWrap: list.icon,
      textWrap: list.text,
      font: styles.FONTS.CARAVAN_REWARDS_BLOCK_TEXT,
      noShowControls: true,
    });
    column.setScale(list.scale);
    block.addChild(column).setPositionRound(list);
    return block;
  }

  /** Whether its other side is seen. */
  get choice(): boolean {
    return this.isHelpShown;
  }

  set choice(isHelpShown: boolean) {
    // Setting the side that is already seen does nothing; otherwise it turns the tile just as a
    // touch would, with the same animation.
    if (isHelpShown !== this.isHelpShown) this.onHelpButtonClicked();
  }

  private onHelpButtonClicked(): void {
    // Flipped first, as the button's look, the title's place and the choice of lists below all
    // depend on the new value.
    this.isHelpShown = !this.isHelpShown;
    const { isHelpShown, title } = this;
    this.helpButton.setType(isHelpShown ? BACK : this.helpButton.settings.type);
    const place = mirvane.wideMode.read(styles.CaravanTileView)[isHelpShown ? 'titleOfHelp' : 'title'];
    const { x, y } = title.calculatePositionRound(place)!;
    // A second touch may come before the first turn has ended. The old move is stopped so that it
    // does not compete with the new one.
    title.stopAllActions();
    title.runAction(moveTo(TURN, x, y));
    // From here on the two lists simply swap roles: turning to the back shows `back` and hides
    // `front`, and turning again does the reverse.
    const [shown, hidden] = isHelpShown ? [this.back, this.front] : [this.front, this.back];
    // Stops unfinished fades on both sides. Otherwise an earlier `hide` could still come at the
    // end of its sequence and take away a node that has just been shown again.
    for (const node of [...shown, ...hidden]) node.stopAllActions();
    // A hidden node is made visible before its fade, or the fade would not be seen.
    for (const node of shown) node.runAction(sequence(show(), fadeIn(TURN)));
    // The order is reversed here: hiding first would cut the fade out short.
    for (const node of hidden) node.runAction(sequence(fadeOut(TURN), hide()));
  }
}
