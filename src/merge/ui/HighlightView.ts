/*
 * Draws the light on the cell under a unit and keeps it in step with a highlight model. build()
 * sizes the node, adds a looping animation and then puts its own functions into the model's
 * onMove, onRemove, show, hide and up, so from there on the model drives the view. The terrain of
 * the cell picks the animation, while the error flags pick the tint.
 */
import { styles } from '../../boot/base/styles.ts';
import { json } from '../../boot/resources/links.ts';
import { moveTo } from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import type { Spine } from '../../framework/ui/views/Spine.ts';
import type { Highlight } from '../../map2d/Highlight.ts';
import { makeSpine } from '../../map2d/view/effects.ts';
import { mirvane } from '../../mirvane.ts';

const MOVE_SECONDS = 0.05;
const SAND = 's';

/** The light under a unit: it tells whether the unit may stand there. */
export class HighlightView extends Node {
  private light: Spine | undefined;

  constructor(private readonly highlight: Highlight) {
    super();
  }

  override build(): void {
    const { highlight } = this;
    const { width, height } = styles.Map2dView.cell;
    this.setContentSize(width, height);
    const anchor = mirvane.skins.getSlot('highlightAnchor')!;
    this.setAnchorPoint(anchor.x, anchor.y);
    this.zOrder = -1;
    // The tint is set on this node but the picture is its child, so the colour has to cascade to
    // be seen.
    this.cascadeColor = true;
    if (highlight.isErrorLight) this.color = styles.COLORS.COLOR_RED;

    const shape = highlight.getShape();
    const isCustom = mirvane.gameModes?.customHighlight;
    this.light = makeSpine(isCustom ? json('ads_map2d', 'highlight') : json('merge', 'hint_json'));
    if (this.light) {
      this.light.setSkin(shape.length > 1 ? 'tile_light_2' : 'tile_light_1');
      this.light.setPosition(width / 2 + shiftOf(shape) * width, height / 2);
      this.light.setAnimation(0, this.getAnimation(highlight.x, highlight.y), true);
      this.addChild(this.light);
    }

    highlight.onMove = this.createListener((x: number, y: number, instant?: boolean) =>
      this.move(x, y, instant),
    );
    highlight.onRemove = () => this.removeFromParent();
    highlight.show = () => this.setShown(true);
    highlight.hide = () => this.setShown(false);
    highlight.up = () => this.up();
  }

  getAnimation(x: number, y: number): 'blue' | 'yellow' {
    const { error, isErrorLight } = this.highlight;
    const isSand = this.highlight.unit.game.map.getTerrainCode(x, y) === SAND;
    // Blue needs sand and neither of the two error flags; an error on sand still gives yellow.
    return isSand && !error && !isErrorLight ? 'blue' : 'yellow';
  }

  move(x: number, y: number, instant = false): void {
    const { error, isErrorLight, unit } = this.highlight;
    const board = unit.game.map.getView();
    if (!board) return;
    const animation = this.getAnimation(x, y);
    // Setting the same animation again would throw it back to its first frame at each step, so it
    // is changed only when the name differs.
    if (this.light?.getCurrentAnimationName() !== animation) this.light?.setAnimation(0, animation, true);
    // A move still under way would go on pulling the light towards the cell before this one.
    this.stopAllActions();
    const place = board.alignInIsometricGrid(x, y);
    if (instant) this.setPosition(place);
    else this.runAction(moveTo(MOVE_SECONDS, place.x, place.y));
    this.color = isErrorLight || error ? styles.COLORS.COLOR_RED : styles.COLORS.WHITE;
  }

  private setShown(value: boolean): void {
    this.visible = value;
  }

  /** Above the lights around it. */
  up(): void {
    this.zOrder = 1;
  }
}

/** How far, in cells, the light of a large shape lies to the right of the unit's own cell. */
function shiftOf(shape: readonly { x: number; y: number }[]): number {
  // Only the sign of the summed offsets counts: cells (0,0) and (1,0) sum to 1 and give 0.5, a
  // lone (0,0) gives 0, and a negative sum gives -0.5.
  return Math.sign(shape.reduce((sum, { x, y }) => sum + x + y, 0)) / 2;
}
