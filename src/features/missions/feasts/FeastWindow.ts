/*
 * Carries a feast window from opening to closing, whatever its content looks like. A subclass
 * calls showAround() once its content is loaded and places the timer or the finish button itself.
 * When the timer runs out, the window orders a new one from the mission's record and closes;
 * isReplaced tells onClose() to leave the counters in sight for the successor.
 */
import { styles } from '../../../boot/base/styles.ts';
import { textKey } from '../../../boot/resources/names.ts';
import type { Opener } from '../../../framework/core/Metha.ts';
import { AVATARS_BUNDLE } from '../../../framework/ui/avatars.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../../framework/ui/views/CountDownView.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Mission } from '../Mission.ts';
import { PackOfferComponent } from '../offers/PackOfferComponent.ts';
import { findFeastGuide } from './feastGuides.ts';

/** What the windows of all feasts have: the time left, the way to the prize, and what is sold beside them. */
export abstract class FeastWindow extends Window {
  private offer: PackOfferComponent | undefined;
  /** The next window needs the same counters. */
  private isReplaced = false;
  /** Counters that stay in sight. */
  protected abstract readonly controls: readonly string[];

  constructor(protected readonly mission: Mission) {
    super();
  }

  /** Its players have faces. */
  override listLatePictures(): readonly string[] {
    return [AVATARS_BUNDLE];
  }

  override listNext(): readonly Opener[] {
    // Brings three cases to one list: no guide gives [], a single opener gives a list of one, and
    // a list stays as it is.
    return [findFeastGuide(this.mission.name) ?? []].flat();
  }

  protected createTimer(): CountDownView {
    const onFinish = this.createListener(() => this.showEnd());
    const countDown = new CountDown(this.mission.getTimeLeft(), { onFinish });
    return CountDownView.create(countDown, { font: styles.FONTS.FEAST_MISSION_TIMER_TEXT });
  }

  /** The same window once more, as it is after the end. */
  private showEnd(): void {
    const { mission } = this;
    // The timer may run out when the player has closed the window already; then no second one may
    // open.
    if (this.closed) return;
    const { name, view } = mission.record;
    if (view) mirvane.meta.openAnytime(name, () => view(mission));
    // Has to be set before close(), since onClose() reads it. Without a view in the record nothing
    // follows, and the counters are hidden as usual.
    this.isReplaced = view !== undefined;
    mission.wasEndSeen = true;
    this.close();
  }

  protected createFinishButton(): Button {
    return Button.create({
      ...styles.FeastMissionWindow.button,
      type: styles.UI.Button.Images.button_blue,
      text: this.mission.getPrize() ? 'ClaimPrize.Button.text' : textKey('Close'),
      // The button only closes, even when it speaks of claiming a prize; the prize is not given
      // here.
      onClicked: () => this.close(),
    });
  }

  protected showAround(bundle: string): void {
    const { mission } = this;
    mirvane.meta.showControlsWhileFocused(this.controls);
    // Nothing is sold beside a feast that has ended, so the window that follows the end has no
    // offer.
    const offer = mission.isRunning() && mirvane.offerManager.findOffer({ mission: mission.type });
    if (!offer) return;
    this.offer = this.addChild(PackOfferComponent.create(offer, bundle, this), 2);
    this.offer.show();
  }

  protected override onChangeSceneSize(): void {
    super.onChangeSceneSize();
    // There is no offer before showAround() has run, nor when none was found.
    this.offer?.updatePosition();
  }

  /** The player has seen his place. */
  override onClose(): void {
    const { mission } = this;
    if (!this.isReplaced) mirvane.meta.hideControlsWhileFocused(this.controls);
    // The competition may be gone by now; the icon is updated all the same.
    mission.runningCompetition?.updateShownPlace();
    mission.updateMissionIcon();
  }
}
