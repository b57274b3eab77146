import type { SpeedUpOptions } from '../../../boot/doors.ts';
import { host } from '../../../engine/host.ts';
import { mirvane } from '../../../mirvane.ts';
import type { RewardSource } from '../../rewards/flights.ts';
import { Button, type ButtonSettings } from '../Button.ts';

/** What it has in common with other buttons. */
type CommonSettings = Pick<
  ButtonSettings,
  | 'type'
  | 'width'
  | 'height'
  | 'disabled'
  | 'mark'
  | 'textVariant'
  | 'click_effect'
  | 'swallowTouches'
  | 'ignoreOnTouchMoved'
>;

export interface UseGoldSettings extends CommonSettings {
  price?: number;
  /** Coins will do while the event for that runs. */
  canCoins?: boolean;
  /** Shows the sign for saved time behind the price. */
  speedUp?: boolean;
  onClicked(): void;
  /** Asked before anything is paid. */
  filter?(): boolean;
  eventName?: string;
  /** From where coins fly; the button itself when not given. */
  source?: RewardSource;
  /** Asks the player first; that window takes the payment. Read with the press: time has passed by then. */
  confirmWindowOptions?(): Pick<SpeedUpOptions, 'price' | 'timeLeft' | 'totalDuration'>;
  /** What hints call this button. */
  adviceTarget?: string;
}

/** So many milliseconds after it has come a series of quick taps is not meant for the button. */
const HASTE = 1000;

/** A button with a price that is paid with the press. */
export class UseGoldButton extends Button {
  /** Coins for a piece of gold. */
  static readonly RUBY_COINS_RATE = 5;

  readonly adviceTarget: string | undefined;
  readonly price: number;
  readonly paysInCoins: boolean;
  private readonly since = host.now();
  /** One of several quick taps, of which the first was for what has been there before. */
  private isHasty = false;

  constructor(readonly offer: UseGoldSettings) {
    const { price = 0, canCoins, speedUp, type, width, height, disabled, mark, textVariant } = offer;
    const { click_effect, swallowTouches, ignoreOnTouchMoved } = offer;
    const paysInCoins = price > 0 && !!canCoins && mirvane.missionManager.hasBoostTime();
    const shownPrice = paysInCoins ? price * UseGoldButton.RUBY_COINS_RATE : price;
    super({
      type,
      width,
      height,
      disabled,
      mark,
      textVariant,
      click_effect,
      swallowTouches,
      ignoreOnTouchMoved,
      text: UseGoldButton.getText(shownPrice, paysInCoins, speedUp),
      filter: (touch) => {
        if (touch)
          this.isHasty =
            touch.firstTapTime !== touch.startTime && Math.abs(touch.startTime - this.since) < HASTE;
        return true;
      },
      onClicked: () => this.pay(),
    });
    this.adviceTarget = offer.adviceTarget;
    this.price = shownPrice;
    this.paysInCoins = paysInCoins;
  }

  static getText(price: number, inCoins: boolean, speedUp = false): string {
    const text = price ? `${inCoins ? '@@' : '$$'}${price}` : 'UseGoldButton.free';
    return speedUp ? `${text}>>` : text;
  }

  private pay(): void {
    const { confirmWindowOptions, filter, onClicked } = this.offer;
    if (this.price > 0 && this.isHasty) return;
    if (!mirvane.travelBook.keepsSelling(this.price) || filter?.() === false) return;
    if (confirmWindowOptions) this.showConfirmWindow(confirmWindowOptions());
    else if (this.takeCurrency()) onClicked();
  }

  /** Whoever has too little is led to the shop. */
  private takeCurrency(): boolean {
    const { price, paysInCoins } = this;
    const { eventName = '', source } = this.offer;
    const { user } = mirvane;
    return paysInCoins
      ? user.spendSoft(eventName, price, { source: source ?? this })
      : user.spendHard(eventName, price);
  }

  private showConfirmWindow(options: ReturnType<NonNullable<UseGoldSettings['confirmWindowOptions']>>): void {
    const { eventName, onClicked } = this.offer;
    mirvane.meta.openAnytime('ConfirmSpeedUpWindow', () =>
      mirvane.openConfirmSpeedUpWindow({ ...options, eventName, callback: onClicked }),
    );
  }
}
