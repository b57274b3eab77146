/** Units of each currency for a euro, as the price tables count. */
export const EXCHANGE_RATES = {
  EUR: 1,
  RUB: 60,
  GBP: 0.85,
  DEM: 1.7,
  JPY: 136,
  INR: 80,
  FRF: 6.5,
  CAD: 1.3,
  AUD: 1.45,
  BEF: 40.6,
} as const;

/** Stands for the rouble where prices are shown in roubles or in a Russian portal's own money. */
export const RUB_DISCOUNTED_RATE = 20;
