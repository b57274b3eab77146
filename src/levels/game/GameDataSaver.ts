import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { Game } from '../Game.ts';

type Values = Readonly<Record<string, unknown>>;

function loadAll(): Values {
  const stored = DataLoader.load(DataLoaderTypes.GAME_DATA);
  return isRecord(stored) ? stored : {};
}

/** A small value that one scene hands to the next, also over a restart. */
export class GameDataSaver {
  constructor(readonly key: string) {}

  /** Each board has values of its own. */
  static Create(name: string): GameDataSaver {
    return new GameDataSaver(name + (Game.currentGame?.level?.episode.slot ?? ''));
  }

  /** Other progress has come, and what was on its way belongs to the old one. */
  static Reset(): void {
    DataLoader.remove(DataLoaderTypes.GAME_DATA);
  }

  save(value: unknown): void {
    DataLoader.save(DataLoaderTypes.GAME_DATA, { ...loadAll(), [this.key]: value });
  }

  load(): unknown {
    return loadAll()[this.key];
  }

  /** Puts fields to those of the value. */
  add(fields: Values): void {
    this.save({ ...(this.load() as Values | undefined), ...fields });
  }

  clear(): void {
    this.save(undefined);
  }

  loadAndClear(): unknown {
    const value = this.load();
    if (value !== undefined) this.clear();
    return value;
  }
}
