import { Node } from '../../engine/Node.ts';
import { findLast } from '../../engine/util/collections.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import type { AnimationKind } from '../../framework/rewards/animationKinds.ts';
import { isNodeOnScene } from '../../framework/ui/kit/scene.ts';
import type { GameTimer } from '../../framework/ui/time/Timeouts.ts';
import { mirvane } from '../../mirvane.ts';

/** How long a target stays shown after a flight to it has begun, in milliseconds. */
export const SHOW_DURATION = 1600;
/** What the interface takes to hide a target. */
const HIDE_ANIMATION_DURATION = 200;
/** The part of a target that must be on screen. */
const PART_ON_SCENE = 0.3;

export interface AimOptions {
  /** The highest is chosen first. */
  priority?: number;
  /** The target is left out while this answers false. */
  filter?(): boolean;
  /** Controls of the interface that bring the target on screen. */
  controls?: string | readonly string[];
  /** The bag that slides in for whatever has no other target. */
  treasureBag?: boolean;
  /** The scene can scroll to the target. */
  scrollsToTarget?(): boolean;
  /** No amount is shown at the target. */
  withoutDelta?: boolean;
  /** Neither a pulse nor an amount is shown at the target. */
  noTargetDelta?: boolean;
  /** The window of rewards hides while its rewards fly there. */
  flyingUnderShadow?: boolean;
  /** The kind of flight, unless the reward has one of its own. */
  flyingAnimation?: AnimationKind;
  /** The window of rewards does not wait for the flights. */
  doNotWait?: boolean;
}

export interface Aim extends AimOptions {
  types: readonly string[];
  priority: number;
}

export interface TargetNode extends Node {
  aim?: Aim;
  /** The scale of what arrives. */
  finalScale?: number;
}

/** Knows where rewards can fly: views register the nodes that count them. */
export class Aims {
  /** By type, in ascending order of priority. */
  private readonly targets = new Map<string, TargetNode[]>();
  /** The targets that are shown for a flight only, until their timers hide them. */
  private readonly timeouts = new Map<TargetNode, GameTimer>();
  private onceAllHiddenCallback: (() => void) | undefined;

  /** The registration ends with the node. */
  registerTarget(types: string | readonly string[], node: TargetNode, options: AimOptions = {}): void {
    const names = typeof types === 'string' ? [types] : [...(types ?? [])];
    const problem = !names.some(Boolean)
      ? 'no type specified for aim'
      : !node
        ? 'no target specified for aim'
        : node.aim && 'target already registered as an aim';
    if (problem) {
      throwAsync(problem);
      return;
    }
    const { priority = 0 } = options;
    node.aim = { ...options, types: names, priority };
    for (const name of names) {
      const list = this.targets.get(name) ?? [];
      const isEarlier = (other: TargetNode) => other.aim!.priority <= priority;
      this.targets.set(name, [...list.filter(isEarlier), node, ...list.filter((other) => !isEarlier(other))]);
    }
    node.addCleaner(() => this.removeTarget(node));
  }

  removeTarget(node: TargetNode): void {
    if (!node.aim) return;
    // Whoever waits for the target to hide would wait for ever.
    if (this.timeouts.has(node)) this.hideTarget(node);
    for (const type of node.aim.types) {
      const list = this.targets.get(type) ?? [];
      this.targets.set(
        type,
        list.filter((other) => other !== node),
      );
    }
    node.aim = undefined;
  }

  /** The best target that can be reached, by the types in their order and then by "default". A node is one itself. */
  getTarget(
    request: Node | string | readonly string[],
    options: { noDefault?: boolean } = {},
  ): TargetNode | undefined {
    if (request instanceof Node) return request;
    const types = typeof request === 'string' ? [request] : [...request];
    if (!options.noDefault) types.push('default');
    for (const type of types) {
      const target = findLast(this.targets.get(type) ?? [], isReachable);
      if (target) return target;
    }
    return undefined;
  }

  /** Brings the target on screen for a flight; what was there anyway is not hidden afterwards. With 0 it stays. */
  showTarget(node: TargetNode, duration = SHOW_DURATION): void {
    const { aim } = node;
    if (!aim) return;
    let isVisible = true;
    if (aim.controls) {
      isVisible = mirvane.meta.isControlEnabled(aim.controls);
      mirvane.meta.showControlsWhileFocused(aim.controls);
    }
    if (aim.treasureBag) {
      isVisible = mirvane.treasureBag.isVisible();
      mirvane.treasureBag.show();
    }
    if (this.timeouts.has(node)) {
      isVisible = false;
      this.clearTimeout(node);
    }
    if (!isVisible && duration)
      this.timeouts.set(
        node,
        mirvane.timeouts.setTimeout(() => this.hideTarget(node), duration),
      );
  }

  hideTarget(node: TargetNode): void {
    this.clearTimeout(node);
    this.releaseCallback();
    const { aim } = node;
    if (aim?.controls) mirvane.meta.hideControlsWhileFocused(aim.controls);
    if (aim?.treasureBag) mirvane.treasureBag.hide();
  }

  hasShownTargets(): boolean {
    return this.timeouts.size > 0;
  }

  /** Calls back once when no target is shown any more. A later callback takes the place of an earlier one. */
  whenAllHidden(callback: () => void): void {
    this.onceAllHiddenCallback = callback;
    this.releaseCallback();
  }

  /** The scene is about to go. */
  clear(): void {
    for (const node of [...this.timeouts.keys()]) this.clearTimeout(node);
    this.targets.clear();
    this.onceAllHiddenCallback = undefined;
  }

  private clearTimeout(node: TargetNode): void {
    mirvane.timeouts.clearTimeout(this.timeouts.get(node));
    this.timeouts.delete(node);
  }

  private releaseCallback(): void {
    const callback = this.onceAllHiddenCallback;
    if (!callback || this.hasShownTargets()) return;
    this.onceAllHiddenCallback = undefined;
    mirvane.timeouts.setTimeout(callback, HIDE_ANIMATION_DURATION);
  }
}

function isReachable(node: TargetNode): boolean {
  const { aim } = node;
  if (!aim || aim.filter?.() === false) return false;
  return (
    !!aim.controls ||
    !!aim.treasureBag ||
    aim.scrollsToTarget?.() === true ||
    isNodeOnScene(node, PART_ON_SCENE, PART_ON_SCENE)
  );
}
