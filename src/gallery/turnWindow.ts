import { TestClock } from '../../test/clock.ts';
import { setupDesignResolution } from '../boot/base/resolution.ts';
import { actionManager } from '../engine/actions/ActionManager.ts';
import { director } from '../engine/Director.ts';
import { setHost } from '../engine/host.ts';
import { TextInput } from '../engine/input/TextInput.ts';
import { Node } from '../engine/Node.ts';
import { scheduler } from '../engine/Scheduler.ts';
import { Random } from '../framework/core/Random.ts';
import { Attention } from '../framework/ui/Attention.ts';
import { FingerView } from '../framework/ui/dialogues/FingerView.ts';
import { Person } from '../framework/ui/persons/Person.ts';
import { DIR_VERTICAL, ScrollView } from '../framework/ui/scroll/ScrollView.ts';
import { Tabs } from '../framework/ui/Tabs.ts';
import { CountDownView } from '../framework/ui/views/CountDownView.ts';
import { Spine } from '../framework/ui/views/Spine.ts';
import type { BaseWindow } from '../framework/ui/windows/BaseWindow.ts';
import { Window } from '../framework/ui/windows/Window.ts';
import { UnitHighlighter } from '../merge/stories/UnitHighlighter.ts';
import { mirvane } from '../mirvane.ts';

const UPRIGHT = { width: 375, height: 667 };
const LYING = { width: 667, height: 375 };
/** Design pixels. */
const TOLERANCE = 12;
/** The share of parts that may be different each time: a prize among many, say. */
const CHANCE = 0.02;
const TYPED = 'Otters';
/** Seconds in which what slides in has come, and what leads somewhere is there. */
const SETTLED = 3;

/** Clocks are compared, too: only the tools let time pass. Files come in time of their own. */
let clock = new TestClock();

const arrive = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

async function pass(seconds = SETTLED, patience = 0): Promise<void> {
  for (let second = 0; second < seconds; second++) {
    await arrive(10 + patience / seconds);
    for (let step = 0; step < 10; step++) {
      clock.advance(100);
      scheduler.step(0.1);
      actionManager.step(0.1);
      scheduler.stepUpdates(0.1);
    }
  }
}

function turn(): void {
  setupDesignResolution(director.size.width < director.size.height ? LYING : UPRIGHT);
}

/** They move by themselves, or with the board. Clocks are as wide as the time that they began with. */
const RESTLESS = [Spine, Person, FingerView, UnitHighlighter, Attention, CountDownView];

function visit(node: Node, look: (node: Node) => void): void {
  if (!node.visible || node.opacity === 0 || RESTLESS.some((kind) => node instanceof kind)) return;
  look(node);
  for (const child of node.children) visit(child, look);
}

function list<T extends Node>(root: Node, kind: new (...options: never[]) => T): T[] {
  const found: T[] = [];
  visit(root, (node) => void (node instanceof kind && found.push(node)));
  return found;
}

interface Part {
  name: string;
  box: number[];
}

/** Lists stand at their beginning. */
function listParts(window: Node): Part[] {
  const parts: Part[] = [];
  for (const scroll of list(window, ScrollView)) scroll.scrollToDefault();
  visit(window, (node) => {
    const { x, y, width, height } = node.getBoundingBoxToWorld();
    const text = 'getString' in node ? String((node as { getString(): string }).getString()) : '';
    parts.push({ name: text.replace(/\d+/g, '#'), box: [x, y, x + width, y + height] });
  });
  return parts;
}

function readClocks(window: Node): string {
  const clocks: string[] = [];
  window.performRecursive((node) => {
    if (node instanceof CountDownView && node.isDisplayed()) clocks.push(String(node.text?.getString()));
  });
  return clocks.sort().join();
}

/** What stands elsewhere in the other window, or is missing there. */
function listMisplaced(parts: readonly Part[], others: readonly Part[]): Part[] {
  const left = [...others];
  return parts.filter(({ name, box }) => {
    const index = left.findIndex(
      (other) => other.name === name && other.box.every((edge, i) => Math.abs(edge - box[i]!) < TOLERANCE),
    );
    if (index >= 0) left.splice(index, 1);
    return index < 0;
  });
}

const describe = (parts: readonly Part[]) =>
  JSON.stringify(parts.slice(0, 3).map(({ name, box }) => `${name} ${box.map(Math.round)}`));

function compare(parts: readonly Part[], wanted: readonly Part[]): string[] {
  const misplaced = listMisplaced(parts, wanted);
  const missing = listMisplaced(wanted, parts);
  if (misplaced.length + missing.length <= CHANCE * parts.length) return [];
  return [`${misplaced.length} out of place: ${describe(misplaced)}, missing: ${describe(missing)}`];
}

/** The player takes the last tab, goes to the middle of each list and writes something. */
async function play(window: Node): Promise<void> {
  for (const tabs of list(window, Tabs)) tabs.activateTab([...tabs.buttons.keys()].at(-1)!);
  await pass();
  for (const input of list(window, TextInput)) input.type(TYPED);
  for (const scroll of list(window, ScrollView)) scroll.scrollToPercent(50);
}

function describeChoice(window: Node): string {
  const places = list(window, ScrollView).map(({ dir, min, max, innerContent }) => {
    const axis = dir & DIR_VERTICAL ? 'y' : 'x';
    const length = max[axis] - min[axis];
    return length < TOLERANCE ? 'whole' : Math.round((4 * (innerContent![axis] - min[axis])) / length);
  });
  const tabs = list(window, Tabs).map((bar) => bar.getActive());
  return JSON.stringify({ tabs, texts: list(window, TextInput).map(({ value }) => value), places });
}

const current = () => mirvane.windows.currentWindow();

/** Each time at the same moment, and with the same chances. */
async function open(show: () => Promise<void>): Promise<BaseWindow | undefined> {
  clock = new TestClock();
  setHost(clock);
  Random.seed(1);
  director.pause();
  const shown = show();
  // Flows that lead to a window wait for a while.
  for (let wait = 0; wait < 10 && !current(); wait++) await pass(0.1);
  await shown;
  for (let wait = 0; wait < 400 && current()?.hasAppeared() === false; wait++) await arrive(10);
  return current();
}

/** Turns a window on its way, and holds it against one that is opened in that shape. */
async function findMisplaced(show: () => Promise<void>, patience: number): Promise<string[]> {
  if (!(await open(show))) return [];
  await pass(1, patience);
  turn();
  await pass(SETTLED, patience);
  const turned = current();
  if (!turned) return ['is gone'];
  const parts = listParts(turned);
  const clocks = readClocks(turned);
  await open(show);
  await pass(SETTLED, patience);
  const fresh = current();
  // Some open once, and others have begun something that goes on.
  if (!fresh || (fresh instanceof Window && fresh.isUnderWay())) return [];
  // What began with the turn is as far as that, and what the window counts is further.
  const early = compare(parts, listParts(fresh));
  await pass(1);
  const late = compare(parts, listParts(fresh));
  const wanted = readClocks(fresh);
  return [
    ...(early.length > 0 ? late : []),
    ...(clocks === wanted ? [] : [`says ${clocks} in place of ${wanted}`]),
  ];
}

/** Turns the open window to and fro: it has to keep what the player has done in it. */
async function findForgotten(): Promise<string[]> {
  const window = current();
  if (!window) return [];
  await play(window);
  const before = describeChoice(window);
  turn();
  await pass();
  turn();
  await pass();
  const after = describeChoice(current() ?? new Node());
  return before === after ? [] : [`loses ${before}, and has ${after}`];
}

/** Turns a window that is just being closed: it has to go all the same. */
async function findStuck(show: () => Promise<void>): Promise<string[]> {
  const window = await open(show);
  if (!window?.closeByBackButton) return [];
  await pass(SETTLED);
  window.closeByBackButton();
  await pass(0.1);
  turn();
  await pass(2 * SETTLED);
  return window.closed && mirvane.windows.list.includes(window) ? ['does not close'] : [];
}

/**
 * Answers what went wrong with the window of a section; nothing where none opens. What comes from a server, or plays for
 * long, needs patience: milliseconds at each step.
 */
export async function turnWindow(show: () => Promise<void>, patience = 0): Promise<string[]> {
  const misplaced = await findMisplaced(show, patience);
  const forgotten = await findForgotten();
  return [...misplaced, ...forgotten, ...(await findStuck(show))];
}
