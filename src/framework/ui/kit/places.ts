import type { LayoutCoordinate, Place } from '../../../engine/position.ts';

/** Coordinates as style tables write them. */
export const left = (dx = 0): LayoutCoordinate => ({ align: 'left', dx });
export const right = (dx = 0): LayoutCoordinate => ({ align: 'right', dx });
export const top = (dy: number): LayoutCoordinate => ({ align: 'top', dy });
export const bottom = (dy = 0): LayoutCoordinate => ({ align: 'bottom', dy });
export const centerX = (dx = 0): LayoutCoordinate => ({ align: 'center', dx });
export const centerY = (dy = 0): LayoutCoordinate => ({ align: 'center', dy });

export const place = (x: LayoutCoordinate, y: LayoutCoordinate): Place => ({ x, y });

/** So far from the middle of the parent, of its upper edge, and of its lower one. */
export const middle = (dx: number, dy: number): Place => place(centerX(dx), centerY(dy));
export const atTop = (dx: number, dy: number): Place => place(centerX(dx), top(dy));
export const atBottom = (dx: number, dy: number): Place => place(centerX(dx), bottom(dy));
