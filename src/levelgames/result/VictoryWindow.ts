/*
 * Presents the prizes of a game with a title, sounds and, after a victory outside a knockout
 * round, fireworks. Loading creates the prize views first, because the content and the delay of
 * the close button depend on them, then starts the timed showing and gives the boatswain the next
 * intent. Closing sends the prizes off and waits for them before it goes on. The flag isWaiting is
 * shared by that animation and the final clean-up, so that just one of them deals with the prizes.
 */
import { FONTS } from '../../boot/base/fonts.ts';
import { getRunningScene } from '../../boot/base/runningScene.ts';
import { styles } from '../../boot/base/styles.ts';
import { frame, url } from '../../boot/resources/links.ts';
import { textKey } from '../../boot/resources/names.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { RewardsListComponent } from '../../framework/rewards/RewardsListComponent.ts';
import { Button } from '../../framework/ui/Button.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Fireworks } from '../../framework/ui/views/Fireworks.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { WINDOWS_ZORDER } from '../../framework/ui/windows/zOrders.ts';
import { mirvane } from '../../mirvane.ts';
import type { LevelGame } from '../game/LevelGame.ts';
import type { Boatswain } from '../outcome/Boatswain.ts';
import { RoundCountdownComponent } from '../rounds/RoundCountdownComponent.ts';
import { type Round, RoundResultsComponent } from '../rounds/RoundResultsComponent.ts';
import { listExtraPrizes } from './ExtraPrize.ts';
import { ExtraPrizeView } from './ExtraPrizeView.ts';

/** Milliseconds from one prize to the next, and before and after all of them. */
const STEP = 300;
const LOOK = 500;
const REST = 100;
/** Seconds until the second tune answers the first. */
const ANSWER = 0.9;
/** Seconds: the cheering goes on for as long as the player looks. */
const CHEERS = { start: 2, period: 4 };
const SILENT_TYPES = ['background_clover', 'lantern'];
/** Projects whose window names the level that was won. */
const COUNTING_PROJECTS = ['brastow', 'morvish'];

/** Shows what the level has brought; all of it is the player's already. */
export class VictoryWindow extends Window {
  override pointsAtBars = true;
  private rewards!: RewardsListComponent;
  private extraPrizes: readonly ExtraPrizeView[] = [];
  private fireworks: Fireworks | undefined;
  /** Between two rounds of a knockout. */
  private readonly round: Round | undefined;
  /** The counters do not show the rewards yet. */
  private isWaiting = true;

  constructor(
    private readonly game: LevelGame,
    private readonly boatswain: Boatswain,
  ) {
    super();
    // Stays undefined outside a rumble game or without a knockout; the title, the content, the
    // home button and the fireworks all depend on it.
    this.round = game.isRumble() ? mirvane.knockout?.getPreviousRound() : undefined;
    game.prizes!.filter(({ type }) => !SILENT_TYPES.includes(type));
  }

  override listBundles(): readonly string[] {
    return ['victorywindow', ...this.game.prizes!.listBundles()];
  }

  override isUnderWay(): boolean {
    return true;
  }

  protected override onChangeSceneSize(): void {
    this.homeButton?.setPositionRound(styles.VictoryWindow.homeButton);
    super.onChangeSceneSize();
  }

  protected override onWindowLoaded(): void {
    const { game } = this;
    const isWon = game.outcome === 'victory';
    this.rewards = RewardsListComponent.create(game.prizes!, {
      columns: mirvane.wideMode.mode === WideMode.VERTICAL ? 3 : 5,
      iconDimensions: styles.VictoryWindow.icon,
      font: FONTS.REWARD_WINDOW_AMOUNT_TEXT,
      noShowControls: true,
    });
    this.extraPrizes = listExtraPrizes(game).map((prize) => ExtraPrizeView.create(prize));
    // Both kinds of prizes lengthen the delay of the close button below: 3 rewards and 1 extra
    // prize make 500 + 300 * 4 = 1700 milliseconds.
    const count = this.rewards.getRewardsAmount() + this.extraPrizes.length;
    super.onWindowLoaded({
      name: 'victorywindow',
      title: { ...this.getTitle(), hidable: true },
      content: this.createContent(),
      noBackground: true,
      tapToContinue: true,
      closeButtonDelay: LOOK + STEP * count,
      shareId: this.round ? undefined : 'victory',
      person: isWon ? { role: 'hero', emotion: 'happy' } : undefined,
    });
    if (!this.round) this.addHomeButton();
    this.showUp(isWon);
    // This is the default for a plain close. The home button replaces it with 'exit' when clicked.
    this.boatswain.setIntent(this.boatswain.decideNext());
  }

  /**
   * The first match wins: a knockout round comes before the project's own titles. Round ids count
   * from zero here, so id 0 is shown as round 1.
   */
  private getTitle() {
    const { level, outcome } = this.game;
    const { round } = this;
    if (round?.isLast) return { text: 'KnockoutWindow.Title.Final' };
    if (round) return { text: 'KnockoutWindow.Title.Round', toReplace: { roundId: round.id + 1 } };
    if (!COUNTING_PROJECTS.includes(mirvane.config.name))
      return { text: outcome === 'lost' ? 'LoseWindow.title' : textKey('VICTORY') };
    // After a daily cup, or a regular level with everything passed, the text says that the level
    // is completed; other levels get the 'clear' text. The level number is handed over in both
    // cases.
    const isLast = level.episode.isDailyCup() || (level.isRegular() && mirvane.user.isPassedAll());
    const toReplace = { levelNo: level.getHumanReadableNumber() };
    return { text: isLast ? textKey('LevelCompleted') : 'VictoryWindow.clear', toReplace };
  }

  private createContent(): Layout {
    const { margin, prizesMargin } = styles.VictoryWindow;
    const { extraPrizes, round } = this;
    // Without extra prizes this is false, as the two round parts below can be falsy too; the
    // layout gets them all in one list.
    const row =
      extraPrizes.length > 0 &&
      Layout.create(extraPrizes, { direction: HORIZONTAL, margin: prizesMargin, y: 0 });
    const next = () => {
      // The player may have closed the window before the countdown runs out, and a second close
      // must not follow.
      if (!this.closed) this.close();
    };
    const duel = round && RoundResultsComponent.create(round, { victory: true });
    // After the last round nothing follows, so there is no countdown and the window waits for the
    // player.
    const countdown = round && !round.isLast && RoundCountdownComponent.create(next);
    return Layout.create([this.rewards, row, duel, countdown], { direction: VERTICAL, margin, x: 0 });
  }

  /** Whoever has enough for now goes home instead of on. */
  private addHomeButton(): void {
    const { homeButton } = styles.VictoryWindow;
    const button = Button.create({
      type: {
        ...styles.UI.Button.Images.button_red,
        button_png: frame('controlbuttons', 'back_button_png'),
        button_on_png: frame('controlbuttons', 'back_button_on_png'),
      },
      content: new Sprite(frame('victorywindow', 'home_icon_png')),
      onClicked: () => {
        // The intent has to be set before closing, as it replaces the one chosen while loading.
        this.boatswain.setIntent('exit');
        this.close();
      },
    });
    this.homeButton = this.addChild(button, 3);
    button.setPositionRound(homeButton);
  }

  private showUp(isWon: boolean): void {
    const { audio } = mirvane;
    audio.playSound(url('victorywindow', 'win_effect'));
    this.scheduleOnce(() => audio.playSound(url('victorywindow', 'win_effect_2')), ANSWER);
    const cheer = () => audio.playSound(url('victorywindow', 'victory_looped_effect'));
    // The first cheer comes after 2 seconds, and the repeats follow 4 seconds apart, at 6, 10 and
    // so on.
    this.scheduleOnce(() => {
      cheer();
      this.schedule(cheer, CHEERS.period);
    }, CHEERS.start);
    // The extra prizes follow the rewards, and time runs in milliseconds. If showUp returns 900
    // and there are two extra prizes, they start at 800 and 1100, time ends at 1400, and the
    // fireworks come after (1400 + 300) / 1000 = 1.7 seconds.
    let time = this.rewards.showUp() - REST;
    for (const prize of this.extraPrizes) {
      prize.showUp(time);
      time += STEP;
    }
    if (isWon && !this.round) this.scheduleOnce(() => this.addFireworks(), (time + STEP) / 1000);
  }

  private addFireworks(): void {
    // Fireworks added after the closing would stay on the scene, since finish has already run by
    // then.
    if (this.closed) return;
    // They belong to the running scene and not to this window, two layers below the windows, which
    // is why finish must remove them by hand.
    this.fireworks = getRunningScene()?.scene?.addChild(Fireworks.create(), WINDOWS_ZORDER - 2);
  }

  // ---- closing

  override beforeCloseAnimation(done: () => void): void {
    const { extraPrizes, rewards } = this;
    // Nothing flies if the prizes have been dealt with already or another window is the current
    // one. In the second case isWaiting stays true, and finish settles the prizes.
    if (!this.isWaiting || !this.isCurrent()) {
      done();
      return;
    }
    this.isWaiting = false;
    rewards.receiveRewardsAnimation();
    // The extra prizes leave after the rewards, one step apart. With 3 rewards and 2 extra prizes
    // time starts at 900, the prizes get 1200 and 1500, and the wait below is (1500 + 100) / 1000
    // = 1.6 seconds. Even then done is held back until the aims are hidden.
    let time = STEP * rewards.getRewardsAmount();
    for (const prize of extraPrizes) {
      time += STEP;
      prize.collectReward(time);
    }
    mirvane.audio.playSound(url('victorywindow', 'win_reward_effect'));
    this.scheduleOnce(() => mirvane.aims.whenAllHidden(done), (time + REST) / 1000);
  }

  override onClose(): void {
    super.onClose();
    this.finish();
  }

  /**
   * A window can be deleted without onClose, so the clean-up runs here as well, before the node
   * goes.
   */
  override deleteSelf(): void {
    this.finish();
    super.deleteSelf();
  }

  /**
   * May run twice, from onClose and from deleteSelf. The flag lets onAnimationFinished be called
   * at most once, and not at all when the closing animation has started.
   */
  private finish(): void {
    this.fireworks?.removeFromParent();
    if (!this.isWaiting) return;
    this.isWaiting = false;
    this.game.prizes!.onAnimationFinished();
  }
}
