/*
 * Shows a box that a click ticks or clears, with a label beside or above it when one is given.
 * build makes the box and its hidden mark, lines them up with the label in a layout and takes that
 * layout's size. Clicks and outside calls both end in setSelected, which keeps the flag and the
 * mark alike and reports changes.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { type Override, overrideStyles } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { frame, url } from '../../boot/resources/links.ts';
import type { Picture } from '../../engine/FramedNode.ts';
import { applyHover, onClick } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { mirvane } from '../../mirvane.ts';
import { HORIZONTAL, VERTICAL } from './kit/constants.ts';
import { generateTTFText } from './kit/texts.ts';
import { Layout } from './Layout.ts';
import type { TextNode } from './text/ImageFont.ts';

type CheckBoxStyles = typeof styles.UI.CheckBox;

export interface CheckBoxOptions {
  bgImage?: Picture;
  checkImage?: Picture;
  /**
   * Clicks on the text count when it is clickable; otherwise the box alone takes them.
   */
  label?: { text: string; font?: FontStyle; clickable?: boolean };
  direction?: number;
  styles?: Override<CheckBoxStyles>;
  /**
   * Also called during build when the box starts out selected, because that is a change from the
   * unselected state.
   */
  onChange?(selected: boolean): void;
  isSelected?: boolean;
}

export class CheckBox extends Node {
  private selected = false;
  private box!: Sprite;
  private mark!: Sprite;

  constructor(readonly options: CheckBoxOptions) {
    super();
  }

  override build(): void {
    const { label, direction = HORIZONTAL, isSelected = false } = this.options;
    const { margin, padding } = this.getStyles();
    // Has to come first: the layout, the click listener and setSelected use the box and the mark.
    this.createCheckBox();
    const items = [this.box, label && this.createLabel(label)];
    const layout = Layout.create(items, {
      direction,
      margin,
      padding: padding ? { x: padding, y: padding } : undefined,
      reversed: direction === VERTICAL,
    });
    // The size is taken over before the layout is placed, as its place is the middle of this node.
    this.setContentSize(layout.getContentSize());
    this.setAnchorPoint2(0.5, 0.5);
    this.addChild(layout).setPosition(this.width / 2, this.height / 2);
    applyHover(this);
    onClick(label?.clickable ? this : this.box, () => this.onClick());
    this.setSelected(isSelected);
  }

  isSelected(): boolean {
    return this.selected;
  }

  setSelected(selected: boolean): void {
    // Setting the same value again neither touches the mark nor calls onChange, so a handler may
    // set the value it was given without going round in circles.
    if (selected === this.selected) return;
    this.selected = selected;
    this.mark.visible = selected;
    this.options.onChange?.(selected);
  }

  onClick(): void {
    mirvane.audio.playSound(url('main', 'click_effect'));
    this.setSelected(!this.selected);
  }

  getStyles(): CheckBoxStyles {
    // Worked out at each call from the shared styles and this box's own changes to them.
    return overrideStyles<CheckBoxStyles>(styles.UI.CheckBox, this.options.styles ?? {}, true);
  }

  private createCheckBox(): void {
    const { bgImage, checkImage } = this.options;
    this.box = new Sprite(bgImage ?? frame('checkbox', 'background_png'));
    this.mark = new Sprite(checkImage ?? frame('checkbox', 'check_mark_png'));
    this.mark.setPosition(this.box.width / 2, this.box.height / 2);
    // Matches the unselected start. setSelected(false) returns early then and would not hide it.
    this.mark.visible = false;
    this.box.addChild(this.mark);
  }

  private createLabel({ text, font }: NonNullable<CheckBoxOptions['label']>): TextNode {
    const label = generateTTFText(text, font ?? styles.FONTS.WINDOW_TEXT);
    label.y += this.getStyles().label.offsetY;
    return label;
  }
}
