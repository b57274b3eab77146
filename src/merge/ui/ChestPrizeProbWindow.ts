/*
 * Shows a chest with the number of things it gives and a tile for each kind it may hold, with an
 * amount or a chance. The odds come ready from the caller; nothing is drawn or calculated here
 * apart from the wording and the layout. The tiles form a grid, which goes into a scroll when it
 * is too large for the room given by the styles.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { textKey } from '../../boot/resources/names.ts';
import type { Node } from '../../engine/Node.ts';
import { GridLayout } from '../../framework/ui/GridLayout.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import { formatPercent } from '../../framework/ui/text/formatPercent.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { UnitOnCell } from '../../map2d/view/UnitOnCell.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';

/** What may be in it: so many of a kind, or one with this chance in percent. */
type Content = UnitReference & ({ amount: number } | { prob: number });

/**
 * A range of 1 to 1 changes the wording of the window; any other range is written out with both
 * ends.
 */
export interface Odds {
  minAmount: number;
  maxAmount: number;
  types: readonly Content[];
}

const table = () => mirvane.wideMode.read(styles.ChestPrizeProbWindow);

/** Tells what a chest can hold. */
export class ChestPrizeProbWindow extends Window {
  constructor(
    private readonly unit: UnitReference,
    private readonly odds: Odds,
  ) {
    super();
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'ChestPrizeProbWindow',
      title: mirvane.unitsLibrary.getUnitName(this.unit),
      content: this.createContent(),
      foreground: frame('windows', 'window_foreground_png'),
    });
  }

  private createContent(): Node {
    const { margin, scale, text } = table();
    const { minAmount: min, maxAmount: max } = this.odds;
    const { WINDOW_TEXT, WINDOW_SMALL_TEXT } = styles.FONTS;
    // With exactly one thing inside, the text has no numbers and the note about same items is
    // dropped.
    const isSingle = min === 1 && max === 1;
    const unit = UnitOnCell.create(this.unit, { shining: true });
    unit.setScale(scale);
    const amount = isSingle
      ? generateOnlyText(textKey('ChestContainOnlyOne'), WINDOW_TEXT)
      : generateOnlyText(textKey('ChestContainAmount'), WINDOW_TEXT, { min, max });
    const note = isSingle ? undefined : generateOnlyText(textKey('ChestContainSameItems'), WINDOW_SMALL_TEXT);
    // The note may be undefined here, which is why the calls are optional.
    for (const line of [amount, note]) {
      line?.setHorizontalAlignment('center');
      line?.setWrapWidth(text.width);
    }
    return Layout.create([unit, amount, this.createTypes(), note], { direction: VERTICAL, margin, x: 0 });
  }

  private createTypes(): Node {
    const { width, tile, rows } = table();
    const tiles = this.odds.types.map((content) => this.createTile(content));
    const isUpright = mirvane.wideMode.mode === WideMode.VERTICAL;
    const margin = { x: tile.margin, y: tile.margin };
    // Upright, the number of columns is fixed by the styles and the grid grows downwards. Across,
    // there are as many columns as tiles, so everything stands in a single row.
    const grid = GridLayout.create(tiles, { columns: isUpright ? rows.columns : tiles.length, margin });
    // Only the direction in which the grid grows is checked: the height when upright, the width
    // when across. A grid that just fits is returned as it is.
    if (isUpright ? grid.height <= rows.height : grid.width <= width) return grid;
    const scroll = ScrollView.create(grid, { scrollBarEnabled: false });
    // The scroll is cut to the allowed size in the growing direction and keeps the full size of
    // the grid in the other.
    scroll.setContentSize(isUpright ? grid.width : width, isUpright ? rows.height : grid.height);
    scroll.scrollToDefault();
    return scroll;
  }

  private createTile(content: Content): Node {
    const { width, height, picture, text: place } = table().tile;
    const tile = createScale9Sprite(frame('merge', 'icon_background_light'), Scale9Rect.TwoPixelXY);
    tile.setContentSize(width, height);
    const image = makeUnitImage(content, { preferStatic: true });
    fitToBox(image, picture);
    tile.addChild(image).setPositionRound(picture);
    // A content with an amount of 3 reads "x3"; one without an amount has a chance, which is
    // formatted as percent.
    const string = 'amount' in content ? `x${content.amount}` : formatPercent(content.prob);
    tile.addChild(generateOnlyText(string, styles.FONTS.CHEST_ODDS_TEXT), 1).setPositionRound(place);
    return tile;
  }
}
