/*
 * Sets out the passes as rows of data that share one logic, one window and one last chance offer.
 * Two rows build on a common base, while the expedition pass spells out its own terms. Both
 * windows are imported late, so the table does not pull them in.
 */
import { late } from '../../../boot/resources/lateScripts.ts';
import { missionTypes, semaphores } from '../../../framework/core/missionTypes.ts';
import type { MissionOpener, MissionTypeRow } from '../MissionRecord.ts';
import { MissionTreeStarter } from '../manualStarters.ts';
import { PassMissionLogic } from '../passes/PassMissionLogic.ts';
import { seenIn } from './seenIn.ts';

const pass = late(() => import('../passes/PassWindow.ts'));
const lastChance = late(() => import('../passes/PassLastChanceWindow.ts'));

/**
 * Kept outside the shared base because the expedition pass, which does not spread that base, opens
 * the same window.
 */
const openPass: MissionOpener = (mission) => pass(({ PassWindow }) => new PassWindow(mission).open());
const offerLastChance: MissionOpener = (mission) =>
  lastChance(({ PassLastChanceWindow }) => new PassLastChanceWindow(mission).open());

/**
 * Does not reach the expedition pass, which names its own ticket price of 1000 against 750 here
 * and has a manual start and finish instead of a level, semaphore and duration.
 */
const PASS = {
  kind: 'pass',
  logic: PassMissionLogic,
  ...seenIn(openPass),
  lastChanceView: offerLastChance,
  available: { level: 5 },
  semaphore: semaphores.SEMAPHORE_PRIMARY,
  duration: '3 days',
  teaser: true,
  ticketPrice: 750,
} satisfies Partial<MissionTypeRow>;

/** Ladders of rewards. Those of the main board are never begun any more; whoever has one can finish it. */
export const passes: readonly MissionTypeRow[] = [
  {
    ...PASS,
    type: missionTypes.TYPE_BUILDPASS,
    name: 'BuildPass',
    sideBarJson: 'buildpass_icon_json',
    collectItemName: 'star',
    guide: 'PassRulesWindow',
  },
  {
    ...PASS,
    type: missionTypes.TYPE_SALEPASS,
    name: 'SalePass',
    sideBarJson: 'salepass_icon_json',
    collectItemName: 'crystal',
    guide: 'SalePassRulesWindow',
    tutorial: 'salepass',
  },
  {
    kind: 'pass',
    type: missionTypes.TYPE_EXPEDITION_PASS,
    name: 'ExpeditionPass',
    logic: PassMissionLogic,
    ...seenIn(openPass),
    lastChanceView: offerLastChance,
    manualStart: MissionTreeStarter,
    manualFinish: true,
    mainWorldReward: true,
    sideBarJson: 'expedition_buildpass_icon_json',
    collectItemName: 'star',
    ticketPrice: 1000,
    guide: 'ExpeditionPassRulesWindow',
  },
];
