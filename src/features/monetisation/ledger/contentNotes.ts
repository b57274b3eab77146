import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';

/** As many purchases of one product can be on their way. */
const MAX_NOTES = 9;

const keyOf = (itemId: string) => DataLoaderTypes.CONTENT_OF_PRODUCT + itemId;

/** Once only the last one was noted, as a number. */
const load = (itemId: string) => [DataLoader.load(keyOf(itemId))].flat().map(Number).filter(Boolean);

/**
 * What was in purchases that the store has not answered yet, where one product is sold with one thing or another. Those
 * that were probably paid for stand last.
 */
export const contentNotes = {
  findLast: (itemId: string): number | undefined => load(itemId).at(-1),

  add(itemId: string, content: number): void {
    DataLoader.save(keyOf(itemId), [...load(itemId), content].slice(-MAX_NOTES));
  },

  remove(itemId: string, content: number): void {
    const notes = load(itemId);
    const found = notes.lastIndexOf(content);
    if (found < 0) return;
    if (notes.length > 1)
      DataLoader.save(
        keyOf(itemId),
        notes.filter((_, index) => index !== found),
      );
    else DataLoader.remove(keyOf(itemId));
  },

  /** The store says that it was not paid for. */
  doubt(itemId: string, content: number): void {
    contentNotes.remove(itemId, content);
    DataLoader.save(keyOf(itemId), [content, ...load(itemId)]);
  },
};
