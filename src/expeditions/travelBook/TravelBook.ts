import { host } from '../../engine/host.ts';
import { findLast } from '../../engine/util/collections.ts';
import { listSlots } from '../../levels/slots.ts';
import { mirvane } from '../../mirvane.ts';
import { ExpeditionPage } from './ExpeditionPage.ts';
import { PAGES, type PageRow } from './pages.ts';

/** The window of the book shows so many pages. */
const DISPLAYED_PAGES = 3;
/** Points at the book once after an expedition has begun. */
const FORCE = 40;

/** The worlds of the merge game, and the one that is shown. Every start of the game begins on the main page. */
export class TravelBook {
  /** When the player can open the book. */
  static readonly AVAILABLE = { level: 6 };

  pages: ExpeditionPage[];
  /** The page that the force points at. */
  chosenForForce: ExpeditionPage | undefined;
  private currentPage: ExpeditionPage;

  constructor() {
    this.currentPage = new ExpeditionPage(PAGES[0]!);
    this.pages = [this.currentPage];
  }

  /** The energy of each slot tells when it is full. */
  watchLives(): this {
    for (const slot of listSlots()) {
      const lives = mirvane.livesBySlots?.[slot];
      if (lives) lives.onFullListener = () => this.onLivesFull(slot);
    }
    return this;
  }

  /** Adds the expeditions that this build offers. */
  init(rows: readonly PageRow[] = PAGES.slice(1)): void {
    const { config, missionManager } = mirvane;
    const isOffered = ({ missionType }: PageRow) =>
      config.demoMode || missionType === undefined || missionManager.canCreateType(missionType);
    this.pages.push(...rows.filter(isOffered).map((row) => new ExpeditionPage(row)));
    this.currentPage = this.pages[0]!;
    // The toolbar is not shown yet, and its buttons ask services that are still to come.
    this.updateStates();
  }

  listAvailablePages(): readonly ExpeditionPage[] {
    return this.pages;
  }

  listDisplayedPages(): ExpeditionPage[] {
    this.updateStates();
    const active = this.pages.filter((page) => page.isActive()).slice(0, DISPLAYED_PAGES);
    return [...active, ...this.listUpcoming().slice(0, DISPLAYED_PAGES - active.length)];
  }

  /** The next journeys: one that comes with the player's level, and one that waits for an event of the calendar. */
  listUpcoming(): ExpeditionPage[] {
    const upcoming = this.pages.filter((page) => page.isUpcoming());
    const next = [false, true].map((seasonal) => upcoming.find((page) => page.isSeasonal() === seasonal));
    return next.filter((page) => page !== undefined);
  }

  getPageById(id: string): ExpeditionPage | undefined {
    return this.pages.find((page) => page.id === id);
  }

  getPageByEpisode(board: {
    episodeNo: number | string;
    levelNo?: number | string;
  }): ExpeditionPage | undefined {
    const pages = this.pages.filter(({ episode }) => episode === String(board.episodeNo));
    return findLast(pages, ({ level }) => String(level) === String(board.levelNo ?? 0)) ?? pages[0];
  }

  findExpeditionByMission(mission: { type: number | string } | undefined): ExpeditionPage | undefined {
    return mission && this.pages.find(({ missionType }) => missionType === mission.type);
  }

  getCurrentPage(): ExpeditionPage {
    return this.currentPage;
  }

  setCurrentPage(page: ExpeditionPage): void {
    this.currentPage = page;
  }

  getCurrentExpedition(): ExpeditionPage | undefined {
    return this.currentPage.isMain() ? undefined : this.currentPage;
  }

  isExpedition(): boolean {
    return !this.currentPage.isMain();
  }

  isMain(): boolean {
    return mirvane.environment.isMainScene() && this.currentPage.isMain();
  }

  /**
   * The same question for all that is sold on a board. Once the journey's end is shown, that may sell something itself. What
   * is free is no sale: a lesson that goes on after the end may ask for it.
   */
  keepsSelling(price?: number): boolean {
    const journey = this.currentPage.findMission();
    return price === 0 || !journey || journey.isEndShown || journey.keepsSelling();
  }

  gotoMainScene(done: () => void): void {
    this.pages[0]!.showBoard(done);
  }

  updatePages(): void {
    this.updateStates();
    mirvane.toolbar.resetByType('travelbook');
  }

  private updateStates(): void {
    for (const page of this.pages) page.updateState();
  }

  // ---- what happens on the pages

  onNewExpedition(missionType: number | string): void {
    const page = this.findExpeditionByMission({ type: missionType });
    if (!page) return;
    for (const other of this.pages) if (other.slot === page.slot) other.resetEvents();
    page.setNew(true);
    page.setAttentionEvent('start');
    mirvane.forces.clearForce(FORCE);
  }

  /** The board of an expedition has been opened, and works this long at its next building. */
  onUpdateExpedition(timeLeft: number | undefined): void {
    this.updateBuilt(timeLeft);
    this.currentPage.setNew(false);
    this.currentPage.findMission()?.logic?.onVisit?.();
  }

  /** The page tells when its next building stands; without a time none is in the making. */
  updateBuilt(timeLeft: number | undefined): void {
    if (timeLeft === undefined) {
      this.currentPage.planEvent('built', 0);
      return;
    }
    this.currentPage.planEvent('built', host.now() + timeLeft);
    this.currentPage.setAttentionEvent('built');
  }

  onLivesFull(slot: string): void {
    for (const page of this.pages) {
      if (page.slot !== slot) continue;
      page.planEvent('energy', host.now());
      page.setAttentionEvent('energy');
    }
  }

  /** Whether a journey of the slot lasts longer than that, and asks for energy. */
  hasEnergyAfter(slot: string, milliseconds: number): boolean {
    return this.pages.some(
      (page) => page.slot === slot && page.withLives() && page.getTimeLeft() > milliseconds,
    );
  }

  needsAttention(): boolean {
    return this.pages.some(({ attention }) => attention);
  }

  /** The expedition that began last. */
  chooseForce(): ExpeditionPage | undefined {
    if (mirvane.forces.isShown(FORCE)) return this.chosenForForce;
    const running = this.pages.filter((page) => page.isActive() && page.getStartTime() > 0);
    this.chosenForForce = running.reduce<ExpeditionPage | undefined>(
      (last, page) => (last && last.getStartTime() >= page.getStartTime() ? last : page),
      undefined,
    );
    return this.chosenForForce;
  }

  isChosenForForce(page: ExpeditionPage): boolean {
    return this.chosenForForce === page;
  }
}
