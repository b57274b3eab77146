import { type Override, overrideStyles } from '../../../boot/base/overriding.ts';
import { getRunningScene } from '../../../boot/base/runningScene.ts';
import { styles } from '../../../boot/base/styles.ts';
import { url } from '../../../boot/resources/links.ts';
import { delay, easeOut, fadeIn, fadeOut, hide, sequence, show } from '../../../engine/actions/index.ts';
import { director } from '../../../engine/Director.ts';
import {
  multPadding,
  nearestToRect,
  type PaddingSpec,
  type Point,
  padding,
  type Rect,
  rectAddPadding,
  rectContains,
  rectGetCenter,
  rectOverlaps,
  rectSubPadding,
  rectUnion,
} from '../../../engine/geometry.ts';
import { host } from '../../../engine/host.ts';
import type { Touch } from '../../../engine/input/Touch.ts';
import type { NineSlice } from '../../../engine/NineSlice.ts';
import { Node } from '../../../engine/Node.ts';
import type { TextParameters } from '../../../engine/text/PlainText.ts';
import { mirvane } from '../../../mirvane.ts';
import type { ButtonSettings } from '../Button.ts';
import { BandButton } from '../buttons/BandButton.ts';
import { Buttons } from '../buttons/Buttons.ts';
import { CloseButton } from '../buttons/CloseButton.ts';
import { HelpButton } from '../buttons/HelpButton.ts';
import { VERTICAL } from '../kit/constants.ts';
import { getSafeArea } from '../kit/scene.ts';
import { createScale9Sprite, Scale9Rect } from '../kit/sprites.ts';
import { type Items, Layout } from '../Layout.ts';
import type { Tabs } from '../Tabs.ts';
import { TapToContinue } from '../TapToContinue.ts';
import { PastMoment } from '../time/PastMoment.ts';
import { WideMode, type WideModeValue } from '../WideMode.ts';
import { BaseWindow } from './BaseWindow.ts';
import { BottomButton } from './BottomButton.ts';
import { Decors } from './Decors.ts';
import { applyChoices, type Choices, isWrittenIn, readChoices } from './keepChoice.ts';
import type { WindowStyles } from './styles.ts';
import { type PersonsSpec, WindowPersons } from './WindowPersons.ts';
import { type TitleText, WindowTitle } from './WindowTitle.ts';
import { type AnimatedWindow, WINDOW_ANIMATIONS, type WindowAnimation } from './windowAnimations.ts';

export interface WindowOptions {
  /** The screen's name in reports; the title when not given. */
  name?: string;
  title?: string | TitleText;
  /** Without it the window is bare: no layout, title, buttons or close button. */
  content?: Node;
  styles?: Override<WindowStyles>;
  noBackground?: boolean;
  noPadding?: boolean;
  minWidth?: number;
  minHeight?: number;
  /** One button below the content; it closes the window unless it says what else it does. */
  button?: Omit<ButtonSettings, 'onClicked'> & { onPressed?(): void };
  /** Further ones beside it. */
  buttons?: Items;
  closeButton?: boolean;
  /** A band at the top of the screen in place of the cross. */
  bandButton?: boolean;
  /** For windows without a background: a text in place of the close button. */
  tapToContinue?: true | string;
  /** Milliseconds until the player may close the window; 1.5 seconds when true. */
  closeButtonDelay?: number | boolean;
  notCloseByTouchInShadow?: boolean;
  /** The Back key closes the window although it has no close button. */
  closeByBackButton?: boolean;
  help?: () => void;
  shareId?: string;
  loginOrInvite?: boolean;
  /** The frame of a plate over the background. */
  foreground?: string;
  person?: PersonsSpec;
  /** Handed on to the skins. */
  level?: unknown;
  /** Room that things beside the content need. */
  contentPadding?: PaddingSpec;
  noScaleAdjustment?: boolean;
  alwaysOnTop?: boolean;
  displayDelay?: number;
  openSound?: string;
  showSound?: string;
}

const CLOSE_DELAY = 1500;
const FOOTER_DELAY = 0.5;
const FADE = 0.3;
const SHARE_OPACITY = 180;
/** As large as a window may grow on a phone that is held across. */
const PHONE_SCALE = 1.5;

const MENU_BAR_CONTROLS = ['Gold', 'GameLevel', 'Lives', 'Coins', 'Wands', 'Workers'].map(
  (name) => `MenuBar${name}Item`,
);

/** The table of all windows, and the changes of one. */
function readWindowStyles(own?: Override<WindowStyles>): WindowStyles {
  const { wideMode } = mirvane;
  const table = wideMode.read(styles.Window);
  return own ? overrideStyles<WindowStyles>(table, wideMode.read(own), true) : table;
}

/** Parts that come after the player has seen the content. */
function fadeInLater(node: Node | undefined, seconds: number): void {
  if (!node) return;
  node.stopAllActions();
  node.setCascadeOpacityEnabledRecursively(true);
  node.visible = false;
  node.opacity = 0;
  node.runAction(sequence(delay(seconds), show(), fadeIn(0.4).easing(easeOut(1.2))));
}

/** Nodes that a window keeps for itself are empty again. */
function takeApart(node: Node): void {
  for (const child of node.children.slice()) {
    takeApart(child);
    child.removeFromParent();
  }
}

/** What a window has before it is built. */
const NO_PARTS: Partial<Window> = {
  window: undefined,
  bg: undefined,
  foreground: undefined,
  button: undefined,
  buttons: undefined,
  closeButton: undefined,
  tapToContinue: undefined,
  windowFooter: undefined,
  windowTitle: undefined,
  helpButton: undefined,
  shareCheckBox: undefined,
  decors: undefined,
  persons: undefined,
  tabs: undefined,
  goldInfo: undefined,
  bottomLine: undefined,
  homeButton: undefined,
};

/** What is scaled, placed and animated as one: the content, and around it plate, title and close button. */
class WindowBody extends Node {
  constructor(private readonly owner: Window) {
    super();
    this.setAnchorPoint(0.5, 0.5);
  }

  /** Called by content that came later. */
  reshape(): void {
    this.owner.fitToContent();
  }
}

/**
 * The window that nearly all others extend: content on a plate with title, buttons and close button, placed where
 * the bars of the scene leave room. A subclass makes its content in `onWindowLoaded` and hands it to this one. When
 * something in it changes its size later, `reshapeAround` lets the window follow, or `fitToContent` itself. Parts of
 * its own that get their place before they are added keep it when the window grows.
 *
 * When the device is turned, the window is built anew in the shape of the screen, with the same call, and what the
 * player has chosen, typed and scrolled to comes back. What must not begin twice begins in `onOpened`, and what must go
 * on belongs to the window: whatever its content was about to do ends with it.
 */
export class Window extends BaseWindow implements AnimatedWindow {
  styles: WindowStyles = styles.Window;
  onWindowLoadedOptions: WindowOptions = {};
  private builtMode: WideModeValue | undefined;
  private choices: Choices | undefined;
  /** The controls of the interface that left it its room. */
  private neighbours: readonly string[] | undefined;
  /** When the player saw it come to the top. */
  private readonly shownSince = new PastMoment();
  withBg = false;
  showSound: string | undefined;
  window: Node | undefined;
  /** The column of the content and what stands below it. */
  private column: Layout | undefined;
  windowScale = 1;
  /** Where the content rests. */
  basePosition: Point = { x: 0, y: 0 };
  bg: NineSlice | undefined;
  foreground: NineSlice | undefined;
  /** The one below the content, and the row in which it stands. */
  button: BottomButton | undefined;
  buttons: Buttons | undefined;
  closeButton: CloseButton | BandButton | TapToContinue | undefined;
  /** The row with the buttons and the text of windows without a background. */
  tapToContinue: Layout | undefined;
  windowFooter: Node | undefined;
  windowTitle: WindowTitle | undefined;
  helpButton: HelpButton | undefined;
  decors: Decors | undefined;
  persons: WindowPersons | undefined;
  /** Made by subclasses; the window is placed with regard to them. */
  tabs: Tabs | undefined;
  goldInfo: Node | undefined;
  bottomLine: Node | undefined;
  homeButton: Node | undefined;
  dialogue: { close(done: () => void): void } | undefined;

  /** Stays the same function, so that a later showing takes the place of an earlier one. */
  private readonly showCloseButton = () => this.closeButton?.show();

  // ---- building

  protected override onWindowLoaded(options: WindowOptions = {}): void {
    this.onWindowLoadedOptions = options;
    this.builtMode = mirvane.wideMode.mode;
    this.alwaysOnTop = options.alwaysOnTop ?? false;
    this.displayDelay = options.displayDelay;
    this.showSound = options.showSound;
    this.initializedSuccess = true;
    this.styles = readWindowStyles(options.styles);
    const { title } = options;
    this.name = options.name ?? (typeof title === 'string' ? title : title?.text) ?? 'window';
    if (options.content) this.createParts(options);
    if (options.closeButton !== false || options.closeByBackButton)
      this.closeByBackButton ??= this.createListener(() => {
        if (!this.closed && mirvane.meta.checkEventNode(this)) this.close();
      });
    if (options.person) this.persons = new WindowPersons(options.person, this);
    this.customize();
    mirvane.audio.playSound(options.openSound ?? url('main', 'window_effect'));
  }

  private createParts(options: WindowOptions): void {
    const { title, help, shareId } = options;
    const { HelpButton: place, closeButton, decors, noBackground } = this.styles;
    this.withBg = !options.noBackground && !noBackground;
    this.buttons = this.createWindowButtons(options);
    if (shareId && mirvane.share?.isAvailable())
      this.shareCheckBox = mirvane.share.createCheckBox(shareId, this);
    if (options.closeButton !== false && closeButton !== false) this.closeButton = this.createCloseButton();
    const login = options.loginOrInvite ? mirvane.createLoginOrInvite?.() : undefined;
    const window = this.withBg
      ? this.createWindowWithBg(options, login)
      : this.createWindowWithoutBg(options, login);

    // Only a plate has room for it.
    const isHelpInTitle = place.lovesTitle && title && this.withBg;
    if (title) {
      this.windowTitle = WindowTitle.create(this, title, isHelpInTitle ? help : undefined);
      window.addChild(this.windowTitle);
    }
    if (help && !isHelpInTitle) {
      this.helpButton = this.createHelpButton(help);
      window.addChild(this.helpButton);
    }
    if (this.closeButton instanceof BandButton) this.addChild(this.closeButton, 2);
    else if (this.closeButton instanceof CloseButton) window.addChild(this.closeButton);
    const ornaments = mirvane.skins.getSlot('windowDecors', { decors, window: this, level: options.level });
    if (ornaments) this.decors = new Decors(this, ornaments).start();
    this.adjustWindow();
    this.placeCross();
  }

  protected createWindowButtons({ button, buttons = [] }: WindowOptions): Buttons | undefined {
    this.button =
      button && BottomButton.create({ ...button, onClicked: button.onPressed ?? (() => this.close()) });
    const list = Buttons.filter([this.button, ...buttons]);
    return list.length > 0 ? Buttons.create(list) : undefined;
  }

  private createBody(column: Layout): Node {
    this.column = column;
    this.window = this.addChild(new WindowBody(this), 1);
    this.window.addChild(column);
    this.fitBody();
    return this.window;
  }

  protected createWindowWithoutBg({ content }: WindowOptions, login?: Node): Node {
    const { Footer } = this.styles;
    const column = (items: Items) => {
      if (!items.some(Boolean)) return undefined;
      const layout = Layout.create(items, { direction: VERTICAL, margin: Footer.margin, x: 0 });
      return this.addChild(layout, 2);
    };
    const text = this.closeButton instanceof TapToContinue ? this.closeButton : undefined;
    this.tapToContinue = column([this.buttons, text]);
    const window = this.createBody(Layout.create([content], { direction: VERTICAL }));
    if (this.shareCheckBox) this.shareCheckBox.opacity = SHARE_OPACITY;
    this.windowFooter = column([this.shareCheckBox, login]);
    this.windowFooter?.setPositionRound(Footer);
    return window;
  }

  protected createWindowWithBg(options: WindowOptions, login?: Node): Node {
    const { margin, padding: inner, Footer } = this.styles;
    const column = Layout.create([options.content, this.shareCheckBox, this.buttons], {
      direction: VERTICAL,
      margin,
      x: 0,
      padding: options.noPadding ? undefined : inner,
    });
    const window = this.createBody(column);
    this.bg = this.createBackground(options);
    window.addChild(this.bg, -1000).setPosition(window.width / 2, window.height / 2);
    if (options.foreground) window.addChild(this.createForeground(options.foreground));
    if (login) {
      this.windowFooter = this.addChild(login, 2);
      login.setPositionRound(Footer);
    }
    return window;
  }

  protected createBackground({ level }: WindowOptions): NineSlice {
    const { image, scale9, opacity = 255 } = this.styles.Background;
    const bg = createScale9Sprite(mirvane.skins.getSlot('windowBg', { image, level }) ?? image, scale9);
    bg.setContentSize(this.window!.getContentSize());
    bg.opacity = opacity;
    return bg;
  }

  protected createForeground(frame: string): NineSlice {
    const foreground = createScale9Sprite(frame, Scale9Rect.TwoPixelXY);
    foreground.setAnchorPoint(0, 0);
    foreground.zOrder = 1;
    this.foreground = foreground;
    this.fitForeground();
    return foreground;
  }

  protected createCloseButton(): CloseButton | BandButton | TapToContinue {
    const { tapToContinue, bandButton } = this.onWindowLoadedOptions;
    if (tapToContinue) return TapToContinue.create({ text: tapToContinue });
    const onClicked = () => this.close();
    return this.withBg && !bandButton
      ? CloseButton.create({ onClicked, styles: this.styles.CloseButton })
      : BandButton.create({ onClicked });
  }

  protected createHelpButton(help: () => void): HelpButton {
    const { HelpButton: place } = this.styles;
    const button = HelpButton.create(help, { window: true });
    button.zOrder = place.zOrder;
    button.setPositionRound(place);
    return button;
  }

  /** Called when everything is built. */
  protected customize(): void {}

  setTitle(text: string, toReplace?: TextParameters): void {
    this.windowTitle?.setTitle(text, toReplace);
    this.placeCross();
  }

  // ---- placing

  /** Lets plate, title and all that belongs to them follow a content that has changed its size. */
  fitToContent(): void {
    const { window, column, buttons, bg } = this;
    if (!window || !column) return;
    buttons?.gather();
    column.reshape();
    this.fitBody();
    buttons?.spread();
    bg?.setContentSize(window.getContentSize());
    bg?.setPosition(window.width / 2, window.height / 2);
    this.fitForeground();
    this.placeParts();
  }

  private fitBody(): void {
    const { window, column, withBg } = this;
    const { minWidth = styles.Window.minWidth, minHeight = styles.Window.minHeight } =
      this.onWindowLoadedOptions;
    const { width, height } = column!;
    if (withBg) window!.setContentSize(Math.max(width, minWidth), Math.max(height, minHeight));
    else window!.setContentSize(width, height);
    column!.setPosition(window!.width / 2, window!.height / 2);
  }

  private fitForeground(): void {
    const { width, height } = this.window!;
    const free = rectSubPadding({ x: 0, y: 0, width, height }, padding(this.styles.Foreground?.padding));
    this.foreground?.setPosition(free.x, free.y);
    this.foreground?.setContentSize(free.width, free.height);
  }

  /** On a narrow window the title reaches to the corner and beyond: there the cross stands beside it. */
  private placeCross(): void {
    const { closeButton, windowTitle } = this;
    if (!(closeButton instanceof CloseButton) || !windowTitle) return;
    closeButton.setPositionRound(closeButton.alignment!);
    const [cross, title] = [closeButton.getBoundingBox(), windowTitle.getBoundingBox()];
    if (rectOverlaps(cross, title)) closeButton.x += title.x + title.width - cross.x;
  }

  /** Puts everything where it belongs now that the content or the screen has another size. */
  private placeParts(): void {
    this.window?.alignChildren();
    this.alignChildren();
    this.windowTitle?.fit();
    this.adjustWindow();
    this.placeCross();
    this.decors?.updateAll();
    this.persons?.update();
  }

  /** Shrinks the content into the room that is free and puts it as near to the middle as that allows. */
  adjustWindow(): void {
    const { window, windowTitle } = this;
    if (!window) return;
    this.windowScale = 1;
    window.setScale(1);
    window.setPosition(0, 0);
    windowTitle?.adjustPosition();
    let area: Rect | undefined;
    if (this.onWindowLoadedOptions.noScaleAdjustment) window.setPosition(this.width / 2, this.height / 2);
    else {
      area = this.getAvailableArea();
      const whole = this.measureBounds();
      // Without a plate, things may stand beyond the content.
      const largest = this.withBg && mirvane.wideMode.isPhoneAcross() ? PHONE_SCALE : 1;
      this.windowScale = Math.min(area.width / whole.width, area.height / whole.height, largest);
      window.setScale(this.windowScale);
      const bounds = this.measureBounds();
      const [x, y] = [bounds.width / 2, bounds.height / 2];
      const centers = rectSubPadding(area, { left: x, right: x, top: y, bottom: y });
      const target = nearestToRect(centers, rectGetCenter(director.runningScene!.getBoundingBox()));
      const middle = rectGetCenter(bounds);
      const own = rectGetCenter(window.getGlobalBoundingBox());
      const place = { x: target.x + own.x - middle.x, y: target.y + own.y - middle.y };
      window.setPositionRound(this.convertToNodeSpace(place));
    }
    if (windowTitle?.fixedScenePosition) windowTitle.adjustPosition();
    this.placeTapToContinue(area);
    this.basePosition = window.getPosition();
  }

  /** The content with all that belongs to it. */
  private measureBounds(): Rect {
    const { window, tapToContinue, windowTitle, tabs, windowScale } = this;
    let bounds = window!.getGlobalBoundingBox();
    if (tapToContinue)
      bounds = rectAddPadding(bounds, { top: 0, right: 0, left: 0, bottom: tapToContinue.height });
    const around = padding(this.onWindowLoadedOptions.contentPadding);
    bounds = rectAddPadding(bounds, multPadding(around, windowScale));
    if (windowTitle && !windowTitle.fixedScenePosition)
      bounds = rectUnion(bounds, windowTitle.getGlobalBoundingBox());
    return tabs ? rectUnion(bounds, tabs.getGlobalBoundingBox()) : bounds;
  }

  /** Between the footer, or the edge of the screen, and the content. */
  private placeTapToContinue(area: Rect | undefined): void {
    const { window, tapToContinue, windowFooter, windowScale } = this;
    if (!tapToContinue) return;
    const bottom = window!.y - (window!.height / 2) * windowScale;
    const floor = windowFooter ? windowFooter.y + (windowFooter.height / 2) * windowFooter.scaleY : 0;
    tapToContinue.setScale(Math.min(windowScale, area ? area.width / tapToContinue.width : 1));
    tapToContinue.setPositionRound(window!.x, floor + 0.6 * (bottom - floor));
  }

  /** What the bars of the scene and the window's own parts leave free. */
  getAvailableArea(): Rect {
    const { Background, borderNodePadding: gap } = this.styles;
    const margins = padding(
      Background.padding,
      mirvane.wideMode.mode === WideMode.VERTICAL ? Background.vertical?.padding : undefined,
    );
    const scene = getRunningScene()!;
    const { closeButton, windowTitle } = this;
    const area = rectSubPadding(getSafeArea(), margins);
    const obstacles = [
      mirvane.meta.isControlEnabled(MENU_BAR_CONTROLS) && scene.upMenuBar?.getBoundingBoxToWorld(),
      windowTitle?.fixedScenePosition && windowTitle.getBoundingBoxToWorld(),
      this.goldInfo?.getBoundingBoxToWorld(),
      this.bottomLine?.getBoundingBoxToWorld(),
      this.windowFooter?.getBoundingBoxToWorld(),
      closeButton instanceof BandButton && closeButton.getRestingBox(),
    ];
    for (const box of obstacles) {
      if (!box) continue;
      if (box.y + box.height / 2 > area.y + area.height / 2)
        area.height = Math.abs(Math.min(area.height, box.y - gap - area.y));
      else {
        const edge = box.y + box.height + gap;
        area.height = Math.abs(Math.min(area.height, area.y + area.height - edge));
        area.y = Math.max(area.y, edge);
      }
    }
    return area;
  }

  /** Whether something goes on in it that cannot begin anew: it only gets another place then. */
  isUnderWay(): boolean {
    return false;
  }

  /** The keyboard changes the screen's shape, too, and would go with the field. */
  private wantsOtherShape(): boolean {
    const isTurned = this.hasAppeared() && this.builtMode !== mirvane.wideMode.mode;
    return isTurned && !this.closed && !this.isUnderWay() && !isWrittenIn(this);
  }

  private remake(): void {
    // It may point at something in here.
    mirvane.forces.dropRunningForce();
    const choices = readChoices(this, this.choices);
    this.choices = choices;
    this.guard(() => {
      this.empty();
      this.initializedSuccess = false;
      this.onWindowLoaded();
      if (this.initializedSuccess) applyChoices(this, choices);
      else this.deleteSelf();
    });
  }

  /** Nothing is heard of it, and it is there at once. */
  private showRemade(): void {
    const { audio } = mirvane;
    const { muted } = audio;
    audio.muted = true;
    this.remake();
    if (this.parent) {
      this.adjustWindow();
      this.persons?.update();
      this.onPopUpAnimationFinished();
      this.onShow();
    }
    audio.muted = muted;
  }

  private empty(): void {
    for (const child of this.children.slice()) {
      child.removeFromParent();
      takeApart(child);
    }
    // Content that the window keeps would hold the middle of its old shape.
    this.onWindowLoadedOptions.content?.setPosition(0, 0);
    Object.assign(this, NO_PARTS);
  }

  protected override onChangeSceneSize(): void {
    const { closeButton, windowFooter } = this;
    if (this.visible && this.wantsOtherShape()) {
      this.showRemade();
      return;
    }
    // The content goes by the places of the others.
    if (closeButton instanceof BandButton) closeButton.updatePosition();
    windowFooter?.setPositionRound(this.styles.Footer);
    this.placeParts();
  }

  // ---- showing

  override displaySelf(): void {
    if (this.canBeShown()) {
      if (this.wantsOtherShape()) this.remake();
      if (!this.parent) return;
      this.clearRoom();
      this.adjustWindow();
      this.persons?.update();
      this.shownSince.time = host.now();
    }
    super.displaySelf();
  }

  /** Counters that came with a window above go with it. */
  private clearRoom(): void {
    const { meta } = mirvane;
    this.neighbours ??= [...meta.controls];
    meta.hideControlsWhileFocused(meta.controls.filter((name) => !this.neighbours!.includes(name)));
  }

  override onShow(): void {
    const { closeButton } = this;
    const { closeButtonDelay: wait = 0 } = this.onWindowLoadedOptions;
    this.shareCheckBox?.updateState();
    this.persons?.showUp();
    const seconds = this.shownSince.getLeft(wait === true ? CLOSE_DELAY : Number(wait)) / 1000;
    this.unschedule(this.showCloseButton);
    if (closeButton instanceof TapToContinue) {
      fadeInLater(this.homeButton, seconds);
      fadeInLater(this.tapToContinue, seconds);
    } else if (closeButton) {
      closeButton.hide(true);
      if (seconds > 0) this.scheduleOnce(this.showCloseButton, seconds);
      else closeButton.show();
    }
    fadeInLater(this.windowFooter, seconds + FOOTER_DELAY);
    if (this.showSound) mirvane.audio.playSound(this.showSound);
  }

  protected override popUpAnimation(): void {
    const animation = this.chooseAnimation();
    this.window?.stopAllActions();
    if (animation) animation.open(this, () => this.onPopUpAnimationFinished());
    else this.onPopUpAnimationFinished();
  }

  protected onPopUpAnimationFinished(): void {}

  protected chooseAnimation(): WindowAnimation | undefined {
    const { windowShowUpAnimation: choice } = this.styles;
    if (!choice || !(this.window || this.isForce)) return undefined;
    return WINDOW_ANIMATIONS[this.bg || choice.force ? choice.name : 'default'];
  }

  // ---- touches beside the content

  protected override touchInShadow(touch: Touch): boolean {
    const { window, closeButton } = this;
    // A text that waits for its moment is there already: only what it stands in is hidden.
    if (!this.initializedSuccess || !closeButton?.visible || !this.isDisplayed()) return false;
    if (!window || this.onWindowLoadedOptions.tapToContinue) return true;
    const content = { x: 0, y: 0, ...window.getContentSize() };
    return !rectContains(content, window.convertToNodeSpace(touch.location));
  }

  protected override onTouchInShadow(): void {
    if (!this.onWindowLoadedOptions.notCloseByTouchInShadow) this.close();
  }

  // ---- closing

  protected override hideParts(): void {
    if (this.closeButton instanceof BandButton) this.closeButton.hide();
    if (!this.withBg) this.shareCheckBox?.hide();
    for (const part of [this.tapToContinue, this.homeButton, this.windowFooter]) {
      part?.stopAllActions();
      part?.setCascadeOpacityEnabledRecursively(true);
      part?.runAction(sequence(fadeOut(FADE), hide()));
    }
    this.windowTitle?.hide();
  }

  override stop(): void {
    super.stop();
    this.unschedule(this.showCloseButton);
    this.window?.stopAllActions();
  }

  override closeAnimation(done: () => void): void {
    const { force = false } = this.styles.windowShowUpAnimation || {};
    mirvane.audio.playSound(url('main', 'close_window_effect'));
    const animation = this.chooseAnimation();
    const isCovering = mirvane.windows.list.length > 1 && !force;
    if (animation && !isCovering) animation.close(this, done);
    else done();
  }

  override closeDuration(): number {
    return this.styles.closeAnimation.duration;
  }
}
