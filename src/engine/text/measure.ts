import { typefaces } from './typefaces.ts';

export interface FontMetrics {
  /** Above and below the baseline. */
  ascent: number;
  descent: number;
}

/** What knows the letters of a typeface, for texts of the size 1. */
interface Measurer {
  metrics(family: string): FontMetrics | undefined;
  width(family: string, text: string): number;
}

/**
 * Accents and letters that reach below the line, so that texts of all languages fit their lines. The game's typeface
 * has each of them: another one would be of the device's choice, and so would the height of all labels.
 */
const SAMPLE = '|ÉÅÇM';
/** Large enough that no browser rounds letters to whole pixels. */
const MEASURED_SIZE = 100;
const REMEMBERED_WIDTHS = 5000;

export function fontString(family: string, size: number): string {
  return `${size}px ${typefaces.withOthers(family)}`;
}

/** Letters keep their proportions at every size. */
export function useExactLetters(context: CanvasRenderingContext2D): void {
  if ('textRendering' in context) context.textRendering = 'geometricPrecision';
}

class CanvasMeasurer implements Measurer {
  private readonly context = document.createElement('canvas').getContext('2d')!;

  constructor() {
    useExactLetters(this.context);
  }

  metrics(family: string): FontMetrics | undefined {
    const { actualBoundingBoxAscent, actualBoundingBoxDescent } = this.measure(family, SAMPLE);
    if (!actualBoundingBoxAscent || !actualBoundingBoxDescent) return undefined;
    return {
      ascent: actualBoundingBoxAscent / MEASURED_SIZE,
      descent: actualBoundingBoxDescent / MEASURED_SIZE,
    };
  }

  width(family: string, text: string): number {
    return this.measure(family, text).width / MEASURED_SIZE;
  }

  private measure(family: string, text: string): TextMetrics {
    const font = fontString(family, MEASURED_SIZE);
    if (this.context.font !== font) this.context.font = font;
    return this.context.measureText(text);
  }
}

/** Without a page every letter is half as wide as it is high. */
const evenLetters: Measurer = {
  metrics: () => undefined,
  width: (_family, text) => text.length / 2,
};

let measurer: Measurer | undefined;
const metricsOf = new Map<string, FontMetrics>();
const widths = new Map<string, number>();
typefaces.whenChanged(() => widths.clear());

function getMeasurer(): Measurer {
  measurer ??= typeof document === 'undefined' ? evenLetters : new CanvasMeasurer();
  return measurer;
}

/** The room above and below the baseline that every text of the font takes, labels and bitmap text alike. */
export function getFontMetrics(family: string, size: number): FontMetrics {
  let metrics = metricsOf.get(family);
  if (!metrics) {
    metrics = getMeasurer().metrics(family);
    if (!metrics) return { ascent: Math.round(1.06 * size), descent: Math.round(0.3 * size) };
    if (typefaces.isLoaded(family)) metricsOf.set(family, metrics);
  }
  return { ascent: metrics.ascent * size, descent: metrics.descent * size };
}

export function measureWidth(family: string, size: number, text: string): number {
  if (text === '') return 0;
  const key = `${family}\n${text}`;
  let width = widths.get(key);
  if (width === undefined) {
    width = getMeasurer().width(family, text);
    if (widths.size >= REMEMBERED_WIDTHS) widths.clear();
    if (typefaces.isLoaded(family)) widths.set(key, width);
  }
  return width * size;
}
