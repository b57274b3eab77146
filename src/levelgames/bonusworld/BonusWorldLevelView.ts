/*
 * Draws one level of the bonus map and lets the player press it while it is the current one. build
 * shows the state as it is, without a transition; later changes come through changeType, which
 * plays the transition and then sets up the touch, tooltip and finger anew. The marker is a single
 * node handed from view to view: the view that becomes current fetches it from the one before, and
 * the last view sends it on to the final chest.
 */
import { styles } from '../../boot/base/styles.ts';
import { textKey } from '../../boot/resources/names.ts';
import { jumpTo } from '../../engine/actions/index.ts';
import type { TouchListener } from '../../engine/input/TouchListener.ts';
import { applyHover, onClick, removeHover } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { FingerView } from '../../framework/ui/dialogues/FingerView.ts';
import { __generateNotLocalizedText } from '../../framework/ui/kit/texts.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { Episode } from '../../levels/Episode.ts';
import { mirvane } from '../../mirvane.ts';
import { BonusWorldLevel } from './BonusWorldLevel.ts';
import { worldJson, worldSound } from './worldLinks.ts';

/**
 * Indexed by the TYPE_ numbers of BonusWorldLevel, so the order has to match them: 0 passed, 1
 * current, 2 not passed.
 */
const ANIMATIONS = ['passed', 'current', 'not_passed'] as const;
/** Bubbles of the lowest levels have no room below them. */
const LOW = 3;
const FINGER = 'bonus_world_finger';
const REST = 5;

/** A level on the map of a bonus world, and the marker that jumps from one to the next. */
export class BonusWorldLevelView extends Node {
  private bg!: Spine;
  /**
   * Held by the view on which the marker stands. It stays undefined in a look without an
   * indicator.
   */
  private indicator: Spine | undefined;
  private finger: FingerView | undefined;
  private clickListener: TouchListener | undefined;

  constructor(
    private readonly level: BonusWorldLevel,
    /** From which the marker comes. */
    private readonly before?: BonusWorldLevelView,
  ) {
    super();
  }

  private get look() {
    return styles.BonusWorldLevelView[this.level.bonusWorld.type];
  }

  private get place() {
    return this.look.levels[this.level.levelNo]!;
  }

  override build(): void {
    const { level, look } = this;
    this.setContentSize(look.width, look.height);
    this.setAnchorPoint(0.5, 0.5);
    this.setPosition(this.place);
    this.createBg();
    if (level.type === BonusWorldLevel.TYPE_CURRENT) this.createIndicator();
    mirvane.aims.registerTarget(`targetLevel${level.levelNo}`, this);
    level.on('changeType', () => this.animateChangeType(), this);
    // Called directly and not through animateChangeType, since nothing has changed yet that would
    // need a transition.
    this.onChangeType();
  }

  private link(id: 'level_json' | 'level_indicator'): string {
    return worldJson({ bundle: this.level.bonusWorld.config.bundle, id });
  }

  private play(id: 'pass_level_effect' | 'jump_sfx'): void {
    mirvane.audio.playSound(worldSound({ bundle: this.level.bonusWorld.config.bundle, id }));
  }

  createBg(): void {
    const { level } = this;
    const { levelNo } = level;
    const { skinNumbers, skins = 1, text } = this.look;
    const { scaleX = 1 } = this.place;
    this.bg = this.addChild(new Spine(this.link('level_json')));
    // Scales the spine alone, so a place with a negative scaleX does not mirror the number drawn
    // over it.
    this.bg.scaleX = scaleX;
    // Without skinNumbers the skins repeat along the way: with 3 skins, level 4 takes skin_1, and
    // its number is added as the text 5, since levelNo counts from 0. With skinNumbers the skin is
    // named after levelNo and no text is added.
    this.bg.setSkin(skinNumbers ? String(levelNo) : `skin_${levelNo % skins}`);
    if (!skinNumbers) {
      const { BONUS_WORLD_LEVEL_TEXT: font } = styles.FONTS;
      this.addChild(__generateNotLocalizedText(String(levelNo + 1), font), 1).setPositionRound(text);
    }
    this.bg.setPosition(this.width / 2, this.height / 2);
    this.bg.setAnimation(0, ANIMATIONS[level.type]!, true);
  }

  createIndicator(): void {
    if (!this.look.indicator) return;
    this.indicator = this.addChild(new Spine(this.link('level_indicator')), 1);
    this.indicator.setPosition(this.width / 2, this.height / 2);
    this.indicator.setAnimation(0, this.getIndicatorAnimation('idle'), true);
  }

  /** On the way to the left it looks to the left. */
  getIndicatorAnimation(name: 'idle' | 'animation'): string {
    return this.place.invertIndicator ? `${name}_invert` : name;
  }

  // ---- what a finger finds there

  onChangeType(): void {
    const { level } = this;
    // Whatever the former type had set up goes first. Otherwise a passed level would keep its
    // click and finger, and a level that becomes current would keep the tooltip saying it is not
    // passed.
    mirvane.tooltipManager.remove(this);
    removeHover(this);
    this.clickListener?.remove();
    this.clickListener = undefined;
    this.finger?.removeFromParent();
    this.finger = undefined;
    if (level.type === BonusWorldLevel.TYPE_CURRENT) {
      applyHover(this);
      this.clickListener = onClick(this, () => level.onClick());
      this.createFinger();
    } else this.createTooltip();
  }

  createTooltip(): void {
    const { levelNo, type } = this.level;
    const { above, below } = styles.UI.Tooltip.LOCATION;
    const isPassed = type === BonusWorldLevel.TYPE_PASSED;
    mirvane.tooltipManager.create(this, {
      text: isPassed ? textKey('BonusWorldPassedLevelTooltip') : textKey('BonusWorldNotPassedLevelTooltip'),
      position: levelNo < LOW ? above : below,
    });
  }

  createFinger(): void {
    this.finger = this.addChild(FingerView.create({ control: FINGER }), 2);
    this.finger.setPosition(this.width / 2, this.height / 2);
    this.finger.standardLoop({ delay: REST, delayOnBegin: true });
  }

  // ---- a step on the way

  animateChangeType(): void {
    const { bg, level } = this;
    const isCurrent = level.type === BonusWorldLevel.TYPE_CURRENT;
    bg.setAnimationAndIdleAfter(isCurrent ? 'np-c' : 'c-p', ANIMATIONS[level.type]!);
    // A level just passed leaves its marker where it is, for the next view to fetch. The last one
    // has no next view and leads it to the chest itself.
    if (isCurrent) this.takeIndicator();
    else if (!this.look.indicator) this.scheduleOnce(() => this.play('pass_level_effect'), 1);
    else if (level.levelNo === Episode.LEVELS_PER_EPISODE - 1) this.leadToChest();
    this.onChangeType();
  }

  private takeIndicator(): void {
    const { before } = this;
    const indicator = before?.indicator;
    // The first level has no view before it, and the one before may hold no marker.
    // createIndicator then makes a new one, or nothing if the look has none.
    if (!before || !indicator) {
      this.createIndicator();
      return;
    }
    // The view before must let go of the marker, so that a single view holds it at a time.
    before.indicator = undefined;
    this.indicator = indicator;
    // Changes the parent but not the place on the screen, so that the jump starts from the former
    // level. The target is then given in the coordinates of this view.
    indicator.replaceParentSamePlace(this);
    indicator.setAnimation(0, this.getIndicatorAnimation('animation'));
    indicator.addAnimation(0, this.getIndicatorAnimation('idle'), true);
    this.animateIndicatorChange(indicator, this.width / 2, this.height / 2);
  }

  animateIndicatorChange(indicator: Spine, x: number, y: number): void {
    // Present whenever there is a marker, because createIndicator makes none without it.
    const { jumpHeight, delay } = this.look.indicator!;
    indicator.zOrder = 1;
    indicator.runAction(jumpTo(delay, x, y, jumpHeight));
    this.play('jump_sfx');
  }

  /** After the last level there is only the last chest. */
  private leadToChest(): void {
    const { indicator, level } = this;
    const chest = mirvane.aims.getTarget(`finalPrizeTarget${level.bonusWorld.type}`);
    // The chest is found through the aim that BonusWorldRewardsView registers. If it is not there,
    // the marker stays on the last level.
    if (!indicator || !chest) return;
    const { finalPrizePos } = this.look.indicator!;
    indicator.setAnimationAndIdleAfter('animation', 'idle_static');
    indicator.replaceParentSamePlace(chest);
    this.animateIndicatorChange(
      indicator,
      chest.width / 2 + finalPrizePos.x,
      chest.height / 2 + finalPrizePos.y,
    );
  }
}
