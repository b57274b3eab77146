import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { url } from '../../boot/resources/links.ts';
import { isKnockoutGame } from '../../boot/shortcuts.ts';
import { once } from '../../engine/util/callbacks.ts';
import type { Competition } from '../../features/missions/competition/Competition.ts';
import type { Competitor } from '../../features/missions/competition/Competitor.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import type { Step } from '../../framework/core/ActionPlayer.ts';
import type { Availability } from '../../framework/core/Availables.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import { Random } from '../../framework/core/Random.ts';
import { RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { RewardsList } from '../../framework/rewards/RewardsList.ts';
import { GameBase } from '../../levels/game/GameBase.ts';
import { GameSaver } from '../../levels/game/GameSaver.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';
import type { BaseBoosterBefore } from '../boosters/before/BaseBoosterBefore.ts';
import { Lantern } from '../lantern/Lantern.ts';
import { settleOutcome } from '../outcome/settleOutcome.ts';
import { Prolongation } from '../prolongation/Prolongation.ts';
import { Rumble } from '../rounds/Rumble.ts';
import { levelPlot } from '../way/levelPlot.ts';
import type { LevelGameParts } from './LevelGameParts.ts';
import { LevelStake } from './LevelStake.ts';
import { costsLife } from './levelLives.ts';
import { createLevelRewards, getBasicGold, type LevelRewards, readLevelRewards } from './levelRewards.ts';
import { runningLevel } from './runningLevel.ts';

/** How a level has ended. */
export type Outcome = 'victory' | 'lost' | 'gaveUp';

export interface LevelGameOptions {
  /** What the player takes along. */
  boostersBefore?: readonly BaseBoosterBefore[];
}

/** How moves are added. */
export interface MovesOptions {
  /** Milliseconds until they are seen. */
  delay?: number;
  animate?: boolean;
  boosterBefore?: boolean;
  /** Presents that come along with bought ones. */
  bonus?: number;
}

const { TYPE_TREASURE_SEARCH, TYPE_STICKERS_COLLECTION, TYPE_SLOT_MACHINE, TYPE_LEVELPASS } = missionTypes;
const { TYPE_COMBO, TYPE_COLLECT_MARK, TYPE_BURN_NEARBY, TYPE_LETTER } = missionTypes;
/** Levels bring what their small games are paid with, and what is collected for the others lies in the levels. */
const PRIMARY = [TYPE_TREASURE_SEARCH, TYPE_STICKERS_COLLECTION, TYPE_SLOT_MACHINE, TYPE_LEVELPASS];
const SECONDARY = [TYPE_COMBO, TYPE_COLLECT_MARK, TYPE_BURN_NEARBY, TYPE_LETTER];

const SAVED_TYPES = ['match3', 'board'];
const NO_LIMIT = -1;

interface LevelEvents {
  outcome: [outcome: Outcome];
  /** Coins were collected. */
  rewardSoft: [amount: number, source?: unknown];
}

/**
 * A game on a level that is won or lost. What its end brings and costs is in the player's records in the turn in which
 * it ends; the scene shows it afterwards.
 */
export abstract class LevelGame extends GameBase<LevelEvents> {
  /** From there on gold lies in the levels of games that have it. */
  static readonly LEVEL_WITH_COINS_AVAILABLE: Availability = { level: 0.47 };

  /** What games of its type can do. */
  abstract readonly parts: LevelGameParts;
  outcome: Outcome | undefined;
  readonly boostersBefore: readonly BaseBoosterBefore[];
  primaryMission: Mission | undefined;
  secondaryMission: Mission | undefined;
  /** The last duel of a row: it looks hard. */
  isLastRound = false;
  /** By which the player knows the level. */
  levelNo = mirvane.user.getVirtualLevel();
  /** Gold can be collected in the level, and is counted beside it. */
  levelWithCoins = false;
  /** Gold that the level brings even if none is collected. */
  basicGold = 0;
  rewards: LevelRewards = {};
  /** What lets the player go on with a level that is nearly lost. */
  readonly prolongation = new Prolongation(this);
  readonly stake = new LevelStake();
  /** What the player has got when the level had ended. */
  prizes: RewardsList | undefined;
  /** Whom the player races in this level. */
  competition: Competition | undefined;
  /** How many are left, and how many there were; -1 where they are not counted. */
  moves = NO_LIMIT;
  beginMoves = NO_LIMIT;
  onCloverAdded: () => void = () => {};
  onGoldRewardAdded: () => void = () => {};
  /** Tells once that somebody plays the level; called with the first move. */
  readonly reportUniqueStart = once(() => this.logUniqueStart());
  private readonly showUpSteps: { priority: number; step: Step }[] = [];
  private firstMoveHappened = false;

  constructor(level: Level, options: LevelGameOptions = {}) {
    super(level, options);
    this.boostersBefore = options.boostersBefore ?? [];
  }

  /** Called once, before anything is shown. */
  begin(): this {
    const { level } = this;
    const { missionManager, user } = mirvane;
    levelPlot.isPassedAllEpisodes = user.isPassedAll();
    LevelStake.returnForgotten();
    runningLevel.game = this;
    if (this.levelWithTutorial()) Random.seed(level.getHumanReadableNumber() - 1);
    level.lastPlay = undefined;
    if (this.isRumble()) this.beginDuel();
    this.userStatus.start();
    if (level.isRegular() && level.isNew()) {
      this.primaryMission = missionManager.findRunningMission(PRIMARY);
      this.secondaryMission = missionManager.findRunningMission(SECONDARY);
    }
    this.basicGold = getBasicGold(level);
    const fresh = createLevelRewards(this);
    this.rewards = readLevelRewards(this.savedGame.rewards) ?? fresh;
    const lantern = Lantern.Get();
    if (lantern?.isActive(level)) lantern.onStart();
    this.addShowUpStep(0, (next) => {
      mirvane.boosters?.onGameStarted(this);
      next();
    });
    this.addShowUpStep(3, (next) => this.executeBoostersBefore(next));
    this.addShowUpStep(6, (next) => this.showStartMessage(next));
    const livesBefore = new RecordFields(this.savedGame).number('livesBefore');
    if (livesBefore !== undefined) this.stake.resume(livesBefore);
    else if (costsLife(level)) this.stake.takeLife();
    return this;
  }

  /** It is one of a row of duels. Other levels may come between them. */
  isRumble(): boolean {
    return isKnockoutGame() && this.level.isRegular();
  }

  /** The player's next level is another one, however this one ends. */
  private beginDuel(): void {
    if (!mirvane.knockout || mirvane.knockout.outcome) mirvane.knockout = new Rumble();
    this.isLastRound = mirvane.knockout.isLastRound();
    this.savedGame = {};
    mirvane.user.incLevel();
  }

  /** What the scene will often show can be made ahead. */
  initPool(): void {}

  /** Somebody explains the level: it has to be the same for all. */
  protected levelWithTutorial(): boolean {
    return false;
  }

  private logUniqueStart(): void {
    const { level } = this;
    this.firstMoveHappened = true;
    if (!this.isKept()) this.stake.touch();
    if (!level.isRegular() && !level.episode.isBonusWorldLevel()) return;
    if (mirvane.user.isUniqueStart(level.episodeNo, level.levelNo, level.getVersion()))
      logEvent(EVENTS.STATS.UNIQUE_START, { hash: level.hash });
  }

  // ---- its beginning

  /** The lowest priority comes first. */
  addShowUpStep(priority: number, step: Step): void {
    this.showUpSteps.push({ priority, step });
  }

  showUp(done: () => void): void {
    const steps = this.showUpSteps.sort((a, b) => a.priority - b.priority);
    mirvane.audio.playSound(url('level_game', 'openlevel_effect'));
    this.counter.turnOn();
    mirvane.meta.compound(
      () => {
        done();
        this.counter.trigger();
      },
      steps.map(({ step }) => step),
    );
  }

  private executeBoostersBefore(done: () => void): void {
    const steps = this.boostersBefore.map(
      (booster): Step =>
        (next) => {
          booster.execute();
          const seconds = booster.getExecuteDuration();
          if (seconds) this.counter.setTimeout(next, 1000 * seconds);
          else next();
        },
    );
    mirvane.meta.compound(done, steps);
  }

  private showStartMessage(done: () => void): void {
    const { config, audio, gameMessage } = mirvane;
    if (!gameMessage || !this.level.isHard() || config.editorMode) {
      done();
      return;
    }
    audio.playSound(url('level_game', 'openlevel_effect_hard'));
    gameMessage.showMessage('message.hardLevel', { callback: done });
  }

  // ---- what is kept of it

  override getInfo(): object {
    return { rewards: this.rewards, livesBefore: this.stake.getLivesBefore() };
  }

  private isKept(): boolean {
    const { episode } = this.level;
    const isOwn = episode.isDailyCup() || episode.isDailyLevel() || episode.isBonusWorldLevel();
    return (episode.isRegular() || isOwn) && !this.isRumble() && SAVED_TYPES.includes(mirvane.config.type);
  }

  override storeSave(): void {
    if (this.outcome || !this.isKept()) return;
    this.stake.spendBoosters();
    super.storeSave();
  }

  private removeSave(): void {
    GameSaver.removeSave(GameBase.getStoreKey(this.level));
    mirvane.synchronizer?.addUpdateTask(`games${this.level.episode.slot}`);
  }

  /** Whoever leaves before it counts may go on later, and pays a life again. */
  private releaseSave(): void {
    const key = GameBase.getStoreKey(this.level);
    const { livesBefore, ...saved } = GameSaver.load(key) ?? {};
    if (livesBefore === undefined) return;
    GameSaver.saveInfo(key, saved);
    mirvane.synchronizer?.addUpdateTask(`games${this.level.episode.slot}`);
  }

  /** Developers have tapped a rival: the game may say what it knows of him. */
  revealPlayer({ name, id, force }: Competitor): void {
    console.log(`Rival ${name ?? id}, force ${force}`);
  }

  // ---- what is collected

  addClover(missionType: Mission['type'], amount: number, silent = false): void {
    if (missionType !== this.secondaryMission?.type) return;
    this.rewards.clover = (this.rewards.clover ?? 0) + amount;
    if (!silent) this.onCloverAdded();
  }

  addGoldReward(amount: number, silent = false): void {
    this.rewards.gold = (this.rewards.gold ?? 0) + amount;
    if (!silent) this.onGoldRewardAdded();
  }

  addSoftReward(amount: number, source?: unknown): void {
    this.rewards.coins = (this.rewards.coins ?? 0) + amount;
    this.trigger('rewardSoft', amount, source);
  }

  /** Stars that it adds to a daily cup. */
  getDailyCupStars(): number {
    return 1;
  }

  // ---- moves

  /** How much of the level is done, from 0 to 1. */
  getPercentOfCompletion(): number {
    return 0;
  }

  setMoves(moves: number, _options?: MovesOptions): void {
    this.moves = moves;
  }

  /** Those that were spent stay spent. What somebody has paid for in the middle of a level is kept with it. */
  addMoves(amount: number, options?: MovesOptions): void {
    this.beginMoves += amount;
    this.setMoves(this.moves + amount, options);
    if (!this.stake.isUntouched) this.storeSave();
  }

  /** Whether the player can leave as if he had never come. */
  stillNoPenalty(): boolean {
    if (this.isRumble() || this.outcome || this.level.episode.isBonusRound()) return false;
    switch (mirvane.config.type) {
      case 'board':
        return true;
      case 'tile3':
        return this.getPercentOfCompletion() === 0;
      case 'solitaire':
        return !this.firstMoveHappened;
      default:
        return this.moves === this.beginMoves;
    }
  }

  // ---- lives

  /** Whether whoever loses it now loses the life that it has taken. */
  paysWithLives(): boolean {
    return this.stake.getLivesBefore() !== undefined && costsLife(this.level);
  }

  giveLife(): void {
    this.stake.touch();
    this.stake.returnLife();
  }

  // ---- its end

  /** Says how the level has ended. Only the first call counts. */
  setOutcome(outcome: Outcome): void {
    if (this.outcome) return;
    this.outcome = outcome;
    console.log(`OUTCOME: ${outcome}`);
    mirvane.user.incProgressCompare(outcome === 'victory' ? 30 : 1);
    if (outcome === 'gaveUp') this.releaseSave();
    else this.removeSave();
    settleOutcome(this);
    this.trigger('outcome', outcome);
  }

  win(): void {
    this.setOutcome('victory');
  }

  lose(): void {
    this.setOutcome('lost');
  }

  giveUp(): void {
    this.setOutcome('gaveUp');
  }

  /** They belong to the player from now on; their window only shows them. */
  receivePrizes(): void {
    this.prizes = new RewardsList(this.rewards, { event: EVENTS.EARN.LEVEL_REWARD });
    this.prizes.receiveRewards();
  }

  override stop(): void {
    if (this.stopped) return;
    super.stop();
    if (!this.outcome) LevelStake.returnForgotten();
    this.competition?.stop();
    mirvane.competitionStatistics.onGameStop(this);
    mirvane.exclamation?.disable();
    if (runningLevel.game === this) runningLevel.game = undefined;
  }
}
