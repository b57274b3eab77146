import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Merge } from './Merge.ts';

/** Asks the player whether he wants to spend the unit; while he is busy with something else, he does not. */
export function confirmMerge(
  { windows }: Merge,
  unit: Unit,
  { result, amount }: { result: UnitReference; amount: number },
  answer: (isConfirmed: boolean) => void,
): void {
  const { meta } = mirvane;
  if (meta.isFocused()) {
    answer(false);
    return;
  }
  let isConfirmed = false;
  const open = () =>
    windows.openConfirmMerge(unit, result, amount, (isAgreed) => {
      isConfirmed = isAgreed;
    });
  const ask = (done: () => void) => {
    const finish = () => {
      answer(isConfirmed);
      done();
    };
    meta.openWindow(finish, open);
  };
  meta.displayIfFree({ focus: 'ConfirmMergeWindow', action: ask });
}
