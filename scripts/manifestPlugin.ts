import { type Dirent, existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { Plugin } from 'vite';
import { shortenAnchors } from '../src/boot/resources/briefAnchors.ts';
import { readBundles } from '../src/boot/resources/briefBundles.ts';
import { shortenSizes } from '../src/boot/resources/briefSizes.ts';
import { MANIFEST_FILE } from '../src/boot/resources/formats.ts';
import { FIRST_FILES } from './pageParts.ts';
import { shortenBundles } from './shortenBundles.ts';

const NAME = 'virtual:manifest';

/** Of sounds, which come by size, and of what a player may wait for at the start. */
function fileSizes(folder: string): Record<string, number> {
  const isAskedFor = ({ name, parentPath }: Dirent) =>
    name.endsWith('.mp3') ||
    [...FIRST_FILES, 'language_'].some((part) => parentPath.startsWith(join(folder, part)));
  const files = readdirSync(folder, { recursive: true, withFileTypes: true }).filter(
    (entry) => entry.isFile() && isAskedFor(entry),
  );
  return Object.fromEntries(
    files.map(({ name, parentPath }) => [name, statSync(join(parentPath, name)).size]),
  );
}

/** Gives the game script its own copy of the manifest that the content build wrote, as short as it can be said. */
export function manifestPlugin(generated: string): Plugin {
  const file = join(generated, MANIFEST_FILE);
  return {
    name: 'manifest',
    resolveId: (id) => (id === NAME ? `\0${NAME}` : undefined),
    load(id) {
      if (id !== `\0${NAME}`) return undefined;
      if (!existsSync(file)) throw new Error('There are no resources yet: run "npm run content".');
      this.addWatchFile(file);
      const text = readFileSync(file, 'utf8');
      const read = (name: string) => JSON.parse(new RegExp(`^${name} = (.*);$`, 'm').exec(text)![1]!);
      const bundles = shortenBundles(read('bundles'));
      const values = {
        bundles,
        buildConfig: read('buildConfig'),
        unitAnchors: shortenAnchors(read('unitAnchors')),
        fileSizes: shortenSizes(fileSizes(dirname(file)), readBundles(bundles)),
      };
      // Parsing a text is faster than reading the same data as a script.
      const write = ([name, value]: [string, unknown]) =>
        `export const ${name} = JSON.parse(${JSON.stringify(JSON.stringify(value))});`;
      return Object.entries(values).map(write).join('\n');
    },
  };
}
