/*
 * Runs the mine as a scene: it owns the game, shows the field, the progress bar and the guide
 * button, and asks the questions that interrupt play. The game tells what happens through events,
 * and the scene answers a bomb by calling either resume() or explode(). Windows go through the
 * focus queue of meta, so a step may run long after it was requested and checks again whether the
 * scene is still running. The drawing of cells, flags and prizes is left to MineSweeperNode, which
 * listens to the same game.
 */
import { EVENTS } from '../boot/base/events.ts';
import { styles } from '../boot/base/styles.ts';
import { Environment } from '../boot/Environment.ts';
import { logEvent } from '../boot/logEvent.ts';
import { frame, json, url } from '../boot/resources/links.ts';
import { fadeOut, removeSelf, scaleTo, sequence } from '../engine/actions/index.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/Node.ts';
import { ConfirmExitWindow } from '../features/hud/windows/ConfirmExitWindow.ts';
import { HelpButton } from '../framework/ui/buttons/HelpButton.ts';
import { VERTICAL } from '../framework/ui/kit/constants.ts';
import { getSceneOffsetY } from '../framework/ui/kit/scene.ts';
import { generateTTFText } from '../framework/ui/kit/texts.ts';
import { ScaledProgressBar } from '../framework/ui/ScaledProgressBar.ts';
import type { TextNode } from '../framework/ui/text/ImageFont.ts';
import { makeHideable } from '../framework/ui/views/HideHandler.ts';
import {
  type AudioStyles,
  type BackgroundStyles,
  FixedWidthScene,
} from '../framework/ui/windows/FixedWidthScene.ts';
import type { GameDataSaver } from '../levels/game/GameDataSaver.ts';
import { GuideWindow } from '../merge/ui/guides/GuideWindow.ts';
import { mirvane } from '../mirvane.ts';
import { MineContinueWindow } from './MineContinueWindow.ts';
import { MineGuideOptions } from './MineGuideOptions.ts';
import { type Cell, MineSweeper } from './MineSweeper.ts';
import { MineSweeperNode } from './MineSweeperNode.ts';
import { MineVictoryWindow } from './MineVictoryWindow.ts';
import { listReward } from './mineReward.ts';

/** By wide mode. */
const GUIDE_SCALES = [0.5, 0.7, 1];
/** Seconds. */
const POP = 0.15;
const HIDING = 0.3;
const POPPED = 1.3;
/** Milliseconds in which the player sees that he has won. */
const VICTORY_DELAY = 1000;

/** A mine's field, until the player has opened it, has had enough of it, or leaves. */
export class MineGameScene extends FixedWidthScene {
  override changeSizeResizeScale = false;
  private readonly mineGame: MineSweeper;
  /**
   * Read before the first blow, while every safe cell is closed: 8 * 7 cells less 11 bombs are 45.
   */
  private readonly total: number;
  private gameNode!: MineSweeperNode;
  /**
   * Undefined before the bar is built and again once it starts to fade; place() and
   * cellsToOpenChange() allow for both.
   */
  private progress: ScaledProgressBar | undefined;
  private counter!: TextNode;
  private guideButton: Node | undefined;

  constructor(options: { saver: GameDataSaver }) {
    super();
    this.mineGame = new MineSweeper(options);
    this.total = this.mineGame.cellsToOpen;
  }

  override listBundles(): readonly string[] {
    return ['minesweeper', 'person_miner'];
  }

  override getBackgroundStyles(): BackgroundStyles {
    return { background: frame('minesweeper', 'background'), animation: json('minesweeper', 'bg_json') };
  }

  override getAudioStyles(): AudioStyles {
    return { res: url('minesweeper', 'mine_music'), delay: 1 };
  }

  override onSceneLoaded(): void {
    super.onSceneLoaded(Environment.SCENE_MINE);
    const { mineGame, scene } = this;
    this.createCellsToOpen();
    this.gameNode = scene.addChild(MineSweeperNode.create(mineGame));
    // Needs the field and the bar, so it comes after both have been made.
    this.place();
    // The game lays out its field at the first blow and reports the count right then, so the
    // listeners have to be there before any input.
    mineGame.on('cellsToOpen', (left) => this.cellsToOpenChange(left), this);
    mineGame.on('askContinue', (cell) => this.askContinue(cell), this);
    mineGame.on('win', () => this.gameFinish(), this);
    // After a lost game the bar goes at once; after a won one it stays for the second between
    // 'win' and 'victory'.
    for (const event of ['lose', 'victory'] as const) mineGame.on(event, () => this.hideCellsToOpen(), this);
    logEvent(EVENTS.MINESWEEPER_START);
  }

  override onChangeSize(isOtherOrientation?: boolean): void {
    super.onChangeSize(isOtherOrientation);
    this.place();
  }

  private place(): void {
    const { node, progress, guideButton } = styles.MineGameScene;
    const { scene } = this;
    const beyond = getSceneOffsetY();
    // The offset is added at the top and at the bottom, so the field may use the height beyond the
    // scene too.
    this.gameNode.fit(scene.width, scene.height + 2 * beyond);
    this.gameNode.setPosition(scene.width / 2, scene.height / 2 + node.dy);
    this.createGuideButton({ x: guideButton.x, y: scene.height + beyond + guideButton.y });
    if (!this.progress) return;
    // Shrinks the bar to nine tenths of the scene but doesn't enlarge it. A bar of 600 in a scene
    // of 500 gets 450 / 600 = 0.75, and then stands at x = (500 - 450) / 2 = 25. The position uses
    // the new scale, so the scale is set first.
    this.progress.setScale(Math.min(1, (scene.width * 0.9) / progress.width));
    this.progress.setPosition(
      (scene.width - progress.width * this.progress.scaleX) / 2,
      progress.bottom - beyond,
    );
  }

  // ---- how much is left

  private createCellsToOpen(): void {
    const { progress, fonts } = styles.MineGameScene;
    const bar = ScaledProgressBar.create({
      progress: frame('minesweeper', 'bar_minesweeper'),
      background: frame('progress_bar', 'bg_dark'),
    });
    // The anchor in the lower left corner is what place() reckons with when it centres the bar.
    bar.setAnchorPoint(0, 0);
    bar.setLength(progress.width);
    this.counter = generateTTFText(`0/${this.total}`, fonts.progress);
    bar.addChild(this.counter, 2).setPosition(progress.width / 2, bar.height / 2);
    this.scene.addChild(bar);
    this.progress = bar;
  }

  private cellsToOpenChange(left: number): void {
    const { counter, progress, total } = this;
    const opened = total - left;
    // Rounded down, so the bar is full only when nothing is left: 44 of 45 gives 97.
    progress?.animatedChange(Math.floor((opened / total) * 100));
    counter.setString(`${opened}/${total}`);
    // One blow may open many cells and report a count for each. Without the stop, their pops would
    // run against one another.
    counter.stopAllActions();
    counter.runAction(sequence(scaleTo(POP, POPPED), scaleTo(POP, 1)));
  }

  private hideCellsToOpen(): void {
    const { progress } = this;
    // Forgotten before it fades, so a change of size leaves the fading bar alone and a second call
    // does nothing.
    this.progress = undefined;
    if (!progress) return;
    // The counter is a child of the bar and fades along with it through this.
    progress.cascadeOpacity = true;
    progress.runAction(sequence(fadeOut(HIDING), removeSelf()));
  }

  /** It keeps the place that it hides from, so another window gets another one. */
  private createGuideButton(place: Point): void {
    const { meta } = mirvane;
    const open = () =>
      meta.displayIfFree({
        focus: 'GuideMine',
        action: (done) => meta.openWindow(done, () => new GuideWindow(MineGuideOptions).open()),
      });
    // The old button goes before the new one is registered, as its cleaner removes the control by
    // the same name.
    this.guideButton?.removeFromParent();
    const button = HelpButton.create(open);
    button.setScale(GUIDE_SCALES[mirvane.wideMode.mode] ?? 1);
    button.setPosition(place);
    this.guideButton = button;
    meta.registerControl('guideButton', makeHideable(button, VERTICAL));
    button.addCleaner(() => meta.removeControl('guideButton'));
    this.scene.addChild(button, 2);
  }

  // ---- questions and results

  /** A window may be open by now: the question waits until it is closed. */
  private askContinue(cell: Cell): void {
    const { meta } = mirvane;
    const { mineGame } = this;
    // Belongs to this one question, so an earlier "yes" doesn't count for the next bomb.
    let isContinued = false;
    const goOn = () => {
      isContinued = true;
    };
    // The first step asks, the second acts on the answer. When the player gives up, next() is not
    // called, so the focus stays taken while the bomb goes off and the remaining field is shown.
    meta.displayWhenFreeFocus({
      focus: 'loseMine',
      actions: [
        (next) =>
          meta.openWindow(next, () => this.isRunning && new MineContinueWindow(mineGame.reward, goOn).open()),
        (next) => {
          if (!this.isRunning) next();
          else if (isContinued) {
            // The game is running again before the focus is handed on.
            mineGame.resume();
            next();
          }
          // The player keeps looking at what is left, until his next tap leads him away.
          else mineGame.explode(cell);
        },
      ],
    });
  }

  /**
   * The first step waits as long as the game does before it tells 'victory', so the field is
   * fading by the time the reward window opens. The player may leave during the wait, hence the
   * check when the window opens.
   */
  private gameFinish(): void {
    logEvent(EVENTS.MINESWEEPER_VICTORY);
    const { meta } = mirvane;
    meta.displayWhenFreeFocus({
      focus: 'VictoryMine',
      actions: [
        (next) => void mirvane.timeouts.setTimeout(next, VICTORY_DELAY),
        (next) =>
          meta.openWindow(
            next,
            () => this.isRunning && new MineVictoryWindow(listReward(this.mineGame.reward)).open(),
          ),
      ],
    });
  }

  override closeAction(): void {
    const { meta } = mirvane;
    const { reward } = this.mineGame;
    let isLeaving = false;
    const action = () => {
      // Just a note for the second step: the scene is left after the window has closed, not from
      // within it.
      isLeaving = true;
    };
    meta.displayIfFree({
      focus: 'ConfirmMineExit',
      actions: [
        (next) =>
          meta.openWindow(next, () =>
            new ConfirmExitWindow({
              text: 'ConfirmExitWindow.text',
              reward: listReward(reward),
              action,
            }).open(),
          ),
        (next) => {
          // Gives the focus back first, so it isn't still held when the scene is gone.
          next();
          if (isLeaving) super.closeAction();
        },
      ],
    });
  }
}
