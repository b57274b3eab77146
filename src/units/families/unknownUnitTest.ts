import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import type { UnitReference } from './StageRecord.ts';

/** Developers store here which family, or which stage of one, their game is not to know. */
export function loadUnknownUnitTest(): Partial<UnitReference> | undefined {
  const fields = DataLoader.loadFields(DataLoaderTypes.UNKNOWN_UNIT_TEST);
  return fields && { code: fields.text('code'), stage: fields.number('stage') };
}
