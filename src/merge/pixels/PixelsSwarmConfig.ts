import { missionTypes } from '../../framework/core/missionTypes.ts';
import { mirvane } from '../../mirvane.ts';
import type { PrizeEntry, PrizeSpec } from '../../units/prizes/PrizeSpec.ts';
import type { Merge } from '../game/Merge.ts';

/** Something that is counted, between two amounts. */
export interface ResourceRange {
  resource: 'energy' | 'coins';
  from: number;
  to: number;
}

export interface PixelsRow {
  /** The boards on which they fly; without it, all. */
  pages?: readonly string[];
  /** How many there are, or which part of the swarm's size; without either, as many as the swarm is large. */
  amount?: number;
  amountCoef?: number;
  applies?(game: Merge): boolean;
  /** They are on their way. */
  onCreated?(): void;
  reward: ResourceRange | PrizeSpec;
}

/** One of these at its first stage; each is as likely as the others. */
const oneOf = (...units: readonly PrizeEntry[]): PrizeSpec => [
  { units: units.map((unit) => ({ ...unit, stage: 0 })) },
];
const codes = (...names: readonly string[]) => oneOf(...names.map((code) => ({ code })));

const isRunning = (mission: number) => () => mirvane.missionManager.findRunningMission(mission) !== undefined;

/** What a swarm is made of, and what each of its creatures carries. */
export const PixelsSwarmConfig = {
  fruit: { pages: ['main'], reward: oneOf({ type: 'fruit' }) },
  energy: {
    pages: ['main'],
    amountCoef: 0.5,
    applies: isRunning(missionTypes.TYPE_LIVESFEAST),
    reward: { resource: 'energy', from: 2, to: 8 },
  },
  coins: {
    pages: ['main'],
    amountCoef: 0.5,
    applies: isRunning(missionTypes.TYPE_SOFTFEAST),
    reward: { resource: 'coins', from: 10, to: 20 },
  },
  ads: {
    pages: ['main', 'dragonia', 'undersea', 'undersea2'],
    amount: 1,
    applies: () => mirvane.adsLimits.state('PIXEL') === 'ready',
    onCreated: () => mirvane.adsLimits.watch('PIXEL'),
    reward: codes('telly'),
  },
  seasonitem: {
    amount: 1,
    applies: ({ season }) => season?.isRunning() ?? false,
    reward: oneOf({ currentType: 'seasonitem' }),
  },
  halloween: { pages: ['halloween'], reward: codes('hlmagicplant', 'hlgrowing') },
  xmas: { pages: ['xmas'], reward: codes('xmmagicplant', 'xmgrowing', 'worker') },
  dragonia: { pages: ['dragonia'], reward: codes('drmagicplant', 'drgrowing', 'worker') },
  dragonia2: { pages: ['dragonia2'], reward: codes('drmagicplant', 'drgrowing', 'worker', 'drfruit') },
  farm: { pages: ['farm'], reward: codes('fmwood', 'fmwheat', 'fmiron', 'fmcoal', 'fmcorn', 'fmcarrot') },
  undersea: { pages: ['undersea'], reward: codes('seamagicplant', 'seagrowing', 'worker') },
  undersea2: {
    pages: ['undersea2'],
    reward: oneOf(
      { currentType: 'searesource' },
      { currentType: 'seahero' },
      { code: 'seamagicplant' },
      { code: 'seastrawberry' },
    ),
  },
  rapunzel: { pages: ['rapunzel', 'rapunzel2'], reward: oneOf({ currentType: 'rpresource' }) },
} as const satisfies Record<string, PixelsRow>;

export type PixelType = keyof typeof PixelsSwarmConfig;
