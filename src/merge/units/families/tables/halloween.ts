/*
 * Calls define on the given registry with an empty table.
 */
import type { FamiliesRegistry } from '../Families.ts';

export function installHalloweenFamilies(families: FamiliesRegistry): void {
  families.define({});
}
