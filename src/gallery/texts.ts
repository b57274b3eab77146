/*
 * Shows the shared fonts in rows of sample labels, then four sentences in different scripts on
 * sheets of paper. The variable y is the cursor of the page: each font row lowers it by 80, and
 * the sheets start where the rows end.
 */
import { FONTS, type FontStyle } from '../boot/base/fonts.ts';
import { Color } from '../engine/Color.ts';
import { ColorLayer } from '../engine/ColorLayer.ts';
import type { Node } from '../engine/Node.ts';
import { generateOnlyText, generateTTFText } from '../framework/ui/kit/texts.ts';
import type { GallerySection } from './GallerySection.ts';

const samples: (keyof typeof FONTS)[] = [
  'TEXT',
  'BUTTON_TEXT',
  'WINDOW_TEXT',
  'REWARDS_TEXT',
  'PAGINATION_TEXT',
];

const lines = [
  'Warm bread, fresh honey and a long walk home through the fields',
  'Тёплый хлеб, свежий мёд и долгая дорога домой через поля',
  '温かいパンと新鮮な蜂蜜、そして野原を抜けて帰る長い道のり。',
  'خبز دافئ وعسل طازج وطريق طويل إلى البيت.',
];

/** Labels and bitmap text in the shared fonts, wrapped and shrunk ones. */
export const section: GallerySection = {
  name: 'texts',
  build(stage: Node) {
    let y = stage.height - 120;
    // Places a node by its left edge at the current y and returns the x for the next one, 14
    // beyond its right edge.
    const put = (node: Node, x: number) => {
      node.setAnchorPoint(0, 0.5);
      node.setPosition(x, y);
      stage.addChild(node);
      return x + node.width + 14;
    };
    for (const name of samples) {
      const font = FONTS[name];
      let x = put(generateTTFText('12:05', font), 30);
      x = put(generateOnlyText('12:05', font), x);
      const label = generateOnlyText(`${name.toLowerCase()} Ёжик`, font);
      // Takes what is left of the row, less a margin of 20, so it must come after both times are
      // placed.
      label.fitTo(stage.width - x - 20);
      put(label, x);
      y -= 80;
    }
    const font: FontStyle = { size: 34, color: new Color(60, 45, 25) };
    lines.forEach((text, index) => {
      const width = 300;
      const x = 30 + (index % 2) * 330;
      // Two sheets in a row: index 3 gets x 360 and a top 220 below y.
      const top = y - Math.floor(index / 2) * 220;
      const paper = stage.addChild(new ColorLayer(new Color(250, 238, 210), 255, width, 200));
      paper.setPosition(x, top - 200);
      const label = generateOnlyText(text, font);
      label.setWrapWidth(width - 20);
      // One alignment for each line, in the same order. The Arabic line is the fourth and stands
      // to the right.
      label.setHorizontalAlignment((['left', 'center', 'right', 'right'] as const)[index]!);
      label.fitTo(width - 20, 180);
      label.setPosition(x + width / 2, top - 100);
      stage.addChild(label);
    });
  },
};
