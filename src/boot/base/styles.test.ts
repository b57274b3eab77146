/*
 * Checks how themes override shared colours, fonts and tables, and how lengths are scaled to the
 * resolution of the pictures. What matters throughout is which objects stay shared and which are
 * copied. The scaling tests also use state that the module keeps between calls, so each call of
 * `updateSizes` for a new run needs a table of its own.
 */
import { expect, it } from 'vitest';
import { Color } from '../../engine/Color.ts';
import { frame } from '../resources/links.ts';
import type { FontStyle } from './fonts.ts';
import { clone, extendStyles, overrideColors, overrideFonts, overrideStyles } from './overriding.ts';
import { increaseStylesByKoef, installLate, updateSizes } from './scaling.ts';

const white = () => new Color(255, 255, 255);

it('lets a theme change shared colours and fonts for all who refer to them', () => {
  const colors = { WHITE: white() };
  const fonts: Record<string, FontStyle> = overrideFonts(
    {},
    {
      TEXT: { size: 40, color: colors.WHITE, name: 'default', stroke: { color: colors.WHITE, size: 2 } },
    },
  );
  const table = { title: { font: fonts.TEXT } };
  overrideColors(colors, { WHITE: new Color(1, 2, 3, 4) });
  overrideFonts(fonts, { TEXT: { size: 30 } });
  // The table sees both changes because it still refers to the same font and colour. The stroke,
  // which the override does not name, is gone, while colour and name stay.
  expect(table.title.font).toEqual({ size: 30, color: new Color(1, 2, 3, 4), name: 'default' });
  expect(clone(table).title.font).toBe(fonts.TEXT);
});

it('merges records, and replaces lists, colours and fonts', () => {
  const font = overrideFonts<{ F: FontStyle }>({ F: { size: 1 } }, { F: { size: 1, name: 'x' } }).F;
  const table = { box: { width: 1, height: 2 }, list: [1, 2], color: white(), font };
  const copy = overrideStyles(table, { box: { width: 5 }, list: [3], font: { size: 9 } }, true);
  expect(copy).toEqual({ box: { width: 5, height: 2 }, list: [3], color: white(), font: { size: 9 } });
  expect(table.box.width).toBe(1);
  const own = extendStyles(table, { box: { width: 7 } });
  expect(own.box).toEqual({ width: 7, height: 2 });
  // `own` has been extended already, and a second base adds nothing to it.
  expect(extendStyles({ late: 1 }, own)).not.toHaveProperty('late');
});

it('scales every length once, to whole numbers, and leaves the rest', () => {
  const shared = { x: 10 };
  const table = {
    width: 100,
    scale: 1.2,
    padding: shared,
    again: shared,
    SKIP_RESOLUTION: { padding: { left: 0.3 } },
    margin: 3,
    dy: -1,
    sizes: [10, { width: 10 }],
    direction: 3,
    font: { size: 40, shadow: { direction: { width: 2, height: -2 } } },
    color: new Color(7, 7, 7),
    image: frame('buttons', 'button_png'),
  };
  const fonts = [{ name: 'default', bundle: 'digits', size: 41, folder: '', descent: 5 }];
  updateSizes(1.5, table, fonts);
  // The same table again is ignored, whatever the factor.
  updateSizes(3, table, fonts);
  // `shared` is reached twice but scaled once, to 15. Halves round upwards: 4.5 gives 5, and -1.5
  // gives -1. Bare numbers in a list stay, but records in it are entered.
  expect(table).toEqual({
    width: 150,
    scale: 1.2,
    padding: { x: 15 },
    again: { x: 15 },
    SKIP_RESOLUTION: { padding: { left: 0.3 } },
    margin: 5,
    dy: -1,
    sizes: [10, { width: 15 }],
    direction: 3,
    font: { size: 60, shadow: { direction: { width: 3, height: -3 } } },
    color: new Color(7, 7, 7),
    image: '@buttons#frame#button_png',
  });
  expect(fonts[0]).toMatchObject({ size: 62, originalSize: '41', descent: 8 });
  table.width = 77;
  const late = { width: 10 };
  // Lengths go back to what was written before the install, so the margin is scaled from 3 again
  // and not from 5. The 77 differs from the scaled 150, so it counts as set by the game and
  // returns afterwards.
  installLate(() => Object.assign(table, { late }));
  expect([table.width, table.margin, late.width]).toEqual([77, 5, 15]);
});

it('refuses a fraction that it would round', () => {
  // Even a factor of 1 refuses the fraction.
  expect(() => updateSizes(1, { Curtain: { steps: [{ fade: 0.3 }] } }, [])).toThrow(
    'Curtain.steps.0.fade is 0.3',
  );
});

it('enlarges a window without touching the shared fonts', () => {
  const fonts: { T: FontStyle } = overrideFonts({ T: { size: 40 } }, { T: { size: 40, name: 'nostroke' } });
  // The table itself is changed, but its font is replaced by an enlarged copy: 40 × 1.4 = 56.
  const table = increaseStylesByKoef({ width: 590, height: 460, zOrder: 3, font: fonts.T }, 1.4);
  expect(table).toEqual({ width: 826, height: 644, zOrder: 3, font: { size: 56, name: 'nostroke' } });
  expect(fonts.T.size).toBe(40);
});
