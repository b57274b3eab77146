/*
 * Builds a plain card with a fixed caption and a button, where a click on either the card or the
 * button goes through ShopTile's buy. The caption is made once in build, while the button is
 * replaced at each updateTileState.
 */
import { styles } from '../../../boot/base/styles.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import type { MoreTileModel } from '../models/MoreTileModel.ts';
import { ShopTile } from './ShopTile.ts';
import { TileButton } from './TileButton.ts';

/** Says that there is more, and leads there. */
export class MoreTile extends ShopTile<MoreTileModel> {
  override build(): void {
    const { width, height, text } = styles.MoreTile;
    this.addCard(width, height);
    const label = generateOnlyText('ShopWindow.showMore', styles.FONTS.WINDOW_TEXT);
    label.setHorizontalAlignment('center');
    label.setWrapWidth(text.width);
    label.fitTo(text.width, text.height);
    this.addChild(label).setPositionRound(text);
    this.listen();
    super.build();
  }

  override updateTileState(): void {
    // The button is a direct child of the tile, so the old one must be taken off or both would
    // show.
    this.button?.removeFromParent();
    // The button reads availability and attention from the model as it is made, so no
    // updateAvailability call follows.
    this.button = TileButton.create(this.tileModel, {
      type: styles.UI.Button.Images.button_blue,
      noIcons: true,
      onClicked: () => this.buy(),
    });
    this.addChild(this.button, 1).setPositionRound(styles.MoreTile.button);
  }
}
