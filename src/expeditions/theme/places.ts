/*
 * Builds layout coordinates from an alignment and an offset that defaults to 0. Helpers for x fill
 * dx and those for y fill dy, which alone sets centerX apart from centerY.
 */
import type { LayoutCoordinate } from '../../engine/position.ts';

/** Coordinates as style tables write them. */
export const left = (dx = 0): LayoutCoordinate => ({ align: 'left', dx });
export const right = (dx = 0): LayoutCoordinate => ({ align: 'right', dx });
export const top = (dy = 0): LayoutCoordinate => ({ align: 'top', dy });
export const bottom = (dy = 0): LayoutCoordinate => ({ align: 'bottom', dy });
export const centerX = (dx = 0): LayoutCoordinate => ({ align: 'center', dx });
export const centerY = (dy = 0): LayoutCoordinate => ({ align: 'center', dy });
