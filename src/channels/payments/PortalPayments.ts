import type { ProductRecord } from '../../features/shop/ProductRecord.ts';
import { mirvane } from '../../mirvane.ts';
import { RestPayments } from './RestPayments.ts';

/** Portals whose products have prices in a currency of their own, and other names than in the catalogue. */
export abstract class PortalPayments extends RestPayments {
  constructor() {
    super();
    // Before any product is made of these, and again for test accounts.
    this.labelProducts();
    mirvane.social.whenInitialized('prices', () => this.labelProducts());
  }

  private labelProducts(): void {
    for (const [key, product] of Object.entries(mirvane.config.products)) {
      product.loadedId = this.nameProduct(key, product);
      const price = this.calcLoadedPrice?.(product.price ?? 0);
      if (price !== undefined) product.loadedPrice = price;
    }
  }

  /** How the portal and the game's server call it. */
  protected nameProduct(key: string, _product: ProductRecord): string {
    return key;
  }
}

/** The number at the start of a price. */
export const wholePrice = (price = '') => Number.parseInt(price.replace(' ', ''), 10);
