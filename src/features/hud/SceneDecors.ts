/*
 * Turns descriptions of ornaments into children of a given node: a looping Spine animation where
 * `json` is set, otherwise a plain sprite.
 */
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { toArray } from '../../engine/util/collections.ts';
import type { SceneDecor, SceneDecors } from '../../expeditions/SkinSlots.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';

/** Dresses a part of the interface in what the active skins want there, and answers the ornaments. */
export function addSceneDecors(parent: Node, decors: SceneDecors | undefined): Node[] {
  // Without decors the list is empty and the parent stays untouched.
  return toArray(decors ?? []).map((decor) => {
    const node = createDecor(decor);
    const { x = 0, y = 0, zOrder, scale = 1 } = decor;
    // A number scales both axes alike; an object gives each its own.
    if (typeof scale === 'number') node.setScale(scale);
    else node.setScale(scale.x, scale.y);
    parent.addChild(node, zOrder);
    node.setPositionRound(x, y);
    return node;
  });
}

function createDecor({ image, json, animation = 'animation' }: SceneDecor): Node {
  // `json` wins when an image is given too.
  if (!json) return new Sprite(image);
  const spine = new Spine(json);
  spine.setAnimation(0, animation, true);
  return spine;
}
