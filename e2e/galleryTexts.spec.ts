/*
 * Opens chosen gallery sections on a phone-sized screen in three languages, and fails if a text is
 * cut off or broken, or if the page throws an error. Each language is a test of its own, and one
 * page goes through the sections in turn.
 */
import { expect, type Page, test } from '@playwright/test';
import { calmFrames } from '../scripts/bench/memory.mjs';
import { savePicture } from './savePicture.ts';

test.describe.configure({ mode: 'parallel' });

const PHONE = { width: 390, height: 844 };
const SECTIONS = [
  ...['settings', 'leave-with-rewards', 'level-up', 'orders', 'daily-tasks', 'quests-many', 'pass', 'sale'],
  ...['shop-resource', 'season', 'guide-castle', 'unit-panels'],
];

interface Tools {
  inspectScreen(): { text: string; what: string }[];
}

/**
 * Other findings of `inspectScreen` are dropped. One with the text `OK` and the verdict `cut off`
 * becomes `"OK" is cut off`.
 */
async function listMisplaced(page: Page): Promise<string[]> {
  const found = await page.evaluate(() => (window as unknown as Tools).inspectScreen());
  return found
    .filter(({ what }) => /cut off|broken/.test(what))
    .map(({ text, what }) => `"${text}" is ${what}`);
}

for (const language of ['de', 'ar', 'zh'])
  test(`every text of the gallery has its place in "${language}"`, async ({ page }) => {
    await page.setViewportSize(PHONE);
    const complaints: string[] = [];
    page.on('pageerror', ({ message }) => complaints.push(message));
    await page.addInitScript(calmFrames);
    await page.goto(`gallery.html?language=${language}`);
    const shown = page.locator('body');
    await expect(shown).toHaveAttribute('data-section');
    for (const name of SECTIONS) {
      await page.getByTitle('Section').selectOption(name);
      await expect(shown).toHaveAttribute('data-section', name);
      // What slides in has come.
      await page.waitForTimeout(1200);
      // Taken before the check, so a section that fails it has been pictured already.
      await savePicture(page, `test-results/languages/${language}-${name}.png`);
      // On a busy machine it may still be on its way.
      await expect.poll(() => listMisplaced(page), name).toEqual([]);
    }
    // Errors are gathered over all sections and judged only here, after the last one.
    expect(complaints).toEqual([]);
  });
