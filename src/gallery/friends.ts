/*
 * Sets up a signed-in player with friends, using a fake Facebook as the social network. The steps
 * build on one another: the flags are changed before the login, the user's id is read after it,
 * and the requests are created once friends and request types are in place. Most of this is
 * written to the shared mirvane object, so the earlier flags, id, social network and toolbar are
 * remembered at the start and put back by a cleaner.
 */
import { styles } from '../boot/base/styles.ts';
import { FakeFacebook } from '../channels/facebook/FakeFacebook.ts';
import { host } from '../engine/host.ts';
import type { Node } from '../engine/Node.ts';
import { Toolbar } from '../features/hud/toolbar/Toolbar.ts';
import { ToolbarView } from '../features/hud/toolbar/ToolbarView.ts';
import { CurrencyShopWindow } from '../features/shop/CurrencyShopWindow.ts';
import { TABS } from '../features/shop/shopTabs.ts';
import { createFriendship } from '../features/social/friendship.ts';
import { REQUEST_TYPES, STAR_REQUEST_TYPES } from '../features/social/requests/requestKinds.ts';
import { SocialManager } from '../features/social/SocialManager.ts';
import { DataLoader } from '../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../framework/core/storage/DataLoaderTypes.ts';
import { Button } from '../framework/ui/Button.ts';
import { VERTICAL } from '../framework/ui/kit/constants.ts';
import { Layout } from '../framework/ui/Layout.ts';
import { TextWithIcon } from '../framework/ui/TextWithIcon.ts';
import { installLevelBars } from '../levelgames/bars/installLevelBars.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { useMarket } from './levelShops.ts';
import { prepareForWindows } from './windows.ts';

/** The player's energy and gold. What friends have sent flies here. */
function createCounters(): Node {
  const font = styles.FONTS.LIGHT_TITLE_TEXT;
  const gold = TextWithIcon.create('', { font });
  const energy = TextWithIcon.create('', { font });
  // One listener serves both counters and rewrites both texts, whichever amount has changed. It is
  // also called once by hand below, because the labels are created empty.
  const show = gold.createListener(() => {
    gold.setString(`$$ ${mirvane.user.gold}`);
    energy.setString(`%% ${mirvane.lives.amount}`);
  });
  show();
  mirvane.user.onChangeGold = show;
  mirvane.lives.onChangeAmountListeners.set('gallery', show);
  // The labels themselves are the targets, under the types that a flight of gold or energy is sent
  // to.
  mirvane.aims.registerTarget('hard', gold);
  mirvane.aims.registerTarget('lives', energy);
  return Layout.create([energy, gold], { direction: VERTICAL, margin: 20, x: 0 });
}

/**
 * A game with levels, whose players ask one another for energy. It plays at the local server: "npm run server" runs
 * it, and "gallery.html?player=111#friends" in another browser is a friend.
 */
export const section: GallerySection = {
  name: 'friends',
  async build(stage) {
    const { flags, social, toolbar, user } = mirvane;
    const { norest, nologin } = flags;
    const { id } = user;
    prepareForWindows(stage);
    useMarket(stage, {});
    installLevelBars();
    Object.assign(flags, { norest: false, nologin: false });
    const friendship = createFriendship();
    DataLoader.save(DataLoaderTypes.FAKE_FACEBOOK_LOGGING_TIME, host.now());
    mirvane.social = new FakeFacebook();
    // The login reports through a callback; waiting for it here keeps the next line from asking
    // for an id too early.
    await new Promise<void>((done) => mirvane.social.initialize(done));
    user.id = mirvane.social.getUserID()!;
    // Friends and those who can still be invited come from the same factory, told apart by its
    // argument. The spread stands first, so the fields named after it win if a name occurs twice.
    Object.assign(mirvane, {
      ...friendship,
      friends: friendship.createFriends(false),
      invitalbleFriends: friendship.createFriends(true),
      friendSorter: friendship.createFriendSorter(),
      toolbar: new Toolbar(),
    });
    // The star requests join the shared table before createFriendRequests is called.
    Object.assign(REQUEST_TYPES, STAR_REQUEST_TYPES);
    mirvane.friendRequests = friendship.createFriendRequests();
    SocialManager.onLoginRefreshes();
    ToolbarView.create().show(stage);
    const shop = Button.create({
      text: 'SelectFriendWindow.askLives.title',
      width: 420,
      height: 110,
      onClicked: () =>
        mirvane.meta.openAnytime('shop', () => new CurrencyShopWindow({ tab: TABS.LIVES }).open()),
    });
    const column = Layout.create([createCounters(), shop], { direction: VERTICAL, margin: 60, x: 0 });
    stage.addChild(column).setPosition(stage.width / 2, stage.height / 2);
    // The order matters here: requests are stopped while mirvane still holds them, and their field
    // is deleted at the very end.
    stage.addCleaner(() => {
      mirvane.friendRequests?.stop();
      Object.assign(flags, { norest, nologin });
      user.id = id;
      // The spread above copied the keys of friendship into mirvane, so the same keys are taken
      // out again before the old social network and toolbar return.
      for (const name of Object.keys(friendship)) delete mirvane[name as 'share'];
      Object.assign(mirvane, { social, toolbar });
      for (const name of ['friends', 'invitalbleFriends', 'friendSorter', 'friendRequests'] as const)
        delete mirvane[name];
    });
  },
};
