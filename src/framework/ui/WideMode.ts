import type { FontStyle } from '../../boot/base/fonts.ts';
import { type Override, overrideStyles } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { system } from '../../boot/native/system.ts';
import { director } from '../../engine/Director.ts';
import { engineHooks } from '../../engine/hooks.ts';
import { mirvane } from '../../mirvane.ts';

const VERTICAL = 0;
const SQUARE = 1;
const HORIZONTAL = 2;
export type WideModeValue = typeof VERTICAL | typeof SQUARE | typeof HORIZONTAL;

/** Texts are smaller where the window is narrow. */
const fontScales = [0.625, 0.85, 1] as const;
const PHONE_SCALE = 1.3;
/** Of the page, across. */
const TABLET_HEIGHT = 600;

/** How wide the window is. Style values given as lists are read by this. */
export class WideMode {
  static readonly VERTICAL = VERTICAL;
  static readonly SQUARE = SQUARE;
  static readonly HORIZONTAL = HORIZONTAL;

  mode: WideModeValue = VERTICAL;

  constructor() {
    this.refresh();
  }

  refresh(): void {
    const { width } = director.size;
    const { SQUARE_MODE_WIDTH, HORIZONTAL_MODE_WIDTH, SCENE_HORIZONTAL_WIDTH } = styles;
    const isHorizontal = HORIZONTAL_MODE_WIDTH
      ? width > HORIZONTAL_MODE_WIDTH
      : SCENE_HORIZONTAL_WIDTH !== undefined && width === SCENE_HORIZONTAL_WIDTH;
    this.mode = isHorizontal ? HORIZONTAL : width > SQUARE_MODE_WIDTH ? SQUARE : VERTICAL;
  }

  /** There everything is small, and whatever can should use the room at its sides. */
  isPhoneAcross(): boolean {
    return this.mode === HORIZONTAL && system.isMobile && !(globalThis.innerHeight >= TABLET_HEIGHT);
  }

  /** A style table, and laid over it what it wants of an upright phone. */
  read<T extends { vertical?: object }>(table: T): T {
    const { vertical } = table;
    return vertical && this.mode === VERTICAL
      ? overrideStyles<T>(table, vertical as Override<T>, true)
      : table;
  }

  resizeFont({ name, color, stroke, size }: FontStyle): FontStyle {
    const scale = fontScales[this.mode] * (this.isPhoneAcross() ? PHONE_SCALE : 1);
    return { name, color, stroke, size: size * scale };
  }
}

engineHooks.wideMode = () => mirvane.wideMode?.mode ?? VERTICAL;
