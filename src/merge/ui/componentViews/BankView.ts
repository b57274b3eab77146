/*
 * Shows at a bank's unit whether it can be tapped: a pulse with a sound when it is ready, an icon
 * when an advert is on offer, and a timer while it waits. The bank's hooks refresh the pulse on a
 * change of state and the signs on a change of the rewarded adverts. Both are refreshed together
 * once the view is placed and whenever the unit's additional views are shown or hidden. Each
 * refresh works out everything from the current state, so it can be repeated.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, json, url } from '../../../boot/resources/links.ts';
import { easeIn, scaleTo } from '../../../engine/actions/index.ts';
import { onClick } from '../../../engine/listeners.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../../framework/ui/views/CountDownView.ts';
import type { Spine } from '../../../framework/ui/views/Spine.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import { makeSpine } from '../../../map2d/view/effects.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import { Bank } from '../../components/Bank.ts';
import { whenPlaced } from './later.ts';
import { startPulse, stopPulse } from './PulsingView.ts';
import { popOut } from './popping.ts';

const POP = 0.3;

/**
 * The advert icon of each view, at most one. The weak keys let a discarded view go.
 */
const icons = new WeakMap<UnitView, Spine>();

/**
 * Both functions are declared further down; hoisting makes them usable here.
 */
const bind = bindHooks<Bank, UnitView>({ onChangeState: updatePulse, onUpdateRewarded: updateSigns });

/** Invites a tap when there is a coin, and tells when there will be one. */
export function BankView(bank: Bank, view: UnitView): void {
  const { unit } = view;
  const update = () => {
    // The listeners below belong to the unit and may outlive this view, so the current one is
    // asked for each time.
    const current = unit.onGetView();
    if (!current) return;
    updatePulse(current);
    updateSigns(current);
  };
  bind(bank, view);
  // Stored under a fixed key, so making the unit's view again replaces the listener instead of
  // adding a second.
  unit.showAdditionalViewsListeners.bankView = update;
  unit.hideAdditionalViewsListeners.bankView = update;
  whenPlaced(view, update);
}

function updatePulse(view: UnitView): void {
  const { unit } = view;
  // Stopping first keeps pulses from piling up and also ends the pulse of a bank that is no longer
  // ready.
  stopPulse(view);
  if (unit.findComponent('Bank')!.state !== Bank.STATE_READY || unit.additionalViewsHidden) return;
  mirvane.audio.playSound(url('bank', 'bank_ready_effect'));
  startPulse(view);
}

function updateSigns(view: UnitView): void {
  const { unit } = view;
  const bank = unit.findComponent('Bank')!;
  const isShown = !unit.additionalViewsHidden;
  const isVIP = mirvane.paymentsHistory.isVIP();
  // A VIP is treated as having no advert. With 30 left to wait and an advert available, others see
  // no timer, while a VIP gets one starting at 30.
  const hasAdvert = bank.isAdsAvailable() && !isVIP;
  if (isShown && bank.state === Bank.STATE_READY && hasAdvert) addIcon(view);
  else removeIcon(view);
  const left = bank.getTimeLeft();
  if (isShown && bank.state === Bank.STATE_WAIT && left > 0 && !hasAdvert) addTimer(view, left);
  else view.removeAdditionalView('timer');
}

function addIcon(view: UnitView): void {
  // No second icon is made while one is registered, and without a spine the bank simply goes
  // without.
  const icon = !icons.has(view) && makeSpine(json('bank', 'bank_ads_icon'));
  if (!icon) return;
  icons.set(view, icon);
  view.sprite.addChild(icon).setPositionRound(styles.BankView.ads);
  icon.setAnimationAndIdleAfter('animation', 'idle');
  onClick(icon, () => view.handleClick());
  icon.setScale(0);
  icon.runAction(scaleTo(POP, 1).easing(easeIn(2)));
}

function removeIcon(view: UnitView): void {
  // The entry is dropped at once, so a new icon can be added without waiting for the old one.
  popOut(icons.get(view));
  icons.delete(view);
}

function addTimer(view: UnitView, left: number): void {
  const { width, height } = styles.BankView.timer;
  const timer = CountDownView.create(new CountDown(left), {
    font: styles.FONTS.COMPONENT_TIMER_TEXT,
    background: { frame: frame('bank', 'timer_bg_png'), width, height },
    icon: { json: json('merge', 'timer_icon_json') },
  });
  timer.setPositionRound(styles.BankView.timer, { x: 0, y: 0, ...view.getContentSize() });
  // Each refresh builds a new timer. The last argument, worked out before the insertion, tells
  // whether one was already there.
  view.insertAdditionalView('timer', timer, view.getAdditionalView('timer') !== undefined);
}
