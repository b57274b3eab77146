/*
 * Builds the panel for one notice and runs its whole stay on screen: slide in, wait, slide back,
 * then hand over to the next notice. The model creates it, adds it to the scene and calls open,
 * which hooks the panel into the model's onRemove and onUpdateProgress. Each phase is an action
 * that starts the next one when it ends, so stopping the actions also stops the way to removal
 * until a new wait is started. Positions come from calcPlaces, which must have run before open
 * because the slides are measured against them.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, json, url } from '../../../boot/resources/links.ts';
import type { Action } from '../../../engine/actions/Action.ts';
import { call, delay, moveBy, sequence } from '../../../engine/actions/index.ts';
import { director } from '../../../engine/Director.ts';
import type { Point } from '../../../engine/geometry.ts';
import { NineSlice } from '../../../engine/NineSlice.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { mirvane } from '../../../mirvane.ts';
import { fitToBox } from '../kit/arrange.ts';
import { HORIZONTAL, VERTICAL } from '../kit/constants.ts';
import { getSafeArea, getSceneOffsetY } from '../kit/scene.ts';
import { getScale9Rect, Scale9Rect } from '../kit/sprites.ts';
import { generateOnlyText } from '../kit/texts.ts';
import { Layout } from '../Layout.ts';
import { ScaledProgressBar } from '../ScaledProgressBar.ts';
import { fitLines } from '../text/fitLines.ts';
import type { NoticeOptions, NoticeProgress, Notification } from './Notification.ts';
import { Spine } from './Spine.ts';

/** The part of the scene's width that a text may take. */
const TEXT_WIDTH = 0.85;
const SLIDE_IN = 0.2;
const SLIDE_BACK = 0.5;
/** Seconds. */
const SHOWN = 3;
/**
 * Leaves the old amount readable for half a second before the bar moves to the new one.
 */
const PROGRESS_DELAY = 0.5;

const BACKGROUND = frame('notification', 'notification_bg');
const FLASH = json('notification', 'bar_flash_json');

/** The panel of one notice. Its upper half stays beyond the scene's edge. */
export class NotificationView extends NineSlice {
  bar?: ScaledProgressBar;
  /** It has slid in. */
  shown = false;
  /** Its places beyond the edge and on screen. */
  base!: Point;
  /**
   * Both places stay undefined until build has called calcPlaces.
   */
  target!: Point;

  constructor(
    readonly model: Notification,
    private readonly msg: string,
    private readonly options: NoticeOptions,
  ) {
    super(BACKGROUND, getScale9Rect(BACKGROUND, Scale9Rect.TwoPixelXY));
  }

  override build(): void {
    const { zOrder, minWidth, minHeight, padding } = styles.NotificationView;
    this.zOrder = zOrder;
    const content = this.createContent();
    const width = Math.max(minWidth, content.width + 2 * padding.x);
    // The height is doubled because the content fills just the lower half. Content 40 high with a
    // padding of 10 gives 2 * (40 + 10) = 100, and the content then stands from 10 to 50.
    this.setContentSize(width, Math.max(minHeight, 2 * (content.height + padding.y)));
    content.setAnchorPoint(0.5, 0);
    content.setPosition(width / 2, padding.y);
    this.addChild(content);
    this.calcPlaces();
    this.setPosition(this.base);
  }

  private createContent(): Node {
    const { text: textStyle, maxWidth, image: imageStyle, progress: barStyle } = styles.NotificationView;
    const { image: picture, progress, toReplace } = this.options;
    // The text gets what is left: the image takes its scaled width and margin from this, and the
    // bar takes its scaled height and margin from the height. Both must therefore be fitted before
    // fitLines runs.
    let width = Math.min(TEXT_WIDTH * director.size.width, maxWidth);
    let { height } = textStyle;
    const image = picture === undefined || picture instanceof Node ? picture : new Sprite(picture);
    if (image) {
      fitToBox(image, imageStyle);
      width -= image.width * image.scaleX + imageStyle.margin;
    }
    if (progress) {
      this.bar = createBar(progress);
      height -= this.bar.height * this.bar.scaleY + barStyle.margin;
    }
    const text = generateOnlyText(this.msg, styles.FONTS.WINDOW_TEXT, toReplace);
    fitLines(text, { width, height });
    const column = this.bar
      ? Layout.create([text, this.bar], { direction: VERTICAL, margin: barStyle.margin })
      : text;
    return Layout.create([image, column], { direction: HORIZONTAL, margin: imageStyle.margin });
  }

  private calcPlaces(): void {
    const { width, height } = director.size;
    const area = getSafeArea();
    const top = area.y + area.height - getSceneOffsetY();
    // Half the panel's own height above the scene, so the size has to be set before this is worked
    // out.
    this.base = { x: width / 2, y: height + this.height / 2 };
    this.target = { x: width / 2, y: top - styles.NotificationView.offsetY };
  }

  // ---- its time on screen

  open(): void {
    const { model } = this;
    const { progress } = this.options;
    model.onRemove = this.createListener(() => this.removeFromParent());
    model.onUpdateProgress = this.createListener((amount, total) => this.updateProgress(amount, total));
    mirvane.eventBus.on('changeSceneSize', () => this.onChangeSceneSize(), this);
    mirvane.audio.playSound(url('main', 'notification_effect'));
    this.runAction(
      sequence(
        this.slide(SLIDE_IN, this.target),
        call(() => {
          // Must come before updateProgress, which returns at once while this is false; the panel
          // would then never start its wait.
          this.shown = true;
          // Without a new amount the wait starts here; otherwise updateProgress starts it after
          // moving the bar.
          if (progress?.newAmount === undefined) this.delayAndHide();
          else this.updateProgress(progress.newAmount, progress.total, PROGRESS_DELAY);
        }),
      ),
    );
  }

  /** The window may change its size on the way. */
  private slide(seconds: number, { x, y }: Point): Action {
    // The move is relative, so a shift made by onChangeSceneSize during the slide is kept and not
    // overwritten.
    return moveBy(seconds, x - this.x, y - this.y);
  }

  delayAndHide(): void {
    this.runAction(
      sequence(
        delay(SHOWN),
        call(() => this.slideBack()),
      ),
    );
  }

  private slideBack(): void {
    const { model } = this;
    this.runAction(
      sequence(
        this.slide(SLIDE_BACK, this.base),
        call(() => {
          // The reset comes first: it removes this panel through onRemove and frees the current
          // place, without which processQueue would return and the next notice would keep waiting.
          model.reset();
          model.processQueue();
        }),
      ),
    );
  }

  onChangeSceneSize(): void {
    // Shifts the panel by as much as its target moved. If the target goes from 700 to 760 while
    // the panel is at 800, the panel jumps to 860 and the remaining slide of -100 ends at 760.
    const { x, y } = this.target;
    this.calcPlaces();
    this.setPosition(this.x + this.target.x - x, this.y + this.target.y - y);
  }

  // ---- its bar

  /** News that come before the panel stands are left out. */
  updateProgress(amount: number, total: number, wait = 0): void {
    const { bar, target } = this;
    if (!bar || !this.shown) return;
    // Cancels the running wait or slide back, so that an update gives the notice a full new stay.
    this.stopAllActions();
    // It may have been on its way back.
    if (this.y !== target.y) this.runAction(this.slide(SLIDE_IN, target));
    // Runs beside the slide above, not after it. A further update during this delay drops the
    // earlier amounts, and the bar goes straight to the latest ones.
    this.runAction(
      sequence(
        delay(wait),
        call(() => {
          this.delayAndHide();
          bar.animatedChange((amount / total) * 100);
          bar.updateBarText(progressText(amount, total));
          if (amount >= total) this.celebrate(bar);
        }),
      ),
    );
  }

  private celebrate(bar: ScaledProgressBar): void {
    mirvane.audio.playSound(url('notification', 'task_done_sfx'));
    // The flash is left out while its bundle is not loaded; the sound has been played by then.
    if (!Spine.isAnimationLoaded(FLASH)) return;
    const flash = new Spine(FLASH);
    bar.addChild(flash, 1);
    flash.setPositionRound(styles.NotificationView.progress.animation);
    flash.setCompleteListenerRemove();
    flash.setAnimation(0, 'animation');
  }
}

function progressText(amount: number, total: number): string {
  return amount >= total ? 'done' : `${amount}/${total}`;
}

function createBar({ amount, total }: NoticeProgress): ScaledProgressBar {
  const { type, width, height } = styles.NotificationView.progress;
  const barText = { text: progressText(amount, total), font: styles.FONTS.NOTIFICATION_PROGRESS_FONT };
  const bar = ScaledProgressBar.Types[type].create({ barText });
  bar.setLength(width);
  // Starts from the old amount: 3 of 4 gives 75. The move to newAmount follows once the panel is
  // open.
  bar.setPercentage((amount / total) * 100);
  bar.setAnchorPoint(0.5, 0.5);
  fitToBox(bar, { height });
  return bar;
}
