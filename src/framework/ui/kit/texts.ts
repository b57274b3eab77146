import type { FontStyle } from '../../../boot/base/fonts.ts';
import type { TextParameters } from '../../../engine/text/PlainText.ts';
import { mirvane } from '../../../mirvane.ts';
import { getFontName } from '../text/fontName.ts';
import { ImageFont, type ImageFontParameters } from '../text/ImageFont.ts';
import { LabelTTF, type TextValue } from '../text/LabelTTF.ts';

/** A label; a message key shows its message. */
export function generateOnlyText(text: TextValue, font: FontStyle, parameters?: TextParameters): LabelTTF {
  const label = new LabelTTF(getFontName(font.font));
  label.setFont(font);
  label.setString(text, parameters);
  return label;
}

/** A label of the text exactly as given. */
export function __generateNotLocalizedText(text: string, font: FontStyle): LabelTTF {
  const label = new LabelTTF(getFontName(font.font));
  label.setFont(font);
  label.setPlainString(text);
  return label;
}

/** Pictures of letters where the style's font has them all, else a label. */
export function generateTTFText(
  text: TextValue,
  font: FontStyle,
  parameters?: TextParameters,
): LabelTTF | ImageFont {
  const characters = typeof text === 'number' ? text : String(text || '');
  if (ImageFont.hasFont(font) && ImageFont.IsApplicable(font, characters))
    return ImageFont.create(characters, font);
  return generateOnlyText(text, font, parameters);
}

/** For numbers and signs only: the image font has no letters. */
export function generateImageText(
  text: string | number,
  font: FontStyle,
  options?: ImageFontParameters,
): ImageFont {
  if (mirvane.config?.debugMode && !ImageFont.IsApplicable(font, text)) {
    console.log(font);
    throw new Error(`Not applicable image font: ${text}`);
  }
  return ImageFont.create(text, font, options);
}
