import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { GameBase } from '../../levels/game/GameBase.ts';
import { GameSaver } from '../../levels/game/GameSaver.ts';
import { mirvane } from '../../mirvane.ts';

/**
 * What the player has on the main board was once part of the board's own save, which drops it when it is next written.
 * As long as the given record does not exist, it begins with that field; the server hears of it under the given name.
 */
export function takeOldField(field: string, record: string, task: string): void {
  if (DataLoader.hasKey(record)) return;
  const value = GameSaver.loadProperty(GameBase.storeKeyOf(0, 0), field);
  if (value === undefined || value === null) return;
  DataLoader.save(record, value);
  mirvane.synchronizer?.addUpdateTask(task);
}
