/** Nobody sees finer pixels, and they take long to fill. */
export const LARGEST_PIXEL_RATIO = 2;

/** A canvas keeps those with which its context was first opened, by the page or by the game. */
export const contextOptions = {
  alpha: false,
  antialias: false,
  stencil: true,
  powerPreference: 'high-performance',
} as const;
