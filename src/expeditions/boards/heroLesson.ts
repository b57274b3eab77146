import { HARVEST, MERGE, OPENFOG, REFILL, SPAWN, START_MINING } from '../../merge/game/events.ts';
import type { MergeLesson, TutorialStep } from '../../merge/lessons/MergeTutorials.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';

interface Beginning {
  /** Of the first hero who can be finished; one piece is missing. */
  hero: string;
  /** Of what the worker is sent to. */
  source: string;
  /** One for each step that needs a word. */
  texts: readonly [merge: string, harvest: string, fog: string, mine: string, take: string, refill: string];
}

/** On a board without energy: a hero gathers wands, wands open the fog, and what lies there is worked. */
export function heroLesson({ hero, source, texts }: Beginning): MergeLesson {
  const [merge, harvest, fog, mine, take, refill] = texts;
  const finished: UnitReference = { code: hero, stage: 1 };
  const sources = [0, 1, 2].map((stage) => ({ code: source, stage }));
  const steps: TutorialStep[] = [
    { type: MERGE, targets: { code: hero, stage: 0 }, text: merge, tankAmount: 'beginner' },
    { type: HARVEST, targets: finished, text: harvest },
    { type: HARVEST, targets: finished, noScroll: true, text: harvest },
    { type: OPENFOG, targets: 'fog1', wait: '10 seconds', controls: 'MenuBarWandsItem', text: fog },
    { type: START_MINING, targets: sources, text: mine },
    { type: SPAWN, targets: sources, wait: '15 seconds', text: take },
    { type: REFILL, targets: finished, text: refill, tankAmount: 'refill' },
  ];
  return { steps: steps.map((step) => ({ ...step, person: 'king' })) };
}
