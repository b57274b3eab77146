import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';
import type { Amount } from './CustomerRecipe.ts';

/** So many pieces make the next one. */
const PIECES = 3;

/**
 * Whether what comes out of sources can still be had: one of them stands there, or the pieces on the board are enough.
 * Everything else comes again and again.
 */
export function isWithinReach({ map, page }: Merge, { unit: { code, stage }, amount }: Amount): boolean {
  const { families } = mirvane;
  const isSource = (other: string) => other !== code && families.get(other)?.resource === code;
  const sources = families.codes.filter(isSource);
  if (!sources.some((source) => families.get(source)!.expeditions.includes(page.id))) return true;
  if (map.listAvailableUnits((other) => sources.includes(other.code)).length > 0) return true;
  const pieces = map.listAvailableUnits((other) => other.code === code && other.stage <= stage);
  return pieces.reduce((sum, piece) => sum + PIECES ** piece.stage, 0) >= amount * PIECES ** stage;
}
