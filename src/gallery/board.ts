/*
 * Shows looping spine animations in a grid over a plain colour, once for the island's ornaments
 * and once for the effects of the board. Each build awaits its bundle before it makes a spine from
 * skeleton data, sets what the spine plays at rest, and gives the whole list to one shared helper
 * that places the spines on the stage. The two lists of codes decide what appears and in which
 * order.
 */
import { json } from '../boot/resources/links.ts';
import { Color } from '../engine/Color.ts';
import { ColorLayer } from '../engine/ColorLayer.ts';
import type { Node } from '../engine/Node.ts';
import { Spine } from '../framework/ui/views/Spine.ts';
import type { GallerySection } from './GallerySection.ts';
import { loadBundles } from './loadBundles.ts';

/**
 * Cells are filled from left to right, top row first. Since y grows upwards, the row is taken off
 * the stage height. On a stage 1000 wide with cells of 330 by 330 there are 3 columns, so index 4
 * falls in column 1 of row 1: x is 1.5 * 330 = 495, and y is the height less 495.
 */
function rows(stage: Node, color: Color, spines: Spine[], width: number, height: number): void {
  stage.addChild(new ColorLayer(color, 255, stage.width, stage.height));
  // At least one column, even where the stage is narrower than a cell: index % 0 would be NaN, and
  // so would every position.
  const columns = Math.max(1, Math.floor(stage.width / width));
  spines.forEach((spine, index) => {
    const [column, row] = [index % columns, Math.floor(index / columns)];
    spine.setPosition((column + 0.5) * width, stage.height - (row + 0.5) * height);
    stage.addChild(spine);
  });
}

const moving = [
  'lighthouse',
  'whale',
  'turtle',
  'buoy',
  'dolphins',
  'seabirds',
  'waterfall',
  'snowman',
  'glowcaps',
];

/** What moves on and around the island; some of it smiles now and then. */
const ornaments: GallerySection = {
  name: 'ornaments',
  async build(stage) {
    await loadBundles(['tiles']);
    const spines = moving.map((code) => {
      const spine = new Spine(json(`decorator_${code}`, `decorator_${code}`));
      spine.setIdle('animation');
      // Only some skeletons have this animation. Every five seconds it plays once, and the looping
      // one is queued behind it on the same track, so that the spine doesn't stay on the last
      // frame of its smile.
      if (spine.hasAnimation('smile')) {
        stage.schedule(() => {
          spine.setAnimation(0, 'smile');
          spine.addAnimation(0, 'animation', true);
        }, 5);
      }
      return spine;
    });
    rows(stage, new Color(60, 162, 220), spines, 330, 340);
  },
};

/**
 * Bundle, skeleton and the animation to loop. A skeleton may stand here twice with different
 * animations, and gets a spine of its own for each.
 */
const effectsOfBoard = [
  ['merge', 'merge_json', 'animation'],
  ['merge', 'bonus_shining_json', 'animation'],
  ['merge', 'destruction_json', 'animation'],
  ['merge', 'appearance_json', 'animation'],
  ['buildable', 'buildable_above_json', 'animation_bonus'],
  ['fog', 'whirlwind', 'animation'],
  ['merge', 'hint_json', 'yellow'],
  ['merge', 'hint_json', 'blue'],
  ['merge', 'prize_shining_json', 'idle'],
  ['merge', 'buildpass_point', 'idle'],
  ['merge', 'salepass_point', '1_idle'],
  ['merge', 'salepass_point', '3_idle'],
  ['ads_merge', 'merge_projectile', 'idle'],
  ['timer', 'timer_json', 'animation'],
  ['fog', 'fog_blocker_json', 'idle'],
  ['fog', 'buy_fog_tile_json', 'animation'],
] as const;

/** What bursts, shines and blows over the board. */
const effects: GallerySection = {
  name: 'effects',
  async build(stage) {
    await loadBundles(['game']);
    const spines = effectsOfBoard.map(([bundle, id, animation]) => {
      const spine = new Spine(json(bundle, id));
      // Both hints share one skeleton, so the animation's name also picks the skin: blue takes
      // tile_light_2, yellow tile_light_1. Other skeletons keep the skin they come with.
      if (id === 'hint_json') spine.setSkin(animation === 'blue' ? 'tile_light_2' : 'tile_light_1');
      spine.setIdle(animation);
      return spine;
    });
    rows(stage, new Color(137, 196, 60), spines, 330, 330);
  },
};

export const boardSections = [ornaments, effects];
