/*
 * Checks which message restartTexts picks while the store keeps the game and once it is corrupted,
 * with a dictionary that maps each key to itself.
 */
import { expect, it } from 'vitest';
import { useServices } from '../../../../test/services.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { RecordStore } from '../../../framework/core/storage/DataLoader.ts';
import { restartTexts } from './restartTexts.ts';

it('promises that nothing is lost only while the game is saved', () => {
  const dataLoader = new RecordStore();
  useServices('ravave', { dataLoader });
  const names = ['AnErrorOccured', 'OnError', 'NotSaved'].map((name) => `RestartWindow.${name}`);
  Messages.dictionary = new Map([...names, 'other'].map((name) => [name, name]));
  const messages = () =>
    [undefined, 'RestartWindow.OnError', 'other'].map(
      (contentMessage) => restartTexts({ contentMessage }).message,
    );
  const [error, stuck, lost] = names;
  expect(messages()).toEqual([error, stuck, 'other']);
  // With no key given the text falls back to AnErrorOccured, a promise too, so NotSaved replaces
  // it; 'other' promises nothing and stays.
  dataLoader.corrupted = true;
  expect(messages()).toEqual([lost, lost, 'other']);
});
