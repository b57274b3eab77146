import { FEED_HERO, MERGE, OPENFOG, SPAWN } from '../../merge/game/events.ts';
import type { MergeLesson } from '../../merge/lessons/MergeTutorials.ts';

interface Beginning {
  /** Of the first hero who can be finished. */
  hero: string;
  /** Of what heroes eat there. */
  fruit: string;
  /** One for each step that needs a word. */
  texts: readonly [merge: string, grow: string, pick: string, feed: string, fog: string];
}

/** A hero gathers wands for fruit, and wands open the fog. */
export function feedLesson({ hero, fruit, texts }: Beginning): MergeLesson {
  const [merge, grow, pick, feed, fog] = texts;
  const grown = (stage: number) => ({ code: fruit, stage });
  return {
    steps: [
      { type: MERGE, targets: { code: hero, stage: 0 }, person: 'king', text: merge },
      { type: MERGE, targets: grown(0), person: 'dwarf', text: grow },
      { type: MERGE, targets: grown(1) },
      { type: MERGE, targets: grown(2) },
      { type: SPAWN, targets: grown(3), person: 'dwarf', text: pick },
      { type: FEED_HERO, targets: grown(4), person: 'king', text: feed },
      {
        ...{ type: OPENFOG, targets: 'fog1', wait: '10 seconds', controls: 'MenuBarWandsItem' },
        ...{ person: 'king', text: fog },
      },
    ],
  };
}
