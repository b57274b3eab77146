import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import * as fontkit from 'fontkit';
import { type BodyOptions, bodies } from '../paint.ts';
import type { Paint } from '../palette.ts';
import { path, type Shape } from '../shapes.ts';

const file = createRequire(import.meta.url).resolve('@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf');
let font: fontkit.Font | undefined;

/** Outlines of a short text in the game's typeface, its capitals `height` high, centred on (0, 0). */
export function letterShapes(text: string, height: number): Shape[] {
  font ??= fontkit.create(readFileSync(file)) as fontkit.Font;
  const scale = height / font.capHeight;
  const run = font.layout(text);
  let x = (-run.advanceWidth * scale) / 2;
  return run.glyphs.flatMap((glyph, index) => {
    const outline = glyph.path.scale(scale, -scale).translate(x, height / 2);
    x += run.positions[index]!.xAdvance * scale;
    return glyph.path.commands.length > 0 ? [path(outline.toSVG())] : [];
  });
}

/** Letters as solid things: marks on badges and signs. Longer texts are labels of the game, never pictures. */
export const letters = (
  text: string,
  height: number,
  paint: Paint = 'milk',
  options: BodyOptions = {},
): string =>
  bodies(letterShapes(text, height), paint, {
    line: Math.max(1.6, height * 0.09),
    depth: height * 0.05,
    ...options,
  });
