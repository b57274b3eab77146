/*
 * Lays out the frames of all bundles that are injected into 'windows', from left to right in rows
 * that begin 90 below the top of the stage and go down.
 */
import { bundles } from '../boot/resources/bundles.ts';
import { frame } from '../boot/resources/links.ts';
import type { Node } from '../engine/Node.ts';
import { Sprite } from '../engine/Sprite.ts';
import type { GallerySection } from './GallerySection.ts';

const GAP = 16;

/** All pictures that the two bundles of the interface carry, in the sizes in which they were drawn. */
export const section: GallerySection = {
  name: 'atlas',
  build(stage: Node) {
    let x = GAP;
    let top = stage.height - 90;
    let lineHeight = 0;
    const carried = Object.entries(bundles).filter(([, { injectTo }]) => injectTo?.includes('windows'));
    for (const [bundle, { frames }] of carried)
      for (const id of Object.keys(frames)) {
        const sprite = new Sprite(frame(bundle, id));
        // Stops the whole page with the name of the frame, as a sprite without width would simply
        // not be seen.
        if (sprite.width === 0) throw new Error(`"${id}" of "${bundle}" has no picture`);
        // On a stage 1000 wide, a picture of 200 at x 850 would end at 1050, so it opens a new row
        // at 16, below the tallest picture of the row before.
        if (x + sprite.width > stage.width) {
          x = GAP;
          top -= lineHeight + GAP;
          lineHeight = 0;
        }
        sprite.setPosition(x + sprite.width / 2, top - sprite.height / 2);
        stage.addChild(sprite);
        x += sprite.width + GAP;
        lineHeight = Math.max(lineHeight, sprite.height);
      }
  },
};
