import { frame } from '../boot/resources/links.ts';
import { host } from '../engine/host.ts';
import { applyHover, onClick } from '../engine/listeners.ts';
import type { Node } from '../engine/Node.ts';
import { Sprite } from '../engine/Sprite.ts';
import { ONE_MINUTE } from '../engine/util/intervals.ts';
import { FieldComponent } from '../merge/components/FieldComponent.ts';
import { WarehouseWindow } from '../merge/farm/WarehouseWindow.ts';
import type { Merge } from '../merge/game/Merge.ts';
import { mirvane } from '../mirvane.ts';
import type { FamiliesOptions } from '../units/families/Families.ts';
import type { GallerySection } from './GallerySection.ts';
import { goAbroad, openBoard } from './island.ts';
import { loadBundles } from './loadBundles.ts';

const WIDTH = 14;
const HEIGHT = 18;

const map = Array.from({ length: HEIGHT + 2 }, (_, y) =>
  y % (HEIGHT + 1) ? `0${'1'.repeat(WIDTH)}0` : '0'.repeat(WIDTH + 2),
);

/** The tree stands on the last cells of its own field. */
const gems = Array.from({ length: 6 * 4 }, (_, index) => ({
  x: 8 + (index % 6),
  y: 8 + Math.floor(index / 6),
}));
const GEM_TREE = { x: 12, y: 8 };

/** Each of them makes something, at one of its stages. */
const WORKSHOPS = [
  ...['fmanimalfarm', 'fmsmithy', 'fmsawmill', 'fmdairy'],
  ...['fmtextilefactory', 'fmrestaurant', 'fmcafe'],
];
const listWorkshops = () =>
  WORKSHOPS.map((code, index) => ({
    ...{ code, stage: 1 + (index % 3), x: 2 + 3 * (index % 4), y: 14 + 3 * Math.floor(index / 4) },
    ...{ recipe: 0, time: host.now() - ONE_MINUTE },
  }));

/** Each building at rest, at work, and with something to give. */
const listBuildings = () => {
  const now = host.now();
  return [
    { code: 'fmbakery', stage: 0, x: 2, y: 2 },
    { code: 'fmbakery', stage: 1, x: 2, y: 5, recipe: 0, time: now - 0.8 * ONE_MINUTE },
    { code: 'fmbakery', stage: 2, x: 5, y: 2, recipe: 0, time: now - ONE_MINUTE },
    { code: 'fmfeedmill', stage: 0, x: 5, y: 5 },
    { code: 'fmfeedmill', stage: 1, x: 8, y: 2 },
    { code: 'fmfeedmill', stage: 3, x: 8, y: 5, recipe: 0, time: now - ONE_MINUTE },
    { code: 'fmmine', stage: 1, x: 11, y: 2 },
    { code: 'fmmine', stage: 3, x: 11, y: 5, recipe: 0, time: now - 5 * ONE_MINUTE },
    ...[0, 1, 2].map((x) => ({ code: 'fmbread', stage: 0, x: 2 + x, y: 12 })),
    { code: 'match3factory', stage: 0, ...GEM_TREE },
    ...listWorkshops(),
  ];
};

/** Wheat, corn and carrots: sown, half grown and ripe, and a field without anything. */
const listFields = () =>
  FieldComponent.RECIPES.flatMap(({ duration }, recipe) =>
    [{ recipe, time: host.now() - 1000 }, { recipe, time: host.now() - 0.6 * duration }, { recipe }, {}].map(
      (crop, index) => ({ x: 2 + index, y: 8 + recipe, data: { code: 'fmfield', stage: 0, ...crop } }),
    ),
  );

/** The farm's families are none of the shipped game's. */
function know(options?: FamiliesOptions): void {
  const { families, unitsLibrary } = mirvane;
  families.initialize(options);
  unitsLibrary.init();
  unitsLibrary.load(unitsLibrary.getInfo());
}

/** Harvested things fly there; a tap shows them all. */
async function addWarehouse(stage: Node, { harvested }: Merge): Promise<void> {
  await loadBundles(['warehousewindow']);
  const picture = stage.addChild(new Sprite(frame('warehousewindow', 'warehouse')), 1);
  picture.setPosition(stage.width - 100, stage.height - 90);
  mirvane.aims.registerTarget('fmresource', picture);
  applyHover(picture);
  const open = () => new WarehouseWindow(harvested).open();
  const { meta } = mirvane;
  onClick(picture, () => meta.display({ focus: 'Warehouse', action: (done) => meta.openWindow(done, open) }));
}

/** Fields to sow and reap, buildings that work with the harvest, and a tree whose gems vanish by threes. */
export const farmMachines: GallerySection = {
  name: 'farm-machines',
  async build(stage) {
    know({ debugMode: true });
    stage.addCleaner(() => know());
    await goAbroad(stage, 'farm');
    const { travelBook } = mirvane;
    const { pages } = travelBook;
    travelBook.pages = [...pages, travelBook.getCurrentPage()];
    stage.addCleaner(() => {
      travelBook.pages = pages;
    });
    const level = {
      map,
      visibleBox: { width: 1, height: 1 },
      regions: { match3: { positions: gems } },
      field: listBuildings(),
    };
    const game = await openBoard(stage, level, 'farm');
    for (const field of listFields()) game.loadUnit(field);
    game.harvested.addList({ fmwheat: 9, fmcorn: 4, fmcarrot: 4, fmwood: 30, fmiron: 10, fmcoal: 10 });
    await addWarehouse(stage, game);
  },
};
