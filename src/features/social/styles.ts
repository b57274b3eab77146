/*
 * Gives the sizes and places for the friends' windows, cells and buttons, and adds them to the
 * common styles. The tables are built inside a function, so their places are computed when the
 * styles are installed and not on import. The types are derived from the same function, which
 * keeps both in step.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { installLate } from '../../boot/base/scaling.ts';
import { styles } from '../../boot/base/styles.ts';
import { atBottom, centerY, left, middle, place, right, top } from '../../framework/ui/kit/places.ts';

/**
 * Some numbers depend on each other. In SelectFriendWindow three rows of 180 with two gaps of 20
 * make the visible height of 580, and 3 columns by 10 rows limit the window to 30 friends.
 */
const tables = () => ({
  ShareCheckBox: { margin: 15, padding: 0 },
  FbConnectWindow: { margin: 20, text: { width: 800 }, button: { width: 500, height: 110 } },
  FBLoginOrInvite: {
    avatars: {
      scale: 0.7,
      right: { ...place(left(-60), centerY(5)), rotation: 13 },
      left: { ...place(left(-90), centerY()), rotation: -7 },
    },
    text: { offsetX: -40, offsetY: 26, width: 700 },
  },
  FriendRequestView: {
    width: 580,
    height: 270,
    avatar: place(left(40), centerY(-10)),
    text: { width: 300, height: 100, ...middle(75, 60) },
    icon: place(left(215), centerY(-45)),
    processButton: { width: 190, height: 90, ...place(right(-45), centerY(-45)) },
    close: place(right(16), top(14)),
  },
  FriendRequestsWindow: { margin: 15 },
  SelectFriendWindow: {
    /** Of the cells, and between them. */
    cell: {
      width: 210,
      height: 180,
      checkBox: place(left(8), centerY(18)),
      avatar: { height: 112, ...place(right(-14), centerY(18)) },
      name: { width: 194, height: 36, ...atBottom(0, 10) },
    },
    margin: 20,
    columns: 3,
    rows: 10,
    /** Of what is seen of the cells at once. */
    height: 580,
    footer: { height: 130, selected: { width: 240, height: 50 }, button: { width: 300, height: 110 } },
    noFriends: { margin: 40, text: { width: 550, height: 250 }, button: { width: 450, height: 110 } },
  },
  RestoreProgressButton: { width: 300, height: 110, ...place(right(-20), top(-20)) },
});
type Tables = ReturnType<typeof tables>;
/**
 * The compiler takes these tables as present everywhere, but reading one before the installation
 * gives undefined.
 */
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    FRIEND_REQUEST_TEXT: FontStyle;
  }
}

/** Only channels with accounts need them. */
export function installFriendshipStyles(): void {
  // Object.assign replaces a table of the same name as a whole and does not merge its entries.
  installLate(() => void Object.assign(styles, tables()));
}
