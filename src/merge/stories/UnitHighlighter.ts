/*
 * Hides a unit's own view on the board and rebuilds the unit from ground tiles, a light and a
 * picture as children of one node. The node first joins the board's animations, so the children
 * are placed in board coordinates, and a caller may move it to another parent afterwards. When the
 * scene size changes, it takes position and scale from the board again, which keeps copy and board
 * aligned. Ending the highlight means removing the node; the cleaner set up while hiding then
 * shows the board's view again.
 */
import { json, url } from '../../boot/resources/links.ts';
import { Node } from '../../engine/Node.ts';
import { Highlight } from '../../map2d/Highlight.ts';
import { LAYER_GROUND } from '../../map2d/layers.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { boardViews, type UnitHighlighter as Light } from '../../map2d/view/boardViews.ts';
import { makeSpine } from '../../map2d/view/effects.ts';
import type { Map2dView } from '../../map2d/view/Map2dView.ts';
import { getUnitStyles, makeUnitImage } from '../../map2d/view/unitPictures.ts';
import * as ViewReader from '../../map2d/view/ViewReader.ts';
import { mirvane } from '../../mirvane.ts';

/** Neighbouring tiles show no seam. */
const GROUND_SCALE = 0.97;

/** Draws a unit once more with the ground under it, so that it can stand above the shade of a window. */
export class UnitHighlighter extends Node implements Light {
  private readonly board: Map2dView;

  constructor(
    private readonly unit: Unit,
    private readonly options: { spotlight?: boolean } = {},
  ) {
    super();
    // The map must already have a view here, since the result is used without a check for null.
    this.board = unit.game.map.getView()!;
  }

  override build(): void {
    const { unit, board } = this;
    board.animations.addChild(this);
    this.hideUnit();
    for (const offset of unit.getShape()) this.addGround(offset);
    this.addLight();
    const place = board.getSourceCenterPosition(unit);
    const picture = makeUnitImage(unit);
    const { anchorX, anchorY } = getUnitStyles(unit);
    picture.setAnchorPoint(anchorX, anchorY);
    this.addChild(picture, 2).setPosition(place);
    if (this.options.spotlight) this.addSpotlight(place);
    // The scene places its board only after it has told of the new size.
    const follow = this.createListener(() => this.scheduleOnce(() => this.followBoard(), 0));
    mirvane.eventBus.on('changeSceneSize', follow, this);
  }

  /** It comes back however this one ends. */
  private hideUnit(): void {
    const { unit } = this;
    const view = unit.onGetView();
    if (!view) return;
    // Stopping the actions and resetting the scale keeps the view from coming back at a size some
    // half-finished animation had left it with.
    view.stopAllActions();
    view.setScale(1);
    view.visible = false;
    this.addCleaner(() => {
      view.visible = true;
      // The board may have gone with its scene.
      if (view.parent && unit.game.map.getView()) view.showPrizeView();
    });
  }

  private addGround(offset: { x: number; y: number }): void {
    const { board, unit } = this;
    const { map2d } = board;
    const { x, y } = { x: unit.x! + offset.x, y: unit.y! + offset.y };
    map2d.setPointer(unit.x!, unit.y!);
    for (const tile of ViewReader.parse(map2d.getValue(LAYER_GROUND, unit.x!, unit.y!), map2d)) {
      tile.setScale(GROUND_SCALE);
      this.addChild(tile, 0).setPosition(board.alignInIsometricGrid(x, y));
    }
  }

  private addLight(): void {
    const { unit } = this;
    const { map } = unit.game;
    if (map.isWaterUnit(unit.x!, unit.y!)) return;
    const light = new Highlight(unit.x!, unit.y!, { unit });
    const view = boardViews.highlight(light);
    if (!view) return;
    this.addChild(view);
    // Between the ground at 0 and the picture at 2.
    view.zOrder = 1;
    light.onMove(unit.x!, unit.y!, true);
  }

  private addSpotlight(place: { x: number; y: number }): void {
    const spotlight = makeSpine(json('dialogues', 'unit_highlighter_json'));
    if (!spotlight) return;
    // A unit of several cells plays "open2x2" and then stays in "idle2x2"; a small one uses "open"
    // and "idle".
    const size = this.unit.isMultiCell() ? '2x2' : '';
    this.addChild(spotlight, 1).setPosition(place);
    spotlight.setAnimationAndIdleAfter(`open${size}`, `idle${size}`);
    mirvane.audio.playSound(url('dialogues', 'unit_highlight_effect'));
  }

  private followBoard(): void {
    // The call is put off by scheduleOnce, so the node may have lost its parent by then.
    if (!this.parent) return;
    const { parent, board } = this;
    this.setPosition(parent.convertToNodeSpace(board.convertToWorldSpace()));
    // With the board at 0.5 on screen and the parent at 2, the node gets 0.25, and 0.25 times 2 is
    // the board's 0.5 again.
    this.setScale(Node.GetHierarchyScale(board).x / Node.GetHierarchyScale(parent).x);
  }

  unhighlight(): void {
    this.removeFromParent();
  }
}
