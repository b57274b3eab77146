/*
 * Lets the player choose emblem, name and required level, either for a new clan or for the one
 * given to the constructor. The choices live in the window's fields, and each change ends in
 * updateState(), which asks findObstacle() whether there is anything to send. The confirm button
 * is enabled or explained accordingly. A press on it hands the current choices to mirvane.clans,
 * which does the rest.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, url } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { applyHover, onClick } from '../../../engine/listeners.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { rangeArray } from '../../../engine/util/collections.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { drawUnderline } from '../../../framework/ui/kit/drawUnderline.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { fitLines } from '../../../framework/ui/text/fitLines.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Clan } from '../Clan.ts';
import { ClansConfig } from '../ClansConfig.ts';
import { EMBLEMS_AMOUNT, getEmblemFrame } from '../emblems.ts';
import { getShownLevel } from '../getShownLevel.ts';
import { ClanTextField } from './ClanTextField.ts';
import { isWritable } from './names.ts';

const { MIN_REQUIRED_LEVEL, MAX_REQUIRED_LEVEL, CREATION_PRICE, EDITING_PRICE } = ClansConfig;

/** What the founder may ask of others: no more than he has reached himself. */
const listLevels = () =>
  rangeArray(MIN_REQUIRED_LEVEL, Math.max(MIN_REQUIRED_LEVEL, Math.min(getShownLevel(), MAX_REQUIRED_LEVEL)));

/** Founds a clan, or changes the given one. */
export class AddClanWindow extends Window {
  /**
   * Counts from 1, as the frames do.
   */
  private emblem: number;
  private requiredLevel: number;
  /**
   * Worked out once per window, before the constructor's body uses it. If the limits were 5 and
   * 50, a shown level of 3 would leave just 5, a level of 20 would give 5 to 20, and one of 80
   * would give 5 to 50. The outer Math.max keeps the list from being empty.
   */
  private readonly levels = listLevels();
  /**
   * Set by createName() while the window is being built; findObstacle() must not run before that.
   */
  private field!: ClanTextField;
  private emblemPicture!: Sprite;
  private confirm!: Button;

  constructor(private readonly clan?: Clan) {
    super();
    this.emblem = clan?.emblem ?? 1;
    const wanted = clan?.requiredLevel ?? MIN_REQUIRED_LEVEL;
    // A clan may ask for more than this player has reached. Such a level isn't in the list, and
    // the arrows could not move away from it: from 30, with levels up to 20, neither 29 nor 31
    // would be accepted. So the choice starts at the minimum instead.
    this.requiredLevel = this.levels.includes(wanted) ? wanted : MIN_REQUIRED_LEVEL;
  }

  override listBundles(): readonly string[] {
    return ['clan'];
  }

  private getLook() {
    return mirvane.wideMode.read(styles.AddClanWindow);
  }

  protected override onWindowLoaded(): void {
    // Made before the rest because the window's options below need it. Its callback reads the name
    // field when it is pressed, so the field may be created later.
    this.confirm = this.createConfirmButton();
    super.onWindowLoaded({
      name: 'AddClanWindow',
      title: this.clan ? 'AddClanWindow.editingTeam.title' : 'AddClanWindow.creatingTeam.title',
      content: Layout.create([this.createEmblem(), this.createName(), this.createLevel()], {
        ...{ direction: VERTICAL, margin: this.getLook().margin, x: 0 },
      }),
      buttons: [this.confirm],
    });
    // Comes last, as it needs both the name field and the button. A clan opened for editing
    // without changes starts with the button disabled, and so does a new one without a name.
    this.updateState();
  }

  private createArrow(isLeft: boolean, step: (by: 1 | -1) => void): Node {
    const arrow = new Sprite(frame('clan', 'selector_arrow'));
    // One picture serves both sides; it points right by itself.
    if (isLeft) arrow.rotation = 180;
    onClick(arrow, () => {
      mirvane.audio.playSound(url('main', 'click_effect'));
      step(isLeft ? -1 : 1);
    });
    applyHover(arrow);
    return arrow;
  }

  /**
   * Both arrows share one step function, which receives -1 from the left and 1 from the right.
   */
  private between(content: Node, step: (by: 1 | -1) => void): Layout {
    const { margin } = this.getLook().arrows;
    return Layout.create([this.createArrow(true, step), content, this.createArrow(false, step)], {
      ...{ direction: HORIZONTAL, margin, y: 0 },
    });
  }

  /** A name beside what it belongs to; above it where there is no room. */
  private label(text: string, content: Node): Layout {
    const { label: size, labelMargin: margin } = this.getLook();
    const label = generateOnlyText(text, styles.FONTS.CLAN_SETTING_TEXT);
    fitLines(label, size);
    // Read when the label is built, so the arrangement is the one of that moment.
    return mirvane.wideMode.mode === WideMode.VERTICAL
      ? Layout.create([label, content], { direction: VERTICAL, margin: 0, x: 0 })
      : Layout.create([label, content], { direction: HORIZONTAL, margin, y: 0 });
  }

  // ---- what can be chosen

  private createEmblem(): Node {
    const { emblem: places } = this.getLook();
    const box = createScale9Sprite(frame('windows', 'windows_group_bg_png'), Scale9Rect.TwoPixelXY);
    box.setContentSize(places.width, places.height);
    this.emblemPicture = new Sprite(getEmblemFrame(this.emblem));
    fitToBox(this.emblemPicture, places.picture);
    box.addChild(this.emblemPicture).setPositionRound(places.picture);
    const edit = generateOnlyText('AddClanWindow.edit', styles.FONTS.CLAN_CHANGE_EMBLEM_TEXT);
    edit.fitTo(places.width);
    box.addChild(edit).setPositionRound(places.edit);
    box.addChild(drawUnderline(edit, { x: edit.x, y: edit.y - places.line, height: 4 }));
    const step = (by: 1 | -1) => this.changeEmblem(by);
    // The word below the picture does the same as the right arrow.
    onClick(edit, () => step(1));
    return this.between(box, step);
  }

  /** After the last one comes the first. */
  private changeEmblem(by: 1 | -1): void {
    // The subtraction makes the number count from 0 for the remainder, and the last 1 undoes it.
    // From 12 forward: (11 + 1 + 12) % 12 + 1 = 1. From 1 back: (0 - 1 + 12) % 12 + 1 = 12;
    // without the added amount the remainder would be negative. An unknown emblem 13, shown as the
    // first, steps on to 2 and back to 12, just as 1 would.
    this.emblem = ((this.emblem - 1 + by + EMBLEMS_AMOUNT) % EMBLEMS_AMOUNT) + 1;
    this.emblemPicture.setSpriteFrame(getEmblemFrame(this.emblem));
    this.updateState();
  }

  private createName(): Node {
    this.field = ClanTextField.create({
      ...{ ...this.getLook().name, text: this.clan?.name },
      placeholder: 'AddClanWindow.teamNamePlaceholder',
      // Typing can change the obstacle at any letter, so the button is judged anew with each
      // change.
      onChange: () => this.updateState(),
    });
    return this.label('AddClanWindow.teamNameLabel', this.field);
  }

  private createLevel(): Node {
    const box = createScale9Sprite(frame('clan', 'text_field'), Scale9Rect.TwoPixelXY);
    const { width, height } = this.getLook().level;
    box.setContentSize(width, height);
    const text = generateOnlyText(this.requiredLevel, styles.FONTS.CLAN_SETTING_TEXT);
    box.addChild(text).setPosition(width / 2, height / 2);
    const step = (by: 1 | -1) => {
      const next = this.requiredLevel + by;
      // Levels stop at both ends, whereas emblems go round. Nothing is updated then, as nothing
      // has changed.
      if (!this.levels.includes(next)) return;
      this.requiredLevel = next;
      text.setString(next);
      this.updateState();
    };
    return this.label('AddClanWindow.requiredLevel', this.between(box, step));
  }

  // ---- the button

  private createConfirmButton(): Button {
    // The given clan decides word and price together, so the caption can't mix the two cases.
    const [word, price] = this.clan ? [textKey('Edit'), EDITING_PRICE] : [textKey('Create'), CREATION_PRICE];
    return Button.create({
      ...{ ...this.getLook().button, text: `${Messages.get(word)} $$ ${price}` },
      type: styles.UI.Button.Images.button_blue,
      onClicked: () => {
        // Taken at the moment of the press, so the latest choices are sent. For a new clan the
        // clanId is undefined, and one call serves both founding and editing.
        const { clan, emblem, requiredLevel } = this;
        mirvane.clans!.create({ clanId: clan?.id, name: this.field.value, emblem, requiredLevel });
      },
    });
  }

  /** Why there is nothing to send. */
  private findObstacle(): string | undefined {
    const { clan, emblem, requiredLevel } = this;
    const name = this.field.value;
    // The order decides which reason the player reads: an empty name gets its own text before
    // isWritable() is asked. The comparison with the old values comes last and matters for editing
    // alone.
    if (!name) return 'AddClanWindow.emptyNameTooltip';
    if (!isWritable(name)) return 'AddClanWindow.invalidNameTooltip';
    // All three must match. Without a clan this is undefined, so a new one is never held back for
    // lack of changes.
    const isSame =
      clan && name === clan.name && emblem === clan.emblem && requiredLevel === clan.requiredLevel;
    return isSame ? 'AddClanWindow.noChangesToEdit' : undefined;
  }

  private updateState(): void {
    const { confirm } = this;
    const { tooltipManager } = mirvane;
    const text = this.findObstacle();
    // The old explanation goes first in either case: the reason may have changed, as from an empty
    // name to an invalid one, or it may be gone.
    tooltipManager.remove(confirm);
    if (text) {
      confirm.disable();
      tooltipManager.create(confirm, { text, position: styles.UI.Tooltip.LOCATION.above });
    } else confirm.enable();
  }
}
