/*
 * Checks three small widgets by what a caller can measure: parts of a split text, heights, font
 * sizes, modes and visible segments. The shared setup registers services with a new bundle loader
 * before each test, so nothing loaded carries over. Sizes and modes follow from calls made in
 * sequence on one widget, while the path test also needs a stage and a clock that it moves by
 * hand.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { useServices } from '../../../test/services.ts';
import { makeStage } from '../../../test/stage.ts';
import { BundleLoader } from '../../boot/resources/BundleLoader.ts';
import { Color } from '../../engine/Color.ts';
import { director } from '../../engine/Director.ts';
import { Node } from '../../engine/Node.ts';
import { Path } from './Path.ts';
import { splitText, TextWithIcon } from './TextWithIcon.ts';
import { WideMode } from './WideMode.ts';

beforeEach(() => {
  useServices('ravave', { bundleLoader: new BundleLoader() });
});

describe('TextWithIcon', () => {
  // The third column is optional and names icons beyond the built-in ones: with `x` added, "a x b"
  // is cut around it.
  it.each([
    ['%% 50', ['%%', ' ', '50']],
    ['  $$100 + @@5 ', ['$$', '100 +', ' ', '@@', '5']],
    ['two  blanks  each', ['two blanks  each']],
    ['a x b', ['a', ' ', 'x', ' ', 'b'], ['x']],
  ])('cuts "%s"', (text, parts, icons: string[] = []) => {
    expect(splitText(text, [...Object.keys(TextWithIcon.ICONS), ...icons])).toEqual(parts);
  });

  it('keeps icons within their bounds, and shrinks into its box', () => {
    const icon = new Node();
    icon.setContentSize(50, 50);
    const heights = [50, 30].map((size) => {
      const text = TextWithIcon.create('i', {
        font: { size },
        icons: { i: icon },
        iconMinHeight: 0.8,
        iconMaxHeight: 1.2,
      });
      const height = icon.height * icon.scaleY;
      // One icon node serves both texts, so its height is read first and the items are emptied
      // before the next text takes it.
      text.setItems([]);
      return height;
    });
    // The bounds are multiples of the font size: at 50 they are 40 to 60 and the icon keeps its
    // 50, at 30 they are 24 to 36 and it shrinks to 36.
    expect(heights).toEqual([50, 36]);

    const text = TextWithIcon.create('1000000000', { font: { size: 50 }, width: 100 });
    expect(text.width).toBeLessThanOrEqual(100);
    // A shorter text must get the full font size back, not keep the shrunken one.
    text.setString('1');
    expect(text.getFontSize()).toBe(50);
  });
});

it('tells three widths of windows apart, and makes texts smaller in narrow ones', () => {
  const wideMode = new WideMode();
  // Each pair sits on both sides of a limit: 1300 is still vertical, 2000 still square.
  const modes = [1300, 1301, 2000, 2001].map((width) => {
    director.setDesignSize(width, 1334);
    wideMode.refresh();
    return wideMode.mode;
  });
  expect(modes).toEqual([WideMode.VERTICAL, WideMode.SQUARE, WideMode.SQUARE, WideMode.HORIZONTAL]);
  director.setDesignSize(1000, 1334);
  wideMode.refresh();
  expect(wideMode.resizeFont({ size: 40 }).size).toBe(25);
});

it('draws a path between its points, and empties it when it has faded out', () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const clock = useTestClock();
  const stage = makeStage();
  const path = Path.create(new Color(255, 255, 255, 100));
  stage.scene.addChild(path);
  const drawn = () => path.children.filter((segment) => segment.visible).length;
  path.draw({ x: 5, y: 5 });
  expect(drawn()).toBe(0);
  path.setPath([0, 10, 20].map((x) => ({ x, y: 0 })));
  path.draw({ x: 30, y: 0 });
  expect(drawn()).toBe(3);
  path.animateFadeOut(400);
  // The fade starts from the alpha of the path's colour, and nothing has changed until the clock
  // moves.
  expect(path.opacity).toBe(100);
  clock.advance(420);
  // After the fade the opacity is back at 255, so the emptied path can show again when drawn anew.
  expect([drawn(), path.listPath().length, path.opacity]).toEqual([0, 0, 255]);
});
