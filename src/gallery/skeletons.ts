/*
 * Puts animated skeletons, fireworks and particle trails on the stage, to be looked at without a
 * game around them. Most sections go through show, which sets an idle animation and a place and
 * returns the skeleton for further changes. Sections that name bundles wait for them first,
 * because the skeletons are made from those files. The curtains, fireworks and particles keep
 * themselves going with listeners, schedules and repeated actions.
 */
import { frame, json } from '../boot/resources/links.ts';
import { easeInOut } from '../engine/actions/easing.ts';
import { moveBy, repeatForever, sequence } from '../engine/actions/index.ts';
import { Node } from '../engine/Node.ts';
import { Fireworks } from '../framework/ui/views/Fireworks.ts';
import { Particles } from '../framework/ui/views/Particles.ts';
import { Spine } from '../framework/ui/views/Spine.ts';
import type { GallerySection } from './GallerySection.ts';
import { loadBundles } from './loadBundles.ts';

/**
 * Returns the skeleton and not the stage, so that callers can go on with setScale or setSkin.
 */
function show(stage: Node, source: string, animation: string, x: number, y: number): Spine {
  const spine = new Spine(source);
  spine.setIdle(animation);
  spine.setPosition(x, y);
  return stage.addChild(spine);
}

/** Persons of the game in all their moods. */
const persons: GallerySection = {
  name: 'persons',
  async build(stage) {
    await loadBundles(['person_capitannemo']);
    ['worker', 'dwarf', 'capitannemo'].forEach((role, row) => {
      ['idle', 'talk', 'happy', 'sad'].forEach((mood, column) => {
        // Moods run along x and roles go down by 320 for each row. The sad dwarf, column 3 and row
        // 1, stands at x 900 and 650 below the top of the stage.
        const place = [150 + column * 250, stage.height - 330 - row * 320] as const;
        show(stage, json(`person_${role}`, `${role}_json`), mood, ...place).setScale(0.7);
      });
    });
  },
};

/** At work: there is something to his left. */
const workers: GallerySection = {
  name: 'workers',
  async build(stage) {
    await loadBundles(['game']);
    ['chop', 'building', 'jump', 'jump_back'].forEach((animation, index) => {
      // Two in a row: index 3 gives x 200 + 300 = 500 and y 700 below the top.
      const place = [200 + (index % 2) * 300, stage.height - 400 - Math.floor(index / 2) * 300] as const;
      show(stage, json('mineable', 'worker_json'), animation, ...place);
    });
  },
};

/** What they wear on journeys. */
const workersAbroad: GallerySection = {
  name: 'workers-abroad',
  async build(stage) {
    const clothes = [
      ['mineable', 'dragonia'],
      ['undersea', 'undersea'],
      ['game_rapunzel', 'morning'],
      ['game_rapunzel', 'evening'],
      ['game_halloween', 'halloween'],
    ] as const;
    // The first entry is left out, as its skeleton is also used by the workers section after
    // loading just the game bundle. The Set drops the second game_rapunzel, so four bundles are
    // loaded: game, undersea, game_rapunzel and game_halloween.
    await loadBundles(['game', ...new Set(clothes.slice(1).map(([bundle]) => bundle))]);
    clothes.forEach(([bundle, skin], index) => {
      // Three in a row: index 4 lands in the second row at x 200 + 260 = 460.
      const place = [200 + (index % 3) * 260, stage.height - 400 - Math.floor(index / 3) * 300] as const;
      show(stage, json(bundle, 'worker_json'), 'chop', ...place).setSkin(skin);
    });
  },
};

const effects: GallerySection = {
  name: 'skeletons',
  build(stage) {
    const names = ['wait', 'reward_shine', 'wait_transition'];
    names.forEach((name, index) => {
      show(stage, json('main', `${name}_json`), 'idle', 200 + (index % 2) * 260, 1060 - index * 300);
    });
  },
};

const curtains: GallerySection = {
  name: 'curtains',
  build(stage) {
    for (const name of ['curtains', 'person']) {
      const spine = new Spine(json('transition', `transition_${name}_json`));
      // Any state other than close leads to close, so the first call closes and later calls
      // alternate.
      const swap = () =>
        spine.setAnimation(0, spine.getCurrentAnimationName() === 'close' ? 'open' : 'close');
      // Set before the first swap, so that the end of that animation is heard too. Each end then
      // plans the next swap after a pause of one second, which keeps the loop alive.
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
    // Makes a new node each time. The direct call below shows the first one without waiting for
    // the schedule.
    const again = () => stage.addChild(Fireworks.create());
    again();
    stage.schedule(again, 3);
  },
};

/** Each trail follows a node on its round. */
const particles: GallerySection = {
  name: 'particles',
  async build(stage) {
    await loadBundles(['game', 'particle']);
    ['collect', 'drag', 'spawn'].forEach((name, index) => {
      const node = stage.addChild(new Node());
      node.setPosition(120, 350 + index * 280);
      // The move is relative, from x 120 to 540, and its reverse takes back the same 420. The node
      // therefore ends each round where it began and does not drift.
      const there = moveBy(1.2, 420, 0).easing(easeInOut(2));
      node.runAction(repeatForever(sequence(there, there.reverse())));
      const trail = new Particles(
        json('particle', `particles_${name}_json`),
        frame('game', 'particle_texture'),
      );
      // The trail is a child of the stage, not of the moving node, and so has to be told whom to
      // follow.
      stage.addChild(trail).followTarget(node);
    });
  },
};

export const skeletonSections = [persons, workers, workersAbroad, effects, curtains, fireworks, particles];
