import type { Unit } from '../../map2d/Unit.ts';
import { addCampaignQuest, removeCampaignQuest } from '../quests/QuestsConfig.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';

/** A guest of an expedition whose next stage is a quest, as long as he is there. */
export class Campaign implements Component {
  readonly kind = 'Campaign';

  constructor(private readonly unit: Unit) {
    if (unit.stage + 1 < unit.getFamily().units.length) addCampaignQuest(gameOf(unit).page.board, unit);
  }

  handleRemove(): void {
    removeCampaignQuest(gameOf(this.unit).page.board, this.unit);
  }
}
