import type { Component } from './Component.ts';

/** The unit invites a tap. Only its view has something to do. */
export class Pulsing implements Component {
  readonly kind = 'Pulsing';

  /** Begins to pulse, if it may by now. */
  init(): void {}
  buildingComplete(): void {}
  beforeSpawn(): void {}
  beforeCollect(): void {}
}
