/*
 * Shows four table rows for leagues and cups, filled with invented players. The rows are first
 * fitted to the width of the stage, then stacked in a column, and the column is fitted to the
 * height and centred.
 */
import type { Node } from '../engine/Node.ts';
import { DailyCupLeadersRow } from '../features/hud/tables/DailyCupLeadersRow.ts';
import { DailyCupRow } from '../features/hud/tables/DailyCupRow.ts';
import { LeadersRow } from '../features/hud/tables/LeadersRow.ts';
import { fitToBox } from '../framework/ui/kit/arrange.ts';
import { VERTICAL } from '../framework/ui/kit/constants.ts';
import { Layout } from '../framework/ui/Layout.ts';
import type { GallerySection } from './GallerySection.ts';

/**
 * The amount falls with the place: place 1 has 5400 and place 4 has 1350. Fields in own come last
 * and win, which is how the name turns into You.
 */
const somebody = (place: number, own: object = {}) => ({
  id: place,
  text: 'Balthazar',
  amount: 5400 / place,
  place,
  ...own,
});
const you = { text: 'You', player: true as const };

/** Rows of leagues and cups, which have no windows yet. */
export const section: GallerySection = {
  name: 'table-rows',
  build(stage) {
    const rewards = [{ gold: 50 }, { gold: 30 }, { gold: 10 }];
    // The row gets a cup that can do nothing but list its rewards.
    const cup = { listRewards: () => rewards };
    const rows: Node[] = [
      LeadersRow.create(somebody(1)),
      LeadersRow.create(somebody(4, { ...you, notInTop: true })),
      DailyCupRow.create(somebody(2), {}, cup),
      DailyCupLeadersRow.create({ ...somebody(3), firstPlace: 4, secondPlace: 12, thirdPlace: 7 }),
    ];
    // Comes before the layout, which then stacks the rows at their final size.
    for (const row of rows) fitToBox(row, { width: stage.width - 40 });
    const column = Layout.create(rows, { direction: VERTICAL, margin: 10, x: 0 });
    fitToBox(column, { height: stage.height - 40 });
    stage.addChild(column).setPosition(stage.width / 2, stage.height / 2);
  },
};
