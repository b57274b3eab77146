import { Environment } from '../../../boot/Environment.ts';
import { url } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { EventEmitter } from '../../../engine/EventEmitter.ts';
import { findLast } from '../../../engine/util/collections.ts';
import { ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { asPlayer } from '../../../framework/core/RestClient.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord } from '../../../framework/core/storage/RecordFields.ts';
import { SLOT_MAIN } from '../../../levels/slots.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import { Harvested } from '../../../merge/save/Harvested.ts';
import { mirvane } from '../../../mirvane.ts';
import { isApplicable } from './ChatGift.ts';
import { ChatMessage, MESSAGE_TYPE, type MessageType } from './ChatMessage.ts';
import { PresentsFromDesk } from './PresentsFromDesk.ts';

const RELOAD_INTERVAL = ONE_MINUTE;
/** The player's first levels leave him alone with the island. */
const FIRST_LEVEL = { usual: 9, early: 6 };
const DISABLE_STREAM = { text: 'Disable console stream', tag: 'stream_off' };

const dates = new Map<string, Intl.DateTimeFormat>();

/** "24 December 2026", as the player's language writes it. */
function formatDate(time: number): string {
  const language = mirvane.settings.language || 'en-US';
  let format = dates.get(language);
  if (!format) {
    format = new Intl.DateTimeFormat(language, { year: 'numeric', month: 'long', day: 'numeric' });
    dates.set(language, format);
  }
  return format.format(time);
}

interface ChatEvents {
  loaded: [];
  messagesUpdated: [];
  removeMessagesByType: [type: MessageType];
  updatePlaceholder: [text?: string];
  /** It could not be sent. */
  returnMessageBack: [text: string];
}

/**
 * The player's conversation with the help desk. The server keeps it; the game asks for it again and again, and tells
 * its views what has changed.
 */
export class Chat extends EventEmitter<ChatEvents> {
  /** What is shown: messages, and the lines that the game puts between them. */
  messages: ChatMessage[] = [];
  hasUnread = false;
  /** Some message of this run was, or is, unread. */
  wasUnreadMessages = false;
  activeDialogueId: string | undefined;
  /** What the next message is about. */
  categoryTag: string | undefined;
  /** What the player has not sent yet, or what came back: it outlives the scene. */
  draft = '';
  /** The player types. */
  editingMode = false;
  /** The scene is being left: its views stay as they are. */
  closing = false;
  readonly presents = new PresentsFromDesk(this);
  /** Set by whoever knows its views. */
  openScene: (done: () => void) => void = (done) => done();
  private notFirstLoad = false;
  /** Gifts that were answered here, until the server knows. */
  private readonly processed = new Set<string>();
  /** The conversation as it came last, as long as nothing was added to it here. */
  private received: string | undefined;

  start(): this {
    const stored = DataLoader.load(DataLoaderTypes.CHAT);
    if (isRecord(stored) && isRecord(stored.processed))
      for (const id of Object.keys(stored.processed)) this.processed.add(id);
    mirvane.timeouts.setInterval(() => this.reload(), RELOAD_INTERVAL);
    return this;
  }

  private storeSave(): void {
    const processed = Object.fromEntries([...this.processed].map((id) => [id, true]));
    DataLoader.save(DataLoaderTypes.CHAT, { processed });
  }

  /** Whether the player is offered to write. Whoever was written to always is. */
  isAvailable(): boolean {
    const { config, paymentsHistory, platform, user } = mirvane;
    const { helpDesk } = platform.traits;
    if (config.wysiwygMode) return false;
    if (this.hasUnread) return true;
    if (helpDesk === 'answers') return false;
    if (paymentsHistory.classify() > 0) return true;
    const isMerge = config.type === 'merge';
    const game = isMerge ? currentMerge() : undefined;
    const first = helpDesk === 'early' ? FIRST_LEVEL.early : FIRST_LEVEL.usual;
    if (game && game.gameLevel.getLevel() < first) return false;
    return user.checkAvailable({ registered: '3 days', ...(!isMerge && { level: 1 }) });
  }

  // ---- loading

  /** The first look is always taken: an answer of the desk opens the chat to everybody. */
  reload(): void {
    if (this.notFirstLoad && !this.isAvailable()) return;
    if (!mirvane.environment.hasScene([Environment.SCENE_MAIN, Environment.SCENE_CHAT])) return;
    this.notFirstLoad = true;
    this.load(undefined, () => {});
  }

  /** Whoever does not say what follows a failure waits for the answer, and hears that none comes. */
  load(onSuccess: () => void = () => {}, onFailure = () => this.printConnectionError()): void {
    const path = `/chat/messages/${encodeURIComponent(mirvane.user.id)}`;
    const receive = (answer: unknown) => {
      this.processMessages(Array.isArray(answer) ? answer.filter(isRecord) : []);
      this.trigger('loaded');
      onSuccess();
    };
    mirvane.restClient.get(path, undefined, receive, onFailure, asPlayer());
  }

  processMessages(records: readonly Readonly<Record<string, unknown>>[]): void {
    const text = JSON.stringify(records);
    if (text === this.received && this.processed.size === 0) return;
    this.received = text;
    this.messages = [];
    this.hasUnread = false;
    let dialogueId: string | undefined;
    let date: string | undefined;
    let isStreaming: boolean | undefined;
    for (const message of records.map(ChatMessage.fromData)) {
      if (dialogueId !== undefined && dialogueId !== message.dialogueId)
        this.messages.push(ChatMessage.createSeparator(dialogueId));
      dialogueId = message.dialogueId;
      const day = formatDate(message.postDate);
      if (day !== date) this.messages.push(ChatMessage.createServiceMessage(day));
      date = day;
      if (this.isUnread(message)) {
        this.hasUnread = true;
        this.wasUnreadMessages = true;
      }
      this.confirmAgain(message);
      if (message.isTurningOnConsoleStream()) {
        isStreaming = true;
        this.messages.push(ChatMessage.createServiceMessage('ChatConsoleStreamSwitchOn', message.id));
      } else if (message.isTurningOffConsoleStream()) {
        isStreaming = false;
        this.messages.push(ChatMessage.createServiceMessage('ChatConsoleStreamSwitchOff', message.id));
      } else this.messages.push(message);
    }
    this.switchStream(isStreaming);
    this.finishList(dialogueId);
    if (this.closing) return;
    this.trigger('removeMessagesByType', MESSAGE_TYPE.TEMPORARY);
    this.trigger('removeMessagesByType', MESSAGE_TYPE.OFFLINE);
    this.trigger('messagesUpdated');
  }

  private isUnread(message: ChatMessage): boolean {
    return (message.isResponse && !message.readByUser) || this.isOffered(message);
  }

  /** The player can take or decline it now. */
  isOffered(message: ChatMessage): boolean {
    const { gift, id } = message;
    return !!gift && !message.isGiftTaken() && !this.processed.has(id) && isApplicable(gift);
  }

  /** The server has not heard that the gift was answered, or has just confirmed it. */
  private confirmAgain(message: ChatMessage): void {
    if (!message.hasGift() || !this.processed.has(message.id)) return;
    if (message.isGiftTaken()) {
      this.processed.delete(message.id);
      this.storeSave();
    } else mirvane.restClient.post('/chat/acceptGift', { id: message.id }, undefined, undefined, asPlayer());
  }

  private switchStream(isStreaming: boolean | undefined): void {
    const { consoleStream } = mirvane;
    if (isStreaming)
      consoleStream?.enable(() => this.postMessage(DISABLE_STREAM.text, DISABLE_STREAM.tag, true));
    else if (isStreaming === false) consoleStream?.disable();
  }

  /** Where nothing is left to answer, the player may begin something new. */
  private finishList(dialogueId: string | undefined): void {
    const isEmpty = this.messages.length === 0;
    if (isEmpty) this.messages.push(ChatMessage.createServiceMessage('ChatGreetingMessage'));
    else if (this.getLastMessage()?.isClosing()) this.messages.push(ChatMessage.createSeparator(dialogueId!));
    else {
      this.activeDialogueId = dialogueId;
      return;
    }
    if (!this.wasUnreadMessages) this.messages.push(ChatMessage.createCategoryButtons());
  }

  /** The last one of a dialogue. */
  getLastMessage(): ChatMessage | undefined {
    return findLast(this.messages, ({ dialogueId, status }) => Boolean(dialogueId && status));
  }

  isFromActiveOrUnreadDialogue({ dialogueId }: ChatMessage): boolean {
    if (dialogueId === this.activeDialogueId) return true;
    const last = this.getLastMessage();
    return this.wasUnreadMessages && last !== undefined && dialogueId === last.dialogueId;
  }

  markAsRead(): void {
    const data = { userid: mirvane.user.id };
    mirvane.restClient.post('/chat/markAsRead', data, undefined, undefined, asPlayer());
  }

  /** One line below all others, until the server answers again. */
  printConnectionError(): void {
    this.messages = this.messages.filter(({ type }) => type !== MESSAGE_TYPE.OFFLINE);
    this.trigger('removeMessagesByType', MESSAGE_TYPE.OFFLINE);
    this.append(ChatMessage.createOfflineNotice());
    this.trigger('messagesUpdated');
  }

  /** The server does not know of it: what it sends next is read anew. */
  private append(message: ChatMessage): void {
    this.messages.push(message);
    this.received = undefined;
  }

  // ---- writing

  selectCategory(tag: string, placeholder: string): void {
    const isChosen = this.categoryTag === tag;
    this.categoryTag = isChosen ? undefined : tag;
    this.trigger('updatePlaceholder', isChosen ? '' : placeholder);
    this.trigger('messagesUpdated');
  }

  postMessage(text: string, categoryTag = this.categoryTag, silent = false): void {
    const { friends, paymentsHistory, restClient, settings, user } = mirvane;
    const temporary = ChatMessage.createTemporaryMessage(text);
    this.append(temporary);
    if (!silent) this.trigger('messagesUpdated');
    const own = friends?.getPlayer().name;
    const isNameless = !own || own === Messages.get(textKey('Friends.You'));
    restClient.post(
      '/chat/message',
      {
        message: text,
        userid: user.id,
        isresponse: 0,
        payerlevel: paymentsHistory.classify() || (paymentsHistory.isPayer() ? 1 : 0),
        name: isNameless ? Messages.get('LeadersWindow.player') : own,
        language: settings.language,
        source: user.source,
        categoryTag,
        level: user.getHumanReadableNumber(),
      },
      () => {
        this.categoryTag = undefined;
        this.trigger('updatePlaceholder');
        this.load(() => this.trigger('removeMessagesByType', MESSAGE_TYPE.CATEGORIES));
      },
      () => {
        this.messages = this.messages.filter((message) => message !== temporary);
        if (silent) return;
        this.draft = [text, this.draft].filter(Boolean).join(' ');
        this.trigger('removeMessagesByType', MESSAGE_TYPE.TEMPORARY);
        this.trigger('returnMessageBack', text);
        this.printConnectionError();
      },
      asPlayer(),
    );
  }

  // ---- gifts

  /** Declined is only what changes the player's place in the game. */
  acceptGift(message: ChatMessage, isAccepted: boolean): void {
    const { gift, id } = message;
    if (!gift || this.processed.has(id)) {
      this.reload();
      return;
    }
    const confirm = () => this.confirmGift(id);
    if (!isAccepted) {
      confirm();
      return;
    }
    mirvane.audio.playSound(url('main', 'shop_buy_effect'));
    if (gift.kind === 'presents') this.presents.take(gift, confirm);
    else if (gift.kind === 'restore') mirvane.synchronizer?.getProgress(gift.id, confirm);
    else {
      if (gift.kind === 'progress') moveTo(gift);
      else if (gift.kind === 'metha') gift.take();
      else if (gift.kind === 'harvested') giveHarvested(gift.amounts);
      confirm();
    }
  }

  /** In the turn in which it is given, so that it is never given twice. */
  private confirmGift(id: string): void {
    this.processed.add(id);
    this.storeSave();
    mirvane.restClient.post('/chat/acceptGift', { id }, () => this.reload(), undefined, asPlayer());
  }
}

function moveTo({ level, episode }: { level: number; episode: number }): void {
  const { user } = mirvane;
  Object.assign(user, { level, episode });
  user.save();
}

function giveHarvested(amounts: Readonly<Record<string, number>>): void {
  const known = mirvane.unitsLibrary.listAvailableByType('fruit');
  const given = Object.entries(amounts).filter(([code]) => known.includes(code));
  Harvested.create(SLOT_MAIN).addList(Object.fromEntries(given));
  mirvane.user.incProgressCompare();
}
