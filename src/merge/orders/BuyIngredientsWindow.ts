/*
 * Lists a set of ingredients as tiles and offers the whole set for one gold price. The price is
 * worked out in the constructor, and the tiles and the button are built when the window loads.
 * When the gold button calls back, the same `ingredients` object that was priced and shown goes
 * into the harvest. A tile can also hide the window for a while and scroll the board to a source
 * of its ingredient, after which the same window shows itself again.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/Node.ts';
import { HelpButton } from '../../framework/ui/buttons/HelpButton.ts';
import { UseGoldButton } from '../../framework/ui/buttons/UseGoldButton.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText, generateTTFText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { fitLines } from '../../framework/ui/text/fitLines.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';
import type { Ingredients } from '../save/Harvested.ts';
import { calcIngredientsPrice } from './calcIngredientsPrice.ts';
import { findIngredientSource } from './findIngredientSource.ts';

/** Seconds that the player looks at where the ingredient comes from. */
const LOOK = 1;

/** Sells what an order or a building still needs. */
export class BuyIngredientsWindow extends Window {
  /**
   * Worked out once from the constructor's ingredients. The button gets this number, and nothing
   * here refreshes it later.
   */
  private readonly price: number;

  constructor(
    private readonly game: Merge,
    private readonly ingredients: Ingredients,
  ) {
    super();
    this.price = calcIngredientsPrice(ingredients);
  }

  protected override onWindowLoaded(): void {
    const { width, height } = styles.BuyIngredientsWindow.button;
    super.onWindowLoaded({
      name: 'BuyIngredientsWindow',
      title: 'BuyIngredientsWindow.title',
      content: this.createContent(),
      buttons: [
        UseGoldButton.create({
          ...{ width, height },
          price: this.price,
          eventName: EVENTS.SPENT.INGREDIENT,
          onClicked: () => this.receive(),
        }),
      ],
    });
    mirvane.meta.showControlsWhileFocused('MenuBarGoldItem');
  }

  private createContent(): Node {
    const { margin, tile } = styles.BuyIngredientsWindow;
    // One tile for each code, in the key order of the object. An empty set leaves the row without
    // tiles.
    const tiles = Object.entries(this.ingredients).map(([code, amount]) => this.createTile(code, amount));
    const text = generateOnlyText('BuyIngredientsWindow.text', styles.FONTS.WINDOW_TEXT);
    const row = Layout.create(tiles, { direction: HORIZONTAL, margin: tile.margin, y: 0 });
    return Layout.create([text, row], { direction: VERTICAL, margin, x: 0 });
  }

  private createTile(code: string, amount: number): Node {
    const { width, height, picture, plate, name, help } = styles.BuyIngredientsWindow.tile;
    const { ORDER_AMOUNT_TEXT, WINDOW_TEXT } = styles.FONTS;
    // The ingredients hold only codes and amounts, so the stage comes from the harvest. Picture
    // and name use this same unit and therefore agree.
    const unit = { code, stage: this.game.harvested.restoreIngredientStage() };
    const tile = createScale9Sprite(frame('windows', 'windows_details_bg_png'), Scale9Rect.TwoPixelXY);
    tile.setContentSize(width, height);
    const image = makeUnitImage(unit, { preferStatic: true });
    image.setScale(picture.scale);
    tile.addChild(image).setPositionRound(picture);
    const amountPlate = createScale9Sprite(frame('windows', 'windows_group_bg_png'), Scale9Rect.TwoPixelXY);
    amountPlate.setContentSize(plate.width, plate.height);
    const text = generateTTFText(`x${amount}`, ORDER_AMOUNT_TEXT);
    amountPlate.addChild(text).setPosition(plate.width / 2, plate.height / 2);
    tile.addChild(amountPlate).setPositionRound(plate);
    const label = generateOnlyText(mirvane.unitsLibrary.getUnitName(unit), WINDOW_TEXT);
    fitLines(label, name);
    tile.addChild(label).setPositionRound(name);
    // On the main page the tiles get no help button, so `showSource` cannot be reached from there.
    if (!this.game.page.isMain())
      tile.addChild(HelpButton.create(() => this.showSource(code))).setPositionRound(help);
    return tile;
  }

  /** It is paid for. */
  private receive(): void {
    this.game.harvested.addList(this.ingredients);
    this.close();
  }

  /** Leaves the view of the board free for a moment. */
  private showSource(code: string): void {
    const { game } = this;
    const source = findIngredientSource(game, code);
    // Without a source the window stays open, and a notification is the only answer.
    if (!source) {
      mirvane.notification.create('Quest.find.empty');
      return;
    }
    // Hidden and not closed, because this same window, with its price and its callback, comes back
    // below.
    this.hideSelf();
    const { x, y } = source as Point;
    game.map.onAddTarget(x, y);
    game.scrollToUnit({ x, y });
    // The scroll time is divided by 1000 to add up with `LOOK` in seconds: 500 gives 0.5 + 1 = 1.5
    // seconds until the window returns.
    this.scheduleOnce(() => this.displaySelf(), game.getScrollTotalTime() / 1000 + LOOK);
  }
}
