/*
 * Lays out the icons of a list of units on a panel with a title plate. The work happens in
 * build(): icons first, then the grid made from them, then the panel, whose size may depend on the
 * grid. A subclass can replace createGrid() and still use arrange() for the plain grid.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import type { Size } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { GridLayout } from '../../framework/ui/GridLayout.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { mirvane } from '../../mirvane.ts';
import type { LibraryUnit } from './libraryTabs.ts';
import { getUnitsLibraryStyles } from './styles.ts';
import { UnitLibraryIcon } from './UnitLibraryIcon.ts';

export interface FamilyOptions extends Partial<Size> {
  columns?: number;
  /** Above the panel; a key or a text. */
  title: string;
}

/** A panel with the stages of a family, each leading to the next. */
export class FamilyLayout extends Node {
  icons: readonly UnitLibraryIcon[] = [];
  /**
   * Set by build(), so it must not be read earlier.
   */
  protected grid!: Node;

  constructor(
    protected readonly units: readonly LibraryUnit[],
    protected readonly options: FamilyOptions,
  ) {
    super();
  }

  override build(): void {
    this.icons = this.units.map((unit) => UnitLibraryIcon.create(unit));
    this.grid = this.createGrid();
    const { padding } = styles.FamilyLayout;
    // A size in the options wins over that of the grid. Otherwise a grid 200 high with paddings of
    // 40 above and 20 below gives a panel of 260.
    const { width = this.grid.width, height = this.grid.height + padding.top + padding.bottom } =
      this.options;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    const panel = createScale9Sprite(frame('windows', 'windows_details_bg_png'), Scale9Rect.TwoPixelXY);
    panel.setContentSize(width, height);
    this.addChild(panel, -1).setPosition(width / 2, height / 2);
    // Centres the grid between the paddings, not in the panel: with the 260 above, at 120, which
    // is 20 below it and half of its 200.
    this.addChild(this.grid).setPosition(width / 2, (height - padding.top + padding.bottom) / 2);
    this.addTitle();
  }

  /**
   * Called when the icons exist but the panel has no size yet; build() measures the node that
   * comes back.
   */
  protected createGrid(): Node {
    return this.arrange(this.options.columns ?? getUnitsLibraryStyles().columns);
  }

  protected arrange(columns: number): GridLayout {
    return GridLayout.create(this.icons, {
      ...{ columns, margin: mirvane.wideMode.read(styles.FamilyLayout).margin },
      align: { y: GridLayout.ALIGN_END },
      separator: { horizontal: {} },
    });
  }

  private addTitle(): void {
    const { title } = styles.FamilyLayout;
    const text = generateOnlyText(this.options.title, styles.FONTS.LIBRARY_FAMILY_TEXT);
    const plate = createScale9Sprite(frame('unitslibrarywindow', 'family_header'), Scale9Rect.TwoPixelXY);
    // A long title widens the plate, a short one leaves it at its least width.
    plate.setContentSize(Math.max(title.minWidth, text.width + 2 * title.padding), title.height);
    plate.addChild(text).setPosition(plate.width / 2, plate.height / 2);
    this.addChild(plate, 1).setPositionRound(title);
  }
}
