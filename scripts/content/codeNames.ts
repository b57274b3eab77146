import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { styles } from '../../src/boot/base/styles.ts';
import { frame, isLink, json, url } from '../../src/boot/resources/links.ts';
import { composedNames } from '../../src/boot/resources/names.ts';
import { splitText, TextWithIcon } from '../../src/framework/ui/TextWithIcon.ts';
import { root, shown, walk } from './files.ts';

/** A text's key or a link, with the place that names it. */
export interface UsedName {
  place: string;
  name: string;
}

/** What is found in the game's code, with its file and line. */
function search<Found extends { index: number }>(find: (code: string) => Iterable<Found>) {
  const all: { place: string; path: string; found: Found }[] = [];
  for (const path of walk(join(root, 'src'))) {
    if (!path.endsWith('.ts') || path.endsWith('.test.ts')) continue;
    const code = readFileSync(path, 'utf8');
    for (const found of find(code))
      all.push({ place: `${shown(path)}:${code.slice(0, found.index).split('\n').length}`, path, found });
  }
  return all;
}

const links = { frame, json, url };
/** The name may be chosen among several: `isNew ? 'a' : 'b'`. */
const linkPattern =
  /\b(frame|json|url)\(\s*'(\w+)',\s*((?:[^,;'`]*(?:'[^']*'[^,;'`]*)?\?\s*'[^'$]+'\s*:\s*)*'[^'$]+')\s*,?\s*\)/g;

/** The assets that a piece of code names outright: `frame('buttons', 'button_png')`. */
export function linksIn(code: string): { index: number; link: string }[] {
  return [...code.matchAll(linkPattern)].flatMap(({ index, 1: kind, 2: bundle, 3: names }) =>
    [...names!.matchAll(/(?:^|[?:])\s*'([^']+)'/g)].map(({ 1: id }) => ({
      index,
      link: links[kind as keyof typeof links](bundle!, id!),
    })),
  );
}

export function assetsInCode(): UsedName[] {
  return search(linksIn).map(({ place, found }) => ({ place, name: found.link }));
}

/** Assets in the style tables, many of which are put together from the names of kinds and colours. */
export async function assetsInStyles(): Promise<UsedName[]> {
  const list = (name: string) => pathToFileURL(join(root, `src/${name}.ts`)).href;
  const { installStyles } = await import(list('installStyles'));
  const { installLateStyles } = await import(list('installLateStyles'));
  installStyles();
  installLateStyles();
  const names: UsedName[] = [];
  const seen = new Set<unknown>();
  const look = (value: unknown, place: string) => {
    if (typeof value === 'string' && isLink(value)) names.push({ place, name: value });
    if (typeof value !== 'object' || value === null || seen.has(value)) return;
    seen.add(value);
    for (const [key, inner] of Object.entries(value)) look(inner, `${place}.${key}`);
  };
  look(styles, 'styles');
  return names;
}

const MARKS = Object.keys(TextWithIcon.ICONS);
const mark = MARKS.map((code) => code.replace(/\W/g, '\\$&')).join('|');
const keyPatterns = [
  // Words with dots between them and no blank, also among the marks of icons. A small first letter is a file, an
  // address or a setting; flows have names of the same form.
  new RegExp(`(?<!\\bfocus: )'((?:${mark}| )*[A-Z]\\w*(?:\\.\\w+)+(?:${mark}| )*)'`, 'g'),
  // A single word behind a mark, or one that says that it is a key.
  new RegExp(`'((?:${mark}) ?[A-Z]\\w*)'`, 'g'),
  /\b(?:textKey|Messages\.get(?:<[^>()]*>)?)\(\s*'([^']+)'/g,
];

/** The keys of texts in a piece of code, without the marks around them. */
export function keysIn(code: string): { index: number; key: string }[] {
  return keyPatterns.flatMap((pattern) =>
    [...code.matchAll(pattern)].flatMap(({ index, 1: text }) =>
      splitText(text!, MARKS)
        .filter((part) => /^\w/.test(part))
        .map((key) => ({ index, key })),
    ),
  );
}

export function textsInCode(): UsedName[] {
  return search(keysIn).map(({ place, found }) => ({ place, name: found.key }));
}

/** Names that the game puts together, from the lists of their parts. */
export async function composedInCode(): Promise<UsedName[]> {
  const paths = new Set(search((code) => code.matchAll(/\bcomposed\(/g)).map(({ path }) => path));
  for (const path of paths) await import(pathToFileURL(path).href);
  return composedNames.flatMap(({ name, listParts }) =>
    [...listParts()].map((part) => ({ place: `composed(${name})`, name: name(part as never) })),
  );
}
