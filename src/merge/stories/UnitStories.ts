import type { Subscription } from '../../engine/EventEmitter.ts';
import { getCenterPoint, type Point } from '../../engine/geometry.ts';
import type { DialogueData } from '../../framework/ui/dialogues/Dialogue.ts';
import { placementWindows } from '../../levels/placements/placementWindows.ts';
import { Unit } from '../../map2d/Unit.ts';
import { GetKey } from '../../map2d/unitKeys.ts';
import { mirvane } from '../../mirvane.ts';
import type { FogBlock } from '../fogs/FogBlock.ts';
import type { Merge } from '../game/Merge.ts';
import type { MergeLesson } from '../lessons/MergeTutorials.ts';
import { readUnitStories, type UnitStory } from './UnitStoriesData.ts';

export interface StoryOptions {
  /** Who is spoken about. */
  unit?: Unit | readonly Unit[];
  /** What the player tries out afterwards. */
  tutorial?: MergeLesson;
  /** Milliseconds before the first word. */
  delay?: number;
  /** The last word has been said. */
  onTold?: () => void;
}

/** These bring their stories with the events that send them. */
const TOLD_ELSEWHERE = ['caravanship', 'kraken', 'seatournament'];
const SHOPS = ['fruitshop', 'resourceshop', 'discountshop'];
/** Before the name of a block, the key of its story. */
const FOG = 'fog_';
/** Without anything to look at the player needs a moment. */
const PAUSE = 600;

/** When something new comes to the island, somebody has a word to say about it. */
export class UnitStories {
  private static data: ReturnType<typeof readUnitStories> | undefined;

  /** The keys of those that are still to be told. */
  private fresh: string[] = [];
  /** It counts as told when its last word has been said. */
  private telling: string | undefined;
  private subscription: Subscription | undefined;

  // What the scene shows.
  /** The board moves in on the unit, and back again. */
  onApproach: (unit: Unit, next: () => void) => void = (_unit, next) => next();
  onLeave: (next: () => void) => void = (next) => next();
  onTell: (dialogue: DialogueData, units: readonly Unit[], done: () => void) => void = (
    _dialogue,
    _units,
    done,
  ) => done();

  constructor(private readonly game: Merge) {}

  start(): this {
    UnitStories.data ??= readUnitStories();
    this.subscription = mirvane.eventBus.on('unitAvailable', (unit) => this.onUnitAvailable(unit));
    const { stories } = this.game.savedGame;
    if (Array.isArray(stories)) this.fresh = stories.filter((key) => this.findStory(key));
    return this;
  }

  save(): readonly string[] | undefined {
    const untold = [this.telling ?? [], this.fresh].flat();
    return untold.length > 0 ? untold : undefined;
  }

  destructor(): void {
    this.subscription?.clear();
  }

  findStory(key: string): UnitStory | undefined {
    const byPage = UnitStories.data?.[key];
    return byPage?.[this.game.page.id] ?? byPage?.default;
  }

  // ---- what there is to tell

  /** The player has met the unit for the first time. */
  onUnitAvailable(unit: unknown): void {
    if (!(unit instanceof Unit) || TOLD_ELSEWHERE.includes(unit.code)) return;
    if (this.add(GetKey(unit))) this.game.counter.trigger();
  }

  onFogOpened({ id }: FogBlock): void {
    this.add(FOG + id);
  }

  private add(key: string): boolean {
    if (!this.findStory(key)) return false;
    this.fresh.push(key);
    this.game.storeSave();
    return true;
  }

  processFresh(): void {
    const { meta } = mirvane;
    if (meta.isFocused() || this.game.map.dragging) return;
    const key = this.fresh.shift();
    const story = key && this.findStory(key);
    if (!story) return;
    this.telling = key;
    const { dialogue, id } = story;
    const onTold = () => {
      this.telling = undefined;
      this.game.storeSave();
    };
    const options = { unit: this.findSubject(key, story), tutorial: this.getTutorial(id), onTold };
    meta.displayIfFree({
      focus: 'StartUnitDialogue',
      action: (done) => this.showUnitStory(done, dialogue, options),
    });
  }

  private findSubject(key: string, { target }: UnitStory): readonly Unit[] {
    const { game } = this;
    const { map } = game;
    if (!key.startsWith(FOG))
      return map.listAvailableUnits((unit) => unit.isBuilt() && GetKey(unit) === key).slice(0, 1);
    const found = target && map.listAvailableUnitsInRegion(key.slice(FOG.length), target);
    return found ? game.findLargestGroup(found) : [];
  }

  getTutorial(id: string | undefined): MergeLesson | undefined {
    return id === undefined ? undefined : this.game.page.board.lessons[`story_${id}`];
  }

  // ---- how it is told

  /** Runs within a flow. */
  showUnitStory(
    done: () => void,
    dialogue: DialogueData | undefined,
    { unit, tutorial, delay, onTold }: StoryOptions = {},
  ): void {
    if (!dialogue || mirvane.gameModes.skipQuests) {
      onTold?.();
      done();
      return;
    }
    const units = [unit ?? []].flat().filter((each) => each.isOnBoard());
    const middle = getCenterPoint(units as (Unit & Point)[]);
    const focus = middle?.onGetView() && middle;
    const { counter, tutorial: lessons } = this.game;
    const findLesson = () => (this.canTeach(units[0]?.code) ? tutorial : undefined);
    const step = (action: (unit: Unit, next: () => void) => void) => (next: () => void) => {
      if (focus) action(focus, next);
      else next();
    };
    mirvane.meta.compound(done, [
      step((each, next) => {
        each.hideAdditionalViews();
        this.onApproach(each, next);
      }),
      (next) => void counter.setTimeout(next, delay ?? (focus ? 0 : PAUSE)),
      (next) => this.onTell(dialogue, units, next),
      (next) => {
        lessons.triggerTutorial(findLesson());
        onTold?.();
        next();
      },
      step((each, next) => {
        this.onLeave(() => {
          each.showAdditionalViews();
          next();
        });
      }),
      (next) => lessons.showTutorial(findLesson(), next),
    ]);
  }

  /** Lessons about a shop end when it closes; before there is one, they would never end. */
  private canTeach(code: string | undefined): boolean {
    if (!code || !SHOPS.includes(code)) return true;
    return placementWindows.UnitsShopWindow !== undefined && !mirvane.unitsShop.isButtonNews();
  }
}
