/** By names of events, some with an ending: flags, counts, and counts by keys of their own. */
export type DayRecord = Readonly<Record<string, unknown>>;

export const ACTIVE_ON_EXPEDITIONS = 'expActive';
