/*
 * Gives tests sprite frames that have sizes but no image behind them. Each drawing is registered
 * twice under one name, in its bundle's `frames` and among the sprite frames, so that a lookup
 * through the bundle ends at a frame that exists. A single unit can also get a frame of its own,
 * with a shape.
 */
import type { DrawingSet } from '../content/drawings/Drawing.ts';
import { addBundles, bundles } from '../src/boot/resources/bundles.ts';
import { processVirtualImage } from '../src/boot/resources/resolve.ts';
import { SpriteFrame, spriteFrames } from '../src/engine/frames.ts';
import type { Size } from '../src/engine/geometry.ts';
import { engineHooks } from '../src/engine/hooks.ts';
import type { Sprite } from '../src/engine/Sprite.ts';
import { Texture, textures } from '../src/engine/textures.ts';
import type { Unit } from '../src/map2d/Unit.ts';

/** From now on these pictures are as large as in the game. They show nothing. */
export function providePictures(sets: readonly DrawingSet[]): void {
  const texture = textures.add('drawings', null, { width: 1, height: 1 });
  engineHooks.resolveImage = processVirtualImage;
  for (const { bundle, frames = {} } of sets) {
    // Id `cow` in bundle `farm` becomes `farm-cow`.
    const names = Object.keys(frames).map((id) => [id, `${bundle}-${id}`]);
    // A bundle already there keeps its other entries, but its `frames` are replaced.
    addBundles({
      [bundle]: { urls: {}, jsons: {}, ...bundles[bundle], frames: Object.fromEntries(names) },
    });
    for (const [id, { width, height }] of Object.entries(frames))
      spriteFrames.add(new SpriteFrame(`${bundle}-${id}`, texture, { x: 0, y: 0, width, height }));
  }
}

/** The unit is seen where the shape is full, from the middle of its cell upwards; see `SpriteFrame`. */
export function paintUnit(
  unit: Unit,
  { width, height }: Size,
  shape = Array(8).fill('########').join(' '),
): void {
  const view = unit.onGetView()!;
  const texture = new Texture('units', null, width, height);
  const picture = new SpriteFrame(unit.code, texture, { x: 0, y: 0, width, height }, { shape });
  (view.sprite as Sprite).setSpriteFrame(picture);
  view.setContentSize(width, height);
  view.setAnchorPoint(0.5, 0);
  view.sprite.setAnchorPoint(0.5, 0);
  // At a width of 80 the sprite's bottom middle lies at x 40, so it spans the view from 0 to 80.
  view.sprite.setPosition(width / 2, 0);
}
