/*
 * Stages the life of a special offer on the board: a plane passes, a parcel falls and bursts, and
 * the prize appears with a timer and button. The hooks are bound to this node rather than to the
 * unit's view, which is why the methods reach the unit through `parentUnitView`. The arrival runs
 * as one sequence on this node, so destruction can stop the steps still to come. The plane carries
 * its own action and flies on regardless. Buying instead acts on the unit's view and on the view
 * of the prize.
 */
import { styles } from '../../../boot/base/styles.ts';
import { late } from '../../../boot/resources/lateScripts.ts';
import { frame, json, url } from '../../../boot/resources/links.ts';
import {
  call,
  delay,
  moveBy,
  removeSelf,
  repeatForever,
  scaleTo,
  sequence,
  show,
} from '../../../engine/actions/index.ts';
import { rectOverlaps } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../../framework/ui/views/CountDownView.ts';
import type { Spine } from '../../../framework/ui/views/Spine.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import { makeSpine, playEffect } from '../../../map2d/view/effects.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { getUnitStyles, makeUnitImage } from '../../../map2d/view/unitPictures.ts';
import { mirvane } from '../../../mirvane.ts';
import type { SpecialOffer } from '../../components/SpecialOffer.ts';

const parcel = late(() => import('../SpecialOfferWindow.ts'));

const BUNDLE = 'specialoffer';
/** Seconds. */
const FLIGHT_STEP = 0.5;
const UNPACKING = 1.2;
const TIMER_DELAY = 0.2;
const SQUASH = 0.15;
const BUYING_DELAY = 0.7;
const BUYING = 0.2;

const bind = bindHooks<SpecialOffer, SpecialOfferView>({
  onAppearance: (view) => view.planeAppearance(),
  onDestruction: (view) => view.playDestruction(),
  onBuying: (view, prize) => view.playBuying(prize),
  openWindow: ({ specialOffer }) =>
    parcel(({ SpecialOfferWindow }) => new SpecialOfferWindow(specialOffer).open()),
});

/** A plane drops the offer; a clock and a button under it tell how long it stays, and what it costs. */
export class SpecialOfferView extends Node {
  /** The parcel on its way down. */
  private gift: Spine | undefined;

  constructor(
    readonly specialOffer: SpecialOffer,
    private readonly parentUnitView: UnitView,
  ) {
    super();
  }

  override build(): void {
    bind(this.specialOffer, this);
  }

  private createPrize(): void {
    const { parentUnitView: parent, specialOffer } = this;
    // The picture takes the anchor of the prize's own unit styles, so it stands as that unit
    // would. It is placed at depth -1, behind what the parcel's view holds, and squashes once for
    // 0.3 seconds.
    const picture = makeUnitImage(specialOffer.prize);
    const { anchorX, anchorY } = getUnitStyles(specialOffer.prize);
    picture.setAnchorPoint(anchorX, anchorY);
    parent.addChild(picture, -1);
    picture.setPositionRound(styles.SpecialOfferView.prize);
    picture.runAction(sequence(scaleTo(SQUASH, 1, 0.8), scaleTo(SQUASH, 1, 1)));
  }

  private createTimer(): CountDownView {
    const { specialOffer, parentUnitView: parent } = this;
    // The style entry mixes the place of the timer, the size of its background and the place of
    // its button, so it is taken apart here and only the rest serves as position.
    const { button: place, width, height, ...position } = styles.SpecialOfferView.timer;
    const timer = CountDownView.create(new CountDown(specialOffer.getTimeLeft()), {
      font: styles.FONTS.COMPONENT_TIMER_TEXT,
      background: { frame: frame(BUNDLE, 'timer_bg_png'), width, height },
      icon: { json: json('merge', 'timer_icon_json') },
    });
    timer.setPositionRound(position, { x: 0, y: 0, ...parent.getContentSize() });
    // At stage 0 the label invites to watch; higher stages show the buying text. The button is a
    // child of the timer, so removing the view named `timer` takes both away.
    const button = Button.create({
      type: styles.UI.Button.Images.field_button_blue,
      text: parent.unit.stage === 0 ? '##Watch' : 'SpecialOfferView.buy',
      width: place.width,
      height: place.height,
      onClicked: () => void specialOffer.handleClick(),
    });
    timer.addChild(button).setPositionRound(place);
    return timer;
  }

  /** Nothing of the offer is there before the parcel has burst open. */
  planeAppearance(): void {
    const { parentUnitView: view } = this;
    const cell = view.parent;
    if (!cell) return;
    mirvane.audio.playSound(url(BUNDLE, 'specialoffer_effect'));
    // The unit is hidden until `unpack`. For that time the falling gift is put into the cell
    // instead, as a child of a hidden view would not be seen.
    view.visible = false;
    // With a plane that needs 3 seconds, the gift drops at 3, the unit appears at 4.2 and the
    // timer at 4.4. Without a plane the wait is 0 and the gift drops straight away.
    const wait = this.sendPlane();
    const drop = () => {
      mirvane.audio.playSound(url('merge', 'special_offer_box'));
      const gift = makeSpine(json(BUNDLE, 'specialoffer_json'));
      if (!gift) return;
      if (view.unit.stage > 0) gift.setSkin('gold');
      gift.setPosition(view.calculatePositionRound(styles.SpecialOfferView.drop)!);
      this.gift = cell.addChild(gift);
      gift.setCompleteListenerRemove();
      gift.setAnimation(0, 'gift');
    };
    const unpack = () => {
      view.visible = true;
      this.createPrize();
      // This local `parcel` is the unit's own spine and hides the window loader of the same name
      // above.
      const parcel = view.getAnimation();
      if (parcel?.hasAnimation('animation1')) parcel.setAnimationAndIdleAfter('animation1', 'animation');
    };
    const offer = () => void view.insertAdditionalView('timer', this.createTimer());
    this.runAction(
      sequence(delay(wait), call(drop), delay(UNPACKING), call(unpack), delay(TIMER_DELAY), call(offer)),
    );
  }

  /** Answers after how many seconds the plane is over the place. */
  private sendPlane(): number {
    const { parentUnitView: view } = this;
    const board = view.unit.game.map.getView();
    // The plane's picture is in the bundle, so until that has loaded the offer arrives without a
    // plane.
    if (!board || !mirvane.bundleLoader.isLoaded(BUNDLE)) return 0;
    const { speed, ...place } = styles.SpecialOfferView.plane;
    const plane = view.addChild(new Sprite(frame(BUNDLE, 'specialoffer_plane')));
    plane.setPositionRound(place);
    // It is placed relative to the unit first and then moved to the board's animation layer, so
    // that hiding the unit does not hide the plane.
    plane.replaceParentSamePlace(board.animations);
    const isSeen = () => rectOverlaps(plane.getBoundingBox(), board.visibleRect);
    let steps = 0;
    // Steps the plane backwards from the drop place until it is out of sight, counting the steps.
    // Six steps back mean a flight of 6 × 0.5 = 3 seconds. The speed must not be zero, or a plane
    // in sight would never leave the loop.
    for (; isSeen(); steps++) plane.setPosition(plane.x - speed.x, plane.y - speed.y);
    const seconds = steps * FLIGHT_STEP;
    // Runs after each step of the flight. The plane starts out of sight, so being unseen is not
    // enough to remove it: the counter must first fall below zero, which happens one step past the
    // drop place.
    const leave = () => {
      steps--;
      if (steps < 0 && !isSeen()) plane.removeFromParent();
    };
    plane.runAction(repeatForever(sequence(moveBy(FLIGHT_STEP, speed.x, speed.y), call(leave))));
    return seconds;
  }

  playDestruction(): void {
    // Stops whatever part of the arrival is still pending, so no gift, prize or timer turns up
    // after the offer has gone.
    this.stopAllActions();
    this.gift?.removeFromParent();
    mirvane.audio.playSound(url(BUNDLE, 'specialoffer_destruction_effect'));
    this.parentUnitView.removeAdditionalView('timer');
  }

  /** The parcel gives way to what was in it. */
  playBuying(prize: Unit | undefined): void {
    const { parentUnitView: view } = this;
    const cell = view.parent;
    // Anything still running on the unit's view could disturb the shrinking, so it is stopped
    // first.
    view.stopAllActions();
    view.runAction(
      sequence(
        delay(BUYING_DELAY),
        call(() => {
          mirvane.audio.playSound(url(BUNDLE, 'specialoffer_buying_effect'));
          if (cell)
            playEffect(json('buildable', 'buildable_above_json'), cell, view.getPosition(), { zOrder: 2 });
          view.removeAdditionalView('timer');
        }),
        scaleTo(BUYING, 0.3),
        removeSelf(),
      ),
    );
    // The prize may be missing or have no view; then the offer only shrinks away.
    const successor = prize?.onGetView();
    if (!successor) return;
    successor.setScale(0.2);
    successor.visible = false;
    // Timed to the sequence above: both wait 0.7 seconds, then the old view shrinks to 0.3 while
    // the new one grows from 0.2. The prize view follows at 1.1 seconds, 0.2 after the exchange is
    // over.
    successor.runAction(
      sequence(
        delay(BUYING_DELAY),
        show(),
        scaleTo(BUYING, 1),
        delay(BUYING),
        call(() => successor.showPrizeView()),
      ),
    );
  }
}
