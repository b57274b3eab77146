import { isRecord } from './RecordFields.ts';
import { eraseText, readText, writeText } from './texts.ts';

/**
 * Holds all changes of a flush under one key for as long as they are on their way to their places. When the game ends
 * meanwhile, its next start brings them there.
 */
export class FlushJournal {
  private isOpen = false;

  constructor(private key: string) {}

  /** Without room for it the flush goes on unprotected. */
  open(changes: [key: string, text: string | undefined][]): void {
    const texts = Object.fromEntries(changes.map(([key, text]) => [key, text ?? null]));
    this.isOpen = writeText(this.key, JSON.stringify(texts));
  }

  /** False when it was not open: then nothing has become free. */
  close(): boolean {
    if (!this.isOpen) return false;
    this.isOpen = false;
    eraseText(this.key);
    return true;
  }

  /** Ends the flush that the last run has left. */
  complete(): void {
    const journal = readText(this.key);
    if (journal === undefined) return;
    this.isOpen = true;
    for (const [key, text] of readChanges(journal)) {
      if (text === null) eraseText(key);
      else if (!writeText(key, text) && this.close()) writeText(key, text);
    }
    this.close();
  }
}

/** None when the game ended while the journal was written: then no record has changed yet. */
function readChanges(journal: string): [key: string, text: string | null][] {
  try {
    const changes: unknown = JSON.parse(journal);
    if (!isRecord(changes)) return [];
    return Object.entries(changes).filter(
      (change): change is [string, string | null] => change[1] === null || typeof change[1] === 'string',
    );
  } catch {
    return [];
  }
}
