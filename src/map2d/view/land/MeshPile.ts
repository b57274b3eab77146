import type { SpriteFrame } from '../../../engine/frames.ts';
import { MeshNode, MeshPart } from '../../../engine/MeshNode.ts';
import type { Texture } from '../../../engine/textures.ts';

/** Points along each side of what is drawn by itself. */
const FIELD = 1024;
const COLUMNS = 64;

/**
 * Pieces of pictures that lie beside one another, gathered in fields of the board. What has to lie over them is a pile
 * of its own.
 */
export class MeshPile {
  /** By their textures and their numbers, from the upper left. */
  private readonly fields = new Map<Texture, Map<number, Map<SpriteFrame, MeshPart>>>();

  /** Takes a shape that belongs to a place. */
  begin(x: number, y: number, frame: SpriteFrame): MeshPart {
    const field = (COLUMNS - Math.floor(y / FIELD)) * COLUMNS + Math.floor(x / FIELD);
    const fields = getOrMake(this.fields, frame.texture, () => new Map());
    const parts = getOrMake(fields, field, () => new Map());
    return getOrMake(parts, frame, () => new MeshPart(frame)).begin();
  }

  /** From the uppermost to the lowest. */
  makeNodes(): MeshNode[] {
    return [...this.fields.values()].flatMap((fields) =>
      [...fields].sort(([a], [b]) => a - b).map(([, parts]) => new MeshNode([...parts.values()])),
    );
  }
}

function getOrMake<Key, Value>(map: Map<Key, Value>, key: Key, make: () => Value): Value {
  let value = map.get(key);
  if (value === undefined) {
    value = make();
    map.set(key, value);
  }
  return value;
}
