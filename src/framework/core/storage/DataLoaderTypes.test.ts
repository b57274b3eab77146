/*
 * Loads the services and the channel modules while the record keys are still undefined, so that a
 * module reading one at its top level throws and fails the test.
 */
import { readdirSync } from 'node:fs';
import { expect, it } from 'vitest';
import { src } from '../../../../test/startFiles.ts';
import { DataLoaderTypes } from './DataLoaderTypes.ts';

it('no script of the start asks for a key while it loads, on whatever channel', async () => {
  expect(() => DataLoaderTypes.QUESTS).toThrow('QUESTS');
  await import('../../../services.ts');
  const channels = readdirSync(`${src}/channels`).filter((name) => /^\w+\.ts$/.test(name));
  await Promise.all(channels.map((name) => import(`${src}/channels/${name}`)));
  expect(channels).toContain('withServer.ts');
});
