/*
 * Draws a bubble with a pointer over a unit and fits a picture of what waits there inside it.
 * build() takes the picture from makePicture, which tells a list of units from a single special
 * prize. Data that does not fit is reported through throwAsync, so the bubble is still built. The
 * bobbing is separate: it begins when runAnimation is called, and not in build().
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, json } from '../../boot/resources/links.ts';
import {
  easeInOut,
  fadeOut,
  moveBy,
  removeSelf,
  repeatForever,
  sequence,
} from '../../engine/actions/index.ts';
import { onClick } from '../../engine/listeners.ts';
import { NineSlice } from '../../engine/NineSlice.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { getScale9Rect, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { LateImage } from '../../framework/ui/views/LateImage.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import type { Prizes, PrizeUnit, SpecialPrize } from '../../map2d/UnitRecord.ts';
import { GetKey } from '../../map2d/unitKeys.ts';
import type { PrizeViewOptions } from '../../map2d/view/boardViews.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';

const RESOURCES: Readonly<Record<string, string>> = {
  energy: frame('reward_icons', 'energy_small_png'),
  wands: frame('reward_icons', 'reward_wand_small_png'),
  coins: frame('reward_icons', 'coin_small_png'),
};

const FADE = 0.3;

const background = (warning: boolean) => frame('merge', warning ? 'background_warning' : 'background');

/** The bubble over a unit that has something for the player. */
export class PrizeView extends NineSlice {
  constructor(
    private readonly prizes: Prizes,
    private readonly options: PrizeViewOptions,
  ) {
    // This runs before super, where this may not be used yet, so the options are read from the
    // parameter and not from the field.
    const picture = background(options.warning === true);
    super(picture, getScale9Rect(picture, Scale9Rect.Default));
  }

  override build(): void {
    const { warning, onClick: callback } = this.options;
    const { width, height, padding, pointer } = styles.PrizeView;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0);
    // The corner is spread after the rect, so its fields replace those of the same name; without a
    // frame the click area is left as it was.
    const bubble = this.getSpriteFrame();
    // Around it there is air.
    if (bubble) this.clickRect = { ...bubble.rect, ...bubble.trimmedCorner };
    this.zOrder = 1;
    this.visible = !mirvane.gameModes?.silentInfoView;
    const tip = this.addChild(new Sprite(frame('merge', warning ? 'pointer2_warning' : 'pointer2')));
    tip.setPosition(width / 2, pointer.y);
    const add = (picture: Node) => {
      // The padding is taken off on both sides, hence twice.
      fitToBox(picture, { width: width - 2 * padding.x, height: height - 2 * padding.y });
      // Half the bubble is added to the position and does not replace it, so an offset that the
      // picture has after the fitting is kept.
      picture.x += width / 2;
      picture.y += height / 2;
      this.addChild(picture);
    };
    const picture = this.makePicture();
    if (picture instanceof LateImage) {
      // Something is there, whatever it is.
      const sign = new Sprite(frame('merge', 'prize_exclamation'));
      // The sign is added before the picture, which therefore lies over it. When the late image
      // reports itself shown, the sign fades for 0.3 seconds and removes itself.
      add(sign);
      picture.onShown = () => void sign.runAction(sequence(fadeOut(FADE), removeSelf()));
    }
    add(picture);
    if (callback) onClick(this, callback);
  }

  private makePicture(): Node {
    const { prizes } = this;
    return isUnits(prizes) ? this.makeUnitPicture(prizes) : this.makeSpecialPicture(prizes);
  }

  private makeUnitPicture(prizes: readonly PrizeUnit[]): Node {
    const episode = this.options.unit.game.level?.episode;
    // Only an explicit false is reported; with no level or no list of families the comparison sees
    // undefined and passes.
    if (episode?.isStorage && prizes.some(({ code }) => episode.families?.has(code) === false))
      throwAsync(
        `Other world units in prizes - ${prizes.map(GetKey).join(',')} - for unit ${this.options.unit.getKey()}`,
      );
    // Only the first unit is drawn, however many there are, so the list must not be empty.
    return makeUnitImage(prizes[0]!, { still: true });
  }

  private makeSpecialPicture(prize: SpecialPrize): Node {
    if ('waiting' in prize) {
      const { scale, y } = styles.PrizeView.waiting;
      const clock = new Spine(json('timer', 'timer_json'), scale);
      clock.setAnimation(0, 'animation', true);
      clock.y = y;
      return clock;
    }
    const picture = findPicture(prize);
    // Without a picture the prize is reported and an empty node is returned, so add() in build()
    // still has something to place.
    if (picture) return new Sprite(picture);
    throwAsync(`Empty sprite prize - ${JSON.stringify(prize)} - for unit ${this.options.unit.getKey()}`);
    return new Node();
  }

  /** Bobs for as long as it is shown. */
  runAnimation(): void {
    const { duration, delta } = styles.PrizeView;
    // A restart in the middle of a bob would leave the bubble off its place, so the old actions
    // are stopped and the position is set back to zero. The two moves are equal and opposite, so
    // repeating them does not make it drift.
    this.stopAllActions();
    const up = moveBy(duration, 0, delta).easing(easeInOut(1.7));
    const down = moveBy(duration, 0, -delta).easing(easeInOut(1.7));
    this.setPosition(0, 0);
    this.runAction(repeatForever(sequence(up, down)));
  }
}

function isUnits(prizes: Prizes): prizes is readonly PrizeUnit[] {
  return Array.isArray(prizes);
}

/**
 * The first matching key wins: minigame, then resource, then sprite. A resource that is not in
 * RESOURCES gives undefined, just as a prize with none of these keys does.
 */
function findPicture(prize: SpecialPrize): string | undefined {
  if ('minigame' in prize) return frame('merge', 'pickaxe');
  if ('resource' in prize) return RESOURCES[prize.resource];
  return 'sprite' in prize ? prize.sprite : undefined;
}
