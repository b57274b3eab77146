/*
 * Describes the daily tasks that games played in levels can offer, and puts them into the shared
 * task tables. Each row in goals draws a goal and may add a filter, a check of stored data, a
 * description and an icon; about() builds those parts for tasks on a color, a card value or a
 * suit. Nothing shared changes until installLevelTasks() is called, which gives every row the same
 * reward function and publishes the table.
 */
import { styles } from '../../boot/base/styles.ts';
import type { GameType } from '../../boot/config/projects.ts';
import { frame } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { isKnockoutGame } from '../../boot/shortcuts.ts';
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import {
  between,
  canWatchAds,
  completeAll,
  type DailyTaskData,
  type DailyTaskRow,
  type DailyTaskTable,
  dailyTaskTables,
  dailyTaskTypes,
  inSlots,
  LONG,
  MIDDLE,
  nameGoal,
  SHORT,
} from '../../features/missions/dailyTasks/DailyTasksConfig.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { Random } from '../../framework/core/Random.ts';
import { RewardsConfig } from '../../framework/rewards/RewardsConfig.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { __generateNotLocalizedText } from '../../framework/ui/kit/texts.ts';
import { mirvane } from '../../mirvane.ts';
import { prepareRewardByRich } from '../way/prepareRewardByRich.ts';
import { drawLetter, subjects } from './drawnThings.ts';
import { levelTaskTypes } from './levelTaskTypes.ts';

type Row = Omit<DailyTaskRow, 'reward'>;
type SubjectTask = keyof typeof subjects;

/**
 * A merged copy, so that goals can be keyed by both sets of names while this module loads; the
 * shared dailyTaskTypes gets the level names only in installLevelTasks().
 */
const types = { ...dailyTaskTypes, ...levelTaskTypes };

/** Gold is worth less there to whoever has much of it. */
const SUITED_TYPES = ['board', 'match3'];

/**
 * Picks at random from the prizes that RewardsConfig lists for the slot, so the slot needs a list
 * there that is not empty.
 */
function rewardTask(slot: number): RewardMap {
  const prize = Random.choose(RewardsConfig.DailyTask[slot]!)!;
  return SUITED_TYPES.includes(mirvane.config.type) ? prepareRewardByRich(prize) : prize;
}

/**
 * Returns a check, not a result: the type of game is read when the filter runs, not when goals is
 * built.
 */
const isOfType = (type: GameType) => () => mirvane.config.type === type;

/** A multiple of the step, in all these slots. */
const round = (slots: readonly number[], step: number, least: number, most: number) =>
  inSlots(slots, step * Math.floor(Random.random(least, most) / step));

// ---- tasks about one of several things

const listThings = () =>
  Object.entries(subjects).flatMap(([type, { choice }]) => choice.map((thing) => ({ type, thing })));
/**
 * Color cells are named by color alone, such as ColorCell.a.Title; the rest by type and thing,
 * such as DailyTask.25.q.
 */
const thingName = composed(listThings, ({ type, thing }) =>
  type === String(types.COLLECT_COLOR_CELLS) ? `ColorCell.${thing}.Title` : `DailyTask.${type}.${thing}`,
);
const thingIcon = composed(listThings, ({ type, thing }) =>
  frame('level_tasks', `task_icon_${type}_${thing}_png`),
);

/**
 * The parts of a row that deal with the drawn thing. drawGoals gives the amounts and draw() adds
 * the thing under the subject's own field, so a suit task ends up with its goals and, say,
 * cardSuit: 'clubs'.
 */
function about(type: SubjectTask, drawGoals: () => DailyTaskData): Row {
  const { choice, name, what } = subjects[type];
  const draw = (data: DailyTaskData): DailyTaskData => ({ ...data, [what]: Random.choose(choice) });
  // The thing must be one of choice, since only those are listed for names and icons; dynamic and
  // read both return such data.
  const find = (data: DailyTaskData) => ({ type: String(type), thing: data[what]! });
  return {
    dynamic: () => draw(drawGoals()),
    // A stored thing that is not offered is drawn anew while the other fields stay: color 'c'
    // becomes 'a', 'b' or 'd'.
    read: (data) => (choice.includes(data[what]!) ? data : draw(data)),
    describe: (data) => ({ [name]: Messages.get(thingName(find(data))) }),
    createIcon: (data) => new Sprite(thingIcon(find(data))),
  };
}

// ---- words with a letter

const drawLetterTask = (): DailyTaskData =>
  Random.nextDouble() < 0.5
    ? { ...round(MIDDLE, 5, 50, 75), letter: drawLetter('easy') }
    : { ...round(LONG, 5, 125, 150), letter: drawLetter('hard') };

function createLetterTile({ letter = '' }: DailyTaskData): Node {
  const tile = new Sprite(frame('level_tasks', 'letter_bg_png'));
  const { DAILY_TASK_BOOSTER_AMOUNT_TEXT: font } = styles.FONTS;
  tile
    .addChild(__generateNotLocalizedText(letter.toUpperCase(), font))
    .setPosition(tile.width / 2, tile.height / 2);
  return tile;
}

/** What counts here, and when it can be done. */
const goals: Readonly<Record<number, Row>> = {
  [types.WATCH_ADS]: { dynamic: between(SHORT, 5, 7), filter: canWatchAds },
  [types.USE_BOOSTER]: {
    dynamic: between(SHORT, 3, 5),
    // Without a booster manager the list counts as empty, and the filter says no.
    filter: () => (mirvane.boosters?.listBoosters() ?? []).length > 0,
  },
  [types.USE_BOOSTER_BEFORE]: {
    dynamic: between(SHORT, 3, 5),
    filter: () => (mirvane.boosters?.listBoostersBefore() ?? []).length > 0,
  },
  [types.PASS_DAILY_CUP_LEVEL]: {
    dynamic: between(SHORT, 2, 3),
    filter: () => mirvane.dailyCup?.isAvailable() ?? false,
  },
  [types.PLAY_MINI_GAME]: {
    dynamic: between(SHORT, 1, 1),
    filter: () => mirvane.periodicBonus !== undefined,
  },
  [types.PASS_LEVEL]: { dynamic: between(MIDDLE, 12, 15) },
  [types.PASS_LEVEL_HARD]: { dynamic: between(MIDDLE, 3, 4), filter: () => !isKnockoutGame() },
  [types.PASS_KNOCKOUT]: { dynamic: between(MIDDLE, 1, 1), filter: isKnockoutGame },
  [types.SPEND_GOLD]: { dynamic: () => round(LONG, 50, 500, 750), describe: nameGoal },
  [types.COMPLETE_ALL]: { dynamic: completeAll },

  [types.USE_MULTI_COLOR_CELL]: { dynamic: between(LONG, 25, 30), filter: isOfType('match3') },
  [types.COLLECT_COLOR_CELLS]: {
    ...about(types.COLLECT_COLOR_CELLS, () => ({
      ...round(MIDDLE, 100, 500, 1000),
      ...round(LONG, 100, 2500, 3000),
    })),
    filter: isOfType('match3'),
  },
  [types.COLLECT_HERO_CELLS]: {
    ...about(types.COLLECT_HERO_CELLS, between(LONG, 25, 30)),
    filter: isOfType('match3'),
  },

  [types.GUESS_WORDS_WITH_LETTER]: {
    dynamic: drawLetterTask,
    filter: () => mirvane.config.type === 'board' && mirvane.settings.language !== 'ko',
    // Unlike in about(), no replacement is drawn for stored data that lacks its letter; the answer
    // is undefined.
    read: (data) => (data.letter ? data : undefined),
    describe: ({ letter = '' }) => ({ letter: letter.toUpperCase() }),
    createIcon: createLetterTile,
  },
  [types.GUESS_LONG_WORDS]: { dynamic: between(LONG, 20, 20), filter: isOfType('board') },

  [types.COLLECT_CARDS_BY_VALUE]: {
    ...about(types.COLLECT_CARDS_BY_VALUE, () => round(LONG, 5, 25, 50)),
    filter: isOfType('solitaire'),
  },
  [types.COLLECT_CARDS_BY_SUIT]: {
    ...about(types.COLLECT_CARDS_BY_SUIT, () => round(MIDDLE, 5, 50, 75)),
    filter: isOfType('solitaire'),
  },
  [types.GET_FULL_COMBO]: { dynamic: between(LONG, 15, 15), filter: isOfType('solitaire') },
};

const own: readonly number[] = Object.values(levelTaskTypes);
const title = composed(own, (type) => `DailyTask.${type}.Title`);
/**
 * Rows with a createIcon make their own picture, so no frame named by type alone is listed for
 * them. Every number in levelTaskTypes needs a row in goals, or this filter throws while the
 * module loads.
 */
const icon = composed(
  own.filter((type) => !goals[type]!.createIcon),
  (type) => frame('level_tasks', `task_icon_${type}_png`),
);

/** From now on the tasks of the day are about levels. */
export function installLevelTasks(): void {
  // Changes the shared object in place, so whoever has imported it sees the level names too.
  Object.assign(dailyTaskTypes, levelTaskTypes);
  const { board } = dailyTaskTables;
  const levels: DailyTaskTable = {
    rows: Object.fromEntries(
      Object.entries(goals).map(([type, goal]) => [type, { ...goal, reward: rewardTask }]),
    ),
    // Types from the common list, such as WATCH_ADS, are not in own and keep the title and icon of
    // the board table.
    title: (type) => (own.includes(type) ? title : board.title)(type),
    icon: (type) => (own.includes(type) ? icon : board.icon)(type),
    own: { bundle: 'level_tasks', chest: frame('level_tasks', 'chest_png') },
  };
  dailyTaskTables.levels = levels;
}
