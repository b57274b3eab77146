/*
 * Runs assemble on small hand-made bundles. The first test follows assets of a virtual bundle into
 * the real ones that carry it and into its manifest entry; the second collects the messages for
 * declarations that cannot work.
 */
import { expect, it } from 'vitest';
import type { Asset } from './Asset.ts';
import { assemble } from './assemble.ts';

const picture = (bundle: string, id: string): Asset => ({
  bundle,
  id,
  from: `${bundle}.ts`,
  kind: 'frame',
  drawing: { width: 1, height: 1, svg: '' },
});

/**
 * Two real bundles and a virtual one that both of them carry.
 */
const bundles = { main: {}, windows: {}, buttons: { injectTo: ['main', 'windows'] } };

it('copies the content of a virtual bundle into each bundle that carries it', () => {
  const words: Asset = { bundle: 'buttons', id: 'words_json', from: 'buttons.ts', kind: 'json', data: {} };
  const { held, virtual, problems } = assemble(bundles, [
    picture('main', 'icon_png'),
    picture('buttons', 'button_png'),
    words,
  ]);
  const ids = (name: string) => held.get(name)!.map(({ id }) => id);
  // The order is that of the ids, not that in which the assets were given.
  expect(ids('main')).toEqual(['button_png', 'icon_png', 'words_json']);
  expect(ids('windows')).toEqual(['button_png', 'words_json']);
  // Kinds of which the bundle has nothing, here sounds and unpacked files, get no list at all.
  expect(virtual.get('buttons')).toEqual({
    urls: {},
    virtual: true,
    injectTo: ['main', 'windows'],
    frameIds: ['button_png'],
    jsonIds: ['words_json'],
  });
  expect(problems).toEqual([]);
});

it('names what cannot be built, with its place', () => {
  const { problems } = assemble({ ...bundles, tabs: { injectTo: ['buttons'] } }, [
    picture('main', 'icon_png'),
    picture('buttons', 'icon_png'),
    picture('butons', 'button_png'),
  ]);
  // Carriers are checked before assets, hence the order. The second icon_png clashes in "main" but
  // not in "windows", so it is reported once.
  expect(problems).toEqual([
    '"tabs" is carried by "buttons", which is no real bundle',
    'buttons.ts: "icon_png" of "buttons" is already in "main", from "main" in main.ts',
    'butons.ts: the bundle "butons" of "button_png" is not in content/bundles.ts',
  ]);
});
