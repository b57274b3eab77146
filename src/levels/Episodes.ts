/*
 * Counts the numbered episodes by what bundles holds and keeps the result until reset() drops it
 * and tells its listener. Episode uses this amount to recognise the one that is coming soon.
 */
import { bundles } from '../boot/resources/bundles.ts';
import { isPlayableAdvert } from '../boot/shortcuts.ts';
import { Episode } from './Episode.ts';

/** Knows which episodes there are. */
export class Episodes {
  onResetListener: () => void = () => {};
  private amountEpisodes: number | undefined;

  /** Only numbered episodes count; boards of expeditions have names. */
  getAmountEpisodes(): number {
    this.amountEpisodes ??= this.calcAmountEpisodes();
    return this.amountEpisodes;
  }

  calcAmountEpisodes(): number {
    let amount = 0;
    // Stops at the first gap: with levels for 0, 1 and 3 the amount is 2.
    while (bundles[Episode.BundleId(amount)]?.jsons.levels) amount++;
    return amount;
  }

  reset(): void {
    this.amountEpisodes = undefined;
    this.onResetListener();
  }

  listEpisodes(): Episode[] {
    const isPlayable = isPlayableAdvert();
    return Object.entries(bundles).flatMap(([name, { episodeNo }]) =>
      episodeNo === undefined || (isPlayable && name !== 'episode_playable_ads')
        ? []
        : [new Episode(episodeNo)],
    );
  }
}
