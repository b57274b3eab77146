import { AndroidBase } from './AndroidBase.ts';

/** The Android app from RuStore. */
export class Rustore extends AndroidBase {
  static override readonly source = 'rustore';
  static override readonly storagePrefix = '_nosocial';
  static override readonly languages = ['ru'];
}
