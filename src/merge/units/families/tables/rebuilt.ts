import type { FamiliesRegistry } from '../Families.ts';

/** Families that this game has changed since the common table was made. */
export function installRebuiltFamilies(families: FamiliesRegistry): void {
  families.define({});
}
