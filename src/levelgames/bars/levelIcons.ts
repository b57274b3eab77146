/*
 * Builds the list of side icons for games with levels. A feature's entry holds its key and looks
 * the feature up in mirvane.levelFeatures whenever it is read, pressed or updated, so the feature
 * need not exist when the list is made. The pack and invite icons come from the shared ones and
 * take their places in the order of the array.
 */
import { json } from '../../boot/resources/links.ts';
import { textKey } from '../../boot/resources/names.ts';
import type { ForceConfig } from '../../features/hud/forces/forcesTable.ts';
import type { StandingIconEntry } from '../../features/hud/sideBar/StandingIcon.ts';
import { inviteIcon, packIcon } from '../../features/hud/sideBar/sharedIcons.ts';
import type { Availability } from '../../framework/core/Availables.ts';
import { mirvane } from '../../mirvane.ts';

/** What a feature beside the levels tells of itself. */
export interface LevelFeature {
  /** From some levels before, its icon is there with a lock. */
  available?: Availability;
  isActive(): boolean;
  hasNews?(): boolean;
  getTitle?(): string;
  /** Points the icon out, once. */
  getForce?(): ForceConfig | undefined;
  /** Milliseconds. */
  getTimeLeft?(): number;
  open(): void;
}
export type LevelFeatureName = 'dailyLevel' | 'starChest' | 'heroes' | 'piggyBank' | 'dailyCup';

function featureIcon(
  name: string,
  key: LevelFeatureName,
  animation: string,
  bundle: string,
): StandingIconEntry {
  // Asked anew at each use and not kept: until the feature is set, a press does nothing and update
  // answers false.
  const find = () => mirvane.levelFeatures?.[key];
  return {
    name,
    animation,
    bundle,
    get available() {
      return find()?.available;
    },
    getForce: () => find()?.getForce?.(),
    press: () => find()?.open(),
    update(icon) {
      const feature = find();
      if (!feature) return false;
      const left = feature.getTimeLeft?.();
      icon.setAttention(feature.hasNews?.() === true);
      icon.setLeftTime(left ?? 0);
      // No time and no time left differ here. Both 0 and undefined reach setLeftTime as 0, but 0
      // turns the title into 'Finished', while a feature without getTimeLeft keeps its own title.
      icon.setTitle(left !== undefined && left <= 0 ? textKey('Finished') : feature.getTitle?.());
      // True also for a feature that fails the availability check, which is how its icon can be
      // there with a lock before it is active.
      return feature.isActive() || !mirvane.user.checkAvailable(feature.available);
    },
  };
}

/** What games with levels have at the sides. */
export const listLevelIcons = (): StandingIconEntry[] => [
  featureIcon('DailyLevelIcon', 'dailyLevel', json('daily_level', 'daily_level_icon_json'), 'daily_level'),
  featureIcon('StarChestIcon', 'starChest', json('level_icons', 'star_chest_icon_json'), 'level_icons'),
  featureIcon('HeroesIcon', 'heroes', json('level_icons', 'heroes_icon_json'), 'level_icons'),
  packIcon(),
  featureIcon(
    'PiggyBankIcon',
    'piggyBank',
    json('piggy_bank_icon', 'piggybank_icon_json'),
    'piggy_bank_icon',
  ),
  featureIcon('DailyCupIcon', 'dailyCup', json('daily_cup', 'dailycup_icon_json'), 'daily_cup'),
  inviteIcon(),
];
