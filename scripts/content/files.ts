import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, relative, sep } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';

export const root = fileURLToPath(new URL('../../', import.meta.url));
export const cacheFolder = join(root, '.cache/content');
export const outputFolder = join(root, 'generated');

export function hash(...parts: (string | Uint8Array)[]): string {
  const sum = createHash('sha256');
  for (const part of parts) sum.update(part).update('\0');
  return sum.digest('hex');
}

/** The ten digits by which a packed file's name changes with its content. */
export const shortHash = (...parts: (string | Uint8Array)[]) => hash(...parts).slice(0, 10);

/** Files below a folder, in the order of their names. */
export function walk(folder: string): string[] {
  if (!existsSync(folder)) return [];
  const names = readdirSync(folder).sort();
  return names.flatMap((name) => {
    const path = join(folder, name);
    return statSync(path).isDirectory() ? walk(path) : [path];
  });
}

/** A path as a person would type it. */
export const shown = (path: string) => relative(root, path).split(sep).join('/');

/** Writes a file so that it is either there as a whole or not at all. */
export function write(path: string, data: string | Uint8Array) {
  mkdirSync(dirname(path), { recursive: true });
  const half = `${path}.${process.pid}.half`;
  writeFileSync(half, data);
  renameSync(half, path);
}

export interface SourceModule {
  from: string;
  exports: Record<string, unknown>;
}

/** The modules below a folder of `content/`. */
export async function importAll(folder: string): Promise<SourceModule[]> {
  const paths = walk(join(root, 'content', folder)).filter((path) => /(?<!\.test|\.d)\.ts$/.test(path));
  return Promise.all(
    paths.map(async (path) => ({ from: shown(path), exports: await import(pathToFileURL(path).href) })),
  );
}

/** Removes what no longer belongs to the output. */
export function removeOthers(folder: string, wanted: Set<string>) {
  for (const path of walk(folder)) if (!wanted.has(path)) rmSync(path);
}
