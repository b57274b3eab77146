/*
 * Takes the WebGL context from a gallery section and gives it back, twice, and expects the very
 * same picture each time. The picture from before the loss is the measure, so it is taken once the
 * canvas has come to rest.
 */
import { expect, test } from '@playwright/test';

// A phone takes the graphics context away from a page in the background, and more than once.
for (const section of ['pictures', 'texts'])
  test(`draws everything again after the graphics context was lost: ${section}`, async ({ page }) => {
    await page.goto(`gallery.html#${section}`);
    await expect(page.locator('body')).toHaveAttribute('data-section', section);
    const canvas = page.locator('canvas').first();
    // Counts as finished when two pictures half a second apart are equal byte for byte.
    let before: Buffer = await canvas.screenshot();
    // Pictures and letters come one after the other.
    for (let last: Buffer | undefined; !last?.equals(before); before = await canvas.screenshot()) {
      last = before;
      await page.waitForTimeout(500);
    }
    for (let time = 0; time < 2; time++) {
      const restored = await canvas.evaluate(async (element: HTMLCanvasElement) => {
        const context = element.getContext('webgl2')!;
        const extension = context.getExtension('WEBGL_lose_context')!;
        const event = (name: string) =>
          new Promise((resolve) => element.addEventListener(name, resolve, { once: true }));
        // Listened for before the loss is caused, or the event could be missed.
        const lost = event('webglcontextlost');
        extension.loseContext();
        await lost;
        const back = event('webglcontextrestored');
        // A context comes back only if the page has prevented the default of the lost event;
        // otherwise the wait below does not end.
        setTimeout(() => extension.restoreContext(), 50);
        await back;
        return !context.isContextLost();
      });
      expect(restored).toBe(true);
      await expect.poll(async () => (await canvas.screenshot()).equals(before)).toBe(true);
    }
  });
