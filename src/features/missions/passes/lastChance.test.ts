/*
 * Plays the end of a journey through its real windows, to see that the level the player had begun
 * in the pass is offered for gold, and that each choice leaves the right gold and prizes. Before
 * each case a journey and its pass are set up; visit() stands for opening the page anew, end()
 * shows the finished mission up to the last chance, and lookUntil() closes whatever else appears.
 * The boards, the player and the stage are shared by these helpers, so a visit must come before
 * any look at the windows.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { MergeBoard } from '../../../../test/mergeGame.ts';
import { startJourneys } from '../../../../test/missions.ts';
import { makeStage, type Stage } from '../../../../test/stage.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { passTime, pressButton, showWindows } from '../../../../test/windows.ts';
import { type BundleEntry, bundles } from '../../../boot/resources/bundles.ts';
import { fetchLateScripts } from '../../../boot/resources/lateScripts.ts';
import { ONE_DAY } from '../../../engine/util/intervals.ts';
import { compoundMissionType, missionTypes } from '../../../framework/core/missionTypes.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { TooltipManager } from '../../../framework/ui/views/TooltipManager.ts';
import { mirvane } from '../../../mirvane.ts';
import { OfferManager } from '../offers/OfferManager.ts';
import type { PassMissionLogic } from './PassMissionLogic.ts';

// Windows that are imported late must be there beforehand, since the steps below run without
// waiting.
await fetchLateScripts();

const { TYPE_DRAGONIA_EXPEDITION: DRAGONIA, TYPE_EXPEDITION_PASS } = missionTypes;
/**
 * The type of a pass is joined to that of its journey, so this one belongs to dragonia alone.
 */
const PASS = compoundMissionType(TYPE_EXPEDITION_PASS, DRAGONIA);
const island = { rows: ['d....', '.....'], legend: { d: 'dwarf_1' } };
const dragons = { page: 'dragonia', rows: ['u....', '.....'], legend: { u: 'drwood_3' } };

let player: TestPlayer;
let stage: Stage;

/** Opens the page there, after so many days. */
function visit(board: MergeBoard, days = 0): void {
  makeStage();
  player.travel(board, days * ONE_DAY);
  stage = showWindows({
    expeditionpass_dragonia: ['top_bg'],
    passtickets: ['ticket_json'],
    main: ['reward_shine_json'],
  });
  // An entry made up for the test. The bundles are shared by the whole module, so it is deleted
  // again after each case.
  bundles.episode_dragonia = { levelsAmount: 1, frames: {} } as BundleEntry;
  mirvane.tooltipManager = new TooltipManager();
  mirvane.offerManager = new OfferManager();
  startJourneys();
  // Replaces the journey home: the page changes and done is called at once, with no scene to load.
  mirvane.travelBook.gotoMainScene = (done) => {
    mirvane.travelBook.setCurrentPage(mirvane.travelBook.getPageById('main')!);
    done();
  };
}

const nameOfWindow = () => mirvane.windows.currentWindow()?.name;

/** Looks at one window after another until this one is open, or none follows. */
function lookUntil(name?: string): void {
  let closed: unknown;
  // Gives up after 30 seconds of play, so a window that never comes cannot hang the test. Without
  // a name it runs through all of them.
  for (let second = 0; second < 30 && !(name && nameOfWindow() === name); second++) {
    const window = mirvane.windows.currentWindow();
    if (window !== closed && window?.hasAppeared()) window.close();
    closed = window;
    passTime(player.clock, stage, 1);
  }
}

function end(): void {
  const mission = mirvane.missionManager.wantsToShowCompleted()!;
  mirvane.meta.displayIfFree({ focus: 'end', action: (done) => mission.displayCompleted(done) });
  lookUntil('battlepasslastchancewindow');
}

// The 140 points below fill the first level of 100 and leave 40 of the 175 that the second needs.
// The 500 gold is more than the level costs.
beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  player = new TestPlayer(island);
  mirvane.user.level = 7;
  mirvane.user.save();
  mirvane.user.earnHard('test', 500);
  visit(island);
  mirvane.missionManager.add(DRAGONIA);
  mirvane.missionManager.save();
  visit(dragons);
  // The first level is reached, and the second one begun.
  (mirvane.missionManager.add(PASS).logic as PassMissionLogic).addProgress(140);
});

afterEach(() => {
  delete bundles.episode_dragonia;
  makeStage();
  DataLoader.flushAll();
});

const buy = () => {
  // The button is found by its price.
  pressButton(stage, '100');
  passTime(player.clock, stage, 0.1);
};
/**
 * Leaves for the island and returns with no time passing, then ends the journey again: both an
 * unanswered offer and an unfinished purchase must survive that.
 */
const comeBack = () => {
  visit(island);
  visit(dragons);
  end();
};

// The ticket is never bought, so only the lower row pays: worker_0 for the level reached, and
// sacks_0 as well once the second is bought.
it.each<[string, (() => void)[], number, string[]]>([
  ['declines', [], 0, ['worker_0']],
  ['buys the level', [buy], 100, ['worker_0', 'sacks_0']],
  ['closes the page instead, and buys later', [comeBack, buy], 100, ['worker_0', 'sacks_0']],
  ['buys, and closes the page before the prize has come', [buy, comeBack], 100, ['worker_0', 'sacks_0']],
])('offers the level that was begun when a journey is over, to whoever %s', (_case, steps, price, prizes) => {
  const { gold } = mirvane.user;
  // Long enough for the journey to be over.
  visit(dragons, 20);
  end();
  expect(nameOfWindow()).toBe('battlepasslastchancewindow');
  for (const step of steps) step();
  lookUntil();
  visit(island);
  const units = mirvane.pockets['']!.listUnits().map(({ code, stage: number }) => `${code}_${number}`);
  // The pass must be gone as well, whatever was chosen.
  expect([gold - mirvane.user.gold, units, mirvane.missionManager.findByType(PASS)]).toEqual([
    price,
    prizes,
    undefined,
  ]);
});
