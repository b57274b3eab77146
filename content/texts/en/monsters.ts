/** Battles with wands. */
export const texts = {
  'Battle.info.regularPrize': 'Fight',
  'Battle.info.bonusPrize': 'Better prize',
  'Battle.notEnoughWands': 'You need %{wands} more wands. Merge some, or look for them!',
};
