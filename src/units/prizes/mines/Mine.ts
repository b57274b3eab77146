import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../families/StageRecord.ts';
import type { PrizeSpec } from '../PrizeSpec.ts';

/** What a mine needs to know of the unit that is worked. */
export interface MinedUnit extends UnitReference {
  /** It has stood on the board from the start and never moved. */
  isGrounded(): boolean;
}

/**
 * What a family yields when one of its units has been worked for a step, counted from 0. Monsters beaten with
 * the bonus attack yield more.
 */
export type Mine = (step: number, unit: MinedUnit, bonus?: boolean) => PrizeSpec | undefined;

export function resourceOf({ code }: UnitReference): string {
  return mirvane.families.get(code)!.resource!;
}

export function isLastStep(step: number, { code, stage }: UnitReference): boolean {
  return step === (mirvane.families.getStage(code, stage)?.mineable?.length ?? 0) - 1;
}
