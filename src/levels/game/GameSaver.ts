import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';

export type SavedGame = Record<string, unknown>;

/** The saves of levels and boards. Only the newest ten are kept. */
export const GameSaver = {
  /** A copy of its own each time. */
  load(key: string): SavedGame | undefined {
    const stored = DataLoader.load(key);
    if (typeof stored !== 'object' || stored === null || Array.isArray(stored)) return undefined;
    return structuredClone(stored) as SavedGame;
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
