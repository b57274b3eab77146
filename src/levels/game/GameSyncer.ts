import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { GameBase } from './GameBase.ts';
import { GameSaver, type SavedGame } from './GameSaver.ts';

/** Where the save of a board lies, or that of the level to which the player has come. */
function findPlace(slot: string): [episode: number | string, level: number] {
  if (slot || mirvane.config.type === 'merge') return [slot || 0, 0];
  const { episodeNo, levelNo } = mirvane.user.getCurrentLevel();
  return [episodeNo, levelNo];
}

/** The saves of games as they travel to the server and back. Each names the episode or slot that it belongs to. */
export const GameSyncer = {
  loadInfo(episode: number | string, level = 0): SavedGame | undefined {
    const saved = GameSaver.load(GameBase.storeKeyOf(episode, level));
    if (!saved || Object.keys(saved).length === 0) return saved;
    return { ...saved, ...(episode && { episode }), ...(level && { level }) };
  },

  getInfo(slot: string): SavedGame | undefined {
    return GameSyncer.loadInfo(...findPlace(slot));
  },

  removeInfo(slot: string): void {
    GameSaver.removeSave(GameBase.storeKeyOf(...findPlace(slot)));
  },

  saveInfo(info: unknown): void {
    if (!isRecord(info)) return;
    const { episode, level, ...saved } = info;
    const place = typeof episode === 'string' || typeof episode === 'number' ? episode : 0;
    GameSaver.saveInfo(GameBase.storeKeyOf(place, Number(level) || 0), saved);
  },
};
