/*
 * Gives each feast the window that suits it: who stands beside the board, which counters show
 * above, and what decorates the plate. The classes fill in fields and hooks of a shared base
 * window, which does the rest. Two of them place a pair of pictures through one helper, while the
 * expedition feast derives its bundle from the parent mission and takes its decoration from there.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, json } from '../../../boot/resources/links.ts';
import { hasJson } from '../../../boot/resources/resolve.ts';
import type { Node } from '../../../engine/Node.ts';
import type { Place } from '../../../engine/position.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { PersonsLibrary } from '../../../framework/ui/persons/PersonsLibrary.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { mirvane } from '../../../mirvane.ts';
import { findPerson } from '../findPerson.ts';
import { FeastMissionWindow } from './FeastMissionWindow.ts';

const GOLD_AND_ENERGY = ['MenuBarGoldItem', 'MenuBarLivesItem'];

/** What the feast is about lies at both ends of the board. */
function addAtFoot(
  plate: Node,
  pictures: readonly string[],
  { left, right }: Record<'left' | 'right', Place>,
) {
  // The index of the place picks the picture, so the first picture goes left and the second right;
  // the list must hold at least two.
  for (const [index, place] of [left, right].entries())
    plate.addChild(new Sprite(pictures[index]!), 1).setPositionRound(place);
}

export class LivesFeastMissionWindow extends FeastMissionWindow {
  protected readonly person = findPerson('warlock', 'happy');
  protected readonly controls = [...GOLD_AND_ENERGY, 'MenuBarWorkersItem'];

  protected override decorate(plate: Node): void {
    const pictures = [frame('livesfeast_window', 'battery1'), frame('livesfeast_window', 'battery2')];
    addAtFoot(plate, pictures, styles.FeastMissionWindow.batteries);
  }
}

export class SoftFeastMissionWindow extends FeastMissionWindow {
  protected readonly person = findPerson('worker', 'happy');
  protected readonly controls = [...GOLD_AND_ENERGY, 'MenuBarCoinsItem'];

  protected override decorate(plate: Node): void {
    const pictures = [frame('softfeast_window', 'coin1'), frame('softfeast_window', 'coin2')];
    addAtFoot(plate, pictures, styles.FeastMissionWindow.coins);
  }
}

export class KrakenFeastMissionWindow extends FeastMissionWindow {
  /**
   * Two persons stand here, one on each side. The right side stays empty when the library has no
   * such role, since findPerson would otherwise put a worker there.
   */
  protected readonly person = {
    left: findPerson('knight', 'happy'),
    right: PersonsLibrary.hasRole('kraken') ? findPerson('kraken') : undefined,
  };
  protected readonly controls = [...GOLD_AND_ENERGY, 'MenuBarCoinsItem'];
}

/** Each expedition has a board of its own for its feast. */
export class ExpeditionFeastWindow extends FeastMissionWindow {
  protected readonly person = findPerson('king');
  protected readonly controls = [...GOLD_AND_ENERGY, 'MenuBarWorkersItem'];

  protected override get windowName(): string {
    return 'ExpeditionFeastWindow';
  }

  /**
   * The id of the parent mission ends the name, so feasts of two expeditions draw on two different
   * bundles although they share this class.
   */
  protected override get bundle(): string {
    const { parentType = '' } = this.mission.record;
    return `expedition_feast_${mirvane.missions.get(parentType)?.id}`;
  }

  /** Little figures stand below the middle of the board, and the button below them. */
  protected override get room() {
    // The other layout is for a feast that is over; a running one keeps the room of the base
    // class.
    return this.mission.isRunning() ? super.room : styles.ExpeditionFeastWindow;
  }

  protected override decorate(plate: Node): void {
    // Decoration is optional for a bundle: without this JSON the plate stays bare, and no Spine is
    // built from a missing resource.
    if (!hasJson(this.bundle, 'win_decors')) return;
    const decor = new Spine(json(this.bundle, 'win_decors'));
    // The last argument makes the animation loop for as long as the window is open.
    decor.setAnimation(0, 'animation', true);
    plate.addChild(decor, 1).setPositionRound(styles.ExpeditionFeastWindow.decor);
  }
}
