import { type AdvertPlugin, page } from '../platform/kits.ts';

/** Milliseconds. */
const LOADING = 1500;

/**
 * Stands in for the advert plugin of an app: a short film of the page's own, which says so. It answers as a real
 * plugin does, and only whoever sees it to its end has earned something.
 */
export class TestAdvert implements AdvertPlugin {
  readonly code = 'test';
  private film: typeof import('./testFilm.ts') | undefined;

  init(): void {
    setTimeout(() => page.advertAnswers?.onInit(), 0);
  }

  cache(type: string): void {
    setTimeout(() => this.load(type), LOADING);
  }

  private async load(type: string): Promise<void> {
    try {
      this.film ??= await import('./testFilm.ts');
    } catch {
      page.advertAnswers?.onAdFailedToLoad(type);
      return;
    }
    page.advertAnswers?.onAdLoaded(type);
  }

  show(type: string): void {
    this.film!.showTestFilm(type);
  }
}
