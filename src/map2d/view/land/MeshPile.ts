import type { SpriteFrame } from '../../../engine/frames.ts';
import { MeshNode, MeshPart } from '../../../engine/MeshNode.ts';
import type { Texture } from '../../../engine/textures.ts';

/** Pieces of pictures that lie beside one another. What has to lie over them is a pile of its own. */
export class MeshPile {
  private readonly parts = new Map<SpriteFrame, MeshPart>();

  /** Takes a shape. */
  begin(frame: SpriteFrame): MeshPart {
    let part = this.parts.get(frame);
    if (!part) {
      part = new MeshPart(frame);
      this.parts.set(frame, part);
    }
    return part.begin();
  }

  /** One for each texture. */
  makeNodes(): MeshNode[] {
    const textures = new Map<Texture, MeshPart[]>();
    for (const part of this.parts.values()) {
      const { texture } = part.frame;
      textures.set(texture, [...(textures.get(texture) ?? []), part]);
    }
    return [...textures.values()].map((parts) => new MeshNode(parts));
  }
}
