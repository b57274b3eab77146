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
  /** How many there are, or which part of the swarm's size; without either, as many as the swarm is large. */
  amount?: number;
  amountCoef?: number;
  applies?(game: Merge): boolean;
  /** They are on their way. */
  onCreated?(): void;
  /** Without one, each carries what creatures carry on this board. */
  reward?: ResourceRange | PrizeSpec;
}

const one = (unit: PrizeEntry): PrizeSpec => [{ units: [{ ...unit, stage: 0 }] }];

const isRunning =
  (mission: number) =>
  ({ page }: Merge) =>
    page.isMain() && mirvane.missionManager.findRunningMission(mission) !== undefined;

/** What a swarm is made of, and what each of its creatures carries. */
export const PixelsSwarmConfig = {
  common: {},
  energy: {
    amountCoef: 0.5,
    applies: isRunning(missionTypes.TYPE_LIVESFEAST),
    reward: { resource: 'energy', from: 2, to: 8 },
  },
  coins: {
    amountCoef: 0.5,
    applies: isRunning(missionTypes.TYPE_SOFTFEAST),
    reward: { resource: 'coins', from: 10, to: 20 },
  },
  ads: {
    amount: 1,
    applies: ({ page }) => page.board.telly.length > 0 && mirvane.adsLimits.state('PIXEL') === 'ready',
    onCreated: () => mirvane.adsLimits.watch('PIXEL'),
    reward: one({ code: 'telly' }),
  },
  seasonitem: {
    amount: 1,
    applies: ({ season }) => season?.isRunning() ?? false,
    reward: one({ currentType: 'seasonitem' }),
  },
} as const satisfies Record<string, PixelsRow>;

export type PixelType = keyof typeof PixelsSwarmConfig;
