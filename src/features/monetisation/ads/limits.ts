/*
 * Builds the table that says for each advert aim how many adverts pay in a period and from which
 * level on. A plain game gets one limit for everybody; a merge game starts from the same table and
 * replaces or adds entries, many of them split by whether the player is a nonpayer or undecided.
 * Debug mode and the main-income flag are read when the table is built, and the periods in it stay
 * as they were then.
 */
import { parseInterval } from '../../../engine/util/intervals.ts';
import type { Availability } from '../../../framework/core/Availables.ts';
import { Metha } from '../../../framework/core/Metha.ts';
import { mirvane } from '../../../mirvane.ts';
import type { AdvertAim } from './advertAims.ts';

/** How many adverts pay in a period, and for whom. */
export interface Limit {
  /** Milliseconds. */
  timeout?: number;
  limit?: number | 'unlimited';
  available?: Availability;
  disabled?: boolean;
}

/** Whoever pays with money needs adverts less. */
interface LimitByPayer {
  nonpayer: Limit;
  undecided: Limit;
}

/**
 * An aim may be missing: WORKER, BANK and others are only in the table of merge games.
 */
export type LimitTable = Partial<Record<AdvertAim, Limit | LimitByPayer>>;

/**
 * Not the same as a disabled flag inside available: the tests expect the state disabled for this
 * one, but unavailable for TICKET.
 */
export const DISABLED: Limit = { disabled: true };

/** Developers do not wait for hours, and where adverts are the main income some of them pay more often. */
export function createLimits(): LimitTable {
  const { config, flags } = mirvane;
  const isMainIncome = flags.videoAdsMainMonetization;
  const every = (playing: string, debugging: string) => parseInterval(config.debugMode ? debugging : playing);
  // Either condition is enough for the shorter period: flying() gives 5 minutes instead of 15 in
  // debug mode or where adverts are the main income.
  const oftener = (playing: string, often: string) =>
    parseInterval(config.debugMode || isMainIncome ? often : playing);
  // Further conditions are added to the level, so COMBO needs both level 0.67 and a match3 game.
  const at = (timeout: number, limit: Limit['limit'], level: number, available?: Availability): Limit => ({
    ...{ timeout, limit },
    available: { level, ...available },
  });
  const flying = (type: string) => at(oftener('15 minutes', '5 minutes'), 1, 0.67, { types: type });
  const hourly = every('1 hour', '5 minutes');
  const common: LimitTable = {
    GOLD: at(every('6 hours', '1 hour'), 5, 0.6),
    LIVES: at(every('6 hours', '10 minutes'), 3, 0.93),
    COINS: at(every('12 hours', '1 hour'), isMainIncome ? 10 : 2, 4),
    DOUBLE_MINI_GAME: at(parseInterval('1 second'), 1, 1.07),
    BOOSTERS_BEFORE: at(every('1 day', '30 minutes'), 3, 1.47),
    PROLONG: at(every('3 hours', '1 minute'), 3, 0.2),
    HINT: flying('board'),
    TICKET: at(every('24 hours', '5 minutes'), 1, 1.93, { disabled: true }),
    STAR: at(hourly, 1, 2.2, { meta: Metha.SIMPLE }),
    COMBO: flying('match3'),
    DISCOVER: flying('differences'),
    CARDS: flying('solitaire'),
    FLYING_MOVES: at(hourly, 1, 2.2, { types: 'match3' }),
    FLYING_GOLD: at(hourly, 'unlimited', 2.2),
    TOOLBAR: at(hourly, 'unlimited', 2.2),
  };
  if (config.type !== 'merge') return common;

  // Shuts the aim for undecided players and leaves it to nonpayers.
  const forNonpayers = (nonpayer: Limit): LimitByPayer => ({ nonpayer, undecided: DISABLED });
  const quick = (period: string) => oftener(period, '1 minute');
  const lives: LimitByPayer = {
    nonpayer: at(every('1 hour', '10 minutes'), 1, 7),
    undecided: at(every('3 hours', '10 minutes'), 1, 7),
  };
  const shortLives = forNonpayers(at(every('3 hours', '30 minutes'), 10, 8));
  // Later keys win, so GOLD and LIVES replace the common ones, while STAR or TOOLBAR stay as they
  // are. GOLD thus opens at level 6 instead of 0.6, and pays 10 times in 12 hours where adverts
  // are the main income, else twice.
  return {
    ...common,
    GOLD: forNonpayers(at(every('12 hours', '1 hour'), isMainIncome ? 10 : 2, 6)),
    WORKER: forNonpayers(at(every('24 hours', '1 hour'), 3, 6)),
    ...{ LIVES: lives, LIVES_1: lives, LIVES_2: lives },
    ...{ LIVES_SHORT: shortLives, LIVES_1_SHORT: shortLives, LIVES_2_SHORT: shortLives },
    BARREL: {
      nonpayer: at(every('1 hour', '3 minutes'), 1, 6),
      undecided: at(every('5 hours', '3 minutes'), 1, 6),
    },
    SPEEDUP: forNonpayers(at(quick('30 minutes'), 2, 5)),
    SPECIAL_OFFER: forNonpayers(at(quick('10 minutes'), 1, 7)),
    POINTS_SPECIAL_OFFER: forNonpayers(at(quick('10 minutes'), 1, 3)),
    PIXEL: { nonpayer: at(quick('5 minutes'), 1, 6), undecided: at(quick('60 minutes'), 1, 6) },
    OPEN_CHEST: forNonpayers(at(quick('5 minutes'), 1, 6)),
    BANK: {
      nonpayer: { timeout: 0, limit: 'unlimited' },
      undecided: { timeout: every('3 hours', '1 minute'), limit: 1 },
    },
  };
}
