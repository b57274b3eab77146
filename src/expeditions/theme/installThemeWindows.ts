/*
 * Places the parts of the framework's windows and names the ornaments they ask for. The numbers
 * are laid over tables that views have already put into styles; overrideTables throws for one that
 * is missing, so those views have to be installed first.
 */
import { bottom, centerX, centerY, left, right, top } from '../../framework/ui/kit/places.ts';
import { overrideTables } from './installTheme.ts';
import { installOrnaments, WINDOW_DECORS } from './ornaments.ts';
import type { Changes } from './tables.ts';

/**
 * A window's decors are only names switched on or off; the drawings behind them come from
 * installOrnaments.
 */
const tables = (): Changes => ({
  CloseButton: { x: right(20), y: top(20) },
  Window: {
    padding: { top: 100, bottom: 70 },
    decors: WINDOW_DECORS,
    Background: { padding: { x: 60, y: 50 }, vertical: { padding: { x: 22 } } },
    vertical: { padding: { x: 50 } },
    HelpButton: { x: left(35), y: top(-45), lovesTitle: true },
  },
  WindowTitle: {
    Types: {
      default: {
        background: { height: 121 },
        padding: { x: 80 },
        textPosition: { y: centerY(2) },
        position: { y: { align: 'top', anchor: 'center', dy: 14 } },
        helpButton: { x: left(60), y: centerY(-2), padding: { x: 30 } },
      },
      alternative: {
        padding: { x: 130 },
        textPosition: { y: centerY(8) },
        // Below the clock of the energy.
        mobilePosition: { x: centerX(), y: top(-176) },
      },
    },
  },
  BandButton: {
    width: 100,
    height: 176,
    position: { y: top(20) },
    /** Beside the counters of gold and coins. */
    mobileSize: { width: 80, height: 176 },
    mobilePosition: { x: right(-2), y: top(20) },
    icon: { x: centerX(), y: bottom(36) },
  },
});

/** The look of this game's windows. */
export function installThemeWindows(): void {
  // The ornaments go in first, so the names in WINDOW_DECORS have their records before the Window
  // table refers to them.
  installOrnaments();
  overrideTables(tables());
}
