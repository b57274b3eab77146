import type { PackedManifest } from '../../src/boot/resources/formats.ts';
import { SpriteFrame, spriteFrames } from '../../src/engine/frames.ts';
import { textures } from '../../src/engine/textures.ts';
import { mirvane } from '../../src/mirvane.ts';

const SIDE = 128;
const SIZE = { width: 120, height: 120 };

/** A texture, and what adds pictures of one size to it. What they show costs nothing. */
export function makeAtlas(name: string, side = SIDE) {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = side;
  canvas.getContext('2d')!.fillRect(0, 0, side, side);
  const texture = textures.add(`${name}.png`, canvas);
  return (names: readonly string[], size = SIZE): Record<string, string> => {
    for (const id of names) spriteFrames.add(new SpriteFrame(id, texture, { x: 0, y: 0, ...size }));
    return Object.fromEntries(names.map((id) => [id, `#${id}`]));
  };
}

/** Bundles with these pictures, all in one texture. */
export function makeBundles(atlas: string, pictures: Record<string, readonly string[]>): PackedManifest {
  const add = makeAtlas(atlas);
  const entries = Object.entries(pictures).map(([bundle, names]) => [
    bundle,
    { urls: {}, frames: add(names) },
  ]);
  return Object.fromEntries(entries);
}

/** Every unit has a picture, in the bundle of its family. */
export function listUnitPictures(): Record<string, string[]> {
  const { families } = mirvane;
  const entries = families.codes.map((code) => [
    `unit_${code}`,
    families.get(code)!.units.map((_, stage) => `unit_${code}${stage + 1}`),
  ]);
  return Object.fromEntries(entries);
}
