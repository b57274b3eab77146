import type { Component } from './Component.ts';

/** The unit has a shine, which its view draws. */
export class Shine implements Component {
  readonly kind = 'Shine';
}
