import { snowQuests } from '../../src/expeditions/boards/snowQuests.ts';
import { gardenQuests, towerQuests } from '../../src/expeditions/boards/towerQuests.ts';
import { islandQuests } from '../../src/merge/quests/islandQuests.ts';
import type { QuestContent } from '../../src/merge/quests/QuestsConfig.ts';
import { makeStageQuests } from '../../src/merge/quests/stageQuests.ts';
import { Families } from '../../src/units/families/Families.ts';
import { makeDialogue } from './dialogues.ts';

export const bundle = 'quests_data';

/** Who says a word when a quest begins that does not explain itself. The line is a text: "Quest.dishes_0.1". */
const speakers: Readonly<Record<string, string>> = {
  dishes_0: 'dwarf',
  woodgenerator_1: 'worker',
  crystal_use: 'dwarf',
  // On quiet days this is what the player is after.
  bear_6: 'worker',
};

/** Until the fifth block of fog each prize is weighed: the player shall always have enough for the next block. */
const opening: Readonly<Record<string, QuestContent>> = {
  wheat_3: { goal: 1, prize: { exp: 25 } },
  dishes_0: { goal: 1, prize: { exp: 30, coins: 20 } },
  wood_1: { goal: 1, prize: { exp: 30, coins: 10 } },
  openfog_3: { goal: 1, prize: { exp: 40, coins: 20 } },
  wood_2: { goal: 1, prize: { exp: 35, coins: 15 } },
  wood_3: { goal: 1, prize: { exp: 25, wands: 5 } },
  king_1: { goal: 1, prize: { exp: 25, coins: 15 } },
  king_2: { goal: 1, prize: { exp: 25, wands: 5 } },
  wheat_4: { goal: 6, prize: { exp: 30, coins: 40 } },
  candies_4: { goal: 4, prize: { exp: 30, coins: 30 } },
};

const later: Readonly<Record<string, QuestContent>> = {
  king_3: { goal: 1, prize: { exp: 60, gold: 5 } },
  woodgenerator_1: { goal: 1, prize: { exp: 80, energy: 20 } },
  woodgenerator_2: { goal: 1, prize: { exp: 150, energy: 40 } },
  crystal_use: { goal: 1, prize: { exp: 40, gold: 3 } },
  kraken_0: { goal: 1, prize: { exp: 90, wands: 40 } },
};

/** They come again and again: a little for a little. */
const repeated: Readonly<Record<string, QuestContent>> = {
  r_collectfruit: { goal: [6, 12], prize: { exp: 90, wands: 40 } },
  r_createfruit: { goal: [1, 2], prize: { exp: 90, wands: 40 } },
  r_bonusmerge: { goal: [4, 8], prize: { exp: 90, coins: 30 } },
  r_open_freechest: { goal: [2, 3], prize: { exp: 75, coins: 30 } },
  r_open_herochest: { goal: [1, 2], prize: { exp: 90, coins: 40 } },
  r_open_randomchest: { goal: [3, 5], prize: { exp: 90, coins: 40 } },
  r_use_randomcastle: { goal: 1, prize: { exp: 90, wands: 60 } },
  r_use_randommine: { goal: [4, 8], prize: { exp: 90, energy: 15 } },
  r_builditems: { goal: [3, 6], prize: { exp: 120, wands: 60 } },
};

/** Each stage costs about three times the one before it, but a part of the way is done by then. */
const GROWTH = { coins: 1.3, exp: 1.8 };
/** Whoever comes to these needs thousands of wands for the next block of fog. */
const LATE = ['bamboo', 'sapphire', 'snow', 'lava', 'sand', 'asia', 'hunter', 'centaur', 'gnomes', 'shark'];

const families = new Families();
families.initialize();

/** "Make the next one" pays by how far the family is; a hero or a castle also brings gold. */
function payStage(id: string): QuestContent {
  const [code = '', stage] = id.split('_');
  const isLast = Number(stage) === families.get(code)!.units.length - 1;
  const exp = Math.round(12 * GROWTH.exp ** Number(stage));
  const coins = 5 * Math.round(3 * GROWTH.coins ** Number(stage));
  const wands = LATE.includes(code) && { wands: 5 * Math.round(exp / 10) };
  return { goal: 1, prize: { exp, ...(isLast ? { gold: 5 } : { coins }), ...wands } };
}

const derived = Object.keys(makeStageQuests(families, 'main', islandQuests));
/** The prince's country: whatever is no stage of a family pays as its first one. */
const abroad = Object.keys({ ...gardenQuests, ...towerQuests, ...snowQuests });
const payAbroad = (id: string) =>
  families.get(id.replace(/_\d+$/, '')) ? payStage(id) : { goal: 1, prize: { exp: 30, coins: 20 } };
/** Each stage of what is repaired at the tower leads to the next one. */
const repaired = ['rptrolley', 'rpcrane', 'rppress', 'rptelescope', 'rpdoorway', 'xmplane', 'xmbridge'];
export const repairs = repaired.flatMap((code) =>
  families
    .get(code)!
    .units.slice(1)
    .map((_, stage) => `${code}_${stage}`),
);
const payRepair = (id: string) => payStage(id.replace(/\d+$/, (stage) => String(Number(stage) + 1)));
const quests = Object.fromEntries(
  Object.entries({
    ...Object.fromEntries(repairs.map((id) => [id, payRepair(id)])),
    ...Object.fromEntries(abroad.map((id) => [id, payAbroad(id)])),
    ...Object.fromEntries(derived.map((id) => [id, payStage(id)])),
    ...{ ...repeated, ...later, ...opening },
  }).map(([id, content]) => {
    const speaker = speakers[id];
    return [id, { ...content, ...(speaker && { dialogue: makeDialogue(`Quest.${id}`, [speaker]) }) }];
  }),
);

export const jsons = { quests_data_json: { quests } };
