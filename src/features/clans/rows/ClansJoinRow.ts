/*
 * Shows a clan that a player may join as a table row, with its member count and a button. Whether
 * the clan is full and whether it is appropriate decide the caption of the button, its state and
 * the explanation attached to it. The joining itself is left to the join callback of whoever makes
 * the row.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import type { Button } from '../../../framework/ui/Button.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import type { Clan } from '../Clan.ts';
import { ClansConfig } from '../ClansConfig.ts';
import { type ClansRecord, ClansRow, type ClansRowOptions } from './ClansRow.ts';

export interface JoinOptions extends ClansRowOptions {
  /** Calls back when the player has to stay outside. */
  join(onRefused: () => void): void;
}

/** A clan that looks for members. */
export class ClansJoinRow extends ClansRow {
  protected override readonly hasPlaces = false;

  constructor(
    record: ClansRecord,
    private readonly clan: Clan,
    { join, ...options }: JoinOptions,
  ) {
    // The button goes dead at the first press, so one row can't send two requests at once. It
    // comes back when join() reports a refusal; after a success it stays disabled.
    const action = (button: Button) => {
      button.disable();
      join(() => button.enable());
    };
    // buttonData stands after the spread and so wins over one passed in the options.
    super(record, {
      ...options,
      buttonData: { text: nameButton(clan), disabled: !clan.isAppropriate(), action },
    });
  }

  /** Why the player can't come in. */
  private findObstacle(): string | undefined {
    const { clan } = this;
    // Being full is checked first, so a clan that is both full and too demanding is reported as
    // full. The level case returns finished text, the translated words followed by the number,
    // while this one returns a key.
    if (clan.isFull()) return 'ClanErrors.clanIsFull';
    return clan.isAppropriate()
      ? undefined
      : `${Messages.get('AddClanWindow.requiredLevel')} ${clan.requiredLevel}`;
  }

  protected override createButtons() {
    const [button] = super.createButtons();
    const obstacle = this.findObstacle();
    if (obstacle) this.explain(button!, obstacle);
    return [button!];
  }

  protected override createData(): Node {
    const { width, height, icon: room, text } = this.getLook().members;
    const amount = generateTTFText(
      `${this.clan.membersCount}/${ClansConfig.MAX_SIZE}`,
      styles.FONTS.CLANS_ROW_DATA_TEXT,
    );
    amount.fitTo(text.width);
    const icon = new Sprite(frame('clan_table', 'players_icon'));
    fitToBox(icon, room);
    const content = Layout.create([icon, amount], { direction: HORIZONTAL, margin: text.margin, y: 0 });
    const box = this.createBox(content, width, height);
    // The box explains a full clan too, with the same text as the button.
    if (this.clan.isFull()) this.explain(box, 'ClanErrors.clanIsFull');
    return box;
  }
}

/**
 * A plain function rather than a method, because it is called within the arguments of super(),
 * where this can't be used yet. It tests in the same order as findObstacle(), so caption and
 * explanation agree.
 */
function nameButton(clan: Clan): string {
  if (clan.isFull()) return 'ClansJoinRow.full';
  return clan.isAppropriate()
    ? textKey('Join')
    : `${Messages.get('ClansJoinRow.level')} ${clan.requiredLevel}`;
}
