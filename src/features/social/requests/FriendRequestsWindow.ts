/*
 * Stacks the waiting requests as cards, at most four in sight, and closes when the last has gone.
 * createViews makes all cards at once and hides those beyond the fourth. Each card reports to
 * onRemoved when it has shrunk away, which lets the next hidden one in and moves the others.
 * Requests that arrive meanwhile get no card until the views are made anew.
 */
import { styles } from '../../../boot/base/styles.ts';
import { backOut, moveTo, scaleTo } from '../../../engine/actions/index.ts';
import type { Point } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import { FriendRequestView } from './FriendRequestView.ts';

const MAX_SHOW_REQUESTS = 4;
const MOVE_TIME = 0.3;

/** What friends ask and have sent, a few at a time. */
export class FriendRequestsWindow extends Window {
  /** From the bottom up. */
  private requestsViews: FriendRequestView[] = [];
  /** They wait for a free place. */
  private pendingViews: FriendRequestView[] = [];
  /**
   * Fixed when the views are made, so the window keeps its height while cards go.
   */
  private places = 0;

  override listBundles(): readonly string[] {
    return ['request_center', 'social_buttons'];
  }

  protected override onWindowLoaded(): void {
    // createViews runs before the call itself, so places is already set when it is checked below.
    super.onWindowLoaded({
      name: 'friendrequestswindow',
      content: this.createViews(),
      noBackground: true,
      loginOrInvite: true,
    });
    // The last one was leaving when the device was turned.
    if (this.places === 0) this.scheduleOnce(() => !this.closed && this.close(), 0);
  }

  private createViews(): Node {
    const { width } = styles.FriendRequestView;
    const views = (mirvane.friendRequests?.notProcessed ?? []).map((request) =>
      FriendRequestView.create(request, (view: FriendRequestView) => this.onRemoved(view)),
    );
    // The oldest come first in the list and so stand at the bottom.
    this.requestsViews = views.slice(0, MAX_SHOW_REQUESTS);
    this.pendingViews = views.slice(MAX_SHOW_REQUESTS);
    this.places = this.requestsViews.length;
    const content = new Node();
    // There is no margin after the last card: three cards of 100 with a margin of 10 take 3 * 110
    // - 10 = 320. Without cards this would be negative, hence the 0.
    content.setContentSize(width, Math.max(0, this.places * this.step - styles.FriendRequestsWindow.margin));
    content.setAnchorPoint(0.5, 0.5);
    for (const [index, view] of this.requestsViews.entries())
      content.addChild(view).setPosition(this.getPlace(index));
    for (const view of this.pendingViews) {
      view.visible = false;
      content.addChild(view);
    }
    return content;
  }

  private get step(): number {
    return styles.FriendRequestView.height + styles.FriendRequestsWindow.margin;
  }

  /** Places become free from the bottom. */
  private getPlace(index: number): Point {
    const { width, height } = styles.FriendRequestView;
    // With four places and three cards left, one is free, and cards 0 to 2 stand on places 1 to 3.
    const free = this.places - this.requestsViews.length;
    return { x: width / 2, y: height / 2 + (free + index) * this.step };
  }

  /** Those below move up, and the next one comes in at the bottom. */
  private onRemoved(removed: FriendRequestView): void {
    const index = this.requestsViews.indexOf(removed);
    // A card that has already been taken out changes nothing.
    if (index < 0) return;
    const next = this.pendingViews.shift();
    // Must precede unshift, which would move the index on by one.
    this.requestsViews.splice(index, 1);
    if (next) this.requestsViews.unshift(next);
    // From the bottom A, B, C, D with E waiting: when B goes, the list is E, A, C, D. E pops up at
    // the bottom, A moves up one place, C and D are where they belong and do not move.
    for (const [place, view] of this.requestsViews.entries()) {
      const { x, y } = this.getPlace(place);
      if (view === next) this.popUp(next, x, y);
      else if (view.y !== y) view.runAction(moveTo(MOVE_TIME, x, y));
    }
    // A card may finish shrinking after the window was closed.
    if (this.requestsViews.length === 0 && !this.closed) this.close();
  }

  private popUp(view: FriendRequestView, x: number, y: number): void {
    // Place and scale are set before the card becomes visible, so it never shows at full size
    // first. backOut carries it a little beyond its size and back.
    view.setPosition(x, y);
    view.setScale(0);
    view.visible = true;
    view.runAction(scaleTo(MOVE_TIME, 1).easing(backOut));
  }
}
