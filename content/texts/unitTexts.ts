/** A family's name, followed by the names of its stages from the first to the last. */
export type UnitNames = readonly [family: string, ...stages: string[]];

/** A family with a single stage. */
export const single = (name: string): UnitNames => [name, name];

type Diver = 'lisa' | 'lumberjack' | 'littlegirl' | 'granny' | 'fisherman' | 'scout' | 'walrus' | 'crew';

/** Heroes of the deep, who visit both undersea boards. */
export const onBothSeas = ({
  walrus,
  crew,
  ...heroes
}: Readonly<Record<Diver, UnitNames>>): Record<string, UnitNames> => ({
  ...Object.fromEntries(
    Object.entries(heroes).flatMap(([code, names]) => [
      [`sea${code}`, names],
      [`sea2${code}`, names],
    ]),
  ),
  ...{ walrusruby: walrus, sea2walrusruby: walrus, underseapack: crew, sea2pack: crew },
});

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
