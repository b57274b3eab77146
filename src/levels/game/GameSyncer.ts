import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { GameBase } from './GameBase.ts';
import { GameSaver, type SavedGame } from './GameSaver.ts';

/** The saves of games as they travel to the server and back. Each names the episode or slot that it belongs to. */
export const GameSyncer = {
  loadInfo(episode: number | string, level = 0): SavedGame | undefined {
    const saved = GameSaver.load(GameBase.storeKeyOf(episode, level));
    if (!saved || Object.keys(saved).length === 0) return saved;
    return { ...saved, ...(episode && { episode }), ...(level && { level }) };
  },

  /** Of the main board, or of the level that the player has come to. */
  getInfo(): SavedGame | undefined {
    if (mirvane.config.type === 'merge') return GameSyncer.loadInfo(0);
    const { episodeNo, levelNo } = mirvane.user.getCurrentLevel();
    return GameSyncer.loadInfo(episodeNo, levelNo);
  },

  saveInfo(info: unknown): void {
    if (!isRecord(info)) return;
    const { episode, level, ...saved } = info;
    const place = typeof episode === 'string' || typeof episode === 'number' ? episode : 0;
    GameSaver.saveInfo(GameBase.storeKeyOf(place, Number(level) || 0), saved);
  },
};
