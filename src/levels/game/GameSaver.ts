import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { EXPEDITION_SLOT1, EXPEDITION_SLOT2, SLOT_MAIN } from '../slots.ts';

export type SavedGame = Record<string, unknown>;

/** Where the save of a level or a board lies. */
export function storeKeyOf(episode: number | string, level: number): string {
  const { config, platform } = mirvane;
  const number = config.type === 'merge' ? 0 : level;
  return `${config.prefix}${platform.getLocalStoragePreffix()}_level_${number}x${episode}`;
}

/** The saves of levels and boards. Only the newest ten are kept. */
export const GameSaver = {
  /** A copy of its own each time. */
  load(key: string): SavedGame | undefined {
    const stored = DataLoader.load(key);
    if (isRecord(stored)) return structuredClone(stored);
    // One that is about to be removed is none.
    if (stored !== undefined) DataLoader.keepAside(key);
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

  /** The player's level, or all boards, begin anew, on his other devices too. */
  reset(): void {
    const { config, synchronizer, user } = mirvane;
    const isMerge = config.type === 'merge';
    for (const slot of isMerge ? [SLOT_MAIN, EXPEDITION_SLOT1, EXPEDITION_SLOT2] : [SLOT_MAIN]) {
      GameSaver.saveInfo(storeKeyOf(slot || (isMerge ? 0 : user.episode), user.level), {});
      synchronizer?.addUpdateTask(`games${slot}`);
    }
  },
};
