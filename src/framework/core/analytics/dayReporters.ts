/*
 * Turns the record of a finished day into events. PlaySession fetches this code late and calls
 * reportSession once for each ended day, which passes the record through the reporters one after
 * another. They share no state and only read the record, whose keys are mostly event names;
 * whenSet and whenBegun build the simple ones, and the others work out values, limits or endings.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { throwAsync } from '../../../engine/util/throwAsync.ts';
import { mirvane } from '../../../mirvane.ts';
import { Availables } from '../Availables.ts';
import { isRecord } from '../storage/RecordFields.ts';
import { ACTIVE_ON_EXPEDITIONS, type DayRecord } from './dayRecord.ts';

type Reporter = (day: DayRecord) => void;

/** The most tasks that a day has. */
const DAILY_TASKS = 6;
/** Players of so few days are reported apart. */
const NEW_DAYS = 3;
const PLANTS = [EVENTS.EARNED_COINSPLANT, EVENTS.EARNED_RUBIESPLANT, EVENTS.EARNED_ENERGYPLANT];
const PLANT_STAGES = [0, 1, 2];

const { STATS, TARGET_FOR_BUYING, DEBUG } = EVENTS;

/**
 * A missing or non-numeric entry counts as 0, so callers can compare the result without further
 * checks.
 */
function count(day: DayRecord, key: string): number {
  return Number(day[key]) || 0;
}

function counts(value: unknown): [key: string, value: unknown][] {
  return isRecord(value) ? Object.entries(value) : [];
}

const whenSet =
  (...names: string[]): Reporter =>
  (day) => {
    for (const name of names) if (day[name]) logEvent(name);
  };

/**
 * The event takes the whole key of the record, not just its beginning, so whatever follows the
 * beginning stays in the name.
 */
const whenBegun =
  (beginnings: string[], ending = ''): Reporter =>
  (day) => {
    for (const [key, value] of Object.entries(day))
      if (value && beginnings.some((beginning) => key.startsWith(beginning))) logEvent(key + ending);
  };

const reportAdverts: Reporter = (day) => {
  const { DAY_1_ADS_COUNT, DAY_1_ADS_VALUE } = TARGET_FOR_BUYING;
  const { REWARDED_AVAILABLE_DAU, REWARDED_NOADS_DAU, REWARDED_ERROR_DAU, REWARDED_DAU } = STATS;
  whenSet(REWARDED_AVAILABLE_DAU, REWARDED_NOADS_DAU, REWARDED_ERROR_DAU, REWARDED_DAU)(day);
  const watched = count(day, DAY_1_ADS_COUNT);
  // Fewer than five adverts are not told at all, not even as a smaller value.
  if (watched >= 5) {
    logEvent(DAY_1_ADS_COUNT, { value: watched });
    logEvent(STATS.DAY_1_ADS_COUNT_DAU);
  }
  const value = count(day, DAY_1_ADS_VALUE);
  if (value) logEvent(DAY_1_ADS_VALUE, { value, currency: 'USD' });
  const vip = count(day, STATS.VIP_REWARDED_WATCHED);
  if (!vip) return;
  logEvent(STATS.VIP_REWARDED_WATCHED, { value: vip });
  logEvent(STATS.VIP_REWARDED_DAU);
};

const reportDailyTasks: Reporter = (day) => {
  // This asks about the player as he is now, at the time of reporting, which can be later than the
  // day itself.
  if (!mirvane.user.checkAvailable(Availables.DAILY_TASKS)) return;
  logEvent(EVENTS.SESSION_DAILY_TASK_AVAILABLE);
  whenSet(EVENTS.SESSION_DAILY_TASK_OPEN_WINDOW)(day);
  // Higher counts share the last name: 3 finished tasks end in _3, but 6 and 8 both end in _6.
  for (const name of [EVENTS.SESSION_DAILY_TASK_FINISH, EVENTS.SESSION_DAILY_TASK_REWARD])
    if (day[name]) logEvent(`${name}_${Math.min(count(day, name), DAILY_TASKS)}`);
};

/**
 * The steps add up rather than exclude each other: 4 helps tell the daily event, one-and-more and
 * three-and-more. The daily event goes out even with none.
 */
const reportHelp: Reporter = (day) => {
  const helped = count(day, EVENTS.HELP_BY_FIVE_ATTEMPTS);
  logEvent(EVENTS.HELP_BY_ATTEMPTS_DAU);
  if (helped >= 1) logEvent(EVENTS.HELP_BY_ATTEMPTS_ONE_AND_MORE);
  if (helped >= 3) logEvent(EVENTS.HELP_BY_ATTEMPTS_THREE_AND_MORE);
  if (helped >= 5) logEvent(EVENTS.HELP_BY_ATTEMPTS_FIVE_AND_MORE);
};

/**
 * Takes nothing from the day but tells the current settings. As it waits for initialization, its
 * events can come after those of later reporters.
 */
const reportPictures: Reporter = () => {
  mirvane.whenAllInitialized(() => {
    logEvent(STATS.RESOLUTION + mirvane.settings.resolution);
    logEvent(STATS.WEBP + Boolean(mirvane.config.webpSupport));
  });
};

/** What players own and earn, by their level. */
const reportUnits: Reporter = (day) => {
  const units = day[EVENTS.UNITS_AMOUNT];
  if (isRecord(units)) {
    for (const [unit, value] of counts(units.amount))
      logEvent(`${EVENTS.UNITS_AMOUNT}_${unit}_${units.level}`, { value });
    logEvent(`${EVENTS.UNITS_AMOUNT_DAU}_${units.level}`);
  }
  // Three plants in three stages make nine keys, each holding amounts by level: { 7: 35 } under
  // earned_coinsplant_2 becomes earned_coinsplant_2_7 with the value 35.
  const plants = PLANTS.flatMap((plant) => PLANT_STAGES.map((stage) => `${plant}_${stage}`));
  for (const key of [EVENTS.EARNED_MAGICPLANT, ...plants])
    for (const [level, value] of counts(day[key])) logEvent(`${key}_${level}`, { value });
  // The record nests units within levels, while the event names the unit first.
  for (const [level, prizes] of counts(day[EVENTS.CASTLE_PRIZES]))
    for (const [unit, value] of counts(prizes))
      logEvent(`${EVENTS.CASTLE_PRIZES}_${unit}_${level}`, { value });
};

const reportActiveTime: Reporter = (day) => {
  const value = count(day, STATS.ACTIVE_TIME);
  if (!value) return;
  const age = mirvane.user.getDaysSinceRegistration() <= NEW_DAYS ? 'new' : 'old';
  logEvent(`${STATS.ACTIVE_TIME}_${age}`, { value });
  logEvent(`${STATS.ACTIVE_TIME_DAU}_${age}`);
};

/** Tests compare where their players spend their time. */
const reportTests: Reporter = (day) => {
  const { abTest } = mirvane;
  const main = count(day, STATS.ACTIVE_TIME);
  const played = counts(day[ACTIVE_ON_EXPEDITIONS]);
  // 'main' carries the whole active time, including minutes spent on expeditions, because
  // PlaySession counts such a minute in both places. It is left out when there was no activity.
  for (const [expedition, value] of main ? [...played, ['main', main] as const] : played) {
    abTest.allLogEvent(STATS.ACTIVE_TIME, { value, expedition });
    abTest.allLogEvent(STATS.ACTIVE_TIME_DAU, { expedition });
  }
  abTest.allLogEvent(STATS.DAU, { expedition: 'main' });
  const beginning = `${EVENTS.EXPEDITION_DAU}_`;
  // What follows the beginning and its underscore is the expedition, which allLogEvent compares
  // with the list of each test that has one.
  for (const [key, value] of Object.entries(day))
    if (value && key.startsWith(beginning))
      abTest.allLogEvent(STATS.DAU, { expedition: key.slice(beginning.length) });
};

/** What is told of a day of play once it is over, in this order. */
const reporters: readonly Reporter[] = [
  reportAdverts,
  reportDailyTasks,
  reportHelp,
  reportPictures,
  whenBegun([EVENTS.CUP_DAU, EVENTS.CUP_PLAYERS]),
  whenBegun([EVENTS.MINIGAME_FINISH], '_dau'),
  whenBegun([EVENTS.MISSION_DAU]),
  whenSet(EVENTS.BONUS_WORLD_DAU, EVENTS.BONUS_WORLD_LEVEL_DAU),
  whenSet(EVENTS.SLOT_MACHINE_DAU, EVENTS.SLOT_MACHINE_SPIN_DAU),
  whenSet(EVENTS.FUND_DAU),
  whenBegun([EVENTS.EXPEDITION_DAU]),
  whenSet(DEBUG.MERGE.UNKNOWN_UNIT_DAU, DEBUG.UNKNOWN_MISSION_DAU),
  whenSet(EVENTS.CLANS_DAU),
  reportUnits,
  reportActiveTime,
  reportTests,
];

export function reportSession(day: DayRecord): void {
  for (const report of reporters)
    try {
      report(day);
    } catch (error) {
      // Thrown outside this loop, so one failing reporter does not keep the rest of the day from
      // being told.
      throwAsync(error);
    }
}
