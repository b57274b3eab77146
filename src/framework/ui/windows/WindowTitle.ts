import type { FontStyle } from '../../../boot/base/fonts.ts';
import { getRunningScene } from '../../../boot/base/runningScene.ts';
import { styles } from '../../../boot/base/styles.ts';
import { fadeOut, hide, sequence } from '../../../engine/actions/index.ts';
import type { NineSlice } from '../../../engine/NineSlice.ts';
import { Node } from '../../../engine/Node.ts';
import type { Place } from '../../../engine/position.ts';
import type { TextParameters } from '../../../engine/text/PlainText.ts';
import { mirvane } from '../../../mirvane.ts';
import { HelpButton } from '../buttons/HelpButton.ts';
import { getSceneSize } from '../kit/scene.ts';
import { createScale9Sprite, Scale9Rect } from '../kit/sprites.ts';
import { generateOnlyText } from '../kit/texts.ts';
import { fitLines } from '../text/fitLines.ts';
import type { LabelTTF } from '../text/LabelTTF.ts';
import { WideMode } from '../WideMode.ts';
import type { TitleLook } from './styles.ts';
import type { Window } from './Window.ts';

export interface TitleText {
  text: string;
  toReplace?: TextParameters;
  /** Somebody has written it: it stands as it is, whatever keys there are. */
  isPlain?: boolean;
  /** `WINDOW_TITLE_TEXT` when not given. */
  font?: FontStyle;
  /** Fades out when the window closes; only without a background. */
  hidable?: boolean;
}

const FADE = 0.3;
/** The plate is lower than the place that the button has elsewhere. */
const HELP_SCALE = 0.8;
const WIDEST = 0.95;
/** Two lines of a large font stay on the plate, too. */
const ROOM_ABOVE_AND_BELOW = 16;

/** The plate with a window's title: on the window's upper edge, or at the top of the screen. */
export class WindowTitle extends Node {
  readonly type: TitleLook;
  /** Placed by the scene, not by the content. */
  readonly fixedScenePosition: boolean;
  readonly hidable: boolean;
  readonly font: FontStyle;
  text!: LabelTTF;
  background: NineSlice | undefined;
  helpButton: HelpButton | undefined;
  maxTextHeight = 0;
  private shown: { text: string; toReplace?: TextParameters } = { text: '' };

  constructor(
    readonly owner: Window,
    readonly title: string | TitleText,
    readonly help?: () => void,
  ) {
    super();
    const { Types } = styles.WindowTitle;
    this.type = owner.withBg ? Types.default : Types.alternative;
    this.fixedScenePosition = !owner.withBg;
    const { hidable = false, font = styles.FONTS.WINDOW_TITLE_TEXT } = typeof title === 'string' ? {} : title;
    this.hidable = hidable && !owner.withBg;
    this.font = font;
  }

  override build(): void {
    const { owner, title, help, font } = this;
    this.setAnchorPoint(0.5, 0.5);
    this.zOrder = 2;
    const { background } = this.type;
    if (background) {
      const image = mirvane.skins.getSlot('windowTitle', { image: background.image }) ?? background.image;
      this.background = createScale9Sprite(image, Scale9Rect.TwoPixelXY);
      this.addChild(this.background);
      if (owner.decors) {
        // The ornaments ask the window for its title, so it has to stand there by now.
        owner.windowTitle = this;
        owner.decors.initTitleDecorators();
      }
    }
    this.text = generateOnlyText('', font);
    this.maxTextHeight = Math.min(1.5 * font.size, (background?.height ?? Infinity) - ROOM_ABOVE_AND_BELOW);
    this.addChild(this.text, 1);
    if (owner.withBg && help) {
      this.helpButton = HelpButton.create(help, { window: true });
      this.helpButton.setScale(HELP_SCALE);
      this.addChild(this.helpButton, 1);
    }
    if (typeof title === 'string') this.setTitle(title);
    else this.setTitle(title.text, title.toReplace);
    this.setCascadeOpacityEnabledRecursively(true);
  }

  /** The plate grows with the text; a text that is too long shrinks. */
  setTitle(text: string, toReplace?: TextParameters): void {
    this.shown = { text, toReplace };
    this.fit();
  }

  /** After a change of the window or the screen there may be more room, or less. */
  fit(): void {
    const { owner, type, background, helpButton, font } = this;
    const { text, toReplace } = this.shown;
    const helpRoom = helpButton ? (type.helpButton?.padding.x ?? 0) : 0;
    const screen = WIDEST * getSceneSize().width;
    // A window that is wider than the screen shrinks with its plate.
    const widest = owner.withBg ? Math.max(screen, owner.window!.width) : screen;
    const free = owner.withBg
      ? owner.window!.width - 2 * (type.windowOffsetX ?? 0)
      : widest - (background ? 2 * type.padding.x : 0);
    const room = Math.max(free, type.leastRoom) - 2 * helpRoom;
    this.text.setFont(font);
    if (typeof this.title === 'object' && this.title.isPlain) this.text.setPlainString(text);
    else this.text.setString(text, toReplace);
    fitLines(this.text, { width: room, height: this.maxTextHeight });
    if (background && type.background) {
      const { minWidth, height } = type.background;
      const wanted = this.text.width * this.text.scaleX + 2 * type.padding.x + 2 * helpRoom;
      const width = Math.max(Math.min(wanted, widest), minWidth);
      this.setContentSize2(width, height);
      background.setContentSize(this.getContentSize());
      background.setPosition(this.width / 2, this.height / 2);
      owner.decors?.updateAll();
    } else this.setContentSize(this.text.getContentSize());
    this.text.setPositionRound(type.textPosition);
    if (helpButton && type.helpButton) {
      this.text.x += helpRoom;
      helpButton.setPositionRound(type.helpButton);
    }
  }

  adjustPosition(): void {
    const { mobilePosition, position } = this.type;
    const isNarrow = mirvane.wideMode.mode === WideMode.VERTICAL;
    const place: Place = (isNarrow && mobilePosition) || position;
    if (!this.fixedScenePosition) {
      this.setPositionRound(place);
      return;
    }
    const scene = getRunningScene();
    const inner = scene?.scene ?? scene!;
    const point = this.calculatePositionRound(place, { x: 0, y: 0, ...inner.getContentSize() })!;
    this.setPosition(this.parent!.convertToNodeSpace(inner.convertToWorldSpace(point)));
    // It can be read however small the content had to become.
    this.setScale(1 / this.owner.windowScale);
  }

  hide(): void {
    if (this.hidable) this.runAction(sequence(fadeOut(FADE), hide()));
  }
}
