/*
 * Keeps one frame per node and one selection among them. Selecting frames the node if needed,
 * hands it the keys and swaps the attribute panel; deselecting undoes this, and also runs as the
 * node's cleaner.
 */
import type { Node } from '../engine/Node.ts';
import { type BorderOptions, NodeFrame } from './NodeFrame.ts';
import { openAttributes } from './openAttributes.ts';
import { showLinkToLocalization, showUnpackedRes } from './sourceLinks.ts';

/** Holds the node that the developer works on. Others keep their borders until they are cleaned up. */
export class SceneDebugger {
  selectedNode: Node | undefined;
  private readonly frames = new Map<Node, NodeFrame>();
  private closeAttributes: (() => void) | undefined;

  select(node: Node, options: BorderOptions = {}): void {
    this.closeAttributes?.();
    this.closeAttributes = options.showAttributes ? openAttributes(node) : undefined;
    this.selectedNode = node;
    // A node that is already framed keeps the options of its first frame, and gets no second
    // cleaner.
    if (!this.frames.has(node)) {
      this.frames.set(node, new NodeFrame(node, options));
      node.addCleaner(() => this.deselect(node));
    }
    for (const [each, frame] of this.frames) frame.isSelected = each === node;
    showLinkToLocalization(node);
    if (!options.noResLinks) showUnpackedRes(node);
  }

  deselect(node: Node): void {
    this.frames.get(node)?.remove();
    this.frames.delete(node);
    // Taking the frame off another node must leave the selection and its panel alone.
    if (node !== this.selectedNode) return;
    this.selectedNode = undefined;
    this.closeAttributes?.();
    this.closeAttributes = undefined;
  }

  /** Answers whether a node was selected. */
  clearSelection(): boolean {
    const { selectedNode } = this;
    if (selectedNode) this.deselect(selectedNode);
    return selectedNode !== undefined;
  }
}
