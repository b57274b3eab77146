/*
 * Tells the event log, the play session and the server how a board stands when it starts. One
 * entry point describes progress, by journey or for the main board, and the other looks for
 * finished families that have vanished from the board. Both do nothing for a stopped game. They
 * share the test for a finished family, while the mark that a loss was reported is kept in storage
 * between starts.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { host } from '../../engine/host.ts';
import type { ExpeditionPage } from '../../expeditions/travelBook/ExpeditionPage.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { GetKey } from '../../map2d/unitKeys.ts';
import type { UnitPattern } from '../../map2d/unitPatterns.ts';
import { mirvane } from '../../mirvane.ts';
import type { Season } from '../season/Season.ts';
import type { Merge } from './Merge.ts';

/** What is counted once a day. */
const TREASURES: readonly UnitPattern[] = [
  { code: 'magicplant', stage: 8 },
  { code: 'crystal', stage: 3 },
  { code: 'coinsplant' },
  { code: 'rubiesplant' },
  { code: 'energyplant' },
  { code: 'worker', stage: 4 },
];

/**
 * Stages count from 0, so a family of five is finished when stage 4 is opened. The code must
 * belong to a known family.
 */
const isFinished = (code: string) =>
  mirvane.unitsLibrary.isOpened({ code, stage: mirvane.families.get(code)!.units.length - 1 });

/** How far the player has come, told at each start. */
export function reportProgress(game: Merge): void {
  const { page, map, fogs, stopped } = game;
  if (stopped) return;
  const { paymentsHistory, playSession, user } = mirvane;
  if (!page.isMain()) {
    // The prefix keeps the events of each journey apart from those of the main board, which have
    // none.
    reportCollection(`${page.id}_`, page.board.guests?.order !== undefined);
    reportGuests(page);
    playSession.set(`${EVENTS.EXPEDITION_DAU}_${page.id}`, true);
    const block = fogs.findAvailableFogBlock();
    if (block) logEvent(`${EVENTS.EXPEDITION_FOG}${page.id}_${block.id}`);
    return;
  }
  reportCollection();
  // Payers are counted twice, once among all players and once under their own prefix.
  if (paymentsHistory.isPayer()) reportCollection('payer_');
  reportSeason(game.season);
  // Three units with the same key end up as 3 under it; a treasure that isn't on the board gets no
  // entry, not a zero.
  const amount: Record<string, number> = {};
  for (const unit of TREASURES.flatMap((pattern) => map.listAvailableUnits(pattern)))
    amount[GetKey(unit)] = (amount[GetKey(unit)] ?? 0) + 1;
  playSession.set(EVENTS.UNITS_AMOUNT, { amount, level: user.level });
}

function reportSeason(season: Season | undefined): void {
  if (!season?.isRunning()) return;
  const { runningSeason, opened } = season;
  logEvent(EVENTS.SEASON_START);
  // With 3 of 10 items opened, the event ends in the season and _3; with all 10, the completion is
  // told instead.
  const isComplete = opened === season.getSeasonItems().length;
  logEvent(
    isComplete
      ? EVENTS.COMPLETE_SEASON + runningSeason
      : `${EVENTS.CURRENT_SEASON}${runningSeason}_${opened}`,
  );
}

/** Where the hero grows with the wishes of guests, his stage is told, too. */
function reportCollection(prefix = '', isGrowing = false): void {
  const { unitsLibrary } = mirvane;
  const heroType = unitsLibrary.getHeroType();
  // Only an ending is replaced: a type seahero would give searesource, and plain hero gives
  // resource.
  const resourceType = heroType.replace(/hero$/, 'resource');
  logEvent(prefix + EVENTS.MERGE_START);
  reportLast(resourceType, prefix, EVENTS.CURRENT_RESOURCE, EVENTS.COMPLETE_RESOURCES);
  const hero = unitsLibrary.getCurrentHero(heroType);
  const stage = hero && isGrowing ? unitsLibrary.getLastOpenStage(hero) : undefined;
  // Compared with undefined because stage 0 is a real stage. Without a current hero the name stays
  // empty, and the heroes are told as complete.
  const name = stage === undefined ? hero : `${hero}_${stage}`;
  logEvent(prefix + (name ? EVENTS.CURRENT_HERO + name : EVENTS.COMPLETE_HEROES));
}

/** The last known family of the type, or that all of them are finished. */
function reportLast(type: string, prefix: string, current: string, complete: string): void {
  const code = mirvane.unitsLibrary.getLastOpenCode(type);
  if (!code) return;
  // Being last in the list isn't enough: until its final stage is opened, the last family is still
  // told as the current one.
  const isLast = mirvane.unitsLibrary.listCodesByType(type).at(-1) === code;
  logEvent(prefix + (isLast && isFinished(code) ? complete : current + code));
}

function reportGuests({ id, board: { guests } }: ExpeditionPage): void {
  if (!guests) return;
  const { families, unitsLibrary } = mirvane;
  const { type, order } = guests;
  if (order) reportLast(order, `${id}_`, EVENTS.CURRENT_ORDER, EVENTS.COMPLETE_ORDERS);
  for (const code of unitsLibrary.listCodesByType(type)) {
    // A guest without any opened stage is passed over, but one at stage 0 is told if that stage is
    // climbable.
    const stage = unitsLibrary.getLastOpenStage(code);
    if (stage !== undefined && families.getStage(code, stage)?.climbable)
      logEvent(`${EVENTS.CAMPAIGN}${code}_${stage}`);
  }
}

/** A hero or castle that the player had and that is gone is reported, once until all are there again. */
export function reportLosses({ level, map, page, stopped }: Merge): void {
  // Records that somebody changed prove nothing.
  if (stopped || DataLoader.checksumMatch === false) return;
  const { families, restClient, unitsLibrary, user } = mirvane;
  // Resources are looked for on the main board only; heroes on every board.
  const types = [unitsLibrary.getHeroType(), ...(page.isMain() ? ['resource'] : [])];
  const lost = unitsLibrary.listCodesByType(types).filter((code) => {
    const stage = families.get(code)!.units.length - 1;
    // Lost means that the final stage was opened once and no unit of that stage is on the board
    // now. Lower stages of the family don't make up for it.
    return isFinished(code) && map.listAvailableUnits({ code, stage }).length === 0;
  });
  // One mark for each slot, so a loss on one board doesn't silence the report of another.
  const key = DataLoaderTypes.RESET_REPORT + level.episode.slot;
  const isReported = DataLoader.load(key) !== undefined;
  if (lost.length === 0) {
    // Clearing the mark lets a later loss be reported again.
    if (isReported) DataLoader.remove(key);
    return;
  }
  if (isReported) return;
  // Only the presence of the mark is tested, not its time. It is written before the request goes
  // out, so a request that fails isn't repeated at the next start.
  DataLoader.save(key, host.now());
  restClient.post(`/units/saveresetevent/${encodeURIComponent(user.id)}`, {
    source: user.source,
    codes: lost,
  });
  const { UNITS_RESET } = EVENTS.DEBUG.MERGE;
  logEvent(UNITS_RESET);
  // Two lost families make three events: the general one and one for each code.
  for (const code of lost) logEvent(`${UNITS_RESET}_${code}`);
}
