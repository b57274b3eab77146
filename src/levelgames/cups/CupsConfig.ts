import { parseInterval } from '../../engine/util/intervals.ts';
import type { ForceConfig } from '../../features/hud/forces/forcesTable.ts';
import { type Availability, Availables } from '../../framework/core/Availables.ts';
import { RewardsConfig } from '../../framework/rewards/RewardsConfig.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { mirvane } from '../../mirvane.ts';
import { LEVEL_FORCES } from '../levelForces.ts';

export type CupType = 'daily' | 'weekly' | 'clan' | 'claninner';

export interface CupRecord {
  /** Without a list of projects nobody has it. */
  available?: Availability;
  /** Where it asks the server by itself. */
  scenes: readonly string[];
  /** By places, the first one first. */
  rewards: readonly RewardMap[];
  force?: ForceConfig;
  /** The next one begins by itself so long after the end. */
  restartAfter?: string;
  /** Clans compete in place of players. */
  participateAsClan?: true;

  // How the server runs it.
  duration: string;
  /** Between two cups. */
  cooldown: string;
  /** When the first one began. */
  origin?: number;
  /** So many are listed. */
  topLimit: number;
  /** So many are kept among the best of all time. */
  statsLimit?: number;
  /** It begins and ends with this one. */
  master?: CupType;
}

const DAILY_PROJECTS = [
  ...['brastow', 'quendal', 'morvish', 'taldric', 'plenwick', 'dustane'],
  ...['hollisk', 'varnoth', 'kepsile', 'sornel', 'ulmarin'],
];
/** Projects in which a cup of the day takes longer. */
const SLOW_PROJECTS = ['plenwick', 'kepsile', 'hollisk', 'dustane'];

function createTypes(): Record<CupType, CupRecord> {
  const { debugMode, name } = mirvane.config;
  /** Developers do not wait. */
  const time = (usual: string, quick: string) => (debugMode ? quick : usual);
  const clan: CupRecord = {
    available: { ...Availables.CLANS, projectName: [], disabled: true },
    scenes: ['main'],
    rewards: RewardsConfig.ClanCup,
    duration: time('4 days', '4 minutes'),
    cooldown: time('10 days', '1 minute'),
    restartAfter: time('1 day', '30 seconds'),
    origin: Date.UTC(2022, 9, 6),
    participateAsClan: true,
    topLimit: 50,
  };
  return {
    daily: {
      available: { level: 5, registered: '7 days', projectName: DAILY_PROJECTS },
      scenes: ['main', 'dailycup'],
      rewards: RewardsConfig.DailyCup,
      force: LEVEL_FORCES.DAILY_CUP,
      duration: time(SLOW_PROJECTS.includes(name) ? '3 hours' : '1 hour', '3 minutes'),
      cooldown: '0',
      topLimit: 25,
      statsLimit: 25,
    },
    weekly: {
      available: { level: 0, projectName: ['varnoth'] },
      scenes: ['loaderScene', 'main'],
      rewards: RewardsConfig.WeeklyCup,
      duration: time('1 week', '3 minutes'),
      cooldown: '0',
      restartAfter: '1 minute',
      topLimit: 25,
    },
    clan,
    claninner: { ...clan, master: 'clan', rewards: [], participateAsClan: undefined, topLimit: 50 },
  };
}

let types: Record<CupType, CupRecord> | undefined;

/** Every kind of cup, and who has it. */
export const CupsConfig = {
  TYPE_DAILY: 'daily',
  TYPE_WEEKLY: 'weekly',
  TYPE_CLAN: 'clan',
  TYPE_CLAN_INNER: 'claninner',

  /** Made when first asked for: by then the project is known. */
  get TYPES(): Record<CupType, CupRecord> {
    types ??= createTypes();
    return types;
  },

  IsEnabled(type: CupType): boolean {
    const projects = CupsConfig.TYPES[type]?.available?.projectName;
    return projects !== undefined && [projects].flat().includes(mirvane.config.name);
  },

  /** Milliseconds. */
  getRestartTime: ({ restartAfter }: CupRecord) =>
    restartAfter === undefined ? Number.POSITIVE_INFINITY : parseInterval(restartAfter),
} as const;
