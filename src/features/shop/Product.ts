import { isLocalhost } from '../../boot/address.ts';
import { EVENTS, EXPEDITIONS_LOG_SINCE } from '../../boot/base/events.ts';
import { getRunningScene } from '../../boot/base/runningScene.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { url } from '../../boot/resources/links.ts';
import { composed, textKey } from '../../boot/resources/names.ts';
import { loader } from '../../engine/Loader.ts';
import { once } from '../../engine/util/callbacks.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { calcPriceCoef } from '../../framework/core/user/calcPriceCoef.ts';
import { occasions } from '../../framework/rewards/occasions.ts';
import { openRewards } from '../../framework/rewards/openRewards.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { formatPrice } from '../../framework/ui/text/formatNumbers.ts';
import { mirvane } from '../../mirvane.ts';
import {
  CODE_SUCCEED,
  OVERLAY_CANCEL,
  PENDING_PURCHASE,
  PURCHASE_PROCESSING,
  type PurchaseCode,
  type PurchaseRecord,
  RESTORE_CHECK,
  TIMEOUT_CANCEL,
} from '../monetisation/payments/purchaseCodes.ts';
import { createCoinProducts, createProducts } from './catalogue.ts';
import { PaymentOverlay } from './PaymentOverlay.ts';
import type { ProductRecord } from './ProductRecord.ts';
import { shopCurrency } from './shopCurrency.ts';
import { facebookPage } from './storeIds.ts';

/** Of these the player hears only from the store. */
const SILENT_CODES: readonly PurchaseCode[] = [PENDING_PURCHASE, TIMEOUT_CANCEL, RESTORE_CHECK];
/** What is sold for adverts where nobody can pay. */
const VIDEO_PRODUCTS = [
  ...['gold500', 'gold1800', 'gold3800', 'gold6000', 'gold25000'],
  ...['sweetPack', 'jamPack', 'tastyPack', 'honeyPack', 'epicPack'],
];
/** So much of a pack there is for adverts. */
const VIDEO_SHARE = 0.25;
const VIDEO_AMOUNTS = ['gold', 'coins', 'energy', 'wands'];
/** No older game takes the place of one in which something was paid for. */
const PROGRESS = 50;

/** What the catalogue says of its products. */
function listTexts(): string[] {
  const products = Object.values({ ...createProducts(mirvane.config), ...createCoinProducts() });
  return products
    .flatMap(({ title, description, boughtMessage }) => [title, description, boughtMessage])
    .filter((text) => text !== undefined);
}
const productText = composed(listTexts, (key) => key);

export type BuyResult = PurchaseCode | 'SocialNotConnected';

/** What is delivered late asks the feature it belongs to. */
export interface RestoreLogic {
  /** In place of what the product holds. */
  GetRestoreReward?(product: Product, purchase?: PurchaseRecord): RewardMap | undefined;
  OnRestoreSuccess?(product: Product, purchase?: PurchaseRecord): void;
}

/** Makes instances that have the fields of their record. */
const Fields = class {
  constructor(record: ProductRecord) {
    Object.assign(this, record);
  }
} as new (
  record: ProductRecord,
) => ProductRecord;

/** What is still to be filled in stays as it is. */
function localise(text: string | undefined): string | undefined {
  return text && (Messages.getLocalized(productText(text)) as string);
}

const upToTen = (amount: number) => 10 * Math.ceil(amount);

/** One thing that the player can buy. Whoever sells it makes one of his own, and may change it. */
export class Product extends Fields {
  /** It costs so many adverts instead of money. */
  readonly videoPrice: number | undefined;
  /** When its purchase was opened. */
  openTime: number | undefined;
  paymentId: string | undefined;
  /** What is in it this time, for its restore logic. Whoever sets a reward of his own says it here. */
  content: number | undefined;

  private constructor(
    record: ProductRecord,
    /** Its key in the catalogue. */
    readonly itemId: string,
  ) {
    super(record);
    this.title = localise(this.title);
    this.description = localise(this.description);
    if (this.id) this.id = { ...this.id, facebook: getFacebookPage(this.id.facebook) };
    if (mirvane.flags.videoAdsMainMonetization && VIDEO_PRODUCTS.includes(itemId)) {
      const { reward, price = 0 } = this;
      this.videoPrice = upToTen(price * (reward ? VIDEO_SHARE : 1));
      if (isRecord(reward)) this.reward = reduce(reward);
    }
  }

  /** By its key, or by what the store calls it. */
  static Create(id: string): Product | undefined {
    const key = Product.SearchProductId(id);
    const table = [mirvane.config.products, mirvane.virtualProducts].find((each) => Object.hasOwn(each, key));
    return table && new Product(table[key]!, key);
  }

  static SearchProductId(id: string): string {
    const found = Object.entries(mirvane.config.products).find(([, { loadedId }]) => loadedId === id);
    return found?.[0] ?? id;
  }

  /** For plain text: portals draw their currencies as icons. */
  static ReplaceIconCodes(text: string): string {
    return text.replace('**', ' OK').replace('&&', ' YAN');
  }

  get videoProduct(): boolean {
    return this.videoPrice !== undefined;
  }

  getCurrentPrice(): string {
    return this.loadedPrice ?? formatPrice(this.price ?? 0, shopCurrency.code);
  }

  /** What it brings, asked when it has been paid for. */
  findReward = (): RewardMap | undefined => (isRecord(this.reward) ? this.reward : undefined);

  // ---- buying

  buy(onResult: (isBought: boolean, result: Product | BuyResult) => void = () => {}): void {
    const { meta, payments, social } = mirvane;
    const start = () => this.startPurchase(onResult);
    const refuse = () => {
      mirvane.notification.create(textKey('ProductLoginNeeded'));
      onResult(false, 'SocialNotConnected');
    };
    const check = () => social.checkConnection(start, refuse);
    if (payments.skipSocialCheck()) start();
    else if (meta.isFocused()) check();
    else
      meta.displayIfFree({
        focus: 'CheckConnectionBuy',
        action: (done) => {
          check();
          done();
        },
      });
  }

  private startPurchase(onResult: (isBought: boolean, result: Product | BuyResult) => void): void {
    const { payments } = mirvane;
    logEvent(EVENTS.STATS.PRODUCT.OPEN);
    const scene = getRunningScene();
    const overlay = scene && PaymentOverlay.create(() => payments.onPurchaseResult(OVERLAY_CANCEL));
    if (overlay) scene.addChild(overlay);
    const finish = once((code: PurchaseCode, purchase?: PurchaseRecord) => {
      overlay?.removeFromParent();
      if (code === CODE_SUCCEED) {
        this.complete(purchase);
        onResult(true, this);
      } else {
        this.tellFailure(code);
        onResult(false, code);
      }
    });
    payments.purchase(this, finish);
  }

  private tellFailure(code: PurchaseCode): void {
    if (SILENT_CODES.includes(code)) console.log(`Purchase ${code}: ${this.itemId}`);
    else
      mirvane.notification.create(
        code === PURCHASE_PROCESSING ? 'Product.PurchaseProcessing' : 'Product.PurchaseCancelled',
      );
  }

  /** The goods come at once; whether the payment is real is asked for the reports alone. */
  private complete(purchase: PurchaseRecord = this): void {
    const { payments } = mirvane;
    logEvent(EVENTS.STATS.PRODUCT.SUCCESS);
    this.onBuyed(() => {
      payments.consumePurchase(purchase);
      payments.validate(purchase, () => this.logPurchase(purchase));
    });
  }

  /** Delivers what was paid for, in whatever way, and calls back in the same turn. */
  onBuyed(onGiven: () => void = () => {}): void {
    const { audio, clans, userClan, user } = mirvane;
    const reward = this.findReward();
    if (reward) this.openRewardWindow(reward, onGiven);
    else onGiven();
    this.showBoughtMessage(reward);
    if (this.clanGift && !this.videoProduct && userClan?.id) clans?.sendGift({ purchase: this.itemId });
    user.incProgressCompare(PROGRESS);
    audio.playSound(url('main', 'shop_buy_effect'));
  }

  /** The window gives as it opens, and what was given counts as given whatever becomes of the window. */
  private openRewardWindow(reward: RewardMap, onGiven: () => void): void {
    mirvane.meta.openAnytime('purchaseRewardWindow', () => {
      try {
        openRewards(reward, occasions.purchase);
      } finally {
        onGiven();
      }
    });
  }

  /** Says what was bought, beside its picture if that comes. */
  showBoughtMessage(reward: RewardMap = {}): void {
    const { config, notification, platform } = mirvane;
    if (!this.image) return;
    const { boughtMessage = 'Product.YouBought', boughtMessageParams, moves } = this;
    const coins = reward.gold ?? reward.coins;
    const toReplace = {
      ...boughtMessageParams,
      ...(moves !== undefined && { moves }),
      ...(typeof coins === 'number' && { coins }),
    };
    const isBesidePage = isLocalhost() || platform.traits.files === 'package' || !config.deployment;
    const image = isBesidePage ? this.image.slice(1) : config.deployment + this.image;
    loader.load([image], {
      onDone: (errors) =>
        notification.create(boughtMessage, { toReplace, image: errors ? undefined : image }),
    });
  }

  // ---- late

  /** Delivers what was paid for earlier and never came. Asked only while nothing else has the player's attention. */
  restore(purchase?: PurchaseRecord, onOpened: () => void = () => {}): void {
    const logic = this.restoreLogic && mirvane.restoreLogics[this.restoreLogic];
    const reward = logic?.GetRestoreReward?.(this, purchase) ?? this.restoreReward ?? this.findReward();
    if (!reward) return;
    this.openRewardWindow(reward, () => {
      if (purchase) mirvane.payments.consumePurchase(purchase);
      logic?.OnRestoreSuccess?.(this, purchase);
      onOpened();
    });
    this.showBoughtMessage(reward);
    mirvane.user.incProgressCompare(PROGRESS);
    mirvane.audio.playSound(url('main', 'shop_buy_effect'));
  }

  // ---- reports

  /** The payment is confirmed. */
  logPurchase(purchase?: PurchaseRecord): void {
    const { abTest, payments, paymentsHistory, travelBook, user } = mirvane;
    const { itemId, loadedPriceAmount, loadedCurrencyCode } = this;
    const price = Math.round((this.price ?? 0) * calcPriceCoef() * 100) / 100;
    const textPrice =
      loadedPriceAmount && loadedCurrencyCode
        ? `${loadedPriceAmount} ${loadedCurrencyCode}`
        : this.getCurrentPrice();
    const report = { itemId, price, textPrice, paymentId: purchase?.paymentId ?? '' };
    if (this.type === 'subscription') {
      logEvent(EVENTS.SUBSCRIPTION_BOUGHT, report);
      return;
    }
    logEvent(EVENTS.STATS.PAYMENTS, report);
    if (purchase) payments.logPurchase?.(purchase);
    abTest.allLogEvent(EVENTS.STATS.PAYMENTS, { value: price });
    const expedition = travelBook.getCurrentExpedition();
    if (expedition) {
      const { SPEND, TOTAL } = EVENTS.EXPEDITIONS;
      if (user.registered > EXPEDITIONS_LOG_SINCE) logEvent(SPEND + expedition.id, { value: 100 * price });
      logEvent(TOTAL + expedition.id, { value: price });
    }
    paymentsHistory.addPayment(this);
  }
}

function getFacebookPage(name?: string): string | undefined {
  const { deployment = '', debugMode } = mirvane.config;
  return name && deployment + facebookPage(name, mirvane.settings.language, debugMode);
}

/** What of a pack there is for adverts. */
function reduce({ boosters, ...reward }: RewardMap): RewardMap {
  const entries = Object.entries(reward).map(([type, value]) => {
    const isReduced = VIDEO_AMOUNTS.includes(type) && typeof value === 'number';
    return [type, isReduced ? upToTen((value * VIDEO_SHARE) / 10) : value];
  });
  const packs = Object.entries(isRecord(boosters) ? boosters : {});
  const reduced = packs.map(([id, amount]) => [id, Math.ceil(Number(amount) * VIDEO_SHARE)]);
  return { ...Object.fromEntries(entries), ...(boosters ? { boosters: Object.fromEntries(reduced) } : {}) };
}
