/*
 * Lays out a level as a panel of buttons, a board if the game's parts call for one, and boosters
 * along the bottom. The buttons call the game or open windows through meta, and what the game
 * tells comes back as the last line of the panel. A competition changes the layout: it takes the
 * place of the board and of the pages. Wide scenes put panel and board side by side, others one
 * above the other.
 */
import { styles } from '../../boot/base/styles.ts';
import type { Node } from '../../engine/Node.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import { Random } from '../../framework/core/Random.ts';
import { Button } from '../../framework/ui/Button.ts';
import { GridLayout } from '../../framework/ui/GridLayout.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { onPlate } from '../../framework/ui/kit/plates.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { BaseButtonBooster } from '../../levelgames/boosters/BaseButtonBooster.ts';
import type { EyeBooster } from '../../levelgames/boosters/before/EyeBooster.ts';
import { boosterTypes } from '../../levelgames/boosters/boosterTypes.ts';
import { Booster } from '../../levelgames/boosters/buttons/Booster.ts';
import { MissionAnimationView } from '../../levelgames/clovers/MissionAnimationView.ts';
import { EyeBoosterView } from '../../levelgames/effects/EyeBoosterView.ts';
import { LevelScene } from '../../levelgames/game/LevelScene.ts';
import { ProlongationWindow } from '../../levelgames/prolongation/ProlongationWindow.ts';
import { Pagination } from '../../levelgames/way/Pagination.ts';
import { PaginationView } from '../../levelgames/way/PaginationView.ts';
import { TacticalExtendWindow } from '../../levelgames/way/TacticalExtendWindow.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';
import { FieldBoard } from './FieldBoard.ts';
import { PracticeGame } from './PracticeGame.ts';
import { findPracticeType } from './practiceTypes.ts';
import { WordBoard } from './WordBoard.ts';

/** A button for each thing that can happen in a level. */
export class PracticeScene extends LevelScene<PracticeGame> {
  /**
   * The button for the next page and the view of the pages share this one object.
   */
  private readonly pages = new Pagination(5);

  override listBundles(): readonly string[] {
    return [...super.listBundles(), 'pagination'];
  }

  /**
   * The game has to have begun here, because begin decides whether there is a competition, and the
   * layout and the buttons depend on that.
   */
  protected override openGame(level: Level, options: object): PracticeGame {
    return new PracticeGame(level, options).begin();
  }

  override onSceneLoaded(): void {
    super.onSceneLoaded();
    const { scene } = this;
    const { width, height } = scene;
    const isWide = width > height;
    // A race has words too, but its board isn't created, so they stay out of sight.
    const isRace = this.game.competition !== undefined;
    const board = isRace ? undefined : this.createBoard();
    const panel = this.createPanel();
    // A wide scene leaves half its width to the panel: at 1600 by 900 that is 0.94 * 800 = 752.
    fitToBox(panel, { width: 0.94 * (isWide ? width / 2 : width) });
    // Takes x and y as shares of the scene, so 0.5, 0.5 is its middle.
    const place = (node: Node, x: number, y: number) =>
      scene.addChild(node).setPosition(width * x, height * y);
    // With a board the panel moves left to make room; alone it stays in the middle.
    if (isWide) place(panel, board ? 0.28 : 0.5, 0.56);
    else place(panel, 0.5, isRace ? 0.34 : 0.68);
    if (board) {
      // Fitted before it is placed; an upright scene gives it less than half the height, since the
      // panel lies above.
      fitToBox(board, { width: 0.9 * width, height: (isWide ? 0.74 : 0.44) * height });
      place(board, isWide ? 0.72 : 0.5, isWide ? 0.5 : 0.26);
    }
    // Levels of races have one page.
    if (isRace) this.addLevelNoView();
    else PaginationView.create(this.pages).addTo(scene, { x: width / 2, y: height - (isWide ? 60 : 140) });
    this.addBoosters();
  }

  private createPanel(): Node {
    const { game } = this;
    // Holds a space until the game tells something.
    const said = generateOnlyText(' ', styles.FONTS.WHITE_TEXT);
    // Whatever the game told before this, while it began, went to the empty default and isn't
    // shown.
    game.onTell = (what) => said.setString(what);
    const title = generateOnlyText(
      `Practice: stands in for "${findPracticeType().title}"`,
      styles.FONTS.WHITE_TEXT,
    );
    const column = Layout.create([title, this.createButtons(), said], {
      direction: VERTICAL,
      margin: 30,
      x: 0,
    });
    return onPlate(column, { width: 30, height: 24 });
  }

  private createButtons(): Node {
    const { game } = this;
    const { exclamation } = mirvane;
    const { button_green: go, button_blue: choose, button_red: stop } = styles.UI.Button.Images;
    // Blue unless a button asks for another colour: green leads towards winning, red ends the
    // level.
    const create = (text: string, onClicked: () => void, type = choose) =>
      Button.create({ text, type, width: 270, height: 90, onClicked });
    const cheer = () => exclamation!.show(Random.mathChoose(exclamation!.getCongratulations())!, 'congrats');
    // There are 11 buttons with neither a secondary mission nor a competition, and 13 with both.
    // Both conditions are read once here, so a mission or competition that came later would get no
    // button.
    return GridLayout.create(
      [
        create('Move', () => game.move()),
        create('Great move', () => {
          // The step is made first, so that the congratulation follows a move that has already
          // counted.
          game.move();
          cheer();
        }),
        create('Few moves', () => exclamation!.show('message.MovesLeft', 'warning')),
        create('Gold +5', () => game.addGoldReward(5)),
        create('Booster +1', () => game.findBooster()),
        ...(game.secondaryMission ? [create('Found +3', () => this.collect(game.secondaryMission!))] : []),
        create('Last move', () => this.runOut()),
        create('Next page', () => this.pages.nextPage()),
        create('More moves', () => this.offerMoves()),
        ...(game.competition ? [create('Word found', () => game.findWord(), go)] : []),
        create('Win', () => game.win(), go),
        create('Lose', () => game.lose(), stop),
        create('Leave', () => this.closeAction(), stop),
      ],
      { columns: 3, margin: { x: 16, y: 14 } },
    );
  }

  /** Three of what the tournament is about fly, and count. */
  private collect({ type }: Mission): void {
    const { game, scene } = this;
    const { width, height } = scene;
    // There may be no target for this type; then the animation gets no targetPos.
    const target = mirvane.aims.getTarget(`mission${type}`);
    // The target can sit in another node, so its position goes through world coordinates into
    // those of the scene, where the animation runs.
    const targetPos = target && scene.convertToNodeSpace(target.convertToWorldSpace());
    MissionAnimationView.show(type, scene, {
      ...{ beginPos: { x: width / 2, y: height / 2 }, targetPos, amount: 3 },
    });
    // Counted at once, without waiting for the flight to end. The amount has to match the one that
    // flies.
    game.addClover(type, 3);
  }

  private offerMoves(): void {
    const { meta } = mirvane;
    const open = () => TacticalExtendWindow.show();
    // openWindow gets done, so the action can last as long as the window needs.
    meta.displayIfFree({ focus: 'TacticalExtend', action: (done) => meta.openWindow(done, open) });
  }

  private runOut(): void {
    const { game } = this;
    const { meta } = mirvane;
    // The moves are gone before the window is asked for, and the panel tells "Moves: 0" even if
    // the window has to wait.
    game.setMoves(0);
    // Giving up is what loses the level here; running out of moves alone doesn't.
    const open = () => new ProlongationWindow(game, { onGiveUp: () => game.lose() }).open();
    meta.displayWhenFreeFocus({ focus: 'OutOfMoves', action: (done) => meta.openWindow(done, open) });
  }

  // ---- what its type of game has

  private createBoard(): Node | undefined {
    // A match-3 field goes before words when a game has both. With neither there is no board, and
    // a wide scene centres the panel.
    const { match3, words } = this.game.parts;
    if (match3) return FieldBoard.create(match3);
    if (!words) return undefined;
    const board = WordBoard.create(words.words);
    const eye = mirvane.boosters!.getBoosterById(boosterTypes.EYE);
    // The view works on the letters of this very board, so it is made only for words and only if
    // the eye booster exists.
    if (eye) this.scene.addChild(new EyeBoosterView(eye as EyeBooster, board, this.scene));
    return board;
  }

  private addBoosters(): void {
    const { scene } = this;
    // There the gold is counted at that edge.
    const edge = mirvane.wideMode.mode === WideMode.SQUARE ? 280 : 130;
    // Field boosters get their buttons from FieldBoard, which filters the same list by its own
    // class.
    const boosters = mirvane.boosters!.listBoosters().filter((booster) => booster instanceof Booster);
    for (const [index, booster] of boosters.entries()) {
      const button = scene.addChild(BaseButtonBooster.create(booster), 1);
      // Counted from the right edge: in a scene 1600 wide with an edge of 130, the buttons stand
      // at 1470, 1260 and 1050.
      button.setPosition(scene.width - edge - 210 * index, 130);
      // Called after setPosition, when the button already stands where it belongs.
      button.placed();
    }
  }
}
