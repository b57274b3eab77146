/*
 * Shows the smithy's upgrade window, the warehouse and a panel of jobs, with a farm set up anew
 * whenever one of them is built. openSmithy places one smithy and brings the store to the amounts
 * in STORE. The two windows go through overSmithy, which passes the game on to windowSection,
 * while the jobs panel is put straight onto the stage. The smithy is found again on the map by the
 * code and stage in SMITHY, so both uses have to agree.
 */
import type { Node } from '../engine/Node.ts';
import { ResourceIcon } from '../merge/farm/ResourceIcon.ts';
import { ResourceView } from '../merge/farm/ResourceView.ts';
import { UpgradeBuildingWindow } from '../merge/farm/UpgradeBuildingWindow.ts';
import { WarehouseWindow } from '../merge/farm/WarehouseWindow.ts';
import type { Merge } from '../merge/game/Merge.ts';
import { makeLand, openFarm } from './farm.ts';
import type { GallerySection } from './GallerySection.ts';
import { windowSection } from './windows.ts';

const SMITHY = { code: 'fmsmithy', stage: 2 };
const STORE = {
  ...{ fmwheat: 24, fmmilk: 6, fmiron: 12, fmtimber: 4, fmtable: 1, fmcoal: 1 },
  ...{ fmeggs: 8, fmwool: 5, fmhammer: 2, fmcheese: 3, fmhat: 1, fmicecream: 4 },
};

/** A smithy, and in store some of what it takes. */
async function openSmithy(stage: Node): Promise<Merge> {
  const game = await openFarm(stage, () => ({ map: makeLand(13, 13), field: [{ ...SMITHY, x: 7, y: 7 }] }));
  const { harvested } = game;
  // Adds the difference and not the amount, so that goods already in store count: with 10 fmwheat
  // there, 14 are added to make 24.
  for (const [code, amount] of Object.entries(STORE)) harvested.add(code, amount - harvested.get(code));
  return game;
}

const overSmithy = (name: string, open: (game: Merge) => void): GallerySection => ({
  name,
  async build(stage) {
    const game = await openSmithy(stage);
    await windowSection(name, () => ({ open: () => open(game) })).build(stage);
  },
});

/** Jobs to do, and one for later; the last that can be done tells what it takes. */
async function showJobs(stage: Node): Promise<void> {
  const { map } = await openSmithy(stage);
  const [smithy] = map.listAvailableUnits(SMITHY);
  const actions = smithy!.findComponent('Factory')!.getInfo().actions!;
  const panel = ResourceView.create(actions, smithy!);
  stage.addChild(panel).setPosition(stage.width / 2, stage.height / 2 + 130);
  const asked = actions.filter(({ resources }) => resources).at(-1);
  // The details are opened from an icon, so the panel is searched for the one that holds the very
  // same action object.
  panel.performRecursive((node) => {
    if (node instanceof ResourceIcon && node.action === asked) panel.showDetails(node);
  });
}

export const farmWindowSections: GallerySection[] = [
  overSmithy('upgrade-building', ({ map }) =>
    new UpgradeBuildingWindow(map.listAvailableUnits(SMITHY)[0]!).open(),
  ),
  overSmithy('warehouse', ({ harvested }) => new WarehouseWindow(harvested).open()),
  { name: 'jobs', build: showJobs },
];
