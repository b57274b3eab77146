import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';

interface Icon {
  unit: UnitReference;
}

/** The stage that the player is led to. */
export function findPlace<T extends Icon>(icons: readonly T[], wanted?: UnitReference): T | undefined {
  const isWanted = ({ unit }: T) => unit.code === wanted?.code && unit.stage === wanted.stage;
  const fresh = mirvane.unitsLibrary.findFreshUnit(icons.map(({ unit }) => unit));
  return icons.find(isWanted) ?? icons.find(({ unit }) => unit === fresh);
}

/** The tab on which the collection opens, of those with their families. */
export function findTab(tabs: ReadonlyMap<string, readonly string[]>, wanted?: UnitReference): string {
  const entries = [...tabs];
  const isWanted = wanted && entries.find(([, codes]) => codes.includes(wanted.code));
  const [id] =
    isWanted ?? entries.find(([, codes]) => mirvane.unitsLibrary.hasAnyFresh(codes)) ?? entries[0]!;
  return id;
}
