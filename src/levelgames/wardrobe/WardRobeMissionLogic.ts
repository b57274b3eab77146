import { json } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { hasJson } from '../../boot/resources/resolve.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import type { MissionLogic } from '../../features/missions/MissionLogic.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import { RecordFields } from '../../framework/core/storage/RecordFields.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { RewardWindow } from '../../framework/rewards/RewardWindow.ts';
import { Dialogue } from '../../framework/ui/dialogues/Dialogue.ts';
import { DialogueView } from '../../framework/ui/dialogues/DialogueView.ts';
import { PersonsLibrary } from '../../framework/ui/persons/PersonsLibrary.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';
import { listGifts, stages } from './costumes.ts';

export type CostumeStage =
  { stage: number; progress: number; finished?: undefined } | { stage: 12; finished: true };

/** Seasons in which the hero wears a costume of their own. Of several that run, the last one of the list counts. */
const SEASONS = ['valentines', 'xmas', 'memorial'];
const seasonHero = composed(
  () => SEASONS.filter((season) => hasJson(season, 'hero_json')),
  (season) => json(season, 'hero_json'),
);
const said = composed(
  stages.map((_, stage) => stage),
  (stage) => `WardrobeDialogue.stage${stage}.text0`,
);

/** Dresses the hero: each new level is a point, and some points are a costume. */
export class WardRobeMissionLogic implements MissionLogic {
  /** So many costumes are finished, and the player has not seen the last one. */
  stageToShow: number | undefined;

  constructor(readonly mission: Mission) {
    // The page was closed before its gift was given.
    if (this.getMissingGifts()) this.stageToShow = this.getCurrentStage().stage;
    this.refreshSkin();
  }

  static find(): WardRobeMissionLogic | undefined {
    const mission = mirvane.missionManager.findRunningMission(missionTypes.TYPE_WARDROBE);
    return mission?.logic as WardRobeMissionLogic | undefined;
  }

  onUpdateMission(): void {
    this.refreshSkin();
  }

  /** From now on the hero wears it wherever he is seen. */
  refreshSkin(): void {
    const { eventManager, user } = mirvane;
    const season = SEASONS.filter((name) => eventManager.isActive(name)).at(-1);
    const isDrawn = season !== undefined && hasJson(season, 'hero_json');
    const hero = isDrawn ? seasonHero(season) : PersonsLibrary.getPerson('hero')?.json;
    const skin = `skin_${this.getCurrentStage().stage}`;
    if (hero) Spine.updateSkin(season ? `wardrobe_${season}` : 'wardrobe', hero, skin);
    user.trigger('heroSkinUpdated', skin);
  }

  skipNext(): boolean {
    return this.mission.isRunning() && this.stageToShow !== undefined;
  }

  // ---- points

  getCurrentStage(): CostumeStage {
    let rest = this.mission.result;
    for (const [stage, size] of stages.entries()) {
      if (rest < size) return { stage, progress: rest };
      rest -= size;
    }
    return { stage: 12, finished: true };
  }

  getProgressForStage(stage: number): number {
    return stages.slice(0, stage).reduce((sum, size) => sum + size, 0);
  }

  processEvent(): void {
    this.addPoints(1);
  }

  addPoints(points: number): void {
    const { stage: before } = this.getCurrentStage();
    this.mission.update(points);
    const { stage } = this.getCurrentStage();
    if (stage !== before) this.stageToShow = stage;
  }

  /** The rest of the costume for gold. Once the event has ended there is nobody to dress, and nothing is sold. */
  buyRest(price: number): boolean {
    const current = this.getCurrentStage();
    if (current.finished || !this.mission.isRunning() || !mirvane.user.spendHard('wardrobe', price))
      return false;
    this.addPoints(stages[current.stage]! - current.progress);
    return true;
  }

  /** A reward can bring whole costumes. */
  reachStage(stage: number): void {
    const missing = this.getProgressForStage(stage) - this.mission.result;
    if (missing > 0 && this.mission.isRunning()) this.addPoints(missing);
  }

  // ---- gifts

  /** The details know the last costume whose gift was given. */
  private getMissingGifts(): RewardMap | undefined {
    const given = new RecordFields(this.mission.details).number('giftedStage') ?? 0;
    return listGifts(given, this.getCurrentStage().stage);
  }

  private markGifts(): void {
    this.mission.details.giftedStage = this.getCurrentStage().stage;
    mirvane.missionManager.save();
  }

  /** The gifts of all costumes up to this one that the player does not have. */
  givePrize(done: () => void): void {
    const gifts = this.getMissingGifts();
    if (!gifts) {
      done();
      return;
    }
    mirvane.meta.openWindow(done, () => {
      RewardWindow.createWardRobeWindow(gifts).open();
      this.markGifts();
    });
  }

  /** What was not given by then comes with the end of the mission. */
  receiveReward(): RewardMap | undefined {
    const gifts = this.getMissingGifts();
    if (gifts) this.markGifts();
    return gifts;
  }

  canRemoveSilently(): boolean {
    return !this.getMissingGifts();
  }

  canRemove(): boolean {
    return true;
  }

  // ---- the hero's word

  runReceiveDialogue(done: () => void): void {
    const key = said(this.getCurrentStage().stage - 1);
    const texts: string[] = [];
    for (let line = key; Messages.has(line); line = key.replace(/0$/, String(texts.length))) texts.push(line);
    if (texts.length === 0) {
      done();
      return;
    }
    const options = { autoClose: true, autoScroll: false, showUp: true } as const;
    const talk = new Dialogue(
      texts.map((text) => ({ text })),
      options,
    );
    talk.on('afterClose', done);
    new DialogueView(talk).open();
    talk.run();
  }
}
