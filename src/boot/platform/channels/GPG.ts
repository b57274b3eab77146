import { AndroidBase } from './AndroidBase.ts';

/** Google Play Games on a computer. */
export class GPG extends AndroidBase {
  static override readonly source = 'gpg';
  static override readonly pushes = undefined;
}
