/*
 * Turns the parts of full-sized persons into small figures behind a cloud that can show up, idle,
 * talk and hide. `shrink` reduces joints and art, `small` hangs the result on one common part and
 * adds the movements, and the list at the end gives each figure its bundle.
 */
import * as k from '../drawings/kit.ts';
import { heroes } from './heroPersons.ts';
import { popIn, popOut, poses } from './moves.ts';
import { type Look, personMovements, personParts } from './parts/person.ts';
import { dwarfLook, workerLook } from './persons.ts';
import { movement, type Part, type Rig, type SkeletonSet } from './rig.ts';

const SCALE = 0.42;

/** The art itself is smaller: these come with the first board. */
function shrink(part: Part): Part {
  // Joint and art shrink by the same factor, or the parts would drift apart: a joint at [100, -50]
  // moves to [42, -21].
  const { at = [0, 0], art } = part;
  const small = (own: k.Art) => k.at(0, 0, own, { scale: SCALE });
  // Art may also be a list, which is an object too. Without the array test its entries would be
  // taken for named pictures.
  const isNamed = typeof art === 'object' && !Array.isArray(art);
  return {
    ...part,
    at: [at[0] * SCALE, at[1] * SCALE],
    art: isNamed
      ? Object.fromEntries(
          Object.entries(art as Record<string, k.Art>).map(([name, own]) => [name, small(own)]),
        )
      : art && small(art as k.Art),
  };
}

/** A person who looks out of a cloud and says a word. */
const small = (whole: Rig['parts'], hanging: string[] = []): Rig => {
  // Parts that hang on nothing get `all` as carrier, so that popping `all` in or out takes the
  // whole figure along.
  const parts = Object.fromEntries(
    Object.entries(whole).map(([name, part]): [string, Part] => [
      name,
      { ...shrink(part), on: part.on ?? 'all' },
    ]),
  );
  // These movements may name only parts that `whole` has, and `minimal_showup` needs a `head`
  // besides; otherwise building the skeleton throws.
  const { idle, talk } = personMovements(hanging);
  return {
    size: [166, 232],
    origin: [83, 174],
    parts: {
      all: {},
      ...parts,
      cloud: { on: 'all', art: k.body(k.cloud(0, 7, 84, 40, 9, 0.4), 'milk') },
    },
    animations: {
      idle: idle!,
      talk_minimal: talk!,
      minimal_showup: movement(0.4, popIn('all'), poses('head', [0, { turn: -12 }, 'out'], [0.4, {}])),
      minimal_hide: movement(0.3, popOut('all')),
    },
  };
};

const person = (look: Look) => small(personParts(look), Object.keys(look.hanging ?? {}));

const injectTo = ['game'];

export const sets: SkeletonSet[] = [
  { bundle: 'person_minimal_dwarf', injectTo, skeletons: { dwarf_minimal_json: person(dwarfLook) } },
  { bundle: 'person_minimal_hero', injectTo, skeletons: { hero_minimal_json: person(dwarfLook) } },
  { bundle: 'person_minimal_worker', injectTo, skeletons: { worker_minimal_json: person(workerLook) } },
  {
    // He speaks of journeys: on the island when its windows have come, and abroad at once.
    bundle: 'person_minimal_king',
    injectTo: ['windows', 'game_dragonia', 'undersea'],
    skeletons: { king_minimal_json: small(heroes.king!.parts) },
  },
];
