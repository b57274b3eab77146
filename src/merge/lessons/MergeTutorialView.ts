import { getRunningScene } from '../../boot/base/runningScene.ts';
import { styles } from '../../boot/base/styles.ts';
import { easeInOut } from '../../engine/actions/index.ts';
import { type Padding, type Point, type Rect, rectContains, rectUnion } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { inReadingOrder } from '../../engine/text/direction.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { MinimalDialogue } from '../../framework/ui/dialogues/MinimalDialogue.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../framework/ui/kit/constants.ts';
import { getSafeArea } from '../../framework/ui/kit/scene.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { CellScrollAction } from '../../framework/ui/scroll/CellScrollAction.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { LAYER_UNITS } from '../../map2d/layers.ts';
import type { Map2dView } from '../../map2d/view/Map2dView.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { AdviceMove } from '../advice/AdviceMove.ts';
import type { MergeAdviceView } from '../advice/MergeAdviceView.ts';
import type { MergeTutorial } from './MergeTutorial.ts';
import type { TutorialStep } from './MergeTutorials.ts';

const ZORDER = 12;
/** Near enough to the middle for a bubble to have room on some side. */
const VISIBLE_BOX = { left: 0.3, right: 0.4, top: 0.15, bottom: 0.1 };
const PICTURE = { scale: 1.5, lines: 2 };
/** So many words and pictures. */
const NARROW_ROW = 4;
/** Seconds without a touch after which a lesson comes back that was swiped away. */
const PATIENCE = 3;
/** So near to the edge of the screen, in shares of it, nothing is seen well: there are the bars. */
const EDGE = { x: 0.08, y: 0.12 };

/** Says beside the units of a lesson what to do with them, and brings them into view. */
export class MergeTutorialView extends Node {
  private dialogue: MinimalDialogue | undefined;
  private shown: { step: TutorialStep; move: AdviceMove | undefined } | undefined;
  /** A panel on the board tells enough. */
  private isInfoOpen = false;
  /** Seconds since the board was touched or moved. */
  private quietTime = 0;
  /** Where the board comes to rest, and how it looked there when a lesson came back. */
  private goal: Point = { x: 0, y: 0 };
  private rest = '';

  constructor(
    private readonly tutorial: MergeTutorial,
    private readonly board: Map2dView,
    private readonly adviceView: MergeAdviceView,
  ) {
    super();
  }

  override build(): void {
    const { tutorial } = this;
    const { windows, eventBus } = mirvane;
    this.setAnchorPoint(0.5, 0.5);
    this.zOrder = ZORDER;
    this.cascadeOpacity = true;
    const showStep = (step: TutorialStep, move?: AdviceMove) => this.showTutorialStep(step, move);
    tutorial.on('showTutorialStep', showStep, this);
    tutorial.on('finishTutorialStep', () => this.finishTutorialStep(), this);
    windows.on('openWindow', () => this.dialogue?.hide(), this);
    windows.on('closeWindows', () => this.dialogue?.showUp(), this);
    eventBus.on('openInfoView', () => this.onInfo(true), this);
    eventBus.on('closeInfoView', () => this.onInfo(false), this);
    this.scheduleUpdate();
  }

  private onInfo(isOpen: boolean): void {
    this.isInfoOpen = isOpen;
    if (isOpen) this.dialogue?.hide();
    else this.dialogue?.showUp();
  }

  private showTutorialStep(step: TutorialStep, move: AdviceMove | undefined, lostCell?: Point): void {
    this.shown = { step, move };
    this.quietTime = 0;
    const cell = step.noScroll ? undefined : move?.cells?.[0];
    const offset = lostCell
      ? this.scrollTo(lostCell)
      : cell
        ? this.scrollTo(cell, VISIBLE_BOX)
        : { x: 0, y: 0 };
    this.createDialogue(step, this.listRects(step, move, offset));
  }

  private finishTutorialStep(): void {
    this.shown = undefined;
    this.dialogue?.remove();
    this.dialogue = undefined;
  }

  /** On a turned phone the bubble looks for another place, once the board has its new size. */
  refresh(): void {
    if (this.shown) this.showAgain(this.shown.step, this.shown.move);
  }

  private showAgain(step: TutorialStep, move: AdviceMove | undefined, lostCell?: Point): void {
    this.dialogue?.remove(undefined, true);
    this.dialogue = undefined;
    this.showTutorialStep(step, move, lostCell);
  }

  // ---- a lesson that was swiped away

  override update(seconds: number): void {
    const { shown, board } = this;
    const { scroll } = board;
    if (!shown || !scroll) return;
    const isBusy =
      scroll.scrollActionRunning ||
      scroll.scrollHandler.isProcessing() ||
      Boolean(board.map2d.dragging) ||
      mirvane.windows.isActive();
    this.quietTime = isBusy ? 0 : this.quietTime + seconds;
    if (this.quietTime < PATIENCE) return;
    this.quietTime = 0;
    this.bringBack(shown.step);
  }

  private bringBack(step: TutorialStep): void {
    const move = this.tutorial.findMove();
    // What has no room there now has none a moment later.
    if (!move?.cells || this.describe(this.board.scroll!.getContainerPosition(), move) === this.rest) return;
    const isLost = !move.cells.every((cell) => this.isInSight(cell));
    if (!isLost && !this.dialogue?.isCovering(this.listRects(step, move))) return;
    this.goal = this.board.scroll!.getContainerPosition();
    this.showAgain(step, move, isLost ? middleOf(move.cells) : undefined);
    this.rest = this.describe(this.goal, move);
  }

  private describe({ x, y }: Point, { cells }: AdviceMove): string {
    return JSON.stringify([Math.round(x), Math.round(y), this.board.scroll!.zoom, cells]);
  }

  private isInSight(cell: Point): boolean {
    const { board } = this;
    const place = board.animations.convertToWorldSpace(board.getUnitCenterPos(cell.x, cell.y));
    const { x, y, width, height } = getSafeArea();
    const [left, bottom] = [x + width * EDGE.x, y + height * EDGE.y];
    return rectContains(
      { x: left, y: bottom, width: width * (1 - 2 * EDGE.x), height: height * (1 - 2 * EDGE.y) },
      place,
    );
  }

  // ---- its place

  /** Answers how far things will have moved on screen when the board has come to rest. */
  private scrollTo(cell: Point, visibleBox?: Padding): Point {
    const { board } = this;
    const { scroll } = board;
    const view = board.getCell(LAYER_UNITS, cell.x, cell.y) ?? board.getCellAny(cell.x, cell.y);
    if (!scroll || !view) return { x: 0, y: 0 };
    const start = scroll.getContainerPosition();
    const middle = scroll.normalizePoint(scroll.targetToPoint(view));
    const { x, y } = visibleBox
      ? scroll.calcNodeDelta(view, { visibleBox })
      : { x: middle.x - start.x, y: middle.y - start.y };
    this.goal = { x: start.x + x, y: start.y + y };
    scroll.runAction(new CellScrollAction(cell, { visibleBox }).easing(easeInOut(2)));
    const scale = scroll.zoom * Node.GetHierarchyScale(scroll).x;
    return { x: -x * scale, y: -y * scale };
  }

  /**
   * What the bubble must not cover: the units with all that hangs above them, the arrow, a finger that taps, and the
   * toolbar.
   */
  private listRects(step: TutorialStep, move: AdviceMove | undefined, offset = { x: 0, y: 0 }): Rect[] {
    const { map2d } = this.board;
    const asked = step.allMoves ? this.tutorial.listAsked() : [];
    const cells = [...(move?.cells ?? []), ...(move?.mergeCluster ?? []), ...asked];
    const units = cells.flatMap(({ x, y }) => {
      const view = map2d.getUnit(x, y)?.onGetView();
      if (!view) return [];
      const signs = view.listAdditionalViews().flatMap((holder) => holder.children);
      return [view, ...signs].map((node) => node.getGlobalBoundingBox()).reduce(rectUnion);
    });
    const button = move?.fogView && this.adviceView.findTarget(move);
    const signs = [this.adviceView.arrow, button].flatMap((node) => node?.getGlobalBoundingBox() ?? []);
    const hand = this.adviceView.getHand();
    const rects = [...units, ...signs, ...(hand ? [hand] : [])];
    const shifted = rects.map((rect) => ({ ...rect, x: rect.x + offset.x, y: rect.y + offset.y }));
    const toolbar = [step.controls].flat().includes('toolbar') && getRunningScene()?.downToolBar;
    // It may still be sliding in.
    return toolbar
      ? [...shifted, { ...getSafeArea(), height: toolbar.height * Node.GetHierarchyScale(toolbar).y }]
      : shifted;
  }

  private createDialogue({ text, person, saidByUnit }: TutorialStep, rects: readonly Rect[]): void {
    if (!text) return;
    const items = typeof text === 'string' ? [text] : this.createRows(text);
    const hided = this.isInfoOpen || mirvane.windows.isActive();
    this.dialogue = MinimalDialogue.create({ items, person, noPerson: saidByUnit, rects, hided });
    this.addChild(this.dialogue);
    this.dialogue.display();
  }

  /** Words and pictures of units side by side; an upright phone is too narrow for many. */
  private createRows(parts: Exclude<TutorialStep['text'], string | undefined>): Node[] {
    const font = mirvane.wideMode.resizeFont(styles.FONTS.FORCE_MESSAGE_TEXT);
    const height = PICTURE.lines * generateOnlyText('12345', font).height;
    const nodes = parts.map((part) => {
      if (typeof part === 'string') return generateOnlyText(part, font);
      const picture = makeUnitImage(part, { still: true });
      fitToBox(picture, { height, maxScale: PICTURE.scale });
      return picture;
    });
    const words = parts.map((part) => (typeof part === 'string' ? Messages.get(part) : '')).join(' ');
    const { margin } = styles.MergeTutorialView;
    const end = mirvane.wideMode.mode === WideMode.VERTICAL ? NARROW_ROW : nodes.length;
    return [nodes.slice(0, end), nodes.slice(end)]
      .filter((row) => row.length > 0)
      .map((row) => Layout.create(inReadingOrder(row, words), { direction: HORIZONTAL, margin, y: 0 }));
  }
}

/** The cell between the two ends of a drag, so that both are seen. */
function middleOf(cells: readonly Point[]): Point {
  const ends = cells.slice(0, 2);
  const mean = (values: readonly number[]) =>
    Math.round(values.reduce((sum, each) => sum + each) / ends.length);
  return { x: mean(ends.map(({ x }) => x)), y: mean(ends.map(({ y }) => y)) };
}
