/*
 * Draws a seal for shop offers: a background frame with a gift icon or a fitted label on it, and a
 * tooltip when the record has text for one. The record is read at build time, where `chooseText`
 * turns it into a message key and an amount for `makeText` to set in a font. Later, `setEnabled`
 * swaps the background and leaves the label and tooltip as they are.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { mirvane } from '../../../mirvane.ts';
import { generateOnlyText } from '../kit/texts.ts';
import { localizePercent } from '../text/formatPercent.ts';

export interface BadgeRecord {
  type?: 'clangift' | 'discount' | 'save' | 'bestSeller' | 'value';
  /** The amount of a discount, or all that a badge without a type says. */
  text?: string;
  /** How much more a thing is worth than it costs: "200%". */
  value?: string;
  largeFont?: boolean;
  tooltipText?: string;
  rotation?: number;
}

/** A seal on something for sale that says why it is worth buying. */
export class TileBadge extends Sprite {
  constructor(private readonly record: BadgeRecord) {
    super(frame('badge', 'badge_png'));
  }

  override build(): void {
    const { record } = this;
    const { rotation, tooltip } = styles.TileBadge;
    const { clanGift, text } = styles.TileBadge;
    if (record.type === 'clangift') this.addChild(this.makeIcon()).setPositionRound(clanGift);
    else this.addChild(this.makeText()).setPositionRound(text);
    if (record.tooltipText) mirvane.tooltipManager.create(this, { text: record.tooltipText, ...tooltip });
    // A rotation of 0 in the record counts as given; the style's is taken when the record has
    // none.
    this.rotation = record.rotation ?? rotation;
  }

  private makeIcon(): Node {
    const icon = new Sprite(frame('badge', 'clan_gift_png'));
    // Turns against the style's rotation: with 15 there the icon gets -15 and stands upright on a
    // badge without a rotation of its own.
    icon.rotation = -styles.TileBadge.rotation;
    return icon;
  }

  private makeText(): Node {
    const { TILE_SHOP_BADGE_TEXT, TILE_SHOP_BADGE_BIG } = styles.FONTS;
    const { text } = styles.TileBadge;
    const { key, amount } = chooseText(this.record);
    const font = this.record.largeFont ? TILE_SHOP_BADGE_BIG : TILE_SHOP_BADGE_TEXT;
    const label = generateOnlyText(key, font, amount === undefined ? undefined : { amount });
    label.setHorizontalAlignment('center');
    label.fitTo(text.width, this.height);
    label.rotation = text.rotation;
    return label;
  }

  /** Grey when there is nothing to be had now. */
  setEnabled(isOn: boolean): void {
    this.setSpriteFrame(isOn ? frame('badge', 'badge_png') : frame('badge', 'badge_off_png'));
  }
}

/**
 * `{ type: 'value', value: '200%' }` gives the key `Badge.Value` with the localized 200% as its
 * amount, while `{ text: '200%' }` makes the localized text itself the key. If that comes out
 * empty, the key is `default`.
 */
function chooseText({ type, text = '', value = '' }: BadgeRecord): { key: string; amount?: string } {
  if (type === 'discount') return { key: 'Badge.discount', amount: localizePercent(text) };
  if (type === 'save') return { key: 'Badge.save' };
  if (type === 'bestSeller') return { key: 'Badge.bestSeller' };
  if (type === 'value') return { key: 'Badge.Value', amount: localizePercent(value) };
  return { key: localizePercent(text) || 'default' };
}
