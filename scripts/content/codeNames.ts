import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { styles } from '../../src/boot/base/styles.ts';
import { isLink, parseLink } from '../../src/boot/resources/links.ts';
import { root, shown, walk } from './files.ts';

interface AssetName {
  place: string;
  bundle: string;
  id: string;
}

/** What matches in the game's code, with its file and line. */
function search(pattern: RegExp) {
  const found: { place: string; match: RegExpMatchArray }[] = [];
  for (const path of walk(join(root, 'src'))) {
    if (!path.endsWith('.ts') || path.endsWith('.test.ts')) continue;
    const code = readFileSync(path, 'utf8');
    for (const match of code.matchAll(pattern))
      found.push({ place: `${shown(path)}:${code.slice(0, match.index).split('\n').length}`, match });
  }
  return found;
}

/** Assets that code names outright: `frame('buttons', 'button_png')`. */
export function assetsInCode(): AssetName[] {
  return search(/\b(?:frame|json|url)\(\s*'(\w+)',\s*'([^'$]+)'\s*,?\s*\)/g).map(({ place, match }) => ({
    place,
    bundle: match[1]!,
    id: match[2]!,
  }));
}

/** Assets in the style tables, many of which are put together from the names of kinds and colours. */
export async function assetsInStyles(): Promise<AssetName[]> {
  const list = join(root, 'src/installStyles.ts');
  if (!existsSync(list)) return [];
  const { installStyles } = await import(pathToFileURL(list).href);
  installStyles();
  const names: AssetName[] = [];
  const seen = new Set<unknown>();
  const look = (value: unknown, place: string) => {
    if (typeof value === 'string' && isLink(value)) names.push({ place, ...parseLink(value) });
    if (typeof value !== 'object' || value === null || seen.has(value)) return;
    seen.add(value);
    for (const [key, inner] of Object.entries(value)) look(inner, `${place}.${key}`);
  };
  look(styles, 'styles');
  return names;
}

/**
 * Texts of the game by their keys: words with dots between them and no blank, longer than ten characters. A small
 * first letter is a file, an address or a setting; flows have names of the same form.
 */
export function textsInCode() {
  return search(/(?<!\bfocus: )'([A-Z]\w*(?:\.\w+)+)'/g)
    .map(({ place, match }) => ({ place, text: match[1]! }))
    .filter(({ text }) => text.length > 10);
}
