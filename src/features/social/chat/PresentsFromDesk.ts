import { getRunningScene } from '../../../boot/base/runningScene.ts';
import { openRewards } from '../../../framework/rewards/openRewards.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { hasRoom } from '../../missions/hasRoom.ts';
import type { Chat } from './Chat.ts';
import type { ChatGift } from './ChatGift.ts';

type Presents = Extract<ChatGift, { kind: 'presents' }>;

/** Units that a player can use although he has not met their families yet. */
const FOR_EVERYBODY = ['landmark', 'dragonpack', 'underseapack', 'sea2pack', 'hlpack', 'xmpack'];

/** Rewards of the help desk: the player accepts them in the chat and gets them on his board. */
export class PresentsFromDesk {
  private waiting: { reward: RewardMap; onGiven(): void } | undefined;

  constructor(private readonly chat: Chat) {}

  /** Leads to the board that they are for. Until the player stands there they are still offered. */
  take({ reward, expedition }: Presents, onGiven: () => void): void {
    const { chat } = this;
    const page = expedition === undefined ? undefined : mirvane.travelBook.getPageById(expedition);
    if (!page) {
      this.waiting = { reward, onGiven };
      chat.closing = true;
      getRunningScene()?.closeAction?.();
      return;
    }
    const action = (done: () => void) => {
      chat.closing = true;
      page.gotoExpedition(() => {
        chat.closing = false;
        if (page.isCurrent()) this.waiting = { reward, onGiven };
        done();
      });
    };
    mirvane.meta.displayIfFree({ focus: 'closeScene', action });
  }

  areWaiting(): boolean {
    return this.waiting !== undefined;
  }

  /** Those that the player can't take now are offered in the chat again. */
  give(): void {
    const { reward, onGiven } = this.waiting!;
    this.waiting = undefined;
    if (!hasRoom(reward) || !areKnown((reward.unit as UnitReference[] | undefined) ?? [])) return;
    const { meta } = mirvane;
    meta.displayIfFree({
      focus: 'chatPresentsWindow',
      action: (done) =>
        meta.openWindow(done, () => {
          openRewards(reward);
          onGiven();
        }),
    });
  }
}

function areKnown(units: readonly UnitReference[]): boolean {
  const { families, unitsLibrary } = mirvane;
  const isKnown = (unit: UnitReference) =>
    unitsLibrary.isOpened(unit) ||
    FOR_EVERYBODY.includes(unit.code) ||
    families.getStage(unit.code, unit.stage)?.climbable;
  const isFine = units.every(isKnown);
  if (!isFine) currentMerge()?.centerHint.create({ text: 'RestartWindow.OnError' });
  return isFine;
}
