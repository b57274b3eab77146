import { ColorMatrixFilter } from 'pixi.js';

/** Shades of grey by the eye's sensitivity to the three colours. */
export class GreyFilter extends ColorMatrixFilter {
  private static instance?: GreyFilter;

  static get shared(): GreyFilter {
    GreyFilter.instance ??= new GreyFilter();
    return GreyFilter.instance;
  }

  constructor() {
    super();
    const row = [0.299, 0.587, 0.114, 0, 0] as const;
    this.matrix = [...row, ...row, ...row, 0, 0, 0, 1, 0];
  }
}
