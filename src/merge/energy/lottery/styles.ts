import type { FontStyle } from '../../../boot/base/fonts.ts';
import { overrideFonts } from '../../../boot/base/overriding.ts';
import { styles } from '../../../boot/base/styles.ts';
import { Color } from '../../../engine/Color.ts';
import type { Place } from '../../../engine/position.ts';

const middle = (dx: number, dy: number): Place => ({
  x: { align: 'center', dx },
  y: { align: 'center', dy },
});
const atSide = (align: 'left' | 'right', dx: number): Place => ({
  x: { align, dx },
  y: { align: 'center', dy: -80 },
});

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
  note: { ...middle(450, -323), vertical: middle(180, -620), width: 275, height: 120, rotation: 16 },
};

declare module '../../../boot/base/styles.ts' {
  interface Styles {
    WheelLotteryWindow: typeof wheelWindow;
  }
}
declare module '../../../boot/base/fonts.ts' {
  interface Fonts {
    ENERGY_LOTTERY_NOTE_TEXT: FontStyle;
    ENERGY_LOTTERY_VALUE_TEXT: FontStyle;
  }
}

export function installEnergyLotteryStyles(): void {
  styles.WheelLotteryWindow = wheelWindow;
  const stroke = { color: new Color(95, 29, 17), size: 1 };
  const shadow = { color: new Color(11, 13, 37, 128), direction: { width: 0, height: -3 }, blur: 4 };
  overrideFonts(styles.FONTS, {
    ENERGY_LOTTERY_NOTE_TEXT: { size: 34, color: new Color(255, 239, 57), stroke, shadow },
    ENERGY_LOTTERY_VALUE_TEXT: { size: 54, color: styles.COLORS.WHITE, stroke },
  });
}
