import { Apple } from './Apple.ts';

/** The iOS app. */
export class IOS extends Apple {
  static override readonly source = 'ios';
}
