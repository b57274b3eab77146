/*
 * Opens the windows about orders, the collection, chests and other special units over a real
 * board. Each section first builds an island with some heroes on it, brings their orders into
 * different states, and then opens its window through windowSection. The same game object goes
 * from the island to the window. Changes are made in the shared mirvane object, so the island has
 * to be ready before a window reads from it.
 */
import type { Node } from '../engine/Node.ts';
import { ExpeditionPage } from '../expeditions/travelBook/ExpeditionPage.ts';
import { PAGES } from '../expeditions/travelBook/pages.ts';
import type { Unit } from '../map2d/Unit.ts';
import { updateAvailableUnits } from '../merge/game/availability.ts';
import type { Merge } from '../merge/game/Merge.ts';
import { UnitsLibraryWindow } from '../merge/library/UnitsLibraryWindow.ts';
import { BuyIngredientsWindow } from '../merge/orders/BuyIngredientsWindow.ts';
import { OrdersWindow } from '../merge/orders/OrdersWindow.ts';
import { TabbedOrdersWindow } from '../merge/orders/tabbed/TabbedOrdersWindow.ts';
import { BarrelAdsWindow } from '../merge/ui/BarrelAdsWindow.ts';
import { bindWindows } from '../merge/ui/bindWindows.ts';
import { ChestPrizeProbWindow } from '../merge/ui/ChestPrizeProbWindow.ts';
import { OpenChestWindow } from '../merge/ui/OpenChestWindow.ts';
import { RefillTankWindow } from '../merge/ui/RefillTankWindow.ts';
import { WatchTellyWindow } from '../merge/ui/WatchTellyWindow.ts';
import { mirvane } from '../mirvane.ts';
import type { UnitReference } from '../units/families/StageRecord.ts';
import { ListPrizeProb } from '../units/prizes/chests/chestPrizes.ts';
import { useSampleAdverts } from './adverts.ts';
import type { GallerySection } from './GallerySection.ts';
import { content, openBoard } from './island.ts';
import { windowSection } from './windows.ts';

/**
 * The second value is the stage at which the hero is put on the board. The order matters: a
 * section with fewer settlers takes them from the front.
 */
const heroes = [
  ['dwarf', 1],
  ['king', 3],
  ['bear', 6],
  ['elf', 6],
  ['warlock', 7],
  ['troll', 8],
  ['knight', 10],
  ['hunter', 10],
  ['centaur', 9],
  ['gnomes', 10],
  ['shark', 10],
] as const;
/**
 * One record serves to place the chest, to find it again on the map and to list its odds.
 */
const CHEST = { code: 'woodchest', stage: 2 };

/** An island on which these have settled, with everything that they like in stock. */
async function openIsland(stage: Node, settled: number): Promise<Merge> {
  mirvane.user.level = 20;
  // Five heroes stand in a row from x 4, and rows are two apart. Index 7 gives x 6, y 5; the last
  // one, index 10, gives x 4, y 7, which leaves the chest at y 10 clear.
  const field = heroes.slice(0, settled).map(([code, last], index) => ({
    ...{ code, stage: last },
    ...{ x: 4 + (index % 5), y: 3 + 2 * Math.floor(index / 5) },
  }));
  const game = await openBoard(stage, { ...content, field: [...field, { ...CHEST, x: 7, y: 10 }] });
  for (const code of ['wheat', 'candies', 'apple', 'strawberry']) {
    mirvane.unitsLibrary.openUnit({ code, stage: 4 });
    game.harvested.add(code, 4);
  }
  bindWindows(game);
  const makers = game.orders.listMakers();
  for (const maker of makers) maker.order();
  // Makers 3 and 4 get exactly what their recipes ask for and start to cook; the rest keep waiting
  // with their orders. Recipes are read only after order() was called on everyone. With three
  // makers or fewer the slice is empty and nothing is cooked.
  for (const maker of makers.slice(3, 5)) {
    game.harvested.addList(maker.recipe!.ingredients);
    maker.cook();
  }
  // The fifth maker goes one step further, so the list holds three different states. The optional
  // call covers islands with fewer makers.
  makers[4]?.enjoy();
  return game;
}

/** A window over that island. */
const onIsland = (
  name: string,
  open: (game: Merge) => void,
  settled: number = heroes.length,
): GallerySection => ({
  name,
  async build(stage) {
    const game = await openIsland(stage, settled);
    // The island is complete by now, and the window is made only when windowSection calls open.
    const section = windowSection(name, () => ({ open: () => open(game) }));
    await section.build(stage);
  },
});

/** A player who has seen about half of everything. */
function openCollection(game: Merge, searchUnit?: UnitReference): void {
  const { families, travelBook, unitsLibrary } = mirvane;
  // Forgets what openIsland has unlocked, so that the share below starts from nothing.
  unitsLibrary.reset();
  // Stages are opened while they are below half the length of the family: of seven units, 0 to 3,
  // as 3 is less than 3.5.
  unitsLibrary.openTogether(() => {
    for (const code of unitsLibrary.listTabCodes(travelBook.pages[0]!))
      for (let stage = 0; stage < families.get(code)!.units.length / 2; stage++)
        unitsLibrary.openUnit({ code, stage });
    // The board would tell of its own a little later.
    updateAvailableUnits(game);
  });
  const { opened, fresh } = unitsLibrary.getInfo();
  // Everything opened above would count as fresh, so the state is loaded again with the fresh
  // entries of three families only.
  unitsLibrary.load({ opened, fresh: { bear: fresh.bear, stone: fresh.stone, woodchest: fresh.woodchest } });
  new UnitsLibraryWindow(searchUnit).open();
}

/**
 * Fixed answers are enough for the window; refilling does nothing here.
 */
const tank = {
  unit: { code: 'wood', stage: 3 },
  ...{ getTimeLeft: () => 60_000, getRefillPrice: () => 7, refill() {} },
};

function putUnit(game: Merge, code: string): Unit {
  const record = { code, stage: 0 };
  // The unit needs a free slot on the board; the assertion relies on there being one.
  return game.put(record, game.map.findEmptySlot(4, 4, record)!);
}

/** Tanks are found on expeditions only. */
function openTank(): void {
  const { travelBook } = mirvane;
  const home = travelBook.getCurrentPage();
  // The page changes before the window is made, and the cleaner brings the old one back.
  travelBook.setCurrentPage(new ExpeditionPage(PAGES.find(({ id }) => id === 'dragonia')!));
  const window = new RefillTankWindow(tank);
  window.addCleaner(() => travelBook.setCurrentPage(home));
  window.open();
}

export const orderSections: GallerySection[] = [
  onIsland('orders', (game) => new OrdersWindow(game).open()),
  onIsland('orders-few', (game) => new OrdersWindow(game).open(), 2),
  onIsland('orders-none', (game) => new OrdersWindow(game).open(), 0),
  onIsland('collection', (game) => openCollection(game)),
  onIsland('collection-unknown', (game) => openCollection(game, { code: 'shark', stage: 0 })),
  onIsland('collection-wood', (game) => openCollection(game, { code: 'wood', stage: 5 })),
  onIsland('buy-ingredients', (game) => new BuyIngredientsWindow(game, { wheat: 2, candies: 12 }).open()),
  onIsland('chest', ({ map }) => {
    new OpenChestWindow(map.listAvailableUnits(CHEST)[0]!.findComponent('Chest')!).open();
  }),
  onIsland('chest-advert', ({ map }) => {
    mirvane.flags.videoAdsMainMonetization = true;
    // The sample adverts are in place before the window is made, and its cleaner takes them away
    // again.
    const bringBack = useSampleAdverts('ready');
    const window = new OpenChestWindow(map.listAvailableUnits(CHEST)[0]!.findComponent('Chest')!);
    window.addCleaner(bringBack);
    window.open();
  }),
  onIsland('orders-tabbed', (game) => new TabbedOrdersWindow(game).open()),
  onIsland('telly', (game) => {
    const bringBack = useSampleAdverts('ready');
    const window = new WatchTellyWindow(putUnit(game, 'telly').findComponent('Telly')!);
    window.addCleaner(bringBack);
    window.open();
  }),
  onIsland('barrel', (game) => {
    new BarrelAdsWindow(putUnit(game, 'barrel').findComponent('Barrel')!).open();
  }),
  onIsland('tank', openTank),
  onIsland('chest-odds', () => new ChestPrizeProbWindow(CHEST, ListPrizeProb(CHEST)).open()),
];
