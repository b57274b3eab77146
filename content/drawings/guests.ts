/*
 * Makes the customer tabs of two guests by reusing the art of their units, scaled down to one
 * square size, so a change to either unit shows here too.
 */
import type { DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';
import { sets as court } from './units/rapunzel/court.ts';
import { suitor } from './units/rapunzel/prince.ts';

const SIZE = 96;

/**
 * Takes the first frame of the bundle, so the order of frames in `court.ts` matters. Without that
 * bundle the module fails while loading.
 */
const [throne] = Object.values(court.find(({ bundle }) => bundle === 'unit_rpthrone')!.frames!);
/**
 * Keeps the part named `head` and whatever sits directly on it. A part that hangs on one of those
 * parts is dropped, because only its direct parent is compared.
 */
const head = Object.entries(suitor).filter(([name, { on }]) => name === 'head' || on === 'head');

/** By these the guests are told apart where several of them wish for something. */
export const sets: DrawingSet[] = [
  {
    bundle: 'game_rapunzel',
    frames: {
      customer_tab_rpprince: k.fitted(
        SIZE,
        SIZE,
        k.at(0, 0, k.posed(Object.fromEntries(head)), { scale: 0.72 }),
      ),
      customer_tab_rpthrone: k.fitted(SIZE, SIZE, k.at(0, 0, throne!.svg, { scale: 0.4 })),
    },
  },
];
