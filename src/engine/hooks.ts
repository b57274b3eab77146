/**
 * What the engine layer asks of later layers. They put their own functions in place of these,
 * which are harmless until then.
 */
export const engineHooks = {
  /** A whole number between the two, both included, from the seeded generator that is game state. */
  randomInt: (from: number, _to: number): number => from,
  localize: (key: string, _params?: Record<string, string | number>): string => key,
  gameType: (): string => 'merge',
};
