import { frame } from '../boot/resources/links.ts';
import { host } from '../engine/host.ts';
import { applyHover, onClick } from '../engine/listeners.ts';
import type { Node } from '../engine/Node.ts';
import { Sprite } from '../engine/Sprite.ts';
import { ONE_MINUTE } from '../engine/util/intervals.ts';
import type { LevelContent } from '../levels/levelContent.ts';
import { FieldComponent } from '../merge/components/FieldComponent.ts';
import { WarehouseWindow } from '../merge/farm/WarehouseWindow.ts';
import type { Merge } from '../merge/game/Merge.ts';
import { mirvane } from '../mirvane.ts';
import type { FamiliesOptions } from '../units/families/Families.ts';
import type { UnitReference } from '../units/families/StageRecord.ts';
import type { GallerySection } from './GallerySection.ts';
import { goAbroad, openBoard } from './island.ts';
import { loadBundles } from './loadBundles.ts';

export const makeLand = (width: number, height: number) =>
  Array.from({ length: height + 2 }, (_, y) =>
    y % (height + 1) ? `0${'1'.repeat(width)}0` : '0'.repeat(width + 2),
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
  onClick(picture, () =>
    meta.displayIfFree({ focus: 'Warehouse', action: (done) => meta.openWindow(done, open) }),
  );
}

/** A board of the farm on which these stand. */
export async function openFarm(stage: Node, describe: () => LevelContent): Promise<Merge> {
  know({ debugMode: true });
  await goAbroad(stage, 'farm');
  const { travelBook } = mirvane;
  const { pages } = travelBook;
  travelBook.pages = [...pages, travelBook.getCurrentPage()];
  stage.addCleaner(() => {
    travelBook.pages = pages;
  });
  const game = await openBoard(stage, { ...describe(), visibleBox: { width: 1, height: 1 } }, 'farm');
  // Units ask for their families until the game has ended.
  stage.addCleaner(() => know());
  return game;
}

/** Fields to sow and reap, buildings that work with the harvest, and a tree whose gems vanish by threes. */
const machines: GallerySection = {
  name: 'farm-machines',
  async build(stage) {
    const regions = { match3: { positions: gems } };
    const game = await openFarm(stage, () => ({ map: makeLand(14, 18), regions, field: listBuildings() }));
    for (const field of listFields()) game.loadUnit(field);
    game.harvested.addList({ fmwheat: 9, fmcorn: 4, fmcarrot: 4, fmwood: 30, fmiron: 10, fmcoal: 10 });
    await addWarehouse(stage, game);
  },
};

/** The stages of families in rows, with so many cells from one family to the next and between stages. */
const inRows = (codes: readonly string[], perRow: number, right: number, step = 1) =>
  codes.flatMap((code, index) =>
    mirvane.families.get(code)!.units.map((_, stage) => ({
      ...{ code, stage },
      ...{ x: 2 + (index % perRow) * right + step * stage, y: 2 + Math.floor(index / perRow) * 2 },
    })),
  );

/** What grows and is made here: by the piece, by the basket and by the cart. */
const goods = (part: 1 | 2): GallerySection => ({
  name: `farm-goods-${part}`,
  async build(stage) {
    await openFarm(stage, () => {
      const { families } = mirvane;
      const codes = families.codes.filter((code) => families.get(code)!.type === 'fmresource');
      const half = codes.length / 2;
      return { map: makeLand(12, 13), field: inRows(codes.slice((part - 1) * half, part * half), 3, 4) };
    });
  },
});

/** What stands on each plot before anybody builds there. */
const sites: GallerySection = {
  name: 'farm-sites',
  async build(stage) {
    await openFarm(stage, () => {
      const { families } = mirvane;
      const codes = families.codes.filter((code) => families.get(code)!.type === 'fmbuilding');
      const place = (index: number) => ({ x: 3 + 3 * (index % 4), y: 4 + 3 * Math.floor(index / 4) });
      return {
        map: makeLand(13, 13),
        field: codes.map((code, index) => ({ code, stage: 0, ...place(index) })),
      };
    });
  },
};

const HEROES = ['fmking', 'fmbear', 'fmelf', 'fmwarlock', 'fmtroll', 'fmknight'];
const isHero = ({ code, stage }: UnitReference) => mirvane.families.get(code)!.units.length === stage + 1;

/** What heroes are made of. It turns into coins where they live already. */
const heroItems: GallerySection = {
  name: 'farm-hero-items',
  async build(stage) {
    await openFarm(stage, () => ({
      map: makeLand(13, 13),
      field: inRows(HEROES, 1, 0, 2).filter((unit) => !isHero(unit)),
    }));
  },
};

/** Who lives here, where wood, iron and coal come from, and what is given and sold. */
const people: GallerySection = {
  name: 'farm-people',
  async build(stage) {
    await openFarm(stage, () => {
      const heroes = inRows(HEROES, 1, 0).filter(isHero);
      const others = ['fmwoodsource', 'fmironsource', 'fmcoalsource', 'fmshopchest', 'fmfreechest', 'fmshop'];
      return {
        map: makeLand(12, 14),
        field: [
          ...heroes.map((unit) => ({ ...unit, x: 3 })),
          ...inRows(others, 1, 0, 2).map((unit) => ({ ...unit, x: unit.x + 4 })),
        ],
      };
    });
  },
};

export const farmSections = [machines, sites, goods(1), goods(2), heroItems, people];
