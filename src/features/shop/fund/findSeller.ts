import { PersonsLibrary } from '../../../framework/ui/persons/PersonsLibrary.ts';
import { listPersonBundles } from '../../../framework/ui/windows/WindowPersons.ts';

/** Stands beside the windows of the fund, in games that have a seller. */
export const findSeller = () => (PersonsLibrary.hasRole('seller') ? { role: 'seller' } : undefined);

export function listSellerBundles(): string[] {
  const seller = findSeller();
  return seller ? listPersonBundles(seller) : [];
}
