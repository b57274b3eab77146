/*
 * Checks that shortening a manifest loses nothing: what is read back from the brief form must
 * match what expanding the manifest gives. One sample mixes paths that follow the naming rules
 * with some that do not, and a second one must be refused.
 */
import { expect, it } from 'vitest';
import { readBundles } from '../src/boot/resources/briefBundles.ts';
import { expandManifest } from '../src/boot/resources/bundles.ts';
import type { PackedManifest } from '../src/boot/resources/formats.ts';
import { shortenBundles } from './shortenBundles.ts';

const manifest = (): PackedManifest => ({
  game: {
    urls: {
      png: '@%n-0123456789.webp',
      json: '@%n-abcdef0123.json',
      tap: '~sounds/tap-0123456789.mp3',
      png_2: '@game_2-0123456789.webp',
      letters: { type: 'font', srcs: ['~fonts/round-0123456789.ttf'] },
    },
    jsons: {
      atlas: '@%n-0123456789.atlas',
      plist: '@%n-0123456789.plist',
      coin_json: '@coin-0123456789.json',
      plan: { inline: true, data: '[1]', url: '~%n/plan.json' },
    },
    frames: {
      ok_png: '#%n-tiles_sand-ok.png',
      game_sand: '#%n-game-game_sand.png',
      other: '#%n-strange.png',
    },
    mapSize: { width: 3, height: 4 },
  },
  language_en: { urls: { json: '@%n-0123456789.json' } },
  lost: { urls: {}, virtual: true, injectTo: [] },
  person: { urls: { png: '@%n-0123456789.webp' }, jsons: { atlas: '@%n-0123456789.atlas' } },
  tiles_sand: { urls: {}, virtual: true, injectTo: ['game'], frameIds: ['ok_png'], soundIds: ['tap'] },
});

it('leaves nothing out that does not follow from the rest', () => {
  const brief = shortenBundles(manifest());
  // ok_png comes with tiles_sand and needs no word, other breaks the rule and lands among the odd
  // entries, so only game_sand is left, with the bundle's name written as %.
  expect(brief.game?.frames).toBe('%_sand');
  const { tiles_sand: sand, lost, ...real } = readBundles(brief);
  // A loose match, since the brief form drops lists such as frameIds from virtual bundles.
  expect(expandManifest(manifest())).toMatchObject({ ...real, lost, tiles_sand: sand });
  expect(real.game).toEqual(expandManifest(manifest()).game);
  const unclear = { cup: { urls: {}, frames: { $: '#%n-cup-$.png' } } };
  expect(() => shortenBundles(unclear)).toThrow('cannot be shortened');
});
