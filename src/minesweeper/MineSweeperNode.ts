/*
 * Draws the mine and turns the player's input into moves. Clicks and dragged flags call open() or
 * switchFlag() on the game; the picture changes when the game answers with events, so the rules
 * stay there. While a hammer swings or the game is paused, input is ignored. Flights and blasts
 * take time, so their callbacks look at the game again before they change anything that may be out
 * of date. After a blast the node also has to call back, as the game waits for that before it
 * ends.
 */
import { styles } from '../boot/base/styles.ts';
import { frame, json, url } from '../boot/resources/links.ts';
import {
  backOut,
  call,
  delay,
  easeIn,
  fadeIn,
  fadeOut,
  moveBy,
  moveTo,
  parallel,
  removeSelf,
  rotateBy,
  scaleTo,
  sequence,
} from '../engine/actions/index.ts';
import type { Point } from '../engine/geometry.ts';
import { host } from '../engine/host.ts';
import { listenMouse, listenTouch } from '../engine/input/dispatcher.ts';
import { applyHover, onDrag } from '../engine/listeners.ts';
import { Node } from '../engine/Node.ts';
import { Sprite } from '../engine/Sprite.ts';
import { animateDelta } from '../framework/ui/animations/AnimateDelta.ts';
import { animateJumpCollect } from '../framework/ui/animations/animateCollect.ts';
import { JumpAnimation } from '../framework/ui/animations/JumpAnimation.ts';
import { HORIZONTAL } from '../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../framework/ui/kit/texts.ts';
import { Layout } from '../framework/ui/Layout.ts';
import { Person } from '../framework/ui/persons/Person.ts';
import { PersonsLibrary } from '../framework/ui/persons/PersonsLibrary.ts';
import type { LabelTTF } from '../framework/ui/text/LabelTTF.ts';
import { Spine } from '../framework/ui/views/Spine.ts';
import { WideMode } from '../framework/ui/WideMode.ts';
import { mirvane } from '../mirvane.ts';
import { gotoBoard } from './gotoBoard.ts';
import { type Cell, type MinePrize, type MineSweeper, PRIZE_KINDS } from './MineSweeper.ts';

const ICONS = {
  gold: frame('menubar', 'coin_png'),
  energy: frame('menubar', 'life_png'),
  coins: frame('menubar', 'merge_coin_png'),
};
const FIELD = json('minesweeper', 'minesweeper');
const SOUNDS = {
  pickaxe: url('minesweeper', 'pickaxe_sfx'),
  bomb: url('minesweeper', 'bomb_sfx'),
  fail: url('minesweeper', 'miner_fail_sfx'),
  good: url('minesweeper', 'miner_good_sfx'),
  victory: url('minesweeper', 'victory_sfx'),
  paid: url('minesweeper', 'buy_continue_sfx'),
  won: url('minesweeper', 'mine_vin_sfx'),
};

const CELL_SCALE = 1.22;
const HOVERED = 1.05;
const HAMMER_SCALE = 1.2;
/** Seconds. */
const QUICK = 0.15;
const STRIKE = 0.35;
const FADING = 0.3;
const BLAST = 1;
/** Points a second, for flags. */
const FLAG_SPEED = 4000;
const CARRIED_FLAG = 2;
/** Lost prizes that are seen flying away. */
const MOST_LOST = 8;

interface Score {
  /**
   * Shows the amount from the game's reward, not a sum kept here.
   */
  text: LabelTTF;
  icon: Node;
  /** What the text does not show yet. */
  waiting: number;
  /**
   * Number of the latest change. A delayed update that carries an older number does nothing.
   */
  timer: number;
}

interface CellView {
  /**
   * Centre of the cell, which grows under the mouse and carries the count, the flag and a shown
   * prize.
   */
  holder: Node;
  spine: Spine;
  flag?: Node;
  /**
   * Hangs on the field and not on the holder, so that it lies above the neighbouring cells.
   */
  bomb?: Spine;
}

/** The field of a mine, with the miner who looks on and a bucket full of flags. */
export class MineSweeperNode extends Node {
  private readonly fieldNode = new Node();
  /**
   * Rows first, then columns, with row 0 at the bottom as in the game.
   */
  private readonly cells: CellView[][] = [];
  private readonly scores = {} as Record<MinePrize, Score>;
  private topBlock!: Node;
  private person: Person | undefined;
  private bucket!: Sprite;
  /**
   * The flag in the player's hand, from the first move of a drag until addFlag() or flyBack()
   * takes it over.
   */
  private flyFlag: Sprite | undefined;
  private hovered: Cell | undefined;
  /**
   * True from the start of a swing until its blow lands.
   */
  private isStriking = false;

  constructor(private readonly game: MineSweeper) {
    super();
    this.setAnchorPoint(0.5, 0.5);
  }

  override build(): void {
    const { cell } = styles.MineSweeperNode;
    const { game } = this;
    // The size comes first: the field copies it, and the score and the miner are placed by it.
    this.setContentSize(game.width * cell, game.height * cell);
    this.createField();
    this.createScore();
    this.createPerson();
    this.createBucket();
    this.listen();
  }

  /** As large as the window allows. */
  fit(width: number, height: number): void {
    const { scores, bucket } = styles.MineSweeperNode;
    const isUpright = mirvane.wideMode.mode === WideMode.VERTICAL;
    // Height needed by the field, the score above it and, in upright mode, the bucket below.
    const room = this.height + scores.above * 3 + (isUpright ? bucket.height : 0);
    // The tighter of the two sides decides, and nothing is enlarged. A field 800 wide in a width
    // of 500 gets at most 480 / 800 = 0.6.
    this.setScale(Math.min(1, (width * 0.96) / this.width, (height * 0.86) / room));
    // Beside the field where there is room, else below it.
    const x = isUpright ? this.width - bucket.width / 2 : this.width + bucket.width / 2;
    this.bucket.setPosition(x, isUpright ? -bucket.height / 2 : bucket.height / 2);
  }

  // ---- what is there

  private createField(): void {
    const { cell } = styles.MineSweeperNode;
    const { width, height } = this.game;
    this.fieldNode.setContentSize(this.getContentSize());
    this.addChild(this.fieldNode);
    for (let row = 0; row < height; row++) {
      this.cells.push([]);
      for (let col = 0; col < width; col++) {
        const holder = this.fieldNode.addChild(new Node());
        holder.setContentSize(cell, cell);
        holder.setAnchorPoint(0.5, 0.5);
        // The anchor is in the middle, hence the half: with cells of 100, column 2 stands at 250.
        holder.setPosition((col + 0.5) * cell, (row + 0.5) * cell);
        const spine = new Spine(FIELD, CELL_SCALE);
        // Two skins take turns as on a chessboard.
        spine.setSkin((row + col) % 2 ? '2' : '1');
        spine.setAnimation(0, 'idle', true);
        holder.addChild(spine).setPosition(cell / 2, cell / 2);
        this.cells[row]!.push({ holder, spine });
      }
    }
  }

  private cellAt({ row, col }: Cell): CellView {
    return this.cells[row]![col]!;
  }

  private createScore(): void {
    const { scores, fonts } = styles.MineSweeperNode;
    const rows = PRIZE_KINDS.map((kind) => {
      const text = generateOnlyText('0', fonts.amount);
      const icon = this.createIcon(kind, 0.7);
      this.scores[kind] = { text, icon, waiting: 0, timer: 0 };
      return Layout.create([text, icon], { direction: HORIZONTAL, margin: 8, y: 0 });
    });
    const title = generateOnlyText('minesweeper.prize', fonts.title);
    const line = Layout.create(rows, { direction: HORIZONTAL, margin: scores.margin, y: 0 });
    this.topBlock = new Node();
    // Lets the whole block fade as one in onVictory().
    this.topBlock.cascadeOpacity = true;
    this.topBlock.addChild(title).setPosition(0, scores.above * 1.7);
    this.topBlock.addChild(line).setPosition(0, scores.above);
    this.addChild(this.topBlock, 2).setPosition(this.width / 2, this.height - scores.above / 3);
  }

  private createIcon(kind: MinePrize, scale = 1): Sprite {
    const icon = new Sprite(ICONS[kind]);
    icon.setScale(scale);
    return icon;
  }

  /** Only where there is room beside the field. */
  private createPerson(): void {
    // Decided once, when the node is built; a later change of mode neither adds nor removes him.
    if (mirvane.wideMode.mode !== WideMode.HORIZONTAL || !PersonsLibrary.getPerson('miner')) return;
    const { person } = styles.MineSweeperNode;
    this.person = this.addChild(Person.create('miner'), 3);
    this.person.setPosition(person.x - this.person.width / 2, person.y + this.person.height / 2);
  }

  private feel(...moods: string[]): void {
    // Two moods play the first and then rest in the second; a single one repeats.
    const [first, then] = moods;
    if (then) this.person?.setAnimationAndIdleAfter(first!, then);
    else this.person?.setAnimation(0, first!, true);
  }

  private createBucket(): void {
    this.bucket = this.addChild(new Sprite(frame('minesweeper', 'bucket_png')), 4);
    applyHover(this.bucket, { filter: () => this.mayPlay() });
  }

  // ---- what the player does

  private mayPlay(): boolean {
    // From the hit on a bomb until resume() the game is paused, so neither blows nor flags get
    // through while the question is open.
    return this.game.running && !this.game.paused && mirvane.meta.checkEventNode(this.fieldNode);
  }

  private cellUnder(location: Point): Cell | undefined {
    const { cell } = styles.MineSweeperNode;
    const { x, y } = this.fieldNode.convertToNodeSpace(location);
    // With cells of 100, the point (250, 30) is column 2 in row 0. A point left of the field or
    // below it gives -1, which finds no cell, and the result is undefined.
    const found = { row: Math.floor(y / cell), col: Math.floor(x / cell) };
    return this.cells[found.row]?.[found.col] && found;
  }

  private listen(): void {
    listenTouch(this.fieldNode, {
      onBegan: ({ location }) => this.mayPlay() && this.cellUnder(location) !== undefined,
      onEnded: ({ location }) => this.pick(location, false),
    });
    listenMouse(this.fieldNode, {
      // When play is not allowed, undefined is passed so that the last cell shrinks back.
      onMove: ({ location }) => this.hover(this.mayPlay() ? this.cellUnder(location) : undefined),
      onOtherPressed: ({ location }) => this.pick(location, true),
    });
    onDrag(this.bucket, {
      dragMinDist: 0,
      swallowTouches: true,
      onDragStart: () => this.mayPlay(),
      onDragMoveNotThrottled: ({ touch }) => {
        // Made at the first move, so merely pressing the bucket brings out no flag.
        this.flyFlag ??= this.makeFlag(this.bucket.getPosition(), CARRIED_FLAG);
        this.flyFlag.setPosition(this.convertToNodeSpace(touch.location));
      },
      // Outside the field the cell is undefined, and the flag flies back.
      onDragEnd: ({ touch }) => this.dropFlag(this.cellUnder(touch.location)),
    });
    const { game } = this;
    game.on('open', (info) => this.open(info), this);
    game.on('prize', (info) => this.collect(info), this);
    game.on('addFlag', (cell) => this.addFlag(cell), this);
    game.on('removeFlag', (info) => this.removeFlag(info), this);
    game.on('bomb', (info) => this.explode(info), this);
    game.on('explodePrize', (info) => this.losePrize(info), this);
    game.on('openField', () => this.openField(), this);
    game.on('showPrize', (info) => this.showPrize(info), this);
    game.on('showBomb', (cell) => this.showBomb(cell), this);
    game.on('resumed', () => this.onContinue(), this);
    game.on('win', () => this.onWin(), this);
    game.on('victory', () => this.onVictory(), this);
    game.on('lose', () => this.onLose(), this);
  }

  private hover(cell: Cell | undefined): void {
    const isClosed = cell && this.game.hasElement(cell.col, cell.row);
    const next = isClosed ? cell : undefined;
    const { hovered } = this;
    // The mouse moves many times over the same cell; without this, each move would start shrinking
    // it again.
    if (next && hovered && next.row === hovered.row && next.col === hovered.col) return;
    if (hovered) this.cellAt(hovered).holder.runAction(scaleTo(QUICK, 1));
    this.hovered = next;
    if (next) this.cellAt(next).holder.setScale(HOVERED);
  }

  /** One blow of the hammer after the other. A flag has to go first. */
  private pick(location: Point, isFlag: boolean): void {
    const cell = this.cellUnder(location);
    const { game } = this;
    // Checked before the swing: a second blow, or a flag, has to wait until the running one has
    // landed.
    if (!cell || !this.mayPlay() || this.isStriking || !game.hasElement(cell.col, cell.row)) return;
    // On a cell with a flag, an ordinary click takes the flag off instead of striking.
    if (isFlag || game.hasFlag(cell.col, cell.row)) {
      game.switchFlag(cell.col, cell.row);
      return;
    }
    this.isStriking = true;
    const hammer = new Spine(json('minesweeper', 'custom_cursor_json'), HAMMER_SCALE);
    hammer.setAnimation(0, 'animation');
    this.addChild(hammer, 5).setPosition(this.cellAt(cell).holder.getPosition());
    hammer.runAction(sequence(delay(STRIKE), scaleTo(QUICK, 0), removeSelf()));
    // The cell opens when the hammer hits, not at the click, so the hammer shrinks away while the
    // cell bursts.
    this.scheduleOnce(() => {
      // Released before the blow, so the next click is accepted; if this one hits a bomb, the game
      // pauses itself and mayPlay() refuses.
      this.isStriking = false;
      game.open(cell.col, cell.row);
    }, STRIKE);
  }

  // ---- flags

  private makeFlag(place: Point, scale: number): Sprite {
    const flag = this.addChild(new Sprite(frame('minesweeper', 'flag_png')), 6);
    flag.setPosition(place);
    flag.setScale(scale);
    return flag;
  }

  private dropFlag(cell: Cell | undefined): void {
    const { game } = this;
    // switchFlag() would take away a flag that is already there, so dropping one on it must not
    // get that far.
    const isFree = cell && game.hasElement(cell.col, cell.row) && !game.hasFlag(cell.col, cell.row);
    if (isFree && this.mayPlay()) game.switchFlag(cell.col, cell.row);
    else this.flyBack();
  }

  /**
   * Moves the flag at a steady speed, but not faster than QUICK: 1000 points take 0.25 seconds,
   * while 200 would take 0.05 and are stretched to 0.15. It arrives at scale 1, runs done and then
   * disappears, so whatever stays on the field has to be put there by done.
   */
  private flyTo(flag: Node, place: Point, done: () => void): void {
    const distance = Math.hypot(flag.x - place.x, flag.y - place.y);
    const seconds = Math.max(distance / FLAG_SPEED, QUICK);
    flag.runAction(
      sequence(parallel(moveTo(seconds, place.x, place.y), scaleTo(seconds, 1)), call(done), removeSelf()),
    );
  }

  private flyBack(): void {
    // Does nothing with an empty hand, so removeFlag() may call it in any case.
    const flag = this.flyFlag;
    this.flyFlag = undefined;
    if (flag) this.flyTo(flag, this.bucket.getPosition(), () => {});
  }

  private addFlag(cell: Cell): void {
    const view = this.cellAt(cell);
    // A dragged flag goes on from where it was dropped; one set by a click starts at the bucket.
    const flag = this.flyFlag ?? this.makeFlag(this.bucket.getPosition(), CARRIED_FLAG);
    this.flyFlag = undefined;
    this.flyTo(flag, view.holder.getPosition(), () => {
      // The flag may have been taken away again during the flight, or an earlier flight may
      // already have planted it.
      if (!this.game.hasFlag(cell.col, cell.row) || view.flag) return;
      view.flag = view.holder.addChild(new Sprite(frame('minesweeper', 'flag_png')), 3);
      view.flag.setPosition(view.holder.width / 2, view.holder.height / 2);
    });
  }

  private removeFlag({ silent, ...cell }: Cell & { silent?: boolean }): void {
    const view = this.cellAt(cell);
    view.flag?.removeFromParent();
    view.flag = undefined;
    // At the end of the game the flags simply vanish; otherwise one flies back to the bucket.
    if (silent) return;
    this.flyBack();
    this.flyTo(this.makeFlag(view.holder.getPosition(), 1), this.bucket.getPosition(), () => {});
  }

  // ---- what happens below

  private boom(view: CellView): void {
    // On a track of its own, above the idle animation on track 0; the blast in explode() uses
    // track 2.
    view.spine.setAnimation(1, 'boom');
  }

  private open({ row, col, bombs = 0, bomb }: Cell & { bombs?: number; bomb?: boolean }): void {
    const { colors, fonts } = styles.MineSweeperNode;
    const view = this.cellAt({ row, col });
    const { holder } = view;
    // The cell may still be enlarged from the mouse.
    holder.setScale(1);
    this.boom(view);
    mirvane.audio.playSound(SOUNDS.pickaxe);
    if (bomb) {
      // The bomb lies open while the question is asked, which is why the game leaves it out when
      // it shows the others.
      this.showBomb({ row, col });
      this.feel('sad1', 'sad');
      mirvane.audio.playSound(SOUNDS.fail);
      return;
    }
    if (bombs > 0) {
      // At least 1 and at most 8 here, so the first colour belongs to 1. A cell with no bombs
      // around it gets no number.
      const count = generateOnlyText(String(bombs), { ...fonts.count, color: colors[bombs - 1]! });
      holder.addChild(count, 2).setPosition(holder.width / 2, holder.height / 2);
    }
    this.feel('smile', 'idle');
    // One blow may open a whole area in the same moment, and the cheer should sound once.
    mirvane.audio.playSound(SOUNDS.good, { throttle: 1000 });
  }

  private showBomb(cell: Cell): void {
    const view = this.cellAt(cell);
    // A cell gets no second bomb on top of the first.
    if (view.bomb) return;
    // Above the holders, which have the default order, whichever cell was added later.
    view.bomb = this.fieldNode.addChild(new Spine(FIELD, CELL_SCALE), 1);
    view.bomb.setPosition(view.holder.getPosition());
    view.bomb.setAnimation(0, 'bomb_idle');
  }

  /**
   * Replaces the waiting bomb with the blast and, one second later, calls back into the game. Only
   * then does the game cut the reward, save it and tell 'lose', so the callback must not be left
   * out.
   */
  private explode({ callback, ...cell }: Cell & { callback(): void }): void {
    const view = this.cellAt(cell);
    view.bomb?.removeFromParent();
    view.bomb = undefined;
    // Brings the blast in front of the other cells and their bombs.
    view.holder.zOrder = 10;
    view.spine.setAnimation(2, 'bomb');
    mirvane.audio.playSound(SOUNDS.pickaxe);
    this.scheduleOnce(() => {
      this.feel('fear1', 'fear');
      mirvane.audio.playSound(SOUNDS.bomb);
      callback();
    }, BLAST);
  }

  private openField(): void {
    // Bursts the cells that are still closed. Only the picture changes: in the game they remain
    // unopened.
    for (const [row, line] of this.cells.entries())
      for (const [col, view] of line.entries()) if (this.game.hasElement(col, row)) this.boom(view);
  }

  private showPrize({ prize, ...cell }: Cell & { prize: { type: MinePrize } }): void {
    const { holder } = this.cellAt(cell);
    // Starts at scale 0 and invisible, then grows and appears within a second.
    const icon = this.createIcon(prize.type, 0);
    icon.opacity = 0;
    holder.addChild(icon, 3).setPosition(holder.width / 2, holder.height / 2);
    icon.runAction(parallel(scaleTo(1, 1).easing(backOut), fadeIn(1)));
  }

  // ---- prizes

  private collect({ prize, ...cell }: Cell & { prize: { type: MinePrize; amount: number } }): void {
    const { type, amount } = prize;
    const score = this.scores[type];
    const icon = this.createIcon(type, 0.45);
    this.addChild(icon, 7).setPosition(this.cellAt(cell).holder.getPosition());
    icon.runAction(
      sequence(
        animateJumpCollect(icon, score.icon, { jumpScale: 1.2, collectScale: 0.9, collectSound: SOUNDS.won }),
        call(() => this.updateRewardAmount(type, amount)),
        removeSelf(),
      ),
    );
  }

  /** Several changes in a moment are one. */
  private updateRewardAmount(type: MinePrize, change: number): void {
    const score = this.scores[type];
    score.waiting += change;
    // Two changes of 3 and 4 within QUICK get turns 1 and 2. The first callback finds 2 and gives
    // up; the second shows a single +7.
    const turn = ++score.timer;
    this.scheduleOnce(() => {
      if (turn !== score.timer) return;
      const { text, waiting } = score;
      score.waiting = 0;
      // The game tells of a prize or a loss just before it changes the reward. Thanks to the
      // delay, the new amount is read here. It may already include prizes whose icons are still on
      // their way.
      text.setString(this.game.reward?.[type] ?? 0);
      text.runAction(sequence(scaleTo(0.1, 1.4), scaleTo(0.25, 1)));
      animateDelta(waiting, { parent: text, font: styles.MineSweeperNode.fonts.title, dy: 30 });
    }, QUICK);
  }

  private losePrize({ type, amount }: { type: MinePrize; amount: number }): void {
    this.updateRewardAmount(type, amount);
    const { icon } = this.scores[type];
    // The icon sits inside nested layouts, so its place is carried over by way of world
    // coordinates.
    const place = this.convertToNodeSpace(icon.parent!.convertToWorldSpace(icon.getPosition()));
    // The amount is what is kept less what there was, so zero or negative: 9 cut to 3 gives -6 and
    // six icons, while a loss of 20 shows eight.
    for (let i = 0; i < Math.min(-amount, MOST_LOST); i++) {
      const luck = host.random();
      const seconds = 0.6 + 0.3 * luck;
      const lost = this.addChild(this.createIcon(type, 0.7), 8);
      lost.setPosition(place);
      // Up to 1000 points to either side and 1500 down, so they drop out of the field.
      const way = { x: host.random() * 2000 - 1000, y: -1500 };
      lost.runAction(
        sequence(
          parallel(
            rotateBy(seconds, 150 + 150 * luck),
            scaleTo(seconds, 1.4),
            new JumpAnimation(seconds, way, 1200 + 400 * luck).easing(easeIn(2)),
          ),
          removeSelf(),
        ),
      );
    }
  }

  // ---- the end

  private onContinue(): void {
    this.feel('smile', 'idle');
    mirvane.audio.playSound(SOUNDS.paid);
    mirvane.audio.playSound(SOUNDS.good);
  }

  private onWin(): void {
    this.feel('happy');
    mirvane.audio.playSound(SOUNDS.victory);
  }

  private onVictory(): void {
    // The field and the score go; the bucket stays. Opacity has to cascade, or the children would
    // remain visible during the fading.
    for (const node of [this.topBlock, this.fieldNode]) {
      node.cascadeOpacity = true;
      node.runAction(sequence(fadeOut(FADING), removeSelf()));
    }
    // He sinks by his own height and is then removed.
    this.person?.runAction(sequence(moveBy(0.2, 0, -this.person.height), removeSelf()));
  }

  /** The next tap leads back. */
  private onLose(): void {
    const { fonts } = styles.MineSweeperNode;
    const text = generateOnlyText('Window.ClickToExit', fonts.leave);
    text.opacity = 0;
    this.addChild(text, 9).setPosition(this.width / 2, -60);
    text.runAction(sequence(delay(0.5), fadeIn(FADING)));
    // Points input at this whole node, so the tap listener below can take over. The scene still
    // holds the focus of its question at this moment.
    mirvane.meta.setEventNodes([this]);
    listenTouch(this, {
      onBegan: () => {
        mirvane.meta.distract({ focus: 'backToMain', action: gotoBoard });
        return true;
      },
    });
  }
}
