import { COLORS } from '../../boot/base/colors.ts';
import { DECORATORS } from '../../boot/base/decorators.ts';
import { FONTS, type FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import type { PositionSpec } from '../../engine/position.ts';

const tables = () => ({
  PaymentOverlay: {
    text: { x: { align: 'center' }, y: { align: 'center' } } as PositionSpec,
    closeText: { x: { align: 'center' }, y: { align: 'center', dy: -100 } } as PositionSpec,
  },
});

declare module '../../boot/base/styles.ts' {
  interface Styles extends ReturnType<typeof tables> {}
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    PAYMENT_OVERLAY_TEXT: FontStyle;
    PAYMENT_OVERLAY_CLOSE_TEXT: FontStyle;
  }
}

export function installShopStyles(): void {
  Object.assign(styles, tables());
  const white = { color: COLORS.WHITE, stroke: DECORATORS.IMAGE_FONT_STROKE };
  overrideFonts(FONTS, {
    PAYMENT_OVERLAY_TEXT: { ...white, size: 60 },
    PAYMENT_OVERLAY_CLOSE_TEXT: { ...white, size: 30 },
  });
}
