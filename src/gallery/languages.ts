import { typefaces } from '../engine/text/typefaces.ts';
import { type Dictionary, Messages } from '../framework/core/Messages.ts';
import { Settings } from '../framework/core/Settings.ts';
import { TextWithIcon } from '../framework/ui/TextWithIcon.ts';
import { mirvane } from '../mirvane.ts';
import { samples } from './samples.ts';

/** English with long words, as German or Finnish has them. */
const LONG = 'long';
const LONGER = 0.4;
const SAMPLE = '_sample';
/** How many of its characters say what an English one does. */
const DENSITY: Record<string, number> = { ar: 0.9, ja: 0.6, ko: 0.6, zh: 0.4 };

/** Placeholders and signs for pictures stay in every text. */
const kept = new RegExp(
  `(%\\{[^}]*\\}|${Object.keys(TextWithIcon.ICONS)
    .map((code) => code.replace(/[$^*+]/g, '\\$&'))
    .join('|')})`,
);

/** The game's languages, and made-up ones in which its texts are as long as they may become. */
export function listLanguages(): string[] {
  const made = Object.keys(samples).map((language) => language + SAMPLE);
  return [...Settings.getAvailableLanguages(), LONG, ...made];
}

export async function loadLanguage(name: string): Promise<void> {
  const isMade = !Settings.getAvailableLanguages().includes(name);
  const language = name.replace(SAMPLE, '');
  mirvane.settings.language = name === LONG ? 'en' : language;
  await new Promise<void>((done) => Messages.preload(isMade ? 'en' : language, done));
  if (!isMade) return;
  typefaces.setLanguage(name);
  const rewrite = name === LONG ? lengthen : (text: string) => resemble(text, language);
  const texts = [...Messages.dictionary!].map(([key, text]) => [
    key,
    Array.isArray(text) ? text.map(rewrite) : rewrite(text),
  ]);
  Messages.setDictionaries([Object.fromEntries(texts) as Dictionary]);
}

const rewriteWords = (text: string, rewrite: (words: string) => string) =>
  text
    .split(kept)
    .map((part, index) => (index % 2 === 0 && /\p{L}{2}/u.test(part) ? rewrite(part) : part))
    .join('');

function lengthen(text: string): string {
  return rewriteWords(text, (words) =>
    words.replace(
      /\p{L}{2,}/gu,
      (word) => word + word.slice(0, Math.round(LONGER * word.length)).toLowerCase(),
    ),
  );
}

/** Sentences of the language, cut to the length that the text would have there. */
function resemble(text: string, language: string): string {
  const sentences = samples[language]!;
  return rewriteWords(text, (words) => {
    const length = Math.max(2, Math.round(words.trim().length * DENSITY[language]!));
    const [first] = sentences;
    let sample = sentences[length % sentences.length]!;
    while (sample.length < length) sample += ` ${first}`;
    const [start, end] = [/^\s*/, /\s*$/].map((blanks) => blanks.exec(words)![0]);
    return start + sample.slice(0, length).trim() + end;
  });
}
