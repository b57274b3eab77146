/*
 * Builds a bar of tab buttons from a table of records and turns the pages that belong to them. A
 * tap goes through `click` to `activateTab`, which gives every button its new look, shows the
 * chosen page and hides the others. Pages are made on first selection and then kept in the record,
 * so the records are shared state that the bar writes to. The bar only switches a page's
 * visibility and does not add it to the tree; the page's maker has to do that.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, url } from '../../boot/resources/links.ts';
import type { Picture } from '../../engine/FramedNode.ts';
import { type PaddingSpec, padding, rectSubPadding, type Size } from '../../engine/geometry.ts';
import { applyHover, applyInteractiveScale, onClick } from '../../engine/listeners.ts';
import { NineSlice } from '../../engine/NineSlice.ts';
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { mirvane } from '../../mirvane.ts';
import { Attention } from './Attention.ts';
import { HORIZONTAL, VERTICAL } from './kit/constants.ts';
import { getScale9Rect, Scale9Rect } from './kit/sprites.ts';
import { generateOnlyText } from './kit/texts.ts';
import { Layout } from './Layout.ts';
import { fitLines } from './text/fitLines.ts';
import type { LabelTTF } from './text/LabelTTF.ts';
import type { TargetOptions } from './views/TooltipManager.ts';

/** The pictures of tabs at rest and selected. */
export interface TabImages {
  off_png: string;
  on_png: string;
}

const images = (name: string): TabImages => ({
  off_png: frame('tabs', `${name}_tab_off`),
  on_png: frame('tabs', `${name}_tab_on`),
});

/** What a tab shows; it may follow its tab. */
export interface TabPage extends Node {
  /**
   * Receives the second argument of `activateTab`; after a tap it is undefined.
   */
  onSelectTab?(parameter?: unknown): void;
  /**
   * Runs on each change of tab for every page but the chosen one, so also for pages that were
   * hidden already.
   */
  onUnSelectTab?(): void;
  /** The selected tab was clicked again. */
  onClickTab?(): void;
}

export interface TabRecord {
  icon?: Picture;
  /** In place of the icon. */
  node?: Node;
  /** A message key. */
  text?: string;
  /**
   * Filled from `generator` on first selection. A page given here from the start is used as it is,
   * and its visibility is not touched before the first selection.
   */
  content?: TabPage;
  /** Makes the page when the tab is first selected. */
  generator?(): TabPage;
  /**
   * Blocks taps only; `activateTab` called from code still selects such a tab.
   */
  disabled?: boolean;
  tooltip?: TargetOptions;
  attention?: boolean;
  /**
   * Called at each selection, before the page is made or shown.
   */
  updateTitle?(): void;
}

export interface TabsOptions {
  direction?: number;
  type?: TabImages;
  /** Between the tabs, and between icon and text. */
  margin?: number;
  width?: number;
  height?: number;
  padding?: PaddingSpec;
  /** Icons with colours of their own only fade. */
  keepIconColors?: boolean;
}

/** One tab of the bar. Where tabs overlap, the earlier one lies above. */
class TabButton extends NineSlice {
  icon: Node | undefined;
  text: LabelTTF | undefined;
  /** The font size after fitting. */
  textSize = 0;
  mark: Attention | undefined;
  private isSelected = false;

  constructor(
    readonly record: TabRecord,
    readonly images: TabImages,
    readonly restingOrder: number,
  ) {
    // The resting picture comes first; `setLook` later swaps the frame on the same node.
    super(images.off_png, getScale9Rect(images.off_png, Scale9Rect.TwoPixelXY));
    this.zOrder = restingOrder;
    this.baseScale = 1;
  }

  /**
   * Makes the icon, the text or both in a row, and keeps references to them so that `setLook` can
   * recolour them later. Gives undefined when the record has neither.
   */
  createContent(box: Size, gap: number): Node | undefined {
    const { icon, node, text } = this.record;
    this.icon = node ?? (icon ? new Sprite(icon) : undefined);
    if (!text) return this.icon;
    const label = generateOnlyText(text, styles.FONTS.TABS_TEXT_FONT);
    // The text gets what the icon leaves: in a box 200 wide, an icon of 50 and a gap of 10 leave
    // 140.
    const room = box.width - (this.icon ? this.icon.width * this.icon.scaleX + gap : 0);
    fitLines(label, { width: room, height: box.height });
    this.text = label;
    // Kept because each change of look sets a whole font, whose own size would undo the fitting.
    this.textSize = label.getFontSize();
    return this.icon
      ? Layout.create([this.icon, label], { direction: HORIZONTAL, margin: gap, y: 0 })
      : label;
  }

  /**
   * Switches picture, order, scale, font and icon together. It reads `text` and `icon`, so
   * `createContent` must have run before it.
   */
  setLook(isSelected: boolean, iconsTakeColor: boolean): void {
    const { FONTS, COLORS, Tabs: own } = styles;
    const { opacity, colorIconOpacity } = own.buttons.disabled;
    const font = isSelected ? FONTS.TABS_TEXT_FONT : FONTS.TABS_TEXT_FONT_DISABLED;
    this.setSpriteFrame(isSelected ? this.images.on_png : this.images.off_png);
    this.isSelected = isSelected;
    this.updateOrder();
    this.baseScale = isSelected ? 1.03 : 1;
    this.ignoreScale = isSelected;
    if (!isSelected) applyInteractiveScale(this);
    if (this.text) {
      this.text.setFont({ ...font, size: this.textSize });
      this.text.opacity = isSelected ? 255 : opacity;
    }
    if (!this.icon) return;
    // The icon follows the colour of the text's font, or turns white when that font names none.
    if (iconsTakeColor) this.icon.color = font.color ?? COLORS.WHITE;
    this.icon.opacity = isSelected ? 255 : iconsTakeColor ? opacity : colorIconOpacity;
  }

  /** A mark reaches over the neighbour. */
  private updateOrder(): void {
    // Resting orders are all negative, so a selected tab lies above every resting one, and a
    // marked tab above both.
    this.zOrder = this.mark ? 2 : this.isSelected ? 1 : this.restingOrder;
  }

  setAttention(on: boolean): void {
    // The old mark goes first, so switching attention on twice leaves one mark.
    this.mark?.removeFromParent();
    this.mark = on ? this.addChild(new Attention()) : undefined;
    this.mark?.setPositionRound(styles.Tabs.attention);
    this.updateOrder();
  }
}

/** A bar of tabs that turn the pages of a window. None is selected at first. */
export class Tabs extends Layout {
  readonly keeps = 'page';
  static readonly Types = {
    tabs_vertical: images('vertical_shop'),
    tabs_horizontal: images('shop'),
    tabs_custom: images('custom'),
  };

  readonly buttons = new Map<string, TabButton>();
  readonly direction: number;
  readonly images: TabImages;
  /**
   * Undefined until the first selection. Changed only in `onSelectTab`, so set it through
   * `activateTab` to keep looks and pages in step.
   */
  selectedId: string | undefined;
  /** Called after another tab was selected; set by whoever owns the bar. */
  onTabChanged: () => void = () => {};

  constructor(
    private readonly records: Record<string, TabRecord>,
    readonly tabsOptions: TabsOptions = {},
  ) {
    const { direction = styles.Tabs.direction, margin = styles.Tabs.margin } = tabsOptions;
    // The position across the bar is fixed at 0, which lines the tabs up on one axis.
    super([], { direction, margin, ...(direction === HORIZONTAL ? { y: 0 } : { x: 0 }) });
    this.direction = direction;
    const { Types } = Tabs;
    this.images = tabsOptions.type ?? (direction === VERTICAL ? Types.tabs_vertical : Types.tabs_horizontal);
  }

  /**
   * Integer-like ids come first in ascending order, whatever their place in the table, since that
   * is how objects list their keys.
   */
  override build(): void {
    for (const [id, record] of Object.entries(this.records))
      this.buttons.set(id, this.createButton(id, record));
    this.setItems([...this.buttons.values()]);
  }

  private createButton(id: string, record: TabRecord): TabButton {
    const { buttons: own } = styles.Tabs;
    const { width = own.width, height = own.height, margin = own.margin, padding: inner } = this.tabsOptions;
    // The button is not in the map yet, so the first gets -1, the second -2 and so on, which puts
    // earlier tabs above later ones.
    const button = new TabButton(record, this.images, -1 - this.buttons.size);
    button.setContentSize(width, height);
    const box = rectSubPadding({ x: 0, y: 0, width, height }, padding(own.padding, inner));
    const content = button.createContent(box, margin);
    if (content) button.addChild(content).setPositionRound(box.x + box.width / 2, box.y + box.height / 2);
    // Must follow the adding of the content, so that icon and text are reached as well.
    button.setCascadeOpacityEnabledRecursively(true);
    button.setRecCascadeColorEnabled();
    button.setLook(false, this.iconsTakeColor);
    const { disabled = false, tooltip } = record;
    // Greying goes through the descendants, so it too has to wait until the content is in place.
    if (disabled) button.performRecursive((node) => node.setGray(true));
    else applyHover(button);
    // The tab's own listener comes last and takes the touch: a disabled tab covers what lies below it, too.
    if (tooltip) mirvane.tooltipManager.create(button, { ...tooltip, swallowTouches: false });
    onClick(button, () => this.click(id), { ignoreOnTouchMoved: true, ignoreScale: disabled });
    if (record.attention) button.setAttention(true);
    return button;
  }

  private get iconsTakeColor(): boolean {
    return !this.tabsOptions.keepIconColors;
  }

  private click(id: string): void {
    // The touch has been taken by now; a disabled tab merely does nothing with it.
    if (this.records[id]!.disabled) return;
    if (id === this.selectedId) this.activeTab?.onClickTab?.();
    else this.activateTab(id);
  }

  /** The parameter goes to the page. */
  activateTab(id: string | number, parameter?: unknown): void {
    // The map's keys are strings, so the number 7 has to become '7' to be found.
    const chosen = String(id);
    // Leaving here keeps a repeated or unknown id from playing the sound or calling
    // `onTabChanged`.
    if (chosen === this.selectedId || !this.buttons.has(chosen)) return;
    mirvane.audio.playSound(url('main', 'click_effect'));
    // Runs in bar order, not leaving page first: going from the second tab to the first, the new
    // page's `onSelectTab` comes before the old page's `onUnSelectTab`.
    for (const [other, button] of this.buttons)
      if (other === chosen) this.onSelectTab(other, button, parameter);
      else this.onUnSelectTab(button);
    this.onTabChanged();
  }

  private onSelectTab(id: string, button: TabButton, parameter: unknown): void {
    const { record } = button;
    button.setLook(true, this.iconsTakeColor);
    record.updateTitle?.();
    // The generator runs once as long as it returns a page; afterwards the stored page is reused.
    // While it runs, `selectedId` still names the previous tab.
    record.content ??= record.generator?.();
    // Set before the page's hook, so that `activeTab` already gives the new page there. A tab
    // without a page counts as selected too.
    this.selectedId = id;
    if (!record.content) return;
    record.content.visible = true;
    record.content.onSelectTab?.(parameter);
  }

  private onUnSelectTab(button: TabButton): void {
    button.setLook(false, this.iconsTakeColor);
    const { content } = button.record;
    if (!content) return;
    content.visible = false;
    // A hidden page should not go on animating; what it needs again it can start in `onSelectTab`.
    content.stopAllActions();
    content.onUnSelectTab?.();
  }

  getActive(): string | undefined {
    return this.selectedId;
  }

  get choice(): string | undefined {
    return this.selectedId;
  }

  set choice(id: string) {
    this.activateTab(id);
  }

  /** The page that is shown. */
  get activeTab(): TabPage | undefined {
    return this.buttons.get(this.selectedId ?? '')?.record.content;
  }

  setAttention(id: string | number, on: boolean): void {
    this.buttons.get(String(id))?.setAttention(on);
  }
}
