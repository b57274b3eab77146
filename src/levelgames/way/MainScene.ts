/*
 * Sets up the scene between levels: it tells the environment where the player is, adds the flying
 * ad if the project has one, and then runs the placements for this moment.
 */
import { Environment } from '../../boot/Environment.ts';
import { askToLeaveApp } from '../../features/hud/windows/askToLeaveApp.ts';
import { gotoMainScene } from '../../framework/core/Scenes.ts';
import { FixedWidthScene } from '../../framework/ui/windows/FixedWidthScene.ts';
import { INTERMEDIATE } from '../../levels/placements/moments.ts';
import { mirvane } from '../../mirvane.ts';
import { FlyingAdView } from '../offers/FlyingAdView.ts';

/** The scene around the levels: where the player is between them. */
export class MainScene extends FixedWidthScene {
  override listBundles(): readonly string[] {
    // The bundle of the ad is asked for under the same condition under which onSceneLoaded creates
    // its view.
    return [...super.listBundles(), 'level_game', ...(mirvane.flyingAd ? ['flying_ad'] : [])];
  }

  override onSceneLoaded(): void {
    super.onSceneLoaded();
    const { environment, flyingAd, placements, user } = mirvane;
    environment.setScene(Environment.SCENE_MAIN);
    Object.assign(environment, { levelNo: user.level, episodeNo: user.episode });
    // The ad is reset for this scene before a view is made of it.
    flyingAd?.reset({ kind: 'main' });
    if (flyingAd) this.scene.addChild(FlyingAdView.create(flyingAd, this.scene));
    placements.run(INTERMEDIATE);
  }

  override getRefreshSceneActionOnChangeSize(): (done: () => void) => void {
    // A change of size opens the main scene anew.
    return gotoMainScene;
  }

  override closeAction(): void {
    askToLeaveApp();
  }
}
