import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import * as fontkit from 'fontkit';
import subsetFont from 'subset-font';
import { bundles } from '../../../content/bundles.ts';
import type { Drawing } from '../../../content/drawings/Drawing.ts';
import { projectDefaults } from '../../../src/boot/config/projectDefaults.ts';
import { type ImageFontEntry, projects } from '../../../src/boot/config/projects.ts';
import type { Asset, Sources } from '../Asset.ts';
import { cacheFolder, hash, write } from '../files.ts';

const require = createRequire(import.meta.url);
export const gameTypeface = require.resolve('@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf');
/** Names in a font's file that tell whose it is and what its licence allows. */
const NOTICES = [0, 7, 8, 9, 13, 14];
const from = 'scripts/content/sources/typeface.ts';

const CHARACTERS = '0123456789:/+-x *%';

/** Characters that cannot stand in the name of a picture. */
const NAMES: Record<string, string> = {
  '/': 'slash',
  '+': 'plus',
  '-': 'minus',
  ':': 'colon',
  ' ': 'space',
  '*': 'asterisk',
  '%': 'percent',
};

/** The fonts of the game's configuration whose bundles exist. */
const fonts = projectDefaults(projects.zelvora!).fonts.filter(({ bundle }) => bundle in bundles);

const even = (value: number) => Math.ceil(value / 2) * 2;

/** The typeface's characters as pictures: white, to be tinted, the outlined ones with a dark warm rim. */
function letters({ name, bundle, size, descent }: ImageFontEntry, typeface: fontkit.Font): Asset[] {
  const scale = size / typeface.unitsPerEm;
  const outline = name === 'default';
  const rim = outline ? size * 0.045 : 0;
  const height = even(typeface.capHeight * scale + rim + 2) + descent;
  return [...CHARACTERS].map((character) => {
    const glyph = typeface.layout(character).glyphs[0]!;
    const { minX, maxX, minY, maxY } = glyph.bbox;
    const blank = character === ' ';
    const inked = (maxX - minX) * scale + rim * 2 + size * 0.03;
    const width = even(blank ? glyph.advanceWidth * scale : inked);
    // Signs that reach below the letters' room are drawn a little lower in height.
    const lowest = (rim - descent + 0.5) / scale;
    const squeeze = minY < lowest ? (typeface.capHeight - lowest) / (maxY - minY) : 1;
    const rise = minY < lowest ? lowest - minY * squeeze : 0;
    const x = width / 2 - ((minX + maxX) / 2) * scale;
    const y = height - descent - rise * scale;
    const place = `transform="matrix(${scale} 0 0 ${-scale * squeeze} ${x} ${y})"`;
    const path = glyph.path.toSVG();
    const under = `<path d="${path}" ${place} fill="#3a2416" stroke="#3a2416" stroke-width="${(rim * 2) / scale}" stroke-linejoin="round"/>`;
    const drawing: Drawing = {
      width,
      height,
      svg: blank ? '' : `${outline ? under : ''}<path d="${path}" ${place} fill="#fff"/>`,
    };
    return { bundle, id: `${name}${size}pt_${NAMES[character] ?? character}`, from, kind: 'frame', drawing };
  });
}

/** Some letters out of a package's typeface, cut only once. */
export async function cutLetters(path: string, letters: string): Promise<Uint8Array> {
  const whole = readFileSync(require.resolve(path));
  const file = join(cacheFolder, 'typefaces', `${hash(whole, letters)}.woff2`);
  if (existsSync(file)) return readFileSync(file);
  const cut = await subsetFont(whole, letters, { targetFormat: 'woff2', preserveNameIds: NOTICES });
  write(file, cut);
  return cut;
}

/** For what people write to one another: Latin and Cyrillic letters. */
function strictTypeface(): Promise<Uint8Array> {
  const letters = [...range(0x20, 0x17f), ...range(0x400, 0x45f), ...range(0x2010, 0x203a)];
  const path = '@expo-google-fonts/nunito/600SemiBold/Nunito_600SemiBold.ttf';
  return cutLetters(path, String.fromCodePoint(...letters));
}

const range = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** The game's typeface as a file for labels and as pictures for numbers. */
export async function typeface(): Promise<Sources> {
  const data = readFileSync(gameTypeface);
  const font = fontkit.create(data) as fontkit.Font;
  return {
    assets: [
      {
        bundle: 'chat',
        id: 'strict_font_ttf',
        from,
        kind: 'font',
        data: await strictTypeface(),
        family: 'strict',
      },
      { bundle: 'main', id: 'basefont_ttf', from, kind: 'font', data, family: 'round' },
      ...fonts.flatMap((one) => letters(one, font)),
    ],
  };
}
