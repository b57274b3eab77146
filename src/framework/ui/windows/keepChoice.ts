import { TextInput } from '../../../engine/input/TextInput.ts';
import type { Node } from '../../../engine/Node.ts';
import { DIR_VERTICAL, ScrollView } from '../scroll/ScrollView.ts';
import { Tabs } from '../Tabs.ts';

/** What the player has done in a window: the tabs that he chose, what he typed, and how far he has scrolled. */
export interface Choice {
  tabs: (string | undefined)[];
  texts: string[];
  /** From 0 at the beginning of a list to 1 at its end. A list that fits as a whole has no place. */
  places: (number | undefined)[];
}

function listShown<T extends Node>(root: Node, kind: new (...options: never[]) => T): T[] {
  const found: T[] = [];
  const visit = (node: Node) => {
    if (node instanceof kind) found.push(node);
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
  const places = listShown(window, ScrollView).map(
    (scroll, index) => findPlace(scroll) ?? before?.places[index],
  );
  return {
    tabs: listShown(window, Tabs).map((tabs) => tabs.getActive()),
    texts: listShown(window, TextInput).map((input) => input.value),
    places: [...places, ...(before?.places.slice(places.length) ?? [])],
  };
}

export function applyChoice(window: Node, { tabs, texts, places }: Choice): void {
  for (const [index, bar] of listShown(window, Tabs).entries())
    if (tabs[index] !== undefined) bar.activateTab(tabs[index]);
  for (const [index, input] of listShown(window, TextInput).entries())
    if (texts[index]) input.type(texts[index]);
  for (const [index, scroll] of listShown(window, ScrollView).entries()) {
    const place = places[index];
    if (place === undefined) continue;
    scroll.stopAllActions();
    scroll.scrollToPercent(100 * (scroll.dir & DIR_VERTICAL ? 1 - place : place));
    scroll.keepPlace();
  }
}

export const isWrittenIn = (window: Node): boolean =>
  listShown(window, TextInput).some((input) => input.isFocused());
