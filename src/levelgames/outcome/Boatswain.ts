import { isKnockoutGame } from '../../boot/shortcuts.ts';
import { Plot } from '../../features/hud/Plot.ts';
import { Metha } from '../../framework/core/Metha.ts';
import type { MainObjects } from '../../framework/core/mainObject.ts';
import { gotoMainScene } from '../../framework/core/Scenes.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';
import { levelPlot } from '../way/levelPlot.ts';

/** What can follow a level. */
export type Intent = 'exit' | 'next' | 'replay' | 'dailyCup';

/** Why the player has something to do around the levels before he plays the next one. */
const REASONS_TO_STAY: Partial<Record<number, (around: MainObjects, level: Level) => boolean>> = {
  [Metha.FARM]: ({ farm }) =>
    !!farm &&
    !farm.isCompleted() &&
    (farm.getBuilding().getQuest().isCompleted() || farm.justCollectedDialogue),
  [Metha.HOMEFIX]({ home }, level) {
    const furniture = home && !home.isCompleted() ? home.getFurnitureToUpgrade() : undefined;
    if (!home || !furniture) return false;
    const { cost } = furniture.getInfo();
    // Only with the stars of this level can the player pay for the next piece of furniture.
    return cost <= home.stars && home.stars - home.amountLevelStars(level) < cost;
  },
  [Metha.SIMPLE]: ({ simple }) => simple?.canMoveNext() ?? false,
  [Metha.HOSE]: ({ hose }, level) =>
    !level.isCurrentLevel() ||
    level.isLastLevelOnEpisode() ||
    levelPlot.getDialogueAfterLevel(level) !== undefined ||
    (hose?.isStarChestFull?.() ?? false),
};

/** Knows what follows the level that is played, and leads there. */
export class Boatswain {
  /** "home" only when everything else has led nowhere. */
  private intent: Intent | 'home';

  constructor(readonly level: Level) {
    this.intent = level.episode.isDailyCup() ? 'dailyCup' : 'exit';
  }

  setIntent(intent: Intent): void {
    this.intent = intent;
  }

  /** What suits best after a victory. */
  decideNext(): Intent {
    const { level } = this;
    const { config, forces, mainObjects = {}, meta, missionManager } = mirvane;
    if (!level.isRegular()) return 'exit';
    if (!level.isCurrentLevel() && config.type === 'match3' && !config.rpg) return 'replay';
    if (isKnockoutGame() || forces.checkMainForces() || missionManager.skipNext()) return 'exit';
    return REASONS_TO_STAY[meta.getType()]?.(mainObjects, level) ? 'exit' : 'next';
  }

  /** Whoever is still here afterwards, whatever the reason, asks again for the next way out. */
  playIntent(done: () => void): void {
    const { intent, level } = this;
    const { mainScenes, meta, scenes } = mirvane;
    const { DailyCupScene } = mainScenes;
    this.intent = intent === 'exit' || intent === 'home' ? 'home' : 'exit';
    if (intent === 'next') meta.wantsToPlay(done, { level, playNext: true });
    else if (intent === 'replay') meta.wantsToReplay(done, { level, replay: true });
    else if (intent === 'dailyCup' && DailyCupScene) scenes.replaceScene(new DailyCupScene(), done);
    else if (intent === 'home') gotoMainScene(done);
    else Plot.GameLeave(done, { level });
  }
}
