import type { Component } from './Component.ts';

/** The unit floats in a bubble, which its view lets burst. */
export class Bubble implements Component {
  readonly kind = 'Bubble';

  beforeCollect(): void {}
}
