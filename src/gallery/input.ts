/*
 * Turns clicks, drags, the wheel, keys and a text field into lines of a journal. The listeners end
 * in note, which adds a line, writes the whole journal to the body's data and draws its latest
 * lines on the stage.
 */
import { CanvasNode } from '../engine/CanvasNode.ts';
import { Color } from '../engine/Color.ts';
import { ColorLayer } from '../engine/ColorLayer.ts';
import { listenKeys, listenMouse } from '../engine/input/dispatcher.ts';
import { TextInput } from '../engine/input/TextInput.ts';
import { onClick, onDrag } from '../engine/listeners.ts';
import type { GallerySection } from './GallerySection.ts';

const LINES = 12;

/** Writes down what the game makes of the page's input. */
export const section: GallerySection = {
  name: 'input',
  build(stage) {
    stage.addChild(new ColorLayer(new Color(70, 110, 130), 255, stage.width, stage.height));

    const lines: string[] = [];
    const journal = new CanvasNode(560, LINES * 40);
    journal.setAnchorPoint(0, 0);
    journal.setPosition(40, 40);
    stage.addChild(journal);
    const note = (line: string) => {
      lines.push(line);
      // The page keeps all lines while the canvas shows the last 12, so a reader of the data
      // misses nothing that has scrolled away.
      document.body.dataset.journal = lines.join('\n');
      journal.draw((context) => {
        context.font = '30px sans-serif';
        context.fillStyle = '#fff';
        lines.slice(-LINES).forEach((text, row) => {
          // The first baseline is at 30 and the twelfth at 30 + 11 × 40 = 470, inside the canvas
          // height of 480.
          context.fillText(text, 0, 30 + row * 40);
        });
      });
    };

    // At x 40 and 280 the two layers, 200 wide, leave a gap of 40, so a press falls on one of them
    // at most.
    const place = (x: number, color: Color) => {
      const layer = new ColorLayer(color, 255, 200, 100);
      layer.setPosition(x, 900);
      layer.ignoreScale = true;
      stage.addChild(layer);
      return layer;
    };
    // The values 12.4 and -3.6 become the text 12 -4.
    const round = (...values: number[]) => values.map(Math.round).join(' ');

    onClick(place(40, new Color(208, 98, 78)), ({ x, y }) => note(`click ${round(x, y)}`));
    onDrag(place(280, new Color(120, 176, 84)), {
      onDragEnd: ({ dx, dy }) => note(`drag ${round(dx, dy)}`),
      onDragCancelled: () => note('no drag'),
    });
    listenMouse(stage, { onScroll: ({ scrollY }) => note(`wheel ${round(scrollY)}`) });
    listenKeys(stage, { onPressed: (key) => note(`key ${key}`) });

    const paper = new ColorLayer(new Color(250, 238, 210), 255, 340, 80);
    paper.setPosition(40, 740);
    stage.addChild(paper);
    const field = new TextInput({
      width: 320,
      height: 80,
      fontSize: 44,
      maxLength: 8,
      placeholder: 'type here',
      onReturn: (text) => note(`return ${text}`),
      onEnd: (text) => note(`end ${text}`),
    });
    field.setPosition(10, 0);
    paper.addChild(field);
  },
};
