import type { Override } from '../../boot/base/overriding.ts';
import type { Styles } from '../../boot/base/styles.ts';
import { ONE_HOUR } from '../../engine/util/intervals.ts';
import { left, top } from '../../framework/ui/kit/places.ts';

/** Changes of style tables by the names of their classes. */
export type Changes = { [Name in keyof Styles]?: Override<Styles[Name]> };

/** The theme's numbers for views that have tables of their own. */
export const tables = (): Changes => ({
  Tabs: {
    buttons: { width: 135, height: 240 },
    attention: { x: left(-20), y: top(-15) },
    margin: 6,
  },
  NotificationView: { progress: { type: 'blue' }, padding: { x: 50, y: 50 } },
  Timer: { width: 230, height: 44 },
  CountDownView: { textOffsetX: -6, hoursFrom: ONE_HOUR },
});
