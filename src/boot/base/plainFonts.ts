import { FONTS, type FontStyle } from './fonts.ts';

const fonts = FONTS as unknown as Record<string, FontStyle>;
let plain: Record<string, FontStyle> = {};

/** Remembers the fonts before the theme changes them: rooms whose tables come later begin with these, too. */
export function keepPlainFonts(): void {
  plain = Object.fromEntries(Object.entries(fonts).map(([name, font]) => [name, { ...font }]));
}

/** Has a room add its fonts to the plain ones, and the theme change them all again. Who has a font keeps it. */
export function withPlainFonts(addFonts: () => void, changeFonts: () => void): void {
  for (const [name, font] of Object.entries(fonts)) {
    const before = plain[name];
    if (!before) delete fonts[name];
    else {
      for (const field of Object.keys(font)) delete font[field as keyof FontStyle];
      Object.assign(font, before);
    }
  }
  addFonts();
  keepPlainFonts();
  changeFonts();
}
