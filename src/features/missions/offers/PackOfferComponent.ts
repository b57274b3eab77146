/*
 * Puts the offer of a feast beside the feast's window and opens the offer's own window when it is
 * tapped. `build` makes the pack, if the bundle has one, and always the button; `updatePosition`
 * then places both by the owner's box and scale and lets just one of them be seen. `show` lets
 * them grow from there, so it has to come after the places are set.
 */
import { styles } from '../../../boot/base/styles.ts';
import { bundles } from '../../../boot/resources/bundles.ts';
import { json, url } from '../../../boot/resources/links.ts';
import { composed } from '../../../boot/resources/names.ts';
import { backOut, scaleTo } from '../../../engine/actions/index.ts';
import { applyHover, onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { isNodeOnScene } from '../../../framework/ui/kit/scene.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { TileBadge } from '../../../framework/ui/views/TileBadge.ts';
import type { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import { MissionOfferWindow } from './MissionOfferWindow.ts';
import type { Offer } from './Offer.ts';

/** The feasts that have something to sell. */
const FEASTS = ['LivesFeast', 'SoftFeast', 'KrakenFeast', 'SnailFeast'];
/**
 * The texts are found by the name of the mission, so a feast that sells something must be in the
 * list above.
 */
const offerText = composed(FEASTS, (name) => `FeastMissionWindow.${name}.offer`);
const badgeText = composed(FEASTS, (name) => `FeastMissionWindow.${name}.offerBadge`);

/** So much of the pack must be seen. */
const SEEN = 0.6;
/**
 * Seconds for growing to full size.
 */
const APPEAR = 0.3;
const BADGE = { rotation: 10, scale: 0.83 };

/**
 * The offer of a feast, beside the feast's window: a pack to tap, or a button below, where there is no pack or no room for
 * it. Both are children of the window itself; whoever shows the window calls `updatePosition` when its size has changed.
 */
export class PackOfferComponent extends Node {
  private pack: Node | undefined;
  private button!: Button;

  constructor(
    private readonly offer: Offer,
    private readonly bundle: string,
    private readonly owner: Window,
  ) {
    super();
  }

  override build(): void {
    // A bundle without a pack leaves `pack` undefined, and the button does all the work.
    if (bundles[this.bundle]?.jsons.pack) this.pack = this.addChild(this.createPack());
    this.button = this.addChild(this.createButton());
    // Last, because it needs both children.
    this.updatePosition();
  }

  private get look() {
    // What an offer has of its own replaces whole entries: if it names a `button`, nothing of the
    // common `button` is left, so it must give all of its values. An offer without an entry gets
    // the common look.
    const { common, byOffer } = styles.PackOfferComponent;
    return { ...common, ...byOffer[this.offer.record.type] };
  }

  private createPack(): Node {
    const { bundle } = this;
    const { size, tap, tapText } = this.look;
    // A box with its anchor in the middle and a looping animation at its centre. Pack and sign are
    // both made this way, so a tap on either opens the offer.
    const box = (width: number, height: number, animation: string) => {
      const node = new Node();
      node.setContentSize(width, height);
      node.setAnchorPoint(0.5, 0.5);
      const spine = new Spine(json(bundle, animation));
      spine.setAnimation(0, 'animation', true);
      node.addChild(spine).setPosition(width / 2, height / 2);
      applyHover(node);
      onClick(node, () => this.openOffer());
      return { node, spine };
    };
    const { node: pack } = box(size.width, size.height, 'pack');
    const { node: sign, spine } = box(tap.width, tap.height, 'pack_tap');
    // Mirrors the animation alone. The text is a child of the box and not of the animation, so it
    // stays readable.
    spine.scaleX = -spine.scaleX;
    const text = generateOnlyText('FeastMissionWindow.tap', styles.FONTS.FEAST_MISSION_PACK_BUTTON);
    text.fitTo(tapText.width);
    sign.addChild(text, 1).setPositionRound(tapText);
    pack.addChild(sign, 1).setPositionRound(tap);
    return pack;
  }

  private createButton(): Button {
    const { width, height, badge: place } = this.look.button;
    // The mission must be known here, as both texts depend on its name.
    const { name } = mirvane.missions.get(this.offer.record.mission)!;
    const button = Button.create({ width, height, text: offerText(name), onClicked: () => this.openOffer() });
    const badge = TileBadge.create({ text: badgeText(name), largeFont: true, rotation: BADGE.rotation });
    badge.setScale(BADGE.scale);
    button.addChild(badge, 1).setPositionRound(place);
    return button;
  }

  // ---- places

  updatePosition(): void {
    const { pack, button, owner } = this;
    const { packOffset, button: place } = this.look;
    // The owner must have built its window by now.
    const { x, y, width } = owner.window!.getBoundingBox();
    const scale = owner.windowScale;
    // They may still be growing to their old size.
    for (const node of [pack, button]) node?.stopAllActions();
    if (pack) {
      pack.setScale(scale);
      // Starts from the right edge of the window, with the offset scaled like the window: an edge
      // at 700, an offset of 50 and a scale of 0.8 give 740.
      pack.setPosition(x + width + packOffset.x * scale, y + packOffset.y * scale);
      // Asked only after scale and position are set, since they decide how much of the pack is on
      // the screen.
      pack.visible = isNodeOnScene(pack, SEEN);
    }
    // Also true where there is no pack, so there is always one way to the offer.
    button.visible = !pack?.visible;
    button.setPosition(x + width / 2 + place.x * scale, y + place.y * scale);
    button.setScale(scale);
  }

  show(): void {
    const grow = (node: Node, from: number) => {
      // The present scale is the goal, so it must be the final one: at 0.8 the button starts from
      // 0.64, and the pack from nothing.
      const scale = node.getScale();
      node.setScale(from * scale);
      node.runAction(scaleTo(APPEAR, scale).easing(backOut));
    };
    if (this.button.visible) grow(this.button, 0.8);
    if (this.pack) grow(this.pack, 0);
  }

  /** No other window stays open. */
  private openOffer(): void {
    const { windows, audio } = mirvane;
    audio.playSound(url('main', 'click_effect'));
    new MissionOfferWindow(this.offer).open();
    windows.closeBottomWindows();
  }
}
