import { Apple } from './Apple.ts';

/** The macOS app. */
export class MacOS extends Apple {
  static override readonly source = 'macos';
}
