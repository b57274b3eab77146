/*
 * Lists gallery pages for what surrounds the levels: tournaments, seasons, passes, small games and
 * races. Apart from the imported lists page, they come from visitLevels, which gets a kind of
 * level, extras for the visit, an optional preparation and the doors, which are buttons with a
 * text and an action. Preparations change what is shared, such as the hero, the calendar or the
 * theme, and answer with a function that undoes it. Doors that need a mission take it from
 * mirvane.missionManager, which gets one if it has none of that type.
 */
import { json } from '../../boot/resources/links.ts';
import { host } from '../../engine/host.ts';
import { ONE_DAY } from '../../engine/util/intervals.ts';
import { EventManager } from '../../framework/core/calendar/EventManager.ts';
import { type MissionType, missionTypes } from '../../framework/core/missionTypes.ts';
import { PersonsLibrary } from '../../framework/ui/persons/PersonsLibrary.ts';
import { DailyLevel } from '../../levelgames/way/DailyLevel.ts';
import { offerDailyLevel } from '../../levelgames/way/dailyLevelFeature.ts';
import { mirvane } from '../../mirvane.ts';
import type { GallerySection } from '../GallerySection.ts';
import { loadBundles } from '../loadBundles.ts';
import { type PracticeRivals, practiceRivals } from '../practice/practiceRivals.ts';
import { practiceTypes } from '../practice/practiceTypes.ts';
import { section as lists } from './lists.ts';
import { visitLevels } from './visitLevels.ts';

/**
 * These three rely on the order of practiceTypes; a type inserted before them would change what
 * the pages below play.
 */
const MATCH = practiceTypes[0]!;
const CARDS = practiceTypes[1]!;
const WORDS = practiceTypes[2]!;

/**
 * Looks for a mission of the type first, so that coming back to a page goes on with the same one
 * instead of adding another.
 */
const findMission = (type: MissionType) =>
  mirvane.missionManager.findByType(type) ?? mirvane.missionManager.add(type);

/** The hero has costumes only here. */
async function dressHero(): Promise<() => void> {
  // The bundle has to be there before json reads from it below.
  await loadBundles(['wardrobe_hero']);
  const hero = PersonsLibrary.getPerson('hero')!;
  // The person comes from a shared library, so the change is seen wherever the hero appears until
  // the returned function is called.
  const usual = hero.json;
  hero.json = json('wardrobe_hero', 'hero_json');
  return () => {
    hero.json = usual;
  };
}

/** The calendar has something for this week. */
function beginEvent(features: string | string[], options?: Record<string, unknown>): () => void {
  // Kept for the returned function, as the whole manager is replaced: while the new one is in
  // place, the usual events are not in the calendar.
  const { eventManager } = mirvane;
  // With -2 and 5 the event spans seven days around now: at noon on the 10th it runs from noon on
  // the 8th to noon on the 15th. So it is under way whenever the page is opened.
  const day = (distance: number) => new Date(host.now() + distance * ONE_DAY).toISOString();
  mirvane.eventManager = new EventManager([
    { features: [features].flat(), options, start: day(-2), finish: day(5) },
  ]).setCurrentFeatures();
  return () => {
    mirvane.eventManager = eventManager;
  };
}

const race = (name: string, kind: PracticeRivals): GallerySection =>
  visitLevels(name, {
    type: WORDS,
    // Duels are played one after another, whatever the way from level to level is.
    extras: () => (kind === 'knockout' ? { records: kind, meta: 'simple' } : {}),
    // Answers with what begin returns, so the rivals can take part in the clean-up like the other
    // preparations.
    prepare: () => practiceRivals.begin(kind),
    listDoors: () => [{ text: 'Race', open: (done) => mirvane.meta.wantsToPlay(done) }],
  });

/** What is collected in levels counts for a tournament. */
const collecting = (name: string, type: number): GallerySection =>
  visitLevels(name, {
    type: MATCH,
    extras: () => ({ records: name, start: { episode: 2, level: 8 } }),
    // Called for its effect alone: the mission has to exist for the levels to count towards it,
    // but no button is offered.
    listDoors() {
      // Which of them it is, changes from time to time.
      findMission(type);
      return [];
    },
  });

/** A season changes what is collected for a tournament, and who tells its rules. */
const season = (name: string, project: string, type: MissionType): GallerySection =>
  visitLevels(`levels-${name}`, {
    // Some projects have levels of their own kind.
    type: practiceTypes.find((each) => each.name === project) ?? { ...MATCH, name: project },
    extras: () => ({ records: name, start: { episode: 2, level: 8 } }),
    async prepare() {
      // The hero is dressed first, since that waits for a bundle; the event begins only when the
      // costumes are there. Both undo functions are then joined into one.
      const ends = [await dressHero(), beginEvent(['wardrobe', name])];
      return () => {
        for (const end of ends) end();
      };
    },
    listDoors() {
      const mission = findMission(type);
      // The view is looked up when the door opens, not when it is listed. A type whose record has
      // no view would fail at that moment.
      const open = () => mission.record.view!(mission);
      return [{ text: 'Tournament', open: (done) => mirvane.meta.openWindow(done, open) }];
    },
  });

/** Levels bring what its small game is played with, and there is some already. */
const miniGame = (
  name: string,
  type: MissionType,
  project: string,
  earned: number,
  ui = 'palvane',
): GallerySection =>
  visitLevels(name, {
    type: { ...MATCH, name: project },
    extras: () => ({ records: name, episodes: 5, start: { episode: 3, level: 8 } }),
    /** Some themes show it in another way. */
    prepare() {
      // The theme is shared by the whole game, so the old value is kept and put back by the
      // returned function.
      const { config } = mirvane;
      const before = config.ui;
      config.ui = ui;
      return () => {
        config.ui = before;
      };
    },
    listDoors() {
      const mission = findMission(type);
      // Only a mission with neither currency nor a result gets the starting amount. A player who
      // comes back with 2 of 3 left keeps the 2, and one who has a result is not given more.
      if (!mission.currency && !mission.result) mission.updateCurrency(earned);
      const open = () => mission.record.view!(mission);
      return [{ text: 'Small game', open: (done) => mirvane.meta.openWindow(done, open) }];
    },
  });

export const besideSections: GallerySection[] = [
  lists,
  visitLevels('levels-wardrobe', {
    type: { ...MATCH, name: 'plenwick' },
    extras: () => ({ records: 'wardrobe', start: { episode: 2, level: 0 } }),
    async prepare() {
      const ends = [await dressHero(), beginEvent('wardrobe')];
      return () => {
        for (const end of ends) end();
      };
    },
  }),
  ...(['summer', 'valentines', 'easter'] as const).map((bonusWorldType) =>
    visitLevels(`levels-bonus-world${bonusWorldType === 'summer' ? '' : `-${bonusWorldType}`}`, {
      type: { ...MATCH, name: 'brastow' },
      // The type names both the records and the episodes: 'easter' leads to 'bonus_world_easter'.
      // The page itself carries the type in its name too, except for summer, which is plain
      // 'levels-bonus-world'.
      extras: () => ({
        ...{ records: bonusWorldType, start: { episode: 5, level: 10 } },
        ...{ episodes: 7, ownEpisodes: [`bonus_world_${bonusWorldType}`] },
      }),
      // The type goes into the options of the event as well, so the calendar and the episodes
      // agree on the same world.
      prepare: () => beginEvent('bonusworld', { bonusWorldType }),
    }),
  ),
  visitLevels('levels-pass', {
    type: MATCH,
    extras: () => ({ records: 'pass', episodes: 8, start: { episode: 6, level: 2 } }),
    listDoors() {
      const mission = findMission(missionTypes.TYPE_LEVELPASS);
      const open = () => mission.record.view!(mission);
      return [{ text: 'Pass', open: (done) => mirvane.meta.openWindow(done, open) }];
    },
  }),
  visitLevels('levels-newcomer', {
    type: MATCH,
    // Starts at the very first level of the first episode, while the other pages that set a start
    // mostly begin further on.
    extras: () => ({ records: 'newcomer', start: { episode: 0, level: 0 } }),
    listDoors: () => [],
  }),
  visitLevels('levels-moves', {
    type: MATCH,
    extras: () => ({ records: 'moves', isMarket: true }),
  }),
  race('levels-rivals', 'tournament'),
  race('levels-knockout', 'knockout'),
  visitLevels('levels-of-the-day', {
    // A project that explains them.
    type: { ...CARDS, name: 'varnoth' },
    extras: () => ({ records: 'day', ownEpisodes: ['daily_levels'] }),
    listDoors() {
      // Here they are open to everybody.
      const dailyLevel = new DailyLevel({});
      // Offered before the door is returned, and with the same object that the door starts, so
      // both share one state.
      offerDailyLevel(dailyLevel);
      return [
        {
          text: 'Level of the day',
          // When the level is not active, done is called at once; without that, whoever opened the
          // door would wait for an end that never comes.
          open: (done) => (dailyLevel.isActive() ? dailyLevel.start(done) : done()),
        },
      ];
    },
  }),
  miniGame('treasure-search', missionTypes.TYPE_TREASURE_SEARCH, 'brastow', 3),
  miniGame('treasure-chest', missionTypes.TYPE_TREASURE_SEARCH, 'quendal', 3, 'quendal'),
  miniGame('sticker-album', missionTypes.TYPE_STICKERS_COLLECTION, 'plenwick', 7),
  collecting('levels-clovers', missionTypes.TYPE_COMBO),
  collecting('levels-roses', missionTypes.TYPE_COLLECT_MARK),
  collecting('levels-tulips', missionTypes.TYPE_BURN_NEARBY),
  season('valentines', 'plenwick', missionTypes.TYPE_LETTER),
  season('easter', 'brastow', missionTypes.TYPE_COLLECT_MARK),
  season('memorial', 'dustane', missionTypes.TYPE_LETTER),
  season('halloween', 'kepsile', missionTypes.TYPE_LETTER),
];
