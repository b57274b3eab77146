/*
 * Turns events of the game into counts for the daily tasks. countPlay listens on the event bus and
 * looks up the counter for each event type; types without one are ignored. A counter reads what
 * the event affected and calls count once, several times or not at all. Goals and progress are
 * left to the callback, which gets just a task name and, for merges, the number of units.
 */
import { type GameEvents, HARVEST, PRIZE_HARVESTED } from '../../../map2d/gameEvents.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { BUILD, COMPLETE_MINING, MERGE, MINE, OPENFOG, SPAWN } from '../../../merge/game/events.ts';
import { mirvane } from '../../../mirvane.ts';
import type { DailyTaskName, TaskSubject } from './DailyTasksConfig.ts';

type Count = (name: DailyTaskName, options?: TaskSubject) => void;

/** From this stage on a plant is ripe. */
const RIPE = 4;
/** What plants come out of. */
const PLANT_SOURCES = ['chest', 'fruit', 'source'];

const isRainbow = (unit: Unit) => unit.code === 'crystal' && unit.stage === unit.getFamily().units.length - 1;
const isList = (affected: GameEvents[typeof SPAWN]['affected']): affected is readonly Unit[] =>
  Array.isArray(affected);

function countNewUnit({ unit, affected }: GameEvents[typeof SPAWN], count: Count): void {
  const type = unit.getType();
  if (type === 'fruit' && unit.stage < RIPE) {
    // A list has no getType, so a young plant that comes from a merge does not count; one that
    // comes from nothing or from a single plant source does.
    const isGrown = !affected || ('getType' in affected && PLANT_SOURCES.includes(affected.getType() ?? ''));
    if (isGrown) count('GROW_PLANT');
  } else if (isList(affected)) {
    // Compares with the first unit alike: stage 1 out of two of stage 0 counts, stage 0 out of
    // stage 0 does not. Where none is alike, the unit is compared with its own stage, which is
    // never greater.
    const hasGrownFrom = (isAlike: (other: Unit) => boolean) =>
      unit.stage > (affected.find(isAlike)?.stage ?? unit.stage);
    if (type === 'source' && hasGrownFrom((other) => other.getType() === type)) count('CREATE_SOURCE');
    if (unit.code === 'wands' && hasGrownFrom(({ code }) => code === unit.code)) count('MERGE_SOLDIERS');
  }
}

/** What each event of the game is for the daily tasks. */
const counters: { readonly [Type in keyof GameEvents]?: (event: GameEvents[Type], count: Count) => void } = {
  [MINE]({ affected }, count) {
    const { source, mineable } = affected.getData();
    if (source && mineable) count('DESTROY_ENT');
  },
  [COMPLETE_MINING]({ task }, count) {
    if (task.energy) count('USE_WORKER');
  },
  [BUILD](_event, count) {
    count('USE_WORKER');
    count('BUILD');
  },
  [MERGE]({ affected }, count) {
    count('MERGE', { mergeAmount: affected.length });
    // Counts once for a merge, however many such crystals are in it.
    if (affected.some(isRainbow)) count('USE_RAINBOW');
  },
  [HARVEST]({ affected }, count) {
    if (affected.getType() === 'fruit') count('HARVEST_FRUITS');
  },
  [PRIZE_HARVESTED]({ affected }, count) {
    if (affected.getData().chest) count('OPEN_CHEST');
  },
  [SPAWN]: countNewUnit,
  [OPENFOG]: (_event, count) => count('OPEN_FOG'),
};

/** Reports what the player does on whatever board he plays. */
export function countPlay(count: Count): void {
  mirvane.eventBus.on('gameCount', <Type extends keyof GameEvents>(type: Type, event: GameEvents[Type]) =>
    counters[type]?.(event, count),
  );
}
