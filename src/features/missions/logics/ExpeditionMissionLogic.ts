import { EVENTS, EXPEDITIONS_LOG_SINCE } from '../../../boot/base/events.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { host } from '../../../engine/host.ts';
import { findLast } from '../../../engine/util/collections.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { localPushTypes } from '../../../framework/core/localPushTypes.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { loadPastTime } from '../../../framework/core/storage/loadPastTime.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import { bringGoodsHome } from '../../../merge/game/bringHome.ts';
import { currentMerge, type Merge } from '../../../merge/game/Merge.ts';
import { ofJourneys } from '../../../merge/game/ofJourneys.ts';
import { forgetBoard, isOtherJourney } from '../../../merge/game/storedBoard.ts';
import { mirvane } from '../../../mirvane.ts';
import type { PageId } from '../../../units/families/Family.ts';
import { findDonorForce } from '../../hud/forces/forcesTable.ts';
import { isLostJourney } from '../isLostJourney.ts';
import type { Mission } from '../Mission.ts';
import type { MissionLogic } from '../MissionLogic.ts';

/** The player is called back when he has stayed away for so long, and every so often besides. */
const getAttentionTimeout = () => parseInterval(mirvane.config.debugMode ? '10 minutes' : '2 days');
const PERIODIC_PUSH_TIMEOUT = parseInterval('3 days');
/** After this time a journey that is over goes without a farewell. */
const AUTO_REMOVE_TIMEOUT = parseInterval('14 days');

/** What the player brings home: the last of these blocks that he has opened decides. */
const PRIZES = new Map<string, RewardMap>([
  ['fog1', { coins: 10 }],
  ['fog6', { coins: 10, lives: 10 }],
  ['fog16', { coins: 20, lives: 20 }],
  ['fog26', { coins: 30, lives: 30 }],
  ['fog36', { coins: 50, lives: 50 }],
]);

const FAREWELL = { person: { role: 'king', emotion: 'happy' }, text: 'ExpeditionFinishWindow.text' };

/** A journey to another board, from the first sight of it in the travel book to what the player brings home. */
export class ExpeditionMissionLogic implements MissionLogic {
  constructor(
    private readonly mission: Mission,
    isNew: boolean,
  ) {
    if (isNew) this.begin();
  }

  private get page(): PageId {
    return this.mission.record.id as PageId;
  }

  private begin(): void {
    const { mission, page } = this;
    const { forces, offerManager, travelBook, unitsLibrary } = mirvane;
    if (!isLostJourney(mission.record)) {
      forgetBoard(mission.record.slot!);
      unitsLibrary.resetFamilies(this.listOwnFamilies());
    }
    travelBook.onNewExpedition(mission.type);
    offerManager.clearForceByMission(mission.type);
    forces.clearForce(findDonorForce(mission.record.slot!));
    if (mirvane.user.registered > EXPEDITIONS_LOG_SINCE) logEvent(EVENTS.EXPEDITIONS.PLAY + page);
  }

  /** The families that the player can meet nowhere else now. */
  private listOwnFamilies(): string[] {
    const { families, travelBook } = mirvane;
    const isLive = (id: PageId) => {
      const page = id === this.page ? undefined : travelBook.getPageById(id);
      return !!page && (page.isMain() || !!page.findMission()?.isRunning());
    };
    return [...families.listExpeditionCodes(this.page)].filter(
      (code) => !families.get(code)!.expeditions.some(isLive),
    );
  }

  // ---- on the way

  /** The player has come to its board. */
  onVisit(): void {
    const { EXPEDITION, EXPEDITION_PERIODIC } = localPushTypes;
    const left = this.mission.getTimeLeft();
    const attention = getAttentionTimeout();
    if (left >= attention) mirvane.localPushes.sendPush(EXPEDITION, attention);
    const { EXPEDITION_PUSH_PLANNING_TIME: key } = DataLoaderTypes;
    if (left < PERIODIC_PUSH_TIMEOUT || loadPastTime(key) + PERIODIC_PUSH_TIMEOUT >= host.now()) return;
    mirvane.localPushes.sendPush(EXPEDITION_PERIODIC, PERIODIC_PUSH_TIMEOUT);
    DataLoader.save(key, host.now());
  }

  stop(isRemoved: boolean): void {
    if (isRemoved) {
      if (!this.hasLeft() && this.isVisited()) this.giveUp(this.mission.record.slot!);
      return;
    }
    mirvane.travelBookHint.checkMission(this.mission);
    // Whoever is on its board sees the farewell now, and not only when he has closed the next window.
    if (mirvane.travelBook.getCurrentPage().id === this.page)
      currentMerge()?.setTimeout(() => mirvane.meta.trigger(), 0);
  }

  /** The player has never come back to its board. */
  private giveUp(slot: string): void {
    bringGoodsHome(slot);
    forgetBoard(slot);
  }

  // ---- home again

  /** A board that the player never saw has nothing to give. Whoever has left his has a prize to come. */
  canRemoveSilently(): boolean {
    // Whoever has left the page open for weeks still stands on its board.
    if (this.hasLeft() || this.canShowCompleted()) return false;
    return this.mission.finishTime() + (this.isVisited() ? AUTO_REMOVE_TIMEOUT : 0) <= host.now();
  }

  private isVisited(): boolean {
    return !isOtherJourney({ id: this.page, slot: this.mission.record.slot! });
  }

  /** The farewell is said on its board. Whoever has heard it and closed the page finds his prize at home. */
  canShowCompleted(): boolean {
    const page = mirvane.travelBook.getCurrentPage();
    return this.hasLeft() ? page.isMain() : page.id === this.page;
  }

  private hasLeft(): boolean {
    return this.mission.details.explored !== undefined;
  }

  blowUp(done: () => void): void {
    const { meta, travelBook } = mirvane;
    const game = currentMerge();
    if (this.hasLeft() || !game) {
      done();
      return;
    }
    const children = this.mission.getChildMissions();
    meta.compound(done, [
      (next) => game.unitStories.showUnitStory(next, FAREWELL),
      (next) => ofJourneys.sweepBoard(game, next),
      (next) => game.quests.finishAll(next),
      ...children.map((child) => (next: () => void) => {
        // Nobody can go on with it, or buy a ticket for levels that he cannot reach any more.
        child.complete();
        child.displayCompleted(next);
      }),
      (next) => {
        // At home the fog of this board is out of sight.
        this.mission.details.explored = findExplored(game);
        mirvane.missionManager.save();
        travelBook.gotoMainScene(next);
      },
    ]);
  }

  getPrize(): RewardMap | undefined {
    return PRIZES.get(String(this.mission.details.explored));
  }
}

/** The farthest of the blocks that bring a prize; an empty text when the player has opened none. */
function findExplored({ fogs }: Merge): string {
  return findLast([...PRIZES.keys()], (fog) => fogs.isExplored(fog)) ?? '';
}
