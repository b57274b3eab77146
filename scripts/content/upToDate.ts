import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { cacheFolder, hash, root, shown, walk, write } from './files.ts';

interface LastBuild {
  sources: string;
  /** What it made. */
  files: string[];
}

const record = join(cacheFolder, 'last.json');

/** All that the content is made of, and the code, against whose names it is checked. */
const paths = ['content', 'scripts', 'src'].flatMap((folder) => walk(join(root, folder)));
const sources = hash(
  ...[...paths, join(root, 'package-lock.json')].flatMap((path) => [shown(path), readFileSync(path)]),
);

/** Whether the last build was sound and another one would change nothing. */
export function isUpToDate(): boolean {
  if (!existsSync(record)) return false;
  const last: LastBuild = JSON.parse(readFileSync(record, 'utf8'));
  return last.sources === sources && last.files.every((file) => existsSync(join(root, file)));
}

/** Remembers a sound build, with the sources as they were when it began. */
export function rememberBuild(files: Iterable<string>): void {
  write(record, JSON.stringify({ sources, files: [...files].map(shown) } satisfies LastBuild));
}
