/*
 * Holds one goal of the player: which events count towards it, how many are counted, and when it
 * is reached. `isApplicable` judges an event without changing anything, and `addProgress` counts
 * without judging, so an event has to be put to the first before the second is called. The fixed
 * description comes from `entry`, while goal, progress, unit and freshness come from the stored
 * record, and `save` turns them back into that form. Title, picture and lesson are worked out anew
 * at each call. Changes of progress and selection are told to listeners as events.
 */
import { frame } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { EventEmitter } from '../../engine/EventEmitter.ts';
import { toArray } from '../../engine/util/collections.ts';
import { Messages } from '../../framework/core/Messages.ts';
import type { DialogueData } from '../../framework/ui/dialogues/Dialogue.ts';
import { showCount } from '../../map2d/gameEvents.ts';
import { Equals } from '../../map2d/unitKeys.ts';
import { IsApplicable, type UnitPattern } from '../../map2d/unitPatterns.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import {
  BUILD,
  BUY_FREE_UNIT,
  COMPLETE_MINING,
  HARVEST,
  MERGE,
  MINE,
  OPEN_UNIT,
  OPENFOG,
  PRIZE_HARVESTED,
  SPAWN,
} from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';
import type { MergeLesson } from '../lessons/MergeTutorials.ts';
import type { QuestEntry, QuestGoal, QuestPicture } from './QuestEntry.ts';
import type { QuestInfo } from './questsRecord.ts';

/** What the game tells about an event. */
export interface QuestEvent {
  unit?: UnitReference;
  affected?: unknown;
  tab?: string | number;
  fog?: string;
  /** How much it counts. */
  amount?: number;
}

/** The player looks at his success before it is celebrated. */
const JOY = 1000;
const OFFERS = 'specialoffer';
const HERO_TYPES = ['hero', 'rphero'];
/** Quests of these types are about a unit, and count only what concerns it. */
const UNIT_TYPES = [
  ...[SPAWN, OPEN_UNIT, BUILD, MINE, HARVEST, PRIZE_HARVESTED],
  ...[COMPLETE_MINING, BUY_FREE_UNIT],
];

/**
 * Covers just these types. `getTitle` casts to them, so a quest of another type, such as MERGE,
 * has to get its title earlier, from its hook for instance.
 */
const title = composed(
  [SPAWN, BUILD, HARVEST, MINE, BUY_FREE_UNIT, OPENFOG, OPEN_UNIT],
  (type) => `Quest.${type}.title`,
);

/** A small goal of the player's. */
export class Quest extends EventEmitter<{ updateProgress: []; select: []; unselect: [] }> {
  readonly id: string;
  readonly config: QuestGoal;
  readonly unit: UnitPattern | undefined;
  readonly goal: number;
  progress: number;
  selected = false;
  private fresh: boolean;

  constructor(
    private readonly game: Merge,
    readonly entry: QuestEntry,
    { id, goal, progress = 0, fresh, unit }: QuestInfo,
  ) {
    super();
    this.id = id;
    this.config = entry.quest;
    // A unit that was chosen when the quest began goes before the one in the entry.
    this.unit = unit ?? entry.quest.unit;
    this.goal = goal ?? 1;
    // Stored progress is brought into the range from 0 to the goal: with a goal of 5, 7 becomes 5
    // and -1 becomes 0.
    this.progress = Math.max(0, Math.min(progress, this.goal));
    this.fresh = fresh === 1;
  }

  get type(): string {
    return this.config.type;
  }

  /**
   * The unit is compared by identity and written only when it is another object than the entry's,
   * so that an ordinary quest takes it from the entry again when it is loaded. A missing `fresh`
   * is read back as false.
   */
  save(): QuestInfo {
    const { id, goal, progress, unit, config } = this;
    return {
      ...{ id, goal, progress },
      ...(this.fresh && { fresh: 1 }),
      ...(unit && unit !== config.unit && { unit }),
    };
  }

  // ---- its course

  /** The player has not been told of it yet. */
  isFresh(): boolean {
    return this.fresh;
  }

  setFresh(fresh: boolean): void {
    this.fresh = fresh;
  }

  isFinished(): boolean {
    return this.progress >= this.goal;
  }

  isApplicable(type: string, { unit, affected, tab }: QuestEvent = {}): boolean {
    const { config } = this;
    const units = (toArray(affected) ?? []) as readonly UnitReference[];
    // What is bought ready needs no builder.
    const isBought = type === SPAWN && config.type === BUILD && units[0]?.code === OFFERS;
    // This has to come before the types are compared: the event says SPAWN and the quest BUILD, so
    // the next line would turn it down.
    if (isBought) return IsApplicable(this.unit, unit ?? {});
    if (type !== config.type) return false;
    if (type === MERGE) {
      const isWanted = !config.unit || units.some((each) => Equals(config.unit, each));
      // One wanted unit among those merged is enough, but `minUnits` counts them all: with 5, a
      // merge of three does not count.
      return isWanted && units.length >= (config.minUnits ?? 0);
    }
    if (type === BUY_FREE_UNIT) return tab === config.tab;
    // The event's own unit goes before the first affected one. Types outside `UNIT_TYPES`, such as
    // OPENFOG, count whatever the unit is.
    return !UNIT_TYPES.includes(type) || IsApplicable(this.unit, unit ?? units[0] ?? {});
  }

  /**
   * An amount of 0 counts as 1, and nothing goes beyond the goal: 3 of 5 with an amount of 99
   * gives 5. The count is saved before `showCount` gets its callback, so it is kept whenever the
   * display follows.
   */
  addProgress(amount = 1): void {
    if (this.isFinished()) return;
    const { counter, quests } = this.game;
    this.progress = Math.min(this.progress + (amount || 1), this.goal);
    quests.save();
    showCount(() => {
      if (this.isFinished()) counter.setTimeout(() => {}, JOY);
      this.trigger('updateProgress');
      mirvane.sideBar.resetByClassName('QuestsSideBarIcon');
    });
  }

  /**
   * Jumps to the goal and saves. Unlike `addProgress` it triggers no event and shows nothing.
   */
  finish(): void {
    if (this.isFinished()) return;
    this.progress = this.goal;
    this.game.quests.save();
  }

  // ---- the player follows one of them

  onClick(): void {
    this.game.quests.select(this);
  }

  select(): void {
    // Listeners hear only of real changes; a second call in a row is silent.
    if (this.selected) return;
    this.selected = true;
    this.trigger('select');
  }

  unselect(): void {
    if (!this.selected) return;
    this.selected = false;
    this.trigger('unselect');
  }

  // ---- what is said and shown of it

  getTitle(): string {
    const { entry, unit, type } = this;
    const own = entry.dynamic?.getTitle?.(unit);
    if (own !== undefined) return own;
    const { code = '', stage } = unit ?? {};
    if (code === 'wands') return Messages.get('Quest.wands.title');
    const name = stage === undefined ? '' : mirvane.unitsLibrary.getUnitName({ code, stage });
    const { type: family = '', units = [] } = mirvane.families.get(code) ?? {};
    // Holds for the last stage of a hero's family: with 6 units that is stage 5. An unknown family
    // has the type '' and never gets here.
    if (HERO_TYPES.includes(family) && stage === units.length - 1)
      return Messages.get('Quest.hero.title', { name });
    return entry.campaign
      ? Messages.get(`Quest.${this.id}.title`, { name })
      : Messages.get(title(type as Parameters<typeof title>[0]), { name });
  }

  getIcon(): QuestPicture | undefined {
    const { entry, unit, type } = this;
    const own = entry.dynamic?.getIcon?.(unit);
    if (own) return own;
    if (type === OPENFOG) return frame('unit_icons', 'fog_icon_png');
    return UNIT_TYPES.includes(type) && unit?.code ? { code: unit.code, stage: unit.stage ?? 0 } : undefined;
  }

  getDialogue(): DialogueData | undefined {
    return this.entry.dialogue;
  }

  getTutorial(forFinish?: boolean): MergeLesson | undefined {
    const { tutorial, finishTutorial } = this.entry;
    const lesson = this.game.page.board.lessons[(forFinish ? finishTutorial : tutorial) ?? ''];
    // Only a filter that answers exactly false withholds the lesson; one without a filter is given
    // as it is.
    return lesson?.filter?.(this.game) === false ? undefined : lesson;
  }

  showTutorial(done: () => void, forFinish?: boolean): void {
    this.game.tutorial.showTutorial(this.getTutorial(forFinish), done);
  }

  /** After a new start of the game. A quest that is still to be announced brings its lesson then. */
  replayTutorial(): void {
    if (this.fresh || this.isFinished()) return;
    const lesson = this.getTutorial();
    if (lesson?.replayOnReload) this.game.tutorial.triggerTutorial(lesson);
  }
}
