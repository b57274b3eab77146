/*
 * Adds the default text measures to the shared styles.UI and declares them in its type.
 */
import { styles } from '../../../boot/base/styles.ts';

/**
 * A function, so each install gets fresh objects.
 */
const widgets = () => ({
  ImageFont: { fixedNumberWidth: { stretch: 1 } },
  TTFText: { wrapWidth: 1000 },
});

type Widgets = ReturnType<typeof widgets>;
declare module '../../../boot/base/styles.ts' {
  interface UIStyles extends Widgets {
    /** Enlarges Japanese, Chinese and Korean texts. */
    glyphScale?: { scale: number };
  }
}
export function installTextStyles(): void {
  Object.assign(styles.UI, widgets());
}
