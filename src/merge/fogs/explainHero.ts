import { getMergeUnit } from '../../map2d/unit/merging.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { leadToMerge } from '../advice/leadToMerge.ts';
import { groupKinds } from '../advice/mergeable.ts';
import { MIN_UNITS } from '../advice/ways/kindWays.ts';
import type { Merge } from '../game/Merge.ts';
import { describeMerge } from '../hints/hintContents.ts';
import type { GroupRequest } from './FogBlock.ts';

/**
 * Tells how the hero comes for whom the fog waits. Whoever collects his pieces is led to those that merge now, and else
 * to those of which he has too few.
 */
export function explainHero(game: Merge, hero: string, find: (request: GroupRequest) => void): void {
  const isCurrent = mirvane.unitsLibrary.getCurrentHero() === hero;
  const kinds = groupKinds(isCurrent ? game.map.listAvailableUnits({ code: hero }) : []);
  const best = kinds.reduce<(typeof kinds)[number]>((a, b) => (rank(b) > rank(a) ? b : a), []);
  const stage = best[0]?.stage ?? mirvane.families.get(hero)!.units.length - 2;
  const piece = { code: hero, stage };
  const items = describeMerge(piece, getMergeUnit(piece)!);
  if (best.length >= MIN_UNITS) leadToMerge(game, best);
  else if (isCurrent) find({ itemCode: hero, itemStage: stage, text: hero, items });
  else game.centerHint.create({ text: hero, items });
}

/** Those that merge come first, and then the dearest. */
const rank = (kind: readonly UnitReference[]): number =>
  kind.length === 0 ? -1 : kind[0]!.stage + (kind.length >= MIN_UNITS ? 100 : 0);
