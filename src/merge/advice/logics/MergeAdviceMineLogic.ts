/*
 * Works in two ways: with a monster option it looks for that monster in its region and compares
 * its wands with the player's, otherwise it needs a free worker and picks a source that nobody is
 * assigned to.
 */
import type { Merge } from '../../game/Merge.ts';
import type { AdviceMove, AdviceOptions } from '../AdviceMove.ts';
import { cellOf, MergeAdviceBaseLogic } from './MergeAdviceBaseLogic.ts';

/** A source for a worker who has nothing to do, or a monster that the player's wands can drive away. */
export class MergeAdviceMineLogic extends MergeAdviceBaseLogic {
  private readonly monster: string | undefined;

  constructor(game: Merge, options: AdviceOptions = {}) {
    super(game, options);
    this.monster = options.monster;
  }

  override findMove(): AdviceMove | undefined {
    if (this.monster) return this.findMonsterMove();
    const { workers } = this.game;
    if (!workers.findFree()) return undefined;
    const sources = this.listAvailableUnits()
      .flatMap((unit) => unit.findComponent('Mineable') ?? [])
      .filter((mineable) => mineable.getWork() !== undefined && !workers.findAssigned(mineable.unit))
      .sort((a, b) => b.mined - a.mined);
    // Sources come with the most mined first, so this takes the most mined usable one, or the most
    // mined of all.
    const best = this.findBest(sources.map(({ unit }) => unit));
    return best && { cells: [cellOf(best)], unitView: ['energy'] };
  }

  findMonsterMove(): AdviceMove | undefined {
    const { map, wands } = this.game;
    const monster = map.listAvailableUnitsInRegion('monsters').find((unit) => {
      if (unit.getData().monster !== this.monster || !this.isApplicable(unit)) return false;
      const info = unit.getInfo();
      // Without a stated number of wands the need is 0. A monster that needs 5 is passed over at
      // 4.
      return info && (info.buttons?.wands?.wands ?? 0) <= wands;
    });
    return monster && { cells: [cellOf(monster)], unitView: ['wandsAttack'] };
  }
}
