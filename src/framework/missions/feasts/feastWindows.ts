/*
 * Defines the concrete feast windows on top of FeastMissionWindow. Each chooses the persons to
 * show and the menu bar items that go with it, and some add decorations of their own to a plate.
 * The loading and the layout stay in the base class, so a new kind of feast mainly has to supply
 * these choices.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, json } from '../../../boot/resources/links.ts';
import { hasJson } from '../../../boot/resources/resolve.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { mirvane } from '../../../mirvane.ts';
import { PersonsLibrary } from '../../ui/persons/PersonsLibrary.ts';
import { Spine } from '../../ui/views/Spine.ts';
import { findPerson } from '../findPerson.ts';
import { FeastMissionWindow } from './FeastMissionWindow.ts';

/**
 * Spread into a new array by each window, which adds one more item, so the windows do not share a
 * list.
 */
const GOLD_AND_ENERGY = ['MenuBarGoldItem', 'MenuBarLivesItem'];

export class LivesFeastMissionWindow extends FeastMissionWindow {
  protected readonly person = findPerson('warlock', 'happy');
  protected readonly controls = [...GOLD_AND_ENERGY, 'MenuBarWorkersItem'];

  protected override decorate(plate: Node): void {
    const { left, right } = styles.FeastMissionWindow.batteries;
    plate.addChild(new Sprite(frame('livesfeast_window', 'battery1')), 1).setPositionRound(left);
    plate.addChild(new Sprite(frame('livesfeast_window', 'battery2')), 1).setPositionRound(right);
  }
}

export class SoftFeastMissionWindow extends FeastMissionWindow {
  protected readonly person = findPerson('worker', 'happy');
  protected readonly controls = [...GOLD_AND_ENERGY, 'MenuBarCoinsItem'];

  protected override decorate(plate: Node): void {
    const { left, right } = styles.FeastMissionWindow.coins;
    plate.addChild(new Sprite(frame('softfeast_window', 'coin1')), 1).setPositionRound(left);
    plate.addChild(new Sprite(frame('softfeast_window', 'coin2')), 1).setPositionRound(right);
  }
}

export class KrakenFeastMissionWindow extends FeastMissionWindow {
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

  protected override get bundle(): string {
    const { parentType = '' } = this.mission.record;
    // The id belongs to the parent named in the mission's record, not to the feast itself: a
    // parent with id 7 gives 'expedition_feast_7'.
    return `expedition_feast_${mirvane.missions.get(parentType)?.id}`;
  }

  protected override decorate(plate: Node): void {
    // The decoration is optional. A bundle without 'win_decors' leaves the plate as it is, and no
    // Spine is made for it.
    if (!hasJson(this.bundle, 'win_decors')) return;
    const decor = new Spine(json(this.bundle, 'win_decors'));
    decor.setAnimation(0, 'animation', true);
    plate.addChild(decor, 1).setPositionRound(styles.ExpeditionFeastWindow.decor);
  }
}
