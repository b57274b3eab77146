import * as k from '../../kit.ts';
import { lacquer, mustard } from './parts.ts';

/** What the worker puts on in the snow, by the parts of his figure. */
export const winterWear: Record<string, k.Art> = {
  helmet: k.at(0, -4, k.woollyHat(45, mustard, 'cream')),
  hammer: k.at(-2, 20, k.pickaxe(80, lacquer, 'clay'), { rotate: -14 }),
};
