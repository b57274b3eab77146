import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { FogBlock } from './FogBlock.ts';

export type Valuable = UnitReference & { amount: number };

const MOST = 3;

/** What a buyer of the block is told that he gets: what it promises, or else the most precious of what lies there. */
export function listValuables({ options, tiles }: FogBlock): readonly Valuable[] {
  if (options.bubbles) return options.bubbles;
  const groups = new Map<string, Valuable & { price: number }>();
  for (const tile of tiles) {
    const unit = tile.getFakeUnit();
    if (!unit || unit.head) continue;
    const { code, stage } = unit;
    const key = `${code}_${stage}`;
    const group = groups.get(key) ?? { code, stage, amount: 0, price: 0 };
    group.amount++;
    group.price += mirvane.families.getStage(code, stage)?.price ?? 0;
    groups.set(key, group);
  }
  return [...groups.values()].sort((a, b) => b.price - a.price).slice(0, MOST);
}
