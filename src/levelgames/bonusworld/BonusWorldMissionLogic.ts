/*
 * Ties a mission to its bonus world: it makes the world when the mission is set up, passes won
 * levels on to it and answers for its chests when the mission ends. The world keeps its progress
 * and opened chests in the mission, so a mission that goes on finds them there again.
 */
import { composed } from '../../boot/resources/names.ts';
import { FORCES } from '../../features/hud/forces/forcesTable.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import type { MissionEvent, MissionLogic } from '../../features/missions/MissionLogic.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { Episode } from '../../levels/Episode.ts';
import { GameBase } from '../../levels/game/GameBase.ts';
import { GameSaver } from '../../levels/game/GameSaver.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';
import { BonusWorld } from './BonusWorld.ts';
import { BonusWorldConfig, type BonusWorldType } from './BonusWorldConfig.ts';

const forceText = composed(
  Object.values(BonusWorldConfig).map(({ localizationPrefix }) => localizationPrefix),
  (prefix) => `${prefix}.BonusWorld.Force`,
);

/**
 * Object.hasOwn and not the in operator, so that an inherited name such as 'toString' is no type.
 */
const isType = (value: unknown): value is BonusWorldType =>
  typeof value === 'string' && Object.hasOwn(BonusWorldConfig, value);

/** Of the mission for which a bonus world is open. The calendar says how it is dressed. */
export class BonusWorldMissionLogic implements MissionLogic {
  readonly bonusWorld: BonusWorld;
  readonly forceText: string;

  constructor(mission: Mission, isNew: boolean) {
    // Without a running event, or with a type that BonusWorldConfig does not know, the world is
    // dressed as 'valentines'.
    const { bonusWorldType } = mirvane.eventManager.getFeatureEvent('bonusworld')?.options ?? {};
    this.bonusWorld = new BonusWorld(mission, isType(bonusWorldType) ? bonusWorldType : 'valentines');
    this.forceText = forceText(this.bonusWorld.config.localizationPrefix);
    // A mission that goes on keeps its half-played levels and its force as they are.
    if (!isNew) return;
    this.clearSavedGames();
    mirvane.forces.clearForce(FORCES.BONUS_WORLD.id);
  }

  /** It leads to the map whenever the player likes. */
  needsAttention(): boolean {
    return true;
  }

  /** The levels begin anew. */
  clearSavedGames(): void {
    const { episode } = this.bonusWorld.config;
    // The keys hold the episode of this theme, so saved games of other episodes stay.
    for (let level = 0; level < Episode.LEVELS_PER_EPISODE; level++)
      GameSaver.removeSave(GameBase.storeKeyOf(episode, level));
  }

  hasIntent(): boolean {
    return mirvane.config.type !== 'merge';
  }

  willUseIntent(level: Level): boolean {
    return level.episode.isBonusWorldLevel();
  }

  processEvent({ level }: MissionEvent): void {
    // Events without a level are passed over, and onLevelPassed ignores a level whose turn it is
    // not.
    if (level) this.bonusWorld.onLevelPassed(level);
  }

  /** Chests that were reached and not opened come with the end. */
  receiveReward(): RewardMap | undefined {
    // Gives one chest at a call, the first in the list that is due, or undefined. It is marked
    // before it is handed out, so a further call cannot give it again.
    const step = this.bonusWorld.getAvailableReward();
    if (step) this.bonusWorld.markReceived(step);
    return step?.reward;
  }

  canRemoveSilently(): boolean {
    return !this.bonusWorld.getAvailableReward();
  }

  canRemove(): boolean {
    return true;
  }
}
