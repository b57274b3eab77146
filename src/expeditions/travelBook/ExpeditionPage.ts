/*
 * Models one page of the travel book: whether it is shown, what it tells the player, and how he
 * gets to its board. updateState derives the title, message and attention from missions, calendar
 * events and stored plans, and the other fields stay as they were until it runs again. Planned
 * event times and the attention event are saved under the page's id, so they outlive the object.
 * gotoExpedition first fetches what the board needs, and only then changes the current page and
 * the scene; if the fetch fails, the player stays where he is.
 */
import { inTime } from '../../boot/resources/lateScripts.ts';
import { frame } from '../../boot/resources/links.ts';
import { loadingHooks } from '../../boot/resources/loadingHooks.ts';
import { composed } from '../../boot/resources/names.ts';
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { Episode } from '../../levels/Episode.ts';
import { mirvane } from '../../mirvane.ts';
import type { PageId } from '../../units/families/Family.ts';
import type { Board } from '../boards/Board.ts';
import { fetchBoard, findBoard } from '../boards/boards.ts';
import { PAGES, type PageRow } from './pages.ts';

/** A seasonal expedition is announced this long before its event. */
const ANNOUNCED = '3 days';

export type PageState = 'skip' | 'active' | 'upcoming';
export type PageEventType = 'start' | 'finish' | 'built' | 'keys' | 'energy';

export interface PageMessage {
  text: string;
  /** A picture. */
  icon?: string;
}

const listJourneys = () => mirvane.travelBook.pages.filter(({ id }) => id !== 'main');
const titleOf = composed(
  () => mirvane.travelBook.pages,
  ({ id }) => `TravelBook.title.${id}`,
);
const forceTextOf = composed(listJourneys, ({ id }) => `TravelBookForce.${id}`);
const keysTextOf = composed(listJourneys, ({ id }) => `TravelBook.message.keys.${id}`);
/**
 * Main always counts, other pages only when their row in PAGES has lives. Rows that the book did
 * not take in drop out.
 */
const listWithLives = () => {
  const ids = PAGES.filter(({ id, lives }) => id === 'main' || lives).map(({ id }) => id);
  return mirvane.travelBook.pages.filter(({ id }) => ids.includes(id));
};
const energyIconOf = composed(listWithLives, ({ id }) => frame('travel_book', `icon_energy_${id}`));
const keysIconOf = composed(listJourneys, ({ id }) => frame('travel_book', `icon_key_${id}`));

interface PageEvent {
  type: PageEventType;
  message(page: ExpeditionPage): PageMessage;
  /** Without a test the event is due when its planned time is past. */
  isDue?(page: ExpeditionPage): boolean;
}

/** The first one that is due gives the page its message. */
const EVENTS: readonly PageEvent[] = [
  { type: 'start', message: () => ({ text: 'TravelBook.message.welcome' }), isDue: (page) => page.isNew },
  {
    type: 'finish',
    message: () => ({ text: 'TravelBook.message.finished', icon: frame('travel_book', 'icon_finish') }),
    isDue: (page) => page.isCompleted(),
  },
  {
    type: 'built',
    message: () => ({ text: 'TravelBook.message.built', icon: frame('travel_book', 'icon_built') }),
  },
  {
    type: 'keys',
    message: (page) => ({ text: keysTextOf(page), icon: keysIconOf(page) }),
  },
  {
    type: 'energy',
    message: (page) => ({ text: 'TravelBook.message.energy', icon: energyIconOf(page) }),
    isDue: (page) => page.withLives() && !!mirvane.livesBySlots?.[page.slot]?.isFull(),
  },
];

/** A page of the travel book: the main board or an expedition. */
export class ExpeditionPage {
  readonly id: PageId;
  readonly missionType: number | undefined;
  readonly slot: string;
  readonly episode: string;
  readonly level: number;
  /**
   * The event the page calls the player with, or false for none. It is stored; attention is what
   * updateState makes of it.
   */
  attentionEvent: PageEventType | false;
  /** The expedition has just begun, and its board was not opened yet. */
  isNew = false;
  state: PageState = 'skip';
  title = '';
  forceText = '';
  /**
   * The events that are due, in the order of EVENTS, as of the last updateState.
   */
  events: readonly PageEvent[] = [];
  message: PageMessage | undefined;
  /** What the player should know of, unless he is on the page. */
  attention: PageEvent | undefined;

  constructor({ id, missionType, slot, episode, level }: PageRow) {
    this.id = id;
    this.missionType = missionType;
    this.slot = slot;
    this.episode = episode;
    this.level = level;
    const stored = DataLoader.load(DataLoaderTypes.TRAVEL_BOOK_ATTENTION + id);
    // A stored value that matches no known type counts as none.
    this.attentionEvent = EVENTS.find(({ type }) => type === stored)?.type ?? false;
  }

  /** What is played there. It arrives before the player does. */
  get board(): Board {
    const board = findBoard(this.id);
    if (!board) throw new Error(`Nobody has been to ${this.id} yet`);
    return board;
  }

  isMain(): boolean {
    return this.id === 'main';
  }

  /**
   * The order matters: isUpcoming and listEvents read the state set in the first step, and the
   * message is taken from the events listed before it.
   */
  updateState(): void {
    this.state = this.calcState();
    this.title = this.isUpcoming() ? 'TravelBook.soon' : titleOf(this);
    this.forceText = forceTextOf(this);
    this.events = this.listEvents();
    this.message = this.events[0]?.message(this);
    // Has to come before the attention is looked up, or a finished expedition would call the
    // player only at the next update.
    if (this.isCompleted()) this.setAttentionEvent('finish');
    // The attention event must also be due: a building planned for later gives no attention until
    // its time is past.
    this.attention = this.isCurrent()
      ? undefined
      : this.events.find(({ type }) => type === this.attentionEvent);
  }

  /**
   * The first rule that fits wins. A mission that exists makes the page active even when its event
   * is over or it comes only once; passed and unannounced expeditions are skipped only without
   * one.
   */
  calcState(): PageState {
    if (this.isMain()) return 'active';
    if (!this.getTypeRecord()) return 'skip';
    if (this.findMission()) return 'active';
    if (this.isPassed() || (this.isSeasonal() && !this.isAnnounced())) return 'skip';
    return 'upcoming';
  }

  /** Its event begins soon, and the player could take part. */
  private isAnnounced(): boolean {
    const { eventManager, missionManager } = mirvane;
    // Relies on calcState, which gets here only with a type record that has a feature.
    const event = eventManager.getNextFeatureEvent(this.getTypeRecord()!.feature!);
    // With an event 4 days ahead the page is still skipped; at 2 days the check goes on to whether
    // the mission is available to the player.
    if (!event || event.getTimeBeforeStart() > parseInterval(ANNOUNCED)) return false;
    return missionManager.isAvailableByType(this.missionType!, { skipFeatures: true });
  }

  isActive(): boolean {
    return this.state === 'active';
  }

  isUpcoming(): boolean {
    return this.state === 'upcoming';
  }

  isSeasonal(): boolean {
    return this.getTypeRecord()?.feature !== undefined;
  }

  /** The expedition has been and does not come again. */
  isPassed(): boolean {
    const { missionType } = this;
    if (missionType === undefined || !this.getTypeRecord()?.oneShot) return false;
    return mirvane.missionManager.getRemovalTime(missionType) !== undefined;
  }

  isCompleted(): boolean {
    // Compared with false on purpose: without a mission the result is undefined, and that is not
    // completed.
    return this.findMission()?.isRunning() === false;
  }

  isCurrent(): boolean {
    return mirvane.travelBook?.getCurrentPage() === this;
  }

  withLives(): boolean {
    return this.isMain() || !!this.getTypeRecord()?.lives;
  }

  /**
   * 0 stands for no running mission, whether there is none or it is completed;
   * TravelBook.chooseForce leaves such pages out.
   */
  getStartTime(): number {
    const mission = this.findMission();
    return mission && !mission.isCompleted() ? mission.started : 0;
  }

  getTimeLeft(): number {
    const mission = this.findMission();
    return mission && !mission.isCompleted() ? mission.getTimeLeft() : 0;
  }

  findMission() {
    const { missionType } = this;
    return missionType === undefined ? undefined : mirvane.missionManager.findByType(missionType);
  }

  private getTypeRecord() {
    const { missionType } = this;
    return missionType === undefined ? undefined : mirvane.missions.get(missionType);
  }

  // ---- its events

  planEvent(type: PageEventType, time: number): void {
    // Plans of other types are kept, and a second plan of the same type replaces the first. A time
    // of 0 cancels a plan, as isPast refuses it.
    this.saveEvents({ ...this.loadEvents(), [type]: { time } });
  }

  resetEvents(): void {
    this.saveEvents({});
  }

  private loadEvents(): Record<string, unknown> {
    const stored = DataLoader.load(DataLoaderTypes.TRAVEL_BOOK_EVENTS + this.id);
    // Nothing stored, or something that is no object, reads as no plans.
    return typeof stored === 'object' && stored !== null ? (stored as Record<string, unknown>) : {};
  }

  private saveEvents(events: Record<string, unknown>): void {
    DataLoader.save(DataLoaderTypes.TRAVEL_BOOK_EVENTS + this.id, events);
  }

  setNew(isNew: boolean): void {
    this.isNew = isNew;
  }

  setAttentionEvent(event: PageEventType | false): void {
    // updateState comes here each time it finds a completed expedition, so an unchanged event must
    // not be written again.
    if (event === this.attentionEvent) return;
    this.attentionEvent = event;
    DataLoader.save(DataLoaderTypes.TRAVEL_BOOK_ATTENTION + this.id, event);
  }

  listEvents(): PageEvent[] {
    // Only the merge game has these messages, and only on active pages; elsewhere message and
    // attention stay empty.
    if (mirvane.config.type !== 'merge' || !this.isActive()) return [];
    const planned = this.loadEvents();
    return EVENTS.filter(({ type, isDue }) => (isDue ? isDue(this) : isPast(planned[type])));
  }

  /** The player wishes to go there. As long as the way is not there he stays where he is. */
  gotoExpedition(done: () => void): void {
    // done is called although the page did not change: the caller's flow has to go on either way.
    if (mirvane.missionManager.isTaken(this)) {
      done();
      return;
    }
    const { isInStep, focus } = mirvane.meta;
    // The window that leads there keeps its flow until the player sets out.
    if (!isInStep && focus) this.travel(() => this.showBoard(done), done);
    else asStep((next) => this.travel(() => this.open(next), next), done);
  }

  /** Shows the page's board whatever comes, as what stands before the player is over. */
  showBoard(done: () => void): void {
    asStep((next) => this.open(next), done);
  }

  private travel(setOut: () => void, stay: () => void): void {
    const { bundleLoader } = mirvane;
    bundleLoader.addBlockWindow();
    // Both handlers go into one then: an error thrown while setting out is not taken for a failed
    // fetch. Each removes the block before it goes on, so that whatever opens next is not blocked.
    inTime(this.fetchWay()).then(
      () => {
        bundleLoader.removeBlockWindow();
        setOut();
      },
      (error: unknown) => {
        bundleLoader.removeBlockWindow();
        this.stay(error, stay);
      },
    );
  }

  /** What is needed first: where it can be had, all else can, too. */
  private async fetchWay(): Promise<void> {
    await fetchBoard(this.id);
    const map = Episode.BundleId(this.isMain() ? 0 : this.episode);
    const { bundleLoader } = mirvane;
    // Turns the loader's callbacks into a promise, so that a failed load rejects fetchWay and ends
    // in stay.
    await new Promise<void>((onSuccess, onFailure) => {
      bundleLoader.loadBundle(map, { onSuccess: () => onSuccess(), onFailure });
    });
    // The map was loaded to learn that it can be had, so its bundle is given up at once.
    bundleLoader.deleteBundle(map);
  }

  /** The player goes on where he is. */
  private stay(error: unknown, done: () => void): void {
    const { bundleLoader, meta, notification } = mirvane;
    // Only a plain false counts as offline; where navigator is missing, the error goes on to the
    // restart window.
    if (bundleLoader.isCutOff || globalThis.navigator?.onLine === false) {
      notification.tellCutOff();
      done();
      return;
    }
    throwAsync(error);
    // done is handed to the window's flow and not called here, so the player answers first.
    meta.openWindow(done, () => loadingHooks.openRestartWindow({ canGoOn: true }));
  }

  private open(done: () => void): void {
    const { meta, scenes, travelBook } = mirvane;
    // Set before the scene is replaced, so that the new scene already finds its page. Arriving
    // also answers whatever the page called for.
    travelBook.setCurrentPage(this);
    this.setAttentionEvent(false);
    if (this.isMain()) {
      scenes.replaceScene(new (meta.getMainScene())(), done);
      return;
    }
    const level = new Episode(this.episode, this.level).getLevel(0)!;
    scenes.replaceScene(new (meta.getMainScene())({ level }), () => {
      const mission = this.findMission();
      // A completed mission shows its end on the board first, and done waits for that.
      if (mission?.isCompleted()) mission.displayCompleted(done);
      else done();
    });
  }
}

/** Part of the flow that asks for it. Any other flow ends with the board that is left. */
function asStep(step: (next: () => void) => void, done: () => void): void {
  const { meta } = mirvane;
  if (meta.isInStep) {
    step(done);
    return;
  }
  // done runs before next, so the caller has finished before the flow moves on.
  const finish = (next: () => void) => {
    done();
    next();
  };
  meta.displayNow({ focus: 'TravelBook.gotoExpedition', actions: [step, finish] });
}

function isPast(event: unknown): boolean {
  // The plan comes from storage, so its shape is checked first. A time equal to now is not past
  // yet: a plan for 5000 is due from 5001.
  const time = (event as { time?: unknown } | undefined)?.time;
  return typeof time === 'number' && time !== 0 && time < host.now();
}
