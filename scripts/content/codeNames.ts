import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { root, shown, walk } from './files.ts';

export interface NameInCode {
  place: string;
  text: string;
}

export interface AssetInCode {
  place: string;
  bundle: string;
  id: string;
}

const LINK = /\b(?:frame|json|url)\(\s*'([a-z0-9_]+)',\s*'([^'$]+)'\s*,?\s*\)/g;

/**
 * Names of things, a dot and no blank: "ReloadWindow.Title". Shorter ones may be anything, and a word in small
 * letters before the dot is a file, an address or a setting.
 */
const KEY = /'([A-Z][A-Za-z0-9]*(?:\.[A-Za-z0-9_]+)+)'/g;

/** What the game's code asks of the content: assets by bundle and id, and keys of texts. */
export function namesInCode(): { assets: AssetInCode[]; texts: NameInCode[] } {
  const assets: AssetInCode[] = [];
  const texts: NameInCode[] = [];
  for (const path of walk(join(root, 'src'))) {
    if (!path.endsWith('.ts') || path.endsWith('.test.ts')) continue;
    const code = readFileSync(path, 'utf8');
    const placeOf = (index: number) => `${shown(path)}:${code.slice(0, index).split('\n').length}`;
    for (const match of code.matchAll(LINK))
      assets.push({ place: placeOf(match.index), bundle: match[1]!, id: match[2]! });
    for (const match of code.matchAll(KEY))
      if (match[1]!.length > 10) texts.push({ place: placeOf(match.index), text: match[1]! });
  }
  return { assets, texts };
}
