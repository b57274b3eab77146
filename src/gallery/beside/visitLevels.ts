import { LEVEL_FORCES } from '../../levelgames/levelForces.ts';
import { mirvane } from '../../mirvane.ts';
import type { GallerySection } from '../GallerySection.ts';
import { enterPractice, type PracticeExtras } from '../practice/enterPractice.ts';
import { type PracticeDoor, PracticeHome } from '../practice/PracticeHome.ts';
import type { PracticeType } from '../practice/practiceTypes.ts';

/** Levels, and what is beside them. */
export interface LevelVisit {
  type: PracticeType;
  extras?: () => PracticeExtras;
  /** Comes before the levels. Answers how it ends. */
  prepare?(): (() => void) | Promise<() => void>;
  /** The first one is gone through at once. What has an icon needs none. */
  listDoors?(): PracticeDoor[];
}

export function visitLevels(name: string, { type, extras, prepare, listDoors }: LevelVisit): GallerySection {
  let ends: (() => void)[] = [];
  return {
    name,
    async build() {
      if (prepare) ends.push(await prepare());
      ends.push(await enterPractice(type, extras?.()));
      const { forces, meta, scenes } = mirvane;
      // He knows all that levels have.
      for (const { id } of Object.values(LEVEL_FORCES)) forces.saveForce(id);
      const doors = listDoors?.() ?? [];
      PracticeHome.doors = doors;
      const home = (done: () => void) => scenes.replaceScene(new PracticeHome(), done);
      meta.displayIfFree({ focus: 'gallery', actions: [home, ...doors.slice(0, 1).map(({ open }) => open)] });
    },
    leave() {
      for (const end of ends.reverse()) end();
      ends = [];
    },
  };
}
