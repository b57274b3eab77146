import { getRequestParameters } from '../../engine/util/page.ts';
import { mirvaneCalcSource, mirvaneSendRequest } from './hostPage.ts';

const LARGEST_ID = 1_000_000_000;

/** Tells the server how long the player has waited for the game. */
export class LogTimeStart {
  /** Seconds, for whoever still waits. */
  static readonly LONG = 10_000;
  private readonly begin = Date.now();

  constructor(private readonly id: string) {}

  save(seconds = Math.round((Date.now() - this.begin) / 1000)): void {
    mirvaneSendRequest('POST', `/timestart/${this.id}/${seconds}/${mirvaneCalcSource()}`, '1');
  }

  /** The player's own on the network that names him, as far as it is one. */
  static generateId(): string {
    const { logged_user_id: id = '' } = getRequestParameters();
    const isKnown = /_ok$/.test(mirvaneCalcSource()) && /^\d+$/.test(id);
    return isKnown ? id : String(Math.floor(Math.random() * (LARGEST_ID + 1)));
  }
}
