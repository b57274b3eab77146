/** Whoever has no name is known by the end of his id. */
export const nameMember = (id: string, name?: string): string => name || `Player_${id.slice(-3)}`;
