import { frame } from '../../boot/resources/links.ts';
import type { UnitsShopTab } from '../../features/shop/units/UnitsShopTab.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { Prizes } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';
import { type ShopTab, shopTabs } from '../../units/families/names.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Component } from './Component.ts';
import { openAtUnit } from './openAtUnit.ts';

const NEW_GOODS = { sprite: frame('merge', 'prize_exclamation') };
const CRYSTALS = { sprite: frame('merge', 'bp_crystal_png') };
const CONTROLS = ['MenuBarGoldItem', 'MenuBarCoinsItem'];
const CINEMAS: readonly ShopTab[] = [
  shopTabs.UNITS_ADS,
  shopTabs.UNITS_ADS_VIP,
  shopTabs.UNITS_ADS_UNDECIDED,
];

/** The building is the door to a shop. It shows what is free there, or that there are new goods. */
export class UnitsShopComponent implements Component {
  readonly kind = 'UnitsShopComponent';
  // While a sale pass has something left to do, the shops of the island show what it collects.
  onShowCrystals: () => void = () => {};
  onHideCrystals: () => void = () => {};
  private product: Prizes | undefined;
  private readonly subscriptions: readonly { clear(): void }[];

  constructor(readonly unit: Unit) {
    const update = () => this.assignProduct();
    const { tab, vip_tab: vip, undecided_tab: undecided } = unit.getData();
    this.subscriptions = [
      ...[tab, vip, undecided].flatMap((each) => each ?? []).map((each) => onShopChanged(each, update)),
      ...(vip ? onPayerChanged(`shop${unit.instanceId}`, update) : []),
      mirvane.eventBus.on('unitAvailable', (other) => this.onNewUnit(other)),
    ];
    this.assignProduct();
    if (mirvane.travelBook.isExpedition()) mirvane.sideBar.resetByClassName('ExpeditionShopIcon');
  }

  /** The cinema shows other films to those who pay. */
  get tab(): ShopTab {
    const { tab, vip_tab: vip, undecided_tab: undecided } = this.unit.getData();
    if (!vip) return tab!;
    const status = mirvane.paymentsHistory.getStatus();
    return (status === 'vip' && vip) || (status === 'undecided' && undecided) || tab!;
  }

  private get shop(): UnitsShopTab {
    return mirvane.unitsShop.getTab(this.tab);
  }

  /** Materials have a shop of their own, which follows what the player builds with. */
  private onNewUnit({ code }: UnitReference): void {
    const type = mirvane.families.get(code)?.type;
    if (type === 'resource' && this.unit.code === 'resourceshop') this.assignProduct();
    if (type === 'unitsshop') mirvane.toolbar.resetByType('unitshop');
  }

  private assignProduct(): void {
    const { unit, product } = this;
    if (unit.getData().toyfactory) return;
    const wanted = this.findProduct();
    if (nameOf(wanted) === nameOf(product)) return;
    this.product = wanted;
    unit.setPrizes(wanted);
  }

  private findProduct(): Prizes | undefined {
    const { shop, tab } = this;
    const free = shop.getFreeProduct();
    if (free) return [{ ...free.unit }];
    const canBuy = !CINEMAS.includes(tab) || mirvane.rewardedAdsManager.isEnabled();
    if (shop.fresh && canBuy) return NEW_GOODS;
    return shop.isCrystalsAvailable() ? CRYSTALS : undefined;
  }

  checkCrystals(): void {
    if (this.shop.isCrystalsAvailable()) this.onShowCrystals();
    else this.onHideCrystals();
  }

  /** A pass has begun or ended. */
  refresh(): void {
    this.assignProduct();
    this.checkCrystals();
  }

  /** Something is free there now. */
  hasGift(): boolean {
    return this.shop.getFreeProduct() !== undefined;
  }

  /** What is for sale now. */
  listGoods(): UnitReference[] {
    return this.shop.generateProducts().map(({ unit }) => unit);
  }

  /** The prize is only shown: the player takes it inside. */
  handlePrizes(): boolean {
    const { unit, tab } = this;
    openAtUnit(unit, { focus: 'displayUnitsShop', controls: CONTROLS }, () =>
      mirvane.unitsShop.openWindow({ tab }),
    );
    return true;
  }

  handleClick(): boolean {
    return this.handlePrizes();
  }

  destructor(): void {
    for (const subscription of this.subscriptions) subscription.clear();
  }
}

const onShopChanged = (tab: ShopTab, update: () => void) =>
  mirvane.unitsShop.getTab(tab).on('stateChanged', update);

/** With a level or a payment the player may count as another kind of payer. */
function onPayerChanged(name: string, update: () => void): { clear(): void }[] {
  const { onAddPaymentListeners: listeners } = mirvane.paymentsHistory;
  listeners.set(name, update);
  return [mirvane.user.on('incLevel', update), { clear: () => void listeners.delete(name) }];
}

const nameOf = (prizes: Prizes | undefined): string => JSON.stringify(prizes ?? '');
