/*
 * Drives the click, drag, touch and hover listeners with simulated fingers and a simulated mouse,
 * and compares what their callbacks have logged with an expected text. Every test starts with a
 * new clock, stage, touch driver, log and node. Callbacks push words to the shared log, and
 * reading it through flush empties it, so successive expectations do not mix. Long clicks, double
 * clicks, hold times and throttling depend on the clock, which moves when a test advances it.
 * Spies on the engine hooks are restored after each test, because the hooks are shared.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../test/clock.ts';
import { makeStage, type Stage } from '../../test/stage.ts';
import { touches } from '../../test/touches.ts';
import { engineHooks } from './hooks.ts';
import { listenTouch } from './input/dispatcher.ts';
import type { Touch } from './input/Touch.ts';
import {
  applyHover,
  type ClickOptions,
  type DragOptions,
  hover,
  onClick,
  onDrag,
  onTouchBegan,
  removeHover,
  targetContainPoint,
} from './listeners.ts';
import { Node } from './Node.ts';

let clock: TestClock;
let stage: Stage;
let touch: ReturnType<typeof touches>;
let node: Node;
let log: string[];
const flush = () => log.splice(0).join(' ');

beforeEach(() => {
  clock = useTestClock();
  stage = makeStage();
  touch = touches(stage);
  log = [];
  // First child of the scene: what a test adds to the scene later lies above it, so it can stand
  // for what is behind.
  node = add(stage.scene);
});
afterEach(() => vi.restoreAllMocks());

/** A node of 100 by 100 at (0, 0). */
function add(parent: Node): Node {
  const child = new Node();
  child.setContentSize(100, 100);
  parent.addChild(child);
  return child;
}

/**
 * The number is an x for a finger, whose y is fixed at 50, and milliseconds for a wait.
 */
type Step = ['down' | 'move' | 'up', number] | ['wait', number] | ['cancel'];

function play(steps: Step[]): string {
  for (const step of steps) {
    if (step[0] === 'wait') clock.advance(step[1]);
    else if (step[0] === 'cancel') touch.cancel();
    else touch[step[0]](step[1], 50);
  }
  // Outlasts the long click (400), the wait for a second click (300) and the drag throttle (50),
  // so a late callback still lands in this result and not in the next one.
  clock.advance(1000);
  return flush();
}

it('makes clicks, long clicks and double clicks of presses', () => {
  const long: ClickOptions = { onLongClick: () => log.push('long') };
  const double: ClickOptions = { onDoubleClick: () => log.push('double') };
  // Moving too far must stop the long click as well. From 10 to 41 is 31 and ends both, even
  // though the finger rests for 500 and returns to 10; from 10 to 40 is 30 and still clicks.
  const still: ClickOptions = { ...long, ignoreOnTouchMoved: true };
  const tap: Step[] = [
    ['down', 50],
    ['up', 50],
  ];
  // Each row has a name, the options, the steps and the expected log. The waits sit on the limits:
  // a long click comes at 400 but not at 399, and a second tap after 299 makes a double click
  // while one after 300 makes two single ones.
  const table: [string, ClickOptions, Step[], string][] = [
    ['press', {}, tap, 'click'],
    [
      'end outside',
      {},
      [
        ['down', 50],
        ['up', 150],
      ],
      '',
    ],
    [
      'begin outside',
      {},
      [
        ['down', 150],
        ['up', 50],
      ],
      '',
    ],
    [
      'moved far',
      {},
      [
        ['down', 10],
        ['move', 90],
        ['up', 90],
      ],
      'click',
    ],
    [
      'moved too far',
      still,
      [
        ['down', 10],
        ['move', 41],
        ['wait', 500],
        ['up', 10],
      ],
      '',
    ],
    [
      'moved a little',
      still,
      [
        ['down', 10],
        ['move', 40],
        ['up', 40],
      ],
      'click',
    ],
    [
      'held',
      long,
      [
        ['down', 50],
        ['wait', 400],
        ['up', 50],
      ],
      'long',
    ],
    ['cancelled', long, [['down', 50], ['wait', 399], ['cancel'], ['wait', 9]], ''],
    ['twice', double, [...tap, ['wait', 299], ...tap], 'double'],
    ['twice slowly', double, [...tap, ['wait', 300], ...tap], 'click click'],
  ];
  for (const [name, options, steps, outcome] of table) {
    const pressed = add(stage.scene);
    let ends = 0;
    pressed.onTouchEnded = () => ends++;
    onClick(pressed, () => log.push('click'), options);
    expect(`${name}: ${play(steps)}`).toBe(`${name}: ${outcome}`);
    // However the press ended, the size is back to normal. A node whose press began outside was
    // never marked at all, hence the fallback to false.
    expect([pressed.feedback, pressed.isTouchBegan ?? false]).toEqual([1, false]);
    // The end is reported once for each press that began on the node, also when it was cancelled,
    // ended outside or became a long click. A press that began at 150 reports none.
    expect(ends).toBe(steps.filter(([step, x]) => step === 'down' && x! < 100).length);
    pressed.removeFromParent();
  }
});

it('takes touches only where and while the node may have them', () => {
  const container = add(stage.scene);
  const inner = add(container);
  // Three times as wide as its container, so 150 lies on the inner node but is cropped away, and
  // the node behind ends at 100.
  inner.setContentSize(300, 100);
  vi.spyOn(engineHooks, 'isCropContainer').mockImplementation((other) => other === container);
  let isAllowed = true;
  vi.spyOn(engineHooks, 'mayTakeInput').mockImplementation(() => isAllowed);
  // A touch refused by the filter is not swallowed: at 7 it goes on to the node behind.
  onClick(inner, (point) => log.push(`${point.x}`), { filter: ({ location }) => location.x !== 7 });
  onClick(node, () => log.push('behind'));

  const tap = (x: number) =>
    play([
      ['down', x],
      ['up', x],
    ]);
  expect([tap(50), tap(7), tap(150)]).toEqual(['50', 'behind', '']);
  // Replaces the content size as the place to press: at y 50 the point 10 is inside, while 30 and
  // 50 fall through to the node behind.
  inner.clickRect = { x: 0, y: 0, width: 20, height: 60 };
  expect([tap(10), tap(30), tap(50)]).toEqual(['10', 'behind', 'behind']);
  isAllowed = false;
  expect(tap(10)).toBe('');
  isAllowed = true;
  container.visible = false;
  expect(tap(10)).toBe('behind');
});

it('means the nearest of those that are enlarged for a finger, and so whoever is touched himself', () => {
  // A button 20 wide grows by (60 - 20) / 2 = 20 on either side; one of 100 does not grow.
  vi.spyOn(engineHooks, 'fingertip').mockReturnValue(60);
  const place = (name: string, parent: Node, x: number, width: number) => {
    const button = add(parent);
    button.setContentSize(width, 100);
    button.setPosition(x, 0);
    onClick(button, () => log.push(name));
    return button;
  };
  const tap = (x: number) => {
    touch.tap({ x, y: 50 });
    return flush();
  };
  place('wide', stage.scene, 0, 100);
  place('small', stage.scene, 160, 20);
  const plate = place('plate', stage.scene, 240, 100);
  place('on plate', plate, 0, 20);
  place('upper', stage.scene, 110, 20);
  // Upper reaches from 90 to 150 and small from 140 to 200. At 95 wide is touched itself and wins;
  // at 140 upper is 10 away and small 20, at 150 the reverse. At 265 the button on the plate is 5
  // away and still wins over the plate that it stands on; at 285 it is out of reach.
  const reached = [95, 105, 140, 150, 195, 225, 255, 265, 285].map(tap);
  expect(reached).toEqual([
    ...['wide', 'upper', 'upper', 'small', 'small', 'on plate', 'on plate', 'on plate', 'plate'],
  ]);
  // What a plate covers is out of reach.
  place('covered', stage.scene, 400, 100);
  const cover = add(stage.scene);
  cover.setContentSize(100, 100);
  cover.setPosition(400, 0);
  const covers = ({ location }: Touch) => location.x >= 400;
  listenTouch(cover, { swallow: true, onBegan: covers, covers });
  place('above', stage.scene, 440, 20);
  // At 430 the covered button is hit directly and the one above is missed by 10, yet the covered
  // one does not count as nearer, because the cover lies between them. At 490 the cover takes the
  // touch and nothing is clicked.
  expect([430, 450, 470, 490].map(tap)).toEqual(['above', 'above', 'above', '']);
  // It stays with whom it began.
  touch.down(105, 50);
  // A new touch at 95 would go to wide, but the end is checked against upper's own enlarged area,
  // which begins at 90.
  touch.up(95, 50);
  expect(flush()).toBe('upper');
});

function drag(options: DragOptions = {}): void {
  onDrag(node, {
    // The new length of the log is at least 1, so this answers true and lets the drag start.
    onDragStart: () => !!log.push('start'),
    onDragMove: ({ dx }) => log.push(`move ${dx}`),
    onDragEnd: ({ dx }) => log.push(`end ${dx}`),
    onDragCancelled: () => log.push('cancelled'),
    ...options,
  });
}

it('makes drags of moves', () => {
  // A way of 4 starts nothing, one of 5 does. The move to 21 falls within the throttle and is
  // dropped, so 11 is never logged. A move before the hold time of 300 refuses the touch for good,
  // even if it rests afterwards. A finger that is lifted gives a last move before the end; a
  // cancelled one does not.
  const table: [DragOptions, Step[], string][] = [
    [
      {},
      [
        ['down', 10],
        ['move', 14],
        ['move', 15],
        ['up', 30],
      ],
      'start move 5 move 20 end 20',
    ],
    [
      {},
      [['down', 10], ['move', 20], ['move', 21], ['wait', 51], ['move', 22], ['cancel']],
      'start move 10 move 12 end 12',
    ],
    [{}, [['down', 10], ['move', 12], ['cancel']], 'cancelled'],
    [
      {},
      [
        ['down', 10],
        ['up', 10],
      ],
      'cancelled',
    ],
    [
      { dragMinDist: 0 },
      [
        ['down', 10],
        ['up', 10],
      ],
      'move 0 end 0',
    ],
    [
      { holdForDrag: true },
      [
        ['down', 10],
        ['move', 20],
        ['wait', 400],
        ['move', 30],
        ['up', 30],
      ],
      'cancelled',
    ],
    [
      { holdForDrag: true },
      [
        ['down', 10],
        ['wait', 300],
        ['move', 20],
        ['up', 20],
      ],
      'start move 10 move 10 end 10',
    ],
    [
      { onDragStart: () => false },
      [
        ['down', 10],
        ['move', 20],
        ['up', 20],
      ],
      'cancelled',
    ],
  ];
  for (const [options, steps, outcome] of table) {
    drag(options);
    expect(play(steps)).toBe(outcome);
    // A new node for each row, so that the listener of the last row does not answer too.
    node.removeFromParent();
    node = add(stage.scene);
  }
});

it('drags with the finger that began, also into another layer of another scale', () => {
  const layer = add(stage.scene);
  stage.scene.setScale(2);
  drag({
    followPointer: true,
    onDragStart() {
      // Runs before the node is put under the finger, so the position is already worked out in the
      // new parent: 30 and 10 on the screen become 15 and 5 at scale 2.
      node.replaceParentSamePlace(layer);
      return !!log.push('start');
    },
  });
  touch.down(10, 10, 1);
  touch.down(90, 90, 2);
  touch.move(30, 10, 1);
  touch.move(190, 90, 2);
  touch.up(190, 90, 2);
  // The second finger has moved by 100 without effect, as the first one still holds the node.
  expect([node.parent, node.x, node.y]).toEqual([layer, 15, 5]);
  touch.up(50, 10, 1);
  // Ways are divided by the parent's scale as it was when the touch began: 20 / 2 = 10, then 40 /
  // 2 = 20.
  expect(flush()).toBe('start move 10 move 20 end 20');
});

it('offers a touch to the click and the drag of one node', () => {
  // Without ignoring moved touches, the second press would also click, since it ends at 50, still
  // on the node.
  onClick(node, () => log.push('click'), { swallowTouches: false, ignoreOnTouchMoved: true });
  drag();
  expect(
    play([
      ['down', 10],
      ['up', 10],
    ]),
  ).toBe('click cancelled');
  expect(
    play([
      ['down', 10],
      ['move', 50],
      ['up', 50],
    ]),
  ).toBe('start move 40 move 40 end 40');
});

it('answers a touch as it begins', () => {
  onTouchBegan(node, ({ x }) => log.push(`${x}`));
  expect(
    play([
      ['down', 10],
      ['up', 10],
      ['down', 101],
    ]),
  ).toBe('10');
});

it('answers the mouse and a press on top of the size that a node has or is just getting', () => {
  node.setScale(2, 3);
  applyHover(node);
  onClick(node, () => {});
  const size = () => {
    const { width, height } = node.getGlobalBoundingBox();
    return [width, height].map((length) => Math.round(length));
  };
  touch.mouse(50, 50);
  // The answer is a factor on top of the node's own scale: 200 and 300 times 1.03. While pressed
  // it is 0.97, whether or not the mouse is over the node.
  expect(size()).toEqual([206, 309]);
  touch.down(50, 50);
  expect(size()).toEqual([194, 291]);
  node.setScale(1);
  expect(size()).toEqual([97, 97]);
  // Set in the middle of a press, and kept: the release resets the factor and does not restore an
  // earlier scale.
  node.setScale(2);
  touch.up(50, 50);
  touch.mouse(500, 50);
  expect([...size(), node.getScale()]).toEqual([200, 200, 2]);
});

it('shows the mouse over a node', () => {
  applyHover(node);
  const scaleAt = (x: number) => {
    touch.mouse(x, 50);
    return node.feedback;
  };
  expect([scaleAt(50), scaleAt(500)]).toEqual([1.03, 1]);
  // Moves are ignored from here on, which would also leave a hover in place that is already shown;
  // the mouse has left the node before.
  hover.disabled = true;
  expect(scaleAt(50)).toBe(1);
  hover.disabled = false;
  expect(scaleAt(50)).toBe(1.03);
  removeHover(node);
  expect([node.feedback, scaleAt(50)]).toEqual([1, 1]);
});

it('hits a board cell inside its diamond', () => {
  const cell = { width: 100, height: 50 };
  node.setContentSize(100, 80);
  const hits = [
    [50, 1],
    [5, 5],
    [95, 5],
    [2, 40],
    [5, 78],
    [50, 79],
  ].map(([x, y]) => targetContainPoint(node, { x: x!, y: y! }, cell));
  // The slopes are 25 high at each end, with a full-width band from 25 to 55 between them. At (5,
  // 5) the test is 45 * 25 < 5 * 50, which fails; (2, 40) lies in the band. The upper end is
  // mirrored: 79 counts as 80 - 79 = 1.
  expect(hits).toEqual([true, false, false, true, false, true]);
});

it('counts a tap once, for what lies on top, and not when a flow has closed the node meanwhile', () => {
  const button = add(node);
  onClick(node, () => log.push('row'));
  onClick(button, () => log.push('button'), { swallowTouches: false });
  const tap: Step[] = [
    ['down', 50],
    ['up', 50],
  ];
  expect(play(tap)).toBe('button');
  const panel = add(button);
  // Hears the tap without claiming it, so the button below still answers, and the button's claim
  // in turn keeps the row silent.
  onClick(panel, () => log.push('panel'), { swallowTouches: false, hearsAll: true });
  expect(play(tap)).toBe('panel button');
  touch.down(50, 50);
  // The press has begun while input was allowed; it is asked again at the end, so no callback
  // runs.
  vi.spyOn(engineHooks, 'mayTakeInput').mockReturnValue(false);
  touch.up(50, 50);
  expect(flush()).toBe('');
});

it('keeps the second tap of a double tap from what lay behind a control that the first one has sent away', () => {
  onClick(node, () => log.push('behind'));
  const show = (name: string, next?: string) => {
    const button = add(stage.scene);
    // The next button is added after the press began, and that is how it is told from what lay
    // there before.
    onClick(button, () => {
      log.push(name);
      button.removeFromParent();
      if (next) show(next);
    });
  };
  const tapTwice = (pause: number) => {
    touch.tap({ x: 50, y: 50 });
    clock.advance(pause);
    touch.tap({ x: 50, y: 50 });
    // Long enough that the next pair does not continue this one.
    clock.advance(1000);
    return flush();
  };
  show('button');
  expect(tapTwice(120)).toBe('button');
  show('button');
  expect(tapTwice(500)).toBe('button behind');
  // What comes in its place is seen, and so is what stays.
  show('first', 'second');
  expect(tapTwice(120)).toBe('first second');
  expect(tapTwice(120)).toBe('behind behind');
});
