/*
 * Lets one try sign-in, friends, invitations, posts and purchases on each supported portal.
 * Picking a network stores the choice and fires a resize, which builds the section anew. The build
 * visits the portal if needed, shows the view and fills in people and products once the portal has
 * started. The view calls the shared social and payments objects and writes their answers into one
 * line of text. Choice and visit are kept at module level, because they have to outlive each
 * rebuilt view.
 */
import { styles } from '../../boot/base/styles.ts';
import { AutoLoginScreen } from '../../channels/portals/spMobage/AutoLoginScreen.ts';
import type { PortalSource } from '../../channels/testPortals/testPortals.ts';
import type { Node } from '../../engine/Node.ts';
import { Product } from '../../features/shop/Product.ts';
import { CODE_SUCCEED, Social, type SocialUser } from '../../features/social/Social.ts';
import { Avatar } from '../../framework/ui/Avatar.ts';
import { Button } from '../../framework/ui/Button.ts';
import { GridLayout } from '../../framework/ui/GridLayout.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { __generateNotLocalizedText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { mirvane } from '../../mirvane.ts';
import type { GallerySection } from '../GallerySection.ts';
import { loadBundles } from '../loadBundles.ts';
import { leavePortal, removeBars, visitPortal } from './visitPortal.ts';

const NAMES: Record<PortalSource, string> = {
  web_vk: 'VK',
  mobile_vk: 'VK, phone',
  web_ok: 'OK',
  web_mm: 'My Mail',
  mobile_mm: 'My Mail, phone',
  mbga: 'Mobage',
  sp_mbga: 'Mobage, phone',
  instant: 'Instant Games',
  plng: 'Plinga',
  kongregate: 'Kongregate',
  fotostrana: 'FotoStrana',
  yandex: 'Yandex',
  draugiem: 'Draugiem',
  xsolla: 'Xsolla',
  mygames: 'Mygames',
};
const CODES = ['accepted', 'failed', 'declined'];
const PACKS = ['gold500', 'gold1800'];
const TEXTS = { title: 'My island', message: 'Come and see my island!' };
const POST = { name: TEXTS.title, description: TEXTS.message, picture: '/res/share/island.png' };

let chosen: PortalSource = 'web_vk';
/** The one that the page belongs to, and its start. */
let visited: PortalSource | undefined;
/**
 * The promise is kept so that a new layout can wait for the same visit instead of starting
 * another.
 */
let visit: ReturnType<typeof visitPortal>;
/** The scene has gone while the player was asked to sign in. */
let wasAsking = false;

const write = (text: string) => __generateNotLocalizedText(text, styles.FONTS.LIGHT_TITLE_TEXT);

function createFriend({ first_name = '', picture }: SocialUser): Node {
  const avatar = Avatar.create({ avatar: picture?.data.url ?? '' });
  avatar.setScale(0.7);
  // Only the first word of the name is shown. Splitting gives at least one piece even for an empty
  // name, so the assertion holds.
  return Layout.create([avatar, write(first_name.split(' ', 1)[0]!)], { direction: VERTICAL, margin: 4 });
}

function createButtons(texts: readonly string[], width: number, onClicked: (text: string) => void): Node {
  const { button_blue, button_green } = styles.UI.Button.Images;
  const buttons = texts.map((text) => {
    // Only the button with the name of the chosen portal turns green; the texts of the other
    // buttons match no portal.
    const type = text === NAMES[chosen] ? button_green : button_blue;
    return Button.create({ text, width, height: 78, type, onClicked: () => onClicked(text) });
  });
  return GridLayout.create(buttons, { columns: Math.min(3, texts.length), margin: { x: 12, y: 10 } });
}

/** Who plays and whom he knows there, and how the portal's dialogues end. */
class PortalView {
  private readonly player = write('…');
  private readonly people = Layout.create([], { direction: HORIZONTAL, margin: 16 });
  private readonly shop = Layout.create([], { direction: HORIZONTAL, margin: 12 });
  private readonly result = write(' ');
  private readonly column: Layout;

  constructor(stage: Node) {
    // Three buttons and two gaps of 12 have to fit in a row. On a stage 800 wide a button gets
    // 250, and the row takes 774.
    const width = Math.min(300, (stage.width - 50) / 3);
    const networks = createButtons(Object.values(NAMES), width, choose);
    const actions = createButtons(['Invite', 'Ask friends', 'Post'], width, (text) => this.act(text));
    const signIn = createButtons(['Sign in'], width, () => this.signIn());
    // The rows for people and products start empty but already hold their places in the column.
    const items = [networks, this.player, this.people, actions, signIn, this.shop, this.result];
    this.column = Layout.create(items, { direction: VERTICAL, margin: 28 });
    stage.addChild(this.column).setPosition(stage.width / 2, stage.height / 2);
  }

  private tell(text: string): void {
    this.result.setPlainString(text);
    // The new text may differ in size, so the column is laid out again.
    this.column.reshape();
  }

  /** What the portal sells, for its own money. */
  showShop(): void {
    // A key for which no product can be created yields an empty list and simply drops out of the
    // row.
    const buttons = PACKS.flatMap((key) => {
      const product = Product.Create(key);
      if (!product) return [];
      const price = product.getCurrentPrice();
      const onClicked = () => this.buy(product);
      return Button.create({ text: `${key}: ${price}`, width: 380, height: 78, onClicked });
    });
    this.shop.setItems(buttons);
    this.column.reshape();
  }

  private buy(product: Product): void {
    const { payments } = mirvane;
    this.tell('Purchase …');
    payments!.purchase(product, (code, purchase) => {
      // A code outside the list is shown as it is.
      this.tell(`Purchase: ${CODES[code as number] ?? code}`);
      // Only a successful answer that carries a purchase goes on to be consumed and then
      // validated; the other texts stay as they are.
      if (code !== CODE_SUCCEED || !purchase) return;
      payments!.consumePurchase(purchase);
      payments!.validate(purchase, () => this.tell('Purchase: confirmed'));
    });
  }

  showPeople(): void {
    const { social } = mirvane;
    const id = social.getUserID();
    this.player.setPlainString(id ? `Player ${id}` : 'Nobody is signed in');
    // The line with the bare id stands until the name arrives and replaces it.
    social.aboutMe(({ name }) => this.player.setPlainString(`${name}, player ${id}`));
    // Both requests below add to this one array, so the order of their answers affects only the
    // order of the avatars. It is new on each call, so signing in again does not double anyone.
    const friends: Node[] = [];
    const add = (_code: number, list: SocialUser[] = []) => {
      friends.push(...list.map(createFriend));
      this.people.setItems(friends);
      this.column.reshape();
    };
    social.listFriends(add);
    social.listInvitableFriends(add);
  }

  private signIn(): void {
    this.tell('Sign-in …');
    mirvane.social.login(
      () => {
        this.tell('Sign-in: accepted');
        // Another player may be signed in now, so the people are asked for anew.
        this.showPeople();
      },
      () => this.tell('Sign-in: failed'),
    );
  }

  private act(name: string): void {
    const { social } = mirvane;
    // Requests have no check of their own: they count as offered when the portal's class replaces
    // the method of Social. This decides only the text, and the call below is made either way.
    const isOffered: Record<string, boolean> = {
      Invite: social.canInviteFriends(),
      Post: social.canShare(),
      'Ask friends': social.request !== Social.prototype.request,
    };
    this.tell(isOffered[name] ? `${name} …` : `${name}: not there`);
    // The list of those reached is optional. Code 0 with ids 1 and 2 gives "Invite: accepted,
    // reached 1, 2"; an empty list gives "reached nobody", and no list adds nothing.
    const end = (code: number, reached?: string[]) =>
      this.tell(
        `${name}: ${CODES[code] ?? code}${reached ? `, reached ${reached.join(', ') || 'nobody'}` : ''}`,
      );
    if (name === 'Invite') social.inviteFriends(TEXTS, end);
    else if (name === 'Post') social.shareDialog(POST, end);
    else
      social.listFriends((_code, list = []) =>
        social.request({ ...TEXTS, to: list.map(({ id }) => id) }, end),
      );
  }
}

function choose(name: string): void {
  // The button hands back its text, so the key is looked up by name; this needs the names to
  // differ from one another.
  chosen = (Object.keys(NAMES) as PortalSource[]).find((source) => NAMES[source] === name)!;
  removeBars();
  // It lays out everything anew, this section as well.
  window.dispatchEvent(new Event('resize'));
}

/** Fifteen networks and portals, each with a stand-in for its kit that says so. */
export const section: GallerySection = {
  name: 'portals',
  async build(stage) {
    await loadBundles(['avatars']);
    // A plain resize keeps the running portal. A new visit is made only for another choice, or
    // when the sign-in screen was lost with the old scene.
    if (visited !== chosen || wasAsking) visit = visitPortal(chosen);
    visited = chosen;
    wasAsking = false;
    // started is a promise inside an object, so this wait does not include it, and the view can
    // appear before the portal has started.
    const { started } = await visit;
    const view = new PortalView(stage);
    void started.then(() => {
      view.showPeople();
      view.showShop();
    });
    stage.addCleaner(() => {
      // If the sign-in screen is still beside the stage at this point, it goes too, and the next
      // build has to ask again.
      wasAsking = !!stage.parent?.children.some((child) => child instanceof AutoLoginScreen);
    });
  },
  leave() {
    // A new layout shows it again.
    if (location.hash === '#portals') return;
    // Forgetting the visit makes the next build start one even for the same portal; the choice
    // itself is kept.
    visited = undefined;
    leavePortal();
    removeBars();
  },
};
