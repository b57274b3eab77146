/*
 * Builds the window for a lost level: an animation, a text about the lives left, and the hearts
 * unless lives are unlimited. In a rumble game its button just closes; otherwise it tries the
 * level again. A retry without lives opens the shop and raises a flag, which onShow reads when the
 * window comes back. Both ways to a replay end in the same function, which sets the boatswain's
 * intent before closing.
 */
import { FONTS } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { json, url } from '../../boot/resources/links.ts';
import { textKey } from '../../boot/resources/names.ts';
import { once } from '../../engine/util/callbacks.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { HardLevelWindowIcon } from '../../levels/views/HardLevelWindowIcon.ts';
import { mirvane } from '../../mirvane.ts';
import type { LevelGame } from '../game/LevelGame.ts';
import { lacksLife } from '../game/levelLives.ts';
import type { Boatswain } from '../outcome/Boatswain.ts';
import { LifeHearts } from './LifeHearts.ts';

/** Shows the lives that are left, and lets the player try again. */
export class LoseWindow extends Window {
  /** The player wants to try again, and looks for lives in the shop. */
  private isShopping = false;

  constructor(
    private readonly game: LevelGame,
    private readonly boatswain: Boatswain,
  ) {
    super();
  }

  override listBundles(): readonly string[] {
    return ['lose_window'];
  }

  protected override onWindowLoaded(): void {
    const isRound = this.game.isRumble();
    super.onWindowLoaded({
      name: 'losewindow',
      title: 'LoseWindow.title',
      content: this.createContent(),
      person: { role: 'hero', emotion: 'sad' },
      showSound: url('lose_window', 'lose_effect'),
      button: {
        ...styles.LoseWindow.button,
        text: isRound ? 'OK' : textKey('TryAgain'),
        onPressed: () => (isRound ? this.close() : this.tryAgain()),
      },
    });
    if (!this.game.level.isHard()) return;
    // The icon hangs on the window, so this has to come after super.onWindowLoaded, which is
    // expected to have set it.
    const icon = this.window!.addChild(new HardLevelWindowIcon(), 2);
    icon.setPositionRound(styles.LoseWindow.hardIcon);
    icon.pulseAnimation();
  }

  private createContent(): Layout {
    const picture = new Spine(json('lose_window', 'lose_json'));
    picture.setAnimationAndIdleAfter('open', 'idle');
    const isUnlimited = mirvane.unlimitedLives.checkBuyed();
    const text = generateOnlyText(
      isUnlimited ? 'LoseWindow.livesLeftUnlimited' : 'LoseWindow.livesLeft',
      FONTS.WINDOW_TEXT,
    );
    // With unlimited lives the last item is false, and no LifeHearts is created that would listen
    // for changes of the amount.
    return Layout.create([picture, text, !isUnlimited && LifeHearts.create()], {
      direction: VERTICAL,
      margin: styles.LoseWindow.margin,
      x: 0,
    });
  }

  /** Without lives the player has to get some first. */
  private tryAgain(): void {
    this.isShopping = lacksLife(this.game.level);
    if (this.isShopping) mirvane.levelDoors!.openLivesShop();
    else this.replay();
  }

  /** Whoever comes back from the shop with lives goes on; without any he stays here. */
  override onShow(): void {
    super.onShow();
    if (!this.isShopping) return;
    // Lowered before the check, so a return without lives ends the attempt: the next showing
    // starts no replay until the button is pressed again.
    this.isShopping = false;
    // The lives are checked again, since the shop may have been left without buying. The replay,
    // which closes this window, waits until the aims are hidden.
    if (!lacksLife(this.game.level)) mirvane.aims.whenAllHidden(this.createListener(() => this.replay()));
  }

  /**
   * The button and the return from the shop can both get here; once lets the first call through
   * and drops the rest.
   */
  private readonly replay = once(() => {
    this.boatswain.setIntent('replay');
    this.close();
  });
}
