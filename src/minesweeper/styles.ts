/*
 * Builds the mine's style tables and puts them into the shared `styles` object. They come from a
 * function, so no table is made until `installLate` runs its callback. The return type of that
 * same function extends the `Styles` interface, which keeps types and values in step.
 */
import { COLORS } from '../boot/base/colors.ts';
import { FONTS, type FontStyle } from '../boot/base/fonts.ts';
import { installLate } from '../boot/base/scaling.ts';
import { styles } from '../boot/base/styles.ts';
import { Color } from '../engine/Color.ts';

/**
 * The spread makes a new object, so the shared `WHITE_TEXT` keeps its own size.
 */
const label = (size: number): FontStyle => ({ ...FONTS.WHITE_TEXT, size });

const tables = () => ({
  MineGameScene: {
    /** Below the middle. */
    node: { dy: -67 },
    progress: { width: 960, bottom: 46 },
    guideButton: { x: 70, y: -70 },
    fonts: { progress: label(36) },
  },
  MineSweeperNode: {
    cell: 123,
    /** Above the field. */
    scores: { above: 95, margin: 50 },
    person: { x: -150, y: 40 },
    bucket: { width: 250, height: 300 },
    /** Of the counts of bombs from 1 on. */
    colors: [
      new Color(62, 113, 235),
      new Color(56, 215, 66),
      new Color(219, 81, 46),
      new Color(222, 207, 42),
      new Color(189, 67, 204),
      new Color(79, 178, 183),
      new Color(218, 57, 84),
      new Color(100, 49, 221),
    ],
    fonts: { count: label(70), title: label(40), amount: label(44), leave: label(48) },
  },
  MineContinueWindow: {
    margin: 20,
    text: { width: 560 },
    columns: { margin: 40 },
    button: { width: 250, height: 96 },
    font: { size: 34, color: COLORS.COLOR_BROWN } as FontStyle,
  },
  MineVictoryWindow: { treasure: { width: 700, height: 500 } },
});
type Tables = ReturnType<typeof tables>;
declare module '../boot/base/styles.ts' {
  // Types only: `styles.MineVictoryWindow` compiles anywhere, but has a value only once the tables
  // are merged.
  interface Styles extends Tables {}
}

/** Only games whose units have a mine need them. */
export function installMineStyles(): void {
  // Top-level entries of the same name are replaced whole, not merged field by field.
  installLate(() => void Object.assign(styles, tables()));
}
