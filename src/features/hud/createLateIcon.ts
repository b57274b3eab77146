import type { Size } from '../../engine/geometry.ts';
import type { Node } from '../../engine/Node.ts';
import { LateImage } from '../../framework/ui/views/LateImage.ts';
import { mirvane } from '../../mirvane.ts';

/**
 * An icon of a bar whose bundle is late. It comes before those of the board, also while a story hides the bars: or the
 * player would find an empty frame.
 */
export function createLateIcon(size: Size, bundle: string, create: () => Node): Node {
  mirvane.lateBundles.hold([bundle]);
  return LateImage.create(size, bundle, create);
}
