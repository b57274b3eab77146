import { styles } from '../boot/base/styles.ts';
import { frame } from '../boot/resources/links.ts';
import type { Skin } from './SkinSlots.ts';

const switched = (isOn: boolean, names: string[]): Record<string, boolean> =>
  Object.fromEntries(names.map((name) => [name, isOn]));

/** Garlands hang where the lianas grow for the rest of the year. */
const garlands = {
  ...switched(true, [
    'xmas_window_title_right',
    'xmas_window_title_left',
    'xmas_window_alternative_title_right',
    'xmas_window_alternative_title_left',
    'xmas_window_right_top',
    'xmas_window_right_bottom',
    'xmas_window_left_bottom',
    'xmas_window_left_top',
  ]),
  ...switched(false, [
    'decor_title_right',
    'decor_title_left',
    'window_liana_top_left',
    'window_liana_top_right',
    'window_liana_left',
    'window_liana_right',
    'window_liana_bottom_left',
    'window_liana_bottom_right',
  ]),
};

/** The season's windows and bars, on every board. */
export const christmas = {
  slots: {
    // A window may do without some, where they would cover what matters.
    windowDecors: ({ decors = {} }) => ({
      ...decors,
      ...garlands,
      ...switched(
        false,
        Object.keys(decors).filter((name) => !decors[name]),
      ),
    }),
    menuBarItem: () => styles.SceneDecors.xmas_menubar,
    menuBarLevelItem: () => styles.SceneDecors.xmas_menubar_level,
    sidebarBg: () => frame('sidebar', 'xmas_sidebar_bg'),
    sidebarIcon: () => styles.SceneDecors.xmas_sidebar,
    toolbarDecors: () => styles.SceneDecors.xmas_toolbar,
    sceneControlButton: () => styles.SceneDecors.xmas_control_buttons,
  },
} satisfies Skin;
