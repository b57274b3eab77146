/** What the renderer knows of the screen; drawings read it. */
export const screen = {
  /** Pixels for each world unit. */
  density: 1,
  /** The longest side of a texture that is safe everywhere. */
  largestTexture: 4096,
  /** What this device could do; 0 until the renderer has started. */
  maxTextureSize: 0,
};
