import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';
import { MANIFEST_FILE } from '../src/boot/resources/formats.ts';

const NAME = 'virtual:manifest';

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
      return ['bundles', 'buildConfig', 'unitAnchors'].map(value).join('\n');
    },
  };
}
