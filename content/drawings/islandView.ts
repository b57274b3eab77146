/*
 * Paints one wide view of the sea with the home island and smaller isles, reusing the island art
 * of `loading.ts`. It is exported as the only file of its bundle.
 */
import type { Drawing } from './Drawing.ts';
import { downwards } from './interface.ts';
import * as k from './kit.ts';
import { crystalIsle, glints, home, palmIsle } from './loading.ts';

const { at, flat } = k;

const WIDTH = 2300;
const HEIGHT = 1334;

/** Light ground under shallow water. */
const shallows = (x: number, y: number, size: number): string =>
  at(x, y, [
    flat(k.ellipse(0, 0, size * 1.5, size * 0.72), 'water', 'base', 0.35),
    flat(k.ellipse(0, 0, size * 1.25, size * 0.58), 'water', 'light', 0.35),
  ]);

/**
 * Places are the isles' origins in the picture. The list is walked twice, first for the shallows
 * and then for the isles, so no shallow water covers land. The scale sizes both: 0.9 gives
 * shallows of size 135.
 */
const isles: [art: k.Art, x: number, y: number, scale: number][] = [
  [palmIsle, 430, 300, 0.9],
  [crystalIsle, 1880, 330, 0.95],
  [crystalIsle, 250, 1010, 1.1],
  [palmIsle, 2030, 1060, 1.15],
  [palmIsle, 1310, 190, 0.6],
];

/** The home island in the middle of the sea; phones show the middle 660 points. */
const view: Drawing = {
  ...k.picture(WIDTH, HEIGHT, [
    downwards(k.rect(0, 0, WIDTH, HEIGHT), ['water', 'base', 0], ['sea', 'base', 0.45], ['sea', 'dark', 1]),
    at(WIDTH / 2, 20, glints(WIDTH, HEIGHT, 150)),
    isles.map(([, x, y, scale]) => shallows(x, y, 150 * scale)),
    shallows(WIDTH / 2, 720, 440),
    isles.map(([art, x, y, scale]) => at(x, y, art, { scale })),
    at(WIDTH / 2, 700, home, { scale: 0.76 }),
  ]),
  opaque: true,
};

/**
 * The bundle's name equals the key in `files`, but each is written out separately.
 */
export const bundle = 'island_view';
export const files: Record<string, Drawing> = { island_view: view };
