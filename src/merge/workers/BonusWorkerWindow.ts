/*
 * Builds a window whose content depends on one state, worked out when it loads: a worker is
 * already there, adverts cannot be had, or the advert block is shown beside the price. Buying pays
 * first and then opens the reward; watching closes the window and opens the reward after the
 * advert. While the window is open, loader events only switch the watch button on or off and the
 * rest stays as built. When an advert limit runs out, a new window takes the place of this one.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { styles } from '../../boot/base/styles.ts';
import { frame, json } from '../../boot/resources/links.ts';
import { textKey } from '../../boot/resources/names.ts';
import type { Node } from '../../engine/Node.ts';
import type { AdvertState } from '../../features/monetisation/ads/AdsLimits.ts';
import { FormatTimePeriod } from '../../framework/core/FormatTimePeriod.ts';
import { openRewards } from '../../framework/rewards/openRewards.ts';
import { Button } from '../../framework/ui/Button.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { type Items, Layout } from '../../framework/ui/Layout.ts';
import { CountDown } from '../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../framework/ui/views/CountDownView.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import { Workers } from './Workers.ts';

/** What the window asks of the workers. */
export type BonusWorkerOffer = Pick<Workers, 'isAdsWorkerAvailable' | 'bonusWorkerLeftTime' | 'findFree'>;
/**
 * Adds the case without any offer to the advert states.
 */
type State = AdvertState | 'bought';

/** Offers one more worker: for gold, or for a while for an advert. While he is there it shows how long he stays. */
export class BonusWorkerWindow extends Window {
  /**
   * Set in onWindowLoaded before any content is created, as the create methods read it. It is not
   * renewed while the window is open.
   */
  private state!: State;
  /** The advert can be watched as soon as there is one. */
  private watchButton: Button | undefined;

  constructor(private readonly workers: BonusWorkerOffer) {
    super();
  }

  /**
   * The order matters: a worker who is already there hides every offer, and the limits are asked
   * only when adverts are enabled at all.
   */
  private findState(): State {
    const { adsLimits, rewardedAdsManager } = mirvane;
    if (!this.workers.isAdsWorkerAvailable()) return 'bought';
    if (!rewardedAdsManager.isEnabled()) return 'unavailable';
    return adsLimits.state('WORKER');
  }

  protected override onWindowLoaded(): void {
    const { padding, margin } = styles.BonusWorkerWindow;
    this.state = this.findState();
    // Drops a button from an earlier load, so that a loader event cannot reach it.
    // createWatchBlock sets it again if there is one.
    this.watchButton = undefined;
    // Mostly the window comes in place of what the player wanted done.
    const isBusy = this.state !== 'bought' && !this.workers.findFree();
    // When somebody is free this is false, and the list of contents gets that in place of a text.
    const reason = isBusy && this.createText('Workers.busy');
    super.onWindowLoaded({
      name: 'BonusWorkerWindow',
      title: 'BonusWorkerWindow.title',
      content: Layout.create([this.createAnimation(), reason, this.createInfo(), this.createActions()], {
        direction: VERTICAL,
        margin,
        padding,
        x: 0,
      }),
      person: { role: 'narrator', skin: mirvane.skins.getSlot('bonusWorkerPersonSkin') },
      noBackground: true,
      notCloseByTouchInShadow: true,
      closeButtonDelay: true,
    });
  }

  protected override onOpened(): void {
    // An advert may finish loading or be lost after the buttons were built.
    mirvane.rewardedAdsManager.on('changeLoaderState:rewarded', () => this.updateWatchButton(), this);
  }

  private createAnimation(): Node {
    const spine = new Spine(json('bonusworkerwindow', 'product'));
    const skin = mirvane.skins.getSlot('bonusWorkerWindowSkin') ?? 'regular';
    // A skin slot may name a skin that this animation lacks; then the spine keeps the one it has.
    if (spine.hasSkin(skin)) spine.setSkin(skin);
    spine.setIdle(mirvane.skins.getSlot('bonusWorkerProductAnimation') ?? 'animation');
    return spine;
  }

  private createText(key: string): Node {
    const { width, height } = styles.BonusWorkerWindow.info;
    const text = generateOnlyText(key, styles.FONTS.BONUS_WORKER_WINDOW_INFO_TEXT);
    text.setHorizontalAlignment('center');
    // The wrap width comes first, because fitting needs the height of the wrapped lines.
    text.setWrapWidth(width);
    text.fitTo(width, height);
    return text;
  }

  private createInfo(): Node {
    switch (this.state) {
      case 'bought':
        return this.createText('BonusWorkerWindow.buyed.info.text');
      case 'unavailable':
      case 'disabled':
        return this.createText('BonusWorkerWindow.buy.info.text');
      // Reached when ready and also when limited: the text about watching stays while the pause
      // runs.
      default:
        return this.createText('BonusWorkerWindow.ads.info.watch');
    }
  }

  private createActions(): Node {
    const row = (items: Items) =>
      Layout.create(items, { direction: HORIZONTAL, margin: styles.BonusWorkerWindow.actions.margin, y: 0 });
    // Without adverts the buy button stands alone and without a caption. The caption with the
    // period is needed only where two offers with different periods stand side by side.
    switch (this.state) {
      case 'bought':
        return row([this.createText('BonusWorkerWindow.buy.lefttime.text'), this.createTimer()]);
      case 'unavailable':
      case 'disabled':
        return this.createBuyButton();
      default:
        return row([
          this.createWatchBlock(),
          this.withCaption(this.createBuyButton(), FormatTimePeriod(Workers.BONUS_WORKER_PERIOD, true).title),
        ]);
    }
  }

  private withCaption(button: Node, caption: string | Node): Node {
    const { width, margin } = styles.BonusWorkerWindow.button;
    const text =
      typeof caption === 'string'
        ? generateOnlyText(caption, styles.FONTS.BONUS_WORKER_WINDOW_BUTTON_TITLE_TEXT)
        : caption;
    // Only shrinks: a caption of 475 over a button of 380 is scaled to 0.8, while a shorter one
    // keeps its size.
    if (text.width > width) text.setScale(width / text.width);
    return Layout.create([button, text], { direction: VERTICAL, margin, x: 0 });
  }

  private createBuyButton(): Node {
    const { width, height } = styles.BonusWorkerWindow.button;
    // In the label only the third dollar sign opens the placeholder; the first two stay in the
    // text before the price.
    return Button.create({
      width,
      height,
      text: `$$${Workers.BONUS_WORKER_PRICE}`,
      onClicked: () => this.buy(),
    });
  }

  private buy(): void {
    // When the payment does not go through nothing is given, and the window stays open.
    if (!mirvane.user.spendHard(EVENTS.SPENT.WORKER, Workers.BONUS_WORKER_PRICE)) return;
    openRewards({ worker: Workers.BONUS_WORKER_PERIOD });
    this.close();
  }

  // ---- for an advert

  private createWatchBlock(): Node {
    const { width, height } = styles.BonusWorkerWindow.button;
    const isLimited = this.state === 'limited';
    const button = Button.create({
      type: styles.UI.Button.Images.button_blue,
      width,
      height,
      text: `##${textKey('Watch')}`,
      disabled: this.state !== 'ready',
      mark: true,
      onClicked: () => this.watchAdsBonusWorker(),
    });
    // While limited the button is not remembered, so loader events leave it disabled. The way out
    // of that state is the countdown in createPause.
    if (!isLimited) this.watchButton = button;
    return this.withCaption(
      button,
      isLimited ? this.createPause() : FormatTimePeriod(Workers.ADS_BONUS_WORKER_PERIOD, true).title,
    );
  }

  /** Until adverts pay again; then the window opens anew. */
  private createPause(): Node {
    const font = styles.FONTS.BONUS_WORKER_WINDOW_BUTTON_TITLE_TEXT;
    // The new window works out its state and contents afresh, which this one does not do after
    // loading.
    const onFinish = this.createListener(() => {
      new BonusWorkerWindow(this.workers).open();
      this.close();
    });
    const left = new CountDown(mirvane.adsLimits.getLimitLeftTime('WORKER'), { onFinish });
    return Layout.create(
      [generateOnlyText('TileShop.tile.leftTime', font), CountDownView.create(left, { font })],
      { direction: VERTICAL, x: 0 },
    );
  }

  private updateWatchButton(): void {
    // Asks for the state anew instead of using the stored one. In windows without a watch button,
    // or with a limited one, nothing happens.
    if (this.findState() === 'ready') this.watchButton?.enable();
    else this.watchButton?.disable();
  }

  private watchAdsBonusWorker(): void {
    // The window is closed before the advert plays, so the callback uses nothing of it, only the
    // shared services and the period.
    this.close();
    mirvane.rewardedAdsManager.playRewarded(EVENTS.ADS.WORKER, () => {
      // Counted against the limit in the callback, not on the click, so an advert that never calls
      // back uses up nothing here.
      mirvane.adsLimits.watch('WORKER');
      mirvane.meta.openAnytime('watchAdsBonusWorker', () =>
        openRewards({ worker: Workers.ADS_BONUS_WORKER_PERIOD }),
      );
    });
  }

  private createTimer(): Node {
    const { width, height, text } = styles.BonusWorkerWindow.timer;
    // The time left is read once, when the content is built; from then on the countdown runs by
    // itself.
    return CountDownView.create(new CountDown(this.workers.bonusWorkerLeftTime()), {
      font: styles.FONTS.BONUS_WORKER_WINDOW_TIMER_TEXT,
      background: { frame: frame('bonusworkerwindow', 'timer_substrate'), width, height },
      icon: frame('bonusworkerwindow', 'sanglass_timer_icon'),
      timerPosition: text,
    });
  }
}
