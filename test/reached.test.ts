/*
 * Walks the imports from the entry files and fails with the names of modules in `src` that export
 * code but were never come across. listImports reads a file as text and gives its neighbours,
 * whose paths are relative to `src` like those of the directory listing.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { expect, it } from 'vitest';
import { src } from './startFiles.ts';

/** Pages, and the scripts that the build puts into them. */
const STARTS = [
  ...['index.ts', 'dev.ts', 'gallery.ts'].map((page) => `../pages/${page}`),
  ...['start/watchPage.ts', 'start/page/portalPage.ts'],
];
/** The build has them in common with the game, which takes their types alone. */
const OF_THE_BUILD = ['boot/resources/briefDigits.ts', 'boot/resources/formats.ts'];

const IMPORT =
  /(?:^(?:import|export) (?!type )(?:\{([^}]*)\}|[^;{]*?) ?(?:from )?|\bimport\()'(\.[^']+\.ts)'/gm;
/**
 * "type A, type B" matches, while "type A, b" does not and so counts as an import.
 */
const TYPES_ALONE = /^(\s*type \w+\b[^,]*,?)+\s*$/;
const read = (file: string) => readFileSync(join(src, file), 'utf8');

/** Those that it fetches later, too. */
function listImports(file: string): string[] {
  return [...read(file).matchAll(IMPORT)]
    .filter(([, names]) => !names || !TYPES_ALONE.test(names))
    .map(([, , path]) => relative(src, join(src, dirname(file), path!)))
    .filter((path) => existsSync(join(src, path)));
}

it('has no module that neither the game nor the gallery nor the developers’ page reaches', () => {
  const reached = new Set([...STARTS, ...OF_THE_BUILD]);
  // A Set's loop also visits what is added while it runs, so this follows the whole graph, and
  // cycles end by themselves.
  for (const file of reached) for (const path of listImports(file)) reached.add(path);
  const files = readdirSync(src, { recursive: true, encoding: 'utf8' });
  // Modules that export nothing but types may stay unreached.
  const runs = (file: string) => /^export (?!type|interface|declare)/m.test(read(file));
  const lost = files.filter((file) => /(?<!\.test|\.d)\.ts$/.test(file) && !reached.has(file) && runs(file));
  expect(lost).toEqual([]);
});
