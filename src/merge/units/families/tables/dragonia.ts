/*
 * Passes an empty table of families to the given registry.
 */
import type { FamiliesRegistry } from '../Families.ts';

export function installDragoniaFamilies(families: FamiliesRegistry): void {
  families.define({});
}
