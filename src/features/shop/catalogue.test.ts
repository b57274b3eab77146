/*
 * Checks the catalogue first as plain data, through createProducts and getProductId, and then as
 * the running game sees it, through PaymentsManager.init and Product.Create. The tests of the
 * second kind share the global mirvane, so each calls useServices first and init before it reads
 * any product.
 */
import { expect, it } from 'vitest';
import { useServices } from '../../../test/services.ts';
import { Settings } from '../../framework/core/Settings.ts';
import { mirvane } from '../../mirvane.ts';
import { PaymentsManager } from '../monetisation/payments/PaymentsManager.ts';
import { createProducts, type GameKind, getProductId } from './catalogue.ts';
import { Product } from './Product.ts';
import { createVirtualProducts } from './virtualProducts.ts';

/**
 * The rows of the table below replace single fields of this; an empty row means this very game.
 */
const game: GameKind = { name: 'zelvora', type: 'merge', lives: true, source: 'web' };

it('names products as each store does', () => {
  const products = createProducts(game);
  // A missing id would show as nothing between two commas.
  const names = (key: string, sources: string[]) =>
    sources.map((source) => getProductId(products, key, source)).join();
  expect(names('gold1800', ['android', 'yandex', 'facebook', 'mbga', 'vk'])).toBe(
    '1800gold,gold1800,1800gold,22,gold1800',
  );
  expect(names('starterPack0', ['yandex', 'ios'])).toBe('StarterPack0,starterpack0');
  // Each object inherits toString, so a plain lookup would find a function here.
  expect(getProductId(products, 'toString', 'ios')).toBeUndefined();
});

it.each<[Partial<GameKind>, key: string, record: object | undefined]>([
  [{ type: 'match3', name: 'brastow' }, 'epicPack', { price: 129.99 }],
  [{ type: 'match3', name: 'brastow', source: 'ios' }, 'epicPack', { price: 99.99 }],
  [
    { type: 'match3', name: 'kepsile' },
    'jamPack',
    { reward: { gold: 1800, boosters: { 13: 3, 14: 3, 15: 3 } } },
  ],
  [{ type: 'match3', name: 'ulmarin' }, 'jamPack', undefined],
  [{ type: 'solitaire', name: 'hollisk' }, 'addMoves1', { price: 1.49, moves: 5 }],
  [{ source: 'android' }, 'subsWeek', { price: 4.99, trial: '3 days' }],
  [{}, 'starterPack', { reward: { gold: 100, energy: 350 }, available: { level: 8.2 } }],
  [{}, 'unlimitedLives', undefined],
])('sells in %j %s', (kind, key, record) => {
  // Only the fields named in the row are compared. The same epicPack costs 129.99 on the web and
  // 99.99 on ios, where the limit applies.
  const product = createProducts({ ...game, ...kind })[key];
  if (record) expect(product).toMatchObject(record);
  else expect(product).toBeUndefined();
});

it('lets the page change and withdraw products', () => {
  useServices();
  // A record is merged into the product of that key, so gold500 keeps its reward; false removes
  // one; an unknown key is added as it stands.
  const changes = { gold500: { price: 1.99 }, gold1800: false, own: { price: 5 } };
  Object.assign(mirvane.config, { products: changes });
  PaymentsManager.init();
  const { products } = mirvane.config;
  expect(products.gold500).toMatchObject({ price: 1.99, reward: { gold: 200 } });
  expect([products.gold1800, products.own]).toEqual([undefined, { price: 5 }]);
  useServices('mbga');
  PaymentsManager.init();
  // The coins are no part of createProducts; they come with this channel.
  expect(mirvane.config.products.coins100?.reward).toEqual({ coins: 100 });
});

it('makes products that their sellers may change', () => {
  useServices('ravave', { settings: new Settings() });
  PaymentsManager.init();
  mirvane.virtualProducts = createVirtualProducts();
  const pack = Product.Create('gold500')!;
  expect([pack.getCurrentPrice(), pack.videoProduct]).toEqual(['$2.99', false]);
  mirvane.settings.language = 'de';
  // German puts a no-break space before the currency sign.
  expect(pack.getCurrentPrice()).toBe('2,99\u00a0$');
  // A change to one pack must not reach the table: the next one created still has 200 gold.
  pack.reward = { gold: 1 };
  // Create finds a product by its loaded id as well as by its key.
  mirvane.config.products.gold500!.loadedId = 'store.gold';
  expect(Product.Create('store.gold')).toMatchObject({ itemId: 'gold500', reward: { gold: 200 } });
  expect(Product.Create('caravan1')).toMatchObject({ price: 699, reward: { energy: 130 } });
  expect(Product.Create('nothing')).toBeUndefined();
  expect(Product.ReplaceIconCodes('199** **')).toBe('199 OK **');
});

it('sells a part of each pack for adverts where nobody can pay', () => {
  useServices('ravave', { settings: new Settings() });
  PaymentsManager.init();
  mirvane.flags.videoAdsMainMonetization = true;
  // Each expected amount is a quarter of the full one, rounded up to tens: 900 / 4 = 225 becomes
  // 230.
  const packs = ['gold500', 'gold1800', 'gold3800', 'gold6000', 'gold25000'].map((key) => {
    const { reward, videoPrice } = Product.Create(key)!;
    return [(reward as { gold: number }).gold, videoPrice];
  });
  expect(packs).toEqual([
    [50, 10],
    [230, 30],
    [530, 50],
    [880, 80],
    [3500, 250],
  ]);
  // This one has no reward in the table, only a restoreReward.
  expect(Product.Create('expeditionPack')!.videoProduct).toBe(false);
});
