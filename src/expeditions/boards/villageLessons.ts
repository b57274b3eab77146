import { HARVEST, MERGE, OPENFOG, REFILL, SPAWN, START_MINING } from '../../merge/game/events.ts';
import type { MergeLesson, TutorialStep } from '../../merge/lessons/MergeTutorials.ts';

interface Beginning {
  /** Of the first hero; his three pieces lie on the shore. */
  hero: string;
  /** Two of them stand there, too. */
  source: string;
  texts: { mine: string; merge: string; fog: string };
}

/** What the player learns in a seasonal village: from the first piece of a hero to his first wands. */
export function villageLessons({ hero, source, texts }: Beginning): Record<string, MergeLesson> {
  const piece = { code: hero, stage: 0 };
  const finished = { code: hero, stage: 1 };
  const ground = { code: source, stage: 0 };
  /** Two sources with two tasks each, one after the other. */
  const tasks = [0, 1, 0, 1].map((mined) => ({ ...ground, mined }));
  const mine = tasks.flatMap((task, index): TutorialStep[] => [
    { type: START_MINING, targets: task, ...(index === 0 && { text: texts.mine }) },
    { type: SPAWN, targets: ground, wait: '10 seconds' },
  ]);
  return {
    [`story_${hero}_0`]: {
      steps: [
        ...mine,
        {
          ...{ type: MERGE, targets: piece, person: 'dwarf', wait: '6 seconds' },
          ...{ text: texts.merge, tankAmount: 'beginner' },
        },
      ],
    },
    [`story_${hero}_1`]: {
      steps: [
        // The fog costs all that he has gathered.
        { type: HARVEST, targets: finished, allMoves: true },
        {
          ...{ type: OPENFOG, targets: 'fog1', person: 'dwarf', wait: '10 seconds' },
          ...{ text: texts.fog, controls: 'MenuBarWandsItem' },
        },
        { type: REFILL, targets: finished, tankAmount: 'refill' },
      ],
    },
  };
}
