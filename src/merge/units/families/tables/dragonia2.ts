/*
 * Gives the registry it receives a table without any families.
 */
import type { FamiliesRegistry } from '../Families.ts';

export function installDragonia2Families(families: FamiliesRegistry): void {
  families.define({});
}
