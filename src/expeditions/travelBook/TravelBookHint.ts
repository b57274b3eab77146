import { host } from '../../engine/host.ts';
import { ONE_DAY } from '../../engine/util/intervals.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { currentMerge, type Merge } from '../../merge/game/Merge.ts';
import { mirvane } from '../../mirvane.ts';

/** Milliseconds. */
const DURATION = 4000;
const PAUSE = ONE_DAY;
/** So many days before its end a journey is worth a word. */
const LAST_DAYS = 3;

/** At home the king reminds the player of a journey that ends soon, or is over: once a day, and when its time is up. */
export class TravelBookHint {
  private nextTime = 0;
  /** The game over whose board the hint is seen; it ends with it. */
  private game: Merge | undefined;
  private number = 0;

  /** Answers whether the player sees it. */
  onShowHint: (text: string) => boolean = () => false;
  onHideHint: () => void = () => {};

  load(): this {
    this.nextTime = Number(DataLoader.load(DataLoaderTypes.TRAVEL_BOOK_HINT_TIME)) || 0;
    return this;
  }

  private isDue(): boolean {
    const left = this.nextTime - host.now();
    // It is farther away than any pause when the clock was set back.
    return left <= 0 || left > PAUSE;
  }

  private isShown(): boolean {
    return this.game?.stopped === false;
  }

  private canShow(): boolean {
    const { environment, meta, travelBook } = mirvane;
    return !meta.isFocused() && environment.isMainScene() && !travelBook.isExpedition() && !!currentMerge();
  }

  /** The journey that ends first comes first; those that are over have no time left. */
  check(): void {
    if (!this.isDue() || this.isShown()) return;
    const missions = mirvane.travelBook.pages.flatMap((page) => page.findMission() ?? []);
    const [next] = missions.sort((a, b) => a.getTimeLeft() - b.getTimeLeft());
    if (next) this.checkMission(next);
  }

  checkMission(mission: Mission): void {
    const page = mirvane.travelBook.findExpeditionByMission(mission);
    // What goes without a word is not worth one.
    if (!page || !this.canShow() || (mission.isCompleted() && mission.canRemoveSilently())) return;
    const remaining = Math.ceil(mission.getTimeLeft() / ONE_DAY);
    const name = page.title;
    if (mission.isCompleted()) this.show(Messages.get('ExpeditionProgressHint.completed', { name }));
    else if (remaining <= LAST_DAYS)
      this.show(Messages.get('ExpeditionProgressHint.remaining', { name, remaining }));
  }

  private show(text: string): void {
    this.hide();
    if (!this.onShowHint(text)) return;
    const game = currentMerge()!;
    this.game = game;
    const number = ++this.number;
    this.waitUntil(host.now() + PAUSE);
    game.setTimeout(() => {
      // Another one has taken its place.
      if (number !== this.number) return;
      this.hide();
      // A window has come over it: he says it again.
      if (mirvane.meta.isFocused()) this.waitUntil(0);
    }, DURATION);
  }

  private waitUntil(time: number): void {
    this.nextTime = time;
    DataLoader.save(DataLoaderTypes.TRAVEL_BOOK_HINT_TIME, time);
  }

  private hide(): void {
    if (this.isShown()) this.onHideHint();
    this.game = undefined;
  }
}
