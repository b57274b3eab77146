/*
 * Arranges shop tiles in rows after a pattern of signs, and lets them grow in and shrink away. The
 * constructor reads the pattern once; afterwards onShow and onClose work on the flat list of
 * tiles, timed by the same startOf. Both stop a tile's running actions first, so closing halfway
 * through the opening shrinks each tile from the scale it has.
 */
import { styles } from '../../boot/base/styles.ts';
import { url } from '../../boot/resources/links.ts';
import { backIn, backOut, delay, scaleTo, sequence, show } from '../../engine/actions/index.ts';
import type { Node } from '../../engine/Node.ts';
import { PlaySound } from '../../framework/ui/animations/PlaySound.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import type { TilePattern } from './tilePatterns.ts';
import type { ShopTile } from './tiles/ShopTile.ts';

/**
 * Five tiles start at 0, 0.075, 0.075, 0.15 and 0.15.
 */
const STEP = 0.075;
const GROW = 0.4;
const SHRINK = 0.3;
const BADGES_DELAY = 0.5;
const BADGE_SOUND = url('tile_shop', 'badge_appear_effect');

/** The first tile begins; the others follow in pairs. */
const startOf = (index: number) => STEP * Math.ceil(index / 2);

/** The tiles of a shop: side by side, unless a pattern says otherwise. */
export class TileLayout extends Layout {
  /** The large tiles come first. */
  constructor(
    readonly tiles: readonly ShopTile[],
    pattern: TilePattern = ['L'.repeat(tiles.length)],
  ) {
    const { tileMargin, patternMargin, rowsPadding } = styles.ShopWindow;
    // One row of large tiles only has a margin of its own.
    const isStrip = pattern.length === 1 && !pattern[0]!.includes('x');
    super(createRows(tiles, pattern, isStrip ? tileMargin : patternMargin.x), {
      direction: VERTICAL,
      margin: patternMargin.y,
      padding: { y: rowsPadding },
      x: 0,
    });
  }

  /** Those out of sight stay hidden. */
  onShow(): void {
    const { tiles } = this;
    // All badges start together: with five tiles at 0.15 + 0.5 = 0.65, when the last tile has been
    // full-grown since 0.55.
    const badgesStart = startOf(tiles.length - 1) + BADGES_DELAY;
    tiles.forEach((tile, index) => {
      tile.stopAllActions();
      tile.setScale(0);
      tile.runAction(sequence(delay(startOf(index)), scaleTo(GROW, 1).easing(backOut)));
      if (tile.tileBadge) showBadge(tile.tileBadge, tile.badgeScale, badgesStart);
    });
  }

  onClose(done: () => void): void {
    const { tiles } = this;
    for (const [index, tile] of tiles.entries()) {
      tile.stopAllActions();
      tile.runAction(sequence(delay(startOf(index)), scaleTo(SHRINK, 0).easing(backIn)));
    }
    // Waits for the last tile to finish: 0.15 + 0.3 for five. Without tiles the index is held at
    // 0, and done still follows.
    this.runAction(delay(startOf(Math.max(0, tiles.length - 1)) + SHRINK)).whenOver(done);
  }
}

function createRows(tiles: readonly ShopTile[], pattern: TilePattern, margin: number): Layout[] {
  // filter makes new arrays, so emptying them below leaves the caller's tiles intact. The pattern
  // needs a place for each tile; one left over lands in no row.
  const large = tiles.filter(({ tileModel }) => !tileModel.isSmall());
  const small = tiles.filter(({ tileModel }) => tileModel.isSmall());
  return pattern.map((row) => {
    const signs = [...row];
    const columns = signs.filter((sign) => sign === 'x').length;
    // In 'Lxx' the first two small tiles go on top and the next two beneath them. Without an 'L'
    // the row is one small tile high.
    const upper = small.splice(0, columns);
    const lower = row.includes('L') ? small.splice(0, columns) : [];
    const items = signs.map((sign) => (sign === 'L' ? large.shift() : pile(upper.shift(), lower.shift())));
    return Layout.create(items, { direction: HORIZONTAL, margin, y: 0 });
  });
}

/** Two small tiles are as high as a large one. */
function pile(upper: ShopTile | undefined, lower: ShopTile | undefined): ShopTile | Layout | undefined {
  const margin = styles.ShopWindow.smallTilesMargin;
  // The upper places are filled first, so only a lower one can be lacking.
  return lower ? Layout.create([upper, lower], { direction: VERTICAL, margin, x: 0 }) : upper;
}

function showBadge(badge: Node, scale: number, start: number): void {
  badge.stopAllActions();
  badge.setScale(scale);
  badge.visible = false;
  // The scale drops to 0 before show, or the badge would flash at full size.
  badge.runAction(
    sequence(
      delay(start),
      scaleTo(0, 0),
      show(),
      new PlaySound(BADGE_SOUND),
      scaleTo(GROW, scale).easing(backOut),
    ),
  );
}
