/*
 * Shows the travel book with an active main page, an active journey and one to come. The pages are
 * real ExpeditionPage objects whose state, title and times are overridden, and the shared travel
 * book lists them until the stage is cleaned.
 */
import { frame } from '../boot/resources/links.ts';
import { ONE_DAY } from '../engine/util/intervals.ts';
import {
  ExpeditionPage,
  type PageMessage,
  type PageState,
} from '../expeditions/travelBook/ExpeditionPage.ts';
import { PAGES } from '../expeditions/travelBook/pages.ts';
import { TravelBookWindow } from '../expeditions/travelBook/TravelBookWindow.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { windowSection } from './windows.ts';

const makePage = (id: string, state: PageState, title: string, message?: PageMessage): ExpeditionPage => {
  // The id has to be one of PAGES, as the result of find is not checked.
  const page = new ExpeditionPage(PAGES.find((row) => row.id === id)!);
  page.isCurrent = () => id === 'main';
  // Just the active dragonia page has time left, 12.4 days; the main page and the upcoming one
  // answer 0.
  page.getTimeLeft = () => (state === 'active' && id !== 'main' ? 12.4 * ONE_DAY : 0);
  return Object.assign(page, { state, title, message });
};

/** On a journey, with another one to come. */
const book = (name: string, keys: string): GallerySection => ({
  name,
  build(stage) {
    const { travelBook } = mirvane;
    travelBook.listDisplayedPages = () => [
      makePage('main', 'active', 'TravelBook.title.main'),
      makePage('dragonia', 'active', 'TravelBook.title.dragonia', {
        text: keys,
        icon: frame('travel_book', 'icon_key_dragonia'),
      }),
      makePage('dragonia', 'upcoming', 'TravelBook.soon'),
    ];
    // The replacement is a property of the object itself, so deleting it brings the inherited
    // method back into view.
    stage.addCleaner(() => {
      Reflect.deleteProperty(travelBook, 'listDisplayedPages');
    });
    return windowSection(name, () => new TravelBookWindow()).build(stage);
  },
});

export const travelSections = [book('travel-book', 'TravelBook.message.keys.dragonia')];
