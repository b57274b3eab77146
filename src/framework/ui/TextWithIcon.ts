/*
 * Lays out one line of words and icons, where short codes in the text stand for the pictures.
 * `setString` cuts the text into parts, makes a node for each, sizes them by the font size and
 * hands them to the layout. Two sizes are kept: the one asked for and the one shown after
 * shrinking, so that a new text starts from the full size again. Fitting either shrinks the whole
 * line or, in `fitLines`, wraps the words beside their icons.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import type { Picture } from '../../engine/FramedNode.ts';
import type { Size } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { inReadingOrder } from '../../engine/text/direction.ts';
import { mirvane } from '../../mirvane.ts';
import { fitToBox } from './kit/arrange.ts';
import { HORIZONTAL } from './kit/constants.ts';
import { generateTTFText } from './kit/texts.ts';
import { Layout } from './Layout.ts';
import { fitLines } from './text/fitLines.ts';
import { type Fittable, fitText } from './text/fitText.ts';
import type { TextNode } from './text/ImageFont.ts';
import { LabelTTF } from './text/LabelTTF.ts';

interface Variant {
  bundle: string;
  id: string;
  /** The font size that the picture was drawn for. */
  size: number;
}

const small = (name: string): Variant => ({ bundle: 'buttons', id: `${name}_icon_png`, size: 50 });
/**
 * `big('gold')` names the picture `big_gold_icon_png` in the bundle `big_buttons`.
 */
const big = (name: string): Variant => ({ bundle: 'big_buttons', id: `big_${name}_icon_png`, size: 90 });

/** In the order in which they are looked for. */
const ICONS: Record<string, Variant[]> = {
  $$: [small('gold'), big('gold')],
  '@@': [small('coin'), big('coin')],
  '##': [small('ad'), big('ad')],
  '**': [small('ok')],
  '&&': [small('yandex')],
  '{{': [small('kred')],
  '%%': [small('energy')],
  '^^': [small('instant_worker')],
  '++': [small('wand')],
  '--': [small('worker')],
  '>>': [small('speedup')],
  '<<': [small('feed')],
};
const WORKER = '--';

const ICONS_BY_NAME: Record<string, string> = {
  rubies: '$$',
  gold: '$$',
  energy: '%%',
  coins: '@@',
  wands: '++',
};

export interface TextWithIconOptions {
  /** `BUTTON_TEXT` when not given. */
  font?: FontStyle;
  /** Codes of the text's own, each with a picture or a ready node. */
  icons?: Record<string, Picture | Node>;
  /** Bounds of an icon's height in parts of the font size; 1 when not given. */
  iconMinHeight?: number;
  iconMaxHeight?: number;
  /** A box to shrink into. */
  width?: number;
  height?: number;
  align?: number;
}

/** How large an icon stays beside several lines. */
const ICON_BESIDE_LINES = 0.8;

/**
 * The kind decides how a part follows the font size: text is set anew, a space changes its width,
 * an icon is scaled.
 */
type Item = { kind: 'icon'; node: Node } | { kind: 'space'; node: Node } | { kind: 'text'; node: TextNode };

/** One line in which short codes stand for icons: "$$ 50" is a price in gold. */
export class TextWithIcon extends Layout implements Fittable {
  static readonly ICONS = ICONS;
  static readonly ICONS_BY_NAME = ICONS_BY_NAME;

  /**
   * A table of own icons is enough, even when none of its codes occurs in the text.
   */
  static IsApplicable(text: string | number, icons?: TextWithIconOptions['icons']): boolean {
    return icons !== undefined || Object.keys(ICONS).some((code) => String(text).includes(code));
  }

  private text: string;
  private readonly font: FontStyle;
  /** The size shown, and the one asked for before the text had to shrink. */
  private fontSize: number;
  /**
   * Changed by `setFontSize` only; shrinking to a box must leave it alone.
   */
  private fullSize: number;
  private parts: Item[] = [];

  constructor(
    text: string | number,
    readonly textOptions: TextWithIconOptions = {},
  ) {
    super([], { direction: HORIZONTAL, margin: styles.TextWithIcon.margin, align: textOptions.align });
    this.text = String(text);
    this.font = textOptions.font ?? styles.FONTS.BUTTON_TEXT;
    this.fontSize = this.font.size;
    this.fullSize = this.font.size;
    this.cascadeOpacity = true;
  }

  override build(): void {
    this.setString(this.text);
  }

  getString(): string {
    return this.text;
  }

  setString(text: string | number): void {
    this.text = String(text);
    const { icons, width, height } = this.textOptions;
    // Undoes earlier shrinking, so a short text after a long one is large again.
    this.fontSize = this.fullSize;
    this.parts = splitText(this.text, [...Object.keys(ICONS), ...Object.keys(icons ?? {})]).map((part) =>
      this.createItem(part),
    );
    // Sizes come before `setItems`, so the layout receives nodes with their final measures.
    this.resizeItems();
    const nodes = this.parts.map(({ node }) => node);
    this.setItems(inReadingOrder(nodes, this.text));
    // A height without a width causes no fitting here.
    if (width) this.fitTo(width, height);
  }

  getFontSize(): number {
    return this.fontSize;
  }

  setFontSize(size: number): void {
    this.fullSize = size;
    this.fontSize = size;
    this.resizeItems();
    this.reshape();
  }

  private resizeItems(): void {
    const size = this.fontSize;
    for (const { kind, node } of this.parts) {
      if (kind === 'text') writeInOneLine(node, size);
      else if (kind === 'space') node.setContentSize(0.2 * size, 1);
      else this.scaleIcon(node);
      node.setPosition(0, 0);
    }
  }

  fitTo(maxWidth?: number, maxHeight?: number): void {
    // `setFontSize` overwrites `fullSize`, so the size asked for is remembered here and put back
    // after the fitting.
    const { fullSize } = this;
    fitText(this, maxWidth, maxHeight);
    this.fullSize = fullSize;
  }

  /** Like `fitTo`; but words that would have to shrink take several lines beside their icon. */
  fitLines(box: Size): void {
    // First tries one line; the size this yields is what wrapping has to beat.
    this.fitTo(box.width, box.height);
    const words = this.parts.filter(({ kind }) => kind === 'text').map(({ node }) => node);
    const [label] = words;
    const shown = this.fontSize;
    // Wrapping is tried only for a single run of words in a plain label, and only if the one line
    // had to shrink.
    if (words.length === 1 && label instanceof LabelTTF && shown < this.fullSize) {
      // With a full size of 50 and one line fitting at 30, the icon is tried at 40; had the line
      // fitted at 45, it would stay at 45.
      this.fontSize = Math.max(shown, Math.round(ICON_BESIDE_LINES * this.fullSize));
      this.resizeItems();
      // Room for the words once icons and gaps are taken off: in a box of 300, a line of 360 with
      // words of 280 leaves 220.
      const width = box.width - this.calcCurrentSize().width + label.width;
      if (width > 0) fitLines(label, { width, height: box.height });
      // Wrapped words no larger than in one line gain nothing, so the single line is restored.
      // `resizeItems` also takes the wrapping off the label.
      if (width <= 0 || label.getFontSize() * label.scaleX <= shown) {
        this.fontSize = shown;
        this.resizeItems();
      }
      this.reshape();
    }
    fitToBox(this, box);
  }

  canAttachLastLine(): boolean {
    return false;
  }

  getTextSize(): Size {
    return this.calcCurrentSize();
  }

  /**
   * Computed from the parts, not read from the layout, so it is right between `resizeItems` and
   * `reshape`. Without parts both measures are 0.
   */
  calcCurrentSize(): Size {
    const nodes = this.parts.map(({ node }) => node);
    const gaps = Math.max(0, nodes.length - 1) * styles.TextWithIcon.margin;
    return {
      width: nodes.reduce((sum, node) => sum + node.width * node.scaleX, gaps),
      height: Math.max(0, ...nodes.map((node) => node.height * node.scaleY)),
    };
  }

  private createItem(part: string): Item {
    const { icons = {} } = this.textOptions;
    const custom = icons[part];
    // Own codes are looked up first and so win over a built-in code of the same spelling.
    if (custom !== undefined)
      return { kind: 'icon', node: custom instanceof Node ? custom : new Sprite(custom) };
    if (ICONS[part]) return { kind: 'icon', node: this.createIcon(part) };
    if (part !== ' ') return { kind: 'text', node: generateTTFText(part, this.font) };
    const space = new Node();
    space.setAnchorPoint(0.5, 0.5);
    return { kind: 'space', node: space };
  }

  /** The picture drawn for the size that is nearest to the text's. */
  private createIcon(code: string): Sprite {
    // A skin may name another bundle for the worker's picture; it then replaces the usual
    // variants.
    const worker = code === WORKER && mirvane.skins?.getSlot('infoWorker');
    const variants = worker ? [{ ...ICONS[WORKER]![0]!, bundle: worker }] : ICONS[code]!;
    // Relative to the drawn size: at font size 60 the small picture is off by 0.2 and the big one
    // by 0.33, so small wins; at 70 it is 0.4 against 0.22, and big wins.
    const distance = ({ size }: Variant) => Math.abs(1 - this.fontSize / size);
    const best = variants
      .filter(({ bundle }) => mirvane.bundleLoader.isLoaded(bundle))
      .sort((a, b) => distance(a) - distance(b))[0];
    // With no suitable bundle loaded, an empty sprite keeps the icon's place among the parts.
    return best ? new Sprite(frame(best.bundle, best.id)) : new Sprite();
  }

  private scaleIcon(icon: Node): void {
    const { iconMinHeight = 1, iconMaxHeight = 1 } = this.textOptions;
    // Avoids dividing by 0 for a picture without height.
    if (icon.height === 0) return;
    const least = this.fontSize * iconMinHeight;
    const most = this.fontSize * iconMaxHeight;
    // Clamps the height between both bounds. By default both equal the font size, so a picture 80
    // high beside text of 50 is scaled by 0.625.
    icon.setScale(Math.min(Math.max(icon.height, least), most) / icon.height);
  }
}

function writeInOneLine(text: TextNode, size: number): void {
  // Clears the wrapping that an earlier `fitLines` may have left.
  if (text instanceof LabelTTF) text.setFormat({ wrapWidth: 0, lineHeight: undefined });
  text.setScale(1);
  text.setFontSize(size);
}

/** Cuts a text into its codes, its words and the single blanks at their edges. */
export function splitText(text: string, codes: readonly string[]): string[] {
  // "$$ 50" gives '$$', ' ' and '50'. The code is found at 0 with nothing before it, and the
  // remaining ' 50' is split into its blank and its word.
  const parts: string[] = [];
  // Only the first run of blanks is joined.
  let rest = text.trim().replace(/[ \t\n]+/, ' ');
  while (rest) {
    let start = rest.length;
    let found = '';
    for (const code of codes) {
      const index = rest.indexOf(code);
      // The leftmost code wins; of two at the same place, the one earlier in the list is kept.
      if (index < 0 || index >= start) continue;
      start = index;
      found = code;
    }
    parts.push(...splitBlanks(rest.slice(0, start)));
    if (found) parts.push(found);
    // Without a code `start` is the full length, so the rest becomes empty and the loop ends.
    rest = rest.slice(start + found.length);
  }
  return parts;
}

function splitBlanks(piece: string): string[] {
  // Returned untrimmed, so that a lone blank between two codes survives.
  if (piece.length <= 1) return piece ? [piece] : [];
  const words = piece.trim();
  return [piece.startsWith(' ') && ' ', words, piece.endsWith(' ') && ' '].filter(
    (part) => part !== false && part !== '',
  ) as string[];
}
