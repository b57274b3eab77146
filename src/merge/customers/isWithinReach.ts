import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';
import type { Amount } from './CustomerRecipe.ts';

/**
 * Whether what comes out of sources can still be had: one of them stands there, or the player's pieces are enough.
 * Everything else comes again and again.
 */
export function isWithinReach(game: Merge, { unit: { code, stage }, amount }: Amount): boolean {
  const { families } = mirvane;
  const isSource = (other: string) => other !== code && families.get(other)?.resource === code;
  const sources = families.codes.filter(isSource);
  if (!sources.some((source) => families.get(source)!.expeditions.includes(game.page.id))) return true;
  const units = [...game.map.listAvailableUnits(), ...(game.pocket?.listUnits() ?? [])];
  if (units.some((unit) => sources.includes(unit.code))) return true;
  let pieces = 0;
  for (let at = 0; at <= stage; at++) {
    const merged = at > 0 ? game.mergeBonus({ code, stage: at - 1 }, pieces).bonus : 0;
    pieces = merged + units.filter((unit) => unit.code === code && unit.stage === at).length;
  }
  return pieces >= amount;
}
