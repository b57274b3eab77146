/*
 * Figures for dialogues are made from the heroes' drawings for the board. Most go through person,
 * which joins a build, clothes and a held thing with the limbs of the board figure and adds the
 * common movements. The shark is put together by hand from his own board parts, scaled up and
 * renamed to the parts of a person. He joins the record after the others, and only then is the
 * list of sets made from it, one bundle for each role.
 */
import * as k from '../drawings/kit.ts';
import { bear } from '../drawings/units/heroes/bear.ts';
import { centaur } from '../drawings/units/heroes/centaur.ts';
import { elf } from '../drawings/units/heroes/elf.ts';
import { gnomes } from '../drawings/units/heroes/gnomes.ts';
import { hunter } from '../drawings/units/heroes/hunter.ts';
import { king } from '../drawings/units/heroes/king.ts';
import { knight } from '../drawings/units/heroes/knight.ts';
import { shark } from '../drawings/units/heroes/shark.ts';
import { troll } from '../drawings/units/heroes/troll.ts';
import { type HeroFace, heroParts } from './parts/heroPerson.ts';
import { type Look, personMovements } from './parts/person.ts';
import type { Part, Rig, SkeletonSet } from './rig.ts';

// The heroes of the board as they look out of a dialogue (the warlock has a place of his own): each with his own build, and one thing in his hand.

const fur = k.mix('umber', 'clay', 0.4);
/**
 * Serves the troll as both skin and cloth, so his body looks bare; the fur above does the same for
 * the bear.
 */
const hide = k.mix('slate', 'lilac', 0.3);
/**
 * Skin of the hunter alone.
 */
const tan = k.mix('umber', 'tan', 0.35);

/**
 * Enlarges a thing from the board for the hand. The type of a part also allows named pictures or
 * no drawing at all, and the cast waves those through, so pass only parts that have a single
 * drawing.
 */
const hold = (art: k.Art | Record<string, k.Art> | undefined, scale = 1.5, rotate = 0) =>
  k.at(0, 0, art as k.Art, { scale, rotate });
/**
 * The given height is the top of the strap. The clasp begins 5 higher and is 36 tall against 26,
 * so it stands out by 5 above and below: at -8 the strap runs to 18 and the clasp from -13 to 23.
 */
const belt = (y: number, paint: k.Paint = 'timber', clasp: k.Paint = 'gold') => [
  k.body(k.rect(-120, y, 240, 26, 4), paint),
  k.body(k.rect(-22, y - 5, 44, 36, 9), clasp, { gloss: true }),
];
/**
 * Widens from 52 at the top to 76 at the bottom. The seams run 1 outside its edges and so cover
 * the joint with the cloth.
 */
const panel = (paint: k.Paint, seam: k.Paint) => [
  k.flat(
    k.poly(
      [
        [-26, -190],
        [26, -190],
        [38, 90],
        [-38, 90],
      ],
      4,
    ),
    paint,
  ),
  [-1, 1].map((side) => k.stroke(k.line([side * 27, -190], [side * 39, 90]), seam, 6, 'base')),
];
/** A round collar from shoulder to shoulder. */
const ruff = (paint: k.Paint, width = 70) =>
  k.body(
    k.path(
      `M${-width} -12C${-width / 2} 14 ${width / 2} 14 ${width} -12C${width + 12} 26 24 42 0 42C-24 42 ${-width - 12} 26 ${-width} -12Z`,
    ),
    paint,
  );

/**
 * Hair and fringe are left out of the look on purpose of the type, so a hero can't set them; his
 * face is described by the second argument instead, through the limbs of the board figure.
 */
const person = (look: Omit<Look, 'fringe' | 'hair'>, face: HeroFace): Rig => ({
  size: [300, 400],
  origin: 'foot',
  parts: heroParts(look, face),
  animations: personMovements([]),
});

/**
 * The keys become the names of bundles and skeletons, so renaming one renames both. In every entry
 * the first object is the body with its clothes, the second says whose limbs to take and gives the
 * radius and the height of the mouth. The gnomes also name which head is meant, fatherHead.
 */
export const heroes: Record<string, Rig> = {
  king: person(
    {
      build: { shoulders: 92, waist: 98, hips: 112, lean: 4 },
      cloth: 'red',
      chest: [
        panel('cream', 'gold'),
        k.times(3, (index) => k.flat(k.circle(0, -118 + index * 38, 8), 'gold', 'dark')),
        belt(-8, 'berry'),
      ],
      collar: ruff('milk', 82),
      holds: hold(king.sceptre!.art),
    },
    { limbs: king, radius: 45, mouth: 7 },
  ),
  bear: person(
    {
      build: { shoulders: 96, waist: 116, hips: 122, lean: -4 },
      skin: fur,
      cloth: fur,
      chest: k.flat(k.ellipse(0, -30, 74, 104), k.mix('tan', 'cream', 0.35)),
      collar: k.at(
        0,
        14,
        k.body(
          k.path('M-80 -20C-30 14 30 14 80 -20C92 2 88 16 74 22C36 40 -36 40 -74 22C-88 16 -92 2 -80 -20Z'),
          'teal',
        ),
      ),
      holds: hold(bear.jar!.art, 1.05),
    },
    { limbs: bear, radius: 52, mouth: 16 },
  ),
  elf: person(
    {
      build: { shoulders: 66, waist: 62, hips: 86, lean: 6 },
      cloth: 'teal',
      sleeves: 'mint',
      chest: [
        k.stroke(k.path('M-40 -180L0 -110L40 -180'), 'milk', 12, 'light'),
        belt(-34, 'silver', 'water'),
        k.times(5, (index) => k.at(-72 + index * 36, 6, k.leaf(90, 40, 'lime'), { rotate: 90 })),
      ],
      holds: hold(elf.bow!.art, 1.35),
      lashes: true,
    },
    { limbs: elf, radius: 44, mouth: 16 },
  ),
  troll: person(
    {
      build: { shoulders: 112, waist: 108, hips: 116, lean: 10 },
      skin: hide,
      cloth: hide,
      chest: [
        k.flat(k.ellipse(0, -50, 66, 86), k.mix('cloth', 'lilac', 0.35)),
        k.body(k.rect(-130, 4, 260, 120, 4), 'timber'),
        k.stroke(k.line([-130, 4], [130, 4]), 'honey', 14, 'base'),
      ],
      holds: hold(troll.club!.art, 1.25, 8),
    },
    { limbs: troll, radius: 52, mouth: 3 },
  ),
  knight: person(
    {
      build: { shoulders: 90, waist: 78, hips: 92, lean: 0 },
      skin: 'iron',
      cloth: 'silver',
      chest: [
        k.body(
          k.poly(
            [
              [-60, -170],
              [60, -170],
              [54, 90],
              [-54, 90],
            ],
            6,
          ),
          'blue',
          {
            on: k.flat(k.rect(0, -180, 80, 280, 0), 'cream'),
          },
        ),
        k.at(0, -84, k.goldStar(28)),
        belt(-26),
      ],
      holds: hold(knight.sword!.art, 1.45),
    },
    { limbs: knight, radius: 42, mouth: 16 },
  ),
  hunter: person(
    {
      build: { shoulders: 86, waist: 84, hips: 98, lean: -5 },
      akimbo: true,
      skin: tan,
      cloth: 'cream',
      sleeves: 'brick',
      chest: [
        [-1, 1].map((side) =>
          k.body(
            k.poly(
              [
                [side * 34, -190],
                [side * 120, -190],
                [side * 120, 90],
                [side * 46, 90],
              ],
              6,
            ),
            'brick',
          ),
        ),
        [-1, 1].map((side) => k.stroke(k.line([side * 26, -190], [side * 22, 0]), 'pine', 16, 'base')),
        belt(-26),
      ],
      holds: hold(hunter.horn!.art, 1.5),
    },
    { limbs: hunter, radius: 44, mouth: 14 },
  ),
  centaur: person(
    {
      build: { shoulders: 88, waist: 68, hips: 82, lean: 7 },
      cloth: 'copper',
      sleeves: 'skin',
      chest: [
        k.stroke(k.path('M-60 -104C-40 -76 -10 -78 0 -96C10 -78 40 -76 60 -104'), 'copper', 6, 'dark'),
        k.stroke(k.line([0, -96], [0, -20]), 'copper', 5, 'dark'),
        belt(-14, 'blue'),
      ],
      holds: hold(centaur.spear!.art, 1.3),
    },
    { limbs: centaur, radius: 42, mouth: 12 },
  ),
  gnomes: person(
    {
      build: { shoulders: 70, waist: 92, hips: 98, lean: 3 },
      akimbo: true,
      cloth: 'blue',
      chest: belt(-22),
      holds: k.at(0, 10, k.flower(90, k.blossom(26, 'pink')), { rotate: 8 }),
    },
    { limbs: gnomes, radius: 31, head: 'fatherHead', mouth: 4 },
  ),
};

/** So much larger than on the board, and so much lower: the edge cuts him above his board. */
const SHARK = { scale: 2.1, y: 74 };

/**
 * Drawn at the size of the board and enlarged like the parts taken from there. The mouth shapes
 * differ only in size: ah is 1.12 x 2.1 = 2.352 times the drawing, oh about 2.06.
 */
const grin = (size: number) =>
  k.at(
    0,
    0,
    k.body(k.path('M-32 -17C-14 -11 14 -11 32 -17C30 7 14 17 0 17C-14 17 -30 7 -32 -17Z'), 'berry', {
      line: 3,
      on: [
        k.flat(k.ellipse(0, 16, 16, 8), 'coral'),
        k.flat(k.path('M-36 -21L-26 -4L-19 -14L-11 -1L-4 -13L4 -1L11 -14L19 -4L26 -14L36 -21Z'), 'milk'),
      ],
    }),
    { scale: SHARK.scale * size },
  );

/** The shark's face is his whole body. */
function sharkPerson(): Rig {
  // Turns a point of the board figure into one of the dialogue. (-90, -110) becomes -189 across
  // and -231 + 74 = -157 down. Points have to pass through here to stay in line with the enlarged
  // drawings.
  const place = ([x, y]: readonly [number, number]): readonly [number, number] => [
    x * SHARK.scale,
    y * SHARK.scale + SHARK.y,
  ];
  // Makes a new part from one of the shark's. Only place and drawing are carried over; anything
  // else set on the board part is dropped, and the parent is chosen afresh.
  const taken = (name: string): Part => {
    // The name must exist in the shark's parts and have a place, or building the rig throws while
    // the module loads.
    const { at, art } = shark[name]!;
    // Scales the drawing, not the part, so the part's own scale stays at rest.
    const each = (own: k.Art) => k.at(0, 0, own, { scale: SHARK.scale });
    // Art is either one drawing or a record of named pictures. Lists are objects too, hence the
    // second test; without it a list would be taken for a record and its indexes for names.
    const isNamed = typeof art === 'object' && !Array.isArray(art);
    // Pictures keep their names, so whatever picks one by name still finds it.
    const own = isNamed
      ? Object.fromEntries(Object.entries(art).map(([picture, one]) => [picture, each(one)]))
      : each(art as k.Art);
    // Everything hangs on the body and follows it; the body itself must have no parent, or it
    // would hang on itself.
    return { on: name === 'body' ? undefined : 'body', at: place(at!), art: own };
  };
  // A dot too small and faint to notice. It fills the names smile, pout, calm and worried, so
  // those pictures exist although nothing is to be seen there.
  const still = k.flat(k.circle(0, 0, 0.6), 'berry', 'dark', 0.1);
  // The fins take the names of arms. Hands and head have no drawing: they are only points, on the
  // fins and the body, for other things to hang on, as the brows do on the head.
  return {
    size: [300, 400],
    origin: 'foot',
    parts: {
      tail: taken('tail'),
      leftArm: taken('leftFin'),
      leftHand: { on: 'leftArm', at: place([-90, -110]) },
      rightArm: taken('rightFin'),
      rightHand: { on: 'rightArm', at: place([90, -130]) },
      body: taken('body'),
      head: { on: 'body', at: place([0, -150]) },
      mouth: {
        on: 'body',
        at: place([0, -115]),
        art: { smile: still, pout: still, ah: grin(1.12), oh: grin(0.98), ee: grin(1.05) },
      },
      brows: { on: 'head', at: place([0, -170]), art: { calm: still, worried: still } },
      eyes: taken('eyes'),
      glasses: taken('glasses'),
    },
    animations: personMovements([]),
  };
}
// Has to stay below SHARK and grin, which don't exist before their lines have run, and above the
// sets, which would otherwise leave the shark out.
heroes.shark = sharkPerson();

/**
 * The king, for example, becomes the bundle person_king with the skeleton king_json.
 */
export const sets: SkeletonSet[] = Object.entries(heroes).map(([role, rig]) => ({
  bundle: `person_${role}`,
  skeletons: { [`${role}_json`]: rig },
}));
