import { bundles } from '../../boot/resources/bundles.ts';
import { json } from '../../boot/resources/links.ts';
import { mirvane } from '../../mirvane.ts';

export type BonusWorldType = 'valentines' | 'easter' | 'summer';

/** A map of its own, as a season dresses it. */
export interface BonusWorldTheme {
  /** Of its levels. */
  episode: string;
  /** Its pictures. */
  bundle: string;
  localizationPrefix: string;
  /** Of its icon. */
  sideBarJson: string;
}

/** Only the summer is drawn, and lends its pictures to the others. */
const SUMMER = 'bonus_world_summer';
const theme = (name: string, localizationPrefix: string): BonusWorldTheme => ({
  ...{ episode: `bonus_world_${name}`, bundle: SUMMER, localizationPrefix },
  sideBarJson: json('bonus_world_summer', 'bonus_world_summer_icon_json'),
});

export const BonusWorldConfig: Readonly<Record<BonusWorldType, BonusWorldTheme>> = {
  valentines: theme('valentines', 'Valentines'),
  easter: theme('easter', 'Easter'),
  summer: theme('summer', 'Summer'),
};

export const getConfigByEpisode = (episode: number | string): BonusWorldTheme | undefined =>
  Object.values(BonusWorldConfig).find((config) => config.episode === episode);

/** What lies behind the map, and behind its levels. */
export function backgroundBundleId({ bundle }: BonusWorldTheme): string {
  const name = `${bundle}_background`;
  const small = `${name}_instant`;
  return mirvane.platform.traits.files === 'package' && bundles[small] ? small : name;
}
