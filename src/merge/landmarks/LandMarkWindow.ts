/*
 * Lets the player exchange the landmark in one place while the board stays visible beside the
 * window. A click passes through a throttle to selectLandmark, which has Landmarks build the new
 * unit and keeps that unit as the current one. The board is then asked to move to it and is given
 * this window, so that it can hand over a highlighter. The current unit, the items by stage and
 * the highlighter must change together, and an old highlighter is released before its unit is
 * replaced.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { frame } from '../../boot/resources/links.ts';
import { onClick } from '../../engine/listeners.ts';
import type { Node } from '../../engine/Node.ts';
import { throttle } from '../../engine/util/callbacks.ts';
import { GridLayout } from '../../framework/ui/GridLayout.ts';
import { getSceneSize } from '../../framework/ui/kit/scene.ts';
import { listClick } from '../../framework/ui/scroll/listClick.ts';
import { DIR_VERTICAL, ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { SpotlightWindow, UnitHighlighter } from '../../map2d/view/boardViews.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { UnitsLibrary } from '../library/UnitsLibrary.ts';
import { LandmarkItem } from './LandmarkItem.ts';
import type { Landmarks } from './Landmarks.ts';
import { getLandmarkStyles } from './styles.ts';

/** Milliseconds until the board has brought the landmark beside the window, and between two changes. */
const BOARD_MOVE = 1100;
const PAUSE = 300;
/** How much of the screen stays free for the landmark on the board. */
const FREE = 0.45;

/** The player chooses which landmark stands in a place, and sees it rise there. */
export class LandMarkWindow extends Window implements SpotlightWindow {
  /**
   * Not set in this class: the board receives the window in showOnBoard and may fill this in
   * later. Until then it is undefined, hence the optional calls.
   */
  highlighter?: UnitHighlighter;
  /**
   * Kept apart because landmark changes with each choice, and onClose compares the two.
   */
  private readonly initialStage: number;
  /**
   * The stage is enough as a key, since all items share the code 'landmark'.
   */
  private readonly items = new Map<number, LandmarkItem>();
  /**
   * Each change removes a unit and builds another, so quick clicks are held apart by PAUSE.
   */
  private readonly select = throttle(PAUSE, (stage: number) => this.selectLandmark(stage));

  constructor(
    private readonly landmarks: Landmarks,
    /** What stands there now. */
    private landmark: Unit,
  ) {
    super();
    this.initialStage = landmark.stage;
  }

  override listBundles(): readonly string[] {
    return ['landmarkwindow'];
  }

  override listLatePictures(): readonly UnitReference[] {
    return this.listChoice();
  }

  protected override onWindowLoaded(): void {
    const { width, height } = getSceneSize();
    const isUpright = mirvane.wideMode.mode === WideMode.VERTICAL;
    // The padding keeps 0.45 of the screen free, above the window when upright and to its right
    // otherwise: of a height of 1000, the upper 450. The delay gives the board time to bring the
    // landmark into that gap.
    super.onWindowLoaded({
      name: 'LandMarkWindow',
      title: 'LandMarkWindow.title',
      content: this.createContent(),
      contentPadding: isUpright ? { top: FREE * height } : { right: FREE * width },
      foreground: frame('windows', 'window_foreground_png'),
      displayDelay: BOARD_MOVE,
    });
    // Released before the board is asked again, because a new highlighter would overwrite the
    // reference and the old one could no longer be taken away from here.
    this.highlighter?.unhighlight();
    this.highlighter = undefined;
    this.showOnBoard();
  }

  /** The one that stands there, and those that could. */
  private listChoice(): UnitReference[] {
    // The standing landmark needs its own test, as canDeploy refuses whatever is already deployed.
    // For the same reason landmarks in other places drop out of the choice.
    return UnitsLibrary.ListByCode('landmark').filter(
      (landmark) => this.landmark.equals(landmark) || this.landmarks.canDeploy(landmark),
    );
  }

  private createContent(): Node {
    const { columns, margin, scroll: size, padding } = getLandmarkStyles();
    for (const landmark of this.listChoice()) {
      const item = LandmarkItem.create(landmark);
      onClick(item, () => this.select(landmark.stage), listClick);
      this.items.set(landmark.stage, item);
    }
    const selected = this.items.get(this.landmark.stage);
    selected?.setSelected(true);
    const grid = GridLayout.create([...this.items.values()], {
      columns,
      margin: { x: margin, y: margin },
      padding: { x: padding, y: padding },
    });
    const scroll = ScrollView.create(grid, { direction: DIR_VERTICAL, scrollBarEnabled: false });
    // The list is no higher than its grid: with a limit of 720, a grid of 500 gives 500, while one
    // of 900 gives 720 and scrolls. The size is set before scrolling, since the reachable range
    // depends on it.
    scroll.setContentSize(size.width, Math.min(size.height, grid.height));
    scroll.scrollToDefault();
    if (selected) scroll.scrollTo(selected, 0);
    return scroll;
  }

  private selectLandmark(stage: number): void {
    const { landmark, items, landmarks } = this;
    // Without this, a click on the standing landmark would tear it down and build it again.
    if (stage === landmark.stage) return;
    items.get(landmark.stage)?.setSelected(false);
    items.get(stage)?.setSelected(true);
    this.highlighter?.unhighlight();
    this.highlighter = undefined;
    // The position is passed explicitly, because construct would otherwise pick a place through
    // findLocation. The replaced landmark becomes deployable again by this, so its item stays a
    // valid choice and the list need not be rebuilt.
    this.landmark = landmarks.construct({ code: landmark.code, stage }, { x: landmark.x!, y: landmark.y! });
    this.showOnBoard();
  }

  private showOnBoard(): void {
    this.landmark.game.map.moveUnitToRightAndHighlight(this.landmark, this);
  }

  override onShow(): void {
    super.onShow();
    // A highlighter that arrived before the window was shown is moved into it without changing its
    // place or scale.
    this.highlighter?.replaceParentSamePlace(this, { keepScale: true });
  }

  override onClose(): void {
    const { landmark, initialStage } = this;
    // Only the outcome counts: going from stage 1 to 4 and back to 1 logs nothing.
    if (landmark.stage !== initialStage) logEvent(`${EVENTS.LANDMARKS.REPLACE}${landmark.stage}`);
    this.highlighter?.unhighlight();
  }
}
