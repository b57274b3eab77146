/*
 * Runs actions on a real node in a real scene and moves time by hand through `director.step`, so
 * positions after a given number of seconds are exact. Most tests start an action, step, and
 * compare the node or a log that callbacks write to. They cover paths, timing across frames,
 * stopping, life off stage, easing curves and the notice that an action is over.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { beforeEach, expect, it } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { Color } from '../Color.ts';
import { director } from '../Director.ts';
import { Node } from '../Node.ts';
import { Scene } from '../Scene.ts';
import {
  type Action,
  backIn,
  backInOut,
  backOut,
  bezierBy,
  bezierTo,
  call,
  cubicOut,
  delay,
  type Easing,
  easeIn,
  easeInOut,
  easeOut,
  elasticOut,
  fadeOut,
  jumpBy,
  jumpTo,
  moveBy,
  moveTo,
  parallel,
  progress,
  quadraticInOut,
  removeSelf,
  repeat,
  repeatForever,
  rotateTo,
  scaleBy,
  scaleTo,
  sequence,
  tintTo,
} from './index.ts';

let scene: Scene;
let node: Node;

// A fresh scene and node for each test; the node must be on the running scene, or its actions
// stand still.
beforeEach(() => {
  scene = new Scene();
  node = new Node();
  scene.addChild(node);
  director.runSceneNow(scene);
});

/**
 * Rounded to thousandths, so that sums of fractions compare as equal.
 */
const place = () => [node.x, node.y].map((value) => Math.round(value * 1000) / 1000);

/** Runs an action on a node at (10, 20) for two steps of half its time. */
function halves(action: Action): number[][] {
  node.setPosition(10, 20);
  node.runAction(action);
  return [0, 1].map(() => {
    director.step(action.duration / 2);
    return place();
  });
}

it('moves along each kind of path', () => {
  // Each row gives the place at half time and at the end, from (10, 20). With `easeIn(2)` half
  // time is a quarter of the way: 10 + 20 * 0.25 = 15 and 20 + 20 * 0.25 = 25. Two jumps are back
  // on the ground at half time, one is at its full height of 8.
  const table: [Action, number[], number[]][] = [
    [moveTo(1, 30, 40), [20, 30], [30, 40]],
    [moveBy(1, 30, 40), [25, 40], [40, 60]],
    [moveBy(1, 30, 40).reverse(), [-5, 0], [-20, -20]],
    [moveTo(1, 30, 40).easing(easeIn(2)), [15, 25], [30, 40]],
    [jumpTo(1, 30, 20, 8, 1), [20, 28], [30, 20]],
    [jumpBy(1, 20, 0, 8, 2), [20, 20], [30, 20]],
    [
      bezierBy(1, [
        { x: 0, y: 8 },
        { x: 8, y: 8 },
        { x: 8, y: 0 },
      ]),
      [14, 26],
      [18, 20],
    ],
    [
      bezierTo(1, [
        { x: 10, y: 28 },
        { x: 18, y: 28 },
        { x: 18, y: 20 },
      ]),
      [14, 26],
      [18, 20],
    ],
    [parallel(moveBy(1, 10, 0), jumpBy(0.5, 0, 0, 8)), [15, 20], [20, 20]],
  ];
  for (const [action, middle, end] of table) expect(halves(action)).toEqual([middle, end]);
});

it('ends where it should after many small steps, wherever the node was pushed meanwhile', () => {
  node.setPosition(0.1, 0);
  // The push of 3 during the move is kept: 0 + 7 + 3 = 10.
  node.runAction(moveBy(1, 0.2, 7));
  for (let i = 0; i < 30; i++) {
    director.step(1 / 30);
    if (i === 10) node.y += 3;
  }
  expect(place()).toEqual([0.3, 10]);
});

it('begins with the next frame, and each step of a sequence at its own turn', () => {
  const log: string[] = [];
  const note = (name: string) => call(() => log.push(`${name} ${place()}`));
  const action = node.runAction(
    sequence(note('a'), moveBy(1, 10, 0), note('b'), moveTo(0, 5, 5), note('c'), delay(0.5), note('d')),
  );
  // `runAction` alone runs nothing, not even a call at the very start.
  expect(log).toEqual([]);
  director.step(0.5);
  // `splice(0)` empties the log as it reads it, so each check sees only what is new.
  expect(log.splice(0)).toEqual(['a 0,0']);
  node.y = 3;
  director.step(0.5);
  // One step ends the move at x = 10 with the pushed y = 3, then passes through the move of no
  // length to (5, 5) and on into the delay.
  expect(log.splice(0)).toEqual(['b 10,3', 'c 5,5']);
  expect(action.isDone()).toBe(false);
  for (let i = 0; i < 5; i++) director.step(0.1);
  expect([log, action.isDone()]).toEqual([['d 5,5'], true]);
});

it('waits off stage and goes on in another parent', () => {
  const other = new Node();
  scene.addChild(other);
  node.runAction(moveBy(1, 10, 0));
  director.step(0.5);
  // Without cleanup the action is kept, and the 5 seconds off stage do not count for it.
  node.removeFromParent(false);
  director.step(5);
  expect(node.x).toBe(5);
  other.addChild(node);
  director.step(0.25);
  expect(node.x).toBe(7.5);
  // With the default cleanup the action is gone, so x stays at 7.5 after the return.
  node.removeFromParent();
  other.addChild(node);
  director.step(0.25);
  expect(node.x).toBe(7.5);
});

it('is forgotten with a node that never comes on stage', async () => {
  // The flag holds for contexts made after it, which is why `gc` is fetched from a new one.
  setFlagsFromString('--expose-gc');
  const collect = runInNewContext('gc') as () => void;
  // The node lives in a function of its own, so that no variable of the test keeps it alive.
  const forget = () => {
    const lost = new Node();
    lost.runAction(repeatForever(moveBy(1, 10, 0)));
    director.step(0.1);
    return new WeakRef(lost);
  };
  const lost = forget();
  // What was looked at lives until the end of the turn.
  await new Promise((done) => setTimeout(done));
  collect();
  expect(lost.deref()).toBeUndefined();
});

it('can be stopped from inside its own callback', () => {
  const log: string[] = [];
  const stopAll = call(() => node.stopAllActions());
  const late = call(() => log.push('late'));
  // Makers instead of actions, so each round builds its own. The one that removes the node comes
  // last, because the node is off stage afterwards.
  for (const make of [
    () => sequence(stopAll, late),
    () => parallel(stopAll, late),
    () => repeatForever(sequence(stopAll, late)),
    () => sequence(sequence(removeSelf(), late), late),
  ]) {
    const action = node.runAction(make());
    // A second action on the same node, due after the first in the same frame, must not get its
    // turn either.
    const beside = node.runAction(late.clone());
    director.step(1);
    // A second step would show anything that had only been put off.
    director.step(1);
    expect([action.isDone(), beside.isDone()]).toEqual([true, true]);
  }
  expect(log).toEqual([]);
});

it('repeats without losing time, and endless rounds of no length once a frame', () => {
  let rounds = 0;
  const count = () => call(() => rounds++);
  // One step of 1 second holds ten rounds of 0.1; the long step after it stops at 25 and does not
  // run on.
  node.runAction(repeat(sequence(delay(0.1), count()), 25));
  director.step(1);
  expect(rounds).toBe(10);
  director.step(10);
  expect(rounds).toBe(25);
  // A round without length would never use up the frame's time, so it gets one turn per frame: 25
  // + 2 = 27.
  node.runAction(repeatForever(count()));
  director.step(1);
  director.step(1);
  expect(rounds).toBe(27);
  node.stopAllActions();
  // 40 steps of 0.1 are 4 seconds; the first goes to the delay, the other three to one round each:
  // 27 + 3 = 30.
  node.runAction(sequence(delay(1), repeatForever(sequence(delay(1), count()))));
  for (let i = 0; i < 40; i++) director.step(0.1);
  expect(rounds).toBe(30);
});

it('turns whole turns to a far angle and the short way back', () => {
  const turn = (angle: number) => {
    node.runAction(rotateTo(1, angle));
    director.step(0.5);
    const middle = node.rotation;
    director.step(0.5);
    return [middle, node.rotation];
  };
  // From 0 the turn runs through all four rounds. 1460 then stands at the same place as 20, so
  // going to 10 passes 15; 10 counts as 370 on the way to 350, and 350 as -10 on the way to 5.
  expect(turn(1460)).toEqual([730, 1460]);
  expect(turn(10)).toEqual([15, 10]);
  expect(turn(350)).toEqual([360, 350]);
  expect(turn(5)).toEqual([-2.5, 5]);
});

it('changes size, opacity and colour without touching a shared colour', () => {
  const shared = new Color(200, 100, 0);
  node.color = shared;
  node.setScale(2, 4);
  node.runAction(parallel(scaleBy(1, 2), fadeOut(1), tintTo(1, 100, 200, 0)));
  director.step(0.5);
  // Half way from scale (2, 4) to its double, from opacity 255 to 0, and between the two colours.
  expect([node.scaleX, node.scaleY, node.opacity, node.color.r, node.color.g]).toEqual([
    3, 6, 127.5, 150, 150,
  ]);
  expect(shared.r).toBe(200);
  director.step(0.5);
  const values: number[] = [];
  node.runAction(
    parallel(
      scaleTo(0, 0.7),
      progress(1, 3, 5, (value) => values.push(value)),
    ),
  );
  director.step(0.5);
  director.step(0.5);
  // One scale argument serves both axes, and a duration of 0 still reaches the goal.
  expect([node.getScale(), values]).toEqual([0.7, [4, 5]]);
});

it('eases', () => {
  const table: [Easing, number, number][] = [
    [easeIn(2), 0.5, 0.25],
    [easeOut(2), 0.25, 0.5],
    [easeIn(0.5), 0.25, 0.5],
    [easeInOut(2), 0.25, 0.125],
    [quadraticInOut, 0.75, 0.875],
    [cubicOut, 0.5, 0.875],
    [backIn, 0.5, -0.0877],
    [backOut, 0.5, 1.0877],
    [backInOut, 0.25, -0.09968],
    [elasticOut(), 0.15, 1],
    [elasticOut(), 0.3, 1.125],
  ];
  for (const [ease, t, value] of table) {
    expect(ease(t)).toBeCloseTo(value, 4);
    // Adding 0 turns a -0, as `backIn(0)` gives, into 0; `toEqual` tells the two apart.
    expect([ease(0) + 0, ease(1)]).toEqual([0, 1]);
  }
});

it('tells whoever waits for it that it is over, however it ends', () => {
  const clock = useTestClock();
  const log: string[] = [];
  const begin = (name: string, target = node) => target.runAction(delay(1)).whenOver(() => log.push(name));
  begin('ended');
  // A step of no length lets the action begin; the next one ends it, and the listener hears at
  // once.
  director.step(0);
  director.step(1);
  expect(log).toEqual(['ended']);
  const gone = scene.addChild(new Node());
  begin('stopped');
  begin('gone', gone);
  node.stopAllActions();
  gone.removeFromParent();
  // Somebody is at work on the node.
  expect(log).toEqual(['ended']);
  // Listeners of stopped actions are called from a timer, which needs the test clock to move.
  clock.advance(0);
  expect(log).toEqual(['ended', 'stopped', 'gone']);
});
