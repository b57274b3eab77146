import { AndroidBase } from './AndroidBase.ts';

/** The Android app from the Amazon store, which has no review dialogue. */
export class Amazon extends AndroidBase {
  static override readonly source = 'amazon';

  override canReview(): boolean {
    return false;
  }
}
