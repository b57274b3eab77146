/** A family's name, followed by the names of its stages from the first to the last. */
export type UnitNames = readonly [family: string, ...stages: string[]];

/** A family with a single stage. */
export const single = (name: string): UnitNames => [name, name];

/** The names of unit families, spread over the keys under which the game looks them up. */
export function unitTexts(families: Readonly<Record<string, UnitNames>>): Record<string, string> {
  const texts: Record<string, string> = {};
  for (const [code, [family, ...stages]] of Object.entries(families)) {
    texts[`Units.${code}.name`] = family;
    stages.forEach((name, stage) => {
      texts[`Units.${code}.stage${stage + 1}.name`] = name;
    });
  }
  return texts;
}
