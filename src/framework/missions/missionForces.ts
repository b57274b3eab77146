/** The forces that point at icons of missions and offers, by their permanent numbers. */
export const missionForces = {
  PERIODIC_PACK: 26,
  PERIODIC_SALE: 41,
  OFFER_ICON_SLOT1: 43,
  OFFER_ICON_SLOT2: 44,
} as const;
