import type { FontStyle } from '../../../boot/base/fonts.ts';
import { overrideFonts } from '../../../boot/base/overriding.ts';
import { styles } from '../../../boot/base/styles.ts';
import type { Size } from '../../../engine/geometry.ts';
import type { PositionSpec } from '../../../engine/position.ts';
import { atBottom, atTop, bottom, centerY, left, middle, place, right, top } from '../kit/places.ts';
import type { ScaledProgressBar } from '../ScaledProgressBar.ts';
import type { TicketPlace } from './LotteryIcon.ts';
import type { SkinChoice } from './Spine.ts';
import type { TooltipArrow, TooltipLocation } from './Tooltip.ts';

const besides = atTop(-75, 50);

const tables = () => ({
  /** Clocks show hours from so many milliseconds on. */
  CountDownView: { textOffsetX: -2, hoursFrom: 0 },
  /** The tickets of a lottery, and what is said of it at the foot of a window. */
  Lottery: atBottom(0, 5),
  LotteryIcon: {
    bottom: atBottom(0, -70),
    top: atTop(0, 55),
    icon: { ...atBottom(0, -20), scale: 0.7 },
    small_tile: { ...atBottom(0, -42), scale: 0.6 },
    icon_top: atTop(0, 0),
    subscription: place(right(45), top(40)),
    bottom_right: place(right(30), bottom(-70)),
  } satisfies Record<string, TicketPlace>,
  /** On days of sale the network's own tickets hang elsewhere. */
  VkLotteryIcon: {
    icon: atBottom(-65, -40),
    subscription: place(left(-10), bottom(-40)),
  } as Readonly<Partial<Record<string, TicketPlace>>>,
  NotificationView: {
    zOrder: 22,
    /** How far the panel's middle hangs below the scene's upper edge. */
    offsetY: 10,
    text: { height: 100 },
    image: { margin: 20, width: 200, height: 100, maxScale: 1.5 },
    minWidth: 300,
    minHeight: 200,
    maxWidth: 750,
    padding: { x: 30, y: 40 },
    progress: {
      margin: 10,
      width: 350,
      height: 30,
      type: 'green' as keyof typeof ScaledProgressBar.Types,
      /** The flash of a bar that is full. */
      animation: middle(0, -2) as PositionSpec,
    },
  },
  /** Which skin every new skeleton of a json takes, by a key of whoever says so. */
  SpineSkins: {} as Record<string, SkinChoice>,
  TileBadge: {
    text: { width: 96, ...middle(2, 7), rotation: 12 },
    rotation: 0,
    tooltip: {
      position: { ...besides, rewards: besides } as TooltipLocation,
      size: { width: 500, height: 100 },
    },
    clanGift: middle(-10, 10),
  },
  Timer: {
    width: 300,
    height: 60,
    margin: -40,
    /** The time within the background. */
    timer: middle(16, 0) as PositionSpec,
    padding: { x: 36 },
  },
});

const tooltip = () => ({
  content: { padding: 40, offset: { y: -4 } },
  /** From the edge of the window. */
  bgPadding: 10,
  rewards: { extraWidth: 0, extraHeight: 110, margin: 10, iconDimensions: { width: 60, height: 60 } },
  SIZE: {
    short: { width: 360, height: 100 } as Size,
    medium: { width: 480, height: 100 } as Size,
    long: { width: 600, height: 100 } as Size,
    /** For two lines. */
    lines: { width: 480, height: 150 } as Size,
  },
  LOCATION: {
    above: { ...atTop(0, 60), rewards: atTop(0, 120) } as TooltipLocation,
    aboveLines: { ...atTop(0, 85), rewards: atTop(0, 145) } as TooltipLocation,
    below: { ...atBottom(0, -72), rewards: atBottom(0, -142) } as TooltipLocation,
  },
  ARROW: {
    top: { ...atTop(0, 18), rotation: 180 } as TooltipArrow,
    bottom: { ...atBottom(0, -16), rotation: 0 } as TooltipArrow,
    left: { ...place(left(-22), centerY()), rotation: 90 } as TooltipArrow,
    right: { ...place(right(22), centerY()), rotation: -90 } as TooltipArrow,
  },
});

type Tables = ReturnType<typeof tables>;
declare module '../../../boot/base/styles.ts' {
  interface Styles extends Tables {}
  interface UIStyles {
    Tooltip: ReturnType<typeof tooltip>;
  }
}
declare module '../../../boot/base/fonts.ts' {
  interface Fonts {
    NOTIFICATION_PROGRESS_FONT: FontStyle;
    TILE_SHOP_BADGE_TEXT: FontStyle;
    TILE_SHOP_BADGE_BIG: FontStyle;
    TIMER_TEXT: FontStyle;
  }
}

export function installViewStyles(): void {
  const { FONTS, COLORS } = styles;
  Object.assign(styles, tables());
  styles.UI.Tooltip = tooltip();
  const stroke = { color: COLORS.DARK_TEXT_COLOR, size: 2 };
  overrideFonts(FONTS, {
    NOTIFICATION_PROGRESS_FONT: { name: 'default', size: 26 },
    TILE_SHOP_BADGE_TEXT: { size: 25, color: COLORS.WHITE, stroke },
    TILE_SHOP_BADGE_BIG: { size: 50, color: COLORS.WHITE, stroke },
    TIMER_TEXT: { size: 40, color: COLORS.COLOR_BROWN, name: 'nostroke' },
  });
}
