import type { FontStyle } from '../../../boot/base/fonts.ts';
import { type Override, overrideFonts } from '../../../boot/base/overriding.ts';
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import type { PaddingSpec, Size } from '../../../engine/geometry.ts';
import type { Place, PositionSpec } from '../../../engine/position.ts';
import { type Scale9Kind, Scale9Rect } from '../kit/sprites.ts';
import type { DecoratorRecord } from './Decors.ts';

export interface WindowStyles {
  /** What is different on an upright phone, where windows take the whole width. */
  vertical?: Override<Omit<WindowStyles, 'vertical'>>;
  /** The scene below is dimmed. */
  shadow: boolean;
  noBackground?: boolean;
  closeButton?: boolean;
  /** Room between the parts of the content, and around them. */
  margin: number;
  padding: PaddingSpec;
  minWidth: number;
  minHeight: number;
  Background: {
    image: string;
    scale9: Scale9Kind;
    opacity?: number;
    /** What of the screen the window leaves free. */
    padding: PaddingSpec;
    /** Replaces sides of it where the screen is narrow. */
    vertical?: { padding: PaddingSpec };
  };
  Foreground?: { padding: PaddingSpec };
  /** `lovesTitle`: it stands on the title's plate. */
  HelpButton: Place & { zOrder: number; lovesTitle?: boolean };
  BottomButton: Size;
  CloseButton?: PositionSpec;
  Footer: Place & { margin: number };
  /** The gap between the window and the bars of the scene. */
  borderNodePadding: number;
  windowShowUpAnimation: { name: string; force: boolean } | false;
  closeAnimation: { duration: number };
  /** The ornaments, each switched on with true. */
  decors?: Record<string, boolean>;
}

const table = (): WindowStyles => ({
  shadow: true,
  margin: 30,
  padding: { x: 85, top: 160, bottom: 50 },
  minWidth: 240,
  minHeight: 200,
  Background: {
    image: frame('windows', 'window_bg_png'),
    scale9: Scale9Rect.TwoPixelXY,
    padding: { x: 15, y: 70 },
  },
  HelpButton: { zOrder: 1, x: { align: 'left', dx: 70 }, y: { align: 'top', dy: -45 } },
  BottomButton: { width: 200, height: 90 },
  Footer: { x: { align: 'center' }, y: { align: 'bottom', dy: 60 }, margin: 20 },
  borderNodePadding: 20,
  windowShowUpAnimation: { name: 'default', force: false },
  closeAnimation: { duration: 200 },
});

/** A kind of title plate. */
export interface TitleLook {
  background?: { image: string; height: number; minWidth: number };
  /** The room that a title leaves free on both sides of the window. */
  windowOffsetX?: number;
  /** The room that it has on the narrowest window and phone. */
  leastRoom: number;
  padding: { x: number };
  textPosition: Place;
  position: Place;
  /** Where the screen is narrow. */
  mobilePosition?: Place;
  helpButton?: Place & { padding: { x: number } };
}

const titles = () => ({
  Types: {
    /** On the upper edge of a window with a background. */
    default: {
      background: { image: frame('windows', 'window_title_bg_png'), height: 147, minWidth: 350 },
      windowOffsetX: 190,
      leastRoom: 310,
      padding: { x: 60 },
      textPosition: { x: { align: 'center' }, y: { align: 'center', dy: 12 } },
      position: { x: { align: 'center' }, y: { align: 'top', anchor: 'center', dy: -2 } },
      helpButton: { x: { align: 'left', dx: 20 }, y: { align: 'center', dy: 3 }, padding: { x: 30 } },
    } as TitleLook,
    /** At the top of the screen. */
    alternative: {
      background: { image: frame('windows', 'window_title_bg_secondary_png'), height: 122, minWidth: 600 },
      leastRoom: 440,
      padding: { x: 195 },
      textPosition: { x: { align: 'center' }, y: { align: 'center', dy: 8 } },
      position: { x: { align: 'center' }, y: { align: 'top', dy: -165 } },
    } as TitleLook,
  },
});

const persons = () => ({
  position: {
    left: { x: { align: 'left', dx: 50 }, y: { align: 'bottom' } } as Place,
    right: { x: { align: 'right', dx: -50 }, y: { align: 'bottom' } } as Place,
  },
});

const tables = () => ({
  NoConnectionWindow: {
    margin: 30,
    animation: { width: 400, height: 400 },
    text: { width: 480 },
    button: { width: 200, height: 100 },
  },
  /** The ornaments by name; the theme brings them. */
  Decorators: {} as Record<string, DecoratorRecord>,
});

type Tables = ReturnType<typeof tables>;
declare module '../../../boot/base/styles.ts' {
  interface Styles extends Tables {
    Window: WindowStyles;
    WindowTitle: ReturnType<typeof titles>;
    WindowPersons: ReturnType<typeof persons>;
  }
}
declare module '../../../boot/base/fonts.ts' {
  interface Fonts {
    WINDOW_TITLE_TEXT: FontStyle;
    /** "Tap to continue". */
    CLOSE_TEXT: FontStyle;
  }
}

export function installWindowStyles(): void {
  const { FONTS, COLORS, DECORATORS } = styles;
  Object.assign(styles, tables());
  styles.Window = table();
  styles.WindowTitle = titles();
  styles.WindowPersons = persons();
  overrideFonts(FONTS, {
    WINDOW_TITLE_TEXT: { size: 70, color: COLORS.COLOR_BROWN },
    CLOSE_TEXT: {
      size: 46,
      color: COLORS.LIGHT_TEXT_COLOR,
      stroke: DECORATORS.LIGHT_TEXT_STROKE,
      shadow: DECORATORS.LIGHT_TEXT_SHADOW,
    },
  });
}
