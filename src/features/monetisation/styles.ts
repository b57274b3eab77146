/*
 * Adds the sizes, positions and fonts of the payment and advert views to the shared style tables.
 * The module declarations only tell the compiler about the new names; the values are there once
 * `installMonetisationStyles()` has run, so it must come before anything reads them.
 */
import { COLORS } from '../../boot/base/colors.ts';
import { DECORATORS } from '../../boot/base/decorators.ts';
import { FONTS, type FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import type { PositionSpec } from '../../engine/position.ts';

/**
 * The distance is negated: `below(100)` gives a `dy` of -100 from the centre.
 */
const below = (dy: number): PositionSpec => ({ x: { align: 'center' }, y: { align: 'center', dy: -dy } });

/**
 * A function, so that each installation gets objects of its own. The type of `Styles` is derived
 * from its result, and a new entry here needs no second declaration.
 */
const tables = () => ({
  PaymentOverlay: { text: below(0), closeText: below(100) },
  AdBubbleView: { width: 150, height: 150 },
  VIPRewardedWindow: {
    margin: 30,
    description: { width: 900, verticalWidth: 600 },
    bar: { width: 500 },
    buttons: { width: 300, height: 110, margin: 60 },
    noteWidth: 900,
  },
  RewardedAdOverlay: { text: below(0), autoCloseText: below(100) },
});

declare module '../../boot/base/styles.ts' {
  interface Styles extends ReturnType<typeof tables> {}
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    PAYMENT_OVERLAY_TEXT: FontStyle;
    PAYMENT_OVERLAY_CLOSE_TEXT: FontStyle;
    REWARDED_AD_OVERLAY_TEXT: FontStyle;
    REWARDED_AD_OVERLAY_AUTO_CLOSE_TEXT: FontStyle;
    VIPREWARDEDWINDOW_DESCRIPTION_TEXT: FontStyle;
    VIPREWARDEDWINDOW_TIMER_TEXT: FontStyle;
    VIPREWARDEDWINDOW_NOTE_TEXT: FontStyle;
  }
}

/** What the player reads while the game waits for a store or an advert. */
export function installMonetisationStyles(): void {
  // Replaces a table of the same name as a whole; nested fields are not merged.
  Object.assign(styles, tables());
  const white = { color: COLORS.WHITE, stroke: DECORATORS.IMAGE_FONT_STROKE };
  overrideFonts(FONTS, {
    PAYMENT_OVERLAY_TEXT: { ...white, size: 60 },
    PAYMENT_OVERLAY_CLOSE_TEXT: { ...white, size: 30 },
    REWARDED_AD_OVERLAY_TEXT: { ...white, size: 60 },
    REWARDED_AD_OVERLAY_AUTO_CLOSE_TEXT: { ...white, size: 30 },
    VIPREWARDEDWINDOW_DESCRIPTION_TEXT: { ...white, size: 50 },
    VIPREWARDEDWINDOW_TIMER_TEXT: { ...white, size: 30 },
    VIPREWARDEDWINDOW_NOTE_TEXT: { ...white, size: 30 },
  });
}
