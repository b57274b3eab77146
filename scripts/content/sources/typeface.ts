import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import * as fontkit from 'fontkit';
import { bundles } from '../../../content/bundles.ts';
import type { Drawing } from '../../../content/drawings/Drawing.ts';
import { projectDefaults } from '../../../src/boot/config/projectDefaults.ts';
import { type ImageFontEntry, projects } from '../../../src/boot/config/projects.ts';
import type { Asset, Sources } from '../Asset.ts';

export const gameTypeface = createRequire(import.meta.url).resolve(
  '@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf',
);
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

/** The game's typeface as a file for labels and as pictures for numbers. */
export async function typeface(): Promise<Sources> {
  const data = readFileSync(gameTypeface);
  const font = fontkit.create(data) as fontkit.Font;
  return {
    assets: [
      { bundle: 'main', id: 'basefont_ttf', from, kind: 'font', data, family: 'round' },
      ...fonts.flatMap((one) => letters(one, font)),
    ],
  };
}
