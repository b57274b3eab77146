import { mirvane } from '../../../mirvane.ts';
import { PRIORITY_NORMAL, type SideBarIcon } from './SideBarIcon.ts';
import { StandingIcon } from './StandingIcon.ts';
import { listStandingIcons } from './standingIcons.ts';

const priorityOf = ({ options }: SideBarIcon) => options.priority ?? PRIORITY_NORMAL;

/** So many icons have a place on the screen. */
const PLACES = 10;
/** Milliseconds until the bar stands still. */
const FORCE_DELAY = 1100;

/** The features at the sides of the screen. */
export class SideBar {
  /** Every icon that there could be, the most important one first. */
  availableIcons: SideBarIcon[] = listStandingIcons().map((entry) => new StandingIcon(entry));
  /** Those that are shown, in the same order. Only the first ten have a place on the screen. */
  icons: readonly SideBarIcon[] = [];
  onChangeIcons: () => void = () => {};
  /** One has been lifted out: the others stay where they are. */
  private frozen = false;

  start(): this {
    mirvane.user.on('incLevel', () => this.refreshAllIcons());
    return this;
  }

  /** Something has changed behind the icon. */
  resetByClassName(name: string): void {
    const icon = this.findIcon(name);
    if (icon) this.reset(icon);
  }

  reset(icon: SideBarIcon): void {
    icon.resetState();
    this.update();
  }

  refreshAllIcons(): void {
    for (const icon of [...this.availableIcons]) icon.resetState();
    this.update();
  }

  findIcon(name: string): SideBarIcon | undefined {
    return this.availableIcons.find(({ options }) => options.name === name);
  }

  /** For missions and offers, which come and go. */
  addTemporaryIcon(icon: SideBarIcon): void {
    icon.resetState();
    const others = this.availableIcons;
    let index = others.length;
    while (index > 0 && priorityOf(others[index - 1]!) < priorityOf(icon)) index--;
    this.availableIcons = [...others.slice(0, index), icon, ...others.slice(index)];
    this.update();
  }

  removeTemporaryIcon(icon: SideBarIcon): void {
    this.availableIcons = this.availableIcons.filter((other) => other !== icon);
    this.update();
  }

  /** The scene is about to go, and its views with it. */
  clearListeners(): void {
    this.onChangeIcons = () => {};
    for (const icon of this.availableIcons) icon.clearListeners();
  }

  freezeUpdates(): void {
    this.frozen = true;
  }

  unfreezeUpdates(): void {
    this.frozen = false;
    this.update();
  }

  // ---- a new icon is pointed out

  findIconWithForce(): SideBarIcon | undefined {
    return this.icons.slice(0, PLACES).find((icon) => {
      const force = icon.getForce();
      return force && !icon.looks.locked && !mirvane.forces.isShown(force.id);
    });
  }

  showAnyForce(): void {
    if (!this.findIconWithForce()) return;
    mirvane.meta.displayIfFree({
      focus: 'sidebarIconForce',
      actions: [
        (next) => mirvane.timeouts.setTimeout(next, FORCE_DELAY),
        (next) => {
          const icon = this.findIconWithForce();
          if (icon) icon.onShowForce(icon.getForce(), next);
          else next();
        },
      ],
    });
  }

  private update(): void {
    if (this.frozen) return;
    const icons = this.availableIcons.filter(({ available }) => available);
    if (icons.length === this.icons.length && icons.every((icon, index) => icon === this.icons[index]))
      return;
    this.icons = icons;
    this.onChangeIcons();
  }
}
