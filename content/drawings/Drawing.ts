/** A picture as vector text, in points of the design size, with its origin at the upper left. */
export interface Drawing {
  width: number;
  height: number;
  /** The inside of the `<svg>` element. */
  svg: string;
  /** The point that stands on the ground, from the upper left. */
  foot?: { x: number; y: number };
  /** The part that stretches, from the upper left. */
  scale9?: { x: number; y: number; width: number; height: number };
}

/** Pictures of one bundle, each under the id by which the game asks for it ("button_png"). */
export interface DrawingSet {
  /** A bundle listed in content/bundles.ts, or a new virtual one when `injectTo` is given. */
  bundle: string;
  /** Go into the bundle's atlas. */
  frames?: Record<string, Drawing>;
  /** Become files of their own: large ones, and those that the page uses. */
  files?: Record<string, Drawing>;
  /** Makes the bundle a virtual one that these real bundles carry. */
  injectTo?: string[];
}
