/*
 * Shows a scrolling place with three buildings that take turns. A tap marks a building as done,
 * moves the target to the next one and queues the scroll there; when all three are done, the
 * closing dialogue follows and the round begins again. The set of finished names is shared by the
 * buildings' callbacks and is the only record of progress.
 */
import { frame } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { scaleTo, sequence } from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { installLevelGameStyles } from '../../levelgames/styles.ts';
import { MethaHelper } from '../../levelgames/way/MethaHelper.ts';
import { type Building, type BuildingView, WorldMap } from '../../levelgames/way/WorldMap.ts';
import { mirvane } from '../../mirvane.ts';
import type { GallerySection } from '../GallerySection.ts';
import { loadBundles } from '../loadBundles.ts';

const COLORS = ['red', 'blue', 'gold'];
const picture = composed(COLORS, (color) => frame('world_map', `building_${color}`));
/**
 * Matched to COLORS by index, so a new colour needs a place here too.
 */
const PLACES = [
  { x: 700, y: 1250 },
  { x: 1400, y: 800 },
  { x: 2060, y: 1250 },
];

const WORDS = { dialogues: { Final: [{ person: 'hero', text: 'message.YouWin' }] } };

/** A place with buildings, and a finger at the one whose turn it is. Once all had theirs, nothing is left to do. */
export const section: GallerySection = {
  name: 'levels-place',
  async build(stage) {
    installLevelGameStyles();
    // Awaited before the map and its sprites are created, which use pictures from these bundles.
    await loadBundles(['world_map', 'guides']);
    MethaHelper.validateDialogues(WORDS);
    const { meta } = mirvane;
    const done = new Set<string>();
    const map = stage.addChild(WorldMap.create());
    const buildings = COLORS.map((color, index): Building => {
      const view: BuildingView = new Node();
      // Only the house is scaled by a tap. The view around it keeps its size and position for the
      // map.
      const house = view.addChild(new Sprite(picture(color)));
      view.setContentSize(house.getContentSize());
      view.setAnchorPoint(0.5, 0.5);
      house.setPosition(view.width / 2, view.height / 2);
      return {
        ...{ name: color, amountStages: 3, ...PLACES[index]! },
        ...{ isComplete: () => done.has(color), canTouch: () => true, createView: () => view },
        onClick() {
          house.runAction(sequence(scaleTo(0.1, 1.15), scaleTo(0.2, 1)));
          done.add(color);
          // Wraps around: after index 2 comes 3 % 3 = 0. The array is read only on a tap, when it
          // is complete.
          const next = buildings[(index + 1) % buildings.length]!;
          map.addTarget(next);
          const actions = [(goOn: () => void) => map.scrollTo(next, false, goOn)];
          // Names are kept in a set, so tapping one building twice counts once. The dialogue is
          // added behind the scroll, and clearing the set makes all the buildings open again.
          if (done.size === buildings.length) {
            actions.push((goOn) => MethaHelper.allIsComplete(goOn, WORDS));
            done.clear();
          }
          meta.displayIfFree({ focus: 'place', actions });
        },
      };
    });
    map.showBuildings(buildings);
    map.addTarget(buildings[0]!);
    map.scrollTo(buildings[0]!, true);
    // Takes the target away together with the stage.
    stage.addCleaner(() => map.removeTarget());
  },
};
