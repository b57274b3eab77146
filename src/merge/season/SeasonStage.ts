/*
 * Draws one row of the month's collection and lights it up when the player has just reached its
 * stage. What it shows is decided once, in build(), from the Season it is given: a plate, the
 * unit, its name, and then either a check mark or the reward with its amount. Fresh stages are
 * built in the same dimmed look as those still ahead; celebrate() turns them bright later, through
 * lightUp(). The row changes nothing in the Season.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, json, url } from '../../boot/resources/links.ts';
import { backIn, call, scaleTo, sequence } from '../../engine/actions/index.ts';
import { Color } from '../../engine/Color.ts';
import type { NineSlice } from '../../engine/NineSlice.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText, generateTTFText } from '../../framework/ui/kit/texts.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { LibraryUnit } from '../library/libraryTabs.ts';
import type { Season } from './Season.ts';
import { getStageStyles } from './styles.ts';

/** How much of its frame the picture fills. */
const SHARE = 0.8;
/** What the player has not reached yet. */
const AHEAD = { color: new Color(0, 150, 255), opacity: 120 };
const RAYS = 0.6;
/**
 * The pulse of celebrate(): up to 1.07 times the row's own scale, then back to it in half the time
 * the growing took.
 */
const GROWN = 1.07;
const GROWING = 0.3;
const SHRINKING = 0.15;

/** One stage in the collection of the month: its picture, its name, and what the player gets for it or has got. */
export class SeasonStage extends Node {
  /**
   * Both are set in build() and not in the constructor, so nothing may touch them before it has
   * run.
   */
  private background!: NineSlice;
  private unitIcon!: Node;
  /**
   * This and the amount stay undefined in a row that carries a mark, so whoever uses them has to
   * check first.
   */
  private rewardIcon: Node | undefined;
  private rewardAmount: Node | undefined;

  constructor(
    private readonly season: Season,
    private readonly unit: LibraryUnit,
  ) {
    super();
  }

  override build(): void {
    const { width, height, background } = getStageStyles();
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    // isFresh also holds for stages not reached yet. With 4 opened and 2 of them fresh, stages 0
    // and 1 are done, while 2, 3 and all later ones get the unopened plate.
    const isDone = !this.season.isFresh(this.unit.stage);
    const plate = isDone
      ? frame('season_window', 'stage_open_bg')
      : frame('season_window', 'stage_unopen_bg');
    this.background = createScale9Sprite(plate, Scale9Rect.TwoPixelXY);
    this.background.setContentSize(background.width, background.height);
    this.addChild(this.background).setPosition(width / 2, height / 2);
    this.addUnit();
    this.addName();
    const reward = this.season.getReward(this.unit.stage);
    if (isDone || !reward) this.addMark();
    else {
      this.addReward(reward.unit);
      // Has to follow addUnit() and addReward(), as it tints the pictures which these have
      // created.
      this.setAhead(true);
    }
  }

  /** Further stages than the next one are a secret. */
  private addUnit(): void {
    const { frame: place } = getStageStyles();
    const tile = createScale9Sprite(frame('merge', 'icon_background_light'), Scale9Rect.TwoPixelXY);
    tile.setContentSize(place.width, place.height);
    tile.setAnchorPoint(0, 0.5);
    this.addChild(tile).setPositionRound(place);
    // With 4 stages opened, isOpened(3) still holds, so stages up to 4 show their picture and
    // those from 5 on the unknown sign.
    const isKnown = this.season.isOpened(this.unit.stage - 1) || this.unit.stage === 0;
    this.unitIcon = isKnown
      ? makeUnitImage(this.unit, { preferStatic: true })
      : new Sprite(frame('merge', 'unit_unknown'));
    fitToBox(this.unitIcon, { width: SHARE * place.width, height: SHARE * place.height });
    tile.addChild(this.unitIcon).setPosition(place.width / 2, place.height / 2);
  }

  private addName(): void {
    const { name: place } = getStageStyles();
    const name = generateOnlyText(
      mirvane.unitsLibrary.getUnitName(this.unit),
      styles.FONTS.SEASON_STAGE_TEXT,
    );
    name.setWrapWidth(place.width);
    name.fitTo(place.width, place.height);
    name.setAnchorPoint(0, 0.5);
    this.addChild(name).setPositionRound(place);
  }

  private addReward(unit: LibraryUnit & { amount: number }): void {
    const { reward, amount } = getStageStyles();
    this.rewardIcon = makeUnitImage(unit, { preferStatic: true });
    fitToBox(this.rewardIcon, reward);
    this.addChild(this.rewardIcon).setPositionRound(reward);
    this.rewardAmount = generateTTFText(`x${unit.amount}`, styles.FONTS.SEASON_AMOUNT_TEXT);
    this.addChild(this.rewardAmount).setPositionRound(amount);
  }

  private addMark(): void {
    const mark = new Sprite(frame('season_window', 'checkmark_stroke_png'));
    this.addChild(mark).setPositionRound(getStageStyles().mark);
  }

  /**
   * Works both ways: build() dims with true, lightUp() restores with false. The amount changes
   * only its opacity and keeps the colour of its font.
   */
  private setAhead(isAhead: boolean): void {
    const color = isAhead ? AHEAD.color : styles.COLORS.WHITE;
    const opacity = isAhead ? AHEAD.opacity : 255;
    for (const picture of [this.unitIcon, this.rewardIcon])
      if (picture) Object.assign(picture, { color, opacity });
    if (this.rewardAmount) this.rewardAmount.opacity = opacity;
  }

  /** The player has just reached it. */
  celebrate(): void {
    // Read before the action starts, as it is the size to which the row returns; reading it in
    // mid-pulse would make a grown size the lasting one.
    const scale = this.getScale();
    mirvane.audio.playSound(url('season_window', 'new_stage_effect'));
    this.runAction(
      sequence(
        scaleTo(GROWING, GROWN * scale).easing(backIn),
        call(() => this.lightUp()),
        scaleTo(SHRINKING, scale),
      ),
    );
  }

  private lightUp(): void {
    this.setAhead(false);
    this.background.setSpriteFrame(frame('season_window', 'stage_fresh_bg'));
    // A fresh stage without a reward, such as stage 0, changes its plate but gets no rays.
    if (!this.rewardIcon) return;
    const rays = new Spine(json('main', 'reward_shine_json'));
    rays.setScale(RAYS);
    rays.setAnimation(0, 'idle', true);
    const { x, y } = this.rewardIcon.getPosition();
    this.background.addChild(rays).setPosition(x, y);
  }
}
