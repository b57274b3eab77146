/*
 * Builds a small board on which the lessons and stories of the merge game can be played by hand.
 * The letters in plan become units through legend, and the result goes as content to demonstrate,
 * which gives the level for the scene. The scene adds two buttons to the usual board, and each
 * click shows the next entry of its list through the shared meta queue.
 */
import { styles } from '../boot/base/styles.ts';
import { installSceneBars } from '../features/hud/installSceneBars.ts';
import { Button } from '../framework/ui/Button.ts';
import { GridLayout } from '../framework/ui/GridLayout.ts';
import type { UnitRecord } from '../map2d/UnitRecord.ts';
import { MergeScene } from '../merge/game/MergeScene.ts';
import { MergeTutorials } from '../merge/lessons/MergeTutorials.ts';
import { readUnitStories } from '../merge/stories/UnitStoriesData.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { demonstrate } from './island.ts';

/** What the lessons are about. */
const plan = [
  '....................',
  '....................',
  '....................',
  '....................',
  '....................',
  '....................',
  '....................',
  '.....aaabbcch.......',
  '.....ddd.f.g........',
  '.....kkk.....i......',
  '.....wwwww.sxx......',
  '.....mmmmm..........',
  '....................',
  '....................',
  '....................',
  '....................',
  '....................',
  '....................',
];
/**
 * What stands on the board for each letter of plan. A letter without an entry here, like the dot,
 * leaves its cell empty and raises no error, so a new letter in plan needs its line here too.
 */
const legend: Record<string, Omit<UnitRecord, 'x' | 'y'>> = {
  a: { code: 'wheat', stage: 0 },
  b: { code: 'wheat', stage: 1 },
  c: { code: 'wheat', stage: 2 },
  d: { code: 'dwarf', stage: 0 },
  f: { code: 'woodsource', stage: 1 },
  g: { code: 'woodgenerator', stage: 0 },
  h: { code: 'wheat', stage: 3 },
  i: { code: 'wood', stage: 2, unbuilt: true },
  k: { code: 'crystal', stage: 2 },
  m: { code: 'wands', stage: 0 },
  s: { code: 'fruitshop', stage: 0 },
  w: { code: 'wood', stage: 0 },
  x: { code: 'woodchest', stage: 1 },
};

const cells = plan.flatMap((row, y) => [...row].map((letter, x) => ({ letter, x, y })));
/**
 * Land covers x 5 to 14 and y 7 to 11, ten cells by five, and the letters of plan must stay inside
 * it to stand on land. The pattern has no groups, so the second argument of the replacer is the
 * offset in the row, which is x. The h in row 7, for instance, becomes wheat of stage 3 at x 12, y
 * 7.
 */
const content = {
  map: plan.map((row, y) => row.replace(/./g, (_, x) => (x > 4 && x < 15 && y > 6 && y < 12 ? '1' : '0'))),
  visibleBox: { width: 1, height: 1 },
  field: cells.flatMap(({ letter, x, y }) => (legend[letter] ? [{ ...legend[letter], x, y }] : [])),
};

/** Begins with the first, and again after the last. */
function inTurn<T>(values: readonly T[], show: (value: T) => void): () => void {
  // The counter only grows, and the remainder brings it back: with three values the clicks show 0,
  // 1, 2, 0. The list must not be empty, since a remainder by zero is NaN and show would get
  // undefined.
  let index = 0;
  return () => show(values[index++ % values.length]!);
}

class LessonsScene extends MergeScene {
  override onSceneLoaded(): void {
    super.onSceneLoaded();
    const { meta } = mirvane;
    const { tutorial, unitStories } = this.game;
    const create = (text: string, onClicked: () => void) =>
      Button.create({ text, type: styles.UI.Button.Images.button_blue, width: 230, height: 84, onClicked });
    const buttons = GridLayout.create(
      [
        create(
          'Lesson',
          inTurn(Object.entries(MergeTutorials), ([focus, lesson]) =>
            meta.displayIfFree({ focus, action: (done) => tutorial.showTutorial(lesson, done) }),
          ),
        ),
        create(
          'Story',
          inTurn(Object.entries(readUnitStories()), ([focus, story]) =>
            meta.displayIfFree({
              focus,
              action: (done) => unitStories.showUnitStory(done, story.default?.dialogue),
            }),
          ),
        ),
      ],
      { columns: 2, margin: { x: 16, y: 14 } },
    );
    this.scene.addChild(buttons).setPosition(this.scene.width / 2, this.scene.height * 0.1);
    // The game ends together with the scene, when its cleaners run.
    this.addCleaner(() => mirvane.scenes.stopGame());
  }
}

/** Every lesson and every story of the island, one after another. */
export const section: GallerySection = {
  name: 'lessons',
  build() {
    installSceneBars();
    const { meta, scenes, flags } = mirvane;
    flags.noTransitionAnimation = true;
    const level = demonstrate(content);
    meta.displayIfFree({
      focus: 'gallery',
      // The scene is made inside the action, so not before meta grants the turn, and done goes to
      // replaceScene, which reports the end of the turn.
      action: (done) => scenes.replaceScene(new LessonsScene({ level }), done),
    });
  },
};
