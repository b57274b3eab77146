import { Platform } from '../Platform.ts';

export class Draugiem extends Platform {
  static override readonly source = 'draugiem';
  static override readonly storagePrefix = '_draugiem';
  static override readonly languages = ['lv', 'ru'];
}
