/*
 * Turns a table of speakers into the story records of units and blocks of fog. Each key becomes
 * the prefix of its text ids, and each entry of its role list becomes one dialogue stage, so a
 * longer list needs more texts. The first two roles of a list also fix the sides: the first stands
 * on the left, the second on the right.
 */
import type { UnitStory } from '../../src/merge/stories/UnitStoriesData.ts';
import { makeDialogue, talk } from './dialogues.ts';

export const bundle = 'unit_stories_data';

/** Who speaks, by the unit or the block of fog that it is about. The lines are texts: "Story.king_3.1". */
const speakers: Record<string, readonly string[]> = {
  dwarf_1: talk('dwarf', 'worker'),
  wood_8: talk('worker', 'dwarf'),
  stone_9: talk('worker', 'dwarf'),
  wagon_9: talk('dwarf', 'worker'),
  bamboo_9: talk('worker', 'dwarf'),
  sapphire_10: talk('dwarf', 'worker'),
  snow_10: talk('worker', 'dwarf'),
  lava_10: talk('dwarf', 'worker'),
  sand_10: talk('worker', 'dwarf'),
  asia_10: talk('dwarf', 'worker'),
  king_3: [...talk('king', 'dwarf'), 'king'],
  bear_6: talk('bear', 'worker'),
  elf_6: talk('elf', 'dwarf'),
  warlock_7: talk('warlock', 'worker'),
  troll_8: talk('troll', 'dwarf'),
  knight_10: talk('knight', 'worker'),
  hunter_10: talk('hunter', 'dwarf'),
  centaur_9: talk('centaur', 'worker'),
  gnomes_10: talk('gnomes', 'dwarf'),
  shark_10: [...talk('shark', 'worker'), 'shark'],
  fruitshop_0: talk('dwarf', 'worker'),
  resourceshop_0: talk('worker', 'dwarf'),
  discountshop_0: talk('dwarf', 'worker'),
  bank_0: talk('worker', 'dwarf'),
  kraken_0: talk('worker', 'dwarf'),
  caravanship_0: talk('dwarf', 'worker'),
  fog_fog4_0: talk('dwarf', 'worker'),
  seatournament_0: talk('capitannemo', 'worker'),
  xmcookie_0: talk('dwarf', 'worker', 2),
  xmcookie_1: talk('worker', 'dwarf', 2),
  hlfranky_0: talk('dwarf', 'worker', 2),
  hlfranky_1: talk('worker', 'dwarf', 2),
};

/** A lesson follows these. */
const withLesson = [
  'kraken_0',
  'fruitshop_0',
  'resourceshop_0',
  'discountshop_0',
  'fog_fog4_0',
  'xmcookie_0',
  'xmcookie_1',
  'hlfranky_0',
  'hlfranky_1',
];

const unitStories: Record<string, { default: UnitStory }> = Object.fromEntries(
  Object.entries(speakers).map(([key, roles]) => {
    // Only a key with a lesson gets an `id`; for others the spread of `false` adds no field at
    // all. The roles of king_3 are king, dwarf, king, king, so its texts run from "Story.king_3.1"
    // to "Story.king_3.4".
    const story = {
      ...(withLesson.includes(key) && { id: key }),
      dialogue: makeDialogue(`Story.${key}`, roles),
    };
    return [key, { default: story }];
  }),
);

export const jsons = { unitStories_json: { unitStories } };
