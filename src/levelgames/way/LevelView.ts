/*
 * Draws one level on the map and turns a tap on it into pressLevel. build places the node, then
 * adds the picture with stars and number, the touch handling and the prize bubble, and ends with
 * the hook for themes. The level's type picks the picture, the font and whether stars or a prize
 * appear. While a finger is down the level sinks a little; beginTouch, moveTouch and endTouch
 * share the starting point of the touch, and lift clears it and brings the level back up.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, json, url } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { hasFrame, hasJson } from '../../boot/resources/resolve.ts';
import { easeInOut, moveBy, repeatForever, scaleTo, sequence } from '../../engine/actions/index.ts';
import type { Point } from '../../engine/geometry.ts';
import { listenTouch } from '../../engine/input/dispatcher.ts';
import type { Touch } from '../../engine/input/Touch.ts';
import { applyHover } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { type RewardMap, RewardsList } from '../../framework/rewards/RewardsList.ts';
import { HORIZONTAL } from '../../framework/ui/kit/constants.ts';
import { createSprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { __generateNotLocalizedText, generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';
import { themeFont } from '../themeFont.ts';
import { pressLevel } from './pressLevel.ts';

/** What shows a whole episode. */
export interface EpisodeView {
  /**
   * build needs no more of an episode than these two answers, so any object that gives them will
   * do.
   */
  episode: { isComingSoon(): boolean; getBundle(): { levelPositions?: string } };
}

/** The animation of a level on the map, in themes that have one. */
const animated = composed(
  () => ['level_json'].filter((id) => hasJson('level_way', id)),
  (id) => json('level_way', id),
);
/**
 * level.type is used as an index here and in FONTS_OF, so both lists must keep the order of the
 * type numbers in Level.
 */
const STATES = ['past', 'current', 'future'] as const;
/** By the types of levels. */
const FONTS_OF = ['PASSED', 'CURRENT', 'NOT_PASSED'];
/**
 * How far a level goes down under the finger.
 */
const SINK = 3;
/** Units: from there on the finger means something else. */
const LOST = 10;

/** A level on the map: its picture, number, stars, and what it brings. */
export class LevelView extends Node {
  /**
   * Stays undefined for an episode that is coming soon, since build stops before making a picture.
   */
  levelBg: (Node & { levelId?: Node }) | undefined;
  /**
   * The height at rest, taken at the first touch and kept from then on.
   */
  private startPositionY: number | undefined;
  /**
   * Set while a press still counts. Once it is cleared, lifting the finger opens nothing.
   */
  private beginLocation: Point | undefined;

  constructor(
    readonly level: Level,
    private readonly episodeView?: EpisodeView,
    /** What the level brings besides. */
    private readonly reward?: RewardMap,
  ) {
    super();
    const { width, height } = styles.LevelView.clickSize;
    // The size is the area that takes the finger, not that of the image. It must be set before
    // build, which centres the picture by it.
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
  }

  override build(): void {
    const { episodeView, level } = this;
    const { coming_soon, layouts } = styles.LevelView;
    if (episodeView?.episode.isComingSoon()) {
      this.setPosition(coming_soon);
      return;
    }
    const places = layouts[episodeView?.episode.getBundle().levelPositions ?? 'levels_1'];
    const place = episodeView && places?.[level.levelNo];
    // With no place for this number in the layout, the level keeps the position it was given from
    // outside.
    if (place) this.setPosition(place);
    this.levelBg = this.createPicture();
    this.addChild(this.levelBg).setPosition(this.width / 2, this.height / 2 + styles.LevelView.dy);
    if (!level.isHard() || !styles.LevelView.hideHardLevelNo)
      LevelView.generateLevelId(this.levelBg, level.type, level.getHumanReadableNumber());
    this.addTouch();
    this.addPrize();
    // Runs last, so a theme finds the picture, the number and the prize already there.
    this.customize();
  }

  /** Themes add here what else their levels show. */
  protected customize(): void {}

  // ---- what it looks like

  private createPicture(): Node {
    const { level } = this;
    const picture = new Node();
    picture.setContentSize(this.getContentSize());
    picture.setAnchorPoint(0.5, 0.5);
    const state = STATES[level.type]!;
    const center = { x: picture.width / 2, y: picture.height / 2 };
    if (hasJson('level_way', 'level_json')) {
      const animation = picture.addChild(new Spine(animated('level_json')));
      // The names are made of difficulty and state, as in "hard_current" or "past", and the
      // animation must have them all.
      animation.setAnimation(0, `${level.isHard() ? 'hard_' : ''}${state}`, true);
      animation.setPosition(center);
    } else {
      // Without an animation a hard level has one picture for all its states.
      const id = level.isHard() ? 'level_hard_png' : `level_${state}_png`;
      const image = picture.addChild(new Sprite(frame('level_way', id)));
      image.setPosition(center);
      if (level.type === Level.TYPE_CURRENT && level.isInteractive())
        image.runAction(repeatForever(sequence(scaleTo(0.83, 1.19), scaleTo(0.5, 1))));
    }
    this.addStars(picture);
    return picture;
  }

  private addStars(picture: Node): void {
    const { level } = this;
    const { rpg, type } = mirvane.config;
    if (level.type !== Level.TYPE_PASSED || type !== 'match3' || rpg) return;
    // A passed level without a count of stars asks for "star_0_png". Where the theme has no such
    // frame, nothing is drawn.
    const id = `star_${level.stars ?? 0}_png`;
    if (level.episode.isAvailableToPlay() && hasFrame('level_way', id))
      picture.addChild(new Sprite(frame('level_way', id))).setPositionRound(styles.LevelView.stars);
  }

  /** Long numbers are smaller. */
  static generateLevelId(node: Node & { levelId?: Node }, type: number, number: number): void {
    const { LevelId } = styles.LevelView;
    // The editor shows numbers on levels of every type, whatever the styles say.
    if (!LevelId.showTypes.includes(type) && !mirvane.config.editorMode) return;
    const font = themeFont(`LEVEL_${FONTS_OF[type]}_TITLE_TEXT`) ?? styles.FONTS.LEVEL_TITLE_TEXT;
    const label = node.addChild(__generateNotLocalizedText(String(number), font), 1);
    // The first factor holds from 100 and the second from 1000: 99 keeps its size, 100 takes the
    // first, 1000 the second.
    const [hundreds, thousands] = LevelId.alternativeSizes;
    const byLength = number >= 1000 ? thousands! : number >= 100 ? hundreds! : 1;
    label.setScale(byLength * (number % 2 ? (LevelId.scale ?? 1) : 1));
    label.setPositionRound(LevelId);
    node.levelId = label;
  }

  /** A bubble over a level that brings something of its own. */
  private addPrize(): void {
    const { level } = this;
    const { reward } = this;
    if (!reward || level.type === Level.TYPE_PASSED) return;
    // Lifts the whole level above neighbours of a lower order, which could otherwise cover the
    // bubble.
    this.zOrder = 10;
    const { prize } = styles.LevelView;
    const image = frame('level_way', 'prize_bg_png');
    const { width, height } = prize;
    const bubble = this.addChild(createSprite({ image, scale9: Scale9Rect.TwoPixelXY, width, height }));
    bubble.addChild(new Sprite(frame('level_way', 'prize_arrow_png')), -1).setPositionRound(prize.arrow);
    // The map must bring at least one reward, since the first one listed lends its icon.
    const icon = new RewardsList(reward).listRewards()[0]!.getIcon();
    icon.setScale(prize.icon.scale);
    const amount = generateOnlyText(`x${reward.gold}`, styles.FONTS.LEVEL_REWARD_TEXT);
    const content = bubble.addChild(Layout.create([icon, amount], { direction: HORIZONTAL }));
    content.setPosition(bubble.width / 2 + prize.offset.x, bubble.height / 2 + prize.offset.y);
    bubble.setPositionRound(prize);
    const { dy } = prize.animation;
    // The way up and the way down are equally long, so the bubble does not drift however often
    // this repeats.
    const float = (way: number) => moveBy(1, 0, way).easing(easeInOut(1.7));
    bubble.runAction(repeatForever(sequence(float(dy), float(-dy))));
  }

  // ---- the player's finger

  private addTouch(): void {
    const { level } = this;
    const { episode, episodeNo } = level;
    if (!level.isClickable()) {
      // Applies to a closed episode that is the player's own or a later one. A level passed in an
      // earlier episode gets no tooltip even if it cannot be clicked.
      const isAhead = !episode.isAvailableToPlay() && Number(episodeNo) >= mirvane.user.episode;
      if (level.type === Level.TYPE_NOTPASSED || isAhead)
        mirvane.tooltipManager.create(this, {
          text: 'LevelNotPassedTooltip',
          position: styles.UI.Tooltip.LOCATION.below,
        });
      return;
    }
    applyHover(this);
    listenTouch(this, {
      onBegan: (touch) => this.beginTouch(touch),
      onMoved: (touch) => this.moveTouch(touch),
      onEnded: (touch) => this.endTouch(touch),
      onCancelled: () => this.lift(),
    });
  }

  private beginTouch(touch: Touch): boolean {
    if (!this.visible || !this.hasTouch(touch)) return false;
    // Taken once: a level at 200 sinks to 197, and a second touch before it has risen still starts
    // from 200 instead of sinking to 194.
    this.startPositionY ??= this.y;
    this.beginLocation = touch.location;
    this.setPosition(this.x, this.startPositionY - SINK);
    return true;
  }

  private moveTouch({ location }: Touch): void {
    const { beginLocation } = this;
    if (!beginLocation) return;
    // The two distances are added, not measured along the diagonal: 6 across and 4 up make 10 and
    // still count, 6 and 5 make 11 and end the press.
    const way = Math.abs(location.x - beginLocation.x) + Math.abs(location.y - beginLocation.y);
    if (way > LOST) this.lift();
  }

  private endTouch(touch: Touch): void {
    // Must be read before lift, which clears beginLocation. The finger also has to be over the
    // level when it rises.
    const isPressed = this.beginLocation !== undefined && this.hasTouch(touch);
    this.lift();
    if (!isPressed) return;
    mirvane.audio.playSound(url('main', 'click_effect'));
    pressLevel(this.level);
  }

  private lift(): void {
    this.beginLocation = undefined;
    // Moving, ending and cancelling may all come here, even for the same touch; a second call
    // changes nothing more.
    if (this.startPositionY !== undefined) this.setPosition(this.x, this.startPositionY);
  }
}
