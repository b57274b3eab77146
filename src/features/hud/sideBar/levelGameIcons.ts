/*
 * Builds the side icon entries for games with levels. An entry is a plain object; its update
 * callback receives the icon, writes attention, time, title or animation to it where needed, and
 * returns whether the icon should be there. Entries for level features keep no feature of their
 * own but look it up by key in mirvane.levelFeatures at the moment of use. The pack and invite
 * entries ask the pack manager, the social layer and the user instead.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { json } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { hasJson } from '../../../boot/resources/resolve.ts';
import { inviteFriends } from '../../../boot/shortcuts.ts';
import { type Availability, Availables } from '../../../framework/core/Availables.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { mirvane } from '../../../mirvane.ts';
import { CODE_SUCCEED } from '../../social/Social.ts';
import { PRIORITY_REDUNDANT } from './SideBarIcon.ts';
import type { StandingIconEntry } from './StandingIcon.ts';

/** What a feature beside the levels tells of itself. */
export interface LevelFeature {
  /** From some levels before, its icon is there with a lock. */
  available?: Availability;
  /**
   * While the player cannot have the feature yet, featureIcon keeps the icon even if this is
   * false.
   */
  isActive(): boolean;
  hasNews?(): boolean;
  getTitle?(): string;
  /** Milliseconds. */
  getTimeLeft?(): number;
  open(): void;
}
export type LevelFeatureName = 'dailyLevel' | 'starChest' | 'heroes' | 'piggyBank' | 'dailyCup';

/** Some skeletons come with their features. */
export const findAnimation = (id: string) => (hasJson('sidebar', id) ? json('sidebar', id) : undefined);

/**
 * Ties an icon to a feature by key alone, so the entry can be built before the feature is
 * registered; until then update returns false and a press does nothing.
 */
function featureIcon(
  name: string,
  key: LevelFeatureName,
  animation: string | undefined,
  bundle?: string,
): StandingIconEntry {
  const find = () => mirvane.levelFeatures?.[key];
  return {
    name,
    animation,
    bundle,
    // A getter, because the feature may appear after the entry is built. Copying the entry with a
    // spread would freeze the value read at that moment.
    get available() {
      return find()?.available;
    },
    press: () => find()?.open(),
    update(icon) {
      const feature = find();
      if (!feature) return false;
      const left = feature.getTimeLeft?.();
      icon.setAttention(feature.hasNews?.() === true);
      icon.setLeftTime(left ?? 0);
      // Without getTimeLeft, left is undefined, so the feature's own title stays although the time
      // is set to 0. A real 0 or -20 means the time has run out and gives the finished title.
      icon.setTitle(left !== undefined && left <= 0 ? textKey('Finished') : feature.getTitle?.());
      return feature.isActive() || !mirvane.user.checkAvailable(feature.available);
    },
  };
}

const PACKS = [
  json('pack_icons', 'pack_icon_json'),
  json('pack_icons', 'pack1_icon_json'),
  json('pack_icons', 'pack2_icon_json'),
];

/** The next pack for beginners. */
export const packIcon = (): StandingIconEntry => ({
  name: 'PackIcon',
  bundle: 'pack_icons',
  link: {
    window: 'PackWindow',
    focus: 'PackWindow',
    controls: [
      ...['MenuBarGoldItem', 'MenuBarLivesItem', 'MenuBarCoinsItem'],
      ...['MenuBarWandsItem', 'MenuBarWorkersItem'],
    ],
  },
  update(icon) {
    const { packManager } = mirvane;
    const isAvailable = packManager.isAvailable();
    // The pack is read only after isAvailable has said yes, which the non-null assertion relies
    // on. A pack without a stage takes PACKS[0]; stages 0 to 2 have an entry.
    if (isAvailable) icon.setAnimation(PACKS[packManager.get()!.stage ?? 0]);
    return isAvailable;
  },
});

export const inviteIcon = (isHere = () => true): StandingIconEntry => ({
  name: 'InviteIcon',
  animation: findAnimation('invite_icon_json'),
  priority: PRIORITY_REDUNDANT,
  press() {
    const message = Messages.get('SettingsWindow.InviteFriends.message');
    // The callback logs the event only for the success code; other results leave no trace here.
    inviteFriends({ message, title: Messages.get(mirvane.config.title) }, (code) => {
      if (code === CODE_SUCCEED) logEvent(EVENTS.INVITE_ICON_INVITE);
    });
  },
  update: () =>
    isHere() &&
    mirvane.social.canInviteFriends() &&
    mirvane.user.checkAvailable(Availables.INVITE_FRIENDS_ICON),
});

/** What games with levels have at the sides. */
export const listLevelGameIcons = (): StandingIconEntry[] => [
  featureIcon('DailyLevelIcon', 'dailyLevel', json('daily_level', 'daily_level_icon_json'), 'daily_level'),
  featureIcon('StarChestIcon', 'starChest', findAnimation('star_chest_icon_json')),
  featureIcon('HeroesIcon', 'heroes', findAnimation('heroes_icon_json')),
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
