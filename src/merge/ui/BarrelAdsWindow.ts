/*
 * Builds a window that lists the gifts of a barrel, each with a tile and a button that offers it
 * for an advert. The barrel supplies the lists of units and runs the advert; the window only lays
 * them out and closes when the barrel calls back. Sizes and directions depend on how the screen is
 * held at the moment of building.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import type { Node } from '../../engine/Node.ts';
import { Button } from '../../framework/ui/Button.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText, generateTTFText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { UnitOnCell } from '../../map2d/view/UnitOnCell.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Barrel } from '../components/Barrel.ts';

/** How much of the row's width the text over it takes. */
const TEXT_WIDTH = 0.8;

/**
 * Read anew at each call, so that the sizes belong to the present mode of the screen.
 */
const table = () => mirvane.wideMode.read(styles.BarrelAdsWindow);
const isUpright = () => mirvane.wideMode.mode === WideMode.VERTICAL;
const line = { direction: HORIZONTAL, y: 0 };
const column = { direction: VERTICAL, x: 0 };

/** Three gifts, and an advert for one of them. */
export class BarrelAdsWindow extends Window {
  constructor(private readonly barrel: Pick<Barrel, 'listItems' | 'showItemAds'>) {
    super();
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'barreladswindow',
      title: 'BarrelAdsWindow.title',
      content: this.createContent(),
    });
  }

  private createContent(): Node {
    const { itemsMargin, contentMargin } = table();
    const items = this.barrel.listItems().map((units) => this.createItem(units));
    // Upright, the items stand below each other and each has its button beside the tile. Across,
    // both directions are swapped: items side by side, buttons underneath.
    const row = Layout.create(items, { ...(isUpright() ? column : line), margin: itemsMargin });
    const text = generateOnlyText('BarrelAdsWindow.subTitle', styles.FONTS.BARREL_ADS_TITLE);
    text.setHorizontalAlignment('center');
    // The row has to exist first, because its width sets where the text wraps. Across, a row of
    // 1000 gives the text 800; upright it may use the full width.
    text.setWrapWidth(isUpright() ? row.width : TEXT_WIDTH * row.width);
    return Layout.create([text, row], { direction: VERTICAL, margin: contentMargin, x: 0 });
  }

  private createItem(units: readonly UnitReference[]): Node {
    const { width, height, icon, title, strip, button } = table().item;
    // One gift is a list of units, and its first one stands for all of them in name and picture.
    // The list must therefore not be empty.
    const [first] = units as [UnitReference];
    const tile = createScale9Sprite(frame('windows', 'windows_details_bg_png'), Scale9Rect.TwoPixelXY);
    tile.setContentSize(width, height);
    const name = generateOnlyText(mirvane.unitsLibrary.getUnitName(first), styles.FONTS.BARREL_ADS_TITLE);
    name.fitTo(title.width, title.height);
    tile.addChild(name).setPositionRound(title);

    const plate = createScale9Sprite(frame('windows', 'windows_group_bg_png'), Scale9Rect.TwoPixelXY);
    plate.setContentSize(strip.width, strip.height);
    // The length of the list is the amount, so four entries read "x4".
    const amount = generateTTFText(`x${units.length}`, styles.FONTS.BARREL_ADS_AMOUNT);
    plate.addChild(amount).setPosition(strip.width / 2, strip.height / 2);
    tile.addChild(plate).setPositionRound(strip);

    const picture = UnitOnCell.create(first, { shining: true });
    picture.setScale(icon.scale);
    tile.addChild(picture).setPositionRound(icon);
    return Layout.create([tile, this.createButton(units)], {
      ...(isUpright() ? line : column),
      margin: button.margin,
    });
  }

  private createButton(units: readonly UnitReference[]): Node {
    const { width, height } = table().item.button;
    return Button.create({
      ...{ width, height },
      type: styles.UI.Button.Images.button_blue,
      text: '##FREE',
      // The click alone leaves the window open. It closes when the barrel calls the listener it is
      // handed along with the units of this gift.
      onClicked: () =>
        this.barrel.showItemAds(
          units,
          this.createListener(() => this.close()),
        ),
    });
  }
}
