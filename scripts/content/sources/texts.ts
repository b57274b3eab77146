import { projectDefaults } from '../../../src/boot/config/projectDefaults.ts';
import { projects } from '../../../src/boot/config/projects.ts';
import type { Asset, Sources } from '../Asset.ts';
import { importAll } from '../files.ts';

export const { languages } = projectDefaults(projects.zelvora!);

type Text = string | string[];
type Found = Map<string, { text: Text; from: string }>;

async function read(language: string, problems: string[]): Promise<Found> {
  const found: Found = new Map();
  for (const { from, exports } of await importAll(`texts/${language}`)) {
    for (const [key, text] of Object.entries((exports.texts ?? {}) as Record<string, Text>)) {
      const other = found.get(key);
      if (other) problems.push(`${from}: the text "${key}" is also in ${other.from}`);
      found.set(key, { text, from });
    }
  }
  return found;
}

const placeholders = (text: Text) =>
  [
    ...new Set(
      [text]
        .flat()
        .join(' ')
        .match(/%\{[^}]*\}/g) ?? [],
    ),
  ]
    .sort()
    .join(' ');

/** Every language has every text: what is not translated yet is in English. */
export async function texts(
  problems: string[],
): Promise<Sources & { keys: Set<string>; files: Record<string, string> }> {
  const english = await read('en', problems);
  const assets: Asset[] = [];
  for (const language of languages) {
    const own = language === 'en' ? english : await read(language, problems);
    for (const [key, { text, from }] of own) {
      const original = english.get(key);
      if (!original) problems.push(`${from}: the text "${key}" has no English original`);
      else if (placeholders(text) !== placeholders(original.text))
        problems.push(
          `${from}: the text "${key}" has the placeholders "${placeholders(text)}", the English one "${placeholders(original.text)}"`,
        );
    }
    const dictionary = Object.fromEntries(
      [...english.keys()].sort().map((key) => [key, (own.get(key) ?? english.get(key))!.text]),
    );
    assets.push({
      bundle: `language_${language}`,
      id: 'common_json',
      from: `content/texts/${language}`,
      kind: 'json',
      data: dictionary,
    });
  }
  const files = Object.fromEntries([...english].map(([key, { from }]) => [key, from]));
  return { assets, keys: new Set(english.keys()), files };
}
