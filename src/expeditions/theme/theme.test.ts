/*
 * Checks the theme on three points: changes of unknown tables are refused, font changes reach the
 * existing font objects, and opened windows carry the expected decorations. Each test gets fresh
 * services, while FONTS and the style tables are shared by the whole module, so a test that adds
 * to them has to clear up after itself.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import '../../../test/styles.ts';
import { useServices } from '../../../test/services.ts';
import { makeStage } from '../../../test/stage.ts';
import { FONTS, type FontStyle } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { Environment } from '../../boot/Environment.ts';
import { GameModes } from '../../boot/platform/GameModes.ts';
import { BundleLoader } from '../../boot/resources/BundleLoader.ts';
import { useManifest } from '../../boot/resources/bundles.ts';
import type { BuildConfig } from '../../boot/resources/formats.ts';
import { Node } from '../../engine/Node.ts';
import type { Audio } from '../../framework/core/Audio.ts';
import { Metha } from '../../framework/core/Metha.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { Window, type WindowOptions } from '../../framework/ui/windows/Window.ts';
import { Windows } from '../../framework/ui/windows/Windows.ts';
import { mirvane } from '../../mirvane.ts';
import { changeFonts } from './fonts.ts';
import { overrideTables } from './installTheme.ts';
import type { Changes } from './tables.ts';

beforeEach(() => {
  useManifest({}, { resolutions: {} } as BuildConfig);
  useServices('ravave', {
    bundleLoader: new BundleLoader(),
    gameModes: new GameModes(),
    environment: new Environment(),
    meta: new Metha(),
    wideMode: new WideMode(),
    windows: new Windows(),
    audio: { playSound() {} } as unknown as Audio,
  });
});

afterEach(() => void makeStage());

it('refuses a change of a table that no view has', () => {
  // The cast lets a name through that the Changes type would refuse, so the check at run time is
  // what is tested.
  expect(() => overrideTables({ NobodysView: { width: 1 } } as Changes)).toThrow('NobodysView');
});

it('changes fonts in place; a change without an outline takes it away', () => {
  const fonts = FONTS as unknown as Record<string, FontStyle | undefined>;
  const { WHITE_STROKE } = styles.DECORATORS;
  const font: FontStyle = { size: 86, name: 'default', stroke: WHITE_STROKE };
  fonts.TEST_TEXT = font;
  // The change names a size but no stroke: 86 becomes 66, the name stays, and the stroke goes. The
  // second change has no font to work on and must not create one.
  changeFonts({ TEST_TEXT: { size: 66 }, UNKNOWN_TEXT: { color: styles.COLORS.GREEN } });
  // Looks at the object made above, not at FONTS, so a replaced entry would fail here.
  expect(font).toEqual({ size: 66, name: 'default' });
  expect(fonts.UNKNOWN_TEXT).toBeUndefined();
  // FONTS outlives the test, so the entry has to go.
  delete fonts.TEST_TEXT;
});

/**
 * Ten names in all, each with the prefix window_; the two title decorations carry no such prefix.
 */
const frame = ['notch_top', 'notch_bottom', 'notch_left', 'notch_right']
  .concat('liana_top_left', 'liana_top_right', 'liana_left', 'liana_right')
  .concat('liana_bottom_left', 'liana_bottom_right')
  .map((name) => `window_${name}`);
const title = ['decor_title_right', 'decor_title_left'];

it.each<[string, WindowOptions, string[]]>([
  ['a window with a title', { title: 'OK' }, [...title, ...frame]],
  ['a window without one', {}, frame],
  ['a window without a background', { title: 'OK', noBackground: true }, []],
])('dresses %s', (_name, options, expected) => {
  class Sample extends Window {
    protected override onWindowLoaded() {
      const content = new Node();
      content.setContentSize(700, 400);
      // The options of the case come last and join the fixed content of 700 by 400.
      super.onWindowLoaded({ content, ...options });
    }
  }
  makeStage();
  const { decors } = new Sample().open();
  const names = Object.keys(styles.Decorators);
  // Both lists are sorted, since only the set of decorations matters, not their order.
  expect(names.filter((name) => decors!.getDecorById(name)).sort()).toEqual([...expected].sort());
  // As many notches as the edge has room for.
  const notches = decors!.getDecorById('window_notch_top');
  // For the width of 700, 870 / 220 is about 3.95, rounded up to 4, less 1 gives 3 notches.
  // Without a background there is no such node, and both sides are undefined.
  expect(notches?.children.length).toBe(expected.length > 0 ? Math.ceil((700 + 170) / 220) - 1 : undefined);
  expect(mirvane.windows.isActive()).toBe(true);
});
