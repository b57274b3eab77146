import type { BoardGame } from '../src/map2d/BoardGame.ts';

/**
 * What a game answers that has nothing but a board: no workers, quests, fog, energy or records. Games without the rest
 * begin with these and put their own answers over them.
 */
export function quietAnswers(): Omit<BoardGame, 'map' | 'merge' | 'mergeBonus' | 'spawn'> {
  return {
    initialized: false,
    unitSaver: { update() {}, remove() {} },
    fogs: { fakeUnits: {}, isOpened: () => true },
    workers: { findAssigned: () => undefined, clearAssignment() {}, removeInstant() {}, save() {} },
    customers: { onUnitRemoved() {} },
    centerHint: { create() {}, finishCenterHint() {} },
    tutorial: { isActive: () => false, processFresh() {}, checkTargets: () => false },
    userStatus: { reportUserAction() {} },
    counter: { setTimeout() {}, isActive: () => false, trigger() {} },
    confirmMerge: (_unit, _target, _bonus, answer) => answer(true),
    onUnitAvailable() {},
    addReward() {},
    addRewards() {},
    calcSpeedUpPrice: () => 0,
    showSpeedUp() {},
    isKept: () => false,
    findLocalPass: () => undefined,
    findClanCup: () => undefined,
    updateBuilt() {},
  };
}
