import { existsSync, readFileSync } from 'node:fs';
import type { Plugin } from 'vite';
import type { ContentSources } from '../src/boot/resources/formats.ts';

const NAME = 'virtual:sources';
const none: ContentSources = { assets: {}, texts: {} };

/** Tells the developers' tools where each picture and text was written. What is built for players knows nothing. */
export function sourcesPlugin(file: string): Plugin {
  let isServed = false;
  return {
    name: 'sources',
    configResolved: ({ command }) => {
      isServed = command === 'serve';
    },
    resolveId: (id) => (id === NAME ? `\0${NAME}` : undefined),
    load(id) {
      if (id !== `\0${NAME}`) return undefined;
      const text = isServed && existsSync(file) ? readFileSync(file, 'utf8') : JSON.stringify(none);
      return `export default ${text}`;
    },
  };
}
