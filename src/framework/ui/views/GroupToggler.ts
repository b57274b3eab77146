import type { Hideable } from './HideHandler.ts';

/** Where there is little room, only one counter of a group is seen at a time. */
export class GroupToggler {
  private readonly groups = new Map<string, Hideable[]>();

  addToGroup(element: Hideable, name: string): void {
    this.groups.set(name, [...(this.groups.get(name) ?? []), element]);
  }

  /** Shows the element for a while; it calls back as soon as it is seen. */
  show(element: Hideable, name: string, onShown?: () => void): void {
    for (const other of this.groups.get(name) ?? []) if (other !== element) other.hide();
    element.showForDuration(onShown);
  }
}
