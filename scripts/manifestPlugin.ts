import { type Dirent, existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { Plugin } from 'vite';
import { MANIFEST_FILE } from '../src/boot/resources/formats.ts';
import { FIRST_FILES } from './pageParts.ts';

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

/** Gives the game script its own copy of the manifest that the content build wrote. */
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
      // Parsing a text is faster than reading the same data as a script.
      const value = (name: string) => {
        const json = new RegExp(`^${name} = (.*);$`, 'm').exec(text)![1]!;
        return `export const ${name} = JSON.parse(${JSON.stringify(json)});`;
      };
      const sizes = `export const fileSizes = ${JSON.stringify(fileSizes(dirname(file)))};`;
      return [...['bundles', 'buildConfig', 'unitAnchors'].map(value), sizes].join('\n');
    },
  };
}
