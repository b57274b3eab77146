/*
 * Holds the table that says, for each type of reward, how its value is read, what it changes for
 * the player and how it is pictured and flown. A Reward takes its row from here by type and uses
 * its own defaults for what the row leaves out. Handlers run at the grant and may return a
 * follow-up for the moment of landing, so the change itself never waits for an animation. Missions
 * are looked up in two ways: among the running ones to add points, and among all known ones to
 * find a picture.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { frame, url } from '../../boot/resources/links.ts';
import { hasFrame } from '../../boot/resources/resolve.ts';
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { once } from '../../engine/util/callbacks.ts';
import { mirvane } from '../../mirvane.ts';
import { Messages } from '../core/Messages.ts';
import { missionTypes } from '../core/missionTypes.ts';
import { isRecord } from '../core/storage/RecordFields.ts';
import { type AnimationKind, JUMP_COLLECT_ANIMATION, NO_ANIMATION } from './animationKinds.ts';
import { makeTicket } from './makeTicket.ts';
import type { Reward } from './Reward.ts';
import { type RewardValue, readOne, readPeriod, readRecord, readUnit } from './RewardValue.ts';

/** What follows once the reward has landed: the counters on screen change. */
export type FollowUp = () => void;

/**
 * Every member is optional, so an empty row is valid: such a reward reads a plain amount, changes
 * nothing, and reports a missing icon when its picture is asked for.
 */
export interface RewardType {
  icon?(value: RewardValue): string | Node | undefined;
  /** The large one serves where it is missing. */
  smallIcon?(value: RewardValue): string | undefined;
  /** The control of the interface that counts it. */
  controls?: string;
  /** What has to be loaded to show it. */
  bundle?: string;
  /** Unless its target asks for another one, the source itself flies. */
  flyingAnimation?: AnimationKind;
  /** Where it flies; its own name when not given. */
  target?(reward: Reward): string;
  /** An advert can double it. */
  doubles?: true;
  /** The values of the single rewards that one entry of a map stands for. */
  expand?(value: unknown): unknown[];
  /** Checks a value from outside; plain amounts when not given. */
  read?(type: string, value: unknown): RewardValue;
  /** Changes what the player has. A type without it waits for its feature and gives nothing. */
  handler?(reward: Reward): FollowUp | undefined;
  /** Heard where it arrives, unless a counter of the menu bar has a sound of its own. */
  arrivalSound?(value: RewardValue): string | undefined;
  /** Its number of flying pictures. */
  countIcons?(amount: number, value: RewardValue): number;
  /** The text beside its picture. */
  text?(value: RewardValue, prefix: string): string;
}

/** A reward for each part of a record that has an amount. */
const expandAmounts = (name: string) => (value: unknown) =>
  isRecord(value)
    ? Object.entries(value).flatMap(([key, amount]) => (amount ? [{ [name]: key, amount }] : []))
    : [];

/** Those of tables are small. */
const ROW_ICON_SCALE = 1.4;
const COIN = frame('reward_icons', 'reward_coin_png');
const SMALL_COIN = frame('reward_icons', 'coin_small_png');

/**
 * One row under two names: rubies points to this same object, so a change here counts for both.
 */
const gold: RewardType = {
  icon: () => frame('reward_icons', 'reward_gold_png'),
  smallIcon: () => frame('reward_icons', 'gold_small_png'),
  controls: 'MenuBarGoldItem',
  flyingAnimation: JUMP_COLLECT_ANIMATION,
  target: () => 'hard',
  doubles: true,
  handler(reward) {
    const { user } = mirvane;
    // The occasion becomes EARN.OTHER when the grant does not name one.
    user.earnHard(reward.options.event ?? EVENTS.EARN.OTHER, reward.getAmount(), true);
    return () => user.onChangeGold();
  },
};

const lives: RewardType = {
  icon: () => frame('reward_icons', 'reward_energy_png'),
  smallIcon: () => frame('reward_icons', 'energy_small_png'),
  controls: 'MenuBarLivesItem',
  flyingAnimation: JUMP_COLLECT_ANIMATION,
  target: () => 'lives',
  doubles: true,
  handler(reward) {
    // The object found at the grant is kept for the follow-up, so the lives that were changed are
    // also the ones that tell their listeners.
    const lives = mirvane.boardRewards.findLives();
    lives.give(reward.getAmount(), reward.options.event, true);
    return () => {
      lives.runListeners();
      lives.processRegenerateState();
    };
  },
};

/** Everything that a reward can be. */
export const RewardTypes = {
  gold,
  rubies: gold,
  coins: {
    icon: () => COIN,
    smallIcon: () => SMALL_COIN,
    controls: 'MenuBarCoinsItem',
    flyingAnimation: JUMP_COLLECT_ANIMATION,
    target: () => 'soft',
    // This row has no `doubles`, so Reward.doubleReward returns at once and coins stay as they
    // were given.
    handler(reward) {
      const { user } = mirvane;
      // setSoft takes the new total and not the difference, hence the addition.
      user.setSoft(user.soft + reward.getAmount(), true);
      return () => user.trigger('changeSoft');
    },
  },
  exp: {
    icon: () => frame('reward_icons', 'reward_exp_png'),
    smallIcon: () => frame('reward_icons', 'reward_exp_small_png'),
    controls: 'MenuBarGameLevelItem',
    flyingAnimation: JUMP_COLLECT_ANIMATION,
    doubles: true,
    handler(reward) {
      const { user } = mirvane;
      user.setExp(user.exp + reward.getAmount(), true);
      return () => user.onChangeExp();
    },
  },
  lives,
  energy: { ...lives, countIcons: (amount) => Math.min(5, Math.floor(amount / 5) + 1) },
  unlimitedLives: {
    icon: () => frame('reward_icons', 'life_unlim'),
    smallIcon: () => frame('reward_icons', 'life_unlim_small'),
    controls: 'MenuBarLivesItem',
    target: () => 'lives',
    doubles: true,
    read: readPeriod,
    handler({ value }) {
      // readPeriod has already turned a text such as "3 day" into milliseconds.
      mirvane.unlimitedLives.buy(value.time ?? 0);
      return () => {
        mirvane.audio.playSound(url('main', 'energy_fly_finish_effect'));
        mirvane.lives.onBuyUnlimitedLivesListener();
      };
    },
    // A period is one picture however long it is. The default count would see its milliseconds as
    // an amount and send eight pictures for anything from 100 up.
    countIcons: () => 1,
    text: ({ title = '' }) => Messages.get(title),
  },
  wands: {
    icon: () => frame('reward_icons', 'reward_wand_png'),
    smallIcon: () => frame('reward_icons', 'reward_wand_small_png'),
    controls: 'MenuBarWandsItem',
    flyingAnimation: JUMP_COLLECT_ANIMATION,
    handler: (reward) => mirvane.boardRewards.giveWands(reward.getAmount()),
    // Up to 3 wands each get a picture. From 4 to 49 there are still three, from 50 to 99 four,
    // and from 100 on five.
    countIcons: (amount) => (amount <= 3 ? amount : Math.min(5, Math.floor(amount / 50) + 3)),
  },
  worker: {
    icon: () => frame('reward_icons', 'reward_worker_png'),
    smallIcon: () => frame('reward_icons', 'worker_small_png'),
    controls: 'MenuBarWorkersItem',
    read: readPeriod,
    handler({ value }) {
      // The worker is given now, and the function that comes back is kept until the picture has
      // landed.
      const refresh = mirvane.boardRewards.giveWorker(value);
      return () => {
        mirvane.audio.playSound(url('main', 'workers_fly_finish_effect'));
        refresh();
      };
    },
    countIcons: () => 1,
    // The worker of a subscription shows a number, the one for a period shows the period's title
    // with its time filled in.
    text: ({ amount, subscription, title = '', time = 0 }, prefix) =>
      subscription ? `${prefix}${amount}` : Messages.get(title, { amount: time }),
  },
  units: {
    icon: ({ code = '', stage = 0 }) => mirvane.boardRewards.makeUnitPicture({ code, stage }),
    // The flight has to end where the units go: the name of the target changes together with the
    // option that sends them to the main board.
    target: ({ options }) => (options.toMainWorld ? 'mainWorld' : 'units'),
    // Accepts a single unit as well as a list of them, and makes one reward for each.
    expand: (value) => [value].flat(),
    read: readUnit,
    handler: (reward) => mirvane.boardRewards.giveUnits(reward),
  },
  mission: {
    icon: findMissionIcon,
    // Other missions give undefined here, and Reward.getSmallIcon then fits their large icon into
    // the small height.
    smallIcon: ({ missionType }) => (missionType === missionTypes.TYPE_SOFTFEAST ? SMALL_COIN : undefined),
    flyingAnimation: JUMP_COLLECT_ANIMATION,
    target: ({ value }) => `mission${value.missionType}`,
    // Points for a mission that is not running expand to nothing, so no reward is made of them.
    expand: (value) => (findMission(value) ? [value] : []),
    read: readRecord,
    handler(reward) {
      // Looked up anew at the grant. If the mission is no longer running, the optional calls below
      // do nothing.
      const mission = findMission(reward.value);
      const amount = reward.getAmount();
      // A pass takes its points through an event and leaves nothing to do at the landing. Other
      // missions are updated now and announce it later.
      if (mission?.record.kind === 'pass') {
        mirvane.missionManager.dispatchEvent(mission, { amount });
        return undefined;
      }
      mission?.update(amount, undefined, true);
      // A doubling after the window has closed finishes the whole list again. Missions do not
      // double, so their old follow-up is still in place, and without `once` it would announce the
      // same points twice.
      return once(() => mission?.onUpdateMission(amount));
    },
    arrivalSound: ({ missionType }) =>
      missionType === missionTypes.TYPE_SOFTFEAST ? url('main', 'coins_fly_finish_effect') : undefined,
    countIcons: countMissionIcons,
  },
  battlePass: {
    bundle: 'passbuyticket_window',
    icon: () => makeTicket(),
    flyingAnimation: NO_ANIMATION,
    read: readOne,
    text: () => Messages.get('PassProduct.Title'),
  },
  growthFund: {
    icon: () => frame('reward_icons', 'growth_fund_png'),
    flyingAnimation: NO_ANIMATION,
    read: readOne,
    handler() {
      const { growthFund } = mirvane;
      // Where there is no growth fund, this call and the follow-up both do nothing.
      growthFund?.afterBuy(true);
      return () => growthFund?.onBought();
    },
    text: () => Messages.get('Shop.growthFund.title'),
  },
  kraken: {
    icon: () => frame('reward_icons', 'tentacle_png'),
    flyingAnimation: NO_ANIMATION,
    read: readOne,
    handler: () => mirvane.boardRewards.summonMonsters(),
    // The 3 is fixed text and does not come from the amount, which readOne sets to 1 for a plain
    // true value.
    text: (_value, prefix) => `${prefix}3`,
  },
  cup: {
    // Only the clan's cup has a picture. For another kind Reward.getIcon reports the missing icon
    // and puts an empty node in its place.
    icon: ({ type }) => (type === 'clan' ? frame('reward_icons', 'cup_png') : undefined),
    smallIcon: ({ type }) => (type === 'clan' ? frame('reward_icons', 'cup_small_png') : undefined),
    flyingAnimation: JUMP_COLLECT_ANIMATION,
    target: ({ value }) => `cup${value.type}`,
    read: readRecord,
  },

  // What only other games of the family have.
  boosters: {
    // The frame is checked first because the id comes from outside. An unknown booster gives
    // undefined, which Reward.getIcon reports, and not the name of a frame that does not exist.
    icon: ({ id }) =>
      hasFrame('boosters', `booster_${id}`) ? frame('boosters', `booster_${id}`) : undefined,
    target: ({ value }) => `boosters${value.id}`,
    doubles: true,
    expand: expandAmounts('id'),
    read: readRecord,
  },
  randomBoosters: { read: readRecord },
  keys: { expand: expandAmounts('name'), read: readRecord },
  herolevels: {
    // Turns pairs into records: [['red', 2]] becomes [{ name: 'red', amount: 2 }]. Anything but a
    // list expands to nothing.
    expand: (value) =>
      Array.isArray(value) ? value.map(([color, level]) => ({ name: color, amount: level })) : [],
    read: readRecord,
  },
  stars: { doubles: true },
  simpleStar: {},
  homeStar: {},
  moves: {},
  cards: {},
  slotMachineTicket: {},
  wardrobe: {},
  piggyBank: {},
  clover: { expand: () => [] },
  background_clover: {},
  lantern: {},
} satisfies Record<string, RewardType>;

/**
 * The table uses `satisfies` and no type annotation, so its keys stay literal and this union
 * follows them. A new row extends it by itself.
 */
export type RewardTypeName = keyof typeof RewardTypes;

/** Maps from outside may name anything. */
export function isRewardType(name: string): name is RewardTypeName {
  // Counts own keys only. With the `in` operator a name such as "toString" would pass, as every
  // object inherits it.
  return Object.hasOwn(RewardTypes, name);
}

/** Points of a journey's feast look as in its table. Also when the mission has ended by the time they fly. */
function findMissionIcon({ missionType }: RewardValue): string | Node | undefined {
  if (missionType === undefined) return undefined;
  const counted = mirvane.skins.getSlot('missionTableRowIcon', { type: String(missionType) });
  // The skin may name a picture whose bundle has not been loaded. In that case the mission's own
  // icon below is used.
  if (counted && mirvane.bundleLoader.isLoaded('tablerow_icons')) {
    const point = new Sprite(counted);
    point.setScale(ROW_ICON_SCALE);
    return point;
  }
  // Reads the general list of missions and not the running ones, unlike findMission, so the end of
  // a mission does not take its icon away. An icon that is not among the reward icons gives
  // undefined.
  const icon = mirvane.missions.get(missionType)?.collectIcon;
  return icon && hasFrame('reward_icons', icon) ? frame('reward_icons', icon) : undefined;
}

function findMission(value: unknown) {
  // Takes any value, since maps from outside reach it through `expand`. What is not a record, or
  // has a missionType that is neither text nor number, finds no mission.
  const type = isRecord(value) ? value.missionType : undefined;
  return typeof type === 'string' || typeof type === 'number'
    ? mirvane.missionManager.findRunningMission(type)
    : undefined;
}

/** The larger the prize, the more of it flies. */
export function countIcons(amount: number): number {
  if (amount >= 100) return 8;
  if (amount >= 50) return 5;
  // Amounts of 1 and 2 fly as that many pictures, 3 to 49 as three, and 0 as none.
  return Math.min(3, amount);
}

function countMissionIcons(amount: number, { missionType }: RewardValue): number {
  // Gives `most` pictures from the large bound on, one fewer from the middle bound, and two fewer
  // for any smaller amount except 0. With steps(500, 150, 4), 600 gives 4, 200 gives 3 and 20
  // gives 2.
  const steps = (large: number, middle: number, most: number) => {
    if (amount >= large) return most;
    if (amount >= middle) return most - 1;
    return amount ? most - 2 : 0;
  };
  switch (missionType) {
    case missionTypes.TYPE_KRAKENFEAST:
      // Each tentacle is shown up to three, and larger amounts add no more pictures, whereas the
      // default would go up to 8.
      return Math.min(3, amount);
    case missionTypes.TYPE_SOFTFEAST:
      return steps(500, 150, 4);
    case missionTypes.TYPE_LIVESFEAST:
      return steps(20, 10, 3);
    default:
      return countIcons(amount);
  }
}
