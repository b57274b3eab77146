/*
 * Shows a grid of friends to ask for lives or stars, or an invitation if there are none. The
 * friends are ranked and cut to a fixed number, and each gets a cell that reports presses back to
 * the window. Every change of the choice goes through choose(), which redraws the cells, the count
 * and the button. The content may be built more than once, so the choice is carried over to the
 * new cells by the friends' ids. On asking, the window closes and hands the ids to its caller,
 * whose report back marks these friends as asked.
 */
import { styles } from '../../../boot/base/styles.ts';
import { system } from '../../../boot/native/system.ts';
import { frame } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { GridLayout } from '../../../framework/ui/GridLayout.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { generateOnlyText, generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { DIR_VERTICAL, ScrollView } from '../../../framework/ui/scroll/ScrollView.ts';
import { createMessage } from '../../../framework/ui/windows/message.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import { AskedFriends } from '../AskedFriends.ts';
import type { Friend } from '../FriendsCache.ts';
import { FriendCell } from './FriendCell.ts';

/** What friends can be asked for. */
const KINDS = {
  askLives: {
    title: 'SelectFriendWindow.askLives.title',
    noFriends: 'SelectFriendWindow.askLives.noFriendsText',
    asked: 'ASKED_LIVES',
  },
  askStars: {
    title: 'SelectFriendWindow.askStars.title',
    noFriends: 'SelectFriendWindow.askStars.noFriendsText',
    asked: 'ASKED_STARS',
  },
} as const;
export type AskKind = keyof typeof KINDS;

/** The friends, and what to call once they were asked. */
export type OnChosen = (ids: string[], onAsked: () => void) => void;

/** Lets the player choose whom to ask: those first who may be asked, and were not lately. */
export class SelectFriendWindow extends Window {
  /**
   * Remembers who was asked and when, separately for lives and for stars.
   */
  private readonly asked: AskedFriends;
  /**
   * Replaced whenever the content is built, so a cell kept from before is not found in here.
   */
  private cells: readonly FriendCell[] = [];
  /** In the order in which they were chosen. */
  private chosen: readonly FriendCell[] = [];
  /**
   * Tells what the switch for all did last. Pressing a single cell does not change it.
   */
  private isAllChosen = false;
  /** The player has seen whom he can ask. */
  private isBegun = false;
  /**
   * Made by createFooter(), as is allMark. Neither choose() nor markAll() may run before that.
   */
  private askButton!: Button;
  private amount = new Node();
  private allMark!: Sprite;

  constructor(
    private readonly kind: AskKind,
    private readonly onChosen: OnChosen,
  ) {
    super();
    // In debug mode a friend can be asked again after five minutes instead of a day.
    const period = mirvane.config.debugMode ? '300 seconds' : '1 day';
    this.asked = new AskedFriends(DataLoaderTypes[KINDS[kind].asked], parseInterval(period));
  }

  override listBundles(): readonly string[] {
    return ['select_friend_window'];
  }

  protected override onWindowLoaded(): void {
    // Has to come first, because both the ranking and the cells ask how long each friend must
    // wait.
    this.asked.load();
    // Friends come before those who can be invited, and a list that does not exist counts as
    // empty. The ranking keeps this order among equals.
    const friends = [mirvane.friends, mirvane.invitalbleFriends].flatMap((list) => list?.listFriends() ?? []);
    super.onWindowLoaded({
      name: `selectfriendwindow${this.kind}`,
      title: KINDS[this.kind].title,
      content: friends.length > 0 ? this.createFriends(friends) : this.createNoFriends(),
    });
  }

  // ---- the friends

  private createFriends(friends: readonly Friend[]): Node {
    const { columns, margin, height } = styles.SelectFriendWindow;
    this.cells = this.sortFriends(friends).map((friend) =>
      FriendCell.create(friend, this.asked.getTimeLeft(friend.id), (cell: FriendCell) => this.toggle(cell)),
    );
    const grid = GridLayout.create(this.cells, { columns, margin: { x: margin, y: margin } });
    const scroll = ScrollView.create(grid, { direction: DIR_VERTICAL });
    // A short grid keeps its own height; a taller one is cut to the height from the styles and
    // scrolls.
    scroll.setContentSize(grid.width, Math.min(grid.height, height));
    scroll.scrollToDefault();
    const content = Layout.create([scroll, this.createFooter(grid.width)], {
      direction: VERTICAL,
      margin,
      x: 0,
    });
    // The chosen cells may belong to former content. Each is replaced by the new cell of the same
    // friend, in the same order, and those without one drop out.
    const chosen = this.chosen.map(({ friend }) => this.cells.find((cell) => cell.friend.id === friend.id));
    this.markAll(this.isAllChosen);
    // Needed even when nothing is chosen, since it also writes the count and disables the button.
    this.choose(chosen.filter((cell) => cell !== undefined));
    // An app's player chooses by himself.
    if (!this.isBegun && !system.isNative) this.chooseAll();
    this.isBegun = true;
    return content;
  }

  /** Nobody makes cells for thousands of friends who are never seen. */
  private sortFriends(friends: readonly Friend[]): Friend[] {
    const { columns, rows } = styles.SelectFriendWindow;
    // A lower rank comes first. Having been asked lately adds 2 and a refusal by the sorter adds
    // 1, so 0 is a friend free to ask, 1 is one refused by the sorter, 2 one asked lately and 3
    // both. Without a sorter nobody is refused.
    const rank = ({ id }: Friend) =>
      (this.asked.getTimeLeft(id) > 0 ? 2 : 0) + (mirvane.friendSorter?.canUse(id) === false ? 1 : 0);
    // The rank is worked out once for each friend, not at each comparison. Sorting works on the
    // new array, so the caller's list keeps its order, and with 3 columns and 10 rows 30 friends
    // remain.
    return friends
      .map((friend) => ({ friend, rank: rank(friend) }))
      .sort((a, b) => a.rank - b.rank)
      .slice(0, columns * rows)
      .map(({ friend }) => friend);
  }

  private createFooter(width: number): Node {
    const { footer } = styles.SelectFriendWindow;
    this.askButton = Button.create({ ...footer.button, text: textKey('Ask'), onClicked: () => this.ask() });
    const box = new Sprite(frame('checkbox', 'background_png'));
    this.allMark = new Sprite(frame('checkbox', 'check_mark_png'));
    box.addChild(this.allMark).setPosition(box.width / 2, box.height / 2);
    // A fixed size keeps the layout steady while the text inside changes, and gives choose() a
    // middle to put the text in.
    this.amount.setContentSize(footer.selected.width, footer.selected.height);
    const text = generateOnlyText(textKey('Selected'), styles.FONTS.WINDOW_SMALL_TEXT);
    text.fitTo(footer.selected.width, footer.selected.height);
    const column = Layout.create([text, this.amount], { direction: VERTICAL, x: 0 });
    const all = Layout.create([box, column], { direction: HORIZONTAL, margin: 15, y: 0 });
    onClick(all, () => this.switchAll());
    const line = new Node();
    line.setContentSize(width, footer.height);
    line.setAnchorPoint(0.5, 0.5);
    line.addChild(all).setPosition(all.width / 2, line.height / 2);
    // Half its own width from the right edge: a button of 300 in a line of 670 stands at 520.
    line.addChild(this.askButton).setPosition(width - this.askButton.width / 2, line.height / 2);
    return line;
  }

  // ---- whom the player chooses

  /** Too many are not chosen: the first one goes. */
  private toggle(cell: FriendCell): void {
    const others = this.chosen.filter((other) => other !== cell);
    // If taking the cell out changed nothing, it was not chosen before and is added now.
    const isChosen = others.length === this.chosen.length;
    // Keeps the newest ones. With a limit of 3, pressing D after A, B and C leaves B, C and D.
    this.choose(isChosen ? [...others, cell].slice(-mirvane.social.maxSelectedFriends) : others);
  }

  private switchAll(): void {
    if (this.isAllChosen) {
      this.markAll(false);
      this.choose([]);
    } else this.chooseAll();
  }

  private markAll(isAllChosen: boolean): void {
    this.isAllChosen = isAllChosen;
    this.allMark.visible = isAllChosen;
  }

  private chooseAll(): void {
    // Friends who must wait are passed over, and those already chosen keep their places at the
    // front.
    const others = this.cells.filter((cell) => cell.isActive && !this.chosen.includes(cell));
    // Fills up what room is left: with a limit of 50 and 2 chosen, at most 48 are added.
    const added = others.slice(0, mirvane.social.maxSelectedFriends - this.chosen.length);
    this.markAll(added.length > 0);
    this.choose([...this.chosen, ...added]);
  }

  private choose(cells: readonly FriendCell[]): void {
    this.chosen = cells;
    // All cells are redrawn, as one press can also push another cell out of the choice.
    for (const cell of this.cells) cell.showState(cells.includes(cell));
    const { amount, askButton } = this;
    const count = `${cells.length}/${mirvane.social.maxSelectedFriends}`;
    const text = generateTTFText(count, styles.FONTS.WINDOW_TEXT);
    // The count is a new text each time, so the former one must go first.
    amount.removeAllChildren();
    amount.addChild(text).setPosition(amount.width / 2, amount.height / 2);
    if (cells.length > 0) askButton.enable();
    else askButton.disable();
  }

  private ask(): void {
    const ids = this.chosen.map(({ friend }) => friend.id);
    this.close();
    // Nobody is marked until the caller reports that the request went out. If it never does, these
    // friends can be asked again at once.
    this.onChosen(ids, () => this.asked.mark(ids));
  }

  // ---- nobody

  private createNoFriends(): Node {
    const { margin, text, button } = styles.SelectFriendWindow.noFriends;
    const message = createMessage(KINDS[this.kind].noFriends, text.width);
    message.fitTo(text.width, text.height);
    const close = this.createListener(() => {
      // The invitation may end after the player has closed the window himself, and it must not be
      // closed twice.
      if (!this.closed) this.close();
    });
    const invite = Button.create({
      ...button,
      text: 'FBLoginOrInvite.Button.Invite',
      onClicked: () => mirvane.social.inviteFriendsWindow(close),
    });
    return Layout.create([message, invite], { direction: VERTICAL, margin, x: 0 });
  }
}
