/*
 * Checks what a host page's settings lead to outside the game itself. One test gives findFiles a
 * page with different ccConfig fields and expects the address of the first files. The other has
 * productPages write the Facebook pages from made-up settings and texts, then looks at their
 * paths, their escaping and their prices.
 */
import { expect, it } from 'vitest';
import { completeSettings } from '../src/boot/config/operator.ts';
import { productPages } from './channelFiles.ts';
import { findFiles } from './pageParts.ts';

const STATIC = 'https://files.test/publish/html5/';

// Here a plain 'ravave' expects files beside the page, while a source worked out by an expression
// expects the static address. The page's own staticUrl wins over the operator's.
it.each([
  ["source: 'kongregate'", STATIC],
  ["source: /source=/.test(location.search) ? 'ravave' : ''", STATIC],
  ["source: 'kongregate', staticUrl: 'https://own.test/'", 'https://own.test/'],
  ["source: 'ravave'", './'],
  ["source: 'android', androidStaging: '1'", STATIC],
])('a page with %s asks for the first files where its game does', (fields, address) => {
  // The first script holds no settings and the second goes on after them, so the reader has to
  // pick out the assignment.
  const html = `<script>other()</script><script>ccConfig = { ${fields} };\nother();</script>`;
  expect(findFiles(html, completeSettings({ staticUrl: STATIC }))).toBe(address);
});

it('Facebook finds what the page sells, at its price, and no text of it is taken for a tag', () => {
  // A product set to false is withdrawn; a record changes the fields it names, here the price,
  // which must come out as 1.50.
  const products = { gold500: { price: 1.5 }, gold1800: false } as const;
  const page = { projectName: 'zelvora', source: 'facebook', deployment: 'https://game.test', products };
  const texts = { 'Shop.Gold500.Title': '<b>"Rubies"' };
  const pages = productPages(page, (language) => (language === 'de' ? texts : {}));
  const gold = pages['res/fbproducts/de/production/500gold.html'];
  expect(gold).toContain('property="og:title" content="&#60;b&#62;&#34;Rubies&#34;"');
  expect(gold).toContain('property="product:price:amount" content="1.50"');
  expect(gold).toContain('content="https://game.test/res/fbproducts/gold2_200.png?v=2"');
  const names = Object.keys(pages).filter((name) => name.includes('/en/'));
  expect(names).toContain('res/fbproducts/en/production/subsweek.html');
  // Withdrawn, and for trying elsewhere.
  expect(names.filter((name) => /1800gold|test/.test(name))).toEqual([]);
});
