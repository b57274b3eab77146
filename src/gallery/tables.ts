import type { Node } from '../engine/Node.ts';
import { ClansInfoRow } from '../features/hud/tables/ClansInfoRow.ts';
import { type ClanDoor, ClansJoinRow } from '../features/hud/tables/ClansJoinRow.ts';
import { ClansRow } from '../features/hud/tables/ClansRow.ts';
import { ClansTopRow } from '../features/hud/tables/ClansTopRow.ts';
import { DailyCupLeadersRow } from '../features/hud/tables/DailyCupLeadersRow.ts';
import { DailyCupRow } from '../features/hud/tables/DailyCupRow.ts';
import { LeadersRow } from '../features/hud/tables/LeadersRow.ts';
import { fitToBox } from '../framework/ui/kit/arrange.ts';
import { VERTICAL } from '../framework/ui/kit/constants.ts';
import { Layout } from '../framework/ui/Layout.ts';
import type { GallerySection } from './GallerySection.ts';
import { loadBundles } from './loadBundles.ts';

const somebody = (place: number, own: object = {}) => ({
  id: place,
  text: 'Balthazar',
  amount: 5400 / place,
  place,
  ...own,
});
const you = { text: 'You', player: true as const };

const clan = (membersCount: number, requiredLevel: number): ClanDoor => ({
  membersCount,
  requiredLevel,
  rating: 1280,
  isFull: () => membersCount >= 50,
  isAppropriate: () => membersCount < 50 && requiredLevel < 10,
});

/** Rows of leagues, cups and clans, which have no windows yet. */
export const section: GallerySection = {
  name: 'table-rows',
  async build(stage) {
    await loadBundles(['clan_table']);
    const rewards = [{ gold: 50 }, { gold: 30 }, { gold: 10 }];
    const cup = { listRewards: () => rewards };
    const prizes = [800, 400, 270].map((coins) => ({ coins }));
    const join = () => {};
    const rows: Node[] = [
      LeadersRow.create(somebody(1)),
      LeadersRow.create(somebody(4, { ...you, notInTop: true })),
      DailyCupRow.create(somebody(2), {}, cup),
      DailyCupLeadersRow.create({ ...somebody(3), firstPlace: 4, secondPlace: 12, thirdPlace: 7 }),
      ClansRow.create(somebody(1, { emblem: 1, text: 'Lighthouse' }), { badges: true, prizes }),
      ClansRow.create(somebody(5, { emblem: 2, ...you }), { prizes }),
      ClansInfoRow.create({ ...somebody(1, { leader: true }), level: 24 }),
      ClansJoinRow.create(somebody(1, { emblem: 3 }), clan(31, 4), { join }),
      ClansJoinRow.create(somebody(2, { emblem: 1 }), clan(50, 4), { join }),
      ClansJoinRow.create(somebody(3, { emblem: 2 }), clan(12, 30), { join }),
      ClansTopRow.create(somebody(2, { emblem: 3 }), clan(48, 4)),
    ];
    for (const row of rows) fitToBox(row, { width: stage.width - 40 });
    const column = Layout.create(rows, { direction: VERTICAL, margin: 10, x: 0 });
    fitToBox(column, { height: stage.height - 40 });
    stage.addChild(column).setPosition(stage.width / 2, stage.height / 2);
  },
};
