import { EVENTS } from '../../boot/base/events.ts';
import { getRunningScene } from '../../boot/base/runningScene.ts';
import { styles } from '../../boot/base/styles.ts';
import { Environment } from '../../boot/Environment.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { isKnockoutGame } from '../../boot/shortcuts.ts';
import { scaleTo } from '../../engine/actions/index.ts';
import type { Node } from '../../engine/Node.ts';
import { nodePool } from '../../engine/nodePool.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { ConfirmExitWindow } from '../../features/hud/windows/ConfirmExitWindow.ts';
import type { Opener } from '../../framework/core/Metha.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { GroupToggler } from '../../framework/ui/views/GroupToggler.ts';
import { makeHideable } from '../../framework/ui/views/HideHandler.ts';
import type { AudioStyles, BackgroundStyles } from '../../framework/ui/windows/FixedWidthScene.ts';
import { GameSceneBase } from '../../levels/game/GameSceneBase.ts';
import { RewardGoldView } from '../../levels/views/RewardGoldView.ts';
import { mirvane } from '../../mirvane.ts';
import { CloversView } from '../clovers/CloversView.ts';
import { GameMessageView } from '../messages/GameMessageView.ts';
import { flyOverLevel } from '../offers/flyOverLevel.ts';
import { Boatswain } from '../outcome/Boatswain.ts';
import { backToTools, findTool } from '../outcome/backToTools.ts';
import { type OutcomeStep, outcomeSteps } from '../outcome/outcomeSteps.ts';
import { createBreakViews } from '../prolongation/BreakViews.ts';
import { LoseWindow } from '../result/LoseWindow.ts';
import { VictoryWindow } from '../result/VictoryWindow.ts';
import { PLAYERS_CONTROL, TournamentPlayersView } from '../rivals/TournamentPlayersView.ts';
import { ComicsScene } from '../way/ComicsScene.ts';
import { explainDailyLevel } from '../way/DailyLevelWindow.ts';
import type { LevelGame } from './LevelGame.ts';
import { chooseStyling, findMusic, getBackground } from './levelStyling.ts';
import { measureFrames } from './measureFrames.ts';

/** The player comes a little nearer as the level begins, and goes back when it is over. */
const ZOOM = { factor: 1.05, seconds: 0.8 };
const MESSAGE_ZORDER = 20;

/** A scene in which a level is played, from its first step to what follows it. */
export abstract class LevelScene<Played extends LevelGame = LevelGame> extends GameSceneBase<Played> {
  override isGame = true;
  boatswain!: Boatswain;
  readonly groupToggler = new GroupToggler();
  private playersView: TournamentPlayersView | undefined;

  override listBundles(): readonly string[] {
    const styling = this.level ? [chooseStyling(this.level).bundle] : [];
    const { bundles, bundleName } = this.level?.content ?? {};
    const own = !bundles && typeof bundleName === 'string' ? [bundleName] : [];
    return [
      ...super.listBundles(),
      'level_game',
      ...own,
      ...styling,
      ...(mirvane.flyingAd ? ['flying_ad'] : []),
    ];
  }

  override onSceneLoaded(sceneName: string = Environment.SCENE_GAME): void {
    super.onSceneLoaded(sceneName);
    const { game, scene } = this;
    const level = this.level!;
    const { exclamation, flyingAd, gameMessage } = mirvane;
    if (level.episode.isBonusWorldLevel()) logEvent(EVENTS.STATS.LEVEL_START, { hash: level.hash });
    this.boatswain = new Boatswain(level);
    nodePool.clear();
    game.initPool();
    game.on('outcome', () => this.onChangeOutcome(), this);
    if (this.background) {
      this.bgScaleMargin = ZOOM.factor;
      this.updateBackgroundScale();
      scene.setScale(scene.resizeScale / ZOOM.factor);
    }
    if (gameMessage)
      gameMessage.onShowMessage = this.createListener((message, options) => {
        scene.addChild(GameMessageView.create(message, options));
      });
    if (flyingAd) flyOverLevel(flyingAd, game, scene);
    if (game.secondaryMission)
      CloversView.create(game, game.secondaryMission, this.groupToggler).addTo(scene);
    if (game.levelWithCoins && mirvane.config.type !== 'tile3')
      RewardGoldView.create(game, this.groupToggler).addTo(scene);
    if (game.competition && !isKnockoutGame())
      this.playersView = TournamentPlayersView.create(game.competition).addTo(scene, game);
    if (!exclamation) return;
    exclamation.setGame(game);
    scene.addChild(exclamation.createView(), MESSAGE_ZORDER).setPosition(scene.width / 2, scene.height / 2);
  }

  /** Its outcome is still to be shown over it, however the device is turned. */
  protected override onStop(): void {}

  // ---- its look

  override getBackgroundStyles(): BackgroundStyles | undefined {
    return mirvane.skins.getSlot('gameSceneBg') ?? getBackground(chooseStyling(this.level!));
  }

  override getAudioStyles(): AudioStyles {
    const usual = super.getAudioStyles();
    return { ...usual, res: findMusic(chooseStyling(this.level!)) ?? usual.res };
  }

  /** Moves in on the level as it begins, and back out when it is over. */
  zoom(done: () => void): void {
    const { game, scene, bgScaleMargin } = this;
    const scale = () => scene.resizeScale / (game.outcome ? bgScaleMargin : 1);
    // The window may have another size by then.
    scene.runAction(scaleTo(ZOOM.seconds, scale())).whenOver(() => {
      scene.setScale(scale());
      done();
    });
  }

  /** Says which level it is. Who adds it chooses the moment. */
  addLevelNoView(): void {
    const { meta, wideMode } = mirvane;
    const text = { levelNo: this.game.levelNo };
    const label = generateOnlyText('Pagination.text', styles.FONTS.PAGINATION_TEXT, text);
    this.scene.addChild(label).setPositionRound(styles.LevelScene.levelNo[wideMode.mode]!);
    meta.registerControl('levelNoView', makeHideable<Node>(label, VERTICAL));
    label.addCleaner(() => meta.removeControl('levelNoView'));
  }

  // ---- its beginning

  override introControls(): readonly string[] {
    return ['panel_info'];
  }

  override playIntro(done: () => void): void {
    if (this.level!.isRegular()) measureFrames(this.level!);
    mirvane.meta.compound(done, [
      (next) => this.zoom(next),
      (next) => {
        this.onChangeSize();
        next();
      },
      (next) => this.game.showUp(next),
      explainDailyLevel,
    ]);
  }

  // ---- its end

  /** Asks first, once it would cost something. */
  override closeAction(): void {
    const { game } = this;
    const { meta } = mirvane;
    if (findTool()) {
      const action = (done: () => void) => void backToTools(game.level, done);
      meta.displayNow({ focus: 'GameSceneCloseAction', action });
      return;
    }
    if (game.outcome || meta.isFocused()) return;
    if (game.stillNoPenalty()) {
      game.giveUp();
      return;
    }
    const open = () => {
      const costsLife = game.paysWithLives() ? 'ConfirmExitWindow.message' : undefined;
      const isBonus = game.level.episode.isBonusRound();
      const text = isBonus ? 'ConfirmExitWindow.BonusRound.message' : costsLife;
      return new ConfirmExitWindow({
        ...{ text, createLosses: () => createBreakViews(game) },
        action: () => game.lose(),
      }).open();
    };
    meta.displayIfFree({ focus: 'GameSceneCloseAction', action: (done) => meta.openWindow(done, open) });
  }

  private onChangeOutcome(): void {
    const { outcome, rewards } = this.game;
    const { audio, config } = mirvane;
    audio.fadeOut(1);
    if (outcome === 'victory' && config.type === 'board' && rewards.background_clover)
      this.playersView?.animateResults(rewards.background_clover);
    this.wantsOutcome = true;
    this.leadOn();
  }

  /**
   * Nobody stays in a level that has ended, nor with a story that was told after it: a window may not come, or lead
   * nowhere, and a flow may be dropped. Whenever nothing holds the player's attention there, he sees what follows.
   */
  private leadOn(): void {
    mirvane.meta.whenFreeFocus(() => {
      const scene = getRunningScene();
      if (scene !== this && !(scene instanceof ComicsScene)) return;
      if (this.wantsOutcome) this.playChangeOutcome();
      else this.leave();
      this.leadOn();
    });
  }

  /** While something else holds the player's attention it waits, and is asked for again. */
  override playChangeOutcome(): void {
    mirvane.meta.displayIfFree({
      focus: 'ChangeOutcome',
      control: [...this.introControls(), ...(this.playersView ? [PLAYERS_CONTROL] : [])],
      filter: () => this.wantsOutcome,
      actions: outcomeSteps.map((step) => (done: () => void) => this.playStep(step, done)),
    });
  }

  /** One that fails takes nobody what follows it. */
  private playStep(step: OutcomeStep, done: () => void): void {
    try {
      step(this, done);
    } catch (error) {
      throwAsync(error);
      done();
    }
  }

  /** Leads the player on, in place of whatever flow runs here. */
  leave(): void {
    const { boatswain } = this;
    mirvane.meta.displayNow({
      focus: 'boatswain',
      control: this.introControls(),
      action: (done) => {
        if (!backToTools(boatswain.level, done)) boatswain.playIntent(done);
      },
    });
  }

  /** What a game of this type shows at its end. */
  playEnd(done: () => void): void {
    done();
  }

  /** Who leaves, or loses where that costs nothing, sees none. */
  findOutcomeWindow(): Opener | undefined {
    const { boatswain, game } = this;
    const { config } = mirvane;
    if (game.outcome === 'gaveUp') return undefined;
    if (game.outcome === 'victory' || config.type === 'battlefield')
      return () => new VictoryWindow(game, boatswain).open();
    return config.lives ? () => new LoseWindow(game, boatswain).open() : undefined;
  }
}
