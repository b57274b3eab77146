/*
 * Puts the model's product description, wrapped and fitted, on a rewards plate in the description
 * slot of a premium tile.
 */
import { styles } from '../../../boot/base/styles.ts';
import type { Node } from '../../../engine/Node.ts';
import { PremiumTile } from './PremiumTile.ts';

/** Says what the fund has to say just now. */
export class GrowthFundTile extends PremiumTile {
  protected readonly look = styles.GrowthFundTile;

  protected override createDescription(): Node {
    const { description } = this.look;
    const { width, height } = description;
    // With no description the plate is still drawn, but empty, so the column keeps its height.
    const text = this.tileModel.getProductDescription()?.text ?? '';
    const plate = this.createPlate(description, this.frames.rewards);
    const label = this.createText(text, {
      font: styles.FONTS.TILE_REWARDS,
      width: 0.86 * width,
      height: 0.8 * height,
    });
    plate.addChild(label).setPosition(width / 2, height / 2);
    return plate;
  }
}
