/*
 * Draws two gift boxes, each closed and torn open, from one table of wrappings. The closed ones
 * are exported as they are; the open ones become the pictures of the family in sets. Both lists
 * follow the order of the table, so equal indexes mean the same wrapping.
 */
import * as k from '../kit.ts';

const { at, box, iso, shadow, unit } = k;

interface Wrapping {
  size: number;
  height: number;
  paint: k.Paint;
  ribbon: k.Paint;
  tissue: k.Paint;
}

const wrappings: readonly Wrapping[] = [
  { size: 0.56, height: 46, paint: 'tan', ribbon: 'red', tissue: 'cream' },
  { size: 0.68, height: 58, paint: 'violet', ribbon: 'gold', tissue: 'rose' },
];

/** As they fall from the sky. */
export const closed = wrappings.map(({ size, height, paint, ribbon }) =>
  k.gift(size, paint, ribbon, height - 14),
);

const crease = (x: number, y: number): k.Point[] => [
  [x - 6, y - 12],
  [x, y],
  [x + 3, y + 14],
];

/** Torn open. What is in it stands behind the tissue paper, and is no part of the picture. */
function open({ size, height, paint, ribbon, tissue }: Wrapping): k.Art {
  const half = size / 2;
  const left = iso(-half, half, height);
  const front = iso(half, half, height);
  const right = iso(half, -half, height);
  const flap = (a: k.Point, b: k.Point, aside: number) => {
    const out = ([x, y]: k.Point, more: number): k.Point => [x + aside * (1 + more), y + 17];
    const shape = k.poly([a, b, out(b, 0), out(a, 0.2)], 5);
    const joint: k.Point = [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2];
    return k.moving('flap', k.body(shape, k.shade(paint, 0.12), { line: 3, depth: 4 }), joint);
  };
  const band = [
    k.stroke(k.line([0, 0], [0, -height]), ribbon, 14),
    k.stroke(k.line([0, 0], [0, -height]), ribbon, 9.5, 'base'),
  ];
  const wide = size * 87;
  // Later art covers earlier art, so the box hides the foot of the tissue and the flaps hang over
  // the box's rim.
  return [
    k.moving('tissue', [
      k.body(k.cloud(0, -height + 4, wide * 0.94, size * 50 + 2, 9), tissue),
      [-0.5, 0, 0.46].map((x) => k.stroke(k.curve(crease(wide * x, -height)), tissue, 3, 'dark')),
    ]),
    box({ w: size, d: size, h: height }, paint, { roofless: true, left: band, right: band }),
    flap(left, front, -19),
    flap(right, front, 19),
  ];
}

/** At this height of the picture the game puts the prize, whose foot the tissue paper hides. */
const PRIZE = 260;

const pictures = wrappings.map((wrapping) => {
  const { width, foot, svg } = k.spaced(
    0.5,
    0.5,
    unit(shadow(0, 3, wrapping.size * 112), k.moving('box', open(wrapping))),
  );
  // Half the picture's height, and the line the foot is moved to. Counted from the lower edge,
  // foot, box and 16 more add up to PRIZE: 198 + 46 + 16 = 260 for the small wrapping, 186 + 58 +
  // 16 for the large.
  const middle = PRIZE - wrapping.height - 16;
  const raised = at(0, middle - foot!.y, svg);
  return k.picture(width, 2 * middle, raised, { foot: { x: width / 2, y: middle } });
});

export const sets = [k.family('specialoffer', pictures)];
