/*
 * Draws a single white rectangle and marks that moment, then offers `moveMany` on the window,
 * which moves ten thousand sprites and renders each frame itself.
 */
import { Application, Sprite, Texture } from 'pixi.js';

const MANY = 10_000;

const application = new Application();
await application.init({ resizeTo: window, preference: 'webgl', antialias: false, autoStart: false });
const rectangle = application.stage.addChild(new Sprite(Texture.WHITE));
rectangle.setSize(100, 100);
document.body.append(application.canvas);
application.render();
performance.mark('game: scene');

const many = Array.from(
  { length: MANY },
  (_, index) => new Sprite({ texture: Texture.WHITE, x: index % 99 }),
);

/** Frames in which many of them move. */
function moveMany(frames: number): void {
  // Only the first call finds the lone rectangle and adds the sprites; later calls find 10001
  // children.
  if (application.stage.children.length === 1) application.stage.addChild(...many);
  for (let frame = 0; frame < frames; frame++) {
    for (const sprite of many) sprite.y = (sprite.y + 1) % 99;
    application.render();
  }
}

Object.assign(window, { moveMany });
