import { json } from '../boot/resources/links.ts';
import type { Node } from '../engine/Node.ts';
import { Fireworks } from '../framework/ui/views/Fireworks.ts';
import { Spine } from '../framework/ui/views/Spine.ts';
import type { GallerySection } from './GallerySection.ts';

function show(stage: Node, source: string, animation: string, x: number, y: number): Spine {
  const spine = new Spine(source);
  spine.setIdle(animation);
  spine.setPosition(x, y);
  return stage.addChild(spine);
}

/** The persons of the game, at rest and talking. */
const persons: GallerySection = {
  name: 'persons',
  build(stage) {
    Spine.prepare();
    ['worker', 'dwarf'].forEach((role, row) => {
      ['idle', 'talk'].forEach((animation, column) => {
        const place = [180 + column * 330, stage.height - 420 - row * 480] as const;
        show(stage, json(`person_${role}`, `${role}_json`), animation, ...place);
      });
    });
  },
};

const effects: GallerySection = {
  name: 'skeletons',
  build(stage) {
    Spine.prepare();
    const names = ['wait', 'reward_shine', 'wait_transition'];
    names.forEach((name, index) => {
      show(stage, json('main', `${name}_json`), 'idle', 200 + (index % 2) * 260, 1060 - index * 300);
    });
  },
};

const curtains: GallerySection = {
  name: 'curtains',
  build(stage) {
    Spine.prepare();
    for (const name of ['curtains', 'person']) {
      const spine = new Spine(json('transition', `transition_${name}_json`));
      const swap = () =>
        spine.setAnimation(0, spine.getCurrentAnimationName() === 'close' ? 'open' : 'close');
      spine.setCompleteListener(() => spine.scheduleOnce(swap, 1));
      spine.setPosition(stage.width / 2, stage.height / 2);
      stage.addChild(spine);
      swap();
    }
  },
};

const fireworks: GallerySection = {
  name: 'fireworks',
  build(stage) {
    Spine.prepare();
    const again = () => stage.addChild(Fireworks.create());
    again();
    stage.schedule(again, 3);
  },
};

export const skeletonSections = [persons, effects, curtains, fireworks];
