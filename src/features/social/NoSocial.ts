import { Social } from './Social.ts';

/** Where there is no social network: nobody signs in, and nobody is asked to. */
export class NoSocial extends Social {
  constructor() {
    super();
    console.log('Choosing without Social');
  }
}
