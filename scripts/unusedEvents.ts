import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';

const TABLE = 'boot/base/events.ts';

/** The server knows far more events than the game has: players get the names of those that some code sends. */
export function unusedEvents(sources: string): Plugin {
  return {
    name: 'unused-events',
    apply: 'build',
    enforce: 'pre',
    transform(code, id) {
      if (!id.endsWith(TABLE)) return undefined;
      const files = readdirSync(sources, { recursive: true, encoding: 'utf8' });
      const others = files.filter((name) => name.endsWith('.ts') && !name.endsWith(TABLE));
      const text = others.map((name) => readFileSync(join(sources, name), 'utf8')).join('\n');
      const said = new Set(text.match(/\b[A-Z][A-Z0-9_]*\b/g));
      return code.replace(/^ +([A-Z0-9_]+): '.*',\n/gm, (line, name) => (said.has(name) ? line : ''));
    },
  };
}
