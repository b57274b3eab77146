/*
 * Reads one answer to an energy request and keeps whether the asker has taken it. ClanMessage
 * sorts these by helpId and counts the received ones; ClanCollector finds them by key and calls
 * receive() once the server has agreed.
 */
import { RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { readAvatar } from '../../framework/ui/avatars.ts';
import type { ClanPresent } from './ClanCollector.ts';
import { ClansConfig } from './ClansConfig.ts';
import { nameMember } from './nameMember.ts';

/** What one member has answered to a request for energy. */
export class ClanHelp implements ClanPresent {
  readonly helpId: number;
  readonly messageId: number | undefined;
  /** Of what it answers. */
  readonly messageType: number | undefined;
  readonly senderId: string;
  readonly senderName: string;
  readonly senderAvatar: string;
  private status: number;

  constructor(record: Record<string, unknown>) {
    const fields = new RecordFields(record);
    this.helpId = fields.number('helpId') ?? 0;
    this.messageId = fields.number('messageId');
    this.messageType = fields.number('messageType');
    this.senderId = fields.text('senderId') ?? '';
    this.senderName = nameMember(this.senderId, fields.text('senderName'));
    this.senderAvatar = readAvatar(record.senderAvatar) ?? '';
    this.status = fields.number('status') ?? ClansConfig.HELP_READY;
  }

  /**
   * The same for every help, whatever the record says: 5 energy, so the 6 that listHelp() lets
   * through bring 30 at most.
   */
  readonly reward = { energy: ClansConfig.HELP.energy };

  getInfo() {
    const { helpId, messageId, messageType, status, senderId, senderName, senderAvatar } = this;
    return { helpId, messageId, messageType, status, senderId, senderName, senderAvatar };
  }

  /**
   * The prefix keeps help 7 and gift 7 apart in the one set of asked keys.
   */
  get key(): string {
    return `help${this.helpId}`;
  }

  isReceived(): boolean {
    return this.status === ClansConfig.HELP_RECEIVED;
  }

  receive(): void {
    this.status = ClansConfig.HELP_RECEIVED;
  }
}
