import { frame } from '../../../boot/resources/links.ts';
import type { Size } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import { createScale9Sprite, Scale9Rect } from './sprites.ts';

/** Content on a dark plate with air around it: in windows that have no board of their own, light texts need one. */
export function onPlate(content: Node, air: Size): Node {
  const box = content.getBoundingBox();
  const holder = new Node();
  holder.setContentSize(box.width + 2 * air.width, box.height + 2 * air.height);
  holder.setAnchorPoint(0.5, 0.5);
  const plate = holder.addChild(createScale9Sprite(frame('windows', 'plate'), Scale9Rect.TwoPixelXY));
  plate.setContentSize(holder.getContentSize());
  plate.setPosition(holder.width / 2, holder.height / 2);
  holder.addChild(content);
  const { x, y } = content.getBoundingBox();
  content.setPosition(content.x + air.width - x, content.y + air.height - y);
  return holder;
}
