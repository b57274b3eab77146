import { STORAGE_SUFFIXES } from './DataLoaderTypes.ts';

/** Under it lies the raw text of a record that could not be read. */
export const DAMAGED = '_damaged';
/** Under it lie the changes that are being written. */
export const FLUSH = '_flush';

const SUFFIXES = [...Object.values(STORAGE_SUFFIXES).filter(Boolean), '_map', '_level_', DAMAGED, FLUSH];

/**
 * Channels of one origin share the page's storage, and the prefix of one may begin that of another. Tells whether a
 * key that begins with the own prefix belongs to one of the other channels.
 */
export function isForeignKey(
  key: string,
  project: string,
  own: string,
  channels: readonly string[],
): boolean {
  return channels.some((channel) => {
    if (channel === own || !channel.startsWith(own) || !key.startsWith(project + channel)) return false;
    const rest = key.slice(project.length + channel.length);
    return rest === '' || SUFFIXES.some((suffix) => rest.startsWith(suffix));
  });
}
