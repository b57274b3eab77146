import type { FontStyle } from '../boot/base/fonts.ts';
import { styles } from '../boot/base/styles.ts';

/** A font that only some themes have. */
export const themeFont = (name: string): FontStyle | undefined =>
  (styles.FONTS as unknown as Partial<Record<string, FontStyle>>)[name];
