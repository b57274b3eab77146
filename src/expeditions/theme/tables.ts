import type { Override } from '../../boot/base/overriding.ts';
import type { Styles } from '../../boot/base/styles.ts';
import { ONE_HOUR } from '../../engine/util/intervals.ts';
import { bottom, centerX, centerY, left, right, top } from '../../framework/ui/kit/places.ts';
import { WINDOW_DECORS } from './ornaments.ts';

/** Changes of style tables by the names of their classes. */
export type Changes = { [Name in keyof Styles]?: Override<Styles[Name]> };

/** The theme's numbers for views that have tables of their own. */
export const tables = (): Changes => ({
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
  Tabs: {
    buttons: { width: 135, height: 240 },
    attention: { x: left(-20), y: top(-15) },
    margin: 6,
  },
  NotificationView: { progress: { type: 'blue' }, padding: { x: 50, y: 50 } },
  Timer: { width: 230, height: 44 },
  CountDownView: { textOffsetX: -6, hoursFrom: ONE_HOUR },
});
