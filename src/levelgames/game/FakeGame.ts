/*
 * Stands in for a running game where views need just the level's content. The constructor builds a
 * small level from that content and puts the object into `runningLevel`, where views look for the
 * game; `stop` takes it out again. Whoever creates one has to stop it, or it stays there as the
 * current game.
 */
import { humanReadableNumber } from '../../engine/util/numbers.ts';
import { Episode } from '../../levels/Episode.ts';
import type { LevelContent } from '../../levels/levelContent.ts';
import type { LevelGame } from './LevelGame.ts';
import type { LevelRewards } from './levelRewards.ts';
import { runningLevel } from './runningLevel.ts';

const nothing = () => {};

/** Has the content of a level, for views that are seen without a game. It is always busy, and nothing happens in it. */
export class FakeGame {
  readonly level;
  readonly rewards: LevelRewards = {};
  readonly counter = { isActive: () => true, registerStage: nothing, trigger: nothing, setTimeout: nothing };
  readonly parts = {};
  stopped = false;
  onGoldRewardAdded: () => void = nothing;
  readonly on = nothing;

  constructor(readonly levelContent: LevelContent) {
    const { episodeNo = 0, levelNo = 0, hard, tricky } = levelContent;
    this.level = {
      ...{ quick: true, content: levelContent, episodeNo, levelNo },
      episode: {
        ...{ isBonusRound: () => false, isBonusWorldLevel: () => false },
        bundleId: () => Episode.BundleId(episodeNo),
      },
      getHumanReadableNumber: () => humanReadableNumber(episodeNo, levelNo),
      isHard: () => Boolean(hard),
      isTricky: () => Boolean(tricky),
    };
    runningLevel.game = this as unknown as LevelGame;
  }

  getMissionType(): undefined {}

  stop(): void {
    this.stopped = true;
    // A newer game may have taken the place meanwhile, and must not be removed by the end of this
    // one.
    if (runningLevel.game === (this as unknown)) runningLevel.game = undefined;
  }
}
