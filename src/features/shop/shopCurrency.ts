const CURRENCIES = ['USD', 'EUR', 'GBP', 'RUB'];

/** What prices are in that no store has given. */
export const shopCurrency = {
  code: 'USD',

  /** Some networks know what the player pays with. */
  adopt(code: string): void {
    if (CURRENCIES.includes(code)) shopCurrency.code = code;
  },
};
