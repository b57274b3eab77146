import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import * as fontkit from 'fontkit';
import { languageNames } from '../../../src/framework/ui/buttons/languageNames.ts';
import type { Asset, Sources } from '../Asset.ts';
import { cutLetters, gameTypeface } from './typeface.ts';

/** What writes the letters that the game's own typeface lacks. */
const typefaces: Record<string, string> = {
  ar: '@fontsource/baloo-bhaijaan-2/files/baloo-bhaijaan-2-arabic-800-normal.woff2',
  ja: '@expo-google-fonts/m-plus-rounded-1c/900Black/MPLUSRounded1c_900Black.ttf',
  ko: '@expo-google-fonts/jua/400Regular/Jua_400Regular.ttf',
  zh: '@expo-google-fonts/noto-sans-sc/900Black/NotoSansSC_900Black.ttf',
};
/** Line ends, and signs that shape their neighbours: they are never drawn. */
const UNSEEN = /[\n\u00ad\u200b-\u200f\u2060]/;

const require = createRequire(import.meta.url);
const own = fontkit.create(readFileSync(gameTypeface)) as fontkit.Font;
const companions = new Map<string, fontkit.Font>();

/** Reading a typeface takes much longer than looking up letters in it. */
function companionOf(language: string): fontkit.Font | undefined {
  const source = typefaces[language];
  if (source && !companions.has(language))
    companions.set(language, fontkit.create(readFileSync(require.resolve(source))) as fontkit.Font);
  return companions.get(language);
}

/** The letters of a text that no typeface of the language has. */
export function findUnknownLetters(language: string, text: string): string[] {
  const foreign = foreignLetters(text);
  const companion = foreign.length > 0 && companionOf(language);
  return companion
    ? foreign.filter((letter) => !companion.hasGlyphForCodePoint(letter.codePointAt(0)!))
    : foreign;
}

function foreignLetters(text: string): string[] {
  return [...new Set(text)].filter(
    (letter) => !UNSEEN.test(letter) && !own.hasGlyphForCodePoint(letter.codePointAt(0)!),
  );
}

/** For those who look for their language while the game speaks another one. */
export async function nameTypefaces(): Promise<Sources> {
  const cut = Object.entries(languageNames).map(([language, name]) =>
    cutTypeface('languageswindow', language, name, `name_${language}`),
  );
  return { assets: (await Promise.all(cut)).flat() };
}

/** A typeface that has just the letters of these texts, or nothing when the game's own has them all. */
export async function cutTypeface(
  bundle: string,
  language: string,
  text: string,
  family = `letters_${language}`,
): Promise<Asset[]> {
  const foreign = foreignLetters(text).join('');
  const source = typefaces[language];
  if (!foreign || !source) return [];
  const data = await cutLetters(source, foreign);
  const from = 'scripts/content/sources/letters.ts';
  return [{ bundle, id: `${family}_ttf`, from, kind: 'font', data, family }];
}
