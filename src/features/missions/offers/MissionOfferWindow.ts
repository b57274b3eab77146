/*
 * Builds the window of one offer from the layout that the styles hold for the offer's type: an
 * animated pack with its amounts written on it, a button with the price, and where there are any a
 * badge, a footnote and a person. The constructor picks layout and person, `listBundles` names
 * what must be loaded, and `onWindowLoaded` then makes the content. The enlargement for upright
 * phones is worked out first in `createContent`, and the button and footnote depend on it. A tap
 * on the button goes to `Offer.buy`, and the offer calls back through `onBought` to close the
 * window.
 */
import { styles } from '../../../boot/base/styles.ts';
import { json, url } from '../../../boot/resources/links.ts';
import { composed } from '../../../boot/resources/names.ts';
import { hasSound } from '../../../boot/resources/resolve.ts';
import { backOut, delay, fadeIn, moveBy, scaleTo, sequence } from '../../../engine/actions/index.ts';
import { Node } from '../../../engine/Node.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { Reward } from '../../../framework/rewards/Reward.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import { isRewardType } from '../../../framework/rewards/RewardTypes.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { generateOnlyText, generateTTFText } from '../../../framework/ui/kit/texts.ts';
import type { PersonOptions } from '../../../framework/ui/persons/Person.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { TileBadge } from '../../../framework/ui/views/TileBadge.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import { findPerson } from '../findPerson.ts';
import type { Offer } from './Offer.ts';
import { type OfferLayout, offerLayouts } from './offerLayouts.ts';
import { listOffers } from './offerRecords.ts';

const titleOf = composed(listOffers, ({ name }) => `MissionOfferWindow.${name}.title`);
/**
 * Covers just the offers whose layout has a badge, which is also the condition under which
 * `createBadge` is called. Each listed offer needs a layout, or the lookup fails.
 */
const badgeOf = composed(
  () => listOffers().filter(({ type }) => offerLayouts()[type]!.badge),
  ({ name }) => `MissionOfferWindow.${name}.badge1`,
);
const picture = composed(listOffers, ({ bundle }) => json(bundle, 'offer_json'));

/**
 * Packs wider than this are taken to be shown smaller on an upright phone, by the ratio of the two
 * widths.
 */
const WIDTH_OF_PHONES = 1000;

/** Shows a pack with all that is in it, and sells it. */
export class MissionOfferWindow extends Window {
  private readonly layout: OfferLayout;
  private readonly person: PersonOptions | undefined;
  /** The packs are wide pictures: on an upright phone what is read or hit is no smaller than elsewhere. */
  private enlarged = 1;

  /**
   * The layout must exist for the type of the record; a person is optional in it.
   */
  constructor(private readonly offer: Offer) {
    super();
    this.layout = styles.MissionOfferWindow.layouts[offer.record.type]!;
    const { person } = this.layout;
    this.person = person && findPerson(person.role, person.emotion);
  }

  override listBundles(): readonly string[] {
    const { person } = this;
    return [this.offer.record.bundle, ...(person ? [`person_${person.role}`] : [])];
  }

  /**
   * Chooses no animation for the window as a whole: title, button and texts come in with their
   * own.
   */
  protected override chooseAnimation(): undefined {}

  protected override onWindowLoaded(): void {
    const { offer } = this;
    const { record } = offer;
    const mission = mirvane.missionManager.findRunningMission(record.mission);
    // Noted on the mission itself, and only while it runs.
    if (mission) mission.offerWindowShown = true;
    // A bundle may bring a sound of its own for this moment; the others use the common one.
    const hasOwn = hasSound(record.bundle, 'offer_showup_effect');
    super.onWindowLoaded({
      name: 'MissionOfferWindow',
      title: titleOf(record),
      content: this.createContent(),
      noBackground: true,
      person: this.person,
      notCloseByTouchInShadow: true,
      closeButtonDelay: true,
      showSound: hasOwn ? url(record.bundle, 'offer_showup_effect') : url('main', 'window_effect'),
    });
    // Read after the call above, and not every window has a title.
    if (this.windowTitle) this.showTitle(this.windowTitle);
    const { meta } = mirvane;
    meta.showControlsWhileFocused('MenuBarGoldItem');
    meta.hideControlsWhileFocused(['MenuBarLivesItem', 'MenuBarCoinsItem']);
    // A payment can be finished after the player has closed the window, hence the check. An offer
    // has one such callback, so the window opened last is the one that hears of it.
    offer.onBought = this.createListener(() => {
      if (!this.closed) this.close();
    });
  }

  /** Hops as it comes. */
  private showTitle(title: Node): void {
    const { titleHop } = styles.MissionOfferWindow;
    // The title may already be scaled, so the hop grows to 1.1 times that and returns to it. The
    // way up and the way down are equal, and the title ends where it stood.
    const scale = title.getScale();
    title.setCascadeOpacityEnabledRecursively(true);
    title.opacity = 0;
    title.runAction(fadeIn(0.7));
    title.runAction(sequence(scaleTo(0.23, 1.1 * scale), scaleTo(0.21, scale)));
    title.runAction(sequence(moveBy(0.23, 0, titleHop), moveBy(0.21, 0, -titleHop)));
  }

  private createContent(): Node {
    const { width, height, badge, button } = this.layout;
    const isUpright = mirvane.wideMode.mode === WideMode.VERTICAL;
    // Must come before the button and the footnote are made. A layout 1500 wide gives 1.5 on an
    // upright screen, and one 800 wide gives 1, since nothing is made smaller.
    this.enlarged = isUpright ? Math.max(1, width / WIDTH_OF_PHONES) : 1;
    const content = new Node();
    content.setContentSize(width, height);
    content.setAnchorPoint(0.5, 0.5);
    this.addPack(content);
    const buy = content.addChild(this.createBuyButton(), 1);
    buy.setPositionRound(button);
    // It grows away from the pack, and pushes down what stands below.
    const growth = (this.enlarged - 1) * button.height;
    // Half of the growth keeps the upper edge in place: a button 120 high at 1.5 grows by 60 and
    // moves down by 30.
    buy.y -= growth / 2;
    this.addFootnote(content, growth);
    if (badge) content.addChild(this.createBadge(badge), 2).setPositionRound(badge);
    return content;
  }

  private createBadge({ largeFont, rotation, width }: NonNullable<OfferLayout['badge']>): Node {
    const badge = TileBadge.create({ text: badgeOf(this.offer.record), largeFont, rotation });
    fitToBox(badge, { width });
    return badge;
  }

  private addPack(content: Node): void {
    const { record } = this.offer;
    const { offer: place, font, rewards: places } = this.layout;
    const pack = new Spine(picture(record));
    pack.setAnimationAndIdleAfter('open', 'idle');
    content.addChild(pack).setPositionRound(place);
    // A kind may be a skin of the picture, a place for a text, both or neither. The skin is set
    // even where nothing is written.
    for (const [kind, amount] of listAmounts(record.reward)) {
      if (pack.hasSkin(kind)) pack.setSkin(kind);
      const spot = places[kind];
      if (!spot) continue;
      // A message for this offer and kind takes the place of the plain amount.
      const own = `MissionOfferWindow.${record.name}.reward.${kind}`;
      const text = generateTTFText(Messages.has(own) ? own : amount, styles.FONTS[font]);
      text.fitTo(spot.width);
      text.rotation = spot.rotation;
      content.addChild(text, 1).setPositionRound(spot);
      // Without a delay the text is there from the start; otherwise it waits until the animation
      // has come that far.
      if (!spot.delay) continue;
      text.opacity = 0;
      text.runAction(sequence(delay(spot.delay), fadeIn(0.5)));
    }
  }

  private createBuyButton(): Node {
    const { enlarged } = this;
    const { width, height } = this.layout.button;
    const button = Button.create({
      width,
      height,
      text: this.offer.getPriceText(),
      onClicked: () => this.offer.buy(),
    });
    button.setCascadeOpacityEnabledRecursively(true);
    button.opacity = 0;
    // Starts at less than a third of its final size, which is `enlarged` and not 1. Fading and
    // growing wait equally long, so they run together.
    button.setScale(0.3 * enlarged);
    button.runAction(sequence(delay(0.4), fadeIn(0.3)));
    button.runAction(sequence(delay(0.4), scaleTo(0.3, enlarged).easing(backOut)));
    return button;
  }

  private addFootnote(content: Node, growth: number): void {
    const key = `MissionOfferWindow.${this.offer.record.name}.footnote`;
    // Many offers can do without one: the message decides, not the layout.
    if (!Messages.has(key)) return;
    const { enlarged } = this;
    const { width, height, delay: wait, enlargedY, ...place } = this.layout.footNote;
    const font = styles.FONTS.WHITE_TEXT;
    const text = generateOnlyText(key, { ...font, size: enlarged * font.size });
    // Never wider than the pack. A footnote of 1200 at 1.5 would be 1800 wide, and in a layout of
    // 1500 it gets 1500; that is still no less than 1200, so its height grows by 1.5 and no second
    // line is allowed for.
    const room = Math.min(enlarged * width, this.layout.width);
    text.setHorizontalAlignment('center');
    text.setWrapWidth(room);
    // What is not as wide has two lines.
    text.fitTo(room, room < width ? 2 * height : enlarged * height);
    text.evenLines();
    text.opacity = 0;
    text.runAction(sequence(delay(wait), fadeIn(0.7)));
    // The other height counts only when something was enlarged and the layout names one.
    const y = (enlarged > 1 && enlargedY) || place.y;
    content.addChild(text, 1).setPositionRound({ ...place, y });
    // Below the pack it gives way to the grown button, and to half of its own extra height: a text
    // 70 high in a place of 40 goes down by 15 more.
    if (text.y < 0) text.y -= growth + Math.max(0, (text.height - height) / 2);
  }
}

/** What is written for each kind of reward, and for each code of a unit. */
function listAmounts({ unit = [], units = unit, ...others }: RewardMap): [kind: string, amount: string][] {
  // `units` wins over `unit`, and either may be one unit or a list. A unit without an amount gives
  // x1; one with a `pointsValue` shows that instead of its amount. Other entries are left out
  // unless they are types of rewards.
  const list = [units].flat() as { code: string; amount?: number; pointsValue?: number }[];
  return [
    ...list.map(({ code, amount = 1, pointsValue = amount }): [string, string] => [code, `x${pointsValue}`]),
    ...Object.entries(others).flatMap(([type, value]): [string, string][] =>
      isRewardType(type) ? [[type, new Reward(type, value).getText('x')]] : [],
    ),
  ];
}
