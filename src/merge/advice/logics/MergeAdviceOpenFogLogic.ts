/*
 * Points at the head of the first listed fog block that can be opened now. Blocks that are
 * unknown, in another state or without a head are skipped, so the order of the targets decides.
 */
import { toArray } from '../../../engine/util/collections.ts';
import { CANOPEN } from '../../fogs/FogBlock.ts';
import { OPENFOG } from '../../game/events.ts';
import type { Merge } from '../../game/Merge.ts';
import type { AdviceMove, AdviceOptions } from '../AdviceMove.ts';
import { MergeAdviceBaseLogic } from './MergeAdviceBaseLogic.ts';

/** A block of fog for which the player has the wands. */
export class MergeAdviceOpenFogLogic extends MergeAdviceBaseLogic {
  private readonly blocks: readonly string[];

  constructor(game: Merge, options: AdviceOptions = {}) {
    super(game, options);
    // The base class keeps only targets that are not strings; the strings are block ids and are
    // kept here.
    this.blocks = (toArray(options.targets) ?? []).filter((target) => typeof target === 'string');
  }

  override findMove(): AdviceMove | undefined {
    const { fogs } = this.game;
    const heads = this.blocks.flatMap((id) => {
      const block = fogs.getBlockById(id);
      return block?.state === CANOPEN ? (block.head ?? []) : [];
    });
    return heads[0] && { cells: [{ x: heads[0].x, y: heads[0].y }], fogView: [OPENFOG] };
  }
}
