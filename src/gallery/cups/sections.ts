import { host } from '../../engine/host.ts';
import { ONE_DAY, ONE_MINUTE } from '../../engine/util/intervals.ts';
import { DailyCupScene } from '../../levelgames/cups/DailyCupScene.ts';
import { LeadersWindow } from '../../levelgames/leagues/LeadersWindow.ts';
import { mirvane } from '../../mirvane.ts';
import { visitLevels } from '../beside/visitLevels.ts';
import type { GallerySection } from '../GallerySection.ts';
import type { PracticeDoor } from '../practice/PracticeHome.ts';
import { useCupServer } from './useCupServer.ts';

/** How many stars they win in a minute. */
const RIVALS = { Amelie: 3, 'Captain Rust': 2, Noor: 1.2, Balthazar: 0.9, Yuki: 0.6, Thistle: 0.3, Marta: 0 };

/** A cup lasts a minute, and the next one begins a little later. */
function beginCup(): () => void {
  const rivals = Object.entries(RIVALS).map(([name, pace], index) => ({
    ...{ id: `rival${index}`, name, pace },
    avatar: `#avatars/face_${index + 1}.png`,
  }));
  const time = { begin: host.now(), duration: ONE_MINUTE, pause: ONE_MINUTE / 6 };
  return useCupServer({ daily: { ...time, rivals, playerId: 'you', stars: {} } });
}

/** Levels whose player has come far enough for the cup of the day. The next one that he wins leads to another league. */
const visit = (name: string, isCupFirst: boolean): GallerySection =>
  visitLevels(name, {
    type: { title: 'Three of a kind', type: 'match3', name: 'brastow' },
    extras: () => ({
      ...{ records: 'cups', episodes: 8 },
      start: { episode: 6, level: 9, registered: host.now() - 8 * ONE_DAY },
    }),
    prepare: beginCup,
    listDoors() {
      const { meta, scenes } = mirvane;
      const cup: PracticeDoor = {
        text: 'Cup of the day',
        open: (done) => scenes.replaceScene(new DailyCupScene(), done),
      };
      const leaders: PracticeDoor = {
        text: 'Leaders',
        open: (done) => meta.openWindow(done, () => new LeadersWindow().open()),
      };
      return isCupFirst ? [cup, leaders] : [leaders, cup];
    },
  });

export const cupSections: GallerySection[] = [visit('levels-cup', true), visit('levels-leagues', false)];
