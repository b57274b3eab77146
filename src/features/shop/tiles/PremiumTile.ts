import { frame } from '../../../boot/resources/links.ts';
import { BaseProductTile, type TileFrames } from './BaseProductTile.ts';

const title = frame('tile_shop', 'prem_title_bg');

/** A card with a golden rim. Its button leads on, and buys nothing. */
export abstract class PremiumTile extends BaseProductTile {
  /** The picture stands behind the plates. */
  protected override readonly iconZOrder = -1;
  protected override readonly frames: TileFrames = {
    card: frame('tile_shop', 'prem_tile_bg'),
    title,
    titleOff: title,
    rewards: frame('tile_shop', 'prem_rewards_bg'),
  };
}
