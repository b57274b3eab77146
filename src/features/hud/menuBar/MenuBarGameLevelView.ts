/*
 * Draws the player's level on a plate with a crown and, to its right, a bar that fills with
 * experience. `build` makes both from the item's present values and then takes over the item's two
 * hooks. From then on a new level only rewrites the number, while new experience moves the bar,
 * rewrites its text and plays the sound and the crown's animation.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, json, url } from '../../../boot/resources/links.ts';
import { scaleTo, sequence } from '../../../engine/actions/index.ts';
import { onClick } from '../../../engine/listeners.ts';
import type { NineSlice } from '../../../engine/NineSlice.ts';
import type { Node } from '../../../engine/Node.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { ScaledProgressBar } from '../../../framework/ui/ScaledProgressBar.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { mirvane } from '../../../mirvane.ts';
import { addSceneDecors } from '../SceneDecors.ts';
import { pressOnParts } from '../touchedParts.ts';
import type { GameLevelMenuBarItem } from './GameLevelMenuBarItem.ts';
import { MenuBarControl } from './MenuBarControl.ts';

/**
 * A factor on the text's own scale, not a scale in itself: a text fitted to 0.5 swells to 0.7.
 */
const GROWN = 1.4;
/**
 * Time for each half of the swelling, out and back.
 */
const GROWING = 0.2;

/** The level on a crowned plate, and the way to the next one. */
export class MenuBarGameLevelView extends MenuBarControl<GameLevelMenuBarItem> {
  private level!: NineSlice;
  /**
   * Replaced by a new text at each change of level; undefined only until the first is written.
   */
  private value: Node | undefined;
  private crown!: Spine;
  private progress!: ScaledProgressBar;

  override build(): void {
    const { width, height } = styles.MenuBarGameLevelView;
    const { item } = this;
    this.setContentSize(width, height);
    // The plate comes first, because the bar begins where the plate's width ends.
    this.createLevel();
    this.createProgress();
    addSceneDecors(this, mirvane.skins.getSlot('menuBarLevelItem'));
    // A touch here does not mean what lies behind it on the board.
    onClick(this, () => item.press(), { ignoreScale: true });
    pressOnParts(this, this.level, this.progress);
    // The item outlives this view, and the view of a later scene sets these hooks anew.
    item.onChangeLevelNo = this.createListener(() => this.writeLevel());
    item.onChangeExpProgress = this.createListener(() => this.animateProgress());
  }

  private createLevel(): void {
    const { level, crown } = styles.MenuBarGameLevelView;
    this.level = createScale9Sprite(frame('menubar', 'menubar_round_bg_png'), Scale9Rect.TwoPixelXY);
    this.level.setPosition(this.level.width / 2 + level.x, this.height / 2 + level.y);
    this.addChild(this.level, 1);
    this.crown = new Spine(json('menubar', 'crown_json'));
    this.crown.setPosition(this.level.width / 2 + crown.x, this.level.height + crown.y);
    this.level.addChild(this.crown);
    this.crown.setAnimation(0, 'idle', true);
    this.writeLevel();
  }

  private writeLevel(): void {
    const { level } = this;
    const { x, y, padding } = styles.MenuBarGameLevelView.value;
    // The old number has to go first, or both would stand on the plate. On the first call there is
    // none.
    this.value?.removeFromParent();
    this.value = level.addChild(generateTTFText(this.item.getLevel(), styles.FONTS.MENUBAR_LEVEL_TEXT));
    this.value.setPosition(level.width / 2 + x, level.height / 2 + y);
    // The padding counts on both sides: a plate 60 wide with a padding of 5 leaves 50 for the
    // number.
    fitToBox(this.value, { width: level.width - 2 * padding.x, height: level.height - 2 * padding.y });
  }

  private createProgress(): void {
    const { margin, exp } = styles.MenuBarGameLevelView;
    const start = this.level.width + margin;
    const barText = { text: '', font: styles.FONTS.MENUBAR_PROGRESS_TEXT, dx: exp.x, dy: exp.y };
    this.progress = ScaledProgressBar.Types.green_large.create({ barText });
    this.progress.setAnchorPoint(0, 0.5);
    this.progress.setPosition(start, this.height / 2);
    // The bar takes whatever the plate and the margin leave: with a width of 200 and a start at 70
    // it is 130 long.
    this.progress.setLength(this.width - start);
    this.progress.setPercentage(this.calcPercentage());
    this.addChild(this.progress);
    this.writeProgress();
  }

  private calcPercentage(): number {
    // With 30 of 120 points the bar stands at 25.
    return (100 * this.item.currentValue) / this.item.getThreshold();
  }

  private writeProgress(): void {
    const { item, progress } = this;
    progress.updateBarText(`${item.currentValue}/${item.getThreshold()}`);
    const { padding } = styles.MenuBarGameLevelView.exp;
    // Only the width is limited, and here the padding is taken off once, as a total for both
    // sides.
    fitToBox(progress.barTextBlock!, { width: progress.width - padding.x });
  }

  private animateProgress(): void {
    const { crown, progress } = this;
    progress.animatedChange(this.calcPercentage());
    this.writeProgress();
    mirvane.audio.playSound(url('main', 'exp_fly_finish_effect'));
    const text = progress.barTextBlock!;
    // Read after the new text has been fitted, since this is the scale to which the swelling
    // returns.
    const scale = text.scaleX;
    // Experience may arrive in quick succession; a swelling that still runs would pull at the same
    // scale as the new one.
    text.stopAllActions();
    text.runAction(sequence(scaleTo(GROWING, GROWN * scale), scaleTo(GROWING, scale)));
    crown.setAnimationAndIdleAfter('animation', 'idle');
  }
}
