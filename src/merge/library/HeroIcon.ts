/*
 * Draws one place in a row of hero portraits: a background with a face over it, plus a mark for
 * rewards not yet collected and a frame while the hero is selected. The look comes from the
 * collection, read once when the node is built and again on each unitStatusChanged event. A tap
 * does not select anything here; it goes to the callback from the constructor, and the owner
 * answers through select.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { removeSelf, scaleTo, sequence } from '../../engine/actions/index.ts';
import { applyHover, onClick } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { Attention } from '../../framework/ui/Attention.ts';
import { listClick } from '../../framework/ui/scroll/listClick.ts';
import { mirvane } from '../../mirvane.ts';

/**
 * The assertion holds because the codes come from the same registry that is asked for the family.
 */
const listHeroes = () => mirvane.families.codes.filter((code) => mirvane.families.get(code)!.type === 'hero');
const portraitOf = composed(listHeroes, (code) => frame('unitslibrarywindow', `icon_${code}`));

/** A hero's portrait, or the place of one who is still to come. */
export class HeroIcon extends Node {
  private readonly background = new Sprite();
  private face!: Sprite;
  private selection: Node | undefined;
  private attention: Attention | undefined;

  constructor(
    /** Nothing for one that nobody knows yet. */
    readonly code: string | undefined,
    private readonly onSelected: () => void,
  ) {
    super();
  }

  override build(): void {
    const { width, height } = styles.HeroIcon;
    const { code } = this;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    this.face = new Sprite(code ? portraitOf(code) : frame('unitslibrarywindow', 'icon_unknown'));
    for (const part of [this.background, this.face]) this.addChild(part).setPosition(width / 2, height / 2);
    this.updateState();
    mirvane.eventBus.on('unitStatusChanged', () => this.updateState(), this);
    applyHover(this);
    onClick(this, this.onSelected, listClick);
  }

  /**
   * A hero counts as open only when the last stage of his family is: with eight stages that is
   * stage 7, and with stages 0 to 6 alone he stays dimmed. A place without a code does not ask the
   * library and stays closed.
   */
  private updateState(): void {
    const { code, face } = this;
    const { COLORS, HeroIcon: own } = styles;
    const last = code ? mirvane.families.get(code)!.units.length - 1 : 0;
    const isOpen = code !== undefined && mirvane.unitsLibrary.isOpened({ code, stage: last });
    this.background.setSpriteFrame(
      isOpen
        ? frame('unitslibrarywindow', 'hero_background')
        : frame('unitslibrarywindow', 'hero_background_unavailable'),
    );
    face.color = isOpen ? COLORS.WHITE : own.closed.color;
    face.opacity = isOpen ? 255 : own.closed.opacity;
    this.showAttention(code !== undefined && mirvane.unitsLibrary.hasFresh(code));
  }

  private showAttention(isWanted: boolean): void {
    // Both sides say whether a mark is there. When they agree nothing happens, so a repeated event
    // neither adds a second mark nor starts the shrinking again.
    if (isWanted === (this.attention !== undefined)) return;
    if (isWanted) {
      this.attention = this.addChild(new Attention());
      this.attention.setPositionRound(styles.HeroIcon.attention);
    } else {
      // The field is cleared at once, while the node itself still shrinks for 0.15 seconds and
      // then removes itself. A mark wanted again in that time is a new node.
      this.attention?.runAction(sequence(scaleTo(0.15, 0), removeSelf()));
      this.attention = undefined;
    }
  }

  select(isSelected: boolean): void {
    this.ignoreScale = isSelected;
    // The finger that chose him has left him larger.
    if (isSelected) this.feedback = 1;
    // The old frame goes first in either case, so selecting twice leaves one frame and not two.
    this.selection?.removeFromParent();
    this.selection = undefined;
    if (!isSelected) return;
    this.selection = this.addChild(new Sprite(frame('unitslibrarywindow', 'hero_background_selected')), -1);
    this.selection.setPosition(this.width / 2, this.height / 2);
  }
}
