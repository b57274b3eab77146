/*
 * Keeps a mission's icon in the side bar: its picture, remaining time, call for attention, and
 * what a press leads to. The icon holds the mission and reads its state anew at each reset, so a
 * change shows once the side bar resets it. A name built from the mission type ties the icon to
 * the static methods that reset or remove it. Other helpers here work from the bare record, and so
 * serve before a mission exists too.
 */
import { isLink, json, parseLink } from '../../../boot/resources/links.ts';
import { composed } from '../../../boot/resources/names.ts';
import { humanReadableNumber } from '../../../engine/util/numbers.ts';
import type { Opener } from '../../../framework/core/Metha.ts';
import type { MissionType } from '../../../framework/core/missionTypes.ts';
import { mirvane } from '../../../mirvane.ts';
import type { ForceConfig } from '../../hud/forces/forcesTable.ts';
import { SideBarIcon } from '../../hud/sideBar/SideBarIcon.ts';
import { hasProperParent } from '../hasProperParent.ts';
import type { Mission } from '../Mission.ts';
import type { MissionRecord } from '../MissionRecord.ts';
import { Missions } from '../Missions.ts';

/**
 * The constructor, update and remove must all use this name, or the side bar would not find the
 * icon again.
 */
const nameOf = (type: MissionType) => `MissionIcon${type}`;

function* listAnimations(): Iterable<string> {
  for (const { sideBarJson } of new Missions().listExisting()) if (sideBarJson) yield sideBarJson;
}
const inSideBar = composed(listAnimations, (id) => json('sidebar', id));
/** What its icon shows, and the bundle that this comes with when it does not lie with the side bar. */
export function missionAnimation({ sideBarJson }: MissionRecord): { animation?: string; bundle?: string } {
  // An empty object adds nothing when it is spread into the options of an icon.
  if (!sideBarJson) return {};
  // A full link already names its bundle, which has to come along; a bare id is looked up in the
  // 'sidebar' bundle.
  return isLink(sideBarJson)
    ? { animation: sideBarJson, bundle: parseLink(sideBarJson).bundle }
    : { animation: inSideBar(sideBarJson) };
}

/** The level from which on the player can have such a mission, as he reads it. */
export function getMissionLevel({ available }: MissionRecord): number | undefined {
  // Compared with undefined, so that a level of 0 still counts as a level.
  return available?.level === undefined ? undefined : humanReadableNumber({ floatLevel: available.level });
}

/** Tells how long a mission runs, and leads to it. When it is over, it leads to its prize. */
export class MissionIcon extends SideBarIcon {
  constructor(private readonly mission: Mission) {
    const { type, name, record } = mission;
    super({
      name: nameOf(type),
      ...missionAnimation(record),
      targets: [`mission${type}`, ...(record.kind === 'pass' ? ['battlePass'] : [])],
      control: `${name}MissionIcon`,
      force: record.iconForce,
    });
  }

  /** Something has changed in the mission. */
  static update({ type }: Mission): void {
    mirvane.sideBar.resetByClassName(nameOf(type));
  }

  static remove({ type }: Mission): void {
    const icon = mirvane.sideBar.findIcon(nameOf(type));
    if (icon) mirvane.sideBar.removeTemporaryIcon(icon);
  }

  override resetState(): void {
    const { mission } = this;
    this.available = !mirvane.config.editorMode && hasProperParent(mission.record);
    // An icon that is not available needs no time, title or attention, so the rest is left as it
    // was.
    if (!this.available) return;
    this.setAttention(this.isAttentionRequired());
    this.setLeftTime(mission.isCompleted() ? 0 : mission.getTimeLeft());
    this.setTitle(mission.isCompleted() ? 'Finished' : undefined);
  }

  private isAttentionRequired(): boolean {
    const { logic, record, runningCompetition } = this.mission;
    if (record.minigame) return this.mission.canPlayMinigame();
    // An answer from the logic wins, even when it is false. Only where it gives none is the
    // competition asked, and without either there is no call for attention.
    return logic?.needsAttention?.() ?? runningCompetition?.hasPlaceChanged() ?? false;
  }

  override getForce(): ForceConfig | undefined {
    const force = this.mission.isRunning() ? super.getForce() : undefined;
    // The text of the logic comes first in the object, so a text in the force itself overrides it.
    return force && { text: this.mission.logic?.forceText, ...force };
  }

  override getLockedLevel(): number | undefined {
    return getMissionLevel(this.mission.record);
  }

  override listOpeners(): readonly (Opener | undefined)[] {
    const { mission } = this;
    const { view, finishWindow, lastChanceView } = mission.record;
    // Absent openers stay in the list as undefined; the others are wrapped so that they can be
    // called without the mission.
    return [view, finishWindow, lastChanceView].map((open) => open && (() => open(mission)));
  }

  override onPressed(): void {
    const { mission } = this;
    const { meta } = mirvane;
    const { scene, view } = mission.record;
    meta.displayIfFree({
      focus: 'MissionIconClicked',
      action(done) {
        // The end is checked first, so a finished mission leads to its prize even if it has a
        // scene or a view. Each branch passes done on or calls it, because the focus taken here
        // has to be given back.
        if (!mission.isRunning()) mission.displayCompleted(done);
        else if (scene) mission.useMissionIntent(done);
        else if (view) meta.openWindow(done, () => view(mission));
        else done();
      },
    });
  }
}
