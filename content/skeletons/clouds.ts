/*
 * Builds an endless drift of five clouds in a morning and an evening colouring. The list
 * `drifting` is the shared source: it names the parts, sizes their drawings, sets their heights
 * and times their paths. Both colourings are keyed by those part names, so a cloud added to the
 * list appears in the rig, in the skins and in the movement at once.
 */
import * as k from '../drawings/kit.ts';
import { float, poses } from './moves.ts';
import { movement, type Part, type Rig, type SkeletonSet } from './rig.ts';

/** Clouds that drift over the picture behind a board, each at its own height and pace. */
const drifting = [
  { y: -250, r: 120, from: 0.1, opacity: 0.55 },
  { y: -130, r: 90, from: 0.62, opacity: 0.45 },
  { y: 10, r: 150, from: 0.34, opacity: 0.6 },
  { y: 150, r: 190, from: 0.86, opacity: 0.6 },
  { y: 300, r: 220, from: 0.5, opacity: 0.7 },
].map((cloud, index) => ({ ...cloud, part: `cloud${index}` }));

const SECONDS = 90;
const SIDE = 900;

/**
 * One drawing for each entry of `drifting`, under its part name. That makes the result fit as a
 * skin and makes the lookup `morning[part]!` certain to find something.
 */
const vapour = (lit: k.Paint, shaded: k.Paint) =>
  Object.fromEntries(
    drifting.map(({ part, r }) => [
      part,
      k.art(
        k.flat(k.cloud(0, r * 0.07, r, r * 0.34, 11, 0.5), shaded, 'light'),
        k.flat(k.cloud(-r * 0.05, 0, r * 0.92, r * 0.28, 11, 0.5), lit, 'light'),
        k.flat(k.cloud(-r * 0.24, -r * 0.09, r * 0.5, r * 0.13, 9, 0.5), lit, 'shine'),
      ),
    ]),
  );

const morning = vapour(k.mix('milk', 'rose', 0.2), k.mix('sky', 'lilac', 0.5));

/**
 * `morning` can be an empty skin because the parts carry the morning art already; `evening`
 * replaces it part by part.
 */
const clouds: Rig = {
  size: [SIDE, SIDE],
  parts: Object.fromEntries(
    drifting.map(({ part, y, opacity }): [string, Part] => [
      part,
      { at: [0, y], art: morning[part]!, opacity },
    ]),
  ),
  skins: { morning: {}, evening: vapour(k.mix('rose', 'lilac', 0.5), k.mix('violet', 'night', 0.4)) },
  animations: {
    animation: movement(
      SECONDS,
      drifting.map(({ part, r, from }, index) => {
        // Half the picture plus the radius, so the jump from right to left happens out of sight.
        // The first cloud turns at 450 + 120 = 570.
        const edge = SIDE / 2 + r;
        // `from` is the share of the way already done at time 0: 0.1 gives -570 + 114 = -456.
        const start = -edge + 2 * edge * from;
        // The rest of the way takes the same share of the time, so the speed is equal before and
        // after the jump. With `from` 0.1 that is 81 of 90 seconds. Keep `from` above 0 and below
        // 1, or the keys below run into the start or the end.
        const turn = SECONDS * (1 - from);
        return [
          poses(
            part,
            [0, { x: start }, 'linear'],
            [turn, { x: edge }, 'hold'],
            [turn + 0.01, { x: -edge }, 'linear'],
            [SECONDS, { x: start }],
          ),
          float(part, 8, { times: 6 + index }),
        ];
      }),
    ),
  },
};

export const sets: SkeletonSet[] = [{ bundle: 'game_rapunzel', skeletons: { clouds } }];
