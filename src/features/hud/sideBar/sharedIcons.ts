/*
 * Makes the pack and invite entries that the list of standing icons for merge games takes in. Both
 * decide in update whether they are there: the pack by its manager, the invitation by place,
 * social layer and level of access. Each call gives a new entry object, while the pack animations
 * are looked up once, when the module loads.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { json } from '../../../boot/resources/links.ts';
import { inviteFriends } from '../../../boot/shortcuts.ts';
import { Availables } from '../../../framework/core/Availables.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { mirvane } from '../../../mirvane.ts';
import { CODE_SUCCEED } from '../../social/Social.ts';
import { PRIORITY_REDUNDANT } from './SideBarIcon.ts';
import type { StandingIconEntry } from './StandingIcon.ts';

const PACKS = [
  json('pack_icons', 'pack_icon_json'),
  json('pack_icons', 'pack1_icon_json'),
  json('pack_icons', 'pack2_icon_json'),
];

/** The next pack for beginners. */
export const packIcon = (): StandingIconEntry => ({
  name: 'PackIcon',
  bundle: 'pack_icons',
  lottery: true,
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
    // The stage picks the animation, 0 when the pack names none; stage 2 is the last with an
    // entry. It is set again on each update, so a pack that moves on changes its picture.
    if (isAvailable) icon.setAnimation(PACKS[packManager.get()!.stage ?? 0]);
    return isAvailable;
  },
});

/**
 * The caller may narrow where the icon shows by passing isHere; by default it holds everywhere. It
 * is asked on each update, so the answer can change as the player travels.
 */
export const inviteIcon = (isHere = () => true): StandingIconEntry => ({
  name: 'InviteIcon',
  animation: json('invite_icon', 'invite_icon_json'),
  bundle: 'invite_icon',
  priority: PRIORITY_REDUNDANT,
  press() {
    const message = Messages.get('SettingsWindow.InviteFriends.message');
    inviteFriends({ message, title: Messages.get(mirvane.config.title) }, (code) => {
      if (code === CODE_SUCCEED) logEvent(EVENTS.INVITE_ICON_INVITE);
    });
  },
  // The checks stop at the first false, so the social layer is not asked while isHere refuses.
  update: () =>
    isHere() &&
    mirvane.social.canInviteFriends() &&
    mirvane.user.checkAvailable(Availables.INVITE_FRIENDS_ICON),
});
