/*
 * Builds the explosion of three ruins: walls shake and collapse while seven clouds of dust swell
 * over them, linger and fade. blownUp() gives each drawing a still idle and a small and a big
 * boom, both from boom(). For the snowy one, hurry() then rewrites the finished rig with all its
 * times shortened.
 */
import type { Drawing } from '../../drawings/Drawing.ts';
import { ruins } from '../../drawings/units/shops.ts';
import { temple } from '../../drawings/units/undersea/visitors.ts';
import { pavilion } from '../../drawings/units/xmas/islanders.ts';
import { fadeOut, poses, visit } from '../moves.ts';
import { alive, unitSkeletons } from '../parts/unit.ts';
import { type Movement, type Moves, movement, type Rig } from '../rig.ts';

/** Seconds until the find lies there; then the dust settles. */
const FIND = 2.8;
const SETTLED = 3.4;
const CLOUDS = ['dust', 'dust2', 'dust3', 'dust4', 'dust5', 'dust6', 'dust7'];

/** Comes up with the blast and keeps rolling. */
const billow = (cloud: string, index: number, size: number): Moves => {
  // Clouds start 0.05 apart, from 0.35 to 0.65, and neighbours turn opposite ways. The last is
  // full grown at 1.05, which must stay before the shared key at 1.5.
  const start = 0.35 + index * 0.05;
  const turn = index % 2 ? 12 : -12;
  return [
    visit(cloud, start, SETTLED),
    poses(
      cloud,
      [start, { scale: 0.15 }, 'out'],
      [start + 0.4, { scale: size, turn }],
      [1.5, { scale: size * 0.94, turn: -turn }],
      [FIND, { scale: size * 1.04, turn }],
      [SETTLED, { scale: size * 1.2, turn: turn * 1.5 }],
    ),
    fadeOut(cloud, { at: FIND, length: SETTLED - FIND }),
  ];
};

const boom = (size: number, ...more: Moves[]): Movement =>
  movement(
    SETTLED,
    poses(
      'walls',
      [0, {}],
      [0.1, { x: -4, turn: -1.5 }],
      [0.2, { x: 4, turn: 1.5 }],
      [0.3, { x: -5, turn: -2 }],
      [0.4, { x: 3, turn: 1 }, 'in'],
      [0.9, { scaleX: 1.1, scaleY: 0.1 }],
      [1, { scale: 0 }],
    ),
    fadeOut('shade', { at: 0.6, length: 0.4 }),
    CLOUDS.map((cloud, index) => billow(cloud, index, size)),
    more,
  );

/**
 * Only the big boom uses the flash, so a drawing needs that part besides walls, shade and the dust
 * clouds.
 */
const blownUp = (drawing: Drawing) =>
  alive(drawing, {
    idle: movement(1),
    boom_small: boom(1),
    boom_big: boom(
      1.35,
      visit('flash', 0.25, 0.9),
      poses(
        'flash',
        [0.25, { scale: 0.2 }, 'out'],
        [0.5, { scale: 1.2, turn: 15 }],
        [0.9, { scale: 1.5, turn: 30, opacity: 0 }],
      ),
    ),
  });

/** The same in less time. */
const hurried = ({ duration, moves }: Movement, times: number): Movement => {
  // Moves may be nested lists or functions of the duration. A function is called with the original
  // duration and its result shortened afterwards; giving it the shorter duration would shorten its
  // times twice.
  const hurry = (move: Moves): Moves => {
    if (Array.isArray(move)) return move.map(hurry);
    if (typeof move === 'function') return hurry(move(duration));
    return 'keys' in move
      ? { ...move, keys: move.keys.map(([time, ...rest]) => [time / times, ...rest] as const) }
      : { ...move, pictures: move.pictures.map(([time, picture]) => [time / times, picture] as const) };
  };
  // With 2.6 the boom takes about 1.31 seconds instead of 3.4, and the find lies there after about
  // 1.08.
  return movement(duration / times, hurry(moves));
};

/** Snow flies and is gone; what lay under it does not wait. */
const hurry = (rig: Rig): Rig => ({
  ...rig,
  animations: Object.fromEntries(
    Object.entries(rig.animations).map(([name, each]) => [name, hurried(each, 2.6)]),
  ),
});

export const sets = [
  unitSkeletons('ruins', { 1: blownUp(ruins) }),
  unitSkeletons('searuins', { 1: blownUp(temple) }),
  unitSkeletons('xmruins', { 1: hurry(blownUp(pavilion)) }),
];
