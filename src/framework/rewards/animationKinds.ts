/** How a reward gets from its source to its target. */

/** Nothing is seen. */
export const NO_ANIMATION = 1;
/** The source itself flies. */
export const COLLECT_ANIMATION = 2;
/** Units come out of the source onto the board. */
export const SPAWN_UNITS_ANIMATION = 3;
/** Small pictures jump out of the source and fly. */
export const JUMP_COLLECT_ANIMATION = 5;

export type AnimationKind =
  | typeof NO_ANIMATION
  | typeof COLLECT_ANIMATION
  | typeof SPAWN_UNITS_ANIMATION
  | typeof JUMP_COLLECT_ANIMATION;
