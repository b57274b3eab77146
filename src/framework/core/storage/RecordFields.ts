const NUMBER = /^-?\d+(\.\d+)?$/;
const FLAGS = new Map<unknown, boolean>([
  [true, true],
  [false, false],
  [1, true],
  [0, false],
]);

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/**
 * The fields of a record that was stored by another version, or came from outside. Each is asked for by its kind; one
 * that is missing, or of no use, is no value.
 */
export class RecordFields {
  constructor(
    private readonly record: Readonly<Record<string, unknown>>,
    /** A field holds something that this game cannot read. */
    private readonly onUnusable: () => void = () => {},
  ) {}

  number(name: string): number | undefined {
    return this.read(name, (value) => {
      const number = typeof value === 'string' && NUMBER.test(value) ? Number(value) : value;
      return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
    });
  }

  text(name: string): string | undefined {
    const text = this.read(name, (value) => {
      if (typeof value === 'string') return value;
      return typeof value === 'number' ? String(value) : undefined;
    });
    return text || undefined;
  }

  flag(name: string): boolean | undefined {
    return this.read(name, (value) => FLAGS.get(value));
  }

  /** A list from which everything else is left out. */
  texts(name: string): string[] | undefined {
    return this.read(name, (value) =>
      Array.isArray(value) ? value.filter((item) => typeof item === 'string') : undefined,
    );
  }

  /** A list of records, from which everything else is left out. What is in them, nobody has looked at. */
  records(name: string): Record<string, unknown>[] | undefined {
    return this.read(name, (value) => (Array.isArray(value) ? value.filter(isRecord) : undefined));
  }

  private read<T>(name: string, convert: (value: unknown) => T | undefined): T | undefined {
    const value = this.record[name] ?? undefined;
    if (value === undefined) return undefined;
    const result = convert(value);
    if (result === undefined) this.onUnusable();
    return result;
  }
}
