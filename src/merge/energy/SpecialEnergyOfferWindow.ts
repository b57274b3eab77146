/*
 * Builds the window that sells a portion of energy for gold. Loading it creates the jar, the
 * amount and the button; onShow() then lets the button and the amount grow in, and a click on the
 * button hands over to the offer and closes the window. Price and amount are read from the statics
 * of SpecialEnergyOffer, so the window keeps no numbers of its own.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { styles } from '../../boot/base/styles.ts';
import { frame, json, url } from '../../boot/resources/links.ts';
import { delay, scaleTo, sequence } from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { UseGoldButton } from '../../framework/ui/buttons/UseGoldButton.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateTTFText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import { SpecialEnergyOffer } from './SpecialEnergyOffer.ts';

/** A large portion of energy for gold. */
export class SpecialEnergyOfferWindow extends Window {
  private buyButton!: Node;
  private reward!: Node;

  constructor(private readonly offer: Pick<SpecialEnergyOffer, 'onBuy'>) {
    super();
  }

  override listBundles(): readonly string[] {
    return ['specialenergyofferwindow', 'person_dwarf'];
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'SpecialEnergyOfferWindow',
      title: 'SpecialEnergyOfferWindow.title',
      content: this.createContent(),
      noBackground: true,
      person: 'dwarf',
      notCloseByTouchInShadow: true,
      openSound: url('specialenergyofferwindow', 'show_person_sfx'),
    });
    mirvane.meta.showControlsWhileFocused(['MenuBarGoldItem', 'MenuBarLivesItem']);
  }

  private createContent(): Node {
    const { margin, reward, animation, narrow, button } = styles.SpecialEnergyOfferWindow;
    const box = new Node();
    box.setContentSize(mirvane.wideMode.mode === WideMode.VERTICAL ? narrow : animation);
    box.setAnchorPoint(0.5, 0.5);
    const jar = new Spine(json('specialenergyofferwindow', 'energy_offer_json'));
    const skin = mirvane.travelBook.isExpedition() ? 'expedition' : 'normal';
    // A jar that lacks the skin keeps the look it has.
    if (jar.hasSkin(skin)) jar.setSkin(skin);
    jar.setAnimationAndIdleAfter('open', 'idle');
    jar.setPositionRound({ x: { align: 'center' }, y: { align: 'center' } });
    box.addChild(jar);
    // Tilt and place belong to this outer node, which onShow() scales, so the line inside can stay
    // straight and centred.
    this.reward = new Node();
    this.reward.addChild(this.createReward());
    this.reward.rotation = reward.rotation;
    this.reward.setPositionRound(reward);
    box.addChild(this.reward, 1);
    this.buyButton = UseGoldButton.create({
      ...button,
      price: SpecialEnergyOffer.ENERGY_PRICE,
      eventName: EVENTS.SPENT.GENIE_ENERGY,
      onClicked: () => this.buyEnergy(),
    });
    return Layout.create([box, this.buyButton], { direction: VERTICAL, margin, x: 0 });
  }

  private createReward(): Node {
    const icon = mirvane.skins.getSlot('energy_icon') ?? frame('specialenergyofferwindow', 'energy_icon_0');
    // The offer asks getEnergyAmount() again when it pays out. Label and gift agree, x330 at home
    // or x250 on an expedition, as long as the player does not change between the two while the
    // window is open.
    const amount = `x${SpecialEnergyOffer.getEnergyAmount()}`;
    const line = Layout.create([new Sprite(icon), generateTTFText(amount, styles.FONTS.ENERGY_OFFER)], {
      direction: HORIZONTAL,
      y: 0,
    });
    line.setAnchorPoint(0.5, 0.5);
    return line;
  }

  /** Everything is there at once but what the player should look at. */
  override onShow(): void {
    for (const [node, pause] of [
      [this.buyButton, 0.25],
      [this.reward, 0.35],
    ] as const) {
      // Scale 0 hides the node until its pause is over. The button has its full size after 0.25 +
      // 0.2 = 0.45 seconds, the reward after 0.55.
      node.setScale(0);
      node.runAction(sequence(delay(pause), scaleTo(0.2, 1)));
    }
  }

  private buyEnergy(): void {
    // onBuy() gives the energy and ends the icon but takes no gold, so this may run only as the
    // click of the gold button.
    this.offer.onBuy();
    this.close();
  }
}
