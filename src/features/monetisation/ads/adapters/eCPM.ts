import { EXCHANGE_RATES } from '../../../../boot/exchangeRates.ts';

const { EUR, RUB } = EXCHANGE_RATES;

/** What a thousand views bring, in the currency of the price tables. */
export const eCPM = {
  Instant: 3.3,
  WEB_OK: 50 / RUB,
  MOBILE_OK: 58 / RUB,
  GDCom: 0.85 / EUR,
  Plinga: 0.85 / EUR,
  VK: 60 / RUB,
  VK_APP: 90 / RUB,
  Yandex: 47 / RUB,
  GoogleWeb: 3.3,
};
