/** The second undersea board once had families of its own; they are now those of the first. */
const UNDERSEA2_CHANGED_CODES: ReadonlyMap<string, string> = new Map([
  ['sea2crab', 'seacrab'],
  ['sea2fishes', 'seafishes'],
  ['sea2shark', 'seashark'],
  ['sea2octopus', 'seaoctopus'],
  ['sea2jellyfish', 'seahorse'],
  ['sea2lochness', 'sealochness'],
  ['sea2turtle', 'seaturtle'],
  ['sea2shrimps', 'seashrimps'],
  ['sea2crabsource', 'seacrabsource'],
  ['sea2fishessource', 'seafishessource'],
  ['sea2sharksource', 'seasharksource'],
  ['sea2jellyfishsource', 'seahorsesource'],
  ['sea2lochnesssource', 'sealochnesssource'],
  ['sea2turtlesource', 'seaturtlesource'],
  ['sea2shrimpssource', 'seashrimpssource'],
  ['sea2octopussource', 'seaoctopussource'],
  ['sea2fishesgenerator', 'seafishesgenerator'],
  ['sea2sharkgenerator', 'seasharkgenerator'],
  ['sea2octopusgenerator', 'seaoctopusgenerator'],
  ['sea2jellyfishgenerator', 'seahorsegenerator'],
  ['sea2crabgenerator', 'seacrabgenerator'],
  ['sea2lochnessgenerator', 'sealochnessgenerator'],
  ['sea2turtlegenerator', 'seaturtlegenerator'],
  ['sea2shrimpsgenerator', 'seashrimpsgenerator'],
  ['sea2shopchest', 'seashopchest'],
  ['sea2freechest', 'seafreechest'],
  ['sea2sack', 'seasack'],
  ['sea2crabchest', 'seacrabchest'],
  ['sea2fisheschest', 'seafisheschest'],
  ['sea2sharkchest', 'seasharkchest'],
  ['sea2octopuschest', 'seaoctopuschest'],
  ['sea2jellyfishchest', 'seahorsechest'],
  ['sea2lochnesschest', 'sealochnesschest'],
  ['sea2turtlechest', 'seaturtlechest'],
  ['sea2shrimpschest', 'seashrimpschest'],
  ['sea2shop', 'seashop'],
  ['sea2magicplant', 'seamagicplant'],
  ['sea2portal', 'seaportal'],
  ['sea2house', 'seahouse'],
  ['sea2snail', 'seasnail'],
  ['sea2tournament', 'seatournament'],
  ['sea2strawberry', 'seastrawberry'],
  ['sea2snailhouse', 'seasnailhouse'],
  ['sea2battlepass', 'seabattlepass'],
]);

/**
 * The same pairs turned round, so "seahorse" leads to "sea2jellyfish". Each current code may stand
 * in the table only once: with a duplicate, the later pair would win and the earlier old code
 * could not be reached.
 */
const changedBack: ReadonlyMap<string, string> = new Map(
  [...UNDERSEA2_CHANGED_CODES].map(([old, current]) => [current, old]),
);

/** Saved units may carry codes that the table has since renamed. */
export const FamiliesMigrator = {
  // A code outside the table comes back unchanged, so this can be called on any code. No current
  // code is also an old one, so migrating twice gives the same result as migrating once.
  migrateCode(code: string): string {
    return UNDERSEA2_CHANGED_CODES.get(code) ?? code;
  },

  // The code alone does not tell which board a unit came from: "seacrab" becomes "sea2crab" even
  // if it was never renamed. The caller has to know that the old name is wanted.
  migrateUndersea2CodeBack(code: string): string {
    return changedBack.get(code) ?? code;
  },
};
