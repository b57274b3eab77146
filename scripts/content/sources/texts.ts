/*
 * Reads the texts of each language, checks them against the English ones and packs them into
 * dictionaries. English is read first, since it decides which keys exist, which bundle a text
 * belongs to and what stands in for a missing translation. Each language then gets a dictionary
 * and, if needed, a typeface cut to the letters in it. Texts with a bundle of their own are packed
 * last, from the English entries alone. Complaints go into the shared `problems` list while the
 * work goes on.
 */
import { projectDefaults } from '../../../src/boot/config/projectDefaults.ts';
import { projects } from '../../../src/boot/config/projects.ts';
import { TextWithIcon } from '../../../src/framework/ui/TextWithIcon.ts';
import type { Asset, Sources } from '../Asset.ts';
import { importAll } from '../files.ts';
import { cutTypeface, findUnknownLetters } from './letters.ts';

export const { languages } = projectDefaults(projects.zelvora!);

type Text = string | string[];
/** Some texts lie in a bundle of their own, for whoever needs them; all others are in the dictionary of each language. */
interface Entry {
  text: Text;
  from: string;
  bundle?: string;
  onlyEnglish?: boolean;
}
type Found = Map<string, Entry>;

export async function readTexts(language: string, problems: string[]): Promise<Found> {
  const found: Found = new Map();
  for (const { from, exports } of await importAll(`texts/${language}`)) {
    const { bundle, onlyEnglish } = exports as { bundle?: string; onlyEnglish?: boolean };
    for (const [key, text] of Object.entries((exports.texts ?? {}) as Record<string, Text>)) {
      const other = found.get(key);
      if (other) problems.push(`${from}: the text "${key}" is also in ${other.from}`);
      // After a duplicate the later text wins, though the key keeps its first place in the map.
      found.set(key, { text, from, bundle, onlyEnglish });
    }
  }
  return found;
}

/**
 * Wrapping and flattening lets a single text and a list of texts take the same path.
 */
const joined = (text: Text) => [text].flat().join(' ');
/**
 * Matches are sorted and freed of repeats, so a translation may reorder or repeat its
 * placeholders: "%{b} %{a} %{b}" equals "%{a} %{b}".
 */
const found = (text: Text, pattern: RegExp) =>
  [...new Set(joined(text).match(pattern) ?? [])].sort().join(' ');
const placeholders = (text: Text) => found(text, /%\{[^}]*\}/g);

/** What is wrong with a translation beside its English original. */
export function compareTexts(language: string, text: Text, original: Text): string[] {
  const complaints: string[] = [];
  if ([text].flat().some((part) => !part.trim())) complaints.push('is empty');
  if (placeholders(text) !== placeholders(original))
    complaints.push(
      `has the placeholders "${placeholders(text)}", the English one "${placeholders(original)}"`,
    );
  // A code that the original has as well is meant as a picture; only one that the translation
  // brings in is reported.
  const isIcon = (code: string) => joined(text).includes(code) && !joined(original).includes(code);
  for (const code of Object.keys(TextWithIcon.ICONS).filter(isIcon))
    complaints.push(`has "${code}", which is shown as a picture`);
  const unknown = findUnknownLetters(language, joined(text));
  if (unknown.length > 0)
    complaints.push(
      `has letters that no typeface has: ${unknown.map((letter) => nameOf(letter)).join(', ')}`,
    );
  return complaints;
}

/** The English texts that a translation has to have: all but those that no player reads. */
export function listUntranslated(own: ReadonlyMap<string, unknown>, english: Found): string[] {
  return [...english]
    .filter(([key, { bundle, onlyEnglish }]) => !own.has(key) && !bundle && !onlyEnglish)
    .map(([key]) => key);
}

const nameOf = (letter: string) =>
  `"${letter}" (U+${letter.codePointAt(0)!.toString(16).toUpperCase().padStart(4, '0')})`;

/**
 * The bundle must occur in `english`, because the first entry gives the asset its origin.
 */
function ownTexts(english: Found, bundle: string): Asset {
  const entries = [...english].filter(([, entry]) => entry.bundle === bundle);
  const data = Object.fromEntries(entries.map(([key, { text }]) => [key, text]));
  return { bundle, id: 'texts_json', from: entries[0]![1].from, kind: 'json', data };
}

/**
 * The lookbehind consumes nothing, so neighbours are both held: in "i w domu" the space after "i"
 * becomes a no-break space and still counts as the one before "w".
 */
const hold = (text: string) => text.replace(/(?<=^|[\s(„])([aiouwz]) /giu, '$1\u00a0');
/** No line of Polish ends with a word of one letter. */
const holdTogether = (language: string, text: Text): Text => {
  if (language !== 'pl') return text;
  return Array.isArray(text) ? text.map(hold) : hold(text);
};

/** Every language has every text: what no player reads is in English everywhere. */
export async function texts(
  problems: string[],
): Promise<Sources & { keys: Set<string>; files: Record<string, string> }> {
  const english = await readTexts('en', problems);
  const assets: Asset[] = [];
  for (const language of languages) {
    // English passes through the same loop compared with itself, where only empty texts and
    // unknown letters can be found.
    const own = language === 'en' ? english : await readTexts(language, problems);
    for (const [key, { text, from }] of own) {
      const original = english.get(key);
      if (!original) problems.push(`${from}: the text "${key}" has no English original`);
      else
        for (const complaint of compareTexts(language, text, original.text))
          problems.push(`${from}: the text "${key}" ${complaint}`);
    }
    for (const key of language === 'en' ? [] : listUntranslated(own, english))
      problems.push(`content/texts/${language} lacks the text "${key}" of ${english.get(key)!.from}`);
    // The keys come from English, so a translation without an original is reported but does not
    // reach the dictionary.
    const common = [...english].filter(([, { bundle }]) => !bundle).map(([key]) => key);
    const dictionary = Object.fromEntries(
      common.sort().map((key) => [key, holdTogether(language, (own.get(key) ?? english.get(key))!.text)]),
    );
    assets.push({
      bundle: `language_${language}`,
      id: 'common_json',
      from: `content/texts/${language}`,
      kind: 'json',
      data: dictionary,
    });
    const letters = Object.values(dictionary).flat().join('');
    assets.push(...(await cutTypeface(`language_${language}`, language, letters)));
  }
  // Texts of the common dictionary have no bundle and put `undefined` into this set, which is
  // skipped.
  for (const bundle of new Set([...english.values()].map((entry) => entry.bundle)))
    if (bundle) assets.push(ownTexts(english, bundle));
  const files = Object.fromEntries([...english].map(([key, { from }]) => [key, from]));
  return { assets, keys: new Set(english.keys()), files };
}
