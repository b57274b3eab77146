import { AndroidBase } from './AndroidBase.ts';

/** The Android app without a server and a social network. */
export class Ravave extends AndroidBase {
  static override readonly source = 'ravave';
  static override readonly storagePrefix = '_nosocial';
}
