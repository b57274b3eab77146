import { EVENTS } from '../../boot/base/events.ts';
import { EventEmitter } from '../../engine/EventEmitter.ts';
import { host, type TimerId } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { AdvertAim } from '../../features/monetisation/ads/advertAims.ts';
import { openRewards } from '../../framework/rewards/openRewards.ts';
import { type RewardMap, RewardsList } from '../../framework/rewards/RewardsList.ts';
import { saveSoon } from '../../framework/rewards/saveSoon.ts';
import { mirvane } from '../../mirvane.ts';
import { boosterTypes } from '../boosters/boosterTypes.ts';

/** What the advert needs to know of the screen, and what it does in a level that is played. */
export interface FlyingAdPlace {
  kind: 'level' | 'main' | 'slotMachine';
  /** So many moves were made. */
  moves?: number;
  /** There is something that the player could be shown. */
  canDiscover?: boolean;
  /** Something moves in the level. */
  isBusy?(): boolean;
  /** The booster has landed, and is used at once. */
  use?(booster: number): void;
}

interface Offer {
  aim: AdvertAim;
  event: string;
  skin: string;
  isWanted(place: FlyingAdPlace): boolean;
  reward: RewardMap | ((watched: number) => RewardMap);
  /** The id of a booster that is used at once, as it would be of no use later. */
  use?: number;
  /** Where it flies, when that is not its own counter. */
  target?: 'field' | 'moves';
}

const { ADS, EARN } = EVENTS;
const { COMBO, DISCOVER, HINT, MOVES } = boosterTypes;
const COOLDOWN = parseInterval('15 seconds');
const LEVEL_DELAY = parseInterval('1 minute');
const DURATION = parseInterval('45 seconds');
const USED_MOVES = 3;

const inLevel = ({ kind }: FlyingAdPlace) => kind === 'level';
const isUnderWay = (place: FlyingAdPlace) => inLevel(place) && (place.moves ?? 0) >= USED_MOVES;
const onMain = ({ kind }: FlyingAdPlace) => kind === 'main';
const booster = (id: number) => ({ reward: { boosters: { [id]: 1 } }, use: id });

/** The oftener it is watched, the less it pays. */
const goldFor = (watched: number): RewardMap => ({
  gold: [20, 10, 5][[4, 11, 21].findIndex((limit) => watched < limit)] ?? 2,
});

/** In its turn, one of those that fit the screen. */
const OFFERS: readonly Offer[] = [
  { aim: 'HINT', event: ADS.HINT, skin: 'hint', isWanted: inLevel, ...booster(HINT) },
  { aim: 'STAR', event: ADS.STAR, skin: 'star', isWanted: onMain, reward: { simpleStar: 1 } },
  {
    ...{ aim: 'TICKET', event: ADS.TICKET, skin: 'ticket', reward: { slotMachineTicket: 1 } },
    isWanted: ({ kind }) => kind === 'slotMachine',
  },
  { aim: 'COMBO', event: ADS.COMBO, skin: 'combo', isWanted: isUnderWay, ...booster(COMBO), target: 'field' },
  {
    ...{ aim: 'DISCOVER', event: ADS.DISCOVER, skin: 'hint', ...booster(DISCOVER) },
    isWanted: (place) => inLevel(place) && place.canDiscover === true,
  },
  { aim: 'CARDS', event: ADS.CARDS, skin: 'hint', isWanted: inLevel, reward: { cards: 2 } },
  { aim: 'FLYING_GOLD', event: ADS.FLYING_GOLD, skin: 'coin', isWanted: onMain, reward: goldFor },
  {
    ...{ aim: 'FLYING_MOVES', event: ADS.FLYING_MOVES, skin: 'moves', isWanted: isUnderWay },
    ...{ ...booster(MOVES), target: 'moves' },
  },
];

interface FlyingAdEvents {
  changeType: [];
  enable: [];
  disable: [];
  /** The player has tapped it. */
  activate: [];
  /** Whether it may be seen. */
  toggle: [isVisible: boolean];
}

/** A small bonus that flies over the screen now and then. Whoever taps it sees an advert, and has what fits the screen. */
export class FlyingAd extends EventEmitter<FlyingAdEvents> {
  private offer: Offer | undefined;
  private nextTime = 0;
  private leaving: TimerId | undefined;
  enabled = false;

  constructor(private place: FlyingAdPlace) {
    super();
  }

  start(): this {
    mirvane.meta.registerControl('flyingAd', (isVisible) => {
      if (this.enabled) this.trigger('toggle', isVisible);
    });
    return this;
  }

  /** Another screen has come. */
  reset(place: FlyingAdPlace): void {
    this.disable();
    this.place = place;
    this.offer = undefined;
    if (inLevel(place) && mirvane.config.type === 'board') this.setDelay(LEVEL_DELAY);
  }

  getSkin(): string | undefined {
    return this.offer?.skin;
  }

  needUpdate(): boolean {
    return !this.enabled && host.now() >= this.nextTime;
  }

  private setDelay(milliseconds: number): void {
    this.nextTime = host.now() + milliseconds;
  }

  /** Asked when the player does nothing, or is free. */
  update(): void {
    if (!this.needUpdate()) return;
    const isOffered = ({ aim, isWanted }: Offer) =>
      mirvane.adsLimits.state(aim) === 'ready' && isWanted(this.place);
    const offers = OFFERS.filter(isOffered);
    const offer = offers[Math.floor(host.random() * offers.length)];
    if (!offer) return;
    if (offer !== this.offer) {
      this.offer = offer;
      this.trigger('changeType');
    }
    this.enable();
  }

  private enable(): void {
    if (mirvane.meta.isFocused()) return;
    this.enabled = true;
    if (inLevel(this.place)) this.leaving = host.setTimeout(() => this.leave(), DURATION);
    this.trigger('enable');
  }

  /** Nobody has tapped it. */
  private leave(): void {
    this.setDelay(parseInterval(mirvane.config.debugMode ? '30 seconds' : '1 minute'));
    this.disable();
  }

  disable(): void {
    if (!this.enabled) return;
    host.clearTimeout(this.leaving);
    this.enabled = false;
    this.trigger('disable');
  }

  onClick(): void {
    const { offer, place } = this;
    if (!this.enabled || !offer || place.isBusy?.()) return;
    mirvane.rewardedAdsManager.loadAndPlay(offer.event, () => {
      mirvane.adsLimits.watch(offer.aim);
      this.reward(offer, place);
    });
    host.clearTimeout(this.leaving);
    this.setDelay(COOLDOWN);
    this.enabled = false;
    this.trigger('activate');
  }

  private reward({ aim, reward, target, use }: Offer, place: FlyingAdPlace): void {
    const map = typeof reward === 'function' ? reward(mirvane.adsLimits.getWatchCount(aim)) : reward;
    const { meta } = mirvane;
    const options = { event: EARN.FLYING, target };
    // The player has seen the advert: what may have to wait is only the window.
    const rewards = new RewardsList(map, options);
    rewards.receiveRewards();
    saveSoon();
    meta.displayWhenFreeFocus({
      focus: 'FlyingAdReward',
      action: (done) => {
        const finish = () => {
          done();
          if (use !== undefined) place.use?.(use);
        };
        meta.openWindow(finish, () => openRewards(rewards, options));
      },
    });
  }
}
