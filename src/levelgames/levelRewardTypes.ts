/*
 * Fills in how the rewards that levels bring look and what they do when they are given. Each row
 * holds just the fields that it sets, and installation copies them onto the existing reward types.
 * Handlers apply a reward to the running level, to a mission or to a part of the main game, and do
 * nothing where that target is absent. Some return a function that the caller runs later to
 * announce the change; the others return undefined.
 */
import { frame, json } from '../boot/resources/links.ts';
import { Sprite } from '../engine/Sprite.ts';
import { once } from '../engine/util/callbacks.ts';
import type { Mission } from '../features/missions/Mission.ts';
import { getTableRowIcon } from '../features/missions/tables/createMissionTable.ts';
import { Messages } from '../framework/core/Messages.ts';
import { type MissionType, missionTypes } from '../framework/core/missionTypes.ts';
import { type RewardType, type RewardTypeName, RewardTypes } from '../framework/rewards/RewardTypes.ts';
import { readPlain } from '../framework/rewards/RewardValue.ts';
import { PersonsLibrary } from '../framework/ui/persons/PersonsLibrary.ts';
import { Spine } from '../framework/ui/views/Spine.ts';
import { mirvane } from '../mirvane.ts';
import { boosterIcon } from './boosters/boosterTable.ts';
import { runningLevel } from './game/runningLevel.ts';
import { WardRobeMissionLogic } from './wardrobe/WardRobeMissionLogic.ts';

/**
 * A mission that exists but does not run counts as none, so callers need a single check for
 * undefined.
 */
const running = (mission: Mission | undefined) => (mission?.isRunning() ? mission : undefined);
/**
 * Looked up anew at each call, because the running game changes from level to level.
 */
const findSecondary = () => running(runningLevel.game?.secondaryMission);

/** What is found in levels, by the tournaments that it counts for. */
const COLLECTED = new Map<MissionType, string>([
  [missionTypes.TYPE_COMBO, frame('tournament_icon', 'fly_clover_png')],
  [missionTypes.TYPE_COLLECT_MARK, frame('tournament_icon', 'fly_rose_png')],
  [missionTypes.TYPE_BURN_NEARBY, frame('tournament_icon', 'fly_tulip_png')],
]);

const rows: Partial<Record<RewardTypeName, Partial<RewardType>>> = {
  boosters: {
    icon: ({ id }) => boosterIcon(Number(id)),
    // The boosters are added at once, but onChange waits until the returned function is called.
    handler(reward) {
      mirvane.boosters?.add(Number(reward.value.id), reward.getAmount(), true);
      return () => mirvane.boosters?.onChange();
    },
  },
  piggyBank: {
    // A full piggy bank shows a message in place of the amount.
    text: ({ amount }, prefix) =>
      mirvane.piggyBank?.isFull() ? Messages.get('VictoryWindowBase.piggyBankFull') : `${prefix}${amount}`,
    bundle: 'piggy_bank_icon',
    // Makes a new animated node at each call, as a node can have only one parent.
    icon() {
      const pig = new Spine(json('piggy_bank_icon', 'piggybank_icon_json'));
      pig.setAnimation(0, 'animation', true);
      return pig;
    },
    handler(reward) {
      const { piggyBank } = mirvane;
      if (piggyBank?.isActive()) piggyBank.addGold(reward.getAmount());
      return undefined;
    },
  },
  wardrobe: {
    icon() {
      // Without a person called hero there is no picture, and the icon is undefined.
      const hero = PersonsLibrary.getPerson('hero')?.json;
      return hero && new Spine(hero);
    },
    handler(reward) {
      // The amount is passed on as the stage to reach, not as something to add up.
      WardRobeMissionLogic.find()?.reachStage(reward.getAmount());
      return undefined;
    },
  },
  randomBoosters: { bundle: 'level_game', icon: () => frame('level_game', 'random_boosters_png') },
  moves: { bundle: 'level_game', icon: () => frame('level_game', 'moves_png') },
  slotMachineTicket: {
    bundle: 'level_game',
    icon: () => frame('level_game', 'slot_machine_ticket'),
    handler(reward) {
      const mission = mirvane.missionManager.findRunningMission(missionTypes.TYPE_SLOT_MACHINE);
      mission?.updateCurrency(reward.getAmount());
      return undefined;
    },
  },
  stars: { icon: () => frame('level_game', 'stars_png') },
  /** Of the way from level to level. */
  simpleStar: {
    bundle: 'level_game',
    icon: () => frame('level_game', 'stars_png'),
    handler(reward) {
      const { simple } = mirvane.mainObjects ?? {};
      if (simple) simple.stars += reward.getAmount();
      return undefined;
    },
  },
  cards: {
    bundle: 'level_game',
    icon: () => frame('level_game', 'cards_png'),
    handler(reward) {
      runningLevel.game?.parts.cards?.addToHand(reward.getAmount());
      return undefined;
    },
  },
  clover: {
    // With no secondary mission running the reward expands to an empty list, so no clover is given
    // or shown.
    expand: (value) => (findSecondary() ? [value] : []),
    // It is shown when the level has ended.
    read: (type, value) => ({ ...readPlain(type, value), missionType: findSecondary()?.type }),
    // Works from the missionType kept by read and does not ask for the mission again. A skin of
    // the project comes first, then the pictures in COLLECTED, and last the icon from the mission
    // table.
    icon({ missionType }) {
      if (missionType === undefined) return undefined;
      const own = mirvane.skins.getSlot('missionIcon', { type: String(missionType) });
      const icon = own ?? COLLECTED.get(missionType) ?? getTableRowIcon(missionType);
      return icon && new Sprite(icon);
    },
    handler(reward) {
      // The mission is held for the returned function, which therefore reports to the one that was
      // updated even if the level is over by then. Thanks to once, calling it again does not
      // report the amount twice.
      const mission = findSecondary();
      const amount = reward.getAmount();
      mission?.update(amount, undefined, true);
      return once(() => mission?.onUpdateMission(amount));
    },
  },
  background_clover: {
    handler(reward) {
      // Counts for the primary mission, and as an event sent through the mission manager instead
      // of a direct update.
      const mission = running(runningLevel.game?.primaryMission);
      if (mission) mirvane.missionManager.dispatchEvent(mission, { amount: reward.getAmount() });
      return undefined;
    },
  },
};

/** What levels bring gets its effect and its picture. */
export function installLevelRewardTypes(): void {
  // Fields that a row does not name keep their former values. The reward type must already exist,
  // since Object.assign throws when its target is undefined.
  for (const [name, row] of Object.entries(rows)) Object.assign(RewardTypes[name as RewardTypeName], row);
}
