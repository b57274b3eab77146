/*
 * Connects the developers' tools to the running game in one call. Nodes get console methods
 * through their prototype, and these lead to one shared SceneDebugger or to the describing and
 * source helpers. The rest fills hooks that the game leaves open: dialogues, unit deletion, fogs,
 * a key binding and the sender of local pushes. Last, the main objects become globals.
 */
import sources from 'virtual:sources';
import { director } from '../engine/Director.ts';
import { host } from '../engine/host.ts';
import { Node } from '../engine/Node.ts';
import { dialogueDebug } from '../framework/ui/dialogues/MinimalDialogue.ts';
import { UnitView } from '../map2d/view/UnitView.ts';
import { findAdvertFogs } from '../merge/fogs/advertFogs.ts';
import { advertLevels } from '../merge/fogs/Fogs.ts';
import { currentMerge } from '../merge/game/Merge.ts';
import { mirvane } from '../mirvane.ts';
import { classNameOf, describeParents } from './describeNode.ts';
import { installToolButtons } from './installToolButtons.ts';
import { MinimalDialogueDebug } from './MinimalDialogueDebug.ts';
import type { BorderOptions } from './NodeFrame.ts';
import { PushNotices } from './PushNotices.ts';
import { SceneDebugger } from './SceneDebugger.ts';
import { checkFonts, previewRes } from './samples.ts';
import { contentSources, showLinkToLocalization, showUnpackedRes } from './sourceLinks.ts';

/**
 * Optional, because the methods exist only once installTools has run.
 */
declare module '../engine/Node.ts' {
  /** Only developers have these, in the browser's console. */
  interface Node {
    /** Frames the node, shows its size, and lets the arrow keys move it. */
    debugBorder?(options?: BorderOptions): void;
    cleanupBorder?(): void;
    debugGetName?(): string;
    debugParents?(): void;
    /** Print where the node's pictures and text were written. */
    showUnpackedRes?(): void;
    showLinkToLocalization?(): void;
  }
}

/** The board's units go when their picture is chosen and Delete is pressed. */
function deleteUnit(this: UnitView): void {
  const { unit } = this;
  // A refusal leaves the unit and the board as they were.
  if (!confirm(`Delete unit "${unit.code}"?`)) return;
  unit.onDestruction();
  unit.remove(true);
  // Comes after the removal, so that the grounds are worked out without the unit; skipped when no
  // merge is current.
  currentMerge()?.blockedGrounds.updateBlockedGrounds();
}

/** Puts the developers' tools into the browser's console: `director.runningScene.children[0].debugBorder()`. */
export function installTools(): void {
  installToolButtons();
  const sceneDebugger = new SceneDebugger();
  mirvane.sceneDebugger = sceneDebugger;
  Object.assign(contentSources, sources);
  // Set on the prototype, so nodes created before the install have the methods too.
  Object.assign(Node.prototype, {
    debugBorder(this: Node, options?: BorderOptions) {
      sceneDebugger.select(this, options);
    },
    cleanupBorder(this: Node) {
      sceneDebugger.deselect(this);
    },
    debugGetName(this: Node) {
      return classNameOf(this);
    },
    debugParents(this: Node) {
      console.log(`mirvane.sceneDebugger.selectedNode -> ${describeParents(this)}`);
    },
    showUnpackedRes(this: Node) {
      // Calls the imported function, not this method: a bare name inside a method does not refer
      // to the object.
      showUnpackedRes(this);
    },
    showLinkToLocalization(this: Node) {
      showLinkToLocalization(this);
    },
  } satisfies Partial<Node>);
  dialogueDebug.onPlaced = (...placing) => {
    // The flag is read at each placing, so it can be switched while the game runs. The timeout of
    // 0 opens the debug view after the current call has finished.
    if (mirvane.flags.debugMinimalDialogue)
      host.setTimeout(() => new MinimalDialogueDebug(...placing).open(), 0);
  };
  // adjustNode calls this hook when Delete is pressed on the selected node.
  Object.assign(UnitView.prototype, { onDeletePressed: deleteUnit });
  advertLevels.findFogs = findAdvertFogs;
  mirvane.keyboardController?.bindKeys('refreshScene', ['Alt', 'r'], () => mirvane.scenes.refreshScene());
  mirvane.localPushes.useDebugSender(new PushNotices());
  Object.assign(globalThis, { mirvane, director, checkFonts, previewRes });
}
