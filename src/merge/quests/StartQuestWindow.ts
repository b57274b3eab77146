/*
 * Builds its caption and one tile per quest while loading, pops them in with staggered delays on
 * show, and plays the whole departure before the regular close. Each tile hands its quest to the
 * game's quests through a callback given to its leave call. Loading has to come first, since
 * showing and closing both use the caption and tiles made there.
 */
import { styles } from '../../boot/base/styles.ts';
import { fadeOut, scaleTo, sequence } from '../../engine/actions/index.ts';
import type { Node } from '../../engine/Node.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';
import type { Quest } from './Quest.ts';
import { QuestTile } from './QuestTile.ts';

/** Seconds: when the first notice comes and goes, and how much later the next one. */
const COMING = { first: 0.1, next: 0.5 };
const GOING = { first: 0.2, next: 0.4 };
/**
 * Counted from the start of closing, not from the last notice. Two notices start to leave at 0.2
 * and 0.2 + 0.4 = 0.6, which leaves the second one 0.6 seconds; a third would start at 1.0.
 */
const END = 1.2;

/** Puts up one or two new quests. */
export class StartQuestWindow extends Window {
  private caption!: Node;
  private tiles: readonly QuestTile[] = [];

  constructor(
    private readonly game: Merge,
    private readonly quests: readonly Quest[],
  ) {
    super();
  }

  override listBundles(): readonly string[] {
    return ['startquest'];
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'StartQuestWindow',
      content: this.createContent(),
      noBackground: true,
      tapToContinue: true,
      closeButtonDelay: true,
      person: 'dwarf',
    });
  }

  private createContent(): Node {
    const { margin, title, tiles } = styles.StartQuestWindow;
    const isSingle = this.quests.length === 1;
    const caption = generateOnlyText(
      isSingle ? 'StartQuestWindow.oneQuest.title' : 'StartQuestWindow.title',
      styles.FONTS.STARTQUESTWINDOW_TITLE_TEXT,
    );
    caption.fitTo(title.width);
    this.caption = caption;
    this.tiles = this.quests.map((quest) => QuestTile.create(quest));
    // A single notice keeps its full size; two share the room at 0.9 each.
    if (!isSingle) for (const tile of this.tiles) tile.setScale(tiles.scale);
    // Side by side they would be too small to read on a phone held upright.
    const notices =
      mirvane.wideMode.mode === WideMode.VERTICAL
        ? Layout.create(this.tiles, { direction: VERTICAL, margin: tiles.uprightMargin, x: 0 })
        : Layout.create(this.tiles, { direction: HORIZONTAL, margin: tiles.margin, y: 0 });
    for (const tile of this.tiles) tile.layLight(notices);
    return Layout.create([caption, notices], { direction: VERTICAL, margin, x: 0 });
  }

  override onShow(): void {
    super.onShow();
    const { caption } = this;
    // Fitting to the title width may have scaled the caption already, so the pop is relative to
    // that scale: from 0.8 it goes 0.24, 1.12 and back to 0.8.
    const { scaleX } = caption;
    caption.setScale(0.3 * scaleX);
    caption.runAction(sequence(scaleTo(0.26, 1.4 * scaleX), scaleTo(0.37, scaleX)));
    for (const [index, tile] of this.tiles.entries()) tile.open(COMING.first + index * COMING.next);
  }

  /** The notices go one after another. */
  override closeAnimation(done: () => void): void {
    // The departure has already played in beforeCloseAnimation, so nothing is left to wait for.
    done();
  }

  override beforeCloseAnimation(done: () => void): void {
    const { quests } = this.game;
    mirvane.windows.onHideShadow();
    // A quick tap can close the window during the 0.63 seconds of the pop, which would otherwise
    // go on scaling the fading caption.
    this.caption.stopAllActions();
    this.caption.runAction(fadeOut(0.2));
    for (const [index, tile] of this.tiles.entries())
      tile.leave(GOING.first + index * GOING.next, () => quests.chooseSelected(tile.quest));
    this.scheduleOnce(done, END);
  }
}
