/*
 * Shows what awaits the player before a level and starts it when he presses the button. The
 * selection of boosters is made in the constructor and shared with the component that draws it, so
 * the taps made there are what the play action reads at the end. In between, the tutorial steps
 * run once the window has popped up. Without a selection the window still works and the level gets
 * an empty list.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { textKey } from '../../boot/resources/names.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { once } from '../../engine/util/callbacks.ts';
import { Metha } from '../../framework/core/Metha.ts';
import type { PlayOptions } from '../../framework/core/mainObject.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { GameBase } from '../../levels/game/GameBase.ts';
import { GameSaver } from '../../levels/game/GameSaver.ts';
import type { Level } from '../../levels/Level.ts';
import { HardLevelWindowIcon } from '../../levels/views/HardLevelWindowIcon.ts';
import { mirvane } from '../../mirvane.ts';
import { lacksLife } from '../game/levelLives.ts';
import { BoostersBeforeComponent } from './BoostersBeforeComponent.ts';
import { WindowBoostersBefore } from './WindowBoostersBefore.ts';

type Difficulty = 'hard' | 'tricky' | undefined;

/** Before a level: what the player takes along. */
export class LevelStartWindow extends Window {
  private readonly level: Level;
  private readonly selection: WindowBoostersBefore | undefined;

  constructor({ level }: PlayOptions & { level: Level }) {
    super();
    this.level = level;
    this.selection = WindowBoostersBefore.isAvailable() ? new WindowBoostersBefore(level) : undefined;
    // The choices listen to the boosters, which outlive this window, so the subscriptions have to
    // be cleared with it.
    this.addCleaner(() => this.selection?.onExit());
  }

  /** Some levels begin at once. */
  static isAvailable(level: Level): boolean {
    const { boosters, config } = mirvane;
    // Both numbers count from 0, so this is the very first level of the game.
    const isFirst = level.episodeNo === 0 && level.levelNo === 0;
    if (isFirst || !boosters || boosters.listBoostersBefore().length === 0) return false;
    // A 'stacks' level with a saved game goes on at once, without the window.
    if (config.subtype === 'stacks' && GameSaver.load(GameBase.getStoreKey(level))) return false;
    // For these games the window is worth showing only if boosters can be chosen. Other types show
    // it even when the selection is not available yet.
    const needsBoosters = config.subtype === 'stacks' || config.type === 'solitaire';
    return !needsBoosters || WindowBoostersBefore.isAvailable();
  }

  override listBundles(): readonly string[] {
    return ['level_start_window'];
  }

  protected override onWindowLoaded(): void {
    const { selection } = this;
    const difficulty = this.getDifficulty();
    const { button_green, button_red, button_blue } = styles.UI.Button.Images;
    // Gold is shown because a booster can be bought right here.
    if (selection) mirvane.meta.showControlsWhileFocused('MenuBarGoldItem');
    super.onWindowLoaded({
      name: 'levelstartwindow',
      title: this.getTitle(),
      content: Layout.create(
        [
          new Sprite(frame('level_start_window', 'signpost_png')),
          selection && BoostersBeforeComponent.create(selection),
        ],
        { direction: VERTICAL, margin: styles.LevelStartWindow.margin, x: 0 },
      ),
      person: 'hero',
      button: {
        ...styles.LevelStartWindow.button,
        text: textKey('Play'),
        type: difficulty === 'hard' ? button_red : difficulty === 'tricky' ? button_blue : button_green,
        onPressed: () => this.pressPlay(),
      },
    });
    // Has to come after super.onWindowLoaded, as the icon is added to this.window.
    if (difficulty === 'hard') this.addWarning();
  }

  /**
   * A hard daily level does not count as hard, but it may still come out as 'tricky' by the second
   * check.
   */
  private getDifficulty(): Difficulty {
    const { level } = this;
    if (level.isHard() && !level.episode.isDailyLevel()) return 'hard';
    return level.isTricky() ? 'tricky' : undefined;
  }

  private getTitle() {
    const { level } = this;
    const { episode } = level;
    const { meta, user } = mirvane;
    const isOnMap = meta.getType() === Metha.HOSE;
    const isOld = isOnMap && !level.isCurrentLevel();
    // An older level replayed from the map shows its own number. The current one, and any level
    // off the map, shows the user's virtual level.
    const number = isOld ? level.getHumanReadableNumber() : user.getVirtualLevel();
    // The first match wins, so the order matters: a daily cup keeps its title even on a hard
    // level, and a tricky daily level is announced as tricky, not as daily.
    const findText = () => {
      if (episode.isDailyCup()) return 'Cups.daily.title';
      if (this.getDifficulty() === 'hard') return 'message.hardLevel';
      if (level.isTricky()) return 'message.trickyLevel';
      if (episode.isDailyLevel()) return 'DailyLevelWindow.title';
      const isBeyondLast = isOnMap && user.isPassedAll() && level.isCurrentLevel();
      return isBeyondLast ? 'LevelStartWindow.ComingSoonTitle' : 'LevelStartWindow.title';
    };
    // Levels of the bonus world count from 0, so levelNo 4 is shown as 5. Other levels that are
    // not regular get no number.
    const levelNo = level.isRegular() ? number : episode.isBonusWorldLevel() ? level.levelNo + 1 : '';
    return { text: findText(), toReplace: { levelNo } };
  }

  private addWarning(): void {
    const icon = this.window!.addChild(new HardLevelWindowIcon(), 2);
    icon.setPositionRound(styles.LevelStartWindow.hardIcon);
    icon.pulseAnimation();
  }

  /**
   * Waits for the end of the animation, so that the hints do not point at tiles that are still
   * moving with the window.
   */
  protected override onPopUpAnimationFinished(): void {
    this.selection?.showTutorialSteps();
  }

  /**
   * When lives are lacking, play is not called and its single use is not spent, so the button
   * works again after a visit to the shop.
   */
  private pressPlay(): void {
    if (lacksLife(this.level)) mirvane.levelDoors!.openLivesShop();
    else this.play();
  }

  /** The level takes over from whatever flow has led here. */
  private readonly play = once(() => {
    const { level, selection } = this;
    mirvane.meta.distract({
      focus: 'LevelStartFromLevelStartWindow',
      // The boosters are listed after the window closes. That works because leaving only clears
      // the subscriptions of the choices and keeps their states.
      action: (done) => {
        this.close();
        level.play(done, { boostersBefore: selection?.listActivatedBoosters() ?? [] });
      },
    });
  });
}
