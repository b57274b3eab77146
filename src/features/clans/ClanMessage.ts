import { host } from '../../engine/host.ts';
import { RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { readAvatar } from '../../framework/ui/avatars.ts';
import { mirvane } from '../../mirvane.ts';
import type { ClanPresent } from './ClanCollector.ts';
import { ClanGift } from './ClanGift.ts';
import { ClanHelp } from './ClanHelp.ts';
import { ClansConfig, MESSAGE_TYPE_ENERGY, MESSAGE_TYPE_GIFT } from './ClansConfig.ts';
import { nameMember } from './nameMember.ts';

const { HELP, MESSAGE_HELP_LIFETIME, MESSAGE_GIFT_LIFETIME } = ClansConfig;
const LIFETIMES: Readonly<Record<number, number>> = {
  [MESSAGE_TYPE_ENERGY]: MESSAGE_HELP_LIFETIME,
  [MESSAGE_TYPE_GIFT]: MESSAGE_GIFT_LIFETIME,
};

/** Servers write times as numbers or as texts. */
function readDate(value: unknown): number {
  const time =
    typeof value === 'string' || typeof value === 'number' ? new Date(value).getTime() : Number.NaN;
  return Number.isNaN(time) ? host.now() : time;
}

/** A line in the clan's chat: a request for energy, a gift, or a phrase. */
export class ClanMessage {
  /** A new one has none until the server has taken it. */
  messageId: number | undefined;
  clanId: string | undefined;
  type = MESSAGE_TYPE_ENERGY;
  date = 0;
  playerId = '';
  private playerName = '';
  private playerAvatar = '';
  /** In their order. */
  private helps: readonly ClanHelp[] = [];
  gift: ClanGift | undefined;
  /** Rises with everything that the server tells of it. */
  version = 0;

  /** Set by the line that shows it. */
  onMessagePosted: () => void = () => {};
  onHelpUpdated: () => void = () => {};
  onGiftUpdated: () => void = () => {};

  update(record: Record<string, unknown>): this {
    const fields = new RecordFields(record);
    this.messageId = fields.number('messageId');
    this.clanId = fields.text('clanId');
    this.type = fields.number('type') ?? MESSAGE_TYPE_ENERGY;
    this.date = readDate(record.date);
    this.playerId = fields.text('playerId') ?? '';
    this.playerName = fields.text('playerName') ?? '';
    this.playerAvatar = readAvatar(record.playerAvatar) ?? '';
    const helps = (fields.records('helps') ?? []).map((help) => new ClanHelp(help));
    this.helps = helps.sort((a, b) => a.helpId - b.helpId);
    const [gift] = new RecordFields({ gift: [record.gift] }).records('gift') ?? [];
    this.gift = gift && new ClanGift(gift);
    this.version++;
    return this;
  }

  /** As the server writes it. */
  getInfo() {
    const { messageId, clanId, type, date, playerId, playerName, playerAvatar } = this;
    const helps = this.helps.map((help) => help.getInfo());
    return {
      ...{ messageId, clanId, type, date, playerId, playerName, playerAvatar },
      ...(helps.length > 0 && { helps }),
      ...(this.gift && { gift: this.gift.getInfo() }),
    };
  }

  posted(messageId: number | undefined): void {
    this.messageId = messageId;
    this.onMessagePosted();
  }

  isHelpMessage(): boolean {
    return this.type === MESSAGE_TYPE_ENERGY;
  }

  isGiftMessage(): boolean {
    return this.type === MESSAGE_TYPE_GIFT;
  }

  isUserMessage(): boolean {
    return this.playerId === mirvane.user.id;
  }

  isFresh(): boolean {
    return this.messageId === undefined;
  }

  getPlayerName(): string {
    return nameMember(this.playerId, this.playerName);
  }

  getPlayerAvatar(): string {
    const own = this.isUserMessage() ? mirvane.info.getValue('avatar') : undefined;
    return typeof own === 'string' ? own : this.playerAvatar;
  }

  // ---- energy

  /** More than these the player cannot get. */
  listHelp(): readonly ClanHelp[] {
    return this.helps.slice(0, HELP.times);
  }

  /** What the player has been given and has not taken. */
  listReadyHelp(): readonly ClanHelp[] {
    return this.listHelp().filter((help) => !help.isReceived());
  }

  /** All that there is or was in it for the player. */
  listPresents(): readonly ClanPresent[] {
    return [...(this.isUserMessage() ? this.listHelp() : []), ...(this.gift ? [this.gift] : [])];
  }

  canHelp(): boolean {
    const { helps } = this;
    return helps.length < HELP.times && !helps.some(({ senderId }) => senderId === mirvane.user.id);
  }

  getTotalHelp(): number {
    return this.isHelpMessage() ? HELP.energy * HELP.times : 0;
  }

  /** Whoever has asked sees what he has taken, all others what was given. */
  getCurrentHelp(): number {
    const helps = this.listHelp();
    const counted = this.isUserMessage() ? helps.filter((help) => help.isReceived()) : helps;
    return this.isHelpMessage() ? HELP.energy * counted.length : 0;
  }

  // ---- time

  /** Milliseconds; phrases stay. The server's clock may differ from the player's: nothing lasts longer than it does. */
  getTimeLeft(): number | undefined {
    const lifetime = LIFETIMES[this.type];
    return lifetime && Math.min(lifetime, Math.max(0, this.date + lifetime - host.now()));
  }
}
