/*
 * Drives Chromium through Playwright behind the same methods as the other browsers. Playwright
 * starts the program itself, so neither launch nor the virtual screen of the base class is used.
 * start has to come first, as the other methods work on the page it opens.
 */
import { chromium, type Page } from '@playwright/test';
import { findBrowser } from '../setup.mjs';
import { Browser, type MouseStep } from './Browser.ts';

/** A phone, driven as the other browsers are. */
export class Chromium extends Browser {
  readonly name = 'chromium';
  private page!: Page;

  async start(): Promise<this> {
    const browser = await chromium.launch({
      executablePath: findBrowser(),
      args: ['--no-sandbox', '--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
    });
    this.page = await browser.newPage({ viewport: { width: 375, height: 667 } });
    return this;
  }

  async open(url: string): Promise<void> {
    await this.page.goto(url, { waitUntil: 'commit' });
  }

  run<T>(script: string): Promise<T> {
    // Scripts contain return statements, which are only valid inside a function.
    return this.page.evaluate<T>(`(() => { ${script} })()`);
  }

  async moveMouse(steps: readonly MouseStep[]): Promise<void> {
    const { mouse } = this.page;
    // A move leaves its duration aside and is sent as four smaller ones; only pauses take their
    // time.
    for (const step of steps)
      if (step.type === 'pointerMove') await mouse.move(step.x, step.y, { steps: 4 });
      else if (step.type === 'pointerDown') await mouse.down();
      else if (step.type === 'pause') await this.page.waitForTimeout(step.duration);
      else await mouse.up();
  }

  resize(width: number, height: number): Promise<void> {
    return this.page.setViewportSize({ width, height });
  }

  takePicture(): Promise<Buffer> {
    return this.page.screenshot();
  }

  override close(): void {
    // Without a page, when start has failed, nothing happens.
    void this.page?.context().browser()?.close();
  }
}
