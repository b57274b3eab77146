/*
 * Puts four undersea people into one diving bell. Their heads are taken from the figures' own
 * limbs, so a change to a face there shows here too, and are set on simple busts made for this
 * scene. The limbs are listed from the floor through the back pair and the front pair to the rail
 * and the bell. Rail posts stand on an ellipse of half-width 82; an x beyond that would make the
 * square root NaN.
 */
import * as k from '../../kit.ts';
import { fisherman } from './fisherman.ts';
import { diver } from './lisa.ts';
import { mermaid } from './mermaid.ts';
import { brass, bubbles, porthole } from './parts.ts';
import { scout } from './scout.ts';

const { at, band, body, flat, path, shadow, stroke, tube, unit } = k;

/** Somebody's head with these things on it; (0, 0) is the end of the neck. */
function portrait(person: k.Limbs, ...parts: string[]): k.Art {
  // Throws if the person has no head or the head has no position, as everything is measured from
  // there.
  const [x, y] = person.head!.at!;
  // The order here is the painting order: eyes over the face, then extras such as the diver's
  // mask. A name the person lacks throws.
  return ['head', 'eyes', ...parts].map((name) => {
    const { at: [px, py] = [0, 0], art } = person[name]!;
    // Art may be a record of states, like the king crab's open and closed eyes; the first one
    // listed is taken. Arrays are objects too, hence the second test.
    const still = typeof art === 'object' && !Array.isArray(art) ? Object.values(art)[0] : art;
    // Positions count from the figure's origin, so the neck is subtracted: the fisherman's eyes at
    // -138 and head at -108 give -30, right where his skull is drawn.
    return at(px - x, py - y, still);
  });
}

const iron = k.mix('teal', 'iron', 0.3);
/**
 * The scale shrinks the head but not the dress, which is already drawn at its final size.
 */
const looksOut = (x: number, y: number, dress: k.Paint, who: k.Art, scale: number): k.Limb => ({
  at: [x, y],
  art: [body(path('M-22 34C-24 4 -12 -8 0 -8C12 -8 24 4 22 34Z'), dress), at(0, 0, who, { scale })],
});

/** All of them in one bell: whoever comes first chooses where to stand. */
export const crew: k.Limbs = {
  shadow: { art: shadow(6, 4, 92, 40) },
  floor: {
    art: [
      k.cylinder(80, 12, iron, { lid: 'wood' }),
      [-58, 58].map((x) =>
        tube(
          [
            [x, -26],
            [x * 0.92, -144],
          ],
          brass,
          7,
        ),
      ),
    ],
  },
  fisherman: looksOut(-42, -70, k.mix('lemon', 'honey', 0.45), portrait(fisherman), 0.6),
  scout: looksOut(40, -72, k.mix('straw', 'wood', 0.3), portrait(scout), 0.6),
  diver: looksOut(-22, -26, k.mix('berry', 'pink', 0.35), portrait(diver, 'mask'), 0.6),
  mermaid: {
    at: [32, -16],
    art: [
      body(path('M-16 20C-18 0 -8 -6 0 -6C8 -6 18 0 16 20Z'), 'pink'),
      at(0, 0, portrait(mermaid), { scale: 0.6 }),
    ],
  },
  rail: {
    art: [
      [-76, -38, 0, 38, 76].map((x) =>
        tube(
          [
            [x, -4 + Math.sqrt(1 - (x / 82) ** 2) * 40],
            [x, -30 + Math.sqrt(1 - (x / 82) ** 2) * 40],
          ],
          brass,
          6,
          2.6,
        ),
      ),
      band(path('M-80 -28C-66 22 66 22 80 -28'), brass, 10),
    ],
  },
  bell: {
    at: [0, -142],
    art: [
      [-1, 1].map((side) =>
        tube(
          [
            [side * 74, 4],
            [side * 79, 116],
          ],
          brass,
          7,
        ),
      ),
      tube(
        [
          [0, -70],
          [0, -104],
        ],
        'iron',
        9,
      ),
      band(k.circle(0, -106, 11), 'iron', 8),
      body(
        path(
          'M-86 8C-78 -2 -74 -20 -68 -40C-58 -68 -28 -78 0 -78C28 -78 58 -68 68 -40C74 -20 78 -2 86 8C50 30 -50 30 -86 8Z',
        ),
        iron,
        {
          on: [
            stroke(path('M-74 -28C-40 -12 40 -12 74 -28'), iron, 4),
            k.times(9, (index) =>
              flat(k.circle(-64 + index * 16, -12 + (index - 4) ** 2 * -0.6, 3), iron, 'light'),
            ),
          ],
        },
      ),
      band(path('M-86 8C-50 30 50 30 86 8'), brass, 12),
      [
        [-38, -44, 13],
        [0, -42, 16],
        [38, -44, 13],
      ].map(([x, y, r]) => at(x!, y!, porthole(r!, brass, 'lemon'))),
    ],
  },
  air: { at: [86, -196], art: bubbles([0, 0, 8], [-12, -18, 5], [8, -26, 4]) },
};

export const sets = [k.family('underseapack', [k.scaled(0.94, unit(k.posed(crew)))])];
