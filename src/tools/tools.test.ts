/*
 * Drives the scene debugger by selecting nodes and pressing arrow keys, then checks the nodes
 * themselves and what went to the console. Every test starts with a new stage, a new debugger and
 * no key held. The fake keyboard controller and the tests share one variable that names the held
 * key.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../test/clock.ts';
import { useServices } from '../../test/services.ts';
import { makeStage, type Stage } from '../../test/stage.ts';
import { touches } from '../../test/touches.ts';
import { BundleLoader } from '../boot/resources/BundleLoader.ts';
import { Node } from '../engine/Node.ts';
import { Messages } from '../framework/core/Messages.ts';
import { generateOnlyText } from '../framework/ui/kit/texts.ts';
import type { KeyboardController } from '../framework/ui/windows/KeyboardController.ts';
import { mirvane } from '../mirvane.ts';
import { SceneDebugger } from './SceneDebugger.ts';
import { contentSources } from './sourceLinks.ts';

let stage: Stage;
let tools: SceneDebugger;
let held: string | undefined;
/**
 * Works only while console.log is a mock: vi.mocked changes the type and installs nothing.
 */
const printed = () => vi.mocked(console.log).mock.calls.map(([line]) => String(line));

function addBox(): Node {
  const node = new Node();
  node.setContentSize(100, 50);
  node.setPosition(300, 200);
  return stage.scene.addChild(node);
}

beforeEach(() => {
  useTestClock();
  // Reads the variable at each call, so a test can choose the held key after the debugger has been
  // made.
  const keyboardController = { isPressed: (key: string) => key === held } as KeyboardController;
  useServices('ravave', { bundleLoader: new BundleLoader(), keyboardController });
  stage = makeStage();
  tools = new SceneDebugger();
  held = undefined;
});

it('frames a node once, and lets go of it', () => {
  const [first, second] = [addBox(), addBox()];
  tools.select(first);
  tools.select(first);
  tools.select(second);
  // Selecting adds two children to a node, and selecting the same node again must not make them
  // four.
  expect([first, second].map(({ children }) => children.length)).toEqual([2, 2]);
  touches(stage).key('ArrowRight');
  // Arrows move only the latest selection: the second node goes from 300 to 301 and the first
  // stays.
  expect([first.x, second.x]).toEqual([300, 301]);
  expect(tools.clearSelection()).toBe(true);
  expect(tools.clearSelection()).toBe(false);
  expect([first, second].map(({ children }) => children.length)).toEqual([2, 0]);

  // Leaving the scene ends the selection too, without a call to clearSelection.
  tools.select(second);
  second.removeFromParent();
  expect(tools.selectedNode).toBeUndefined();
});

// The box starts at 300, 200 with size 100 by 50 and scaleX -1. Shift makes the step 10 instead of
// 1, so y goes from 200 to 210; scaling grows the magnitude and keeps the sign, so -1 becomes
// -1.05.
it.each([
  [undefined, 'ArrowLeft', { x: 299, y: 200 }],
  ['Shift', 'ArrowUp', { x: 300, y: 210 }],
  ['r', 'ArrowDown', { rotation: -1 }],
  ['s', 'ArrowRight', { scaleX: -1.05, scaleY: 1.05 }],
  ['m', 'ArrowLeft', { scaleX: 1, scaleY: 1 }],
  ['w', 'ArrowUp', { width: 101, height: 50 }],
  ['h', 'ArrowDown', { width: 100, height: 49 }],
])('with %s held, %s changes the node', (key, arrow, expected) => {
  const node = addBox();
  node.scaleX = -1;
  tools.select(node);
  held = key;
  touches(stage).key(arrow);
  expect(node).toMatchObject(expected);
  expect(printed().at(-1)).toContain('pos: ');
});

it('says where a text was written', () => {
  Messages.setDictionaries([{ Play: 'Go!', Known: 'Yes' }]);
  Object.assign(contentSources.texts, { Known: 'content/texts/en/some.ts' });
  // Debug mode is on only while the labels are made; selecting them afterwards must still print
  // their keys.
  mirvane.config.debugMode = true;
  const labels = ['Play', 'Known'].map((key) => generateOnlyText(key, { size: 20 }));
  mirvane.config.debugMode = false;
  for (const label of labels) tools.select(stage.scene.addChild(label));
  expect(printed().slice(-2)).toEqual(['Play\nno link found', 'Known\ncontent/texts/en/some.ts?key=Known']);
});
