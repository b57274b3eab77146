/*
 * Links the game to the Windows app around it by messages, each naming a handler and a method.
 * Requests return without a result, and the answers arrive later through the public "on" methods.
 * For the device id and the review a listener is kept between the two halves; the device id comes
 * first, because start-up waits for it.
 */
import { mirvane } from '../../../mirvane.ts';
import { logEvent } from '../../logEvent.ts';
import { windowsMessage } from '../../native/windowsMessage.ts';
import { Platform } from '../Platform.ts';
import type { Traits } from '../Traits.ts';

/** Requests to the Windows app around the game. */
export const MicrosoftPlugin = {
  requestDeviceId: () => windowsMessage({ handler: 'social', method: 'getDeviceId' }),
  requestReview: () => windowsMessage({ handler: 'store', method: 'review' }),
  FBLogin: () =>
    windowsMessage({ handler: 'social', method: 'FBLogin', FBAppId: mirvane.config.instant?.appId }),
};

/** The Windows app from the Microsoft Store. Its answers come back through the methods that begin with "on". */
export class Microsoft extends Platform {
  static override readonly source = 'microsoft';

  static readonly traits: Traits = {
    storagePrefix: '',
    languages: ['en'],
    playerPrefix: '',
    pushes: 'windows',
    minFrameSize: 150,
    server: 'deployment',
    files: 'app',
    canReload: false,
    pageHeight: 'screen',
    asksToTurn: false,
    rebuildsUnturned: true,
    bakesGround: true,
    soundFromApp: false,
    accounts: 'network',
    signIn: 'button',
    canAskFriends: false,
    canShare: false,
    isForPassersBy: false,
    helpDesk: 'open',
    hasCommunity: false,
    hasAbout: false,
    likeButtons: 'none',
    storeLinks: 'atEnd',
    rewardsVisits: true,
    sells: 'goods',
    sellsChances: true,
    priceShare: 1,
    canLeaveStore: false,
    store: 'other',
    storeClosedFor: undefined,
    subscription: 'testProducts',
    subscriptionOffers: '3 day',
    spellsOutPrices: false,
    lottery: 'own',
    livesOnAdverts: false,
    hasOnlyOwnAdverts: false,
    advertKits: [],
    tellsAdvertEnd: false,
    rewardsLeftAdverts: true,
    listeners: ['game'],
    adjust: 'shared',
  };

  override readonly rivalsAmount = 30;

  private deviceId: string | undefined;
  private deviceIdListener: (() => void) | undefined;
  private reviewListener: ((result: unknown) => void) | undefined;

  /**
   * The start is finished by onRequestDeviceId, not here: done is kept until the app answers. It
   * is stored before the request goes out, so a quick answer cannot miss it.
   */
  protected override init(done: () => void): void {
    this.deviceIdListener = done;
    MicrosoftPlugin.requestDeviceId();
  }

  /**
   * An answer without an id still finishes the start and leaves deviceId undefined.
   */
  onRequestDeviceId(answer?: { deviceId?: string }): void {
    this.deviceId = answer?.deviceId;
    const listener = this.deviceIdListener;
    // Cleared before the call, so a repeated answer updates the id but does not call done twice.
    this.deviceIdListener = undefined;
    listener?.();
  }

  /**
   * Undefined until the app has answered, and afterwards too if the answer held no id.
   */
  override getDeviceId(): string | undefined {
    return this.deviceId;
  }

  override getAccessToken(): string {
    return 'microsoft';
  }

  override canReview(): boolean {
    return true;
  }

  /**
   * A new request replaces a listener that is still waiting.
   */
  override requestReview(): void {
    this.reviewListener = (result) => logEvent(`native_review_${result}`);
    MicrosoftPlugin.requestReview();
  }

  /**
   * The listener is dropped whatever the answer. It is called only for an answer without an error,
   * and always with true, so the one event this can log is native_review_true.
   */
  onReviewFinish(answer?: { error?: unknown }): void {
    const listener = this.reviewListener;
    this.reviewListener = undefined;
    if (answer && !answer.error) listener?.(true);
  }

  override needWindowForLogin(): boolean {
    return true;
  }

  /**
   * Asks the app for the campaign and returns the empty string meanwhile; onReceiveCampaignId sets
   * the channel when the answer comes.
   */
  override calcChannel(): string {
    windowsMessage({ handler: 'social', method: 'getCampaignId' });
    return '';
  }

  onReceiveCampaignId(answer?: { campaignId?: string }): void {
    console.log('Received campaign Id ', answer);
    // A missing or empty id leaves the user's channel as it was.
    if (!answer?.campaignId) return;
    mirvane.user.setChannel(answer.campaignId);
    mirvane.serverLog?.(`${mirvane.user.id} microsoft onReceiveCampaignId - ${answer.campaignId}`);
  }

  /**
   * The app does the switching by message, so the browser's own abilities do not matter.
   */
  override isFullscreenAvailable(): boolean {
    return true;
  }

  override toggleFullScreen(): void {
    windowsMessage({ handler: 'app', method: 'toggleFullScreen' });
  }
}
