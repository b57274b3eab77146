/*
 * Links a unit on the board to the caravan mission. The prize sign and a tap on the unit both look
 * the mission up afresh and open its view while it runs, each under its own focus name; a
 * completed one shows its closing display instead.
 */
import { frame } from '../../boot/resources/links.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { Component } from './Component.ts';

/** The caravan's ship lies here for as long as there is something to buy. */
export class Ship implements Component {
  readonly kind = 'Ship';

  constructor(readonly unit: Unit) {
    unit.setPrizes({ sprite: frame('merge', 'prize_exclamation') });
  }

  getMission(): Mission | undefined {
    return mirvane.missionManager.findByType(missionTypes.TYPE_CARAVAN);
  }

  handlePrizes(): boolean {
    return this.open('openCaravanWindow');
  }

  handleClick(): boolean {
    this.unit.squeeze();
    return this.open('shipMissionWindow');
  }

  private open(focus: string): boolean {
    const { meta } = mirvane;
    const mission = this.getMission();
    const view = mission?.record.view;
    // A missing mission, or a running one without a view, opens nothing; the tap still counts as
    // handled.
    if (mission?.isRunning() && view)
      meta.displayIfFree({ focus, action: (done) => meta.openWindow(done, () => view(mission)) });
    else if (mission?.isCompleted())
      meta.displayIfFree({ focus, action: (done) => mission.displayCompleted(done) });
    return true;
  }
}
