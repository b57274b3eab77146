/*
 * Describes the cells a unit covers as offsets from its own cell at 0, 0, which each shape
 * includes.
 */
import type { Shape } from './StageRecord.ts';

export const ShapeCell: Shape = [{ x: 0, y: 0 }];

export const ShapeSquare: Shape = [
  { x: 0, y: 0 },
  { x: 1, y: 0 },
  { x: 0, y: 1 },
  { x: 1, y: 1 },
];

export const ShapeTopRightCorner: Shape = [
  { x: 0, y: 0 },
  { x: -1, y: 0 },
  { x: 0, y: -1 },
];
