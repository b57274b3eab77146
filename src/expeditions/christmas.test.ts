/*
 * Checks which window ornaments the skins' windowDecors slot leaves on: the lianas by default, the
 * garlands once the seasonal skin or the snow board's own skin is active.
 */
import { expect, it } from 'vitest';
import { useServices } from '../../test/services.ts';
import { mirvane } from '../mirvane.ts';
import { boardSkins } from './boardSkins.ts';
import { SKINS } from './skins.ts';
import { WINDOW_DECORS } from './theme/ornaments.ts';

it('hangs garlands in place of lianas, in the season everywhere and in the snow always', () => {
  useServices();
  const { skins } = mirvane;
  const ornaments = () => {
    const shown = skins.getSlot('windowDecors', { decors: WINDOW_DECORS })!;
    return ['window_notch_top', 'window_liana_left', 'xmas_window_left_top'].filter((name) => shown[name]);
  };
  expect(ornaments()).toEqual(['window_notch_top', 'window_liana_left']);
  const { dragonia_expedition: journey, xmas_expedition: snow } = boardSkins;
  // In the second case the journey's skin stands before the seasonal one, and the garlands must
  // still show.
  for (const active of [[SKINS.xmas!], [journey, SKINS.xmas!], [snow]]) {
    skins.active = active;
    expect(ornaments()).toEqual(['window_notch_top', 'xmas_window_left_top']);
  }
});
