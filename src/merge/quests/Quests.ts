/*
 * Keeps the list of running quests of one board and takes each quest from its beginning to its
 * prize. First meetings with units, opened fog, offers and the repeated draw all lead to
 * startQuests, which adds fresh quests and saves. Game events then add progress through
 * onGameEvent, while finish and processFresh pay a reached quest or announce fresh ones when
 * nothing has focus and nothing is dragged. The list is replaced and never changed in place, and
 * the selected quest is a member of it or undefined. Call start before anything else, because it
 * completes the table that the other methods read, and destructor at the end to drop the
 * subscriptions.
 */
import { EventEmitter, type Subscription } from '../../engine/EventEmitter.ts';
import { host } from '../../engine/host.ts';
import { once } from '../../engine/util/callbacks.ts';
import { findLast } from '../../engine/util/collections.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { Random } from '../../framework/core/Random.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { RewardsList } from '../../framework/rewards/RewardsList.ts';
import { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { Equals } from '../../map2d/unitKeys.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { OPEN_UNIT, OPENFOG } from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';
import { Quest, type QuestEvent } from './Quest.ts';
import type { QuestEntry, QuestTable } from './QuestEntry.ts';
import { findStoredQuest, InitConfig } from './QuestsConfig.ts';
import { type QuestInfo, readQuests } from './questsRecord.ts';
import { RepeatedQuests } from './RepeatedQuests.ts';

const MOST_QUESTS = 5;
const MOST_ANNOUNCED = 2;
const ICON = 'QuestsSideBarIcon';
const CONTROLS = ['MenuBarGameLevelItem', 'MenuBarCoinsItem'];
/** Until the player hears of what he has begun. */
const START_DELAY = 100;
/** After the prize, before the next lesson. */
const PAUSE = 300;

/** What begins a quest. */
type Trigger = { unit?: UnitReference; fog?: string };

/**
 * The quests of a board. Units and fog begin them, the events of the game count for them, and whenever the game is at
 * rest, reached ones are paid and new ones announced.
 */
export class Quests extends EventEmitter<{ select: [index: number] }> {
  static readonly CONCURRENT_REPEATED_QUESTS = 2;
  static readonly REPEATED_AVAILABLE = { level: 5 };
  static readonly START_REPEATED_TIMEOUT = '1 minute';

  /** In the order in which they began. */
  quests: readonly Quest[] = [];
  /** When the player last reached one. */
  readonly lastFinished = new PastMoment();
  /** What there can be on this board; some have no quests. */
  readonly config: QuestTable | undefined;
  /**
   * Held as an object, but stored as an index into quests, so saveLocal works the index out again
   * on each save.
   */
  private selected: Quest | undefined;
  private subscriptions: readonly Subscription[] = [];

  constructor(private readonly game: Merge) {
    super();
    this.config = game.page.board.quests;
  }

  /**
   * On a board without quests nothing is subscribed, loaded or saved. InitConfig has to run before
   * load, since it fills in the ids, goals and prizes on which stored quests are looked up.
   */
  start(isNewGame: boolean): this {
    const { config, game } = this;
    if (!config) return this;
    InitConfig(game.page);
    const { eventBus } = mirvane;
    this.subscriptions = [
      eventBus.on('unitAvailable', (unit) => this.unitAvailable(unit)),
      eventBus.on('gameCount', (type, event) => this.onGameEvent(type, event)),
    ];
    // A new game writes its empty list at once, so that a record left in the same slot by an
    // earlier game is replaced.
    if (isNewGame) this.save();
    else this.load();
    return this;
  }

  destructor(): void {
    for (const subscription of this.subscriptions) subscription.clear();
  }

  // ---- the record

  private get slot(): string {
    return this.game.level.episode.slot;
  }

  /**
   * Rebuilds the running quests from the record. Entries for which findStoredQuest gives nothing
   * are dropped here. The list must be assigned before the selection, because select ignores a
   * quest that is not in it.
   */
  load(): void {
    const { config, game, slot } = this;
    if (!config || mirvane.gameModes.skipQuests) return;
    const stored = DataLoader.load(DataLoaderTypes.QUESTS + slot);
    // The separate quest record wins; the copy inside the saved game serves only when there is
    // none.
    const record = readQuests(stored ?? game.savedGame.quests);
    this.quests = record.quests.flatMap((info) => {
      const entry = findStoredQuest(game, info);
      return entry ? [new Quest(game, entry, info)] : [];
    });
    for (const quest of this.quests) quest.replayTutorial();
    // An index of 0 or none in the record falls through to the locally stored one. That one may be
    // -1, and quests[-1] is undefined, so the newest quest is taken. With an empty list nothing is
    // selected.
    const chosen = this.quests[record.selected || this.loadSelected()] ?? this.quests.at(-1);
    if (chosen) this.select(chosen);
    // Quests that came from the saved game get a record of their own now, which the next load will
    // find first.
    if (!stored && game.savedGame.quests) this.save();
  }

  private loadSelected(): number {
    const stored = DataLoader.load(DataLoaderTypes.QUESTS_LOCAL + this.slot);
    return (isRecord(stored) ? new RecordFields(stored).number('selected') : undefined) ?? -1;
  }

  getInfo(): { quests: QuestInfo[] } {
    return { quests: this.quests.map((quest) => quest.save()) };
  }

  save(): void {
    if (!this.config) return;
    this.saveLocal();
    DataLoader.save(DataLoaderTypes.QUESTS + this.slot, this.getInfo());
    mirvane.synchronizer?.addUpdateTask(`quests${this.slot}`);
  }

  /**
   * The selection has its own key, so changing it does not write the whole list or queue a
   * synchronization.
   */
  private saveLocal(): void {
    const selected = this.selected ? this.quests.indexOf(this.selected) : -1;
    DataLoader.save(DataLoaderTypes.QUESTS_LOCAL + this.slot, { selected });
  }

  // ---- questions

  isRunning(id: string): boolean {
    return this.quests.some((quest) => quest.id === id);
  }

  isEmpty(): boolean {
    return this.quests.length === 0;
  }

  count(): number {
    return this.quests.length;
  }

  // ---- the one that the player follows

  getSelectedQuest(): Quest | undefined {
    return this.selected;
  }

  select(quest: Quest): void {
    // Selecting the same quest again does nothing, so listeners of 'select' hear only real
    // changes. A quest that has already been removed is ignored as well.
    if (!this.quests.includes(quest) || quest === this.selected) return;
    this.selected?.unselect();
    this.selected = quest;
    quest.select();
    this.trigger('select', this.quests.indexOf(quest));
    this.onSelected();
  }

  /** The given one while it runs, or else the latest that the player knows. */
  chooseSelected(quest?: Quest): void {
    // When the given quest is gone, the search runs from the end and skips fresh quests, which
    // have not been announced yet. The icon is refreshed and the index saved even if no quest is
    // chosen, because the list around it may have changed.
    const isRunning = quest && this.quests.includes(quest);
    const chosen = isRunning ? quest : findLast(this.quests, (other) => !other.isFresh());
    if (chosen) this.select(chosen);
    this.onSelected();
  }

  private onSelected(): void {
    mirvane.sideBar.resetByClassName(ICON);
    this.saveLocal();
  }

  /**
   * Takes quests off the list, whether paid or dropped. The old selection is cleared before
   * chooseSelected looks for a successor; a selection that stays is kept, and only its index is
   * stored anew.
   */
  private remove(gone: readonly Quest[]): void {
    const { selected } = this;
    this.quests = this.quests.filter((quest) => !gone.includes(quest));
    if (selected && gone.includes(selected)) {
      selected.unselect();
      this.selected = undefined;
    }
    this.chooseSelected(selected);
    this.save();
  }

  // ---- how they begin

  /** The player has met the unit for the first time. */
  unitAvailable(unit: UnitReference): void {
    // Running quests count the event before new ones are created, so a quest never gets progress
    // from the very meeting that began it.
    this.onGameEvent(OPEN_UNIT, { unit });
    this.create({ unit });
  }

  create({ unit, fog }: Trigger): void {
    if (mirvane.gameModes.skipQuests) return;
    // Entries without a trigger, such as those begun by offer, never match here. The others have
    // either a unit or a fog, and only that one is compared. A match must also not be running yet,
    // and its filter must not return false.
    const isTriggered = ({ trigger }: QuestEntry) =>
      !!trigger && ('unit' in trigger ? Equals(trigger.unit, unit) : trigger.fog === fog);
    this.startQuests(
      Object.values(this.config ?? {}).filter(
        (entry) =>
          isTriggered(entry) &&
          !this.isRunning(entry.quest.id!) &&
          entry.dynamic?.filter?.({ create: true }) !== false,
      ),
    );
  }

  /** Whoever brings what a quest is about may begin it. */
  offer(id: string): void {
    const entry = this.config?.[id];
    if (entry && !mirvane.gameModes.skipQuests && !this.isRunning(id)) this.startQuests([entry]);
  }

  /**
   * Every id must be a key of the board's table: the quest gets its entry from there, and only the
   * id, unit and goal from the argument. This is how a drawn goal or unit reaches the quest while
   * the table keeps its own. A goal of 12 is passed on as 12; a range such as [3, 5] becomes NaN
   * and then undefined.
   */
  startQuests(entries: readonly QuestEntry[]): void {
    const { config, game } = this;
    if (!config || entries.length === 0) return;
    const begun = entries.map(
      ({ quest: { id = '', unit, goal } }) =>
        new Quest(game, config[id]!, { id, unit, goal: Number(goal) || undefined, fresh: 1 }),
    );
    // New quests go to the end, which keeps the order of beginning that at(-1) and findLast rely
    // on.
    this.quests = [...this.quests, ...begun];
    this.save();
    game.counter.trigger(START_DELAY);
  }

  // ---- what counts for them

  onGameEvent(type: string, event?: QuestEvent): void {
    // The list is walked before fog creates anything, so opening a fog does not count for the
    // quests that it begins.
    for (const quest of this.quests) if (quest.isApplicable(type, event)) quest.addProgress(event?.amount);
    this.finishHeroChestQuests();
    if (type === OPENFOG && event) this.create(event);
  }

  /** There is no hero left whom such a chest could bring. */
  private finishHeroChestQuests(): void {
    // Only a quest with some progress is completed, for example 1 chest of 3. One with no progress
    // is left alone, and applyDynamicFilter can drop it, as its filter fails without a hero.
    if (mirvane.unitsLibrary.getCurrentHero() !== undefined) return;
    for (const quest of this.quests)
      if (quest.id === 'r_open_herochest' && quest.progress > 0) quest.finish();
  }

  /** The player has the best unit of a family: nobody asks for its pieces any more. */
  finishQuestsByUnit(unit: Unit, type: string): void {
    // Both must be of the same family. The last unit of it ends quests for any stage: with a last
    // stage of 6, a quest for stage 4 ends too. A lower unit ends only the quests for exactly its
    // own stage.
    const isConcerned = ({ unit: wanted }: Quest) =>
      wanted?.code === unit.code && (unit.isLast() || wanted.stage === unit.stage);
    for (const quest of this.quests) if (quest.type === type && isConcerned(quest)) quest.finish();
  }

  // ---- how they end

  finish(): void {
    // Pays at most one reached quest in a call; others wait for a later one. While something has
    // focus or a unit is dragged, nothing happens and the quest stays reached.
    const { meta } = mirvane;
    if (meta.isFocused() || this.game.map.dragging) return;
    const quest = this.findReached();
    if (!quest) return;
    const { counter, tutorial } = this.game;
    meta.displayIfFree({
      focus: 'FinishQuest',
      actions: [
        (next) => {
          tutorial.triggerTutorial(quest.getTutorial(true));
          this.celebrate(quest, next);
        },
        (next) => void counter.setTimeout(next, PAUSE),
        (next) => quest.showTutorial(next, true),
      ],
    });
  }

  /** The board is left for good: whatever was reached is paid before, one after another. */
  finishAll(done: () => void): void {
    // Calls itself after each celebration until no reached quest is left, then calls done. This
    // ends because celebrate takes its quest off the list before it goes on.
    const quest = this.findReached();
    if (quest) mirvane.meta.compound(() => this.finishAll(done), [(next) => this.celebrate(quest, next)]);
    else done();
  }

  /**
   * Some quests are over by the state of the game and not by counting. They are marked as finished
   * here, but only up to the first reached quest, where the search stops.
   */
  private findReached(): Quest | undefined {
    return this.quests.find((each) => {
      if (each.entry.dynamic?.finished?.(this.game)) each.finish();
      return each.isFinished();
    });
  }

  private celebrate(quest: Quest, done: () => void): void {
    // The pause before new repeated quests is measured from this moment, not from the closing of
    // the window.
    this.lastFinished.time = host.now();
    // Both the window and the fallback below may call this; once makes sure that the quest is
    // removed and the daily task counted a single time.
    const takeOff = once(() => {
      this.remove([quest]);
      mirvane.dailyTasks.addProgress('FINISH_QUEST');
    });
    const finish = () => {
      // A quest that is still listed was not taken off through the window, so its prize is given
      // without it. After takeOff the quest is gone and nothing is paid here.
      if (this.quests.includes(quest)) payUnseen(quest, takeOff);
      done();
    };
    mirvane.meta.openWindow(finish, () => this.game.windows.openFinishQuest(quest, takeOff));
  }

  // ---- how they are announced

  /** The first one that somebody speaks about or explains, and beside it one without words. */
  getFreshQuestsBatch(): readonly Quest[] {
    // With fresh quests A (no words), B (words), C (words) and D (no words), B leads and A joins
    // it: [B, A]. C and D stay fresh for a later round. If none has words, the first two are
    // announced together.
    const fresh = this.quests.filter((quest) => quest.isFresh());
    const needsWords = (quest: Quest) => !!(quest.getTutorial() ?? quest.getDialogue());
    const leader = fresh.find(needsWords);
    const others = fresh.filter((quest) => !needsWords(quest));
    return [...(leader ? [leader] : []), ...others].slice(0, MOST_ANNOUNCED);
  }

  processFresh(): void {
    const { meta } = mirvane;
    if (meta.isFocused() || this.game.map.dragging) return;
    const batch = this.getFreshQuestsBatch();
    const [leader] = batch;
    if (!leader) return;
    const { silent, controls = CONTROLS } = leader.config;
    const unit = this.listSpeakers(leader);
    meta.displayIfFree({
      focus: 'StartQuest',
      control: controls,
      actions: [
        (next) => {
          if (silent) next();
          else this.game.unitStories.showUnitStory(next, leader.getDialogue(), { unit });
        },
        (next) => {
          this.game.tutorial.triggerTutorial(leader.getTutorial());
          meta.hideControlsWhileFocused(controls);
          // The whole batch stops being fresh before the save, so a reload does not announce it
          // again. Only the leader has its dialogue and lesson shown, since the companion has
          // none.
          for (const quest of batch) quest.setFresh(false);
          this.select(batch.at(-1)!);
          this.save();
          mirvane.sideBar.resetByClassName(ICON);
          if (silent) next();
          else meta.openWindow(next, () => this.game.windows.openStartQuest(batch));
        },
        (next) => leader.showTutorial(next),
      ],
    });
  }

  /** Whom the player sees while a quest is spoken about. */
  private listSpeakers({ entry: { trigger, dialogueTargets } }: Quest): readonly Unit[] {
    // A quest begun by a unit shows at most one built unit of that kind. Otherwise the entry's
    // dialogue targets decide, and without them nobody is shown.
    const { map } = this.game;
    if (trigger && 'unit' in trigger)
      return map.listAvailableUnits((unit) => unit.isBuilt() && Equals(unit, trigger.unit)).slice(0, 1);
    return dialogueTargets ? map.listAvailableUnits(dialogueTargets) : [];
  }

  // ---- those that come again and again

  isRepeatedQuestsAvailable(): boolean {
    const { gameLevel, page } = this.game;
    const pause = parseInterval(Quests.START_REPEATED_TIMEOUT);
    return (
      !!this.config &&
      page.isMain() &&
      gameLevel.getLevel() >= Quests.REPEATED_AVAILABLE.level &&
      this.lastFinished.getLeft(pause) === 0
    );
  }

  /**
   * Fills the free places for repeated quests. With one of them running, 2 - 1 leaves one place.
   * Nothing begins while five or more quests of any kind run.
   */
  runRepeatedQuests(): void {
    if (!this.isRepeatedQuestsAvailable() || this.count() >= MOST_QUESTS) return;
    const running = this.quests.filter(({ id }) => id in RepeatedQuests).length;
    const places = Quests.CONCURRENT_REPEATED_QUESTS - running;
    if (places <= 0) return;
    Random.seed(host.now());
    const possible = Object.values(RepeatedQuests).filter(({ dynamic }) => dynamic?.filter?.({}) !== false);
    const begun: QuestEntry[] = [];
    // The shuffled list is walked until the places are full, so an entry that already runs or
    // finds no unit is replaced by the next one. Fewer may begin when the list runs out.
    for (const entry of Random.shuffle(possible)) {
      if (begun.length === places) break;
      const drawn = this.isRunning(entry.quest.id!) ? undefined : this.generateConfig(entry);
      if (drawn) begun.push(drawn);
    }
    this.startQuests(begun);
  }

  /** The entry with its goal and its unit drawn; nothing when there is no unit for it now. */
  generateConfig(entry: QuestEntry): QuestEntry | undefined {
    const { quest, dynamic } = entry;
    const { goal } = quest;
    // A range is drawn once, here, and the result is stored with the quest. The copies keep the
    // table's own range for the next draw.
    const drawn = { ...quest, goal: typeof goal === 'object' ? Random.random(...goal) : goal };
    if (!dynamic?.getUnit) return { ...entry, quest: drawn };
    const unit = dynamic.getUnit();
    return unit && { ...entry, quest: { ...drawn, unit } };
  }

  /** What some quests depend on has ended. Reached ones are still paid. */
  applyDynamicFilter(): void {
    const gone = this.quests.filter(
      (quest) => !quest.isFinished() && quest.entry.dynamic?.filter?.({}) === false,
    );
    if (gone.length > 0) this.remove(gone);
  }
}

/** Without its window the player gets the prize all the same. */
function payUnseen(quest: Quest, takeOff: () => void): void {
  const prize = new RewardsList(quest.config.prize ?? {});
  // The quest is removed and the list saved before the prize is received.
  takeOff();
  prize.receiveUnseen();
}
