import { EVENTS } from '../../../boot/base/events.ts';
import { isRecord, RecordFields } from '../../../framework/core/storage/RecordFields.ts';
import { RewardsList } from '../../../framework/rewards/RewardsList.ts';
import { mirvane } from '../../../mirvane.ts';
import { REQUEST_TYPES, type RequestKind } from './requestKinds.ts';

/** One request as it is stored. */
export interface RequestRecord {
  id: string;
  /** Who has sent it. */
  from: string;
  type: number;
  /** The game has made it up, so that the player thinks of his friend. The server knows nothing of it. */
  fake?: true;
}

/** Something that a friend asks for, or has sent. */
export class FriendRequest {
  /** Shows that it has gone, and lets the gift fly that came with it. */
  onRemoveListener: (gift?: RewardsList) => void = (gift) => gift?.onAnimationFinished();

  constructor(readonly record: RequestRecord) {}

  /** Those of kinds that this game does not know are left out. */
  static read(entry: unknown): FriendRequest | undefined {
    if (!isRecord(entry)) return undefined;
    const fields = new RecordFields(entry);
    const [id, from, type] = [fields.text('id'), fields.text('from'), fields.number('type')];
    if (!id || !from || type === undefined || !REQUEST_TYPES[type]) return undefined;
    return new FriendRequest({ id, from, type, fake: fields.flag('fake') ? true : undefined });
  }

  get kind(): RequestKind {
    return REQUEST_TYPES[this.record.type]!;
  }

  /** The friend is told, and then it is done. Where he cannot be told, the request stays. */
  process(): void {
    const { fbRequest } = this.kind;
    if (fbRequest) mirvane.social.sendRequest(this.record.from, fbRequest, () => this.finish());
    else this.finish();
  }

  /** What it brings is the player's in the same turn in which it goes. It may have been answered twice: once counts. */
  private finish(): void {
    const { friendRequests } = mirvane;
    const { createNewRequestId: answer, gift } = this.kind;
    const event = gift?.gold ? EVENTS.EARN.FRIEND_REQUEST : 'help';
    const rewards = gift && new RewardsList(gift, { event });
    if (!friendRequests?.removeById(this.record.id, () => rewards?.receiveRewards())) return;
    if (answer !== undefined) friendRequests.sendServerRequest(this.record.from, answer);
    this.onRemoveListener(rewards);
  }

  /** Goes without an answer. */
  cancel(): void {
    if (mirvane.friendRequests?.removeById(this.record.id)) this.onRemoveListener();
  }
}
