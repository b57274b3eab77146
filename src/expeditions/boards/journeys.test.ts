import { expect, it, vi } from 'vitest';
import { inline } from '../../../content/data/schedule.ts';
import { processMissions, startJourneys } from '../../../test/missions.ts';
import { LEVEL_OF_TRAVELLERS, Newcomer } from '../../../test/Newcomer.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { type BundleEntry, bundles } from '../../boot/resources/bundles.ts';
import { ONE_DAY, ONE_MINUTE, parseInterval } from '../../engine/util/intervals.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { ParseKey } from '../../map2d/unitKeys.ts';
import type { Merge } from '../../merge/game/Merge.ts';
import { leadToGoal } from '../../merge/quests/leadToGoal.ts';
import { mirvane } from '../../mirvane.ts';
import type { PageId } from '../../units/families/Family.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { PAGES } from '../travelBook/pages.ts';

/** How far each board is played every time. */
const BEGINNINGS: readonly (readonly [PageId, last: string])[] = [
  ['dragonia', 'fog6'],
  ['undersea', 'fog6'],
  ['undersea2', 'fog8'],
  // What opens that terrace comes from a guest.
  ['rapunzel', 'fog3'],
  ['rapunzel2', 'fog3'],
  ['xmas', 'fog6'],
  ['halloween', 'fog6'],
];
/** Where a story goes on behind the last fog: the unit that ends it. */
const ENDINGS: Partial<Record<PageId, string>> = {
  rapunzel: 'rprapunzel_7',
  rapunzel2: 'rptelescope_1',
  xmas: 'xmplane_4',
};
/** Of the three weeks that a season has, when he begins two days late. */
const SEASON = '19 days';
const LATE = 2 * ONE_DAY;
/** He comes eight times a day. */
const BETWEEN_VISITS = ONE_DAY / 8;
const VISIT = 10 * ONE_MINUTE;
/**
 * `JOURNEY=dragonia npx vitest run journeys` plays ten journeys to their end, or SEED's alone, and tells the day on
 * which each block of fog has opened, and the story has ended.
 */
const { JOURNEY, SEED } = process.env;

const { friday_schedule: schedule } = inline;

/** When a journey begins, and what the page of its player holds by then. */
interface Beginning {
  time: number;
  records: Record<string, string>;
}

/** All boards are there. */
function start(): void {
  for (const { episode } of PAGES)
    bundles[`episode_${episode}`] = { levelsAmount: 2, frames: {} } as BundleEntry;
  startJourneys(schedule);
}

/** Somebody stays at home for a year, whatever the travel book offers. */
function waitForJourneys(): Map<PageId, Beginning> {
  const beginnings = new Map<PageId, Beginning>();
  const player = new TestPlayer({ rows: ['d....'], legend: { d: 'dwarf_1' } });
  mirvane.user.level = LEVEL_OF_TRAVELLERS;
  mirvane.user.save();
  const seasons = schedule.filter(({ debug }) => !debug).map(({ start }) => Date.parse(start));
  const begin = Math.min(...seasons);
  const days = Array.from({ length: 37 }, (_, index) => begin + 10 * index * ONE_DAY);
  const times = [...days, ...seasons.map((season) => season + LATE)].sort((a, b) => a - b);
  for (const time of times.filter((each) => each <= days.at(-1)!)) {
    player.reopen(time - player.clock.now());
    start();
    // A mission that has gone makes room after a minute.
    for (let moment = 0; moment < 5; moment++) {
      processMissions();
      player.clock.advance(2 * ONE_MINUTE);
    }
    DataLoader.flushAll();
    for (const { id } of mirvane.travelBook.pages.filter((page) => page.findMission()))
      if (!beginnings.has(id)) beginnings.set(id, { time: player.clock.now(), records: { ...localStorage } });
  }
  player.game.stop();
  return beginnings;
}

const journeys = waitForJourneys();

/** The quests for which there is nothing to be done on the board. */
function findAimless(game: Merge): string[] {
  const notify = vi.spyOn(mirvane.notification, 'create');
  const aimless = game.quests.quests.filter((quest) => {
    notify.mockClear();
    leadToGoal(quest, game);
    return notify.mock.calls.length > 0;
  });
  return aimless.map(({ id }) => id);
}

/**
 * Plays until the block is open, or all that can be had without gold; answers the day of each, and the quests that are
 * left. On the way every pass and feast of the journey has to begin.
 */
function travel(page: PageId, seed: number, last?: string) {
  expect([...journeys.keys()]).toContain(page);
  const { time, records } = journeys.get(page)!;
  const row = PAGES.find(({ id }) => id === page)!;
  const newcomer = new Newcomer(seed, { page, onOpen: start });
  newcomer.travel(time, records);
  const missions = new Set<string>();
  const { fog } = newcomer.game.page.board;
  const ending = ENDINGS[page];
  const story = [...Object.keys(fog).filter((key) => !fog[key]!.money), ...(ending ? [ending] : [])];
  const wanted = last ? [last] : story;
  const end = parseInterval(row.duration ?? SEASON);
  const days: Record<string, number> = {};
  const now = () => newcomer.minutes * ONE_MINUTE;
  const isReached = (key: string) =>
    key === ending
      ? mirvane.unitsLibrary.isOpened(ParseKey(key) as UnitReference)
      : newcomer.game.fogs.isExplored(key);
  const isOver = () => wanted.every((key) => key in days);
  const play = () => {
    newcomer.play();
    processMissions();
    for (const { type } of mirvane.missionManager.missions) missions.add(String(type));
  };
  for (let visit = 0; !isOver() && visit < end; visit += BETWEEN_VISITS) {
    if (visit > 0) newcomer.reopen(visit - now());
    while (!isOver() && now() < visit + VISIT) {
      play();
      for (const key of story) if (isReached(key)) days[key] ??= now() / ONE_DAY;
    }
  }
  // What the last block brings begins a moment later.
  for (let moment = 0; moment < 10; moment++) play();
  const quests = newcomer.game.quests.quests.map(({ id }) => id);
  const aimless = findAimless(newcomer.game);
  newcomer.leave();
  expect(aimless).toEqual([]);
  expect(wanted.filter((key) => !(key in days))).toEqual([]);
  expect([...missions]).toEqual(
    expect.arrayContaining((row.childMissions ?? []).map((child) => `${child}_${row.missionType}`)),
  );
  return { days, quests };
}

it.each(BEGINNINGS)('leads over the first blocks of %s to %s within two days', (page, last) => {
  expect(travel(page, 1, last).days[last]).toBeLessThan(2);
});

it.each(['dragonia', 'undersea', 'undersea2'] as const)(
  'has all at hand that the lesson on %s needs',
  (page) => {
    const newcomer = new Newcomer(1, { page });
    const { map, tutorial, page: land } = newcomer.game;
    // He sees the whole board.
    map.setScreenRect({ x: -map.width, y: map.width, width: 2 * map.width, height: 2 * map.width });
    const told: unknown[] = [];
    tutorial.on('showTutorialStep', ({ text }: { text?: unknown }) => told.push(text));
    while (newcomer.minutes < 2) newcomer.play();
    newcomer.leave();
    expect([told.at(-1), tutorial.isActive()]).toEqual([land.board.lesson?.steps.at(-1)?.text, undefined]);
  },
);

it.runIf(JOURNEY)(
  'ends the story without gold before the journey is over',
  () => {
    const seeds = SEED ? [Number(SEED)] : Array.from({ length: 10 }, (_, index) => index + 1);
    for (const seed of seeds) {
      const { days, quests } = travel(JOURNEY as PageId, seed);
      const story = Object.entries(days).map(([key, day]) => `${key} ${day.toFixed(1)}`);
      process.stdout.write(`${seed}: ${story.join(', ')}; left: ${quests.join(', ') || 'nothing'}\n`);
    }
  },
  60 * ONE_MINUTE,
);
