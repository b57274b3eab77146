/*
 * Describes the ornaments around windows and shop tiles: which picture or animation each one is,
 * where it sits and which windows it suits. Small builders make the records, windowDecorators
 * gathers them by name, and installOrnaments lays them over the shared Decorators table.
 * WINDOW_DECORS is drawn from the same names and holds just those that windows ask for by default.
 * The garlands are left out of it, so they need a skin to switch them on by name.
 */
import { overrideStyles } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { frame, json } from '../../boot/resources/links.ts';
import type { LayoutCoordinate } from '../../engine/position.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { bottom, centerX, left, right, top } from '../../framework/ui/kit/places.ts';
import { type DecoratorRecord, Decors } from '../../framework/ui/windows/Decors.ts';

/**
 * Flips a picture from left to right, so one drawing serves both sides of a window.
 */
const MIRRORED = { x: -1, y: 1 };

/** An ornament of the shop's tiles fits into a box. */
type TileDecorator = DecoratorRecord & { fitToBox?: { width: number; height: number; maxScale: number } };

const at = (x: LayoutCoordinate, y: LayoutCoordinate) => ({ x, y });

/**
 * What the caller adds is spread last and wins: the title ornaments pass a zOrder of -1, which
 * replaces the 0 given here.
 */
const image = (id: string, isMirrored: boolean, more: Partial<DecoratorRecord>): DecoratorRecord => ({
  type: Decors.TYPE_IMAGE,
  image: frame('windows', id),
  scale: isMirrored ? MIRRORED : 1,
  zOrder: 0,
  ...more,
});

const onFrame = (id: string, isMirrored: boolean, x: LayoutCoordinate, y: LayoutCoordinate) =>
  image(id, isMirrored, { x, y, lovesBackgroundAndForeground: true });

/**
 * One piece repeated along an edge: a row uses the horizontal drawing with a step of 220, a column
 * the vertical one with a step of 250.
 */
const notches = (isRow: boolean, x: LayoutCoordinate, y: LayoutCoordinate): DecoratorRecord => ({
  type: Decors.TYPE_REPEATABLE,
  image: frame('windows', isRow ? 'window_notch_horizontal' : 'window_notch_vertical'),
  direction: isRow ? HORIZONTAL : VERTICAL,
  step: isRow ? 220 : 250,
  ...at(x, y),
  lovesBackgroundAndForeground: true,
});

/**
 * The zOrder key is left out unless it is given. Of the three marquises only that of the lives has
 * one, 2; the box is 166 high for all, and only its width differs.
 */
const marquise = (id: string, width: number, dy: number, zOrder?: number): TileDecorator => ({
  type: Decors.TYPE_IMAGE,
  image: frame('tile_shop', id),
  fitToBox: { width, height: 166, maxScale: 2 },
  ...at(centerX(), top(dy)),
  ...(zOrder === undefined ? {} : { zOrder }),
});

/**
 * The default for the last argument holds only when nothing is passed. The title garlands pass
 * their own settings and so go without lovesBackgroundAndForeground, while the four at the
 * window's corners have it.
 */
const christmas = (
  skeleton: string,
  animation: string,
  place: { x: LayoutCoordinate; y: LayoutCoordinate },
  more: Partial<DecoratorRecord> = { lovesBackgroundAndForeground: true },
): DecoratorRecord => ({
  type: Decors.TYPE_ANIMATION,
  json: json('windows', skeleton),
  animation,
  ...place,
  ...more,
});

/**
 * The names are a contract. Those beginning with decor_title_, window_notch_ or window_liana_ get
 * into WINDOW_DECORS by that prefix, and the Christmas skin switches lianas and garlands by their
 * full names, so a renamed ornament has to be renamed there too. It runs once as the module loads,
 * for the names alone, and again at each installation.
 */
const windowDecorators = (): Record<string, TileDecorator> => ({
  decor_title_right: image('window_title_decor', true, {
    ...at(right(105), top(25)),
    zOrder: -1,
    lovesTitle: 'default',
  }),
  decor_title_left: image('window_title_decor', false, {
    ...at(left(-105), top(25)),
    zOrder: -1,
    lovesTitle: 'default',
  }),
  window_notch_top: notches(true, left(120), top(-24)),
  window_notch_bottom: notches(true, left(120), bottom(33)),
  window_notch_left: notches(false, left(23), top(-140)),
  window_notch_right: notches(false, right(-22), top(-140)),
  window_liana_top_left: onFrame('window_top_liana', false, left(), top(36)),
  window_liana_top_right: onFrame('window_top_liana', true, right(), top(36)),
  window_liana_left: onFrame('window_side_liana', false, left(-31), bottom(78)),
  window_liana_right: onFrame('window_side_liana', true, right(31), bottom(78)),
  window_liana_bottom_left: onFrame('window_bottom_liana', false, left(67), bottom(-25)),
  window_liana_bottom_right: onFrame('window_bottom_liana', true, right(-67), bottom(-25)),
  shop_marquise_coins: marquise('marquise_png', 450, 55),
  shop_marquise_prem: marquise('prem_marquise_png', 500, 57),
  shop_marquise_lives: marquise('marquise_png', 500, 55, 2),
  xmas_window_title_right: christmas('xmas_window_title', 'right', at(right(100), top(26)), {
    lovesTitle: 'default',
  }),
  xmas_window_title_left: christmas('xmas_window_title', 'left', at(left(-100), top(26)), {
    lovesTitle: 'default',
  }),
  xmas_window_alternative_title_right: christmas('xmas_window_title', 'right', at(right(55), top(17)), {
    zOrder: -1,
    lovesTitle: 'alternative',
  }),
  xmas_window_alternative_title_left: christmas('xmas_window_title', 'left', at(left(-55), top(18)), {
    zOrder: -1,
    lovesTitle: 'alternative',
  }),
  xmas_window_right_top: christmas('xmas_window', 'up_right', at(right(23), top(28))),
  xmas_window_right_bottom: christmas('xmas_window', 'down_right', at(right(21), bottom(-20))),
  xmas_window_left_bottom: christmas('xmas_window', 'down_left', at(left(-21), bottom(-20))),
  xmas_window_left_top: christmas('xmas_window', 'up_left', at(left(-20), top(28))),
});

/** The ornaments that every window asks for. */
export const WINDOW_DECORS: Record<string, boolean> = Object.fromEntries(
  Object.keys(windowDecorators())
    .filter((name) => /^(decor_title|window_notch|window_liana)_/.test(name))
    .map((name) => [name, true]),
);

/**
 * Has to run before a window looks up its ornaments, since WINDOW_DECORS holds names and no
 * records.
 */
export function installOrnaments(): void {
  overrideStyles(styles.Decorators, windowDecorators());
}
