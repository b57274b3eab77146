import { type Dictionary, Messages } from '../framework/core/Messages.ts';
import { Settings } from '../framework/core/Settings.ts';
import { TextWithIcon } from '../framework/ui/TextWithIcon.ts';
import { mirvane } from '../mirvane.ts';

/** English with long words, as German or Finnish has them. */
const LONG = 'long';
const LONGER = 0.4;

/** Placeholders and signs for pictures stay in every text. */
const kept = new RegExp(
  `(%\\{[^}]*\\}|${Object.keys(TextWithIcon.ICONS)
    .map((code) => code.replace(/[$^*+]/g, '\\$&'))
    .join('|')})`,
);

/** The game's languages, and a made-up one in which its texts are as long as they may become. */
export const listLanguages = (): string[] => [...Settings.getAvailableLanguages(), LONG];

export async function loadLanguage(name: string): Promise<void> {
  const language = name === LONG ? 'en' : name;
  mirvane.settings.language = language;
  await new Promise<void>((done) => Messages.preload(language, done));
  if (name !== LONG) return;
  const texts = [...Messages.dictionary!].map(([key, text]) => [
    key,
    Array.isArray(text) ? text.map(lengthen) : lengthen(text),
  ]);
  Messages.setDictionaries([Object.fromEntries(texts) as Dictionary]);
}

/** Words alone grow. */
const lengthen = (text: string): string =>
  text
    .split(kept)
    .map((part, index) => (index % 2 === 0 ? lengthenWords(part) : part))
    .join('');

const lengthenWords = (text: string) =>
  text.replace(/\p{L}{2,}/gu, (word) => word + word.slice(0, Math.round(LONGER * word.length)).toLowerCase());
