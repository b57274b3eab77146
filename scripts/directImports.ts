import type { Plugin, Rolldown } from 'vite';

/** All of a file that only passes on what lies in another one. */
const PASSES_ON = /^export\{([^}]+)\}from"(\.\/[\w-]+\.js)";?\s*$/;

/** Vite fetches style sheets before a late script, and late scripts of this game have none. */
const PRELOADER = /^\0vite\/preload-helper\.js$/;
/** It is called around each import that stands alone. */
const PRELOADED = /[\w$]+\(\(\)=>(import\(`\.\/[\w-]+\.js`\)),[^,()]+,import\.meta\.url\)/g;

/**
 * What is imported late and lies in one file with others, as windows do, also gets a file of its own that passes it on.
 * There are a hundred of these, and whoever opens a window would wait for both. Here he asks for the right one, and by
 * `importScript.ts`, which asks again when it does not come.
 */
export const directImports: Plugin = {
  name: 'direct-imports',
  enforce: 'pre',
  load: {
    filter: { id: PRELOADER },
    handler: () => 'export const __vitePreload = (load) => load();',
  },
  generateBundle(_, files) {
    const chunks = Object.values(files).filter((file): file is Rolldown.OutputChunk => file.type === 'chunk');
    const imported = new Set(chunks.flatMap(({ imports }) => imports));
    const ways = new Map<string, { home?: string; fields: string }>();
    for (const { fileName, code, isEntry } of chunks) {
      const [, members, home] = code.match(PASSES_ON) ?? [];
      if (!members || isEntry || imported.has(fileName)) continue;
      const fields = members.split(',').map((member) => {
        const [theirs, own = theirs] = member.split(' as ');
        return `${own}:e.${theirs}`;
      });
      ways.set(`./${fileName.split('/').pop()}`, { home, fields: `.then(e=>({${fields}}))` });
      delete files[fileName];
    }
    for (const chunk of chunks) {
      // What a page begins with runs before the game's own way is there.
      const call = chunk.isEntry ? 'import' : 'importScript';
      chunk.code = chunk.code.replace(PRELOADED, '$1').replace(/import\(`(\.\/[\w-]+\.js)`\)/g, (_, file) => {
        const { home = file, fields = '' } = ways.get(file) ?? {};
        return `${call}(\`${home}\`)${fields}`;
      });
    }
  },
};
