import { throwAsync } from '../../engine/util/throwAsync.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';

const worthlessTypes = ['source', 'xmresource', 'searesource', 'drgrowing', 'seagrowing', 'fmresource'];

/** By how many stages the price runs ahead of the stage. */
const priceShifts: Readonly<Record<string, number>> = {
  worker: 1,
  magicplant: 1,
  crystal: 1,
  xmmagicplant: -2,
  drmagicplant: -2,
  seamagicplant: -2,
};

/** Coins; units that are worth nothing can still be taken away. */
export function CalcSellPrice({ code, stage }: Readonly<UnitReference>): number {
  const family = mirvane.families.get(code);
  if (!family) {
    throwAsync(`No family for code ${code}`);
    return 0;
  }
  if (worthlessTypes.includes(family.type ?? '')) return 0;
  if (code === 'xmorder' && stage === 0) return 5;
  const shift = family.type === 'fruit' ? 0 : (priceShifts[code] ?? -1);
  return Math.round(Math.max(stage + shift + 1, 0) ** 1.5);
}
