/*
 * Builds the scene of the daily cup around one DailyCupView, which is centred, moved by a style
 * offset and shrunk on narrow screens. Loading it also sets the episode number of the environment,
 * notes the visit in the play session and runs the intermediate placements. The intro opens the
 * rules once per type of cup and remembers that in storage. mirvane.dailyCup must exist before the
 * scene is loaded.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { styles } from '../../boot/base/styles.ts';
import { Environment } from '../../boot/Environment.ts';
import { frame } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { hasFrame } from '../../boot/resources/resolve.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { type BackgroundStyles, FixedWidthScene } from '../../framework/ui/windows/FixedWidthScene.ts';
import { Episode } from '../../levels/Episode.ts';
import { INTERMEDIATE } from '../../levels/placements/moments.ts';
import { GuideWindow } from '../../merge/ui/guides/GuideWindow.ts';
import { mirvane } from '../../mirvane.ts';
import { DailyCupView } from './DailyCupView.ts';

const PATTERN = 'daily_cup_pattern';
const PICTURE = 'daily_cup_bg';
/**
 * Names just those of the two pictures that the bundle has, as a project may lack one.
 */
const picture = composed(
  () => [PATTERN, PICTURE].filter((id) => hasFrame('daily_cup', id)),
  (id) => frame('daily_cup', id),
);

/** Where the cup of the day is played for. */
export class DailyCupScene extends FixedWidthScene {
  override listBundles(): readonly string[] {
    return ['daily_cup', 'level_game'];
  }

  override getBackgroundStyles(): BackgroundStyles {
    // The pattern wins where both exist; without it the single picture is the background.
    return hasFrame('daily_cup', PATTERN) ? { pattern: picture(PATTERN) } : { background: picture(PICTURE) };
  }

  override onSceneLoaded(): void {
    super.onSceneLoaded(Environment.SCENE_DAILY_CUP);
    const { environment, dailyCup, placements, playSession } = mirvane;
    const { baseWidth, dy } = styles.DailyCupScene;
    const { width, height } = this.scene;
    environment.episodeNo = Episode.Types.DAILYCUP;
    const view = this.scene.addChild(DailyCupView.create(dailyCup!));
    // Shrinks but never enlarges: with a base width of 1000, a scene 800 wide gives 0.8 and one
    // 1500 wide gives 1.
    view.setScale(Math.min(1, width / baseWidth));
    view.setPosition(width / 2, height / 2 + dy);
    playSession.set(EVENTS.CUP_DAU + dailyCup!.type, true);
    placements.run(INTERMEDIATE);
  }

  /** Whoever comes for the first time is told the rules. */
  override playIntro(done: () => void): void {
    const key = DataLoaderTypes.CUP_RULES + mirvane.dailyCup!.type;
    if (DataLoader.load(key)) {
      done();
      return;
    }
    // The flag is saved in the callback, not on opening, so until openWindow calls back the rules
    // count as unread.
    const remember = () => {
      DataLoader.save(key, true);
      done();
    };
    mirvane.meta.openWindow(remember, () => new GuideWindow({ name: 'DailyCupRulesWindow' }).open());
  }

  override getRefreshSceneActionOnChangeSize() {
    // Scale and positions are worked out once, on loading, so a new size needs a new scene.
    return (done: () => void) => mirvane.scenes.replaceScene(new DailyCupScene(), done);
  }
}
