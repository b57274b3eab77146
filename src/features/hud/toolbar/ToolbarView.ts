/*
 * Lays out the visible toolbar buttons around the middle of a plate and keeps plate, decorations
 * and scale in step with them. build makes a hidden view for every item and arranges silently;
 * show then puts the bar into a scene and registers it as a control. Later changes come through
 * toolbar.onUpdateItems into arrange, which compares the new buttons with those shown before.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { call, delay, sequence } from '../../../engine/actions/index.ts';
import type { Point } from '../../../engine/geometry.ts';
import type { NineSlice } from '../../../engine/NineSlice.ts';
import { Node } from '../../../engine/Node.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { getSceneOffsetY } from '../../../framework/ui/kit/scene.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { type Hideable, makeHideable } from '../../../framework/ui/views/HideHandler.ts';
import { mirvane } from '../../../mirvane.ts';
import { addSceneDecors } from '../SceneDecors.ts';
import { ToolbarItemView } from './ToolbarItemView.ts';

/**
 * Toolbar.showAnyForce and ToolbarItemView write the same name in strings of their own, so all
 * three have to match.
 */
const CONTROL = 'toolbar';

/** The buttons along the bottom, on a plate that is as wide as they need. */
export class ToolbarView extends Node {
  hidePosition!: Point;
  private bg!: NineSlice;
  private views: readonly ToolbarItemView[] = [];
  private shown: readonly ToolbarItemView[] = [];
  private decors: readonly Node[] = [];
  private hideable: Hideable | undefined;

  override build(): void {
    const { toolbar } = mirvane;
    const { height, bg } = styles.ToolbarView;
    this.renderGroup = true;
    this.setContentSize(0, height);
    this.bg = this.addChild(createScale9Sprite(frame('toolbar', 'toolbar_bg_png'), Scale9Rect.TwoPixelX));
    this.bg.setPosition(0, height / 2 + bg.y);
    // Marks are refreshed before the views are made, because each view reads its item's mark in
    // build. The update callback is set only later, so the first arrange is called by hand.
    toolbar.resetItemsState();
    toolbar.updateItems();
    this.views = toolbar.items.map((item) => this.addChild(ToolbarItemView.create(item)));
    for (const view of this.views) view.visible = false;
    toolbar.onUpdateItems = this.createListener(() => this.arrange());
    toolbar.onForceItem = this.createListener(() => mirvane.meta.showControlsWhileFocused(CONTROL, true));
    this.arrange(true);
  }

  /** Takes its place in a scene. */
  show(scene: Node): this {
    const { meta } = mirvane;
    const y = -getSceneOffsetY();
    this.hidePosition = { x: scene.width / 2, y: y - 2 * this.height };
    scene.addChild(this, 1).setPosition(scene.width / 2, y);
    const hideable = makeHideable<Node>(this, VERTICAL);
    this.hideable = hideable;
    meta.registerControl(CONTROL, hideable);
    this.addCleaner(() => meta.removeControl(CONTROL));
    // Only now is there a parent whose width can limit the scale.
    this.fitPlate();
    return this;
  }

  private arrange(silent = false): void {
    const before = this.shown;
    this.shown = this.views.filter(({ item }) => mirvane.toolbar.visible.includes(item));
    for (const view of before) if (!this.shown.includes(view)) view.disappear(silent);
    const { items, margin } = styles.ToolbarView;
    const y = this.height / 2 + items.y;
    // Three buttons of 140 with margin 30 are 480 long: x starts at -240, and the middles fall at
    // -170, 0 and 170.
    let x = -this.calcLength() / 2;
    for (const view of this.shown) {
      view.moveTo({ x: x + view.width / 2, y }, silent);
      x += view.width + margin;
    }
    // A delayed fitPlate from an earlier call is dropped; this call decides anew when the plate
    // changes.
    this.bg.stopAllActions();
    // A plate makes room before the buttons come, and shrinks after they have gone.
    if (silent || this.shown.length > before.length) this.fitPlate();
    else
      this.bg.runAction(
        sequence(
          delay(ToolbarItemView.MOVING),
          call(() => this.fitPlate()),
        ),
      );
    // Past this point, buttons have come to an empty bar that is on screen, so the whole bar is
    // brought in.
    if (silent || before.length > 0 || !this.hideable?.isShown()) return;
    this.hideable.hideAnimation(true);
    this.hideable.showAnimation();
  }

  private calcLength(): number {
    const { margin } = styles.ToolbarView;
    // Starting at -margin takes back the margin that follows the last button. An empty bar gives
    // -30, which fitPlate turns into a width of 30, so its division has no zero below the line.
    return this.shown.reduce((length, { width }) => length + width + margin, -margin);
  }

  /** The whole bar shrinks where its plate is wider than the scene. */
  private fitPlate(): void {
    const { bg, parent } = this;
    const width = this.calcLength() + 2 * styles.ToolbarView.margin;
    bg.visible = this.shown.length > 0;
    bg.setContentSize(width, bg.height);
    this.setScale(parent ? Math.min(1, parent.width / width) : 1);
    for (const decor of this.decors) decor.removeFromParent();
    this.decors = addSceneDecors(bg, mirvane.skins.getSlot('toolbarDecors'));
  }
}
