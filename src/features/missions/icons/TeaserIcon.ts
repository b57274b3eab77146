/*
 * Keeps at most one locked icon that announces a coming mission, with the level it waits for as
 * its title. The refresh compares the record to be announced with the one on show and swaps the
 * icon only when they differ.
 */
import { Messages } from '../../../framework/core/Messages.ts';
import { mirvane } from '../../../mirvane.ts';
import { PRIORITY_REDUNDANT, SideBarIcon } from '../../hud/sideBar/SideBarIcon.ts';
import { hasProperParent } from '../hasProperParent.ts';
import type { MissionRecord } from '../MissionRecord.ts';
import { getMissionLevel, missionAnimation } from './MissionIcon.ts';

/** Announces a mission that the player will have a level later. */
export class TeaserIcon extends SideBarIcon {
  constructor(readonly record: MissionRecord) {
    super({
      name: 'TeaserIcon',
      ...missionAnimation(record),
      heading: record.title,
      priority: PRIORITY_REDUNDANT,
    });
  }

  /** Shows the icon of the mission that is announced now, if there is one. */
  static refresh(record: MissionRecord | undefined): void {
    const { sideBar } = mirvane;
    const icon = sideBar.findIcon('TeaserIcon');
    const shown = hasProperParent(record) ? record : undefined;
    // Records are compared by identity, so the same record leaves its icon untouched.
    if (icon instanceof TeaserIcon && icon.record === shown) return;
    // Both icons bear the same name, so the old one has to go before the new one comes.
    if (icon) sideBar.removeTemporaryIcon(icon);
    if (shown) sideBar.addTemporaryIcon(new TeaserIcon(shown));
  }

  override resetState(): void {
    const levelNo = this.getLockedLevel();
    this.available = hasProperParent(this.record);
    this.setLocked(true);
    // Without a level in the record there is nothing to promise, and the title stays empty.
    this.setTitle(levelNo === undefined ? undefined : Messages.get('IconLocked.TextDefault', { levelNo }));
  }

  override getLockedLevel(): number | undefined {
    return getMissionLevel(this.record);
  }
}
