/*
 * Measures what text costs: one entry fills a scene with 300 new labels in each frame, the other
 * changes a single label among 300 that stay. Both wait for the font before they make a label, and
 * both get their labels from the same helper, so the mix of styles is equal.
 */
import font from '@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf?url';
import { FONTS } from '../../src/boot/base/fonts.ts';
import { director } from '../../src/engine/Director.ts';
import { Label } from '../../src/engine/Label.ts';
import { fontFamily, loader } from '../../src/engine/Loader.ts';
import { Scene } from '../../src/engine/Scene.ts';
import type { BenchEntry } from './entries.ts';
import { openAgain } from './openAgain.ts';

const LABELS = 300;
const FRAME = 1 / 60;
const family = fontFamily(font);

/** As on the game's screens: plain ones, ones with a rim, and ones with a shadow as well. */
const styles = [FONTS.WINDOW_TEXT, FONTS.TEXT, FONTS.WINDOW_SMALL_TEXT, FONTS.SMALL_TEXT, FONTS.BUTTON_TEXT];

export const loadFont = () => new Promise<void>((done) => loader.load([font], { onDone: () => done() }));

function makeLabel(text: string, index: number): Label {
  // Styles go round by index: label 7 gets the third one, as 7 % 5 = 2, and 300 labels make 60 of
  // each.
  const { size, color, stroke, shadow } = styles[index % styles.length]!;
  const label = new Label(family, { size, color, stroke, shadow });
  label.setString(text);
  return label;
}

export const labelEntries: BenchEntry[] = [
  {
    name: `${LABELS} new labels`,
    budget: { milliseconds: 30 },
    async prepare() {
      await loadFont();
      let round = 0;
      return openAgain((scene) => {
        // The round is part of the text, so no label repeats a string of the frame before.
        round++;
        for (let i = 0; i < LABELS; i++) scene.addChild(makeLabel(`Collect ${round} of ${i}`, i));
      });
    },
  },
  {
    name: `a countdown among ${LABELS} labels`,
    budget: { milliseconds: 2 },
    async prepare() {
      await loadFont();
      const scene = new Scene();
      const labels = Array.from({ length: LABELS }, (_, i) => makeLabel(`Label ${i}`, i));
      for (const label of labels) scene.addChild(label);
      director.runSceneNow(scene);
      // Lowered before use: the first frame shows 99999, and the text keeps five digits for 90,000
      // frames.
      let seconds = 100_000;
      return {
        frame() {
          labels[0]!.setString(--seconds);
          director.step(FRAME);
        },
      };
    },
  },
];
