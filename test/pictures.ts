import type { DrawingSet } from '../content/drawings/Drawing.ts';
import { addBundles, bundles } from '../src/boot/resources/bundles.ts';
import { processVirtualImage } from '../src/boot/resources/resolve.ts';
import { SpriteFrame, spriteFrames } from '../src/engine/frames.ts';
import { engineHooks } from '../src/engine/hooks.ts';
import { textures } from '../src/engine/textures.ts';

/** From now on these pictures are as large as in the game. They show nothing. */
export function providePictures(sets: readonly DrawingSet[]): void {
  const texture = textures.add('drawings', null, { width: 1, height: 1 });
  engineHooks.resolveImage = processVirtualImage;
  for (const { bundle, frames = {} } of sets) {
    const names = Object.keys(frames).map((id) => [id, `${bundle}-${id}`]);
    addBundles({
      [bundle]: { urls: {}, jsons: {}, ...bundles[bundle], frames: Object.fromEntries(names) },
    });
    for (const [id, { width, height }] of Object.entries(frames))
      spriteFrames.add(new SpriteFrame(`${bundle}-${id}`, texture, { x: 0, y: 0, width, height }));
  }
}
