/*
 * Turns a message's gift record into a present that ClanCollector can hand out. The constructor
 * fills gaps in the record, and afterwards only receive() changes the status. The collector
 * matches gifts by key across reloaded lists, where each gift is a new object.
 */
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import type { ClanPresent } from './ClanCollector.ts';
import { ClansConfig } from './ClansConfig.ts';

/** What another member's purchase has left for the player. */
export class ClanGift implements ClanPresent {
  readonly giftId: number;
  readonly messageId: number | undefined;
  readonly messageType: number | undefined;
  readonly reward: RewardMap | undefined;
  private status: number;

  constructor(record: Record<string, unknown>) {
    const fields = new RecordFields(record);
    this.giftId = fields.number('giftId') ?? 0;
    this.messageId = fields.number('messageId');
    this.messageType = fields.number('messageType');
    // Without a reward the collector settles a missed gift and opens nothing.
    this.reward = isRecord(record.data) ? record.data : undefined;
    this.status = fields.number('status') ?? ClansConfig.GIFT_READY;
  }

  getInfo() {
    const { giftId, messageId, messageType, reward, status } = this;
    return { giftId, messageId, messageType, reward, status };
  }

  get key(): string {
    return `gift${this.giftId}`;
  }

  isReceived(): boolean {
    return this.status === ClansConfig.GIFT_RECEIVED;
  }

  receive(): void {
    this.status = ClansConfig.GIFT_RECEIVED;
  }

  /** Coins. */
  getAmount(): number {
    // A missing reward, or a text that is no number, gives NaN, which becomes 0.
    return Number(this.reward?.coins) || 0;
  }
}
