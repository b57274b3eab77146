/*
 * Sets shop tiles in a row at the scale of the current wide mode and animates how they come and
 * go. Showing and closing share the same staggered start times. Badges wait for a common moment
 * after the last tile has begun, and closing reports back once the last tile has shrunk.
 */
import { styles } from '../../boot/base/styles.ts';
import { url } from '../../boot/resources/links.ts';
import { backIn, backOut, call, delay, scaleTo, sequence, show } from '../../engine/actions/index.ts';
import type { Node } from '../../engine/Node.ts';
import { mirvane } from '../../mirvane.ts';
import { PlaySound } from '../ui/animations/PlaySound.ts';
import { HORIZONTAL } from '../ui/kit/constants.ts';
import { Layout } from '../ui/Layout.ts';
import type { ShopTile } from './tiles/ShopTile.ts';

/**
 * Seconds between one pair and the next: tile 0 starts at 0, tiles 1 and 2 at 0.075, tiles 3 and 4
 * at 0.15.
 */
const STEP = 0.075;
const GROW = 0.4;
const SHRINK = 0.3;
const BADGES_DELAY = 0.5;
const BADGE_SOUND = url('tile_shop', 'badge_appear_effect');

/** The first tile begins; the others follow in pairs. */
const startOf = (index: number) => STEP * Math.ceil(index / 2);

/** The tiles of a shop, side by side. */
export class TileLayout extends Layout {
  private readonly scale: number;

  constructor(readonly tiles: readonly ShopTile[]) {
    const { wideModeScales, tileMargin, rowsPadding } = styles.ShopWindow;
    const scale = wideModeScales[mirvane.wideMode.mode]!;
    for (const tile of tiles) tile.setScale(scale);
    // The gap shrinks with the tiles, so a margin of 80 becomes 56 at scale 0.7. The scale stays
    // in a local variable because `this` cannot be used before `super` returns.
    super(tiles, { direction: HORIZONTAL, margin: tileMargin * scale, padding: { y: rowsPadding } });
    this.scale = scale;
  }

  /** Those out of sight stay hidden. */
  onShow(): void {
    const { tiles, scale } = this;
    // With five tiles this is 0.15 + 0.5 = 0.65 seconds, by which time the last tile, grown at
    // 0.55, stands still.
    const badgesStart = startOf(tiles.length - 1) + BADGES_DELAY;
    tiles.forEach((tile, index) => {
      tile.stopAllActions();
      tile.setScale(0);
      tile.runAction(sequence(delay(startOf(index)), scaleTo(GROW, scale).easing(backOut)));
      if (tile.tileBadge) showBadge(tile.tileBadge, badgesStart);
    });
  }

  onClose(done: () => void): void {
    const { tiles } = this;
    for (const [index, tile] of tiles.entries()) {
      tile.stopAllActions();
      tile.runAction(sequence(delay(startOf(index)), scaleTo(SHRINK, 0).easing(backIn)));
    }
    // The layout itself waits, for 0.45 seconds with five tiles. An empty shop still calls `done`,
    // after 0.3 seconds.
    this.runAction(sequence(delay(startOf(Math.max(0, tiles.length - 1)) + SHRINK), call(done)));
  }
}

/**
 * The badge stays invisible through the delay and is shrunk to nothing just before it is shown, so
 * it grows from zero and does not flash at full size.
 */
function showBadge(badge: Node, start: number): void {
  badge.stopAllActions();
  badge.setScale(1);
  badge.visible = false;
  badge.runAction(
    sequence(
      delay(start),
      scaleTo(0, 0),
      show(),
      new PlaySound(BADGE_SOUND),
      scaleTo(GROW, 1).easing(backOut),
    ),
  );
}
