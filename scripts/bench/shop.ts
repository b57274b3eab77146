/*
 * Offers two bench entries for the fruit tab of the units shop, one for opening its strip of tiles
 * and one for swiping along it. `prepareShop` sets up services, pictures and a library in the
 * shared `mirvane`, and answers a function that builds a fresh strip with each call. Opening
 * passes that function on to `openAgain`, while scrolling calls it once and moves the same strip.
 * Each entry prepares everything itself, so either can run alone when the bench is filtered by
 * name.
 */
import { useManifest } from '../../src/boot/resources/bundles.ts';
import { director } from '../../src/engine/Director.ts';
import { EventEmitter } from '../../src/engine/EventEmitter.ts';
import { Scene } from '../../src/engine/Scene.ts';
import { TravelBook } from '../../src/expeditions/travelBook/TravelBook.ts';
import { ShopStrip } from '../../src/features/shop/ShopStrip.ts';
import { TABS } from '../../src/features/shop/shopTabs.ts';
import { UnitsShop } from '../../src/features/shop/units/UnitsShop.ts';
import { UnitsShopCart } from '../../src/features/shop/units/UnitsShopCart.ts';
import { UnitsShopTile } from '../../src/features/shop/units/UnitsShopTile.ts';
import { UnitsShopTileModel } from '../../src/features/shop/units/UnitsShopTileModel.ts';
import { WideMode } from '../../src/framework/ui/WideMode.ts';
import { UnitsLibrary } from '../../src/merge/library/UnitsLibrary.ts';
import { type Mirvane, mirvane } from '../../src/mirvane.ts';
import type { BenchEntry } from './entries.ts';
import { prepareServices } from './island.ts';
import { loadFont } from './labels.ts';
import { openAgain } from './openAgain.ts';
import { listUnitPictures, makeBundles } from './pictures.ts';
import { swipe } from './swipe.ts';

const TILES = 14;
/**
 * Reaches from y 290 down to 1090. Both entries fit their strip into it, so they measure the same
 * layout.
 */
const AREA = { x: 0, y: 290, width: 2135, height: 800 };
const PICTURES: Record<string, readonly string[]> = {
  merge: ['stand_ground'],
  tile_shop: ['shop_tile_bg_png', 'shop_title', 'cart_bottom_png', 'cart_top_png'],
  buttons: ['button_png', 'button_on_png', 'button_disabled_png', 'blue_button_png', 'help_button_png'],
};

/** For a player who knows all six fruits. */
async function prepareShop(): Promise<() => ShopStrip> {
  await loadFont();
  prepareServices();
  useManifest(makeBundles('shop', { ...PICTURES, ...listUnitPictures() }), { resolutions: {} } as never);
  const nothing = () => undefined;
  // These answers keep other features out of the tiles: no missions, no ads, a player who never
  // paid. The cast hides missing members, so a service newly needed by the shop fails only at run
  // time.
  Object.assign(mirvane, {
    localPushes: { sendPush() {} },
    audio: { playSound: nothing },
    eventBus: new EventEmitter(),
    missionManager: { findByType: nothing, findLocalPass: nothing },
    paymentsHistory: { getStatus: () => 'nonpayer' },
    progress: { isMissionRunning: () => false },
    rewardedAdsManager: { isAvailable: () => false, isEnabled: () => false },
    toolbar: { resetByType: nothing },
    travelBook: new TravelBook(),
    user: {},
    wideMode: new WideMode(),
  } as unknown as Partial<Mirvane>);
  const library = UnitsLibrary.create();
  mirvane.unitsLibrary = library;
  // Gives each fruit `{ 0: true }`, so only its entry 0 counts as opened, and `fresh` stays empty.
  const fruits = library.listCodesByType('fruit').map((code) => [code, { 0: true }]);
  library.load({ opened: Object.fromEntries(fruits), fresh: {} });
  mirvane.unitsShop = new UnitsShop().load();
  const shop = mirvane.unitsShop.getTab(TABS.UNITS_FRUIT).init();
  const cart = UnitsShopCart.create();
  // Models and tiles are new with each call, while the shop tab and the cart are made once and
  // shared by all strips.
  return () => {
    const models = shop.generateProducts().map((product) => new UnitsShopTileModel(product, shop));
    // The entries carry the number of tiles in their names. Should the shop offer 13 or 15
    // products, the bench stops here instead of timing a different strip under the old name and
    // budget.
    if (models.length !== TILES) throw new Error(`The shop has ${models.length} tiles`);
    return ShopStrip.create(models.map((model) => UnitsShopTile.create(model, nothing, cart)));
  };
}

export const shopEntries: BenchEntry[] = [
  {
    name: `opening a shop of ${TILES} tiles`,
    budget: { milliseconds: 60 },
    async prepare() {
      const makeStrip = await prepareShop();
      return openAgain((scene) => scene.addChild(makeStrip()).fit(AREA));
    },
  },
  {
    name: `scrolling a shop of ${TILES} tiles`,
    budget: { milliseconds: 1 },
    async prepare() {
      const makeStrip = await prepareShop();
      const scene = new Scene();
      const strip = scene.addChild(makeStrip());
      director.runSceneNow(scene);
      strip.fit(AREA);
      const { scroll } = strip;
      return swipe(scroll, 'x');
    },
  },
];
