import { styles } from '../boot/base/styles.ts';
import { frame } from '../boot/resources/links.ts';
import { hasFrame } from '../boot/resources/resolve.ts';
import { christmas } from './christmas.ts';
import type { Skin } from './SkinSlots.ts';

/** The look where no season and no board has its own. */
const defaultSkin: Skin = {
  slots: {
    windowDecors: ({ decors }) => decors,
    windowBg: ({ image }) => image,
    windowTitle: ({ image }) => image,
    spine: ({ json }) => json,
    localization: () => ({}),
    missionWindowTitleFont: () => styles.FONTS.WINDOW_TITLE_TEXT,
    wardrobeWindowBanner: () => frame('wardrobe_window', 'window_bg'),
    toolbarDecors: () => [],
    water: () => frame('tiles', 'water'),
    fog: () => ({}),
    highlightAnchor: () => ({ x: 0.5, y: 0.5 }),
    boardPull: () => 0.2,
    unitIcon: (code) => {
      const icon = `small_icon_castle_${code}`;
      return hasFrame('unit_icons', icon) ? frame('unit_icons', icon) : undefined;
    },
  },
};

/** Skins by name. Those of the boards follow with the first journey. */
export const SKINS: Record<string, Skin> = { default: defaultSkin, xmas: christmas };
