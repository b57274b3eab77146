/*
 * Lays out a row of job icons over a unit and keeps at most one box of details above them. Icons
 * ask for the box when the pointer enters and release it when the pointer leaves. Release is
 * delayed, so the pointer can cross the gap to the box, which then cancels its own removal.
 * Showing, extending and hiding all work on the same details field, and a job is recognised by its
 * action object.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { call, delay, sequence } from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { HORIZONTAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite } from '../../framework/ui/kit/sprites.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitAction } from '../components/UnitInfo.ts';
import { ResourceDetails } from './ResourceDetails.ts';
import { ResourceIcon } from './ResourceIcon.ts';

/** Seconds in which the pointer gets from an icon to its details. */
const HIDE = 0.4;

/** The panel over a unit that offers a choice of jobs. */
export class ResourceView extends Node {
  private details: ResourceDetails | undefined;

  constructor(
    private readonly actions: readonly UnitAction[],
    readonly unit: Unit,
  ) {
    super();
  }

  override build(): void {
    const { width, margin, padding, pointer } = styles.ResourceView;
    const icons = this.actions.map((action) => ResourceIcon.create(action, this));
    const row = Layout.create(icons, { direction: HORIZONTAL, margin, padding, y: 0 });
    // A short row does not shrink the panel below its styled width; a longer one widens it.
    this.setContentSize(Math.max(width, row.width), row.height);
    this.setAnchorPoint(0.5, 0);
    const background = createScale9Sprite(frame('merge', 'background'));
    background.setContentSize(this.width, this.height);
    const middle = { x: this.width / 2, y: this.height / 2 };
    this.addChild(background).setPosition(middle);
    this.addChild(new Sprite(frame('merge', 'pointer2'))).setPositionRound(pointer);
    this.addChild(row, 1).setPosition(middle);
  }

  showDetails(icon: ResourceIcon): void {
    const { action } = icon;
    if (!ResourceDetails.IsAvailable(action)) return;
    // The box for this job is still there, perhaps waiting to be removed, so it is kept and not
    // built again.
    if (this.details?.action === action) {
      this.extendDetails();
      return;
    }
    // The box of another job goes at once, without the delay, so two never overlap.
    this.details?.removeFromParent();
    this.details = ResourceDetails.create(action, this);
    // The icon sits inside the row, so its middle is converted through world coordinates to put
    // the box right above it.
    const { x } = this.convertToNodeSpace(icon.convertToWorldSpace({ x: icon.width / 2, y: 0 }));
    this.addChild(this.details, 2).setPosition(x, this.height + styles.ResourceView.details.topOffset);
  }

  extendDetails(): void {
    this.details?.stopAllActions();
  }

  /** Another job may be explained by now. */
  hideDetails({ action }: { action: UnitAction }): void {
    const { details } = this;
    // The pointer may have moved on to another icon, and a late call from the first must not close
    // the second one's box.
    if (details?.action !== action) return;
    // Drops a removal already under way, so hiding twice starts the 0.4 seconds anew and does not
    // queue two.
    details.stopAllActions();
    const remove = () => {
      details.removeFromParent();
      // Cleared only if the field still holds this box, so that a newer one is not forgotten.
      if (this.details === details) this.details = undefined;
    };
    details.runAction(sequence(delay(HIDE), call(remove)));
  }
}
