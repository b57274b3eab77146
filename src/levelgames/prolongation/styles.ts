/*
 * Adds the sizes, places and fonts of the prolongation views to the shared tables.
 * `installProlongationStyles` has to run before such a view is built, since the views read
 * `styles` and `FONTS` directly.
 */
import { COLORS } from '../../boot/base/colors.ts';
import { DECORATORS } from '../../boot/base/decorators.ts';
import { FONTS, type FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { middle } from '../../framework/ui/kit/places.ts';

/**
 * A function, so that the places are computed at installation and not on import.
 */
const tables = () => ({
  ProlongationWindow: { margin: 30, offersMargin: 40, text: { width: 600, height: 200 } },
  ProlongationOfferView: {
    button: { width: 350, height: 90 },
    /** What is won, above the button; `room` for it. */
    label: { room: 210, place: middle(0, 165), amount: middle(2, 2) },
    bonusLabel: middle(135, 73),
  },
});
/**
 * Derived from the values, so a new entry in `tables` is typed in `Styles` without a second
 * declaration.
 */
type Tables = ReturnType<typeof tables>;
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
declare module '../../boot/base/fonts.ts' {
  // Fonts are declared by hand and must match the keys overridden below.
  interface Fonts {
    BREAK_AMOUNT_TEXT: FontStyle;
    PROLONGATION_MOVES_TEXT: FontStyle;
  }
}

export function installProlongationStyles(): void {
  Object.assign(styles, tables());
  const white = { color: COLORS.WHITE, stroke: DECORATORS.IMAGE_FONT_STROKE, name: 'default' };
  overrideFonts(FONTS, {
    BREAK_AMOUNT_TEXT: { size: 36, color: COLORS.COLOR_BROWN, name: 'nostroke' },
    PROLONGATION_MOVES_TEXT: { size: 56, ...white },
  });
}
