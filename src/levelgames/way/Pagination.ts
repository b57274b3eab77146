import { EventEmitter } from '../../engine/EventEmitter.ts';

interface PageEvents {
  changePage: [page: number];
  /** There is no next one. */
  lastPage: [];
  addPage: [];
  removePage: [page: number];
}

/** Counts the pages of a level that is played page after page. */
export class Pagination extends EventEmitter<PageEvents> {
  private page = 0;

  constructor(private total: number) {
    super();
  }

  isLast(): boolean {
    return this.page === this.total - 1;
  }

  getCurrent(): number {
    return this.page;
  }

  getTotal(): number {
    return this.total;
  }

  nextPage(): void {
    if (this.isLast()) this.trigger('lastPage');
    else this.setPage(this.page + 1);
  }

  setPage(page: number): void {
    this.page = page;
    this.trigger('changePage', page);
  }

  addPage(): void {
    this.total++;
    this.trigger('addPage');
  }

  /** Whoever stands on the page is told of the one that he comes to, before it is gone. */
  removePage(index: number): void {
    if (this.total <= 1) return;
    if (this.page > index) this.page--;
    else if (this.page === index) {
      this.setPage(index === 0 ? 1 : index - 1);
      if (index === 0) this.page = 0;
    }
    this.total--;
    this.trigger('removePage', index);
  }
}
