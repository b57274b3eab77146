import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import type { Component } from './Component.ts';

/** The unit grows on a patch of ground of its own and cannot be moved. */
export class Grounded implements Component {
  readonly kind = 'Grounded';

  save(record: UnitRecord): void {
    record.grounded = 1;
  }

  /** The view takes the patch away, at once or fading. */
  remove(_atOnce?: boolean): void {}
}
