import { Container, Matrix, RenderTexture, Sprite } from 'pixi.js';
import type { BakedNode } from '../BakedNode.ts';
import { stage } from '../stage.ts';
import type { Drawing } from './drawings.ts';
import { screen } from './screen.ts';

/** One sprite for each texture's worth of the area. They are drawn when they are first needed. */
export const bakedDrawing: Drawing<BakedNode, Container<Sprite>> = {
  standsApart: true,
  create: () => new Container(),
  update(node, picture) {
    clear(picture);
    const { area, density, content } = node;
    const side = Math.floor(screen.largestTexture / density);
    for (let x = 0; x < area.width; x += side)
      for (let y = 0; y < area.height; y += side) {
        const width = Math.min(side, area.width - x);
        const height = Math.min(side, area.height - y);
        const texture = RenderTexture.create({
          width,
          height,
          resolution: density,
          textureOptions: { rotate: 8 },
        });
        // The texture's first line is the uppermost one, as everywhere else.
        const transform = new Matrix(1, 0, 0, -1, -area.x - x, area.y + y + height);
        stage.painter!.drawInto(texture, content, transform);
        const sprite = new Sprite(texture);
        sprite.position.set(x, y);
        picture.addChild(sprite);
      }
  },
  shade(_node, picture, alpha, tint) {
    picture.alpha = alpha;
    picture.tint = tint;
  },
  redraw(node, picture) {
    this.update(node, picture);
  },
  release(_node, picture) {
    clear(picture);
  },
};

function clear(picture: Container<Sprite>): void {
  for (const sprite of picture.removeChildren()) sprite.destroy({ texture: true, textureSource: true });
}
