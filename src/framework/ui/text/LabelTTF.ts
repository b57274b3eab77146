import type { FontStyle } from '../../../boot/base/fonts.ts';
import { styles } from '../../../boot/base/styles.ts';
import { system } from '../../../boot/native/system.ts';
import { call, delay, fadeIn, repeat, sequence } from '../../../engine/actions/index.ts';
import type { Size } from '../../../engine/geometry.ts';
import { engineHooks } from '../../../engine/hooks.ts';
import { Label } from '../../../engine/Label.ts';
import { measureWidth } from '../../../engine/text/measure.ts';
import type { TextParameters } from '../../../engine/text/PlainText.ts';
import { splitWords } from '../../../engine/text/wrapText.ts';
import { mirvane } from '../../../mirvane.ts';
import { findWidth } from './findWidth.ts';
import { type Fittable, fitText } from './fitText.ts';

export type TextValue = string | number | boolean | null | undefined;

export interface ByLetterOptions {
  /** Seconds for each letter. */
  speed?: number;
  delay?: number;
  /** Gets true when the animation was finished early. */
  callback?(finishedEarly?: true): void;
}

const DENSE_LANGUAGES = ['ja', 'zh', 'ko'];

/** A text label of the interface: localises what it is given, wraps, and shrinks to fit a box. */
export class LabelTTF extends Label implements Fittable {
  /** The size asked for, before it was scaled for the language. */
  private fontSize = 40;
  /** For the developer tools: the message key that was last shown, and the last box to fit. */
  debugTextCode?: string;
  debugRegionForFitTo?: Partial<Size>;
  private letters: { text: string[]; callback?: ByLetterOptions['callback'] } | undefined;

  /** The text that a label shows for a value: a message key becomes its message. */
  static GetLocalizedText(value: TextValue, parameters?: TextParameters): string {
    if (typeof value === 'number') return String(value);
    if (!value) return '';
    return engineHooks.localize(String(value), parameters);
  }

  constructor(family: string, wrapWidth?: number) {
    super(family, { wrapWidth: wrapWidth || styles.UI.TTFText.wrapWidth });
  }

  override setString(value: TextValue, parameters?: TextParameters): void {
    const text = LabelTTF.GetLocalizedText(value, parameters);
    if (mirvane.config?.debugMode) this.debugTextCode = text === value ? undefined : String(value);
    this.setText(text);
  }

  /** Shows the text exactly as given. */
  setPlainString(text: string): void {
    this.setText(text);
  }

  /** Takes over a whole text style. */
  setFont({ color, size, shadow, stroke, lineHeight }: FontStyle): void {
    this.fontSize = size;
    this.setFormat({
      color: color ?? styles.COLORS.WHITE,
      size: scaledForLanguage(size),
      shadow,
      stroke,
      ...(lineHeight ? { lineHeight } : {}),
    });
  }

  override setFontSize(size: number): void {
    this.fontSize = size;
    super.setFontSize(scaledForLanguage(size));
  }

  override getFontSize(): number {
    return this.fontSize;
  }

  override setWrapWidth(width?: number): void {
    super.setWrapWidth(width || styles.UI.TTFText.wrapWidth);
  }

  getTextSize(): Size {
    return this.getContentSize();
  }

  hasCutWord(): boolean {
    const { family, size, wrapWidth } = this.format;
    return splitWords(this.getString()).some((word) => measureWidth(family, size, word) > wrapWidth);
  }

  fitTo(maxWidth?: number, maxHeight?: number): void {
    this.debugRegionForFitTo = { width: maxWidth, height: maxHeight };
    fitText(this, maxWidth, maxHeight);
  }

  /** Makes all lines about equally long, so that no word is left alone on the last one. */
  evenLines(): void {
    const { family, size } = this.format;
    const measure = (part: string) => measureWidth(family, size, part);
    const { length } = this.layout!.lines;
    if (length > 1) this.setWrapWidth(findWidth(this.getString(), length, measure) + 1);
  }

  canAttachLastLine(): boolean {
    const lines = this.layout?.lines ?? [];
    const last = lines.at(-1) ?? '';
    const before = lines.at(-2) ?? '';
    return before.length >= 10 && last.length <= 2 && !this.getString().endsWith(`\n${last}`);
  }

  /** Types the text letter by letter; phones' browsers only fade it in. */
  byLetterAnimation({ speed = 0.03, delay: wait = 0.1, callback }: ByLetterOptions = {}): void {
    if (system.isMobile && !system.isNative) {
      this.opacity = 0;
      this.runAction(sequence(delay(wait), fadeIn(0.3)));
      callback?.();
      return;
    }
    if (this.letters) this.stopAllActions();
    const text = [...this.getString()];
    this.letters = { text, callback };
    this.setText('');
    let count = 0;
    let height = this.height;
    const showNext = () => {
      if (text[count - 1] === ' ' && text[count] !== ' ') {
        // The whole word may not fit on this line: then it begins on the next one at once.
        this.setText(text.slice(0, endOfWord(text, count)).join(''));
        if (this.height !== height) text[count - 1] = '\n';
      }
      this.setText(text.slice(0, ++count).join(''));
      height = this.height;
    };
    this.runAction(
      sequence(
        delay(wait),
        repeat(sequence(call(showNext), delay(speed)), text.length),
        call(() => this.endLetters()),
      ),
    );
  }

  byLetterAnimationFinish(): void {
    this.endLetters(true);
  }

  private endLetters(early?: true): void {
    if (!this.letters) return;
    const { text, callback } = this.letters;
    this.letters = undefined;
    this.stopAllActions();
    this.setText(text.join(''));
    callback?.(early);
  }

  /** Counts the shown number up or down to the target. */
  countToAnimation(target: number, seconds: number): void {
    let shown = Number(this.getString()) || 0;
    const steps = Math.abs(target - shown);
    if (steps === 0) return;
    const change = Math.sign(target - shown);
    const showNext = () => {
      shown += change;
      this.setText(String(shown));
    };
    this.runAction(repeat(sequence(call(showNext), delay(seconds / steps)), steps));
  }
}

function scaledForLanguage(size: number): number {
  const { glyphScale } = styles.UI;
  if (!glyphScale || !DENSE_LANGUAGES.includes(mirvane.settings?.language)) return size;
  return Math.round(size * glyphScale.scale);
}

function endOfWord(text: readonly string[], start: number): number {
  const end = text.findIndex((letter, index) => index >= start && (letter === ' ' || letter === '\n'));
  return end < 0 ? text.length : end;
}
