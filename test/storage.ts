/** The page's local storage, in memory. */
export class MemoryStorage implements Storage {
  private records = new Map<string, string>();

  constructor(records: Record<string, string> = {}) {
    for (const [key, value] of Object.entries(records)) this.setItem(key, value);
  }

  get length(): number {
    return this.records.size;
  }

  key(index: number): string | null {
    // A Map keeps the order of first insertion, so setting a key again leaves its index alone.
    // Past the end there is null.
    return [...this.records.keys()][index] ?? null;
  }

  getItem(key: string): string | null {
    return this.records.get(key) ?? null;
  }

  setItem(key: string, value: string): void {
    // Only text is kept, as in a browser: 5 comes back as '5'.
    this.records.set(key, String(value));
  }

  removeItem(key: string): void {
    this.records.delete(key);
  }

  clear(): void {
    this.records.clear();
  }
}
