import type { FontStyle } from '../../../boot/base/fonts.ts';
import { styles } from '../../../boot/base/styles.ts';
import type { ImageFontEntry } from '../../../boot/config/projects.ts';
import { bundles } from '../../../boot/resources/bundles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { hasFrame } from '../../../boot/resources/resolve.ts';
import type { Size } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { getFontMetrics } from '../../../engine/text/measure.ts';
import { throwAsync } from '../../../engine/util/throwAsync.ts';
import { mirvane } from '../../../mirvane.ts';
import { type Fittable, fitText, getFontSizeThreshold } from './fitText.ts';
import { getFontName } from './fontName.ts';

export interface ImageFontParameters {
  /** All digits take the same width, so that running numbers do not shift. */
  fixedNumberWidth?: boolean;
}

/** A text of either kind, image font or label. */
export interface TextNode extends Node, Fittable {
  setString(text: string | number): void;
  getString(): string;
  setFont(style: FontStyle): void;
  fitTo(maxWidth?: number, maxHeight?: number): void;
}

/** Characters that cannot stand in the name of a picture. */
const LETTERS_MAP: Record<string, string> = {
  '/': 'slash',
  '+': 'plus',
  '-': 'minus',
  ':': 'colon',
  '#': 'sharp',
  '.': 'point',
  ' ': 'space',
  '[': 'left_square_bracket',
  ']': 'right_square_bracket',
  '*': 'asterisk',
  '%': 'percent',
};

const even = (length: number) => 2 * Math.round(length / 2);

function loadedFonts(name = 'default'): ImageFontEntry[] {
  return (mirvane.config?.fonts ?? []).filter(
    (entry) => entry.name === name && bundles[entry.bundle] && mirvane.bundleLoader?.isLoaded(entry.bundle),
  );
}

function frameId({ name, originalSize, size }: ImageFontEntry, character: string): string {
  return `${name}${originalSize ?? size}pt_${LETTERS_MAP[character] ?? character}`;
}

/**
 * A text of one line whose letters are pictures. It has the height and the baseline of a label of the same style,
 * so that a text can change between the two.
 */
export class ImageFont extends Node implements TextNode {
  private readonly letters = new Node();
  private text = '';
  private font!: FontStyle;
  private baseFont!: ImageFontEntry;

  /** Whether a loaded font has a picture for every character. */
  static IsApplicable(style: FontStyle, text: string | number): boolean {
    const characters = String(text ?? '');
    if (characters === '') return true;
    const entry = loadedFonts(style.name).at(-1);
    return (
      entry !== undefined &&
      [...characters].every((character) => hasFrame(entry.bundle, frameId(entry, character)))
    );
  }

  static hasFont(style: FontStyle): boolean {
    return loadedFonts(style.name).length > 0;
  }

  static getFontSizeThreshold = getFontSizeThreshold;

  /** Gives a text another string: in place when its kind can show it, else through `recreateFunc`. */
  static intertypeSetString(options: {
    textObj: TextNode;
    string: string | number;
    font: FontStyle;
    recreateFunc(string: string | number): void;
  }): void {
    const { textObj, string, font, recreateFunc } = options;
    if (textObj instanceof ImageFont === ImageFont.IsApplicable(font, string)) textObj.setString(string);
    else recreateFunc(string);
  }

  constructor(
    private readonly initialText: string | number,
    private readonly initialFont: FontStyle,
    readonly params: ImageFontParameters = {},
  ) {
    super();
    this.setAnchorPoint(0.5, 0.5);
    for (const node of [this, this.letters]) {
      node.cascadeOpacity = true;
      node.cascadeColor = true;
    }
    this.addChild(this.letters);
  }

  override build(): void {
    this.setFont(this.initialFont);
    this.setString(this.initialText);
  }

  /** Throws when no font of the style's name is loaded. */
  setFont(style: FontStyle): void {
    const entry = this.chooseFont(style);
    if (!entry) {
      console.log(style);
      throw new Error('No image font');
    }
    this.font = style;
    this.baseFont = entry;
    this.color = style.color ?? styles.COLORS.WHITE;
    if (this.text) this.drawLetters();
    this.setFontSize(style.size);
  }

  /** The font drawn for the nearest size, first among those of the ancestors' bundles. */
  private chooseFont({ name, size }: FontStyle): ImageFontEntry | undefined {
    const distance = (entry: ImageFontEntry) => Math.abs(1 - size / entry.size);
    const candidates = loadedFonts(name).sort((a, b) => distance(a) - distance(b));
    const preferred = this.getPreferredBundles();
    const isPreferred = ({ bundle }: ImageFontEntry) =>
      preferred?.includes(bundle) || bundles[bundle]?.injectTo?.some((target) => preferred?.includes(target));
    return candidates.find(isPreferred) ?? candidates[0];
  }

  setString(text: string | number): void {
    const characters = String(text ?? '');
    if (this.stopListeners || characters === this.text) return;
    this.text = characters;
    const size = this.getFontSize();
    this.drawLetters();
    this.setFontSize(size);
  }

  getString(): string {
    return this.text;
  }

  getFontSize(): number {
    // The scale is a quotient by the same size: without the hair a whole number could come out just below itself.
    return Math.floor(this.letters.scaleX * this.baseFont.size + 1e-6);
  }

  setFontSize(size: number): void {
    const { font, letters, baseFont } = this;
    const { ascent, descent } = getFontMetrics(getFontName(font.font), size);
    const strokeSize = font.stroke?.size ?? 0;
    const shadowHeight = Math.abs(font.shadow?.direction.height ?? 0);
    const scale = size / baseFont.size;
    letters.setScale(scale);
    letters.setPosition(0, descent - scale * (baseFont.descent ?? 0) + strokeSize + shadowHeight);
    this.setContentSize2(letters.width * scale, ascent + descent + 2 * strokeSize + 2 * shadowHeight);
  }

  getTextSize(): Size {
    return this.getContentSize();
  }

  fitTo(maxWidth?: number, maxHeight?: number): void {
    fitText(this, maxWidth, maxHeight);
  }

  /** One line, as wide as it is: these belong to labels. */
  setHorizontalAlignment(): void {}
  setVerticalAlignment(): void {}
  setDimensions(): void {}

  canAttachLastLine(): boolean {
    return false;
  }

  /** Only now do the ancestors tell which bundles' copy of the font to take. */
  override onEnterTransitionDidFinish(): void {
    super.onEnterTransitionDidFinish();
    const entry = this.chooseFont(this.font);
    if (!entry || entry === this.baseFont) return;
    const { color } = this;
    const size = this.getFontSize();
    this.setFont(this.font);
    this.setFontSize(size);
    this.color = color;
  }

  private drawLetters(): void {
    const { letters } = this;
    letters.removeAllChildren();
    let width = 0;
    let height = 0;
    for (const character of this.text) {
      const letter = this.createLetter(character);
      const advance = this.advanceOf(character, letter.width);
      letter.setAnchorPoint(0.5, 0);
      letter.setPosition(width + advance / 2, 0);
      letters.addChild(letter);
      width += advance;
      height = Math.max(height, letter.height);
    }
    letters.setContentSize(width, height);
  }

  private createLetter(character: string): Sprite {
    const { bundle, name, originalSize } = this.baseFont;
    const id = frameId(this.baseFont, character);
    if (hasFrame(bundle, id)) return new Sprite(frame(bundle, id));
    console.log('No image for letter: ', character);
    throwAsync(`No image for letter: ${character}, bundle - ${bundle}, prefix - ${name}${originalSize}pt_`);
    return new Sprite();
  }

  private advanceOf(character: string, width: number): number {
    if (!this.params.fixedNumberWidth || character < '0' || character > '9') return even(width);
    this.baseFont.zeroLetterWidth ??= even(this.createLetter('0').width);
    return this.baseFont.zeroLetterWidth * styles.UI.ImageFont.fixedNumberWidth.stretch;
  }
}
