import { throwAsync } from '../../engine/util/throwAsync.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import type { Counter } from '../../levels/game/Counter.ts';
import type { SavedGame } from '../../levels/game/GameSaver.ts';

interface Part {
  /** The units stand in their places. */
  start?(isNewGame: boolean): unknown;
  /** The game is over. */
  destructor?(): void;
}

/** What a part does beside that. */
interface Steps<T> {
  /** In place of the part's own `start`. */
  start?: (part: T) => void;
  /** Its turns whenever the game is at rest, by their priority. */
  stages?: Readonly<Record<number, (part: T) => void>>;
  /** Its fields in the record of the game. */
  fields?: Readonly<Record<string, (part: T) => unknown>>;
  /** The keys of its own records. */
  records?: readonly string[];
}

interface Row {
  part: Part;
  steps: Steps<never>;
}

/**
 * The parts of a game, in the order in which they start and end. One that fails takes no other with it: if it can't
 * start, it is left out until the board opens again, and what had been stored of it stays stored.
 */
export class GameParts {
  private rows: readonly Row[] = [];
  /** What the parts keep in the record of the game. */
  private saved: SavedGame = {};
  private heldRecords: readonly string[] = [];

  add<T extends Part>(part: T, steps: Steps<T> = {}): T {
    this.rows = [...this.rows, { part, steps }];
    return part;
  }

  start(counter: Counter, saved: SavedGame, isNewGame: boolean): void {
    const names = this.rows.flatMap(({ steps }) => Object.keys(steps.fields ?? {}));
    this.saved = Object.fromEntries(names.map((name) => [name, saved[name]]));
    const begin = ({ part, steps }: Row) =>
      steps.start ? steps.start(part as never) : part.start?.(isNewGame);
    const failed = this.rows.filter((row) => !attempt(() => begin(row)));
    for (const row of failed) this.leaveOut(row);
    // Nobody has a turn before all have started.
    for (const { part, steps } of this.rows)
      for (const [priority, stage] of Object.entries(steps.stages ?? {}))
        counter.registerStage(Number(priority), () => stage(part as never));
  }

  private leaveOut(row: Row): void {
    this.rows = this.rows.filter((other) => other !== row);
    const { records = [] } = row.steps;
    for (const key of records) DataLoader.hold(key);
    this.heldRecords = [...this.heldRecords, ...records];
    attempt(() => row.part.destructor?.());
  }

  /** A part that can't say what to keep of it keeps what it had. */
  save(): SavedGame {
    const { saved } = this;
    for (const { part, steps } of this.rows)
      for (const [name, read] of Object.entries(steps.fields ?? {}))
        attempt(() => {
          saved[name] = read(part as never);
        });
    return Object.fromEntries(Object.entries(saved).filter(([, value]) => value !== undefined));
  }

  end(): void {
    for (const { part } of this.rows) attempt(() => part.destructor?.());
    for (const key of this.heldRecords) DataLoader.letGo(key);
  }
}

function attempt(step: () => void): boolean {
  try {
    step();
    return true;
  } catch (error) {
    throwAsync(error);
    return false;
  }
}
