/*
 * Keeps the layout and the fonts of the two lottery windows, the wheel and the wall of boxes. The
 * tables are plain constants that do nothing until the install function puts them into the shared
 * styles and passes the fonts on as overrides. The module declarations tell the compiler about the
 * new entries as if they were there from the start, so installing has to come before any window
 * reads them.
 */
import type { FontStyle } from '../../../boot/base/fonts.ts';
import { overrideFonts } from '../../../boot/base/overriding.ts';
import { styles } from '../../../boot/base/styles.ts';
import { Color } from '../../../engine/Color.ts';
import type { Place } from '../../../engine/position.ts';
import { middle } from '../../../framework/ui/kit/places.ts';

/**
 * Both curtains hang at the same height and differ only in side and offset. Opposite signs, such
 * as -85 on the left and 85 on the right, make them mirror images.
 */
const atSide = (align: 'left' | 'right', dx: number): Place => ({
  x: { align, dx },
  y: { align: 'center', dy: -80 },
});

/**
 * The balloons and the table share this one object, so a change made to it through either name
 * moves both.
 */
const stage: Place = { ...middle(0, 85), vertical: middle(0, 90) };

const wheelWindow = {
  width: 800,
  height: 870,
  /** Where the screen is narrow. */
  narrow: { width: 690, height: 740 },
  leftCurtain: { ...atSide('left', -85), vertical: atSide('left', -260) },
  rightCurtain: { ...atSide('right', 85), vertical: atSide('right', 260) },
  // The stage, and what stands on it.
  balloons: stage,
  table: stage,
  wheel: { ...middle(0, 0), valueRadius: 220 },
  axis: middle(0, 0),
  arrow: middle(0, 280),
  reward: middle(0, 115),
  button: { ...middle(0, -440), width: 240, height: 108 },
  note: { ...middle(500, -323), vertical: middle(180, -630), width: 275, height: 130, rotation: 16 },
};

const boxesWindow = {
  width: 1200,
  height: 1000,
  /** Little more than the wall of boxes. */
  narrow: { width: 1020, height: 1000 },
  animation: middle(0, 0),
  field: { ...middle(0, -70), columns: 3, margin: { x: 50, y: 50 } },
  box: { width: 150, height: 150, amount: middle(0, -17) },
  title: { ...middle(0, 372), width: 600, height: 90 },
  description: { ...middle(0, 286), width: 720, height: 60 },
  axe: { x: { align: 'right', dx: -40 }, y: { align: 'bottom', dy: 120 } } as Place,
};

/**
 * The types are taken from the tables themselves, so a field added there is known to readers of
 * the styles without a change here.
 */
declare module '../../../boot/base/styles.ts' {
  interface Styles {
    EnergyLotteryWindow: typeof boxesWindow;
    WheelLotteryWindow: typeof wheelWindow;
  }
}
declare module '../../../boot/base/fonts.ts' {
  interface Fonts {
    ENERGY_LOTTERY_TITLE_TEXT: FontStyle;
    ENERGY_LOTTERY_DESCRIPTION_TEXT: FontStyle;
    ENERGY_LOTTERY_NOTE_TEXT: FontStyle;
    ENERGY_LOTTERY_VALUE_TEXT: FontStyle;
  }
}

/**
 * White is read from the shared colours during this call, so those must be set up before it.
 */
export function installEnergyLotteryStyles(): void {
  styles.WheelLotteryWindow = wheelWindow;
  styles.EnergyLotteryWindow = boxesWindow;
  // One stroke object serves all four fonts and one shadow object three of them; the value text
  // goes without a shadow.
  const stroke = { color: new Color(95, 29, 17), size: 1 };
  const shadow = { color: new Color(11, 13, 37, 128), direction: { width: 0, height: -3 }, blur: 4 };
  overrideFonts(styles.FONTS, {
    ENERGY_LOTTERY_TITLE_TEXT: { size: 78, color: new Color(255, 201, 39), stroke, shadow },
    ENERGY_LOTTERY_DESCRIPTION_TEXT: { size: 44, color: new Color(255, 220, 132), stroke, shadow },
    ENERGY_LOTTERY_NOTE_TEXT: { size: 34, color: new Color(255, 239, 57), stroke, shadow },
    ENERGY_LOTTERY_VALUE_TEXT: { size: 54, color: styles.COLORS.WHITE, stroke },
  });
}
