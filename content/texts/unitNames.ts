/** A family's name, followed by the names of its stages from the first. */
export type FamilyNames = readonly [family: string, ...stages: string[]];

/** Texts by key, as the game looks them up. */
export function unitNames(families: Readonly<Record<string, FamilyNames>>): Record<string, string> {
  const texts: Record<string, string> = {};
  for (const [code, [family, ...stages]] of Object.entries(families)) {
    texts[`Units.${code}.name`] = family;
    stages.forEach((name, index) => {
      texts[`Units.${code}.stage${index + 1}.name`] = name;
    });
  }
  return texts;
}
