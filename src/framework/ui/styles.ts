/*
 * Supplies the default looks of the general widgets and adds them to the shared styles at install
 * time. One table goes to the top level of the styles, the other under their UI part, and two tab
 * fonts are registered besides. The type declarations are derived from the same functions, so a
 * value added to a table is typed everywhere without a second edit.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts, overrideTemplates } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import type { PaddingSpec } from '../../engine/geometry.ts';
import type { Place, PositionSpec } from '../../engine/position.ts';
import type { ButtonImages, ButtonType } from './Button.ts';
import { HORIZONTAL } from './kit/constants.ts';

/**
 * A function, not a constant, so the values are built when the styles are installed and each call
 * gives fresh objects.
 */
const tables = () => ({
  Actor: { sfx: { delay: 0.7 } },
  AutoScrollText: {
    arrow: {
      width: 40,
      height: 40,
      place: { x: { align: 'right', dx: 0 }, y: { align: 'bottom', dy: -30 } } as PositionSpec,
    },
  },
  Path: { lineWidth: 17, image: frame('game', 'line_png') },
  RoundTabs: {
    position: { x: { align: 'center', dx: 0 }, y: { align: 'bottom', dy: 40 } } as Place,
    margin: 50,
  },
  Tabs: {
    margin: 0,
    direction: HORIZONTAL as number,
    attention: { x: 0, y: 0 } as Place,
    buttons: {
      width: 135,
      height: 240,
      margin: 5,
      padding: { x: 15, y: 10 } as PaddingSpec,
      disabled: { opacity: 127, colorIconOpacity: 127 },
    },
  },
  TextWithIcon: { margin: 0 },
});

/**
 * Turns three picture names into the images of one button type, all from the `buttons` bundle.
 * Colours may share a picture: green, blue, red and purple all use `button_disabled_png` when off.
 */
function buttonImages(normal: string, pressed: string, off: string): ButtonType {
  const [button_png, button_on_png, button_off_png] = [normal, pressed, off].map((name) =>
    frame('buttons', name),
  );
  // Three names go in and three frames come out in the same order, so the first is there; the
  // assertion only tells the compiler.
  return { button_png: button_png!, button_on_png, button_off_png };
}

const widgets = () => ({
  Avatar: { x: 8, top: 8, bottom: 8 },
  Button: {
    maxFontSize: 65,
    SKIP_RESOLUTION: { padding: { left: 0.3, right: 0.3, top: 0.05, bottom: 0.05 } },
    /** The height at which a text has the size of `BUTTON_TEXT`. */
    defaultSize: 90,
    tooltipSize: { width: 300, height: 80 },
    mark: { x: { align: 'right', dx: 15 }, y: { align: 'top', dy: 10 } } as PositionSpec,
    Images: overrideTemplates({} as ButtonImages, {
      button_green: buttonImages('button_png', 'button_on_png', 'button_disabled_png'),
      button_blue: buttonImages('blue_button_png', 'blue_button_on_png', 'button_disabled_png'),
      button_red: buttonImages('red_button', 'red_button_on', 'button_disabled_png'),
      button_purple: buttonImages('purple_button_png', 'purple_button_on_png', 'button_disabled_png'),
      small_button_blue: buttonImages('small_blue_button', 'small_blue_button_on', 'small_button_off'),
      small_button_green: buttonImages('small_button', 'small_button_on', 'small_button_off'),
      field_button_green: buttonImages('field_green_button', 'field_green_button_on', 'field_button_off'),
      field_button_blue: buttonImages('field_blue_button', 'field_blue_button_on', 'field_button_off'),
    }),
  },
  CheckBox: { margin: 10, label: { offsetY: 0 } } as {
    /**
     * The cast also admits a `padding` that the default leaves out.
     */
    margin: number;
    label: { offsetY: number };
    padding?: number;
  },
});

type Tables = ReturnType<typeof tables>;
type Widgets = ReturnType<typeof widgets>;
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
  interface UIStyles extends Widgets {}
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    TABS_TEXT_FONT: FontStyle;
    TABS_TEXT_FONT_DISABLED: FontStyle;
  }
}

/**
 * The colours, decorators, fonts and the UI part must exist in the styles before this runs, since
 * it reads and extends them.
 */
export function installKitStyles(): void {
  const { COLORS, DECORATORS, FONTS } = styles;
  Object.assign(styles, tables());
  // The copy is shallow: an entry already there under the same name, such as `Button`, is replaced
  // whole and not merged, so changes to it must come after this call.
  Object.assign(styles.UI, widgets());
  // Called once for each font, so that changing the size of one does not change the other; the
  // stroke and shadow objects are still shared.
  const font = () => ({
    size: 40,
    color: COLORS.WHITE,
    stroke: DECORATORS.LIGHT_TEXT_STROKE,
    shadow: DECORATORS.LIGHT_TEXT_SHADOW,
  });
  overrideFonts(FONTS, { TABS_TEXT_FONT: font(), TABS_TEXT_FONT_DISABLED: font() });
}
