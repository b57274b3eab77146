import { ClippingNode } from '../../engine/ClippingNode.ts';
import type { Node } from '../../engine/Node.ts';
import { Person } from '../../framework/ui/persons/Person.ts';

/** The hero as he is dressed now. The lower edge cuts him, as those of windows do. */
export function createHeroBox({
  width,
  height,
  scale,
}: {
  width: number;
  height: number;
  scale: number;
}): Node & {
  hero: Person;
} {
  const hero = Person.create({ role: 'hero' });
  const box = Object.assign(new ClippingNode(), { hero });
  box.setContentSize(width, height);
  box.setAnchorPoint(0.5, 0.5);
  hero.setAnchorPoint(0.5, 0);
  hero.setScale(scale);
  box.addChild(hero).setPosition(width / 2, 0);
  return box;
}
