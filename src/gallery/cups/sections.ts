import { host } from '../../engine/host.ts';
import { ONE_DAY, ONE_MINUTE } from '../../engine/util/intervals.ts';
import { RewardsConfig } from '../../framework/rewards/RewardsConfig.ts';
import { DailyCupScene } from '../../levelgames/cups/DailyCupScene.ts';
import { LeadersWindow } from '../../levelgames/leagues/LeadersWindow.ts';
import { mirvane } from '../../mirvane.ts';
import type { GallerySection } from '../GallerySection.ts';
import { enterPractice } from '../practice/enterPractice.ts';
import { PracticeHome } from '../practice/PracticeHome.ts';
import { useCupServer } from './useCupServer.ts';

const PRIZES = [{ gold: 50, coins: 100 }, { gold: 30 }, { gold: 10 }, { coins: 20 }, { coins: 10 }];
/** How many stars they win in a minute. */
const RIVALS = { Amelie: 4, 'Captain Rust': 3, Noor: 2.2, Balthazar: 2, Yuki: 1.3, Thistle: 0.6, Marta: 0 };

/** A cup lasts a minute, and the next one begins a little later. */
function beginCup(): () => void {
  const rivals = Object.entries(RIVALS).map(([name, pace], index) => ({
    ...{ id: `rival${index}`, name, pace },
    avatar: `#avatars/face_${index + 1}.png`,
  }));
  const time = { begin: host.now(), duration: ONE_MINUTE, pause: ONE_MINUTE / 6 };
  return useCupServer({ daily: { ...time, rivals, playerId: 'you', stars: {} } });
}

const { DailyCup } = RewardsConfig;

/** The cup of the day beside levels whose player has come far enough for it. */
function cup(name: string, open: (done: () => void) => void): GallerySection {
  let leave: (() => void)[] = [];
  return {
    name,
    async build() {
      DailyCup.splice(0, DailyCup.length, ...PRIZES);
      leave.push(beginCup());
      const start = { episode: 6, level: 3, registered: host.now() - 8 * ONE_DAY };
      const type = { title: 'Three of a kind', type: 'match3', name: 'brastow' } as const;
      leave.push(await enterPractice(type, { records: 'cups', episodes: 8, start }));
      const { meta, scenes } = mirvane;
      const enter = (done: () => void) => scenes.replaceScene(new DailyCupScene(), done);
      const leaders = (done: () => void) => meta.openWindow(done, () => new LeadersWindow().open());
      PracticeHome.doors = [
        { text: 'Cup of the day', open: enter },
        { text: 'Leaders', open: leaders },
      ];
      meta.display({ focus: 'gallery', action: open });
    },
    leave() {
      for (const end of leave.reverse()) end();
      leave = [];
      DailyCup.length = 0;
    },
  };
}

const goTo = (create: () => PracticeHome | DailyCupScene) => (done: () => void) =>
  mirvane.scenes.replaceScene(create(), done);

export const cupSections: GallerySection[] = [
  cup(
    'levels-cup',
    goTo(() => new DailyCupScene()),
  ),
  cup(
    'levels-leagues',
    goTo(() => new PracticeHome()),
  ),
];
