/*
 * Checks how a label turns values into text, wraps it, shrinks it to a box and animates it.
 * labelOf gives letters a known width, so line breaks and sizes can be worked out by hand. Fitting
 * goes through fitTo, which lowers the size step by step, or fitLines, which also chooses the
 * number of lines.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { useServices } from '../../../../test/services.ts';
import { makeStage } from '../../../../test/stage.ts';
import { system } from '../../../boot/native/system.ts';
import { engineHooks } from '../../../engine/hooks.ts';
import { fitLines } from './fitLines.ts';
import { LabelTTF } from './LabelTTF.ts';

/** Without a page every letter is half as wide as it is high; lines are 1.36 times as high. */
function labelOf(text: string, size = 40, wrapWidth?: number): LabelTTF {
  const label = new LabelTTF('round', wrapWidth);
  label.setPlainString(text);
  label.setFont({ size });
  return label;
}

beforeEach(() => {
  useServices();
  // On phones the least size starts from 8 instead of 5, and browsers there fade text in rather
  // than type it.
  system.isMobile = false;
});

describe('text', () => {
  it('shows numbers and messages, and nothing for no value', () => {
    vi.spyOn(engineHooks, 'localize').mockImplementation((key) => (key === 'Hello' ? 'Bonjour' : key));
    const label = new LabelTTF('round');
    const shown = [5, null, false, 'Hello', 'no key'].map((value) => {
      label.setString(value);
      return label.getString();
    });
    expect(shown).toEqual(['5', '', '', 'Bonjour', 'no key']);
    vi.restoreAllMocks();
  });

  it.each([
    ['at blanks', 'one two three', 160, ['one two', 'three']],
    ['where written', 'one\ntwo', 1000, ['one', 'two']],
    ['inside a word that is too wide alone', 'abcdefgh ij', 100, ['abcde', 'fgh', 'ij']],
    [
      'never between a word and its French sign',
      'Prêt\u00a0? Oui\u202f!',
      130,
      ['Prêt\u00a0?', 'Oui\u202f!'],
    ],
    ['at the blanks of Korean', '신선한 꿀을 모으자', 110, ['신선한', '꿀을', '모으자']],
    [
      'between the words of languages without blanks',
      '新鮮な蜂蜜、そして',
      100,
      ['新鮮な', '蜂蜜、', 'そして'],
    ],
  ])('wraps %s', (_, text, width, lines) => {
    expect(labelOf(text, 40, width).layout!.lines.slice(0, lines.length)).toEqual(lines);
  });
});

it('makes lines equally long, and no more of them', () => {
  const lines = ['one two three four', 'one two', 'wonderfully it'].map((text) => {
    const label = labelOf(text, 40, 300);
    // The first text wraps as 13 and 4 letters; two lines are possible from a width of about 200,
    // which moves 'three' down.
    label.evenLines();
    return label.layout!.lines;
  });
  expect(lines).toEqual([['one two', 'three four'], ['one two'], ['wonderfully it']]);
});

describe('fitting', () => {
  it('takes the exact ratio when little is missing, else steps of a tenth', () => {
    const near = labelOf('a'.repeat(21), 20);
    near.fitTo(200);
    expect(near.getFontSize()).toBe(18);
    // The size is floored after each tenth: 40, 36, 32, 28, 25, 22 and on until 200 is enough.
    const far = labelOf('a'.repeat(20), 40);
    far.fitTo(200);
    expect(far.width).toBeLessThanOrEqual(200);
    expect(far.getFontSize()).toBeGreaterThan(16);
  });

  it('stops at the least size, and after ten steps', () => {
    const tiny = labelOf('a'.repeat(40), 10);
    tiny.fitTo(10);
    expect(tiny.getFontSize()).toBe(5);
    // A size already below the least one is left as it is, not raised to 5.
    tiny.setFontSize(4);
    tiny.fitTo(10);
    expect(tiny.getFontSize()).toBe(4);
    const large = labelOf('a'.repeat(9), 200);
    large.fitTo(10);
    // Ten floored steps lead from 200 to 67; an eleventh would give 60.
    expect(large.getFontSize()).toBeGreaterThan(60);
  });

  it('joins a short leftover to its line, unless it was written apart', () => {
    const text = labelOf('a long line of text ab', 40, 430);
    expect(text.layout!.lines).toHaveLength(2);
    // All 22 letters need 440 at size 40 but 396 at 36, so one step brings 'ab' back.
    text.fitTo(430);
    expect(text.layout!.lines).toHaveLength(1);
    const apart = labelOf('a long line of text\nab', 40, 430);
    apart.fitTo(430);
    expect(apart.getFontSize()).toBe(40);
  });
});

describe('several lines', () => {
  it.each<[string, [number, number], number, string[]]>([
    ['Claim', [146, 82], 50, ['Claim']],
    ['Claim your reward', [146, 82], 28, ['Claim your', 'reward']],
    ['Continuer sans récompense', [240, 90], 33, ['Continuer sans', 'récompense']],
    ['Пригласить друзей на остров', [146, 82], 24, ['Пригласить', 'друзей на', 'остров']],
    // Words stay whole, however small they have to be.
    ['Errungenschaften', [146, 82], 17, ['Errungenschaften']],
    ['Errungenschaften', [20, 82], 5, ['Errungenschaften']],
    // Large boxes are no reason to break a line.
    ['Let us go now', [400, 300], 50, ['Let us go now']],
    ['written\napart', [400, 300], 50, ['written', 'apart']],
  ])('%s in %s', (text, [width, height], size, lines) => {
    const label = labelOf(text, 50);
    // 'Claim your reward' is about 425 wide on one line and 250 on two, which allows 28 in a box
    // of 146. Three lines would be 165 high, and 82 / 165 is a worse factor, so the search ends.
    fitLines(label, { width, height });
    expect([label.getFontSize(), label.layout!.lines]).toEqual([size, lines]);
    // Sixteen letters at the least size 5 still need about 40 of 20, so the width only fits once
    // multiplied by the scale.
    expect(label.width * label.scaleX).toBeLessThanOrEqual(width + 0.01);
    expect(label.height * label.scaleX).toBeLessThanOrEqual(height + 0.01);
  });

  it('cuts a word only when there is no room to shrink', () => {
    const label = labelOf('Achievements', 40, 200);
    label.fitTo(200, 200);
    expect(label.layout!.lines).toEqual(['Achievements']);
    // Ten more steps end near size 8, where twelve letters need 48 of 40: the steps run out before
    // the word fits whole.
    label.setWrapWidth(40);
    label.fitTo(40, 200);
    expect(label.layout!.lines.length).toBeGreaterThan(1);
  });
});

describe('animations', () => {
  it('types letter by letter and ends early with the whole text', () => {
    const stage = makeStage();
    const label = labelOf('one two', 40, 100);
    stage.scene.addChild(label);
    const callback = vi.fn();
    label.byLetterAnimation({ callback });
    stage.frame(0.1);
    stage.frame(0.03, 4);
    expect(label.getString()).toMatch(/^one/);
    expect(callback).not.toHaveBeenCalled();
    label.byLetterAnimationFinish();
    // The blank may have become a line break: before typing 'two', showNext tries the whole word,
    // and 'one two' needs 140 of 100.
    expect(label.getString().replace('\n', ' ')).toBe('one two');
    expect(callback.mock.calls).toEqual([[true]]);
  });

  it('counts to a number', () => {
    const stage = makeStage();
    const label = labelOf('5');
    stage.scene.addChild(label);
    label.countToAnimation(10, 1);
    const shown: string[] = [];
    // Five steps take 1 / 5 = 0.2 seconds each and change the number before they wait, so the tiny
    // first frame already shows 6. The sixth frame proves that 10 stays.
    for (let i = 0; i < 6; i++) {
      stage.frame(i === 0 ? 0.01 : 0.2);
      shown.push(label.getString());
    }
    expect(shown).toEqual(['6', '7', '8', '9', '10', '10']);
  });
});
