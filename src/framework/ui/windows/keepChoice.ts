import type { TextInput } from '../../../engine/input/TextInput.ts';
import type { Node } from '../../../engine/Node.ts';

/** In this order a window is told again: other pages have other entries, and lists are as long as these make them. */
const KINDS = ['page', 'entry', 'place'] as const;
type Kind = (typeof KINDS)[number];

/**
 * A widget with something that the player has chosen and nobody else knows. When the device is turned, the widget that
 * takes its place gets the choice.
 */
export interface Keeper extends Node {
  readonly keeps: Kind;
  /** Nothing as long as the player has left it as it was. */
  choice: unknown;
}

/** What the player has done in a window. */
export type Choices = Record<Kind, readonly unknown[]>;

function listShown(window: Node, kind: Kind): Keeper[] {
  const found: Keeper[] = [];
  const visit = (node: Node) => {
    if ((node as Partial<Keeper>).keeps === kind) found.push(node as Keeper);
    // What was drawn already stands in that order, and what takes its place does not yet.
    node.sortChildren();
    for (const child of node.children) if (child.visible) visit(child);
  };
  visit(window);
  return found;
}

/** What has no widget in this shape of the window is kept for the next one. */
export function readChoices(window: Node, before?: Choices): Choices {
  const read = (kind: Kind) => {
    const choices = listShown(window, kind).map(({ choice }) => choice);
    return [...choices, ...(before?.[kind].slice(choices.length) ?? [])];
  };
  return { page: read('page'), entry: read('entry'), place: read('place') };
}

export function applyChoices(window: Node, choices: Choices): void {
  for (const kind of KINDS)
    for (const [index, choice] of choices[kind].entries()) {
      // One page may have others in it.
      const keeper = listShown(window, kind)[index];
      if (keeper && choice !== undefined) keeper.choice = choice;
    }
}

export const isWrittenIn = (window: Node): boolean =>
  listShown(window, 'entry').some(
    (entry) => 'isFocused' in entry && (entry as Node as TextInput).isFocused(),
  );
