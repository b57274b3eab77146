import type { Subscription } from '../../../engine/EventEmitter.ts';
import { host } from '../../../engine/host.ts';
import { ONE_HOUR, ONE_MINUTE, parseInterval } from '../../../engine/util/intervals.ts';
import { getChildType, missionTypes } from '../../../framework/core/missionTypes.ts';
import { Random } from '../../../framework/core/Random.ts';
import { Reward } from '../../../framework/rewards/Reward.ts';
import { type GameEvents, showCount } from '../../../map2d/gameEvents.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { GetKey } from '../../../map2d/unitKeys.ts';
import { BUILD, COMPLETE_MINING, RUDOLF_COMPLETED, SPAWN } from '../../../merge/game/events.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import { replace } from '../../../merge/game/spawning.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { hasProperParent } from '../hasProperParent.ts';
import type { Mission } from '../Mission.ts';
import type { MissionLogic } from '../MissionLogic.ts';

const { TYPE_SNAIL_FEAST } = missionTypes;

/** Points, and the unit that has earned them. */
type Score = readonly [points: number, unit: Unit] | undefined;
type Scores = { readonly [Type in keyof GameEvents]?: (event: GameEvents[Type]) => Score };

/** The least and the most for a merge, by the stage of what comes out of it; the last ones stay. */
const MERGED: readonly (readonly [least: number, most: number])[] = [
  [0, 0],
  [1, 1],
  [1, 3],
  [2, 5],
  [4, 7],
  [6, 9],
  [8, 11],
  [10, 13],
];
/** Coins and experience fly first. */
const AFTER_PRIZE = 500;

const LAST_RESOURCE_STAGE = 3;

/** The longer the work took, the more it is worth. */
function gradeWork(duration: number): number {
  if (duration >= ONE_HOUR) return 3;
  if (duration >= 10 * ONE_MINUTE) return 2;
  return duration > 0 ? 1 : 0;
}

function gradeMerge({ stage }: UnitReference): number {
  const [least, most] = MERGED[stage] ?? MERGED.at(-1)!;
  return least + Math.floor(host.random() * (most - least + 1));
}

/** Two snails and a half for one of the stage below, in round numbers. */
export function getSnailPoints(stage: number): number {
  if (stage < 3) return [0, 1, 3][stage]!;
  const points = Math.round(2.5 * getSnailPoints(stage - 1));
  return 5 * (points % 5 > 2.5 ? Math.ceil(points / 5) : Math.floor(points / 5));
}

const builders: Scores = {
  [COMPLETE_MINING]: ({ unit, task }) => [gradeWork(parseInterval(task.time ?? 0)), unit],
  [BUILD]: ({ affected, time }) => [gradeWork(time), affected],
  [RUDOLF_COMPLETED]: ({ unit, points }) => [points, unit],
  // What still has to be built counts when it stands.
  [SPAWN]: ({ unit, affected }) =>
    Array.isArray(affected) && unit.isBuilt() ? [gradeMerge(unit), unit] : undefined,
};

const racers: Scores = {
  [SPAWN]: ({ unit }) =>
    unit.code === mirvane.travelBook.getCurrentPage().board.race?.snail
      ? [getSnailPoints(unit.stage), unit]
      : undefined,
};

/** What is said where they race. */
function findRaceStory(): MissionLogic['unitStory'] {
  const game = currentMerge();
  const [unit] = game?.map.listAvailableUnits((each) => each.getData().mission === TYPE_SNAIL_FEAST) ?? [];
  const story = unit && game?.unitStories.findStory(GetKey(unit));
  return story && { story, unit };
}

/** A feast on the board of an expedition: whatever the player does there counts against his rivals. */
export class FeastExpeditionLogic implements MissionLogic {
  private readonly scores: Scores;
  private readonly subscription: Subscription | undefined;

  unitStory: MissionLogic['unitStory'];

  constructor(
    private readonly mission: Mission,
    isNew = false,
  ) {
    this.scores = this.isRace() ? racers : builders;
    if (!mission.isRunning()) return;
    const isFirst = isNew && mirvane.missionManager.getRemovalTime(mission.type) === undefined;
    if (isFirst && this.isRace()) this.unitStory = findRaceStory();
    this.subscription = mirvane.eventBus.on(
      'gameCount',
      <Type extends keyof GameEvents>(type: Type, event: GameEvents[Type]) =>
        this.collect(this.scores[type]?.(event)),
    );
  }

  private isRace(): boolean {
    return getChildType(this.mission.type) === TYPE_SNAIL_FEAST;
  }

  unsubscribe(): void {
    this.subscription?.clear();
  }

  /** The points count at once, and fly when the player sees what he has done. */
  private collect(score: Score): void {
    const { mission } = this;
    if (!score?.[0] || !hasProperParent(mission.record)) return;
    const [amount, unit] = score;
    const reward = new Reward('mission', { amount, missionType: mission.type });
    reward.receiveReward();
    const delay = unit.getData().createPrize ? AFTER_PRIZE : 0;
    showCount(() => reward.collectRewardsAnimation(unit, { delay }));
  }

  /** Without a race there are no snails. */
  beforeRemove(): void {
    const game = currentMerge();
    const race = game?.page.board.race;
    if (!race || !this.isRace() || mirvane.gameModes.multipleHeroes) return;
    const snails = game.map.listAvailableUnits({ code: race.snail });
    for (const unit of snails) {
      const code = Random.mathChoose(mirvane.unitsLibrary.listAvailableByType(race.resource));
      if (code) replace(game, unit, { code, stage: Math.min(unit.stage, LAST_RESOURCE_STAGE) });
    }
    const tell = () => void game.centerHint.create({ text: 'SnailFeast.snailsLeft' });
    // Still behind the window with the prize.
    if (snails.length > 0) mirvane.meta.whenFreeFocus(tell);
  }
}
