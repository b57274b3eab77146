import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { url } from '../../boot/resources/links.ts';
import { host } from '../../engine/host.ts';
import type { Node } from '../../engine/Node.ts';
import { findLast } from '../../engine/util/collections.ts';
import { RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { openRewards } from '../../framework/rewards/openRewards.ts';
import { RewardsList } from '../../framework/rewards/RewardsList.ts';
import { mirvane } from '../../mirvane.ts';
import { ClanCollector, type ClanPresent } from './ClanCollector.ts';
import type { ClanGift } from './ClanGift.ts';
import type { ClanHelp } from './ClanHelp.ts';
import { ClanMessage } from './ClanMessage.ts';
import { ClansConfig, MESSAGE_TYPE_ENERGY } from './ClansConfig.ts';
import { request, requestAndWait, tellFailure, tellRefusal } from './requests.ts';

const readMessages = (answer: Record<string, unknown>) => new RecordFields(answer).records('messages') ?? [];
const byNumber = (a: ClanMessage, b: ClanMessage) =>
  (a.messageId ?? Number.POSITIVE_INFINITY) - (b.messageId ?? Number.POSITIVE_INFINITY) || 0;

/** The chat of the player's clan, with the help that members ask for and the gifts that they leave. */
export class ClanMessages {
  /** The oldest first; those that the server has not taken yet stand at the end. */
  messages: ClanMessage[] = [];
  /** The player's purchase has left a gift, which he has not seen in the chat. */
  isGiftSent = false;
  /** Set by the chat. */
  onMessagesUpdated: () => void = () => {};
  private readonly collector = new ClanCollector();

  start(): this {
    mirvane.userClan!.onLoaded = () => this.loadMessages();
    return this;
  }

  private get clanId(): string | undefined {
    return mirvane.userClan!.id;
  }

  private tellChange(): void {
    mirvane.toolbar.resetByType('clans');
    this.onMessagesUpdated();
  }

  // ---- the list

  /** Goes on without them where they do not come. */
  loadMessages(onDone: () => void = () => {}): void {
    const { config, user } = mirvane;
    const { clanId } = this;
    const take = (messages: ClanMessage[]) => {
      this.messages = messages;
      this.tellChange();
      onDone();
    };
    if (clanId === undefined) {
      take([]);
      return;
    }
    const onFailure = () => {
      tellFailure();
      onDone();
    };
    const before = new Set(this.messages.filter((message) => !message.isFresh()));
    request(
      `/clans/message/list/${encodeURIComponent(clanId)}`,
      { userId: user.id, version: config.version },
      {
        onSuccess: (answer) => {
          // The player may have left meanwhile.
          if (clanId !== this.clanId) return onDone();
          const messages = readMessages(answer).map((record) => new ClanMessage().update(record));
          const known = new Set(messages.map(({ messageId }) => messageId));
          // What the player has written since he asked may be missing there.
          const written = this.messages.filter((own) => !before.has(own) && !known.has(own.messageId));
          take([...messages, ...written].sort(byNumber));
          this.collector.giveMissed(messages.flatMap((message) => message.listPresents()));
        },
        onFailure,
      },
    );
  }

  private updateMessages(records: readonly Record<string, unknown>[]): void {
    for (const record of records) {
      const known = this.messages.find(({ messageId }) => messageId === record.messageId);
      if (known) known.update(record);
      else this.messages.push(new ClanMessage().update(record));
    }
    this.messages.sort(byNumber);
    this.tellChange();
  }

  /** Phrases, and what has not run out. */
  listMessages(): readonly ClanMessage[] {
    const { clanId } = this;
    return this.messages.filter((message) => message.clanId === clanId && message.getTimeLeft() !== 0);
  }

  // ---- writing

  /** Seen at once; one that the server does not take disappears again. */
  postMessage(type: number, { playerId = mirvane.user.id, clanId = this.clanId } = {}): void {
    // A second tap of the same moment.
    if (playerId === mirvane.user.id && this.getUserMessageTimeout(type) > 0) return;
    const message = new ClanMessage().update({ clanId, type, playerId });
    this.messages.push(message);
    this.onMessagesUpdated();
    mirvane.audio.playSound(url('clan', 'send_message_sfx'));
    const takeBack = () => {
      this.messages = this.messages.filter((other) => other !== message);
      this.onMessagesUpdated();
    };
    request(
      '/clans/message/create',
      { userId: playerId, clanId, type },
      {
        onSuccess: (answer) => {
          const messageId = new RecordFields(answer).number('messageId');
          // A list that was read meanwhile may have it already.
          this.messages = this.messages.filter((other) => other === message || other.messageId !== messageId);
          message.posted(messageId);
        },
        onRefused: (error) => {
          tellRefusal(error);
          takeBack();
        },
        onFailure: () => {
          tellFailure();
          takeBack();
        },
      },
    );
  }

  /** Milliseconds until the player may ask for energy, or say anything. */
  getUserMessageTimeout(type?: number): number {
    const isHelp = type === MESSAGE_TYPE_ENERGY;
    const pause = isHelp ? ClansConfig.MESSAGE_HELP_TIMEOUT : ClansConfig.MESSAGE_FLOOD_TIMEOUT;
    const last = findLast(
      this.messages,
      (message) => message.isUserMessage() && (!isHelp || message.isHelpMessage()),
    );
    // The message may bear a time that is still to come here.
    return last ? Math.min(pause, Math.max(0, last.date + pause - host.now())) : 0;
  }

  // ---- energy for others, and for the player

  sendHelp({ messageId }: ClanMessage, userId = mirvane.user.id): void {
    mirvane.audio.playSound(url('clan', 'send_help_sfx'));
    const take = (answer: Record<string, unknown>) => this.updateMessages(readMessages(answer));
    requestAndWait(
      '/clans/message/sendhelp',
      { messageId, userId },
      {
        onSuccess: take,
        onRefused: (error, answer) => {
          tellRefusal(error);
          take(answer);
        },
        onFailure: tellFailure,
      },
    );
  }

  collectHelp(message: ClanMessage, help: ClanHelp, source: Node): void {
    const give = () => {
      const list = new RewardsList(help.reward, { event: 'help' });
      list.receiveRewards();
      list.collectRewardsAnimation(source);
      message.onHelpUpdated();
    };
    this.collect(help, 'help', { helpId: help.helpId }, give);
  }

  collectGift(message: ClanMessage, gift: ClanGift): void {
    const give = () => {
      if (gift.reward) {
        openRewards(gift.reward);
        logEvent(EVENTS.STATS.GIFT_COINS_EARNED, { value: gift.getAmount() });
      }
      message.onGiftUpdated();
    };
    this.collect(gift, 'gift', { giftId: gift.giftId }, give);
  }

  private collect(present: ClanPresent, kind: string, data: object, give: () => void): void {
    const path = `/clans/message/collect${kind}`;
    this.collector.collect(present, path, data, give, () => this.loadMessages());
  }

  // ---- what waits for the player

  private someRunning(test: (message: ClanMessage) => boolean): boolean {
    return this.listMessages().some((message) => message.getTimeLeft() !== undefined && test(message));
  }

  canSendHelp(): boolean {
    return this.someRunning(
      (message) => message.isHelpMessage() && !message.isUserMessage() && message.canHelp(),
    );
  }

  canGrabHelp(): boolean {
    return this.someRunning((message) => message.isUserMessage() && message.listReadyHelp().length > 0);
  }

  canClaimGift(): boolean {
    return this.someRunning(({ gift }) => gift !== undefined && !gift.isReceived());
  }

  needsAttention(): boolean {
    return this.isGiftSent || this.canGrabHelp() || this.canSendHelp() || this.canClaimGift();
  }
}
