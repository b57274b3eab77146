import { type SpriteFrame, spriteFrames, wholeFrame } from './frames.ts';
import type { Point } from './geometry.ts';
import { Node } from './Node.ts';
import { stage } from './stage.ts';
import { textures } from './textures.ts';
import { throwAsync } from './util/throwAsync.ts';

/** A frame, or a reference to a picture: "#" and a frame's name, an address, or a link that leads to one. */
export type Picture = SpriteFrame | string;

/**
 * A node that shows a frame. Made from a link it asks again each time it has come on stage, so that it shows the
 * copy of the bundles that its scene or window has loaded.
 */
export abstract class FramedNode extends Node {
  /** The link the picture came by, if any. */
  virtualFrameName = '';
  /** The name the link led to. */
  spriteFrameName?: string;
  protected frame: SpriteFrame | null = null;

  constructor(...picture: [picture?: Picture | null]) {
    super();
    this.setAnchorPoint(0.5, 0.5);
    if (picture.length === 0) return;
    if (!this.take(picture[0], undefined)) {
      // Whoever lays it out now measures 0.
      if (picture[0] && stage.painter) console.warn('This picture has not been loaded yet:', picture[0]);
      return;
    }
    const { width, height } = this.frame!.originalSize;
    this.initContentSize(width, height);
  }

  /** The frame shown; it carries the names it came by to whoever takes it. */
  getSpriteFrame(): SpriteFrame | null {
    if (this.frame) this.frame.virtualFrameName = this.virtualFrameName;
    return this.frame;
  }

  /** A missing frame keeps the current picture. */
  setSpriteFrame(picture: Picture): void {
    if (this.take(picture, this.getPreferredBundles())) this.showFrame();
  }

  setTexture(url: string): void {
    this.setSpriteFrame(url);
  }

  /** Shows the new frame; a sprite takes its size as well. */
  protected showFrame(): void {
    this.updatePicture();
  }

  /** Whether that gave the node another frame. */
  private take(picture: Picture | null | undefined, bundles: readonly string[] | undefined): boolean {
    if (picture === null) return false;
    if (!picture) {
      throwAsync(`broken frame: ${picture}`);
      return false;
    }
    const frame = typeof picture === 'string' ? findFrame(picture, bundles) : picture;
    if (typeof picture === 'string') this.virtualFrameName = picture.startsWith('@') ? picture : '';
    else this.virtualFrameName = picture.virtualFrameName;
    if (!frame || frame === this.frame) return false;
    this.spriteFrameName = frame.name;
    this.frame = frame;
    return true;
  }

  protected override isOpaqueAt(point: Point): boolean {
    return this.frame?.isOpaqueAt(this.convertToNodeSpace(point)) ?? false;
  }

  protected override refreshLinks(): void {
    if (this.virtualFrameName) this.setSpriteFrame(this.virtualFrameName);
  }
}

function findFrame(reference: string, bundles: readonly string[] | undefined): SpriteFrame | undefined {
  const frame = spriteFrames.get(reference, bundles);
  if (frame) return frame;
  const texture = textures.get(reference, bundles);
  return texture && wholeFrame(texture);
}
