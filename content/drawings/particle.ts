import * as k from './kit.ts';

export const bundle = 'game';

/** A spark that each effect tints: white, brightest in its middle. */
export const frames = {
  particle_texture: k.icon(48, 48, [
    k.glow(0, 0, 22, 'white', 0.75),
    k.flat(k.star(0, 0, 20, 4, 0.24, 3), 'white', 'shine', 0.95),
  ]),
};
