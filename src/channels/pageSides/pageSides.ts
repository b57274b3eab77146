import { FBLike } from './FBLike.ts';
import { NativeLinks } from './NativeLinks.ts';

/** What the page shows beside the canvas. It belongs to the page, not to the game's scenes. */
export const sides = {
  createLinks: () => NativeLinks.createLinks(),
  createLikeButtons: () => FBLike.createLikeButtons(),
};
