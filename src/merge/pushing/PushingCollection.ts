/*
 * Moves overlapping views apart a little at a time, treating each as a circle. A call to `pushing`
 * handles the elements marked as dirty; each one moves away from its closest overlapping neighbour
 * and stays dirty while it has one. The collection has a dirty flag of its own, so a call costs
 * almost nothing once things are at rest. Whoever moves a view from outside must call `setDirty`,
 * or `resume` after a pause.
 */
import { styles } from '../../boot/base/styles.ts';
import { host } from '../../engine/host.ts';
import type { Node } from '../../engine/Node.ts';

interface Closest {
  element: PushedElement;
  /** Squared. */
  distance: number;
}

/** A floating view among others of its kind. */
export class PushedElement {
  readonly radius: number;
  isDirty = true;
  /** It neither moves nor pushes others. */
  isPaused = false;
  closest: Closest | undefined;

  constructor(
    readonly node: Node,
    private readonly collection: PushingCollection,
  ) {
    // The mean of half the width and half the height, taken once: a view of 100 by 80 gets 45.
    this.radius = (node.width + node.height) / 4;
  }

  pause(): void {
    this.isPaused = true;
  }

  resume(): void {
    this.isPaused = false;
    this.setDirty();
  }

  /** Its place has changed. */
  setDirty(): void {
    // Forgotten so that the next step searches all neighbours again, not just the last one.
    this.closest = undefined;
    this.isDirty = true;
    this.collection.isDirty = true;
  }

  /** The squared distance of two that overlap. */
  distanceTo(other: PushedElement): number | undefined {
    const distance = (this.node.x - other.node.x) ** 2 + (this.node.y - other.node.y) ** 2;
    // Compares squares to save the root. With two radii of 45, a distance of 80 overlaps (6400 <
    // 8100), while exactly 90 does not.
    return distance < (this.radius + other.radius) ** 2 ? distance : undefined;
  }
}

/** Floating views that drift apart where they overlap. */
export class PushingCollection {
  isDirty = false;
  private elements: PushedElement[] = [];

  add(node: Node): PushedElement {
    const element = new PushedElement(node, this);
    this.elements.push(element);
    this.isDirty = true;
    return element;
  }

  remove(element: PushedElement): void {
    this.elements = this.elements.filter((other) => other !== element);
    // Those that were moving away from the removed element must look for another neighbour.
    for (const other of this.elements) if (other.closest?.element === element) other.setDirty();
  }

  isEmpty(): boolean {
    return this.elements.length === 0;
  }

  pushing(seconds: number): void {
    if (!this.isDirty) return;
    // Both flags are cleared before the work, so that marks set during it survive for the next
    // call.
    this.isDirty = false;
    for (const element of this.elements) {
      if (!element.isDirty) continue;
      element.isDirty = false;
      if (!element.isPaused && this.pushAway(element, seconds)) {
        element.isDirty = true;
        this.isDirty = true;
      }
    }
  }

  /** Answers whether it had to move. */
  private pushAway(element: PushedElement, seconds: number): boolean {
    // Stays with the last neighbour while the two still overlap, and searches the whole list only
    // when they no longer do.
    element.closest = this.measureAgain(element) ?? this.findClosest(element);
    if (!element.closest) return false;
    const { element: other, distance } = element.closest;
    // This element is nearer to the other than the neighbour the other knows of, so it takes that
    // one's place and the other is woken.
    if (other.closest && other.closest.distance > distance) {
      other.closest = { element, distance };
      other.isDirty = true;
    }
    const { node } = element;
    const length = Math.sqrt(distance);
    // Views that lie almost on one spot give no usable direction, and dividing by so small a
    // length would throw them far apart. A small random shift separates them first.
    if (length < 1) {
      node.setPosition(node.x + 2 * host.random() - 1, node.y + 2 * host.random() - 1);
    } else {
      // Dividing by the length makes the shift independent of the distance: for a gap of 30 and 40
      // the length is 50, and the view moves by exactly gravity times seconds.
      const step = (styles.PushingCollection.gravity * seconds) / length;
      node.setPosition(node.x + (node.x - other.node.x) * step, node.y + (node.y - other.node.y) * step);
    }
    return true;
  }

  private measureAgain(element: PushedElement): Closest | undefined {
    const other = element.closest?.element;
    if (!other || other.isPaused) return undefined;
    const distance = element.distanceTo(other);
    return distance === undefined ? undefined : { element: other, distance };
  }

  private findClosest(element: PushedElement): Closest | undefined {
    let closest: Closest | undefined;
    for (const other of this.elements) {
      if (other === element || other.isPaused) continue;
      const distance = element.distanceTo(other);
      if (distance === undefined) continue;
      // Each overlapping neighbour is woken, not just the closest, because it may have to move as
      // well.
      other.isDirty = true;
      if (!closest || distance < closest.distance) closest = { element: other, distance };
    }
    return closest;
  }
}
