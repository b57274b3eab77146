import { AndroidBase } from './AndroidBase.ts';

/** The Android app of the main store. */
export class AndroidPlatform extends AndroidBase {
  static override readonly source = 'android';
}
