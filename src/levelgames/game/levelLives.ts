import { GameBase } from '../../levels/game/GameBase.ts';
import { GameSaver } from '../../levels/game/GameSaver.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';

/** Whether a level that is lost costs a life. */
export function costsLife({ episode }: Level): boolean {
  const { config, dailyCup, unlimitedLives } = mirvane;
  if (!config.lives || unlimitedLives.checkBuyed()) return false;
  return !episode.isDailyCup() || dailyCup?.withLives() !== false;
}

/** Without one the player gets lives first. A level that he has begun is paid for. */
export function lacksLife(level: Level): boolean {
  const isPaid = () => GameSaver.loadProperty(GameBase.getStoreKey(level), 'livesBefore') !== undefined;
  return mirvane.lives.isEmpty() && costsLife(level) && !isPaid();
}
