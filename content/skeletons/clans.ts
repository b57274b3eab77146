import * as k from '../drawings/kit.ts';
import { float, pulse } from './moves.ts';
import { movement, type Rig } from './rig.ts';

export const bundle = 'clan';

/** Bears a level. */
const crown: Rig = {
  size: [100, 110],
  parts: {
    star: { art: k.body(k.star(0, 8, 46), 'violet', { line: 5, gloss: true }) },
    crown: { on: 'star', at: [0, -26], art: k.hats.crown(34) },
  },
  animations: { idle: movement(2.4, pulse('star', 0.03), float('crown', 3)) },
};

export const skeletons = { level_crown: crown };
