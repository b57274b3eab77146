/*
 * Lists the icons that stand at the side of the board, choosing by the type of game. For merge
 * games it puts the channel's icons before its own; other games get the list of levelBars. The
 * entries are descriptions with callbacks: update reads the current game, travel book or cup,
 * writes the looks to the icon and returns whether it should be there. Since the board can change
 * between calls, the helpers look up the current game and page each time and keep none of them.
 */
import { json } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { host } from '../../../engine/host.ts';
import { Availables } from '../../../framework/core/Availables.ts';
import { Game } from '../../../levels/Game.ts';
import { SLOT_MAIN } from '../../../levels/slots.ts';
import { LandmarkDonor } from '../../../merge/components/LandmarkDonor.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import type { Quest } from '../../../merge/quests/Quest.ts';
import { QuestIcon } from '../../../merge/quests/QuestIcon.ts';
import { mirvane } from '../../../mirvane.ts';
import { FORCES, findDonorForce } from '../forces/forcesTable.ts';
import { levelBars } from '../levelBars.ts';
import { canOpen, hasNews, openLinked, type WindowLink } from '../windowLink.ts';
import { PRIORITY_REDUNDANT } from './SideBarIcon.ts';
import type { StandingIconEntry } from './StandingIcon.ts';
import { inviteIcon, packIcon } from './sharedIcons.ts';

/**
 * How long goHome waits between the click and the change of page, as the delay of a host timeout.
 */
const PRESSED = 300;
/** From so many quests on, the icon that leads to them is pointed out. */
const MANY_QUESTS = 5;
const isOnMainBoard = () => mirvane.environment.isMainScene() && !mirvane.travelBook.isExpedition();

/** The way back from an expedition. */
function goHome(): void {
  // The two actions run as a chain under one focus: the first calls next after the delay, the
  // second goes to the first page of the travel book and hands next on, so the chain ends when
  // that page reports back.
  const { meta, travelBook } = mirvane;
  meta.displayIfFree({
    focus: 'ExitExpeditionIconClicked',
    actions: [(next) => host.setTimeout(next, PRESSED), (next) => travelBook.pages[0]!.gotoExpedition(next)],
  });
}

/** The building that sells units on this board. */
function findShop() {
  // Without a running merge game the list is empty, so the result is undefined and not an error.
  // If several buildings match, the first one is used.
  const [building] = currentMerge()?.map.listAvailableUnits((unit) => unit.getType() === 'unitsshop') ?? [];
  return building?.findComponent('UnitsShopComponent');
}

/** On this board heroes can still earn a landmark, and the player has come so far. */
function hasDonors(): boolean {
  const { travelBook } = mirvane;
  // On the main board donors stay undefined, which makes the answer false. On an expedition the
  // fog in front of the donors must be open too, and at least one donor unit must remain.
  const donors = travelBook.isExpedition() ? travelBook.getCurrentPage().board.donors : undefined;
  const isOpen = !!donors && !!Game.currentGame?.fogs.isOpened(donors.fog);
  return isOpen && LandmarkDonor.GetCurrentDonorUnits().length > 0;
}

/** Shows the quest that the player has chosen. */
function questsIcon(): StandingIconEntry {
  // The quest whose picture is on the icon, kept between updates for this one entry.
  let shown: Quest | undefined;
  return {
    name: 'QuestsSideBarIcon',
    targets: 'quests',
    control: 'QuestsSideBarIcon',
    force: FORCES.QUEST_ICON.id,
    // Five quests or more ask for the pointer, four do not; without a game or its quests the count
    // is 0.
    wantsForce: () => (Game.currentGame?.quests?.count() ?? 0) >= MANY_QUESTS,
    link: { window: 'QuestsWindow', focus: 'QuestsIconClicked' },
    update(icon) {
      const quest = Game.currentGame?.quests?.getSelectedQuest();
      // The picture is replaced only when another quest object is selected, not whenever progress
      // changes. With no quest selected, undefined is passed and the picture is given up.
      if (quest !== shown) icon.setPicture(quest && (() => QuestIcon.getIconImage(quest)));
      shown = quest;
      // The title is written on each update, because progress moves while the quest stays the
      // same: 3 of 10 reads 3/10.
      icon.setTitle(quest && `${quest.progress}/${quest.goal}`);
      return quest !== undefined;
    },
  };
}

/** The clans' cup is counted elsewhere: without a connection nobody can say how it stands. */
function clansCupIcon(): StandingIconEntry {
  // One link serves the press, the check whether the window can open, and the news, so the three
  // cannot drift apart.
  const link: WindowLink = { window: 'ClansCupWindow', focus: 'ClansCupIcon' };
  return {
    name: 'ClansCupIcon',
    animation: json('clans_cup_icon', 'clans_cup_icon_json'),
    bundle: 'clans_cup_icon',
    targets: 'cupclan',
    control: 'ClansCupIcon',
    press: () => openLinked(link),
    update(icon) {
      const { clanCup } = mirvane;
      // These early exits leave the looks of the icon as they were; the rest is set only for a cup
      // that is shown.
      if (!clanCup?.isActive() || !clanCup.isAvailable()) return false;
      if (!canOpen(link) || !isOnMainBoard()) return false;
      const isConnected = clanCup.hasConnection();
      // Offline the time counts as 0 and no news is shown, but the icon stays, disabled and with
      // the title for a missing connection. Connected, 0 left gives the finished title, while 5000
      // left clears the title and leaves the time.
      const left = isConnected ? clanCup.getTimeLeft() : 0;
      icon.setDisabled(!isConnected);
      icon.setAttention(isConnected && hasNews(link));
      icon.setLeftTime(left);
      icon.setTitle(isConnected ? (left > 0 ? undefined : textKey('Finished')) : 'ClansCupIcon.noConnection');
      return true;
    },
  };
}

/** The most important ones first: they keep their place when there are too many. */
const listMergeIcons = (): StandingIconEntry[] => [
  {
    name: 'ExitExpeditionIcon',
    animation: json('sidebar', 'exit_expedition_json'),
    targets: 'mainWorld',
    control: 'ExitExpeditionIcon',
    press: goHome,
    update(icon) {
      icon.setTitle('ExitExpeditionIcon.title');
      // On an expedition, things waiting in the pocket of the main board draw the player back.
      icon.setAttention(!mirvane.pockets[SLOT_MAIN]!.isEmpty());
      return mirvane.travelBook.isExpedition();
    },
  },
  questsIcon(),
  {
    name: 'DailyTasksIcon',
    force: FORCES.DAILY_TASKS.id,
    animation: json('sidebar', 'dailytasks_json'),
    heading: 'DailyTasksWindow.title',
    link: { window: 'DailyTasksWindow', focus: 'DailyTasksWindow' },
    available: Availables.DAILY_TASKS,
    update(icon) {
      const { dailyTasks } = mirvane;
      // The task for completing all is asked for only while the daily tasks run; otherwise the
      // title is cleared, and the icon still stands on the main board.
      const all = dailyTasks.isRunning() ? dailyTasks.getCompleteAllTask() : undefined;
      icon.setTitle(all && `${all.progress}/${all.goal}`);
      return isOnMainBoard();
    },
  },
  packIcon(),
  {
    name: 'ExpeditionShopIcon',
    animation: json('sidebar', 'expedition_shop_json'),
    // The shop is looked up again at the press, since the board may have changed after the last
    // update. void drops the result, so the callback returns nothing.
    press: () => void findShop()?.handlePrizes(),
    update: () => mirvane.travelBook.isExpedition() && findShop() !== undefined,
  },
  {
    name: 'WarehouseIcon',
    animation: json('warehousewindow', 'warehouse_icon_json'),
    bundle: 'warehousewindow',
    targets: 'fmresource',
    control: 'WarehouseIcon',
    link: { window: 'WarehouseWindow', focus: 'WarehouseIconClicked' },
    update: () => mirvane.travelBook.getCurrentPage().board.hasWarehouse,
  },
  clansCupIcon(),
  inviteIcon(isOnMainBoard),
  {
    name: 'LandmarkDonorIcon',
    animation: json('sidebar', 'landmarkdonor_icon_json'),
    link: { window: 'LandMarkDonorWindow', focus: 'LandmarkDonorIconClicked' },
    // A getter, because the force depends on the slot of the page the player is on when it is
    // read.
    get force() {
      return findDonorForce(mirvane.travelBook.getCurrentPage().slot);
    },
    update: hasDonors,
  },
  {
    name: 'SpecialEnergyOfferIcon',
    animation: json('sidebar', 'special_energy_offer_json'),
    priority: PRIORITY_REDUNDANT,
    link: { window: 'SpecialEnergyOfferWindow', focus: 'SpecialEnergyOfferWindow' },
    update(icon) {
      // A missing game or offer counts as 0 left, which hides the icon just as an expired offer
      // does.
      const left = Game.currentGame?.specialEnergyOffer?.getIconLeftTime() ?? 0;
      icon.setLeftTime(left);
      return left > 0;
    },
  },
];

/**
 * The merge entries are built inside this function, after the check of the type, so other games do
 * not look up their animations here. A channel without icons adds nothing.
 */
export function listStandingIcons(): StandingIconEntry[] {
  if (mirvane.config.type !== 'merge') return levelBars.listIcons();
  return [...(mirvane.channel?.icons?.() ?? []), ...listMergeIcons()];
}
