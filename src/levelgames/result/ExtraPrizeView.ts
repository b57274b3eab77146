/*
 * Draws one `ExtraPrize` as a sidebar-like icon with its count on a plate, and animates its coming
 * and going. `build` puts together the background, the icon and the title; `showUp` makes the
 * whole pop in, and `collectReward` sends the icon off while the rest fades. The icon is kept in a
 * field because it leaves on its own, so `build` must have run before the collecting.
 */
import { FONTS } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { frame, url } from '../../boot/resources/links.ts';
import {
  call,
  delay,
  fadeOut,
  hide,
  parallel,
  removeSelf,
  scaleTo,
  sequence,
  show,
} from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { addSceneDecors } from '../../features/hud/SceneDecors.ts';
import { animateCollect } from '../../framework/ui/animations/animateCollect.ts';
import { PlaySound } from '../../framework/ui/animations/PlaySound.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateTTFText } from '../../framework/ui/kit/texts.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';
import type { ExtraPrize } from './ExtraPrize.ts';

/**
 * Share of the plate that the text may fill: on a plate 100 wide it gets at most 86.
 */
const TEXT_PART = 0.86;
/**
 * In seconds, unlike the arguments of `showUp` and `collectReward`, which are milliseconds.
 */
const FLIGHT = 0.7;

/** Looks like the icon at the side of the screen that counts the same. */
export class ExtraPrizeView extends Node {
  private icon!: Node;

  constructor(private readonly prize: ExtraPrize) {
    super();
    this.setAnchorPoint(0.5, 0.5);
  }

  override build(): void {
    const { skins } = mirvane;
    // A skin may bring its own background; the view takes its size from whichever is used.
    const image = skins.getSlot('sidebarBg') ?? frame('sidebar', 'icon_bg');
    const background = createScale9Sprite(image, Scale9Rect.TwoPixelXY);
    this.setContentSize(background.getContentSize());
    this.addChild(background).setPosition(this.width / 2, this.height / 2);
    addSceneDecors(background, skins.getSlot('sidebarIcon'));
    this.icon = this.addChild(this.createIcon(), 1);
    this.icon.setPosition(this.width / 2, this.height / 2);
    this.addChild(this.createTitle(), 2).setPositionRound(styles.SideBarIconView.text);
  }

  private createIcon(): Node {
    const { json, open, idle, playsOnce } = this.prize.icon;
    if (!json) {
      // Raised outside this call, so a missing skeleton is reported while the view is still built,
      // with an empty node in place of the icon.
      throwAsync('Extra prize icon is undefined');
      return new Node();
    }
    const icon = new Spine(json);
    // With `open` it goes over to `idle` by itself; otherwise `idle` starts at once and repeats
    // unless `playsOnce` is set.
    if (open) icon.setAnimationAndIdleAfter(open, idle);
    else icon.setAnimation(0, idle, !playsOnce);
    return icon;
  }

  private createTitle(): Node {
    const { current, total } = this.prize;
    const { width, height } = styles.SideBarIconView.text;
    const plate = createScale9Sprite(frame('sidebar', 'icon_text_bg'), Scale9Rect.TwoPixelXY);
    plate.setContentSize(width, height);
    // A `current` of 12 reads `12/20` with a total of 20, and `12` without one. A total of 0 is
    // still written, as the test is for undefined.
    const text = generateTTFText(
      total === undefined ? String(current) : `${current}/${total}`,
      FONTS.SIDEBAR_ICON_TEXT,
    );
    text.fitTo(TEXT_PART * width, TEXT_PART * height);
    plate.addChild(text).setPosition(width / 2, height / 2);
    return plate;
  }

  /** After so many milliseconds. */
  showUp(milliseconds: number): void {
    // Hidden at once, so that it is not seen at full size during the delay. The scale drops to 0
    // before `show`, then overshoots to 1.1 and settles at 1.
    this.visible = false;
    this.runAction(
      sequence(
        delay(milliseconds / 1000),
        scaleTo(0, 0),
        show(),
        scaleTo(0.23, 1.1),
        new PlaySound(url('main', 'reward_icon_show_effect'), { throttle: 0 }),
        scaleTo(0.1, 1),
      ),
    );
  }

  /** What it shows flies away, and the rest goes. */
  collectReward(milliseconds: number): void {
    // Without this the fading below would not reach the children, such as the plate and its text.
    this.setCascadeOpacityEnabledRecursively(true);
    // Wrapped in a call so that the flight starts in the middle of the sequence. It runs on the
    // icon itself, and its 0.7 seconds do not hold up the 0.2 of fading that follow.
    const release = call(() => {
      const { icon } = this;
      icon.runAction(
        sequence(animateCollect(icon, 'default', { duration: FLIGHT, collectEffect: true }), removeSelf()),
      );
    });
    // With 500 milliseconds the icon is released after 0.9 seconds: 0.5 of waiting, 0.2 of
    // shrinking and 0.2 of swelling.
    this.runAction(
      sequence(
        delay(milliseconds / 1000),
        scaleTo(0.2, 0.9),
        scaleTo(0.2, 1.2),
        release,
        parallel(scaleTo(0.2, 0.5), fadeOut(0.2)),
        hide(),
      ),
    );
  }
}
