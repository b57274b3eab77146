/*
 * Installs the Instant Games kit on the page with a dialogue in place of the script's own tell(),
 * then creates the social object that works with it.
 */
import { openTestDialog } from '../../boot/native/openTestDialog.ts';
import { InstantSocial } from '../portals/InstantSocial.ts';
import { instant } from './instant.ts';
import { playScript } from './playScript.ts';

const NAME = '(FBFakeInstant Mock)';

/** Instant Games at a developer's own address, with a kit that says that it is none. */
export class FakeInstant extends InstantSocial {
  constructor() {
    super();
    console.log('Choosing FakeInstant-facebook');
  }

  override logEvent(name: string, parameters?: Record<string, unknown>): void {
    console.log(NAME, 'logEvent', name, 1, parameters);
  }
}

export function createFakeInstant(): FakeInstant {
  const dialog = { title: NAME, text: 'Game has finished loading. Play now?', choices: { play: 'Play!' } };
  // The later tell wins over the one from playScript(), so what the kit says at its start waits
  // for "Play!".
  instant.install!({ ...playScript(), tell: (answer) => openTestDialog(dialog, answer) });
  return new FakeInstant();
}
