import { PersonsLibrary } from '../../framework/ui/persons/PersonsLibrary.ts';
import { mirvane } from '../../mirvane.ts';

/** Who offers what is for sale on the board: in games without a seller, the worker. */
export const chooseSeller = (): { role: string; emotion?: string } =>
  PersonsLibrary.hasRole('seller')
    ? { role: 'seller', emotion: mirvane.skins.getSlot('special_offer') ?? 'special_offer' }
    : { role: 'worker' };
