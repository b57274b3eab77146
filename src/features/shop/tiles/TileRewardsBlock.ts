/*
 * Draws the rewards of a product as a list in the middle of an optional background. All is done
 * once in build from the options: the block takes the size of the background, the list gets its
 * columns by the number of rewards, and it is then fitted into what the padding leaves. Later on,
 * the background image can still be exchanged.
 */
import type { FontStyle } from '../../../boot/base/fonts.ts';
import type { Picture } from '../../../engine/FramedNode.ts';
import type { Size } from '../../../engine/geometry.ts';
import type { NineSlice } from '../../../engine/NineSlice.ts';
import { Node } from '../../../engine/Node.ts';
import { RewardsList } from '../../../framework/rewards/RewardsList.ts';
import {
  RewardsListComponent,
  type RewardsListLook,
} from '../../../framework/rewards/RewardsListComponent.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { mirvane } from '../../../mirvane.ts';
import type { ProductTileModel } from '../models/ProductTileModel.ts';

export interface RewardsBlockOptions extends Pick<RewardsListLook, 'columns' | 'icons' | 'iconDimensions'> {
  font: FontStyle;
  bgImage: Picture;
  bgSize: Size;
  /**
   * The block keeps bgSize as its size even without a background.
   */
  noBg?: boolean;
  /** Room beside the list, and above and below it; a little when not given. */
  paddingX?: number;
  /**
   * Taken once from the whole height, so about half of it falls above the list and half below;
   * paddingX works likewise.
   */
  paddingY?: number;
}

/**
 * Share of the size, for both sides together: a block 200 wide gives up 32 and leaves 168 for the
 * list.
 */
const PADDING = 0.16;
/** Longer lists have three columns. */
const MOST_IN_PAIRS = 4;

/** All that a product brings, on a plate. */
export class TileRewardsBlock extends Node {
  private background: NineSlice | undefined;

  constructor(
    private readonly tileModel: ProductTileModel,
    private readonly options: RewardsBlockOptions,
  ) {
    super();
  }

  override build(): void {
    const { bgImage, bgSize, font, noBg, columns, icons, iconDimensions } = this.options;
    const { width, height } = bgSize;
    const { paddingX = PADDING * width, paddingY = PADDING * height } = this.options;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    if (!noBg) {
      this.background = this.addChild(createScale9Sprite(bgImage, Scale9Rect.TwoPixelXY));
      this.background.setContentSize(width, height);
      this.background.setAnchorPoint(0.5, 0.5);
      this.background.setPosition(width / 2, height / 2);
    }
    const rewards = new RewardsList(this.tileModel.getReward());
    // Columns from the options win; otherwise 4 rewards stand in 2 columns and 5 in 3.
    const list = RewardsListComponent.create(rewards, {
      ...{ font, icons, iconDimensions, small: true, noShowControls: true },
      noPrefix: mirvane.config.type === 'merge',
      columns: columns ?? (rewards.listRewards().length > MOST_IN_PAIRS ? 3 : 2),
      ...{ textDirection: HORIZONTAL, textMargin: 5, margin: { x: 20, y: 10 } },
    });
    // The list is fitted after it is laid out, since its size depends on the columns.
    fitToBox(list, { width: width - paddingX, height: height - paddingY });
    this.addChild(list, 1).setPosition(width / 2, height / 2);
  }

  setBackgroundImage(picture: Picture): void {
    // Does nothing before build, or when noBg left the background out.
    this.background?.setSpriteFrame(picture);
  }
}
