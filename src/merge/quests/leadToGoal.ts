import { UnitLocator } from '../advice/UnitLocator.ts';
import type { Merge } from '../game/Merge.ts';
import type { Quest } from './Quest.ts';

/** Leads the player to where he can act for the quest. */
export function leadToGoal(quest: Quest, game: Merge): void {
  // It is paid as soon as its window has closed.
  if (quest.isFinished()) return;
  const { config, entry, type, unit = {} } = quest;
  const { getFindTargets } = entry.dynamic ?? {};
  const isReached = () => quest.isFinished();
  if (entry.campaign)
    UnitLocator.find(
      game,
      type,
      { ...unit, stage: (unit.stage ?? 0) - 1 },
      { useStageForCustomerSearch: true, isReached },
    );
  else UnitLocator.find(game, type, unit, { ...config, getFindTargets, isReached });
}
