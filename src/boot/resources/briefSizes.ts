import type { BundleEntry } from './bundles.ts';

const KILOBYTE = 1024;

/** The names of all files of all bundles, in order. */
export function listFiles(bundles: Record<string, BundleEntry>): string[] {
  const values = Object.values(bundles).flatMap(({ urls }) => Object.values(urls));
  const paths = values.flatMap((value) => {
    if (typeof value === 'string') return value;
    return 'music' in value ? value.music : value.srcs;
  });
  return paths.map((path) => path.replace(/^.*\//, ''));
}

/** Kilobytes of all files in the same order; 0 where nobody asks. */
export function shortenSizes(sizes: Record<string, number>, bundles: Record<string, BundleEntry>): number[] {
  return listFiles(bundles).map((name) => Math.ceil((sizes[name] ?? 0) / KILOBYTE));
}

export function readSizes(kilobytes: readonly number[], bundles: Record<string, BundleEntry>) {
  const sizes: Record<string, number> = {};
  for (const [index, name] of listFiles(bundles).entries())
    if (kilobytes[index]) sizes[name] = kilobytes[index] * KILOBYTE;
  return sizes;
}
