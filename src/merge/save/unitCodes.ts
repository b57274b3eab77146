/** Families withdrawn from the game. */
export const DELETED_CODES: ReadonlySet<string> = new Set([
  ...['seasonalspot', 'hlseasonalitem', 'salecup', 'saleship', 'seajellyfishchest'],
  ...['dr2wood', 'dr2stone', 'dr2sapphire', 'dr2woodsource', 'dr2stonesource', 'dr2sapphiresource'],
  ...['dr2woodchest', 'dr2stonechest', 'dr2sapphirechest', 'dr2stonegenerator', 'dr2sapphiregenerator'],
  ...['dr2shopchest', 'dr2freechest', 'dr2shop', 'dr2magicplant', 'dr2battlepass', 'dr2growing'],
  ...['dr2house', 'dr2portal', 'driron', 'dryellowcrystal', 'drironsource', 'dryellowcrystalsource'],
  ...['drironchest', 'dryellowcrystalchest', 'drirongenerator', 'dryellowcrystalgenerator'],
]);

/** A unit that this version of the game does not know. */
export const UNKNOWN = 'unknown';
