/*
 * Two separate install functions, each defining an empty table of families.
 */
import type { FamiliesRegistry } from '../Families.ts';

export function installFarmFamilies(families: FamiliesRegistry): void {
  families.define({});
}

export function installMatch3Families(families: FamiliesRegistry): void {
  families.define({});
}
