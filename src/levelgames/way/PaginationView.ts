/*
 * Draws the pages of a Pagination as a row of dots and, outside the editor, a bar behind them that
 * fills as the pages change. The dots are made once, from the total at construction; build() then
 * adds the bar and starts to listen for changePage. Each change moves the bar and flies a
 * completed dot onto the plain one, which is removed when the new one lands.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import {
  call,
  delay,
  easeOut,
  moveTo,
  parallel,
  scaleTo,
  sequence,
  show,
} from '../../engine/actions/index.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { ScaledProgressBar } from '../../framework/ui/ScaledProgressBar.ts';
import { makeHideable } from '../../framework/ui/views/HideHandler.ts';
import { mirvane } from '../../mirvane.ts';
import type { Pagination } from './Pagination.ts';

const JUMP = 0.1;

/** A dot for each page, over a bar that grows from one to the next. */
export class PaginationView extends Layout {
  readonly points: Sprite[];
  progressBar: ScaledProgressBar | undefined;

  constructor(private readonly pagination: Pagination) {
    const points = PaginationView.listPoints(pagination);
    const { margin, smallMargin } = styles.PaginationView;
    super(points, { direction: HORIZONTAL, margin: mirvane.config.editorMode ? smallMargin : margin });
    this.points = points;
  }

  /**
   * Static because the dots are needed for super(), before there is a this to call on. Page 0
   * starts as completed, since no changePage announces it.
   */
  private static listPoints(pagination: Pagination): Sprite[] {
    return Array.from(
      { length: pagination.getTotal() },
      (_, page) => new Sprite(frame('pagination', page === 0 ? 'point_completed' : 'point')),
    );
  }

  override build(): void {
    super.build();
    // Without a bar changePage() returns early, so in the editor the dots stay as they were built.
    if (!mirvane.config.editorMode) this.createProgressBar();
    this.pagination.on('changePage', (page) => this.changePage(page), this);
  }

  /** Leaves with the other controls, from the place that it has by then. */
  addTo(scene: Node, place: Point): this {
    scene.addChild(this, 1).setPosition(place);
    mirvane.meta.registerControl('pagination', makeHideable<Node>(this, VERTICAL));
    return this;
  }

  private createProgressBar(): void {
    const { widthOffset } = styles.PaginationView.progressBar;
    const bar = ScaledProgressBar.create({
      progress: frame('pagination', 'bar_pagination'),
      background: frame('pagination', 'bg_pagination'),
    });
    bar.setLength(this.width - widthOffset);
    this.addChild(bar, -1).setPosition(this.width / 2, this.height / 2);
    this.progressBar = bar;
  }

  private changePage(page: number): void {
    const { pagination, points, progressBar } = this;
    const old = points[page];
    if (!progressBar || !old) return;
    // Counts the steps between dots, not the dots: of 5 pages, page 2 gives 2 / 4 * 100 = 50, and
    // page 4 gives 100.
    progressBar.animatedChange((page / (pagination.getTotal() - 1)) * 100);
    const { x, y } = styles.PaginationView.targetOffset;
    const point = this.addChild(new Sprite(frame('pagination', 'point_completed')));
    point.setPosition(old.x + x, old.y + y);
    point.setScale(0.3);
    point.visible = false;
    // The new dot stays hidden for 0.4 seconds while the bar is on its way. The plain dot goes
    // only after the landing, so the place is not empty in between.
    point.runAction(
      sequence(
        delay(0.4),
        show(),
        parallel(scaleTo(JUMP, 1.2), moveTo(JUMP, old.x, old.y)),
        call(() => old.removeFromParent()),
        scaleTo(JUMP, 1).easing(easeOut(1)),
      ),
    );
  }
}
