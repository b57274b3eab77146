import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { host } from '../../engine/host.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { GetKey } from '../../map2d/unitKeys.ts';
import type { UnitPattern } from '../../map2d/unitPatterns.ts';
import { mirvane } from '../../mirvane.ts';
import type { Season } from '../season/Season.ts';
import type { Merge } from './Merge.ts';

/** Beside the heroes that they have by name, these boards tell how far the current one has grown. */
const GROWING_HEROES = ['rapunzel', 'rapunzel2'];
const CAMPAIGNS: Readonly<Record<string, string>> = {
  rapunzel: 'rpcustomer',
  rapunzel2: 'rpcustomer',
  xmas: 'xmcustomer',
};
/** What is counted once a day. */
const TREASURES: readonly UnitPattern[] = [
  { code: 'magicplant', stage: 8 },
  { code: 'crystal', stage: 3 },
  { code: 'coinsplant' },
  { code: 'rubiesplant' },
  { code: 'energyplant' },
  { code: 'worker', stage: 4 },
];

const isFinished = (code: string) =>
  mirvane.unitsLibrary.isOpened({ code, stage: mirvane.families.get(code)!.units.length - 1 });

/** How far the player has come, told at each start. */
export function reportProgress(game: Merge): void {
  const { page, map, fogs } = game;
  const { paymentsHistory, playSession, user } = mirvane;
  if (!page.isMain()) {
    reportCollection(page.id, `${page.id}_`);
    reportOrders(page.id);
    reportCampaigns(page.id);
    playSession.set(`${EVENTS.EXPEDITION_DAU}_${page.id}`, true);
    const block = fogs.findAvailableFogBlock();
    if (block) logEvent(`${EVENTS.EXPEDITION_FOG}${page.id}_${block.id}`);
    return;
  }
  reportCollection(page.id);
  if (paymentsHistory.isPayer()) reportCollection(page.id, 'payer_');
  reportSeason(game.season);
  const amount: Record<string, number> = {};
  for (const unit of TREASURES.flatMap((pattern) => map.listAvailableUnits(pattern)))
    amount[GetKey(unit)] = (amount[GetKey(unit)] ?? 0) + 1;
  playSession.set(EVENTS.UNITS_AMOUNT, { amount, level: user.level });
}

function reportSeason(season: Season | undefined): void {
  if (!season?.isRunning()) return;
  const { runningSeason, opened } = season;
  logEvent(EVENTS.SEASON_START);
  const isComplete = opened === season.getSeasonItems().length;
  logEvent(
    isComplete
      ? EVENTS.COMPLETE_SEASON + runningSeason
      : `${EVENTS.CURRENT_SEASON}${runningSeason}_${opened}`,
  );
}

function reportCollection(page: string, prefix = ''): void {
  const { unitsLibrary } = mirvane;
  const heroType = unitsLibrary.getHeroType();
  const resourceType = heroType.replace(/hero$/, 'resource');
  logEvent(prefix + EVENTS.MERGE_START);
  reportLast(resourceType, prefix, EVENTS.CURRENT_RESOURCE, EVENTS.COMPLETE_RESOURCES);
  const hero = unitsLibrary.getCurrentHero(heroType);
  const stage = hero && GROWING_HEROES.includes(page) ? unitsLibrary.getLastOpenStage(hero) : undefined;
  const name = stage === undefined ? hero : `${hero}_${stage}`;
  logEvent(prefix + (name ? EVENTS.CURRENT_HERO + name : EVENTS.COMPLETE_HEROES));
}

/** The last known family of the type, or that all of them are finished. */
function reportLast(type: string, prefix: string, current: string, complete: string): void {
  const code = mirvane.unitsLibrary.getLastOpenCode(type);
  if (!code) return;
  const isLast = mirvane.unitsLibrary.listCodesByType(type).at(-1) === code;
  logEvent(prefix + (isLast && isFinished(code) ? complete : current + code));
}

function reportOrders(page: string): void {
  if (GROWING_HEROES.includes(page))
    reportLast('rporder', `${page}_`, EVENTS.CURRENT_ORDER, EVENTS.COMPLETE_ORDERS);
}

function reportCampaigns(page: string): void {
  const { families, unitsLibrary } = mirvane;
  for (const code of unitsLibrary.listCodesByType(CAMPAIGNS[page] ?? [])) {
    const stage = unitsLibrary.getLastOpenStage(code);
    if (stage !== undefined && families.getStage(code, stage)?.climbable)
      logEvent(`${EVENTS.CAMPAIGN}${code}_${stage}`);
  }
}

/** A hero or castle that the player had and that is gone is reported, once until all are there again. */
export function reportLosses({ level, map, page }: Merge): void {
  // Records that somebody changed prove nothing.
  if (DataLoader.checksumMatch === false) return;
  const { families, restClient, unitsLibrary, user } = mirvane;
  const types = [unitsLibrary.getHeroType(), ...(page.isMain() ? ['resource'] : [])];
  const lost = unitsLibrary.listCodesByType(types).filter((code) => {
    const stage = families.get(code)!.units.length - 1;
    return isFinished(code) && map.listAvailableUnits({ code, stage }).length === 0;
  });
  const key = DataLoaderTypes.RESET_REPORT + level.episode.slot;
  const isReported = DataLoader.load(key) !== undefined;
  if (lost.length === 0) {
    if (isReported) DataLoader.remove(key);
    return;
  }
  if (isReported) return;
  DataLoader.save(key, host.now());
  restClient?.post(`/units/saveresetevent/${encodeURIComponent(user.id)}`, {
    source: user.source,
    codes: lost,
  });
  const { UNITS_RESET } = EVENTS.DEBUG.MERGE;
  logEvent(UNITS_RESET);
  for (const code of lost) logEvent(`${UNITS_RESET}_${code}`);
}
