import type { Styles } from '../../boot/base/styles.ts';
import { centerY, left, right, top } from '../../framework/ui/kit/places.ts';

/**
 * What the theme wants of views that nobody has built yet, by the names of their classes. Nothing reads it: whoever
 * builds such a view moves its entry into the view's own table, where these numbers win over others. From then on
 * the types refuse the entry here.
 */
export const waiting = {
  ExtraWindow: {
    Window: { padding: { left: 30, top: 30, right: 30, bottom: 80 } },
    closeButton: { x: right(20), y: top(20) },
    helpButton: { x: left(63), y: top(-75) },
  },

  // Games of other types of the framework.
  BackgroundsWindow: { padding: { bottom: -24 } },
  ProgressView: { iconBg: { padding: { x: 16, y: 17 } }, finger: { y: -10 } },
  StarsProgressBar: { height: 80 },
  ComboBarView: {
    goal: { offset: { x: -38, y: 55 } },
    position: [-124, -134, -164].map((dy) => ({ x: right(-20), y: top(dy) })),
    row: { x: left(42), y: centerY(7) },
    slot: { offset: 52 },
  },
} satisfies Record<string, object> & { [Name in keyof Styles]?: never };
