/** How prices are written that no store has given. */
const SIGNS: Readonly<Record<string, string>> = { USD: '$', EUR: '€', GBP: '£', RUB: '₽' };

export const shopCurrency = {
  code: 'USD',
  sign: '$',

  /** Some networks know what the player pays with. */
  adopt(code: string): void {
    if (!Object.hasOwn(SIGNS, code)) return;
    shopCurrency.code = code;
    shopCurrency.sign = SIGNS[code]!;
  },
};
