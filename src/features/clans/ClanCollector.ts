import { openRewards } from '../../framework/rewards/openRewards.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { mirvane } from '../../mirvane.ts';
import { requestAndWait, tellFailure, tellRefusal } from './requests.ts';

/** What one member has for another: energy that he asked for, or a gift. */
export interface ClanPresent {
  /** By it the player remembers that he has asked for it. */
  readonly key: string;
  readonly reward: RewardMap | undefined;
  isReceived(): boolean;
  receive(): void;
}

function add(rewards: readonly RewardMap[]): RewardMap {
  const sum: Record<string, unknown> = {};
  for (const [type, value] of rewards.flatMap(Object.entries))
    sum[type] = typeof value === 'number' ? Number(sum[type] ?? 0) + value : value;
  return sum;
}

/**
 * Gives each present once. The server books it and may never be heard: so the player's record says what he has asked
 * for until the goods are in it, and the next list of messages says what has become of that.
 */
export class ClanCollector {
  /** Their answers, or the windows that give them, are still to come. */
  private readonly underWay = new Set<string>();

  collect(present: ClanPresent, path: string, data: object, give: () => void, onUnclear: () => void): void {
    const userClan = mirvane.userClan!;
    const { key } = present;
    const wasAsked = userClan.isAsked(key);
    userClan.ask(key);
    this.underWay.add(key);
    requestAndWait(
      path,
      { userId: mirvane.user.id, ...data },
      {
        readsNothing: true,
        onSuccess: () => {
          this.underWay.delete(key);
          userClan.settle(key);
          present.receive();
          give();
        },
        onRefused: (error) => {
          this.underWay.delete(key);
          tellRefusal(error);
          // The server also refuses a present that an earlier question has brought already, whose answer was lost.
          if (wasAsked) onUnclear();
          else userClan.settle(key);
        },
        onFailure: () => {
          this.underWay.delete(key);
          tellFailure();
        },
      },
    );
  }

  /** These are all that there is for the player now. What he has missed comes when nothing else has his attention. */
  giveMissed(presents: readonly ClanPresent[]): void {
    const userClan = mirvane.userClan!;
    const { meta } = mirvane;
    const missed: ClanPresent[] = [];
    for (const key of userClan.listAsked()) {
      if (this.underWay.has(key)) continue;
      const present = presents.find((each) => each.key === key);
      if (present?.isReceived() && present.reward) missed.push(present);
      else userClan.settle(key);
    }
    if (missed.length === 0) return;
    for (const { key } of missed) this.underWay.add(key);
    const open = () => {
      openRewards(add(missed.map(({ reward }) => reward!)));
      for (const { key } of missed) {
        this.underWay.delete(key);
        userClan.settle(key);
      }
    };
    meta.displayWhenFreeFocus({ focus: 'clanPresents', action: (done) => meta.openWindow(done, open) });
  }
}
