/** Dotted version numbers. */
export const Versions = {
  /** Negative, zero or positive; a missing version is older than any other. */
  compare(a: string | undefined, b: string | undefined): number {
    if (!a || !b) return Number(Boolean(a)) - Number(Boolean(b));
    const [left, right] = [a, b].map((version) =>
      version.split('.').map((part) => Number.parseInt(part, 10)),
    );
    for (let i = 0; i < Math.min(left!.length, right!.length); i++)
      if (left![i] !== right![i]) return left![i]! - right![i]!;
    return left!.length - right!.length;
  },

  /** Three whole numbers. */
  isVersion(value: unknown): boolean {
    const parts = typeof value === 'string' ? value.split('.') : [];
    return parts.length === 3 && parts.every((part) => part === '0' || Boolean(Number.parseInt(part, 10)));
  },
};
