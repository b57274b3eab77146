/*
 * Draws a pressable box with a text or node in it, and keeps its look in step with being pressed,
 * dim, disabled or alerted. build settles the type, then makes the background, the font, the
 * content and the listeners in that order, because each step measures or uses what the earlier
 * ones left. Later changes of state set a flag and go through refreshLook, which picks the picture
 * or animation and the content to show. Clicks end in action; a resting mouse leads through a
 * timer to a hint that stands in the scene and is taken away when the button leaves.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { url } from '../../boot/resources/links.ts';
import { director } from '../../engine/Director.ts';
import type { Picture } from '../../engine/FramedNode.ts';
import type { Padding, Rect, Size } from '../../engine/geometry.ts';
import { host, type TimerId } from '../../engine/host.ts';
import type { Touch } from '../../engine/input/Touch.ts';
import type { TouchListener } from '../../engine/input/TouchListener.ts';
import { applyHover, onClick } from '../../engine/listeners.ts';
import type { NineSlice } from '../../engine/NineSlice.ts';
import { Node } from '../../engine/Node.ts';
import type { PositionSpec } from '../../engine/position.ts';
import { mirvane } from '../../mirvane.ts';
import { Attention } from './Attention.ts';
import { fitToBox } from './kit/arrange.ts';
import { createScale9Sprite, type Scale9Kind, Scale9Rect } from './kit/sprites.ts';
import { generateOnlyText } from './kit/texts.ts';
import { TextWithIcon, type TextWithIconOptions } from './TextWithIcon.ts';
import { fitLines } from './text/fitLines.ts';
import { LabelTTF } from './text/LabelTTF.ts';
import { Spine } from './views/Spine.ts';
import type { Tooltip, TooltipLocation } from './views/Tooltip.ts';
import { TooltipManager } from './views/TooltipManager.ts';

/** A button's pictures. */
export interface ButtonType {
  /**
   * Stands in for either of the other two when they are missing. A type without it is not
   * accepted, see validType.
   */
  button_png: Picture;
  /** While it is pressed. */
  button_on_png?: Picture;
  /** Dim or disabled. */
  button_off_png?: Picture;
  /** The button is as wide as its text. */
  widthByContent?: boolean;
  /** Where the attention mark stands, when not at the usual place. */
  mark?: PositionSpec;
  /** Room around the content, in parts of the button's height. */
  SKIP_RESOLUTION?: { padding: Padding };
}

/** The named types. A module that adds one declares it here by merging. */
export interface ButtonImages {
  /**
   * Also taken when a button has no type or an incomplete one.
   */
  button_green: ButtonType;
  button_blue: ButtonType;
  button_red: ButtonType;
  button_purple: ButtonType;
  small_button_blue: ButtonType;
  small_button_green: ButtonType;
  field_button_green: ButtonType;
  field_button_blue: ButtonType;
  /** Of the developers' tools. */
  editor?: ButtonType;
  editor_plus?: ButtonType;
  wysiwyg?: ButtonType;
}

/**
 * Unknown variants fall back to this one as well.
 */
export const TEXT_REGULAR = 'regular';
export const TEXT_EMPHASIS = 'emphasis';
export type TextVariant =
  typeof TEXT_REGULAR | typeof TEXT_EMPHASIS | 'strict' | 'strict_white' | 'strict_black';

/**
 * Made anew for each call, so it follows the styles as they are at that moment. The red one is a
 * copy, which leaves the shared button style as it is.
 */
function textVariants(): Record<TextVariant, FontStyle> {
  const { FONTS, COLORS } = styles;
  return {
    regular: FONTS.BUTTON_TEXT,
    emphasis: { ...FONTS.BUTTON_TEXT, color: COLORS.COLOR_RED },
    strict: FONTS.STRICT_TEXT,
    strict_white: FONTS.STRICT_WHITE_TEXT,
    strict_black: FONTS.STRICT_BLACK_TEXT,
  };
}

export interface ButtonSettings
  extends Pick<TextWithIconOptions, 'icons' | 'iconMinHeight' | 'iconMaxHeight'> {
  /**
   * Replaced by a valid type in build, so the object passed in is changed.
   */
  type?: ButtonType;
  /** A message key or plain text; codes stand for icons. */
  text?: string | number;
  /** Shown when the button is dim or disabled. */
  textOff?: string | number;
  textVariant?: TextVariant;
  /** Shown when there is no text. */
  content?: Node;
  /**
   * Gives way to textOff when both are set, as content does to text.
   */
  contentOff?: Node;
  /**
   * Without sizes the button takes those of its picture. An animation or an invisible box gives
   * none, so there a missing size is 0.
   */
  width?: number;
  height?: number;
  onClicked(): void;
  /** An invisible box that can be pressed. */
  noBg?: boolean;
  /** A skeletal animation as the background. */
  spine?: string;
  /**
   * Used with an animation only.
   */
  skin?: string;
  scale9Rect?: Scale9Kind;
  noIcons?: boolean;
  /** Has the attention mark from the start. */
  mark?: boolean;
  disabled?: boolean;
  /** Answers whether the button takes the touch or, without one, the mouse. */
  filter?(touch?: Touch): boolean;
  /**
   * True when not given.
   */
  swallowTouches?: boolean;
  ignoreOnTouchMoved?: boolean;
  /** Shown while the mouse rests on the button. */
  hint?: string;
  hintPosition?: TooltipLocation;
  /**
   * The common click sound when not given.
   */
  click_effect?: string;
  onMouseOver?(): void;
  onMouseOut?(): void;
}

/**
 * Milliseconds.
 */
const HINT_DELAY = 1000;
/**
 * Part of the screen's width that a button as wide as its text may take.
 */
const WIDEST = 0.9;

export class Button extends Node {
  /** The shared style of a text variant. */
  static WorkFont(variant: TextVariant = TEXT_REGULAR): FontStyle {
    // The lookup can miss at run time when a variant comes from untyped data; then the regular
    // style is used.
    const variants = textVariants();
    // Buttons write in the game's own typeface, whatever the style says.
    return { ...(variants[variant] ?? variants.regular), font: undefined };
  }

  /**
   * Missing when noBg is set.
   */
  background?: NineSlice | Spine;
  content?: Node;
  contentOff?: Node;
  /** The content nodes where they are plain labels. */
  text?: LabelTTF;
  textOff?: LabelTTF;
  /**
   * Made in build when there is a text for either state, and needed by createText and changeText.
   */
  font?: FontStyle;
  bright = true;
  disabled = false;
  /**
   * While it is set, the alert animation wins over the idle ones.
   */
  alert = false;
  mark?: Attention;
  hint?: Tooltip;
  /**
   * Runs from the moment the mouse comes to rest until the hint opens.
   */
  private hintTimer?: TimerId;
  clickListener?: TouchListener;
  /**
   * The real handlers, kept here while the button is disabled.
   */
  private hoverHandlers?: Pick<Node, 'onMouseOver' | 'onMouseOut'>;

  constructor(readonly settings: ButtonSettings) {
    super();
    this.setAnchorPoint(0.5, 0.5);
  }

  /**
   * The type has to be valid before the background is made, and the height known before the font
   * is, since the font's size goes by it. Disabling comes last because it needs the click listener
   * and swaps the hover handlers that listen has set.
   */
  override build(): void {
    const { settings } = this;
    // Fills in what the settings leave open; a type or variant given by the caller stays.
    if (mirvane.environment?.isEditorScene()) {
      settings.type ??= styles.UI.Button.Images.editor;
      settings.textVariant ??= 'strict';
    }
    settings.type = validType(settings.type);
    this.createBackground();
    if (settings.text !== undefined || settings.textOff !== undefined)
      this.font = this.workFont(settings.textVariant);
    this.createContent();
    this.listen();
    if (settings.mark) this.setAttention(true);
    if (settings.disabled) this.disable();
  }

  private get type(): ButtonType {
    return this.settings.type!;
  }

  // ---- what it shows

  private createBackground(): void {
    const { settings, type } = this;
    const { noBg, spine, skin, scale9Rect = Scale9Rect.TwoPixelX } = settings;
    let size: Size = { width: 0, height: 0 };
    if (!noBg && spine) {
      const animation = new Spine(spine);
      if (skin) animation.setSkin(skin);
      animation.setAnimation(0, 'idle', true);
      this.background = animation;
    } else if (!noBg) {
      const picture = createScale9Sprite(type.button_png, scale9Rect);
      size = picture.getContentSize();
      this.background = picture;
    }
    if (this.background) this.addChild(this.background);
    // There is no content yet, so this sizes and places the background alone.
    this.resize(settings.width ?? size.width, settings.height ?? size.height);
  }

  private createContent(): void {
    const { settings, type } = this;
    let { text, content, contentOff } = settings;
    // The text is made at its natural size and the button is put around it. The padding still goes
    // by the height from before: at height 100 with sides of 0.3, 30 is added left and right. The
    // sum is cut at WIDEST of the screen.
    if (text !== undefined && type.widthByContent) {
      content = this.createText(text, settings);
      const { left, right } = this.calcPadding();
      const width = Math.min(content.width + left + right, WIDEST * director.size.width);
      this.resize(width, content.height);
      // Keeps the text from being made a second time below.
      text = undefined;
    }
    // Measured after the resize above, so content and off content fit the final size.
    const box = this.calcInnerRect();
    for (const node of [content, contentOff]) if (node) fitToBox(node, box);
    if (text !== undefined) content = this.createText(text, settings, box);
    if (settings.textOff !== undefined) contentOff = this.createText(settings.textOff, settings, box);
    this.content = content;
    this.contentOff = contentOff;
    // A text with icons is not a plain label, so text stays undefined for it and setTextVariant
    // does nothing.
    if (content instanceof LabelTTF) this.text = content;
    if (contentOff instanceof LabelTTF) this.textOff = contentOff;
    for (const node of [content, contentOff]) if (node) this.addChild(node);
    this.placeContent();
    // Hides the off content at first; a button disabled from the start switches over at the end of
    // build.
    this.showContent(true);
  }

  private placeContent(): void {
    const { x, y, width, height } = this.calcInnerRect();
    // Middle of the inner box, not of the button: the two differ when the paddings of opposite
    // sides do.
    for (const node of [this.content, this.contentOff]) node?.setPosition(x + width / 2, y + height / 2);
  }

  /** The node that shows a text; with a box it shrinks to fit. */
  createText(text: string | number, settings: ButtonSettings, box?: Size): TextWithIcon | LabelTTF {
    // Needs the font, which build makes only when the settings have a text or an off text.
    const font = this.font!;
    // With noIcons, codes in the text are shown as they are written.
    if (!settings.noIcons && TextWithIcon.IsApplicable(text, settings.icons)) {
      const { icons, iconMinHeight, iconMaxHeight } = settings;
      const line = TextWithIcon.create(text, { font, icons, iconMinHeight, iconMaxHeight });
      if (box) line.fitLines(box);
      return line;
    }
    const label = generateOnlyText(text, font);
    if (box) fitLines(label, box);
    return label;
  }

  /** Buttons made with a text take another one; its kind stays. */
  setString(text: string | number): void {
    // Does nothing when the content is some other node or there is none.
    this.changeText(this.content, text);
  }

  setStringOff(text: string | number): void {
    this.changeText(this.contentOff, text);
  }

  private changeText(content: Node | undefined, text: string | number): void {
    const box = this.calcInnerRect();
    if (content instanceof TextWithIcon) {
      content.setString(text);
      content.fitLines(box);
    } else if (content instanceof LabelTTF && this.font) {
      // Fitting may have shrunk the label for the old text. Setting the font first brings back the
      // full size, so a short text after a long one is large again.
      content.setFont(this.font);
      content.setString(text);
      fitLines(content, box);
    }
  }

  /**
   * Works on plain labels. The off text keeps its old style until setStringOff is called, as it
   * shares the font but is not written anew here.
   */
  setTextVariant(variant: TextVariant): void {
    if (!this.text) return;
    this.font = this.workFont(variant);
    this.settings.textVariant = variant;
    this.setString(this.text.getString());
  }

  /**
   * Changes the look alone: neither the size nor the content is worked out again.
   */
  setType(type?: ButtonType): void {
    this.settings.type = validType(type);
    this.refreshLook();
  }

  /**
   * Pictures are stretched and animations just centred. The content moves to the new middle but is
   * not fitted or given a new font size.
   */
  resize(width: number, height: number): void {
    this.setContentSize(width, height);
    const { background } = this;
    if (background && !(background instanceof Spine)) background.setContentSize(width, height);
    background?.setPosition(width / 2, height / 2);
    this.placeContent();
  }

  /** In pixels. All sides go by the height, so that wide buttons keep their round ends free. */
  calcPadding(): Padding {
    const { left, right, top, bottom } = (this.type.SKIP_RESOLUTION ?? styles.UI.Button.SKIP_RESOLUTION)
      .padding;
    // Rounded down to whole pixels: a part of 0.3 at height 100 is 30, whatever the width.
    const side = (part: number) => Math.floor(this.height * part);
    return { left: side(left), right: side(right), top: side(top), bottom: side(bottom) };
  }

  /**
   * Counted from the lower left corner. A button of 300 by 100 with sides of 0.3 and 0.05 above
   * and below has x 30, y 5, width 240 and height 90.
   */
  calcInnerRect(): Rect {
    const { left, right, top, bottom } = this.calcPadding();
    return { x: left, y: bottom, width: this.width - left - right, height: this.height - top - bottom };
  }

  /**
   * Grows in step with the height up to a limit. With a style size of 36 made for a height of 90,
   * a button 45 high gets 18.
   */
  guessFontSize(): number {
    const { defaultSize, maxFontSize } = styles.UI.Button;
    return Math.min(Math.round((this.height * styles.FONTS.BUTTON_TEXT.size) / defaultSize), maxFontSize);
  }

  /** This button's own copy of a text variant, in the size that suits its height. */
  workFont(variant?: TextVariant): FontStyle {
    const font = Button.WorkFont(variant);
    // A button without height gives 0, and then the style's own size is used.
    return { ...font, size: this.guessFontSize() || font.size };
  }

  // ---- states

  private get isActive(): boolean {
    return this.bright && !this.disabled;
  }

  /** A dim button can still be pressed. */
  setBright(bright: boolean): void {
    // Clicks are left alone. The flag is also kept while the button is disabled, so a button
    // dimmed meanwhile is still dim after enable.
    this.bright = bright;
    this.refreshLook();
  }

  private refreshLook(): void {
    const { background, isActive, type } = this;
    // Animations show the state by themselves, and the contents are not switched here. One without
    // an off animation goes on with the idle one.
    if (background instanceof Spine) {
      const isOff = !isActive && background.hasAnimation('idle_off');
      background.setAnimation(0, this.alert ? 'alert' : isOff ? 'idle_off' : 'idle', true);
      return;
    }
    this.showPicture(isActive ? type.button_png : type.button_off_png);
    this.showContent(isActive);
  }

  /** A type without a picture of its own for a state goes grey when it is off, and keeps its look when pressed. */
  private showPicture(picture: Picture | undefined): void {
    const { background, type, isActive } = this;
    if (!background || background instanceof Spine) return;
    // With button_png alone, a disabled button shows it in grey. With a button_off_png it shows
    // that one in its own colours.
    background.setSpriteFrame(picture ?? type.button_png);
    background.setGray(!isActive && !type.button_off_png);
  }

  private showContent(isActive: boolean): void {
    const { content, contentOff } = this;
    // A content without a counterpart stays visible in both states.
    if (!content || !contentOff) return;
    content.visible = isActive;
    contentOff.visible = !isActive;
  }

  disable(): void {
    // A second call would save the empty handlers over the real ones, and enable could not bring
    // them back.
    if (this.disabled) return;
    // Or it would stay enlarged, and its hint open, when the mouse has gone.
    if (this.mouseOver) {
      this.mouseOver = false;
      this.onMouseOut?.();
    }
    this.disabled = true;
    this.setMarkVisible(false);
    // The listener is made in build, so the button cannot be disabled before that.
    this.clickListener!.enabled = false;
    this.refreshLook();
    this.hoverHandlers = { onMouseOver: this.onMouseOver, onMouseOut: this.onMouseOut };
    this.onMouseOver = () => {};
    this.onMouseOut = () => {};
  }

  enable(): void {
    if (!this.disabled) return;
    this.disabled = false;
    this.setMarkVisible(true);
    this.clickListener!.enabled = true;
    this.refreshLook();
    this.onMouseOver = this.hoverHandlers?.onMouseOver;
    this.onMouseOut = this.hoverHandlers?.onMouseOut;
    // The mouse may have come while the handlers were empty, so the real one is run now. It has to
    // be in place again before this.
    if (this.mouseOver) this.onMouseOver?.();
  }

  setAttention(on: boolean): void {
    // Asking for what is already there changes nothing, so there is never a second mark.
    if (on === !!this.mark) return;
    if (!on) {
      this.mark!.removeFromParent();
      this.mark = undefined;
      return;
    }
    this.mark = new Attention();
    this.addChild(this.mark);
    this.mark.setPositionRound(this.type.mark ?? styles.UI.Button.mark);
  }

  setMarkVisible(visible: boolean): void {
    if (this.mark) this.mark.visible = visible;
  }

  showAlert(): void {
    const { background } = this;
    // Without an alert animation the flag stays off, so refreshLook cannot ask for one that is
    // missing.
    if (!(background instanceof Spine) || this.disabled || !background.hasAnimation('alert')) return;
    this.alert = true;
    background.setAnimation(0, 'alert', true);
  }

  hideAlert(): void {
    if (!(this.background instanceof Spine)) return;
    this.alert = false;
    // Goes back to the idle or off animation, whichever suits the state by now.
    this.refreshLook();
  }

  // ---- presses and the mouse

  private listen(): void {
    const { settings } = this;
    const { swallowTouches = true, ignoreOnTouchMoved, filter } = settings;
    if (settings.onMouseOver) this.onMouseOver = settings.onMouseOver;
    if (settings.onMouseOut) this.onMouseOut = settings.onMouseOut;
    // The wrapper calls the filter without a touch, which tells it that the mouse is asking.
    applyHover(this, { filter: filter && (() => filter()) });
    // The action is looked up at the click, so one put on the button later is used.
    this.clickListener = onClick(this, () => this.action(), {
      swallowTouches,
      ignoreOnTouchMoved,
      filter,
      ignoreScale: true,
    });
  }

  override onTouchBegan(): void {
    if (this.disabled) return;
    const { background } = this;
    // A type without a pressed picture keeps its usual one, and an animation without a pressed
    // state just goes on.
    if (!(background instanceof Spine)) this.showPicture(this.type.button_on_png);
    else if (background.hasAnimation('idle_on')) background.setAnimation(0, 'idle_on', true);
  }

  override onTouchEnded(): void {
    // Shows the state as it is now, which may have changed during the press.
    if (!this.disabled) this.refreshLook();
  }

  action(): void {
    // Checked here too because code can call this without a touch, and a parent may be hidden.
    if (this.disabled || !this.isDisplayed()) return;
    const { click_effect = url('main', 'click_effect'), onClicked } = this.settings;
    mirvane.audio.playSound(click_effect);
    // Comes last, since the handler may take the button off the scene. It is called on its own, so
    // inside it "this" is not the settings.
    onClicked();
  }

  showHint(text = this.settings.hint): void {
    if (!text) return;
    // Coming back starts the second anew, and two timers never run side by side.
    host.clearTimeout(this.hintTimer);
    this.hintTimer = host.setTimeout(() => this.openHint(text), HINT_DELAY);
  }

  private openHint(text: string): void {
    // The state is looked at again because it may have changed during the delay.
    if (this.disabled || this.hint || !this.mouseOver || !this.isDisplayed()) return;
    const { hintPosition: position = styles.UI.Tooltip.LOCATION.above } = this.settings;
    const size = styles.UI.Button.tooltipSize;
    const hint = TooltipManager.createTooltip?.(this.background ?? this, { text, size, position });
    if (!hint) return;
    // Placed within the button first, where the position has its meaning, and then moved to the
    // scene without leaving its spot.
    this.addChild(hint).setPositionRound(position);
    hint.replaceParentSamePlace(director.runningScene!);
    hint.addCleaner(() => {
      // A hint that goes late must not make the button forget a newer one.
      if (this.hint === hint) this.hint = undefined;
    });
    this.hint = hint;
    hint.open();
  }

  /**
   * Ends a hint that is still waiting as well as an open one; the field is emptied by the hint's
   * cleaner.
   */
  hideHint(): void {
    host.clearTimeout(this.hintTimer);
    this.hint?.removeFromParent();
  }

  /** The hint stands in the scene, not in the button. */
  override onExit(): void {
    super.onExit();
    this.hideHint();
  }
}

/**
 * Goes by the picture, so an empty object gives the green type just as undefined does.
 */
function validType(type?: ButtonType): ButtonType {
  return type?.button_png ? type : styles.UI.Button.Images.button_green;
}
