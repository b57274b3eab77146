import type { SceneName } from '../../../boot/Environment.ts';
import { runCleaners } from '../../../engine/cleaners.ts';
import type { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { display } from '../../../levels/placements/Placement.ts';
import { type PlacementWindow, placementWindows } from '../../../levels/placements/placementWindows.ts';
import { mirvane } from '../../../mirvane.ts';
import type { ForceConfig } from '../forces/forcesTable.ts';

/** A counter as its table describes it. */
export interface MenuBarEntry {
  name: string;
  modelClass?: new (config: MenuBarEntry) => MenuBarItem;
  /** The kinds of reward that fly here. */
  targets: string | readonly string[];
  availableOnScenes(): readonly SceneName[];
  value?(): number;
  /** Has the item told of changes of its value. What it subscribes to belongs to the item. */
  updater?(changeText: () => void, item: MenuBarItem): void;
  /** Whether there is news behind the counter. */
  attention?(): boolean;
  plusButton?: boolean;
  icon?: string;
  /** Where there are two lines, it stands in the lower one. */
  lowerLine?: boolean;
  /** Carries a ticket while there is a lottery. */
  lottery?: boolean;
  /** Opened by a click. Without this window there is neither click nor plus. */
  onClickWindow?: PlacementWindow;
  /** Another control that stays visible with that window. */
  keepOpenWithWindow?: string;
  /** Without payments it opens nothing, either. */
  needPayments?(): boolean;
  /** Points the counter out, once. */
  force?: ForceConfig;
  /** Of an amount that arrives. */
  deltaSound?: string;
  withoutSparks?: boolean;
}

/** One counter of the menu bar. It lives as long as the program; the views of each scene take over its hooks. */
export class MenuBarItem {
  stopped = true;
  /** What the player sees. A reward that is still on its way to the counter is not in it. */
  currentValue = 0;
  attention = false;
  /** Points at the counter. */
  finger = false;
  timer: CountDown | undefined;

  onChangeText: (delta: number) => void = () => {};
  onAttention: (isOn: boolean) => void = () => {};
  onFinger: () => void = () => {};
  /** Goes on when the player has seen the force. */
  onShowForce: (done: () => void) => void = (done) => done();

  constructor(readonly config: MenuBarEntry) {}

  // ---- its life on a scene

  isAvailableOnScene(): boolean {
    return mirvane.environment.hasScene(this.config.availableOnScenes());
  }

  /** Runs for each scene that has the counter, and again whenever its bar is built anew: that one goes on as it was. */
  init(): void {
    const isNew = this.stopped;
    runCleaners(this);
    this.stopped = false;
    if (isNew) this.refresh();
    this.config.updater?.(() => this.changeText(), this);
    if (this.config.attention) mirvane.adsLimits.on('update', () => this.updateAttention(), this);
    this.updateAttention();
    this.customInit();
    if (isNew) this.updateTimer();
  }

  protected customInit(): void {}

  stop(): void {
    this.stopped = true;
    this.stopTimer();
    runCleaners(this);
  }

  protected updateTimer(): void {}

  protected stopTimer(): void {
    this.timer?.stop();
    this.timer = undefined;
  }

  // ---- what it shows

  getControlName(): string {
    return `MenuBar${this.config.name}`;
  }

  hasPlusButton(): boolean {
    return this.config.plusButton === true;
  }

  hasTicket(): boolean {
    return this.config.lottery === true;
  }

  getCurrentValue(): number {
    return this.config.value?.() ?? 0;
  }

  /** From now on the player sees all that there is. */
  protected refresh(): void {
    this.currentValue = this.getCurrentValue();
  }

  /** A given amount is shown as it is, whatever the difference. */
  changeText(given = 0): void {
    const before = this.currentValue;
    this.refresh();
    this.onChangeText(given || this.currentValue - before);
  }

  updateAttention(): void {
    const { config, stopped } = this;
    if (stopped || !config.attention) return;
    const isOn = config.attention();
    if (isOn === this.attention) return;
    this.attention = isOn;
    this.onAttention(isOn);
  }

  setFinger(isOn: boolean): void {
    if (isOn === this.finger) return;
    this.finger = isOn;
    this.onFinger();
  }

  // ---- what a click does

  canOpen(): boolean {
    const { onClickWindow, needPayments } = this.config;
    if (!onClickWindow || !placementWindows[onClickWindow]) return false;
    return !(mirvane.flags.videoAdsMainMonetization && needPayments?.());
  }

  /** The force that points here may run. */
  canActionNow(): boolean {
    const { force } = this.config;
    return !mirvane.meta.isFocused() || (force !== undefined && mirvane.forces.isRunningForce(force));
  }

  action(): void {
    mirvane.forces.closeRunningForce();
    this.setFinger(false);
    const { onClickWindow, keepOpenWithWindow } = this.config;
    const { open } = placementWindows[onClickWindow!]!;
    const controls = [this.getControlName(), keepOpenWithWindow].filter((name) => name !== undefined);
    display('MenuBarItemWindow', [open], controls);
  }
}
