import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';

export type SavedGame = Record<string, unknown>;

/** The saves of levels and boards. Only the newest ten are kept. */
export const GameSaver = {
  /** A copy of its own each time. */
  load(key: string): SavedGame | undefined {
    const stored = DataLoader.load(key);
    if (isRecord(stored)) return structuredClone(stored);
    DataLoader.keepAside(key);
    return undefined;
  },

  loadProperty(key: string, name: string): unknown {
    return GameSaver.load(key)?.[name];
  },

  saveInfo(key: string, info: object): void {
    DataLoader.save(key, structuredClone(info), { fifoKey: DataLoaderTypes.GAME_SAVE_FIFO });
  },

  removeSave(key: string): void {
    DataLoader.remove(key, DataLoaderTypes.GAME_SAVE_FIFO);
  },
};
