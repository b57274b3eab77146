/*
 * Checks how nodes are placed, converted between spaces, ordered, shaded, and brought on and off
 * the stage. A new stage is made before each test, and nodes that need to be running are hung
 * below its scene. Placement, opacity and traversal are checked on loose nodes, since they depend
 * on parents alone. Drawing order needs a drawn frame before it can be read, because sorting is
 * put off until then. The life tests write callbacks into one shared list, which has to be emptied
 * before use.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { makeStage, type Stage } from '../../test/stage.ts';
import type { Rect } from './geometry.ts';
import { Node } from './Node.ts';
import type { Coordinate } from './position.ts';

let stage: Stage;

beforeEach(() => {
  stage = makeStage();
});

function makeNode(width = 0, height = 0, anchor = 0): Node {
  const node = new Node();
  node.setContentSize(width, height);
  node.setAnchorPoint(anchor, anchor);
  return node;
}

/**
 * Its x of 20 is the base and its width replaces the parent's: a left-aligned node 100 wide with
 * its anchor in the middle lands at 20 + 50 = 70.
 */
const box: Rect = { x: 20, y: 0, width: 100, height: 50 };

// The expected x is where the anchor lands, not the left edge. At the far edge of 300, a node 100
// wide lands at 200, 250 or 300 for anchors 0, 0.5 and 1; an offset of -10 turns 250 into 240. The
// -0.5 row tells flooring (-1) from cutting off the fraction (0).
it.each<[name: string, x: Coordinate, anchor: number, expected: number, box?: Rect]>([
  ['near edge', { align: 'left', dx: 10 }, 0.5, 60],
  ['centre', { align: 'center' }, 0.5, 150],
  ['centre by default', {}, 0.5, 150],
  ['far edge', { align: 'right', dx: -10 }, 0.5, 240],
  ['outside the far edge', { align: 'right', anchor: 'bottom' }, 0.5, 350],
  ['centre at the near edge', { align: 'left', anchor: 'center' }, 0.5, 0],
  ['near edge, low anchor', { align: 'left' }, 0, 0],
  ['centre, low anchor', { align: 'center' }, 0, 100],
  ['far edge, low anchor', { align: 'right' }, 0, 200],
  ['far edge, high anchor', { align: 'right' }, 1, 300],
  ['centre, high anchor', { align: 'center' }, 1, 200],
  ['several offsets', { align: 'left', dx: 5, dx2: 7 }, 0, 12],
  ['rounded down', { align: 'left', dx: -0.5 }, 0, -1],
  ['within a box', { align: 'left' }, 0.5, 70, box],
])('places a node 100 wide in a parent 300 wide: %s', (_name, x, anchor, expected, within) => {
  const parent = makeNode(300, 40);
  const node = parent.addChild(makeNode(100, 10, anchor));
  node.setPositionRound({ x, y: 10.9 }, within);
  expect(node.getPosition()).toEqual({ x: expected, y: 10 });
});

it('keeps a place that needs a parent until there is one, and takes it again at each adding', () => {
  const node = makeNode(10, 10, 0.5);
  node.setPositionRound({ x: { align: 'center' }, y: 40 });
  // The plain y of 40 is held back too: a place is applied whole or not at all.
  expect(node.getPosition()).toEqual({ x: 0, y: 0 });
  for (const parent of [makeNode(200, 100), makeNode(300, 100)]) {
    parent.addChild(node);
    expect(node.getPosition()).toEqual({ x: parent.width / 2, y: 40 });
    // A node that still has a parent cannot be added again. The waiting place survives both its
    // use and the clean-up, so the second parent gives 150 after the first gave 100.
    node.removeFromParent();
  }
});

it('rounds sizes to even points and anchors to whole ones', () => {
  const node = new Node();
  const sizes = [
    [101, 33],
    [99, 1],
    [0.9, 0.9],
  ].map(([width, height]) => {
    node.setContentSize2(width!, height!);
    return [node.width, node.height];
  });
  expect(sizes).toEqual([
    [102, 34],
    [100, 2],
    [0, 0],
  ]);
  // This setter keeps the odd 101, so the anchor moves to the whole point 51 of 101. With no
  // height there is nothing to divide by, and 0.5 stays as given.
  node.setContentSize(101, 0);
  node.setAnchorPoint2();
  expect(node.getAnchorPoint()).toEqual({ x: 51 / 101, y: 0.5 });
});

describe('spaces', () => {
  it('turns clockwise about the anchor and converts both ways', () => {
    const node = stage.scene.addChild(makeNode(100, 20, 0.5));
    node.setPosition(300, 200);
    node.rotation = 90;
    node.setScale(2, 1);
    // The point lies 50 right of the anchor; doubled and turned by 90 degrees, that becomes 100
    // downwards, from (300, 200) to (300, 100).
    const right = node.convertToWorldSpace({ x: 100, y: 10 });
    expect(right.x).toBeCloseTo(300);
    expect(right.y).toBeCloseTo(100);
    const back = node.convertToNodeSpace(right);
    expect(back.x).toBeCloseTo(100);
    expect(back.y).toBeCloseTo(10);
    const area = node.getBoundingBox();
    expect([area.x, area.y, area.width, area.height].map(Math.round)).toEqual([290, 100, 20, 200]);
  });

  it('keeps a node in its place between scaled and rotated parents', () => {
    const from = stage.scene.addChild(makeNode(50, 50, 0.5));
    from.setPosition(100, 300);
    from.setScale(2);
    const to = stage.scene.addChild(makeNode(80, 10));
    to.setPosition(-40, 12);
    to.setScale(0.5);
    to.rotation = 30;
    const node = from.addChild(makeNode(20, 10, 0.5));
    node.setPosition(7, 9);
    const before = node.getGlobalBoundingBox();
    // Scale becomes 2 / 0.5 = 4 and rotation 0 - 30 = -30. Both are worked out while the old
    // parent is still attached, since its share comes from the chain of ancestors.
    node.replaceParentSamePlace(to, { keepScale: true, keepRotation: true });
    expect(node.getScale()).toBe(4);
    expect(node.rotation).toBe(-30);
    const after = node.getGlobalBoundingBox();
    for (const key of ['x', 'y', 'width', 'height'] as const) expect(after[key]).toBeCloseTo(before[key]);
  });

  it('reports the resting box of a pressed node and no touch on a flat one', () => {
    const node = stage.scene.addChild(makeNode(100, 100, 0.5));
    const calm = node.getBoundingBox();
    // The resting scale stands in for 0.97 in the bounding box only; touches go by the current
    // scale.
    node.baseScale = 1;
    node.setScale(0.97);
    expect(node.getBoundingBox()).toEqual(calm);
    expect(node.hasTouch({ location: { x: 0, y: 0 } })).toBe(true);
    // A node scaled to nothing has no way back from world to own space, so the point is put far
    // outside the content.
    node.setScale(0);
    expect(node.hasTouch({ location: { x: 0, y: 0 } })).toBe(false);
    node.setScale(1, -1);
    expect(() => node.getScale()).toThrow();
  });
});

it('orders children by z, equal ones by their adding', () => {
  const parent = stage.scene.addChild(new Node());
  const add = (name: string, z?: number) => {
    const child = new Node();
    child.name = name;
    return parent.addChild(child, z);
  };
  const order = () => {
    // Until a frame is drawn, the list may still be in the order of adding.
    stage.frame();
    return parent.children.map((child) => child.name).join('');
  };
  const a = add('a');
  add('b', 0.5);
  add('c');
  const d = add('d', -2_000_000);
  expect(order()).toBe('dacb');
  a.zOrder = 3;
  expect(order()).toBe('dcba');
  // A change of z leaves the adding number alone, so this node comes before 'c' again.
  a.zOrder = 0;
  expect(order()).toBe('dacb');
  d.zOrder = 0;
  // Adding it again gives a new, higher number, so it now follows 'c' and 'd' at z 0.
  a.removeFromParent(false);
  parent.addChild(a);
  expect(order()).toBe('cdab');
});

it('shows opacity and colour of the parent only where it passes them on', () => {
  const parent = new Node();
  const child = parent.addChild(new Node());
  parent.opacity = 128;
  child.opacity = 127.5;
  expect(child.getShownOpacity()).toBe(127.5);
  parent.cascadeOpacity = true;
  // 127.5 * 128 / 255 = 64.
  expect(child.getShownOpacity()).toBe(64);
});

describe('life', () => {
  class Recorder extends Node {
    static calls: string[] = [];
    constructor(override name: string) {
      super();
    }
    override onEnter() {
      Recorder.calls.push(`${this.name} enter`);
    }
    override onEnterTransitionDidFinish() {
      Recorder.calls.push(`${this.name} entered`);
    }
    override onExitTransitionDidStart() {
      Recorder.calls.push(`${this.name} leave`);
    }
    override onExit() {
      Recorder.calls.push(`${this.name} exit`);
    }
  }

  it('tells of the stage in order and cleans up parents first', () => {
    Recorder.calls = [];
    const parent = new Recorder('parent');
    const child = parent.addChild(new Recorder('child'));
    for (const node of [parent, child]) node.addCleaner(() => Recorder.calls.push(`${node.name} clean`));
    expect(Recorder.calls).toEqual([]);
    stage.scene.addChild(parent);
    // Children come first in both phases of entering, while leaving runs from parent to child.
    // Taking the entries out with `splice` leaves the list empty for the next step.
    expect(Recorder.calls.splice(0)).toEqual([
      'child enter',
      'parent enter',
      'child entered',
      'parent entered',
    ]);
    parent.replaceParent(stage.scene.addChild(new Node()));
    // Four calls for leaving and four for entering; a clean-up would add two more.
    expect(Recorder.calls.splice(0)).toHaveLength(8);
    parent.removeFromParent();
    expect(Recorder.calls).toEqual([
      'parent leave',
      'child leave',
      'parent exit',
      'child exit',
      'parent clean',
      'child clean',
    ]);
  });

  it('silences callbacks off stage and ends them with the clean-up', () => {
    const node = stage.scene.addChild(new Node());
    const listener = node.createListener((by: number) => by + 1);
    expect(listener(1)).toBe(2);
    node.removeFromParent(false);
    expect(listener(1)).toBeUndefined();
    stage.scene.addChild(node);
    expect(listener(1)).toBe(2);
    node.removeFromParent();
    stage.scene.addChild(node);
    // Entering lifts the silence, but the clean-up has already dropped the wrapped function for
    // good.
    expect(listener(1)).toBeUndefined();
  });

  it('enters a child once that its parent adds while entering', () => {
    Recorder.calls = [];
    class Parent extends Node {
      override onEnter() {
        // The parent already counts as entered here, so the child runs through both phases at
        // once; when the parent finishes its own enter, the child is passed over.
        this.addChild(new Recorder('late'));
      }
    }
    stage.scene.addChild(new Parent());
    expect(Recorder.calls).toEqual(['late enter', 'late entered']);
  });

  it('is displayed when everything above it is visible in the running scene', () => {
    const parent = new Node();
    const child = parent.addChild(new Node());
    // The topmost ancestor is not the running scene yet, though both nodes are visible.
    expect(child.isDisplayed()).toBe(false);
    stage.scene.addChild(parent);
    expect(child.isDisplayed()).toBe(true);
    parent.visible = false;
    expect(child.isDisplayed()).toBe(false);
    expect(child.getScene()).toBe(stage.scene);
  });
});

it('visits a branch from the last child to the first', () => {
  const names: string[] = [];
  const make = (name: string, ...children: Node[]) => {
    const node = new Node();
    node.name = name;
    for (const child of children) node.addChild(child);
    return node;
  };
  // Children are pushed on a stack in order and taken from its end, so 'B' comes before 'A', and a
  // parent before its children.
  make('root', make('A', make('A1')), make('B')).performRecursive((node) => names.push(node.name));
  expect(names).toEqual(['root', 'B', 'A', 'A1']);
});
