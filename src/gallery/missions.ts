/*
 * Lists the windows of missions, passes, lotteries and offers, each brought into a state worth
 * looking at. Missions come from the shared manager and stay there, so the helpers find or add a
 * mission, advance it only while it is at level zero, and hand over its logic or its window. The
 * windows are given to windowSection as functions, and so the state is prepared when such a
 * function is called.
 */
import { host } from '../engine/host.ts';
import { Node } from '../engine/Node.ts';
import { ONE_HOUR } from '../engine/util/intervals.ts';
import { CaravanMissionWindow } from '../features/missions/caravan/CaravanMissionWindow.ts';
import { DailyTasksWindow } from '../features/missions/dailyTasks/DailyTasksWindow.ts';
import { MissionOfferWindow } from '../features/missions/offers/MissionOfferWindow.ts';
import { Offer } from '../features/missions/offers/Offer.ts';
import { offerLayouts } from '../features/missions/offers/offerLayouts.ts';
import { PackOfferComponent } from '../features/missions/offers/PackOfferComponent.ts';
import { PassBuyTicketWindow } from '../features/missions/passes/PassBuyTicketWindow.ts';
import { PassLastChanceWindow } from '../features/missions/passes/PassLastChanceWindow.ts';
import type { PassMissionLogic } from '../features/missions/passes/PassMissionLogic.ts';
import { PassWindow } from '../features/missions/passes/PassWindow.ts';
import { PeriodicSaleWindow } from '../features/missions/sale/PeriodicSaleWindow.ts';
import { BoostTimeMissionWindow } from '../features/missions/times/BoostTimeMissionWindow.ts';
import { ChestTimeMissionWindow } from '../features/missions/times/ChestTimeMissionWindow.ts';
import { compoundMissionType, type MissionType, missionTypes } from '../framework/core/missionTypes.ts';
import { Window } from '../framework/ui/windows/Window.ts';
import { EnergyLottery } from '../merge/energy/lottery/EnergyLottery.ts';
import { EnergyLotteryWindow } from '../merge/energy/lottery/EnergyLotteryWindow.ts';
import { WheelLotteryWindow } from '../merge/energy/lottery/WheelLotteryWindow.ts';
import { SpecialEnergyOfferWindow } from '../merge/energy/SpecialEnergyOfferWindow.ts';
import { mirvane } from '../mirvane.ts';
import { feastSections } from './feasts.ts';
import type { GallerySection } from './GallerySection.ts';
import { windowSection } from './windows.ts';

/**
 * A mission that is already there is used again with its progress, so several sections may share
 * one, and a second opening does not add another.
 */
function beginMission(type: MissionType) {
  const { missionManager } = mirvane;
  return missionManager.findByType(type) ?? missionManager.add(type);
}

/**
 * The type is a key of offerLayouts and therefore text; it becomes a number for getRecord, and a
 * record of that number must exist.
 */
const offerSection = (type: string): GallerySection =>
  windowSection(
    `offer-${type}`,
    () => new MissionOfferWindow(new Offer(mirvane.offerManager.getRecord(Number(type))!)),
  );

/** As it stands beside a window whose bundle has no picture of the pack. */
class WindowWithOffer extends Window {
  /**
   * An empty node of 800 by 360 takes the place of the content. The window is laid out first, and
   * the offer is then added to it at order 2, above what stands at lower orders.
   */
  protected override onWindowLoaded(): void {
    const content = new Node();
    content.setContentSize(800, 360);
    content.setAnchorPoint(0.5, 0.5);
    super.onWindowLoaded({ title: 'Sample', content });
    const offer = new Offer(mirvane.offerManager.getRecord(1)!);
    this.addChild(PackOfferComponent.create(offer, 'windows', this), 2).show();
  }
}

/** One task is new, one has been paid, others wait for the player or are on their way. */
function playHalfADay(): DailyTasksWindow {
  // The goals grow by ten with the slot, except for the last, which is 5. Slot 1 has 20 of 20 and
  // is collected, slot 3 has 40 of 40 and still waits to be collected, and the others are
  // unfinished, such as slot 2 with 12 of 30. The three lists go together by position, so a new
  // task needs its progress too.
  const { dailyTasks } = mirvane;
  const numbers = [7, 13, 36, 32, 43, 41];
  const tasks = numbers.map((type, slot) => ({
    type,
    goal: slot === 5 ? 5 : 10 * (slot + 1),
    progress: [0, 20, 12, 40, 22, 2][slot],
    collected: slot === 1,
    data: { mergeAmount: 9 },
  }));
  // The day began five hours ago, and the tasks are loaded anew whenever the window is made, so
  // what was done in it before does not stay.
  dailyTasks.load({ whenStart: host.now() - 5 * ONE_HOUR, tasks });
  return new DailyTasksWindow();
}

/** Passes of the main board, whose time runs. */
function climbAtHome(type: MissionType): PassMissionLogic {
  // Points are added only at level zero. Without this check each opening of the window, and each
  // section that shares the pass, would push it further.
  const logic = beginMission(type).logic as PassMissionLogic;
  if (logic.progress.level === 0) logic.addProgress(300);
  return logic;
}

/** Whoever has bought the ticket. */
function climbWithTicket(): PassMissionLogic {
  // The sale pass is shared by the section of its window and by that of the last chance, so the
  // ticket may be there already and is set only once.
  const logic = climbAtHome(missionTypes.TYPE_SALEPASS);
  if (!logic.hasPremium()) logic.setPremium();
  return logic;
}

/** Seven levels were reached since the player looked; he has taken the rewards of the first two. */
function climb(journey: number = missionTypes.TYPE_UNDERSEA_EXPEDITION): PassMissionLogic {
  // The type joins the pass with its journey, so each journey has a mission and progress of its
  // own. Without an argument it is the undersea one, which the plain pass and ticket sections use.
  const mission = beginMission(compoundMissionType(missionTypes.TYPE_EXPEDITION_PASS, journey));
  const logic = mission.logic as PassMissionLogic;
  if (logic.progress.level === 0) logic.addProgress(11_000);
  return logic;
}

/**
 * The first word ends the name of the section, as in pass-dragonia, and the second chooses the
 * mission. The undersea journey is absent because the section called pass already shows it.
 */
const journeys = [
  ['dragonia', missionTypes.TYPE_DRAGONIA_EXPEDITION],
  ['rapunzel', missionTypes.TYPE_RAPUNZEL_EXPEDITION],
  ['rapunzel2', missionTypes.TYPE_RAPUNZEL2_EXPEDITION],
  ['undersea2', missionTypes.TYPE_UNDERSEA2_EXPEDITION],
  ['halloween', missionTypes.TYPE_HALLOWEEN_EXPEDITION],
  ['xmas', missionTypes.TYPE_XMAS_EXPEDITION],
] as const;

/** The wheel only asks it to save. */
const boardOfLottery = { storeSave() {}, windows: { openEnergyLottery() {} } };

export const missionSections: GallerySection[] = [
  windowSection('pass', () => new PassWindow(climb().mission)),
  ...journeys.map(([name, journey]) =>
    windowSection(`pass-${name}`, () => new PassWindow(climb(journey).mission)),
  ),
  windowSection('pass-build', () => new PassWindow(climbAtHome(missionTypes.TYPE_BUILDPASS).mission)),
  windowSection('pass-sale', () => new PassWindow(climbWithTicket().mission)),
  windowSection('pass-last-chance', () => new PassLastChanceWindow(climbWithTicket().mission)),
  windowSection('pass-ticket', () => new PassBuyTicketWindow(climb())),
  windowSection('pass-ticket-build', () => new PassBuyTicketWindow(climbAtHome(missionTypes.TYPE_BUILDPASS))),
  ...feastSections,
  windowSection('daily-tasks', playHalfADay),
  windowSection('sale', () => new PeriodicSaleWindow(beginMission(missionTypes.TYPE_PERIODIC_SALE))),
  windowSection('energy-jar', () => new SpecialEnergyOfferWindow({ onBuy() {} })),
  windowSection('energy-wheel-units', () => {
    // Every second prize becomes a unit: the values at 0, 2 and 4 stay as they were loaded, and
    // those at 1, 3 and 5 turn into wood of stage 3. This is done before the window is made from
    // the lottery.
    const lottery = new EnergyLottery(boardOfLottery).load();
    const unit = { code: 'wood', stage: 3 };
    lottery.values = lottery.values.map((value, index) => (index % 2 ? { unit } : value));
    return new WheelLotteryWindow(lottery);
  }),
  windowSection('energy-wheel', () => new WheelLotteryWindow(new EnergyLottery(boardOfLottery).load())),
  windowSection('energy-boxes', () => {
    // Buying with gold is switched off after load and before the window receives the lottery, so
    // that the window is built for that case.
    const lottery = new EnergyLottery(boardOfLottery).load();
    lottery.canBuyWithGold = false;
    return new EnergyLotteryWindow(lottery);
  }),
  windowSection('caravan', () => new CaravanMissionWindow(beginMission(missionTypes.TYPE_CARAVAN))),
  windowSection('chest-time', () => new ChestTimeMissionWindow(beginMission(missionTypes.TYPE_CHESTTIME))),
  windowSection('boost-time', () => new BoostTimeMissionWindow(beginMission(missionTypes.TYPE_BOOSTTIME))),
  windowSection('pack-offer', () => new WindowWithOffer()),
  ...Object.keys(offerLayouts()).map(offerSection),
];
