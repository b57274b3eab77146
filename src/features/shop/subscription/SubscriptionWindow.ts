/*
 * Shows the next gift of the subscription together with the buttons that sell it, and closes once
 * a purchase has succeeded. The content is built while the window loads, which also fills the list
 * of rewards that is animated later, on showing. The purchase runs in mirvane.subscription, which
 * calls back here. In Apple's store a player without an active subscription also gets a link to
 * restore one; when that works, a new window takes the place of this one.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { styles } from '../../../boot/base/styles.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { frame } from '../../../boot/resources/links.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { RewardsListComponent } from '../../../framework/rewards/RewardsListComponent.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { TextWithIcon } from '../../../framework/ui/TextWithIcon.ts';
import { Lottery } from '../../../framework/ui/views/Lottery.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import { Product } from '../Product.ts';
import { createRestoreLink, type Restoring } from './createRestoreLink.ts';
import { createTerms } from './createTerms.ts';
import { SubscriptionButtons } from './SubscriptionButtons.ts';

/** Says what a subscription gives every day, and sells it by the week and by the month. */
export class SubscriptionWindow extends Window {
  /**
   * Belongs to the window and not to the link, which reads and changes this same object.
   */
  private readonly restoring: Restoring = { isAsked: false };
  /**
   * Filled by createContent, hence the '!': onShow must not run before the content has been made.
   */
  private rewards!: RewardsListComponent;

  override listBundles(): readonly string[] {
    return ['tile_shop', ...Lottery.listBundles()];
  }

  protected override onWindowLoaded(): void {
    // createContent is called while this argument is put together, so the rewards exist before the
    // base class does its own part.
    super.onWindowLoaded({
      name: 'SubscriptionWindow',
      title: 'SubscriptionWindow.Title',
      content: this.createContent(),
      person: mirvane.config.type === 'merge' ? undefined : { role: 'hero', emotion: 'happy' },
      noBackground: true,
      notCloseByTouchInShadow: true,
      closeButtonDelay: true,
    });
    Lottery.addText(this);
  }

  protected override onOpened(): void {
    logEvent(EVENTS.SUBSCRIPTION_WINDOW_OPEN);
  }

  private createContent(): Node {
    const { margin } = styles.SubscriptionWindow;
    const { FONTS } = styles;
    this.rewards = this.createRewardsList();
    const parts = [
      new Sprite(frame('tile_shop', 'prem_tile_icon')),
      this.createText('SubscriptionRewardsList.subtitle', FONTS.SUBSCRIPTION_PRIZE_SUBTITLE),
      this.rewards,
      this.createText('SubscriptionWindow.MainText', FONTS.SUBSCRIPTION_MAIN_TEXT),
      this.createClanLine(),
      this.createButtons(),
      this.createFooter(),
    ];
    // The clan line and the footer may be undefined; they are handed to the layout without being
    // filtered out.
    return Layout.create(parts, { direction: VERTICAL, margin, x: 0 });
  }

  private createText(key: string, font: typeof styles.FONTS.SUBSCRIPTION_MAIN_TEXT): Node {
    const { width } = styles.SubscriptionWindow;
    const text = generateOnlyText(key, font);
    text.setHorizontalAlignment('center');
    text.setWrapWidth(width);
    text.fitTo(width);
    return text;
  }

  private createRewardsList(): RewardsListComponent {
    const { icon, rewardsMargin } = styles.SubscriptionWindow;
    // getGift keeps what it has drawn until the gift is taken, so the list shows the very reward
    // that receiveReward hands out after the purchase.
    return RewardsListComponent.create(mirvane.subscription.getGift(), {
      font: styles.FONTS.REWARD_WINDOW_AMOUNT_TEXT,
      iconDimensions: icon,
      iconWrap: icon,
      margin: rewardsMargin,
      textMargin: 0,
      noShowControls: true,
    });
  }

  /** The player's clan has something of it, too. */
  private createClanLine(): Node | undefined {
    if (!mirvane.clans?.isAvailable()) return undefined;
    // The '**' in the text is the key under which the icon is given below; the two must stay the
    // same.
    return TextWithIcon.create('** ClanGift.Text', {
      font: styles.FONTS.SUBSCRIPTION_MAIN_TEXT,
      icons: { '**': frame('badge', 'clan_gift_png') },
      iconMaxHeight: 2,
      width: styles.SubscriptionWindow.width,
    });
  }

  // ---- buying

  private createButtons(): Node {
    const { config, platform } = mirvane;
    // There the store sells products that are meant for trying.
    const suffix = platform.traits.subscription === 'testProducts' && config.debugMode ? 'Test' : '';
    // With the suffix the codes are subsWeekTest and subsMonthTest, otherwise subsWeek and
    // subsMonth. The '!' takes it for granted that both products exist.
    return SubscriptionButtons.create({
      week: Product.Create(`subsWeek${suffix}`)!,
      month: Product.Create(`subsMonth${suffix}`)!,
      onBuy: (product) => this.buySubscription(product),
    });
  }

  private buySubscription(product: Product): void {
    // The store may answer after the player has closed the window himself, hence the check. After
    // a cancelled purchase the window stays open, because Subscription.buy calls this on success
    // alone.
    const close = this.createListener(() => {
      if (!this.closed) this.close();
    });
    mirvane.subscription.buy(product, close);
  }

  private createFooter(): Node | undefined {
    const { platform, subscription } = mirvane;
    const isApple = platform.traits.store === 'apple';
    const restore =
      isApple && !subscription.isActive()
        ? createRestoreLink(this.restoring, () => this.openAnew())
        : undefined;
    const items = [createTerms(), restore];
    // Without pages of the operator and without the link there is no footer at all, instead of an
    // empty layout.
    if (!items.some(Boolean)) return undefined;
    const footer = Layout.create(items, { direction: VERTICAL, margin: 10, x: 0 });
    fitToBox(footer, { width: styles.SubscriptionWindow.footerWidth });
    return footer;
  }

  /** It is his again: nothing is left to be restored. */
  private openAnew(): void {
    // 'update' can come twice in a row, from setActive and then from receiveReward; a window that
    // is already closed must not open another.
    if (this.closed) return;
    this.close();
    // The footer was built for a player without a subscription. A new window builds it again, and
    // now isActive leaves the link out.
    mirvane.meta.openAnytime('SubscriptionWindow', () => new SubscriptionWindow().open());
  }

  override onShow(): void {
    super.onShow();
    this.rewards.showUp();
  }
}
