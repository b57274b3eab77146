/*
 * Puts the tiles into a scroll as large as the screen, while their resting places keep to the free
 * area. The constructor makes the layout, build the scroll around it, and fit sizes both and hands
 * over the content the first time. So fit must follow build and precede glideTo, and it is called
 * again when the scene changes size.
 */
import { styles } from '../../boot/base/styles.ts';
import { director } from '../../engine/Director.ts';
import type { Rect } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { SCROLLS } from '../../framework/ui/scroll/directions.ts';
import {
  DIR_HORIZONTAL,
  DIR_VERTICAL,
  type ScrollContent,
  ScrollView,
} from '../../framework/ui/scroll/ScrollView.ts';
import { mirvane } from '../../mirvane.ts';
import { TileLayout } from './TileLayout.ts';
import type { TilePattern } from './tilePatterns.ts';
import type { ShopTile } from './tiles/ShopTile.ts';

const GLIDE = 0.8;
const PHONE_SCALE = 1.25;

interface StripOptions {
  showAll?: boolean;
  isVertical?: boolean;
  pattern?: TilePattern;
}

/** The row of tiles, which the player pulls from side to side. What is out of sight rests. */
export class ShopStrip extends Node {
  readonly layout: TileLayout;
  private readonly content: ScrollContent = new Node();
  scroll!: ScrollView;

  /**
   * Options that are passed replace the default whole: without showAll among them, the tiles
   * shrink to fit both ways.
   */
  constructor(
    private readonly tiles: readonly ShopTile[],
    private readonly options: StripOptions = { showAll: true },
  ) {
    super();
    this.layout = TileLayout.create(tiles, options.pattern);
  }

  override build(): void {
    this.content.visibilityCheckList = this.tiles;
    this.content.addChild(this.layout);
    this.scroll = ScrollView.create(null, {
      direction: this.options.isVertical ? DIR_VERTICAL : DIR_HORIZONTAL,
      clipping: false,
      scrollBarEnabled: false,
      childrenVisibilityPadding: styles.ShopWindow.tilesVisibilityPadding,
    });
    this.addChild(this.scroll);
  }

  /** The tiles have the free room; the first and the last one can come that far, too. */
  fit(area: Rect): void {
    const { layout, content, scroll } = this;
    const { isVertical, showAll } = this.options;
    const { choice } = scroll;
    const { width, height } = director.size;
    const isColumn = showAll && isVertical;
    const isRow = showAll && !isVertical;
    // Infinity takes the direction of scrolling out of the minimum below, so that many tiles do
    // not make each other small.
    const scaleX = isRow ? Number.POSITIVE_INFINITY : area.width / layout.width;
    const scaleY = isColumn ? Number.POSITIVE_INFINITY : area.height / layout.height;
    layout.setScale(Math.min(getTileScale(), scaleX, scaleY));
    const size = { width: layout.width * layout.scaleX, height: layout.height * layout.scaleY };
    const outside = isColumn ? size.height - area.height : 0;
    // On a screen 1000 wide with a free area of 800 from x = 100, tiles of 1500 need 1700: the
    // margins of 100 at both ends stay free.
    content.setContentSize(size.width + width - area.width, height + outside);
    layout.setPosition(area.x + size.width / 2, area.y + (area.height + outside) / 2);
    scroll.setContentSize(width, height);
    scroll.setPosition(this.convertToNodeSpace({ x: width / 2, y: height / 2 }));
    // Later calls carry the choice over; the first puts the strip at its far end, from where it
    // glides.
    if (scroll.innerContent) {
      scroll.updateInnerContent();
      if (choice !== undefined) scroll.choice = choice;
    } else {
      scroll.setInnerContent(content);
      scroll.scrollTo(SCROLLS.LOWER_RIGHT);
    }
  }

  glideTo(tile: ShopTile | undefined, callback: () => void): void {
    this.scroll.scrollTo(tile ?? SCROLLS.UPPER_LEFT, GLIDE, { callback });
  }
}

function getTileScale(): number {
  const { wideMode } = mirvane;
  return styles.ShopWindow.wideModeScales[wideMode.mode]! * (wideMode.isPhoneAcross() ? PHONE_SCALE : 1);
}
