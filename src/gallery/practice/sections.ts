/*
 * Makes one gallery section for each practice type, by its index, and puts the shouts after them.
 * Building a section enters the practice and then asks for its home scene; leaving it calls the
 * function that entering gave back.
 */
import { mirvane } from '../../mirvane.ts';
import type { GallerySection } from '../GallerySection.ts';
import { enterPractice } from './enterPractice.ts';
import { PracticeHome } from './PracticeHome.ts';
import { practiceTypes, sectionName } from './practiceTypes.ts';
import { shouts } from './shouts.ts';

/** A level from start to end, with what is around it. */
const practice = (index: number): GallerySection => {
  let leave: (() => void) | undefined;
  return {
    name: sectionName(index),
    async build() {
      const { meta, scenes } = mirvane;
      leave = await enterPractice(practiceTypes[index]!);
      meta.displayIfFree({
        focus: 'gallery',
        // The scene is created inside the action, so not before enterPractice has finished.
        action: (done) => scenes.replaceScene(new PracticeHome(), done),
      });
    },
    leave() {
      // Forgetting the function after the call makes a second leave do nothing.
      leave?.();
      leave = undefined;
    },
  };
};

export const practiceSections = [...practiceTypes.map((_, index) => practice(index)), shouts];
