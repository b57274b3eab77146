/*
 * Shows the looks of the progress bar next to a moving bar, a drawn path, changing texts and the
 * hint to tap. Small functions build these nodes, and the section arranges them over a sheet of
 * paper that nearly fills the stage. The 'game' bundle is awaited before anything is created, so
 * the pictures in it are there when the nodes ask for them.
 */
import { styles } from '../boot/base/styles.ts';
import { frame } from '../boot/resources/links.ts';
import { call, delay, repeatForever, sequence } from '../engine/actions/index.ts';
import { Color } from '../engine/Color.ts';
import { NineSlice } from '../engine/NineSlice.ts';
import { Node } from '../engine/Node.ts';
import { AutoScrollText } from '../framework/ui/AutoScrollText.ts';
import { GridLayout } from '../framework/ui/GridLayout.ts';
import { HORIZONTAL, VERTICAL } from '../framework/ui/kit/constants.ts';
import { Layout } from '../framework/ui/Layout.ts';
import { Path } from '../framework/ui/Path.ts';
import { ScaledProgressBar } from '../framework/ui/ScaledProgressBar.ts';
import { TapToContinue } from '../framework/ui/TapToContinue.ts';
import type { GallerySection } from './GallerySection.ts';
import { loadBundles } from './loadBundles.ts';

/** Every look at several percentages, with amounts. */
function bars(percentages: readonly number[]): Node {
  const rows = Object.entries(ScaledProgressBar.Types).map(([name, look]) => {
    const row = percentages.map((percentage) => {
      // Looks with 'small' in their name go without text. The others show the percentage as an
      // amount, so 55 reads 55/100.
      const barText = name.includes('small') ? undefined : { text: `${percentage}/100` };
      const bar = look.create({ barText });
      bar.setLength(200);
      bar.setPercentage(percentage);
      return bar;
    });
    return Layout.create(row, { direction: HORIZONTAL, margin: 16 });
  });
  return Layout.create(rows, { direction: VERTICAL, margin: 18 });
}

/** One that moves, with an icon, and a text that the bitmap font cannot show now and then. */
function movingBar(): Node {
  const bar = ScaledProgressBar.Types.blue_large_with_frames.create({
    barText: { text: '3/10', icon: frame('buttons', 'energy_icon_png'), iconMargin: 8 },
  });
  bar.setLength(420);
  bar.setPercentage(25);
  bar.runAction(
    repeatForever(
      sequence(
        call(() => {
          // Read before the change, as it decides both the new length and the text. The bar starts
          // at 25, so the first round sends it to 90 with the long text; a round that finds it
          // above 50 sends it back to 15. A round begins every two seconds.
          const isFull = bar.getPercentage() > 50;
          bar.animatedChange(isFull ? 15 : 90);
          bar.updateBarText(isFull ? '3/10' : 'Nearly full');
        }),
        delay(2),
      ),
    ),
  );
  return bar;
}

function path(): Node {
  const holder = new Node();
  // The size is set by hand for the layout around it. The points run from 20 to 400 across and
  // from 30 to 120 upwards, so they stay inside 420 by 150; a longer path needs a larger size.
  holder.setContentSize(420, 150);
  const trail = Path.create(new Color(255, 194, 9, 155));
  trail.setPath([
    { x: 20, y: 30 },
    { x: 150, y: 120 },
    { x: 270, y: 40 },
    { x: 400, y: 110 },
  ]);
  trail.draw();
  holder.addChild(trail);
  return holder;
}

function turningTexts(): Node {
  const texts = ['Merge five to get two', 'Workers build while you play', 'Fog hides old treasures'];
  const turning = AutoScrollText.create(texts, { width: 420, height: 110, font: styles.FONTS.WINDOW_TEXT });
  turning.reinitTimer();
  return turning;
}

export const section: GallerySection = {
  name: 'bars',
  async build(stage) {
    await loadBundles(['game']);
    const paper = new NineSlice(frame('tooltip', 'tooltip_bg_png'));
    paper.setContentSize(stage.width - 20, stage.height - 80);
    paper.setPosition(stage.width / 2, stage.height / 2 - 30);
    stage.addChild(paper);
    const column = GridLayout.create([movingBar(), path(), turningTexts(), TapToContinue.create()], {
      margin: { y: 50 },
    });
    // Above 1300 there is room for five percentages of each look with the column at their side. A
    // narrower stage shows two of them and stacks the column with the bars.
    const isWide = stage.width > 1300;
    // The limits are 60 less than the paper in both directions. As both get the same position, the
    // content keeps 30 from each edge of the paper.
    const all = Layout.create([bars(isWide ? [0, 4, 25, 55, 100] : [4, 55]), column], {
      direction: isWide ? HORIZONTAL : VERTICAL,
      margin: 50,
      dimensions: { width: stage.width - 80, height: stage.height - 140 },
    });
    all.setPosition(stage.width / 2, stage.height / 2 - 30);
    stage.addChild(all);
  },
};
