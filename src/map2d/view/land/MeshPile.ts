import type { SpriteFrame } from '../../../engine/frames.ts';
import { MeshNode, MeshPart } from '../../../engine/MeshNode.ts';
import type { Texture } from '../../../engine/textures.ts';

/** Pieces of pictures, layer over layer. Within a layer they lie beside one another. */
export class MeshPile {
  private readonly parts: MeshPart[] = [];
  private layer = new Map<SpriteFrame, MeshPart>();

  /** What follows lies over all that came before it. */
  beginLayer(): void {
    this.layer = new Map();
  }

  /** Takes a shape. */
  begin(frame: SpriteFrame): MeshPart {
    let part = this.layer.get(frame);
    if (!part) {
      part = new MeshPart(frame);
      this.layer.set(frame, part);
      this.parts.push(part);
    }
    return part.begin();
  }

  /** One for all that lies in one texture, until another one comes between. */
  makeNodes(): MeshNode[] {
    const groups: MeshPart[][] = [];
    let texture: Texture | undefined;
    for (const part of this.parts) {
      if (part.frame.texture !== texture) groups.push([]);
      texture = part.frame.texture;
      groups.at(-1)!.push(part);
    }
    return groups.map((parts) => new MeshNode(parts));
  }
}
