import type { Node } from '../engine/Node.ts';

/** One page of the gallery: its stage is a node of the design window's size. */
export interface GallerySection {
  name: string;
  build(stage: Node): void | Promise<void>;
  /** Called before another one is shown, whatever scenes have come and gone since. */
  leave?(): void;
}
