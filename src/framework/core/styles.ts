/*
 * Adds the looks of the transition to the shared styles: places and delays under
 * `TransitionAnimation`, and one font. The module declarations only tell the type checker of both
 * names; the values come when `installTransitionStyles` runs, so it has to run before they are
 * read.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import type { Place } from '../../engine/position.ts';

/**
 * A function, so that each install gets a fresh object; its return type also types the style
 * below.
 */
const table = () => ({
  loading: {
    SKIP_RESOLUTION: { hideDelay: 0.3 },
    x: { align: 'center' },
    y: { align: 'center', dy: -400 },
    textPos: { x: { align: 'center' }, y: { align: 'center', dy: 60 } },
  } as Place & { SKIP_RESOLUTION: { hideDelay: number }; textPos: Place },
  /** Curtains that never tell that they have come to rest hold nobody up for longer. */
  open: { delay: 1.5 },
});

declare module '../../boot/base/styles.ts' {
  interface Styles {
    TransitionAnimation: ReturnType<typeof table>;
  }
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    TRANSITION_LOADING_TEXT: FontStyle;
  }
}

export function installTransitionStyles(): void {
  const { FONTS, COLORS, DECORATORS } = styles;
  styles.TransitionAnimation = table();
  const stroke = DECORATORS.IMAGE_FONT_STROKE;
  overrideFonts(FONTS, { TRANSITION_LOADING_TEXT: { size: 50, color: COLORS.WHITE, stroke } });
}
