/*
 * Checks where lines break, with widths counted in characters, so that each limit can be compared
 * with its text.
 */
import { expect, it } from 'vitest';
import { wrapText } from './wrapText.ts';

it.each([
  ['Sea\u00adhorse\u00adcoach', 9, ['Sea\u00adhorse-', 'coach']],
  ['Sea\u00adhorse', 8, ['Sea\u00adhorse']],
  ['Bat-Belfry', 7, ['Bat-', 'Belfry']],
  ['now -75%', 4, ['now', '-75%']],
  ['宝箱を開けよう！', 6, ['宝箱を', '開けよう！']],
  ['重新加载就能接着玩。', 6, ['重新加载就能', '接着玩。']],
  ['ぼうしを3つ合わせて。', 5, ['ぼうしを', '3つ', '合わせて。']],
  ['杖があと1 005 本', 7, ['杖があと', '1 005 本']],
  ['中身は2〜5個', 4, ['中身は', '2〜5個']],
  ['第3关还差三根魔杖', 3, ['第3关', '还差', '三根', '魔杖']],
])('keeps the words of "%s" whole', (text, limit, lines) => {
  // Soft hyphens take no width until a line ends there: "Seahorse-" counts 9 and just fits.
  const measure = (part: string) => part.replace(/\u00ad/g, '').length;
  expect(wrapText(text, limit, measure)).toEqual(lines);
});
