import { type Art, art } from '../paint.ts';
import { num, type Point } from '../shapes.ts';

/**
 * Names a part of a drawing that a rig can move. Its joint counts in the space in which the part stands. Nothing
 * changes in the still picture. It may lie on other moving parts, but not on the surface of a body.
 */
export const moving = (name: string, content: Art, [x, y]: Point = [0, 0]): string =>
  `<g data-part="${name}" data-joint="${num(x)} ${num(y)}">${art(content)}</g>`;

/** A wheel that turns about (0, 0) in the plane in which it is drawn: the wheel on a wall stays on the wall. */
export const turning = (name: string, content: Art): string =>
  `<g data-part="${name}" data-joint="0 0" data-plane="">${art(content)}</g>`;

/** Smoke or steam from `joint`. In motion a second cloud follows the first. */
export const smoking = (cloud: Art, joint: Point = [0, 0]): string =>
  hiding('puff', cloud, joint) + moving('smoke', cloud, joint);

/** Only seen while it moves: what peeps out of its hiding place, jumps or flies up. */
export const hiding = (name: string, content: Art, [x, y]: Point = [0, 0]): string =>
  `<g data-part="${name}" data-joint="${num(x)} ${num(y)}" display="none">${art(content)}</g>`;

/**
 * The front edge of what a lid closes, from left to right. Nothing is seen of it: the build cuts the picture along it,
 * so that the lid can fly off.
 */
export const opening = (...edge: Point[]): string =>
  `<g data-opening="${edge.map(([x, y]) => `${num(x)} ${num(y)}`).join(' ')}" display="none"></g>`;

/** What has a lid and never opens, because it only stands beside something. */
export const shut = (...content: Art[]): string =>
  art(content).replace(/<g data-opening="[^"]*" display="none"><\/g>/g, '');
