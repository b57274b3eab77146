/*
 * Draws a person from a look and supplies the movements that fit the drawing. Measures and paints
 * become named parts, each with a joint in the figure's coordinates, a parent to hang on and art
 * drawn around that joint. The movements know the parts and their pictures by name alone, so
 * "rightHand", "worried" or "ah" must read the same in both halves. The parts' order in the record
 * is their order from back to front. The hero with a drawn face reuses these parts and replaces
 * most of the face, so it depends on the same names.
 */
import * as k from '../../drawings/kit.ts';
import { blink, breathe, chatter, hop, poses, show, sway, swing, trail } from '../moves.ts';
import { type Movement, type Moves, type Part, softly } from '../rig.ts';

/** Half the width of a body, from above to below. No two persons share theirs. */
export interface Build {
  /**
   * Measured at the upper corners of the torso; the joints of the arms lie 16 further in.
   */
  shoulders: number;
  waist: number;
  /**
   * Holds down to the lower end of the torso, at y 84.
   */
  hips: number;
  /** One shoulder is lower by so much. */
  lean?: number;
}

/**
 * Optional art that is left out gives no part at all for "back", "collar", "beard" and "hat", so
 * movements should not count on these.
 */
export interface Look {
  build: Build;
  /** The hand without a tool rests on the hip. */
  akimbo?: boolean;
  skin?: k.Paint;
  /** Shirt or dress, with its sleeves. */
  cloth: k.Paint;
  /** The sleeves' own colour. */
  sleeves?: k.Paint;
  /**
   * The iris alone; umber when left out.
   */
  eyes?: k.Paint;
  /**
   * Paints only the eyebrows here. Fringe, beard and the hair behind the head bring their own
   * paint in their art.
   */
  hair: k.Paint;
  /** Art on the chest, from the middle of the hips, clipped to the body. */
  chest?: k.Art;
  /** Worn around the neck, from its foot. */
  collar?: k.Art;
  /** Over the brow and on the head, from the head's centre; the head's radius is 84. */
  fringe: k.Art;
  /**
   * From the head's centre like the fringe, and in front of both fringe and brows.
   */
  hat?: k.Art;
  /** Behind the head. */
  back?: k.Art;
  /**
   * From the head's centre; it lies behind the mouth, which stays visible while talking.
   */
  beard?: k.Art;
  /** In the hand that gestures, from its middle. */
  holds?: k.Art;
  freckles?: boolean;
  /**
   * Drawn on the open and on the closed eyes, so that they do not vanish in a blink.
   */
  lashes?: boolean;
  /** More parts that hang on "head" or "body" and swing along; they lie in front. */
  hanging?: Record<string, Part>;
}

/** Radius of a head. */
export const HEAD = 84;
/**
 * The joint about which the head turns. The hero's parts keep their own copy of this height, and
 * the two must agree or the face leaves the head.
 */
const NECK = -178;
/**
 * The head's centre, 74 above its joint, at y -252. The art of the head is moved by the same 74;
 * change both together.
 */
const HEAD_Y = NECK - 74;

const curve = (points: k.Point[], width: number, paint: k.Paint = 'ink') =>
  k.stroke(k.curve(points), paint, width);

/**
 * Both pictures share one joint between the eyes, so one can replace the other in place; the
 * closed lids sit 4 lower.
 */
function eyes({ eyes: iris = 'umber', lashes }: Look): { open: k.Art; closed: k.Art } {
  const sides = [-1, 1] as const;
  return {
    open: sides.map((side) =>
      k.at(side * 32, 0, [
        k.flat(k.ellipse(0, 0, 14, 19), 'ink', 'line'),
        k.flat(k.ellipse(0, 4, 10.5, 13), iris),
        k.flat(k.ellipse(0, 1, 6.5, 9), 'ink', 'line'),
        k.flat(k.circle(-4.5, -7, 5), 'milk', 'shine'),
        k.flat(k.circle(5, 8, 2.4), 'milk', 'shine', 0.8),
        lashes &&
          curve(
            [
              [side * 8, -17],
              [side * 16, -18],
              [side * 21, -24],
            ],
            4,
          ),
      ]),
    ),
    closed: sides.map((side) =>
      k.at(side * 32, 4, [
        curve(
          [
            [-14, -2],
            [0, 5],
            [14, -2],
          ],
          5,
        ),
        lashes &&
          curve(
            [
              [side * 12, 0],
              [side * 20, -4],
            ],
            4,
          ),
      ]),
    ),
  };
}

/** Each from its inner to its outer end. */
const brows = (hair: k.Paint, inner: number, outer: number): k.Art =>
  [-1, 1].map((side) =>
    k.stroke(
      k.curve([
        [side * 18, inner],
        [side * 32, (inner + outer) / 2 - 6],
        [side * 46, outer],
      ]),
      hair,
      7.5,
    ),
  );

/**
 * The dark inside is painted first, then the tongue, then the teeth, all on the lips' own shape. A
 * mouth without a tongue passes false to reach the teeth.
 */
const lips = (shape: k.Shape, tongue: k.Art, teeth?: k.Art) =>
  k.body(shape, 'berry', { line: 4, depth: 2, on: [k.flat(shape, 'berry', 'line', 0.45), tongue, teeth] });

/**
 * The keys are what the movements ask for: "smile" and "pout" at rest, the other three while
 * speaking. All are drawn around the same joint, 42 below the head's centre.
 */
const mouths = {
  smile: [
    curve(
      [
        [-21, -3],
        [-9, 6],
        [9, 6],
        [21, -3],
      ],
      5,
    ),
    curve(
      [
        [-25, -5],
        [-20, -2],
      ],
      4,
    ),
  ],
  pout: curve(
    [
      [-19, 8],
      [-8, 0],
      [8, 0],
      [19, 8],
    ],
    5,
  ),
  ah: lips(
    k.blob([
      [-20, -5],
      [0, -7],
      [20, -5],
      [14, 14],
      [0, 20],
      [-14, 14],
    ]),
    k.flat(k.ellipse(0, 18, 12, 8), 'coral'),
    k.flat(k.rect(-14, -10, 28, 8, 3), 'milk'),
  ),
  oh: lips(k.ellipse(0, 5, 11, 13), k.flat(k.ellipse(0, 15, 8, 6), 'coral')),
  ee: lips(
    k.blob([
      [-23, -5],
      [0, -4],
      [23, -5],
      [13, 9],
      [0, 12],
      [-13, 9],
    ]),
    false,
    k.flat(k.rect(-18, -8, 36, 9, 3), 'milk'),
  ),
};

/**
 * The parts of a person from the hips upwards, 400 high. The lower edge of the picture cuts the body, which goes on
 * below it, so that the person can stand behind anything.
 */
export function personParts(look: Look): Record<string, Part> {
  const {
    build: { shoulders, waist, hips, lean = 0 },
    akimbo,
    skin = 'skin',
    cloth,
    hair,
    chest,
    collar,
    fringe,
    hat,
    back,
    beard,
    holds,
    freckles,
    hanging = {},
  } = look;
  // Without a colour of their own the sleeves follow the cloth, and the shade below still sets
  // them off from the torso.
  const { sleeves = cloth } = look;
  const sleeve = k.shade(sleeves, -0.08);
  // Side 1 is the right of the picture and has the gesturing hand, raised above the elbow; side -1
  // hangs down or rests on the hip. With shoulders of 80, the right shoulder is at [64, -140], the
  // elbow at [100, -66] and the wrist at [114, -128].
  const arm = (side: 1 | -1): Record<string, Part> => {
    // Since y grows downwards, a positive lean lowers the left: a lean of 10 gives -145 on the
    // right and -135 on the left. The torso's corners shift by the same halves.
    const shoulder = [side * (shoulders - 16), -140 - (side * lean) / 2] as const;
    // Measured outwards from the shoulder, hence multiplied by the side below. Only the left arm
    // can be akimbo, with its elbow further out and higher.
    const reach: k.Point = side === -1 && akimbo ? [52, 62] : [36, 74];
    const elbow = [shoulder[0] + side * reach[0], shoulder[1] + reach[1]] as const;
    // Counted from the elbow and not mirrored, so a positive x on the left leads back to the body.
    // Akimbo with shoulders of 80, the elbow at [-116, -78] puts the wrist at [-72, -32].
    const wrist: k.Point = side === 1 ? [14, -62] : akimbo ? [44, 46] : [10, 66];
    const thumb: k.Point = side === 1 ? [-13, -24] : akimbo ? [10, 6] : [15, 16];
    const name = side === 1 ? 'right' : 'left';
    // Hangs on the upper arm with its joint at the elbow, so it follows the arm and can also bend
    // alone. What it holds comes first in the art, so that cuff and fingers cover it.
    const fore: Part = {
      on: `${name}Arm`,
      at: elbow,
      art: [
        side === 1 && holds ? k.at(wrist[0] + 4, wrist[1] - 16, holds) : '',
        k.tube([[0, 0], [wrist[0] * 0.9, wrist[1] * 0.5], wrist], sleeve, 34, 3.5),
        k.body(k.rect(wrist[0] - 20, wrist[1] + (side === 1 ? -8 : -10), 40, 17, 7), k.shade(sleeves, 0.18), {
          line: 3,
        }),
        k.body(k.ellipse(wrist[0] + 2, wrist[1] + (side === 1 ? -20 : 18), 19, 18), skin, { line: 3.5 }),
        k.body(k.ellipse(wrist[0] + thumb[0], wrist[1] + thumb[1], 7, 11), skin, { line: 3 }),
      ],
    };
    // The tube ends exactly at the reach, where the forearm has its joint; otherwise the sleeve
    // would break at the elbow.
    const upper: Part = {
      on: 'body',
      at: shoulder,
      art: k.tube(
        [
          [0, 0],
          [side * reach[0] * 0.72, reach[1] * 0.4],
          [side * reach[0], reach[1]],
        ],
        sleeve,
        42,
        3.5,
      ),
    };
    return { [`${name}Arm`]: upper, [`${name}Hand`]: fore };
  };
  // Runs clockwise from the neck. Both sides mirror each other except for the lean at the
  // shoulders.
  const torso = k.blob(
    [
      [-38, -174],
      [38, -174],
      [shoulders, -146 - lean / 2],
      [shoulders * 0.98, -100],
      [waist, -48],
      [hips * 0.96, 6],
      [hips, 84],
      [-hips, 84],
      [-hips * 0.96, 6],
      [-waist, -48],
      [-shoulders * 0.98, -100],
      [-shoulders, -146 + lean / 2],
    ],
    0.85,
  );
  const { open, closed } = eyes(look);
  // Takes an offset from the head's centre, not from its joint: the mouth's [0, 42] becomes y -210
  // in the figure.
  const head = (art: Part['art'], at: readonly [number, number] = [0, 0]): Part => ({
    on: 'head',
    at: [at[0], HEAD_Y + at[1]],
    art,
  });
  // From back to front: the arms come before the body, which covers their shoulders, although they
  // hang on it. Hanging parts come last; one that reuses a name from above replaces that part and
  // keeps its place in the order.
  return {
    ...(back ? { back: { on: 'head', at: [0, HEAD_Y], art: back } } : {}),
    ...arm(-1),
    ...arm(1),
    body: { at: [0, 0], art: k.body(torso, cloth, { on: chest, depth: 14 }) },
    neck: {
      on: 'body',
      at: [0, -160],
      art: k.body(k.rect(-24, -34, 48, 48, 16), skin, {
        on: k.flat(k.ellipse(0, -22, 34, 16), skin, 'dark', 0.8),
      }),
    },
    ...(collar ? { collar: { on: 'body', at: [0, -164], art: collar } } : {}),
    head: {
      on: 'body',
      at: [0, NECK],
      art: k.at(0, -74, [
        [-1, 1].map((side) =>
          k.at(side * 82, 8, [
            k.body(k.ellipse(0, 0, 16, 20), skin, { line: 3.5 }),
            k.flat(k.ellipse(-side * 2, 1, 7, 10), skin, 'dark', 0.7),
          ]),
        ),
        k.body(
          k.blob([
            [0, -84],
            [62, -60],
            [84, -6],
            [72, 44],
            [36, 74],
            [0, 82],
            [-36, 74],
            [-72, 44],
            [-84, -6],
            [-62, -60],
          ]),
          skin,
          {
            depth: 9,
            on: [-1, 1].map((side) => [
              k.glow(side * 54, 32, 26, 'coral', 0.75, 20),
              freckles &&
                [
                  [-8, -2],
                  [4, -6],
                  [10, 5],
                  [-2, 7],
                ].map(([x, y]) => k.flat(k.circle(side * 46 + x!, 24 + y!, 2.6), 'clay', 'dark', 0.7)),
            ]),
          },
        ),
      ]),
    },
    ...(beard ? { beard: head(beard) } : {}),
    mouth: head(mouths, [0, 42]),
    nose: head(
      [
        k.flat(k.ellipse(1, 2, 13, 10), skin, 'dark', 0.85),
        k.flat(k.ellipse(-1, -1, 12, 9), skin),
        k.flat(k.ellipse(-4, -4, 5, 3), skin, 'shine', 0.8),
      ],
      [0, 21],
    ),
    eyes: head({ open, closed }, [0, -4]),
    fringe: head(fringe),
    brows: head({ calm: brows(hair, -3, -3), worried: brows(hair, -13, 5) }, [0, -34]),
    ...(hat ? { hat: head(hat) } : {}),
    ...hanging,
  };
}

/** What every person can do, fit for their hanging parts: "idle", "talk", "happy" and "sad". */
export function personMovements(hanging: readonly string[] = []): Record<string, Movement> {
  // The delays grow from the body outwards, so that the head and then the arms follow the breath.
  // Pass the keys of the look's hanging parts for them to trail along.
  const alive: Moves = [
    breathe('body', 0.014),
    sway('head', { turn: 1.6, y: 1.2 }, { late: 0.12 }),
    sway('leftArm', { turn: 1.5 }, { late: 0.2 }),
    sway('rightArm', { turn: 2 }, { late: 0.25 }),
    trail(hanging, 2.5, { late: 0.2 }),
  ];
  const calm: Moves = [show('mouth', [0, 'smile']), show('brows', [0, 'calm'])];
  // Poses that run the whole length end as they begin, so a repeat does not jump: the sad head
  // starts and ends at turn 5, y 7. Keep this when changing a duration, and keep the key times
  // within it. The two happy hops follow one another, from 0.1 to 0.55 and from 0.6 to 1.1.
  return {
    idle: {
      ...softly(3.6, alive, calm, blink('eyes', 0.9, 2.7, 2.95)),
      mix: 0.25,
    },
    happy: softly(
      2.4,
      show('mouth', [0, 'ah'], [1.5, 'smile'], [2.1, 'ah']),
      show('brows', [0, 'calm']),
      poses('brows', [0, { y: -7 }], [1.5, { y: -7 }], [1.7, {}], [2.1, { y: -7 }]),
      hop('body', { at: 0.1, height: 20, length: 0.45 }),
      hop('body', { at: 0.6, height: 26, length: 0.5 }),
      poses('head', [0, {}], [0.35, { turn: -5 }], [0.85, { turn: 5 }], [1.5, { turn: 2 }], [2.4, {}]),
      poses('rightArm', [0, {}], [0.25, { turn: -20 }], [1.1, { turn: -16 }], [1.6, { turn: -3 }], [2.4, {}]),
      poses('rightHand', [0, {}], [0.3, { turn: 16 }], [0.6, { turn: -12 }], [0.9, { turn: 16 }], [1.4, {}]),
      swing('leftArm', {}, { turn: 5 }, { times: 2, late: 0.1 }),
      trail(hanging, 7, { times: 2, late: 0.15 }),
      blink('eyes', 1.6),
    ),
    sad: softly(
      4.2,
      show('mouth', [0, 'pout']),
      show('brows', [0, 'worried']),
      breathe('body', 0.02),
      poses(
        'head',
        [0, { turn: 5, y: 7 }],
        [1.6, { turn: 6.5, y: 10 }],
        [2.6, { turn: 3, y: 8 }],
        [4.2, { turn: 5, y: 7 }],
      ),
      swing('leftArm', { turn: -3 }, { turn: -5 }, { late: 0.2 }),
      swing('rightArm', { turn: 5 }, { turn: 7 }, { late: 0.25 }),
      trail(hanging, 2, { late: 0.2 }),
      blink('eyes', 0.8, 2.9),
    ),
    talk: softly(
      1.8,
      show('brows', [0, 'calm']),
      chatter('mouth', ['ah', 'oh', 'ee'], 'smile'),
      breathe('body', 0.02, { times: 2 }),
      poses(
        'head',
        [0, {}],
        [0.25, { turn: -4, y: 2 }],
        [0.7, { turn: 3.5, y: -2 }],
        [1.2, { turn: -2, y: 3 }],
        [1.8, {}],
      ),
      poses('brows', [0, {}], [0.25, { y: -5 }], [0.6, {}], [1.1, { y: -4 }], [1.5, {}]),
      poses('rightArm', [0, {}], [0.35, { turn: -12 }], [0.9, { turn: -3 }], [1.3, { turn: -10 }], [1.8, {}]),
      poses('rightHand', [0, {}], [0.4, { turn: 18 }], [0.75, { turn: -6 }], [1.25, { turn: 14 }], [1.8, {}]),
      swing('leftArm', {}, { turn: 3 }, { times: 2, late: 0.1 }),
      trail(hanging, 4, { times: 2, late: 0.15 }),
      blink('eyes', 1.4),
    ),
  };
}
