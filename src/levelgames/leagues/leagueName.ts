/*
 * Names leagues by number, from League0 on; an empty list in the config still counts as one
 * league.
 */
import { composed } from '../../boot/resources/names.ts';
import { mirvane } from '../../mirvane.ts';

export const countLeagues = () => mirvane.config.leagues.length || 1;

export const leagueName = composed(
  () => Array.from({ length: countLeagues() }, (_, league) => league),
  (league) => `League${league}`,
);
