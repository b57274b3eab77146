/*
 * Runs the counter and the round results on a test stage and moves time on by hand with
 * stage.frame. The tests look at what is in the node tree after some frames: which strings a label
 * has shown, and where the pictures hang.
 */
import { beforeEach, expect, it } from 'vitest';
import { playLevels } from '../../../test/levels.ts';
import { makeStage, type Stage } from '../../../test/stage.ts';
import { styles } from '../../boot/base/styles.ts';
import type { Node } from '../../engine/Node.ts';
import { Avatar } from '../../framework/ui/Avatar.ts';
import { LabelTTF } from '../../framework/ui/text/LabelTTF.ts';
import { AnimatedCounterComponent } from './AnimatedCounterComponent.ts';
import { RoundResultsComponent } from './RoundResultsComponent.ts';

let stage: Stage;
beforeEach(() => {
  playLevels();
  stage = makeStage();
});

/**
 * The never[] lets classes with any constructor parameters be passed, as kind serves only for
 * instanceof.
 */
function findAll<T extends Node>(root: Node, kind: new (...args: never[]) => T): T[] {
  const found: T[] = [];
  root.performRecursive((node) => {
    if (node instanceof kind) found.push(node);
  });
  return found;
}

it.each([
  [0, 2, ['0', '1', '2']],
  [3, 1, ['3', '2', '1']],
  [3, 3, ['3']],
])('counts from %i to %i', (from, to, expected) => {
  let isOver = false;
  const onFinish = () => {
    isOver = true;
  };
  const counter = stage.scene.addChild(
    AnimatedCounterComponent.create({ from, to, font: styles.FONTS.WHITE_TEXT, time: 0.1, onFinish }),
  );
  const [text] = findAll(counter, LabelTTF);
  // Filled before the animation starts, so that the first number is included. A set keeps the
  // order of insertion and drops the repeats that come from frames shorter than a step.
  const shown = new Set([text!.getString()]);
  counter.runAnimation();
  while (!isOver) {
    stage.frame(0.05);
    shown.add(text!.getString());
  }
  expect([...shown]).toEqual(expected);
});

it('lets whoever has found no word fall when the other has counted his', () => {
  const results = [
    { id: 'rival', name: 'Noor', amount: 20 },
    { id: 'me', name: 'Me', amount: 0, player: true as const },
  ];
  const round = {
    id: 0,
    isLast: false,
    getResults: () => results,
    isWinner: (id: unknown) => id === 'rival',
  };
  const view = stage.scene.addChild(RoundResultsComponent.create(round));
  view.setPosition(500, 600);
  // The first number counts pictures inside the view, the second those in the whole scene. A
  // falling picture hangs in the scene, hence [1, 2].
  const count = () => [findAll(view, Avatar).length, findAll(stage.scene, Avatar).length];
  // The rival's 20 words take 1 second, so after 0.9 nothing has fallen. At 1.2 the loser's
  // picture has left the view, and 1.5 seconds later its fall of 1.2 is over and it is gone.
  stage.frame(0.1, 9);
  expect(count()).toEqual([2, 2]);
  stage.frame(0.1, 3);
  expect(count()).toEqual([1, 2]);
  stage.frame(0.1, 15);
  expect(count()).toEqual([1, 1]);
});
