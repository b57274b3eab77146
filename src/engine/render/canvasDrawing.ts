/*
 * Lets a node paint itself on a new 2D canvas and shows the result as the texture of its sprite.
 * An update frees the previous texture first, so a node that is too small or has no paint function
 * shows nothing.
 */
import { CanvasSource, Rectangle, Sprite, Texture } from 'pixi.js';
import type { CanvasNode } from '../CanvasNode.ts';
import type { Drawing } from './drawings.ts';
import { screen } from './screen.ts';

export const canvasDrawing: Drawing<CanvasNode, Sprite> = {
  create: () => new Sprite(),
  update(node, picture) {
    release(picture);
    const { width, height } = node;
    if (width < 1 || height < 1 || !node.paint) return;
    // A side of 3000 at density 2, with textures limited to 4096, gets 4096 / 3000, about 1.37.
    const density = Math.min(screen.density, screen.largestTexture / Math.max(width, height));
    const canvas = document.createElement('canvas');
    canvas.width = Math.ceil(width * density);
    canvas.height = Math.ceil(height * density);
    const context = canvas.getContext('2d')!;
    context.scale(density, density);
    node.paint(context);
    picture.texture = new Texture({
      source: new CanvasSource({ resource: canvas, alphaMode: 'premultiply-alpha-on-upload' }),
      frame: new Rectangle(0, 0, canvas.width, canvas.height),
      orig: new Rectangle(0, 0, width, height),
      rotate: 8,
    });
  },
  redraw(node, picture) {
    this.update(node, picture);
  },
  release(_node, picture) {
    release(picture);
    picture.destroy();
  },
};

function release(picture: Sprite): void {
  const { texture } = picture;
  if (texture === Texture.EMPTY) return;
  // The sprite lets go before the texture and its canvas source are destroyed.
  picture.texture = Texture.EMPTY;
  texture.destroy(true);
}
