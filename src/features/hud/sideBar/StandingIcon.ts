import { humanReadableNumber } from '../../../engine/util/numbers.ts';
import type { Availability } from '../../../framework/core/Availables.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import type { Opener } from '../../../framework/core/Metha.ts';
import { mirvane } from '../../../mirvane.ts';
import type { ForceConfig } from '../forces/forcesTable.ts';
import { canOpen, findOpener, hasNews, openLinked, type WindowLink } from '../windowLink.ts';
import { SideBarIcon, type SideBarIconOptions } from './SideBarIcon.ts';

/** An icon that has its place in the side bar for good. */
export interface StandingIconEntry extends SideBarIconOptions {
  /** Without its window an icon stays away. */
  link?: WindowLink;
  /** In place of opening a window. */
  press?(): void;
  /** From some levels before, the icon is there with a lock. */
  available?: Availability;
  /** In place of a `force` of the forces' table. */
  getForce?(): ForceConfig | undefined;
  /** Without it, the force comes as soon as the icon is there. */
  wantsForce?(): boolean;
  /** Whether the icon is shown here and now; sets its further looks. */
  update(icon: SideBarIcon): boolean;
}

export class StandingIcon extends SideBarIcon {
  constructor(private readonly entry: StandingIconEntry) {
    super(entry);
  }

  override resetState(): void {
    const { link, available, update } = this.entry;
    const { config, user } = mirvane;
    this.available =
      !config.editorMode &&
      (!link || canOpen(link)) &&
      (!available || user.checkAvailable(available, { ignoreProgress: true })) &&
      update(this);
    if (!this.available) return;
    const locked = !!available && !user.checkAvailable(available);
    this.setLocked(locked);
    if (locked) this.setAttention(false);
    else if (link) this.setAttention(hasNews(link));
    if (locked) this.setTitle(Messages.get('IconLocked.TextDefault', { levelNo: this.getLockedLevel()! }));
  }

  override getLockedLevel(): number | undefined {
    const floatLevel = this.entry.available?.level;
    return floatLevel === undefined ? undefined : humanReadableNumber({ floatLevel });
  }

  override getForce(): ForceConfig | undefined {
    const { getForce, wantsForce } = this.entry;
    if (wantsForce?.() === false) return undefined;
    return getForce ? getForce() : super.getForce();
  }

  override onPressed(): void {
    const { link, press } = this.entry;
    if (press) press();
    else if (link) openLinked(link);
  }

  override listOpeners(): readonly (Opener | undefined)[] {
    return [findOpener(this.entry.link?.window)];
  }
}
