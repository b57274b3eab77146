/** Items in a row from left to right, or in a column. */
export const HORIZONTAL = 0;
export const VERTICAL = 1;

/** Bottom or left edges in line, middles, top or right edges. `GridLayout` has constants of its own. */
export const ALIGN_START = 1;
export const ALIGN_CENTER = 2;
export const ALIGN_END = 3;

/** How hideable nodes leave: besides sliding off in one of the two directions they shrink or fade. */
export const SCALE_ANIMATION = 2;
export const OPACITY_ANIMATION = 3;
