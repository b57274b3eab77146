/*
 * Draws the terrain patch under a unit as a sprite among the board's decorations. Since the patch
 * is no child of the unit's view, two ways of taking it away are set up here: the component's
 * remove function, at once or by fading, and a cleaner on the view.
 */
import { frame } from '../../../boot/resources/links.ts';
import { composed } from '../../../boot/resources/names.ts';
import { fadeOut, removeSelf, sequence } from '../../../engine/actions/index.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { LateImage } from '../../../framework/ui/views/LateImage.ts';
import type { Map2d } from '../../../map2d/Map2d.ts';
import { TERRAINS } from '../../../map2d/terrains.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import type { Grounded } from '../../components/Grounded.ts';

const FADE = 0.5;
const patch = composed(Object.values(TERRAINS), (terrain) => frame('grounded', `grounded_${terrain}`));

/** The patch of ground from which the thing in the picture grows: it comes with it. */
export function getGroundImage(map: Map2d, x: number, y: number, picture: Node, opacity = 255): Sprite {
  const ground = new Sprite(patch(TERRAINS[map.getTerrainCode(x, y)]!));
  ground.opacity = opacity;
  if (picture instanceof LateImage) picture.bring(ground);
  return ground;
}

/** It lies below all units, and does not move with its own. */
export function GroundedView(component: Grounded, view: UnitView): void {
  const { x, y, game } = view.unit;
  const board = game.map.getView();
  // Compared with undefined because 0 is a valid coordinate.
  if (!board || x === undefined || y === undefined) return;
  const ground = getGroundImage(game.map, x, y, view.sprite);
  ground.setPosition(board.alignInIsometricGrid(x, y));
  board.decorations.addChild(ground);
  let isFading = false;
  // The component gets its remove function here, so it works only once this view has been set up.
  component.remove = (atOnce) => {
    isFading = true;
    if (atOnce) ground.removeFromParent();
    else ground.runAction(sequence(fadeOut(FADE), removeSelf()));
  };
  view.addCleaner(() => {
    // A fade that has begun removes the patch itself; cleaning up the view must not cut it short.
    if (!isFading) ground.removeFromParent();
  });
}
