/*
 * Joins a text input with two labels drawn by the game, one for the hint and one for the text. The
 * input holds the value, and the labels follow it: update compares them on each frame and decides
 * which of them is seen. Beginning and ending an edit merely set a flag that update reads.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import type { Size } from '../../../engine/geometry.ts';
import { TextInput } from '../../../engine/input/TextInput.ts';
import { Node } from '../../../engine/Node.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { __generateNotLocalizedText, generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { getFontName } from '../../../framework/ui/text/fontName.ts';
import type { LabelTTF } from '../../../framework/ui/text/LabelTTF.ts';
import { mirvane } from '../../../mirvane.ts';
import { ClansConfig } from '../ClansConfig.ts';

interface TextFieldOptions extends Size {
  /** A message key: what belongs here. */
  placeholder: string;
  text?: string;
  onChange?(): void;
  onReturn?(): void;
}

const HINT_OPACITY = 140;

/**
 * A line to write a clan's name in. The page lays its own field over the canvas; while nothing here can be pressed,
 * the game draws the text in its place, so that whatever covers it is seen.
 */
export class ClanTextField extends Node {
  private readonly input: TextInput;
  private readonly hint: LabelTTF;
  private readonly drawn: LabelTTF;
  private isEdited = false;

  constructor(private readonly options: TextFieldOptions) {
    super();
    const { width, height, placeholder, onChange, onReturn } = options;
    const { padding, fontSize } = styles.ClanTextField;
    const font = { ...styles.FONTS.CLAN_SETTING_TEXT, size: fontSize };
    this.hint = generateOnlyText(placeholder, font);
    this.hint.opacity = HINT_OPACITY;
    this.drawn = __generateNotLocalizedText('', font);
    const { r, g, b } = font.color!;
    // Padding is taken off on both sides, as for the hint, so that input and labels begin at the
    // same place and have the same room.
    this.input = new TextInput({
      ...{ width: width - 2 * padding, height, maxLength: ClansConfig.NAME_LENGTH, fontSize },
      ...{ fontFamily: `"${getFontName()}"`, color: `rgb(${r}, ${g}, ${b})` },
      onBegin: () => {
        this.isEdited = true;
      },
      onEnd: () => {
        this.isEdited = false;
      },
      onChange: () => onChange?.(),
      onReturn: () => onReturn?.(),
    });
  }

  override build(): void {
    const { width, height, text = '' } = this.options;
    const { padding } = styles.ClanTextField;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    const plate = createScale9Sprite(frame('clan', 'text_field'), Scale9Rect.TwoPixelXY);
    plate.setContentSize(width, height);
    this.addChild(plate).setPosition(width / 2, height / 2);
    this.hint.fitTo(width - 2 * padding, height);
    for (const label of [this.hint, this.drawn]) {
      label.setAnchorPoint(0, 0.5);
      this.addChild(label).setPosition(padding, height / 2);
    }
    this.input.value = text;
    this.addChild(this.input, 1).setPosition(padding, 0);
    // Without this, update would not run, and neither label would follow the input.
    this.scheduleUpdate();
  }

  get value(): string {
    return this.input.value;
  }

  override update(): void {
    const { input, hint, drawn, value } = this;
    const { meta } = mirvane;
    // Covered means that the game has the focus but no node there takes events.
    input.covered = meta.isFocused() && meta.eventNodes.length === 0;
    // An empty field shows its hint until the player starts to edit; while covered it shows it
    // even then.
    hint.visible = value === '' && (input.covered || !this.isEdited);
    drawn.visible = input.covered;
    // The label is set and fitted anew just when it is seen and its text differs. While hidden it
    // may hold an old text, and it catches up on the first frame it is seen.
    if (!drawn.visible || drawn.getString() === value) return;
    drawn.setPlainString(value);
    drawn.fitTo(input.width);
  }
}
