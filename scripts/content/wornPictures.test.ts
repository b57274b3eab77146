/*
 * Follows two pictures of one family through wornPictures and then assemble, which must accept the
 * result without problems. The real families supply the link between wearer and owner, so the test
 * depends on their data.
 */
import { expect, it } from 'vitest';
import { Families } from '../../src/units/families/Families.ts';
import type { Asset } from './Asset.ts';
import { assemble } from './assemble.ts';
import { wornPictures } from './wornPictures.ts';

it('shows a family in the pictures of another one, out of the same bundle', () => {
  const families = new Families();
  families.initialize({ debugMode: true });
  const drawing = { width: 1, height: 1, svg: '' };
  const assets = ['unit_sealisa1', 'unit_sealisa2'].map(
    (id): Asset => ({ bundle: 'unit_sealisa', id, from: 'lisa.ts', kind: 'frame', drawing }),
  );
  const { worn, bundles } = wornPictures(assets, families);
  const { held, virtual, problems } = assemble({ unit_sealisa: {}, ...bundles }, [...assets, ...worn]);
  expect(problems).toEqual([]);
  // Ids change only in the bundle's name: unit_sealisa2 becomes unit_sea2lisa2.
  expect(virtual.get('unit_sea2lisa')).toMatchObject({
    injectTo: ['unit_sealisa'],
    frameIds: ['unit_sea2lisa1', 'unit_sea2lisa2'],
  });
  // The renamed picture must lie with the bundle it is injected into.
  expect(held.get('unit_sealisa')!.map(({ id }) => id)).toContain('unit_sea2lisa2');
});
