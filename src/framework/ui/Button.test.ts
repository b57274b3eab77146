/*
 * Runs Button on a stage with simulated taps, mouse moves and a clock moved by hand, and checks
 * its measures, looks, clicks and hint. setUp puts one button into the scene and returns it with a
 * reader for the name of its picture and the touch helpers. The last test lets a click put a
 * button with a price in the first one's place, to see which of the following taps pay.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { useServices } from '../../../test/services.ts';
import { makeStage } from '../../../test/stage.ts';
import { touches } from '../../../test/touches.ts';
import { styles } from '../../boot/base/styles.ts';
import { BundleLoader } from '../../boot/resources/BundleLoader.ts';
import { SpriteFrame } from '../../engine/frames.ts';
import { Node } from '../../engine/Node.ts';
import { Texture } from '../../engine/textures.ts';
import { mirvane } from '../../mirvane.ts';
import { Button, type ButtonSettings, type ButtonType } from './Button.ts';
import { UseGoldButton } from './buttons/UseGoldButton.ts';
import type { LabelTTF } from './text/LabelTTF.ts';

const texture = new Texture('buttons', null, 200, 200);
/**
 * The frames share a texture and a rectangle, so the name alone tells which of them is shown.
 */
const picture = (name: string) => new SpriteFrame(name, texture, { x: 0, y: 0, width: 120, height: 100 });
const type: ButtonType = {
  button_png: picture('normal'),
  button_on_png: picture('pressed'),
  button_off_png: picture('off'),
};
/**
 * Shared by the tests, so its calls are cleared before each of them.
 */
const playSound = vi.fn();

function setUp(settings: Partial<ButtonSettings> = {}) {
  const stage = makeStage();
  const onClicked = vi.fn();
  const button = Button.create({ type, width: 300, height: 100, onClicked, ...settings });
  // The button's anchor is its middle, so this is also the point that the mouse and the taps below
  // aim at.
  button.setPosition(500, 600);
  stage.scene.addChild(button);
  const look = () =>
    (button.background as unknown as { getSpriteFrame(): SpriteFrame }).getSpriteFrame().name;
  return { stage, button, onClicked, look, ...touches(stage) };
}

beforeEach(() => {
  useServices('ravave', { bundleLoader: new BundleLoader() });
  playSound.mockClear();
  mirvane.audio = { playSound } as unknown as typeof mirvane.audio;
});

it('keeps its content free of its round ends, in a size that suits its height', () => {
  const { button } = setUp({ text: 'Play' });
  expect(button.calcInnerRect()).toEqual({ x: 30, y: 5, width: 240, height: 90 });
  const { size } = styles.FONTS.BUTTON_TEXT;
  // Follows guessFontSize with a default height of 90: a style size of 36 would give 40 at height
  // 100.
  expect(button.text!.getFontSize()).toBe(Math.round((100 * size) / 90));
  button.setString('A text that is too long');
  expect(button.text!.width).toBeLessThanOrEqual(240);
  button.setString('Play');
  // Fitting the long text shrinks the label, but a new text starts from the button's font again.
  expect(button.text!.getFontSize()).toBe(button.font!.size);
  expect(setUp({ text: 'Play', height: 400 }).button.font!.size).toBe(styles.UI.Button.maxFontSize);
});

it('is as wide as its text when its type says so', () => {
  const { button } = setUp({ type: { ...type, widthByContent: true }, text: 'Presents' });
  const label = button.text as LabelTTF;
  expect(button.height).toBe(label.height);
  expect(button.width).toBeGreaterThan(label.width);
});

describe('states', () => {
  it('shows each with its own picture and text', () => {
    // The text wins over the content given beside it, so button.text is there.
    const { button, look } = setUp({ text: 'Play', textOff: 'Soon', content: new Node() });
    const shown = () => [look(), button.text!.visible, button.textOff!.visible];
    expect(shown()).toEqual(['normal', true, false]);
    button.onTouchBegan();
    expect(look()).toBe('pressed');
    button.onTouchEnded();
    button.setBright(false);
    expect(shown()).toEqual(['off', false, true]);
    button.setBright(true);
    button.disable();
    expect(shown()).toEqual(['off', false, true]);
    button.enable();
    expect(shown()).toEqual(['normal', true, false]);
  });

  it('brings the mark back when it is enabled, however often it was disabled', () => {
    const { button } = setUp({ mark: true });
    button.disable();
    // This call has to return early, or it would save the empty hover handlers as the real ones.
    button.disable();
    expect(button.mark!.visible).toBe(false);
    button.enable();
    expect([button.mark!.visible, button.disabled]).toEqual([true, false]);
  });
});

it('answers clicks with a sound, unless it is disabled or hidden', () => {
  const { stage, button, onClicked, tap } = setUp();
  tap(button);
  expect([onClicked, playSound].map((each) => each.mock.calls.length)).toEqual([1, 1]);
  button.disable();
  tap(button);
  // Enabled again, so that the hidden scene alone can stop the action below.
  button.enable();
  stage.scene.visible = false;
  button.action();
  expect([onClicked, playSound].map((each) => each.mock.calls.length)).toEqual([1, 1]);
});

it('shows its hint to a mouse that stays for a second', () => {
  const clock = useTestClock();
  const { button, mouse, stage } = setUp({ hint: 'Coming soon' });
  mouse(500, 600);
  clock.advance(500);
  // Leaving after 500 ms drops the first timer. At 1100 ms there is still no hint, since the
  // second visit is just 600 ms old.
  mouse(0, 0);
  mouse(500, 600);
  clock.advance(600);
  expect(button.hint).toBeUndefined();
  clock.advance(400);
  expect(button.hint).toMatchObject({ parent: stage.scene, x: 500 });
  mouse(0, 0);
  expect(button.hint).toBeUndefined();

  mouse(500, 600);
  clock.advance(1000);
  // Disabling runs the mouse-out handler at once. The later move away meets an empty one, so the
  // hint and the enlargement have to be gone by then.
  button.disable();
  mouse(0, 0);
  expect([button.hint, button.scaleX, stage.scene.children]).toEqual([undefined, 1, [button]]);
});

it('pays nothing by the quick taps that have brought its price', () => {
  const clock = useTestClock();
  const spendHard = vi.fn(() => true);
  mirvane.user = { spendHard } as never;
  mirvane.travelBook = { keepsSelling: () => true } as never;
  const { stage, button, down, up } = setUp({
    onClicked() {
      // The first click swaps the buttons in place, so the following taps land on the one with the
      // price.
      button.removeFromParent();
      const speedUp = UseGoldButton.create({ type, width: 300, height: 100, price: 7, onClicked() {} });
      stage.scene.addChild(speedUp).setPosition(500, 600);
    },
  });
  // The first releases come at 50, 300, 650 and 1300 ms. The taps after pauses of 200 and 300 ms
  // pay nothing, the one after 600 ms pays, and so do the last two, even with the clock 9000 ms
  // back.
  const payments = [0, 200, 300, 600, -9000, 1000].map((pause) => {
    // The player may have set the clock back.
    if (pause < 0) clock.setBack(-pause);
    else clock.advance(pause);
    down(500, 600);
    clock.advance(50);
    up(500, 600);
    // The count so far, not that of this tap alone.
    return spendHard.mock.calls.length;
  });
  expect(payments).toEqual([0, 0, 0, 1, 2, 3]);
});
