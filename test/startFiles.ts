import { readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';

export const src = fileURLToPath(new URL('../src', import.meta.url));

/** The files that a file brings along. Types are free. */
export function listImports(file: string): string[] {
  const text = readFileSync(join(src, file), 'utf8');
  const imports = [
    ...text.matchAll(/^(?:import|export) (?!type )(?:\{([^}]*)\}|[^;{]*?) ?(?:from )?'(\.[^']+)'/gm),
  ];
  return imports
    .filter(([, names]) => !names || !/^(\s*type \w+\b[^,]*,?)+\s*$/.test(names))
    .map(([, , path]) => relative(src, join(src, dirname(file), path!)));
}

/** All that players wait for before they see the island. */
function listStart(): string[] {
  const files = new Set(['play.ts']);
  for (const file of files) for (const path of listImports(file)) files.add(path);
  return [...files];
}

/** Their names in `src`. */
export const startFiles = listStart();
