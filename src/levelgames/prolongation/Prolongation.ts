import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { textKey } from '../../boot/resources/names.ts';
import type { ForceConfig } from '../../features/hud/forces/forcesTable.ts';
import { PaymentsHistory } from '../../features/monetisation/payments/PaymentsHistory.ts';
import { Product } from '../../features/shop/Product.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { mirvane } from '../../mirvane.ts';
import type { LevelGame, MovesOptions } from '../game/LevelGame.ts';
import { LEVEL_FORCES } from '../levelForces.ts';
import { listBreaks } from './listBreaks.ts';

/** What the player would have to go on with: moves, time before a bomb bursts, or fewer flags. */
export type ProlongationType = 'moves' | 'bomb' | 'flags';

export interface ProlongationOffer {
  /** Only where moves are what is missing. */
  moves?: number;
  /** With codes for icons. */
  text: string;
  onClick(): void;
  free?: true;
  force?: ForceConfig;
  /** Prizes on top of it. */
  bonus?: number;
  /** Bears a lottery ticket while there is a lottery. */
  lottery?: true;
}

/** For each further time in one level. */
const PRICES = [100, 300, 500, 700, 1000];
/** By what the player has spent so far. */
const PRODUCTS = ['addMoves1', 'addMoves1', 'addMoves2', 'addMoves3', 'addMoves5'];
const MOVES = 5;
const TILE = { price: 100, moves: 3 };
/** Whoever has much gets more at once. */
const RICH = { gold: 500, price: 250, moves: 10 };
const LAST_LEVEL_OF_GIFT = 1.4;
const NEARLY_DONE = 0.85;
/** Milliseconds until the new moves are seen. */
const DELAY = { cards: 300, usual: 700 };

/** Lets a player who has run out of moves go on with the level. */
export class Prolongation {
  /** How often it was paid for with gold. */
  private counter = 0;
  /** The player goes on. */
  onAddMoves: (moves: number, options: MovesOptions) => void = () => {};

  constructor(private readonly game: LevelGame) {}

  /** Nothing can be used any more. */
  isOver(): boolean {
    const { outcome, stopped } = this.game;
    return outcome !== undefined || stopped;
  }

  private get isTiles(): boolean {
    return mirvane.config.type === 'tile3';
  }

  // ---- offers

  /** The main one comes first. */
  getOffers(type: ProlongationType): ProlongationOffer[] {
    if (this.isFree()) return [this.getFreeOffer(type)];
    const { abTest, adsLimits, flags } = mirvane;
    const offers = [this.getCoinsOffer(type)];
    if (type !== 'moves' || this.isTiles || abTest.SINGLE_OFFER()) return offers;
    if (adsLimits.state('PROLONG') === 'ready') offers.push(this.getAdsOffer());
    else if (!flags.videoAdsMainMonetization) offers.push(...this.listProductOffers());
    return offers;
  }

  private getFreeForce(): ForceConfig {
    return mirvane.config.type === 'solitaire' ? LEVEL_FORCES.FREE_ADD_MOVES : LEVEL_FORCES.FREE_PROLONGATION;
  }

  /** The first time costs a newcomer nothing. */
  isFree(): boolean {
    const { forces, user } = mirvane;
    return user.getFloatLevel() <= LAST_LEVEL_OF_GIFT && !forces.isShown(this.getFreeForce().id);
  }

  private isRich(): boolean {
    const { paymentsHistory, user } = mirvane;
    const isWhale = paymentsHistory.classify() >= PaymentsHistory.BRACKET_WHALE;
    return this.counter === 0 && (isWhale || user.gold > RICH.gold);
  }

  getAmountByCoins(isFree = false): number {
    if (this.isTiles) return TILE.moves;
    return !isFree && this.isRich() ? RICH.moves : MOVES;
  }

  getCoinsPrice(): number {
    if (this.isTiles) return TILE.price;
    return this.isRich() ? RICH.price : PRICES[this.counter]!;
  }

  private getFreeOffer(type: ProlongationType): ProlongationOffer {
    const moves = type === 'moves' ? this.getAmountByCoins(true) : undefined;
    const force = this.getFreeForce();
    const onClick = () => {
      mirvane.forces.saveForce(force.id);
      report(0);
      this.addMoves(moves);
    };
    return { moves, text: textKey('FREE'), free: true, force, onClick };
  }

  private getCoinsOffer(type: ProlongationType): ProlongationOffer {
    const moves = type === 'moves' ? this.getAmountByCoins() : undefined;
    const price = this.getCoinsPrice();
    const onClick = () => {
      if (!mirvane.user.spendHard(EVENTS.SPENT.CONTINUE, price)) return;
      this.game.stake.addGold(price);
      this.counter = Math.min(this.counter + 1, PRICES.length - 1);
      report(price);
      this.addMoves(moves);
    };
    return { moves, text: `${Messages.get('PlayOn')} $$${price}`, onClick };
  }

  private getAdsOffer(): ProlongationOffer {
    const onClick = () =>
      mirvane.rewardedAdsManager.loadAndPlay(EVENTS.ADS.EXTEND, () => {
        mirvane.adsLimits.watch('PROLONG');
        this.addMoves(MOVES);
      });
    return { moves: MOVES, text: '## Watch', onClick };
  }

  /** None where the shop does not have it. */
  private listProductOffers(): ProlongationOffer[] {
    const product = Product.Create(PRODUCTS[mirvane.paymentsHistory.classify()]!);
    if (!product) return [];
    const { bonus, moves } = product;
    const onClick = () => {
      // The store may confirm it when the level is over: then gold comes in their place.
      const exchange = () => {
        product.reward = product.restoreReward;
      };
      const { game } = this;
      const waits = [game.on('outcome', exchange), game.on('stop', exchange)];
      product.buy((isBought) => {
        for (const wait of waits) wait.clear();
        if (isBought && !this.isOver()) this.addMoves(moves, bonus);
      });
    };
    const text = `${Messages.get('PlayOn')} ${product.getCurrentPrice()}`;
    return [{ moves, bonus, text, lottery: true, onClick }];
  }

  /** They count at once, and are seen a little later. */
  private addMoves(moves = 0, bonus?: number): void {
    const options = { delay: mirvane.config.type === 'solitaire' ? DELAY.cards : DELAY.usual, bonus };
    // An advert may last longer than the level.
    if (moves && !this.isOver()) this.game.addMoves(moves, options);
    this.onAddMoves(moves, options);
  }

  // ---- words

  getText(type: ProlongationType, bombMoves = 0): string {
    if (type === 'bomb') return Messages.get('PostponeBombWindow.addMoves', { moves: bombMoves });
    return Messages.get(type === 'flags' ? 'RemoveFlagsWindow.text' : 'ProlongationWindow.addMoves');
  }

  /** Why it would be a pity to give up; nothing when it would not. */
  getAlertMessage(): string | undefined {
    const isNearlyDone = this.game.getPercentOfCompletion() >= NEARLY_DONE;
    const hasLosses = listBreaks(this.game).length > 0;
    if (!isNearlyDone && !hasLosses) return undefined;
    const keys = [
      'GiveUpAlert.text1',
      !hasLosses && 'AddMovesWindow.nearlyDoneGiveUp',
      hasLosses && 'GiveUpAlert.text2',
    ];
    return keys.flatMap((key) => (key ? Messages.get(key) : [])).join('\n');
  }
}

function report(price: number): void {
  logEvent(EVENTS.HINT_USED, { value: price });
  logEvent(`${EVENTS.MOVES_BOUGHT}_${price}`);
}
