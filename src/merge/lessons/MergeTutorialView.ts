import { getRunningScene } from '../../boot/base/runningScene.ts';
import { styles } from '../../boot/base/styles.ts';
import { type Point, type Rect, rectContains, rectUnion } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { inReadingOrder } from '../../engine/text/direction.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { MinimalDialogue } from '../../framework/ui/dialogues/MinimalDialogue.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../framework/ui/kit/constants.ts';
import { getSafeArea } from '../../framework/ui/kit/scene.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { CELL_HEIGHT, CELL_WIDTH } from '../../map2d/iso.ts';
import { LAYER_UNITS } from '../../map2d/layers.ts';
import type { Map2dView } from '../../map2d/view/Map2dView.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { AdviceMove } from '../advice/AdviceMove.ts';
import type { MergeAdviceView } from '../advice/MergeAdviceView.ts';
import { EDGE, type Framing, findOverview, moveBoard } from '../advice/overview.ts';
import type { MergeTutorial } from './MergeTutorial.ts';
import type { TutorialStep } from './MergeTutorials.ts';

const ZORDER = 12;
/** Near enough to the middle for a bubble to have room on some side. */
const VISIBLE_BOX = { left: 0.3, right: 0.4, top: 0.15, bottom: 0.1 };
const PICTURE = { scale: 1.5, lines: 2 };
/** Seconds without a touch after which a lesson comes back that was swiped away. */
const PATIENCE = 3;
/** Seconds that a bubble waits at most for the button of which it speaks, and from one look to the next. */
const WAIT = { most: 1.5, moment: 0.1 };

/** How things move on screen: their places times the scale, and so much farther. */
interface Shift extends Point {
  scale: number;
}

const STILL: Shift = { x: 0, y: 0, scale: 1 };

/** Says beside the units of a lesson what to do with them, and brings them into view. */
export class MergeTutorialView extends Node {
  private dialogue: MinimalDialogue | undefined;
  private shown: { step: TutorialStep; move: AdviceMove | undefined } | undefined;
  /** There while a panel is open on the board, which tells enough: brings it back into sight. */
  private bringInfoBack: (() => void) | undefined;
  /** Seconds since the board was touched or moved. */
  private quietTime = 0;
  /** Where the board comes to rest, and how it looked there when a lesson came back. */
  private goal: Framing = { x: 0, y: 0, zoom: 1 };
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
    eventBus.on('openInfoView', (bringBack) => this.onInfo(bringBack), this);
    eventBus.on('closeInfoView', () => this.onInfo(), this);
    this.scheduleUpdate();
  }

  private onInfo(bringBack?: () => void): void {
    this.bringInfoBack = bringBack;
    if (bringBack) this.dialogue?.hide();
    else this.dialogue?.showUp();
  }

  private showTutorialStep(step: TutorialStep, move: AdviceMove | undefined, isLost = false): void {
    const shown = { step, move };
    this.shown = shown;
    this.quietTime = 0;
    const speak = (waited: number) => {
      if (this.shown !== shown) return;
      if (waited < WAIT.most && this.isEarly(step, move))
        this.scheduleOnce(() => speak(waited + WAIT.moment), WAIT.moment);
      else this.speak(step, move, isLost);
    };
    speak(0);
  }

  /** The button is still to come, or others move the board. */
  private isEarly({ noScroll }: TutorialStep, move: AdviceMove | undefined): boolean {
    const isMoved = noScroll && this.board.scroll?.scrollActionRunning;
    return isMoved || (move?.fogView !== undefined && !this.adviceView.findTarget(move));
  }

  private speak(step: TutorialStep, move: AdviceMove | undefined, isLost: boolean): void {
    const cells = step.noScroll && !isLost ? [] : (move?.cells ?? []);
    this.createDialogue(step, this.listRects(step, move, this.lead(cells.slice(0, 2), isLost)));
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

  private showAgain(step: TutorialStep, move: AdviceMove | undefined, isLost = false): void {
    this.dialogue?.remove(undefined, true);
    this.dialogue = undefined;
    this.showTutorialStep(step, move, isLost);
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
    if (this.bringInfoBack) this.bringInfoBack();
    else this.bringBack(shown.step);
  }

  private bringBack(step: TutorialStep): void {
    const move = this.tutorial.findMove();
    // What has no room there now has none a moment later.
    if (!move?.cells || this.describe(this.getPlace(), move) === this.rest) return;
    const isLost = !move.cells.every((cell) => this.isInSight(cell));
    if (!isLost && !this.dialogue?.isCovering(this.listRects(step, move))) return;
    this.goal = this.getPlace();
    this.showAgain(step, move, isLost);
    this.rest = this.describe(this.goal, move);
  }

  private getPlace(): Framing {
    const scroll = this.board.scroll!;
    return { ...scroll.getContainerPosition(), zoom: scroll.zoom };
  }

  private describe({ x, y, zoom }: Framing, { cells }: AdviceMove): string {
    return JSON.stringify([Math.round(x), Math.round(y), zoom, cells]);
  }

  private isInSight(cell: Point, { x: dx, y: dy, scale }: Shift = STILL): boolean {
    const { board } = this;
    const now = board.animations.convertToWorldSpace(board.getUnitCenterPos(cell.x, cell.y));
    const place = { x: now.x * scale + dx, y: now.y * scale + dy };
    const { x, y, width, height } = getSafeArea();
    const [left, bottom] = [x + width * EDGE.x, y + height * EDGE.y];
    return rectContains(
      { x: left, y: bottom, width: width * (1 - 2 * EDGE.x), height: height * (1 - 2 * EDGE.y) },
      place,
    );
  }

  // ---- its place

  /** Brings both ends of a move into view. Answers how all will have moved on screen when the board has come to rest. */
  private lead(ends: readonly Point[], isLost: boolean): Shift {
    const { board } = this;
    const { scroll } = board;
    const [cell] = ends;
    const view = cell && (board.getCell(LAYER_UNITS, cell.x, cell.y) ?? board.getCellAny(cell.x, cell.y));
    if (!scroll || !view) return STILL;
    const start = this.getPlace();
    const { x, y } = scroll.calcNodeDelta(view, { visibleBox: VISIBLE_BOX });
    const near = { x: start.x + x, y: start.y + y, zoom: start.zoom };
    const shift = this.calcShift(near);
    const isEnough = !isLost && (ends.length < 2 || ends.every((end) => this.isInSight(end, shift)));
    this.goal = isEnough ? near : findOverview(board, ends);
    moveBoard(scroll, this.goal);
    return this.calcShift(this.goal);
  }

  private calcShift({ x, y, zoom }: Framing): Shift {
    const scroll = this.board.scroll!;
    const start = this.getPlace();
    const scale = zoom / start.zoom;
    const middle = scroll.convertToWorldSpace({ x: scroll.width / 2, y: scroll.height / 2 });
    const size = zoom * Node.GetHierarchyScale(scroll).x;
    return {
      x: middle.x * (1 - scale) + (start.x - x) * size,
      y: middle.y * (1 - scale) + (start.y - y) * size,
      scale,
    };
  }

  /**
   * What the bubble must not cover: the units with all that hangs above them, the arrow, a finger that taps, and the
   * toolbar.
   */
  private listRects(step: TutorialStep, move: AdviceMove | undefined, shift = STILL): Rect[] {
    const { map2d } = this.board;
    const asked = step.allMoves ? this.tutorial.listAsked() : [];
    const cells = [...(move?.cells ?? []), ...(move?.mergeCluster ?? []), ...asked];
    const units = cells.flatMap(({ x, y }) => {
      const unit = map2d.getUnit(x, y);
      const view = unit?.onGetView();
      if (!view) return unit || move?.fogView ? [] : [this.getGroundRect({ x, y })];
      const signs = view.listAdditionalViews().flatMap((holder) => holder.children);
      return [view, ...signs].map((node) => node.getRestingBox()).reduce(rectUnion);
    });
    const button = move?.fogView && this.adviceView.findTarget(move);
    const signs = [this.adviceView.arrow, button].flatMap((node) => node?.getRestingBox() ?? []);
    const hand = this.adviceView.getHand();
    const rects = [...units, ...signs, ...(hand ? [hand] : [])];
    const shifted = rects.map(({ x, y, width, height }) => ({
      ...{ x: x * shift.scale + shift.x, y: y * shift.scale + shift.y },
      ...{ width: width * shift.scale, height: height * shift.scale },
    }));
    const toolbar = [step.controls].flat().includes('toolbar') && getRunningScene()?.downToolBar;
    // It may still be sliding in.
    return toolbar
      ? [...shifted, { ...getSafeArea(), height: toolbar.height * Node.GetHierarchyScale(toolbar).y }]
      : shifted;
  }

  /** Of a free cell, where something is to be put. */
  private getGroundRect(cell: Point): Rect {
    const { animations } = this.board;
    const { x, y } = this.board.getUnitCenterPos(cell.x, cell.y);
    const corner = animations.convertToWorldSpace({ x: x - CELL_WIDTH / 2, y: y - CELL_HEIGHT / 2 });
    const scale = Node.GetHierarchyScale(animations);
    return { ...corner, width: CELL_WIDTH * scale.x, height: CELL_HEIGHT * scale.y };
  }

  private createDialogue({ text, person, saidByUnit }: TutorialStep, rects: readonly Rect[]): void {
    if (!text) return;
    const items = typeof text === 'string' ? [text] : this.createRows(text);
    const hided = this.bringInfoBack !== undefined || mirvane.windows.isActive();
    this.dialogue = MinimalDialogue.create({ items, person, noPerson: saidByUnit, rects, hided });
    this.addChild(this.dialogue);
    this.dialogue.display();
  }

  /** Words and pictures of units side by side; on an upright phone in two rows, each of which ends with a picture. */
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
    const end = mirvane.wideMode.mode === WideMode.VERTICAL ? 2 * Math.ceil(nodes.length / 4) : nodes.length;
    return [nodes.slice(0, end), nodes.slice(end)]
      .filter((row) => row.length > 0)
      .map((row) => Layout.create(inReadingOrder(row, words), { direction: HORIZONTAL, margin, y: 0 }));
  }
}
