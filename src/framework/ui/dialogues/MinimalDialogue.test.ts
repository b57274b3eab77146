/*
 * Puts a dialogue on stages of several sizes and checks where its parts land in the world. The
 * helper needs a stage first, because it adds the dialogue to that stage's scene before displaying
 * it. Time is moved by hand: through the clock for the late error, and through stage frames for
 * the delay and the fades.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { type TestClock, useTestClock } from '../../../../test/clock.ts';
import { useServices } from '../../../../test/services.ts';
import { makeStage, type Stage } from '../../../../test/stage.ts';
import { director } from '../../../engine/Director.ts';
import { type Rect, rectContains, rectOverlaps } from '../../../engine/geometry.ts';
import { type Mirvane, mirvane } from '../../../mirvane.ts';
import { WideMode } from '../WideMode.ts';
import { MinimalDialogue, type MinimalDialogueOptions } from './MinimalDialogue.ts';

const TEXT = 'Put my three caps together, and I will come to you at once!';

let clock: TestClock;

beforeEach(() => {
  clock = useTestClock();
  useServices('ravave', { audio: { playSound() {} } as unknown as Mirvane['audio'] });
});

afterEach(() => void makeStage());

function show(stage: Stage, options: MinimalDialogueOptions): MinimalDialogue {
  mirvane.wideMode = new WideMode();
  const dialogue = stage.scene.addChild(MinimalDialogue.create({ text: TEXT, ...options }));
  dialogue.display();
  return dialogue;
}

/** What of it is seen: the person, when there is one, and the bubble. */
const partsOf = (dialogue: MinimalDialogue) => dialogue.children.map((part) => part.getGlobalBoundingBox());

// The last column is the number of parts expected, two when left out. The window spans 570 to 1995
// of 2564, which leaves columns of 570 and 569 at its sides, so the bubble stands there alone.
it.each<[string, { width: number; height: number }, Rect, parts?: number]>([
  ['a phone', { width: 660, height: 1430 }, { x: 250, y: 700, width: 180, height: 160 }],
  ['a tablet', { width: 1000, height: 1334 }, { x: 20, y: 40, width: 200, height: 100 }],
  ['a phone held across', { width: 2890, height: 1334 }, { x: 1400, y: 10, width: 100, height: 100 }],
  ['a phone with a window', { width: 2564, height: 1334 }, { x: 570, y: 113, width: 1425, height: 1106 }, 1],
])('stands beside its subject on %s, whole and covering nothing', (_, size, subject, count = 2) => {
  const dialogue = show(makeStage(size), { rects: [subject] });
  const parts = partsOf(dialogue);
  const screen = { x: 0, y: 0, ...director.size };
  expect(parts).toHaveLength(count);
  for (const part of parts) {
    expect(rectOverlaps(part, subject)).toBe(false);
    // Two opposite corners inside the screen prove that the whole upright rectangle is inside.
    expect(rectContains(screen, part)).toBe(true);
    expect(rectContains(screen, { x: part.x + part.width, y: part.y + part.height })).toBe(true);
  }
});

it('does without the person where there is no room, and says when it covers something', () => {
  const stage = makeStage({ width: 660, height: 1334 });
  // The first rectangle leaves strips of 170 below and 164 above it; the second begins right at
  // the upper edge of the screen.
  const around = [
    { x: 0, y: 170, width: 660, height: 1000 },
    { x: 0, y: 1334, width: 660, height: 10 },
  ];
  expect(partsOf(show(stage, { text: 'Hello!', rects: around }))).toHaveLength(1);
  show(stage, { rects: [{ x: 0, y: 0, width: 660, height: 1334 }] });
  // The error does not come out of display itself but surfaces once the clock runs.
  expect(() => clock.advance(0)).toThrow('Could not position minimal dialog');
});

it('has fixed places, and comes and goes', () => {
  const stage = makeStage();
  const dialogue = show(stage, { forcePosition: 'bottom', rects: [{ x: 0, y: 0, width: 900, height: 400 }] });
  // The position is the middle of the dialogue, so half its height is taken off to get the lower
  // edge.
  expect([dialogue.x, dialogue.y - dialogue.height / 2]).toEqual([500, 20]);
  expect(dialogue.visible).toBe(false);
  stage.frame(0.1, 8);
  expect(dialogue.visible).toBe(true);
  dialogue.remove();
  stage.frame(0.1, 8);
  expect(dialogue.parent).toBeNull();
});
