import { mirvane } from '../../mirvane.ts';
import type { FogBlock } from './FogBlock.ts';
import type { LevelUnit } from './levelUnits.ts';

/** What is sold by its place has to be worth something, cell by cell. For developers. */
export function checkMoneyBlock({ id, options, tiles }: FogBlock): void {
  if (!options.money || options.bubbles) return;
  for (const tile of tiles) {
    const unit = tile.getFakeUnit();
    if (!unit) console.log(`No unit on ${id} ${tile.x}x${tile.y}`);
    else if (!unit.head) {
      const { code, stage } = unit as LevelUnit;
      if (!mirvane.families.getStage(code, stage)?.price) console.error(`No price for ${code} ${stage}`);
    }
  }
}
