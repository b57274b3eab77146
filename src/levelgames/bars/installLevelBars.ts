import { levelBars } from '../../features/hud/levelBars.ts';
import { listLevelIcons } from './levelIcons.ts';
import { listLevelItems } from './levelItems.ts';

/** The bars read these lists when they are made. */
export function installLevelBars(): void {
  Object.assign(levelBars, { listItems: listLevelItems, listIcons: listLevelIcons });
}
