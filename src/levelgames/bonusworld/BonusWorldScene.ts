/*
 * Shows the map of a mission's bonus world: a picture in the middle of the scene, the levels on it
 * and the chests above them. The scene makes a model and a view for each level and passes
 * changeProgress on to the models, which in turn tell their views. The world itself belongs to the
 * mission's logic and outlives the scene.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { Environment } from '../../boot/Environment.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import {
  type AudioStyles,
  type BackgroundStyles,
  FixedWidthScene,
} from '../../framework/ui/windows/FixedWidthScene.ts';
import { Episode } from '../../levels/Episode.ts';
import { mirvane } from '../../mirvane.ts';
import { findMusic, getBackground } from '../game/levelStyling.ts';
import type { BonusWorld } from './BonusWorld.ts';
import { backgroundBundleId } from './BonusWorldConfig.ts';
import { BonusWorldLevel } from './BonusWorldLevel.ts';
import { BonusWorldLevelView } from './BonusWorldLevelView.ts';
import type { BonusWorldMissionLogic } from './BonusWorldMissionLogic.ts';
import { BonusWorldRewardsView } from './BonusWorldRewardsView.ts';
import { worldPath } from './worldLinks.ts';

/** Lower levels stand before those above them, and chests before all. */
const HIGHEST = 100;

/** The map of a bonus world. */
export class BonusWorldScene extends FixedWidthScene {
  readonly bonusWorld: BonusWorld;

  constructor(mission: Mission) {
    super();
    // The cast is not checked: the mission has to be one whose logic is a BonusWorldMissionLogic.
    this.bonusWorld = (mission.logic as BonusWorldMissionLogic).bonusWorld;
  }

  override listBundles(): readonly string[] {
    const { config } = this.bonusWorld;
    // The theme's own bundle holds the map, levels and chests, while the background and its music
    // are looked up in the second.
    return [config.bundle, backgroundBundleId(config)];
  }

  override getBackgroundStyles(): BackgroundStyles | undefined {
    return getBackground({ bundle: backgroundBundleId(this.bonusWorld.config) });
  }

  override getAudioStyles(): AudioStyles {
    // Where the bundle has no music of its own, that of the base scene plays.
    const music = findMusic({ bundle: backgroundBundleId(this.bonusWorld.config) });
    return { res: music ?? super.getAudioStyles().res, delay: 1 };
  }

  override onSceneLoaded(): void {
    super.onSceneLoaded(Environment.SCENE_BONUS_WORLD);
    const { bonusWorld, scene } = this;
    const { environment, playSession } = mirvane;
    const map = scene.addChild(new Node());
    // Places of levels and chests therefore count from the middle of the scene.
    map.setPosition(scene.width / 2, scene.height / 2);
    map.addChild(new Sprite(worldPath(bonusWorld.config.bundle)));
    let before: BonusWorldLevelView | undefined;
    // Must go upwards from 0, since each view is given the one before it, from which it later
    // fetches the marker.
    for (let levelNo = 0; levelNo < Episode.LEVELS_PER_EPISODE; levelNo++) {
      const level = new BonusWorldLevel(bonusWorld, levelNo);
      bonusWorld.on('changeProgress', () => level.onChangeProgress(), this);
      // Level 0 gets the order 100, level 1 gets 99 and so on; the chests, at 101, lie over them
      // all.
      before = map.addChild(BonusWorldLevelView.create(level, before), HIGHEST - levelNo);
    }
    map.addChild(BonusWorldRewardsView.create(bonusWorld), HIGHEST + 1);
    // Here the episode is the name from the theme, not a number.
    environment.episodeNo = bonusWorld.config.episode;
    playSession.set(EVENTS.BONUS_WORLD_DAU, true);
  }
}
