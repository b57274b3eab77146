import { frame } from '../../../boot/resources/links.ts';
import { BaseProductTile, type TileFrames } from './BaseProductTile.ts';

const title = frame('tile_shop', 'prem_title_bg');

/** A card with a golden rim. Its button leads on, and buys nothing. */
export abstract class PremiumTile extends BaseProductTile {
  protected override readonly frames: TileFrames = {
    card: frame('tile_shop', 'prem_tile_bg'),
    title,
    titleOff: title,
    rewards: frame('tile_shop', 'prem_rewards_bg'),
  };
}
