const cleanersOf = new WeakMap<object, (() => void)[]>();

/** Registers a function that runs once when the owner is cleaned up. Owners that are no objects have no end. */
export function addCleaner(owner: unknown, cleaner: () => void): void {
  if (typeof owner !== 'object' || owner === null) return;
  const cleaners = cleanersOf.get(owner);
  if (cleaners) cleaners.push(cleaner);
  else cleanersOf.set(owner, [cleaner]);
}

export function runCleaners(owner: object): void {
  const cleaners = cleanersOf.get(owner);
  if (!cleaners) return;
  cleanersOf.delete(owner);
  for (const cleaner of cleaners) cleaner();
}
