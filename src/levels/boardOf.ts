import { mirvane } from '../mirvane.ts';
import { SLOT_MAIN } from './slots.ts';

/** What makes an episode a board of the merge game. */
export interface MergeBoard {
  /** The place of its records; those of the main board have none. */
  slot: string;
  /** The families that may live on it. */
  families: ReadonlySet<string>;
  /** The player's own board, not a copy that an advert shows. */
  isStorage: boolean;
}

/** The name of the episode that an advert or a demonstration shows. */
function sourceOf(episodeNo: number | string): string {
  if (episodeNo === 'ads') return '0';
  return ['ads_', '_ads', 'demo_'].reduce((name, mark) => name.replace(mark, ''), String(episodeNo));
}

export function boardOf(episodeNo: number | string, levelNo: number): MergeBoard {
  const { families, travelBook } = mirvane;
  const source = sourceOf(episodeNo);
  const page = travelBook.getPageByEpisode({ episodeNo: source, levelNo }) ?? travelBook.getPageById(source);
  const codes = families.listExpeditionCodes(page?.id ?? source);
  return {
    slot: page?.slot ?? SLOT_MAIN,
    families: codes.size > 0 ? codes : families.listExpeditionCodes('main'),
    isStorage: page !== undefined && String(episodeNo) === source,
  };
}
