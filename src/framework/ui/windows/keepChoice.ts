import type { TextInput } from '../../../engine/input/TextInput.ts';
import type { Node } from '../../../engine/Node.ts';
import { DIR_VERTICAL, ScrollView } from '../scroll/ScrollView.ts';
import type { Tabs } from '../Tabs.ts';

/** What the player has done in a window: the tabs that he chose, what he typed, and how far he has scrolled. */
export interface Choice {
  tabs: (string | undefined)[];
  texts: string[];
  /** From 0 at the beginning of a list to 1 at its end. A list that fits as a whole has no place. */
  places: (number | undefined)[];
}

type Keeper = Node & { keeps?: string };

const isScroll = (node: Node): node is ScrollView => node instanceof ScrollView;
// Nothing that is there from the start has tabs or lines to write in, so they come with the first window that does.
const isTabs = (node: Node): node is Tabs => (node as Keeper).keeps === 'tab';
const isInput = (node: Node): node is TextInput => (node as Keeper).keeps === 'text';

function listShown<T extends Node>(root: Node, isWanted: (node: Node) => node is T): T[] {
  const found: T[] = [];
  const visit = (node: Node) => {
    if (isWanted(node)) found.push(node);
    for (const child of node.children) if (child.visible) visit(child);
  };
  visit(root);
  return found;
}

function findPlace({ dir, min, max, innerContent }: ScrollView): number | undefined {
  const axis = dir & DIR_VERTICAL ? 'y' : 'x';
  if (!innerContent || min[axis] === max[axis]) return undefined;
  const share = (innerContent[axis] - min[axis]) / (max[axis] - min[axis]);
  return axis === 'y' ? share : 1 - share;
}

/** The places of before count for lists that have none at present, or are none because all of it is in sight. */
export function readChoice(window: Node, before?: Choice): Choice {
  const places = listShown(window, isScroll).map(
    (scroll, index) => findPlace(scroll) ?? before?.places[index],
  );
  return {
    tabs: listShown(window, isTabs).map((tabs) => tabs.getActive()),
    texts: listShown(window, isInput).map((input) => input.value),
    places: [...places, ...(before?.places.slice(places.length) ?? [])],
  };
}

export function applyChoice(window: Node, { tabs, texts, places }: Choice): void {
  for (const [index, bar] of listShown(window, isTabs).entries())
    if (tabs[index] !== undefined) bar.activateTab(tabs[index]);
  for (const [index, input] of listShown(window, isInput).entries())
    if (texts[index]) input.type(texts[index]);
  for (const [index, scroll] of listShown(window, isScroll).entries()) {
    const place = places[index];
    if (place === undefined) continue;
    scroll.stopAllActions();
    scroll.scrollToPercent(100 * (scroll.dir & DIR_VERTICAL ? 1 - place : place));
    scroll.keepPlace();
  }
}

export const isWrittenIn = (window: Node): boolean =>
  listShown(window, isInput).some((input) => input.isFocused());
