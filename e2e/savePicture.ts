import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { Page } from '@playwright/test';

/** Of the game alone, in the frame in which it is drawn: one of the whole page takes the processor much longer. */
export async function savePicture(page: Page, path: string): Promise<void> {
  const picture = await page.evaluate(
    () =>
      new Promise<string>((done) =>
        requestAnimationFrame(() => done(document.querySelector('canvas')!.toDataURL())),
      ),
  );
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, Buffer.from(picture.split(',')[1]!, 'base64'));
}
